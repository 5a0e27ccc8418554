/*
 * Lets the player choose a car for one artist: a first one, another one, or none. initList filters
 * and sorts the manager's cars and hands the first to select, which rebuilds the rows and words
 * the button. A tapped row calls select again, and confirm sends the car selected last. setData
 * has to come before onOpen, as the button's words depend on the artist.
 */
import { app } from '../../../core/app';
import { highestFirst } from '../../../core/highestFirst';
import { PageBase } from '../../../ui/page/PageBase';
import { slideInCells } from '../../../ui/page/services/slideInCells';
import { AssetPath } from '../../../ui/registry/AssetPath';
import type { Car } from '../Car';
import { CarListRow } from './CarListRow';

/** Gives an artist a car, another one, or takes it away. */
export class CarListPage extends PageBase {
  override readonly viewName = 'QiangCheWei_ZJLBUI';
  protected override _asset = [`${AssetPath.atlas_ui}qiangchewei_ty.atlas`];
  private artist = 0;
  private hidesTaken = true;
  private cars: readonly Car[] = [];
  private selected: Car | undefined;

  setData(artist: number): void {
    this.artist = artist;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    // The tick takes no taps itself: box_check gets them, and initList sets the tick from
    // hidesTaken.
    view.checkBox.mouseEnabled = false;
    view.label_check.text = '隐藏已配备的座驾';
    view.list.itemRender = CarListRow;
    scope.tap(view.box_check, this.turnFilter);
    scope.tap(view.btn_sure, this.confirm);
    this.initList();
    scope.add(slideInCells(view.list));
  }

  private turnFilter(): void {
    this.hidesTaken = !this.hidesTaken;
    this.initList();
  }

  private initList(): void {
    const { list, checkBox, view_empty } = this.view;
    checkBox.selected = this.hidesTaken;
    // The filter makes a new array, so the sort leaves the manager's own order alone. Force 12
    // with quality 5 weighs 125, force 13 with quality 2 weighs 132.
    this.cars = app.carMgr.cars
      .filter(({ owner_id }) => !this.hidesTaken || !owner_id)
      .sort(highestFirst(({ force, temp }) => 10 * force + (temp?.quality ?? 0)));
    view_empty.visible = this.cars.length === 0;
    list.scrollTo(0);
    this.select(this.cars[0]);
  }

  private readonly select = (car: Car | undefined): void => {
    this.selected = car;
    const { list, btn_sure } = this.view;
    list.array = this.cars.map((one) => ({ car: one, isSelected: one === car, choose: this.select }));
    const star = app.starMgr.getStarById(this.artist);
    btn_sure.label = !star?.carId ? '装 备' : this.isOwn(car) ? '卸 下' : '更 换';
  };

  private isOwn(car: Car | undefined): boolean {
    const star = app.starMgr.getStarById(this.artist);
    return !!car && star?.carIndex === car.index && star.carId === car.id;
  }

  private confirm(): void {
    const { selected } = this;
    if (!selected) {
      app.showTip('先选择一辆座驾吧~');
      return;
    }
    // Artist 0 takes the car from its driver.
    app.network.call_mount_user(selected.index, this.isOwn(selected) ? 0 : this.artist);
    this.close();
  }
}
