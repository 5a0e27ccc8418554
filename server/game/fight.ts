import { wholes } from '../../src/core/math/rounding';
import type { BattleMembers, BattleRecord, BattleSide } from '../../src/features/guild/battle/battleRecord';
import type { Player } from './Player';

/** Somebody who fights for a side. */
export interface Fighter {
  id: number;
  name: string;
  stars: number;
  force: number;
  /** The player behind him, where several fight together. */
  p_name?: string;
}

/** Artists of a company who can do so much. */
export const fightersWith = (
  { stars }: Player,
  artists: readonly number[],
  forces: readonly number[],
): Fighter[] =>
  wholes(forces).map((force, i) => {
    const [id, place] = [artists[i], artists[i] - 1];
    return { id, name: stars.GetStarName(place), stars: stars.GetStarStars(place), force };
  });

/** What a side can do together. */
export const forceOf = (side: readonly Pick<Fighter, 'force'>[]): number =>
  side.reduce((sum, { force }) => sum + force, 0);

/** Those who help a side, and by what fraction. Their help is in the force of the fighters already. */
export interface Support {
  staff_list: readonly number[];
  staff_add: number;
}

const sideOf = (side: readonly Fighter[], support?: Support): BattleSide => ({
  hp: forceOf(side),
  max_hp: forceOf(side),
  star_list: side.map(({ force, ...fighter }) => ({ ...fighter, hp: force })),
  staff_list: [],
  ...support,
});

/** In every third round the genre of the stronger one beats the other. */
const COUNTERED = 3;
const [STRONG, WEAK] = [1, 2];

/**
 * One against one, each round takes from both what the weaker has. Whoever has nothing left makes room for the next, as
 * does whoever has won `mostWins` rounds; the side that still has somebody wins. The client plays what this returns.
 */
export function fight(
  mine: readonly Fighter[],
  theirs: readonly Fighter[],
  support?: Support,
  mostWins = Number.POSITIVE_INFINITY,
): BattleRecord & { award: number[] } {
  const queues = [mine, theirs].map((side) =>
    side.filter(({ force }) => force > 0).map((one) => ({ ...one, win_count: 0 })),
  );
  const rounds: BattleMembers[] = [];
  while (queues[0].length > 0 && queues[1].length > 0) {
    const pair = queues.map(([first]) => first);
    const loss = Math.min(...pair.map(({ force }) => force));
    const isCountered = rounds.length % COUNTERED === 1;
    const [self_member, rival_member] = pair.map((fighter) => {
      fighter.force -= loss;
      const win = Number(fighter.force > 0);
      fighter.win_count += win;
      const { force, ...rest } = fighter;
      return { ...rest, hp: force, sub_hp: loss, win, kezhi_type: isCountered ? (win ? STRONG : WEAK) : 0 };
    });
    rounds.push({ self_member, rival_member });
    for (const queue of queues) if (queue[0].force === 0 || queue[0].win_count >= mostWins) queue.shift();
  }
  return {
    result: Number(queues[0].length > 0),
    award: [],
    fightData: {
      total_round: rounds.length,
      fight: rounds,
      my_info: sideOf(mine, support),
      target_info: sideOf(theirs),
    },
  };
}
