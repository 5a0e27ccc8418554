import { app } from '../../../core/base/app';
import { TextHelper } from '../../../core/base/text/TextHelper';
import { headPicture } from '../../../ui/display/headPicture';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { type Board, type RankEntry, written } from './boards';
import { showFigure } from './showFigure';
import { showPlace } from './showPlace';

const NAME_WIDTH = 12;

export interface Place {
  readonly entry: RankEntry;
  readonly rank: number;
  readonly board: Board;
}

/** A place in a ranking; a tap on the head tells more about whoever holds it. */
export class RankRow extends ItemViewBase {
  override readonly viewName = 'component.PaiHangBangT_2UI';
  private guid = '';

  protected override onCreate(): void {
    this.scope.tap(this.view.img_head, this.showPlayer);
  }

  override set dataSource(place: Place | null) {
    if (!place) return;
    const { view } = this;
    const { entry, rank, board } = place;
    this.guid = entry.guid;
    showPlace(view, rank, entry.guid === app.objectMgr.mainPlayerData.getGuid());
    view.txt_name.text = TextHelper.getPlayerName(entry.name, false, NAME_WIDTH);
    view.img_head.skin = headPicture(this.isRobot ? `ui/q_head/${entry.head}.jpg` : entry.head);
    view.txt_val.text = written(board.text, entry.val);
    showFigure(view, entry);
  }

  private get isRobot(): boolean {
    return this.guid === '' || this.guid.startsWith('robot');
  }

  private showPlayer(): void {
    if (this.isRobot) app.showTip('玩家已离线~');
    else app.queryInfoMgr.queryPlayInfo(this.guid);
  }
}
