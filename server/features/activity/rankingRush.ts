import { abilityOf } from '../../../src/features/staff/worth';
import { SharedDefs } from '../../../src/objects/SharedDefs';
import type { Row } from '../../../src/templates/rows';
import { artistsOf } from '../../game/artists';
import { DAY, now } from '../../game/clock';
import { endDay, everyDay, wasHere } from '../../game/everyDay';
import { found } from '../../game/found';
import { pay, reward } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { post, postUnclaimed } from '../../game/post';
import { entryOf, mostOf, type Ranking, rankAmong, ranking, robots } from '../../game/rankings';
import { TemplateStore } from '../../game/tables';
import { workerOf } from '../staff/staff';
import { dayOf, opened, peersOf } from './opening';

declare module '../../game/Player' {
  interface Memory {
    /** The last day of the server on which its ranking was seen. */
    rushDay: number;
    /** What the company had of everything that is ranked when the day began: its rivals are measured by that. */
    rushStart: Record<number, number>;
    /** The rankings that were over when the day began, as they ended, by their type. */
    rushEnded: Record<number, Ranking>;
  }
}

/** The server of a grown company has been open for so long: the rush soon ends, and the market is open. */
const AGE = 7 * DAY;
const FIRST_TYPE = 10_000;
/** What the goal of a day is about: money spent, or what is ranked. */
const [RECHARGE, VALUE] = [0, 1];
const { tb_daoshi, tb_staff, tb_wholenation, tb_cb_award, tb_cb_shop } = TemplateStore.data;

found(({ config, memory }, isGrown) => {
  config.SetOpenTime(now() - (isGrown ? AGE : 0));
  // The last ranking has ended the night before: its letter comes first.
  if (isGrown) memory.rushDay = AGE / DAY;
});

const sum = <T>(list: readonly T[], worth: (one: T) => number): number =>
  Math.floor(list.reduce((all, one) => all + worth(one), 0));
const CARS = 1000;

/** What is ranked, by the type of the ranking. */
const values: Readonly<Record<number, (player: Player) => number>> = {
  [SharedDefs.RANK_TYPE_YYQMS_OPEN]: ({ data }) => data.GetTotalMusicNum(),
  [SharedDefs.RANK_TYPE_CPDMW_OPEN]: ({ data }) => data.GetWeekTotalSale(),
  [SharedDefs.RANK_TYPE_BQGS_OPEN]: ({ data }) => data.GetForce(),
  [SharedDefs.RANK_TYPE_ALL_YR_OPEN]: (player) =>
    sum(artistsOf(player), ({ id }) => player.stars.GetStarForce(id - 1)),
  [SharedDefs.RANK_TYPE_ALL_YG_OPEN]: (player) =>
    sum(tb_staff, ({ id }) => {
      const worker = workerOf(player, id);
      return worker ? abilityOf(worker) : 0;
    }),
  [SharedDefs.RANK_TYPE_ALL_DS_OPEN]: ({ tutors }) =>
    sum(tb_daoshi, ({ id }) => (tutors.GetTutorId(id - 1) === id ? tutors.GetTutorForce(id - 1) : 0)),
  [SharedDefs.RANK_TYPE_ALL_ZJ_OPEN]: ({ cars }) =>
    sum(
      Array.from({ length: CARS }, (_, i) => i),
      (i) => (cars.GetMountId(i) ? cars.GetMountForce(i) : 0),
    ),
};

// The rankings.

/** How the server's own companies do, measured by the best of the players, or by the goal of the day if he has less. */
const RIVALS = [3, 2.2, 1.8, 1.5, 1.3, 1.15, 0.9, 0.75, 0.6, 0.45, 0.3, 0.2];
/** Where the goal is another one. */
const LEAST = 100;

function leastOf(type: number): number {
  const [kind, amount] = TemplateStore.getOpen_rank_timeTempById(type - FIRST_TYPE)!.path_limit;
  return kind === VALUE ? amount : LEAST;
}

function rankingOf(player: Player, type: number): Ranking {
  const peers = peersOf(player);
  const worthOf = (one: Player) => values[type]?.(one) ?? 0;
  const startOf = (one: Player) => one.memory.rushStart?.[type] ?? worthOf(one);
  const usual = mostOf(player, startOf, leastOf(type), peers);
  const rivals = robots(type, RIVALS.length, (i) => Math.round(usual * RIVALS[i]));
  return rankAmong(player, rivals, (one) => entryOf(one, worthOf(one)), peers);
}

/** The last day on which a ranking is held. */
const lastDayOf = ({ id, type }: Row<'tb_wholenation'>): number =>
  id + (TemplateStore.getOpen_rank_timeTempById(type[0] - FIRST_TYPE)?.time ?? 1) - 1;

for (const row of tb_wholenation) {
  const [type] = row.type;
  ranking(type, (player) => {
    const end = opened(player) + lastDayOf(row) * DAY;
    const standing = player.memory.rushEnded?.[type] ?? rankingOf(player, type);
    return { ...standing, end_time: end > now() ? end : 'end' } as Ranking;
  });
}

/** Whether the player has reached what a day asks of everybody, and has not been rewarded for it. */
function isGoalDue(player: Player, { id, type, path_limit }: Row<'tb_open_rank_time'>): boolean {
  const { data } = player;
  const [kind, amount] = path_limit;
  const reached = { [RECHARGE]: data.GetTodayRecharge, [VALUE]: () => values[type]?.(player) ?? 0 }[kind];
  return !data.GetChongBangRank(id) && (!reached || reached.call(data) >= amount);
}

/** The places are rewarded by letter when their day is over, also those of days on which the player was not there. */
endDay((player) => {
  const { data, memory, config } = player;
  // Older files do not tell.
  if (!config.GetOpenTime()) config.SetOpenTime(data.GetRegTime());
  const day = dayOf(player);
  const before = memory.rushDay ?? day;
  const ended = tb_wholenation
    .filter((row) => before <= lastDayOf(row) && lastDayOf(row) < day)
    .map(({ type: [type] }) => [type, rankingOf(player, type)] as const);
  // That of the day on which he was there, if it is over.
  const last = before < day && wasHere(player) ? TemplateStore.getWholenationTempById(before) : null;
  const goal = last && TemplateStore.getOpen_rank_timeTempById(last.type[0] - FIRST_TYPE);
  const isGoalMissed = !!goal && isGoalDue(player, goal);
  return () => {
    if (isGoalMissed) {
      data.SetChongBangRank(goal.id, true);
      postUnclaimed(player, '冲榜活动', [goal.limit_award]);
    }
    memory.rushDay = day;
    memory.rushEnded = Object.fromEntries(ended);
    memory.rushStart = Object.fromEntries(
      Object.entries(values).map(([type, value]) => [type, value(player)]),
    );
    for (const [type, { my_rank }] of ended) {
      const band = tb_cb_award.find(({ rank: [first, last] }) => first <= my_rank && my_rank <= last);
      const list = (band as unknown as Record<string, number[]> | undefined)?.[`type_${type}`];
      if (list) post(player, '冲榜活动奖励', `您在冲榜活动中排名第${my_rank}，这是您的奖励！`, list);
    }
  };
});

everyDay(({ data }) => {
  for (let place = 0; place < tb_cb_shop.length; place++) data.SetChongBangShop(place, 0);
});

// What everybody can have.

const [BUY, CLAIM] = [1, 2];

function buy(player: Player, id: number): void {
  const { data } = player;
  const day = dayOf(player);
  const offers = tb_cb_shop.filter(({ open_time, end_time }) => open_time <= day && day <= end_time);
  const place = offers.findIndex((one) => one.id === id);
  const offer = offers[place];
  if (!offer || data.GetChongBangShop(place) >= offer.limit || !pay(player, offer.cost)) return;
  data.SetChongBangShop(place, data.GetChongBangShop(place) + 1);
  reward(player, offer.award);
}

function claim(player: Player, number: number): void {
  const row = TemplateStore.getOpen_rank_timeTempById(number);
  const isToday = TemplateStore.getWholenationTempById(dayOf(player))?.type[0] === row?.type;
  if (!row || !isToday || !isGoalDue(player, row)) return;
  player.data.SetChongBangRank(number, true);
  reward(player, row.limit_award);
}

on('chongbang_opt', (player, { type, id }) => {
  if (type === BUY) buy(player, id);
  else if (type === CLAIM) claim(player, id);
});
