import type { WayEntry } from './ItemGetWayRow';
import { knownWays } from './itemWays';
import { PropGetWayRow } from './PropGetWayRow';
import { SourcePageBase } from './SourcePageBase';

/** Tells where a whole kind of items comes from, as equipment. */
export class PropGetWayPage extends SourcePageBase {
  override readonly viewName = 'T_HQTJ2UI';

  protected override onOpen(): void {
    const { list } = this.view;
    list.itemRender = PropGetWayRow;
    list.array = (this.ways ?? knownWays(this.item)).map((way): WayEntry => ({ way, page: this }));
  }
}
