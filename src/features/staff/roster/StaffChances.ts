import { app } from '../../../core/base/app';
import type { Row } from '../../../templates/rows';

import { TemplateStore } from '../../../templates/TemplateStore';
import { SystemId } from '../../../ui/registry/SystemId';
import { StaffValues } from './StaffValues';

const COUNTED_TASK = 1;
const TIMED_TASK = 2;
/** A job that is unlocked by the extension of its building, and not by the level. */
const BY_EXTENSION = 2;
/** Chests on the way to somebody who is recruited. */
const CHESTS = 4;

const isOpen = (system: number) => app.guideMgr.getSysopen(system, false);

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
    const rows = what === 'lv' ? TemplateStore.getStaff_lvTempSort : TemplateStore.getStaff_StarTempSort;
    if (!rows(staff[what] + 1, staff.quality)) return false;
    const row = rows(staff[what], staff.quality);
    if (!row) return true;
    const [item, count] = row.cost;
    return (
      app.objectMgr.mainPlayerData.GetCompanyScale() >= row.street_lv &&
      app.itemMgr.getMaterialCount(item) >= count
    );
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
    const player = app.objectMgr.mainPlayerData;
    const wanted = player.GetStaffRecruitId();
    const tasks = config.lt_finish_time + player.GetBuyStaffTaskCount();
    if (wanted > 0 && player.GetStaffTaskCount() < tasks) return true;
    if (isDone(TemplateStore.getStaff_taskTempById(player.GetStaffRecruitTaskId()))) return true;
    const quality = TemplateStore.getStaffTempById(wanted)?.quality;
    return (TemplateStore.data.tb_lt_reward ?? [])
      .filter((row) => row.quality === quality)
      .slice(0, CHESTS)
      .some(({ rate }, i) => player.GetStaffRecruitJinDu() >= rate && !player.GetStaffTaskJinDuAward(i));
  }

  checkStaffRed(): boolean {
    if (!isOpen(SystemId.SYS_FANGKE)) return false;
    return this.checkUpLevelRed() || this.checkUpStarRed() || this.checkShopRed();
  }

  /** Whether a job of a department is open and somebody could do it. */
  checkJobRed(type: number): boolean {
    const player = app.objectMgr.mainPlayerData;
    const hasJob = this.getBuMenJobList(type).some(({ id, unlock: [kind, level] }) => {
      const own = kind === BY_EXTENSION ? player.GetBuildExtendLv(type - 1) : player.GetbuildLv(type - 1);
      return id > 0 && own >= level && player.GetbuildJobStaff(id - 1) === 0;
    });
    return hasJob && this.getStaffsByPost(type, true).length > 0;
  }
}

function isDone(task: Row<'tb_staff_task'> | null): boolean {
  const value = app.objectMgr.mainPlayerData.GetStaffRecruitTaskVal();
  if (task?.type === COUNTED_TASK) return value >= task.count;
  return task?.type === TIMED_TASK && value !== 0 && app.sync.serverTimeBys >= value;
}
