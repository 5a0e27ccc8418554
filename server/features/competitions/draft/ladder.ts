import { DRAFT } from '../../../../src/features/competitions/abilities';
import type { Fighter } from '../../../game/fight';
import { forceOf } from '../../../game/fight';
import type { Player } from '../../../game/Player';
import { mostOf, robot } from '../../../game/rankings';
import { readIds } from '../../../game/readList';
import { world } from '../../../game/world';
import { rivals } from '../../song_creation/lineups';
import { fightersOf, seatsOf, strongest, teamOf } from '../contenders';

/** Everybody of a server stands on one ladder. The server plays whoever holds a place that no company has won. */
export const PLACES = 500;
export const LINEUP = 5;
const SEED = 5;
/** What the server's companies can do at the last place, which a newcomer beats, and at least at the first one. */
const [LAST, FIRST] = [3000, 120_000];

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
  forceOf(fightersOf(player, strongest(player, LINEUP), DRAFT));

/** The first place is never easier than the strongest of all players. */
const mostForce = (player: Player): number => mostOf(player, bestForce, FIRST);

/** One of the server's companies. The higher it stands, the more it is ahead of the next one. */
function robotAt(rank: number, most: number): Rival {
  const { guid, name, head, sex, body } = robot(SEED, rank);
  return {
    own_guid: guid,
    own_name: name,
    own_titles: rank <= 20 ? 1 + (rank % 7) : 0,
    own_sex: sex,
    own_body: body,
    own_head: head,
    rank,
    force: Math.floor(LAST * (most / LAST) ** (1 - Math.log(rank) / Math.log(PLACES))),
    buff_count: 0,
    star_list: teamOf(LINEUP, rank),
  };
}

/** Whoever holds a place. */
export function rivalAt(player: Player, rank: number, most = mostForce(player)): Rival {
  const holder = neighbourAt(player, rank);
  if (!holder) return robotAt(rank, most);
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

/** Who holds the first places. */
export function highest(player: Player, count: number): Rival[] {
  const most = mostForce(player);
  return Array.from({ length: count }, (_, i) => rivalAt(player, i + 1, most));
}

/** The artists of a rival. A company defends itself with those that it has now. */
export function sideOf(player: Player, { own_guid, force, star_list }: Rival): Fighter[] {
  const holder = world.others(player).find(({ id }) => `${id}` === own_guid);
  if (holder) return defendersOf(holder);
  return rivals(force, star_list);
}

const OFFERED = 3;
const REACH = 6;

/**
 * Three others than before who stand a little higher, or so much lower that the player can beat two of them. The weakest
 * comes first.
 */
export function drawRivals(player: Player): Rival[] {
  const own = player.data.GetDraftRank() || PLACES + 1;
  const known = player.memory.draftRivals?.map(({ rank }) => rank) ?? [];
  const reach = Math.max(Math.ceil(own / REACH), 2 * OFFERED);
  const force = bestForce(player);
  const most = mostForce(player);
  for (let first = Math.max(own - reach, 1); ; first++) {
    const near = Array.from({ length: reach + 1 }, (_, i) => first + i).filter((rank) => rank !== own);
    const places = near.filter((rank) => rank <= PLACES && !known.includes(rank));
    const drawn = Array.from({ length: OFFERED }, () =>
      rivalAt(player, places.splice(Math.floor(Math.random() * places.length), 1)[0], most),
    );
    const [last, middle, best] = drawn.sort((one, other) => one.force - other.force);
    if (middle.force < force || first + reach >= PLACES) return [last, best, middle];
  }
}
