/*
 * Builds two tables from one list of contests. Each contest becomes a row with its goal, its days
 * and its two rewards, and gets pictures named after what it counts. The single row of the second
 * table takes its end from the same list, so the event lasts until the last contest is over: the
 * latest stop_time, 9, becomes fwq_endtime.
 */
import { itemIds } from '../ids';
import { numbered, table } from '../table';

const { diamond, coin, disk, pen, training, crystal, starStone, ticket, goldenTicket } = itemIds;
/** The kind of event that the contests are. */
const CONTESTS = 1;

/** What the server measures. */
export type Contested = 'records' | 'force' | 'artists' | 'releases' | 'sales';

interface Contest {
  /**
   * Also names the pictures: 'records' gives tu_records and btn_records, so a new value needs both
   * images.
   */
  counts: Contested;
  goal: number;
  /**
   * Spells the goal out for the player, so the two must change together: 100_000 is written as
   * 10万.
   */
  dec: string;
  /** First and last day of the server. */
  open_time: number;
  stop_time: number;
  /**
   * Item and count in turn, so the length must be even.
   */
  reward: number[];
  reward1: number[];
}

const contests: Contest[] = [
  {
    counts: 'records',
    goal: 10,
    dec: '累计录制10张唱片',
    open_time: 1,
    stop_time: 3,
    reward: [diamond, 200, ticket, 5, disk, 10],
    reward1: [diamond, 50, disk, 3],
  },
  {
    counts: 'artists',
    goal: 6,
    dec: '拥有6位艺人',
    open_time: 1,
    stop_time: 5,
    reward: [diamond, 200, goldenTicket, 1, training + 1, 30],
    reward1: [diamond, 50, ticket, 1],
  },
  {
    counts: 'force',
    goal: 10_000,
    dec: '企业总能力达到10000',
    open_time: 2,
    stop_time: 6,
    reward: [diamond, 300, crystal, 10, coin, 50_000],
    reward1: [diamond, 60, coin, 5000],
  },
  {
    counts: 'releases',
    goal: 10,
    dec: '累计发行10张唱片',
    open_time: 4,
    stop_time: 7,
    reward: [diamond, 300, pen, 60, ticket, 8],
    reward1: [diamond, 60, pen, 10],
  },
  {
    counts: 'sales',
    goal: 100_000,
    dec: '单张唱片销量达到10万',
    open_time: 5,
    stop_time: 9,
    reward: [diamond, 500, goldenTicket, 3, starStone, 10],
    reward1: [diamond, 80, ticket, 2],
  },
];

/** Who first reaches a goal in the first days of a server. */
export const tb_kf_wujia = table(
  numbered(
    contests.map((contest) => ({
      ...contest,
      banner: `tu_${contest.counts}`,
      btn_icon: `btn_${contest.counts}`,
    })),
  ),
  {
    reward: 'pairs',
    reward1: 'pairs',
    banner: 'ui/kuishouzhengduo/{0}.png',
    btn_icon: 'ui/kuishouzhengduo/{0}.png',
  },
);

/** Events that follow the opening of a server. */
export const tb_hy_open = table(
  numbered([
    {
      type: CONTESTS,
      parameter: 0,
      khd_opentime: 0,
      fwq_oepntime: 1,
      fwq_endtime: Math.max(...contests.map(({ stop_time }) => stop_time)),
    },
  ]),
);
