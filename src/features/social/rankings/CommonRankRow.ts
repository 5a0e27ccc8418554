/*
 * Draws one row of a ranking from its entry: place, name, head, and either a value or a division
 * with points. Which of the two it is follows from the type in the entry itself, not from the
 * page, so rows of different types can stand in one list.
 */
import { TextHelper } from '../../../core/text/TextHelper';
import { isMe } from '../../../objects/player/isMe';
import { headOf } from '../../../ui/display/headPicture';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { isByDivision, writtenValue } from './commonBoards';
import { showDivision } from './showDivision';
import { showPlace } from './showPlace';

/** A place in the ranking of another feature. */
export interface CommonRankEntry {
  readonly rank: number;
  readonly guid: string;
  readonly name: string;
  readonly head: string;
  readonly rank_type: number;
  readonly val: number;
  readonly duanwei?: number;
  readonly jifen?: number;
}

export class CommonRankRow extends ItemViewBase {
  override readonly viewName = 'component.PHB_TUI';

  override set dataSource(entry: CommonRankEntry | null) {
    if (!entry) return;
    const { view } = this;
    const { rank, guid, name, head, rank_type, val, duanwei, jifen = 0 } = entry;
    // `String` replaces the shortening number format, so place 99999 is written with all of its
    // digits.
    showPlace(view, rank, isMe(guid), String);
    view.txt_name.text = TextHelper.getPlayerName(name);
    view.img_head.skin = headOf(guid, head);
    const hasDivision = isByDivision(rank_type);
    view.box_dw.visible = hasDivision;
    view.txt_val.visible = !hasDivision;
    // A value without a written form leaves the text empty here, while the page puts words in its
    // own line.
    view.txt_val.text = writtenValue(rank_type, val) ?? '';
    // Both visibilities are set by now, so a row that showed a division before no longer does.
    if (!hasDivision) return;
    showDivision(view.view_dw, duanwei);
    view.txt_dw.text = TextHelper.sampleNum(jifen);
  }
}
