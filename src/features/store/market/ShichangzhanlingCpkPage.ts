/*
 * Lets the player put records on sale until a stage of the market has reached its target. The
 * server offers the records; choosing one previews what it would add, and placing it sends its
 * position. A gap can also be filled with banknotes. Neither way changes the sales here: both wait
 * for MarkHoldSale to change, which then draws the new total and, after a rise, asks for the
 * records again. The target is set once on opening, and prices and shares are reckoned from it.
 */
import { app } from '../../../core/app';
import { ratio, whole } from '../../../core/math/rounding';
import { readList } from '../../../core/readJson';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import { EngineEvent, escapeMarkup, Handler, type PointerInput, timer, tween } from '../../../engine';
import type { MessageRecord } from '../../../net/protocol/codec';
import { Protocol } from '../../../net/protocol/Protocol';
import { itemIds } from '../../../objects/player/itemIds';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { UIColor } from '../../../ui/registry/UIColor';
import {
  fillPrice,
  genreAdd,
  marketConfig,
  marketOf,
  stageReward,
  stageTitle,
  targetOf,
} from '../../competitions/draft/marketStages';
import { aboutGenre } from '../slots/bonusTexts';
import { PveShelfRecordRow, type ShelfRecordRowData } from '../slots/PveShelfRecordRow';

/**
 * Sent with the query and compared again in the answer, so that answers of another type are passed
 * over.
 */
const RECORDS = 0;
const CELLS = 3;
const PREVIEW_TIME = 2000;
const STEP = 200;
const HINT = 34;

/** A record that the server offers for the stage. */
interface MarketRecord {
  readonly id: number;
  readonly state: number;
  readonly sale: number;
  readonly name: string;
  readonly qufeng: number;
}

/** Sells records on a stage of the market. */
export class ShichangzhanlingCpkPage extends PageBase {
  override readonly viewName = 'MenDianJingYing_CPKUI';
  protected override _asset = [`${AssetPath.atlas_ui}mendianjingying.atlas`];

  private target = 0;
  /** What had been sold when it was last shown. */
  private total: number | undefined;
  private rows: readonly ShelfRecordRowData[] = [];
  /**
   * One of the objects in rows, compared by identity. New rows are new objects, so the choice has
   * to be dropped with the old ones.
   */
  private chosen: ShelfRecordRowData | undefined;
  /**
   * Shared by place and fill; onSales reports the answer for both.
   */
  private readonly asking = this.scope.asking<number>();

  /** The chosen record, 0 for none. */
  get cpId(): number {
    return this.chosen?.cp.id ?? 0;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const market = marketOf(app.player);
    // Without a market there is neither a stage nor a target, so the page closes before anything
    // is set up.
    if (!market) {
      this.close();
      return;
    }
    const { period, stage } = market;
    // Has to come before showPrice and showSales, which both reckon with it.
    this.target = targetOf(period, stage);
    for (const unused of [
      view.txt_limit,
      view.btn_add,
      view.txt_star,
      view.box_star,
      view.image_none,
      view.image_worse,
    ])
      unused.visible = false;
    view.box_market1.visible = view.btn_pass.visible = view.txt_label.visible = true;
    view.label_tips1.text = '暂无唱片';
    view.label_tips2.text = '前往录制更多的唱片';
    view.label_chat.text = '快去录制吧';
    // Below the hint, which other racks do not have.
    view.label_chat.y = view.label_tips2.y + HINT;
    view.txt_lv.innerHTML = stageTitle(stage);
    const bonus = TemplateStore.getSczl_bestaddTempById(app.player.GetMarkHoldQuFeng());
    view.txt_label.innerHTML = aboutGenre(
      '放置{0}唱片，总销量+{1}',
      bonus?.best ?? 0,
      bonus?.best_percentage ?? 0,
    );
    this.initGridView('view_item{0}', 0, CELLS);
    this.updateGridView(stageReward(period, stage));
    view.cp_list.itemRender = PveShelfRecordRow;
    view.cp_list.selectEnable = false;
    view.cp_list.mouseHandler = Handler.create(this, this.onRow);
    // Empty until the server has answered the query below.
    view.cp_list.array = [];
    scope.tap(view.btn_pass, this.place);
    scope.tap(view.btn_buy, this.fill);
    scope.tap(view.btn_go, this.record);
    scope.tap(view.label_chat, this.record);
    scope.tap(view.btn_get, this.preview);
    // Registered before the query goes out, so that its answer finds a receiver.
    scope.receive(Protocol.MSG_MARK_HOLD_QUERY, this.onRecords);
    scope.watch(app.player, ['Banknote', 'MarkHoldMoneyCount'], this.showPrice);
    scope.watch(app.player, 'MarkHoldSale', this.onSales);
    view.pro.value = view.pro_pre.value = 0;
    this.showPrice();
    this.showSales();
    this.query();
  }

  private query(): void {
    app.network.call_mark_hold_query(RECORDS, '');
  }

  private showPrice(): void {
    const { view } = this;
    const price = fillPrice(this.target);
    const { add_times = 0 } = marketConfig() ?? {};
    view.txt_cost.text = TextHelper.sampleNum(price);
    view.txt_cost.color = app.player.GetBanknote() >= price ? UIColor.COLOR_GREEN : UIColor.COLOR_COST_RED;
    // Shows what is left of the allowed times: with 5 allowed and 2 used it reads 3/5.
    view.txt_fill.text = `快速补齐销量(${add_times - app.player.GetMarkHoldMoneyCount()}/${add_times})`;
  }

  /** More has been sold; with the target the stage ends, and the next one begins with nothing. */
  private onSales(): void {
    // Taken before showSales overwrites the total. From 300 to 450 the rise is 150; when a new
    // stage starts from nothing it is negative, and there is neither a tip nor a new query.
    const rise = app.player.GetMarkHoldSale() - (this.total ?? 0);
    this.asking.answered();
    if (rise > 0) {
      app.showTip(`成功增加了${TextHelper.sampleNum(rise)}的唱片销售量`);
      // The records stand elsewhere now.
      this.chosen = undefined;
      this.query();
    }
    this.showSales();
  }

  private showSales(): void {
    const { view, target } = this;
    const total = app.player.GetMarkHoldSale();
    this.total = total;
    const part = ratio(total, target);
    view.txt_sale.innerHTML = `总销量：${TextHelper.sampleNum(total)}`;
    view.txt_rate.text = `${whole(100 * part)}%`;
    // A running tween would go on writing its own values over the 0. The preview bar is emptied,
    // as the gain it showed no longer applies.
    tween.clearAll(view.pro_pre);
    view.pro_pre.value = 0;
    tween.clearAll(view.pro);
    tween.to(view.pro, { value: part }, STEP, 'sineOut');
  }

  private onRecords(_: number, { type, data }: MessageRecord<'mark_hold_query'>): void {
    // An answer without data leaves the list as it is.
    if (type !== RECORDS || !data) return;
    const { view } = this;
    this.chosen = undefined;
    // Positions count from 1, as the server is sent them. So no valid position is 0, and place can
    // take a falsy one for no choice.
    this.rows = readList<MarketRecord>(data).map(({ id, state, sale, name, qufeng }, i) => ({
      cp: { id, temp: TemplateStore.getChangpianTempById(id), max_sale: sale, max_sale_state: state },
      name: escapeMarkup(name),
      is_mendian: false,
      add: genreAdd(app.player, qufeng),
      sczl: true,
      pos: i + 1,
    }));
    view.cp_list.array = [...this.rows];
    view.box_empty.visible = this.rows.length === 0;
  }

  private onRow({ type }: PointerInput, index: number): void {
    const row = this.rows[index];
    if (type !== EngineEvent.CLICK || !row || row === this.chosen) return;
    if (row.is_mendian) {
      app.showTip('需要先撤下此唱片');
      return;
    }
    this.chosen = row;
    // The rows are the same, but the list is given them anew, so that the cells can show the new
    // choice.
    this.view.cp_list.array = [...this.rows];
    // The bonus is a percentage on top: a sale of 200 with an add of 15 gives 230.
    this.showGain((row.cp.max_sale * (100 + row.add)) / 100);
  }

  private showGain(gain: number): void {
    const { view, target } = this;
    const total = app.player.GetMarkHoldSale();
    // The share as it would be after placing: 500 sold and a gain of 230 count as 730 against the
    // target. Only the preview bar moves to it; the bar of real sales stays.
    const part = ratio(whole(total + gain), target);
    tween.clearAll(view.pro_pre);
    tween.to(view.pro_pre, { value: part }, STEP, 'sineOut');
    // The sign is written separately, because the number is shortened without it.
    const difference = `(${gain >= 0 ? '+' : '-'}${TextHelper.sampleNum(Math.abs(gain))})`;
    view.txt_sale.innerHTML = `总销量：${TextHelper.sampleNum(total)} ${HtmlUtil.addHtmlColor(difference, UIColor.COLOR_DARK_GREEN)}`;
    view.txt_rate.text = `${whole(100 * part)}%`;
  }

  private place(): void {
    const { pos } = this.chosen ?? {};
    if (!pos) app.showTip('请选择唱片');
    else this.asking.ask(pos, () => app.network.call_mark_hold_add(pos));
  }

  private fill(): void {
    const price = fillPrice(this.target);
    // The limit is checked before the money, so nobody is sent to buy banknotes that he could not
    // use here. Without a config the limit counts as 0, and the tip comes at once.
    if (app.player.GetMarkHoldMoneyCount() >= (marketConfig()?.add_times ?? 0))
      app.showTip('每关可钞票增加次数已达上限');
    else if (app.player.GetBanknote() < price) app.uiRoot.gotoRechage(itemIds.ITEM_BANKNOTE, price);
    else this.asking.ask(0, () => app.network.call_mark_hold_money());
  }

  private record(): void {
    const { general } = app.uiRoot;
    app.musicMgr.updateMusicProcess();
    // The pages of the market are closed along with this one, to clear the way for recording.
    general.close(PageId.SHICHANGZHANLING_PAGE);
    general.close(PageId.AVENUE_ENTRANCE_PAGE);
    this.close();
  }

  private preview(): void {
    this.view.box_preview.visible = true;
    // The preview goes away by itself after PREVIEW_TIME, without a further tap.
    timer.once(PREVIEW_TIME, this, this.hidePreview);
  }
  private hidePreview(): void {
    this.view.box_preview.visible = false;
  }
}
