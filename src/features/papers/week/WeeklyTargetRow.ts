import { app } from '../../../core/base/app';
import { HtmlUtil } from '../../../core/base/text/HtmlUtil';
import { StringUtil } from '../../../core/base/text/StringUtil';
import { MusicData } from '../../../objects/company/MusicData';
import type { Row } from '../../../templates/rows';
import { DisplayHelper } from '../../../ui/display/DisplayHelper';
import { HtmlTextHelper } from '../../../ui/display/HtmlTextHelper';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';

const FOLDER = `${AssetPath.ui}ribaozhoubao_ty/`;
export const RECORDS = 1;
/** The last place in the award show that counts, by the type of a target. */
const places: Readonly<Record<number, number>> = { 2: 8, 3: 4 };

export interface TargetRow {
  readonly row: Row<'tb_zmb'>;
  readonly isSelected?: boolean;
  /** It has been chosen: the row tells how far it is. */
  readonly isChosen?: boolean;
}

/** Something that the company could reach within a week, and what that brings. */
export class WeeklyTargetRow extends ItemViewBase {
  override readonly viewName = 'component.RiBaoZhouBaoT_GSMBUI';

  override set dataSource({ row, isSelected = false, isChosen = false }: TargetRow) {
    const { view } = this;
    const count = app.objectMgr.mainPlayerData.GetWeekTaskCount();
    const isReached = count >= row.target;
    view.image_sel.visible = isSelected;
    view.image_stamp.visible = isChosen;
    view.image_stamp.skin = `${FOLDER}${isReached ? 'tu_dc' : 'tu_wdc'}.png`;
    const text = StringUtil.substitute(row.describe, row.target);
    const color = isReached ? UIColor.COLOR_DARK_GREEN : UIColor.COLOR_RED;
    const progress = HtmlUtil.addHtmlColor(`${count}/${row.target}`, color);
    HtmlTextHelper.setHtmlText(view.txt_desc, isChosen ? `${text}(${progress})` : text);
    const [item, amount] = row.award;
    const hasAward = amount !== undefined;
    for (const part of [view.image_icon, view.txt_count, view.image_badge, view.image_rank_bg, view.txt_rank])
      part.visible = hasAward;
    if (!hasAward) return;
    view.image_icon.skin = `${AssetPath.icon}${DisplayHelper.getItemIcon(item)}.png`;
    view.txt_count.text = `${amount}`;
    this.showBadge(row.type);
  }

  private showBadge(type: number): void {
    const { image_bg, image_badge, image_rank_bg, txt_rank } = this.view;
    const isAboutRecords = type === RECORDS;
    image_bg.skin = `${FOLDER}tu_mb${isAboutRecords ? '' : 2}.png`;
    image_rank_bg.visible = txt_rank.visible = !isAboutRecords;
    image_badge.skin = isAboutRecords
      ? DisplayHelper.getRecordQualitySkinByType(MusicData.SALES_TYPE_DAMAI)
      : DisplayHelper.getGLMJBIcon(places[type]);
    txt_rank.text = DisplayHelper.getGLMRank(places[type] ?? 0);
  }
}
