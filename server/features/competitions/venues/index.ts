/*
 * Runs the contest for venues: companies fight for them, perform there and collect what their
 * shows bring. A `business_fight` request settles on a venue, `attack` decides the fight, and a
 * win leads to `perform`, which stores the show in a free place and marks its artists busy. Income
 * gathers in `memory.showIncome` and is paid when the player looks at a map or cancels a show. The
 * server's companies strike back through `suffer`, and the daily reset clears the counts on which
 * limits and the ranking rest.
 */
import { itemIds } from '../../../../content/tables/ids';
import { DRAFT } from '../../../../src/features/competitions/abilities';
import type { Venue } from '../../../../src/features/competitions/venues/Venue';
import { OprateCode } from '../../../../src/net/protocol/OprateCode';
import { SharedDefs } from '../../../../src/objects/SharedDefs';
import { hasArtist } from '../../../game/artists';
import { HOUR, now } from '../../../game/clock';
import { count } from '../../../game/deeds';
import { everyDay, wasHere } from '../../../game/everyDay';
import { type Fighter, fight, forceOf } from '../../../game/fight';
import { follow } from '../../../game/follow';
import { found } from '../../../game/found';
import { give, pay, reward } from '../../../game/goods';
import { on } from '../../../game/on';
import type { Player } from '../../../game/Player';
import { entryOf, rankAmong, ranking, robots } from '../../../game/rankings';
import { readIds } from '../../../game/readList';
import { TemplateStore } from '../../../game/tables';
import { fightersOf, strongest } from '../contenders';
import {
  anyStranger,
  defendersOf,
  guildAdd,
  holderOf,
  performerOf,
  strangers,
  venueAt,
  venuesOf,
} from './holders';
import {
  end,
  endDue,
  isBusy,
  Outcome,
  placesOf,
  remember,
  SHOW_TIME,
  type Show,
  setBusy,
  showAt,
  showsOf,
  write,
} from './shows';

const { lightStick, coin } = itemIds;
const { OPRATE_BUSINESS } = OprateCode;
const LINEUP = 5;
const [THIS_VENUE, ANY_VENUE] = [0, 2];

const config = () => TemplateStore.getConfigTempById(1)!;

// The venues.

/** Pays what shows have brought that are over. */
function payIncome(player: Player): void {
  // The sum is cleared before it is handed over, so a second call finds nothing left to pay.
  const { memory } = player;
  const income = memory.showIncome ?? 0;
  if (income <= 0) return;
  memory.showIncome = 0;
  reward(player, [lightStick, income]);
}

on('business_query', (player, { type: map }) => {
  const rows = TemplateStore.data.tb_normal_business.filter(({ map_id }) => map_id === map);
  if (rows.length === 0) return;
  // The player's shows are stored again under his present name, head and guild, so that they
  // follow a change of any of these.
  for (const [place, show] of showsOf(player)) write(player, place, { ...show, ...performerOf(player) });
  player.send('business_query', guildAdd(player), JSON.stringify(rows.map((row) => venueAt(player, row))));
  payIncome(player);
});

on('business_revenge', (player, { target_guid }) => {
  const venues = venuesOf(player, target_guid);
  // Somebody who performs nowhere is answered with an empty text, not with an empty JSON list.
  player.send('business_revenge', target_guid, venues.length > 0 ? JSON.stringify(venues) : '');
});

// Fights for them.

const chancesLeft = ({ data }: Player): number =>
  config().business_showtime_num +
  data.GetBusinessFightBuyCount() * config().allstar_draft_challenge_reply -
  data.GetBusinessFightCount();

/** Whom a company can send: its own artists, each once, who are not out on a show. */
function readTeam(player: Player, text: string): number[] {
  const ids = readIds(text).filter((id, i, all) => all.indexOf(id) === i);
  // The cut to five comes last, so that an artist who is busy or not owned takes no seat: of six
  // different ids with one out on a show, the other five go.
  return ids.filter((id) => hasArtist(player, id) && !isBusy(player, id)).slice(0, LINEUP);
}

function perform(player: Player, { id }: Venue, team: readonly Fighter[], begun = now()): void {
  // Relies on the caller for a free place; `business_fight` checks for one before it lets anybody
  // fight.
  const place = placesOf(player).find((one) => !showAt(player, one))!;
  const show: Show = {
    id,
    ...performerOf(player),
    hp: forceOf(team),
    star_list: team.map((artist) => ({ id: artist.id, stars: artist.stars })),
    own_award: [],
    own_end_time: begun + SHOW_TIME,
    buff_count: guildAdd(player),
    begun,
  };
  setBusy(player, show, true);
  write(player, place, show);
}

/** Takes a venue from whoever performs there. */
function attack(player: Player, venue: Venue, team: readonly Fighter[]): void {
  const { data } = player;
  const row = TemplateStore.getNormal_businessTempById(venue.id)!;
  const record = fight(team, defendersOf(player, venue));
  const isWon = record.result === 1;
  const holder = holderOf(player, venue.id);
  if (holder) {
    const { company, place } = holder;
    // The loser's show ends before `perform` stores the winner's, or two companies would hold the
    // venue at once. Without a holder the server plays the venue, and there is nobody to tell of
    // the defence.
    if (isWon) end(company, place);
    remember(company, Outcome.DEFENCE, !isWon, venue, `${player.id}`, data.GetName());
  }
  // A lost fight uses up a chance too.
  data.SetBusinessFightCount(Math.min(data.GetBusinessFightCount() + 1, 255));
  count(player, 'contending');
  remember(player, Outcome.ATTACK, isWon, venue, venue.own_guid, venue.own_name);
  if (isWon) perform(player, venue, team);
  // Pairs of item and amount: a win at level 6 brings 10 + 30 = 40 light sticks and 1200 coins, a
  // defeat an empty list.
  const award = isWon ? [lightStick, 10 + 5 * row.level, coin, 200 * row.level] : [];
  give(player, award);
  const { own_guid, own_head, own_name } = venue;
  // `venue` was read before the fight, so the report names the one who was attacked even if the
  // player holds the venue by now.
  const target_info = { ...record.fightData.target_info, own_guid, own_head, own_name, name: row.name };
  const told = { ...record, award, fightData: { ...record.fightData, target_info } };
  player.tell(OPRATE_BUSINESS, OprateCode.OPRATE_BUSINESS_NORMAL_SUCCESS, JSON.stringify(told));
}

/** The venue without a company that earns most, of those that can be won. */
function bestFor(player: Player, team: readonly Fighter[]): Venue | undefined {
  const force = forceOf(team);
  const rows = TemplateStore.data.tb_normal_business
    .filter((row) => row.force < force)
    .sort((one, other) => other.keep_award[1] - one.keep_award[1] || one.force - other.force);
  // The rows are sorted by the highest `keep_award[1]`, then by the lowest force, so the first
  // trial won is the best choice. A trial changes no holder; `attack` fights again for the result
  // that counts.
  for (const row of rows) {
    const venue = venueAt(player, row);
    if (!venue.own_guid && fight(team, defendersOf(player, venue)).result === 1) return venue;
  }
  return undefined;
}

on('business_fight', (player, { type, key, own_guid, star_list }) => {
  const team = fightersOf(player, readTeam(player, star_list), DRAFT);
  const isAny = type === ANY_VENUE;
  if ((type !== THIS_VENUE && !isAny) || chancesLeft(player) <= 0) return;
  // Looking for any venue takes a full team of five, while one artist is enough for a venue that
  // the player names.
  if (team.length < (isAny ? LINEUP : 1)) return;
  if (placesOf(player).every((place) => showAt(player, place))) {
    player.tell(OPRATE_BUSINESS, OprateCode.OPRATE_BUSINESS_NOT_POS);
    return;
  }
  const row = isAny ? null : TemplateStore.getNormal_businessTempById(Number(key));
  const venue = isAny ? bestFor(player, team) : row && venueAt(player, row);
  if (isAny && !venue) player.tell(OPRATE_BUSINESS, OprateCode.OPRATE_BUSINESS_NOT_FIND_TARGET);
  if (!venue) return;
  const isOwn = venue.own_guid === `${player.id}`;
  const isOfGuild = venue.jituan_guid !== '' && venue.jituan_guid === player.guild?.guid;
  // Somebody else performs there by now, or has joined the guild; or the player has won it without hearing of it.
  if (isOwn || isOfGuild || (!isAny && venue.own_guid !== own_guid))
    player.tell(OPRATE_BUSINESS, OprateCode.OPRATE_BUSINESS_NORMAL_ERROR_OWNGUID);
  else {
    // Before, so that what he wins now is his when he reads of it.
    if (Math.random() < SUFFERS) suffer(player);
    attack(player, venue, team);
  }
});

on('business_buy', (player, { type }) => {
  const { data } = player;
  const bought = data.GetBusinessFightBuyCount();
  const limit = TemplateStore.getVipTempById(data.GetVip())?.business_buy_num ?? 0;
  const price = TemplateStore.getVip_buyTempById(bought + 1)?.buy_syyc_cost;
  // Payment is tried last, so nothing is taken once the limit is reached or no price is listed for
  // the next purchase. A VIP level without a row has a limit of 0.
  if (type === 1 && bought < limit && price && pay(player, price)) data.SetBusinessFightBuyCount(bought + 1);
});

/** How often one of the server's companies tries to take a venue before the player fights for his next one. */
const SUFFERS = 0.15;

/**
 * The default strength lies between 0.6 and 1.2 and the show is lost above 1, which is 0.2 of a
 * span of 0.6, or one attack in three.
 */
export function suffer(player: Player, strength = 0.6 + 0.6 * Math.random()): void {
  const shows = showsOf(player);
  // Without shows the pick is undefined, the empty list stands in for it, and the check below ends
  // the call.
  const [place, show] = shows[Math.floor(shows.length * Math.random())] ?? [];
  const attacker = show && anyStranger(player);
  if (place === undefined || !attacker) return;
  const isLost = strength > 1;
  if (isLost) end(player, place);
  remember(player, Outcome.DEFENCE, !isLost, show, attacker.guid, attacker.name);
}

// The player's own shows.

on('business_cancel', (player, { index }) => {
  const show = showAt(player, index);
  if (!show) return;
  end(player, index);
  remember(player, Outcome.CANCELLED, true, show);
  payIncome(player);
});

on('business_add_time', (player, { id: place, type }) => {
  const { data } = player;
  const lease = TemplateStore.getBusiness_addtimeTempById(type);
  const show = showAt(player, place);
  // A show that is already over cannot be prolonged, even if it still has its place.
  if (!lease || !show || show.own_end_time <= now()) return;
  const uses = type === 1 ? data.GetBusinessAddTime1() : data.GetBusinessAddTime2();
  // The limit is checked before paying, and the use is counted only after the payment has gone
  // through.
  if (uses >= lease.buy_limit || !pay(player, lease.cost)) return;
  if (type === 1) data.SetBusinessAddTime1(uses + 1);
  else data.SetBusinessAddTime2(uses + 1);
  // The type doubles as the number of hours: type 2 moves the end two hours on, counted from the
  // old end and not from now.
  write(player, place, { ...show, own_end_time: show.own_end_time + type * HOUR });
});

follow(endDue);

// `showIncome` is left alone here, so what has not been paid yet outlasts the day.
everyDay(({ data, memory }) => {
  data.SetBusinessFightCount(0);
  data.SetBusinessFightBuyCount(0);
  data.SetBusinessAddTime1(0);
  data.SetBusinessAddTime2(0);
  memory.sticksToday = 0;
});

// Who has got most sticks today.

const SEED = 31;
const ROBOTS = 60;

ranking(SharedDefs.RANK_TYPE_SYYC, (player) => {
  // The scores fall quickly at first and then ever more slowly: index 0 gives 4200, index 8 half
  // of that, 2100.
  const rivals = robots(SEED, ROBOTS, (i) => Math.ceil(4200 / (1 + i / 8)));
  // Where `wasHere` is false the score is 0, whatever `sticksToday` still holds.
  return rankAmong(player, rivals, (one) => entryOf(one, wasHere(one) ? (one.memory.sticksToday ?? 0) : 0));
});

/** A grown company performs in a middling venue since half an hour. */
const GROWN = { level: 6, since: HOUR / 2, artists: 3 };

found((player, isGrown) => {
  if (!isGrown) return;
  // Asks for eight artists and drops the first five, so that up to three others perform and the
  // player keeps his best ones for fights. A company with five or fewer gets no show.
  const team = fightersOf(player, strongest(player, LINEUP + GROWN.artists).slice(LINEUP), DRAFT);
  const free = TemplateStore.data.tb_normal_business.find(
    (row) => row.level === GROWN.level && !venueAt(player, row).own_guid,
  );
  if (free && team.length > 0) perform(player, venueAt(player, free), team, now() - GROWN.since);
  // A strength of 0.8 stays below 1, so the new show survives and the player finds a defence that
  // he has won.
  suffer(player, 0.8);
  const [first] = strangers();
  remember(player, Outcome.DEFENCE, false, { id: 5 }, first.guid, first.name);
});
