/*
 * Shows one place of the stage: its platform, its kind and genre, and the figure and force of the
 * artist who holds it. The owner hands in a slot, and each update redraws the place from that
 * slot, branching into an empty or a taken place if it is open. Small fields remember what was
 * shown last, so that the figure is not loaded again and the light of the owner plays only on a
 * change. Delayed steps run as sequences of one scope. `clear` has to be called at the end, since
 * it stops the movements and destroys the nodes created here.
 */
import { app } from '../../../core/app';
import { EffectTable } from '../../../core/assets/EffectTable';
import { LocalStorageMgr } from '../../../core/platform/LocalStorageMgr';
import { TextHelper } from '../../../core/text/TextHelper';
import { type PointerInput, tween, type ViewOf } from '../../../engine';
import { getMusicLabelSkin3, getStarTypeIcon } from '../../../ui/display/pictures';
import { ArtistFigure } from '../../../ui/effects/ArtistFigure';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import { Scope } from '../../../ui/page/Scope';
import type { Sequence } from '../../../ui/page/Sequence';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import type { StarData } from '../../artists/StarData';
import type { RecordStageSlot } from '../data/RecordStageSlot';
import { gates } from '../gates';
import { MusicMgr } from '../MusicMgr';
import { StarEffectCalculator } from '../rules/StarEffectCalculator';
import { genreMatch } from './Lineup';
import { RollingNumber } from './RollingNumber';

const folder = `${AssetPath.ui}luzhi1/`;
const Platform = { EMPTY: 'tu_mxszd1_1', TAKEN: 'tu_mxszd1', OWNER: 'tu_mxszd1_2', NO_OWNER: 'tu_mxszd1_3' };
/**
 * Milliseconds of one frame at twelve frames a second. The steps of the owner's light are counted
 * in it.
 */
const FRAME = 1000 / 12;
/**
 * Runs from the start of the bubble's growth to the start of its shrinking, so it stands at full
 * size for 2250 of these 2500 ms.
 */
const TIPS = 2500;
/** With so many places one stands right behind another, and must not hide its name. */
const CROWDED = 4;
const SMALLER = 0.85;

/**
 * The little that an item needs of its page: all the places together, because genre and team
 * effects are worked out over the whole stage.
 */
interface Stage {
  readonly posInfoArr: readonly RecordStageSlot[];
}

/** A place on the stage with the artist who stands there, and what he brings. */
export class StarShowItem {
  private readonly scope: Scope<this> = new Scope(this);
  private readonly force = new RollingNumber((value) => {
    this.viewUI.label_force.text = TextHelper.sampleNum(value);
  });
  private readonly refreshed: EffectSprite;
  private readonly figure = new ArtistFigure();
  private slot: RecordStageSlot | undefined;
  /**
   * Id of the artist whose skeleton is loaded, or 0 while the place is empty.
   */
  private shown = 0;
  /**
   * Starts as false, so an owner who already stands here at the first update still gets his burst
   * of light.
   */
  private wasOwner = false;
  private glow: EffectSprite | undefined;
  private burst: EffectSprite | undefined;
  /**
   * The delayed part of a change of force. It has to be cancelled before another artist or an
   * empty place is shown.
   */
  private change: Sequence | undefined;
  private platform: Sequence | undefined;

  constructor(
    readonly viewUI: ViewOf<'kit.StageSlotUI'>,
    private readonly page: Stage,
  ) {
    const { image_Avatar, image_jb, image_style, image_typeBg, image_tips, box_addValue, box_bottom } =
      viewUI;
    const { isOpenQFQH } = gates;
    image_Avatar.skin = '';
    image_Avatar.addChild(this.figure);
    if (page.posInfoArr.length === CROWDED) this.figure.scaleBoth(SMALLER);
    image_style.gray = true;
    image_style.visible = isOpenQFQH;
    image_typeBg.visible = isOpenQFQH;
    // The bubble is hidden by its scale and the percentage by its alpha, the same properties that
    // their tweens later raise.
    image_tips.scaleBoth(0);
    box_addValue.alpha = 0;
    this.refreshed = box_bottom.addChild(new EffectSprite(EffectTable.EFFECT_REFRESH));
    this.refreshed.scaleX = 0.5;
    this.scope.tap(image_jb, this.showBond);
  }

  get posInfo(): RecordStageSlot | undefined {
    return this.slot;
  }

  setData(slot: RecordStageSlot, isAnimated = false): void {
    this.slot = slot;
    this.updateUI(isAnimated);
  }

  /** With `isAnimated` the player sees what the genre of the place changes. */
  updateUI(isAnimated = false): void {
    const { slot, viewUI: view } = this;
    if (!slot) return;
    const { posType, posStyle, isOpen, star } = slot;
    // Hidden at each update; `showStar` turns it on again if the artist has a team effect.
    view.image_jb.visible = false;
    this.showPlatform(slot);
    view.box_bottom.visible = posType > 0;
    // There are pictures up to 4 only, so a `posType` of 6 uses number 4 as well.
    if (posType) view.image_type.skin = `${folder}tu_msx${Math.min(posType, 4)}.png`;
    // Set anew each time, because `showGenre` may have put the picture of a clash in its place.
    view.image_style.skin = getMusicLabelSkin3(posStyle);
    view.image_typeBg.visible = posStyle > 0 && gates.isOpenQFQH;
    if (isOpen) {
      if (star) this.showStar(slot, star, isAnimated);
      else this.showEmpty();
    }
    // An update also drops a bubble that is showing or still waiting, so `showTips` must come
    // after it.
    tween.clearAll(view.image_tips);
    view.image_tips.scaleBoth(0);
  }

  /** The artist says that he is tired. */
  showTips(delay: number): void {
    const { image_tips } = this.viewUI;
    tween.clearAll(image_tips);
    tween.to(image_tips, { scaleX: 1, scaleY: 1 }, 250, 'backOut', undefined, delay);
    // Both tweens are queued at once. With a delay of 500 the bubble grows from 500 to 750 ms and
    // shrinks from 3000 to 3250 ms.
    tween.to(image_tips, { scaleX: 0, scaleY: 0 }, 250, 'backIn', undefined, delay + TIPS);
  }

  hideTips(): void {
    const { image_tips } = this.viewUI;
    tween.clearAll(image_tips);
    // Clearing has already removed a bubble that was still waiting; only one that can be seen
    // needs to shrink.
    if (image_tips.scaleX) tween.to(image_tips, { scaleX: 0, scaleY: 0 }, 250, 'backIn');
  }

  clear(): void {
    const { image_tips, box_addValue } = this.viewUI;
    // The scope, the rolling number and the tweens are stopped before the nodes on which they work
    // are destroyed.
    this.scope.end();
    this.force.stop();
    for (const node of [image_tips, box_addValue]) tween.clearAll(node);
    for (const node of [this.figure, this.refreshed, this.glow, this.burst]) node?.destroy();
  }

  /** The place of the song's own artist shines while he stands there. */
  private showPlatform({ isSpecialPos, isSpecial, star }: RecordStageSlot): void {
    const setPlatform = (name: string) => {
      this.viewUI.image_bg.skin = `${folder}${name}.png`;
    };
    if (!isSpecialPos) {
      setPlatform(star ? Platform.TAKEN : Platform.EMPTY);
      return;
    }
    // Without a change of owner no light is played. Once a sequence has been started the picture
    // is left to it, because an update within its first 417 ms would otherwise swap the platform
    // too early.
    if (isSpecial === this.wasOwner) {
      if (!this.platform) setPlatform(isSpecial ? Platform.OWNER : Platform.NO_OWNER);
      return;
    }
    this.wasOwner = isSpecial;
    this.platform?.cancel();
    this.burst?.destroy();
    this.glow?.destroy();
    this.glow = undefined;
    this.burst = this.addEffect(isSpecial ? 'EFFECT_ZS1' : 'EFFECT_ZS3', false);
    if (!isSpecial) setPlatform(Platform.NO_OWNER);
    else
      this.platform = this.scope.play([
        [5 * FRAME, () => setPlatform(Platform.OWNER)],
        [13 * FRAME, this.shine],
      ]);
  }

  private shine(): void {
    this.glow = this.addEffect('EFFECT_ZS2', true);
  }

  private addEffect(name: 'EFFECT_ZS1' | 'EFFECT_ZS2' | 'EFFECT_ZS3', loops: boolean): EffectSprite {
    const { box_root, image_Avatar } = this.viewUI;
    // The artist stands in front of his light.
    const place = box_root.getChildIndex(image_Avatar);
    const effect = box_root.addChildAt(new EffectSprite(EffectTable[name], true), place);
    effect.blendMode = 'add';
    effect.position.set(box_root.width / 2, box_root.height / 2);
    effect.play(loops);
    return effect;
  }

  private showEmpty(): void {
    const { box_sz, image_starType, image_type, image_style, btn_add, box_addValue } = this.viewUI;
    for (const node of [box_sz, image_starType]) node.visible = false;
    image_type.visible = true;
    image_style.gray = true;
    btn_add.visible = true;
    // Otherwise the waiting steps would still play the effect and roll up the force of an artist
    // who has left.
    this.change?.cancel();
    this.force.stop();
    tween.clearAll(box_addValue);
    box_addValue.alpha = 0;
    this.figure.clear();
    // The figure has just been cleared, so the same artist must be loaded again if he comes back.
    this.shown = 0;
  }

  private showStar(slot: RecordStageSlot, star: StarData, isAnimated: boolean): void {
    const { viewUI: view, page } = this;
    view.box_bottom.visible = true;
    this.showGenre(slot, star);
    view.box_sz.visible = true;
    view.image_type.visible = false;
    view.btn_add.visible = false;
    view.image_jb.visible = StarEffectCalculator.getTeamEffect(star, page.posInfoArr) > 0;
    view.image_starType.visible = gates.isOpenStarType;
    view.image_starType.skin = getStarTypeIcon(star.starTemp?.style ?? 0);
    view.label_name.text = star.starName || (star.starTemp?.name ?? '');
    // Loads the skeleton only for a different artist, so that an ordinary update leaves the
    // standing figure alone.
    if (this.shown !== star.starId) {
      const { width, height } = view.image_Avatar;
      this.shown = star.starId;
      this.figure.loadSkeleton(star.starId, width / 2, height, false, ArtistFigure.STAND, false);
    }
    this.showForce(slot, star, isAnimated);
  }

  private showGenre({ index, posStyle }: RecordStageSlot, star: StarData): void {
    const { image_style } = this.viewUI;
    const match = genreMatch(star, posStyle, this.page.posInfoArr);
    image_style.gray = match === 'neither';
    if (match === 'clashes') image_style.skin = `${folder}tu_qfd.png`;
    if (!posStyle || !gates.isOpenQFQH) return;
    const [seen, event] =
      match === 'clashes'
        ? [LocalStorageMgr.IS_FIRST_STYLE, MusicMgr.MUSIC_FIRST_HC]
        : [LocalStorageMgr.IS_FIRST_STYLE_QH, MusicMgr.MUSIC_FIRST_QH];
    if (app.localStorageMgr.getItem(seen) === '1') return;
    // Noted before the event goes out, so an update set off by a listener does not announce it a
    // second time. The event counts places from 1.
    app.localStorageMgr.setItem(seen, 1);
    app.musicMgr.event(event, index + 1);
  }

  private showForce(slot: RecordStageSlot, star: StarData, isAnimated: boolean): void {
    // `slot.force` already contains the effect of the genre, so the number starts from the value
    // without it: with 120 and +20% it stands at 100 and then rolls to 120. A percentage of 0
    // shows the force at once, without any movement.
    const { box_addValue, label_styleAdd, view_up, view_down } = this.viewUI;
    const percent = isAnimated
      ? Math.floor(StarEffectCalculator.getMusicStyleEffect(star, this.page.posInfoArr, slot.index))
      : 0;
    this.change?.cancel();
    tween.clearAll(box_addValue);
    box_addValue.alpha = percent ? 1 : 0;
    if (!percent) {
      this.force.jumpTo(slot.force);
      return;
    }
    label_styleAdd.skin = `${folder}${percent > 0 ? 'clip_qf1' : 'clip_qf'}.png`;
    label_styleAdd.value = `${percent > 0 ? '+' : '-'}${Math.abs(percent)}%`;
    view_up.visible = percent > 0;
    view_down.visible = percent < 0;
    (percent > 0 ? view_up : view_down).ani1.play(0, true);
    // At -100% the division would be by zero, so the number starts from 0 there.
    this.force.jumpTo(percent > -100 ? slot.force / (1 + percent / 100) : 0);
    tween.to(box_addValue, { alpha: 0 }, 800, 'sineOut', undefined, 2000);
    // The effect plays at 1500 ms and the number rolls from 1625 to 2625 ms, while the percentage
    // fades between 2000 and 2800 ms.
    this.change = this.scope.play([
      [1500, () => this.refreshed.play()],
      [1625, () => this.force.rollTo(slot.force, 1000, 'sineOut')],
    ]);
  }

  private showBond(event: PointerInput): void {
    // Keeps the tap on the bond from also counting as a tap on the nodes that contain it.
    event.stopPropagation();
    const teams = StarEffectCalculator.getTeamInfo(this.page.posInfoArr);
    app.open(PageId.MUSIC_JB, teams);
  }
}
