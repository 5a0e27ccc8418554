/*
 * Runs the window around one artist: five tabs, his name and force, red dots, the money bar and
 * the ways to other pages. setData fixes the tab, the artist and the order for swiping before
 * onOpen wires up the listeners. Everything afterwards reads the artist through the star getter,
 * so a swipe only has to change index and call updataInfo. That method redraws the header and then
 * refreshes the dots and the quest pointer. ForceCounter animates the force, and _oldForce decides
 * whether a rise is celebrated with the arrow.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { HOUR } from '../../../core/time';
import { EngineEvent, type Node, timer } from '../../../engine';
import { GRASSROOTS } from '../../../objects/artists';
import { itemIds } from '../../../objects/player/itemIds';
import { ArtistQuality } from '../../../objects/qualities';
import { getArtistIdentifyImg, getArtistQualityIcon, getItemIcon } from '../../../ui/display/pictures';
import { getProfessionByPos } from '../../../ui/display/texts';
import { TabbedPageBase } from '../../../ui/page/TabbedPageBase';
import { ButtonTween } from '../../../ui/page/tools/ButtonTween';
import { AssetPath } from '../../../ui/registry/AssetPath';
import type { AnyPage } from '../../../ui/registry/PageClass';
import { PageId } from '../../../ui/registry/PageId';
import { SystemId } from '../../../ui/registry/SystemId';
import { isGuided, isOpen } from '../../../ui/root/gates';
import { openRecharge } from '../../../ui/root/openPage';
import { StarStudyTab } from '../courses/StarStudyTab';
import { StarEquipTab } from '../equipment/StarEquipTab';
import { hasQuestWork, questEquipment, questWork, showWayOut } from '../questWork';
import type { StarData } from '../StarData';
import { ForceCounter } from './ForceCounter';
import { StarAttrTab } from './StarAttrTab';
import { StarTrainTab } from './StarTrainTab';
import { StarUpTab } from './stars/StarUpTab';

const ARROW = 2000;

/** Behind the artist, by identity. */
const grounds = [
  'ui/yiren/tu_di_wd.jpg',
  'ui/yiren/tu_di_yc.jpg',
  'ui/yiren/tu_di_wd.jpg',
  'ui/yiren/tu_di_yz.jpg',
  'ui/yiren/tu_di_qn.jpg',
];
const carGrounds = { none: 'ui/yiren/tu_ckmz1.png', own: 'ui/yiren/tu_ckmz2.png' };

/**
 * An artist without a car is ruled out first, so the car manager is asked only about a car that is
 * there.
 */
const canCarRise = ({ carId, carIndex }: StarData) => carId !== 0 && app.carMgr.checkUpByIndex(carIndex);

/** What red dots tell, by the control that has one. */
const chances: readonly [path: string, check: (star: StarData) => boolean][] = [
  ['btn_tab,1', (star) => app.starMgr.starCanTrain(star)],
  ['btn_tab,2', (star) => app.starMgr.starEuipWear(star) || app.starMgr.starEquipStreng(star)],
  ['btn_tab,3', (star) => app.starMgr.starCanUpgrade(star)],
  ['btn_tab,4', (star) => app.starMgr.canStarLearn(star)],
  ['btn_dress', ({ starId }) => app.starMgr.checkDressComposeById(starId)],
  ['btn_kezhi', ({ starId }) => app.starMgr.checkCanZhuanshuCpActive(starId)],
  ['btn_car', canCarRise],
  ['btn_helper', ({ starId }) => app.starMgr.canHelperUpById(starId)],
];

/** One artist of the player with all that can be done for him. The player swipes to the others. */
export class StarInfoPage extends TabbedPageBase {
  /**
   * These numbers are used as the tab argument of setData, as the places in btn_tab and as the
   * keys of gates. The "btn_tab,1" paths of the red dots count the same way, so a change of order
   * has to reach all of them.
   */
  static readonly TYPE_ONE = 0;
  static readonly TYPE_TWO = 1;
  static readonly TYPE_THREE = 2;
  static readonly TYPE_FOUR = 3;
  static readonly TYPE_FIVE = 4;
  static readonly MAX_TYPE = 5;

  override readonly viewName = 'YiRen_XXUI';
  protected override _asset = ['yiren', 'qiangchewei_ty'].map((name) => `${AssetPath.atlas_ui}${name}.atlas`);
  protected override _isTweenOpen = false;

  /** The place of the shown artist in the roster. */
  index = 0;
  /** His place among those that the player swipes through. */
  starPos = 0;
  private places: readonly number[] = [];
  private _select = -1;
  private _isOpenCarUp = false;
  /**
   * The force at the last redraw; 0 means that there is nothing to compare with, and no arrow is
   * shown.
   */
  private _oldForce = 0;
  private dots: number[] = [];
  private readonly force = new ForceCounter((force) => {
    this.view.txt_ability.text = TextHelper.sampleNum(force);
  });

  /** The artists keep the order that they have now, whatever becomes of their force. */
  get starIndex(): readonly number[] {
    return this.places;
  }

  setData(tab: number, index: number): void {
    const { starMgr } = app;
    this._select = tab;
    this.index = index;
    // Place and order are taken at the same moment and belong together: isCanChange steps from
    // starPos through places, so setting one without the other would lead to the wrong neighbour.
    this.starPos = starMgr.getPosByIndex(index);
    this.places = starMgr.starList.map((star) => star.index);
    for (const button of [this.view.btn_prv_base, this.view.btn_next_base])
      button.visible = this.places.length > 1;
  }

  protected override initTab(): void {
    this.view.view_arrow.visible = false;
    this.view.image_ava.skin = '';
    this.view.ani1.gotoAndStop(0);
    const { box_base, box_train, box_equip, box_upgrade, box_study } = this.view;
    for (const box of [box_base, box_train, box_equip, box_upgrade, box_study]) box.visible = false;
    this.addTabPage(StarInfoPage.TYPE_ONE, new StarAttrTab(this));
    this.addTabPage(StarInfoPage.TYPE_TWO, new StarTrainTab(this));
    this.addTabPage(StarInfoPage.TYPE_THREE, new StarEquipTab(this));
    this.addTabPage(StarInfoPage.TYPE_FOUR, new StarUpTab(this));
    this.addTabPage(StarInfoPage.TYPE_FIVE, new StarStudyTab(this));
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const { carMgr, equipMgr } = app;
    // Nobody holds the place.
    if (!this.star?.starTemp) {
      this.close();
      return;
    }
    const player = app.player;
    showWayOut(this);
    // Each check asks for this.star when it runs, not now, so the same dots serve the next artist
    // after a swipe. The ids are kept for updataRedPoint.
    this.dots = chances.map(([path, check]) => {
      const target = this.getGuideTarget(path)!;
      // On the corner: words and pictures fill the rest.
      const place = { x: target.width - 28, y: -10 };
      return app.redPoint.addCheckInfo(this, target, this, () => check(this.star), place, HOUR);
    });
    this.useTabs(view.btn_tab, this._select);

    // Artists and items can change what the header shows, so they lead to a full redraw; equipment
    // and cars below only refresh the dots.
    for (const manager of [app.starMgr, app.itemMgr])
      scope.listen(manager, EngineEvent.CHANGE, this.updataInfo);
    for (const manager of [equipMgr, carMgr]) scope.listen(manager, EngineEvent.CHANGE, this.updataRedPoint);
    scope.watch(player, ['Dollar', 'Diamond', 'GaiZhuangBi'], this.updateMoney);
    scope.watch(player, 'StarJiBanLv', this.updataRedPoint);

    // The page id is bound here, but showOf looks the star up at the tap, so the page gets the
    // artist shown at that time.
    scope.tap(view.btn_change, this.showOf, [PageId.STAR_CHANGE_NAME_PAGE]);
    scope.tap(view.btn_kezhi, this.showOf, [PageId.STAR_CP_COLLECT_PAGE]);
    scope.tap(view.btn_helper, this.showOf, [PageId.STAR_HELPER_PAGE]);
    scope.tap(view.box_xingUp_tip, this.showOf, [PageId.STAR_XING_UP_REWARD_PAGE]);
    scope.tap(view.image_type, this.showIdentity);
    scope.tap(view.btn_dress, this.openWardrobe);
    scope.tap(view.btn_car, this.openCar);
    scope.tap(view.box_diamond, this.recharge);
    scope.tap(view.box_yyb, this.buyCoins);
    this.updataInfo();
    this.updateMoney();
    timer.once(300, this, this.pointAtWork);
  }

  protected override onClose(): void {
    // Otherwise the frame loop could go on after closing and write the force into a view that is
    // no longer open.
    this.force.stop();
  }

  override layout(): void {
    super.layout();
    const { view } = this;
    // A layout may be asked for while there is no view yet.
    if (!view) return;
    for (const [box, y] of [
      [view.box_ava_single, 180],
      [view.box_force, 256],
      [view.box_name, 646],
      [view.box_base, 264],
      [view.box_train, 264],
      [view.box_equip, 264],
      [view.box_upgrade, 264],
      [view.box_study, 264],
    ] as [Node, number][])
      box.y = y + app.bottom_offsetY;
  }

  private get star(): StarData {
    // The result can be empty despite the "!", which is why onOpen tests it before use.
    return app.starMgr.getStarByIndex(this.index)!;
  }

  /** "box_equip,suiting" is what the main quest is about in his equipment. */
  override getGuideTarget(path: string): Node | undefined {
    // Only this one path is translated; all the others go to the base as they came.
    return super.getGuideTarget(path === 'box_equip,suiting' ? questEquipment(this.star) : path);
  }

  // Tabs.

  protected override selectHandel(tab: number): void {
    const { view } = this;
    ButtonTween.BtnTween(view.btn_tab[`item${tab}`]);
    if (!isGuided()) this.clearGuideEffect();
    if (!this.canShow(tab)) {
      // Puts the tab bar back on the last tab that could be shown; _select has not been changed at
      // this point.
      view.btn_tab.selectedIndex = this._select;
      return;
    }
    // Set before pointAtWork, which compares the quest's tab with it to choose between the tab
    // button and the control inside.
    this._select = tab;
    this.selectTab(tab);
    this.pointAtWork();
    view.box_ability.y = tab === StarInfoPage.TYPE_FOUR ? 338 : -3;
  }

  private canShow(tab: number): boolean {
    const system = gates[tab];
    // The first two tabs have no entry in gates and are therefore open at all times.
    return !system || app.guideMgr.getSysopen(system);
  }

  // The artist.

  /** Goes on to the artist before or after this one. Returns his place, -1 if he cannot be shown. */
  isCanChange(back: boolean): number {
    const count = this.places.length;
    // Going back adds count - 1 in place of subtracting 1, so the remainder never turns negative.
    // With five artists, back from place 0 gives 4, and forward from 4 gives 0.
    const pos = (this.starPos + (back ? count - 1 : 1)) % count;
    const star = app.starMgr.getStarByIndex(this.places[pos]);
    // Returns before anything is changed, so the current artist stays as he is.
    if (!star || star.starId <= GRASSROOTS) return -1;
    this.hideArrow();
    this.index = star.index;
    this.starPos = pos;
    // Together with jumpTo this keeps a swipe from looking like a gain: the arrow has no old force
    // to compare with, and the number does not roll over from the previous artist. Both must come
    // before updataInfo, which calls rollTo and compares the forces.
    this._oldForce = 0;
    this.force.jumpTo(star.starForce);
    this.updataInfo();
    return this.index;
  }

  updataRedPoint(): void {
    for (const dot of this.dots) app.redPoint.checkTargetNow(dot);
  }

  private updataInfo(): void {
    const { view, star } = this;
    const { quality, identity } = star.starTemp!;
    for (const button of [view.btn_kezhi, view.btn_helper, view.btn_dress])
      button.visible = quality >= ArtistQuality.SSR;
    view.txt_name.text = `Lv.${star.starLv} ${star.starAllName}`;
    view.image_quality.skin = getArtistQualityIcon(quality);
    view.image_bg.skin = grounds[identity];
    view.image_type.skin = getArtistIdentifyImg(identity);
    view.txt_type.text = getProfessionByPos(identity);
    // At the first opening the counter's target is still 0, so the number rolls up from there.
    this.force.rollTo(star.starForce);
    // Must be tested before the next line overwrites the old force. A loss shows no arrow, though
    // the number still rolls down.
    if (this._oldForce !== 0 && star.starForce > this._oldForce) this.showArrow();
    this._oldForce = star.starForce;
    this.showCar(star);
    this.updataRedPoint();
    this.pointAtWork();
  }

  private showArrow(): void {
    const { view_arrow } = this.view;
    view_arrow.visible = true;
    view_arrow.ani1.play();
    timer.once(ARROW, this, this.hideArrow);
  }

  private hideArrow(): void {
    const { view_arrow } = this.view;
    // The arrow can be hidden early by a swipe; a timer left running would then cut the next arrow
    // short.
    timer.clear(this, this.hideArrow);
    view_arrow.visible = false;
    view_arrow.ani1.stop();
  }

  private showCar({ carIndex }: StarData): void {
    const { btn_car, btn_car_add, btn_car_icon, image_car_bg } = this.view;
    const { carMgr } = app;
    const car = carIndex ? carMgr.getCarByIndex(carIndex) : undefined;
    btn_car.visible = isOpen(SystemId.SYS_CAR);
    btn_car_add.visible = carIndex === 0;
    btn_car_icon.visible = carIndex !== 0;
    // An index whose car cannot be found keeps the icon visible but leaves its picture empty.
    btn_car_icon.skin = car ? carMgr.getCarSkin(car.id) : '';
    image_car_bg.skin = carIndex ? carGrounds.own : carGrounds.none;
  }

  // Money.

  /** While a car is being upgraded, the window shows what that costs. */
  setOpenCar(isOpen: boolean): void {
    this._isOpenCarUp = isOpen;
    // Without a view only the flag is kept; onOpen calls updateMoney, which then goes by it.
    if (this.view) this.updateMoney();
  }

  private updateMoney(): void {
    const { box_yyb, btn_yyb, image_yyb, label_yyb, image_diamond, label_diamond } = this.view;
    const player = app.player;
    const isCar = this._isOpenCarUp;
    box_yyb.visible = !isCar;
    btn_yyb.visible = !isCar;
    image_yyb.skin = pictureOf(itemIds.ITEM_DOLLAR);
    label_yyb.text = TextHelper.sampleNum(player.GetDollar());
    // The diamond slot does double duty: with the car page open it shows ITEM_GAIZHUANGBI and its
    // amount, while the coin box is hidden.
    image_diamond.skin = pictureOf(isCar ? itemIds.ITEM_GAIZHUANGBI : itemIds.ITEM_DIAMOND);
    label_diamond.text = TextHelper.sampleNum(isCar ? player.GetGaiZhuangBi() : player.GetDiamond());
    // What the player owns can decide what he is able to upgrade, so the dots are checked again
    // with each change of money.
    this.updataRedPoint();
  }

  private recharge(): void {
    openRecharge(this.view);
  }

  private buyCoins(): void {
    app.uiRoot.general.open(PageId.EXCHANGE_YYB_PAGE);
  }

  // Ways to other pages.

  private showOf(pageId: number): void {
    const { star } = this;
    app.open(pageId, star);
  }

  private showIdentity(): void {
    const { identity } = this.star.starTemp!;
    app.open(PageId.STAR_KEZHI_PAGE, identity);
  }

  /** The wardrobe takes the place of this window, which comes back after it. */
  private openWardrobe(): void {
    const { star, _select: tab } = this;
    if (!star.starTemp!.clothe.length) {
      app.showTip('暂无时装');
      return;
    }
    // Uses the tab and the artist as they were at the tap, so the window comes back to the same
    // view.
    const comeBack = () => app.open(PageId.STAR_INFO_PAGE, tab, star.index);
    const show = (page: AnyPage) => {
      page.setData(star);
      this.close();
    };
    app.uiRoot.general.open(PageId.STAR_DRESS_PAGE, show, comeBack);
  }

  /** Leads to the artist's car, or to those that he can have. */
  openCar(): void {
    const { carIndex, starId } = this.star;
    if (!app.guideMgr.getSysopen(SystemId.SYS_CAR)) return;
    // The index is 0 for an artist without a car; he is sent to the list, and the money bar stays
    // as it is.
    if (!carIndex) {
      app.open(PageId.CAR_LIST_PAGE, starId);
      return;
    }
    app.uiRoot.general.open(
      PageId.CAR_UP_PAGE,
      (page) => {
        page.setData(carIndex, starId);
        // Belongs with the callback below that resets it; without that one the bar would go on
        // showing the car currency.
        this.setOpenCar(true);
      },
      () => this.setOpenCar(false),
    );
  }

  /** Shows where the main quest is done: the tab, and then the button there, or the way back to the next artist. */
  private pointAtWork(): void {
    const work = questWork(this.star);
    // If the work is on tab 2 while tab 0 is shown, "btn_tab,2" is marked; once tab 2 is selected,
    // selectHandel calls this again and the control itself is marked. When only other artists have
    // work, the close button is marked.
    if (work) this.addGuideEffect(work.tab === this._select ? work.control : `btn_tab,${work.tab}`);
    else if (hasQuestWork()) this.addGuideEffect('btn_close');
  }
}

/**
 * Stands below the class because gates needs its static numbers as keys while the module loads.
 * The methods that use gates run later, so they find it ready.
 */
const { TYPE_THREE, TYPE_FOUR, TYPE_FIVE } = StarInfoPage;

/** The systems behind the tabs. */
const gates: Readonly<Record<number, number>> = {
  [TYPE_THREE]: SystemId.SYS_YRSP,
  [TYPE_FOUR]: SystemId.SYS_STAR_UPGRADE,
  [TYPE_FIVE]: SystemId.SYS_YRKC,
};

const pictureOf = (item: number) => `${AssetPath.icon}${getItemIcon(item)}.png`;
