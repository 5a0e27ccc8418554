/*
 * A tap on a row's box goes to the open list page, which ticks one entry and refreshes its cells,
 * and then into the row's own entry.
 */
import { app } from '../../core/app';
import { PageId } from '../../ui/registry/PageId';
import { PolicyPreRow } from './PolicyPreRow';
import { isOwned } from './policies';

/** A policy that can be chosen. */
export class PolicyListRow extends PolicyPreRow {
  protected override onCreate(): void {
    this.scope.tap(this.view.btn_check, this.choose);
  }

  protected override show(): void {
    super.show();
    const { btn_check } = this.view;
    btn_check.visible = isOwned(this.entry.temp);
    btn_check.selected = this.entry.selected;
  }

  private choose(): void {
    const { entry } = this;
    const list = app.uiRoot.general.getPage(PageId.QIYE_POLICY_LIST);
    // The tap has changed the box already.
    const { selected } = this.view.btn_check;
    if (selected) list?.checkSel(entry.temp.id);
    // After a tick checkSel has set this already; after an untick nothing else does, and
    // updateCount must count the new value.
    entry.selected = selected;
    list?.updateCount();
  }
}
