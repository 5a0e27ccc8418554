/*
 * Lists the ranked companies and sums up the player's own standing below the same data. `setData`
 * has to come before `onOpen`; the page asks for nothing itself and takes the ranking as it was
 * handed over.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { HtmlTextHelper } from '../../../ui/display/HtmlTextHelper';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { HonourRow } from './HonourRow';
import { bonusText, type ListedRankRow, ownPlace } from './ranking';

/** The companies that are worth most. */
export class Zhengjiaohui2TopPage extends PageBase {
  override readonly viewName = 'ZhengJiaoHui2_RYHYUI';
  protected override _asset = [`${AssetPath.atlas_ui}zhengjiaohui2.atlas`];
  protected override _isTweenOpen = false;
  private ranks: readonly ListedRankRow[] = [];

  setData(ranks: readonly ListedRankRow[]): void {
    this.ranks = ranks;
  }

  protected override onOpen(): void {
    const { view, ranks } = this;
    // 0 when the player is not ranked, which the texts below treat as no place.
    const place = ownPlace(ranks);
    const valuation = TextHelper.sampleNum(app.player.GetListedValuation());
    view.list.itemRender = HonourRow;
    // The rank is the position in the list, so the rows have to arrive best first.
    view.list.array = ranks.map((company, i) => ({ rank: i + 1, company }));
    view.view_empty.visible = ranks.length === 0;
    view.label_value.text = `企业估值：${valuation}`;
    view.label_rank.text = `我的排名：${place || '未上榜'}`;
    const bonus = `获得特权：市值提升效果${bonusText(place)}`;
    HtmlTextHelper.setHtmlText(view.label_add, place ? bonus : '上榜后市值提升时会有额外加成');
  }
}
