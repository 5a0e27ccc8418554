/*
 * Decides which offers have a button in the left column and stacks the visible ones. The update
 * methods set a button's visibility first and call `initLeftBtn` last, since it places the buttons
 * by what is visible at that moment. A pushed gift also has a countdown, kept going by `tick`, and
 * a shining effect that this part creates and must destroy.
 */
import { app } from '../../core/app';
import { EffectTable } from '../../core/assets/EffectTable';
import type { Node } from '../../engine';
import type { PushGiftEntry } from '../../features/activity/gifts';
import { Sync } from '../../net/Sync';
import { companyDay } from '../../objects/global/days';
import { TemplateStore } from '../../templates/TemplateStore';
import { EffectSprite } from '../../ui/effects/EffectSprite';
import { PageClass } from '../../ui/registry/PageClass';
import { PageId } from '../../ui/registry/PageId';
import { isFree } from '../../ui/results/offers';
import { HudPart } from '../HudPart';

/** Main quests that open the first recharge and the monthly cards. */
const SP_QUSET_2 = 6;
const SP_QUSET_4 = 31;
const FIRST_RECHARGES = [0, 1, 2];
const TOP = 105;
const GAP = 10;

const hasPage = (pageId: number) => PageClass.getPageClass(pageId) !== undefined;

/** What the player can buy: a column on the left. */
export class Offers extends HudPart {
  private _xianshiGift: PushGiftEntry | undefined;
  private shine: EffectSprite | undefined;

  initFirstCharge(): void {
    const { activityMgr } = app;
    // One tier without its flag is enough to keep the button; it goes when all three are set.
    const isWanted = FIRST_RECHARGES.some((tier) => !activityMgr.GetActShouChongFlag(tier));
    this.view.btn_first.visible =
      hasPage(PageId.FIRST_RECHARGE_PAGE) && isWanted && activityMgr.isActOpen(SP_QUSET_2);
    this.hud.refresh('dots');
    this.initLeftBtn();
  }

  /** A gift for each of the first days. It stays while today's waits, or another one comes tomorrow. */
  updateNewPlayerGiftBtn(): void {
    // The bits count from 0 and the rows from 1: on day 3 the bit is 2, today's row is 3 and
    // tomorrow's is 4.
    const day = companyDay() - 1;
    const [today, tomorrow] = [day + 1, day + 2].map((id) => TemplateStore.getKf_xslbTempById(id));
    this.view.btn_xslb.visible =
      hasPage(PageId.ACTIVITY_FIRST_GIFT_PAGE) &&
      !!today &&
      (!app.activityMgr.GetActNewPlayerBit(day) || !!tomorrow);
    this.initLeftBtn();
  }

  updateXianshiGiftList(): void {
    const { btn_push } = this.view;
    btn_push.btn_Icon.skin = 'ui/hud/btn_1xslb.png';
    btn_push.txt_rank.visible = false;
    const isOffered = hasPage(PageId.ACTIVITY_TIME_LIMIT_PAGE);
    this._xianshiGift = isOffered ? app.activityMgr.xianshiGiftList[0] : undefined;
    btn_push.visible = !!this._xianshiGift;
    btn_push.box_time.visible = !!this._xianshiGift;
    if (this._xianshiGift) this.showShine(btn_push);
    else this.hideShine();
    this.countDown();
    this.pushXianShiGift();
    this.initLeftBtn();
  }

  /** A second has passed. */
  tick(): void {
    if (!this._xianshiGift) return;
    // When the time is reached, the list is read again, and whichever gift is first in it then
    // takes over the button, or the button goes.
    if (this._xianshiGift.time > app.now) this.countDown();
    else this.updateXianshiGiftList();
  }

  /** Shows the player gifts that he has not seen, when nothing else is in his way. */
  pushXianShiGift(): void {
    const unseen = hasPage(PageId.ACTIVITY_TIME_LIMIT_PAGE) ? app.activityMgr.xianshiPush : [];
    // The page gets a copy, so it does not share its array with the manager.
    if (unseen.length > 0 && isFree()) app.open(PageId.ACTIVITY_TIME_LIMIT_PAGE, [...unseen]);
  }

  initLeftBtn(): void {
    const { btn_first, btn_yk, btn_xslb, btn_push } = this.view;
    btn_yk.visible = hasPage(PageId.ACTIVITY_YK_PAGE) && app.activityMgr.isActOpen(SP_QUSET_4);
    let y = TOP;
    for (const button of [btn_first, btn_yk, btn_xslb, btn_push]) {
      if (!button.visible) continue;
      // `y` is the top of the slot, while a button is placed by its anchor: with height 100 and
      // anchor 0.5 the first stands at 155, and the next slot starts at 215.
      button.y = y + button.height * button.anchorY;
      y += button.height + GAP;
    }
  }

  override end(): void {
    super.end();
    this.hideShine();
  }

  private countDown(): void {
    const rest = (this._xianshiGift?.time ?? 0) - app.now;
    this.view.btn_push.txt_time.text = Sync.getTimeShortStr2(Math.max(rest, 0));
  }

  private showShine(button: Node): void {
    // Updates can come repeatedly while a gift is on offer; without this check they would pile up
    // effects, and `hideShine` would destroy just the last.
    if (this.shine) return;
    this.shine = button.addChild(new EffectSprite(EffectTable.EFFECT_CB_TX));
    this.shine.blendMode = 'add';
    this.shine.position.set(-4, -8);
    this.shine.play(true);
  }

  private hideShine(): void {
    this.shine?.destroy();
    this.shine = undefined;
  }
}
