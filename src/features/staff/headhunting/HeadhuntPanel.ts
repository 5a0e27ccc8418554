/*
 * Runs the tab on which new staff are sought. It has two halves: `InterviewView` while nobody is
 * wanted, where interviewers are chosen, and `RecruitView` once the server has named a candidate
 * whose tasks must be done. `StaffRecruitId` decides between them. The panel binds the taps, sends
 * the requests and listens to the player's data; each change redraws the half in question, and a
 * new candidate is announced first. The halves live from opening to closing, while the chosen
 * interviewers outlast them.
 */
import { app } from '../../../core/app';
import { readList } from '../../../core/readJson';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { type OperationResult, readPairs } from '../../../net/protocol/OperationResult';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getStrQualityByType } from '../../../ui/display/texts';
import { TabPanelBase } from '../../../ui/page/TabPanelBase';
import { PageId } from '../../../ui/registry/PageId';
import { UIColor } from '../../../ui/registry/UIColor';
import { CHESTS, INTERVIEWERS } from '../recruiting';
import { STAFF_SELECT, staffChoice } from '../staffChoice';
import { InterviewView } from './InterviewView';
import { RecruitView } from './RecruitView';

/** A second tap before the answer would be a second recruit. */
const ANSWER_TIME = 2000;
/** Abilities from which on the chances are better, and people who could come. */
const MARKS = 3;
/**
 * Counts places from 0: 3 gives 0, 1 and 2.
 */
const places = (count: number) => Array.from({ length: count }, (_, i) => i);

/** The search for new staff. The server keeps how it stands; this shows it and asks for the next step. */
export class HeadhuntPanel extends TabPanelBase<'YuanGongUI'> {
  /**
   * Both halves exist only while the panel is open and its config row was found, hence the
   * optional calls below.
   */
  private interview: InterviewView | undefined;
  private recruit: RecruitView | undefined;
  /** Who was wanted when the panel was drawn. */
  private candidate = 0;
  private readonly recruiting = this.scope.asking(undefined, ANSWER_TIME);
  /** Each task makes room for the next: nobody pays for one that he has not seen. */
  private readonly finishing = this.scope.asking<number>();
  /** The button that pays comes under the finger. */
  private readonly starting = this.scope.redrawing(0);
  /** Kept while another tab is open. */
  private interviewers: number[] | undefined;

  protected override onOpen(): void {
    const { view_employ: view } = this.view;
    const config = TemplateStore.getStaff_configTempById(1);
    view.visible = true;
    // Everything is hidden first, so that without a config row the panel stays empty rather than
    // showing what the layout holds.
    view.box_no.visible = view.box_have.visible = view.box_click.visible = view.box_tip.visible = false;
    if (!config) return;
    this.interview = new InterviewView(view, config);
    // Has to be back before `initUI` draws the seats.
    if (this.interviewers) this.interview.list = this.interviewers;
    this.recruit = new RecruitView(view, config);
    this.bind();
    this.follow();
    // Notes the present candidate, so that only somebody who comes later is announced.
    this.initUI();
    this.recruit.updatePro();
    // Asked after `initUI`, which has just read the candidate. The greeting belongs to the
    // interview half.
    if (this.candidate === 0) this.interview.greet();
  }

  protected override onClose(): void {
    // Taken before the view is let go; `onOpen` hands it to the next one.
    this.interviewers = this.interview?.list;
    this.interview?.end();
    this.recruit?.end();
    this.interview = this.recruit = undefined;
    this.view.view_employ.visible = false;
  }

  /**
   * The handlers are methods of the panel and reach the halves through its fields, so they work
   * with whichever objects `onOpen` has made.
   */
  private bind(): void {
    const { scope } = this;
    const { view_employ: view } = this.view;
    for (const i of places(INTERVIEWERS)) scope.tap(view[`view_ms_${i}`], this.onSeat, [i]);
    for (const i of places(MARKS)) {
      scope.tap(view[`box_jd_${i}`], this.onJDClick, [i]);
      scope.tap(view[`view_staff_${i}`], this.onVisitor, [i]);
    }
    for (const i of places(CHESTS)) scope.tap(view[`view_bx_${i}`], this.BXClick, [i]);
    scope.tap(view.btn_onekey, this.onKeyFun);
    scope.tap(view.btn_zm, this.zhaomu);
    scope.tap(view.btn_zm_cost, this.zhaomu);
    scope.tap(view.btn_give_up, this.giveUp);
    scope.tap(view.btn_get, this.claim);
    scope.tap(view.btn_quick, this.finishNow);
    scope.tap(view.btn_zs, this.start);
    scope.tap(view.box_click, this.hideTips);
  }

  private follow(): void {
    const { scope } = this;
    const player = app.player;
    // All at once: whoever is new must be announced before he is drawn.
    scope.watch(
      player,
      [
        'StaffRecruitId',
        'StaffRecruitJinDu',
        'StaffTaskCount',
        'StaffRecruitTaskId',
        'StaffRecruitTaskVal',
        'BuyStaffTaskCount',
      ],
      this.updateZMState,
    );
    scope.watch(player, 'StaffTaskJinDuAward', this.updateBX);
    // Money changes only the prices, so the rest is not drawn again.
    scope.watch(player, ['Diamond', 'Dollar', 'Banknote'], this.updateCost);
    scope.listen(staffChoice, STAFF_SELECT, this.onInterviewer);
    scope.result('OPRATE_YG_TASK', this.onOptHandler);
  }

  // What is shown.

  initUI(): void {
    // Draws the half that fits the candidate and clears the other, so the two never show at once.
    const { view_employ: view } = this.view;
    this.candidate = app.player.GetStaffRecruitId();
    view.box_no.visible = this.candidate === 0;
    view.box_have.visible = this.candidate !== 0;
    // News from the server counts as the answer to a recruit, which need not wait out the two
    // seconds.
    this.recruiting.answered();
    if (this.candidate === 0) {
      this.recruit?.clear();
      this.interview?.initUIOne();
      return;
    }
    this.interview?.clear();
    this.recruit?.initUITwo();
  }

  private updateBX(): void {
    this.recruit?.updateBX();
  }

  private updateCost(): void {
    if (this.candidate === 0) this.interview?.updateCost();
    else this.recruit?.updateCost();
  }

  /** Somebody new is wanted: his papers are searched for and shown. */
  private updateZMState(): void {
    const id = app.player.GetStaffRecruitId();
    // From 0 to 5 somebody new is announced. Progress with 5 still wanted, or going back to 0,
    // only redraws.
    if (id !== 0 && id !== this.candidate) {
      this.recruit?.updatePro();
      // Read now, because `initUI` below clears the interview.
      const { list = [], ability = 0 } = this.interview ?? {};
      // A list of zeros means that no interviewer was chosen and becomes null. Otherwise a copy
      // goes along, which clearing the view cannot change.
      const chosen = list.some((one) => one > 0) ? [...list] : null;
      const { general } = app.uiRoot;
      const showPapers = () => app.open(PageId.STAFF_GET_JL_PAGE, id, chosen, ability);
      general.open(PageId.STAFF_SEARCH, (page) => page.setData(chosen, ability), showPapers, this.view);
    }
    // Must stay last: it overwrites `candidate`, and the comparison above would then never find
    // anybody new.
    this.initUI();
  }

  // What the player does.

  private onInterviewer(chosen: string): void {
    // The choice comes as a text holding a list, of which only the first id counts. An empty list
    // or a 0 changes nothing.
    const [id] = readList<number>(chosen);
    if (id && this.interview) this.interview.SZStaffUI(id);
  }

  private onKeyFun(): void {
    this.interview?.onKeyFun();
  }

  private onJDClick(i: number): void {
    // Catches the next tap anywhere on it, which `hideTips` answers by closing the tip.
    this.view.view_employ.box_click.visible = true;
    this.interview?.setTipData(i);
  }

  private onSeat(i: number): void {
    this.interview?.onSeat(i);
  }

  private onVisitor(i: number): void {
    this.interview?.onVisitor(i);
  }

  private claim(): void {
    app.network.call_staff_task_reward(0);
  }

  private finishNow(): void {
    if (!this.starting.isWaiting)
      this.finishing.askNext(app.player.GetStaffRecruitTaskIndex(), () => this.recruit?.finishNow());
  }

  private start(): void {
    this.starting.ask(true, () => this.recruit?.start());
  }

  private BXClick(i: number): void {
    // The catcher is needed only if the chest has opened a preview, which `BXClick` tells by its
    // result.
    if (this.recruit?.BXClick(i)) this.view.view_employ.box_click.visible = true;
  }

  private hideTips(): void {
    const { view_employ: view } = this.view;
    view.box_click.visible = view.box_tip.visible = view.box_reward_pre.visible = false;
  }

  /**
   * Serves both recruiting buttons. The cost is checked only while `btn_zm` is hidden, that is,
   * when the other button is the one in use.
   */
  private zhaomu(): void {
    const { interview } = this;
    const { btn_zm } = this.view.view_employ;
    const cost = TemplateStore.getStaff_configTempById(1)?.lt_cost ?? [];
    if (!interview) return;
    if (!btn_zm.visible && !app.itemMgr.checkItemCount(cost)) return;
    // Asks whether he is owned, not whether he is active, so somebody dismissed still counts as
    // having joined.
    const isHere = (id: number) => app.staffMgr.getStaffByIndex(id - 1)?.isOwned;
    if (TemplateStore.data.tb_staff.every(({ id }) => isHere(id))) app.showTip('所有员工都已加入公司了哟~');
    this.recruiting.ask(true, () => app.network.call_staff_task_zhaomu(JSON.stringify(interview.list)));
  }

  private giveUp(): void {
    const row = TemplateStore.getStaffTempById(this.candidate);
    // With nobody wanted there is no row, and so nothing to give up.
    if (!row) return;
    const marked = (text: string) => HtmlUtil.addHtmlColor(text, UIColor.COLOR_ORANGE);
    const text = `是否放弃${marked(getStrQualityByType(row.quality))}品质员工${marked(row.name)}的招募?(收集进度将不保留)`;
    // The first button only closes the question. The request goes out on the second, and the panel
    // changes when the data does.
    app.uiRoot.alertTwo(text, '再想想', null, '确 认', () => app.network.call_staff_task_giveup());
  }

  /** A task is over: its reward is shown, then how far it has brought the player, and who has come. */
  private onOptHandler({ object }: OperationResult): void {
    const reward = readPairs(object.reward);
    const award = readPairs(object.award);
    // Kept back until the reward has been looked at, so that progress and newcomer do not appear
    // beneath it.
    const goOn = () => {
      this.recruit?.updatePro();
      // The message carries an id, and `getNewStaff` takes a place: id 5 becomes place 4.
      if (object.complete === 1 && award.length > 0) app.staffMgr.getNewStaff(object.id - 1, award);
    };
    // Without a reward there is no page to wait for, so the rest follows at once.
    if (reward.length > 0) app.uiRoot.topUnder.showReward(reward, null, true, goOn);
    else goOn();
  }
}
