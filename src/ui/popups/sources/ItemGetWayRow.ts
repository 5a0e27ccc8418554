/*
 * Shows one way to an item and acts on its button. The list sets `dataSource`, which looks up the
 * way's row and draws it; a way without a row is drawn as the shop. `go` leaves it to the page
 * whether the way can be followed, while `buy` opens the item's offer or the recharge.
 */
import { app } from '../../../core/app';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { gotoOrderPageByPath } from '../../display/ways';
import { ItemViewBase } from '../../page/ItemViewBase';
import { PageId } from '../../registry/PageId';
import { openRecharge } from '../../root/openPage';
import { offerOf, Way } from './itemWays';
import type { SourcePageBase } from './SourcePageBase';

/** A way to get the item of a page. */
export interface WayEntry {
  way: number;
  page: SourcePageBase;
}

const SHOPPING = 1;

/** Leads to where an item comes from, or sells it. */
export class ItemGetWayRow extends ItemViewBase {
  override readonly viewName = 'component.HQTJ_TUI';
  protected entry!: WayEntry;

  protected override onCreate(): void {
    this.scope.tap(this.view.btn_go, this.go);
    this.scope.tap(this.view.btn_buy, this.buy);
  }

  override set dataSource(entry: WayEntry) {
    this.entry = entry;
    this.updateUI(TemplateStore.getTujingTempById(entry.way));
  }

  /** What has no row is bought. */
  protected updateUI(row: Row<'tb_tujing'> | null): void {
    const { view } = this;
    // The banner takes the place of the whole ordinary row, buttons included.
    const isBanner = row?.id === Way.FIRST_CHARGE_BANNER;
    view.box_act.visible = isBanner;
    view.box_root.visible = !isBanner;
    view.btn_go.visible = !!row && !isBanner;
    view.btn_buy.visible = !row;
    view.txt_name.text = row?.name ?? '商城';
    view.lab_content.text = row?.word ?? '可以在商城购买哦！';
    const isShop = !row || row.type === SHOPPING;
    view.image_title.skin = isShop ? 'ui/huoqulujing/tu_jq2_2.png' : 'ui/huoqulujing/tu_jq2_1.png';
  }

  /**
   * Runs only if `follow` finds the system open and the target page not there yet; subclasses can
   * lead elsewhere.
   */
  protected onGo(): void {
    gotoOrderPageByPath(this.entry.way);
  }

  private go(): void {
    const { way, page } = this.entry;
    page.follow(way, () => this.onGo());
  }

  private buy(): void {
    const { way, page } = this.entry;
    const { general } = app.uiRoot;
    // A subclass may show `btn_buy` for ways that have a row; those lead to the recharge. `onGo`
    // comes first because it may close the whole general layer.
    if (way !== Way.SHOP) {
      page.onGo();
      openRecharge();
      return;
    }
    const item = page.getItemId();
    // The need is 0 or less when none was given or the player has enough; the shop then starts
    // from 1.
    const lacking = Math.max(page.getNeed(), 1);
    const offer = offerOf(item);
    page.closeWayPage();
    if (!offer) return;
    general.open(PageId.ITEM_TIPS_SY, (shop) => shop.setMusicData(item, offer.id, offer.cost[1], lacking));
  }
}
