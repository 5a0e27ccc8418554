/*
 * Keeps an index and sets the visibility of each child by it, again whenever the index or the
 * children change. An index without a child hides them all.
 */
import type { Container } from 'pixi.js';
import { Box } from '../display/Node';

/** Shows one of its children at a time. */
export class ViewStack extends Box {
  private index = 0;

  constructor() {
    super();
    // Adding or removing a child can shift the others, so another one may now stand at the index.
    this.on('childAdded', this.update, this);
    this.on('childRemoved', this.update, this);
  }

  /** The child that is shown, -1 for none. */
  get selectedIndex(): number {
    return this.index;
  }
  set selectedIndex(value: number) {
    this.index = value;
    this.update();
  }

  get selection(): Container | undefined {
    // Undefined when the index points at no child.
    return this.children[this.index];
  }

  override get dataSource(): any {
    return this.index;
  }
  override set dataSource(data: any) {
    if (typeof data === 'number') this.selectedIndex = data;
    else super.dataSource = data;
  }

  private update(): void {
    this.children.forEach((child, i) => {
      child.visible = i === this.index;
    });
  }
}
