/*
 * Lets a released record bring a trip for its singers, which the player then staffs and finishes.
 * A waiting trip is stored as JSON at a place of the player's data, and tripsOf reads them back
 * sorted by age. The requests to choose artists, to end a trip and to give one up all work on the
 * oldest, so artists must be chosen before the end request has anybody to reward. Ending pays out
 * fans and goods, clears the place and counts an 'outing', which also stops the easy first trip
 * from being offered again.
 */
import { itemIds } from '../../../content/tables/ids';
import { whole } from '../../../src/core/math/rounding';
import { FANS_POLICY } from '../../../src/features/artists/clubs';
import {
  fansFrom,
  fillFactor,
  helpOf,
  lettersForAll,
  luck,
  mayGo,
  mostFans,
  PLACES,
  readTrip,
  TRIP_PLACES,
  type Trip,
  type TripRow,
  tripRow,
} from '../../../src/features/careers/trips/trips';
import { errandAbility, ownSkill } from '../../../src/features/staff/errands';
import { StaffMgr } from '../../../src/features/staff/StaffMgr';
import { PlayerData } from '../../../src/objects/player/PlayerData';
import { QuestType } from '../../../src/ui/registry/QuestType';
import { SystemId } from '../../../src/ui/registry/SystemId';
import { artistsOf, hasArtist } from '../../game/artists';
import { now } from '../../game/clock';
import { count, timesDone } from '../../game/deeds';
import { follow } from '../../game/follow';
import { found } from '../../game/found';
import { countOf, give, pay } from '../../game/goods';
import { pick } from '../../game/luck';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { readIds } from '../../game/readList';
import { TemplateStore } from '../../game/tables';
import { isOpen, policyAdd } from '../recording/company';
import { workerOf } from '../staff/staff';

const { BM_TYPE_GGB: PUBLIC_RELATIONS } = PlayerData;
const { invitation, certificate, contract } = itemIds;
/** Something happens on every second trip or so. */
const EVENT_CHANCE = 0.5;
/** How far a first trip goes. */
const EASY = 2;

const places = Array.from({ length: TRIP_PLACES }, (_, place) => place);

/** The trips that wait, the oldest first, each with its place. */
function tripsOf({ data }: Player): [place: number, trip: Trip][] {
  // A place whose content readTrip turns down is skipped, but each trip found keeps its place
  // number, which the callers need to write back to it. Trips made in the same second are ordered
  // by pos.
  return places
    .flatMap((place) => {
      const trip = readTrip(data.GetTripList(place));
      return trip ? [[place, trip] as [number, Trip]] : [];
    })
    .sort(([, a], [, b]) => a.create_time - b.create_time || a.pos - b.pos);
}

const countTrips = (player: Player): number => tripsOf(player).length;

/** No record is released while so many trips wait. */
export const isFullOfTrips = (player: Player): boolean =>
  isOpen(player, SystemId.SYS_GONGGUAN_DT) &&
  countTrips(player) >=
    (TemplateStore.getDevelop_configTempById(1)?.daily_trip_max ?? Number.POSITIVE_INFINITY);

/** A released record takes those who sing it somewhere: the better it sells, the further. */
function invite(
  player: Player,
  record: { id: number; state: number; star_list?: readonly number[] },
  hasEvent = Math.random() < EVENT_CHANCE,
  furthest = record.state + 1,
): void {
  const { data } = player;
  // Must be compared with undefined further down, because place 0 is a valid result.
  const place = places.find((one) => !data.GetTripList(one));
  // Singers named twice count once, and those the company does not have are left out, so fewer may
  // remain than the record lists.
  const artist_list = [...new Set(record.star_list ?? [])].filter((id) => hasArtist(player, id));
  // Two singers are enough for larger trips, since star_num is capped at 2 here. With two singers
  // and furthest 4, a trip with star_num 4 and quality 4 fits; with one singer it does not.
  const fitting = TemplateStore.data.tb_trip_base.filter(
    ({ star_num, quality }) => Math.min(star_num, 2) <= artist_list.length && quality <= furthest,
  );
  // Without a free place or a fitting trip the record simply brings none, and the caller is not
  // told.
  if (place === undefined || fitting.length === 0) return;
  // The new pos is one above the highest that waits: 3 and 5 give 6, and no trips at all give 1
  // because of the 0 in Math.max.
  const trip: Trip = {
    id: pick(fitting).id,
    music_id: record.id,
    state: record.state,
    create_time: now(),
    pos: 1 + Math.max(0, ...tripsOf(player).map(([, { pos }]) => pos)),
    artist_list,
    star_list: [],
    close: 0,
    event: Number(hasEvent),
  };
  data.SetTripList(place, JSON.stringify(trip));
}

/** Returns how many trips wait now. */
export function inviteSingers(player: Player, record: Parameters<typeof invite>[1]): number {
  // While the system is closed no trip is added, but the number of waiting ones is still returned.
  if (isOpen(player, SystemId.SYS_GONGGUAN_DT)) invite(player, record);
  return countTrips(player);
}

on('gongguan_trip_star', (player, { stars }) => {
  const [place, trip] = tripsOf(player)[0] ?? [];
  // One entry per seat, with 0 for a seat left empty, so the index of an artist is also the seat.
  const chosen = readIds(stars);
  const row = tripRow(trip);
  // Artists can be chosen once per trip; a second request finds star_list filled and ends here.
  if (!trip || !row || trip.star_list.length > 0 || chosen.length !== PLACES.length) return;
  const goers = chosen.filter((id) => id !== 0);
  // Seats from row.star_num on must stay 0. A trip for two accepts artists at indexes 0 and 1 and
  // refuses one at index 2.
  const isFine = chosen.every(
    (id, i) => id === 0 || (i < row.star_num && hasArtist(player, id) && mayGo(trip, i, id)),
  );
  // The set is smaller than the list as soon as one artist sits in two seats.
  if (!isFine || goers.length === 0 || new Set(goers).size < goers.length) return;
  // Payment comes after all checks, so a refused choice costs no letters. The zeros are stored
  // too, which keeps the seats.
  if (pay(player, [invitation, lettersForAll(chosen)]))
    player.data.SetTripList(place!, JSON.stringify({ ...trip, star_list: chosen }));
});

/** Somebody of the public relations who can still go along. */
function helperOf(player: Player, id: number) {
  const worker = workerOf(player, id);
  // Staff ids start at 1, while their concentration is stored from 0. It counts upwards here: a
  // worker with max_action 3 can go at 0, 1 and 2.
  const isFresh = worker?.temp && player.staff.GetStaffConcentration(id - 1) < worker.temp.max_action;
  return isFresh && worker.temp!.title.includes(PUBLIC_RELATIONS) ? worker : undefined;
}

function rewardOf(player: Player, { reward, award1 }: TripRow, help: number): number[] {
  // Without a config row the limit is 0, so no contracts are given while the promotion system is
  // open.
  const most = TemplateStore.getBusiness_configTempById(1)?.max_swht ?? 0;
  const isFull = isOpen(player, SystemId.SYS_TUIGUANG) && countOf(player, contract) >= most;
  // Amounts of 0 are dropped and the pairs flattened to the list that give takes: 12 certificates
  // and no contract become [certificate, 12].
  return [
    [certificate, whole(reward[1] * help)],
    [contract, isFull ? 0 : award1[1]],
  ]
    .filter(([, amount]) => amount > 0)
    .flat();
}

on('gongguan_trip_end', (player, { staff_id }) => {
  const { data, stars, staff } = player;
  const [place, trip] = tripsOf(player)[0] ?? [];
  const row = tripRow(trip);
  // Artists who have left the company since they were chosen get nothing and do not count for the
  // fill factor. If none remain, the trip cannot be ended.
  const artists = trip?.star_list.filter((id) => hasArtist(player, id)) ?? [];
  const worker = trip?.event && staff_id > 0 ? helperOf(player, staff_id) : undefined;
  // Naming a helper who cannot go, or naming one for a trip without an event, refuses the whole
  // request instead of going on without help.
  if (!trip || !row || artists.length === 0 || (staff_id > 0 && !worker)) return;
  const scale = data.GetCompanyScale();
  const [, help] = helpOf(worker ? errandAbility(worker, PUBLIC_RELATIONS) : 0, scale);
  const skill = worker ? ownSkill(worker, StaffMgr.STAFF_SKILL_PQ_FS) : 0;
  // Policy and skill are percentages that are added before they multiply: 10 and 5 give a factor
  // of 1.15.
  const factors = [
    fillFactor(artists.length, row.star_num),
    help,
    1 + (policyAdd(player, FANS_POLICY) + skill) / 100,
  ];
  const star_list = artists.map((star_id) => {
    const old_fans = stars.GetStarTotalFans(star_id - 1);
    // The room may be negative when an artist already has more fans than the limit. The outer
    // Math.max then makes the gain 0, so nobody loses fans: with a limit of 1000, 950 fans and a
    // result of 80 add 50, while 1100 fans add 0.
    const room = mostFans(TemplateStore.getArtistTempById(star_id), scale) - old_fans;
    const add_fans = Math.max(Math.min(fansFrom(row, scale, star_id, ...factors, luck()), room), 0);
    stars.SetStarTotalFans(star_id - 1, old_fans + add_fans);
    return { star_id, old_fans, add_fans };
  });
  // Uses up one of the helper's actions, which helperOf compares with max_action.
  if (worker) staff.SetStaffConcentration(staff_id - 1, staff.GetStaffConcentration(staff_id - 1) + 1);
  const reward = rewardOf(player, row, help);
  give(player, reward);
  // Clears the place for a later trip; the finished one is kept apart, marked as closed.
  data.SetTripList(place!, '');
  data.SetOldTripInfo(JSON.stringify({ ...trip, close: 1 }));
  count(player, 'outing');
  player.update();
  player.send('gongguan_trip_end', 0, JSON.stringify({ star_list, reward }));
});

on('gongguan_trip_give_up', (player) => {
  // Nothing is paid back for letters already spent, and no outing is counted.
  const [oldest] = tripsOf(player);
  if (oldest) player.data.SetTripList(oldest[0], '');
});

// Whoever is to learn how trips work has an easy one, after his best record.
follow((player) => {
  const { data } = player;
  const quest = TemplateStore.getTaskTempById(data.GetZhuXianId());
  // Asks for the quest, no finished trip and none waiting. A player who gives up the easy trip
  // therefore gets another when this runs again.
  if (quest?.type !== QuestType.TRIPS || timesDone(player, 'outing') > 0 || countTrips(player) > 0) return;
  const star_list = artistsOf(player).map(({ id }) => id);
  const id = data.GetMaxMusicSaleId();
  // A best state of 0 is replaced by 1. The last two arguments override the defaults: no event,
  // and a quality of at most 2 however good the record is.
  invite(player, { id, state: player.music.GetMusicMaxState(id - 1) || 1, star_list }, false, EASY);
});

/** Records of a grown company whose singers are asked for. */
const famous = [
  { id: 23, state: 5, star_list: [15, 20, 10] },
  { id: 13, state: 3, star_list: [16, 4] },
];

found((player, isGrown) => {
  if (!isGrown) return;
  // The default applies to these, so a record of state 5 may bring a trip of quality up to 6 and
  // one of state 3 up to 4.
  for (const record of famous) invite(player, record);
  give(player, [invitation, 20, certificate, 40]);
});
