import { on } from './on';
import type { Player } from './Player';
import { TemplateStore } from './tables';
import { world } from './world';

/** A place in a ranking. Some tell more than the value. */
export interface Ranked {
  readonly guid: string;
  readonly name: string;
  readonly head: string;
  readonly val: number;
}

/** Everybody in a ranking, the best first, and what the player is told about himself. */
export interface Ranking {
  readonly rank: readonly Ranked[];
  readonly my_rank: number;
  readonly my_val: number;
}

const rankings = new Map<number, (player: Player) => Ranking>();

/** Names who answers for a ranking, by its type. */
export function ranking(type: number, answer: (player: Player) => Ranking): void {
  rankings.set(type, answer);
}

/** Of men, and as many of women. */
const HEADS = 15;

/** Somebody whom the server plays. The same seed is always the same company. */
export function robot(seed: number, place: number): Omit<Ranked, 'val'> {
  const { tb_name } = TemplateStore.data;
  const at = seed + 7 * place;
  const { family_name } = tb_name[at % tb_name.length];
  // Once all rows have been used, others meet.
  const { name_male, name_female } = tb_name[(at + Math.floor(place / tb_name.length)) % tb_name.length];
  const isMan = place % 2 === 1;
  return {
    guid: `robot${place + 1}`,
    name: family_name + (isMan ? name_male : name_female),
    // Men have the odd heads, women the even ones.
    head: `head_${2 + 2 * ((seed + place) % HEADS) + Number(isMan)}`,
  };
}

/** So many companies that the server plays, and what each of them has. */
export const robots = (seed: number, count: number, worth: (place: number) => number): Ranked[] =>
  Array.from({ length: count }, (_, i) => ({ ...robot(seed, i), val: worth(i) }));

/** A company by what it is ranked for. */
export const entryOf = ({ id, data }: Player, val: number): Ranked => ({
  guid: `${id}`,
  name: data.GetName(),
  head: data.GetHead(),
  val,
});

/** Puts the player among rivals and those companies of his server that have something. */
export function rankAmong<Entry extends Ranked>(
  player: Player,
  rivals: readonly Ranked[],
  entry: (player: Player) => Entry,
): Ranking {
  const others = world
    .others(player)
    .map(entry)
    .filter(({ val }) => val > 0);
  return placed([...rivals, ...others], entry(player));
}

/** Of two companies that have the same, the older one stands higher, whoever asks. */
export const byAge = (one: { guid: string }, other: { guid: string }): number => ageOf(one) - ageOf(other);
const ageOf = ({ guid }: { guid: string }): number => Number(guid) || 0;

/** Puts the player among the others; without a value he has no place. */
export function placed(others: readonly Ranked[], own: Ranked): Ranking {
  const rank = [...others, ...(own.val > 0 ? [own] : [])].sort((a, b) => b.val - a.val || byAge(a, b));
  return { rank, my_rank: rank.indexOf(own) + 1, my_val: own.val };
}

on('get_rank_info', (player, { typ, start_idx, end_idx }) => {
  const found = rankings.get(typ)?.(player);
  if (!found) return;
  const rank = found.rank
    .map((entry, i) => ({ rank_type: typ, ...entry, rank: i + 1 }))
    .slice(Math.max(start_idx - 1, 0), end_idx);
  player.send('get_rank_info_result', typ, JSON.stringify({ rank_type: typ, ...found, rank }));
});
