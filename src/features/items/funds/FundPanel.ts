import { app } from '../../../core/app';
import type { View, ViewOf } from '../../../engine';
import { TabPanelBase } from '../../../ui/page/TabPanelBase';

/** Where a fund begins, below the tabs of the hall. */
const TOP = 150;

/** A tab of the fund hall. Its view lies in that of the hall while it is open, below everything but the ground. */
export class FundPanel<Name extends string> extends TabPanelBase<Name> {
  constructor(
    view: ViewOf<Name>,
    private readonly hall: View,
  ) {
    super(view);
    view.removeSelf();
  }

  protected override onOpen(): void {
    this.view.visible = true;
    this.hall.addChildAt(this.view, 1);
    this.layout();
  }

  protected override onClose(): void {
    this.view.removeSelf();
  }

  override layout(): void {
    this.view.y = TOP - app.top_offsetY;
  }
}
