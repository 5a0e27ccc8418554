/*
 * Sells the weekly card and, once it is bought, hands out its daily rewards. The bits of
 * NsdCzzkBit drive the whole view: bit 0 switches between the offer and the claim layout, and bits
 * 1 to 7 tell which days are paid. Buying and claiming change nothing here; updateState runs again
 * when the bits change. The two reward rows are made in onOpen before the first update and cleared
 * with the scope.
 */
import { app } from '../../../core/app';
import { EffectTable } from '../../../core/assets/EffectTable';
import { withCounts } from '../../../core/pairs';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { companyWeek, dayOfWeek, weekEnd } from '../../../objects/global/days';
import { TemplateStore } from '../../../templates/TemplateStore';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import { InsertedPanel } from '../../../ui/page/InsertedPanel';
import { RewardRow } from '../../../ui/page/services/RewardRow';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';
import { buyForMoney } from '../../../ui/root/buyForMoney';
import { cardReward, groupOf, Tab } from './rules';

const DAYS = 7;
const CELLS = 2;
/** The bit of the purchase; those after it are the days. */
const BOUGHT = 0;
/** Where the reward of a day stands, right of what the purchase brings at once. */
const BESIDE = 300;

/** A card that pays on each day of the week, also for those before it was bought. */
export class SevendayWeekCardPanel extends InsertedPanel<'activity.QiRiZhuLi_CZZKUI'> {
  /**
   * May be missing for a week without a card row; updateState then leaves the view as it is, and
   * buy does nothing.
   */
  private readonly card = TemplateStore.getQr_czzkTempById(groupOf(companyWeek(), Tab.CARD));
  private readonly today = dayOfWeek();
  private gifts!: RewardRow;
  private daily!: RewardRow;

  protected override onOpen(): void {
    super.onOpen();
    const { view, scope } = this;
    this.gifts = new RewardRow(view, 'item_gift_{0}', 0, CELLS);
    this.daily = new RewardRow(view, 'item_day_{0}', 0, CELLS, true);
    scope.add(() => {
      this.gifts.clear();
      this.daily.clear();
    });
    scope.tap(view.btn_buy, this.buy);
    scope.tap(view.btn_get, this.claim);
    scope.watch(app.player, 'NsdCzzkBit', this.updateState);
    this.setTime(weekEnd());
    this.updateState();
    this.shine();
  }

  private updateState(): void {
    const { view, card, today } = this;
    if (!card) return;
    const player = app.player;
    const isBought = player.GetNsdCzzkBit(BOUGHT);
    view.font_cost.value = `¥${card.pay}`;
    view.txt_desc.text = card.word;
    for (const part of [view.btn_buy, view.box_gift, view.image_bag_tip, view.txt_day_tip])
      part.visible = !isBought;
    for (const part of [view.btn_get, view.box_day, view.txt_day_count]) part.visible = isBought;
    view.txt_buy_tip.innerHTML = '';
    view.box_note.visible = isBought || today > 1;
    const { box_day_item } = view;
    if (!isBought) {
      box_day_item.x = BESIDE;
      // The days that have already come are paid together at the purchase, so on day 4 the counts
      // of this reward are multiplied by 4.
      this.gifts.update(withCounts(card.reward, (count) => count * today));
      this.daily.update(card.reward1);
      if (today > 1) {
        const days = HtmlUtil.addHtmlColor(`${today}天奖励`, UIColor.COLOR_GREEN);
        view.txt_buy_tip.innerHTML = `当前购买可一次性领取${days}`;
      }
      return;
    }
    let taken = 0;
    // Counts the paid days from day 1 up to the first gap, and stops at 7 so that no bit past the
    // week is read.
    while (taken < DAYS && player.GetNsdCzzkBit(taken + 1)) taken++;
    // The day to show is the first unpaid one, but not one still to come. With 2 days paid on day
    // 4 it is day 3; with 4 paid on day 4 it stays at 4 instead of moving to 5.
    const day = Math.min(taken + 1, today);
    // As long as fewer days are paid than have come, the button offers a reward; otherwise it
    // takes the skin for a claimed one.
    view.btn_get.skin = `${AssetPath.ui}tongyong_huodong/${taken < today ? 'btn_lq' : 'btn_ylq'}.png`;
    view.image_day.value = `${day}`;
    view.txt_day_count.text = `每日领取（${taken}/7）`;
    this.daily.update(cardReward(card, day));
    // The gifts beside it are hidden after the purchase, so the daily reward moves from BESIDE to
    // the middle of the box.
    box_day_item.x = (view.box_rewards.width - box_day_item.width) / 2;
  }

  private buy(): void {
    if (this.card) buyForMoney(this.card.pay_id, this.card.id);
  }

  private claim(): void {
    // The request names no day. Here the bit of today alone decides whether it is sent.
    if (app.player.GetNsdCzzkBit(this.today)) app.showTip('今日奖励已领取');
    else app.network.call_nsd_czzk();
  }

  private shine(): void {
    const { image_bg_0, image_bg_1 } = this.view;
    for (const [place, name, scale] of [
      [image_bg_0, 'QIRIZHULI_ZHOUKA_1', 2],
      [image_bg_1, 'QIRIZHULI_ZHOUKA_2', 1.5],
    ] as const) {
      const light = place.addChild(new EffectSprite(EffectTable[name], true));
      light.position.set(place.width / 2, place.height / 2);
      light.setScale(scale);
      light.blendMode = 'add';
      light.play(true);
      // Effects are created anew on each opening, so they are destroyed with the scope; otherwise
      // they would pile up on the backgrounds.
      this.scope.add(() => light.destroy());
    }
  }
}
