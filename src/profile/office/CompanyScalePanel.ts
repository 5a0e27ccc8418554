/*
 * Shows what the company's scale brings now and at the next step, what the step asks for, and
 * starts it. Everything is read anew from the player, the template row of the current scale and
 * the flags of qiyeMgr, and changes to player or items run update again. Two helpers live as long
 * as the panel is open: the daily chest and the challenge. Depending on the row's type, raise
 * sends the request, leads to the contest or starts a fight.
 */
import { app } from '../../core/app';
import { pairsOf } from '../../core/pairs';
import { HtmlUtil } from '../../core/text/HtmlUtil';
import { TextHelper } from '../../core/text/TextHelper';
import { EngineEvent } from '../../engine';
import { itemIds } from '../../objects/player/itemIds';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';
import { showJieQu } from '../../ui/display/composites';
import { getSkinByAttrType } from '../../ui/display/pictures';
import { TabPanelBase } from '../../ui/page/TabPanelBase';
import { AssetPath } from '../../ui/registry/AssetPath';
import { PageId } from '../../ui/registry/PageId';
import { UIColor } from '../../ui/registry/UIColor';
import { perHour } from '../company/CompanyScale';
import { QiyeMgr } from '../company/QiyeMgr';
import { bonusLines } from './bonuses';
import { DailyChest } from './DailyChest';
import { isBeaten, ScaleChallenge, Way } from './ScaleChallenge';

const lines = [0, 1, 2];
const attributes = [0, 1, 2, 3, 4];
/**
 * A bonus of this kind counts for each of the five attributes.
 */
const ALL_ATTRIBUTES = 5;
/**
 * The kind of condition whose value is shown per hour.
 */
const INCOME = 2;
const { ITEM_DIAMOND: DIAMOND } = itemIds;

/** How large the company is, and what leads to the next scale. */
export class CompanyScalePanel extends TabPanelBase<'LaoBanShiUI'> {
  private chest: DailyChest | undefined;
  private challenge: ScaleChallenge | undefined;
  /**
   * Asked with the current scale whenever the step itself is requested.
   */
  private readonly raising = this.scope.asking<number>();

  protected override onOpen(): void {
    const { scope } = this;
    const { view_guimo: panel } = this.view;
    panel.visible = true;
    this.chest = new DailyChest(panel);
    // Must exist before the first update at the end of this method, which tells it whether to
    // show.
    this.challenge = new ScaleChallenge(this.view);
    scope.tap(panel.btn_up, this.raise);
    scope.tap(panel.btn_reset, this.reset);
    scope.tap(panel.btn_yulan, this.lead, [PageId.QIYE_GUIMO_YULAN]);
    scope.tap(panel.btn_scene, this.lead, [PageId.FURNITURE_LT]);
    scope.tap(panel.btn_bumen, this.lead, [PageId.QIYE_BUILD_DETAIL_PAGE]);
    scope.watch(app.player, 'CompanyScale', this.update);
    scope.watch(app.player, 'PlayerBit', this.update);
    // Diamonds change only the colour of the price, so the rest need not be drawn again.
    scope.watch(app.player, 'Diamond', this.showPrice);
    scope.listen(app.itemMgr, EngineEvent.CHANGE, this.update);
    this.update();
  }

  protected override onClose(): void {
    // Both helpers are made anew at each opening, so each closing has to end them.
    this.chest?.close();
    this.challenge?.close();
    this.view.view_guimo.visible = false;
  }

  /** Empty without a row. */
  private get row(): Partial<Row<'tb_qiye'>> {
    return TemplateStore.getQiyeTempById(app.player.GetCompanyScale()) ?? {};
  }
  /** The company level is too low, whatever else is done. */
  private get isLimited(): boolean {
    // A row without a limit counts as limit 0.
    return app.player.GetCompanyLv() < (this.row.limit ?? 0);
  }
  private get resetCost(): readonly number[] {
    // Item id and amount, the form in which reset passes it to checkItemCount. The amount is 0 if
    // the configuration row is missing.
    return [DIAMOND, TemplateStore.getQiye_configTempById(1)?.qiye_reset[1] ?? 0];
  }

  private update(): void {
    this.showBonuses();
    this.showConditions();
    this.showWay();
    this.showPrice();
  }

  private showBonuses(): void {
    const panel = this.view.view_guimo;
    const { row } = this;
    const scale = app.player.GetCompanyScale();
    // At the top scale there is no next row. The new column then repeats the present bonuses, and
    // no change of scene is shown.
    const next = scale < QiyeMgr.MAX_LV ? TemplateStore.getQiyeTempById(scale + 1) : null;
    const [, sales] = row.add_describe ?? [];
    showJieQu(panel.view_dw, scale);
    panel.lab_name.text = row.name ?? '';
    panel.lab_sale.text = sales === undefined ? '' : `录制销售额+${sales}%`;
    for (const i of attributes) {
      // Adds up what concerns attribute i. The pairs (0, 10) and (5, 3) give +13 for attribute 0
      // and +3 for each of the other four.
      const values = pairsOf(row.add_show).map(([kind, value]) =>
        kind === i || kind === ALL_ATTRIBUTES ? value : 0,
      );
      panel[`img_attr${i}`].skin = getSkinByAttrType(i);
      panel[`lab_attr${i}`].text = `+${values.reduce((sum, value) => sum + value, 0)}`;
    }
    const [now, then] = [bonusLines(row), bonusLines(next ?? row)];
    for (const i of lines) {
      panel[`lab_old${i}`].text = now[i] ?? '';
      panel[`lab_new${i}`].text = then[i] ?? '';
    }
    // The scene lines appear only if the next scale has another scene.
    const moves = !!next && next.scene !== row.scene;
    panel.lab_scene0.text = moves ? `企业场地：${row.scene}` : '';
    panel.lab_scene1.text = moves ? `企业场地：${next.scene}` : '';
  }

  private showConditions(): void {
    const panel = this.view.view_guimo;
    const conditions = pairsOf(this.row.condition);
    for (const i of lines) {
      const [kind, stored] = conditions[i] ?? [];
      // Compared with undefined and not tested for truth, because 0 would be a kind as well. Lines
      // beyond the last condition are hidden.
      const isShown = kind !== undefined;
      panel[`img_con${i}`].visible = isShown;
      panel[`lab_con${i}`].visible = isShown;
      if (!isShown) continue;
      // Check and text both use this converted value, so the number shown is the one that decides
      // about the tick.
      const value = perHour(kind, INCOME, stored);
      const isMet = app.qiyeMgr.isCompleteByType(kind, value);
      const text = `${app.qiyeMgr.qiyeContextSting(kind)}${TextHelper.sampleNum(value)}`;
      panel[`img_con${i}`].skin = `${AssetPath.ui}${isMet ? 'tongyong/tu_gou' : 'laobanshi/tu_cw'}.png`;
      panel[`lab_con${i}`].text = `${i + 1}.${text}${kind === INCOME ? '/时' : ''}`;
    }
  }

  /** What is left to do: conditions, then a challenge, then the step itself. */
  private showWay(): void {
    const { btn_up, btn_reset, box_reset, box_con, lab_limit, img_red } = this.view.view_guimo;
    const { row, isLimited } = this;
    const { isCanUp, isCanTiSheng } = app.qiyeMgr;
    const needsChallenge = row.type === Way.CONTEST || row.type === Way.BOSSES;
    // The challenge shows only once the level and the conditions are met, and goes away when
    // isCanTiSheng tells that the opponents are beaten.
    const isChallenged = needsChallenge && !isLimited && isCanUp && !isCanTiSheng;
    const levels = HtmlUtil.addHtmlColor(`LV.${app.player.GetCompanyLv()}/${row.limit}`, UIColor.COLOR_RED);
    lab_limit.visible = isLimited;
    lab_limit.innerHTML = `企业等级达到：${levels}`;
    img_red.visible = isCanTiSheng;
    box_con.visible = !isChallenged;
    // Without a row the challenge is told to show nothing. It takes turns with box_con, so the two
    // do not appear together.
    this.challenge?.show(isChallenged ? (row as Row<'tb_qiye'>) : undefined);
    if (!isLimited) btn_up.label = needsChallenge && !isCanTiSheng ? '前往挑战' : '规模提升';
    // Only the fights against bosses can be reset, not the contest.
    btn_reset.visible = !isLimited && row.type === Way.BOSSES && (isCanUp || isCanTiSheng);
    box_reset.visible = btn_reset.visible;
  }

  private showPrice(): void {
    const { lab_reset } = this.view.view_guimo;
    const [, price] = this.resetCost;
    lab_reset.text = `${price}`;
    // Having exactly the price is enough: 50 diamonds at a price of 50 stay white.
    lab_reset.color = app.player.GetDiamond() < price ? UIColor.COLOR_COST_RED : UIColor.COLOR_WHITE;
  }

  private raise(): void {
    const { type, limit } = this.row;
    // The checks below run from what cannot be helped to what is still to do, and the first that
    // applies ends the tap. A direct step needs only isCanUp. The other types need isCanTiSheng
    // too, and until then the button leads to the challenge.
    const { isCanUp, isCanTiSheng } = app.qiyeMgr;
    if (app.player.GetCompanyScale() >= QiyeMgr.MAX_LV) app.showTip('企业规模已达到顶级！');
    else if (this.isLimited) app.showTip(`企业等级达到${limit}可提升`);
    else if (!isCanUp) app.showTip('提升条件不足！');
    else if (type === Way.DIRECT || isCanTiSheng)
      this.raising.askNext(app.player.GetCompanyScale(), () => app.network.call_company_scale_lv(0, '', ''));
    else if (type === Way.CONTEST) this.lead(PageId.QIYE_NENGLI_PK);
    else this.challenge?.fight();
  }

  private reset(): void {
    // One beaten opponent of the two is enough to make a reset worthwhile.
    if (![0, 1].some(isBeaten)) app.showTip('还没有击败任何对手，不用重置~');
    else if (app.qiyeMgr.isCanTiSheng) app.showTip('对手已全部击败，可以提升规模了~');
    else if (app.itemMgr.checkItemCount(this.resetCost)) app.network.call_company_scale_reset();
  }

  /**
   * Also the handler for the three buttons that open a page, which pass their page id through
   * scope.tap.
   */
  private lead(pageId: number): void {
    app.uiRoot.general.open(pageId);
  }
}
