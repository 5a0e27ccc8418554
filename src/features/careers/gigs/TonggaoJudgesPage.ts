/*
 * Presents the judge of the period, from where the player goes on to the lineup, pays for another
 * judge or leaves. The judge is read from the player's bytes. Replacing him sends a request, and
 * the page is redrawn when those bytes change.
 */
import { app } from '../../../core/app';
import { logd } from '../../../core/log';
import { EngineEvent, timer } from '../../../engine';
import { getSkinByAttrType } from '../../../ui/display/pictures';
import { PageBase } from '../../../ui/page/PageBase';
import { showPrice } from '../../../ui/popups/purchase/showPrice';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { config, GigRequest, judgeOf } from './gigs';
import { askGigs, fadeIn, ofPeriod } from './requests';

/** A judge whom the player can have replaced. */
const REPLACEABLE = 1;
/**
 * How many cells the view has for presents and for barred attributes.
 */
const [PRESENTS, ATTRIBUTES] = [3, 5];

/** Who judges the gigs of the period, and which tutors he keeps out. */
export class TonggaoJudgesPage extends PageBase {
  override readonly viewName = 'TongGao_BQPWUI';
  protected override _asset = [`${AssetPath.atlas_ui}tonggao.atlas`];
  private readonly replacing = this.scope.redrawing<number>();

  protected override init(): void {
    this.view.btn_close_1.visible = false;
    // The button to leave is hidden at first and fades in after 200 ms.
    timer.once(200, this, fadeIn, [this.view.btn_close_1]);
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const { player } = app;
    this.initGridView('view_reward{0}', 0, PRESENTS, true);
    scope.watch(player, 'StarTongGaoByte', this.showJudge);
    scope.watch(player, 'Diamond', this.showCost);
    scope.listen(app.itemMgr, EngineEvent.CHANGE, this.showCost);
    scope.tap(view.btn_sure, this.goOn);
    scope.tap(view.btn_refresh, this.replace);
    scope.tap(view.btn_close_1, this.leave);
    this.showJudge();
  }

  private showJudge(): void {
    const { view } = this;
    const judge = judgeOf(app.player);
    // Settled before the check for a missing judge, so that the wait ends even if no template is
    // found for the new one.
    this.replacing.answered((before) => before !== ofPeriod('JUDGE'));
    if (!judge) {
      logd('------------------------');
      logd('judges_id = ', ofPeriod('JUDGE'));
      return;
    }
    view.box_refresh.visible = judge.type === REPLACEABLE;
    view.image_tutor.skin = `${AssetPath.icon}${judge.xingxiang}.png`;
    for (let i = 0; i < ATTRIBUTES; i++) {
      const sign = view[`image_limit${i}`];
      // Also hides signs that an earlier judge needed: with two limits the first two of the five
      // remain.
      sign.visible = i < judge.limit.length;
      if (sign.visible) sign.skin = getSkinByAttrType(judge.limit[i]);
    }
    const presents = [judge.award_quality4, judge.award_quality5, judge.award_quality6].flat();
    // The grid wants item and amount in turn, and 0 stands in for the amount: [7, 9] becomes [7,
    // 0, 9, 0].
    this.updateGridView(presents.flatMap((item) => [item, 0]));
    this.showCost();
  }

  private showCost(): void {
    showPrice(this.view.image_cost, this.view.label_cost, config()?.refresh ?? []);
  }

  private replace(): void {
    if (this.replacing.isWaiting || !app.itemMgr.checkItemCount(config()?.refresh ?? [])) return;
    // Keeps the present judge's number, against which `showJudge` later recognises his successor.
    this.replacing.ask(ofPeriod('JUDGE'), () => askGigs(GigRequest.CHANGE_JUDGE));
  }

  private goOn(): void {
    // As long as the lineup is incomplete, an update of `TonggaoPage` opens this page again unless
    // the lineup page is open.
    app.uiRoot.general.open(PageId.TONGGAO_SELECT_LINEUP_PAGE);
    this.close();
  }

  /** Without a lineup nothing can be done at the gigs either. */
  private leave(): void {
    app.uiRoot.general.close(PageId.TONGGAO_PAGE);
    this.close();
  }
}
