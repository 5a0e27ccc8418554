import { DRAFT } from '../../../../src/features/competitions/abilities';
import type { Fighter } from '../../../game/fight';
import { forceOf } from '../../../game/fight';
import type { Player } from '../../../game/Player';
import { robot } from '../../../game/rankings';
import { readIds } from '../../../game/readList';
import { world } from '../../../game/world';
import { rivals } from '../../song_creation/lineups';
import { fightersOf, seatsOf, strongest, teamOf } from '../contenders';

/** Everybody of a server stands on one ladder. The server plays whoever holds a place that no company has won. */
export const PLACES = 500;
export const LINEUP = 5;
const SEED = 5;
/** Against a company without artists anybody can fight. */
const LEAST = 100;

/** Somebody on the ladder, as the client is told of him. */
export interface Rival {
  own_guid: string;
  own_name: string;
  own_titles: number;
  own_sex: number;
  own_body: number;
  own_head: string;
  rank: number;
  force: number;
  buff_count: number;
  star_list: { id: number; stars: number }[];
}

const neighbourAt = (player: Player, rank: number): Player | undefined =>
  [player, ...world.others(player)].find(({ data }) => data.GetDraftRank() === rank);

/** The company that holds a place, if the server does not play it. */
export const holderOf = neighbourAt;

export const readTeam = (player: Player, text: string): number[] => seatsOf(player, readIds(text), LINEUP);

/** Who defends the place of a company. */
export const defendersOf = (player: Player): Fighter[] =>
  fightersOf(player, readIds(player.data.GetDraftStarList()), DRAFT);

/** What the best of a company can do. */
export const bestForce = (player: Player): number =>
  Math.max(forceOf(fightersOf(player, strongest(player, LINEUP), DRAFT)), LEAST);

/** One of the server's companies. Those above the player are stronger than he, those below weaker. */
function robotAt(player: Player, rank: number, force = bestForce(player) * strengthAt(player, rank)): Rival {
  const { guid, name, head, sex, body } = robot(SEED, rank);
  return {
    own_guid: guid,
    own_name: name,
    own_titles: rank <= 20 ? 1 + (rank % 7) : 0,
    own_sex: sex,
    own_body: body,
    own_head: head,
    rank,
    force: Math.max(Math.floor(force), LEAST),
    buff_count: 0,
    star_list: teamOf(LINEUP, rank),
  };
}

function strengthAt({ data }: Player, rank: number): number {
  const own = data.GetDraftRank() || PLACES + 1;
  return rank < own ? 1 + 0.8 * (1 - rank / own) : Math.max(1 - (rank - own) / PLACES, 0.3);
}

/** Whoever holds a place. `force` is what one of the server's companies can do there. */
export function rivalAt(player: Player, rank: number, force?: number): Rival {
  const holder = neighbourAt(player, rank);
  if (!holder) return robotAt(player, rank, force);
  const { data, id } = holder;
  const team = defendersOf(holder);
  return {
    own_guid: `${id}`,
    own_name: data.GetName(),
    own_titles: data.GetTitlesId(),
    own_sex: data.GetSex(),
    own_body: data.GetHeadId(),
    own_head: data.GetHead(),
    rank,
    force: forceOf(team),
    buff_count: data.GetDraftBuffCount(),
    star_list: team.map((artist) => ({ id: artist.id, stars: artist.stars })),
  };
}

/** Who holds the first places. The player's own strength, by which the others are measured, is worked out once. */
export function highest(player: Player, count: number): Rival[] {
  const own = bestForce(player);
  const known = player.memory.draftRivals ?? [];
  return Array.from({ length: count }, (_, i) => i + 1).map((rank) =>
    // Whoever can be challenged is as strong here as there.
    rivalAt(player, rank, known.find((one) => one.rank === rank)?.force ?? own * strengthAt(player, rank)),
  );
}

/** The artists of a rival. A company defends itself with those that it has now. */
export function sideOf(player: Player, { own_guid, force, star_list }: Rival): Fighter[] {
  const holder = world.others(player).find(({ id }) => `${id}` === own_guid);
  if (holder) return defendersOf(holder);
  return rivals(force, star_list);
}

/** The server's companies whom the player can challenge: an easy one, a strong one, and one that his best just beat. */
const STRENGTHS = [0.8, 1.2, 0.95];
const REACH = 6;

/** Three who stand a little higher; at the top also those who come next. The easiest to beat is worth least. */
export function drawRivals(player: Player): Rival[] {
  const own = player.data.GetDraftRank() || PLACES + 1;
  const reach = Math.max(Math.ceil(own / REACH), STRENGTHS.length);
  const first = Math.max(own - reach, 1);
  const near = Array.from({ length: reach + 1 }, (_, i) => first + i).filter((rank) => rank !== own);
  const places = near.filter((rank) => rank <= PLACES);
  const drawn = STRENGTHS.map(() => places.splice(Math.floor(Math.random() * places.length), 1)[0]);
  const [best, middle, last] = drawn.sort((one, other) => one - other);
  const force = bestForce(player);
  return [last, best, middle].map((rank, i) => rivalAt(player, rank, force * STRENGTHS[i]));
}
