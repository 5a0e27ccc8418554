/*
 * Runs the reset of an artist, a tutor or a staff member from choice to result. The tab sets kind,
 * openChoice slides in the sheet of candidates, and choose puts one on the stage and remembers him
 * with his fee in chosen. reset then sends the request; artists and tutors are finished by
 * onResult, while staff are recognised as done in onStaff. The touch area box_showing_sel_touch
 * doubles as the flag that the sheet is open for choosing.
 */
import { app } from '../../../core/app';
import { EngineEvent, Handler, timer, tween } from '../../../engine';
import type { OperationResult } from '../../../net/protocol/OperationResult';
import { TabPanelBase } from '../../../ui/page/TabPanelBase';
import { PageId } from '../../../ui/registry/PageId';
import { SystemId } from '../../../ui/registry/SystemId';
import { askToDismiss } from '../../staff/askToDismiss';
import { ResetStaffCell, ResetStarCell, ResetTutorCell } from './ResetCells';
import { ResetStage } from './ResetStage';
import { type Candidate, candidatesFor, Kind, qualityOf, termsOf, texts } from './resetKinds';

/**
 * The kinds are also indexes into lists, qualityTabs and tab_trans, so all of these must keep the
 * order artist, tutor, staff.
 */
const KINDS = [Kind.ARTIST, Kind.TUTOR, Kind.STAFF];
const SLIDE = 200;
const RISE = 60;
/**
 * One breath is two fades, 1000 + 1000, which leaves 500 of rest before the loop starts the next
 * at 2500.
 */
const [BREATH, FADE] = [2500, 1000];
/**
 * Second argument of call_tutor_recycle: ask for the refund only, or really reset.
 */
const [PREVIEW, RESET] = [0, 1];
/** Where nobody is left to begin anew, others can be found. */
const BEHIND = [
  PageId.STAR_MAIN_PAGE,
  PageId.STAR_INFO_PAGE,
  PageId.RECYCLE_MAIN_PAGE,
  PageId.TUTOR_LIST_PAGE,
  PageId.TUTOR_INFO_PAGE,
];

/** Whom the player has chosen. */
interface Chosen {
  readonly kind: number;
  readonly id: number;
  /** As [item, count]. */
  readonly fee: readonly number[];
}

/** Lets an artist, a tutor or one of the staff begin anew, and gives back what has gone into him. */
export class ResetPanel extends TabPanelBase<'HuiShouUI'> {
  private kind: number = Kind.ARTIST;
  private quality = 0;
  private chosen: Chosen | undefined;
  private stage!: ResetStage;
  /** Where the candidates rest; hidden, they always lie there. */
  private sheetY = 0;
  /** Only what was asked for here counts as done. */
  private readonly resetting = this.scope.asking<Chosen>();

  protected override onOpen(): void {
    const { view, scope } = this;
    view.box_trans.visible = true;
    view.box_item.visible = false;
    view.box_empty.label_tips2.visible = false;
    this.stage = new ResetStage(view);
    scope.add(() => this.stage.end());
    view.list_trans_star.itemRender = ResetStarCell;
    view.list_trans_tutor.itemRender = ResetTutorCell;
    view.list_trans_staff.itemRender = ResetStaffCell;
    scope.tap(view.view_trans_star_0, this.openChoice);
    scope.tap(view.btn_star_trans, this.openChoice);
    scope.tap(view.btn_reset, this.reset);
    scope.tap(view.box_showing_sel_touch, this.closeChoice);
    scope.tap(view.box_empty.label_chat, this.findOthers);
    for (const tabs of this.qualityTabs) tabs.selectHandler = Handler.create(this, this.filter);
    scope.result('OPRATE_RECYCLE', this.onResult);
    scope.watch(app.player, 'Diamond', this.showFee);
    scope.listen(app.starMgr, EngineEvent.CHANGE, this.onArtists);
    scope.listen(app.tutorMgr, EngineEvent.CHANGE, this.showDots);
    scope.listen(app.staffMgr, EngineEvent.CHANGE, this.onStaff);
    this.quality = 0;
    // Set before the handler is attached; the direct call below then does the first drawing once.
    view.tab_trans.selectedIndex = Kind.ARTIST;
    view.tab_trans.selectHandler = Handler.create(this, this.changeKind);
    this.changeKind(Kind.ARTIST);
    this.showDots();
    timer.loop(BREATH, this, this.breathe);
  }

  protected override onClose(): void {
    const { view } = this;
    view.tab_trans.selectHandler = undefined;
    for (const tabs of this.qualityTabs) tabs.selectHandler = undefined;
    for (const list of this.lists) list.array = [];
    for (const part of [view.box_star_info, view.box_trans_star_tip]) tween.clearAll(part);
    // Puts the sheet back at rest even in the middle of a slide, so that openChoice measures the
    // right y next time.
    this.hideSheet();
    this.chosen = undefined;
    view.box_star_info.y = 0;
    view.box_trans.visible = false;
  }

  /** Shows a kind, as whoever opens the window asks for it. */
  select(kind: number): void {
    if (kind < 0) return;
    // Assigning the index that is already set would not call the handler, so changeKind is called
    // directly.
    if (this.view.tab_trans.selectedIndex === kind) this.changeKind(kind);
    else this.view.tab_trans.selectedIndex = kind;
  }

  private get lists() {
    const { view } = this;
    return [view.list_trans_star, view.list_trans_tutor, view.list_trans_staff];
  }
  private get qualityTabs() {
    const { view } = this;
    return [view.tab_star_quality, view.tb_totur_quality, view.tb_staff_quality];
  }

  // What is shown.

  private changeKind(kind: number): void {
    const { view } = this;
    const { name } = texts[kind];
    // Has to be set before clearSlot, which passes it to the stage.
    this.kind = kind;
    for (const i of KINDS) this.lists[i].visible = this.qualityTabs[i].visible = i === kind;
    view.box_empty.label_tips1.text = `暂无${name}`;
    view.btn_star_trans.label = `选择${name}`;
    this.clearSlot();
    this.hideSheet();
    view.box_star_info.y = 0;
  }

  private clearSlot(): void {
    this.chosen = undefined;
    this.stage.empty(this.kind);
  }

  private showDots(): void {
    const { view } = this;
    view.image_trans_red_0.visible = app.recycleMgr.checkStarReset();
    view.image_trans_red_1.visible = app.recycleMgr.checkTutorReset();
    view.image_trans_red_2.visible = app.recycleMgr.checkStaffReset();
  }

  private showFee(): void {
    this.stage.showFee(this.chosen?.fee ?? []);
  }

  private breathe(): void {
    const { box_trans_star_tip: tip } = this.view;
    tween.to(tip, { alpha: 0.5 }, FADE, 'sineInOut', () => tween.to(tip, { alpha: 1 }, FADE, 'sineInOut'));
  }

  // Choosing somebody.

  private openChoice(): void {
    const { view } = this;
    const { box_trans_star_sel: sheet, box_star_info: info, box_showing_sel_touch: around } = view;
    if (around.visible) return;
    const tabs = this.qualityTabs[this.kind];
    around.visible = true;
    tween.clearAll(sheet);
    // A sheet still sliding away is visible and turns round from where it is; only a hidden one
    // lies at rest and may be measured. Resting at 400 with a height of 300, it starts at 700 and
    // slides to 400.
    if (!sheet.visible) {
      this.sheetY = sheet.y;
      sheet.y += sheet.height;
      sheet.visible = true;
    }
    tween.to(sheet, { y: this.sheetY }, SLIDE, 'sineOut');
    tween.to(info, { y: -RISE }, SLIDE);
    // Both ways end in filter(0): the handler runs only when the index changes.
    if (tabs.selectedIndex === 0) this.filter(0);
    else tabs.selectedIndex = 0;
  }

  private closeChoice(): void {
    const { view } = this;
    const { box_trans_star_sel: sheet, box_star_info: info } = view;
    // Hidden at once and not after the slide, so that choose ignores taps on the moving list.
    view.box_showing_sel_touch.visible = false;
    tween.to(info, { y: 0 }, SLIDE);
    tween.clearAll(sheet);
    tween.to(sheet, { y: this.sheetY + sheet.height }, SLIDE, 'sineIn', () => this.hideSheet());
  }

  private hideSheet(): void {
    const { box_trans_star_sel: sheet, box_showing_sel_touch: around } = this.view;
    tween.clearAll(sheet);
    // A hidden sheet keeps its y, because sheetY is 0 until openChoice has measured it.
    if (sheet.visible) sheet.y = this.sheetY;
    sheet.visible = around.visible = false;
  }

  private filter(tab: number): void {
    this.quality = qualityOf(this.kind, tab);
    this.showCandidates();
    this.lists[this.kind].scrollTo(0);
  }

  private showCandidates(): void {
    const { kind, quality } = this;
    const people = candidatesFor(kind, quality, this.chosen?.id ?? 0);
    this.lists[kind].array = people.map((person) => ({
      person,
      choose: (one: Candidate) => this.choose(one),
    }));
    this.view.box_empty.visible = people.length === 0;
  }

  private choose(person: Candidate): void {
    const { kind, stage } = this;
    // The list that slides away hears no second tap.
    if (!this.view.box_showing_sel_touch.visible) return;
    this.closeChoice();
    // Empties the stage, so it must come before enter.
    this.clearSlot();
    stage.enter(kind, person);
    const [id, fee, refund] = termsOf(kind, person);
    // Stored before the refund is asked for and the fee shown, as onResult and showFee both read
    // it.
    this.chosen = { kind, id, fee };
    if (refund) stage.showRefund(refund);
    // The server knows what a tutor has learned with.
    else app.network.call_tutor_recycle(id, PREVIEW);
    if (kind !== Kind.STAFF) app.itemMgr.checkItemCount(fee);
    this.showFee();
  }

  private findOthers(): void {
    const { general } = app.uiRoot;
    const { kind } = this;
    // Checked before the pages are closed, so a system that is not open leaves the player where he
    // is.
    if (kind !== Kind.ARTIST && !app.guideMgr.getSysopen(SystemId.SYS_DSTX)) return;
    for (const page of BEHIND) general.close(page);
    general.open<number>(kind === Kind.ARTIST ? PageId.SELECT_CARD : PageId.SELECT_TUTOR_PAGE);
  }

  // Beginning anew.

  private reset(): void {
    const { chosen } = this;
    if (!chosen) app.showTip(`请先添加${texts[this.kind].name}`);
    if (!chosen || this.resetting.isWaiting || !app.itemMgr.checkItemCount(chosen.fee)) return;
    // The id of a staff member is his index plus 1: id 5 is looked up at index 4.
    const { kind, id } = chosen;
    const { network, staffMgr } = app;
    if (kind === Kind.ARTIST) this.resetting.ask(chosen, () => network.call_star_transter(id, id));
    else if (kind === Kind.TUTOR) this.resetting.ask(chosen, () => network.call_tutor_recycle(id, RESET));
    else
      askToDismiss(staffMgr.getStaffByIndex(id - 1), null, () => {
        // Each choice is a new object, so the comparison even notices that the same person was
        // chosen again while the question was open.
        if (this.chosen === chosen) this.resetting.ask(chosen, () => network.call_staff_dismissal(id));
      });
  }

  private onResult({ name, rewards, text }: OperationResult): void {
    // The answer to PREVIEW; the real reset ends in a name with _SUCCESS.
    if (name === 'OPRATE_RECYCLE_TUTOR_RECYCLE') {
      // It may come when the player has gone on to somebody else.
      if (text && this.kind === Kind.TUTOR && this.chosen) this.stage.showRefund(rewards);
    } else if (name === 'OPRATE_RECYCLE_STAR_TRANSTER_SUCCESS')
      this.finish(Kind.ARTIST, '明星重置成功', rewards);
    else if (name === 'OPRATE_RECYCLE_TUTOR_RECYCLE_SUCCESS')
      this.finish(Kind.TUTOR, '导师重置成功', rewards);
    else if (name === 'OPRATE_RECYCLE_CAILIAO_TRANSTER_SUCCESS') app.showTip('材料转化成功');
  }

  private finish(kind: number, tip: string, rewards: readonly number[]): void {
    this.resetting.answered();
    app.showTip(tip);
    // The slot is emptied only if the player is still at this kind, or a choice made in another
    // tab meanwhile would be lost.
    if (this.kind === kind) this.clearSlot();
    if (rewards.length > 0) app.uiRoot.topUnder.showReward(rewards);
    this.showDots();
  }

  private onArtists(): void {
    // Refreshes the artist list only; the others are filled by filter when the sheet opens.
    if (this.kind === Kind.ARTIST) this.showCandidates();
    this.showDots();
  }

  /** The staff changes for many reasons; this one asked for it. */
  private onStaff(): void {
    // Done means that nobody active is left at the index; an empty place counts as well, since the
    // optional access then gives undefined.
    const isDone = ({ kind, id }: Chosen) =>
      kind === Kind.STAFF && !app.staffMgr.getStaffByIndex(id - 1)?.isActive;
    // Without a matching request this is a mere change of staff, and only the dots are updated.
    if (this.resetting.answered(isDone)) {
      if (this.kind === Kind.STAFF) this.clearSlot();
      app.showTip('员工重置成功');
    }
    this.showDots();
  }
}
