/*
 * Lets staff rise in level and stars for payment, sends them away for a refund and wins them back
 * for diamonds. Requests for somebody who is not a worker of the player are ignored. Once a day
 * everybody's concentration returns to 0.
 */
import { itemIds } from '../../../content/tables/ids';
import { staffRefund } from '../../../src/features/recruitment/recycling/refunds';
import { count } from '../../game/deeds';
import { everyDay } from '../../game/everyDay';
import { pay, reward } from '../../game/goods';
import { on } from '../../game/on';
import { TemplateStore } from '../../game/tables';
import { clearSeats } from '../song_creation/lineups';
import { leave } from './seats';
import { isDismissed, memberOf, recover, recoveryPrice, setDismissed, workerOf } from './staff';

on('staff_level', (player, { id }) => {
  const worker = workerOf(player, id);
  if (!worker) return;
  // The present row holds the price and the scale that the company needs. The next row only shows
  // that there is something higher to reach.
  const [row, next] = [0, 1].map((more) =>
    TemplateStore.getStaff_lvTempSort(worker.lv + more, worker.temp!.quality),
  );
  if (!row || !next || player.data.GetCompanyScale() < row.street_lv || !pay(player, row.cost)) return;
  player.staff.SetStaffLevel(id - 1, worker.lv + 1);
});

on('staff_star', (player, { id }) => {
  const worker = workerOf(player, id);
  if (!worker) return;
  const [row, next] = [0, 1].map((more) =>
    TemplateStore.getStaff_StarTempSort(worker.star + more, worker.temp!.quality),
  );
  if (!row || !next || player.data.GetCompanyScale() < row.street_lv || !pay(player, row.cost)) return;
  player.staff.SetStaffStar(id - 1, worker.star + 1);
});

// What he has cost comes back, and he begins anew: else sending somebody away and winning him back would pay.
on('staff_dismissal', (player, { id }) => {
  const worker = workerOf(player, id);
  if (!worker) return;
  // The refund is reckoned before level and stars fall back to 1, since it depends on them.
  const refund = staffRefund({ ...worker, quality: worker.temp!.quality });
  leave(player, player.staff.GetStaffJobs(id - 1));
  player.staff.SetStaffLevel(id - 1, 1);
  player.staff.SetStaffStar(id - 1, 1);
  setDismissed(player, id, true);
  clearSeats(player);
  count(player, 'recycling');
  if (refund.length === 0) return;
  reward(player, refund);
});

on('staff_recover', (player, { id }) => {
  // Only somebody who was dismissed can be won back, so repeating the request does not cost
  // diamonds twice.
  if (!memberOf(player, id) || !isDismissed(player, id)) return;
  if (pay(player, [itemIds.diamond, recoveryPrice(id)])) recover(player, id);
});

everyDay(({ staff }) => {
  for (const { id } of TemplateStore.data.tb_staff) staff.SetStaffConcentration(id - 1, 0);
});
