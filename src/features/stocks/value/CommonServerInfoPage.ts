/*
 * Lists servers, one row each, out of a flat list of ids and names. `setData` has to come before
 * `onOpen`, which reads the stored list once.
 */
import { pairsOf } from '../../../core/pairs';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { ServerGroupRow } from './ServerGroupRow';

/** The servers that share a ranking. */
export class CommonServerInfoPage extends PageBase {
  override readonly viewName = 'PingJiang_KFXXUI';
  protected override _asset = [`${AssetPath.atlas_ui}pingjiang2.atlas`];
  private servers: readonly (number | string)[] = [];

  /** [id, name, id, name …] */
  setData(servers: readonly (number | string)[]): void {
    this.servers = servers;
  }

  protected override onOpen(): void {
    const { list } = this.view;
    list.itemRender = ServerGroupRow;
    // [7, 'A', 8, 'B'] becomes { id: 7, name: 'A' } and { id: 8, name: 'B' }.
    list.array = pairsOf(this.servers).map(([id, name]) => ({ id: Number(id), name: `${name ?? ''}` }));
  }
}
