import { Handler, type Tab, timer } from '../../engine';
import { PageBase } from './PageBase';
import type { TabPanelBase } from './TabPanelBase';

/** A page whose content is split into panels, of which one is open. Subclasses make them in `initTab`. */
export class TabbedPageBase extends PageBase {
  protected _tabPages: (TabPanelBase<any> | undefined)[] = [];
  protected _selectIdx = -1;
  private tabs: Tab | undefined;

  /** Adds the panels; called when the view has been made. */
  protected initTab(): void {}

  protected override init(): void {
    this.initTab();
  }

  /** The selected tab, -1 for none. */
  get selectIdx(): number {
    return this._selectIdx;
  }

  get curTab(): TabPanelBase<any> | undefined {
    return this._tabPages[this._selectIdx];
  }

  addTabPage(index: number, panel: TabPanelBase<any>): void {
    this._tabPages[index] = panel;
    this.scope.add(() => panel.destory());
  }

  /** Lets the player choose the panel with a tab bar. Whoever opened the page may have chosen one already. */
  protected useTabs(tabs: Tab, first = 0): void {
    this.tabs = tabs;
    tabs.selectHandler = Handler.create(this, this.selectHandel);
    const index = this._selectIdx < 0 ? first : this._selectIdx;
    if (tabs.selectedIndex === index) this.selectHandel(index);
    else tabs.selectedIndex = index;
  }

  /** The player has chosen a tab. */
  protected selectHandel(index: number): void {
    this.selectTab(index);
  }

  /** Shows a tab, as others ask for it. */
  onTabSelect(index: number): void {
    this.selectTab(index);
  }

  /** Closes the other panels at once and opens this one before the next frame is drawn. */
  selectTab(index: number, force = false): void {
    if (index === this._selectIdx && !force) return;
    this._selectIdx = index;
    if (this.tabs) this.tabs.selectedIndex = index;
    this._tabPages.forEach((panel, i) => {
      if (i !== this._selectIdx) panel?.close();
    });
    timer.callLater(this, this.openSelected);
  }

  override layout(): void {
    super.layout();
    for (const panel of this._tabPages) panel?.layout();
  }

  private openSelected(): void {
    this.curTab?.open();
  }
}
