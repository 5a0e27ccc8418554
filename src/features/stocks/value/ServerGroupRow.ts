/*
 * Draws one server as its id and shortened name, with another background for the player's own.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';

const NAME_WIDTH = 8;

/** One of the servers that share a ranking; the player's own stands out. */
export class ServerGroupRow extends ItemViewBase {
  override readonly viewName = 'component.PingJiangT_KFXXUI';

  override set dataSource(server: { readonly id: number; readonly name: string } | null) {
    if (!server) return;
    const own = app.globalMgr.globalConfigObj.GetServerName(0);
    // The own name is looked for inside the full one, before shortening. Without the first test an
    // empty name would match all rows.
    const isOwn = own !== '' && server.name.includes(own);
    this.view.image_bg.skin = `${AssetPath.ui}pingjiang2/tu_kfxx${isOwn ? '2' : ''}.png`;
    this.view.label_name.text = `s${server.id}-${TextHelper.getLimitStr(server.name, NAME_WIDTH)}`;
  }
}
