import { EventDispatcher } from '../../engine/events/EventDispatcher';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';

type Method<C> = (this: C, ...args: any[]) => unknown;

/** A place in a bag. Fires `ITEM_CHANGED` when the server has changed what lies in it. */
export class BagItem {
  static readonly ITEM_CHANGED = 'ITEM_CHANGED';

  /** Server seconds at which the item ends. */
  failTime = 0;
  /** Thousands of places are never listened to. */
  private events: EventDispatcher | undefined;

  constructor(
    readonly bag: number,
    public pos: number,
    readonly index: number,
    public oid = 0,
    public count = 0,
  ) {}

  setOid(oid: number): void {
    this.oid = oid;
  }
  setCount(count: number): void {
    this.count = count;
  }

  getT(): Row<'tb_item'> | null {
    return TemplateStore.getItemTempById(this.oid);
  }

  /** Whether bags show the item. */
  get isListed(): boolean {
    const row = this.oid > 0 ? this.getT() : null;
    return row !== null && row.show !== 1;
  }

  __on<C>(event: string, caller: C, method: Method<C>): void {
    this.events ??= new EventDispatcher();
    this.events.on(event, caller, method);
  }
  __off<C>(event: string, caller: C, method: Method<C>): void {
    this.events?.off(event, caller, method);
  }
  __event(event: string): void {
    this.events?.event(event, this);
  }
}
