/*
 * Shows one of two views for the current artist, chosen by needsStage: training with its prices,
 * or the step to the next stage with its materials. Taps on the training buttons and a held press
 * both end in sendInfo, which stops the hold when a request can't go out. Changed values arrive
 * through the store's change event, which redraws the tab, while the result handlers add an
 * animation or open the promotion page. A hold lives in isPressed and two timers, and endHold
 * undoes all of it.
 */
import { app } from '../../../core/app';
import { EffectTable } from '../../../core/assets/EffectTable';
import { TextHelper } from '../../../core/text/TextHelper';
import { EngineEvent, type Label, stage, timer } from '../../../engine';
import type { OperationResult } from '../../../net/protocol/OperationResult';
import { itemIds } from '../../../objects/player/itemIds';
import { getSkinByAttrType } from '../../../ui/display/pictures';
import { showArtistStars } from '../../../ui/display/stars';
import { getAttrLabel, getJiequName } from '../../../ui/display/texts';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import { CostItemGrid } from '../../../ui/page/cells/CostItemGrid';
import { ButtonTween } from '../../../ui/page/tools/ButtonTween';
import { ViewHelper } from '../../../ui/page/tools/ViewHelper';
import { PageId } from '../../../ui/registry/PageId';
import { UIColor } from '../../../ui/registry/UIColor';
import { PageState, UIEvent } from '../../../ui/registry/UIEvent';
import { CommonEffPage } from '../../../ui/rewards/CommonEffPage';
import { stageCost } from '../costs';
import type { StarData } from '../StarData';
import {
  gainedLevels,
  isTrainedOut,
  levelsAtOnce,
  needsStage,
  nextStage,
  stageBonus,
  trainedValue,
  trainingPrice,
} from '../training';
import { StarPanel } from './StarPanel';

const SLOTS = [0, 1, 2, 3];
/** The requests: once, or up to ten times. */
const ONCE = 0;
/**
 * Both are codes for the request and not counts; the price for TEN comes from levelsAtOnce.
 */
const TEN = 1;
/** A press that lasts so long trains on, and how often. */
const HOLD = 1000;
const EVERY = 126;
/** The materials stand around the middle of the frame, each in so much room. */
const MIDDLE = 368;
const MATERIAL = 118;

/** Trains an artist for coins, and takes him to the next stage for materials. */
export class StarTrainTab extends StarPanel {
  protected readonly box = this.view.box_train;
  protected readonly frame = this.view.box_train_kuang;
  private effect!: EffectSprite;
  private materials: CostItemGrid[] = [];
  /** Whom the last request was for: the player may have gone on to another artist before its result comes. */
  private asked: StarData | undefined;
  private isPressed = false;

  protected override onOpen(): void {
    const { scope, view } = this;
    this.effect = view.box_train_kuang.addChild(new EffectSprite(EffectTable.EFFECT_REFRESH));
    this.effect.blendMode = 'add';
    this.effect.scaleBoth(1.6);
    this.materials = SLOTS.map((i) => new CostItemGrid(view[`view_jinxiu_grid${i}`]));
    // The base class draws the artist in here, and showStage then fills the material cells. They
    // have to exist by now, or the first drawing would loop over an empty list and leave them
    // without data.
    super.onOpen();
    scope.listen(view.btn_train, EngineEvent.CLICK, this.train);
    scope.listen(view.btn_ten, EngineEvent.CLICK, this.trainTen);
    scope.tap(view.btn_jinxiu, this.advance);
    scope.result('OPRATE_STAR_SHENGJI_SUCCESS', this.onTrained);
    scope.result('OPRATE_STAR_JINXIU_SUCCESS', this.onPromoted);
    // Coins can change without a change of the artist, and the colours of the prices depend on
    // them.
    scope.watch(app.player, 'Dollar', this.showPrices);
    this.listenForHold();
  }

  protected override onClose(): void {
    this.endHold();
    this.effect.destroy();
    for (const cell of this.materials) cell.destroy();
    super.onClose();
  }

  /**
   * Runs at the start of a swipe. sendInfo reads the current artist anew at each call, so a hold
   * that outlived the swipe would go on to train the next one.
   */
  protected override leaveStar(): void {
    this.endHold();
  }

  protected override enterRows(delay: number): void {
    const { box_train_attr, box_train_cost, box_train_max, box_jinxiu_0, box_jinxiu_1 } = this.view;
    if (needsStage(this.star)) {
      this.enter(box_jinxiu_0, -720, 1, delay, false);
      this.enter(box_jinxiu_1, -720, 1, delay + 150, false);
      return;
    }
    this.enter(box_train_attr, -570, 28, delay, false);
    // Cost and maximum share a delay because showPrices makes just one of them visible.
    this.enter(box_train_cost, -500, -1, delay + 300);
    this.enter(box_train_max, -370, 95, delay + 300);
  }

  /**
   * Plays the effect only for a change in the store: opening and swiping call updataInfo directly
   * and so stay without it.
   */
  protected override onChange(): void {
    super.onChange();
    this.effect.position.set(0, needsStage(this.star) ? 235 : 280);
    this.effect.play();
  }

  protected updataInfo(): void {
    const { star, view } = this;
    const isAtLimit = needsStage(star);
    this.figures.show(star.starId);
    showArtistStars(view.view_base_stars, star.starXing);
    view.box_jinxiu_base.visible = isAtLimit;
    view.box_train_base.visible = !isAtLimit;
    this.showAttributes(star);
    if (isAtLimit) this.showStage(star);
    else this.showPrices();
  }

  private showAttributes(star: StarData): void {
    const { view } = this;
    const { attr_type, quality } = star.starTemp!;
    for (const kind of ['train', 'jinxiu'] as const)
      for (const i of SLOTS) {
        const isThere = i < attr_type.length;
        view[`image_${kind}_att${i}`].visible = isThere;
        view[`txt_${kind}_att_name_${i}`].text = isThere ? getAttrLabel(attr_type[i]) : '';
        view[`txt_${kind}_att${i}`].text = isThere ? `+${TextHelper.sampleNum(trainedValue(star, i))}` : '';
        if (isThere) view[`image_${kind}_att${i}`].skin = getSkinByAttrType(attr_type[i]);
      }
    for (const i of SLOTS) {
      // stageBonus gives the total at a stage, so the gain is a difference: totals of 30 and 50
      // would show +20.
      const gain = stageBonus(star.starStage + 1, quality, i) - stageBonus(star.starStage, quality, i);
      view[`txt_jinxiu_add_${i}`].text = i < attr_type.length ? `+${gain}` : '';
    }
  }

  private showStage(star: StarData): void {
    const { txt_jinxiu_desc, txt_jx_lv, txt_jx_lv_new } = this.view;
    const { starStage } = star;
    const cost = stageCost(star.starTemp!, star.starStage + 1);
    // Training up to the limit during a hold ends here, as the training button gives way to the
    // stage view.
    this.endHold();
    txt_jx_lv.text = `Lv.${starStage}`;
    txt_jx_lv_new.text = `Lv.${starStage + 1}`;
    txt_jinxiu_desc.text = `艺人等级上限+${gainedLevels(starStage + 1)}`;
    // The cost is a flat list of item and amount in turn, so four entries are two kinds, and kind
    // i starts at 2 * i.
    const kinds = cost.length / 2;
    this.materials.forEach((cell, i) => {
      cell.visible = i < kinds;
      // Centres the row whatever its length. Two kinds stand at 250 and 368 and fill 250 to 486;
      // three start at 191 and fill up to 545. The middle is 368 both times.
      cell.viewUI.x = MIDDLE + MATERIAL * (i - kinds / 2);
      if (i < kinds) cell.setData(cost[2 * i], cost[2 * i + 1]);
    });
  }

  private showPrices(): void {
    const { star, view } = this;
    const isOut = isTrainedOut(star);
    const levels = levelsAtOnce(star);
    view.box_train_max.visible = isOut;
    view.box_train_cost.visible = !isOut;
    if (isOut) this.endHold();
    showPrice(view.txt_train_cost, trainingPrice(star, 1));
    showPrice(view.btm_ten_cost, trainingPrice(star, levels));
    view.btn_ten.label = `训练${levels}次`;
  }

  // Requests.

  private train(): void {
    // The lock is shared with swiping: a tap within 300 ms after a swipe is dropped, while a
    // training tap blocks the next one for just 100 ms.
    if (!this.accepts(100)) return;
    ButtonTween.BtnTweenTwo(this.view.btn_train);
    this.sendInfo(ONCE);
  }

  private trainTen(): void {
    if (!this.accepts(100)) return;
    ButtonTween.BtnTweenTwo(this.view.btn_ten);
    this.sendInfo(TEN);
  }

  private sendInfo(times: number): void {
    const { star, view } = this;
    // Worked out at each call, because the level may have risen between two steps of a hold.
    const price = trainingPrice(star, times === TEN ? levelsAtOnce(star) : 1);
    const cost = [itemIds.ITEM_DOLLAR, price];
    if (needsStage(star) || !app.itemMgr.checkItemCount(cost)) {
      this.endHold();
      return;
    }
    if (isTrainedOut(star)) {
      // The hold has to end before the tip, or the loop would show it again every 126 ms.
      this.endHold();
      app.showTip('当前已训练至满级');
      return;
    }
    const label = times === TEN ? view.btm_ten_cost : view.txt_train_cost;
    const { x, y } = ViewHelper.targetToPageView(label, { x: 0, y: 0 });
    app.uiRoot.top.moneyCommonEffect(cost, CommonEffPage.TYPE_USE_MONEY, { x: x - 70, y: y - 200 });
    this.asked = star;
    app.network.call_star_xunlian(times, star.starId);
  }

  private advance(): void {
    const { star } = this;
    const next = nextStage(star);
    // The lock is tried last, so a tap on an artist without a next stage doesn't use it up.
    if (!next || !this.accepts(100)) return;
    if (next.rank_limit > app.player.GetJieQu())
      app.showTip(`达到${getJiequName(next.rank_limit)}可继续进阶`);
    else if (app.itemMgr.checkItemCount(stageCost(star.starTemp!, star.starStage + 1))) {
      this.asked = star;
      app.network.call_star_jinxiu(star.starId);
    }
  }

  private onTrained({ object: { add_lv = 1 } }: OperationResult): void {
    const { asked, view } = this;
    // Compares the objects themselves: a result that comes after a swipe to another artist plays
    // nothing, since the animation would appear on the wrong one.
    if (!asked || asked !== this.star) return;
    view.txt_add_lv.text = `LV+${add_lv}`;
    view.ani1.play(0, false);
  }

  /**
   * Unlike onTrained this doesn't ask who is on show, because the page gets the artist handed
   * over. A result whose lv is absent or 0 opens nothing.
   */
  private onPromoted({ object: { lv } }: OperationResult): void {
    const { asked } = this;
    if (asked && lv) app.open(PageId.STAR_JINXIU_PAGE, asked, lv);
  }

  // A press that lasts.

  /** It ends however the finger leaves the button, and when the player sees something else. */
  private listenForHold(): void {
    const { scope, view } = this;
    scope.listen(view.btn_train, EngineEvent.MOUSE_DOWN, this.press);
    scope.listen(view.btn_train, EngineEvent.MOUSE_OUT, this.endHold);
    scope.listen(view, EngineEvent.MOUSE_UP, this.endHold);
    scope.listen(stage, EngineEvent.BLUR, this.endHold);
    scope.listen(app.uiRoot, UIEvent.PAGE_OPEN_CLOSE, this.onPage);
  }

  private press(): void {
    this.isPressed = true;
    this.view.btn_train.scaleBoth(0.75);
    timer.once(HOLD, this, this.hold);
  }

  private hold(): void {
    // The loop calls sendInfo directly, past accepts and the button's tween, so EVERY alone sets
    // the pace of a hold.
    timer.loop(EVERY, this, this.sendInfo, [ONCE]);
  }

  private endHold(): void {
    // A press is either still waiting for hold or already looping sendInfo. Clearing both covers
    // either phase, and calling this without a press does no harm.
    timer.clear(this, this.hold);
    timer.clear(this, this.sendInfo);
    if (this.isPressed) this.view.btn_train.scaleBoth(1);
    this.isPressed = false;
  }

  /** The banner of the risen ability comes with the training itself. */
  private onPage(_layer: unknown, pageId: number, state: number): void {
    // Pages that close leave the hold running; just an opened one ends it.
    if (state === PageState.OPENED && pageId !== PageId.ABILITY_UP_PAGE) this.endHold();
  }
}

function showPrice(label: Label, price: number): void {
  // Having exactly the price is enough: 500 coins for a price of 500 show green.
  const isEnough = app.player.GetDollar() >= price;
  label.text = TextHelper.sampleNum(price);
  label.color = isEnough ? UIColor.COLOR_GREEN : UIColor.COLOR_COST_RED;
}
