/*
 * Takes the player through the paper of the week: cover, figures, and then the list of targets or
 * the one already chosen. turnTo switches between the parts, and showNext picks the last one by
 * whether the player has a target. Reading and choosing are both sent with call_qiye_zhoubao. No
 * answer is awaited by name: a taken choice shows itself as a change of WeekTaskType, which leads
 * to updateDayFun_two.
 */
import { app } from '../../../core/app';
import { readObject } from '../../../core/readJson';
import { Handler, timer } from '../../../engine';
import { PlayerData } from '../../../objects/player/PlayerData';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { GuidePlace } from '../../../ui/registry/GuidePlace';
import { PageId } from '../../../ui/registry/PageId';
import { openPage } from '../../../ui/root/openPage';
import { numberIn, type Report, showFigures } from '../figures';
import { RECORDS, WeeklyTargetRow } from './WeeklyTargetRow';

const [COVER, FIGURES, CHOICE, TARGET] = [0, 1, 2, 3];
/**
 * The first argument of call_qiye_zhoubao, telling whether the paper was read or a target chosen.
 */
const [READ, CHOOSE] = [0, 1];
/** So long the stamp can be seen. */
const PAUSE = 1000;
const TAB_PM = 1;

const targets = () => TemplateStore.data.tb_zmb ?? [];

/** The paper of the week: how the company has done, and what it wants to reach next. */
export class NewspaperWeekPage extends PageBase {
  override readonly viewName = 'RiBaoZhouBao_ZBUI';
  protected override _asset = ['ribaozhoubao', 'ribaozhoubao_ty'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  private index = COVER;
  /**
   * Set when the player came only to choose; the page then closes as soon as the target changes.
   */
  private fromPanel = false;
  /** As it was when the page opened. */
  private isRead = false;
  /**
   * Replaced by a marked copy once the reading is reported, so it also remembers that this has
   * been done.
   */
  private report: Report = {};
  private selected = 0;
  /** Stands in the place of the chosen target. */
  private chosen: WeeklyTargetRow | undefined;
  /**
   * Holds back a second request while a choice still waits for its answer.
   */
  private readonly choosing = this.scope.asking();

  /** Begins with the figures or the choice of a target; without a call the cover comes first. */
  setData(index = FIGURES, fromPanel = false): void {
    this.index = index;
    this.fromPanel = fromPanel;
  }

  protected override onOpen(): void {
    const { view, scope, index } = this;
    this.isRead = app.player.GetPlayerBit(PlayerData.BIT_IS_SEE_QIYE_ZHOUBAO);
    this.report = readObject(app.player.GetQiYeZhouBao()) ?? {};
    view.btn_close.visible = this.isRead;
    view.box_click.visible = !this.isRead;
    view.box_report.visible = view.box_target.visible = false;
    view.list.itemRender = WeeklyTargetRow;
    // The last argument keeps the handler alive after its first call; otherwise only one selection
    // would be noticed.
    view.list.selectHandler = Handler.create(this, this.select, null, false);
    scope.tap(view.btn_open, this.DayFun_one);
    scope.tap(view.box_click, this.DayFun_one);
    scope.tap(view.btn_sure, this.confirm);
    scope.tap(view.btn_go, this.visit);
    scope.watch(app.player, 'WeekTaskType', this.updateDayFun_two);
    scope.watch(app.player, 'WeekTaskCount', this.showProgress);
    // The wanted part is kept in the local `index`, and the page itself starts from the cover. The
    // choice is opened only while there is no target.
    this.index = COVER;
    if (index === FIGURES) this.DayFun_one();
    else if (index === CHOICE && !this.target) this.DayFun_two();
  }

  override cancel(): boolean {
    // Cancelling follows the rules of the close button, so an unread paper is stamped first when
    // its figures are in view.
    this.onCloseTap();
    return true;
  }

  private get target(): number {
    return app.player.GetWeekTaskType();
  }

  private turnTo(index: number): void {
    const { view } = this;
    this.index = index;
    view.box_cover.visible = view.box_click.visible = false;
    view.btn_close.visible = true;
    view.box_report.visible = index !== TARGET;
    view.box_data.visible = index === FIGURES;
    view.box_list.visible = index === CHOICE;
    view.box_target.visible = index === TARGET;
  }

  /** Shows how the company has done. */
  DayFun_one(): void {
    const { view, report, isRead } = this;
    this.turnTo(FIGURES);
    showFigures(view, report);
    view.txt_rank0.text = `${numberIn(report, 'rank_1')}`;
    view.txt_rank1.text = `${numberIn(report, 'rank_2')}`;
    view.txt_rank2.text = `${numberIn(report, 'rank_3')}`;
    // Button and stamp exclude each other: a read paper already has its stamp and needs no
    // confirming.
    view.btn_sure.visible = !isRead;
    view.image_stamp.visible = isRead;
  }

  /** Shows what the company could reach. */
  DayFun_two(): void {
    const { view } = this;
    this.turnTo(CHOICE);
    // The button that confirmed the reading now confirms the choice. The stamp has to be hidden
    // again, because stamp() does nothing while it can be seen.
    view.btn_sure.visible = !this.target;
    view.image_stamp.visible = false;
    this.showList();
  }

  /** Shows what the company has chosen, and how far it is. */
  DayFun_three(): void {
    this.turnTo(TARGET);
    const row = TemplateStore.getZmbTempById(this.target);
    const { view_target, btn_go } = this.view;
    btn_go.visible = !!row;
    // Made on the first visit and used again later, when the target or its count changes.
    this.chosen ??= new WeeklyTargetRow();
    this.chosen.init(view_target);
    this.chosen.visible = !!row;
    this.showProgress();
  }

  private showProgress(): void {
    const row = TemplateStore.getZmbTempById(this.target);
    // The count can change before a target has been shown, and then there is no row to refresh
    // yet.
    if (row && this.chosen) this.chosen.dataSource = { row, isChosen: true };
  }

  private showNext(): void {
    if (this.target) this.DayFun_three();
    else this.DayFun_two();
  }

  private showList(): void {
    const { list } = this.view;
    // The list is filled anew with each selection, so the mark leaves the old row and appears on
    // the new one.
    list.array = targets().map((row) => ({ row, isSelected: row.id === this.selected }));
  }

  private select(index: number): void {
    const id = targets()[index]?.id ?? 0;
    // An index outside the list gives 0, which stands for no selection. Once there is a target,
    // selecting has no effect.
    if (id === 0 || id === this.selected || this.target) return;
    this.selected = id;
    this.showList();
  }

  private confirm(): void {
    if (this.index === FIGURES) this.finishReading();
    else if (!this.selected) app.showTip('请选择本周目标哟~');
    else this.choosing.ask(true, () => app.network.call_qiye_zhoubao(CHOOSE, this.selected));
  }

  /**
   * Away from the figures the page simply closes. On them a read paper goes on at once, while an
   * unread one is first stamped and reported.
   */
  protected override onCloseTap(): void {
    if (this.index !== FIGURES) this.close();
    else if (this.isRead) this.showNext();
    else this.finishReading();
  }

  /** The paper gets its stamp, and the next page follows. */
  private finishReading(): void {
    this.stamp();
    // The report may already say that it was read, or the next line has noted it at an earlier
    // tap. Either way nothing is sent twice.
    if (!this.report.is_query) app.network.call_qiye_zhoubao(READ, this.target);
    this.report = { ...this.report, is_query: true };
    timer.once(PAUSE, this, this.showNext);
  }

  private stamp(): void {
    const { btn_sure, image_stamp, ani_stamp } = this.view;
    if (image_stamp.visible) return;
    btn_sure.visible = false;
    image_stamp.visible = true;
    // A paper read before gets its stamp without the animation.
    if (!this.isRead) ani_stamp.play(0, false);
  }

  /** The server has taken the choice, or a new week has begun. */
  private updateDayFun_two(): void {
    // Comes before the early return, so the choice stops waiting on both ways out.
    this.choosing.answered();
    if (this.fromPanel) {
      this.close();
      return;
    }
    this.stamp();
    // With a target its page follows at once. The watch also fires without one, when another value
    // in the same word of the player changes, and then the list waits for the pause.
    if (this.target) this.DayFun_three();
    else timer.once(PAUSE, this, this.showNext);
  }

  /** Goes where the target can be reached. */
  private visit(): void {
    const type = TemplateStore.getZmbTempById(this.target)?.type;
    this.close();
    // Records are made in the studio; targets of other types lead to a tab of the singers' page.
    if (type === RECORDS) app.guideMgr.gotoPage(GuidePlace.STUDIO);
    else
      openPage(PageId.SINGER_MAIN, (page) => {
        page.curTab = TAB_PM;
      });
  }
}
