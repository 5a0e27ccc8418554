/** Somebody who fights for a side. */
export interface Fighter {
  id: number;
  name: string;
  stars: number;
  force: number;
}

const forceOf = (side: readonly Fighter[]) => side.reduce((sum, { force }) => sum + force, 0);

const sideOf = (side: readonly Fighter[]) => ({
  hp: forceOf(side),
  max_hp: forceOf(side),
  star_list: side.map(({ force, ...fighter }) => ({ ...fighter, hp: force })),
  staff_list: [],
});

/**
 * One against one, each round takes from both what the weaker has. Whoever has nothing left makes room for the next; the
 * side that still has somebody wins. The client plays what this returns.
 */
export function fight(mine: readonly Fighter[], theirs: readonly Fighter[]) {
  const queues = [mine, theirs].map((side) =>
    side.filter(({ force }) => force > 0).map((one) => ({ ...one })),
  );
  const rounds = [];
  while (queues[0].length > 0 && queues[1].length > 0) {
    const pair = queues.map(([first]) => first);
    const loss = Math.min(...pair.map(({ force }) => force));
    const [self_member, rival_member] = pair.map((fighter) => {
      fighter.force -= loss;
      const { force, ...rest } = fighter;
      return { ...rest, hp: force, sub_hp: loss, win: Number(force > 0), kezhi_type: 0 };
    });
    rounds.push({ self_member, rival_member });
    for (const queue of queues) if (queue[0].force === 0) queue.shift();
  }
  return {
    result: Number(queues[0].length > 0),
    award: [] as number[],
    fightData: {
      total_round: rounds.length,
      fight: rounds,
      my_info: sideOf(mine),
      target_info: sideOf(theirs),
    },
  };
}
