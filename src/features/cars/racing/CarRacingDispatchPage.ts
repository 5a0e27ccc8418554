/*
 * Lets the player choose a car and asks the server to start a race with it. The car list reports
 * the choice by an event, `onSetCar` stores the slot, and `updateInfo` redraws the page. `start`
 * only sends the request; the page moves on when `MountFightTargetInfo` changes and `onRival`
 * finds a race with entrants.
 */
import { app } from '../../../core/app';
import { ArtistFigure } from '../../../ui/effects/ArtistFigure';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { openPage } from '../../../ui/root/openPage';
import { CarMgr } from '../CarMgr';
import { CarMycarListPage } from '../showroom/CarMycarListPage';
import { racesToday } from './grades';
import { entrants, showDriver } from './league';

/**
 * Also goes to `getCarByIndex` while nothing is chosen; the page then shows the empty picture and
 * the prompt.
 */
const NONE = -1;

/** Chooses the car for a race. */
export class CarRacingDispatchPage extends PageBase {
  override readonly viewName = 'QiangCheWei_SCPQUI';
  private chosen = NONE;
  /**
   * One figure serves every car chosen, and goes with the page.
   */
  private readonly driver = new ArtistFigure();
  /** A second tap would use up another race. */
  private readonly starting = this.scope.asking();

  protected override onOpen(): void {
    const { view, scope, driver } = this;
    scope.tap(view.image_car, this.chooseCar);
    scope.tap(view.btn_start, this.start);
    scope.listen(app.carMgr, CarMgr.EVENT_SELECT_CAR, this.onSetCar);
    scope.watch(app.carMgr, 'MountFightTargetInfo', this.onRival);
    scope.add(() => driver.destroy());
    this.updateInfo();
  }

  private updateInfo(): void {
    const { view, driver } = this;
    const car = app.carMgr.getCarByIndex(this.chosen);
    const races = racesToday();
    // Without figures for today the label keeps the text it has.
    if (races) view.label_times.text = `今日可参与次数${races.left}/${races.most}`;
    view.image_add.visible = !car;
    view.image_car.skin = car ? app.carMgr.getCarSkin(car.id) : `${AssetPath.ui}chezi/tu_cz0.png`;
    view.label_name.text = car ? (car.temp?.name ?? '') : '请选择参赛车辆';
    // Driver 0 stands for a car without one, or for no car.
    showDriver(view.image_ava, driver, car?.owner_id ?? 0);
  }

  private chooseCar(): void {
    app.open(PageId.CAR_MYCAR_LIST_PAGE, CarMycarListPage.RACING);
  }

  private onSetCar(index: number, mode: number): void {
    // The showroom uses the same list and event, so the mode keeps its choices out. Choosing the
    // same slot again needs no redraw.
    if (mode === CarMycarListPage.SHOWROOM || index === this.chosen) return;
    this.chosen = index;
    this.updateInfo();
  }

  private start(): void {
    const { chosen, starting } = this;
    if (chosen === NONE) {
      app.showTip('请选择参赛车辆');
      this.chooseCar();
    } else starting.ask(true, () => app.network.call_mount_fight_start(chosen));
  }

  /** The server has found rivals. */
  private onRival(): void {
    // The watched value may change without a race being ready; then the page stays open.
    if (!app.carMgr.GetMountFightState() || entrants().length === 0) return;
    openPage(PageId.CAR_RACING_RIVAL);
    this.close();
  }
}
