import type { BattleRecord } from '../../../../src/features/guild/battle/battleRecord';
import { JituanMainData } from '../../../../src/objects/guild/JituanMainData';
import { type Fighter, fight, forceOf } from '../../../game/fight';
import type { Guild } from '../../../game/Guild';
import { lineUpOf } from './lineUps';

const PLACES = 8;
const MOST_WINS = 3;
/** Who meets whom at first, by force: the best two can only meet in the end. */
const seeds = [
  [0, 7],
  [3, 4],
  [1, 6],
  [2, 5],
];
/** What the client is told of a guild by the stage in which it has lost; the champion has 5. */
const rounds = [1, 2, 4];
const CHAMPION = 5;

/** A guild as it has gone into the battle. */
export interface Team {
  readonly guid: string;
  readonly name: string;
  readonly icon_id: number;
  readonly level: number;
  readonly total_hp: number;
  readonly fighters: readonly Fighter[];
}

const nobody: Team = { guid: '', name: '', icon_id: 0, level: 0, total_hp: 0, fighters: [] };

interface Fought {
  readonly sides: readonly [Team, Team];
  readonly record: BattleRecord;
}

export interface Battle {
  readonly stages: readonly (readonly Fought[])[];
  /** The teams by their places. */
  readonly places: readonly Team[];
  readonly rounds: ReadonlyMap<string, number>;
}

export function teamOf(guild: Guild): Team {
  const { data, guid } = guild;
  const fighters = lineUpOf(guild);
  const level = data.GetJiTuanBuildLv(JituanMainData.JT_BUILD_TYPE_MAIN);
  return {
    guid,
    name: data.GetName(),
    icon_id: data.GetIconId(),
    level,
    total_hp: forceOf(fighters),
    fighters,
  };
}

function meet(one: Team, other: Team): Fought {
  const { fightData, ...end } = fight(one.fighters, other.fighters, undefined, MOST_WINS);
  const [my_info, target_info] = [one, other].map(({ fighters, level, ...team }, i) => ({
    ...(i ? fightData.target_info : fightData.my_info),
    ...team,
  }));
  return { sides: [one, other], record: { ...end, fightData: { ...fightData, my_info, target_info } } };
}

const winnerOf = ({ sides, record }: Fought): Team => sides[record.result === 1 ? 0 : 1];

/** Lets up to eight teams fight, each stage between those who have won the last one. */
export function battleOf(teams: readonly Team[]): Battle {
  const strongest = [...teams].sort((a, b) => b.total_hp - a.total_hp).slice(0, PLACES);
  const stages: Fought[][] = [
    seeds.map(([one, other]) => meet(strongest[one] ?? nobody, strongest[other] ?? nobody)),
  ];
  while (stages[0].length > 0 && stages.length < rounds.length) {
    const winners = stages[stages.length - 1].map(winnerOf);
    stages.push(winners.flatMap((team, i) => (i % 2 ? [] : [meet(team, winners[i + 1])])));
  }
  const ranks = new Map(strongest.map(({ guid }) => [guid, CHAMPION]));
  stages.forEach((fights, stage) => {
    for (const fought of fights)
      for (const team of fought.sides) if (team !== winnerOf(fought)) ranks.set(team.guid, rounds[stage]);
  });
  ranks.delete('');
  const places = [...strongest].sort((a, b) => ranks.get(b.guid)! - ranks.get(a.guid)!);
  return { stages, places, rounds: ranks };
}
