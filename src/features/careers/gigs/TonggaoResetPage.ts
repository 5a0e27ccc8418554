/*
 * Asks the player to pay either to finish one gig at once or to begin the day's gigs anew, and
 * sends the matching request. The type and slot handed over before opening decide the texts and
 * the price, which are worked out once on opening. A press on the buy button sends the request,
 * but success is read from the player's data: each update of the gigs is compared with the gig and
 * the reset count noted on opening. The page closes as soon as these differ in the way that its
 * type waits for.
 */
import { app } from '../../../core/app';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { StringUtil } from '../../../core/text/StringUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import { HOUR } from '../../../core/time';
import { TemplateStore } from '../../../templates/TemplateStore';
import { HtmlTextHelper } from '../../../ui/display/HtmlTextHelper';
import { PageBase } from '../../../ui/page/PageBase';
import { showPrice } from '../../../ui/popups/purchase/showPrice';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';
import { finishPrice, GigRequest, resetPrice, SLOTS, taskOf } from './gigs';
import { askGigs, ofPeriod } from './requests';
import { type Gig, isOver, TonggaoMgr } from './TonggaoMgr';

/** Brings a gig to its end at once, or begins the day anew. */
export class TonggaoResetPage extends PageBase {
  static readonly TYPE_FINISH = 0;
  static readonly TYPE_RESET = 1;

  override readonly viewName = 'Tips_GM3UI';
  protected override _asset = [`${AssetPath.atlas_ui}tonggao.atlas`];
  private type = TonggaoResetPage.TYPE_FINISH;
  private place = -1;
  /** The gig when the page opened, and how often the day had begun anew. */
  private gig: Gig | undefined;
  private resets = 0;
  private cost: readonly number[] = [];
  private readonly buying = this.scope.asking();

  setData(type: number, slot = 0): void {
    this.type = type;
    // A slot outside 0 to 4 becomes -1, which finds no gig in the list, so onOpen closes the page
    // at once.
    this.place = SLOTS.includes(slot) ? slot : -1;
  }

  protected override onOpen(): void {
    const { view, scope, isReset } = this;
    this.gig = app.tonggaoMgr.tgList[this.place];
    this.resets = ofPeriod('RESETS');
    // A reset accepts a slot whose gig id is 0, since it concerns the whole day; finishing needs a
    // gig in the slot.
    if (!this.gig || (!isReset && !this.gig.id)) {
      this.close();
      return;
    }
    // The words stand where other pages show what they sell.
    const { label_desc, box_goods } = view;
    view.image_icon.visible = view.label_num.visible = false;
    view.box_tip.visible = view.label_limit.visible = isReset;
    // Without a limit there is more room.
    if (!isReset) box_goods.y += 56;
    label_desc.parent?.addChild(label_desc);
    label_desc.wordWrap = true;
    label_desc.fontSize = 28;
    // Placed from box_goods, so this has to follow the shift of 56 above.
    label_desc.position.set(box_goods.x + 20, box_goods.y + 10);
    label_desc.width = box_goods.width - 40;
    label_desc.height = box_goods.height - 24;
    // Either branch fills cost, so both must run before showPrice reads it.
    if (isReset) this.showReset();
    else this.showFinish(this.gig);
    showPrice(view.image_cost, view.label_cost, this.cost);
    scope.watch(app.player, 'Diamond', this.showCost);
    scope.listen(app.tonggaoMgr.handel, TonggaoMgr.EVENT_UPDATE_TONGGAO, this.onChange);
    scope.tap(view.btn_buy, this.buy);
  }

  private get isReset(): boolean {
    return this.type === TonggaoResetPage.TYPE_RESET;
  }

  private showCost(): void {
    showPrice(this.view.image_cost, this.view.label_cost, this.cost);
  }

  private showFinish({ id, time }: Gig): void {
    const { view } = this;
    // A running gig has its end in time, so what remains is that end minus now. With time 0 it has
    // not begun, and its full length counts: 3 hours give 10800 seconds.
    const rest = time ? time - app.now : (taskOf(id)?.time ?? 0) * HOUR;
    // A gig past its end would give a negative rest, hence the floor of 0. If a half hour costs 5,
    // then 1801 seconds make two of them and cost 10.
    this.cost = finishPrice(Math.max(rest, 0));
    const [item, count] = this.cost;
    const price = `${TextHelper.sampleNum(count)}${TemplateStore.getItemTempById(item)?.name ?? ''}`;
    view.image_title.skin = `${AssetPath.ui}tonggao/bt_kswc.png`;
    view.btn_buy.label = '快速完成';
    HtmlTextHelper.setHtmlText(
      view.label_desc,
      `是否要花费${HtmlUtil.addHtmlColor(price, UIColor.COLOR_ORANGE)}快速完成通告任务？`,
    );
  }

  private showReset(): void {
    const { view, resets } = this;
    this.cost = resetPrice(resets);
    const [item, count] = this.cost;
    view.image_title.skin = `${AssetPath.ui}tonggao/bt_cztg.png`;
    view.btn_buy.label = '重置通告';
    view.label_tip.text = '(重置不影响评分奖励进度)';
    view.label_desc.text = `确定要花费${count}${TemplateStore.getItemTempById(item)?.name ?? ''}重置通告内容吗？`;
    const vip = app.player.GetVip();
    const allowed = TemplateStore.getVipTempById(vip)?.buy_num;
    // Without a row for this VIP level there is no limit to tell, so the label stays empty.
    if (allowed === undefined) {
      view.label_limit.text = '';
      return;
    }
    const rest = HtmlUtil.addHtmlColor(Math.max(allowed - resets, 0), UIColor.COLOR_DARK_GREEN);
    // The hint names how many resets the next level adds, not its total: 2 now and 5 then read as
    // 3 more.
    const next = TemplateStore.getVipTempById(app.player.getNextVip(vip, 'buy_num'));
    const more = next
      ? StringUtil.substitute(
          ' ({0}后可增加{1}次)',
          HtmlUtil.addHtmlColor(`VIP${next.id}`, UIColor.COLOR_RED),
          next.buy_num - allowed,
        )
      : '';
    HtmlTextHelper.setHtmlText(view.label_limit, `今日还可重置${rest}次${more}`);
  }

  private buy(): void {
    const { buying, cost, isReset, place } = this;
    if (buying.isWaiting) return;
    const allowed = TemplateStore.getVipTempById(app.player.GetVip())?.buy_num;
    // The count is read afresh here, not taken from the one noted on opening, so that the limit
    // holds against the present state.
    if (isReset && allowed !== undefined && allowed <= ofPeriod('RESETS')) app.showTip('今日重置次数已用完');
    else if (app.itemMgr.checkItemCount(cost))
      buying.ask(true, () => (isReset ? askGigs(GigRequest.RESET) : askGigs(GigRequest.FINISH, place)));
  }

  /** What the page is for has happened. */
  private get isDone(): boolean {
    if (this.isReset) return ofPeriod('RESETS') !== this.resets;
    const gig = app.tonggaoMgr.tgList[this.place];
    // Finishing is done when the slot holds another gig or when its gig is over.
    return gig.id !== this.gig?.id || isOver(gig);
  }

  private onChange(): void {
    // Updates of other slots arrive here too and must leave the page open.
    if (!this.isDone) return;
    // The page closes in either case, but success is told just when answered() confirms a request
    // of this page.
    if (this.buying.answered()) app.showTip(this.isReset ? '重置成功~' : '加速成功~');
    this.close();
  }
}
