import type { Container, FederatedPointerEvent } from 'pixi.js';
import { Box } from '../display/Node';
import { EngineEvent } from '../events/EngineEvent';
import type { Handler } from '../events/Handler';
import type { Button } from './Button';

/** Looks that a group hands to each of its items. */
const shared = [
  'skin',
  'sizeGrid',
  'stateNum',
  'labelColors',
  'labelSize',
  'labelBold',
  'labelStroke',
  'labelStrokeColor',
  'labelPadding',
] as const;

type Looks = Partial<Pick<Button, (typeof shared)[number]>>;

/**
 * Buttons of which at most one is selected. They are the children "item0", "item1" …, made from `labels` or placed
 * by hand, and fields of the group as well.
 */
export abstract class ItemGroup extends Box {
  [item: `item${number}`]: Button;
  declare skin: string;
  declare sizeGrid: string;
  declare stateNum: number;
  declare labelColors: string;
  declare labelSize: number;
  declare labelBold: boolean;
  declare labelStroke: number;
  declare labelStrokeColor: string;
  declare labelPadding: string;

  /** Runs with the new index whenever another item is selected, by tap or by code. */
  selectHandler: Handler | undefined;
  protected readonly looks: Looks = {};
  private texts: readonly string[] = [];
  private index = -1;
  private gap = 0;
  private way: 'horizontal' | 'vertical' = 'horizontal';
  private madeItems = false;

  constructor() {
    super();
    this.on('childAdded', this.adopt, this);
    this.on('childRemoved', this.forget, this);
    this.on('pointertap', this.tapped, this);
    this.mouseEnabled = true;
    // Between the items taps pass.
    this.mouseThrough = true;
  }

  protected abstract createItem(): Button;

  /** Texts of the items, in a list or separated by commas. Missing items are made, surplus ones go. */
  get labels(): readonly string[] {
    return this.texts;
  }
  set labels(value: readonly string[] | string) {
    this.texts = typeof value === 'string' ? value.split(',').filter(Boolean) : value;
    const { items } = this;
    for (const item of items.splice(this.texts.length)) item.destroy();
    this.texts.forEach((text, i) => {
      (items[i] ?? this.makeItem(i)).label = text;
    });
    this.arrange();
    if (this.index >= this.texts.length) this.selectedIndex = -1;
  }

  /** The items in their order. */
  get items(): Button[] {
    const items: Button[] = [];
    for (let item = this.item0; item; item = this[`item${items.length}`]) items.push(item);
    return items;
  }

  /** The selected item, -1 for none. Setting the same again runs nothing. */
  get selectedIndex(): number {
    return this.index;
  }
  set selectedIndex(value: number) {
    if (value === this.index) return;
    this.mark(this.index, false);
    this.index = value;
    this.mark(value, true);
    this.selectHandler?.runWith(value);
  }

  /** Room between the items. */
  get space(): number {
    return this.gap;
  }
  set space(value: number) {
    this.gap = value;
    this.arrange();
  }

  get direction(): 'horizontal' | 'vertical' {
    return this.way;
  }
  set direction(value: 'horizontal' | 'vertical') {
    this.way = value;
    this.arrange();
  }

  override get dataSource(): any {
    return this.index;
  }
  override set dataSource(data: any) {
    if (typeof data === 'number') this.selectedIndex = data;
    else if (typeof data === 'string' || Array.isArray(data)) this.labels = data;
    else super.dataSource = data;
  }

  protected override sizeChanged(): void {
    if (this.madeItems) this.arrange();
    super.sizeChanged();
  }

  private makeItem(index: number): Button {
    const item = this.createItem();
    this.madeItems = true;
    item.name = `item${index}`;
    Object.assign(item, this.looks);
    item.listen(EngineEvent.RESIZE, this, this.arrange);
    return this.addChild(item);
  }

  private mark(index: number, selected: boolean): void {
    const item = this[`item${index}`];
    if (item) item.selected = selected;
  }

  /** Places the items that the group made itself; where it has a size, they share it. */
  private arrange(): void {
    if (!this.madeItems) return;
    const { items, gap, ownWidth, ownHeight } = this;
    const isRow = this.way === 'horizontal';
    const share = ((isRow ? ownWidth : ownHeight) - gap * (items.length - 1)) / items.length;
    let next = 0;
    for (const item of items) {
      const [width, height] = isRow ? [share, ownHeight] : [ownWidth, share];
      if (!Number.isNaN(width)) item.width = width;
      if (!Number.isNaN(height)) item.height = height;
      item.position.set(isRow ? next : 0, isRow ? 0 : next);
      next += (isRow ? item.width : item.height) + gap;
    }
  }

  private adopt(child: Container): void {
    const item = child as Button;
    if (!isItemName(item.name)) return;
    this[item.name] = item;
    item.lastLook = 'selected';
    item.selected = item.name === `item${this.index}`;
  }

  private forget(child: Container): void {
    const { name } = child as Button;
    if (isItemName(name) && this[name] === child) delete this[name];
  }

  private tapped(event: FederatedPointerEvent): void {
    let target = event.target as Container | null;
    while (target && target.parent !== this) target = target.parent;
    const item = target as Button | null;
    if (!item || item.disabled || !isItemName(item.name)) return;
    this.selectedIndex = Number(item.name.slice(4));
  }
}

const isItemName = (name: string): name is `item${number}` => /^item\d+$/.test(name ?? '');

for (const look of shared) {
  Object.defineProperty(ItemGroup.prototype, look, {
    get(this: ItemGroup) {
      return this.looks[look];
    },
    set(this: ItemGroup, value: never) {
      this.looks[look] = value;
      for (const item of this.items) item[look] = value;
    },
  });
}
