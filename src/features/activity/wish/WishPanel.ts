import type { Box, View } from '../../../engine';
import { TabPanelBase } from '../../../ui/page/TabPanelBase';

/** A tab of the wishes: its view lies in the window only while it is open. */
export class WishPanel<Name extends string> extends TabPanelBase<Name> {
  constructor(
    view: View,
    private readonly place: Box,
  ) {
    super(view);
  }

  protected override onOpen(): void {
    this.view.visible = true;
    this.place.addChildAt(this.view, 0);
    this.layout();
  }

  protected override onClose(): void {
    this.view.removeSelf();
  }
}
