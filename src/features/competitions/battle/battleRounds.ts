import {
  type BattleFighter,
  type BattleRecord,
  bothSides,
  MINE,
  RIVAL,
  type Sides,
} from '../../guild/battle/battleRecord';

/** What both sides can still do, and what is left of the rival's shield. */
export interface Standing {
  readonly force: Sides<number>;
  readonly shield: number;
}

/** A round as it is played: who comes on, who fights, what that costs and who leaves. */
export interface Round {
  readonly number: number;
  readonly members: Sides<BattleFighter>;
  /** Sides whose next fighter comes on before it. */
  readonly enters: Sides<boolean>;
  /** How many of each side have come on by then. */
  readonly called: Sides<number>;
  readonly leaves: Sides<boolean>;
  readonly after: Standing;
}

const each = <T>(make: (side: 0 | 1) => T): Sides<T> => [make(MINE), make(RIVAL)];

/** What a fighter could do before the round. */
export const strengthOf = ({ hp, sub_hp = 0 }: BattleFighter): number => hp + sub_hp;
const lossOf = (fighter: BattleFighter): number => Math.min(fighter.sub_hp ?? 0, strengthOf(fighter));

export const standingAtFirst = ({ fightData: { my_info, target_info } }: BattleRecord): Standing => ({
  force: [my_info.hp, target_info.hp],
  shield: Math.max(target_info.shield ?? 0, 0),
});

function standingAfter({ force, shield }: Standing, [mine, rival]: Sides<BattleFighter>): Standing {
  const hitsShield = rival.id === 0 && shield > 0;
  const loss = lossOf(rival);
  return {
    force: [Math.max(force[MINE] - lossOf(mine), 0), Math.max(force[RIVAL] - (hitsShield ? 0 : loss), 0)],
    shield: hitsShield ? Math.max(Math.floor(shield - loss), 0) : shield,
  };
}

/**
 * The rounds that can be seen. They end with the force or the fighters of a side, at the latest with the record.
 * After `mostWins` in a row a fighter leaves although he has won.
 */
export function roundsOf(record: BattleRecord, mostWins = Number.POSITIVE_INFINITY): Round[] {
  const { fight, total_round, my_info, target_info } = record.fightData;
  const queues = [my_info.star_list, target_info.star_list] as const;
  const rounds: Round[] = [];
  let standing = standingAtFirst(record);
  let called: Sides<number> = [0, 0];
  let enters: Sides<boolean> = [true, true];
  for (const entry of fight.slice(0, total_round)) {
    const members = [entry?.self_member, entry?.rival_member] as Sides<BattleFighter>;
    const isOver = bothSides.some((side) => standing.force[side] <= 0 && rounds.length > 0);
    if (isOver || !members[MINE] || !members[RIVAL]) break;
    if (bothSides.some((side) => enters[side] && called[side] >= queues[side].length)) break;
    called = each((side) => called[side] + Number(enters[side]));
    const leaves = each((side) => members[side].win === 0 || (members[side].win_count ?? 0) >= mostWins);
    standing = standingAfter(standing, members);
    rounds.push({ number: rounds.length + 1, members, enters, called, leaves, after: standing });
    enters = leaves;
  }
  return rounds;
}

/** What happens in a round, in this order. */
export type Moment = 'announce' | 'call' | 'face' | 'strike' | 'hurt' | 'part';

const CALL = 1000;
const FLIGHT = 300;
/** A genre that beats the other is shown first. */
const COUNTER = 1800;
const NO_COUNTER = 50;
const STRIKE = 500;
const BARS = 300;
const REST = 800;
const PAUSE = 300;

/** Everything that happens, with its time in milliseconds; the last entry is the end of the fight. */
export function momentsOf(rounds: readonly Round[]): { ms: number; moment?: Moment; round?: Round }[] {
  let start = 0;
  let end = 0;
  const moments = rounds.flatMap((round) => {
    const face = start + CALL + FLIGHT;
    const strike = face + (round.members[MINE].kezhi_type ? COUNTER : NO_COUNTER);
    const hurt = strike + STRIKE;
    const times: [Moment, number][] = [
      ['announce', start],
      ['call', start + CALL],
      ['face', face],
      ['strike', strike],
      ['hurt', hurt],
      ['part', hurt + BARS],
    ];
    end = hurt + REST;
    start = end + PAUSE;
    return times.map(([moment, ms]) => ({ ms, moment, round }));
  });
  return [...moments, { ms: end }];
}
