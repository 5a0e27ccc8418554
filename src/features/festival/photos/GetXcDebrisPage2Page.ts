import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { foundPieces, showGains } from './gains';

/** Where the lines stand when nothing was found twice. */
const ALONE = 100;

interface PhotoAward {
  readonly photo_award: readonly number[];
  /** The thing that pieces found twice have become, how many of it, and of how many pieces. */
  readonly money_award: readonly number[];
}

/** So many pieces of photos that they are only counted. */
export class GetXcDebrisPage2Page extends PageBase {
  override readonly viewName = 'T_HDXP1_1UI';
  protected override _asset = [`${AssetPath.atlas_ui}huodexiangpian.atlas`];
  private award: PhotoAward = { photo_award: [], money_award: [] };

  setData(award: PhotoAward): void {
    this.award = award;
  }

  protected override onOpen(): void {
    const { view, award } = this;
    const found = foundPieces(award.photo_award);
    const complete = found.filter(([{ suipian }, piece]) => piece === suipian - 1);
    const [item, count, twice] = award.money_award;
    this.scope.tap(view.btn_sure, this.close);
    view.label_sp.text = `${award.photo_award.length >> 1}张相片碎片`;
    view.label_xp.text = `${complete.length}张相片已集齐`;
    view.box_zh.visible = !!item;
    if (item) {
      view.lab_zh.text = `${twice}张重复碎片，已转化相应道具`;
      view.img_icon.skin = `${AssetPath.icon}${TemplateStore.getItemTempById(item)?.icon}.png`;
      view.lab_count.text = `X${count}`;
    } else view.label_sp.y = view.label_xp.y = ALONE;
    showGains(view, found);
  }
}
