/*
 * Shows the pushed offers, one tab each, with the price, discount, rewards and remaining time of
 * the selected one. showTabs is the centre: it runs on opening, when the player's push gift data
 * changes and when the shown offer runs out, and it closes the page once no offer is left. It goes
 * through selectGift to showOffer, which sets the offer that the countdown and the purchase then
 * work on. As the selection is a position in a list that can shrink, a short pause guards the buy
 * button when another offer moves into place.
 */
import { app } from '../../../core/app';
import { EffectTable } from '../../../core/assets/EffectTable';
import { StringUtil } from '../../../core/text/StringUtil';
import { clock, Handler, type Node, timer, tween } from '../../../engine';
import { Sync } from '../../../net/Sync';
import { WXTool } from '../../../net/WXTool';
import { TemplateStore } from '../../../templates/TemplateStore';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { buyForMoney } from '../../../ui/root/buyForMoney';
import type { PushGiftEntry } from '../../activity/gifts';
import { showPurchase } from '../purchase/showPurchase';
import { shownName } from './pushedNames';
import { TimeLimitGiftTab } from './TimeLimitGiftTab';

const CELLS = 5;
/**
 * How many tabs the strip is reckoned to hold when selectGift works out how far to scroll.
 */
const TABS_SHOWN = 4;
/** Where the digits of the discount end, and how wide each is. */
const [DIGITS_END, DIGIT] = [248, 62];
/**
 * Milliseconds until the button btn_close starts to fade in; btn_close_1 works from the start.
 */
const CLOSE_AFTER = 2000;
/** Another offer has come under the finger: so long it cannot be bought. */
const STARTLE = 500;

/** What the server offers for a while, a tab for each gift. */
export class ActivityTimeLimitPage extends PageBase {
  override readonly viewName = 'activity.XianShiLiBaoUI';
  protected override _asset = ['xianshilibao', 'tongyong_huodong'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  private given: readonly PushGiftEntry[] = [];
  /**
   * Slots already reported as read. Their flag may still be unset when showTabs runs again, and
   * without this set they would be sent twice.
   */
  private readonly seen = new Set<number>();
  /**
   * A position in gifts, not an identity: after a gift before it ends, the same number means the
   * next one.
   */
  private selected = 0;
  private shown: PushGiftEntry | undefined;
  /**
   * With minus infinity the time since the last change is infinite, so the first offer can be
   * bought at once.
   */
  private changed = Number.NEGATIVE_INFINITY;

  /** The gifts to show, which the player has not seen; without any all that run. */
  setData(gifts: readonly PushGiftEntry[] = []): void {
    this.given = gifts;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    this.initGridView('view_item{0}', 0, CELLS, true);
    view.list_tab.itemRender = TimeLimitGiftTab;
    view.list_tab.selectHandler = Handler.create(this, this.select);
    scope.watch(app.player, ['PushGiftTime', 'PushGiftId', 'PushGiftVal'], this.showTabs);
    scope.listen(app.wxTool.handel, WXTool.EVENT_RECHARGE_SUCCESS, showPurchase);
    scope.tap(view.btn_buy, this.buy);
    scope.tap(view.btn_close_1, () => this.close());
    this.shine(view.btn_buy, 'EFFECT_ACT_BTN0', -22, -17);
    this.shine(view.box_offer, 'EFFECT_PUSH_GIFT_STAR', 0, 0);
    view.btn_close.visible = false;
    // Ends the fade together with the page, in case it closes while btn_close is still appearing.
    scope.add(() => tween.clearAll(view.btn_close));
    timer.once(CLOSE_AFTER, this, this.showClose);
    this.showTabs();
    scope.everySecond(this.countDown);
  }

  private shine(place: Node, name: 'EFFECT_ACT_BTN0' | 'EFFECT_PUSH_GIFT_STAR', x: number, y: number): void {
    const effect = new EffectSprite(EffectTable[name]);
    effect.blendMode = 'add';
    effect.position.set(x, y);
    place.addChild(effect);
    effect.play(true);
    this.scope.add(() => effect.destroy());
  }

  private showClose(): void {
    const { btn_close } = this.view;
    btn_close.visible = true;
    btn_close.alpha = 0;
    tween.to(btn_close, { alpha: 1 }, 300);
  }

  /** The gifts of the page that still run. */
  private get gifts(): readonly PushGiftEntry[] {
    const running = app.activityMgr.xianshiGiftList;
    if (this.given.length === 0) return running;
    // Slot and id must both match, so a given gift drops out when its slot now holds another one.
    return this.given.filter(({ index, id }) => running.some((one) => one.index === index && one.id === id));
  }

  private showTabs(): void {
    const { gifts } = this;
    if (gifts.length === 0) {
      this.close();
      return;
    }
    // Only gifts handed over by setData are reported as read; a page that shows all running ones
    // reports nothing.
    if (this.given.length > 0) this.markSeen(gifts);
    // Remembered before selectGift replaces it, to tell below whether the offer was exchanged.
    const { shown } = this;
    this.selectGift(this.selected);
    // Starts the pause only if an offer was already shown and its slot differs now. A tap on a tab
    // goes through select and starts none, as the player chose that offer.
    if (shown && shown.index !== this.shown?.index) this.changed = clock.now;
  }

  private markSeen(gifts: readonly PushGiftEntry[]): void {
    const unseen = gifts
      .filter(({ index, flag }) => !flag && !this.seen.has(index))
      .map(({ index }) => index);
    if (unseen.length === 0) return;
    for (const slot of unseen) this.seen.add(slot);
    app.network.call_read_push_gift(JSON.stringify(unseen));
  }

  private select(index: number): void {
    // Ignores positions outside the list, whereas selectGift would turn one past the end into the
    // first tab.
    if (index >= 0 && index < this.gifts.length) this.selectGift(index);
  }

  private selectGift(index: number): void {
    const { list_tab } = this.view;
    const { gifts } = this;
    // With 3 gifts left, a selection of 3 falls back to 0. showTabs has ruled out an empty list
    // before it comes here.
    this.selected = index < gifts.length ? index : 0;
    list_tab.array = gifts.map((gift, i) => ({ ...gift, select: i === this.selected }));
    list_tab.selectedIndex = this.selected;
    // Stops where the last tabs fill the strip: with 6 gifts and the last selected, min(5, 2)
    // scrolls to 2. With 3 gifts the limit would be -1, which the outer max lifts to 0.
    list_tab.scrollTo(Math.max(Math.min(this.selected, gifts.length - TABS_SHOWN), 0));
    this.showOffer(gifts[this.selected]);
  }

  private showOffer(gift: PushGiftEntry): void {
    const { txt_desc, txt_price, font_discount } = this.view;
    const row = TemplateStore.getTuisonglibaoTempById(gift.id);
    if (!row) return;
    this.shown = gift;
    txt_desc.innerHTML = StringUtil.substitute(row.word, shownName(row.show_item));
    const digits = `${row.discount}`;
    font_discount.value = digits;
    // Keeps the right edge fixed: "85" has two digits and starts at 248 - 124 = 124, a single
    // digit starts at 186.
    font_discount.x = DIGITS_END - DIGIT * digits.length;
    this.updateGridView(row.reward);
    txt_price.text = `¥${row.goal}`;
    this.showTime();
  }

  private get rest(): number {
    // Negative once the offer is over, and also while none is shown, since the time then counts as
    // 0.
    return (this.shown?.time ?? 0) - app.now;
  }

  private showTime(): void {
    this.view.txt_time.text = Sync.getTimeShortStr2(Math.max(this.rest, 0));
  }

  private countDown(): void {
    // An offer that has run out leads back to the list of running gifts, which either brings the
    // next one or closes the page.
    if (this.rest < 0) this.showTabs();
    else this.showTime();
  }

  private buy(): void {
    const { shown } = this;
    // The tap is dropped silently within the pause, so a finger aimed at the former offer does not
    // buy the one that replaced it.
    if (!shown || clock.now - this.changed < STARTLE) return;
    const row = TemplateStore.getTuisonglibaoTempById(shown.id);
    if (this.rest < 0) app.showTip('活动已结束~');
    else if (row) buyForMoney(row.recharge_id, shown.index);
  }
}
