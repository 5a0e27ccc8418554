/*
 * Shows one entry of ways as a row and opens its page on a tap. Setting dataSource works out
 * picture, lock and red dot once, so a later change shows only when the row is set again.
 */
import { app } from '../../../core/app';
import { StringUtil } from '../../../core/text/StringUtil';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { isOpen } from '../../../ui/root/gates';
import { type DrawKind, type DrawWay, ways } from './ways';

/** One way to somebody new. */
export class DrawEntranceRow extends ItemViewBase {
  override readonly viewName = 'component.ChouKaRuKouT_1UI';
  private kind: DrawKind | undefined;

  protected override onCreate(): void {
    this.scope.tap(this.view.box_click, this.enter);
  }

  override get dataSource(): DrawKind | undefined {
    return this.kind;
  }
  override set dataSource(kind: DrawKind | undefined) {
    this.kind = kind;
    const way = this.way;
    if (!way) return;
    const { image_bg, box_suo, image_red } = this.view;
    image_bg.skin = StringUtil.substitute(`${AssetPath.ui}chouka3/{0}.jpg`, way.picture);
    box_suo.visible = !isOpen(way.system);
    // Something that waits behind a lock is not announced, so the lock must be settled first.
    image_red.visible = !box_suo.visible && way.isDue();
  }

  private get way(): DrawWay | undefined {
    return this.kind && ways[this.kind];
  }

  private enter(): void {
    const { way } = this;
    // The lock on screen may be out of date, so the tap asks again before it opens the page.
    if (!way || !app.guideMgr.getSysopen(way.system)) return;
    const { general } = app.uiRoot;
    general.open<number>(way.page, null, null, general.getPage(PageId.SELECT_ENTRANCE_PAGE)?.view);
  }
}
