/*
 * Lets the player fill the jobs of one department. The upper list shows the jobs, the lower one
 * the candidates for the selected job, ablest first. Appointments are sent by the cells; when the
 * player's data changes, `updateJobList` compares the holders with those it last saw, celebrates
 * the new ones and queues the skills of the experts among them, which a banner then shows one by
 * one. `setData` has to name the department before `onOpen` reads it.
 */
import { app } from '../../../core/app';
import { highestFirst } from '../../../core/highestFirst';
import { TextHelper } from '../../../core/text/TextHelper';
import { EngineEvent, Handler, type PointerInput, timer, tween } from '../../../engine';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { popIn } from '../../../ui/page/services/popIn';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { SystemId } from '../../../ui/registry/SystemId';
import { StaffMgr } from '../StaffMgr';
import { describeSkill } from '../widgets/skills';
import { AppointJobCell } from './AppointJobCell';
import { AppointStaffCell, type CandidateRow, ROW_SIZE } from './AppointStaffCell';
import { isOpen } from './isOpen';

/**
 * More jobs than this are not shown, even if the department has them.
 */
const JOBS = 4;
const titles = ['bt_lys', 'bt_ggb', 'bt_scb', 'bt_swb'];
/**
 * Heights and milliseconds. A banner rises for 300, stays for 1500 and fades for 800, so each
 * skill takes 2600.
 */
const BANNER = { from: 470, to: 386, in: 300, stay: 1500, out: 800 };

/** Gives the jobs of a department to the staff. */
export class StaffAppointPage extends PageBase {
  override readonly viewName = 'YuanGong_TGBUI';
  protected override _asset = ['bumen', 'yuangong'].map((name) => `${AssetPath.atlas_ui}${name}.atlas`);
  private type = 1;
  private selected = 0;
  /**
   * Fixed when the page opens. `selected` and `holders` count by the places in this list.
   */
  private jobs: readonly Row<'tb_job'>[] = [];
  /** Who had each job when it was last drawn. */
  private holders: number[] = [];
  /** What those who have just got a job are good at. */
  private skills: number[] = [];
  /**
   * Ends the running entrance of the rows. It is called before the list gets other rows and when
   * the page closes.
   */
  private endGrowth: (() => void) | undefined;

  setData(type: number, select = 0): void {
    this.type = type;
    this.selected = select;
    this.view.image_title.skin = `${AssetPath.ui}bumen/${titles[type - 1]}.png`;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    view.view_empty.label_tips1.text = '尚无员工';
    view.view_empty.label_tips2.text = '还没有可任命的员工哦~';
    view.box_skill_effect.visible = false;
    this.jobs = app.staffMgr.getBuMenJobList(this.type).slice(0, JOBS);
    // Noted before the first `updateJobList`, or everybody already in a job would be celebrated on
    // opening.
    this.holders = this.jobs.map(({ id }) => app.player.GetbuildJobStaff(id - 1));
    this.initList();
    scope.watch(app.player, ['buildJobStaff', 'BuMenFight'], this.updateJobList);
    scope.listen(app.staffMgr, StaffMgr.EVENT_SELECT_STAFF, this.selectStaff);
    scope.listen(app.staffMgr, EngineEvent.CHANGE, this.refreshStaff);
    this.updateJobList();
  }

  protected override onClose(): void {
    this.endGrowth?.();
    tween.clearAll(this.view.box_skill_effect);
  }

  private initList(): void {
    const { list_job, list_staff } = this.view;
    list_job.itemRender = AppointJobCell;
    // The page keeps the selection itself, so that `selectHandler` can refuse a locked job.
    list_job.selectEnable = false;
    list_job.mouseHandler = Handler.create(this, this.selectHandler);
    list_staff.itemRender = AppointStaffCell;
  }

  // The jobs.

  updateJobList(): void {
    // Skills still waiting from an earlier update are dropped in favour of the new ones.
    this.skills = [];
    const fresh = this.jobs.map(({ id }, i) => {
      const holder = app.player.GetbuildJobStaff(id - 1);
      // Holders 3 and 0 turning into 3 and 7 make only the second job new. A job that has become
      // free is not.
      const isNew = holder !== 0 && holder !== this.holders[i];
      this.holders[i] = holder;
      const temp = isNew ? TemplateStore.getStaffTempById(holder) : null;
      // Only somebody whose template lists this job brings skills to the banner.
      if (temp?.job.includes(id)) this.skills.push(...temp.skill);
      return isNew;
    });
    this.showJobs(fresh);
    this.view.label_ability.text = `能力：${TextHelper.sampleNum(app.player.GetBuMenFight(this.type - 1))}`;
    this.updateStaffList();
    this.showNextSkill();
  }

  /**
   * Without `fresh` no cell celebrates, so that selecting a job does not repeat the effect.
   */
  private showJobs(fresh: readonly boolean[] = []): void {
    const { type, selected } = this;
    this.view.list_job.array = this.jobs.map((_, index) => ({
      type,
      index,
      select: index === selected,
      isEff: fresh[index],
    }));
  }

  private selectHandler({ type }: PointerInput, index: number): void {
    // The list reports other pointer events too, and locked jobs cannot be selected.
    if (type !== EngineEvent.CLICK || !this.jobs[index] || !isOpen(this.jobs[index])) return;
    this.selected = index;
    this.showJobs();
    this.updateStaffList();
  }

  // Who could do the selected one.

  private updateStaffList(): void {
    const { view } = this;
    this.endGrowth?.();
    view.list_staff.array = this.rowsOf();
    view.view_empty.visible = view.list_staff.array.length === 0;
    this.endGrowth = popIn(view.list_staff, ROW_SIZE);
  }

  /**
   * Redraws the rows where they are. The order and the choice stay, even if somebody's ability has
   * changed.
   */
  private refreshStaff(): void {
    this.view.list_staff.refresh();
  }

  private rowsOf(chosen = -1) {
    const { staffMgr, guideMgr } = app;
    const { type } = this;
    const job = this.jobs[this.selected];
    // No rows means that the page shows its empty notice.
    if (!job || !isOpen(job)) return [];
    const rows: CandidateRow[] = staffMgr
      .getStaffsIndexsByPost(type, job.id)
      .map((index) => ({ index, job: job.id, select: index === chosen }))
      .sort(highestFirst(({ index }) => staffMgr.getStaffAbilityByIndex(index)));
    // Somebody new is wanted if the job is free and the narrower question, with `true`, finds none
    // of the staff either.
    const isWanted =
      app.player.GetbuildJobStaff(job.id - 1) === 0 &&
      staffMgr.getStaffsIndexsByPost(type, job.id, true).length === 0;
    const canJump = isWanted && guideMgr.getSysopen(SystemId.SYS_YGZM2, false);
    // The way to the search comes last. It counts as a row, so the empty notice stays away even
    // without candidates.
    return canJump ? [...rows, { isJump: true as const, job: job.id, type }] : rows;
  }

  private selectStaff(index: number, isSelected: boolean): void {
    this.endGrowth?.();
    // Building all rows anew leaves at most one chosen. No place is -1, so that clears the choice.
    // The rows do not pop in again.
    this.view.list_staff.array = this.rowsOf(isSelected ? index : -1);
  }

  // What an expert brings along.

  private showNextSkill(): void {
    const { view, skills } = this;
    // An empty queue asks for skill 0, and the chain ends when no row is found.
    const row = TemplateStore.getStaff_skillTempById(skills.shift() ?? 0);
    if (!row) return;
    const { box_skill_effect: box } = view;
    // A hide or fade left from the banner before would otherwise take this one away too soon.
    timer.clear(this, this.hideSkill);
    tween.clearAll(box);
    view.image_skill.skin = `${AssetPath.ui}yuangong/${row.icon}.png`;
    view.label_skill.text = describeSkill(row);
    box.visible = true;
    box.alpha = 0;
    box.y = BANNER.from;
    tween.to(box, { y: BANNER.to, alpha: 1 }, BANNER.in, 'sineOut');
    timer.once(BANNER.in + BANNER.stay, this, this.hideSkill);
  }

  private hideSkill(): void {
    const { box_skill_effect: box } = this.view;
    tween.to(box, { alpha: 0 }, BANNER.out, 'sineOut', () => {
      box.visible = false;
      // Only after the fade, so that two skills never share the banner.
      this.showNextSkill();
    });
  }
}
