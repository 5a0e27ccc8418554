/*
 * Shows one ranking that is picked by a number and filled by a single answer. `setData` picks the
 * board, `onOpen` draws what depends on the board alone and asks for the places, and `onAnswer`
 * fills the list and the player's own line. The board has to be picked before the page opens,
 * since title, keyword and request are taken from it just once.
 */
import { TextHelper } from '../../../core/text/TextHelper';
import { PageBase } from '../../../ui/page/PageBase';
import { slideInCells } from '../../../ui/page/services/slideInCells';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { askRanking, type Ranking } from '../../../ui/results/askRanking';
import { CommonRankRow } from './CommonRankRow';
import { commonBoards, isByDivision, writtenValue } from './commonBoards';
import { showDivision } from './showDivision';

const PLACES = 500;
/** When the first place comes in, and how long after it the next one does. */
const [FIRST, NEXT] = [200, 80];
const NOTHING = '暂无数据';

/** A ranking of another feature; `commonBoards` has a row for each. */
export class CommonRankPage extends PageBase {
  override readonly viewName = 'T_PHBUI';
  protected override _asset = ['t_paihangbang', 'qiangchewei_scwf'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  protected override _isTweenOpen = false;
  private board = commonBoards[0];

  setData(index: number): void {
    // A number without a board keeps the present one, which is the first board unless another was
    // picked before.
    this.board = commonBoards[index] ?? this.board;
  }

  protected override onOpen(): void {
    const { view, board } = this;
    const hasDivision = isByDivision(board.type);
    view.list.itemRender = CommonRankRow;
    view.image_title.skin = `${AssetPath.ui}t_paihangbang/${board.title}.png`;
    view.txt_key.text = board.keyword;
    view.txt_key.visible = view.txt_val.visible = !hasDivision;
    view.box_dw_title.visible = view.box_dw.visible = hasDivision;
    askRanking(this.scope, board.type, PLACES, this.onAnswer);
  }

  private onAnswer({ entries, place, value, more }: Ranking<object>): void {
    const { view } = this;
    view.list.visible = entries.length > 0;
    view.box_empty.visible = entries.length === 0;
    // Place 0 stands for not being ranked, so it is replaced by words.
    view.txt_rank.text = `我的排名：${place || '未上榜'}`;
    this.showOwn(value, more);
    view.list.array = [...entries];
    this.scope.add(slideInCells(view.list, FIRST, NEXT));
  }

  private showOwn(value: number, { duanwei = 0, jifen = 0 }: Ranking<object>['more']): void {
    const { view, board } = this;
    // A value of 200000 in the first ranking reads `门店总销量:20万`; a challenge value of 0 has no
    // written form and reads `挑战进度:暂无数据`.
    view.txt_val.text = `${board.keyword}:${writtenValue(board.type, value) ?? NOTHING}`;
    showDivision(view.view_dw, duanwei);
    // Points count only together with a division: with division 0 the text says there is no data,
    // whatever `jifen` holds.
    view.txt_dw.text = duanwei ? TextHelper.sampleNum(jifen) : NOTHING;
  }
}
