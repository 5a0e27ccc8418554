/*
 * Drives the main battle tab, which shows one of three boxes depending on the phase that groupMgr
 * reports. Opening wires the buttons and server messages, then applyState stores the phase,
 * switches the boxes and hands over to refresh and showTime. During preparation refresh draws the
 * line-up, and one button sends a complete new arrangement as text. In the results phase the
 * ranking is requested once the battle has been seen, and onResult draws the answer. The stored
 * phase decides what refresh draws, which countdown label is used and whether an answer still
 * counts, so applyState has to set it first.
 */
import { app } from '../../../core/app';
import { readObject } from '../../../core/readJson';
import { TextHelper } from '../../../core/text/TextHelper';
import { EngineEvent, Handler, type Image, type Label, type PointerInput } from '../../../engine';
import type { MessageRecord } from '../../../net/protocol/codec';
import { Protocol } from '../../../net/protocol/Protocol';
import { TemplateStore } from '../../../templates/TemplateStore';
import { showGenres } from '../../../ui/display/composites';
import { guildLogo } from '../../../ui/display/guildLogo';
import { RewardRow } from '../../../ui/page/services/RewardRow';
import { TabPanelBase } from '../../../ui/page/TabPanelBase';
import { PageId } from '../../../ui/registry/PageId';
import { openPage } from '../../../ui/root/openPage';
import { watchGuild } from '../followGuild';
import { allows } from '../rules/posts';
import { arrangementText, isClosed, restOfBattle } from './arrangement';
import { type GroupBattleSlotData, GroupBattleSlotItem } from './GroupBattleSlotItem';

/** How the battle stands. */
const State = { REST: 0, PREPARATION: 1, RESULTS: 2 } as const;
/** What the ranking is asked for. */
const RESULT = 0;
const CELLS = 4;
/**
 * The template id whose award is shown to a guild without a rank: `my_rank` 0 looks up row 9.
 */
const UNRANKED = 9;

/**
 * One entry of `ranks` in the answer. onResult also builds one by hand for the own guild.
 */
interface Standing {
  readonly name: string;
  readonly total_hp: number;
  readonly icon_id: number;
}

/** Before the battle who fights for the guild, afterwards how it has ended. */
export class GroupBattlePanel extends TabPanelBase<'JiTuanZhanUI'> {
  private rewards: RewardRow | undefined;
  private state: number = State.REST;
  /**
   * Runs as a field initialiser, so `scope` must be usable as soon as the base constructor has
   * returned.
   */
  private readonly claiming = this.scope.asking(this.showClaim);

  protected override onOpen(): void {
    const { view_shz: view } = this.view;
    const { scope } = this;
    // Created at the first opening and kept for later ones; onClose leaves it alone and destory
    // clears it.
    this.rewards ??= new RewardRow(view, 'grid{0}', 0, CELLS);
    view.visible = true;
    view.list_slot.itemRender = GroupBattleSlotItem;
    view.list_slot.selectEnable = false;
    view.list_slot.mouseHandler = Handler.create(this, this.onSlot);
    scope.tap(view.btn_own, openPage, [PageId.GROUP_BATTLE_GRZR]);
    scope.tap(view.btn_onekey, this.arrange);
    scope.tap(view.btn_get, this.claim);
    scope.tap(view.btn_replay, this.replay);
    scope.result('OPRATE_JITUAN_FIGHT_BZ_FAILURE', () => app.showTip('安排失败！~'));
    scope.receive(Protocol.MSG_JITUAN_FIGHT_RANK, this.onResult);
    // A change of either field runs the whole of applyState, so in the results phase it also
    // repeats the rank request once the battle has been seen.
    scope.watch(app.globalMgr.globalObj, ['JiTuanFightState', 'JiTuanFightTime'], this.applyState);
    watchGuild(scope, this.refresh);
    // Stores the current phase before the timer starts, because showTime picks its label by
    // `state`, which until now holds REST or the phase of the last opening.
    this.applyState();
    scope.everySecond(this.showTime);
  }

  protected override onClose(): void {
    this.view.view_shz.visible = false;
  }

  override destory(): void {
    // A panel that was never opened has no reward row to clear.
    this.rewards?.clear();
    super.destory();
  }

  private applyState(): void {
    const { box_ready, box_result, box_rest } = this.view.view_shz;
    [this.state] = app.groupMgr.getGroupBattleState() ?? [State.REST];
    const { state } = this;
    box_rest.visible = state === State.REST;
    box_ready.visible = state === State.PREPARATION;
    box_result.visible = state === State.RESULTS;
    this.refresh();
    this.showTime();
    if (state !== State.RESULTS) return;
    // Whoever has not seen the battle is shown it first. The callback then runs applyState again
    // and relies on hasSeenBattle being set by that time, otherwise the battle would start once
    // more. It does nothing if the tab has been closed meanwhile.
    if (app.groupMgr.hasSeenBattle) app.network.call_jituan_fight_rank(RESULT, '');
    else app.groupMgr.watchBattle(undefined, () => this.isTabOpen && this.applyState());
  }

  /**
   * Redraws what depends on guild data and sends nothing, so watchGuild may run it often without
   * asking for the ranking again.
   */
  private refresh(): void {
    if (this.state === State.PREPARATION) this.showLineUp();
    if (this.state === State.RESULTS) this.showClaim();
  }

  private showTime(): void {
    const { label_rest, label_time, label_get_time, btn_own } = this.view.view_shz;
    // The labels stand in the order of the State values, so phase 1 picks label_time.
    const label = [label_rest, label_time, label_get_time][this.state];
    const text = restOfBattle();
    label.visible = text !== '';
    label.text = text;
    // Read again because the remaining seconds are not kept in a field. In phase 1, 7200 seconds
    // leave the button usable and 3600 disable it.
    const [state, seconds] = app.groupMgr.getGroupBattleState() ?? [State.REST, 0];
    btn_own.disabled = isClosed(state, seconds);
    btn_own.label = btn_own.disabled ? '已截止' : '个人阵容';
  }

  // Before the battle.

  private get mayArrange(): boolean {
    // Worked out at each read, so a changed post counts at the next tap on a slot.
    return allows(app.groupMgr.getMyMemberInfo()?.post, 'manage');
  }

  private showLineUp(): void {
    const { view_shz: view } = this.view;
    const { groupMgr } = app;
    const { mayArrange } = this;
    const lineUp = groupMgr.getGroupFightStars();
    // The keys are place numbers held as strings. Integer keys are iterated in ascending order, so
    // list row 0 is place 1.
    const rows: GroupBattleSlotData[] = Object.entries(lineUp).map(([index, starInfo]) => ({
      index: Number(index),
      starInfo,
      mayArrange,
    }));
    // An empty place turns into an empty array and drops out. One artist in twelve places
    // therefore gives 1/12, and the force sums only those who stand somewhere.
    const stars = rows.flatMap(({ starInfo }) => starInfo ?? []);
    const force = stars.reduce((sum, star) => sum + star.force, 0);
    view.btn_onekey.visible = mayArrange;
    view.btn_own.x = mayArrange ? 110 : 250;
    view.image_logo.skin = guildLogo(groupMgr.GetIconId());
    view.label_name.text = TextHelper.getPlayerName(groupMgr.GetName(), false, 20);
    view.label_lv.text = `等级：LV. ${groupMgr.GetLevel()}`;
    view.label_star.text = `参战艺人：${stars.length}/${rows.length}`;
    view.label_force.text = `参战能力：${TextHelper.sampleNum(force)}`;
    showGenres(view, groupMgr.getGroupBattleStyle());
    view.list_slot.array = rows;
  }

  private onSlot({ type }: PointerInput, index: number): void {
    if (type !== EngineEvent.CLICK) return;
    // List rows count from 0 and places from 1, so a tap on row 0 opens the pool for place 1.
    if (this.mayArrange) app.open(PageId.GROUP_BATTLE_STAR_POOL, index + 1);
    else app.showTip('只有董事长或者副会长可以布阵！~');
  }

  /** The strongest of all members' artists, each in the next place. */
  private arrange(): void {
    const { groupMgr, network } = app;
    const pool = groupMgr.getGroupFightStarsPool(true);
    if (pool.length === 0) {
      app.showTip('没有可安排的艺人！~');
      return;
    }
    // Covers the whole line-up, whoever stood there before. A short pool leaves undefined at the
    // end, which is written as an empty place: three artists for twelve places give three pairs
    // and nine times two commas. A longer pool is cut off.
    const places = Array.from({ length: groupMgr.maxFightStarCount }, (_, i) => pool[i]);
    network.call_jituan_fight_buzhen(arrangementText(places));
    // Shown without waiting for an answer. A refusal comes later as OPRATE_JITUAN_FIGHT_BZ_FAILURE
    // and brings its own tip.
    app.showTip('安排成功！~');
  }

  // Afterwards.

  private replay(): void {
    app.groupMgr.watchBattle();
  }

  private showClaim(): void {
    // Without a member record the button stays enabled, and claim lets the tap through as well.
    this.view.view_shz.btn_get.disabled = !!app.groupMgr.getMyMemberInfo()?.isFightAward;
  }

  private claim(): void {
    if (app.groupMgr.getMyMemberInfo()?.isFightAward) {
      app.showTip('已领取过奖励！~');
      return;
    }
    this.claiming.ask(true, () => app.network.call_jituan_fight_award());
    // Locks the button at once; the next showClaim sets it again from the member record.
    this.view.view_shz.btn_get.disabled = true;
  }

  private onResult(_: number, { type, data }: MessageRecord<'jituan_fight_rank'>): void {
    // Other questions are answered by the same message, such as type 2 for the complete ranking,
    // so only type 0 is parsed here.
    const answer = type === RESULT ? readObject(data) : undefined;
    if (!answer || this.state !== State.RESULTS) return;
    const { view_shz: view } = this.view;
    const { groupMgr } = app;
    const standings: readonly (Standing | null)[] = Array.isArray(answer.ranks) ? answer.ranks : [];
    [view.view_top1, view.view_top2, view.view_top3].forEach((place, i) => {
      // With fewer than three guilds the remaining places keep what they showed before.
      const guild = standings[i];
      if (guild) showGuild(place, guild);
    });
    const own = { name: groupMgr.GetName(), icon_id: groupMgr.GetIconId() };
    showGuild(view.view_my, { ...own, total_hp: groupMgr.GetTotalFightSale() });
    // A missing or non-numeric rank becomes 0 too, and so counts as unranked.
    const rank = Number(answer.my_rank) || 0;
    view.label_rank.text = rank ? `第${rank}名` : '未上榜';
    const award = TemplateStore.getJt_fight_rankTempById(rank || UNRANKED)?.award ?? [];
    // onOpen creates the row before it registers this handler, so the assertion holds. The row
    // returns the width for the cells it has just filled.
    view.box_reward.width = this.rewards!.update(award);
    view.box_reward.centerX = 0;
  }
}

/**
 * Fills one of the top places or the own one. An icon id of 0 becomes logo 1, an empty name 无 and
 * a missing force 0.
 */
function showGuild(
  { image_logo, label_name, label_force }: { image_logo: Image; label_name: Label; label_force: Label },
  { name, icon_id, total_hp }: Standing,
): void {
  image_logo.skin = guildLogo(icon_id || 1);
  label_name.text = TextHelper.getPlayerName(name, false, 20) || '无';
  label_force.text = `参战能力：${TextHelper.sampleNum(total_hp || 0)}`;
}
