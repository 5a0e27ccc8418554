import { HeadType } from '../../src/objects/HeadType';
import { PlayerData } from '../../src/objects/player/PlayerData';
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

/** A ranking as a player sees it. */
export const rankingFor = (player: Player, type: number): Ranking | undefined => rankings.get(type)?.(player);

const { SEX_MAN, SEX_WOMAN } = PlayerData;

/** A company that the server plays. `body` is the row of its head, which also tells the figure. */
export interface Robot extends Omit<Ranked, 'val'> {
  readonly sex: number;
  readonly body: number;
}

/** The others are those of players. */
const headsOfArtists: readonly number[] = [HeadType.ARTIST, HeadType.OUTFIT];
/** From one place to the next: everybody has had his turn before the first comes again, men and women by turns. */
const STEP = 37;

/** Who stands at a place: each seed puts the same companies in another order. A name always has the same face. */
export function robot(seed: number, place: number): Robot {
  const { tb_name: names, tb_head } = TemplateStore.data;
  const number = seed + STEP * place;
  const sex = number % 2 ? SEX_MAN : SEX_WOMAN;
  const pair = Math.floor(number / 2) % names.length ** 2;
  const { family_name } = names[pair % names.length];
  const { name_male, name_female } = names[Math.floor(pair / names.length)];
  const heads = tb_head.filter(({ type, gender }) => headsOfArtists.includes(type) && gender === sex - 1);
  const { id: body, picture: head } = heads[pair % heads.length];
  const name = family_name + (sex === SEX_MAN ? name_male : name_female);
  return { guid: `robot${place + 1}`, name, head, sex, body };
}

/** So many companies that the server plays, and what each of them has. */
export const robots = (seed: number, count: number, worth: (place: number) => number): Ranked[] =>
  Array.from({ length: count }, (_, i) => ({ ...robot(seed, i), val: worth(i) }));

/** The head that a player wears. Whoever has chosen none has the first for his sex. */
export const bodyOf = ({ data }: Player): number => data.GetHeadId() || (data.GetSex() === SEX_WOMAN ? 2 : 1);

/** A company by what it is ranked for. */
export const entryOf = (player: Player, val: number): Ranked & { body: number } => ({
  guid: `${player.id}`,
  name: player.data.GetName(),
  head: player.data.GetHead(),
  body: bodyOf(player),
  val,
});

/** Whoever has stayed away for so many days is no measure for the others. */
const AWAY = 7;

/** What the best of all who are ranked together has: rivals are measured by it, so that everybody sees the same ones. */
export function mostOf(
  player: Player,
  worth: (one: Player) => number,
  least: number,
  others: readonly Player[] = world.others(player),
): number {
  // The last day of the server: contests are also settled for players who had their last days before it.
  const last = player.memory.settled ?? 0;
  const there = [player, ...others].filter(({ memory }) => (memory.day ?? 0) > last - AWAY);
  return Math.max(least, ...there.map(worth));
}

/** Puts the player among rivals and those of the other companies, usually all of his server, that have something. */
export function rankAmong<Entry extends Ranked>(
  player: Player,
  rivals: readonly Ranked[],
  entry: (player: Player) => Entry,
  others: readonly Player[] = world.others(player),
): Ranking {
  const own = entry(player);
  const rank = [...rivals, ...others.map(entry), own]
    .filter(({ val }) => val > 0)
    .sort((a, b) => b.val - a.val || byAge(a, b));
  return { rank, my_rank: rank.indexOf(own) + 1, my_val: own.val };
}

/** Of two companies that have the same, the older one stands higher, whoever asks. */
export const byAge = (one: { guid: string }, other: { guid: string }): number => ageOf(one) - ageOf(other);
const ageOf = ({ guid }: { guid: string }): number => Number(guid) || 0;

on('get_rank_info', (player, { typ, start_idx, end_idx }) => {
  const found = rankingFor(player, typ);
  if (!found) return;
  const rank = found.rank
    .map((entry, i) => ({ rank_type: typ, ...entry, rank: i + 1 }))
    .slice(Math.max(start_idx - 1, 0), end_idx);
  player.send('get_rank_info_result', typ, JSON.stringify({ rank_type: typ, ...found, rank }));
});
