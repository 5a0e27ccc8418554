/*
 * Lets the player pick an opponent and challenge them, either at once or by way of the page before
 * the fight. Opening registers the replies and watches first and then asks for opponents; the
 * answer fills the list, and each entry carries its own `challenge`. A fight ends in `showResult`
 * or, if the opponent is no longer valid, in `onChanged`. Both release the guard `fighting` and
 * lead to a new request for the list.
 */
import { app } from '../../../../core/app';
import { highestFirst } from '../../../../core/highestFirst';
import { ClientData } from '../../../../core/platform/ClientData';
import { readList, readObject } from '../../../../core/readJson';
import { TextHelper } from '../../../../core/text/TextHelper';
import { timer } from '../../../../engine';
import { Protocol } from '../../../../net/protocol/Protocol';
import { ownHead } from '../../../../ui/display/headPicture';
import { TabPanelBase } from '../../../../ui/page/TabPanelBase';
import { PageId } from '../../../../ui/registry/PageId';
import { openPage } from '../../../../ui/root/openPage';
import { ownTeam } from '../challenges';
import { canChallenge, chancesText, editTeam, isAuditionOver } from '../chances';
import type { AuditionResult } from '../fights/DingliuDraftResultPage';
import { ChallengeChests } from './ChallengeChests';
import { type WorldDraftOpponent, WorldDraftOpponentItem } from './WorldDraftOpponentItem';

const { DINGLIU_DRAFT_JUMP: SKIPS } = ClientData;
/**
 * The first is sent on opening and after a fight, the second only when the player asks for other
 * opponents.
 */
const [SAME_LIST, NEW_LIST] = [1, 2];
const REFRESH_PAUSE = 5000;
const SLIDE = 80;

/** Whom the player can challenge for a higher score. */
export class WorldDraftAuditionPanel extends TabPanelBase<'DingLiuZhiZhanUI'> {
  /** A second tap would use up another challenge. */
  private readonly fighting = this.scope.asking();
  private readonly part = this.view.view_draft;

  getCheckState(): boolean {
    return this.part.btn_check.selected;
  }

  protected override onOpen(): void {
    const { part, scope } = this;
    const { general } = app.uiRoot;
    // While the page before the fight is open, this panel ignores fight results and changed
    // opponents, so they are not handled here as well.
    const isAlone = () => !general.isOpened(PageId.DINGLIU_DRAFT_FIGHT_PRE_PAGE);
    part.visible = true;
    part.list_rank.itemRender = WorldDraftOpponentItem;
    // Opponents from an earlier opening must not be tapped while the new answer is on its way.
    part.list_rank.array = [];
    part.btn_refresh.disabled = false;
    part.btn_check.selected = app.clientDataRemoteMgr.getCommonBit(SKIPS);
    part.txt_name.text = TextHelper.getPlayerName(app.player.GetName(), true);
    part.view_head.img_head.skin = ownHead();
    scope.receive(Protocol.MSG_WORLD_DRAFT_SELECT, (_, { data }) => this.showOpponents(data));
    scope.receive(Protocol.MSG_WORLD_DRAFT_FIGHT, (_, { result }) => isAlone() && this.showResult(result));
    scope.result('OPRATE_WORLD_DRAFT_NOT_TARGET', () => isAlone() && this.onChanged());
    scope.watch(app.player, 'WorldDraftRank', this.showScore);
    scope.watch(app.player, ['WorldDraftBuyCount', 'WorldDraftFightCount'], this.showChances);
    scope.watch(app.player, 'WorldDraftTeamInfo', this.showForce);
    scope.tap(part.btn_lineup, () => editTeam());
    scope.tap(part.btn_record, () => openPage(PageId.DINGLIU_DRAFT_RECORD_PAGE));
    scope.tap(part.btn_refresh, this.refresh);
    scope.tap(part.btn_check, this.keepCheck);
    // No reference is needed, because the chests tie themselves to the scope and end with it.
    new ChallengeChests(part, scope);
    this.ask();
    this.showScore();
    this.showChances();
    this.showForce();
    scope.everySecond(this.tick);
  }

  protected override onClose(): void {
    this.part.visible = false;
  }

  private ask(type = SAME_LIST): void {
    app.network.call_world_draft_select(type, '');
  }

  // What is shown.

  private showOpponents(data: string): void {
    // An empty answer keeps the present list.
    if (!data) return;
    const { list_rank } = this.part;
    const opponents = readList<WorldDraftOpponent>(data);
    // The position is noted before sorting, since the server knows opponents by its own order.
    // With scores 100, 300 and 200 the first row shows 300 but keeps position 1, and its challenge
    // sends 2.
    list_rank.array = opponents
      .map((opponent, pos) => ({ opponent, pos, challenge: () => this.challenge(opponent, pos) }))
      .sort(highestFirst(({ opponent }) => opponent.rank));
    this.openEffList(list_rank, SLIDE, SLIDE);
  }

  private showScore(): void {
    const score = TextHelper.sampleNum(app.player.GetWorldDraftRank());
    this.part.txt_score.text = `积分：${score}`;
  }

  private showChances(): void {
    this.part.txt_remain.text = chancesText();
  }

  private showForce(): void {
    // Worked out for the player's own team, so a change of `WorldDraftTeamInfo` has to run this
    // again.
    const force = Math.floor(app.pvpMgr.getPvpForce(ownTeam()));
    this.part.txt_force.text = `能力:${TextHelper.sampleNum(force)}`;
  }

  private tick(): void {
    // Blank outside the auditions and once their time is up.
    this.part.txt_remain_time.text = app.dingliuMgr.info.getHXTimeTips();
  }

  // What the player does.

  private keepCheck(): void {
    // Stores the box as it stands after the tap, and `onOpen` restores it from the same bit.
    app.clientDataRemoteMgr.setCommonBit(SKIPS, this.getCheckState());
  }

  private refresh(): void {
    // Leaves before the button is blocked, so nothing is sent after the auditions.
    if (isAuditionOver()) return;
    const { btn_refresh } = this.part;
    this.ask(NEW_LIST);
    // Blocked for five seconds after each request, whether or not the answer has come.
    btn_refresh.disabled = true;
    timer.once(REFRESH_PAUSE, this, () => {
      btn_refresh.disabled = false;
    });
  }

  private challenge(opponent: WorldDraftOpponent, pos: number): void {
    // Checked before either way, so the page before the fight does not open for a team that may
    // not challenge.
    if (!canChallenge(ownTeam())) return;
    // With the box ticked the fight starts at once. The guard then holds back further taps until a
    // result or a changed opponent comes in. The call counts positions from 1.
    if (this.getCheckState()) this.fighting.ask(true, () => app.network.call_world_draft_fight(pos + 1, ''));
    else
      app.uiRoot.general.open(
        PageId.DINGLIU_DRAFT_FIGHT_PRE_PAGE,
        (page) => page.setData(opponent, pos),
        null,
        this.view,
      );
  }

  private showResult(text: string): void {
    const result = readObject(text) as AuditionResult | undefined;
    if (!result) return;
    // Has to happen for each readable result, or the next direct challenge would stay blocked.
    this.fighting.answered();
    // Closing the result asks for opponents again, but only while this tab is still open.
    app.uiRoot.general.open(
      PageId.DINGLIU_DRAFT_RESULT_PAGE,
      (page) => page.setData(result),
      () => this.isTabOpen && this.ask(),
    );
  }

  /**
   * No fight took place, so the guard is released and the outdated list is requested anew before
   * the player is told.
   */
  private onChanged(): void {
    this.fighting.answered();
    this.ask();
    app.showTip('对手信息已经变化');
  }
}
