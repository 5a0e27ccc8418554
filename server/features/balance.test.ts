/*
 * Plays companies through a test client and compares what they earn, sell and pay with what the
 * content tables ask for. A company is either led through the quests up to a chosen one or entered
 * already grown, and some tests then set its state directly to reach a stage quickly. Records go
 * through one shared helper, which picks the song, seats the strongest artists who fit and returns
 * what the server told. The checks are relations and wide ranges, so retuned tables pass as long
 * as their proportions hold.
 */
import { expect, test } from 'vitest';
import { itemIds } from '../../content/tables/ids';
import { firstArtists } from '../../content/tables/people/firstArtists';
import { currentGoal } from '../../src/features/store/journey';
import { ALL_ROUNDER, GRASSROOTS } from '../../src/objects/artists';
import { MusicData } from '../../src/objects/company/MusicData';
import { ArtistQuality } from '../../src/objects/qualities';
import { bossesOf } from '../../src/profile/office/bosses';
import { artistsOf, signArtist } from '../game/artists';
import { addPiece, pieceAt, piecesOf } from '../game/equipment';
import { countOf, pay } from '../game/goods';
import type { TestClient } from '../game/TestClient';
import { TemplateStore } from '../game/tables';
import { enter, enterGrown } from '../game/testServer';
import { doQuests } from '../testing/doQuests';

// What makes sense of the numbers, and not the numbers themselves.

const HITS = {
  lianxian: 4,
  perfect: [3, 3, 3, 3],
  perfect_num: [2, 2, 2, 2],
  good: [5, 5, 5, 5],
  liandian: [3, 3, 0, 0],
};
/** Every ring is hit, none perfectly. */
const PLAIN_HITS = {
  lianxian: 4,
  perfect: [0, 0, 0, 0],
  perfect_num: [0, 0, 0, 0],
  good: [9, 9, 9, 9],
  liandian: [0, 0, 0, 0],
};
const OFFERS = [0, 1, 2, 3, 4, 5, 6, 7];
/** How much better or worse chance alone can make a record. */
const LUCK = 0.6;

/** Everybody who has come to the company, the strongest first. */
const artists = ({ company }: TestClient) =>
  artistsOf(company).sort(
    (one, other) => company.stars.GetStarForce(other.id - 1) - company.stars.GetStarForce(one.id - 1),
  );

/** Makes a record of a song, the plainest offer if none is named, with the best who can sing it. */
async function record(
  client: TestClient,
  song?: number,
  hits = HITS,
): Promise<{ state: number; total_sale: number; total_score: number }> {
  const { company, data } = client;
  // Every call starts from the same state: one disk, no data of an earlier record and nine empty
  // places in the bag. The same company can therefore record several times.
  company.data.SetDisk(1);
  company.data.SetHwfxOrCphcData('');
  for (let place = 0; place < 9; place++) company.data.SetFaXingRecordBag(place, '');
  await client.ask('record_ready');
  // Offers whose id has no row in the table drop out here. At least one has to remain, as the
  // reduce below has no initial value and throws on an empty list.
  const offers = OFFERS.flatMap((i) => TemplateStore.getChangpianTempById(data.GetRecordFixedId(i)) ?? []);
  // Only a strictly lower quality replaces the choice, so the earlier offer wins a tie: of the
  // qualities 3, 2, 2 the second is taken.
  const plainest = offers.reduce((one, other) => (other.quality < one.quality ? other : one));
  // The song overwrites offer 0, whatever was there, because the selection below asks for 0. This
  // has to come after the offers were read.
  company.data.SetRecordFixedId(0, song ?? plainest.id);
  await client.ask('record_brew', '');
  await client.ask('record_select_mucic', 0, '我们的歌', 0);
  const { id, guide_id } = JSON.parse(data.GetRecordInfo());
  const guest = TemplateStore.getLuzhi_openTempById(guide_id);
  const free = artists(client);
  // The list of artists is sorted by strength, so the first match is the strongest one still free.
  // Position 0 takes anybody, and an all-rounder fits everywhere. Taking the artist out of the
  // list keeps him from getting two seats.
  const seats = TemplateStore.getChangpianTempById(id)!.star_pos.map((position, i) => {
    // Guest positions count from 1 and seats from 0: a guest with position 2 gets the seat with i
    // = 1.
    if (guest?.position === i + 1) return guest.npc;
    const place = free.findIndex(
      ({ identity }) => !position || identity === ALL_ROUNDER || identity === position,
    );
    // A seat that nobody free can fill goes to the grassroots singer, so a small company can still
    // finish its record.
    return place < 0 ? GRASSROOTS : free.splice(place, 1)[0].id;
  });
  await client.ask('record_select_star', JSON.stringify(seats), 0, 0);
  await client.ask('record_select_tutor', '');
  await client.ask('record_start', JSON.stringify(hits), 0, 0, 0);
  await client.ask('record_media', '[1]');
  await client.ask('record_select_house', 1);
  // Parsed into an object of its own before the record is closed, so neither the last request nor
  // the clearing below can change what is returned.
  const told = JSON.parse(data.GetRecordResultInfo());
  await client.ask('record_result');
  company.data.SetHwfxOrCphcData('');
  return told;
}

/** The quest that wants a second record, and the one that opens the first store. */
const [SECOND_RECORD, STORE] = [12, 25];

test('the second record is a success as the first one was, whoever sings and whatever the song', async () => {
  const sold = { first: 0, second: 0 };
  // Each first artist is played twice, which evens out luck in the two totals.
  for (const [artist] of [...firstArtists, ...firstArtists]) {
    // The total so far is part of the account name, so the next round enters a new company once
    // the total has grown.
    const client = await enter(`second${sold.first}`);
    await client.ask('yindao_star', artist);
    await doQuests(client, SECOND_RECORD);
    // Read before the second record is made, as that one could raise the maximum itself.
    sold.first += client.data.GetHistoryMaxSale();
    const { state, total_sale } = await record(client, undefined, PLAIN_HITS);
    expect(state).toBeGreaterThanOrEqual(MusicData.SALES_TYPE_LIANGHAO);
    sold.second += total_sale;
    client.close();
  }
  // A single record is a matter of luck too.
  expect(sold.second).toBeGreaterThan(LUCK * sold.first);
});

test('the first store has something to reach', async () => {
  const client = await enter('shopkeeper');
  // One quest beyond the one that opens the store, so that the store is there.
  await doQuests(client, STORE + 1);
  const { stores } = client.company;
  expect(stores.GetStoreSale()).toBeGreaterThan(0);
  expect(currentGoal(stores)!.award.sell_demand).toBeGreaterThan(stores.GetStoreSale());
});

test('a company earns more, sings better and sells more from stage to stage', async () => {
  /** A song on an album, for three. */
  const SONG = 19;
  const young = await enter('young');
  const stages: number[][] = [];
  const look = async (client: TestClient) => {
    // The same song at every stage, so that a difference comes from the company and not from the
    // song.
    const { total_score, total_sale } = await record(client, SONG);
    stages.push([client.data.GetBanknoteBenefit(), total_score, total_sale / LUCK]);
  };
  // The same company plays on from the first stage to the second, so the quests have to be in
  // rising order.
  for (const quest of [SECOND_RECORD + 1, 60]) {
    await doQuests(young, quest);
    await look(young);
  }
  await look(await enterGrown('old'));
  for (const i of [0, 1, 2]) {
    // Each stage is a row of three values, and i picks one column: income, score or sales. All
    // three have to rise strictly, so one that stands still fails as well.
    const [start, middle, end] = stages.map((stage) => stage[i]);
    expect(middle).toBeGreaterThan(start);
    expect(end).toBeGreaterThan(middle);
  }
});

test('a grown company has to choose what it buys, and a better department soon pays for itself', async () => {
  const { data } = await enterGrown('chooser');
  // The income counts by the minute, hence 24 * 60 for a day.
  const day = 24 * 60 * data.GetBanknoteBenefit();
  let wanted = 0;
  for (let type = 0; type < 4; type++) {
    const { cost, reward } = TemplateStore.getBumen_lvTempById(data.GetbuildLv(type))!;
    // Costs are pairs of item and amount, so cost[1] is the amount. With a cost of 21600 and a
    // reward of 10 a minute, the level pays for itself in 21600 / 14400 = 1.5 days.
    const days = cost[1] / (24 * 60 * reward);
    expect(days).toBeGreaterThan(1);
    expect(days).toBeLessThan(2);
    // Adds up the next level and the next extension of all four departments, to be held against
    // one day's income.
    wanted += cost[1] + TemplateStore.getBumen_buildTempById(data.GetBuildExtendLv(type))!.cost1[1];
  }
  expect(wanted).toBeGreaterThan(day / 2);
  expect(wanted).toBeLessThan(2 * day);
});

test('until the last scale a company has something to save for', async () => {
  const client = await enterGrown('saver');
  const { data } = client.company;
  /** So long a company needs for some scales at once. */
  const [SCALES, DAYS] = [3, 54];
  const { tb_qiye, tb_bumen_build } = TemplateStore.data;
  const buy = async (thing: 'build_level' | 'build_decoration' | 'build_extend_level') => {
    // Buys until a request no longer lowers the money. From 100 it may go to 70 and 40; when the
    // next request leaves 40, the loop ends. Starting at infinity guarantees a first try for each
    // type.
    for (const type of [1, 2, 3, 4])
      for (let money = Number.POSITIVE_INFINITY; data.GetBanknote() < money; ) {
        money = data.GetBanknote();
        await client.ask(thing, type);
      }
  };
  for (let scale = data.GetCompanyScale(); scale < tb_qiye.length; scale += SCALES) {
    data.SetCompanyScale(scale);
    // The income is taken before anything is bought at this scale, and money left from the last
    // round stays.
    data.SetBanknote(data.GetBanknote() + DAYS * 24 * 60 * data.GetBanknoteBenefit());
    // The order matters: extensions get only what levels and decorations have left over.
    await buy('build_level');
    await buy('build_decoration');
    await buy('build_extend_level');
    const extensions = [0, 1, 2, 3].map((department) => data.GetBuildExtendLv(department));
    // One department short of the last extension is enough, since that is still something to save
    // for.
    expect(Math.min(...extensions)).toBeLessThan(tb_bumen_build.length);
  }
});

/** How the company gets to some scales. */
const BOSSES = 2;

test('whoever takes his artists as far as they come reaches the last scale', async () => {
  const client = await enterGrown('strongest');
  const { company } = client;
  const { tb_artist, tb_train, tb_train_limit, tb_equip, tb_equip_level, tb_equip_star, tb_qiye } =
    TemplateStore.data;
  const MOST_STARS = 10;
  for (const { id } of tb_artist.filter((artist) => artist.id > 1)) {
    signArtist(company, id);
    // The lengths of the tables serve as the highest level and stage. The setters count artists
    // from 0, their ids from 1.
    company.stars.SetStarLv(id - 1, tb_train.length);
    company.stars.SetStarStage(id - 1, tb_train_limit.length);
    company.stars.SetStarStars(id - 1, MOST_STARS);
    // Each artist gets new copies of all the UR pieces, so nobody takes a piece from another.
    for (const piece of tb_equip.filter(({ equip_quality }) => equip_quality === ArtistQuality.UR))
      await client.ask(
        'star_equip_wear',
        0,
        addPiece(company, piece.id, tb_equip_level.length, tb_equip_star.length),
        id,
      );
  }
  const force = artists(client).map(({ id }) => company.stars.GetStarForce(id - 1));
  // The forces are in falling order, so lineup(0) is the five strongest and lineup(5) the next
  // five.
  const lineup = (from: number) => force.slice(from, from + 5).reduce((sum, one) => sum + one);
  const [, ability] = tb_qiye.at(-2)!.condition;
  expect(company.data.GetForce()).toBeGreaterThan(ability);
  // Whoever has beaten one boss can't fight with the other.
  const [weaker, stronger] = bossesOf(tb_qiye.filter(({ type }) => type === BOSSES).at(-1)!);
  expect(lineup(0)).toBeGreaterThan(stronger.force);
  expect(lineup(5)).toBeGreaterThan(weaker.force);
});

/** The quest that wants four strong pieces. */
const STRONG_PIECES = 62;

test('whoever has spent his crystals on his best artist has enough for the piece of another one, too', async () => {
  /** Lets the first three pieces get much stronger. */
  const DISTRICT = 3;
  const [PLAN, DO] = [2, 3];
  const client = await enter('dresser');
  await doQuests(client, STRONG_PIECES);
  const [best, other] = artists(client);
  const [first, ...rest] = piecesOf(client.company);
  // All pieces but the first go to the best artist, and the first to the other one.
  for (const { record } of rest) await client.ask('star_equip_wear', 0, record, best.id);
  await client.ask('star_equip_wear', 0, first.record, other.id);
  client.company.data.SetJieQu(DISTRICT);
  // The best artist comes first, so the other one has to manage with the crystals that are left.
  for (const { id } of [best, other])
    for (const step of [PLAN, DO]) await client.ask('star_equip_qh', step, id, '');
  const { target, extra } = TemplateStore.getTaskTempById(STRONG_PIECES)!;
  const strong = piecesOf(client.company).filter(({ level }) => level >= extra);
  expect(strong.length).toBeGreaterThanOrEqual(target);
});

test('whoever has no crystals left has those for a strong piece on the next day', async () => {
  const client = await enter('spender');
  const { company, data } = client;
  await doQuests(client, STRONG_PIECES);
  pay(company, [itemIds.crystal, countOf(company, itemIds.crystal)]);
  // Sets the remembered day back by one, so that the next request finds a new day and the daily
  // tasks can bring in crystals again.
  company.memory.day!--;
  await client.ask('sync_mstime', 0, 0, 0);
  for (const { id } of JSON.parse(data.GetDailyTask())) await client.ask('complete_daily_task', id);
  const { record } = piecesOf(company).find(({ level }) => level === 1)!;
  const { extra } = TemplateStore.getTaskTempById(STRONG_PIECES)!;
  // One request for each level: from 1 to an extra of 5 that makes four. If the crystals run out
  // on the way, the piece stays below and the check fails.
  for (let level = 1; level < extra; level++) await client.ask('star_equip_qh', 0, record, '');
  expect(pieceAt(company, record)!.level).toBe(extra);
});
