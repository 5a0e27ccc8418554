/*
 * Shows the bag as a grid with tabs and a panel for the selected entry. Tabs and changes of the
 * managers both lead to `updateList`, which rebuilds the entries, pads the grid with empty places
 * and settles the selection. The selection then drives `showDetails`, and the buttons act on the
 * selected entry or on the composition that the panel holds. When the guide has sent the player
 * here, a later check points at what he should tap.
 */
import { app } from '../../../core/app';
import { EngineEvent, Handler, type PointerInput, timer } from '../../../engine';
import type { BagItem } from '../../../objects/player/BagItem';
import { PageBase } from '../../../ui/page/PageBase';
import { ButtonTween } from '../../../ui/page/tools/ButtonTween';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { GuideId } from '../../../ui/registry/GuideId';
import { PageId } from '../../../ui/registry/PageId';
import { QuestType } from '../../../ui/registry/QuestType';
import { isGuided } from '../../../ui/root/gates';
import { isBox } from '../isBox';
import { BagDetails } from './BagDetails';
import { BagGridItem } from './BagGridItem';
import { BagTab, bagEntries } from './bagEntries';
import { openUsePage } from './openUsePage';

const COLUMNS = 5;
/**
 * Seven full rows of five, shown even when the bag is empty.
 */
const LEAST_PLACES = 35;
/** The guide has the player make something of these parts. */
const GUIDE_PARTS = 603;
const GUIDE_NEED = 20;

/** The player's bag: what he has, and what he can do with it. */
export class BeiBaoPage extends PageBase {
  override readonly viewName = 'BeiBaoUI';
  protected override _asset = [`${AssetPath.atlas_ui}beibao.atlas`];
  /**
   * The entries fill the front of the grid in the same order, so an index in the list is also an
   * index here; anything from `entries.length` on is an empty place.
   */
  private entries: readonly BagItem[] = [];
  private details!: BagDetails;

  /** The place of the selected entry, -1 for none. */
  get selectPosIndex(): number {
    return this.view.list_item.selectedIndex;
  }

  protected override init(): void {
    const { list_item: list } = this.view;
    this.details = new BagDetails(this.view);
    this.scope.add(() => this.details.destroy());
    list.itemRender = BagGridItem;
    // Empty places cannot be selected.
    list.selectEnable = false;
    list.mouseHandler = Handler.create(this, this.choose);
    // Runs for taps and for selections made in code alike, which is why `updateList` and
    // `pointAtUse` can simply set the index.
    list.selectHandler = Handler.create(this, this.showDetails);
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    scope.tap(view.btn_use, this.use);
    scope.tap(view.btn_compose, this.compose);
    scope.tap(view.btn_preview, this.preview);
    const { itemMgr, starMgr, tutorMgr } = app;
    for (const manager of [itemMgr, starMgr, tutorMgr])
      if (manager) scope.listen(manager, EngineEvent.CHANGE, this.updateList);

    this.addWeakGuide(QuestType.USING);
    const first = app.guideMgr.pack_type === 1 ? BagTab.THINGS : BagTab.ALL;
    // Set before the handler is attached, so that the first tab is shown once, by the direct call
    // below.
    view.btn_tab.selectedIndex = first;
    view.btn_tab.selectHandler = Handler.create(this, this.showTab);
    this.showTab(first);
    timer.once(500, this, this.checkGuide);
  }

  protected override onClose(): void {
    // The guide's wish holds for one visit; the next opening starts with the tab for everything
    // again.
    app.guideMgr.pack_type = 0;
  }

  private showTab(tab: number): void {
    const { btn_tab, list_item: list } = this.view;
    const button = btn_tab.getChildByName(`item${tab}`);
    if (button) ButtonTween.BtnTween(button);
    // The grid takes no taps for 600 ms, while its cells are popping up.
    list.mouseEnabled = false;
    timer.once(600, this, this.freeList);
    list.array = [];
    list.scrollTo(0);
    this.updateList();
    (list.cells as readonly BagGridItem[]).forEach((cell, i) => {
      // Each cell waits 15 ms longer than the one before: the first appears after 100 ms, the
      // third after 130.
      cell.appear(100 + 15 * i);
    });
  }

  private freeList(): void {
    this.view.list_item.mouseEnabled = true;
  }

  private updateList(): void {
    const { btn_tab, list_item: list } = this.view;
    this.entries = bagEntries(btn_tab.selectedIndex);
    const { length } = this.entries;
    // Rounds up to whole rows: 12 entries still give 35 places, 36 entries give 40.
    const places = Math.max(LEAST_PLACES, Math.ceil(length / COLUMNS) * COLUMNS);
    list.array = Array.from({ length: places }, (_, i) => this.entries[i] ?? null);
    const { selectedIndex: selected } = list;
    // A selection that still points at an entry stays. If there was none, or the list has become
    // too short, the first entry is taken: with 7 entries left, index 7 falls back to 0. An empty
    // bag selects nothing.
    const index = length === 0 ? -1 : selected < 0 || selected >= length ? 0 : selected;
    // The index may be the same while the entry behind it has changed, so the panel is drawn
    // directly; a new index reaches it through the select handler.
    if (index === selected) this.showDetails(index);
    else list.selectedIndex = index;
  }

  private choose({ type }: PointerInput, index: number): void {
    if (type === EngineEvent.CLICK && index < this.entries.length) this.view.list_item.selectedIndex = index;
  }

  private get selected(): BagItem | undefined {
    return this.entries[this.selectPosIndex];
  }

  private showDetails(index: number): void {
    // An index of -1 finds no entry, and the panel hides itself.
    const item = this.entries[index];
    this.details.show(item);
  }

  private use(): void {
    this.clearGuideEffect();
    if (this.selected) openUsePage(this.selected);
  }

  private compose(): void {
    // The bag closes only if the player was led to another page; after a request to the server it
    // stays open.
    if (this.details.composition?.run()) this.close();
  }

  private preview(): void {
    const row = this.selected?.getT();
    if (!row) return;
    const { topUnder } = app.uiRoot;
    if (isBox(row)) topUnder.open(PageId.GIFT_BOX_DETAIL_PAGE, (page) => page.setData(row.id));
    else topUnder.open(PageId.ITEM_GET_TUJING, (page) => page.setData(row.id, undefined, undefined, 0));
  }

  /** Points at the parts that the guide speaks of. */
  private checkGuide(): void {
    const { guideMgr } = app;
    // This runs half a second after opening. If the page was closed in between, `onClose` has
    // already reset the value and nothing is pointed at.
    if (guideMgr.pack_type !== 1) return;
    if (!isGuided()) this.pointAtUse();
    if (!isGuided(GuideId.QUEST_BEIBAO_HC)) return;
    const place = this.entries.findIndex(({ oid, count }) => oid === GUIDE_PARTS && count >= GUIDE_NEED);
    const cell = place < LEAST_PLACES ? this.view.list_item.getCell(place) : null;
    if (cell) app.uiRoot.top.open(PageId.LOCK_MASK, (mask) => mask.setData(cell));
  }
  /** The main quest has led here: what can be used is selected already. Things of the guild do not count for it. */
  private pointAtUse(): void {
    const place = this.entries.findIndex((item) => {
      const row = item.getT();
      // A row with an `open_window` is passed over even if it can be used.
      return row?.use === 1 && !row.open_window;
    });
    if (place < 0) return;
    // Selecting comes first, as it draws the panel and makes the use button visible before the
    // effect is put on it.
    this.view.list_item.selectedIndex = place;
    this.addGuideEffect('btn_use');
  }
}
