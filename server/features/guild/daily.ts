/*
 * Gives guilds their day: a player's marks for tasks and chests are cleared, and the guild gets
 * what its server-played members bring in, which its chairman may then spend. A finished task adds
 * points to the activity that all members share. Chests open by that shared activity, but each
 * player has his own mark for having taken one.
 */
import { today } from '../../game/clock';
import { everyDay } from '../../game/everyDay';
import { followGuild } from '../../game/Guild';
import { reward } from '../../game/goods';
import { on } from '../../game/on';
import { TemplateStore } from '../../game/tables';
import { develop } from './development';
import { membersOf } from './members';

const [TASK, CHEST] = [0, 1];
/** What a member whom the server plays does for his guild each day: for its activity, and for its fund. */
const MATE = { activity: 3, fund: 100 } as const;

declare module '../../game/Guild' {
  interface GuildMemory {
    /** The last day that has begun for the guild. */
    day: number;
  }
}

everyDay(({ data }) => {
  for (const { id, type } of TemplateStore.data.tb_jt_mrlb) {
    data.SetJtDailyTaskVal(type, 0);
    data.SetJtDailyTaskFlag(id, false);
  }
  for (const { id } of TemplateStore.data.tb_jt_mrlb_award) data.SetJtDailyTaskReward(id, false);
});

followGuild((guild) => {
  const { data, memory } = guild;
  const day = today();
  if (memory.day === day) return;
  // Noted first, so that later calls on the same day return above and the income is not paid
  // twice.
  memory.day = day;
  const mates = membersOf(guild).filter((place) => data.GetMemberGuid(place).startsWith('robot'));
  // Set and not added, so yesterday's activity ends here. With 14 such members the day starts at
  // 42 points, and the fund grows by 1400.
  data.SetJtDailyTask(MATE.activity * mates.length);
  data.SetFund(data.GetFund() + MATE.fund * mates.length);
  develop(guild);
});

on('jituan_daily', (player, { id, type }) => {
  const { guild, data } = player;
  if (!guild) return;
  if (type === TASK) {
    const task = TemplateStore.getJt_mrlbTempById(id);
    // Progress is kept by the type of a task, the mark for having taken it by its id.
    if (!task || data.GetJtDailyTaskFlag(id) || data.GetJtDailyTaskVal(task.type) < task.target) return;
    data.SetJtDailyTaskFlag(id, true);
    guild.data.SetJtDailyTask(guild.data.GetJtDailyTask() + task.award);
  } else if (type === CHEST) {
    const chest = TemplateStore.getJt_mrlb_awardTempById(id);
    if (!chest || data.GetJtDailyTaskReward(id) || guild.data.GetJtDailyTask() < chest.target_activity)
      return;
    data.SetJtDailyTaskReward(id, true);
    reward(player, chest.award);
  }
});
