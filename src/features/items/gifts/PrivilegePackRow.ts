/*
 * Paints a privilege and keeps its ownership state current. The setter stores the pack, fills in
 * the parts that do not depend on time and ends with showState, which a timer repeats, so a
 * privilege that runs out goes back on sale without a new pack being set. Buying splits on the
 * cost: an empty one leads to a payment for money, any other is checked against the player's items
 * before the server is asked.
 */
import { app } from '../../../core/app';
import { EffectTable } from '../../../core/assets/EffectTable';
import { timer } from '../../../engine';
import { Sync } from '../../../net/Sync';
import { ActivityData } from '../../../objects/player/ActivityData';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { SystemId } from '../../../ui/registry/SystemId';
import { buyForMoney } from '../../../ui/root/buyForMoney';
import { isOpen } from '../../../ui/root/gates';

const FOREVER = 1;
const CELLS = 3;
/** Beside the picture of the money that pays. */
const PRICE_X = 42;
/** The privilege that belongs to gigs. */
const GIG_PRIVILEGE = 3;
/**
 * Keyed by the pack's time; any other time falls back to the text for a permanent privilege.
 */
const limits: Readonly<Record<number, string>> = { 7: '每周限购1次', 30: '每月限购1次' };

/** A privilege: for sale, or owned. It also stands alone on other pages. */
export class PrivilegePackRow extends ItemViewBase {
  override readonly viewName = 'activity.activity_c.LiBaoRuKouT_TQLBUI';
  private pack: Row<'tb_lb_tqlb'> | undefined;
  private glow: EffectSprite | undefined;

  protected override onCreate(): void {
    const { btn_buy, $icon } = this.view;
    this.scope.tap(btn_buy, this.buy);
    this.scope.tap($icon, this.explain);
    timer.loop(1000, this, this.showState);
  }

  override set dataSource(pack: Row<'tb_lb_tqlb'> | null) {
    if (!pack) return;
    this.pack = pack;
    const { view } = this;
    const { name, desc, reward: rewards, cost, pay, time } = pack;
    const icon = `${AssetPath.ui}tequanlibao/${pack.icon}.png`;
    // An empty cost triggers both defaults: money type 0, and the price from the recharge
    // template, or 0 if there is none.
    const [moneyType = 0, price = TemplateStore.getRechargeTempById(pay)?.cost ?? 0] = cost;
    this.updateGiftView({ icon, name, desc, rewards, price, moneyType }, CELLS);
    view.$price.x = moneyType ? PRICE_X : (view.box_price.width - view.$price.width) / 2;
    view.$price.align = moneyType ? 'left' : 'center';
    view.txt_limit.text = limits[time] ?? '永久特权！';
    this.showState();
  }

  /** When the privilege ends; 0 if it was never bought. */
  private get end(): number {
    return this.pack ? app.player.GetPrivilegeGiftTime(this.pack.id) : 0;
  }

  private showState(): void {
    const { pack, view, end } = this;
    // The timer starts in onCreate, so this can run before a pack has been set.
    if (!pack) return;
    const rest = end - app.now;
    // An end of 1 lies far in the past as a time, so rest alone would call a permanent privilege
    // expired.
    const isForever = end === FOREVER;
    const isOwned = isForever || rest > 0;
    this.shine(isOwned);
    view.txt_limit.visible = view.btn_buy.visible = !isOwned;
    view.image_forever.visible = isForever;
    view.box_time.visible = isOwned && !isForever;
    view.txt_time.text = `剩余时间\n${Sync.getTimeShortStr5(Math.max(rest, 0))}`;
    // Only an end of exactly 0 lights the dot: a privilege that has run out keeps its old end and
    // stays without one.
    view.image_red.visible =
      pack.cost.length > 0 && end === 0 && (pack.id !== GIG_PRIVILEGE || isOpen(SystemId.SYS_YRTG));
  }

  private shine(isOwned: boolean): void {
    // The effect is made the first time the pack is owned, then hidden and shown again instead of
    // being rebuilt.
    if (isOwned && !this.glow) {
      this.glow = new EffectSprite(EffectTable.EFFECT_TQ, true);
      this.glow.blendMode = 'add';
      const { box_eff } = this.view;
      this.glow.position.set(box_eff.width / 2, box_eff.height / 2);
      box_eff.addChild(this.glow);
      this.glow.play(true);
    }
    if (this.glow) this.glow.visible = isOwned;
  }

  private buy(): void {
    const { pack } = this;
    if (!pack) return;
    const { id, cost, pay } = pack;
    if (cost.length === 0) buyForMoney(pay, id);
    else if (app.itemMgr.checkItemCount(cost, 1, true)) app.network.call_buy_tequan_gift(id);
  }

  /** Asks the page to tell what the privilege is for. */
  private explain(): void {
    const { $icon } = this.view;
    const place = $icon.toGlobal({ x: $icon.width / 2 + 10, y: -10 });
    app.activityMgr.event(ActivityData.EVENT_CLICK_PRIVILEGE_TIPS, [this.pack?.id, place]);
  }
}
