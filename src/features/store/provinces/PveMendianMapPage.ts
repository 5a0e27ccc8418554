/*
 * Switches between two tabs: a folding list of stores with their shelves, and the map of the
 * region. The caller may pick the tab with setData before opening; from then on every change runs
 * through select, which fills the tab it shows. The sales list is kept in this.sales, and fold
 * flips a flag there and lays the whole list out again.
 */
import { app } from '../../../core/app';
import { Handler } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { ButtonTween } from '../../../ui/page/tools/ButtonTween';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { SystemId } from '../../../ui/registry/SystemId';
import { isOpen } from '../../../ui/root/gates';
import { PveMgr } from '../PveMgr';
import { FoldingList } from './FoldingList';
import { PveMapSlotRow } from './PveMapSlotRow';
import { PveMapStoreHeader, type SalesEntry } from './PveMapStoreHeader';
import { type PveMapInfo, RegionMap } from './RegionMap';

/** What the stores add to other ways to earn. */
const BONUS_OF_STORES = 0;

/** What every store sells, and how far the company has come in its region. */
export class PveMendianMapPage extends PageBase {
  static readonly TYPE_SALE = 0;
  static readonly TYPE_MAP = 1;
  static readonly MAX_TYPE = 2;

  override readonly viewName = 'MenDianJingYing_JDYLUI';
  protected override _asset = ['mendianjingying', 'mendianjingying_dt'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  protected override _isTweenOpen = false;

  private tab = PveMendianMapPage.TYPE_SALE;
  private info: PveMapInfo = { p_id: 0, is_complete: false, pve_id: 0 };
  private sales: SalesEntry[] = [];
  private list!: FoldingList<PveMapStoreHeader, PveMapSlotRow>;

  /**
   * Without an info the earlier one stays, at first the one with zeros.
   */
  setData(tab = PveMendianMapPage.TYPE_SALE, info: PveMapInfo = this.info): void {
    this.tab = tab;
    this.info = info;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    this.list = new FoldingList(
      view.panel_list,
      () => new PveMapStoreHeader(),
      () => new PveMapSlotRow(),
    );
    scope.add(() => this.list.end());
    scope.tap(view.btn_tip, this.showBonus);
    scope.listen(app.pveMgr.handel, PveMgr.MENDIAN_HEAD_CLICK, this.fold);
    view.txt_title.text = TemplateStore.getMdjy_provinceTempById(app.pveMgr.proviceId)?.name ?? '';
    // Must be set before selectedIndex is touched below, or the first change of tab would go
    // unnoticed.
    view.btn_tab.selectHandler = Handler.create(this, this.select);
    // Setting the index that is already selected changes nothing and would not call the handler,
    // so select is called by hand in that case.
    if (view.btn_tab.selectedIndex === this.tab) this.select(this.tab);
    else view.btn_tab.selectedIndex = this.tab;
  }

  private select(tab: number): void {
    const { view, info, scope } = this;
    const isMap = tab === PveMendianMapPage.TYPE_MAP;
    // With everything won there is no map to show. Going back to the sales tab changes the index
    // and so runs select once more, which fills the list; the return keeps this call from drawing
    // the map.
    if (isMap && app.pveMgr.isComplete) {
      app.showTip('已经通关，敬请期待~');
      view.btn_tab.selectedIndex = PveMendianMapPage.TYPE_SALE;
      return;
    }
    const item = view.btn_tab.getChildByName(`item${tab}`);
    if (item) ButtonTween.BtnTween(item);
    view.box_sale.visible = !isMap;
    view.box_map.visible = isMap;
    if (isMap) {
      view.btn_tip.visible = isOpen(SystemId.SYS_XUNHUI);
      new RegionMap(view, info, scope).draw();
    } else this.showSales();
  }

  private showBonus(): void {
    app.uiRoot.general.open(PageId.PROFIT_TIPS_PAGE, (page) => page.setData(BONUS_OF_STORES));
  }

  private showSales(): void {
    const stores = app.pveMgr.mendianIdList;
    // Stores are matched to the table by position: with 3 stores and 5 rows, entries 0 to 2 have
    // an info and the last two get null. Only entry 2, the newest store, starts unfolded. Each
    // visit to the tab builds this anew, so earlier folds are forgotten.
    this.sales = TemplateStore.data.tb_mdjy_shop.map((temp, index) => ({
      info: stores[index] ?? null,
      index,
      temp,
      is_show: index === stores.length - 1,
    }));
    this.layStores();
  }

  /**
   * The number is the entry's place in sales, the same index that its head was given. A store the
   * company does not have cannot be unfolded.
   */
  private fold(store: number): void {
    const entry = this.sales[store];
    if (!entry?.info) return;
    entry.is_show = !entry.is_show;
    this.layStores();
  }

  private layStores(): void {
    this.list.lay((head, row) => {
      for (const entry of this.sales) {
        head().setData(entry.index, entry);
        // The rows come right after their own head, because the order of these calls is the order
        // in the list.
        if (entry.is_show) for (const slot of entry.info?.info ?? []) row().setData(slot);
      }
    });
  }
}
