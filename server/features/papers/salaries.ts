import { hoursDue, shareDue, steps } from '../../../src/features/departments/salaries';
import { salaryOf, type Worker } from '../../../src/features/staff/worth';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { everyDay } from '../../game/everyDay';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { readIds } from '../../game/readList';
import { TemplateStore } from '../../game/tables';
import { workerOf } from '../staff/staff';

const departments = [1, 2, 3, 4];

/** Everybody who can serve in a department. */
const staffOf = (player: Player, type: number): { id: number; worker: Worker }[] =>
  TemplateStore.data.tb_staff.flatMap(({ id, title }) => {
    const worker = title.includes(type) && workerOf(player, id);
    return worker ? [{ id, worker }] : [];
  });

/** What all departments cost together: the whole day for those that have not got anything yet. */
function payroll(player: Player, type: number, step: number): number {
  const { data } = player;
  const [paid, isPaid] = [data.GetBuildSalaryRate(type - 1), data.GetBuildSalaryRateBit(type - 1)];
  const { salary_ratio } = TemplateStore.getStaff_configTempById(1)!;
  const hours = hoursDue(isPaid, new Date().getHours());
  const share = shareDue(salary_ratio, step, paid, isPaid);
  return Math.floor(
    staffOf(player, type).reduce((sum, { worker }) => sum + salaryOf(worker) * hours * share, 0),
  );
}

/** What a department costs more at another step. */
function rise(player: Player, type: number, step: number): number {
  const { data } = player;
  const hours = hoursDue(data.GetBuildSalaryRateBit(type - 1), new Date().getHours());
  const hourly = (rate: number) =>
    staffOf(player, type).reduce((sum, { worker }) => sum + salaryOf(worker, 0, 0, rate), 0);
  return (hourly(step) - hourly(data.GetBuildSalaryRate(type - 1))) * hours;
}

function setStep(player: Player, type: number, step: number): void {
  player.data.SetBuildSalaryRate(type - 1, step);
  for (const { id } of staffOf(player, type)) player.staff.SetStaffState(id - 1, step);
}

// The paper of the day pays all departments. The page of a single one pays only what it gets more.
on('staff_grant_salary', (player, { build_type_list, proportion_list }) => {
  const { data } = player;
  const types = readIds(build_type_list);
  const wanted = readIds(proportion_list);
  const isKnown = types.every((type, i) => departments.includes(type) && wanted[i] in steps);
  if (!types.length || new Set(types).size !== types.length || types.length !== wanted.length || !isKnown)
    return;
  const stepOf = (type: number) => data.GetBuildSalaryRate(type - 1);
  if (types.some((type, i) => wanted[i] < stepOf(type))) return;
  const costOf = types.length > 1 ? payroll : rise;
  const cost = types.reduce((sum, type, i) => sum + costOf(player, type, wanted[i]), 0);
  const canPay = data.GetBanknote() >= cost;
  // Without the money everybody may go on as before, unpaid.
  if (!canPay && types.some((type, i) => wanted[i] !== stepOf(type))) return;
  const changes = types.map((type, i) => ({ type, cur: wanted[i], old: stepOf(type) }));
  if (canPay) {
    data.SetBanknote(data.GetBanknote() - cost);
    for (const { type, cur } of changes) {
      setStep(player, type, cur);
      // Who gets more has not got today's salary by that.
      if (types.length > 1) data.SetBuildSalaryRateBit(type - 1, staffOf(player, type).length > 0);
    }
  }
  player.tell(OprateCode.OPRATE_BUILD, OprateCode.OPRATE_BUILD_SALARY, JSON.stringify(changes));
});

everyDay((player) => {
  for (const type of departments) {
    setStep(player, type, 0);
    player.data.SetBuildSalaryRateBit(type - 1, false);
  }
});
