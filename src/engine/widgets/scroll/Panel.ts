import type { ContainerChild } from 'pixi.js';
import type { Node } from '../../display/Node';
import { EngineEvent } from '../../events/EngineEvent';
import { timer } from '../../time/Timer';
import { ScrollBox } from './ScrollBox';

/** Scrolls whatever is put into it. Its children are those of the content: clip and scroll bar do not count. */
export class Panel extends ScrollBox {
  constructor() {
    super();
    this.content.on('childAdded', this.watch, this);
    this.content.on('childRemoved', this.unwatch, this);
  }

  scrollTo(position: number): void {
    this.scrollValue = position;
  }

  tweenTo(position: number, ms: number): void {
    this.travelTo(position, ms);
  }

  /** Takes the present length of the content. Changes of size are noticed, moved or hidden children are not. */
  refresh(): void {
    this.layout();
  }

  override addChild<U extends ContainerChild[]>(...children: U): U[0] {
    return this.content.addChild(...children);
  }
  override addChildAt<U extends ContainerChild>(child: U, index: number): U {
    return this.content.addChildAt(child, index);
  }
  override removeChild<U extends ContainerChild[]>(...children: U): U[0] {
    // The scroll bar leaves this way too.
    return children[0]?.parent === this
      ? super.removeChild(...children)
      : this.content.removeChild(...children);
  }
  override removeChildAt<U extends ContainerChild>(index: number): U {
    return this.content.removeChildAt(index);
  }
  override removeChildren(from?: number, to?: number): ContainerChild[] {
    return this.destroyed ? super.removeChildren(from, to) : this.content.removeChildren(from, to);
  }
  override getChildAt<U extends ContainerChild>(index: number): U {
    return this.content.getChildAt(index);
  }
  override getChildIndex(child: ContainerChild): number {
    return this.content.getChildIndex(child);
  }
  override setChildIndex(child: ContainerChild, index: number): void {
    this.content.setChildIndex(child, index);
  }
  override getChildByName(name: string): any {
    return this.content.getChildByName(name);
  }
  override get numChildren(): number {
    return this.content.numChildren;
  }

  protected measureContent(): number {
    return this.direction === 'vertical' ? this.content.height : this.content.width;
  }

  /** Without a size of its own the panel is as large as its content. */
  protected override measureWidth(): number {
    return this.content.width;
  }
  protected override measureHeight(): number {
    return this.content.height;
  }

  protected override layout(): void {
    // Children can keep a distance from the sides that do not scroll.
    if (this.direction === 'vertical') this.content.setSize(this.ownWidth, Number.NaN);
    else this.content.setSize(Number.NaN, this.ownHeight);
    super.layout();
  }

  private watch(child: ContainerChild): void {
    (child as Node).listen?.(EngineEvent.RESIZE, this, this.lengthChanged);
    this.lengthChanged();
  }

  private unwatch(child: ContainerChild): void {
    if (!child.destroyed) (child as Node).unlisten?.(EngineEvent.RESIZE, this, this.lengthChanged);
    if (!this.destroyed) this.lengthChanged();
  }

  private lengthChanged(): void {
    timer.callLater(this, this.refresh);
  }
}
