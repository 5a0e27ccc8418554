import type { Box, Node, ViewOf } from '../../engine';
import { TabPanelBase } from './TabPanelBase';

/** A panel whose part of the page lies there only while its tab is open. */
export class InsertedPanel<Name extends string> extends TabPanelBase<Name> {
  constructor(
    view: ViewOf<Name>,
    private readonly place: Box,
    private readonly part: Node = view,
  ) {
    super(view);
    part.removeSelf();
  }

  protected override onOpen(): void {
    this.part.visible = true;
    this.place.addChildAt(this.part, 0);
    this.layout();
  }

  protected override onClose(): void {
    this.part.removeSelf();
  }
}
