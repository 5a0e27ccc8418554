import {
  type ColorMatrixFilter,
  Container,
  type ContainerOptions,
  type DestroyOptions,
  type FederatedPointerEvent,
  type Optional,
  Point,
  type PointData,
  type Size,
} from 'pixi.js';
import { ListenerTable } from '../events/ListenerTable';
import { PointerInput, pixiEvents } from '../events/PointerInput';
import { grayFilter } from './grayFilter';

type NodeClass = new (...args: any[]) => Container;
type Method<C> = (this: C, ...args: any[]) => unknown;
type Side = 'left' | 'right' | 'top' | 'bottom' | 'centerX' | 'centerY';
type Placement = Partial<Record<Side, number>>;

/** A display node of the game: what every control has in common. */
export type Node = InstanceType<ReturnType<typeof withNode<typeof Container>>>;

/** Device pixels per unit of the renderer; the stage keeps it. */
export const screen = { resolution: 1 };

/**
 * Gives a PixiJS class the layout of the game's controls. Width and height are the size of the control: they
 * scale nothing. A control without a size of its own is as large as its content.
 */
export function withNode<T extends NodeClass>(Base: T) {
  return class extends Base {
    /** Own size, NaN where the content decides. Undefined only while the base constructor runs. */
    protected ownWidth = Number.NaN;
    protected ownHeight = Number.NaN;
    private nodeName = '';
    private anchorPoint: PointData | undefined;
    private placement: Placement | undefined;
    private listenerTable: ListenerTable | undefined;
    private mouse: boolean | undefined;
    private isGray = false;
    /** Empty areas of this node let taps pass to what lies below; its content still gets them. */
    mouseThrough = false;

    override get name(): string {
      return this.nodeName;
    }
    override set name(value: string) {
      this.nodeName = value;
    }

    override get width(): number {
      return Number.isNaN(this.ownWidth) ? this.measureWidth() : this.ownWidth;
    }
    override set width(value: number) {
      if (value === this.ownWidth) return;
      this.ownWidth = value;
      this.sizeChanged();
    }

    override get height(): number {
      return Number.isNaN(this.ownHeight) ? this.measureHeight() : this.ownHeight;
    }
    override set height(value: number) {
      if (value === this.ownHeight) return;
      this.ownHeight = value;
      this.sizeChanged();
    }

    override getSize(out?: Size): Size {
      const size = out ?? ({} as Size);
      size.width = this.width;
      size.height = this.height;
      return size;
    }

    override setSize(value: number | Optional<Size, 'height'>, height?: number): void {
      const size = typeof value === 'number' ? { width: value, height: height ?? value } : value;
      this.ownWidth = size.width;
      this.ownHeight = size.height ?? size.width;
      this.sizeChanged();
    }

    get scaleX(): number {
      return this.scale.x;
    }
    set scaleX(value: number) {
      this.scale.x = value;
      if (this.placement) this.place();
    }

    get scaleY(): number {
      return this.scale.y;
    }
    set scaleY(value: number) {
      this.scale.y = value;
      if (this.placement) this.place();
    }

    scaleBoth(value: number): void {
      this.scale.set(value);
      if (this.placement) this.place();
    }

    get pivotX(): number {
      return this.pivot.x;
    }
    set pivotX(value: number) {
      this.pivot.x = value;
    }

    get pivotY(): number {
      return this.pivot.y;
    }
    set pivotY(value: number) {
      this.pivot.y = value;
    }

    /** The pivot as a part of the size, 0 to 1; it follows the size. */
    get anchorX(): number {
      return this.anchorPoint?.x ?? 0;
    }
    set anchorX(value: number) {
      this.anchorPoint = { x: value, y: this.anchorY };
      this.applyAnchor();
    }

    get anchorY(): number {
      return this.anchorPoint?.y ?? 0;
    }
    set anchorY(value: number) {
      this.anchorPoint = { x: this.anchorX, y: value };
      this.applyAnchor();
    }

    /** Distance from a side or the middle of the parent, kept when either changes its size; NaN for none. */
    get left(): number {
      return this.distance('left');
    }
    set left(value: number) {
      this.setDistance('left', value);
    }
    get right(): number {
      return this.distance('right');
    }
    set right(value: number) {
      this.setDistance('right', value);
    }
    get top(): number {
      return this.distance('top');
    }
    set top(value: number) {
      this.setDistance('top', value);
    }
    get bottom(): number {
      return this.distance('bottom');
    }
    set bottom(value: number) {
      this.setDistance('bottom', value);
    }
    get centerX(): number {
      return this.distance('centerX');
    }
    set centerX(value: number) {
      this.setDistance('centerX', value);
    }
    get centerY(): number {
      return this.distance('centerY');
    }
    set centerY(value: number) {
      this.setDistance('centerY', value);
    }

    get gray(): boolean {
      return this.isGray;
    }
    set gray(value: boolean) {
      if (value === this.isGray) return;
      this.isGray = value;
      const others = ((this.filters ?? []) as ColorMatrixFilter[]).filter((f) => f !== grayFilter());
      this.filters = value ? [...others, grayFilter()] : others;
    }

    /** Whether this node takes taps itself. Listening to a pointer event switches it on, unless it was set off. */
    get mouseEnabled(): boolean {
      return this.mouse ?? this.isInteractive();
    }
    set mouseEnabled(value: boolean) {
      this.mouse = value;
      this.eventMode = value ? 'static' : 'none';
    }

    get numChildren(): number {
      return this.children.length;
    }

    override getChildByName(name: string): any {
      return this.children.find((child) => (child as unknown as Node).name === name) ?? null;
    }

    removeSelf(): this {
      this.parent?.removeChild(this);
      return this;
    }

    /** From this node's coordinates to those of the stage, in stage pixels, and back. */
    localToGlobal(point: PointData): Point {
      const global = this.toGlobal(point, new Point());
      return global.set(global.x * screen.resolution, global.y * screen.resolution);
    }
    globalToLocal(point: PointData): Point {
      return this.toLocal(
        { x: point.x / screen.resolution, y: point.y / screen.resolution },
        undefined,
        new Point(),
      );
    }

    listen<C>(event: string, caller: C, method: Method<C>, args?: readonly unknown[]): this {
      return this.register(event, caller, method, args, false);
    }
    listenOnce<C>(event: string, caller: C, method: Method<C>, args?: readonly unknown[]): this {
      return this.register(event, caller, method, args, true);
    }
    unlisten<C>(event: string, caller: C, method: Method<C>): this {
      this.listenerTable?.remove(event, caller, method);
      return this;
    }
    /** Removes all listeners, or those of one caller. */
    unlistenAll(caller?: unknown): this {
      if (caller === undefined) this.listenerTable?.clear();
      else this.listenerTable?.removeCaller(caller);
      return this;
    }
    hasListener(event: string): boolean {
      return this.listenerTable?.has(event) ?? false;
    }
    /** Fires an event; a list is spread into the arguments of the listeners. */
    fire(event: string, data?: unknown): boolean {
      return (
        this.listenerTable?.run(event, Array.isArray(data) ? data : data === undefined ? [] : [data]) ?? false
      );
    }
    get listening(): number {
      return this.listenerTable?.size ?? 0;
    }

    /**
     * What the control shows. On a box it is an object with a value for named children: either the `dataSource`
     * of the child or an object of its properties.
     */
    get dataSource(): any {
      return undefined;
    }
    set dataSource(data: any) {
      if (!data || typeof data !== 'object') return;
      for (const [name, value] of Object.entries(data)) {
        const child = ((this as any)[name] ?? this.getChildByName(name)) as Node | null;
        if (!(child instanceof Container)) {
          if (name in this) (this as any)[name] = value;
        } else if (value && typeof value === 'object' && !Array.isArray(value) && !child.takesObjects) {
          Object.assign(child, value);
        } else child.dataSource = value;
      }
    }
    /** Whether an object given as `dataSource` is a value of this control, not a set of its properties. */
    protected get takesObjects(): boolean {
      return false;
    }

    /** Transparent areas count as hit only where the node takes taps itself. */
    containsPoint({ x, y }: PointData): boolean {
      if (this.mouseThrough || !this.isInteractive()) return false;
      return x >= 0 && y >= 0 && x < this.width && y < this.height;
    }

    /** Children go too; textures never, since others show them. */
    override destroy(_options?: DestroyOptions): void {
      if (this.destroyed) return;
      this.onDestroy();
      this.listenerTable?.clear();
      super.destroy({ children: true, context: true });
    }

    /** Runs once, before children and listeners go. */
    protected onDestroy(): void {}

    /** The size that the content gives. */
    protected measureWidth(): number {
      let most = 0;
      for (const child of this.children)
        if (child.visible) most = Math.max(most, child.x + child.width * child.scale.x);
      return most;
    }
    protected measureHeight(): number {
      let most = 0;
      for (const child of this.children)
        if (child.visible) most = Math.max(most, child.y + child.height * child.scale.y);
      return most;
    }

    /** Call it when the size may have changed: it places this node and the children that keep a distance. */
    protected sizeChanged(): void {
      if (this.anchorPoint) this.applyAnchor();
      if (this.placement) this.place();
      for (const child of this.children as unknown as Node[]) if (child.placement) child.place();
      this.fire('resize');
    }

    private applyAnchor(): void {
      if (this.anchorPoint) this.pivot.set(this.anchorPoint.x * this.width, this.anchorPoint.y * this.height);
    }

    private distance(side: Side): number {
      return this.placement?.[side] ?? Number.NaN;
    }

    private setDistance(side: Side, value: number): void {
      if (!this.placement) {
        this.placement = {};
        this.on('added', this.place, this);
      }
      this.placement[side] = Number.isNaN(value) ? undefined : value;
      this.place();
    }

    private place(): void {
      const parent = this.parent as Node | null;
      if (!parent || !this.placement) return;
      const { left, right, top, bottom, centerX, centerY } = this.placement;
      if (left !== undefined && right !== undefined)
        this.width = (parent.width - left - right) / this.scale.x;
      if (top !== undefined && bottom !== undefined)
        this.height = (parent.height - top - bottom) / this.scale.y;
      const width = this.width * this.scale.x;
      const height = this.height * this.scale.y;
      const originX = this.pivot.x * this.scale.x;
      const originY = this.pivot.y * this.scale.y;
      if (centerX !== undefined) this.x = (parent.width - width) / 2 + centerX + originX;
      else if (left !== undefined) this.x = left + originX;
      else if (right !== undefined) this.x = parent.width - width - right + originX;
      if (centerY !== undefined) this.y = (parent.height - height) / 2 + centerY + originY;
      else if (top !== undefined) this.y = top + originY;
      else if (bottom !== undefined) this.y = parent.height - height - bottom + originY;
    }

    private register(
      event: string,
      caller: unknown,
      method: Method<any>,
      args: readonly unknown[] | undefined,
      once: boolean,
    ): this {
      this.listenerTable ??= new ListenerTable();
      const pointer = pixiEvents[event];
      if (pointer && !this.listenerTable.has(event)) {
        for (const name of pointer) {
          this.off(name as any, forward[event], this);
          this.on(name as any, forward[event], this);
        }
        if (this.mouse === undefined) this.eventMode = 'static';
      }
      this.listenerTable.add(event, caller, method, args, once);
      return this;
    }
  };
}

/** One function for each pointer event, so that PixiJS can tell its registrations apart. */
const forward: Record<string, (this: any, event: FederatedPointerEvent) => void> = {};
for (const name of Object.keys(pixiEvents)) {
  forward[name] = function (this: Node, event) {
    if (this.hasListener(name)) this.fire(name, new PointerInput(name, event, screen.resolution));
  };
}

/** An invisible box: it groups its children and has a size. */
export class Box extends withNode(Container) {
  constructor(options?: ContainerOptions) {
    super(options);
    this.interactiveChildren = true;
  }
}
