import { ItemGrid } from './ItemGrid';
import type { ItemCell } from './ItemGridBase';

type Listen = <C>(event: string, caller: C, method: (this: C) => unknown) => unknown;

/** A place in a bag. */
export interface BagItem {
  /** The item, 0 for none. */
  readonly oid: number;
  readonly count: number;
  readonly __on: Listen;
  readonly __off: Listen;
}

const ITEM_CHANGED = 'ITEM_CHANGED';

/** Shows what lies in a place of a bag, and follows it. */
export class BagItemGrid extends ItemGrid {
  private item: BagItem | null | undefined;
  private follows = true;

  constructor(view?: ItemCell, playEffects = true) {
    super();
    if (view) this.init(view, playEffects);
  }

  override init(view: ItemCell, playEffects = true): void {
    super.init(view, playEffects);
    view.once('destroyed', this.leave, this);
  }

  /** Whether the cell follows the places that it gets from now on. */
  addLis(follow = true): void {
    this.follows = follow;
  }

  // @ts-expect-error Any other cell gets the item itself.
  override setData(item: BagItem | null | undefined): void {
    this.leave();
    this.item = item;
    if (this.follows) item?.__on(ITEM_CHANGED, this, this.updateView);
    this.updateView();
  }

  updateView(): void {
    if (this.item) super.setData(this.item.oid, this.item.count);
    else this.clear();
  }

  override destroy(): void {
    this.leave();
    super.destroy();
  }

  private leave(): void {
    this.item?.__off(ITEM_CHANGED, this, this.updateView);
    this.item = undefined;
  }
}
