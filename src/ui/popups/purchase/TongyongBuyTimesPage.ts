/*
 * Sells extra attempts, with the label, limit, price and request all taken from an entry of
 * `buyTypes`. `setData` must come before `onOpen`, which does nothing without a known type.
 * `updataInfo` redraws the page when money, items or the purchase count change, and stores the
 * cost that `buy` and `request` check. A tap passes from `buy`, which checks the limit, to
 * `request`, which checks the money and sends.
 */
import { app } from '../../../core/app';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import { EngineEvent } from '../../../engine';
import { itemIds } from '../../../objects/player/itemIds';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../page/PageBase';
import { AssetPath } from '../../registry/AssetPath';
import { UIColor } from '../../registry/UIColor';
import { type BuyType, buyTypes, type Cost, type FanClubArtist, limitOf } from './buyTypes';
import { itemPicture } from './itemPicture';
import { withinVipLimit } from './vipLimit';

const { ITEM_DIAMOND: DIAMOND } = itemIds;

/** Sells more attempts at what can be done only so often a day. It stays open for the next purchase. */
export class TongyongBuyTimesPage extends PageBase {
  override readonly viewName = 'Tips_4UI';
  protected override _asset = [`${AssetPath.atlas_ui}tongyong.atlas`];
  private type: BuyType | undefined;
  private artist: FanClubArtist | undefined;
  private cost: Cost = [DIAMOND, 0];
  private boughtAtOpening = 0;
  /** Each purchase raises the price: nobody pays one that he has not seen. */
  private readonly buying = this.scope.asking<number>();

  /** One of `BuyTimes`. A fan club is that of an artist. */
  setData(type: number, artist?: FanClubArtist | null): void {
    this.type = buyTypes[type];
    this.artist = artist ?? undefined;
  }

  protected override onOpen(): void {
    const { type, artist, scope } = this;
    if (!type) return;
    const player = app.player;
    // Kept so that a change of the artist can later be told apart from a purchase.
    this.boughtAtOpening = this.bought;
    scope.tap(this.view.btn_buy, this.buy);
    scope.watch(player, 'Diamond', this.updataInfo);
    // Not every type counts its purchases in a field of the player.
    if (type.field) scope.watch(player, type.field, this.updataInfo);
    scope.listen(app.itemMgr, EngineEvent.CHANGE, this.updataInfo);
    if (artist) scope.listen(artist, EngineEvent.CHANGE, this.onArtistChange);
    this.updataInfo();
  }

  private get bought(): number {
    return this.type?.bought(app.player, this.artist) ?? 0;
  }

  private updataInfo(): void {
    const { type, bought, view } = this;
    if (!type) return;
    const vip = app.player.GetVip();
    view.txt_type.text = type.label;
    view.lb_num.text = type.gain?.() ?? 1;
    const limit = limitOf(type, vip);
    // Without a limit the cost is not updated either, so it keeps its last value.
    if (limit === undefined) return;
    view.lab_limit.innerHTML = limitText(type, bought, limit, vip);
    // The price depends on how many were bought already, so it is worked out again at every
    // redraw.
    this.cost = type.price(bought);
    const [item, amount] = this.cost;
    view.img_item.skin = itemPicture(item);
    view.lb_cost.text = type.warns ? TextHelper.sampleNum(amount) : amount;
    view.lb_cost.color = this.isAffordable ? UIColor.COLOR_WHITE : UIColor.COLOR_COST_RED;
  }

  private get isAffordable(): boolean {
    const [item, amount] = this.cost;
    return app.itemMgr.getMaterialCount(item) >= amount;
  }

  private buy(): void {
    const { type, bought, cost } = this;
    const vip = app.player.GetVip();
    if (!type || !TemplateStore.getVipTempById(vip)) return;
    // Diamonds are checked before the limit. Other items are checked only in `request`, after the
    // limit, and get a tip with the name of the item.
    if (cost[0] === DIAMOND && !app.itemMgr.checkItemCount(cost)) return;
    // A limit given as a string names a VIP column. Types with a `usedUp` text of their own take
    // the plain comparison below, even if their limit is such a column.
    if (typeof type.limit === 'string' && !type.usedUp)
      withinVipLimit({ column: type.limit, used: bought, usedUp: '当前购买次数不足' }, () => this.request());
    else if (bought < limitOf(type, vip)!) this.request();
    else app.showTip(type.usedUp!);
  }

  private request(): void {
    // The current purchase count goes along with the request, marking which purchase is meant.
    if (this.isAffordable) this.buying.askNext(this.bought, () => this.type?.request(this.artist));
    else {
      const { name = '' } = TemplateStore.getItemTempById(this.cost[0]) ?? {};
      app.showTip(`${name}不足`);
    }
  }

  /** Much may change about an artist: only what was bought counts. */
  private onArtistChange(): void {
    // With 2 bought at opening, an event that still finds 2 is ignored; one that finds 3 reports
    // success and closes the page. Only types with an artist close this way.
    if (this.bought <= this.boughtAtOpening) return;
    app.showTip('购买成功');
    this.close();
  }
}

function limitText({ showsVip, warns }: BuyType, bought: number, limit: number, vip: number): string {
  const level = showsVip ? HtmlUtil.addHtmlColor(`VIP${vip}`, UIColor.COLOR_ORANGE) : '';
  // Without `warns` the count stays green even when the limit is reached.
  const color = warns && bought >= limit ? UIColor.COLOR_RED : UIColor.COLOR_GREEN;
  const count = HtmlUtil.addHtmlColor(`${bought}/${limit}`, color);
  // With both flags set, VIP 5 and 3 of 3 bought, this reads "VIP5限购：3/3 （每日 00:00重置）" with the
  // count in red. Without `warns` the time has a full-width colon.
  return `${level}限购：${count} （每日 00${warns ? ':' : '：'}00重置）`;
}
