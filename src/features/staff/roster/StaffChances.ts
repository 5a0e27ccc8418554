/*
 * Decides which red dots are due from the staff records, the template rows and the player's state.
 * The checks for one person share canRise, those for the company look for at least one who passes,
 * and checkStaffRed joins them with the search for recruits. Nothing is stored, so an answer holds
 * only for the moment of the call.
 */
import { app } from '../../../core/app';
import { TemplateStore } from '../../../templates/TemplateStore';
import { SystemId } from '../../../ui/registry/SystemId';
import { isOpen } from '../../../ui/root/gates';
import { chestsFor, isDone } from '../recruiting';
import { isUnlocked } from '../worth';
import { StaffValues } from './StaffValues';

/** What can be done for the staff right now, which is what red dots tell. */
export class StaffChances extends StaffValues {
  checkStaffUpLevel(index: number): boolean {
    return this.canRise(index, 'lv');
  }
  checkStaffUpStar(index: number): boolean {
    return this.canRise(index, 'star');
  }

  private canRise(index: number, what: 'lv' | 'star'): boolean {
    const staff = this.getStaffByIndex(index);
    if (!staff?.temp || !staff.isActive) return false;
    // The lookup is taken off TemplateStore and called bare, so neither of the two may depend on
    // `this`.
    const rows = what === 'lv' ? TemplateStore.getStaff_lvTempSort : TemplateStore.getStaff_StarTempSort;
    // Without a row for the next step the person is at the top, and no dot is due.
    if (!rows(staff[what] + 1, staff.quality)) return false;
    const row = rows(staff[what], staff.quality);
    if (!row) return true;
    const [item, count] = row.cost;
    // Size and price come from the row of the present step, as in `raise` of StaffUpPage.
    return app.player.GetCompanyScale() >= row.street_lv && app.itemMgr.getMaterialCount(item) >= count;
  }

  checkUpLevelRed(): boolean {
    return isOpen(SystemId.SYS_FANGKE) && this.staffList.some(({ index }) => this.checkStaffUpLevel(index));
  }
  checkUpStarRed(): boolean {
    return isOpen(SystemId.SYS_FANGKE) && this.staffList.some(({ index }) => this.checkStaffUpStar(index));
  }

  /** The search for new staff: a task that can be begun or is done, or a chest. */
  checkShopRed(): boolean {
    const config = TemplateStore.getStaff_configTempById(1);
    if (!config || !isOpen(SystemId.SYS_YGZM2)) return false;
    const player = app.player;
    const wanted = player.GetStaffRecruitId();
    // Tasks allowed are the configured number plus those bought: with 3 and 2, a player who has
    // used 4 can begin another.
    const tasks = config.lt_finish_time + player.GetBuyStaffTaskCount();
    if (wanted > 0 && player.GetStaffTaskCount() < tasks) return true;
    const task = TemplateStore.getStaff_taskTempById(player.GetStaffRecruitTaskId());
    if (task && isDone(task, player.GetStaffRecruitTaskVal(), app.now)) return true;
    // A chest counts once progress reaches its rate and until it is claimed; its position in the
    // list is also the number of its claim mark.
    return chestsFor(TemplateStore.getStaffTempById(wanted)?.quality).some(
      ({ rate }, i) => player.GetStaffRecruitJinDu() >= rate && !player.GetStaffTaskJinDuAward(i),
    );
  }

  checkStaffRed(): boolean {
    // Also silences the search for recruits, whose own check asks for a different system.
    if (!isOpen(SystemId.SYS_FANGKE)) return false;
    return this.checkUpLevelRed() || this.checkUpStarRed() || this.checkShopRed();
  }

  /** Whether a job of a department is open and somebody could do it. */
  checkJobRed(type: number): boolean {
    const player = app.player;
    // Departments and jobs count from 1 but the player's fields from 0, so department 3 is read at
    // 2.
    const [level, extension] = [player.GetbuildLv(type - 1), player.GetBuildExtendLv(type - 1)];
    const hasJob = this.getBuMenJobList(type).some(
      (job) => isUnlocked(job, level, extension) && player.GetbuildJobStaff(job.id - 1) === 0,
    );
    return hasJob && this.getStaffsByPost(type, true).length > 0;
  }
}
