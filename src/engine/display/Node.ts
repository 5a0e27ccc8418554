import {
  type ColorMatrixFilter,
  Container,
  type DestroyOptions,
  type FederatedPointerEvent,
  type Optional,
  Point,
  type PointData,
  type Size,
  ViewContainer,
} from 'pixi.js';
import { EngineEvent } from '../events/EngineEvent';
import { ListenerTable } from '../events/ListenerTable';
import { PointerInput, pixiEvents } from '../events/PointerInput';
import { Layout } from './Layout';
import { grayFilter } from './render/grayFilter';

type NodeClass = new (...args: any[]) => Container;
type Method<C> = (this: C, ...args: any[]) => unknown;

/** A display node of the game: what every control has in common. */
export type Node = InstanceType<ReturnType<typeof withNode<typeof Container>>>;

/** What the renderer tells of a node a single time. */
const onceEvents = ['added', 'removed', 'childAdded', 'childRemoved', 'destroyed', 'unload'];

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
    private placement: Layout | undefined;
    private listenerTable: ListenerTable | undefined;
    private mouse: boolean | undefined;
    private through: boolean | undefined;
    private isGray = false;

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
      if (Object.is(value, this.ownWidth)) return;
      this.ownWidth = value;
      this.sizeChanged();
    }

    override get height(): number {
      return Number.isNaN(this.ownHeight) ? this.measureHeight() : this.ownHeight;
    }
    override set height(value: number) {
      if (Object.is(value, this.ownHeight)) return;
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
      const { width, height: tall = width } = size;
      if (width === this.ownWidth && tall === this.ownHeight) return;
      this.ownWidth = width;
      this.ownHeight = tall;
      this.sizeChanged();
    }

    get scaleX(): number {
      return this.scale.x;
    }
    set scaleX(value: number) {
      this.scale.x = value;
      this.placement?.place();
    }

    get scaleY(): number {
      return this.scale.y;
    }
    set scaleY(value: number) {
      this.scale.y = value;
      this.placement?.place();
    }

    scaleBoth(value: number): void {
      this.scale.set(value);
      this.placement?.place();
    }

    get pivotX(): number {
      return this.pivot.x;
    }
    set pivotX(value: number) {
      this.pivot.x = value;
      this.placement?.dropAnchor();
    }

    get pivotY(): number {
      return this.pivot.y;
    }
    set pivotY(value: number) {
      this.pivot.y = value;
      this.placement?.dropAnchor();
    }

    /** The pivot as a part of the size, 0 to 1; it follows the size. */
    get anchorX(): number {
      return this.placement?.anchorX ?? 0;
    }
    set anchorX(value: number) {
      this.ownPlacement().setAnchor(value, this.anchorY);
    }

    get anchorY(): number {
      return this.placement?.anchorY ?? 0;
    }
    set anchorY(value: number) {
      this.ownPlacement().setAnchor(this.anchorX, value);
    }

    /** Distance from a side or the middle of the parent, kept when either changes its size; NaN for none. */
    get left(): number {
      return this.placement?.distance('left') ?? Number.NaN;
    }
    set left(value: number) {
      this.ownPlacement().setDistance('left', value);
    }
    get right(): number {
      return this.placement?.distance('right') ?? Number.NaN;
    }
    set right(value: number) {
      this.ownPlacement().setDistance('right', value);
    }
    get top(): number {
      return this.placement?.distance('top') ?? Number.NaN;
    }
    set top(value: number) {
      this.ownPlacement().setDistance('top', value);
    }
    get bottom(): number {
      return this.placement?.distance('bottom') ?? Number.NaN;
    }
    set bottom(value: number) {
      this.ownPlacement().setDistance('bottom', value);
    }
    get centerX(): number {
      return this.placement?.distance('centerX') ?? Number.NaN;
    }
    set centerX(value: number) {
      this.ownPlacement().setDistance('centerX', value);
    }
    get centerY(): number {
      return this.placement?.distance('centerY') ?? Number.NaN;
    }
    set centerY(value: number) {
      this.ownPlacement().setDistance('centerY', value);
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

    /**
     * How a node that rarely changes is drawn faster: as a "group" whose drawing is kept apart from the rest, or as a
     * "bitmap", a still picture of itself until `refreshCache`. Only inside a bitmap does the blend mode "erase" cut
     * holes.
     */
    get cacheAs(): 'none' | 'group' | 'bitmap' {
      if (this.isCachedAsTexture) return 'bitmap';
      return this.isRenderGroup ? 'group' : 'none';
    }
    set cacheAs(value: 'none' | 'group' | 'bitmap') {
      if (value === this.cacheAs) return;
      this.isRenderGroup = false;
      this.isRenderGroup = value !== 'none';
      if (value === 'bitmap') this.cacheAsTexture(true);
      // What was drawn so far still refers to the place in the old group.
      if (this instanceof ViewContainer) this.unload();
    }
    refreshCache(): void {
      this.updateCacheTexture();
    }

    /** Whether this node takes taps. Listening to a pointer event switches it on, unless it was set off. */
    get mouseEnabled(): boolean {
      return this.isInteractive();
    }
    set mouseEnabled(value: boolean) {
      this.mouse = value;
      this.chooseEventMode();
    }

    /**
     * Whether taps on the empty areas of this node go to what lies below; its content keeps them. Left alone, only
     * a node that takes taps itself is solid all over. Set to false, any node is.
     */
    get mouseThrough(): boolean {
      return this.through ?? false;
    }
    set mouseThrough(value: boolean) {
      this.through = value;
    }
    get isSolid(): boolean {
      return this.through === undefined ? this.isInteractive() : !this.through;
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
      return this.registerListener(event, caller, method, args, false);
    }
    listenOnce<C>(event: string, caller: C, method: Method<C>, args?: readonly unknown[]): this {
      return this.registerListener(event, caller, method, args, true);
    }
    unlisten<C>(event: string, caller: C, method: Method<C>): this {
      this.listenerTable?.remove(event, caller, method);
      if (pixiEvents[event]) this.chooseEventMode();
      return this;
    }
    /** Removes all listeners, or those of one caller. */
    unlistenAll(caller?: unknown): this {
      if (caller === undefined) this.listenerTable?.clear();
      else this.listenerTable?.removeCaller(caller);
      this.chooseEventMode();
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
      if (data && typeof data === 'object') this.setValues(data);
    }
    /** Sets named children and properties of this node. */
    private setValues(values: object): void {
      for (const [name, value] of Object.entries(values)) {
        const known = (this as any)[name];
        const child = isNode(known) ? known : this.getChildByName(name);
        if (!isNode(child)) {
          if (name in this) (this as any)[name] = value;
        } else if (value && typeof value === 'object' && !Array.isArray(value) && !child.takesObjects) {
          child.setValues(value);
        } else child.dataSource = value;
      }
    }
    /** Whether an object given as `dataSource` is a value of this control, not a set of its properties. */
    protected get takesObjects(): boolean {
      return false;
    }

    /** The renderer alone is heard here. What `fire` tells would never come: that is for `listenOnce`. */
    override once(event: any, listener: (...args: any[]) => void, context?: unknown): this {
      if (!onceEvents.includes(event)) throw new Error(`"${event}" is heard with listenOnce`);
      return super.once(event, listener, context);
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
      for (const child of this.children) if (child.visible) most = Math.max(most, edge(child, 'x', 'width'));
      return most;
    }
    protected measureHeight(): number {
      let most = 0;
      for (const child of this.children) if (child.visible) most = Math.max(most, edge(child, 'y', 'height'));
      return most;
    }

    /** Call it when the size may have changed: it places this node and the children that keep a distance. */
    protected sizeChanged(): void {
      if (this.destroyed) return;
      this.placement?.update();
      for (const child of this.children as unknown as Node[]) child.placement?.place();
      this.fire(EngineEvent.RESIZE);
      (this.parent as Node | null)?.contentChanged?.();
    }

    /** A box with the size of its content keeps its anchor and its place when that changes. */
    private contentChanged(): void {
      if (this.destroyed || !(Number.isNaN(this.ownWidth) || Number.isNaN(this.ownHeight))) return;
      if (this.placement) this.sizeChanged();
      else (this.parent as Node | null)?.contentChanged?.();
    }

    private ownPlacement(): Layout {
      if (!this.placement) {
        this.placement = new Layout(this);
        this.on('childAdded', this.contentChanged, this).on('childRemoved', this.contentChanged, this);
      }
      return this.placement;
    }

    private registerListener(
      event: string,
      caller: unknown,
      method: Method<any>,
      args: readonly unknown[] | undefined,
      once: boolean,
    ): this {
      this.listenerTable ??= new ListenerTable();
      this.listenerTable.add(event, caller, method, args, once);
      const sources = pixiEvents[event];
      if (sources) {
        for (const name of sources as 'pointertap'[]) {
          this.off(name, forward[event], this).on(name, forward[event], this);
        }
        this.chooseEventMode();
      }
      return this;
    }

    private chooseEventMode(): void {
      if (this.mouse === undefined) this.eventMode = this.listensToPointer() ? 'static' : 'passive';
      else this.eventMode = this.mouse ? 'static' : 'none';
    }

    private listensToPointer(): boolean {
      if (this.listenerTable) for (const name in pixiEvents) if (this.listenerTable.has(name)) return true;
      return false;
    }
  };
}

/** How far a child reaches to the right or down in its parent. */
function edge(child: Container, axis: 'x' | 'y', side: 'width' | 'height'): number {
  // Nodes of PixiJS itself count their scale into their size.
  if (!isNode(child)) return child[axis] + child[side];
  const scale = child.scale[axis];
  const pivot = child.pivot[axis];
  return child[axis] + Math.max((child[side] - pivot) * scale, -pivot * scale);
}

export function isNode(value: unknown): value is Node {
  return value instanceof Container && 'mouseThrough' in value;
}

/** One function for each pointer event, so that PixiJS can tell its registrations apart. */
const forward: Record<string, (this: any, event: FederatedPointerEvent) => void> = {};
for (const name of Object.keys(pixiEvents)) {
  forward[name] = function (event) {
    // Only the first button of a mouse is a finger.
    if (event.button > 0) return;
    this.fire(name, new PointerInput(name, event, screen.resolution));
    // The last listener may have been there for this one event.
    if (!this.destroyed && !this.hasListener(name)) this.chooseEventMode();
  };
}

/** An invisible box: it groups its children and has a size. */
export class Box extends withNode(Container) {}
