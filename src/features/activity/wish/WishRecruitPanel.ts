/*
 * Shows the wished artist with sample prizes, costs and countdowns, and sends off one draw at a
 * time. Each change leads to the smallest redraw that covers it: updateStar includes updateCost,
 * and update adds the timer to both. A tap goes through draw, which either passes what is missing
 * to helpWish or asks through `drawing`, and the success result ends that wait. The lights start a
 * little later and run on timers of their own.
 */
import { app } from '../../../core/app';
import { EffectTable } from '../../../core/assets/EffectTable';
import { DAY } from '../../../core/time';
import { clock, EngineEvent, type Image, type Label, type Node, timer } from '../../../engine';
import { Sync } from '../../../net/Sync';
import { today } from '../../../objects/global/days';
import { EventType } from '../../../objects/global/timedEvents';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { showGenres } from '../../../ui/display/composites';
import { getArtistIdentifyImg, getArtistRateImg } from '../../../ui/display/pictures';
import { ArtistFigure } from '../../../ui/effects/ArtistFigure';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import { ItemTipGrid } from '../../../ui/page/cells/ItemTipGrid';
import { InsertedPanel } from '../../../ui/page/InsertedPanel';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { showCost } from '../../recruitment/purse';
import { Pool, type Times } from '../../recruitment/rules/costs';
import { drawWish, helpWish, missingForWish, wishCost } from '../../recruitment/wishes';
import { ActivityMgr } from '../ActivityMgr';
import { prizeFor, sureAfter, wishesOf } from './prizes';

/** Stands for the contract of the featured artist. */
const FEATURED = 686;
const FIGURE_SCALE = 1.1;
const EFFECTS_AFTER = 100;
const FLASH_EVERY = 1500;
/** Degrees in a millisecond. */
const STAR_SPEED = 0.06;

/** The draws, and who is wished for. */
export class WishRecruitPanel extends InsertedPanel<'activity.XinYuanZhaoMu_1UI'> {
  /**
   * Waits from the request of a draw until its result is reported. In the meantime draw returns at
   * once, so a double tap sends one request.
   */
  private readonly drawing = this.scope.asking();
  private figure!: ArtistFigure;
  private cells: ItemTipGrid[] = [];
  private flashes: EffectSprite[] = [];

  protected override onOpen(): void {
    super.onOpen();
    const { view, scope } = this;
    const player = app.player;
    // The figure and the cells must exist before update runs below, because updateStar loads a
    // skeleton into the figure and fills the cells.
    this.figure = view.image_order_ava.addChild(new ArtistFigure());
    this.cells = [view.view_item0, view.view_item1, view.view_item2, view.view_item3].map(
      (cell) => new ItemTipGrid(cell, true, true),
    );
    scope.listen(app.itemMgr, EngineEvent.CHANGE, this.updateCost);
    scope.watch(player, 'Diamond', this.updateCost);
    scope.listen(app.activityMgr, ActivityMgr.ACTIVITY_YYSD_CHANGED, this.update);
    scope.watch(player, 'ZDZMReCount', this.update);
    scope.watch(player, ['ZDZMStarId', 'ZdzmFreeCount', 'ZdzmZsCount'], this.updateStar);
    scope.result('OPRATE_STAR_ZHAOMU_SUCCESS', () => void this.drawing.answered());
    scope.tap(view.box_order_one, this.draw, [1]);
    scope.tap(view.box_order_ten, this.draw, [10]);
    scope.tap(view.btn_reOrder, () => app.uiRoot.general.open(PageId.ACTIVITY_XYZM_STAR_PAGE));
    scope.tap(view.btn_jlyl, () => app.uiRoot.general.open(PageId.ACTIVITY_XYZM_REWARD_PAGE));
    // The taps are taken by the boxes, so the buttons themselves take no pointer input.
    for (const button of [view.btn_order_one, view.btn_order_ten]) button.mouseEnabled = false;
    this.update();
    timer.loop(1000, this, this.updateTimer);
    timer.frameLoop(1, this, this.turnStars);
    timer.once(EFFECTS_AFTER, this, this.initEffect);
  }

  /**
   * The figure and cells are made anew at each opening, so they are destroyed here. The effects
   * made by shine are left to the scope.
   */
  protected override onClose(): void {
    for (const cell of this.cells) cell.destroy();
    this.figure.destroy();
    super.onClose();
  }

  private get period(): number {
    return app.player.GetActiveQiShu(EventType.XYZM);
  }

  private update(): void {
    this.updateStar();
    this.updateTimer();
  }

  private updateCost(): void {
    const { view } = this;
    const costs: readonly [Times, Image, Label][] = [
      [1, view.image_prder_one, view.txt_order_one],
      [10, view.image_order_ten, view.txt_order_ten],
    ];
    for (const [times, image, label] of costs) {
      const cost = wishCost(times);
      showCost({ image, label }, Pool.WISH, cost);
      // This has to follow showCost, which is given the same label and could otherwise replace the
      // words for a free draw.
      if (cost.kind === 'free') label.text = '本次免费';
    }
  }

  private updateStar(): void {
    const { view, period } = this;
    const player = app.player;
    const wished = player.GetZDZMStarId();
    const draws = sureAfter(period, wished);
    const limit = TemplateStore.getHy_configTempById(1)?.zdzm_limt ?? 0;
    // With a single artist in the period there is nobody else to change to, so the button hides.
    view.btn_reOrder.visible = (wishesOf(period)?.star.length ?? 0) > 1;
    view.box_sure.visible = draws > 0;
    // Never falls below 1. If an artist is sure after 80 draws, a count of 30 leaves 50, and a
    // count of 80 still shows 1. The box round the promise is hidden when `draws` is 0.
    view.clip_count.value = `${Math.max(draws - player.GetZDZMReCount(), 1)}`;
    view.label_limit.text = `今日钻石招募次数：${limit - player.GetZdzmZsCount()}`;
    const artist = TemplateStore.getArtistTempById(wished);
    // Without an artist for the id the last picture and prizes stay, but the costs below are still
    // refreshed.
    if (artist) {
      this.showArtist(artist);
      this.showPrizes(artist);
    }
    this.updateCost();
  }

  private showArtist({ id, name, icon, identity, quality, best }: Row<'tb_artist'>): void {
    const { view } = this;
    view.image_type.skin = getArtistIdentifyImg(identity);
    view.image_quality.skin = getArtistRateImg(quality);
    view.image_face.skin = `${AssetPath.icon}${icon}.png`;
    view.txt_order_star.text = view.txt_order_star_di.text = name;
    showGenres(view, best);
    this.figure.loadSkeleton(id, 0, 0, false, ArtistFigure.POSE, true, '', FIGURE_SCALE);
  }

  private showPrizes(artist: Row<'tb_artist'>): void {
    // The cells set the upper bound: with three such prizes the fourth cell hides and gets no
    // data, and prizes beyond the fourth are not shown.
    const prizes = TemplateStore.data.tb_zdzm.filter(({ show_6 }) => show_6 === 1);
    // This is the first artist in the period's list, who need not be the one the player wishes
    // for.
    const featured = TemplateStore.getArtistTempById(wishesOf(this.period)?.star[0] ?? 0);
    this.cells.forEach((cell, i) => {
      cell.viewUI.visible = i < prizes.length;
      if (!cell.viewUI.visible) return;
      const [item, count] = prizeFor(prizes[i], artist);
      const row = TemplateStore.getItemTempById(item);
      if (item !== FEATURED || !featured || !row) {
        // The contract of the wished artist is shown as 1, whatever count the prize row gives.
        cell.setData(item, item === artist.contract_1 ? 1 : count);
        return;
      }
      const icon = TemplateStore.getItemTempById(featured.contract)?.icon ?? row.icon;
      // The spread makes a copy, so the row in the item table keeps its own icon while the cell
      // shows the one of the featured artist's contract. A tap leads to that artist's details.
      cell.setData({ ...row, icon }, count, false, false, () =>
        app.open(PageId.TUJIAN_YIREN_XQ_PAGE, featured.id - 1),
      );
    });
  }

  /** What is left of the event, and of the time until the next free draw. */
  private updateTimer(): void {
    const { view } = this;
    const event = app.activityMgr.getYysdDataByType(EventType.XYZM);
    if (!event) return;
    const now = app.now;
    const rest = event.end_time - now;
    if (rest >= 0) view.txt_order_remain.text = `活动剩余时间：${Sync.getTimeShortStr8(rest)}`;
    view.label_refresh.visible = wishCost(1).kind !== 'free';
    // The free draw returns with the next day: if now lies 18 hours after today(), six hours are
    // left. The text is kept up to date even while the label is hidden.
    view.label_refresh.text = `${Sync.getTimeShortStr2(today() + DAY - now)}后免费`;
  }

  private draw(times: Times): void {
    // Checked before the costs, so that a tap during a pending draw does not bring up the help for
    // missing diamonds either.
    if (this.drawing.isWaiting) return;
    const missing = missingForWish(times);
    if (missing) helpWish(missing);
    else this.drawing.ask(true, () => drawWish(times));
  }

  // Lights.

  private turnStars(): void {
    const { image_star0, image_star1 } = this.view;
    // Going by the time since the last frame keeps the speed equal at any frame rate: 16 ms turn a
    // star by 0.96 degrees, and a full turn takes six seconds. The two stars turn in opposite
    // directions.
    const step = STAR_SPEED * clock.delta;
    image_star0.angle = (image_star0.angle - step) % 360;
    image_star1.angle = (image_star1.angle + step) % 360;
  }

  private initEffect(): void {
    const { view } = this;
    this.shine(view.btn_order_one, 'EFFECT_ACT_BTN_BLUE').play(true);
    this.shine(view.btn_order_ten, 'EFFECT_ACT_BTN_YELLOW').play(true);
    this.shine(view.box_mike, 'EFFECT_ACT_XYZM_MIKE').play(true);
    const ground = this.shine(view.image_bg, 'EFFECT_ACT_XYZM_BG', true);
    ground.setScale(2);
    ground.play(true);
    this.shine(view.image_title, 'EFFECT_ACT_XYZM_TITLE_STAR', true).play(true);
    this.flashes = [1, -1].map((side) => {
      const flash = this.shine(view.box_info, 'EFFECT_ACT_PARALLEL_LIGHT', true);
      // A scale of -1 mirrors the second light, so the pair faces both ways.
      flash.scale.x = side;
      flash.angle = 0.5;
      return flash;
    });
    // The loop first fires after FLASH_EVERY, so the first flash is played by hand. It needs
    // `flashes` to be filled already.
    this.flash();
    timer.loop(FLASH_EVERY, this, this.flash);
  }

  /** An effect in the middle of a control. */
  private shine(place: Node, name: keyof typeof EffectTable, isLight = false): EffectSprite {
    const effect = place.addChild(new EffectSprite(EffectTable[name], true));
    effect.position.set(place.width / 2, place.height / 2);
    if (isLight) effect.blendMode = 'add';
    this.scope.add(() => effect.destroy());
    return effect;
  }

  private flash(): void {
    for (const flash of this.flashes) flash.play();
  }
}
