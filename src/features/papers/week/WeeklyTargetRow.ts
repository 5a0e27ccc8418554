/*
 * Draws one weekly target: its text, the marks for selected and chosen, and the award it brings.
 * All of it happens in the `dataSource` setter, which reads the player's weekly count on each
 * assignment and keeps nothing for later, so a new count shows only once the row is assigned
 * again. The marks and the text come first, because a target without an award ends the setter
 * early.
 */
import { app } from '../../../core/app';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { StringUtil } from '../../../core/text/StringUtil';
import { MusicData } from '../../../objects/company/MusicData';
import type { Row } from '../../../templates/rows';
import { HtmlTextHelper } from '../../../ui/display/HtmlTextHelper';
import { getGLMJBIcon, getItemIcon, getRecordQualitySkinByType } from '../../../ui/display/pictures';
import { getGLMRank } from '../../../ui/display/texts';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';

const FOLDER = `${AssetPath.ui}ribaozhoubao_ty/`;
/**
 * The `row.type` whose award carries the badge. Other types show a trophy and a rank in its stead.
 */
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
    const count = app.player.GetWeekTaskCount();
    const isReached = count >= row.target;
    view.image_sel.visible = isSelected;
    if (isSelected) view.ani_sel.play();
    else view.ani_sel.stop();
    view.image_stamp.visible = isChosen;
    view.image_stamp.skin = `${FOLDER}${isReached ? 'tu_dc' : 'tu_wdc'}.png`;
    const text = StringUtil.substitute(row.describe, row.target);
    const color = isReached ? UIColor.COLOR_DARK_GREEN : UIColor.COLOR_RED;
    // With a target of 5, a count of 3 gives a red `3/5` and a count of 5 a green `5/5`. It joins
    // the text only when the target is chosen.
    const progress = HtmlUtil.addHtmlColor(`${count}/${row.target}`, color);
    HtmlTextHelper.setHtmlText(view.txt_desc, isChosen ? `${text}(${progress})` : text);
    // An empty `award` leaves `amount` undefined and counts as no award, while an amount of 0
    // would still be shown.
    const [item, amount] = row.award;
    const hasAward = amount !== undefined;
    const isAboutRecords = row.type === RECORDS;
    view.image_icon.visible = view.txt_count.visible = hasAward;
    view.image_badge.visible = hasAward && isAboutRecords;
    for (const part of [view.image_rank_bg, view.image_trophy, view.txt_rank])
      part.visible = hasAward && !isAboutRecords;
    if (!hasAward) return;
    // Type 2 gives place 8 and type 3 place 4. Types without an entry give 0, which matters little
    // for `RECORDS`, since its trophy and rank are hidden.
    const place = places[row.type] ?? 0;
    view.image_icon.skin = `${AssetPath.icon}${getItemIcon(item)}.png`;
    view.txt_count.text = `${amount}`;
    view.image_bg.skin = `${FOLDER}tu_mb${isAboutRecords ? '' : 2}.png`;
    view.image_badge.skin = getRecordQualitySkinByType(MusicData.SALES_TYPE_DAMAI);
    view.image_trophy.skin = getGLMJBIcon(place);
    view.txt_rank.text = getGLMRank(place);
  }
}
