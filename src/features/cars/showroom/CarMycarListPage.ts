/*
 * Lists the player's cars and passes the chosen one to carMgr, for a place in the showroom or for
 * a race. setData fixes the purpose before opening; it decides which cars are listed, how they are
 * ordered and what confirm checks. Opening and turning the filter both go through initList, which
 * rebuilds the list and selects its first car. Each selection then writes all rows anew.
 */
import { app } from '../../../core/app';
import { highestFirst } from '../../../core/highestFirst';
import { PageBase } from '../../../ui/page/PageBase';
import { slideInCells } from '../../../ui/page/services/slideInCells';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import type { Car } from '../Car';
import { byStrength } from '../garage/rules';
import { MyCarRow } from './MyCarRow';

/** The dealer's tab of the garage. */
const SHOP = 2;

/**
 * A car without a template counts as having no races, since nothing is less than 0.
 */
const hasRaces = ({ fightCount, temp }: Car): boolean => fightCount < (temp?.times ?? 0);

/** The player's cars, to send one into the showroom or into a race. */
export class CarMycarListPage extends PageBase {
  static readonly SHOWROOM = 0;
  static readonly RACING = 1;

  override readonly viewName = 'QiangCheWei_WDZJUI';
  protected override _asset = [`${AssetPath.atlas_ui}qiangchewei_ty.atlas`];
  private mode = CarMycarListPage.SHOWROOM;
  private place = 0;
  private hidesShown = true;
  private cars: readonly Car[] = [];
  private selected: Car | undefined;
  private endSlide: (() => void) | undefined;

  /** What the car is for, and its place in the showroom. */
  setData(mode: number, place = 0): void {
    this.mode = mode;
    this.place = place;
  }
  private get isForShow(): boolean {
    return this.mode === CarMycarListPage.SHOWROOM;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    this.hidesShown = true;
    // The box takes no taps itself: box_check does, and initList copies hidesShown into the tick,
    // so the two cannot drift apart.
    view.checkBox.mouseEnabled = false;
    view.box_check.visible = this.isForShow;
    view.list.itemRender = MyCarRow;
    scope.tap(view.box_check, this.turnFilter);
    scope.tap(view.btn_sure, this.confirm);
    scope.tap(view.label_chat, this.openShop);
    this.initList();
    // The field is read when the page closes, so this ends the latest slide and not just the
    // first.
    scope.add(() => this.endSlide?.());
  }

  private turnFilter(): void {
    this.hidesShown = !this.hidesShown;
    this.initList();
  }

  private initList(): void {
    const { view, isForShow, hidesShown } = this;
    const cars = byStrength(app.carMgr.cars);
    // In the showroom the filter hides every car whose pos is not 0, even the one at this very
    // place, so it must be turned off to take that car back. For races, cars with races left come
    // first; the sort is stable, so within both groups the order of strength stays.
    this.cars = isForShow
      ? cars.filter(({ pos }) => !hidesShown || pos === 0)
      : cars.filter(({ temp }) => temp?.times).sort(highestFirst((car) => Number(hasRaces(car))));
    view.checkBox.selected = hidesShown;
    view.view_empty.visible = this.cars.length === 0;
    view.label_tips2.visible = false;
    view.list.scrollTo(0);
    // An empty list selects undefined, which confirm answers with a tip. The rows must be filled
    // here before they slide in.
    this.select(this.cars[0]);
    this.endSlide?.();
    this.endSlide = slideInCells(view.list, 150, 80);
  }

  /**
   * An arrow function, because the rows receive it as choose and call it without the page.
   */
  private readonly select = (car: Car | undefined): void => {
    const { view, mode, place, isForShow } = this;
    this.selected = car;
    view.btn_sure.label = isForShow && car?.pos === place ? '撤 回' : '确 定';
    view.list.array = this.cars.map((one) => ({
      car: one,
      isForShow,
      mode,
      place,
      isSelected: one === car,
      choose: this.select,
    }));
  };

  /**
   * A car at another place is refused: with place 1, pos 3 gets a tip. With pos 1 it goes through,
   * and taking it back uses the same call as putting it there.
   */
  private confirm(): void {
    const { selected, isForShow } = this;
    if (!selected) app.showTip('先选择一辆座驾吧~');
    else if (!isForShow && !hasRaces(selected)) app.showTip('该车今日次数已用完~');
    else if (isForShow && selected.pos && selected.pos !== this.place) app.showTip('该车已出展在其他展位上~');
    else {
      app.carMgr.selectCar(selected.index, this.mode);
      this.close();
    }
  }

  private openShop(): void {
    const { general } = app.uiRoot;
    // An open garage is only switched to the tab; otherwise it is opened with it.
    const garage = general.getPage(PageId.CAR_MAIN_PAGE);
    if (garage) garage.setData2(SHOP);
    else app.open(PageId.CAR_MAIN_PAGE, SHOP);
    this.close();
  }
}
