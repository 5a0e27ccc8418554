/*
 * Draws one `ServerListEntry` as a row, with its name, its namer, its dot and its marks.
 */
import { TextHelper } from '../../../core/text/TextHelper';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { isNew, type ServerListEntry, stateDot } from '../serverList';

/** One server in the list. */
export class ServerListItem extends ItemViewBase {
  override readonly viewName = 'component.DengLuT_XFUI';

  override set dataSource(server: ServerListEntry | undefined) {
    // Without an entry the row keeps what it showed before.
    if (!server) return;
    const { image_select, ttx_name, txt_playe_name, flag_self, image_state0, image_state1 } = this.view;
    const dot = stateDot(server.state, server.flag);
    image_select.visible = false;
    ttx_name.text = server.serverName;
    txt_playe_name.text = `命名者：${TextHelper.getPlayerName(server.playerName) || '虚位以待'}`;
    // Entries of the player's own list carry `is_my`, so the mark appears only among the tabs,
    // where it tells visited servers from others.
    flag_self.visible = server.isLoad && !server.is_my;
    image_state1.visible = isNew(server);
    image_state0.visible = dot !== undefined;
    image_state0.skin = dot ?? '';
  }
}
