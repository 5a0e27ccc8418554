import { ViewContainer } from 'pixi.js';

/** The base of nodes that a pipe of ours draws. Unlike those of PixiJS they may have children, drawn above them. */
export abstract class NodeView extends ViewContainer {
  readonly batched = true;

  constructor() {
    super({});
    this.allowChildren = true;
  }

  /** Each kind of node knows what room it paints. */
  protected updateBounds(): void {}
}
