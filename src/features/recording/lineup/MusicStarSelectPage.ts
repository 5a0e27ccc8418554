/*
 * Runs the page where the stage for a song is filled and the line-up is sent off. init builds one
 * Lineup that the page, the foot and the list share. A tap on a place opens the list, and the
 * chosen artist comes back through the MUSIC_ADD_STAR event of musicMgr. seat then changes the
 * Lineup first and redraws the rest from it. start hands the ids to the server or to the rental
 * page. Explanations for the player wait in a queue of promises, one behind the other.
 */
import { app } from '../../../core/app';
import { LocalStorageMgr } from '../../../core/platform/LocalStorageMgr';
import { readList, readObject } from '../../../core/readJson';
import { clock, EngineEvent, type Node } from '../../../engine';
import { PlayerData } from '../../../objects/player/PlayerData';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getJiequName } from '../../../ui/display/texts';
import { PageBase } from '../../../ui/page/PageBase';
import { PolicyBadge } from '../../../ui/popups/PolicyBadge';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { GuideId } from '../../../ui/registry/GuideId';
import type { AnyPage } from '../../../ui/registry/PageClass';
import { PageId } from '../../../ui/registry/PageId';
import { isGuided } from '../../../ui/root/gates';
import type { StarData } from '../../artists/StarData';
import type { RecordStageSlot } from '../data/RecordStageSlot';
import { gates } from '../gates';
import { MusicMgr } from '../MusicMgr';
import type { MarketEvent } from '../rules/Company';
import { getGoldCondition } from '../texts';
import { EXTRA, Lineup } from './Lineup';
import { LineupFoot } from './LineupFoot';
import { StarChoice } from './StarChoice';
import { StarShowItem } from './StarShowItem';

const RECORDING_POLICY = 2;
/** From this company level on the player may leave places to extras. */
const EXPERIENCED = 11;
/** The lines of `tb_guide_msg` that explain things, and the hints of the mask that follow them. */
const Talk = { TYPES: [137, 138, 139, 140], FIT: [148], CLASH: [210], MARKET: [141], AFTER_MARKET: [48, 49] };
const Hint = { FIT: 1, CLASH: 4, TYPES: 6 };
/** A second tap while the server answers the first. */
const ANSWER = 1000;

/** Where the places stand, by their number. */
const formations: Readonly<Record<number, readonly (readonly [x: number, y: number])[]>> = {
  1: [[207, 203]],
  2: [
    [207, 8],
    [207, 406],
  ],
  3: [
    [207, 44],
    [41, 352],
    [372, 352],
  ],
  4: [
    [41, 44],
    [372, 44],
    [41, 392],
    [372, 392],
  ],
  5: [
    [9, 2],
    [372, 2],
    [207, 214],
    [9, 408],
    [372, 408],
  ],
};

/**
 * During this guide the close button is hidden, no tip tells of extras, and sending closes the
 * mask.
 */
const isFirstRecording = () => isGuided(GuideId.GUID_LUZHI);

/** The player puts artists on the stage for a song. */
export class MusicStarSelectPage extends PageBase {
  override readonly viewName = 'LuZhi2_XZMXUI';
  protected override _asset = ['luzhi_tongyong', 'luzhi_cpxz', 'luzhi1'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  protected override _isTweenOpen = false;

  /**
   * Stays unset when init finds no song, and so do the line-up, the foot, the list and the badge.
   */
  cpTemp!: Row<'tb_changpian'>;
  isGold = false;
  private lineup!: Lineup;
  private foot!: LineupFoot;
  private choice!: StarChoice;
  private starShowItemArr: StarShowItem[] = [];
  private policy!: PolicyBadge;
  /**
   * Until this time on the clock, sending to the server is ignored.
   */
  private answerAt = 0;
  /**
   * The end of the queue of explanations; tell hangs the next one on it.
   */
  private stories: Promise<void> = Promise.resolve();

  // What the places and the list ask.

  get posInfoArr(): readonly RecordStageSlot[] {
    return this.lineup.slots;
  }
  /** The place that is being filled, -1 for none. */
  get curIndex(): number {
    return this.choice.place;
  }
  get isOpenList(): boolean {
    return this.choice.isOpen;
  }
  /** Whether an artist stands on the place that is being filled. */
  isSelf(artist: number): boolean {
    // With curIndex at -1 there is no slot, and the answer is false.
    return this.posInfoArr[this.curIndex]?.star?.starId === artist;
  }
  /** Whether the song belongs to an artist. */
  isSpecialStar(artist: number): boolean {
    // An id of 0 means no artist, so it must not match a song whose only_stars is 0 as well.
    return artist > 0 && artist === this.cpTemp.only_stars;
  }

  protected override init(): void {
    const { view } = this;
    const info = readObject(app.player.GetRecordInfo());
    const song = TemplateStore.getChangpianTempById(app.player.GetRecordingMusicId());
    // Without a row for the song nothing below can be built. onOpen checks cpTemp for the same
    // reason.
    if (!song) {
      this.close();
      return;
    }
    this.cpTemp = song;
    this.isGold = info?.gold_state === 1;
    this.lineup = new Lineup(song, this.isGold);
    const guest = info?.guide_id > 0 ? TemplateStore.getLuzhi_openTempById(info!.guide_id) : null;
    // starIdArr holds the ids that send stored last, so the artists of the previous line-up come
    // back to their places if they still can.
    this.lineup.begin(guest, app.musicMgr.starIdArr);
    this.foot = new LineupFoot(view, this.lineup);
    this.choice = new StarChoice(this, view, this.lineup);
    this.policy = new PolicyBadge(view.view_zc);
    view.btn_close.visible = !isFirstRecording();
  }

  protected override onOpen(): void {
    const { scope, view, isGold, cpTemp } = this;
    if (!cpTemp) return;
    const { musicMgr, starMgr } = app;
    // Listening starts before the places are filled, so that an event fired meanwhile is not
    // missed.
    scope.listen(musicMgr, MusicMgr.MUSIC_ADD_STAR, this.seat);
    scope.listen(musicMgr, MusicMgr.MUSIC_FIRST_HC, this.explainClash);
    scope.listen(musicMgr, MusicMgr.MUSIC_FIRST_QH, this.explainFit);
    // Queued first, so its explanations come before those of a clash or a fit.
    this.introduce();
    this.foot.showTypes();
    // showStart adds up what showTotals has stored, so the two keep this order here and in each
    // update below.
    this.foot.showTotals();
    this.foot.showStart();
    this.makePlaces();
    view.image_jq.visible = isGold;
    view.label_jqTips.innerHTML = getGoldCondition(cpTemp);
    this.policy.init(RECORDING_POLICY, false);

    // These handlers redraw the foot and the places, so they are attached once both are there.
    scope.listen(starMgr, EngineEvent.CHANGE, this.updateStars);
    scope.watch(app.player, 'RecordEventList', this.updateMarket);
    this.useButtons();
  }

  protected override onClose(): void {
    const { starShowItemArr, foot, choice, policy } = this;
    // Any of the parts can be undefined if the page closed itself in init.
    for (const part of [...starShowItemArr, foot, choice, policy]) part?.clear();
  }

  override layout(): void {
    super.layout();
    // The list does not exist before init has built it.
    this.choice?.layout();
  }

  private useButtons(): void {
    const { scope, view, cpTemp } = this;
    const { uiRoot } = app;
    const { show_skip = 0 } = TemplateStore.getLz_configTempById(1) ?? {};
    view.btn_check.selected = false;
    // The check mark only displays the choice. Taps belong to box_skip around it, and toggleSkip
    // sets the mark.
    view.btn_check.mouseEnabled = false;
    view.box_skip.visible = cpTemp.is_boom !== 1 && app.player.GetJieQu() >= show_skip;
    view.btn_help.visible = gates.isOpenHelp;
    view.btn_recycle.visible = gates.isOpenMarket;
    scope.tap(view.btn_start, this.start);
    scope.tap(view.box_skip, this.toggleSkip);
    scope.tap(view.btn_qw, this.recruit);
    scope.tap(view.btn_help, () => uiRoot.general.open(PageId.MUSIC_MAX));
    scope.tap(view.btn_recycle, () => uiRoot.general.open(PageId.MUSIC_MARKET_PAGE));
    scope.tap(view.box_xq, () => app.open(PageId.TUJIAN_RECORD_XQ_PAGE, cpTemp.id));
    // The number is an index into the counts of the foot: 0 for the genre, 1 to 3 for the types.
    scope.tap(view.box_qf, this.showTypeEffects, [0]);
    for (const type of [1, 2, 3]) scope.tap(view[`box_starType${type}`], this.showTypeEffects, [type]);
  }

  // The stage.

  private makePlaces(): void {
    const { view, posInfoArr } = this;
    // All five boxes are hidden first, then as many are shown as the song has places.
    for (let i = 1; i <= 5; i++) view[`box_Star${i}`].visible = false;
    this.starShowItemArr = posInfoArr.map((slot, i) => {
      const place = view[`box_Star${i + 1}`];
      const item = new StarShowItem(place, this);
      item.setData(slot, !!slot.star);
      place.visible = true;
      // The number of places picks the formation: with three of them, index 1 stands at 41, 352.
      place.position.set(...formations[posInfoArr.length][i]);
      this.scope.tap(place.box_root, this.choosePlace, [i]);
      return item;
    });
  }

  private choosePlace(place: number): void {
    // Takes away the pointer that start may have put on an empty place.
    this.clearGuideEffect();
    // The list is already there for this place.
    if (place === this.curIndex) return;
    const { isNpc, isOpen } = this.posInfoArr[place];
    if (isNpc) app.showTip('剧情艺人不可更换！~');
    // An artist who belongs to the story keeps his place, and a closed place takes nobody.
    if (isNpc || !isOpen) return;
    this.choice.open(place);
  }

  /** An artist takes the place that is being filled, and everything follows. */
  private seat(star: StarData): void {
    const place = this.curIndex;
    // No place is being filled, so there is nothing to seat him on.
    if (place < 0) return;
    // Comes first, so that a further tap in the list no longer counts.
    this.choice.hideList();
    this.lineup.seat(star, place);
    this.foot.showTypes();
    // Extras join before the totals are taken, so what they bring is included.
    this.fillWithExtras();
    this.foot.showTotals();
    this.updatePlaces(star);
    this.foot.showStart();
    // Needs the counts that showTypes has just renewed.
    this.tellNews(star);
    this.tellTired(star);
    this.choice.close();
  }

  private fillWithExtras(): void {
    // The line-up is asked first because the call itself seats the extras. During the first
    // recording they are seated too, only without the tip.
    if (this.lineup.fillWithExtras() && !isFirstRecording())
      app.showTip('其他位置没有可以上阵的艺人，已自动填充草根艺人！');
  }

  private updatePlaces(newcomer?: StarData): void {
    for (const [i, item] of this.starShowItemArr.entries()) {
      const slot = this.posInfoArr[i];
      // Compared by object: only a place that holds this very StarData counts as newly taken.
      // Without a newcomer no place does.
      item.setData(slot, !!newcomer && slot.star === newcomer);
    }
  }

  private tellNews(star: StarData): void {
    const news = this.lineup.newsOf(star, this.foot.counts);
    if (!news) return;
    // One that still tells of the artist before goes on with this one.
    app.uiRoot.general.openAndWait(PageId.MUSIC_SZ_TIPS, (page) =>
      page.setData(star.starId, news.skill, news.type, news.count),
    );
  }

  private tellTired(star: StarData): void {
    // Only the lowest energy step, index 0, is worth a warning.
    if (star.getEnergyIdx() !== 0) return;
    for (const item of this.starShowItemArr) {
      const id = item.posInfo?.star?.starId;
      // Places with extras are left as they are. Elsewhere the tip shows for the newcomer and goes
      // for the others.
      if (id === EXTRA) continue;
      if (id === star.starId) item.showTips(300);
      else item.hideTips();
    }
  }

  /** The server has changed artists: what they bring has changed too. */
  private updateStars(): void {
    this.foot.showTotals();
    this.foot.showStart();
    this.updatePlaces();
  }

  private updateMarket(): void {
    this.foot.showTotals();
    this.foot.showStart();
    for (const item of this.starShowItemArr) item.updateUI(true);
  }

  // Buttons.

  private showTypeEffects(type: number): void {
    const { counts } = this.foot;
    const [genre] = this.cpTemp.label;
    app.open(PageId.MUSIC_STAR_TYPE, type, counts[type], this.posInfoArr.length, genre);
  }

  private toggleSkip(): void {
    const { btn_check } = this.view;
    const { open_kslz = 0, open_lzdg = 0 } = TemplateStore.getOpen_configTempById(1) ?? {};
    const isFestival = app.player.GetRecordType() === PlayerData.RECORD_TYPE_QMKG;
    // The festival has a district threshold of its own; other recordings go by the gate, which a
    // player's bit can open too.
    const isOpen = isFestival ? app.player.GetJieQu() >= open_kslz : gates.isOpenLZSkip;
    // While skipping is locked the mark is cleared, whatever it was, and the player is told what
    // is needed.
    btn_check.selected = isOpen && !btn_check.selected;
    if (isOpen) return;
    if (isFestival) app.showTip(`达到${getJiequName(open_kslz)}后可开启音乐节快速录制`);
    else app.uiRoot.alertOpen(0, open_lzdg, 1);
  }

  private recruit(): void {
    this.choice.close();
    app.uiRoot.general.open(PageId.SELECT_CARD);
  }

  private async start(): Promise<void> {
    // emptySlot looks at open places only. In allIds an open or closed place without an artist
    // carries the id of an extra.
    const { emptySlot, allIds } = this.lineup;
    if (!emptySlot) {
      this.send(allIds);
      return;
    }
    // At level 10 the player is pointed to the empty place and nothing is sent; from 11 on a popup
    // comes instead.
    if (app.player.GetCompanyLv() < EXPERIENCED) {
      // Slots count from 0 and boxes from 1: index 2 is box_Star3.
      this.addGuideEffect(`box_Star${emptySlot.index + 1}`);
      app.showTip('请上阵艺人！~');
      return;
    }
    const { general } = app.uiRoot;
    let popup: AnyPage | undefined;
    await general.openAndWait(PageId.MUSIC_TIPS, (page: AnyPage) => {
      popup = page;
      page.setData(this.posInfoArr);
    });
    // Without ids from the popup nothing is sent. This page may also have closed during the wait.
    if (popup?.starIds?.length && this.isOpened) this.send(popup.starIds);
  }

  /** The line-up goes to the server, or first to where the player borrows somebody. */
  private send(ids: readonly number[]): void {
    const { musicMgr, network, uiRoot } = app;
    const skip = Number(this.view.btn_check.selected);
    // Remembered as a copy before the ways part, so the next visit finds it whichever way is
    // taken.
    musicMgr.starIdArr = [...ids];
    // The rental page receives the ids and the skip flag and takes over; this page makes no call
    // to the server then.
    if (gates.isShowStarRent) {
      app.open(PageId.MUSIC_STAR_RENT_PAGE, ids, skip);
      this.close();
      return;
    }
    // A tap at 5000 blocks until 6000: one at 5999 is dropped, one at 6000 is sent.
    if (clock.now < this.answerAt) return;
    this.answerAt = clock.now + ANSWER;
    network.call_record_select_star(JSON.stringify(ids), skip, 0);
    if (isFirstRecording()) uiRoot.top.close(PageId.LOCK_MASK);
  }

  // What the player is told the first time: one thing after the other.

  private introduce(): void {
    const { localStorageMgr } = app;
    if (gates.isOpenStarType && localStorageMgr.getItem(LocalStorageMgr.IS_FIRST_STAR_TYPE) !== '1') {
      // Marked before it is told, so closing the page early does not bring the explanation back.
      localStorageMgr.setItem(LocalStorageMgr.IS_FIRST_STAR_TYPE, 1);
      this.tell(() => this.explain(Talk.TYPES, this.view.box_cal, false, Hint.TYPES));
    }
    if (gates.isOpenMarket) this.tell(this.showMarket);
  }

  /**
   * The place counts from 1 here, as it goes into the name of the box unchanged.
   */
  private explainClash(place: number): void {
    this.tell(() => this.explain(Talk.CLASH, this.view[`box_Star${place}`].image_style, true, Hint.CLASH));
  }
  private explainFit(place: number): void {
    this.tell(() => this.explain(Talk.FIT, this.view[`box_Star${place}`].image_style, true, Hint.FIT));
  }

  private tell(story: (this: this) => Promise<void>): void {
    // The check runs when the turn comes, not when the story is queued, so stories left over when
    // the page closes are skipped.
    this.stories = this.stories.then(() => (this.isOpened ? story.call(this) : undefined));
  }

  private async explain(
    lines: readonly number[],
    target: Node,
    isCircle: boolean,
    hint: number,
  ): Promise<void> {
    await this.talk(lines);
    // The page may have closed during the talk, and the mask would then point at a node that is
    // gone.
    if (!this.isOpened) return;
    await app.uiRoot.top.openAndWait(PageId.LOCK_MASK, (mask) => mask.setData(target, true, isCircle, hint));
  }

  /** The papers have something new. */
  private async showMarket(): Promise<void> {
    const { localStorageMgr, uiRoot } = app;
    // Only the first event of the list counts.
    const [event] = readList<MarketEvent>(app.player.GetRecordEventList());
    const [news, artist] = localStorageMgr.getMarketOpen().map(Number);
    // Both ids must match for the news to be known already: the same news about another artist
    // opens the market again.
    if (!event || (Number(event.des_id) === news && Number(event.star_id) === artist)) return;
    const isFirst = localStorageMgr.getItem(LocalStorageMgr.IS_FIRST_MARKET) !== '1';
    if (isFirst) await this.talk(Talk.MARKET);
    // On a first visit the talk has taken time, so the page may be gone.
    if (!this.isOpened) return;
    await uiRoot.general.openAndWait(PageId.MUSIC_MARKET_PAGE);
    if (isFirst && this.isOpened) await this.talk(Talk.AFTER_MARKET);
  }

  private talk(lines: readonly number[]): Promise<void> {
    return app.uiRoot.general.openAndWait(PageId.NPC_TALK_PAGE, (page) => page.setData(lines));
  }
}
