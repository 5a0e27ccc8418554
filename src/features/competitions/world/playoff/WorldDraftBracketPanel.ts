/*
 * Runs the knock-out tab, which shows a ready page, the matches of a round or the final standings,
 * depending on the stage. A change of stage goes through showStage, which stops the playback,
 * hides the boxes, opens the right one and asks for the rounds; onRounds stores the answer, and
 * showRound and fill draw it. Rounds 0 and 1 go into a list by zone, later ones into four fixed
 * slots. A fight passes from ask through onFight and the result page to goOn, which leads the
 * automatic playback to its next match.
 */
import { app } from '../../../../core/app';
import { readObject } from '../../../../core/readJson';
import { Handler, timer } from '../../../../engine';
import { Protocol } from '../../../../net/protocol/Protocol';
import { SharedDefs } from '../../../../objects/SharedDefs';
import { headOf } from '../../../../ui/display/headPicture';
import type { Sequence } from '../../../../ui/page/Sequence';
import { TabPanelBase } from '../../../../ui/page/TabPanelBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { PageId } from '../../../../ui/registry/PageId';
import { openPage } from '../../../../ui/root/openPage';
import { editTeam } from '../chances';
import { DingliuStageInfo } from '../DingliuStageInfo';
import { type DraftMatchPair, type DraftRankEntry, ownFirst, readRounds, readStandings } from '../DraftMatch';
import { MatchView } from './MatchView';
import { PodiumView } from './PodiumView';
import { StandingsRow } from './StandingsRow';
import { type ListedMatch, WorldDraftMatchItem } from './WorldDraftMatchItem';

const { WORLD_DRAFT_STATE_AUDITIONS: AUDITIONS, WORLD_DRAFT_STATE_END: END } = SharedDefs;
const PICTURES = `${AssetPath.ui}dingliuzhizhan_js/`;
const FINAL_STANDINGS = 2;
const MARKS = [0, 1, 2, 3, 4];
/** Rounds with so many matches that they stand in a list, one zone at a time. */
const LISTED = 2;
const [EIGHT, FINAL] = [2, 4];
const PODIUM = 3;
/** The buttons below, beside each other or alone. */
const BUTTONS = { left: 118, right: 382, middle: 250 };
/**
 * Milliseconds from the start of a sequence. The sides begin to meet at 500 and need 150, so the
 * request at 650 goes out once they stand together.
 */
const AUTOMATIC = { meets: 500, asks: 650, listed: 250 };
/**
 * After this many milliseconds without a usable answer, goOn takes the playback further.
 */
const SILENCE = 5000;
const BATTLE = 7;

/** What the page before a round says of it. */
const readyPictures = [
  ['tu_shu5', 'tu_shu4', 'bt_jjs_2', 'tu_bs1'],
  ['tu_shu4', 'tu_shu3', 'bt_jjs_3', 'tu_bs1'],
  ['tu_shu3', 'tu_shu2', 'bt_jjs_4', 'tu_bs2'],
  ['tu_shu2', 'tu_shu1', 'bt_jjs_5', 'tu_bs2'],
  ['tu_shu1', 'tu_shu0', 'bt_jjs_6', 'tu_bs3'],
];
/**
 * Indexed by round and then by zone, so it has rows just for rounds 0 and 1, those below LISTED.
 */
const zonePictures = [
  ['btn_16', 'btn_16_1'],
  ['btn_8', 'btn_8_1'],
];
/** The titles of the last rounds, and of their two groups. */
const slotTitles: Readonly<Record<number, readonly string[]>> = {
  2: ['tu_4qzdz', 'tu_asq', 'tu_bsq'],
  3: ['tu_bjs', 'tu_asq', 'tu_bsq'],
  4: ['tu_js', 'bt_gyj', 'bt_gyj2'],
};

/** The knock-out: what comes next, who meets whom, and how it has ended. */
export class WorldDraftBracketPanel extends TabPanelBase<'DingLiuZhiZhan_PlayoffUI'> {
  private readonly part = this.view.view_result;
  /**
   * Indexed by round, group and match. While it is empty, fill draws no matches.
   */
  private rounds: DraftMatchPair[][][] = [];
  private slots: MatchView[] = [];
  private podium: PodiumView[] = [];
  /**
   * Keeps a repeated standings answer from drawing the podium again; opening the tab resets it.
   */
  private isPodiumShown = false;
  /** Rounds count from 0: that of the stage, and that which is shown. */
  private current = 0;
  private shown = 0;
  private isFromLeft = false;
  /** A fight that was asked for. An empty answer must not end the automatic playback. */
  private readonly asked = this.scope.asking(this.goOn, SILENCE);
  /**
   * The matches still to be played; the one in progress has been taken out and is held in playing.
   */
  private queue: MatchView[] = [];
  private playing: MatchView | undefined;
  private steps: Sequence | undefined;

  private get info(): DingliuStageInfo {
    return app.dingliuMgr.info;
  }

  protected override onOpen(): void {
    const { part, scope } = this;
    part.visible = true;
    part.list1.itemRender = WorldDraftMatchItem;
    part.list_rank.itemRender = StandingsRow;
    part.tab_sq.selectHandler = Handler.create(this, this.showZone);
    this.slots = [1, 2, 3, 4].map(
      (i) => new MatchView(part[`view_match${i}`], scope, (match) => this.ask(match)),
    );
    this.podium = [1, 2, 3].map((i) => new PodiumView(part[`view_rank${i}`]));
    this.isPodiumShown = false;
    scope.listen(this.info, DingliuStageInfo.STAGE_CHANGE, () => this.showStage());
    scope.receive(Protocol.MSG_WORLD_DRAFT_QUERY_PLAYER, (_, { data }) => this.onRounds(data));
    scope.receive(Protocol.MSG_WORLD_DRAFT_QUERY_FIGHT, (_, { data }) => this.onFight(data));
    scope.receive(Protocol.MSG_WORLD_DRAFT_RANK, (_, { data }) => this.showStandings(data));
    // After the team page the rounds are asked for again, unless the tab was closed in the
    // meantime.
    scope.tap(part.btn_tz, () => editTeam(() => this.isTabOpen && this.query()));
    scope.tap(part.btn_qw, () => this.showMatches(this.current));
    scope.tap(part.btn_hg, () => this.showMatches(FINAL));
    scope.tap(part.btn_left, () => this.turn(-1));
    scope.tap(part.btn_right, () => this.turn(1));
    for (const button of [part.btn_award, part.btn_pmjl])
      scope.tap(button, () => openPage(PageId.DINGLIU_DRAFT_AWARD_PAGE));
    timer.loop(250, this, this.tick);
    // Comes last, because it sends the first requests and the receivers above must be in place for
    // the answers.
    this.showStage(true);
  }

  protected override onClose(): void {
    this.stopPlaying();
    // A reopened tab thus waits for a new answer instead of drawing old matches.
    this.rounds = [];
    // onOpen builds new podium views, so the figures of these must be released here.
    for (const place of this.podium) place.destroy();
    this.part.list1.array = [];
    this.part.visible = false;
  }

  /** Goes back from the matches to what the stage shows by itself. */
  stepBack(): boolean {
    const { isTabOpen, part, info } = this;
    // The matches count as a side view when the stage would not show them by itself: at the end of
    // the season or before a round. During a fight stage they are the main view, so the method
    // returns false.
    const isAside = isTabOpen && part.box_2.visible && (info.stage === END || !info.isShowResult());
    if (isAside) this.showStage();
    return isAside;
  }

  private query(): void {
    app.network.call_world_draft_query_player(0, '');
  }

  // The stages of the season.

  private showStage(isOpening = false): void {
    const { part, info } = this;
    const { stage } = info;
    // Stopped before anything is redrawn, so no step of the old playback acts on the new page.
    this.stopPlaying();
    for (const box of [
      part.box_1,
      part.box_2,
      part.box_4,
      part.box_jd,
      part.image_time,
      part.btn_tz,
      part.btn_qw,
    ])
      box.visible = false;
    this.current = info.getStageType();
    if (stage === END) this.awaitStandings();
    else if (stage !== AUDITIONS) {
      if (info.isShowResult()) this.showMatches(this.current);
      else this.showReady(isOpening);
      this.showProgress();
    }
    this.query();
    // Fills the countdowns at once; otherwise old text could stand for up to 250 ms.
    this.tick();
  }

  private showReady(isOpening: boolean): void {
    const { box_1, img_type_0, img_type_1, img_area, img_icon } = this.part;
    box_1.visible = true;
    // The order of the images must match the order of the names in each row of readyPictures,
    // which has rows for rounds 0 to 4.
    [img_type_0, img_type_1, img_area, img_icon].forEach((image, i) => {
      image.skin = `${PICTURES}${readyPictures[this.current][i]}.png`;
    });
    if (isOpening) app.dingliuMgr.updateDingliuForce();
  }

  private showProgress(): void {
    const { part, current } = this;
    part.box_jd.visible = true;
    // Round 1 gives 1 / 4 = 0.25 and lights marks 0 and 1; the final fills the bar.
    part.bar.value = current / FINAL;
    for (const i of MARKS) part[`img_progress_${i}`].visible = i <= current;
  }

  private awaitStandings(): void {
    const { part } = this;
    part.box_4.visible = part.image_time.visible = true;
    // Old rows go at once; showStandings puts in the new ones when the answer arrives.
    part.list_rank.array = [];
    // Nobody waits for the result of a round any more.
    app.dingliuMgr.isAutoPlayMatch = false;
    app.network.call_world_draft_rank(FINAL_STANDINGS, '');
  }

  private tick(): void {
    const { box_jd, label_time, image_time, label_endTime } = this.part;
    if (box_jd.visible) label_time.text = this.info.getJSTimeTips();
    if (image_time.visible) label_endTime.text = `赛季结束倒计时：${this.info.getDingliuEndTime()}`;
  }

  // Matches.

  private onRounds(data: string): void {
    // An empty answer leaves the known rounds and the buttons as they are.
    if (!data) return;
    const { part, current, info } = this;
    this.rounds = readRounds(data);
    // The answer may lack the current round; the player then counts as not taking part.
    const isIn = !!this.rounds[current]?.flat().some((match) => match.hasMainPlayer());
    const isReady = part.box_1.visible;
    part.btn_qw.visible = isReady;
    // The team can be changed just on the ready page, and by a player who has a match in the
    // coming round.
    part.btn_tz.visible = isReady && isIn && info.stage !== END;
    part.btn_tz.x = BUTTONS.left;
    // With both buttons they stand at 118 and 382; alone, the second moves to 250.
    part.btn_qw.x = part.btn_tz.visible ? BUTTONS.right : BUTTONS.middle;
    // Fresh data brings an open match view back to the current round, even if an earlier one was
    // being looked at.
    if (part.box_2.visible) this.showRound(current);
  }

  private showMatches(round: number): void {
    const { part } = this;
    part.box_1.visible = part.box_4.visible = part.btn_tz.visible = part.btn_qw.visible = false;
    part.box_2.visible = true;
    this.showRound(round);
  }

  private turn(by: number): void {
    this.stopPlaying();
    // Clamped to the rounds reached so far: with current 2, a step right from 2 stays at 2, and a
    // step left from 0 stays at 0.
    this.showRound(Math.min(Math.max(this.shown + by, 0), this.current));
  }

  private showRound(round: number): void {
    const { btn_left, btn_right, tab_sq } = this.part;
    // Compared before shown is overwritten. Going from round 2 to 1 gives true, so the matches
    // slide in from the left.
    this.isFromLeft = round < this.shown;
    this.shown = round;
    btn_left.visible = round > 0;
    btn_right.visible = round < this.current;
    if (round < LISTED) {
      // Going through -1 makes 0 a change even if the first zone was already selected, so showZone
      // runs and fills the list. showZone ignores the -1 itself.
      tab_sq.selectedIndex = -1;
      tab_sq.selectedIndex = 0;
    } else this.fill();
  }

  private showZone(zone: number): void {
    const { tab_sq } = this.part;
    if (zone < 0) return;
    // Adding a child again moves it to the top, so the selected tab is drawn over its neighbour.
    tab_sq.addChild(tab_sq.items[zone]);
    this.fill(zone);
  }

  private fill(zone = 0): void {
    const { part, shown, rounds, isFromLeft } = this;
    const isList = shown < LISTED;
    part.box_game1.visible = part.box_game2.visible = false;
    // Leaves before the autoplay flag is touched, so a playback that was asked for waits until the
    // rounds arrive.
    if (rounds.length === 0) return;
    const { dingliuMgr } = app;
    // Rounds before the current one are decided; the current one is so just when the stage shows
    // results.
    const hasWinners = shown < this.current || this.info.isShowResult();
    const isAutomatic = dingliuMgr.isAutoPlayMatch && hasWinners;
    const groups = (rounds[shown] ?? []).map(ownFirst);
    // The request for playback is used up here, after being read above. Paging back to this round
    // later shows plain results.
    dingliuMgr.isAutoPlayMatch = false;
    part.box_game1.visible = isList;
    part.box_game2.visible = !isList;
    if (isList) this.fillList(groups[zone] ?? [], hasWinners, isAutomatic);
    else this.fillSlots(groups, hasWinners, isAutomatic, isFromLeft);
  }

  private fillList(matches: readonly DraftMatchPair[], hasWinners: boolean, isAutomatic: boolean): void {
    const { list1, tab_sq } = this.part;
    tab_sq.items.forEach((item, i) => {
      item.skin = `${PICTURES}${zonePictures[this.shown][i]}.png`;
    });
    const watch = (match: DraftMatchPair) => this.ask(match);
    // During playback the winner is held back from the rows, so that showResultTween can reveal
    // it.
    list1.array = matches.map(
      (match): ListedMatch => ({ match, hasWinner: hasWinners && !isAutomatic, watch }),
    );
    list1.scrollTo(0);
    for (const cell of list1.cells as WorldDraftMatchItem[]) {
      cell.show(this.isFromLeft);
      // Rows of the list all play together, without asking for the fights, while the slots below
      // take turns.
      if (isAutomatic) cell.showResultTween(AUTOMATIC.listed);
    }
  }

  /** The last rounds have so few matches that all can be seen. */
  private fillSlots(
    groups: readonly DraftMatchPair[][],
    hasWinners: boolean,
    isAutomatic: boolean,
    isFromLeft: boolean,
  ): void {
    const { part, shown, slots } = this;
    // The first name is the heading and the other two belong to the groups. Rounds below 2 have no
    // entry and must not come here.
    const [title, ...names] = slotTitles[shown];
    part.image_title.skin = `${PICTURES}${title}.png`;
    [part.image_title1, part.image_title2].forEach((image, i) => {
      image.skin = `${PICTURES}${names[i]}.png`;
    });
    // Two groups of two fill the slots in a row: a1, a2, b1, b2. Later rounds take the first match
    // of each group and leave a gap after it, so they use slots 1 and 3.
    const matches = shown === EIGHT ? groups.flat() : groups.flatMap(([first]) => [first, undefined]);
    // The filter also draws: it fills each slot that has a match, hides the others, and returns
    // the filled ones in playing order.
    const filled = slots.filter((slot, i) => {
      const match = matches[i];
      part[`view_match${i + 1}`].visible = !!match;
      if (!match) return false;
      slot.setData(match, hasWinners && !isAutomatic);
      slot.show(isFromLeft);
      return true;
    });
    if (!isAutomatic) return;
    this.queue = filled;
    this.playNext();
  }

  // Fights, on demand or one after the other.

  private playNext(): void {
    // An empty queue gives undefined, which switches autoPlaying off and ends the playback.
    this.playing = this.queue.shift();
    app.dingliuMgr.autoPlaying = !!this.playing;
    // The timed steps hold on to this match, whatever the field contains later.
    const { playing } = this;
    if (playing)
      this.steps = this.scope.play([
        [AUTOMATIC.meets, () => playing.showBattle()],
        [AUTOMATIC.asks, () => playing.query()],
      ]);
  }

  /** The fight that was played is over, or the server has nothing to tell of it. */
  private goOn(): void {
    // A fight opened by a tap also ends here; with no playback running there is nothing to go on
    // with.
    if (!this.playing) return;
    this.playing.showResult();
    // What may still be told of it comes too late.
    this.asked.answered();
    this.playNext();
  }

  private stopPlaying(): void {
    // Queue and current match go first, so a late call of goOn finds nothing to continue.
    this.queue = [];
    this.playing = undefined;
    this.steps?.cancel();
    // Closes a pending request, so that onFight drops its answer if it still comes.
    this.asked.answered();
    app.dingliuMgr.autoPlaying = false;
  }

  private ask(match: DraftMatchPair): void {
    // Taps and playback share this pending request, which onFight checks before it opens a page.
    this.asked.ask(true, () =>
      app.network.call_world_draft_query_fight(match.stage, match.group, match.index, ''),
    );
  }

  private onFight(data: string): void {
    const answer = readObject(data);
    const { fight, my_info, target_info } = answer?.fightData ?? {};
    // The order matters: an empty or incomplete answer returns before answered() is called, so the
    // request stays pending and the 5000 ms of silence still move the playback on.
    if (!my_info || !target_info || !this.asked.answered()) return;
    // The members carry the name of their company on the battle page, the rival's from target_info
    // and the own from my_info.
    for (const { rival_member, self_member } of fight ?? []) {
      rival_member.p_name = target_info.name;
      self_member.p_name = my_info.name;
    }
    const { general } = app.uiRoot;
    // Each tuple keeps the order name, picture, force, because it is spread straight into setData
    // of the result page.
    const [own, other] = [my_info, target_info].map(({ guid, head, name, force }) => {
      return [name, headOf(guid, head), force] as const;
    });
    // Follows the battle page. goOn waits until the result page is closed too, so the next match
    // does not start behind it.
    const showResult = () => {
      if (!this.isTabOpen) return;
      general.open(
        PageId.DINGLIU_DRAFT_JS_RESULT_PAGE,
        (page) => page.setData(...own, ...other, answer!.result),
        () => this.isTabOpen && this.goOn(),
      );
    };
    general.open(
      PageId.SHANGYEYANCHU_BATTLE_PAGE,
      (page) => page.setData(answer, BATTLE),
      showResult,
      this.view,
    );
  }

  // The end of the season.

  private showStandings(data: string): void {
    const { list_rank } = this.part;
    const entries: DraftRankEntry[] = readStandings(data);
    // An empty answer leaves podium and list untouched.
    if (entries.length === 0) return;
    if (!this.isPodiumShown)
      for (const [i, place] of this.podium.entries()) if (entries[i]) place.show(entries[i]);
    this.isPodiumShown = true;
    const others = entries.slice(PODIUM);
    // Counted within the rows below the podium: tenth place has index 9 among the entries and 9 -
    // 3 = 6 here. It is -1 for a player on the podium or unranked.
    const own = others.findIndex(({ player }) => player.isMainPlayer());
    list_rank.array = others;
    // The scroll is deferred until after the new array has been assigned and this method has
    // returned.
    if (own >= 0) timer.callLater(this, () => list_rank.scrollTo(own));
  }
}
