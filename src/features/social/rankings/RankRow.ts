/*
 * Draws one place of a ranking of players or guilds and answers taps on the head. `dataSource`
 * stores whom the row stands for in `guid`, and `showPlayer` reads it at the time of the tap, so
 * the tap handler is registered once and still follows the entry shown last.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { sameGuid } from '../../../objects/guild/sameGuid';
import { guildLogo } from '../../../ui/display/guildLogo';
import { headOf } from '../../../ui/display/headPicture';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { type Board, GUILDS, type RankEntry } from './boards';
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
    const player = app.player;
    const isGuild = board.type === GUILDS;
    // A guild can't be looked up as a player, so its leader is kept; if the leader isn't told, the
    // guid of the entry itself remains.
    this.guid = (isGuild && entry.master_guid) || entry.guid;
    // Compares the guid of the entry and not the kept one, which may be the leader's: the own
    // guild is marked for its members too, not just for whoever leads it.
    showPlace(view, rank, sameGuid(entry.guid, isGuild ? player.GetJiTuanGuid() : player.getGuid()));
    view.txt_name.text = TextHelper.getPlayerName(entry.name, false, NAME_WIDTH);
    view.txt_members.visible = isGuild;
    view.txt_members.text = `成员:${entry.total_member ?? 0}`;
    if (isGuild) view.img_head.skin = guildLogo(entry.icon_id ?? 0);
    else view.img_head.skin = headOf(this.guid, entry.head);
    // The strength of a lineup goes before the plain value, even if it is 0.
    view.txt_val.text = board.write(entry.force ?? entry.val);
    showFigure(view, entry);
  }

  private get isRobot(): boolean {
    // The guid is empty until a first entry arrives. Such a row and robots get a tip in place of a
    // query.
    return this.guid === '' || this.guid.startsWith('robot');
  }

  private showPlayer(): void {
    if (this.isRobot) app.showTip('玩家已离线~');
    else app.queryInfoMgr.queryPlayInfo(this.guid);
  }
}
