/*
 * Drives the festival's main page through its states: a poster for whoever has not joined, then
 * the choice of a theme, then the songs of the day. begin() picks the state from the player's
 * bits; the server's answer arrives in onDay(), which shows the songs or leads on to the choice.
 * Watches on the player and the global object redraw single parts, while FestivalSongs and
 * CountChest draw the songs and the chest.
 */
import { app } from '../../../core/app';
import { MathUtil } from '../../../core/math/MathUtil';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { StringUtil } from '../../../core/text/StringUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import { DAY } from '../../../core/time';
import { escapeMarkup } from '../../../engine';
import type { MessageRecord } from '../../../net/protocol/codec';
import type { OperationResult } from '../../../net/protocol/OperationResult';
import { readPairs } from '../../../net/protocol/OperationResult';
import { Protocol } from '../../../net/protocol/Protocol';
import { Sync } from '../../../net/Sync';
import { isMe } from '../../../objects/player/isMe';
import { itemIds } from '../../../objects/player/itemIds';
import { PlayerData } from '../../../objects/player/PlayerData';
import { rowOfLevel } from '../../../templates/rowOfLevel';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { ToggleTip } from '../../../ui/page/tools/ToggleTip';
import { Preview } from '../../../ui/popups/preview/stageRewards';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { UIColor } from '../../../ui/registry/UIColor';
import { showRules } from '../../../ui/root/showRules';
import { askForDay, hasChosen, hasJoined, helpOf, isRecording, readDay, themeRow } from '../festivalDay';
import { CountChest } from './CountChest';
import { chooseSong, leadToStudio } from './chooseSong';
import { FestivalSongs } from './FestivalSongs';

const { ui, atlas_ui } = AssetPath;
const { BIT_IS_QUANMIN_K_GE } = PlayerData;
const POSTER_CELLS = 5;
const TIP_TIME = 4000;
/** The row of `tb_phb_good` with the rules. */
const RULES = 36;
/** The chest of each place in the group. */
const chests = [0, 6, 5, 5, 4, 4];

const general = () => app.uiRoot.general;

/** The music festival: who joins records the songs of the day, in a group of his own. */
export class MusicFestivalMainPage extends PageBase {
  override readonly viewName = 'YinYueJieUI';
  protected override _asset = ['yinyuejie', 'luzhi_tongyong'].map((name) => `${atlas_ui}${name}.atlas`);
  protected override _isTweenOpen = false;
  private songs!: FestivalSongs;
  private chest!: CountChest;
  /** The player has just joined, and meets his rivals first. */
  private isNew = false;
  private readonly joining = this.scope.asking();
  private readonly claiming = this.scope.asking();

  protected override onOpen(): void {
    const { view, scope } = this;
    // bind() reads the places from the songs and begin() draws both parts, so these two have to
    // exist first.
    this.songs = new FestivalSongs(view);
    this.chest = new CountChest(view);
    const tip = new ToggleTip(view.image_tip, view.box_tip, TIP_TIME);
    for (const part of [tip, this.chest, this.songs]) scope.add(() => part.clear());
    this.initGridView('view_join{0}', 0, POSTER_CELLS, true);
    this.initMoneyView();
    this.bind();
    this.follow();
    this.showTheme();
    this.showArtist();
    this.showCoins();
    scope.everySecond(this.tick);
    this.begin();
    this.remind();
  }

  protected override onClose(): void {
    // Leaving the page also takes down the mask, as remind() and chooseSong() do before they tell
    // of an unfinished recording.
    app.uiRoot.top.close(PageId.LOCK_MASK);
  }

  private bind(): void {
    const { view, scope } = this;
    const { large, small } = this.songs.places;
    for (const places of [large, small])
      places.forEach((place, i) => {
        // The index starts again at 0 for each size of card, so it fits songs.list in either
        // layout.
        scope.tap(place, this.onSong, [i]);
      });
    scope.tap(view.btn_join, this.join);
    scope.tap(view.box_claim, this.claim);
    scope.tap(view.btn_rank, this.showRanking);
    scope.tap(view.btn_reward, this.showRewards);
    scope.tap(view.btn_shop, this.openShop);
    scope.tap(view.btn_rule, showRules, [RULES]);
    scope.tap(view.box_coin, this.showSources);
  }

  private follow(): void {
    const { scope } = this;
    scope.receive(Protocol.MSG_QUANMING_K_GE_DATA, this.onDay);
    scope.result('OPRATE_MUSIC_FESTIVAL_NEED_REFRESH', this.refresh);
    scope.result('OPRATE_MUSIC_FESTIVAL_AWARD', this.onRankReward);
    scope.watch(app.globalMgr.globalObj, 'QuanMinKGeZhuTi', this.showTheme);
    scope.watch(app.player, 'CompanyLv', this.onLevel);
    scope.watch(app.player, ['RecordMusicState', 'QuanMinKGeState'], this.onStudio);
    scope.watch(app.player, 'QuanMinKGeStarId', this.showArtist);
    scope.watch(app.player, 'CurrencyMusic', this.showCoins);
    // The chest depends on both: recordings raise the count, and a bit tells that it has been
    // taken.
    scope.watch(app.player, ['PlayerBit', 'QuanMinKGeInfo'], this.showProgress);
    scope.watch(app.player, 'PlayerBit', this.onNewDay, BIT_IS_QUANMIN_K_GE);
  }

  // The day.

  private begin(): void {
    // The songs stay hidden until onDay() brings them, even for a player who has already chosen.
    const { box_join, box_songs, box_star } = this.view;
    box_join.visible = !hasJoined();
    box_songs.visible = false;
    box_star.visible = hasJoined();
    this.songs.hide();
    this.showProgress();
    if (!hasJoined()) {
      // Kept until chooseTheme(), so that the first answer after joining can show the rivals.
      this.isNew = true;
      this.showPoster();
    } else if (hasChosen()) askForDay();
    else this.chooseTheme();
  }

  /** With midnight another festival begins. */
  private onNewDay(): void {
    // Joining sets the same bit; that case belongs to onDay(), and only a cleared bit starts the
    // page anew.
    if (hasJoined()) return;
    general().close(PageId.MUSIC_FESTIVAL_THEME_PAGE);
    this.begin();
  }

  /** What the first place may win. */
  private showPoster(): void {
    const row = rowOfLevel(TemplateStore.data.tb_folk_rankaward, app.player.GetCompanyLv());
    const items: readonly number[] = row?.maybe_award1 ?? [];
    // The grid gets each item followed by a 0, so [7, 9] becomes [7, 0, 9, 0].
    this.updateGridView(items.flatMap((item) => [item, 0]));
    this.view.btn_join.label = '我要参赛';
  }

  private onLevel(): void {
    this.chest.showRewards();
    if (!hasJoined()) this.showPoster();
  }

  private join(): void {
    // A reward that is still waiting is taken first. The day is then asked for when the reward
    // page closes, in onRankReward(), so one tap leads there either way.
    const hasReward = app.player.GetQuanMinKGeRewardInfo() !== '';
    this.joining.ask(true, () => (hasReward ? app.network.call_quanming_k_ge_award() : askForDay()));
  }

  /**
   * Handles the answer to askForDay(), whether that was called on joining, by begin() or by
   * refresh(). Data that cannot be read changes nothing on the page.
   */
  private onDay(_: number, { data }: MessageRecord<'quanming_k_ge_data'>): void {
    const day = readDay(data);
    if (!day) return;
    this.joining.answered();
    const { box_join, box_songs, box_star } = this.view;
    box_join.visible = false;
    box_songs.visible = box_star.visible = true;
    if (hasChosen()) {
      this.songs.show(day);
      this.showProgress();
      return;
    }
    // The player's own company is left out, so someone alone in his group has no rivals to meet
    // and goes straight to the choice.
    const rivals = day.members.filter(({ guid }) => !isMe(guid));
    if (!this.isNew || rivals.length === 0) this.chooseTheme();
    else
      general().open(
        PageId.MUSIC_FESTIVAL_RIVAL_PAGE,
        (page) => page.setData(rivals),
        () => this.chooseTheme(),
      );
  }

  private chooseTheme(): void {
    // He may have looked at his rivals until midnight.
    if (!hasJoined()) return;
    // Later answers no longer open the rivals page.
    this.isNew = false;
    // Without a challenge there is nothing to do here.
    const goOn = () => {
      // Backing out of the choice closes the festival. If midnight has passed, hasJoined() is
      // false and the page stays open for the poster that begin() shows.
      if (hasJoined() && !hasChosen()) this.close();
    };
    general().open(PageId.MUSIC_FESTIVAL_THEME_PAGE, null, goOn, this.view);
  }

  /** The songs that are shown are no longer those of the day. */
  private refresh(): void {
    // Once the bit is gone, askForDay() would join the new festival unasked, so the page goes back
    // to the poster instead.
    if (hasJoined()) askForDay();
    else this.begin();
    for (const details of [PageId.MUSIC_DETAILS1, PageId.MUSIC_DETAILS2]) {
      if (!general().isOpened(details)) continue;
      general().close(details);
      app.showTip('请重新打开该界面');
    }
  }

  private onRankReward({ object, text }: OperationResult): void {
    if (!text) return;
    // The rank is an index into chests: rank 1 gives 6 and rank 4 gives 4. A missing rank, or one
    // beyond the table, gives 0.
    const { rank = 0, reward } = object;
    this.joining.answered();
    const list = MathUtil.clearUpReward(readPairs(reward));
    general().open(
      PageId.COMMON_ITEM_PAGE,
      (page) => page.setData(0, list, chests[rank] ?? 0, 0, rank),
      askForDay,
    );
  }

  // What is shown.

  private showTheme(): void {
    const theme = themeRow();
    // Without a row the name shown before stays.
    if (theme) this.view.label_theme.text = theme.name;
  }

  private showArtist(): void {
    const { view } = this;
    const artist = app.starMgr.getStarById(app.player.GetQuanMinKGeStarId());
    view.box_name.visible = view.label_collect.visible = !!artist;
    view.image_star.skin = artist ? app.starMgr.getStarIcon(artist.starId) : `${ui}yinyuejie/tu_jy.png`;
    // The look for no artist is complete at this point, so the return below leaves nothing of a
    // former artist on view.
    view.label_add.text = '暂无加成';
    if (!artist) return;
    const { album, owned, bonus } = helpOf(artist.starId);
    const name = TextHelper.getPlayerName(artist.starName || (artist.starTemp?.name ?? ''));
    const marked = (text: string) => HtmlUtil.addHtmlColor(text, UIColor.COLOR_RED);
    view.label_name.text = name;
    // innerHTML takes markup, so the name is escaped here, while label_name gets it as plain text.
    // With 5 of 12 album records owned the count reads 5/12; without an album the text has no {1}
    // and the count is dropped.
    view.label_collect.innerHTML = StringUtil.substitute(
      album.length ? '{0}专辑收集{1}张，其他已用同曲风普通唱片补齐' : '{0}没有专辑，歌曲都是同曲风普通唱片',
      marked(escapeMarkup(name)),
      marked(`${owned}/${album.length}`),
    );
    view.label_add.text = `音乐节唱片初始评分+${bonus}%`;
  }

  private showCoins(): void {
    this.view.label_coin.text = TextHelper.sampleNum(app.player.GetCurrencyMusic());
  }

  private showProgress(): void {
    // The count is taken anew from the player's recordings each time, and covers just the songs in
    // the list.
    this.chest.show(this.songs.recorded);
  }

  private onStudio(): void {
    this.songs.mark();
  }

  private tick(): void {
    const now = app.now;
    // The midnight that ends the current day: at 22:30, one and a half hours are left.
    const end = Sync.getDayZeroTime(now) + DAY;
    this.view.label_time.text = `剩余时间：${Sync.getTimeShortStr2(end - now)}`;
  }

  /** A song is still in the studio. */
  private remind(): void {
    // Without an argument isRecording() compares the studio's song with itself, so any festival
    // song counts.
    if (!isRecording()) return;
    app.uiRoot.top.close(PageId.LOCK_MASK);
    app.uiRoot.alert('尚有为未完成录制的曲目，是否前往？', leadToStudio, '前 往');
  }

  // What the player does.

  private onSong(i: number): void {
    // The list outlives hide(), so the bit is asked before the record is used. A place without a
    // song does nothing.
    const record = this.songs.list[i];
    if (!hasJoined()) app.showTip('未参赛');
    else if (record) chooseSong(record, this.songs.recorded);
  }

  private claim(): void {
    // CountChest shows box_claim only while the chest is earned and untaken, so the count is not
    // checked again here.
    this.claiming.ask(true, () => app.network.call_quanming_k_ge_count_award());
  }

  /** To ask for the ranking is to join. */
  private showRanking(): void {
    if (hasJoined()) app.open(PageId.MUSIC_FESTIVAL_TOP_PAGE, 0);
    else app.showTip('未参赛');
  }

  private showRewards(): void {
    app.open(PageId.COMMON_REWARDSHOW, Preview.QMKG, false, true);
  }

  private openShop(): void {
    general().open(PageId.MUSIC_FESTIVAL_YYSD_PAGE, null, null, this.view);
  }

  private showSources(): void {
    app.open(PageId.ITEM_GET_TUJING, itemIds.ITEM_CURRENCY_MUSIC);
  }
}
