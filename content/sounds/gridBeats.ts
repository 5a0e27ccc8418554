import { Random } from '../pictures/random';
import { onsetsOf } from './music';

/** What a list is made of: the notes that begin and end it, the number of all, and how often two come at once. */
interface Plan {
  record: number;
  song: number;
  first: readonly (readonly [time: number, cell: number])[];
  last: readonly [time: number, cell: number];
  notes: number;
  pairs: number;
}

const plans: readonly Plan[] = [
  {
    record: 107,
    song: 34,
    first: [
      [930, 1],
      [1681, 2],
      [2450, 3],
      [4053, 4],
    ],
    last: [59_241, 9],
    notes: 46,
    pairs: 1,
  },
  {
    record: 22,
    song: 22,
    first: [
      [2086, 7],
      [3053, 8],
      [4088, 9],
      [5072, 6],
    ],
    last: [59_562, 9],
    notes: 63,
    pairs: 3,
  },
  {
    record: 296,
    song: 56,
    first: [
      [767, 1],
      [1149, 2],
      [1517, 3],
      [2351, 6],
    ],
    last: [58_458, 5],
    notes: 118,
    pairs: 16,
  },
];

const CELLS = [1, 2, 3, 4, 5, 6, 7, 8, 9];
/** A cell rests for so long. */
const REST = 1161;
const NEAR = 250;

const placeOf = (cell: number): [number, number] => [(cell - 1) % 3, Math.floor((cell - 1) / 3)];
function wayBetween(one: number, other: number): number {
  const [[x, y], [u, v]] = [placeOf(one), placeOf(other)];
  return one === other ? 2 : Math.hypot(x - u, y - v);
}

/** So many of a list, evenly. */
const spread = <T>(list: readonly T[], count: number): T[] =>
  Array.from({ length: count }, (_, i) => list[Math.floor(((i + 0.5) * list.length) / count)]);

/** The list of a record: every note is one of the tune, and the cells lead from neighbour to neighbour. */
export function gridBeats({ record, song, first, last, notes, pairs }: Plan): number[][] {
  const random = new Random(`grid ${record}`);
  const [from, until] = [first[first.length - 1][0] + NEAR, last[0] - NEAR];
  const open = onsetsOf(song).filter((at) => at > from && at < until);
  const times = spread(open, notes - pairs - first.length - 1);
  const doubled = new Set(spread(times.slice(4, -4), pairs));
  const list = first.map(([time, cell]) => [time, cell]);
  const isFree = (time: number, cell: number) =>
    [...list, last].every(([at, other]) => other !== cell || Math.abs(at - time) >= REST);
  const take = (time: number) => {
    const before = list[list.length - 1][1];
    const free = CELLS.filter((cell) => isFree(time, cell));
    // One that was left alone for long is a little nearer.
    const cost = (cell: number) =>
      wayBetween(before, cell) + 0.5 * list.slice(-12).filter(([, other]) => other === cell).length;
    const costs = new Map(free.map((cell) => [cell, cost(cell) + 0.8 * random.next()]));
    list.push([time, free.reduce((best, cell) => (costs.get(cell)! < costs.get(best)! ? cell : best))]);
  };
  for (const time of times) for (let i = 0; i < (doubled.has(time) ? 2 : 1); i++) take(time);
  return [...list, [...last]];
}

/** What the game gets: the notes of each record in a row, each with its time and cell. */
export default Object.fromEntries(plans.map((plan) => [plan.record, gridBeats(plan).flat()]));
