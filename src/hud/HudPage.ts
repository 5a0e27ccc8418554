import { app } from '../core/app';
import { SoundMgr } from '../core/assets/SoundMgr';
import { AppConfig } from '../core/platform/AppConfig';
import { canDebug } from '../core/settings';
import { clock, EngineEvent, timer } from '../engine';
import { Sync } from '../net/Sync';
import { PageBase } from '../ui/page/PageBase';
import { freeInput, holdInput } from '../ui/root/input';
import { ActivityPanel } from './activity/ActivityPanel';
import { Areas } from './areas/Areas';
import { buttons, test } from './buttons';
import { Edges } from './frame/Edges';
import { Menu } from './frame/Menu';
import type { HudPart } from './HudPart';
import { ButtonDots } from './live/ButtonDots';
import { Ceremony } from './live/Ceremony';
import { PlayerBar } from './live/PlayerBar';
import { Refresher } from './live/Refresher';
import type { Shown } from './live/shown';
import { Banquet } from './offers/Banquet';
import { EventRow } from './offers/EventRow';
import { Offers } from './offers/Offers';
import { QuestBar } from './quest/QuestBar';
import { Announcements } from './talk/Announcements';
import { ChatLine } from './talk/ChatLine';

/** The player is not to tap anything while the screen comes in. */
const ARRIVAL = 1500;
/** What a frame counts for in the two works below, whatever it really took. */
const SHORT_WORK = 1000;
const LONG_WORK = 8000;

/** What shows up when there is a reason for it: offers and events, and what belongs to the other areas. */
const comingLater = [
  ...(['btn_checkPacket', 'box_thbx', 'btn_wx', 'btn_dl', 'btn_push', 'image_mail_red'] as const),
  ...(['box_back', 'box_yq', 'box_effect', 'box_name', 'box_name1', 'btn_yq', 'btn_gj'] as const),
];

/** Brought up to date when the screen opens. */
const beginning: readonly Shown[] = [
  'activities',
  'playerBar',
  'firstRecharge',
  'newcomerGift',
  'mail',
  'locks',
  'quest',
  'redPackets',
  'banquet',
  'placing',
  'pushedGift',
  'chest',
  'worldDraft',
];
const activityDots: readonly Shown[] = [
  'hall',
  'timedEvents',
  'funds',
  'gifts',
  'rankingRush',
  'questionnaire',
];

/** The main screen, which lies over the city from login to logout. It leads to every part of the game. */
export class HudPage extends PageBase {
  override readonly viewName = 'HudUI';
  protected override _isModal = false;
  protected override _isTweenOpen = false;
  protected override _isPlayOCSound = false;

  /** Each of them takes care of one matter; they enter themselves here. */
  readonly parts: HudPart[] = [];
  readonly edges = new Edges(this);
  readonly menu = new Menu(this);
  readonly areas = new Areas(this);
  readonly player = new PlayerBar(this);
  readonly quest = new QuestBar(this);
  readonly activities = new ActivityPanel(this);
  readonly offers = new Offers(this);
  readonly events = new EventRow(this);
  readonly banquet = new Banquet(this);
  readonly ceremony = new Ceremony(this);
  readonly announcements = new Announcements(this);
  readonly chat = new ChatLine(this);
  readonly dots = new ButtonDots(this);
  private readonly refresher = new Refresher(this);

  /** Milliseconds until the short and the long work. */
  private _cd_diff1 = SHORT_WORK;
  private _cd_diff2 = -1;
  private _cur_day = 0;
  /** Red dots have changed while a page lay over them. */
  private _is_updata_red = false;

  /** 1 while the player looks at his company. */
  get sceneType(): number {
    return this.areas._isScene ? 1 : 2;
  }

  goBackCompany(): void {
    this.areas.goBackCompany();
  }
  gotoYuanQu(): void {
    this.areas.gotoYuanQu();
  }
  gotoGuoJi(): void {
    this.areas.gotoGuoJi();
  }

  /** Shows what the company can do and earns. `isForced` celebrates a rise also over a recruitment. */
  updataAbility(isForced = false): void {
    this.player.updataAbility(isForced);
  }

  /** Shows things anew before the next frame is drawn. */
  refresh(...things: Shown[]): void {
    for (const thing of things) this.refresher.mark(thing);
  }

  // Red dots.

  updataRedPoint(): void {
    if (this.checkUpdataRed()) this.dots.checkAll();
  }

  updataAllActivityRed(): void {
    this.refresh(...activityDots);
  }

  /** Whether red dots can be seen. What changes under a page is made up for when it has closed. */
  checkUpdataRed(): boolean {
    const isCovered = app.uiRoot.general.isHavePage;
    if (isCovered) this._is_updata_red = true;
    return !isCovered;
  }

  // Life.

  protected override init(): void {
    const { view } = this;
    for (const group of [view.box_top, view.box_bottom, view.box_left, view.box_right, view.image_RW])
      group.isRenderGroup = true;
    for (const name of comingLater) view[name].visible = false;
    view.box_click.mouseThrough = true;
    view.box_right2.x = Menu.FOLDED;
    if (AppConfig.passExamine) return;
    view.btn_exchange.visible = false;
    view.btn_set.x = 316;
    view.btn_notice.x = 403;
  }

  protected override onOpen(): void {
    this.initMoneyView();
    holdInput(ARRIVAL);
    timer.once(ARRIVAL, this, freeInput);
    this.scope.add(freeInput);
    this.bindButtons();
    for (const part of this.parts) part.open();
    this.scope.add(() => {
      for (const part of this.parts) part.end();
    });
    this.refresher.showAll(beginning);
    app.soundMgr.playMusic(SoundMgr.MUSIC_BACKGROUND);
    timer.frameLoop(1, this, this.update);
    this.update();
  }

  override layout(): void {
    super.layout();
    if (this.view) for (const part of this.parts) part.layout();
  }

  /** The player is back from a page. */
  onReturn(): void {
    this.offers.pushXianShiGift();
    if (!this._is_updata_red) return;
    this._is_updata_red = false;
    this.updataAllActivityRed();
  }

  update(): void {
    if (this._cd_diff1 < 0) {
      this._cd_diff1 = SHORT_WORK;
      if (this.visible && this.parent?.visible) this.tick();
    }
    this._cd_diff1 -= clock.delta;
    if (this._cd_diff2 < 0) {
      this._cd_diff2 = LONG_WORK;
      this.checkTime();
    }
    this._cd_diff2 -= clock.delta;
    this.announcements.move();
  }

  private tick(): void {
    this.activities.tick();
    this.ceremony.tick();
    this.offers.tick();
    this.events.tick();
  }

  private checkTime(): void {
    const now = app.now * 1000;
    const day = Sync.getDays(now);
    if (day !== this._cur_day) this.refresh('newcomerGift');
    if (day !== this._cur_day || Sync.getMinutes(now) === 0) this.updataAllActivityRed();
    this._cur_day = day;
    this.activities.updateMassesRank();
    this.banquet.updataYanHui();
    if (this.view.btn_xslb.visible) this.dots.check('btn_xslb');
    this.dots.check('box_mxzl');
  }

  // Presses.

  private bindButtons(): void {
    const { btn_more, btn_Change, btn_test } = this.view;
    for (const [name, press] of Object.entries(buttons))
      this.scope.tap(this.view[name as keyof typeof buttons], this.press, [press]);
    this.scope.tap(btn_more, this.showMenu);
    // It springs back mirrored, or not at all.
    this.scope.listen(btn_Change, EngineEvent.CLICK, this.changePanel);
    btn_test.visible = canDebug && AppConfig.isDebug;
    this.scope.listen(btn_test, EngineEvent.CLICK, test);
  }

  private press(press: (hud: HudPage) => unknown): void {
    if (press(this) !== false) this.settle();
  }

  private changePanel(): void {
    this.activities.change();
    this.settle();
  }

  private showMenu(): void {
    this.menu.showMore();
  }

  /** After a press that has led somewhere. */
  private settle(): void {
    this.menu.fold();
    this.menu.updataMail();
    this.clearGuideEffect();
  }
}
