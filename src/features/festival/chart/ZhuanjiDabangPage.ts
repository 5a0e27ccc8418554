/*
 * Runs the window of the weekly album chart: it shows the album, its artists, the player's place
 * and the time left, and leads on to recording, tasks and ranking. `onOpen` binds input and data
 * first and then draws. `updateAlbum` rebuilds `songs` and `wheel` together from the player's
 * data, and closes the page if the week has no album. Pointer events go on to whichever wheel
 * exists at that moment. The page also closes itself when its event is over.
 */
import { app } from '../../../core/app';
import { readObject } from '../../../core/readJson';
import { TextHelper } from '../../../core/text/TextHelper';
import { EngineEvent, type PointerInput, stage, timer, tween } from '../../../engine';
import { Sync } from '../../../net/Sync';
import { EventType, isRunning } from '../../../objects/global/timedEvents';
import { PlayerData } from '../../../objects/player/PlayerData';
import { SharedDefs } from '../../../objects/SharedDefs';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { GuidePlace } from '../../../ui/registry/GuidePlace';
import { PageId } from '../../../ui/registry/PageId';
import { askRanking, type Ranking } from '../../../ui/results/askRanking';
import { showRules } from '../../../ui/root/showRules';
import { OfferedRecord } from '../../recording/data/choices';
import { MusicMgr } from '../../recording/MusicMgr';
import { AlbumWheel } from './AlbumWheel';
import { chartAlbum, coverCount, isSungToday, weekOf } from './chart';
import { AlbumSongs, songName } from './songs';

const { RANK_TYPE_ZJDB } = SharedDefs;
const RANKED = 100;
const RULES = 37;
const STARS = 3;
/** The mode of the ranking window that shows this chart. */
const CHART = 1;
const ARTISTS = { count: 4, width: 98, room: 394 };
const TIP = { grow: 200, time: 2000 };

/** The album of the week: the company sings one song of it a day, and the sales decide its place on the chart. */
export class ZhuanjiDabangPage extends PageBase {
  override readonly viewName = 'ZhuanJiDaBangUI';
  protected override _asset = ['zhuanjidabang', 'tongyong_huodong'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  protected override _isTweenOpen = false;
  private songs!: AlbumSongs;
  private wheel: AlbumWheel | undefined;

  protected override onOpen(): void {
    const { view, scope } = this;
    // Checked before anything is bound, so that a page opened outside the event leaves with a tip
    // and no listeners.
    if (!isRunning(EventType.ZJDB)) {
      app.showTip('活动未开启~');
      this.close();
      return;
    }
    this.initMoneyView();
    scope.tap(view.btn_zj_top, this.showRanking);
    scope.tap(view.box_zj_tips, this.showTip);
    scope.tap(view.btn_tip, showRules, [RULES]);
    scope.tap(view.btn_task, this.showTasks);
    scope.tap(view.view_center.btn_luzhi, this.record);
    scope.listen(view.c_panel, EngineEvent.MOUSE_DOWN, this.press);
    // Move and release are heard on the whole stage, or a finger that leaves the panel would stay
    // pressed for the wheel.
    scope.listen(stage, EngineEvent.MOUSE_MOVE, this.drag);
    scope.listen(stage, EngineEvent.MOUSE_UP, this.release);
    // A new week brings another album, and a new cover moves the current song on, so both rebuild
    // the wheel.
    scope.watch(app.player, 'ActiveQiShu', this.updateAlbum, EventType.ZJDB);
    scope.watch(app.player, 'ZhuanJiDaBangInfo', this.updateAlbum);
    scope.watch(app.player, 'CurrencyMusic', this.updateCoins);
    scope.watch(app.player, ['ZhuanJiDaBangTaskBit', 'PlayerBit'], this.updateToday);
    scope.add(() => this.clearWheel());
    view.box_tip.visible = false;
    askRanking(scope, RANK_TYPE_ZJDB, RANKED, this.showPlace);
    this.updateCoins();
    this.updateToday();
    // Without an album the page has closed itself by now, and must not start a clock or open the
    // introduction.
    if (!this.updateAlbum()) return;
    this.wheel?.enter();
    scope.everySecond(this.updateTime);
    this.introduce();
  }

  /** The first time in each week the player hears of the album. */
  private introduce(): void {
    const week = weekOf(app.player);
    // Text that holds no number parses to NaN, which equals no week, so the introduction opens
    // then too.
    if (Number.parseInt(app.localStorageMgr.getOpenZjdb(), 10) === week) return;
    app.uiRoot.general.open(PageId.MUSIC_FESTIVAL_ZJDB_PLAYER);
    app.localStorageMgr.setOpenZjdb(`${week}`);
  }

  // What is shown.

  private updateCoins(): void {
    this.view.label_jnb.text = TextHelper.sampleNum(app.player.GetCurrencyMusic());
  }

  private updateToday(): void {
    const { view } = this;
    // Tells what is left of the day's one recording, not what is used: `1/1` before it and `0/1`
    // after.
    view.txt_zj_times.text = isSungToday(app.player) ? '0/1' : '1/1';
    view.img_task_red.visible = app.activityMgr.getZhuanJiDaBangTask();
  }

  private updateAlbum(): boolean {
    const { view } = this;
    const album = chartAlbum(app.player);
    if (!album) {
      this.close();
      return false;
    }
    const { view_album: cover } = view;
    cover.img_head.skin = `${AssetPath.icon}${album.album_icon}.jpg`;
    cover.img_quality.skin = `${AssetPath.ui}tongyong/tu_di_zj5.png`;
    cover.img_quality1.skin = `${AssetPath.ui}tongyong/tu_di_zj5_1.png`;
    cover.image_star.visible = cover.image_stage.visible = false;
    view.txt_zj_name.text = album.album_name;
    view.txt_zj_num.text = `已完成曲目：${coverCount(app.player)}/${album.contain_record.length}`;
    view.txt_zj_desc.text = album.album_introduce;
    this.showArtists();
    // The old wheel goes first, since both would put their cells into the same container.
    this.clearWheel();
    this.songs = new AlbumSongs(app.player);
    this.wheel = new AlbumWheel(view, this.songs);
    return true;
  }

  /** Who sings this album better than others. */
  private showArtists(): void {
    const { view } = this;
    const { count, width, room } = ARTISTS;
    const limit = readObject(app.globalMgr.globalObj.GetZhuanJiDaBangLimit());
    // A value like `{"star":[2,3,4]}` gives three artists; without a list there are none, and all
    // slots are hidden.
    const artists: number[] = Array.isArray(limit?.star) ? limit.star.slice(0, count) : [];
    // The literal tuple lets the compiler check the names of the slots. It has to agree with
    // `ARTISTS.count`.
    for (const i of [0, 1, 2, 3] as const) {
      const slot = view[`view_zj_limit${i}`];
      slot.visible = i < artists.length;
      if (!slot.visible) continue;
      slot.image_head.skin = app.starMgr.getStarIcon(artists[i]);
      slot.view_stars.visible = slot.lab_name.visible = false;
    }
    // Centres the slots in use: three of them leave (394 - 98 * 3) / 2 = 50 on the left.
    view.box_limit.x = (room - width * artists.length) / 2;
  }

  private clearWheel(): void {
    this.wheel?.destroy();
    this.wheel = undefined;
  }

  private updateTime(): void {
    // An event that the manager does not know counts as ended, and the page closes.
    const end = app.activityMgr.getYysdDataByType(EventType.ZJDB)?.end_time ?? 0;
    const rest = end - app.now;
    this.view.txt_zj_time.text = rest > 0 ? Sync.getTimeShortStr9(rest) : '00分00秒';
    if (rest <= 0) this.close();
  }

  private showPlace({ place }: Ranking<unknown>): void {
    this.view.txt_zj_top.text = `${place || '未上榜'}`;
  }

  // What the player does.

  private press(input: PointerInput): void {
    this.wheel?.press(input);
  }
  private drag(input: PointerInput): void {
    this.wheel?.drag(input);
  }
  private release(): void {
    this.wheel?.release();
  }

  private record(): void {
    const { songs, wheel } = this;
    const { general } = app.uiRoot;
    // While the wheel turns nothing is chosen, and the tap is dropped.
    const song = wheel?.chosen;
    if (!song) return;
    if (app.player.GetPlayerBit(PlayerData.BIT_IS_ZHUANJIDABANG)) app.showTip('今天次数已用完哦！');
    else if (app.player.GetZhuanJiDaBangState() > 0) {
      app.guideMgr.gotoPage(GuidePlace.STUDIO);
      general.close(PageId.ACTIVITY_YYSD_MAIN_PAGE);
      this.close();
    } else {
      // `songs.place` is the index of the current song in the album, not a row of the wheel. It
      // fits `song` as long as the button is offered for the current song alone.
      const offer = new OfferedRecord(songs.place, song, songName(song), 0);
      offer.starLv = STARS;
      app.musicMgr.openRecordDetail(offer, MusicMgr.TYPE_ZJDB);
    }
  }

  private showRanking(): void {
    app.open(PageId.MUSIC_FESTIVAL_TOP_PAGE, CHART);
  }
  private showTasks(): void {
    app.uiRoot.general.open(PageId.ZHUANJIDABANG_TASK);
  }

  private showTip(): void {
    const { box_tip } = this.view;
    // A second tap would otherwise start the growth anew under a timer that already runs.
    if (box_tip.visible) return;
    box_tip.visible = true;
    box_tip.scaleBoth(0);
    tween.to(box_tip, { scaleX: 1, scaleY: 1 }, TIP.grow, 'sineOut');
    timer.once(TIP.time, this, this.hideTip);
  }
  private hideTip(): void {
    this.view.box_tip.visible = false;
  }
}
