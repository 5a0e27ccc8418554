/*
 * Runs the refresh button: it shows the price and the draws left, and a tap asks the server for
 * other ideas. A tap with no draws left leads to the VIP offer, one that would lose a good idea
 * asks first, and any other draws directly. The count and the diamonds are not changed here; the
 * labels follow when the player's data changes. `end()` has to be called with the page, since it
 * ends the scope that holds the tap and the watch.
 */
import { app } from '../../../core/app';
import { SoundMgr } from '../../../core/assets/SoundMgr';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { StringUtil } from '../../../core/text/StringUtil';
import type { ViewOf } from '../../../engine';
import { RecordQuality } from '../../../objects/qualities';
import { TemplateStore } from '../../../templates/TemplateStore';
import { HtmlTextHelper } from '../../../ui/display/HtmlTextHelper';
import { Scope } from '../../../ui/page/Scope';
import { PageId } from '../../../ui/registry/PageId';
import { UIColor } from '../../../ui/registry/UIColor';
import type { RecordChoice } from '../data/choices';
import { priceOf } from '../rules/priceOf';
import { getStyleTips } from '../texts';

const FIRST_QUEST = 19;
/** No higher level allows more. */
const TOP_VIP = 16;
const USED_UP = '刷新次数不足！~';

const vip = () => TemplateStore.getVipTempById(app.player.GetVip());

/** Draws other ideas: some times a day, at a rising price. */
export class StyleRefresh {
  private readonly scope: Scope<this> = new Scope(this);

  /** `asked` runs whenever others have been asked for. */
  constructor(
    private readonly view: ViewOf<'LuZhi2_CPCZUI'>,
    private readonly styles: () => readonly RecordChoice[],
    private readonly asked: () => void,
  ) {
    // Read once, when this is built; later progress in the quests does not bring the controls in.
    const isOpen = app.player.GetZhuXianId() >= FIRST_QUEST;
    for (const control of [view.btn_refresh, view.box_price, view.label_count]) control.visible = isOpen;
    this.scope.tap(view.btn_refresh, this.refresh);
    this.scope.watch(app.player, ['Diamond', 'RecordRefreshStyleCount'], this.show);
    this.show();
  }

  end(): void {
    this.scope.end();
  }

  show(): void {
    const { image_cost, image_price, label_price, label_count, label_bc } = this.view;
    const { price, left, allowed } = this;
    // The amount is the second entry of the price; a price without one counts as free.
    const [, cost = 0] = price;
    image_cost.visible = image_price.visible = cost > 0;
    label_price.text = cost > 0 ? cost : '免费';
    label_price.color = app.player.GetDiamond() >= cost ? UIColor.COLOR_GREEN : UIColor.COLOR_RED;
    // The label begins after the icon, or in its free form at the left edge of `image_cost`, and
    // in both cases ends at the right edge of `image_cost`. If that runs from 100 to 180 and the
    // icon ends at 130, a price gets 50 of width and the free text 80.
    label_price.x = cost > 0 ? image_price.x + image_price.width : image_cost.x;
    label_price.width = image_cost.x + image_cost.width - label_price.x;
    label_count.text = `刷新${left}/${allowed}`;
    HtmlTextHelper.setHtmlText(label_bc, getStyleTips());
  }

  private get allowed(): number {
    // One draw comes on top of what the VIP row grants, and remains if there is no row: a row with
    // 1 allows 2.
    return (vip()?.qufeng_renovate ?? 0) + 1;
  }
  private get left(): number {
    return Math.max(this.allowed - app.player.GetRecordRefreshStyleCount(), 0);
  }
  private get price(): readonly number[] {
    // The price is that of the next draw: after 1 of 2 it is the second. The cap keeps the last
    // price on show once all are used, where 2 of 2 would otherwise ask for a third.
    return priceOf('buy_cp_reset', Math.min(app.player.GetRecordRefreshStyleCount() + 1, this.allowed));
  }

  private refresh(): void {
    app.soundMgr.playSound(SoundMgr.SOUND_7);
    if (this.left === 0) this.offerMore();
    else if (this.styles().some(({ isLock, quality }) => !isLock && quality >= RecordQuality.SSR))
      app.uiRoot.alertTwo('当前有高品质曲目，确定要放弃吗？', '继续刷新', () => this.draw(), '取消');
    else this.draw();
  }

  private draw(): void {
    // The question may be answered after the page has gone, so the view is checked again here.
    // Without enough to pay, neither the request nor `asked` follows.
    if (this.view.destroyed || !app.itemMgr.checkItemCount(this.price)) return;
    app.network.call_record_random_style();
    this.asked();
  }

  /** A higher VIP level may allow more. */
  private offerMore(): void {
    const level = app.player.GetVip();
    // From the top level on there is no next one to look up, and without a row the player just
    // gets the tip.
    const next = level < TOP_VIP ? app.player.getNextVip(level, 'qufeng_renovate') : -1;
    const row = TemplateStore.getVipTempById(next);
    if (!row) {
      app.showTip(USED_UP);
      return;
    }
    const orange = (text: string) => HtmlUtil.addHtmlColor(text, UIColor.COLOR_ORANGE);
    // The extra draw in `allowed` is the same on both levels and drops out: rows with 3 and 1 give
    // 2 more.
    const more = row.qufeng_renovate - (vip()?.qufeng_renovate ?? 0);
    app.uiRoot.alert(
      StringUtil.substitute(
        '提升至{0}，可额外获得{1}刷新次数！',
        orange(`VIP${row.vip_level}`),
        orange(`${more}次`),
      ),
      () => void app.uiRoot.general.open(PageId.VIP_PAGE),
      '提升',
    );
  }
}
