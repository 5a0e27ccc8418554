/*
 * Pays a reward when a player answers a member of staff, as long as the day's count is below the
 * configured limit.
 */
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { everyDay } from '../../game/everyDay';
import { give } from '../../game/goods';
import { on } from '../../game/on';
import { TemplateStore } from '../../game/tables';

const [YES, NO] = [1, 2];

/** Some of the staff want something on their way. Whoever says yes gets more out of it. */
on('staff_fuli', (player, { id, offset: answer, staff }) => {
  const { data } = player;
  const event = TemplateStore.getHud_outputTempById(id);
  const limit = TemplateStore.getConfigTempById(1)!.hud_reward;
  // A place holds its own id once somebody is hired; 0 is ruled out first, as it would read place
  // -1.
  const isEmployed = staff > 0 && player.staff.GetStaffId(staff - 1) === staff;
  if (!event || !isEmployed || (answer !== YES && answer !== NO) || data.GetStaffFuliCount() >= limit) return;
  data.SetStaffFuliCount(data.GetStaffFuliCount() + 1);
  const [item, count] = event.show;
  // A no brings half, rounded up: 10 becomes 5, and 5 becomes 3.
  const reward = [item, answer === YES ? count : Math.ceil(count / 2)];
  give(player, reward);
  player.tell(OprateCode.OPRATE_YG, OprateCode.OPRATE_YG_WELFARE, JSON.stringify({ id: staff, reward }));
});

everyDay(({ data }) => data.SetStaffFuliCount(0));
