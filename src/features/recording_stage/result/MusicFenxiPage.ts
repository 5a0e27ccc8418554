/*
 * Compares the sales of the last analysed record with what the next grade asks for, and lists what
 * the parts of the company gave to it. All figures come from musicMgr, which must hold the
 * analysis before the page opens. The bar and its label are animated here, while the rows of the
 * list animate themselves.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { tween } from '../../../engine';
import { MusicData } from '../../../objects/company/MusicData';
import { TemplateStore } from '../../../templates/TemplateStore';
import { showJieQu } from '../../../ui/display/composites';
import { getRecordQualitySkinByType } from '../../../ui/display/pictures';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { saleSteps } from '../../recording/rules/formulas';
import { countUp } from '../widgets/countUp';
import { MusicFenxiRow } from './MusicFenxiRow';

const { SALES_TYPE_DAMAI, SALES_TYPE_SHENHUA } = MusicData;

/** How far the last record was from the next grade, and what held it back. */
export class MusicFenxiPage extends PageBase {
  override readonly viewName = 'LuZhi2_LZFXUI';
  protected override _asset = [`${AssetPath.atlas_ui}luzhi3.atlas`];

  protected override onOpen(): void {
    const { view } = this;
    const { analyzeInfoArr, analyzeState } = app.musicMgr;
    // One grade above the one reached, but never below SALES_TYPE_DAMAI nor above
    // SALES_TYPE_SHENHUA. A record already at the top is measured against the top grade.
    const target = Math.min(Math.max(analyzeState + 1, SALES_TYPE_DAMAI), SALES_TYPE_SHENHUA);
    view.image_icon.skin = getRecordQualitySkinByType(target);
    this.count(target);
    this.showScale();
    view.list.itemRender = MusicFenxiRow;
    view.list.array = analyzeInfoArr;
  }

  private count(target: number): void {
    const { view } = this;
    const { analyzeGold, analyzeSale } = app.musicMgr;
    // The steps start with grade 1 at index 0. A missing step counts as 0, which fills the bar
    // instead of dividing by zero.
    const most = saleSteps(app.player.GetCompanyScale(), analyzeGold)[target - 1] ?? 0;
    view.progress_jd.value = 0;
    const share = most > 0 ? Math.min(analyzeSale / most, 1) : 1;
    tween.to(view.progress_jd, { value: share }, 800, 'linear', undefined, 200);
    const show = (sale: number) => {
      view.label_jd.text = `${TextHelper.sampleNum(sale)}/${TextHelper.sampleNum(most)}`;
    };
    // Same length, easing and delay as the bar, so number and bar arrive together.
    countUp(this.scope, analyzeSale, 800, 'linear', show, 200);
  }

  private showScale(): void {
    const { view } = this;
    const scale = app.player.GetCompanyScale();
    const row = TemplateStore.getQiyeTempById(scale);
    showJieQu(view.view_scale, scale, false);
    // A scale without a row, or a row without this entry, leaves the label empty.
    const add = row?.add_describe[1];
    view.label_sale_add.text = add === undefined ? '' : `录制销量 +${add}%`;
  }
}
