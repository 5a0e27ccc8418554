/*
 * Leads the player through the listing, showing one phase at a time and the ceremony after the
 * last. A claim goes to the server through claiming; its result comes back to onClaimed(), which
 * celebrates a reward and then redraws. Changed task flags also call draw(), but isStale holds it
 * back until the player has been told of the success. The ceremony ends the way: striking the gong
 * sends the last request and closes the page.
 */
import { app } from '../../../core/app';
import { readList } from '../../../core/readJson';
import { timer, tween, type View } from '../../../engine';
import type { MessageRecord } from '../../../net/protocol/codec';
import type { OperationResult } from '../../../net/protocol/OperationResult';
import { Protocol } from '../../../net/protocol/Protocol';
import type { Row } from '../../../templates/rows';
import { HtmlTextHelper } from '../../../ui/display/HtmlTextHelper';
import type { RecordIcon } from '../../../ui/page/cells/RecordIcon';
import { PageBase } from '../../../ui/page/PageBase';
import { RewardRow } from '../../../ui/page/services/RewardRow';
import { slideInCells } from '../../../ui/page/services/slideInCells';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { GuidePlace } from '../../../ui/registry/GuidePlace';
import { PageId } from '../../../ui/registry/PageId';
import { QuestType } from '../../../ui/registry/QuestType';
import { isWanted } from '../../../ui/root/gates';
import { showRules } from '../../../ui/root/showRules';
import { CEREMONY, LAST_PHASE, tasksOf } from './Certification';
import { type FamousArtist, ListingRankRow } from './ListingRankRow';
import { ownCertification, progressText } from './ownProgress';
import {
  type GoalView,
  goalsOf,
  leadPicture,
  makeIcons,
  showBenefits,
  showGoal,
  showLocks,
  showMember,
} from './phases';

const RULES = 187;
const PHASES = [0, 1, LAST_PHASE];
const [MEMBER, INFLUENCE] = PHASES;
const CELLS = 4;
/**
 * The values are also the numbers in the names of the pictures.
 */
const Look = { DONE: 1, CURRENT: 2, PENDING: 3 } as const;
const [FIRST_ROW, NEXT_ROW] = [150, 80];
/** The card turns before the success is told; the gong is struck before the page closes. */
const TURNING = 1000;
const STRIKING = 2000;
/** The exchange calls back, and the guide leads to its building. */
const [PASSED_CALL, LISTED_CALL, RINGING] = [38, 42, 1];

const general = () => app.uiRoot.general;

/** The way to the stock exchange: a member's card, famous artists, three goals, and then the gong. */
export class ZhengjiaohuiPage extends PageBase {
  override readonly viewName = 'ZhengJiaoHuiUI';
  protected override _asset = [
    ...['zhengjiaohui', 'tongyong'].map((name) => `${AssetPath.atlas_ui}${name}.atlas`),
    `${AssetPath.ui}zhengjiaohui/bg_gong.jpg`,
  ];
  protected override _isTweenOpen = false;
  /** The phase that is shown. */
  private shown = MEMBER;
  /** What is done is shown at once only when the player need not first be told of it. */
  private isStale = true;
  private isStamped = false;
  private icons: readonly RecordIcon[] = [];
  private endSlide = () => {};
  private readonly claiming = this.scope.asking<number>(this.onSilence);

  protected override onOpen(): void {
    const { view, scope } = this;
    view.view_1.list.itemRender = ListingRankRow;
    scope.watch(app.player, 'ListedTaskFlag', this.draw);
    scope.result('OPRATE_LISTED_TASK_AWARD', this.onClaimed);
    scope.receive(Protocol.CMSG_LISTED_TASK_RANK, this.onRanks);
    scope.tap(view.image_tip, showRules, [RULES]);
    scope.tap(view.view_0.btn_get, this.claimPhase, [MEMBER]);
    scope.tap(view.view_1.btn_get, this.claimPhase, [INFLUENCE]);
    scope.tap(view.view_plot.btn_go, this.strike);
    // The stamps are visible from the start but scaled to nothing, so that showing one is only a
    // matter of its scale.
    for (const [goal, task] of goalsOf(view.view_2)) {
      goal.image_stamp.visible = true;
      goal.image_stamp.scaleBoth(0);
      scope.tap(goal, this.claimGoal, [goal, task]);
    }
    // Wrapped in a function because endSlide is replaced with each ranking; passing it directly
    // would end only the empty first one.
    scope.add(() => this.endSlide());
    this.showRewards();
    this.addWeakGuide(QuestType.LISTING);
    this.draw();
  }

  private showRewards(): void {
    const { view_0, view_1, view_2 } = this.view;
    const rows: [view: View, cells: string, phase: number][] = [
      [view_0, 'view_item{0}', MEMBER],
      [view_1, 'view_item{0}', INFLUENCE],
      [view_1, 'view_pre{0}', INFLUENCE],
      [view_2, 'view_item{0}', LAST_PHASE],
    ];
    for (const [view, cells, phase] of rows) {
      const row = new RewardRow(view, cells, 0, CELLS, phase === LAST_PHASE);
      // The first task of a phase carries the reward shown for the whole of it.
      row.update(tasksOf(phase)[0]?.reward ?? []);
      this.scope.add(() => row.clear());
    }
    const icons = makeIcons(view_0);
    this.icons = icons;
    this.scope.add(() => icons.forEach((icon) => void icon.clear()));
  }
  private draw(): void {
    // When phase 0 is claimed, its flag can change while the card is still turning. Without this
    // check the page would jump to phase 1 before the success is told; redraw() lifts it
    // afterwards.
    if (!this.isStale) return;
    const { view } = this;
    const isCeremony = ownCertification.isCeremonyDue;
    const { phase } = ownCertification;
    // With every task done the phase is 0 again, so the ceremony counts as 3 here. Otherwise the
    // marks of the later phases would be dimmed.
    this.showWay(isCeremony ? PHASES.length : phase);
    PHASES.forEach((one) => {
      view[`view_${one}`].visible = !isCeremony && one === phase;
    });
    view.view_plot.visible = isCeremony;
    if (isCeremony) {
      showBenefits(view.view_plot);
      view.view_plot.ani1.play(0, true);
      return;
    }
    this.shown = phase;
    this.isStale = false;
    if (phase === MEMBER) this.showMember();
    else if (phase === INFLUENCE) this.showInfluence();
    else this.showGoals();
  }

  private showWay(current: number): void {
    const { view } = this;
    for (const phase of PHASES) {
      const isOver = ownCertification.isOver(phase);
      const look = isOver ? Look.DONE : phase === current ? Look.CURRENT : Look.PENDING;
      const mark = view[`view_mark${phase}`];
      mark.image_state.skin = `${AssetPath.ui}zhengjiaohui/tu_jd${look}.png`;
      mark.label_num.text = `${phase + 1}`;
      mark.label_name.alpha = phase > current ? 0.6 : 1;
      // A phase need not have a line of its own, so a missing one is passed over.
      const line = view[`image_line${phase}`];
      if (line) line.skin = `${AssetPath.ui}zhengjiaohui/tu_lx${isOver ? 1 : 2}.png`;
    }
  }

  private showMember(): void {
    const { view_0 } = this.view;
    showMember(view_0, this.icons);
    if (view_0.btn_get.visible && isWanted(QuestType.LISTING)) this.addGuideEffect('view_0,btn_get');
  }

  private showInfluence(): void {
    const { view_1 } = this.view;
    const isReady = ownCertification.isClaimable(INFLUENCE);
    view_1.box_reward.visible = isReady;
    view_1.box_target.visible = !isReady;
    HtmlTextHelper.setHtmlText(view_1.label_task, progressText(tasksOf(INFLUENCE)[0].type));
    // Emptied before asking, so the list stays blank until onRanks() fills it.
    view_1.list.array = [];
    app.network.call_listed_task_rank('');
  }

  private onRanks(_opcode: number, { result }: MessageRecord<'listed_task_rank'>): void {
    if (!result) return;
    const { list } = this.view.view_1;
    // A slide still running belongs to the old cells and must end before the list gets new ones.
    this.endSlide();
    list.array = readList<FamousArtist>(result).map((artist, i) => ({ rank: i + 1, artist }));
    this.endSlide = slideInCells(list, FIRST_ROW, NEXT_ROW);
  }

  private showGoals(): void {
    const { view_2 } = this.view;
    view_2.image_ava.skin = leadPicture();
    for (const [goal, task] of goalsOf(view_2)) showGoal(goal, task, this.isStamped);
  }

  /** One task stands for all of its phase. */
  private claimPhase(phase: number): void {
    if (!ownCertification.isClaimable(phase)) return;
    const [{ id }] = tasksOf(phase);
    this.claiming.ask(id, () => app.network.call_listed_task(id));
  }

  private claimGoal(goal: GoalView, task: Row<'tb_shangshi_open'>): void {
    if (!ownCertification.isTaskClaimable(task)) return;
    // When the request is not taken up no stamp may appear, as nothing has been claimed.
    const isAsked = this.claiming.ask(task.id, () => app.network.call_listed_task(task.id));
    if (!isAsked) return;
    // Marks the page stale so that the flag set by the server passes the check in draw() at once.
    // For a goal the stamp already tells of the success.
    this.isStale = this.isStamped = true;
    goal.image_stamp.scaleBoth(0);
    // The stamp appears before the server has answered; onSilence() takes it back if no agreement
    // comes.
    tween.to(goal.image_stamp, { scaleX: 1, scaleY: 1 }, 300, 'backOut');
  }

  /** The server has not agreed: the stamps show again what is true. */
  private onSilence(): void {
    for (const [goal, { id }] of goalsOf(this.view.view_2)) {
      const isDone = app.player.GetListedTaskFlag(id);
      if (!isDone) goal.image_stamp.scaleBoth(0);
    }
  }

  private onClaimed({ list }: OperationResult): void {
    this.claiming.answered();
    // Without a reward there is nothing to celebrate, so the page only shows the new state.
    if (list.length === 0) {
      this.redraw();
      return;
    }
    // Takes the phase on the screen and not the current one, which may already have moved on.
    // After the last goal this is still 2, because draw() leaves for the ceremony before it
    // changes shown.
    const phase = this.shown;
    const text = tasksOf(phase)[0]?.describe ?? '';
    if (phase !== MEMBER) {
      void this.celebrate(list, text, phase);
      return;
    }
    this.clearGuideEffect();
    showLocks(this.view.view_0, false);
    this.view.view_0.card.play(0, false);
    // The reward, text and phase are held by the function, so they remain those of this claim
    // while the card turns.
    timer.once(TURNING, this, () => void this.celebrate(list, text, phase));
  }

  private async celebrate(reward: readonly number[], text: string, phase: number): Promise<void> {
    await general().openAndWait(PageId.ZHENGJIAOHUI_RESULT_PAGE, (page) => page.setData(reward, text));
    // The player may have left the page while the result was open, and then neither the call nor a
    // redraw should follow.
    if (!this.isOpened) return;
    if (phase === LAST_PHASE) app.open(PageId.TELEPHONE_TALK, PASSED_CALL, RINGING);
    this.redraw();
  }

  private redraw(): void {
    this.isStale = true;
    this.draw();
  }

  private strike(): void {
    const { btn_go, ani1, ani2 } = this.view.view_plot;
    // Hidden at once, so the gong cannot be struck a second time in the two seconds before list()
    // runs.
    btn_go.visible = false;
    ani1.stop();
    ani2.play(0, true);
    timer.once(STRIKING, this, this.list);
  }

  /** The company is listed, and its next way leads to the building of the exchange. */
  private list(): void {
    // The ceremony is claimed like a task, with the id 0 of its flag.
    app.network.call_listed_task(CEREMONY);
    // This outlives the page, which closes right below, so the steps after the call use only the
    // app and nothing of the page.
    void general()
      .openAndWait(PageId.TELEPHONE_TALK, (page) => page.setData(LISTED_CALL, RINGING))
      .then(() => app.guideMgr.gotoPage(GuidePlace.EXCHANGE));
    this.close();
  }
}
