import { app } from '../../../core/app';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../page/PageBase';
import { AssetPath } from '../../registry/AssetPath';

/** A page that lists ways to get an item. It makes room for the page that the player chooses. */
export class SourcePageBase extends PageBase {
  protected override _asset: readonly string[] = [`${AssetPath.atlas_ui}huoqulujing.atlas`];
  protected item = 0;
  /** What whoever opened the page wants to see; else the ways of the item. */
  protected ways: readonly number[] | null | undefined;
  /** What the player needs; from the opening on, what he lacks. */
  protected needed = 0;
  private leave: (() => void) | null | undefined;

  /** `leave` runs before the player goes anywhere; without it all pages of the general layer close. */
  setData(
    item: number,
    ways?: readonly number[] | null,
    leave?: (() => void) | null,
    needed?: number | null,
  ): void {
    this.item = item;
    this.ways = ways;
    this.leave = leave;
    this.needed = Math.max(needed ?? 0, 0);
  }

  getItemId(): number {
    return this.item;
  }

  /** How many the player lacks; below 1 he has enough. */
  getNeed(): number {
    return this.needed;
  }

  /** Makes room for another page. */
  onGo(): void {
    if (this.leave) this.leave();
    else app.uiRoot.general.closeAll();
    this.closeWayPage();
  }

  /** A reward in which the item was tapped would cover the other page too. */
  closeWayPage(): void {
    app.uiRoot.topUnder.clearWay();
    this.close();
  }

  /**
   * Takes a way if its system is open: to the right tab of a page that is there already, from which everything goes that
   * lies upon it, or else by `go`.
   */
  follow(way: number, go: () => void): void {
    const row = TemplateStore.getTujingTempById(way);
    if (row?.system && !app.guideMgr.getSysopen(row.system)) return;
    const { general } = app.uiRoot;
    const [target, tab] = row?.class ?? [];
    const held = target ? general.getPage<number>(target) : undefined;
    if (held?.view) {
      const { children } = general;
      for (const page of children.slice(children.indexOf(held) + 1)) (page as PageBase).close();
      // Last: what follows a reward opens now, and stays.
      this.closeWayPage();
      held.selectTabOut?.(tab ?? 0);
      return;
    }
    this.onGo();
    go();
  }
}
