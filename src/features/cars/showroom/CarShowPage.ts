/*
 * Draws one hall at a time and lets the player turn to its neighbours, rent a locked one or change
 * the cars on its four places. drawHall repaints the view from the hall object, whose getters read
 * the current data. Renting and placing a car just send a network call; the repaint follows when
 * CarMgr reports changed halls. While a turn is under way `isChanging` holds back taps and
 * repaints, so that the new hall first appears behind the white cover.
 */
import { app } from '../../../core/app';
import { ClientData } from '../../../core/platform/ClientData';
import { TextHelper } from '../../../core/text/TextHelper';
import { EngineEvent, timer, tween } from '../../../engine';
import { itemIds } from '../../../objects/player/itemIds';
import { PageBase } from '../../../ui/page/PageBase';
import { itemPicture } from '../../../ui/popups/purchase/itemPicture';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { QuestType } from '../../../ui/registry/QuestType';
import { SystemId } from '../../../ui/registry/SystemId';
import { UIColor } from '../../../ui/registry/UIColor';
import { CarMgr } from '../CarMgr';
import { CarMycarListPage } from './CarMycarListPage';
import { requirementOf } from './requirementOf';
import type { ShowroomHall } from './ShowroomHall';
import { ShowroomVisitors } from './ShowroomVisitors';

const PLACES = [0, 1, 2, 3] as const;
/**
 * Stands for no total shown yet. It can't be 0, since 0 is what halls without cars may earn, and a
 * rise from 0 has to be reported.
 */
const UNKNOWN = -1;
/** The hall changes behind a white screen. */
const [COVERED, CHANGED] = [200, 600];
const CHANGE_SHOWN = 3000;
const folder = `${AssetPath.ui}qiangchewei_qczl/`;

/** The halls of the showroom, one at a time: what they show, and who comes to see it. */
export class CarShowPage extends PageBase {
  override readonly viewName = 'QiangCheWei_QCZLUI';
  protected override _asset = ['qiangchewei', 'qiangchewei_qczl'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  protected override _isTweenOpen = false;
  private hall: ShowroomHall | undefined;
  /** What all halls earned when that was shown last. */
  private income = UNKNOWN;
  /**
   * The place tapped last, 0 to 3. The event that brings the chosen car back carries no place, so
   * showCar takes it from here.
   */
  private place = 0;
  /**
   * True from a turn until arrive, which is 600 ms.
   */
  private isChanging = false;
  private visitors: ShowroomVisitors | undefined;
  /**
   * The request to rent that still waits for its answer. It is settled in onHallChanged once the
   * hall in question is no longer locked.
   */
  private readonly renting = this.scope.asking<ShowroomHall>();

  protected override onOpen(): void {
    const { view, scope } = this;
    const { carMgr, itemMgr, clientDataRemoteMgr, uiRoot, sync } = app;
    this.addWeakGuide(QuestType.EXHIBITING, true);
    this.initMoneyView();
    scope.tap(view.box_coin, () =>
      uiRoot.topUnder.open(PageId.ITEM_GET_TUJING, (page) => page.setData(itemIds.ITEM_GAIZHUANGBI)),
    );
    for (const place of PLACES) scope.tap(view[`view_${place}`], this.chooseCar, [place]);
    scope.tap(view.btn_info, this.showInfo);
    scope.tap(view.btn_buy, this.rent);
    scope.tap(view.btn_pre, this.turn, [-1]);
    scope.tap(view.btn_nex, this.turn, [1]);
    scope.tap(view.btn_car, this.openGarage);
    scope.tap(view.btn_fight, this.openRaces);

    scope.watch(app.player, 'GaiZhuangBi', this.updateCoins);
    scope.listen(carMgr, EngineEvent.CHANGE, this.updateRed);
    scope.listen(itemMgr, EngineEvent.CHANGE, this.updateRed);
    scope.listen(clientDataRemoteMgr, ClientData.EVENT_UPDATE_FLAG, this.updateRed);
    scope.listen(carMgr, CarMgr.EVENT_UPDATE_ROOM_INFO, this.onHallChanged);
    scope.listen(carMgr, CarMgr.EVENT_SELECT_CAR, this.showCar);
    // Runs when the scope of the page ends and stores when the player left, in whole units of
    // server time.
    scope.add(() =>
      clientDataRemoteMgr.setIntFieldData(
        ClientData.CLIENTDATA_LEAVE_CARSHOW_TIME,
        Math.floor(sync.serverTimeBys),
      ),
    );

    const visitors = new ShowroomVisitors(view.box_visitor, view.box_flash, () => {
      // An animation that is still running is left to finish, so two visitors who pay shortly
      // after one another don't start it over.
      if (!view.view_money.ani1.isPlaying) view.view_money.ani1.play(0, false);
    });
    this.visitors = visitors;
    timer.frameLoop(1, this, () => visitors.update());
    scope.add(() => visitors.clear());

    // The visitors must exist before drawHall runs, because it hands them the places that have a
    // car. The income is forgotten here, so a total from an earlier opening is not compared with
    // the present one.
    this.hall = carMgr.getMaxRoom();
    this.income = UNKNOWN;
    this.isChanging = false;
    this.updateCoins();
    this.updateRed();
    this.drawHall();
    carMgr.checkCarShowSy();
  }

  private updateCoins(): void {
    this.view.label_coin.text = TextHelper.sampleNum(app.itemMgr.getMaterialCount(itemIds.ITEM_GAIZHUANGBI));
  }
  private updateRed(): void {
    const { carMgr } = app;
    this.view.image_red0.visible = carMgr.checkCKRed();
    this.view.image_red1.visible =
      carMgr.checkRacingRed() || carMgr.checkRacingGiftRed() || carMgr.checkRacingUpgradeRed();
  }

  private onHallChanged(): void {
    this.renting.answered(({ lock }) => !lock);
    // During a turn `hall` is already the next one, and drawing it now would show it before the
    // screen is white. Nothing is lost, as arrive draws the current state.
    if (!this.isChanging) this.drawHall();
  }

  private drawHall(): void {
    const { view, hall, visitors } = this;
    if (!hall) return;
    const { temp, lock, id, carIndex } = hall;
    view.label_hall.text = temp.name;
    view.label_desc.text = `座驾展览收益增加至${temp.multiple}%`;
    view.btn_pre.disabled = id <= 1;
    // A locked hall ends the row, so the player can look one hall past those he has rented but no
    // further.
    view.btn_nex.disabled = lock || hall === app.carMgr.rooms.at(-1);
    view.btn_info.visible = view.box_xy.visible = view.box_stage.visible = !lock;
    view.box_limit.visible = lock;
    view.image_bg.skin = `${folder}${lock ? temp.background_lock : temp.background}.jpg`;
    view.image_banner.skin = `${folder}${temp.banner}.jpg`;
    for (const place of PLACES) {
      const { image_rail, image_car, box_add } = view[`view_${place}`];
      const car = app.carMgr.getCarByIndex(carIndex[place]);
      image_rail.skin = `${folder}${temp[`icon_rail${place}`]}.png`;
      image_car.visible = !!car;
      if (car) image_car.skin = app.carMgr.getCarSkin(car.id);
      // The plus depends on the number and not on the car: a number above 0 without a car in the
      // garage shows neither car nor plus.
      box_add.visible = carIndex[place] === 0;
    }
    // Visitors work with places from 0 to 3, not with garage numbers: a carIndex of [5, 0, 2, 0]
    // gives [0, 2].
    if (visitors) visitors.shown = PLACES.filter((place) => carIndex[place] > 0);
    if (lock) this.showRent(hall);
    else this.showIncome();
  }

  private showRent({ temp }: ShowroomHall): void {
    const { view } = this;
    const [item, count] = temp.open_cost;
    // Nobody walks through a locked hall. Its carIndex holds zeros, so `shown` is empty as well
    // and no new visitor comes in.
    this.visitors?.clear();
    view.label_limit.text = requirementOf(temp) ?? '需向主办方提交一笔租借费用才可使用该展厅进行展览';
    view.image_cost.skin = itemPicture(item);
    view.label_cost.text = TextHelper.sampleNum(count);
  }

  private showIncome(): void {
    const { view, income } = this;
    const now = app.carMgr.getAllRoomXiaoYi();
    // The total covers all halls. If it goes from 100 to 148, the label reads +48 in green; back
    // at 100 it reads -48 in red.
    const change = now - income;
    this.income = now;
    view.label_xy.text = `${TextHelper.sampleNum(now)}/时`;
    // The new total is stored before this return, so the first call after a reset sets the base
    // for the next comparison.
    if (income === UNKNOWN || change === 0) return;
    const isMore = change > 0;
    view.view_up.visible = isMore;
    view.view_down.visible = !isMore;
    view.label_add.text = `${isMore ? '+' : '-'}${Math.abs(change)}/时`;
    view.label_add.color = isMore ? UIColor.COLOR_GREEN : UIColor.COLOR_RED;
    view.box_diff.visible = true;
    timer.once(CHANGE_SHOWN, this, this.hideChange);
  }
  private hideChange(): void {
    this.view.box_diff.visible = false;
  }

  // From hall to hall.

  private turn(step: number): void {
    const { view, hall } = this;
    const next = hall && app.carMgr.getRoomById(hall.id + step);
    // At either end getRoomById has to give nothing for the turn to stop here; a second tap during
    // a turn is dropped too.
    if (!next || this.isChanging) return;
    this.hall = next;
    // Without this, a total that changed during the turn would pop up as a difference on arrival.
    this.income = UNKNOWN;
    this.isChanging = true;
    // Both stay disabled until drawHall works out their state for the new hall.
    view.btn_pre.disabled = view.btn_nex.disabled = true;
    this.hideChange();
    this.visitors?.clear();
    // An empty list keeps new visitors out while the screen changes; drawHall fills it again.
    if (this.visitors) this.visitors.shown = [];
    this.cover();
    // At 600 ms the cover has been fully white since 200 ms and starts to fade just now, so the
    // repaint is not seen.
    this.scope.play([[CHANGED, this.arrive]]);
  }
  private arrive(): void {
    this.isChanging = false;
    this.drawHall();
  }

  /** A white screen comes and goes. */
  private cover(): void {
    // The cover fades in until 200 ms, stays white until 600 ms, fades out until 800 ms and is
    // then hidden.
    const { image_cover } = this.view;
    image_cover.visible = true;
    image_cover.alpha = 0;
    tween.to(image_cover, { alpha: 1 }, COVERED, 'sineOut');
    this.scope.play([
      [CHANGED, () => tween.to(image_cover, { alpha: 0 }, COVERED, 'sineIn')],
      [
        CHANGED + COVERED,
        () => {
          image_cover.visible = false;
        },
      ],
    ]);
  }

  private rent(): void {
    const { hall } = this;
    // The checks go from the hall to the player's standing and then to the cost, so a player who
    // lacks both is told about the standing first.
    if (!hall?.lock || this.isChanging) return;
    const missing = requirementOf(hall.temp);
    if (missing) app.showTip(missing);
    else if (app.itemMgr.checkItemCount(hall.temp.open_cost))
      this.renting.ask(hall, () => {
        this.cover();
        app.network.call_mount_buy_showroom();
      });
  }

  // Cars on show.

  private chooseCar(place: number): void {
    const { hall } = this;
    if (!hall || hall.lock || this.isChanging) return;
    this.place = place;
    const { SHOWROOM } = CarMycarListPage;
    // The list works with places counted through all halls: place 1 of hall 2 is 4 * (2 - 1) + 2 =
    // 6.
    app.open(PageId.CAR_MYCAR_LIST_PAGE, SHOWROOM, hall.pos[place]);
  }
  private showCar(index: number, mode: number): void {
    const car = app.carMgr.getCarByIndex(index);
    const target = this.hall?.pos[this.place];
    // The mode tells a choice for the showroom from choices made in the same list for something
    // else.
    if (mode !== CarMycarListPage.SHOWROOM || !car || !target) return;
    // Choosing the car that already stands on the place takes it back; another car is put there by
    // its garage number.
    if (car.pos === target) app.network.call_mount_getback(target);
    else app.network.call_mount_show(index, target);
  }

  // Where the player goes from here.

  private showInfo(): void {
    const { hall } = this;
    // During a turn `hall` is already the next one while the old one may still be seen, so the
    // page would open for the wrong hall.
    if (hall && !this.isChanging) app.open(PageId.CAR_ROOM_INFO_PAGE, hall.id);
  }
  private openGarage(): void {
    if (app.guideMgr.getSysopen(SystemId.SYS_CAR_SHOP))
      app.uiRoot.general.open(PageId.CAR_MAIN_PAGE, null, null, this.view);
  }
  private openRaces(): void {
    if (app.guideMgr.getSysopen(SystemId.SYS_CAR_BS))
      app.uiRoot.general.open(PageId.CAR_RACING_PAGE, null, null, this.view);
  }
}
