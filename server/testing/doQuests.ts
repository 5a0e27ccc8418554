/*
 * Plays a company through its main quests by sending the requests of a client. `doQuests` reads
 * the current quest, calls the entry of `ways` for its type until the quest's value reaches its
 * target, claims it and goes on with the next. Recording is the longest step and is shared by many
 * entries: `chooseSong` comes first, then `perform`, which begins with `sing`. Where a player
 * would have to wait, the helpers write into the company's data directly, for example to get a
 * disc, to empty the library or to raise artists. An entry may therefore do only part of its
 * quest, as it is called again.
 */
import { ClientData } from '../../src/core/platform/ClientData';
import { currentGoal } from '../../src/features/store/journey';
import { shelfLevels } from '../../src/features/store/shelves';
import { PlayerData } from '../../src/objects/player/PlayerData';
import { QuestType } from '../../src/ui/registry/QuestType';
import { isFullOfTrips } from '../features/careers/trips';
import { theme } from '../features/festival/themes';
import { recordAt } from '../features/publishing/overseasBag';
import { storedAt } from '../features/song_creation/storedRecords';
import { piecesOf as collectionsOf } from '../features/tutors/wearing';
import { artistsOf, signArtist } from '../game/artists';
import { piecesOf } from '../game/equipment';
import type { TestClient } from '../game/TestClient';
import { TemplateStore } from '../game/tables';
import { world } from '../game/world';
import { songsFor } from './testSongs';

/**
 * `doQuests` begins the company with this artist, so later quests can name the same id without
 * searching.
 */
const FIRST_ARTIST = 4;
/** She comes with a quest, and her fans want a club. */
const IDOL = 10;
const STUDIO = 1;
/** Who joins a company that does well. */
const STARS = [19, 20, 21, 22, 23, 24];
/** Who works for the company from the first day on, and the first job in the studio. */
const [CLERK, STUDIO_JOB] = [1, 1];
/** She comes with a quest. */
const TUTOR = 3;
const USE = 2;
const BOX = 120;
const [PLANT, WATER] = [0, 1];
const CHALLENGE = 2;

/** The best first. */
const artists = ({ company }: TestClient) =>
  artistsOf(company).sort((one, other) => other.quality - one.quality);
/**
 * Binds the department, so that the result fits into `ways`; the extra and the target of the quest
 * are ignored.
 */
const raise = (department: number) => (player: TestClient) => player.ask('build_level', department);

/**
 * Asks for each listed task and then for each award in the table, without checking which of them
 * are due.
 */
async function claimTasks(player: TestClient): Promise<void> {
  for (const { id } of JSON.parse(player.data.GetDailyTask())) await player.ask('complete_daily_task', id);
  for (const { id } of TemplateStore.data.tb_activity_award) await player.ask('daily_task_award', id);
}

const { MUSIC_STATE_BREW_RECORD } = PlayerData;
/** A song good enough for a gold challenge. */
const GOOD_SONG = 19;
/** Every ring is hit, none perfectly. */
const PLAYED = {
  lianxian: 6,
  total_score: 1e6,
  perfect: [0, 0, 0, 0],
  perfect_num: [0, 0, 0, 0],
  good: [9, 9, 9, 9],
  miss: [0, 0, 0, 0],
  liandian: [0, 0, 0, 0],
};
/**
 * The queue has six places, 0 to 5, so `release` looks at place `QUEUE - 1` to see whether it is
 * full.
 */
const [QUEUE, SELL_NOW] = [6, 2];
/**
 * The places 0 to 8 of the library, as indexes for the bag of records.
 */
const LIBRARY = Array.from({ length: 9 }, (_, i) => i);

/** Where a good record can go. */
const [NOWHERE, ABROAD, MIXER] = [0, 1, 2];
/** The cheapest one. */
const PLANE = 1;
/** She brings records abroad, and comes with a quest. */
const PROMOTER = 3;

/** Makes a record with whoever is there. */
async function record(player: TestClient, isGold = false, way = NOWHERE): Promise<void> {
  // The order matters: `sing` reads the chosen song and its seats from the player's data.
  await chooseSong(player, isGold);
  await perform(player, way);
}

/**
 * Ends with a song chosen and nobody seated, so that a caller can go on with `sing` alone or with
 * the whole of `perform`.
 */
export async function chooseSong(player: TestClient, isGold = false): Promise<void> {
  const { data, company } = player;
  // Another disc comes with time.
  if (!data.GetDisk()) company.data.SetDisk(1);
  await player.ask('record_ready');
  // In any other state the brewing is left out, and the song is selected at once.
  if (data.GetRecordMusicState() === MUSIC_STATE_BREW_RECORD) {
    // Has to come before the brewing. It fixes index 0, the same index that is selected below.
    if (isGold) company.data.SetRecordFixedId(0, GOOD_SONG);
    await player.ask('record_brew', '');
  }
  // The last argument is 1 for a gold record and 0 otherwise.
  await player.ask('record_select_mucic', 0, '我们的歌', Number(isGold));
}

/** Seats artists for the chosen song, and lets them sing it: the boss and a guest fill the empty places. */
export async function sing(player: TestClient): Promise<void> {
  const { data } = player;
  // Not each recording has a guest, so this may be undefined.
  const guest = TemplateStore.getLuzhi_openTempById(JSON.parse(data.GetRecordInfo()).guide_id);
  const song = TemplateStore.getChangpianTempById(data.GetRecordingMusicId())!;
  // Sorted best first, so the search below gives each seat to the best artist left who suits it.
  const free = artists(player);
  // A position of 0 suits anybody. With seats [2, 0] and free artists of the identities 1 and 2,
  // the first seat takes the second artist and the other seat the one who is left. The guest's
  // position counts from 1 and `i` from 0, so a guest at position 2 sits at index 1.
  const seats = song.star_pos.map((position, i) => {
    if (guest?.position === i + 1) return guest.npc;
    const place = free.findIndex(({ identity }) => !position || identity === position);
    // Taking the artist out of the list keeps him from being seated twice. Id 1 may fill several
    // seats.
    return place < 0 ? 1 : free.splice(place, 1)[0].id;
  });
  await player.ask('record_select_star', JSON.stringify(seats), 0, 0);
  await player.ask('record_select_tutor', '');
  await player.ask('record_start', JSON.stringify(PLAYED), 0, 0, 0);
}

/** Goes through the whole recording of the chosen song. */
export async function perform(player: TestClient, way = NOWHERE): Promise<void> {
  // Needs a song that has been chosen, by `chooseSong` or by the festival. The requests follow the
  // stages of a recording, and each is awaited before the next. If the wanted way leaves the
  // choice open, NOWHERE closes it.
  const { data } = player;
  await sing(player);
  await player.ask('record_media', '[1]');
  await player.ask('record_select_house', 1);
  await player.ask('record_result');
  // A good one could go abroad, and the studio waits for that.
  await player.ask('select_hwfx_cphc', way);
  // There may be no place for it.
  if (data.GetHwfxOrCphcData()) await player.ask('select_hwfx_cphc', NOWHERE);
}

/** Joins the music festival, and sings the first song of the day. */
async function singAtFestival(player: TestClient): Promise<void> {
  const { data, company } = player;
  // The festival chooses the song by its own request and does not pass through `chooseSong`, so
  // the disc has to be provided here.
  if (!data.GetDisk()) company.data.SetDisk(1);
  // Empties all nine places, so that the new record finds room.
  for (const place of LIBRARY) company.data.SetFaXingRecordBag(place, '');
  await player.ask('quanming_k_ge_data', '');
  await player.ask('quanming_k_ge_star', 0);
  await player.ask('quanming_k_ge', theme().song[0], '我们的歌');
  await perform(player);
}

/** Lets time pass: the shops have taken what was there, better artists have come, and all have become stars. */
function growUp(player: TestClient): void {
  const { data, stars } = player.company;
  // Ids count from 1 and the slots of the stars from 0: artist 19 is in slot 18. Whoever is there
  // already is not signed again.
  for (const id of STARS) if (!stars.GetStarId(id - 1)) signArtist(player.company, id);
  for (const place of LIBRARY) data.SetFaXingRecordBag(place, '');
  // The list is read after the signing, so the newcomers are raised as well.
  for (const { id } of artists(player)) {
    stars.SetStarLv(id - 1, 100);
    stars.SetStarStars(id - 1, 10);
  }
}

/** The client opens systems, and says so. */
function openSystems({ company: { clientData } }: TestClient): void {
  // The number sets the lowest 31 bits, so 93 flags are on in the three slots.
  for (const slot of [0, 1, 2])
    clientData.SetUInt32(ClientData.CLIENTDATA_FINISH_SYS_BIT_STAR + slot, 0x7fff_ffff);
}

/** Makes good records until one goes abroad. */
async function exportRecord(player: TestClient): Promise<void> {
  const { company } = player;
  // Both helpers come before the recording: the systems must be open when the way is chosen, and
  // strong artists make the good record that can go abroad.
  openSystems(player);
  growUp(player);
  await record(player, false, ABROAD);
  // Place 0 is passed over. That is why `!place` below can only mean that nothing was found.
  const place = LIBRARY.find((one) => one > 0 && recordAt(company, one));
  // No record has gone abroad this time; `doQuests` calls again while the quest is open.
  if (!place) return;
  await player.ask('haiwaifx_start', 0, place, recordAt(company, place)!.market_id_temp[0]);
  await player.ask('haiwaifx_select', 0);
  await player.ask('haiwaifx_staff', PROMOTER);
}

/** Makes good records until one can be mixed with a song. */
async function mix(player: TestClient): Promise<void> {
  const { company } = player;
  openSystems(player);
  growUp(player);
  await record(player, false, MIXER);
  // `storedAt` is asked first because `songsFor` takes for granted that a record is there. Here
  // place 0 counts, so the check below compares with undefined and not by `!place`.
  const place = LIBRARY.find((one) => storedAt(company, one) && songsFor(company, one).length > 0);
  if (place === undefined) return;
  const [song] = songsFor(company, place);
  // One song is enough for the mix; the other two entries stay 0.
  await player.ask('cphc_compound', place, JSON.stringify([song, 0, 0]));
  await player.ask('cphc_record', '[1,1,1,1,1]', '[2]');
  await player.ask('cphc_sale', 0);
}

/** Sends the first record of the library to the shops, and pays for the one before to be sold at once. */
async function release(player: TestClient): Promise<void> {
  // Only a full queue needs this: the last place is taken when all six are, and then the record at
  // index 0 is sold at once.
  if (player.data.GetFaXingRecordList(QUEUE - 1)) await player.ask('faxing_end', 0, SELL_NOW);
  if (isFullOfTrips(player.company)) await player.ask('gongguan_trip_give_up');
  // Needs at least one record in the library. The search returns the place and not the record, so
  // place 0 is a proper result.
  await player.ask('faxing_start', LIBRARY.find((place) => player.data.GetFaXingRecordBag(place))!, 0, 0);
}

/** The best records go onto the shelves of the first store. */
async function shelve(player: TestClient): Promise<void> {
  const { music, stores } = player.company;
  const sale = (id: number) => music.GetMusicMaxSale(id - 1);
  // `map` makes a new list, so the sorting leaves the shared table in its order.
  const best = TemplateStore.data.tb_changpian.map(({ id }) => id).sort((a, b) => sale(b) - sale(a));
  // The keys are the indexes of the shelves: shelf 0 gets the song that sold best, shelf 1 the
  // second.
  for (const shelf of shelfLevels(stores).keys()) await player.ask('store_add_music', 1, shelf, best[shelf]);
}

/** What a player does for a quest, by its type. */
const ways: Record<number, (player: TestClient, extra: number, target: number) => Promise<unknown>> = {
  [QuestType.RELEASE]: release,
  [QuestType.DRAWING]: (player) => player.ask('star_zhaomu', 0, 0),
  [QuestType.TRAINING]: async (player, level) => {
    // The quest's extra is the level to reach. Each call trains the best artist who is still below
    // it, so the artists come up one after another.
    const young = artists(player).find(({ id }) => player.company.stars.GetStarLv(id - 1) < level);
    await player.ask('star_xunlian', 0, young!.id);
  },
  [QuestType.STUDIO]: raise(1),
  [QuestType.RECORD]: async (player) => {
    // With three records or more in the library, one goes to the shops first, so that repeated
    // calls do not fill all nine places.
    if (LIBRARY.filter((place) => player.data.GetFaXingRecordBag(place)).length > 2) await release(player);
    await record(player);
  },
  [QuestType.PUBLISHING]: raise(3),
  [QuestType.AWARD_SHOW]: (player) => player.ask('buy_add_timer', 3, 0),
  [QuestType.STAGE]: async (player) => {
    await player.ask('star_jinxiu', FIRST_ARTIST);
    await player.ask('star_xunlian', 1, FIRST_ARTIST);
  },
  [QuestType.SONGS]: (player) => {
    openSystems(player);
    return player.ask('mingqu_challenge', CHALLENGE, 0);
  },
  [QuestType.JOURNEYS]: (player) => player.ask('gongguan_journey', IDOL, 0),
  [QuestType.TUTORS]: (player) => player.ask('tutor_level', TUTOR, 9),
  [QuestType.GIGS]: async (player) => {
    const { data } = player;
    // Kinds of operation for `tonggao_opt`; the steps below do not follow the order of their
    // numbers.
    const [OPEN, PLACE, COLLECT, FINISH] = [0, 2, 5, 7];
    openSystems(player);
    // A tutor belongs to the company when his slot, `id - 1`, holds his own id.
    const tutor = TemplateStore.data.tb_daoshi.find(
      ({ id }) => player.company.tutors.GetTutorId(id - 1) === id,
    )!;
    const star = artists(player).map(({ id }) => id);
    await player.ask('tonggao_opt', OPEN, '');
    // The artists come best first, so these are the three best, or fewer in a small company.
    await player.ask('tonggao_sz', JSON.stringify({ daoshi: tutor.id, star: star.slice(0, 3) }));
    // Tries the places 1, 2, 3 and so on until slot 0 holds a gig, since a place may be refused.
    for (let i = 1; !data.GetStarTongGaoId(0); i++) await player.ask('tonggao_opt', PLACE, `[${i}]`);
    // The gig has to be finished before its result can be collected.
    await player.ask('tonggao_opt', FINISH, '[0]');
    await player.ask('tonggao_opt', COLLECT, '[0]');
  },
  [QuestType.PUBLICITY]: raise(2),
  [QuestType.SEATS]: (player) => player.ask('staff_nominate', CLERK, STUDIO_JOB),
  [QuestType.GUILD]: (player) =>
    player.ask('jituan_apply', [...world.guilds].map(({ guid }) => guid).join('|')),
  [QuestType.DRAFTS]: async (player) => {
    // Whoever has been beaten makes room for others.
    player.call('draft_query', '');
    // The list of rivals comes as a message of its own, so the request is sent by `call` and its
    // answer awaited by name.
    const { data } = await player.next('draft_query');
    const [rival] = JSON.parse(data);
    const team = artists(player).map(({ id }) => id);
    await player.ask('draft_fight', rival.rank, rival.own_guid, JSON.stringify(team.slice(0, 5)), '[]', 1);
  },
  [QuestType.DRAFT_SHOP]: async (player) => {
    const goods: { price: number }[] = JSON.parse(player.data.GetDraftShop());
    // Finds an index, as the shop is asked by place: prices of 30, 10 and 20 give 1. Among equal
    // prices the first stays.
    const cheapest = goods.reduce((best, { price }, i) => (price < goods[best].price ? i : best), 0);
    await player.ask('draft_shop', 1, cheapest);
  },
  [QuestType.SHOWS]: async (player) => {
    const team = artists(player).map(({ id }) => id);
    player.call('business_query', TemplateStore.data.tb_business_map.length, '');
    const venues: { id: number; own_guid: string }[] = JSON.parse((await player.next('business_query')).data);
    // Another member of his guild may perform in the first.
    const venue = venues.find(({ own_guid }) => !own_guid)!;
    // `slice` takes five at most and is content with fewer.
    const lineup = JSON.stringify(team.slice(0, 5));
    await player.ask('business_fight', 0, `${venue.id}`, venue.own_guid, lineup, '[]');
  },
  [QuestType.SHOW_SHOP]: async (player) => {
    const goods: { price: number }[] = JSON.parse(player.data.GetBusinessShop());
    const cheapest = goods.reduce((best, { price }, i) => (price < goods[best].price ? i : best), 0);
    await player.ask('business_shop', 1, cheapest);
  },
  // The best singers for the first chapter. The server believes no victory of a moment.
  [QuestType.AVENUE]: async (player) => {
    const { stars, memory } = player.company;
    const voice = ({ id }: { id: number }) => stars.GetStarAttr(id - 1, 0);
    // Replaces the order by quality with the order by voice, which is attribute 0 here.
    const team = artists(player).sort((one, other) => voice(other) - voice(one));
    await player.ask('aos_select_team', JSON.stringify(team.slice(0, 3).map(({ id }) => id)), '');
    await player.ask('aos_challenge');
    // Has to stand between the two requests: the challenge begins the fight, and its stored time
    // is moved back by 60,000 before the end is reported.
    memory.avenueFight! -= 60_000;
    await player.ask('aos_end', 1);
  },
  [QuestType.FESTIVAL]: singAtFestival,
  [QuestType.COLLECTING]: async (player) => {
    // The row counts positions from 1 and the request from 0.
    for (const { record, row } of collectionsOf(player.company))
      await player.ask('cangpin_wear', 3, row.pos - 1, record);
  },
  [QuestType.COLLECTIONS]: (player) =>
    player.ask('cangpin_lvup', collectionsOf(player.company)[0].record, '[]', 10),
  [QuestType.FAN_CLUBS]: async (player) => {
    const { stars } = player.company;
    // The training is repeated here and not left to `doQuests`, because the club is founded in the
    // same call.
    while (stars.GetStarLv(IDOL - 1) < 3) await player.ask('star_xunlian', 0, IDOL);
    await player.ask('gongguan_create_hyh', IDOL, '糖果铺');
  },
  [QuestType.BUSINESS]: raise(4),
  // What the extra means depends on the type: here it is a department, for TRAINING a level.
  [QuestType.EXTENSION]: (player, department) => player.ask('build_extend_level', department),
  [QuestType.TOURING]: (player) => player.ask('tour_go', 1),
  [QuestType.HUNTING]: (player) => player.ask('staff_task_zhaomu', `[${CLERK}]`),
  [QuestType.STARS]: async (player) => {
    for (const { id } of artists(player)) await player.ask('star_stars', id, '');
  },
  [QuestType.STAFF]: (player) => player.ask('staff_level', CLERK),
  [QuestType.WEARING]: async (player) => {
    // A piece that somebody wears gets an empty list and is skipped. A free one is offered to each
    // artist in turn.
    for (const { record, artist } of piecesOf(player.company))
      for (const { id } of artist ? [] : artists(player)) await player.ask('star_equip_wear', 0, record, id);
  },
  [QuestType.BUDGET]: async (player) => {
    // Each step works on the result of the one before, so the order has to stay.
    await player.ask('swb_search', 0);
    await player.ask('swb_collect');
    await player.ask('swb_packaging');
  },
  [QuestType.STRENGTHENING]: async (player, level) => {
    // Strengthens each piece below the wanted level once; the rest is left to the next call.
    for (const piece of piecesOf(player.company))
      if (piece.level < level) await player.ask('star_equip_qh', 0, piece.record, '');
  },
  [QuestType.USING]: (player) => player.ask('item_opt', USE, BOX, 1, ''),
  // Robs for the first song of the music box until it can be made.
  [QuestType.CREATING]: async (player) => {
    const { data } = player;
    const fighters = artists(player).map(({ id }) => id);
    // Fills the five seats with 0 where artists are lacking: the fighters 7 and 9 give [7, 9, 0,
    // 0, 0].
    const star = Array.from({ length: 5 }, (_, i) => fighters[i] ?? 0);
    await player.ask('gqcz_sz', JSON.stringify({ star, staff: [0, 0, 0, 0] }));
    await player.ask('gqcz_query_target', data.GetGqczChangPianType(0), data.GetGqczChangPianId(0), 0, '');
    // Others can be robbed again on the next day.
    player.company.data.SetCurGqczFightCount(0);
    await player.ask('gqcz_fight', 0, 1, 0, 3);
    // Asked after each robbery, even while parts are still lacking; the quest's value tells
    // `doQuests` whether it has worked.
    await player.ask('gqcz_make', 0);
  },
  [QuestType.ADAPTING]: async (player) => {
    // Goes through the whole table without checking which songs the company can improve.
    for (const { id } of TemplateStore.data.tb_changpian) await player.ask('music_star', id);
  },
  [QuestType.ARTISTS]: async (player) => {
    for (const { id } of TemplateStore.data.tb_artist) await player.ask('star_compound', id);
  },
  [QuestType.GROUPS]: async (player) => {
    // Tries each artist with each group: three artists and four groups make twelve requests.
    for (const { id } of artists(player))
      for (const group of TemplateStore.data.tb_tt_group)
        await player.ask('temp_star_creation', id, group.id, 1, '星夜乐团');
  },
  [QuestType.GROUP_LEVEL]: (player) => player.ask('temp_star_lv', player.data.GetTeamId(0)),
  [QuestType.SEARCHING]: (player) => player.ask('tonggao_tanxun', 1),
  [QuestType.CHESTS]: claimTasks,
  [QuestType.GOLD]: async (player) => {
    // Comes before the recording and relies on a record that is already in the library.
    await release(player);
    openSystems(player);
    await record(player, true);
  },
  [QuestType.POLICIES]: (player) => player.ask('company_policy', '[1,0,0,0,0]'),
  [QuestType.FURNITURE]: async (player) => {
    // Rows without a cost are left out because the sorting reads `cost[1]`. What has been bought
    // is left out too, so a further call takes the next cheapest. `filter` makes a new list, and
    // the table keeps its order.
    const cheapest = TemplateStore.data.tb_zhuangxiu
      .filter(
        ({ id, open, cost }) => open[0] === 1 && cost.length > 0 && !player.data.GetBuildFurnitureFlag(id),
      )
      .sort((one, other) => one.cost[1] - other.cost[1]);
    await player.ask('build_buy_furniture', cheapest[0].id);
  },
  [QuestType.SCALE]: async (player, _extra, scale) => {
    await player.ask('company_scale_lv', 0, '', '');
    // If the scale is still too small, another record is made before the next try. The entry for
    // RECORD uses neither extra nor target, so both are 0.
    if (player.data.GetCompanyScale() < scale) await ways[QuestType.RECORD](player, 0, 0);
  },
  [QuestType.TRIPS]: async (player) => {
    // The artist comes from the list of the trip itself, and the trip in slot 0 is then ended at
    // once.
    const { artist_list } = JSON.parse(player.data.GetTripList(0));
    await player.ask('gongguan_trip_star', JSON.stringify([artist_list[0], 0, 0]));
    await player.ask('gongguan_trip_end', 0, '');
  },
  [QuestType.EXHIBITING]: (player) => player.ask('mount_show', 1, 1),
  [QuestType.FLYING]: (player) => player.ask('aircraft_transport', PLANE, 1, '[1]'),
  [QuestType.PLANES]: (player) => player.ask('aircraft_buy', PLANE, 0),
  [QuestType.PLANE_LEVEL]: (player) => player.ask('aircraft_level', PLANE),
  [QuestType.PRESTIGE]: (player) => player.ask('star_prestige', 1, FIRST_ARTIST),
  [QuestType.SELLING]: async (player) => {
    const { music, stores } = player.company;
    const sale = (id: number) => music.GetMusicMaxSale(id - 1);
    // The store is index 0 here but number 1 in the requests. An empty shelf reads as 0.
    const shelved = [0, 1, 2].map((shelf) => stores.GetStoreMusicId(0, shelf));
    // Songs that are on a shelf already are left out, so the same one is not put up twice.
    const [best] = TemplateStore.data.tb_changpian
      .map(({ id }) => id)
      .filter((id) => !shelved.includes(id))
      .sort((a, b) => sale(b) - sale(a));
    await player.ask('store_select_province', 1);
    // The first empty shelf: [12, 0, 0] gives 1. One of the three has to be empty.
    await player.ask('store_add_music', 1, shelved.indexOf(0), best);
  },
  // Shelves count from 0, so their number is the index of the next one: with shelves 0 to 2 it
  // asks for 3.
  [QuestType.SHELVES]: (player) => player.ask('store_buy_pos', 1, shelfLevels(player.company.stores).length),
  [QuestType.CITIES]: async (player) => {
    // The shelves want better records.
    const { stores } = player.company;
    // Only when the store sells less than the current goal demands is a new record made and the
    // shelves filled again.
    if (stores.GetStoreSale() < currentGoal(stores)!.award.sell_demand) {
      for (const place of LIBRARY) player.company.data.SetFaXingRecordBag(place, '');
      await record(player);
      // Has to follow the recording, so that the sales of the new record count in the choice.
      await shelve(player);
    }
    const team = artists(player).map(({ id }) => id);
    await player.ask('pve_select_team', 0, JSON.stringify(team.slice(0, 1)));
    await player.ask('store_complete', currentGoal(player.company.stores)!.index);
  },
  [QuestType.POSTERS]: (player) => player.ask('store_xuanchuan', 1, `[${FIRST_ARTIST},0,0,0]`),
  [QuestType.FLYERS]: (player) => player.ask('store_chuandan', 0, 1),
  [QuestType.SHELF_LEVEL]: (player) => player.ask('store_music_lv', 1, 0),
  // Raises the first shelf below the wanted level: levels [3, 1, 2] and a wanted level of 2 give
  // index 1. Further calls reach the others.
  [QuestType.FINE_SHELVES]: async (player, level) => {
    const { stores } = player.company;
    await player.ask(
      'store_music_lv',
      1,
      shelfLevels(stores).findIndex((own) => own < level),
    );
  },
  [QuestType.MUSIC_BOXES]: async (player) => {
    // A box is put in, hurried and only then taken out; all three requests concern the same place,
    // 0.
    await player.ask('mingqu_add_box', 1, 0);
    await player.ask('mingqu_fast_box', 0);
    await player.ask('mingqu_get_box', 0);
  },
  [QuestType.INVESTING]: (player) => player.ask('jituan_donate', 1),
  [QuestType.STUDYING]: (player) => player.ask('jituan_study', 0),
  [QuestType.NEGOTIATING]: async (player) => {
    await player.ask('jituan_atc_cq', 0, 0);
    await player.ask('jituan_atc_cq', 1, 0);
  },
  [QuestType.DECORATION]: (player) => player.ask('build_decoration', 1),
  [QuestType.ENDORSEMENTS]: async (player) => {
    await player.ask('swb_packaging');
    await player.ask('swb_popularize');
  },
  [QuestType.SYNTHESIS]: mix,
  [QuestType.PLANTING]: (player) => player.ask('planting_tree', PLANT),
  [QuestType.WATERING]: (player) => player.ask('planting_tree', WATER),
  [QuestType.GUIDANCE]: (player) => player.ask('tutor_cheer', TUTOR, FIRST_ARTIST),
  // Better records sell better.
  [QuestType.LISTING]: async (player) => {
    // Raises the artists and empties the library, so it has to come before the recording.
    growUp(player);
    await record(player);
    await player.ask('listed_task', 1);
  },
  [QuestType.RECYCLING]: (player) => player.ask('star_transter', FIRST_ARTIST, FIRST_ARTIST),
  [QuestType.OVERSEAS]: exportRecord,
};

/** Begins a company, and does its main quests up to one of them by requests, each with what it has by then. */
export async function doQuests(player: TestClient, until = Number.POSITIVE_INFINITY): Promise<number[]> {
  const { data } = player;
  // The company needs its first artist and a studio before any quest can be done.
  await player.ask('yindao_star', FIRST_ARTIST);
  await player.ask('build_level', STUDIO);
  const done: number[] = [];
  for (;;) {
    const id = data.GetZhuXianId();
    const quest = TemplateStore.getTaskTempById(id);
    // `until` itself is not done: with 5, the company stops while quest 5 is open. The loop also
    // ends when the table has no quest for the id.
    if (!quest || id >= until) return done;
    // The value is read anew before each try. A quest that earlier work has already fulfilled is
    // claimed without any call.
    for (let tries = 0; data.GetZhuXianVal() < quest.target; tries++) {
      // Tries count from 0, so 61 calls are allowed. After that the error names the quest instead
      // of letting a test hang.
      if (tries > 60) throw new Error(`quest ${id} ends nowhere: ${quest.shuoming}`);
      await ways[quest.type](player, quest.extra, quest.target);
    }
    // Claiming moves the company on, and the next round reads the new id.
    await player.ask('complete_zhuxian', id);
    done.push(id);
  }
}
