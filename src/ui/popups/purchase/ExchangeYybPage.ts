/*
 * Shows the price, yield and daily limit of the next purchase of music coins, and sends that
 * purchase when the button is tapped. `refresh` derives everything from the player's VIP level,
 * purchase count and diamonds, and runs on opening and whenever the count or the diamonds change.
 * The cost it stores is the one `buy` checks, so the two must stay in step. The page remains open
 * after a purchase.
 */
import { app } from '../../../core/app';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import type { OperationResult } from '../../../net/protocol/OperationResult';
import { itemIds } from '../../../objects/player/itemIds';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../page/PageBase';
import { AssetPath } from '../../registry/AssetPath';
import { UIColor } from '../../registry/UIColor';
import { itemPicture } from './itemPicture';
import { withinVipLimit } from './vipLimit';

const { ITEM_DIAMOND: DIAMOND, ITEM_DOLLAR: MUSIC_COIN } = itemIds;
/** The room for the number of coins, and where it begins with the longest. */
const COINS_WIDTH = 203;
const COINS_X = 178;

/** Sells music coins for diamonds, a few times a day. */
export class ExchangeYybPage extends PageBase {
  override readonly viewName = 'T_GouMaiUI';
  protected override _asset = [`${AssetPath.atlas_ui}tongyong.atlas`];
  private cost = 0;
  private readonly buying = this.scope.asking<number>();

  protected override onOpen(): void {
    const { view, scope } = this;
    view.box_yyb.visible = true;
    view.box_dollor.visible = false;
    view.box_text.visible = true;
    view.img_icon.skin = itemPicture(MUSIC_COIN);
    view.image_cost.skin = itemPicture(DIAMOND);
    scope.tap(view.btn_buy, this.buy);
    const player = app.player;
    scope.watch(player, 'BuyMusicalCoinCount', this.refresh);
    scope.watch(player, 'Diamond', this.refresh);
    scope.result('OPRATE_ITEM_BUY_MUSICAL_COIN_SUCCESS', this.onBought);
    this.refresh();
  }

  private onBought({ rewards }: OperationResult): void {
    app.uiRoot.topUnder.showReward(rewards, null, false);
  }

  private refresh(): void {
    const { view } = this;
    const player = app.player;
    const limit: number | undefined = TemplateStore.getVipTempById(player.GetVip())?.buy_yyb;
    // A VIP level without a row leaves the texts and the cost as they were.
    if (limit === undefined) return;
    const bought = player.GetBuyMusicalCoinCount();
    const color = bought < limit ? UIColor.COLOR_GREEN : UIColor.COLOR_RED;
    view.label_limit.innerHTML = `限购:${HtmlUtil.addHtmlColor(`${bought}/${limit}`, color)}`;
    // Rows are numbered by purchase: after two purchases, row 3 gives the price of the third. Past
    // the end of the table the last row goes on applying.
    const row = TemplateStore.getVip_buyTempById(bought + 1) ?? TemplateStore.data.tb_vip_buy.at(-1);
    if (!row) return;
    this.cost = row.yyb_cost;
    const isAffordable = app.itemMgr.getMaterialCount(DIAMOND) >= this.cost;
    view.label_name.text = TextHelper.sampleNum(row.buy_yyb[1]);
    view.label_cost.text = this.cost === 0 ? '免费' : TextHelper.sampleNum(this.cost);
    view.label_cost.color = isAffordable ? UIColor.COLOR_GREEN : UIColor.COLOR_COST_RED;
    // Measured after the text is set. A number 103 wide moves the box by (203 - 103) / 2 = 50 to x
    // 228; one of 203 or more leaves it at 178.
    view.box_text.x = COINS_X + Math.max(COINS_WIDTH - view.label_name.textWidth, 0) / 2;
  }

  private buy(): void {
    // Diamonds are checked before the daily limit, so a player short of both is stopped here
    // first.
    if (!app.itemMgr.checkItemCount([DIAMOND, this.cost])) return;
    // The same count serves the limit check and `askNext`, so both speak of the same purchase.
    const used = app.player.GetBuyMusicalCoinCount();
    withinVipLimit({ column: 'buy_yyb', used, usedUp: '今天的次数已经用完啦' }, () =>
      this.buying.askNext(used, () => app.network.call_buy_musical_coin()),
    );
  }
}
