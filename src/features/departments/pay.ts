import { app } from '../../core/app';
import { Sync } from '../../net/Sync';
import { TemplateStore } from '../../templates/TemplateStore';
import { hoursDue, shareDue } from './salaries';

const config = () => TemplateStore.getStaff_configTempById(1);

/** How able the staff is at a step, in per cent. */
export const stateRate = (step: number): number => config()?.state_rate[step] ?? 100;

/** The step that a department has now, and whether it has today's salary. */
export const stepOf = (type: number): number => app.player.GetBuildSalaryRate(type - 1);
const isPaid = (type: number): boolean => app.player.GetBuildSalaryRateBit(type - 1);
export const hasStaff = (type: number): boolean => app.staffMgr.getStaffsByPost(type).length > 0;

const hoursLeft = (type: number) => hoursDue(isPaid(type), Sync.getHours(app.now * 1000));

/** What a department gets more at another step for what is left of the day. */
export const riseOf = (type: number, step: number): number => {
  const { staffMgr } = app;
  return (staffMgr.getBuMenSalaryByType(type, step) - staffMgr.getBuMenSalaryByType(type)) * hoursLeft(type);
};

/** What a department still costs today at a step: all of its salary, if it has not got any. */
export const costOf = (type: number, step: number): number =>
  app.staffMgr.getBuMenSalary(
    type,
    hoursLeft(type),
    shareDue(config()?.salary_ratio ?? [], step, stepOf(type), isPaid(type)),
  );
