import type { Venue, VenueRow } from '../../../../src/features/competitions/venues/Venue';
import { MINUTE, now } from '../../../game/clock';
import type { Fighter } from '../../../game/fight';
import type { Guild } from '../../../game/Guild';
import type { Player } from '../../../game/Player';
import { robot } from '../../../game/rankings';
import { TemplateStore } from '../../../game/tables';
import { world } from '../../../game/world';
import { guildsOf } from '../../guild/companies';
import { placeOf } from '../../guild/members';
import { crowd, type Person } from '../../social/people';
import { rivals } from '../../song_creation/lineups';
import { chance } from '../award/day';
import { teamOf } from '../contenders';
import { current, endDue, performersOf, SHOW_TIME, type Show, showsOf } from './shows';

const LINEUP = 5;
const SEED = 23;
/** Some maps are not quite so full as others: by how many of them a venue may be out of its order. */
const SPREAD = 14;

/** Whom the server plays in a venue, by its id: each company has one. The first venue of each map is free. */
let homes: ReadonlyMap<number, Person> | undefined;
function homesOf(): ReadonlyMap<number, Person> {
  const isFirst = ({ id, map_id }: VenueRow) =>
    TemplateStore.data.tb_normal_business.find((other) => other.map_id === map_id)?.id === id;
  const rush = ({ id, map_id }: VenueRow) => map_id + SPREAD * chance(SEED, id);
  homes ??= new Map(
    TemplateStore.data.tb_normal_business
      .filter((row) => !isFirst(row))
      .sort((one, other) => rush(one) - rush(other))
      .slice(0, crowd.length)
      .map(({ id }, i) => [id, crowd[(41 * i) % crowd.length]]),
  );
  return homes;
}

/** The guild of somebody; the player's own comes first. */
function guildOf(player: Player, guid: string): Guild | undefined {
  const own = player.guild ? [player.guild] : [];
  return [...own, ...guildsOf(player.sid)].find((guild) => placeOf(guild, guid) >= 0);
}

/** What is told of a guild, if there is one. */
const guildFields = (guild: Guild | undefined) => ({
  jituan_guid: guild?.guid ?? '',
  jituan_name: guild ? `${guild.sid},${guild.data.GetName()}` : '',
});

/** Whoever performs, as he is called now. */
export const performerOf = ({ id, data, guild }: Player) => ({
  own_guid: `${id}`,
  own_name: data.GetName(),
  own_head: data.GetHead(),
  own_sex: data.GetSex(),
  ...guildFields(guild),
});

export interface Holder {
  readonly company: Player;
  readonly place: number;
  readonly show: Show;
}

/** The company of a player that performs in a venue. */
export function holderOf(player: Player, venue: number): Holder | undefined {
  for (const company of [player, ...world.others(player)]) {
    endDue(company);
    for (const [place, show] of showsOf(company)) if (show.id === venue) return { company, place, show };
  }
  return undefined;
}

/** What is told of a show while it runs. */
const performanceOf = (company: Player, show: Show): Venue => ({
  ...current(company, show),
  ...performerOf(company),
});

/** A venue as the client is told of it. */
export function venueAt(player: Player, row: VenueRow): Venue {
  const { id, force: hp, keep_award } = row;
  const holder = holderOf(player, id);
  if (holder) return performanceOf(holder.company, holder.show);
  const person = homesOf().get(id);
  const team = { id, hp, star_list: teamOf(LINEUP, SEED, id) };
  if (!person) {
    const { name, head, sex } = robot(SEED, id);
    return {
      ...team,
      own_guid: '',
      own_name: `${name}乐队`,
      own_head: head,
      own_sex: sex,
      ...guildFields(undefined),
      own_award: [],
    };
  }
  const { guid, name, head, sex } = person;
  // He has begun some time within the last two hours.
  const minutes = (Math.floor(now() / MINUTE) + 17 * id) % 120;
  return {
    ...team,
    own_guid: guid,
    own_name: name,
    own_head: head,
    own_sex: sex,
    ...guildFields(guildOf(player, guid)),
    own_award: [keep_award[0], minutes * keep_award[1]],
    own_end_time: now() + SHOW_TIME - MINUTE * minutes,
  };
}

/** Who defends a venue. */
export function defendersOf(player: Player, venue: Venue): Fighter[] {
  const holder = holderOf(player, venue.id);
  if (holder) return performersOf(holder.company, holder.show);
  return rivals(
    venue.hp,
    venue.star_list.filter(({ id }) => id > 0),
  );
}

/** Where a company performs now. */
export function venuesOf(player: Player, guid: string): Venue[] {
  const company = world.others(player).find(({ id }) => `${id}` === guid);
  if (company) {
    endDue(company);
    return showsOf(company).map(([, show]) => performanceOf(company, show));
  }
  return [...homesOf()]
    .filter(([, person]) => person.guid === guid)
    .map(([id]) => venueAt(player, TemplateStore.getNormal_businessTempById(id)!))
    .filter(({ own_guid }) => own_guid === guid);
}

/** Those whom the server plays. */
export const strangers = (): Person[] => [...homesOf().values()];

/** Somebody whom the server plays and who still has a venue. */
export function anyStranger(player: Player): Person | undefined {
  const homes = [...homesOf()];
  const first = Math.floor(homes.length * Math.random());
  return [...homes.slice(first), ...homes.slice(0, first)].find(([id]) => !holderOf(player, id))?.[1];
}

const LARGE_MOST = 250;

/** What the venues of the guild add to the income of a member, in tenths of a per cent. A venue that another company has taken adds nothing. */
export function guildAdd(player: Player): number {
  const { guild } = player;
  if (!guild) return 0;
  const robots = [...homesOf()]
    .filter(([id, { guid }]) => placeOf(guild, guid) >= 0 && !holderOf(player, id))
    .map(([id]) => id);
  const members = [...guild.players].flatMap((member) => showsOf(member).map(([, { id }]) => id));
  const all = new Set([...robots, ...members]);
  const sum = [...all].reduce((add, id) => add + TemplateStore.getNormal_businessTempById(id)!.add_award, 0);
  return Math.min(sum, LARGE_MOST);
}
