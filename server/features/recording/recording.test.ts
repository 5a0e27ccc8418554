/*
 * Plays recordings against the server through a test client and checks the music state, the told
 * result and the player's goods after the requests. The helpers bring a client to the choice of
 * singers, either by way of the studio's offer or through the festival, and pick a line-up that
 * the song accepts. Tests prepare a player by writing to the company's data directly, and often
 * read the outcome from the client's data. The order of requests matters, since a step is accepted
 * only in its own state.
 */
import { expect, test } from 'vitest';
import { itemIds } from '../../../content/tables/ids';
import { mostFansIn } from '../../../src/features/artists/fans';
import { ReleaseType } from '../../../src/features/publishing/releaseRules';
import { saleSteps } from '../../../src/features/recording/rules/formulas';
import { ALL_ROUNDER, GRASSROOTS } from '../../../src/objects/artists';
import { MusicData } from '../../../src/objects/company/MusicData';
import { PlayerData } from '../../../src/objects/player/PlayerData';
import { artistsOf, signArtist } from '../../game/artists';
import { countOf, give } from '../../game/goods';
import type { TestClient } from '../../game/TestClient';
import { TemplateStore } from '../../game/tables';
import { enter, enterGrown } from '../../game/testServer';
import { world } from '../../game/world';
import { todaySale } from '../competitions/award/entries';
import { theme } from '../festival/themes';
import { ownsSong } from './ownSongs';

const {
  MUSIC_STATE_REST,
  MUSIC_STATE_BREW_RECORD,
  MUSIC_STATE_SELECT_MUSIC,
  MUSIC_STATE_SELECT_STAR,
  MUSIC_STATE_SELECT_TUTOR,
  MUSIC_STATE_START,
  MUSIC_STATE_MEDIA,
  MUSIC_STATE_SELECT_HOUSE,
  MUSIC_STATE_RESULT,
} = PlayerData;
const GOLD = 1;
/** A song on an album, of good quality and for three singers. */
const SONG = 19;
/**
 * A play without a miss. It is sent as text with record_start, and one test spreads it to
 * exaggerate single fields.
 */
const PERFECT = {
  lianxian: 6,
  perfect: [1, 1, 1, 1],
  perfect_num: [9, 9, 9, 9],
  good: [0, 0, 0, 0],
  miss: [0, 0, 0, 0],
  liandian: [0, 0, 0, 0],
};

const state = ({ data }: TestClient) => data.GetRecordMusicState();
const told = ({ data }: TestClient) => JSON.parse(data.GetRecordResultInfo());

/** Those of the player's artists who can stand on the places of the chosen song. */
function lineUp({ data, company }: TestClient): number[] {
  const song = TemplateStore.getChangpianTempById(data.GetRecordingMusicId())!;
  const free = artistsOf(company);
  return song.star_pos.map((position) => {
    // A position of 0 takes anybody, and an all-rounder fits everywhere.
    const place = free.findIndex(
      ({ identity }) => !position || identity === ALL_ROUNDER || identity === position,
    );
    // Whoever is found is taken out of the list, so he cannot stand in two places. The grassroots
    // singer fills the gaps, since he may be repeated.
    return place < 0 ? GRASSROOTS : free.splice(place, 1)[0].id;
  });
}

/** The studio offers a certain song. */
async function chooseSong(client: TestClient, song: number, type = 0): Promise<void> {
  await client.ask('record_ready');
  expect(state(client)).toBe(MUSIC_STATE_BREW_RECORD);
  // The draw of songs writes all the places of the offer, so the wanted song has to be put in
  // after record_ready. Place 0 is the one chosen below.
  client.company.data.SetRecordFixedId(0, song);
  await client.ask('record_brew', '');
  expect(state(client)).toBe(MUSIC_STATE_SELECT_MUSIC);
  await client.ask('record_select_mucic', 0, '我们的歌', type);
}

/** Joins the music festival, and chooses a song of the day. */
async function singAtFestival(client: TestClient, name: string): Promise<void> {
  await client.ask('quanming_k_ge_data', '');
  await client.ask('quanming_k_ge_star', 0);
  await client.ask('quanming_k_ge', theme().song[1], name);
}

const contest = { sale: 0, name: '我们的歌' };
// Each case gives a way to begin and what it should leave behind: the disks spent, the gold
// challenges counted and the list in which the record appears. What a case leaves out falls back
// to the defaults in the test's parameters.
test.each<[string, (client: TestClient) => Promise<unknown>, object]>([
  ['an ordinary one', (client) => chooseSong(client, SONG), { disks: 1, gold: 0 }],
  ['a gold challenge', (client) => chooseSong(client, SONG, GOLD), { disks: 1, gold: 1 }],
  [
    'a song of the festival',
    (client) => singAtFestival(client, '我们的歌'),
    { disks: 1, festival: { ...contest, id: expect.any(Number) } },
  ],
  [
    'a song for the album chart',
    (client) => client.ask('zhuanji_dabang', 0, '我们的歌'),
    { disks: 0, chart: contest },
  ],
])(
  'a recording from the first idea to the sale: %s',
  async (name, begin, { disks = 1, gold = 0, ...lists }: any) => {
    const client = await enterGrown(`recording ${name}`);
    const { data, company } = client;
    // A grown company has a past, so the test compares differences. These values must be read
    // before the recording begins, because the disk is spent by then.
    const before = {
      disks: data.GetDisk(),
      records: data.GetTotalRecord(),
      income: data.GetBanknoteBenefit(),
    };
    await begin(client);
    expect([state(client), before.disks - data.GetDisk(), data.GetRecordGoldCount()]).toEqual([
      MUSIC_STATE_SELECT_STAR,
      disks,
      gold,
    ]);
    const artists = lineUp(client);
    await client.ask('record_select_star', JSON.stringify(artists), 0, 0);
    expect([state(client), told(client).gold_state]).toEqual([MUSIC_STATE_SELECT_TUTOR, gold]);
    // One step back and the same line-up again must lead to the same place as going straight on.
    await client.ask('record_back_star');
    expect(state(client)).toBe(MUSIC_STATE_SELECT_STAR);
    await client.ask('record_select_star', JSON.stringify(artists), 0, 0);
    // Places count from 1, so these are the first and the third of three offered tutors. Two is
    // also the most that the server accepts.
    await client.ask('record_select_tutor', '[1,3]');
    expect([state(client), JSON.parse(data.GetRecordTutorInfo()).length]).toEqual([MUSIC_STATE_START, 2]);

    await client.ask('record_start', JSON.stringify(PERFECT), 0, 0, 0);
    const played = told(client);
    expect(state(client)).toBe(MUSIC_STATE_MEDIA);
    expect(played.calc_score).toBeGreaterThan(0.95 * played.total_score);
    await client.ask('record_media', '[2]');
    expect([state(client), told(client).client_media]).toEqual([MUSIC_STATE_SELECT_HOUSE, [2]]);
    await client.ask('record_select_house', 2);
    // The told state is the grade of the record, renamed here because state is already the helper
    // for the music state.
    const { total_sale, first_sale, show_reward, add_fans, state: grade, gener_exp } = told(client);
    expect([state(client), total_sale > first_sale, first_sale > 0]).toEqual([
      MUSIC_STATE_RESULT,
      true,
      true,
    ]);

    // The festival and the chart bring songs of their own, so the id is read back instead of being
    // taken from SONG.
    const song = data.GetRecordingMusicId();
    // The page that explains the sales measures them against these steps.
    const steps = saleSteps(data.GetCompanyScale(), gold === 1);
    // Grades count from 1 and steps from 0: a record of grade 3 has sold at least steps[2], and
    // less than steps[3].
    expect(total_sale).toBeGreaterThanOrEqual(steps[grade - 1]);
    // An ordinary song can do no better than the fourth grade.
    expect(total_sale < steps[grade] || grade >= 4).toBe(true);
    // Fans and money have to be read before record_result, because it is this request that hands
    // out what the record has earned.
    const fans = company.stars.GetStarTotalFans(artists[0] - 1);
    const money = countOf(company, itemIds.banknote);
    expect(await client.ask('record_result')).toEqual([
      'OPRATE_RECORD_RESULT',
      { sale: todaySale(company), reward: show_reward, fskh_old: 0, fskh_add: 40 },
    ]);
    expect([state(client), data.GetTotalRecord() - before.records]).toEqual([MUSIC_STATE_REST, 1]);
    expect(countOf(company, itemIds.banknote) - money).toBeGreaterThanOrEqual(show_reward[3]);
    // The told pair holds the artist's fans before the record and his gain, so the gain must match
    // what has been added since.
    expect([add_fans[0], company.stars.GetStarTotalFans(artists[0] - 1) - fans]).toEqual([fans, add_fans[1]]);
    // The best sale may be higher than this one, as a grown company starts with sales for the
    // songs that it has already sung.
    expect([ownsSong(company, song), company.music.GetMusicMaxSale(song - 1) >= total_sale]).toEqual([
      true,
      true,
    ]);
    const { label } = TemplateStore.getChangpianTempById(song)!;
    // What is told is the genre's whole experience after the record, not the gain. Labels count
    // from 1 and the stored experience from 0.
    expect(data.GetRecordStyleExp(label[0] - 1)).toBe(gener_exp);
    const library = Array.from({ length: 9 }, (_, i) => JSON.parse(data.GetFaXingRecordBag(i) || '{}'));
    expect(library).toContainEqual(expect.objectContaining({ id: song, state: grade, sale: total_sale }));
    const listed = { festival: data.GetQuanMinKGeInfo(0), chart: data.GetZhuanJiDaBangInfo(0) };
    // Only the list of the contest that was entered may hold the record; the other one must be an
    // empty text. The real sale takes the place of the 0 in the expected entry.
    for (const [list, record] of Object.entries(listed))
      expect(record && JSON.parse(record)).toEqual(
        lists[list] ? expect.objectContaining({ ...lists[list], sale: total_sale }) : '',
      );
  },
);

test('at the festival a player in a hurry gets the result at once, for the price of both plans', async () => {
  const client = await enterGrown('hurry');
  const { data } = client.company;
  // Returns the state and the diamonds left. A refused request changes neither, so the same
  // recording can serve for all three attempts.
  const hurry = async (diamonds: number) => {
    data.SetDiamond(diamonds);
    await client.ask('record_start', JSON.stringify(PERFECT), 1, 3, 3);
    return [state(client), client.data.GetDiamond()];
  };
  await singAtFestival(client, 'a');
  await client.ask('record_select_star', JSON.stringify(lineUp(client)), 0, 0);
  await client.ask('record_select_tutor', '');
  // 50 and 80, which a policy of the company reduces.
  expect(await hurry(123)).toEqual([MUSIC_STATE_START, 123]);
  // 124 is the exact price, as the last attempt shows. Here the type of the recording alone is the
  // reason for the refusal, since the money would do.
  data.SetRecordType(PlayerData.RECORD_TYPE_BASE);
  expect(await hurry(124)).toEqual([MUSIC_STATE_START, 124]);
  data.SetRecordType(PlayerData.RECORD_TYPE_QMKG);
  expect(await hurry(124)).toEqual([MUSIC_STATE_RESULT, 0]);
});

test('whoever goes back to his line-up has not used up the artist whom he had borrowed', async () => {
  const client = await enterGrown('borrower');
  const { data } = client;
  await singAtFestival(client, 'a');
  const artists = JSON.stringify(lineUp(client));
  // The last argument is the place of the guild's artist, counted from 1, with 0 for none. The
  // festival is needed because an ordinary recording takes no guest from the guild.
  await client.ask('record_select_star', artists, 0, 1);
  expect([told(client).lease_id > 0, data.GetBorrowStarCount()]).toEqual([true, 1]);
  const tutors = data.GetRecordTutorSkill();
  await client.ask('record_back_star');
  expect(data.GetBorrowStarCount()).toBe(0);
  await client.ask('record_select_star', artists, 0, 0);
  // Nor does he get other tutors.
  expect(data.GetRecordTutorSkill()).toBe(tutors);
  // This line-up had no guest, so going back must not lower the count a second time.
  await client.ask('record_back_star');
  expect([state(client), data.GetBorrowStarCount()]).toEqual([MUSIC_STATE_SELECT_STAR, 0]);
});

test('a borrowed artist counts before the stage and after it', async () => {
  const client = await enterGrown('lender');
  await singAtFestival(client, 'a');
  const artists = JSON.stringify(lineUp(client));
  await client.ask('record_select_star', artists, 0, 1);
  await client.ask('record_select_tutor', '');
  const { total_score, lease_score } = told(client);
  await client.ask('record_start', JSON.stringify(PERFECT), 0, 0, 0);
  expect(lease_score).toBeGreaterThan(0);
  // The guest's score is not part of total_score and is added on top. With a total of 1000 and a
  // guest of 100 the result has to be above 1050.
  expect(told(client).calc_score).toBeGreaterThan(0.95 * total_score + lease_score);
});

test('whoever is known to everybody gains no more fans by a record', async () => {
  const client = await enterGrown('famous');
  const { company, data } = client;
  await chooseSong(client, SONG);
  const artists = lineUp(client);
  const most = (id: number) => mostFansIn(data.GetJieQu(), TemplateStore.getArtistTempById(id));
  // The first artist has reached his limit and the others are one fan short of it, so the gains
  // can only be 0 and 1.
  const fans = artists.map((id, i) => most(id) - (i === 0 ? 0 : 1));
  artists.forEach((id, i) => {
    company.stars.SetStarTotalFans(id - 1, fans[i]);
  });
  await client.ask('record_select_star', JSON.stringify(artists), 0, 0);
  await client.ask('record_select_tutor', '');
  await client.ask('record_start', JSON.stringify(PERFECT), 0, 0, 0);
  await client.ask('record_media', '[1]');
  await client.ask('record_select_house', 1);
  // The told list has a pair for each singer. With a limit of 100 for all three it would read 100,
  // 0, 99, 1, 99, 1.
  expect(told(client).add_fans).toEqual(fans.flatMap((count, i) => [count, i === 0 ? 0 : 1]));
});

test('a recording goes on after a lost line, and after the server has rested', async () => {
  let client = await enter('interrupted');
  signArtist(client.company, 4);
  // The very first song is given.
  client.company.data.SetTotalRecord(1);
  await chooseSong(client, 11);
  await client.ask('record_select_star', JSON.stringify(lineUp(client)), 0, 0);
  await client.ask('record_select_tutor', '');
  const text = client.data.GetRecordResultInfo();
  client.close();
  // Entering under the same name finds the same player again, with his state and the told result
  // as they were.
  client = await enter('interrupted');
  expect([state(client), client.data.GetRecordResultInfo()]).toEqual([MUSIC_STATE_START, text]);
  await client.ask('record_start', JSON.stringify(PERFECT), 0, 0, 0);
  // The client tells of the stage again when it does not know whether anybody has heard it.
  const played = client.data.GetRecordResultInfo();
  // An empty play would score worse than the first one. The stored result must stay as it was, so
  // a repeated request does no harm.
  await client.ask('record_start', '{}', 0, 0, 0);
  expect([state(client), client.data.GetRecordResultInfo()]).toEqual([MUSIC_STATE_MEDIA, played]);

  client.close();
  // Going through text and back shows that a saved world consists of plain JSON and loses nothing
  // that the recording still needs.
  world.restore(JSON.parse(JSON.stringify(world.save())));
  client = await enter('interrupted');
  await client.ask('record_media', '[1]');
  await client.ask('record_select_house', 1);
  await client.ask('record_result');
  expect([state(client), client.data.GetTotalRecord()]).toEqual([MUSIC_STATE_REST, 2]);
});

test('whatever a player says of his play, he gets no more than the stage can bring', async () => {
  const client = await enterGrown('boaster');
  const scores: number[] = [];
  // In order: nothing at all, a perfect play, a boast with impossible numbers, fields of the wrong
  // kind, and a text in place of an object.
  const plays = [
    {},
    PERFECT,
    { ...PERFECT, perfect: [1e9, 1e9, 1e9, 1e9], good: [1e9, 9, 9, 9], total_score: 1e12, lianxian: 1e6 },
    { perfect: 'all', good: [-5, null, {}, []], miss: null },
    'no object',
  ];
  for (const play of plays) {
    // One player goes through all the plays, so he is set back to rest and given a disk each time.
    // Otherwise the next recording could not begin in the middle of the last one.
    client.company.data.SetRecordMusicState(MUSIC_STATE_REST);
    client.company.data.SetDisk(1);
    await chooseSong(client, SONG);
    await client.ask('record_select_star', '[1,1,1]', 0, 0);
    await client.ask('record_select_tutor', '');
    await client.ask('record_start', JSON.stringify(play), 0, 0, 0);
    // The share of the possible score is kept, so that rounds with different totals can still be
    // compared.
    scores.push(told(client).calc_score / told(client).total_score);
  }
  const [nothing, perfect, boast, ...nonsense] = scores;
  expect(perfect).toBeGreaterThan(nothing);
  // One decimal place means a difference of less than 0.05. Nonsense, in contrast, must count the
  // same as no play at all.
  expect(boast).toBeCloseTo(perfect, 1);
  expect(nonsense.map((score) => score.toFixed(2))).toEqual([nothing.toFixed(2), nothing.toFixed(2)]);
});

test('a song to play to brings no more than the player has read at its end', async () => {
  const client = await enterGrown('rhythm');
  const { id, star_pos } = TemplateStore.data.tb_changpian.find(({ is_boom }) => is_boom)!;
  await chooseSong(client, id);
  await client.ask('record_select_star', JSON.stringify(star_pos.map(() => 1)), 0, 0);
  await client.ask('record_select_tutor', '');
  // The player has read 100 at the end of the song, and the told stages must hold just that one
  // number.
  const missedEnd = { miss: [0], good: [0], perfect: [45], total_score: 100 };
  await client.ask('record_start', JSON.stringify(missedEnd), 0, 0, 0);
  expect(told(client).show_stages).toEqual([100]);
});

// Every case sends one request that does not fit the choice of singers, either through a fault in
// the line-up or because it belongs to another step.
test.each<[string, (client: TestClient) => Promise<unknown>]>([
  ['an artist twice', (client) => client.ask('record_select_star', '[19,19,1]', 0, 0)],
  ['an artist of others', (client) => client.ask('record_select_star', '[9,1,1]', 0, 0)],
  ['too few artists', (client) => client.ask('record_select_star', '[1,1]', 0, 0)],
  [
    'an artist of the guild outside of a contest',
    (client) => client.ask('record_select_star', '[1,1,1]', 0, 1),
  ],
  ['a later step', (client) => client.ask('record_select_house', 1)],
  ['a result', (client) => client.ask('record_result')],
  ['another recording', (client) => client.ask('record_ready')],
])('who waits for a line-up takes no %s', async (what, request) => {
  const client = await enterGrown(`judge of ${what}`);
  // The song costs one of the two disks. The one that is left would be there to pay for another
  // recording if the server wrongly began one.
  client.company.data.SetDisk(2);
  await chooseSong(client, SONG);
  await request(client);
  // The result is still empty, so no line-up was accepted even in part.
  expect([state(client), client.data.GetDisk(), client.data.GetRecordResultInfo()]).toEqual([
    MUSIC_STATE_SELECT_STAR,
    1,
    '',
  ]);
});

test('songs are chosen by what the player is allowed: names, VIP places and gold challenges', async () => {
  const client = await enterGrown('chooser');
  const { data } = client.company;
  await client.ask('record_ready');
  data.SetRecordFixedId(0, 11);
  data.SetRecordFixedId(1, SONG);
  data.SetRecordGoldCount(3);
  await client.ask('record_brew', '');
  // A name made of a control character is refused with an answer of its own, and the player can
  // still choose.
  expect(await client.ask('record_select_mucic', 0, '\u0007', 0)).toEqual([
    'OPRATE_RECORD_NAME_FUCK_PINGBI',
    '',
  ]);
  // None of these three may pass: the first asks for a place beyond what his VIP level opens, the
  // others for gold challenges when three have been counted.
  await client.ask('record_select_mucic', 7, 'a', 0);
  await client.ask('record_select_mucic', 0, 'a', GOLD);
  await client.ask('record_select_mucic', 1, 'a', GOLD);
  expect(state(client)).toBe(MUSIC_STATE_SELECT_MUSIC);
  // After one more challenge has been bought the very same request goes through, so the count was
  // what stood in its way. It rises from 3 to 4.
  await client.ask('buy_add_timer', 9, 0);
  await client.ask('record_select_mucic', 1, 'a', GOLD);
  expect([state(client), client.data.GetRecordGoldCount()]).toEqual([MUSIC_STATE_SELECT_STAR, 4]);
});

test('the studio offers what was wished for, what was worked for, and nothing that was just sung', async () => {
  const client = await enterGrown('wishes');
  const { data } = client.company;
  const offered = () => Array.from({ length: 8 }, (_, i) => client.data.GetRecordFixedId(i)).filter(Boolean);
  // Two wishes at once are more than this player may have, and the whole request is dropped: the
  // first place stays 0. A single wish is accepted.
  await client.ask('record_wish', JSON.stringify([SONG, 11]));
  expect(client.data.GetRecordWishList(0)).toBe(0);
  await client.ask('record_wish', JSON.stringify([SONG]));
  // Enough work for a song to play to, while genre 5 counts as just sung.
  data.SetRecordEruptio(1000);
  data.SetRecordLimitGenre(0, 5);
  await client.ask('record_ready');
  for (let draw = 0; draw < 3; draw++) {
    const songs = offered().map((id) => TemplateStore.getChangpianTempById(id)!);
    expect(songs.length).toBe(6);
    // The song to play to comes first and the wish second, because the offer is put together in
    // this order. The size of the set shows that no song is offered twice.
    expect([songs[0].is_boom, songs[1].id, new Set(songs).size]).toEqual([1, SONG, 6]);
    expect(songs.slice(2).filter(({ label, is_boom }) => is_boom || label[0] === 5)).toEqual([]);
    await client.ask('record_random_style');
  }
  expect(client.data.GetRecordRefreshStyleCount()).toBe(3);
});

test('a wish comes true in the very recording in which it is made', async () => {
  const client = await enterGrown('wisher');
  await client.ask('record_ready');
  // The songs have been drawn before the wish is made, so it has to take the place of one that is
  // already on offer.
  await client.ask('record_wish', JSON.stringify([SONG]));
  // As many as VIP 8 can take.
  expect([0, 1, 2, 3, 4].map((place) => client.data.GetRecordFixedId(place))).toContain(SONG);
});

test('genres that were just sung stay away, but not from whoever wishes for one', async () => {
  const client = await enterGrown('nostalgic');
  const { data } = client.company;
  const genreOf = (id: number) => TemplateStore.getChangpianTempById(id)?.label[0];
  const genres = () => Array.from({ length: 6 }, (_, i) => genreOf(client.data.GetRecordFixedId(i)));
  // Two of the three genres to which one can play now.
  for (const i of [0, 1]) data.SetRecordLimitGenre(i, i + 1);
  data.SetRecordEruptio(1000);
  await client.ask('record_ready');
  for (let draw = 0; draw < 4; draw++) {
    expect(genres()).not.toContain(1);
    expect(genres()).not.toContain(2);
    await client.ask('record_random_style');
  }
  // The tired genres are now that of the wished song and 2. The wish removes its own genre and
  // moves the rest up, which leaves 2 and 0.
  data.SetRecordLimitGenre(0, genreOf(SONG)!);
  await client.ask('record_wish', JSON.stringify([SONG]));
  expect(genres()).toContain(genreOf(SONG));
  expect([0, 1].map((i) => client.data.GetRecordLimitGenre(i))).toEqual([2, 0]);
});

test.each([1, 8, 16])('with VIP %s a good song comes as soon as the studio says so', async (vip) => {
  const client = await enterGrown(`certain${vip}`);
  const { data } = client.company;
  data.SetVip(vip);
  // Its library is smaller with a lower level.
  for (let place = 0; place < 9; place++) data.SetFaXingRecordBag(place, '');
  const { minimum, record_random_num } = TemplateStore.getVipTempById(vip)!;
  await client.ask('record_ready');
  // The good song is due when the number of new draws is a multiple of minimum[0], so the last of
  // these draws must bring it.
  for (let draw = 0; draw < minimum[0]; draw++) await client.ask('record_random_style');
  expect(client.data.GetRecordRefreshStyleCount()).toBe(minimum[0]);
  // More songs are drawn than a low VIP level can take, so only the places open to this player are
  // searched.
  const offered = Array.from({ length: record_random_num }, (_, i) => client.data.GetRecordFixedId(i));
  expect(offered.map((id) => TemplateStore.getChangpianTempById(id)!.quality)).toContain(minimum[1]);
});

test('a song that the company has already becomes something else', async () => {
  const { company } = await enter('collector');
  // The first copy becomes the company's own; the second one is transformed.
  give(company, [itemIds.record + SONG, 2]);
  // The table holds a pair of item and count for each quality. Quality 3 begins at 2 * (3 - 1) =
  // 4, which gives the entries 4 and 5.
  const [item, count] = TemplateStore.getChangpian_configTempById(1)!.transform.slice(4, 6);
  expect([ownsSong(company, SONG), countOf(company, item)]).toEqual([true, count]);
});

test('a grown company has every song that its records and trips are about', async () => {
  const { company } = await enterGrown('collector');
  // The whole saved company is searched as text, so a song is found wherever a record or a trip
  // may mention it.
  const texts = Buffer.from(company.objects.save(), 'base64').toString();
  const missing = TemplateStore.data.tb_changpian.filter(({ id }) => !ownsSong(company, id));
  // The comma after the id keeps 1 from being found in 12.
  const named = missing.filter(({ id, name }) => texts.includes(name) || texts.includes(`"music_id":${id},`));
  expect([missing.length > 0, named.map(({ name }) => name)]).toEqual([true, []]);
});

test('a good record goes abroad or into the mixer, and until then the studio waits', async () => {
  const client = await enterGrown('traveller');
  const { data } = client.company;
  data.SetHwFaXingRecordBag(1, '');
  await chooseSong(client, SONG);
  await client.ask('record_select_star', JSON.stringify(lineUp(client)), 0, 0);
  // The high score is written after the line-up and before the stage, which works from the told
  // result. So even an empty play makes a record good enough to go abroad.
  const text = JSON.stringify({ ...told(client), total_score: 1e7 });
  data.SetRecordResultInfo(text);
  await client.ask('record_select_tutor', '[2]');
  await client.ask('record_start', '{}', 0, 0, 0);
  expect(told(client).state).toBeGreaterThanOrEqual(MusicData.SALES_TYPE_DAMAI);
  await client.ask('record_media', '[1]');
  await client.ask('record_select_house', 1);
  await client.ask('record_result');
  // The finished record has not been placed yet, so a new recording must not begin. It can once
  // select_hwfx_cphc has put the record on place 1, which was emptied above.
  await client.ask('record_ready');
  expect(state(client)).toBe(MUSIC_STATE_REST);
  await client.ask('select_hwfx_cphc', 1);
  const record = JSON.parse(client.data.GetHwFaXingRecordBag(1));
  expect(record).toMatchObject({ id: SONG, market_id: 0, reward: [itemIds.banknote, expect.any(Number)] });
  expect([record.daoshi_info.max.tutor_id > 0, record.star_info.max.star_id > 1]).toEqual([true, true]);
  await client.ask('record_ready');
  expect(state(client)).toBe(MUSIC_STATE_BREW_RECORD);
});

test('a record waits in the studio when the library has become full meanwhile', async () => {
  const client = await enterGrown('packrat');
  const { data } = client.company;
  const shelves = () => Array.from({ length: 9 }, (_, place) => client.data.GetFaXingRecordBag(place));
  await chooseSong(client, SONG);
  await client.ask('record_select_star', JSON.stringify(lineUp(client)), 0, 0);
  await client.ask('record_select_tutor', '');
  await client.ask('record_start', JSON.stringify(PERFECT), 0, 0, 0);
  await client.ask('record_media', '[1]');
  await client.ask('record_select_house', 1);
  // The library is filled only now, when the record is finished, so that record_result is the
  // first step to meet the lack of room.
  for (const place of shelves().keys()) data.SetFaXingRecordBag(place, '{"id":1,"faxing_id":1}');
  const records = data.GetTotalRecord();
  await client.ask('record_result');
  expect([state(client), data.GetTotalRecord()]).toEqual([MUSIC_STATE_RESULT, records]);
  // Releasing the record on place 0 frees that shelf. The same request then succeeds, and the
  // waiting record moves in there.
  await client.ask('faxing_start', 0, 0, ReleaseType.ORDINARY);
  await client.ask('record_result');
  expect([state(client), data.GetTotalRecord()]).toEqual([MUSIC_STATE_REST, records + 1]);
  expect(JSON.parse(shelves()[0]).id).toBe(SONG);
});

test('the papers write well of an artist for media heat', async () => {
  const client = await enterGrown('hype');
  const { data } = client.company;
  data.SetMediaHeat(200);
  // Neither request may cost anything: artist 9 does not belong to the company, and the second
  // asks for a stronger hype for an artist who does.
  await client.ask('record_event_hype', 9, 1);
  await client.ask('record_event_hype', 4, 2);
  expect(client.data.GetMediaHeat()).toBe(200);
  await client.ask('record_event_hype', 4, 1);
  // A hype of the first kind costs all 200. Its event has an effect within 5 to 10 per cent, and
  // its text stands 210 rows after its id: 1 becomes 211.
  expect([client.data.GetMediaHeat(), JSON.parse(client.data.GetRecordEventList())[0]]).toEqual([
    0,
    { id: 1, des_id: 211, star_id: 4, effect: 10, style: 0 },
  ]);
});
