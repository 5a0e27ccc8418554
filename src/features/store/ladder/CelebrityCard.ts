/*
 * Fills one card view of the ladder with a celebrity and shows whether he is beaten, next in line
 * or still locked. The constructor hangs an artist figure and a glow into the view, show() can
 * then run repeatedly with new rows, and slideIn() moves the card in from its side. end() destroys
 * the glow, so the card must not be shown again after it.
 */
import { EffectTable } from '../../../core/assets/EffectTable';
import { TextHelper } from '../../../core/text/TextHelper';
import { tween, type ViewOf } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getArtistIdentifyImg } from '../../../ui/display/pictures';
import { ArtistFigure } from '../../../ui/effects/ArtistFigure';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import type { Celebrity } from './celebrities';

const NAME_WIDTH = 8;
/** Where the card stands, and where it comes from. */
const X = 1;
/**
 * Starting x of a plain and of a mirrored card; both come to rest at X.
 */
const [LEFT, RIGHT] = [-702, 706];
const SLIDE = { ms: 300, step: 80 };
const FIGURE = 0.38;

/** A card of the ladder with one celebrity. */
export class CelebrityCard {
  readonly figure = new ArtistFigure();
  private readonly glow = new EffectSprite(EffectTable.PVE_MINGREN, true);
  row: Celebrity | undefined;

  constructor(
    readonly view: ViewOf<'MingRenTiaoZhanUI'>['view_card0'],
    /** The middle one comes from the other side. */
    private readonly isMirrored: boolean,
  ) {
    view.image_ava.addChild(this.figure);
    const { box_eff } = view;
    box_eff.addChild(this.glow);
    this.glow.position.set(box_eff.width / 2, box_eff.height / 2);
    this.glow.scale.x = isMirrored ? -1 : 1;
    this.glow.blendMode = 'add';
  }

  show(row: Celebrity | undefined, next: number): void {
    const { view } = this;
    this.row = row;
    view.visible = !!row;
    const artist = row && TemplateStore.getArtistTempById(row.boss);
    if (!row || !artist) {
      this.figure.clear();
      this.glow.clear();
      return;
    }
    const name = TextHelper.getLimitStr(artist.name, NAME_WIDTH);
    view.txt_title.text = `${row.word} ${name}`;
    view.image_type.skin = getArtistIdentifyImg(artist.identity);
    view.txt_introduce.text = artist.introduce;
    view.txt_power.text = TextHelper.sampleNum(row.power);
    this.figure.loadSkeleton(artist.id, 0, 0, this.isMirrored, ArtistFigure.STAND, false, '', FIGURE);
    // Ids are compared with `next`: when that is 5, card 4 is marked done, card 5 gets the button
    // and the glow, and card 6 gets the lock.
    const isNext = row.id === next;
    view.image_done.visible = row.id < next;
    view.image_next.visible = view.btn_challenge.visible = isNext;
    view.image_lock.visible = row.id > next;
    view.txt_open.visible = row.id >= next && row.mxgl_open > 0;
    // A glow that already plays is left running, so a repeated show() does not start it over.
    if (!isNext) this.glow.clear();
    else if (!this.glow.isPlaying) this.glow.play(true);
  }

  /** The card comes in, `order` cards after the first one. */
  slideIn(order: number): void {
    const { view } = this;
    // A slide still under way would go on moving x, so it is dropped first. With order 2 the card
    // then waits 160 ms at its starting place.
    tween.clearAll(view);
    view.x = this.isMirrored ? RIGHT : LEFT;
    tween.to(view, { x: X }, SLIDE.ms, 'sineOut', undefined, SLIDE.step * order);
  }

  end(): void {
    tween.clearAll(this.view);
    this.figure.clear();
    this.glow.destroy();
  }
}
