/*
 * Shows one car of the garage under two tabs and keeps the tabs' red marks current. The page
 * stores only the car's slot; the `car` getter looks the car up again for each update, so a car
 * that has gone closes the page. Changes of cars, items or the player's `GaiZhuangBi` all lead to
 * `update`. Both panels receive the page itself.
 */
import { app } from '../../../core/app';
import { EngineEvent } from '../../../engine';
import { TabbedPageBase } from '../../../ui/page/TabbedPageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import type { Car } from '../Car';
import { CarRefitPanel } from './CarRefitPanel';
import { CarStrengthenPanel } from './CarStrengthenPanel';

/** A car of the company, and what it can become. */
export class CarUpPage extends TabbedPageBase {
  /**
   * The tab numbers also serve as indexes into `btn_tab.items`, so they must follow the order of
   * the buttons.
   */
  static readonly TAB_QH = 0;
  static readonly TAB_GZ = 1;
  static readonly MAX_TAB = 2;

  override readonly viewName = 'QiangCheWei_ZJQHUI';
  protected override _asset = [
    `${AssetPath.atlas_ui}qiangchewei_ty.atlas`,
    `${AssetPath.ui}qiangchewei/bg_garage.jpg`,
  ];
  private carIndex = 0;
  private starId = 0;

  /** The place of the car, and the artist from whom the player has come. */
  setData(slot: number, artist = 0): void {
    this.carIndex = slot;
    this.starId = artist;
  }
  getCarIndex(): number {
    return this.carIndex;
  }
  /**
   * Redraws at once, whereas `setData` only stores the slot and leaves the first drawing to
   * `onOpen`.
   */
  setCarIndex(slot: number): void {
    this.carIndex = slot;
    this.update();
  }
  getStarId(): number {
    return this.starId;
  }
  get car(): Car | null {
    return app.carMgr.getCarByIndex(this.carIndex);
  }

  protected override initTab(): void {
    const { view } = this;
    this.addTabPage(CarUpPage.TAB_QH, new CarStrengthenPanel(view, view.box_tab, view.box_qh, this));
    this.addTabPage(CarUpPage.TAB_GZ, new CarRefitPanel(view, view.box_tab, view.box_gz, this));
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    // Leaves before any tab or listener is set up.
    if (!this.car) {
      this.close();
      return;
    }
    this.useTabs(view.btn_tab);
    scope.listen(app.carMgr, EngineEvent.CHANGE, this.update);
    scope.listen(app.itemMgr, EngineEvent.CHANGE, this.update);
    scope.watch(app.player, 'GaiZhuangBi', this.update);
    this.update();
  }

  private update(): void {
    const { car, view, carIndex } = this;
    if (!car) {
      this.close();
      return;
    }
    // A car without a template or with an empty `refit` list has no second tab.
    view.btn_tab.items[CarUpPage.TAB_GZ].visible = !!car.temp?.refit.length;
    view.image_red0.visible = app.carMgr.checkLvByIndex(carIndex);
    view.image_red1.visible = app.carMgr.checkRefitByIndex(carIndex);
  }
}
