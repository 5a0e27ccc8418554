/*
 * Lists the gigs offered for one place of the day and lets the player exchange the offers.
 * `setData` must name the slot before the page opens. After that the player's fields lead: a
 * refresh merely sends a request, and the rows change when the text of the offers does. The price
 * follows the refreshes already made in the period.
 */
import { app } from '../../../core/app';
import { EngineEvent } from '../../../engine';
import { PageBase } from '../../../ui/page/PageBase';
import { showPrice } from '../../../ui/popups/purchase/showPrice';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';
import { showRules } from '../../../ui/root/showRules';
import { GigRow, type OfferedGig } from './GigRow';
import { GigRequest, PLACED, readOffers, refreshPrice, SLOTS } from './gigs';
import { askGigs, ofPeriod } from './requests';

const RULES = 176;

/** The gigs that can be taken for a place of the day. */
export class TonggaoJqtgPage extends PageBase {
  override readonly viewName = 'TongGao_JQTGUI';
  protected override _asset = [`${AssetPath.atlas_ui}tonggao.atlas`];
  /**
   * No slot has this number, so a page opened without `setData` closes itself at once.
   */
  private place = -1;
  /** The offers that are to be replaced. */
  private readonly refreshing = this.scope.redrawing<string>();

  setData(slot: number): void {
    this.place = slot;
  }

  protected override onOpen(): void {
    const { view, scope, place: slot } = this;
    if (!SLOTS.includes(slot)) {
      this.close();
      return;
    }
    const { tonggaoMgr, itemMgr } = app;
    view.view_empty.label_tips1.text = '尚无通告';
    view.view_empty.label_tips2.text = '还没有可安排的通告哦~';
    view.label_time.text = `${tonggaoMgr.getThLimitTimeByIndex(slot)}小时`;
    view.label_limit.text = `${tonggaoMgr.getTgLimitTempByIndex(slot)?.name ?? ''}时间限制`;
    view.list.itemRender = GigRow;
    view.list.selectEnable = false;
    scope.watch(app.player, 'StarTongGaoTaskList', this.showList);
    // The refreshes so far set the price; diamonds and items decide whether the player can pay it.
    scope.watch(app.player, ['StarTongGaoByte', 'Diamond'], this.showCost);
    scope.listen(itemMgr, EngineEvent.CHANGE, this.showCost);
    scope.tap(view.image_tip, showRules, [RULES]);
    scope.tap(view.btn_refresh, this.refresh);
    this.showList();
    this.showCost();
  }

  private showList(): void {
    const { list, view_empty } = this.view;
    const { place: slot } = this;
    const text = app.player.GetStarTongGaoTaskList();
    // The request kept the text as it was when asked, so a different text is the answer.
    this.refreshing.answered((before) => before !== text);
    // Positions are given before placed gigs are taken out, because the server counts those as
    // well. If the first of three offers is placed, the two rows left keep positions 1 and 2 and
    // are not renumbered.
    const rows = readOffers(text)
      .map((offer, position): OfferedGig => ({ ...offer, position, slot }))
      .filter(({ state }) => state !== PLACED);
    list.array = rows;
    view_empty.visible = rows.length === 0;
    if (rows.length > 0) this.openEffList(list);
  }

  /** Empty while it costs nothing. */
  private get cost(): readonly number[] {
    return refreshPrice(ofPeriod('REFRESHES'));
  }

  private showCost(): void {
    const { image_cost, label_cost } = this.view;
    const { cost } = this;
    // The free case has to reset picture and colour itself, since an earlier price may have left
    // its own.
    if (cost.length > 0) {
      showPrice(image_cost, label_cost, cost);
      return;
    }
    image_cost.skin = '';
    label_cost.text = '本次免费';
    label_cost.color = UIColor.COLOR_WHITE;
  }

  private refresh(): void {
    const { refreshing, cost } = this;
    // While an answer is due a further tap does nothing, so impatient tapping does not pay twice.
    if (refreshing.isWaiting || !app.itemMgr.checkItemCount(cost)) return;
    refreshing.ask(app.player.GetStarTongGaoTaskList(), () => askGigs(GigRequest.REFRESH));
  }
}
