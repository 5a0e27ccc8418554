import type { Contested } from '../../../content/tables/activity/contests';
import type { Row } from '../../../src/templates/rows';
import { artistsOf } from '../../game/artists';
import { DAY, HOUR, now } from '../../game/clock';
import { timesDone } from '../../game/deeds';
import { everyDay } from '../../game/everyDay';
import { follow } from '../../game/follow';
import { reward } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { postUnclaimed } from '../../game/post';
import { byAge, robot } from '../../game/rankings';
import { TemplateStore } from '../../game/tables';
import { world } from '../../game/world';
import { dayOf, opened, peersOf } from './opening';

declare module '../../game/Player' {
  interface Memory {
    /** When the company has reached the goals of the contests, and with what. */
    contests: Record<number, { time: number; force: number }>;
  }
}

const { tb_kf_wujia: contests } = TemplateStore.data;
/** So many are rewarded for having been the first. */
const FIRST = 5;
/** The reward for everybody, and not only for the first. */
const COMMON = 0;
/** The server's own companies reach a goal so many hours after the contest has begun. */
const RIVALS = [9, 20, 31];

const values: Readonly<Record<Contested, (player: Player) => number>> = {
  records: ({ data }) => data.GetTotalRecord(),
  force: ({ data }) => data.GetForce(),
  artists: (player) => artistsOf(player).length,
  releases: (player) => timesDone(player, 'releasing'),
  sales: ({ data }) => data.GetHistoryMaxSale(),
};

follow((player) => {
  const { memory } = player;
  const day = dayOf(player);
  for (const { id, counts, goal, open_time, stop_time } of contests) {
    if (day < open_time || day > stop_time || memory.contests?.[id]) continue;
    const force = values[counts as Contested](player);
    if (force < goal) continue;
    memory.contests = { ...memory.contests, [id]: { time: now(), force } };
    // Whoever plays asks for the rankings again.
    world.global.SetChiefListCount((world.global.GetChiefListCount() + 1) % 256);
  }
});

/** Everybody who has reached the goal, the first one first. */
function ranksOf(player: Player, { id, open_time, goal }: Row<'tb_kf_wujia'>) {
  const begin = opened(player) + (open_time - 1) * DAY;
  const rivals = RIVALS.map((hours, i) => {
    const { guid, name } = robot(id, i);
    return { guid, name, time: begin + hours * HOUR, force: Math.round(goal * (1.2 - 0.08 * i)) };
  });
  const players = [player, ...peersOf(player)].flatMap(({ id: company, data, memory }) => {
    const reached = memory.contests?.[id];
    return reached ? [{ guid: `${company}`, name: data.GetName(), ...reached }] : [];
  });
  return [...rivals, ...players]
    .filter(({ time }) => time <= now())
    .sort((a, b) => a.time - b.time || byAge(a, b));
}

on('chief_list', (player) =>
  player.send('chief_list', 0, JSON.stringify(contests.map((contest) => ranksOf(player, contest)))),
);

/** Whether the player was among the first and has not been rewarded for it. */
const isDue = (player: Player, contest: Row<'tb_kf_wujia'>): boolean =>
  !player.data.GetChiefListReward1(contest.id - 1) &&
  ranksOf(player, contest)
    .slice(0, FIRST)
    .some(({ guid }) => guid === `${player.id}`);

on('chief_list_reward', (player, { id, type }) => {
  const { data } = player;
  const contest = contests.find((one) => one.id === id);
  const day = dayOf(player);
  if (!contest || day < contest.open_time || day > contest.stop_time + 1) return;
  if (type === COMMON) {
    if (ranksOf(player, contest).length === 0 || data.GetChiefListReward0(id - 1)) return;
    data.SetChiefListReward0(id - 1, true);
    reward(player, contest.reward1);
  } else if (isDue(player, contest)) {
    data.SetChiefListReward1(id - 1, true);
    reward(player, contest.reward);
  }
});

everyDay((player) => {
  const missed = contests.filter((one) => dayOf(player) > one.stop_time + 1 && isDue(player, one));
  for (const { id } of missed) player.data.SetChiefListReward1(id - 1, true);
  postUnclaimed(
    player,
    '魁首争夺',
    missed.map((one) => one.reward),
  );
});
