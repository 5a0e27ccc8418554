/*
 * Runs the screen of the record stores: shows one store at a time, keeps its customers moving, and
 * leads the player towards the goals of his city. Opening it builds the floor and the shelves,
 * starts the listeners, and remembers province, city, sales and fans. News from the managers goes
 * through `onStores`, which compares it with these remembered values to detect risen sales or a
 * won city. `rise`, `isCelebrating` and `hasOffered`, together with short timers, keep the windows
 * that follow from getting in each other's way.
 */
import { app } from '../../../core/app';
import { ClientData } from '../../../core/platform/ClientData';
import { TextHelper } from '../../../core/text/TextHelper';
import { HOUR } from '../../../core/time';
import { EngineEvent, type Node, timer } from '../../../engine';
import type { MessageRecord } from '../../../net/protocol/codec';
import { Protocol } from '../../../net/protocol/Protocol';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { ButtonTween } from '../../../ui/page/tools/ButtonTween';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { GuideId } from '../../../ui/registry/GuideId';
import { PageId } from '../../../ui/registry/PageId';
import { QuestType } from '../../../ui/registry/QuestType';
import { PageState, UIEvent } from '../../../ui/registry/UIEvent';
import { rewardParts } from '../../../ui/rewards/rewardParts';
import { currentQuest, isGuided } from '../../../ui/root/gates';
import type { PageLayer } from '../../../ui/root/PageLayer';
import { showRules } from '../../../ui/root/showRules';
import { currentGoal, Goal, goalsOf } from '../journey';
import { PveMgr } from '../PveMgr';
import { STORES } from '../shelves';
import type { StoreEntry } from '../stores';
import { celebrate } from './celebrate';
import { cityProgress } from './cityProgress';
import { StoreFloor } from './StoreFloor';
import { StoreShelves } from './StoreShelves';
import { showBonuses, showNextStore } from './showAround';

const { ui, icon, atlas_ui } = AssetPath;
const folder = `${ui}mendianjingying/`;
const RULES = 177;
const DIAMONDS = 1;
const SOON = 200;
const TIP_TIME = 2000;
const FANS_TIME = 3000;
/** The result of a city has got lost when it has not come by then. */
const LOST_RESULT = 3000;

/** Main quests that are about the stores. Of one only that is known. */
const storeQuests: readonly number[] = [QuestType.SELLING, QuestType.SHELF_LEVEL, 91, QuestType.FINE_SHELVES];
/** Nothing else comes between the player and these. */
const specialQuests: readonly number[] = [QuestType.SELLING, QuestType.FINE_SHELVES];

const slotPages: readonly number[] = [
  PageId.PVE_MENDIAN_CP_CHANGE,
  PageId.PVE_MENDIAN_CP_INFO,
  PageId.PVE_MENDIAN_CPK,
];
/** Pages that stand in the room, and those that take the whole screen. */
const inRoom: readonly number[] = [PageId.PVE_MENDIAN_REWARD, PageId.PVE_MENDIAN_XUANCHUAN];
const fights: readonly number[] = [PageId.PVE_EDIT_TEAM_PAGE, PageId.PVE_BOSS_BATTLE_PAGE];

/** The record stores from within: their customers, their shelves, and what the city asks for. */
export class PveEnterMapPage extends PageBase {
  override readonly viewName = 'MenDianJingYingUI';
  protected override _asset = [`${atlas_ui}mendianjingying.atlas`];
  protected override _isTweenOpen = false;

  private floor!: StoreFloor;
  private shelves!: StoreShelves;
  private stores: readonly StoreEntry[] = [];
  /** The store that is shown; the one after the last is the next to be bought. */
  private index = 0;
  private province = 0;
  private city = 0;
  private sales = 0;
  /** By how much the sales have risen since the player was last told. */
  private rise = 0;
  /** The points for the fans' wheel that the player has seen. */
  private fans = 0;
  questType = 0;
  private dots: readonly number[] = [];
  private isCelebrating = false;
  /** A goal has been offered; another one is only offered after something has changed. */
  private hasOffered = false;
  private hasPointed = false;
  /**
   * Holds the number of the store that has been asked for. `buyStore` asks, and `readStores` takes
   * it as answered once the player owns at least that many.
   */
  private readonly buyingStore = this.scope.asking<number>();

  private get showsSales(): boolean {
    return app.clientDataRemoteMgr.getCommonBit(ClientData.MENDIAN_SHOW_SALE);
  }
  get store(): StoreEntry | undefined {
    return this.stores[this.index];
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const { pveMgr, musicRecordMgr, itemMgr, uiRoot } = app;
    this.initMoneyView();
    this.questType = currentQuest()?.type ?? 0;
    if (this.questType === QuestType.CITIES)
      this.addWeakGuide(QuestType.CITIES, false, () => this.nextForCity);
    else if (!isGuided() && storeQuests.includes(this.questType)) this.addWeakGuide(this.questType);
    if (isGuided(GuideId.QUEST_MEN_DIAN5)) this.addWeakGuide(QuestType.SHELF_LEVEL, true);

    this.floor = new StoreFloor(view.bottom_sp, view.top_sp);
    this.shelves = new StoreShelves(this, scope);
    this.tapButtons();
    this.addDots();
    view.check_sale.selected = this.showsSales;
    scope.listen(pveMgr, PveMgr.CHANGED, this.onStores);
    scope.listen(musicRecordMgr, EngineEvent.CHANGE, this.onStores);
    scope.listen(itemMgr, EngineEvent.CHANGE, this.showStore);
    scope.listen(pveMgr.handel, PveMgr.PVE_MEN_DIAN_JIEZHANG, this.onPaid);
    scope.listen(uiRoot, UIEvent.PAGE_OPEN_CLOSE, this.onPage);
    scope.watch(app.player, ['StarGongLueCount', 'StarGongLueBuyCount', 'MingRenTzId'], this.updateDots);
    scope.watch(app.player, 'Diamond', this.showStore);

    showBonuses(view);
    this.province = pveMgr.proviceId;
    this.city = pveMgr.cityId;
    this.sales = pveMgr.GetStoreSale();
    this.fans = app.player.GetTaskFskhExp();
    this.stores = pveMgr.mendianIdList;
    // With 2 stores owned and a third one open for sale, `index` becomes 2 and the page begins at
    // the offer; otherwise it begins at the newest store, index 1.
    const canBuy = this.stores.length < STORES && pveMgr.isHaveNewOpen(this.stores.length + 1);
    this.index = canBuy ? this.stores.length : this.stores.length - 1;
    this.updateProgress();
    this.enterStore();
    this.askForEarnings();
    // The floor is updated on every second frame, and it rests while the page is hidden behind a
    // fight.
    timer.frameLoop(2, this, () => {
      if (this.visible) this.floor.update();
    });
  }

  protected override onClose(): void {
    this.floor.clear();
    app.pveMgr.mendian_yuangong = [];
    // The checks are registered with the shared `redPoint`, not with this page's scope, and so
    // have to be taken back by hand.
    for (const dot of this.dots) app.redPoint.removeCheckInfo(dot);
  }

  /** "box_slots,suiting" is the shelf that the main quest wants to be better. */
  override getGuideTarget(path: string): Node | undefined {
    return super.getGuideTarget(path === 'box_slots,suiting' ? this.shelves.wanted : path);
  }

  private tapButtons(): void {
    const { view, scope } = this;
    scope.tap(view.btn_yl, () => app.open(PageId.PVE_MENDIAN_MAP, 0, this.mapInfo));
    scope.tap(view.btn_get, this.openGoals);
    scope.tap(view.box_boss, this.openGoals);
    scope.tap(view.btn_pre, this.turn, [-1]);
    scope.tap(view.btn_next, this.turn, [1]);
    scope.tap(view.btn_buy, this.buyStore);
    scope.tap(view.btn_xc, this.openPublicity);
    scope.tap(view.btn_mrtz, this.openOver, [PageId.PVE_MINGRENTIAOZHAN]);
    scope.tap(view.btn_yrgl, this.openOver, [PageId.PVE_STAR_STRATE_PAGE]);
    scope.tap(view.btn_rank, () => app.open(PageId.COMMON_RANK_PAGE, 0));
    scope.tap(view.image_doubt, showRules, [RULES]);
    scope.tap(view.btn_add, this.explain, [view.box_tip]);
    scope.tap(view.img_buff0, this.explain, [view.box_buff0]);
    scope.tap(view.img_buff1, this.explain, [view.box_buff1]);
    scope.tap(view.check_sale, this.switchSales);
  }

  // Red dots.

  private addDots(): void {
    const { redPoint, pveMgr } = app;
    const { btn_mrtz, btn_yrgl, btn_xc } = this.view;
    // Gives back the number of the check, which `updateDots` needs to run it at once and `onClose`
    // to remove it.
    const add = (target: Node, check: () => boolean) =>
      redPoint.addCheckInfo(this, target, this, check, { x: target.width - 36, y: 0 }, HOUR);
    this.dots = [
      add(btn_mrtz, () => pveMgr.canChallenge),
      add(btn_yrgl, () => pveMgr.starStrateRed),
      add(btn_xc, () => pveMgr.hasFlyers),
    ];
  }

  private updateDots(): void {
    for (const dot of this.dots) app.redPoint.checkTargetNow(dot);
  }

  /** The arrows tell where better records could be sold. */
  private updateArrowDots(): void {
    const { view, index, stores } = this;
    // Store ids begin at 1 and `index` at 0. At index 1, where store 2 is shown, the left arrow
    // covers store 1 and the right arrow everything from store 3 on.
    const ids = stores.map(({ id }) => id);
    view.img_red_pre.visible =
      view.btn_pre.visible && app.pveMgr.canOptCPJByMenDianInfo(ids.filter((id) => id <= index));
    view.img_red_next.visible =
      view.btn_next.visible && app.pveMgr.canOptCPJByMenDianInfo(ids.filter((id) => id > index + 1));
  }

  // What the server tells.

  private askForEarnings(): void {
    if (app.pveMgr.is_show) {
      this.offerGoal();
      return;
    }
    // The listener is in place before the request goes out. `is_show` lives in the manager, so a
    // page that is opened again after the answer skips the question and goes straight to the goal.
    this.scope.receive(Protocol.MSG_STORE_OFFLINE_AWARD, this.onEarnings);
    app.network.call_store_offline_award('');
  }

  private async onEarnings(_: number, { data }: MessageRecord<'store_offline_award'>): Promise<void> {
    app.pveMgr.is_show = true;
    if (data && !isGuided())
      await app.uiRoot.general.openAndWait(PageId.PVE_OFFLINE_REWARD, (page) => page.setData(data));
    // The player may have left the page while the window with the earnings was open.
    if (this.isOpened) this.offerGoal();
  }

  private onStores(): void {
    const { pveMgr } = app;
    this.updateDots();
    // During a celebration the stored values stay those of the old city. `goOn` calls this method
    // again when it is over.
    if (this.isCelebrating) return;
    // Usually `onPage` goes on when the window with the city's result is closed; the timer covers
    // the case that this window never opens.
    if (pveMgr.cityId !== this.city || pveMgr.proviceId !== this.province) {
      this.isCelebrating = true;
      this.view.ani_get.stop();
      timer.once(LOST_RESULT, this, this.goOnWithoutResult);
      return;
    }
    const sales = pveMgr.GetStoreSale();
    // Several rises before the announcement add up: from 100 to 130 and then to 150 is told as 50.
    // Sales made while the publicity page is open are taken over below without being announced.
    if (sales > this.sales && !app.uiRoot.general.isOpened(PageId.PVE_MENDIAN_XUANCHUAN)) {
      this.rise += sales - this.sales;
      this.shelves.celebrateRise();
      timer.once(SOON, this, this.announceRise);
    }
    this.sales = sales;
    this.readStores();
    this.updateProgress();
    this.showStore();
    this.updateArrowDots();
    if (pveMgr.is_show) this.offerGoal();
  }

  private readStores(): void {
    const { pveMgr } = app;
    this.stores = pveMgr.mendianIdList;
    // This runs after the new list has been read, so that the store just bought is already there
    // when the page enters it.
    if (this.buyingStore.answered((id) => this.stores.length >= id)) this.enterStore();
    this.shelves.onStores();
  }

  // The city.

  private get mapInfo() {
    return { p_id: this.province, is_complete: this.isCelebrating, pve_id: app.pveMgr.pveId };
  }

  private updateProgress(): void {
    const { view } = this;
    const { pveMgr } = app;
    const isOver = pveMgr.isComplete;
    view.box_0.visible = !isOver;
    view.box_1.visible = isOver;
    if (isOver) return;
    const { pveId, cityGuanKaAllInfo: cities } = pveMgr;
    const goal = currentGoal(pveMgr)?.award.sell_demand;
    const { passed, demand, part } = cityProgress(pveId, cities.length, this.sales, goal);
    view.txt_province.text = TemplateStore.getMdjy_provinceTempById(this.province)?.name ?? '';
    view.txt_pro.text = `${passed}%`;
    view.txt_sale.text = `总销量：${TextHelper.sampleNum(this.sales)}/${TextHelper.sampleNum(demand)}`;
    view.pro.value = part;
    // Must come before the test of `btn_get.visible`, because it hides that button when a boss
    // takes its place.
    this.showBoss();
    if (view.btn_get.visible && view.pro.value >= 1) view.ani_get.play(0, true);
    else view.ani_get.stop();
  }

  /** Somebody who can be beaten stands in the place of the goals. */
  private get boss() {
    const boss = goalsOf(app.pveMgr.pveId).find(({ kind }) => kind === Goal.BOSS);
    return boss && app.pveMgr.isCityBoss ? boss.award : undefined;
  }

  /** What brings the company nearer to its next city: a goal that it has reached, or a record that sells better. */
  private get nextForCity(): string {
    // The boss comes first because `showBoss` hides `btn_get` while there is one, and the hand
    // would point at nothing.
    if (this.boss) return 'box_boss';
    return app.pveMgr.canGetTargetReward ? 'btn_get' : this.shelves.advised;
  }

  private showBoss(): void {
    const { view, boss } = this;
    view.btn_get.visible = !boss;
    view.box_boss.visible = !!boss;
    if (!boss) return;
    view.txt_boss.text = boss.boss_name;
    const artist = TemplateStore.getArtistTempById(boss.boss_ability);
    view.image_boss.skin = artist ? `${icon}${artist.icon_1}.png` : '';
  }

  private openGoals(): void {
    if (app.pveMgr.isComplete) app.showTip('已经通关，敬请期待~');
    else app.uiRoot.general.open(PageId.PVE_MENDIAN_REWARD);
  }

  /** Opens what the player can do for his city, once, and only while he looks at his store. */
  private offerGoal(): void {
    const { pveMgr, uiRoot } = app;
    // A rise that has not been told yet also counts as busy, so the goal waits until
    // `announceRise` has set it to 0.
    const isBusy = this.rise > 0 || this.isCelebrating || specialQuests.includes(this.questType);
    if (isBusy || isGuided() || uiRoot.general.getTopKey() !== PageId.PVE_ENTER_MAP) return;
    if (this.questType === QuestType.FLYERS) this.pointAt('btn_xc', 300);
    if (this.hasOffered || pveMgr.isComplete) return;
    // Set before a window opens, so that further news can't open a second one. When there is
    // nothing to offer it is taken back, and the next change tries again.
    this.hasOffered = true;
    if (this.boss) uiRoot.general.open(PageId.PVE_MENDIAN_BOSS);
    else if (pveMgr.canGetTargetReward) uiRoot.general.open(PageId.PVE_MENDIAN_REWARD);
    else {
      this.hasOffered = false;
      this.updateTask();
    }
  }

  /** The hand shows one thing, once. */
  pointAt(control: string, after: number): void {
    // Nothing in this class resets the flag, so the first caller wins, whether it is the quest for
    // flyers or another part that holds this page.
    if (this.hasPointed) return;
    this.hasPointed = true;
    timer.once(after, this, this.addGuideEffect, [control]);
  }

  private goOnWithoutResult(): void {
    // If the result is on the screen after all, closing it calls `goOn` through `onPage`.
    if (!app.uiRoot.general.isOpened(PageId.PVE_MENDIAN_CITY_INFO)) this.goOn();
  }

  /** A city is won: shows what follows, and then the next one. */
  private async goOn(): Promise<void> {
    // Without this the timer could start the celebration a second time. The comparison with
    // `this.province` below needs the old value, which is therefore replaced only after the wait.
    timer.clear(this, this.goOnWithoutResult);
    const { pveMgr } = app;
    await celebrate({ province: this.province, isProvinceWon: pveMgr.proviceId !== this.province });
    if (!this.isOpened) return;
    // Flag, province and city are all renewed before `onStores` runs; with an old city it would
    // take the same victory for a new one.
    this.isCelebrating = false;
    this.hasOffered = false;
    this.province = pveMgr.proviceId;
    this.city = pveMgr.cityId;
    this.onStores();
    this.showFans();
  }

  /** How much nearer the city has brought the next turn of the fans' wheel. */
  private showFans(): void {
    const { fansBar } = rewardParts;
    const before = this.fans;
    this.fans = app.player.GetTaskFskhExp();
    if (!fansBar || this.fans === before) return;
    // Fewer points than before mean that the wheel has started afresh, so a full turn is added.
    // From 90 to 20 with a turn of 100 the gain is 20 + 100 - 90 = 30.
    const turn = this.fans < before ? (TemplateStore.getFskhTempById(1)?.bxjf ?? 0) : 0;
    const bar = this.view.box_fans.addChild(new fansBar());
    bar.setData(before, this.fans + turn - before);
    timer.once(FANS_TIME, this, () => bar.destroy(), undefined, false);
  }

  private announceRise(): void {
    const { general } = app.uiRoot;
    // While a shelf window is open the rise is kept, and closing that window brings another try
    // through `onPage`.
    if (this.rise === 0 || slotPages.some((page) => general.isOpened(page))) return;
    const { rise } = this;
    // Emptied before the next test, so a rise during a guide or a special quest is dropped and not
    // told later.
    this.rise = 0;
    if (isGuided() || specialQuests.includes(this.questType) || app.pveMgr.isComplete) return;
    this.hasOffered = false;
    app.open(PageId.PVE_MENDIAN_SALE_ADD, rise);
  }

  private onPage(layer: PageLayer, page: number, state: number): void {
    const { general } = app.uiRoot;
    if (layer !== general || page === PageId.PVE_ENTER_MAP) return;
    const isClosed = state === PageState.CLOSED;
    // While the celebrity page is open, other pages opening and closing leave the visibility of
    // the room and of this page alone.
    if (!general.isOpened(PageId.PVE_MINGRENTIAOZHAN)) {
      if (inRoom.includes(page)) this.view.box_floor.visible = isClosed;
      if (fights.includes(page)) this.visible = isClosed;
    }
    if (!isClosed) return;
    if (page === PageId.PVE_MENDIAN_XUANCHUAN) {
      this.floor.isStreetOpen = false;
      this.floor.invite();
    }
    if (page === PageId.PVE_MENDIAN_CITY_INFO && this.isCelebrating) this.goOn();
    else if (slotPages.includes(page)) timer.once(SOON, this, this.announceRise);
    // Twice the delay of the announcement, so that a rise in sales gets its turn before a goal is
    // offered.
    timer.once(2 * SOON, this, this.offerGoal);
  }

  // The store.

  private turn(by: number): void {
    // One step past the owned stores is allowed, for the one on sale: with 3 stores the last index
    // is 3, unless `STORES - 1` is smaller.
    const last = Math.min(this.stores.length, STORES - 1);
    this.index = Math.max(0, Math.min(this.index + by, last));
    this.enterStore();
  }

  /** Another store is shown, with its own customers. */
  private enterStore(): void {
    const { store, stores } = this;
    // The shelves drop what they hold of the former store before `showStore` fills them again. The
    // floor is also told whether this is the newest store owned.
    this.shelves.forget();
    this.floor.enter(store?.shop_temp?.number ?? 0, !!store && store === stores.at(-1));
    this.showStore();
    this.updateArrowDots();
  }

  private showStore(): void {
    const { view, store, index } = this;
    const shop = TemplateStore.getMdjy_shopTempById(index + 1);
    view.btn_pre.visible = index > 0;
    view.btn_next.visible = !!store && index < STORES - 1;
    view.box_lock.visible = !store;
    view.box_shop.visible = view.box_slots.visible = view.box_slots1.visible = !!store;
    if (shop) view.image_bg.skin = `${folder}${shop.show_3}.jpg`;
    if (!store) {
      // A store that isn't owned yet has no shelf for customers to visit.
      this.floor.shelves = [];
      showNextStore(view, index);
      return;
    }
    view.txt_name.text = shop?.name ?? '';
    view.image_sign.skin = `${folder}${shop?.show_2}.png`;
    view.txt_xiaoyi.text = `${TextHelper.sampleNum(app.pveMgr.getMenDianXiaoYi(store.id))}/小时`;
    // Passes on the places of shelves with a record, since a `musicId` of 0 means that the shelf
    // is empty.
    this.floor.shelves = store.info.filter(({ musicId }) => musicId > 0).map((slot) => slot.index);
    this.shelves.show(store, this.showsSales);
    if (this.questType === QuestType.CITIES) this.updateTask();
  }

  private buyStore(): void {
    const id = this.index + 1;
    const shop = TemplateStore.getMdjy_shopTempById(id);
    if (!shop || this.store) return;
    if (app.player.GetDiamond() < shop.cost[1]) app.uiRoot.gotoRechage(DIAMONDS);
    else this.buyingStore.ask(id, () => app.network.call_store_buy_store(id));
  }

  private onPaid(): void {
    const { view_money } = this.view;
    view_money.visible = true;
    this.scope.playOnce(view_money.ani1, () => {
      view_money.visible = false;
    });
  }

  // The buttons around.

  private openOver(page: number): void {
    app.uiRoot.general.open(page, null, null, this.view);
  }

  private openPublicity(): void {
    const { store } = this;
    if (!store) {
      app.showTip('请先解锁当前门店~');
      return;
    }
    this.clearGuideEffect();
    // Opened before the page is asked for and closed again if none comes; otherwise `onPage`
    // closes it when the publicity page does.
    this.floor.isStreetOpen = true;
    const page = app.open(PageId.PVE_MENDIAN_XUANCHUAN, store);
    if (!page) this.floor.isStreetOpen = false;
  }

  private explain(box: Node): void {
    // A further tap while the box is shown neither restarts the animation nor prolongs its two
    // seconds.
    if (box.visible) return;
    box.visible = true;
    ButtonTween.openBox(box);
    timer.once(TIP_TIME, this, () => (box.visible = false), undefined, false);
  }

  private switchSales(): void {
    const { check_sale } = this.view;
    app.clientDataRemoteMgr.setCommonBit(ClientData.MENDIAN_SHOW_SALE, !this.showsSales);
    // The box shows what has been stored, not what the tap suggests. It then ignores taps for half
    // a second, which limits how fast the setting can be switched.
    check_sale.selected = this.showsSales;
    check_sale.mouseEnabled = false;
    timer.once(500, this, () => (check_sale.mouseEnabled = true), undefined, false);
    this.showStore();
  }
}
