/*
 * Draws one side of a fight into the parts of the page's view whose names end in the number of
 * that side. The constructor fills the queue and the staff once; after that the page drives it
 * round by round through `call`, `face`, `act`, `hurt` and `leave`, and calls `end` when it
 * closes. The `called` that comes in is a count of the fighters who have come on, so it is also
 * the index of the next one in `star_list`. `shown` remembers which figure is loaded, so that
 * whoever stays on the stage is not loaded again.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { tween, type ViewOf } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getArtistIdentifyImg } from '../../../ui/display/pictures';
import { ArtistFigure } from '../../../ui/effects/ArtistFigure';
import { createPageView } from '../../../ui/page/createPageView';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { type BattleFighter, type BattleSide, MINE } from '../../guild/battle/battleRecord';
import { BattleFighterCell, FIGHTER_CARD, showFighter } from './BattleFighterCell';
import { strengthOf } from './battleRounds';

/** So many empty places follow the last fighter, so that he too can come to the front. */
const ROOM = 6;
const SUPPORTERS = [0, 1, 2, 3];
const FIGURE_SIZE = 0.8;
/**
 * Milliseconds in which a new figure grows from a fifth of its size to full size.
 */
const ENTRANCE = 260;
const CARD = { waiting: 0.6, fighting: 0.9, flight: 300 };
/** Where the card of the next fighter flies from and to. */
const flights = [
  { from: { x: 662, y: 977 }, to: { x: 360, y: 813 } },
  { from: { x: 657, y: 219 }, to: { x: 350, y: 422 } },
] as const;
const short = TextHelper.sampleNum;

/** One side of a fight: what it can still do, who waits, and who stands on the stage. */
export class BattleSideView {
  private readonly figure = new ArtistFigure();
  /** The figure on the stage. */
  private shown = '';

  /**
   * Sets up the side before the first round: the queue starts at once with nobody called, and the
   * platform, the cost label and the sign for the next fighter stay hidden until a round needs
   * them.
   */
  constructor(
    private readonly view: ViewOf<'ShangYeYanChu_ZDUI'>,
    private readonly side: 0 | 1,
    private readonly info: BattleSide,
  ) {
    this.figure.isPlaySount = false;
    this.figure.scaleBoth(FIGURE_SIZE);
    view[`box_ava${side}`].addChild(this.figure);
    const list = view[`list${side}`];
    list.itemRender = BattleFighterCell;
    list.selectEnable = false;
    // A null is drawn as a hidden card, so the added places take up room without showing anything.
    list.array = [...info.star_list, ...Array(ROOM).fill(null)];
    view[`box_fight${side}`].visible =
      view[`label_hurt${side}`].visible =
      view[`box_next${side}`].visible =
        false;
    this.showQueue(0, true);
    this.showStaff();
  }

  showLogo(): void {
    const { view, side } = this;
    const logo = view[`image_logo${side}`];
    // Without an icon the words in `label_type` stay; with one the logo takes their place.
    logo.visible = this.info.icon_id !== undefined;
    logo.skin = `${AssetPath.ui}groupIcon/jt_logo${this.info.icon_id}.png`;
    view[`label_type${side}`].visible = !logo.visible;
  }

  /** The force, or the shield as long as there is one. */
  showBar(words: string, value: number, total: number, ms = 0): void {
    const { view, side } = this;
    const bar = view[`bar${side}`];
    // A total of 0 gives an empty bar instead of a division by zero, and 120 of 100 fills it just
    // to 1. The label below still shows the unclamped numbers.
    const part = total > 0 ? Math.min(Math.max(value / total, 0), 1) : 0;
    view[`label_type${side}`].text = words;
    view[`label_bar${side}`].text = `${short(value)}/${short(total)}`;
    // A slide from an earlier call would go on changing the value, so it has to end before the new
    // one is set.
    tween.clearAll(bar);
    if (ms > 0) tween.to(bar, { value: part }, ms, 'sineOut');
    else bar.value = part;
  }

  /** Whoever is in front stands apart from those behind him. */
  private showQueue(called: number, atOnce = false): void {
    const { view, side } = this;
    const { star_list } = this.info;
    const list = view[`list${side}`];
    showFighter(view[`view_cur${side}`], star_list[called]);
    // The fighter at `called` has a card of his own, so the list starts one behind him. With
    // `called` 0 the card shows index 0 and the list begins at index 1.
    if (atOnce) list.scrollTo(called + 1);
    else list.tweenTo(called + 1, CARD.flight);
    // Whoever is on the stage no longer counts: with 5 fighters and 2 called, 3 are left.
    const left = Math.max(star_list.length - called, 0);
    view[`label_left${side}`].text = `剩余：${left}/${star_list.length}`;
  }

  private showStaff(): void {
    const { view, side } = this;
    const { staff_list = [], staff_add = 0 } = this.info;
    view[`box_staff${side}`].visible = staff_list.length > 0;
    for (const i of SUPPORTERS) {
      // A place without a supporter looks for id 0; if there is no row for it, the head is hidden.
      const row = TemplateStore.getStaffTempById(staff_list[i] ?? 0);
      const head = view[`image_staff${side}_${i}`];
      head.visible = !!row;
      if (row) head.skin = `${AssetPath.icon}${row.head}.png`;
    }
    // Fractions such as 0.29 are a little less than they look.
    const percent = Math.floor(100 * staff_add + 1e-6);
    // For 0.29 the product is 28.999999999999996, which would round down to 28; the small addition
    // makes it 29.
    view[`label_add${side}`].text = `能力：+${percent}%`;
  }

  /** The next fighter leaves the queue. */
  call(called: number): void {
    const { view, side } = this;
    const { from, to } = flights[side];
    const card = createPageView(FIGHTER_CARD);
    // `called` already includes the one who comes on now, so he is at `called - 1`, while
    // `showQueue` moves on to the one after him.
    showFighter(card, this.info.star_list[called - 1]);
    card.anchorX = card.anchorY = 0.5;
    card.position.copyFrom(from);
    card.scaleBoth(CARD.waiting);
    view.box_notes.addChild(card);
    const end = { ...to, scaleX: CARD.fighting, scaleY: CARD.fighting };
    // The card exists for the flight alone and is destroyed when it lands.
    tween.to(card, end, CARD.flight, 'sineOut', () => card.destroy());
    view[`box_next${side}`].visible = false;
    this.showQueue(called);
  }

  /** He steps onto his platform, or stays there with what the last round has left him. */
  face(fighter: BattleFighter, withOwner: boolean): void {
    const { view, side } = this;
    const box = view[`box_fight${side}`];
    const identity = TemplateStore.getArtistTempById(fighter.id)?.identity;
    const owner = view[`label_player${side}`];
    // A fade that `leave` has started would go on lowering the alpha and hide the box at its end,
    // so it is stopped before the box is shown.
    tween.clearAll(box);
    box.visible = true;
    box.alpha = 1;
    // `hp` is what the round leaves him, so its cost is added back here. With `hp` 30 and `sub_hp`
    // 10 he enters with 40, and `hurt` then shows 30.
    showFighter(view[`view_fight${side}`], fighter, strengthOf(fighter));
    view[`image_shield${side}`].visible = fighter.id === 0;
    view[`image_type${side}`].visible = identity !== undefined;
    if (identity !== undefined) view[`image_type${side}`].skin = getArtistIdentifyImg(identity);
    owner.visible = withOwner && !!fighter.p_name;
    if (owner.visible) owner.text = TextHelper.getPlayerName(fighter.p_name!);
    this.showFigure(fighter.id);
  }

  /** The player's artists wear what he has chosen. */
  private showFigure(artist: number): void {
    const { figure, view, side } = this;
    const place = view[`box_ava${side}`];
    const row = TemplateStore.getArtistTempById(artist);
    // For the rival this is false, and for an artist without a known outfit it is empty; both fall
    // back on the artist's own figure and zoom.
    const outfit =
      side === MINE && TemplateStore.getClotheTempById(app.starMgr.getStarById(artist)?.starClothesId ?? 0);
    const [name, zoom] = outfit ? [outfit.figure, outfit.scale] : [row?.figure ?? '', row?.action_zoom ?? 0];
    // Whoever stays for another round keeps his figure and does not make his entrance again.
    if (name === this.shown) return;
    this.shown = name;
    figure.clear();
    if (!row) return;
    // The tables hold the zoom in percent, so 120 becomes 1.2.
    figure.loadSkeleton(artist, 0, 0, side === MINE, ArtistFigure.STAND, false, name, zoom / 100);
    place.scaleBoth(0.2);
    tween.to(place, { scaleX: 1, scaleY: 1 }, ENTRANCE, 'backOut');
  }

  act(action: string): void {
    this.figure.action = action;
  }

  /** A number tells what the round has cost him. */
  hurt(fighter: BattleFighter, color: string): void {
    const { view, side } = this;
    const label = view[`label_hurt${side}`];
    showFighter(view[`view_fight${side}`], fighter);
    label.text = `-${short(fighter.sub_hp ?? 0)}`;
    label.color = color;
  }

  /** Whoever has lost goes, and the next gets ready. */
  leave(called: number): void {
    const { view, side } = this;
    const box = view[`box_fight${side}`];
    // The figure goes after the fade, not before it. Forgetting its name lets the next fighter
    // load and enter even if he looks the same.
    tween.to(box, { alpha: 0 }, 300, 'linear', () => {
      box.visible = false;
      this.figure.clear();
      this.shown = '';
    });
    view[`box_next${side}`].visible = called < this.info.star_list.length;
  }

  /**
   * Stops the tweens of the bar, the platform and the figure's place, so that they do not run on
   * after the page has closed.
   */
  end(): void {
    const { view, side } = this;
    this.figure.clear();
    for (const part of [view[`bar${side}`], view[`box_fight${side}`], view[`box_ava${side}`]])
      tween.clearAll(part);
  }
}
