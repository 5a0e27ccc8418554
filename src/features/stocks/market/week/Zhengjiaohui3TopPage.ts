/*
 * Joins the ranking and its rewards as two tabs of one view, and shows the player's own place and
 * capital beside them. Opening asks for the ranks but doesn't wait: the line is drawn at once from
 * what the manager has and again when an answer or a change of capital comes.
 */
import { app } from '../../../../core/app';
import { TextHelper } from '../../../../core/text/TextHelper';
import { TabbedPageBase } from '../../../../ui/page/TabbedPageBase';
import { ButtonTween } from '../../../../ui/page/tools/ButtonTween';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { ZhengjiaohuiMgr } from '../../ZhengjiaohuiMgr';
import { askForRanks, ownPlace, placeText } from '../ranks';
import { CapitalRankPanel } from './CapitalRankPanel';
import { CapitalRankRewardPanel } from './CapitalRankRewardPanel';

/** The ranking of the stock capital, and its rewards. */
export class Zhengjiaohui3TopPage extends TabbedPageBase {
  static readonly TAB_GJPH = 0;
  static readonly TAB_PHJL = 1;
  static readonly MAX_TAB = 2;

  override readonly viewName = 'ZhengJiaoHui3_GJPHUI';
  protected override _asset = [`${AssetPath.atlas_ui}qiangchewei_scwf.atlas`];
  protected override _isTweenOpen = false;
  private first = Zhengjiaohui3TopPage.TAB_GJPH;

  setData(tab = Zhengjiaohui3TopPage.TAB_GJPH): void {
    this.first = tab;
  }

  protected override initTab(): void {
    const { view } = this;
    const { box_tab, box_rank, box_reward } = view;
    // Both panels share the page's view and tab box, and each gets its own content box.
    this.addTabPage(Zhengjiaohui3TopPage.TAB_GJPH, new CapitalRankPanel(view, box_tab, box_rank));
    this.addTabPage(Zhengjiaohui3TopPage.TAB_PHJL, new CapitalRankRewardPanel(view, box_tab, box_reward));
  }

  protected override onOpen(): void {
    const { scope } = this;
    scope.watch(app.player, 'StockCapital', this.updateRanks);
    scope.listen(app.zhengjiaohuiMgr, ZhengjiaohuiMgr.EVENT_UPDATE_RANK3, this.updateRanks);
    askForRanks();
    // Fills the line with the ranks known so far, until the answer redraws it.
    this.updateRanks();
    this.useTabs(this.view.btn_tab, this.first);
  }

  protected override selectHandel(tab: number): void {
    const item = this.view.btn_tab[`item${tab}`];
    if (item) ButtonTween.BtnTween(item);
    this.selectTab(tab);
  }

  private updateRanks(): void {
    const { txt_rank, txt_value } = this.view;
    const place = ownPlace();
    // The place serves as an index into the ranks; a player who isn't among them gets 0, which
    // hides the capital.
    const capital = app.zhengjiaohuiMgr.stock_ranks?.[place]?.val ?? 0;
    txt_rank.text = `我的排名：${placeText(place)}`;
    txt_value.visible = capital > 0;
    txt_value.text = `股金：${TextHelper.sampleNum(capital)}`;
  }
}
