/*
 * Shows up to five artists, each with the skill that helps the given activity, and goes away
 * without a tap. `setData` stores the list, and `onOpen` fills the slots from it and starts the
 * first animation. After 1500 ms `leave` plays the second animation, and 300 ms later the page
 * closes.
 */
import { app } from '../../../core/app';
import { timer } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { ArtistHeadSlot } from '../../page/cells/ArtistHeadSlot';
import { PageBase } from '../../page/PageBase';
import { helpfulSkill } from './helpfulSkill';

const MOST = 5;
const SHOWN_FOR = 1500;
const LEAVES_FOR = 300;
/** Of the background, by the number of artists, who stand in pairs. */
const heights = [170, 170, 170, 228, 228, 308];
/** A single artist stands in the middle. */
const ALONE_X = 112;

/** Tells for a moment whose skills help now. */
export class SkillAddEffPage extends PageBase {
  override readonly viewName = 'component.T_JNCFUI';
  protected override _isTweenOpen = false;
  private artists: readonly number[] = [];
  private activity = 0;

  /** The type of the activity decides which skills help. */
  setData(artists: readonly number[], activity: number): void {
    // The cut also keeps the length within `heights`, which has entries for 0 to 5 artists.
    this.artists = artists.slice(0, MOST);
    this.activity = activity;
  }

  protected override init(): void {
    this.view.btn_close.visible = false;
    this.view.txt_close.visible = false;
  }

  protected override onOpen(): void {
    const { artists, view } = this;
    // Slots after the end of the list get undefined, which hides their head and empties their
    // texts.
    for (let i = 0; i < MOST; i++) this.showArtist(i, artists[i]);
    view.image_back.height = heights[artists.length];
    if (artists.length === 1) {
      const { view_Head0, label_name0, label_desc0 } = view;
      // Name and text move as far as the head, so the three keep their places to each other. A
      // head at 40 would shift them all by 72.
      const shift = ALONE_X - view_Head0.x;
      for (const control of [view_Head0, label_name0, label_desc0]) control.x += shift;
    }
    view.cx.play(0, false);
    timer.once(SHOWN_FOR, this, this.leave);
  }

  private showArtist(index: number, artist: number | undefined): void {
    const { view } = this;
    const head = view[`view_Head${index}`];
    const name = view[`label_name${index}`];
    const text = view[`label_desc${index}`];
    // An artist who has no helpful skill keeps his head in view, with both texts empty.
    const skill = artist && helpfulSkill(artist, this.activity);
    head.visible = !!artist;
    name.text = skill ? (TemplateStore.getArtist_skillTempById(skill)?.name ?? '') : '';
    text.innerHTML = skill ? app.starMgr.getStarSkillDesc(artist, skill) : '';
    if (!artist) return;
    const slot = new ArtistHeadSlot(head);
    slot.setData(artist);
    this.scope.add(() => slot.clear());
  }

  private leave(): void {
    this.view.btn_close.visible = true;
    this.view.xs.play(0, false);
    timer.once(LEAVES_FOR, this, this.close);
  }
}
