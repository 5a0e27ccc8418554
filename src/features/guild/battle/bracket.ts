import { sameGuid } from '../../../objects/guild/sameGuid';

export interface Point {
  readonly x: number;
  readonly y: number;
}

/** A guild on its way through the bracket. */
export interface GroupBattleMatchPlayer {
  readonly guid: string;
  readonly iconId: number;
  /** Empty where nobody stands. */
  readonly name: string;
  readonly level: number;
  /** How far it has come: 5 for the champion, 4 for whom he has beaten in the end, 1 if it went out at once. */
  readonly round: number;
}

interface Side {
  readonly guid: string;
  readonly icon_id: number;
  readonly level: number;
  readonly name: string;
}

export interface Pairing {
  readonly jituan1?: Side;
  readonly jituan2?: Side;
}

export const CHAMPION = 5;
const PLACES = 8;
const SIDE = PLACES / 2;

/**
 * The corners of the line that leads a guild to the middle: past its neighbour, past the other pair of its side.
 * `place` counts from 0; the first four stand on the left. `first` and `second` are the middles of the first two.
 */
export function wayOf(place: number, start: Point, first: Point, second: Point, champion: Point): Point[] {
  const inwards = ((champion.x - first.x) / 3) * (place < SIDE ? 1 : -1);
  const toNeighbour = ((second.y - first.y) / 2) * (place % 2 ? -1 : 1);
  const toMiddle = (champion.y - (first.y + second.y) / 2) * (place % SIDE < 2 ? 1 : -1);
  const steps = [
    [inwards, 0],
    [0, toNeighbour],
    [inwards, 0],
    [0, toMiddle],
    [inwards, 0],
  ];
  const way = [start];
  for (const [x, y] of steps) {
    const last = way[way.length - 1];
    way.push({ x: last.x + x, y: last.y + y });
  }
  return way;
}

const distance = (from: Point, to: Point) => Math.abs(to.x - from.x) + Math.abs(to.y - from.y);

/** How long the first parts of a way are together. */
export const getLineDistance = (way: readonly Point[], parts: number): number =>
  way.slice(1, parts + 1).reduce((sum, point, i) => sum + distance(way[i], point), 0);

/** The way up to a length, as pairs of corners. */
export function linesOf(way: readonly Point[], length: number): [from: Point, to: Point][] {
  const lines: [Point, Point][] = [];
  let rest = length;
  for (let i = 1; i < way.length && rest > 0; i++) {
    const [from, to] = [way[i - 1], way[i]];
    const part = Math.min(rest / Math.max(distance(from, to), 1), 1);
    lines.push([from, { x: from.x + (to.x - from.x) * part, y: from.y + (to.y - from.y) * part }]);
    rest -= distance(from, to);
  }
  return lines;
}

/** The parts of the way that a stage adds, from and to. */
export const stages = [
  [0, 2],
  [2, 4],
  [4, 5],
  [5, 5],
] as const;

/** How many parts of its way a guild has after each stage, by its round; negative once it is out. */
const reaches: Readonly<Record<number, readonly number[]>> = {
  1: [2, -2, -2, -2],
  2: [2, 4, -4, -4],
  3: [2, 4, -4, -4],
  4: [2, 4, 5, -5],
  5: [2, 4, 5, 5],
};

/** How far the line of a guild leads in a stage, from 1 on, and whether it still shines. */
export function reachOf({ round }: GroupBattleMatchPlayer, stage: number): [parts: number, isIn: boolean] {
  const reach = (reaches[round] ?? reaches[1])[stage - 1];
  return [Math.abs(reach), reach > 0];
}

/** Who stands where: both sides of the first pairings. */
export function playersOf(
  stages: readonly (readonly Pairing[])[],
  ranks: Readonly<Record<string, { readonly round?: number } | undefined>>,
): GroupBattleMatchPlayer[] {
  const sides = (stages[0] ?? []).flatMap(({ jituan1, jituan2 }) => [jituan1, jituan2]);
  return sides.slice(0, PLACES).map((side) => ({
    guid: side?.guid ?? '',
    iconId: side?.icon_id || 1,
    name: side?.name ?? '',
    level: side?.level ?? 0,
    round: (side && ranks[side.guid]?.round) || 1,
  }));
}

/** Whether there is a fight to see in a pairing. */
export const isFought = ({ jituan1, jituan2 }: Pairing): boolean =>
  [jituan1, jituan2].every((side) => !!side?.guid && !side.guid.includes('robot'));

interface Fight {
  readonly result: number;
  readonly fightData: {
    readonly my_info: { readonly guid: string };
    readonly target_info: { readonly guid: string };
    readonly fight: readonly ({ readonly self_member: unknown; readonly rival_member: unknown } | null)[];
  };
}

/** A fight as a guild sees it: its own side is the first. */
export function seenBy<T extends Fight>(guild: string, record: T): T {
  const { result, fightData } = record;
  const { my_info, target_info, fight } = fightData;
  if (!sameGuid(target_info.guid, guild)) return record;
  return {
    ...record,
    result: result === 0 ? 1 : 0,
    fightData: {
      ...fightData,
      my_info: target_info,
      target_info: my_info,
      fight: fight.map(
        (round) => round && { ...round, self_member: round.rival_member, rival_member: round.self_member },
      ),
    },
  };
}
