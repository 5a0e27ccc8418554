import { app } from '../../../core/base/app';
import { readObject } from '../../../core/base/readJson';
import { TextHelper } from '../../../core/base/text/TextHelper';
import type { MessageRecord } from '../../../net/protocol/codec';
import { Protocol } from '../../../net/protocol/Protocol';
import { PageBase } from '../../../ui/page/PageBase';
import { slideInCells } from '../../../ui/page/services/slideInCells';
import { AssetPath } from '../../../ui/registry/AssetPath';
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
    this.scope.receive(Protocol.SMSG_GET_RANK_INFO_RESULT, this.onAnswer);
    app.network.call_get_rank_info(board.type, 1, PLACES);
  }

  /** Other pages ask for rankings too. */
  private onAnswer(_: number, { typ, data }: MessageRecord<'get_rank_info_result'>): void {
    const answer = readObject(data);
    if (typ !== this.board.type || !answer) return;
    const { view } = this;
    const places = Array.isArray(answer.rank) ? answer.rank : [];
    view.list.visible = places.length > 0;
    view.box_empty.visible = places.length === 0;
    view.txt_rank.text = `我的排名：${answer.my_rank || '未上榜'}`;
    this.showOwn(answer);
    view.list.array = places;
    this.scope.add(slideInCells(view.list, FIRST, NEXT));
  }

  private showOwn({ my_val = 0, duanwei = 0, jifen = 0 }: Record<string, any>): void {
    const { view, board } = this;
    view.txt_val.text = `${board.keyword}:${writtenValue(board.type, my_val) ?? NOTHING}`;
    showDivision(view.view_dw, duanwei);
    view.txt_dw.text = duanwei ? TextHelper.sampleNum(jifen) : NOTHING;
  }
}
