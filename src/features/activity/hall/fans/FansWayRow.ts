/*
 * Draws one way of the list in FansWayPage; a tap on its button follows the way and then closes
 * that page.
 */
import { app } from '../../../../core/app';
import { ItemViewBase } from '../../../../ui/page/ItemViewBase';
import { PageId } from '../../../../ui/registry/PageId';

export interface FansWayEntry {
  readonly title: string;
  readonly content: string;
  readonly go: () => void;
}

export class FansWayRow extends ItemViewBase {
  override readonly viewName = 'component.HQTJ_TUI';
  private entry: FansWayEntry | undefined;

  protected override onCreate(): void {
    const { btn_go, btn_buy, btn_buy1 } = this.view;
    btn_buy.visible = false;
    btn_buy1.visible = false;
    // Bound once for the life of the row. It reads the entry at the moment of the tap, so a row
    // that was given another entry follows the new one.
    this.scope.tap(btn_go, () => {
      this.entry?.go();
      app.uiRoot.general.close(PageId.FANS_WAY);
    });
  }

  override set dataSource(entry: FansWayEntry | null) {
    if (!entry) return;
    this.entry = entry;
    this.view.txt_name.text = entry.title;
    this.view.lab_content.text = entry.content;
  }
}
