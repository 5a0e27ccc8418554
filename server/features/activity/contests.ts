import type { Contested } from '../../../content/tables/activity/contests';
import { Sync } from '../../../src/net/Sync';
import type { Row } from '../../../src/templates/rows';
import { DAY, HOUR, now } from '../../game/clock';
import { timesDone } from '../../game/deeds';
import { follow } from '../../game/follow';
import { reward } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { robot } from '../../game/rankings';
import { TemplateStore } from '../../game/tables';
import { world } from '../../game/world';

declare module '../../game/Player' {
  interface Memory {
    /** When the company has reached the goals of the contests, and with what. */
    contests: Record<number, { time: number; force: number }>;
  }
}

const { tb_kf_wujia: contests, tb_artist } = TemplateStore.data;
/** So many are rewarded for having been the first. */
const FIRST = 5;
const [COMMON] = [0, 1];
/** The server's own companies reach a goal so many hours after the contest has begun. */
const RIVALS = [9, 20, 31];

const values: Readonly<Record<Contested, (player: Player) => number>> = {
  records: ({ data }) => data.GetTotalRecord(),
  force: ({ data }) => data.GetForce(),
  artists: ({ stars }) => tb_artist.filter(({ id }) => stars.GetStarId(id - 1) === id).length,
  releases: (player) => timesDone(player, 'releasing'),
  sales: ({ data }) => data.GetHistoryMaxSale(),
};

const opened = ({ config }: Player) => Sync.getDayZeroTime(config.GetOpenTime());
const dayOf = (player: Player) => Math.floor((now() - opened(player)) / DAY) + 1;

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

/** Everybody who has reached the goal, the first one first. Companies that were founded on one day compete. */
function ranksOf(player: Player, { id, open_time, goal }: Row<'tb_kf_wujia'>) {
  const begin = opened(player) + (open_time - 1) * DAY;
  const rivals = RIVALS.map((hours, i) => {
    const { guid, name } = robot(id, i);
    return { guid, name, time: begin + hours * HOUR, force: Math.round(goal * (1.2 - 0.08 * i)) };
  });
  const companies = [player, ...world.others(player).filter((one) => opened(one) === opened(player))];
  const players = companies.flatMap(({ id: company, data, memory }) => {
    const reached = memory.contests?.[id];
    return reached ? [{ guid: `${company}`, name: data.GetName(), ...reached }] : [];
  });
  return [...rivals, ...players].filter(({ time }) => time <= now()).sort((a, b) => a.time - b.time);
}

on('chief_list', (player) =>
  player.send('chief_list', 0, JSON.stringify(contests.map((contest) => ranksOf(player, contest)))),
);

on('chief_list_reward', (player, { id, type }) => {
  const { data } = player;
  const contest = contests.find((one) => one.id === id);
  const day = dayOf(player);
  if (!contest || day < contest.open_time || day > contest.stop_time + 1) return;
  const ranks = ranksOf(player, contest);
  if (type === COMMON) {
    if (ranks.length === 0 || data.GetChiefListReward0(id - 1)) return;
    data.SetChiefListReward0(id - 1, true);
    reward(player, contest.reward1);
    return;
  }
  if (data.GetChiefListReward1(id - 1) || !ranks.slice(0, FIRST).some(({ guid }) => guid === `${player.id}`))
    return;
  data.SetChiefListReward1(id - 1, true);
  reward(player, contest.reward);
});
