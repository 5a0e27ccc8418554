/*
 * Puts one artist on the recording stage as a moving figure with a name and a type picture.
 * Building the slot hides five controls of the view, `setData` loads the figure and fades it in,
 * and `perform` then changes the loop that this figure plays, so `setData` comes first.
 */
import { app } from '../../core/app';
import { tween, type ViewOf } from '../../engine';
import { TemplateStore } from '../../templates/TemplateStore';
import { getArtistIdentifyImg } from '../../ui/display/pictures';
import { ArtistFigure } from '../../ui/effects/ArtistFigure';
import { ButtonTween } from '../../ui/page/tools/ButtonTween';

const FADE = 1000;

/** One artist on the stage. */
export class RecordingSlotView {
  private readonly figure = new ArtistFigure();

  constructor(private readonly view: ViewOf<'kit.PerformerUI'>) {
    const { image_Add, box_tips, image_lock, box_styleAdd, image_style } = view;
    for (const node of [image_Add, box_tips, image_lock, box_styleAdd, image_style]) node.visible = false;
  }

  get x(): number {
    return this.view.x;
  }
  get y(): number {
    return this.view.y;
  }

  setData(artist: number): void {
    const { label_Name, image_Type, image_Avatar } = this.view;
    const star = app.starMgr.getStarById(artist);
    const row = star?.starTemp ?? TemplateStore.getArtistTempById(artist);
    // `||` lets an empty `starName` fall back to the template's name too, where `??` would keep
    // it.
    label_Name.text = star?.starName || (row?.name ?? '');
    image_Type.skin = getArtistIdentifyImg(row?.identity ?? 0);
    image_Avatar.skin = '';
    image_Avatar.addChild(this.figure);
    const { STAND } = ArtistFigure;
    // The figure stands at the middle of the bottom edge: an avatar box of 200 by 300 puts it at
    // (100, 300).
    this.figure.loadSkeleton(artist, image_Avatar.width / 2, image_Avatar.height, false, STAND, false);
    this.figure.alpha = 0;
    tween.to(this.figure, { alpha: 1 }, FADE);
  }

  /** Who has the part sings, the others dance; between the parts all stand. */
  perform(role: 'sing' | 'dance' | 'rest'): void {
    const { STAND, POSE1, POSE2 } = ArtistFigure;
    this.figure.playLoopAction({ sing: POSE1, dance: POSE2, rest: STAND }[role]);
  }

  showScore(): void {
    ButtonTween.BtnTweenThree(this.view.box_Root);
  }
}
