import type { PointData } from 'pixi.js';
import type { Node } from '../../display/Node';
import { EngineEvent } from '../../events/EngineEvent';
import type { Handler } from '../../events/Handler';
import type { PointerInput } from '../../events/PointerInput';
import { ScrollBox } from './ScrollBox';

type Cell = Node & { dataSource: any; selected?: boolean };
type CellClass = new () => Node;

/**
 * Shows one cell for each value of an array, in lines: rows of a vertical list, columns of a horizontal one. Only the
 * cells that can be seen exist, and one line more; they are reused while the list scrolls.
 */
export class List<T = any> extends ScrollBox {
  /** Builds the view of a name; given by the scenes, which know lists themselves. */
  static createView: (name: string) => Node;

  /** Runs with a cell and its index after the cell got its value. */
  renderHandler: Handler | undefined;
  /** Runs with the index when another cell is selected, by tap or by code. */
  selectHandler: Handler | undefined;
  /** Runs with the event and the index for each tap, press and release on a cell. */
  mouseHandler: Handler | undefined;

  /** Builds the cells where they are views. */
  createView = List.createView;

  private values: readonly T[] = [];
  private cellClass: CellClass | undefined;
  private cellView = '';
  private columns = 0;
  private rows = 0;
  private gapX = 0;
  private gapY = 0;
  private selection = -1;
  private selectable: boolean | undefined;

  /** Cells of the values from `first` on, in order; those that are not needed now wait in `spare`. */
  private readonly shown: Cell[] = [];
  private readonly spare: Cell[] = [];
  private first = 0;
  private cellWidth = 0;
  private cellHeight = 0;
  /** Cells beside each other in a line. */
  private across = 1;

  constructor() {
    super();
    for (const event of [EngineEvent.CLICK, EngineEvent.MOUSE_DOWN, EngineEvent.MOUSE_UP])
      this.listen(event, this, this.pointed);
  }

  get array(): readonly T[] {
    return this.values;
  }
  set array(value: readonly T[] | null | undefined) {
    this.values = value ?? [];
    if (this.selection >= this.values.length) this.selection = -1;
    if (this.cellWidth === 0) this.layout();
    else this.refresh();
  }

  /** Class of the cells: it takes its value as `dataSource`. */
  get itemRender(): CellClass | undefined {
    return this.cellClass;
  }
  set itemRender(value: CellClass | undefined) {
    if (value === this.cellClass) return;
    this.cellClass = value;
    this.dropCells();
  }

  /** Name of a view to use as cell where no class is given. */
  get cell(): string {
    return this.cellView;
  }
  set cell(value: string) {
    if (value === this.cellView) return;
    this.cellView = value;
    if (!this.cellClass) this.dropCells();
  }

  /** Cells beside each other; 0 for as many as fit. */
  get repeatX(): number {
    return this.columns;
  }
  set repeatX(value: number) {
    this.columns = value;
    this.layout();
  }

  /** Cells below each other; 0 for as many as fit. */
  get repeatY(): number {
    return this.rows;
  }
  set repeatY(value: number) {
    this.rows = value;
    this.layout();
  }

  get spaceX(): number {
    return this.gapX;
  }
  set spaceX(value: number) {
    this.gapX = value;
    this.layout();
  }

  get spaceY(): number {
    return this.gapY;
  }
  set spaceY(value: number) {
    this.gapY = value;
    this.layout();
  }

  /** Whether a tap selects a cell: by itself only where somebody wants to hear of it. */
  get selectEnable(): boolean {
    return this.selectable ?? this.selectHandler !== undefined;
  }
  set selectEnable(value: boolean) {
    this.selectable = value;
  }

  /** The selected value, -1 for none. Setting the same again runs nothing. */
  get selectedIndex(): number {
    return this.selection;
  }
  set selectedIndex(value: number) {
    if (value === this.selection) return;
    const before = this.getCell(this.selection);
    this.selection = value;
    if (before) this.mark(before, false);
    const cell = this.getCell(value);
    if (cell) this.mark(cell, true);
    this.selectHandler?.runWith(value);
  }

  get selectedItem(): T | undefined {
    return this.values[this.selection];
  }

  /** The cells that exist now, in the order of their values. */
  get cells(): readonly Cell[] {
    return this.shown;
  }

  /** The cell of a value, if it can be seen. */
  getCell(index: number): any {
    return this.shown[index - this.first] ?? null;
  }

  /** Index of the first value that can be seen. */
  get startIndex(): number {
    return Math.max(0, Math.floor(this.scrollValue / this.lineLength)) * this.across;
  }

  scrollTo(index: number): void {
    this.scrollValue = this.lineOf(index) * this.lineLength;
  }

  tweenTo(index: number, ms = 300): void {
    this.travelTo(this.lineOf(index) * this.lineLength, ms);
  }

  /** Gives all cells their values again, as after a change inside the array. */
  refresh(): void {
    const from = this.first;
    const to = from + this.shown.length;
    super.layout();
    // Cells that came just now have been filled.
    for (let i = Math.max(from, this.first); i < to && this.getCell(i); i++) this.fill(this.getCell(i), i);
  }

  override get dataSource(): any {
    return this.values;
  }
  override set dataSource(data: any) {
    if (Array.isArray(data)) this.array = data;
    else super.dataSource = data;
  }

  protected measureContent(): number {
    const lines = Math.ceil(this.values.length / this.across);
    return Math.max(0, lines * this.lineLength - (this.direction === 'vertical' ? this.gapY : this.gapX));
  }

  /** Without a size of its own the list is as large as its repeat counts or all of its cells ask for. */
  protected override measureWidth(): number {
    const columns = this.columns || (this.direction === 'vertical' ? 1 : this.lineCount);
    return Math.max(0, columns * (this.cellWidth + this.gapX) - this.gapX);
  }
  protected override measureHeight(): number {
    const rows = this.rows || (this.direction === 'vertical' ? this.lineCount : 1);
    return Math.max(0, rows * (this.cellHeight + this.gapY) - this.gapY);
  }

  protected override layout(): void {
    if (!this.shown || !this.measureCell()) return;
    const isVertical = this.direction === 'vertical';
    const fitting = isVertical
      ? (this.width + this.gapX) / (this.cellWidth + this.gapX)
      : (this.height + this.gapY) / (this.cellHeight + this.gapY);
    const across = (isVertical ? this.columns : this.rows) || Math.max(1, Math.floor(fitting + 0.01));
    if (across !== this.across) {
      this.across = across;
      // Every cell may get another value.
      this.showRange(0, 0);
    }
    for (let i = 0; i < this.shown.length; i++) this.place(this.shown[i], this.first + i);
    super.layout();
  }

  protected override scrolled(): void {
    if (this.cellWidth === 0) return;
    const lines = Math.ceil(this.viewLength / this.lineLength) + 1;
    const line = Math.max(
      0,
      Math.min(Math.floor(this.scrollValue / this.lineLength), this.lineCount - lines),
    );
    const first = line * this.across;
    const end = Math.min(this.values.length, (line + lines) * this.across);
    if (first !== this.first || end !== first + this.shown.length) this.showRange(first, end);
  }

  protected override onDestroy(): void {
    super.onDestroy();
    for (const cell of this.spare) cell.destroy();
  }

  private get lineLength(): number {
    return this.direction === 'vertical' ? this.cellHeight + this.gapY : this.cellWidth + this.gapX;
  }

  private get lineCount(): number {
    return Math.ceil(this.values.length / this.across);
  }

  private lineOf(index: number): number {
    return Math.floor(Math.max(0, index) / this.across);
  }

  /** Takes the size of the cells from the first one; false as long as there is none. */
  private measureCell(): boolean {
    if (this.cellWidth > 0) return true;
    if (this.values.length === 0 || !(this.cellClass || this.cellView)) return false;
    const cell = this.spare[0] ?? this.createCell();
    if (this.spare.length === 0) this.spare.push(cell);
    // Some cells build themselves when they get their first value.
    if (!(cell.width > 0 && cell.height > 0)) this.fill(cell, 0);
    if (!(cell.width > 0 && cell.height > 0)) {
      console.error('[E] the cell of a list has no size', this.name, this.cellView || this.cellClass?.name);
      return false;
    }
    this.cellWidth = cell.width;
    this.cellHeight = cell.height;
    return true;
  }

  private createCell(): Cell {
    return this.cellClass ? new this.cellClass() : this.createView(this.cellView);
  }

  private dropCells(): void {
    for (const cell of [...this.shown, ...this.spare]) cell.destroy();
    this.shown.length = 0;
    this.spare.length = 0;
    this.cellWidth = 0;
    this.cellHeight = 0;
    this.layout();
  }

  /** Shows the values from `first` to before `end` with as few changes as it takes. */
  private showRange(first: number, end: number): void {
    const { shown, spare, content } = this;
    while (shown.length > 0 && this.first < first) {
      spare.push(shown.shift()!);
      this.first++;
    }
    while (shown.length > 0 && this.first + shown.length > end) spare.push(shown.pop()!);
    if (shown.length === 0) this.first = first;
    while (this.first > first) shown.unshift(this.take(--this.first));
    while (this.first + shown.length < end) shown.push(this.take(this.first + shown.length));
    for (const cell of spare) if (cell.parent) content.removeChild(cell);
    if (this.gapX < 0 || this.gapY < 0)
      for (let i = 0; i < shown.length; i++) content.setChildIndex(shown[i], i);
  }

  private take(index: number): Cell {
    const cell = this.spare.pop() ?? this.createCell();
    this.place(cell, index);
    this.fill(cell, index);
    if (!cell.parent) this.content.addChild(cell);
    return cell;
  }

  private place(cell: Cell, index: number): void {
    const line = this.lineOf(index);
    const beside = index % this.across;
    const [column, row] = this.direction === 'vertical' ? [beside, line] : [line, beside];
    cell.x = column * (this.cellWidth + this.gapX) + cell.pivot.x;
    cell.y = row * (this.cellHeight + this.gapY) + cell.pivot.y;
  }

  private fill(cell: Cell, index: number): void {
    // A view from a scene is filled by the handler, or else by the names in its value.
    if (this.cellClass || !this.renderHandler) cell.dataSource = this.values[index];
    this.mark(cell, index === this.selection);
    this.renderHandler?.runWith(cell, index);
  }

  private mark(cell: Cell, selected: boolean): void {
    if ('selected' in cell) cell.selected = selected;
  }

  /** The value whose cell lies at a point of the content, -1 for none. */
  private indexAt({ x, y }: PointData): number {
    if (x < 0 || y < 0 || this.cellWidth === 0) return -1;
    const column = Math.floor(x / (this.cellWidth + this.gapX));
    const row = Math.floor(y / (this.cellHeight + this.gapY));
    const isVertical = this.direction === 'vertical';
    const [line, beside] = isVertical ? [row, column] : [column, row];
    const isGap =
      x - column * (this.cellWidth + this.gapX) >= this.cellWidth ||
      y - row * (this.cellHeight + this.gapY) >= this.cellHeight;
    if (isGap || beside >= this.across) return -1;
    const index = line * this.across + beside;
    const cell: Cell | null = this.getCell(index);
    return cell?.visible && cell.eventMode !== 'none' ? index : -1;
  }

  private pointed(event: PointerInput): void {
    const index = this.indexAt(this.content.globalToLocal({ x: event.stageX, y: event.stageY }));
    if (index < 0) return;
    this.mouseHandler?.runWith(event, index);
    if (event.type === EngineEvent.CLICK && this.selectEnable && !this.destroyed) this.selectedIndex = index;
  }
}
