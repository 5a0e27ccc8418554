import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { itemIds } from '../../content/tables/ids';
import { host } from '../../src/engine/platform/host';
import { rewardOf } from '../../src/features/careers/gigs/gigs';
import { candidatesOf } from '../../src/features/careers/groups/rules';
import { DRAFT, STORES } from '../../src/features/competitions/abilities';
import { hangarOf } from '../../src/features/planes/PlaneRecord';
import { albumOf } from '../../src/features/recording/records/albums';
import { errandAbility } from '../../src/features/staff/errands';
import { ALL_ROUNDER, GRASSROOTS } from '../../src/objects/artists';
import { PlayerData } from '../../src/objects/player/PlayerData';
import { artistsOf, updateArtists } from '../game/artists';
import { addPiece } from '../game/equipment';
import { countOf, give } from '../game/goods';
import type { TestClient } from '../game/TestClient';
import { TemplateStore } from '../game/tables';
import { enterGrown } from '../game/testServer';
import { fightersOf } from './competitions/contenders';
import { recordAt } from './publishing/overseasBag';
import { offerSongs } from './recording/offers';
import { takeSong } from './recording/ownSongs';
import { hire, workerOf } from './staff/staff';

// What texts promise. Each number that one of them names must change the number that it is about.

type Value = (client: TestClient) => number | Promise<number>;
type Setup = (client: TestClient) => unknown;

/** The same luck for whoever has something, and for whoever does not. */
const LUCK = 20;
let luck = LUCK;
beforeEach(() => {
  vi.spyOn(Math, 'random').mockImplementation(() => {
    luck = (luck * 16_807) % 2_147_483_647;
    return luck / 2_147_483_647;
  });
  vi.spyOn(host, 'random').mockImplementation(() => Math.random());
});
afterEach(() => void vi.restoreAllMocks());

const RICH = [
  1,
  2,
  19,
  itemIds.pen,
  itemIds.crystal,
  itemIds.starStone,
  itemIds.contribution,
  itemIds.carCoin,
];
let companies = 0;

/** The value for a grown company that has been set up. */
async function measure(value: Value, setup?: Setup): Promise<number> {
  luck = LUCK;
  const client = await enterGrown(`promised${companies++}`);
  give(
    client.company,
    RICH.flatMap((item) => [item, 1e6]),
  );
  await setup?.(client);
  client.company.update();
  luck = LUCK;
  const measured = await value(client);
  client.close();
  return measured;
}

// Artists.

const SINGER = 20;
const force: Value = ({ company }) => company.stars.GetStarForce(SINGER - 1);
/** Changes something about the singer. */
const change =
  (what: (company: TestClient['company'], place: number) => unknown): Setup =>
  ({ company }) => {
    what(company, SINGER - 1);
    updateArtists(company);
  };

test.each<[source: string, get: Setup, value?: Value]>([
  ['training', (client) => client.ask('star_xunlian', 0, SINGER)],
  ['a stage of training', change(({ stars }, i) => stars.SetStarStage(i, stars.GetStarStage(i) + 1))],
  [
    'a star',
    (client) => {
      client.company.stars.SetStarSuiPian(SINGER - 1, 5000);
      return client.ask('star_stars', SINGER, '');
    },
  ],
  [
    'a lesson',
    (client) => {
      give(
        client.company,
        [0, 1, 2].flatMap((i) => [itemIds.training + i, 100]),
      );
      return client.ask('star_courses_lv', SINGER);
    },
  ],
  ['an outfit', change(({ data }) => data.SetStarClotheBit(6, true))],
  ['equipment', (client) => client.ask('star_equip_wear', 0, addPiece(client.company, 4, 20), SINGER)],
  ['an assistant', change(({ stars }, i) => stars.SetStarZhuShouLv(i, 0, 3))],
  [
    'a record that she loves',
    change(({ stars }, i) => [0, 1, 2, 3].map((j) => stars.SetStarExclusiveBit(i, j, true))),
  ],
  ['a skill of the guild', change(({ data }) => data.SetJiTuanSkillLv(5, 5))],
  ['a share by the guild', change(({ data }) => data.SetJiTuanSkillLv(6, 5))],
  ['a plane', (client) => client.ask('aircraft_buy', 9, 0), ({ data }) => data.GetForce()],
  ['the listing', change(({ data }) => data.SetListedTaskFlag(0, true))],
  ['a larger scale', change(({ data }) => data.SetCompanyScale(12))],
  ['a title of the boss', (client) => client.ask('titles_opt', 0, 8)],
  ['photos', change(({ data }) => Array.from({ length: 200 }, (_, i) => data.SetPhotosBit(i, true)))],
  ['a tutor', (client) => client.ask('tutor_cheer', 2, SINGER)],
  ['a car', (client) => client.ask('mount_user', 1, SINGER)],
  [
    'an improved car',
    async (client) => {
      for (let i = 0; i < 3; i++) await client.ask('mount_level', 1);
      await client.ask('mount_refit', 1, 0);
    },
    async (client) => {
      await client.ask('mount_user', 1, SINGER);
      return force(client);
    },
  ],
  [
    'a department that is raised',
    (client) => client.ask('build_level', 1),
    ({ data }) => data.GetBanknoteBenefit(),
  ],
  ['an extension', (client) => client.ask('build_extend_level', 1), ({ data }) => data.GetBanknoteBenefit()],
  [
    'a nicer department',
    (client) => client.ask('build_decoration', 1),
    ({ data }) => data.GetBanknoteBenefit(),
  ],
  [
    'new furniture',
    (client) => client.ask('build_buy_furniture', 2),
    ({ data }) => data.GetBanknoteBenefit(),
  ],
  [
    'furniture that is placed',
    (client) => client.ask('build_furniture_placement', 1),
    ({ data }) => data.GetBanknoteBenefit(),
  ],
])('%s raises what it says', async (_source, get, value = force) => {
  expect(await measure(value, get)).toBeGreaterThan(await measure(value));
});

// Numbers in tables.

/** A song on an album, and one whose stars make it sell better. */
const [SONG, STRONG] = [19, 17];
const OWN = TemplateStore.data.tb_changpian.find(({ only_stars }) => only_stars === SINGER)!.id;
const { MUSIC_STATE_REST } = PlayerData;

/** Those who can sing a song, with those who are wanted. */
function singersFor({ company }: TestClient, song: number, wanted: readonly number[] = []): number[] {
  const free = artistsOf(company).sort(
    (one, other) => Number(wanted.includes(other.id)) - Number(wanted.includes(one.id)),
  );
  return TemplateStore.getChangpianTempById(song)!.star_pos.map((position) => {
    const place = free.findIndex(
      ({ identity }) => !position || identity === ALL_ROUNDER || identity === position,
    );
    return place < 0 ? GRASSROOTS : free.splice(place, 1)[0].id;
  });
}

interface Recording {
  song?: number;
  singers?: readonly number[];
  gold?: number;
  tutor?: string;
  media?: number;
  venue?: number;
}

/** Makes a record, and tells what the player is told of it. */
async function record(
  client: TestClient,
  { song = SONG, singers, gold = 0, tutor = '', media = 1, venue = 1 }: Recording = {},
) {
  const { data } = client.company;
  for (let place = 0; place < 9; place++) data.SetFaXingRecordBag(place, '');
  data.SetHwfxOrCphcData('');
  data.SetRecordMusicState(MUSIC_STATE_REST);
  data.SetDisk(1);
  await client.ask('record_ready');
  data.SetRecordFixedId(0, song);
  await client.ask('record_brew', '');
  await client.ask('record_select_mucic', 0, '我们的歌', gold);
  luck = LUCK;
  await client.ask('record_select_star', JSON.stringify(singersFor(client, song, singers)), 0, 0);
  await client.ask('record_select_tutor', tutor);
  const hits = { lianxian: 6, perfect: [1, 1, 1, 1], perfect_num: [9, 9, 9, 9], good: [0, 0, 0, 0] };
  await client.ask('record_start', JSON.stringify({ ...hits, liandian: [9, 9, 0, 0] }), 0, 0, 0);
  luck = LUCK;
  await client.ask('record_media', `[${media}]`);
  await client.ask('record_select_house', venue);
  return JSON.parse(client.data.GetRecordResultInfo());
}
const told =
  (field: string, how?: Recording): Value =>
  async (client) =>
    (await record(client, how))[field];
const score = (how?: Recording) => told('calc_score', how);
const sales = (how?: Recording) => told('total_sale', how);
const newFans =
  (how?: Recording): Value =>
  async (client) =>
    (await record(client, how)).add_fans.reduce(
      (sum: number, fans: number, i: number) => sum + (i % 2 ? fans : 0),
      0,
    );
const money =
  (how?: Recording): Value =>
  async (client) => {
    const { show_reward } = await record(client, how);
    return show_reward[show_reward.indexOf(itemIds.banknote) + 1];
  };

const policy =
  (id: number): Setup =>
  ({ company: { data } }) =>
    data.SetCompanyPolicyPos(4, id);
const event =
  (id: number, genre = 0): Setup =>
  ({ company }) =>
    company.data.SetRecordEventList(
      JSON.stringify([{ id, des_id: 210 + id, star_id: SINGER, effect: 0, style: genre }]),
    );

/** Everybody who can work for a department takes a seat there, and nobody else. */
const staffed =
  (department: number): Setup =>
  ({ company }) => {
    const { data, staff } = company;
    const workers = TemplateStore.data.tb_staff.filter(({ title }) => title.includes(department)).reverse();
    TemplateStore.data.tb_job
      .filter(({ type }) => type === department)
      .forEach(({ id }, i) => {
        hire(company, workers[i].id);
        staff.SetStaffFlag(workers[i].id - 1, 0, false);
        staff.SetStaffJobs(workers[i].id - 1, id);
        data.SetbuildJobStaff(id - 1, workers[i].id);
      });
  };

const skillOf = (type: number) => TemplateStore.data.tb_staff_skill.find((row) => row.type === type)!;
const artistsWith = (what: { stunt?: number; style?: number }) =>
  TemplateStore.data.tb_artist
    .filter(({ stunt, style }) => (what.stunt ?? stunt) === stunt && (what.style ?? style) === style)
    .map(({ id }) => id);
const talent = (id: number) => TemplateStore.getArtist_skillTempById(id)!.skill_add;
const genreOf = (song: number) => TemplateStore.getChangpianTempById(song)!.label[0];
const scaleRow = () => TemplateStore.getQiyeTempById(8)!;
const privilege = (number: number) => TemplateStore.getPlane_skill_type_lv(number, 5)!.effect;
const guildPolicy = (id: number) => TemplateStore.getJt_policyTempById(id)!;
/** What a song with three stars is better at. */
const strength = (kind: number) => TemplateStore.getCpgbStarUpTemp(kind, 3)!;
const starred =
  (song: number): Setup =>
  ({ company }) =>
    company.music.SetMusicStar(song - 1, 3);
const together =
  (field: typeof DRAFT): Value =>
  ({ company }) =>
    fightersOf(company, [SINGER, 7, 15, 16], field).reduce((sum, one) => sum + one.force, 0);

// What other departments bring.

const got = async (client: TestClient, item: number, doing: () => Promise<unknown>): Promise<number> => {
  const before = countOf(client.company, item);
  await doing();
  return countOf(client.company, item) - before;
};

/** How fresh a singer is afterwards. */
const fresh =
  (singer = SINGER): Value =>
  async (client) => {
    await record(client, { singers: [singer] });
    await client.ask('record_result');
    return -client.company.stars.GetStarEnergy(singer - 1);
  };

/** The money that a release will bring. */
const release: Value = async (client) => {
  await client.ask('faxing_start', 0, 0, 0);
  const releases = Array.from({ length: 6 }, (_, i) =>
    JSON.parse(client.data.GetFaXingRecordList(i) || '{"mark":0}'),
  );
  const { reward } = releases.sort((a, b) => b.mark - a.mark)[0];
  return reward[reward.indexOf(itemIds.banknote) + 1];
};

/** Sends a record abroad. */
async function send(client: TestClient): Promise<any> {
  const { company } = client;
  const worker = TemplateStore.data.tb_staff.find(
    ({ id, title }) => title.includes(3) && workerOf(company, id),
  )!;
  company.staff.SetStaffConcentration(worker.id - 1, 0);
  await client.ask('haiwaifx_start', 0, 1, recordAt(company, 1)!.market_id_temp[0]);
  await client.ask('haiwaifx_select', 0);
  return (await client.ask('haiwaifx_staff', worker.id))[1];
}
const abroad: Value = (client) =>
  got(client, itemIds.banknote, async () => {
    await send(client);
    await client.ask('haiwaifx_end', 1, 2);
    await client.ask('haiwaifx_end', 1, 1);
  });
const points: Value = async (client) => (await send(client)).jifen;
const fansAbroad: Value = async (client) => (await send(client)).add_fans[1];

const journey: Value = async (client) => {
  const { stars } = client.company;
  stars.SetStarTotalFans(SINGER - 1, 1e6);
  stars.SetStarCoreFans(SINGER - 1, 0);
  return (await client.ask('gongguan_journey', SINGER, 0))[1].fans;
};

const workerWith = (type: number) => ({
  temp: TemplateStore.data.tb_staff.filter(({ skill }) => skill.includes(skillOf(type).id)).at(-1)!,
  isOwned: false,
  lv: 1,
  star: 1,
  state: 0,
});

const trip: Value = async (client) => {
  const { company } = client;
  const { id } = workerWith(10).temp;
  hire(company, id);
  company.stars.SetStarTotalFans(SINGER - 1, 0);
  const invitation = {
    id: 1,
    music_id: 24,
    state: 5,
    create_time: 1,
    pos: 1,
    artist_list: [SINGER],
    star_list: [SINGER, 0, 0],
    close: 0,
    event: 1,
  };
  company.data.SetTripList(0, JSON.stringify(invitation));
  await client.ask('gongguan_trip_end', id, '');
  return company.stars.GetStarTotalFans(SINGER - 1);
};

const endorse: Value = async (client) => {
  const { id, name, title } = TemplateStore.getBusiness_wordTempById(14)!;
  const brand = { id, name, title, star_id: SINGER, exp: 1e6, state: 1, jiequ: 1 };
  client.company.data.SetSwbSearchInfo(JSON.stringify(brand));
  client.company.data.SetSwbList(0, '');
  return got(client, itemIds.coin, () => client.ask('swb_popularize'));
};

const auction: Value = async (client) => {
  const { company, data } = client;
  const { id } = workerWith(7).temp;
  hire(company, id);
  company.data.SetSwbImpact(TemplateStore.getBusiness_configTempById(1)!.lmpact);
  await client.ask('auction_start', id);
  return data.GetJetton();
};

const moreChips: Value = async (client) => {
  const chips = await auction(client);
  await client.ask('auction_buy_jetton');
  return client.data.GetJetton() - chips;
};

const earned: Value = ({ company }) => company.stores.GetStoreAllXiaoYi();
const shelved: Value = async (client) => {
  const { stores } = client.company;
  const song = stores.GetStoreMusicId(0, 0);
  stores.SetStoreMusicLv(0, 0, 4);
  give(client.company, [itemIds.slotParts, 1000]);
  await client.ask('store_music_lv', 1, 0);
  return song && stores.GetStoreMusicSale(0, 0);
};

/** How good the songs are that the studio offers, of many. */
const offered: Value = ({ company }) => {
  let good = 0;
  for (let i = 0; i < 200; i++) {
    offerSongs(company);
    for (let place = 0; place < 8; place++)
      good += Number(TemplateStore.getChangpianTempById(company.data.GetRecordFixedId(place))?.quality === 4);
  }
  return good;
};

const unpack: Value = async (client) => {
  const { data } = client.company;
  data.SetMingQuBoxBuff(1);
  await client.ask('mingqu_add_box', 1, 0);
  data.SetMingQuBoxPosTime(0, 1);
  return got(client, itemIds.coin, () => client.ask('mingqu_get_box', 0));
};

/** Sends a plane with a privilege for coins, and tells its place in the hangar. */
async function depart(client: TestClient, privilege: number): Promise<number> {
  const { planes } = client.company;
  const { id } = TemplateStore.data.tb_tjp_plan.find((plane) => plane.privilege.includes(privilege))!;
  await client.ask('aircraft_buy', id, 0);
  const { index } = hangarOf(planes).find(({ planeId }) => planeId === id)!;
  planes.SetPlaneStar(index, 5);
  const order = JSON.parse(planes.GetPlaneMall(0));
  order.item_list[0].reward = [itemIds.coin, 1000];
  planes.SetPlaneMall(0, JSON.stringify(order));
  await client.ask('aircraft_transport', id, 1, '[1]');
  return index;
}
/** What it brings of an item, with luck. */
const fly =
  (privilege: number, item: number): Value =>
  async (client) => {
    client.company.planes.SetPlaneEndTime(await depart(client, privilege), 1);
    luck = 1;
    return got(client, item, () => client.ask('aircraft_reward', 1));
  };
const earlyArrival: Value = async (client) => {
  const index = await depart(client, 1);
  const { planes } = client.company;
  return planes.GetPlaneStartTime(index) - planes.GetPlaneEndTime(index);
};

// The guild.

const published =
  (id: number): Setup =>
  ({ company }) =>
    company.guild!.data.SetPolicyFlag(id, true);
const invest: Value = (client) => got(client, itemIds.contribution, () => client.ask('jituan_donate', 1));
const discount: Value = ({ company }) =>
  JSON.parse(company.guild!.data.GetJiTuanShopInfo()).reduce(
    (sum: number, { cost }: { cost: number[] }) => sum - cost[1],
    0,
  );
const attend: Value = (client) =>
  got(client, itemIds.contribution, async () => {
    client.company.memory.day = 0;
    client.company.update();
  });
const gig: Value = ({ company }) => rewardOf(1, company.data, company.guild?.data)[1];
const packet: Value = async (client) => {
  const { data } = client.company.guild!;
  const places = Array.from({ length: 50 }, (_, place) => place);
  const sent = () =>
    places.reduce(
      (sum, place) => sum + JSON.parse(data.GetJiTuanRedPackeInfo(place) || '{"item_num":0}').item_num,
      0,
    );
  const before = sent();
  await client.ask('jituan_send_red_envelope', 1);
  return sent() - before;
};

type Numbers = Record<string | number, any>;

test.each<[text: string, number: [row: () => Numbers, key: string | number], value: Value, setup?: Setup]>([
  // What artists do for a record.
  [
    'the skill of an artist',
    [
      () =>
        TemplateStore.getArtist_skillTempById(TemplateStore.getArtistTempById(SINGER)!.skill[0])!.skill_add,
      0,
    ],
    score({ singers: [SINGER] }),
    change(({ stars }, i) => stars.SetStarSkillLv(i, 0, 1)),
  ],
  [
    'a course for line-ups',
    [() => TemplateStore.data.tb_learn_add.find(({ learn_open }) => learn_open === 2)!, 'learn_effect'],
    score({ singers: [SINGER] }),
    change(({ stars }, i) => stars.SetStarCoursesId(i, 17)),
  ],
  [
    'the title of an artist',
    [() => TemplateStore.getStar_titleTempById(5)!.skill, 1],
    score({ song: OWN, singers: [SINGER] }),
    ({ company }) => company.stars.SetStarTitleId(SINGER - 1, 5),
  ],
  [
    'an outfit in her own song',
    [() => TemplateStore.getClotheTempById(6)!, 'skill'],
    score({ song: OWN, singers: [SINGER] }),
    ({ company }) => company.data.SetStarClotheBit(6, true),
  ],
  [
    'her own song',
    [() => TemplateStore.getChangpianTempById(OWN)!, 'only_stars_val'],
    score({ song: OWN, singers: [SINGER] }),
  ],
  [
    'the grade of an album',
    [() => TemplateStore.getAlbumTempById(albumOf(OWN))!.zhuanshu_add, 2],
    score({ song: OWN, singers: [SINGER] }),
    ({ company }) => company.data.SetAlbumLevel(albumOf(OWN) - 1, 3),
  ],
  [
    'a group',
    [() => TemplateStore.getTt_lvTempById(1)!.effect, 1],
    score({ singers: candidatesOf(1) }),
    ({ company: { data } }) => {
      data.SetTeamId(0, 1);
      data.SetTeamLv(0, 1);
    },
  ],
  [
    'news of an artist',
    [() => TemplateStore.getEventTempById(1)!, 'effect'],
    score({ singers: [SINGER] }),
    event(1),
  ],
  ['a policy for recordings', [() => TemplateStore.getQiye_policyTempById(2)!, 'number'], score(), policy(2)],
  [
    'practice',
    [() => TemplateStore.getShulianTempById(9)!, 'add'],
    score(),
    ({ company }) => {
      company.music.SetMusicSkilledLv(SONG - 1, 9);
      company.data.SetCompanyScale(1);
    },
  ],
  ['those who record', [() => skillOf(1), 'effect'], score(), staffed(1)],
  ['those who record gold', [() => skillOf(2), 'effect'], score({ gold: 1 }), staffed(1)],
  // What makes it sell.
  ['the scale of the company', [() => scaleRow().add_describe, 1], sales()],
  ['the level of the company', [() => TemplateStore.getLvTempById(30)!.lv_show, 1], sales()],
  ['a gold challenge', [() => TemplateStore.getLz_configTempById(1)!, 'gold_add'], sales({ gold: 1 })],
  ['a talent for sales', [() => talent(40), 0], sales({ singers: artistsWith({ stunt: 40 }) })],
  ['the stars of a song', [() => strength(1), 'number'], sales({ song: STRONG }), starred(STRONG)],
  [
    'news of a singer',
    [() => TemplateStore.getEventTempById(5)!, 'effect'],
    sales({ singers: [SINGER] }),
    event(5),
  ],
  ['news of a genre', [() => TemplateStore.getEventTempById(7)!, 'effect'], sales(), event(7, genreOf(SONG))],
  ['a way to make it known', [() => TemplateStore.getLz_meitiTempById(2)!, 'sales_add'], sales({ media: 2 })],
  [
    'a policy for the first day',
    [() => TemplateStore.getQiye_policyTempById(4)!, 'number'],
    told('first_sale'),
    policy(4),
  ],
  [
    'copies for a fan club',
    [() => TemplateStore.getHyh_levelTempById(5)!, 'add_sale'],
    sales({ singers: [SINGER] }),
    ({ company }) => company.stars.SetStarCoreLv(SINGER - 1, 4),
  ],
  [
    'the turnout of a fan club',
    [() => TemplateStore.getHyh_levelTempById(5)!, 'rate'],
    sales({ singers: [SINGER] }),
    ({ company }) => company.stars.SetStarCoreLv(SINGER - 1, 4),
  ],
  // What it brings.
  [
    'fame on stage',
    [() => TemplateStore.getStar_prestige_sort(1, 6)!.effect, 1],
    newFans({ singers: [SINGER] }),
    ({ company }) => company.stars.SetStarPrestigeLv(SINGER - 1, 0, 6),
  ],
  ['a talent for fans', [() => talent(39), 0], newFans({ singers: artistsWith({ stunt: 39 }) })],
  ['fans by the scale', [() => scaleRow().add_describe, 9], newFans()],
  ['a talent for money', [() => talent(41), 0], money({ singers: artistsWith({ stunt: 41 }) })],
  [
    'money by the level on the exchange',
    [() => TemplateStore.getShangshi_runTempById(4)!.effect, 1],
    money(),
    ({ company }) => company.data.SetListedId(4),
  ],
  ['the stars of a song, for fans', [() => strength(3), 'number'], newFans(), starred(SONG)],
  ['the stars of a song, for money', [() => strength(4), 'number'], money(), starred(SONG)],
  [
    'the stars of a song, for practice',
    [() => strength(2), 'number'],
    told('gener_exp', { song: STRONG }),
    starred(STRONG),
  ],
  ['a talent for energy', [() => talent(42), 0], fresh(artistsWith({ stunt: 42 }).at(-1))],
  // Elsewhere.
  [
    'skills in all challenges',
    [
      () =>
        TemplateStore.getArtist_skillTempById(TemplateStore.getArtistTempById(SINGER)!.skill[3])!.skill_add,
      0,
    ],
    together(DRAFT),
    change(({ stars }, i) => stars.SetStarSkillLv(i, 3, 1)),
  ],
  [
    'skills in challenges of the stores',
    [
      () =>
        TemplateStore.getArtist_skillTempById(TemplateStore.getArtistTempById(SINGER)!.skill[2])!.skill_add,
      0,
    ],
    together(STORES),
    change(({ stars }, i) => stars.SetStarSkillLv(i, 2, 1)),
  ],
  ['whoever helps all', [() => talent(38), 0], together(DRAFT)],
  [
    'a course for shows',
    [() => TemplateStore.data.tb_learn_add.find(({ learn_open }) => learn_open === 1)!, 'learn_effect'],
    together(DRAFT),
    change(({ stars }, i) => stars.SetStarCoursesId(i, 8)),
  ],
  [
    'a policy for contests',
    [() => TemplateStore.getQiye_policyTempById(10)!, 'number'],
    together(DRAFT),
    policy(10),
  ],
  [
    'a policy for stores',
    [() => TemplateStore.getQiye_policyTempById(11)!, 'number'],
    together(STORES),
    policy(11),
  ],
  [
    'a mix of artists for the presale',
    [() => TemplateStore.data.tb_style_add.find(({ eff_type }) => eff_type === 2)!, 'effect'],
    told('first_sale', { singers: artistsWith({ style: 2 }) }),
  ],
  // Releases, at home and abroad.
  ['those who release records', [() => skillOf(13), 'effect'], release, staffed(3)],
  ['releases by the scale', [() => scaleRow().add_describe, 5], release],
  ['the ability of marketing', [() => TemplateStore.getQiye_zongheTempById(8)!, 'scb_reward_add'], release],
  ['those who sell abroad', [() => skillOf(9), 'effect'], abroad, staffed(3)],
  ['points from abroad', [() => skillOf(14), 'effect'], points, staffed(3)],
  ['the extension of marketing', [() => TemplateStore.getBumen_buildTempById(11)!.add_3, 1], abroad],
  // Fans.
  ['those who care for fans', [() => skillOf(3), 'effect'], journey, staffed(2)],
  ['a policy for fans', [() => TemplateStore.getQiye_policyTempById(6)!, 'number'], journey, policy(6)],
  [
    'fame on the screen',
    [() => TemplateStore.getStar_prestige_sort(2, 6)!.effect, 1],
    journey,
    ({ company }) => company.stars.SetStarPrestigeLv(SINGER - 1, 1, 6),
  ],
  [
    'fans by the level on the exchange',
    [() => TemplateStore.getShangshi_runTempById(4)!.effect, 3],
    journey,
    ({ company }) => company.data.SetListedId(4),
  ],
  [
    'fame for good deeds',
    [() => TemplateStore.getStar_prestige_sort(3, 6)!.effect, 1],
    fansAbroad,
    ({ company }) => company.stars.SetStarPrestigeLv(14, 2, 6),
  ],
  ['somebody who wins fans on trips', [() => skillOf(10), 'effect'], trip],
  ['somebody able on trips', [() => skillOf(6), 'effect'], () => errandAbility(workerWith(6), 2)],
  ['somebody able abroad', [() => skillOf(5), 'effect'], () => errandAbility(workerWith(5), 3)],
  ['somebody able at auctions', [() => skillOf(12), 'effect'], () => errandAbility(workerWith(12), 4)],
  ['somebody able everywhere', [() => skillOf(8), 'effect'], () => errandAbility(workerWith(8), 1)],
  ['somebody of great ability', [() => skillOf(15), 'effect'], () => errandAbility(workerWith(15), 1)],
  // Business.
  ['those who find brands', [() => skillOf(4), 'effect'], endorse, staffed(4)],
  ['a policy for business', [() => TemplateStore.getQiye_policyTempById(8)!, 'number'], endorse, policy(8)],
  ['coins by the scale', [() => scaleRow().add_describe, 13], endorse],
  ['somebody who changes chips', [() => skillOf(7), 'effect'], auction],
  ['those who save chips', [() => skillOf(11), 'effect'], moreChips, staffed(4)],
  ['the extension of business', [() => TemplateStore.getBumen_buildTempById(13)!, 'add_4'], auction],
  // The stores.
  [
    'the level of a shelf',
    [
      () =>
        TemplateStore.data.tb_mdjy_lv.find(
          ({ shop_id, record_id, record_lv }) => shop_id === 1 && record_id === 1 && record_lv === 5,
        )!,
      'add',
    ],
    shelved,
  ],
  ['a VIP level for stores', [() => TemplateStore.getVipTempById(8)!, 'add_zc_money'], earned],
  [
    'the skill of an artist who advertises',
    [
      () =>
        TemplateStore.getArtist_skillTempById(TemplateStore.getArtistTempById(SINGER)!.skill[1])!.skill_add,
      0,
    ],
    earned,
    async (client) => {
      client.company.stars.SetStarSkillLv(SINGER - 1, 1, 1);
      for (let id = 2; id < 8; id++) await client.ask('store_xuanchuan', id, '[0,0,0,0]');
      await client.ask('store_xuanchuan', 1, `[${SINGER},0,0,0]`);
    },
  ],
  [
    'a policy for the guild',
    [() => TemplateStore.getQiye_policyTempById(12)!, 'number'],
    (client) => sellToGuild(client),
    policy(12),
  ],
  // Songs on offer.
  [
    'the music box',
    [() => TemplateStore.getYyh_lvTempById(15)!.up, 3],
    offered,
    ({ company }) => company.data.SetMusicBoxLevelId(15),
  ],
  [
    'a whole album',
    [() => TemplateStore.getAlbumTempById(3)!.collect_reward2, 1],
    offered,
    ({ company }) => {
      for (const song of TemplateStore.getAlbumTempById(3)!.contain_record) takeSong(company, song);
    },
  ],
  // Others.
  ['a bonus of the music boxes', [() => TemplateStore.getMusci_buffTempById(1)!, 'number'], unpack],
  ['a fast plane', [() => privilege(1), 0], earlyArrival],
  ['a plane with service', [() => privilege(2), 0], fly(2, itemIds.planePart)],
  ['a plane with room', [() => privilege(3), 0], fly(3, itemIds.coin)],
  ['a lucky plane', [() => privilege(4), 0], fly(4, itemIds.diamond)],
  ['investing with a policy of the guild', [() => guildPolicy(1), 'award'], invest, published(1)],
  ['prices with a policy of the guild', [() => guildPolicy(2), 'award'], discount, published(2)],
  ['every day with a policy of the guild', [() => guildPolicy(3), 'award'], attend, published(3)],
  ['gigs with a policy of the guild', [() => guildPolicy(4), 'award'], gig, published(4)],
  ['red packets with a policy of the guild', [() => guildPolicy(5), 'award'], packet, published(5)],
])('%s: its number counts', async (_text, [rowOf, key], value, setup) => {
  const row = rowOf();
  const promised = row[key];
  expect(promised).toBeGreaterThan(0);
  const kept = await measure(value, setup);
  row[key] = 0;
  const without = await measure(value, setup).finally(() => {
    row[key] = promised;
  });
  expect(kept).toBeGreaterThan(without);
});

/** Pictures that the paparazzi have sold. */
const pictures: Value = async (client) => {
  await record(client, { singers: [SINGER] });
  const [, { dog_reward = [0, 0] }] = (await client.ask('record_result')) as [string, any];
  return dog_reward[1];
};
const silverCard: Setup = ({ company }) => company.data.SetPlayerBit(PlayerData.BIT_BUY_YUE_KA1, true);
const followed: Setup = async (client) => {
  for (let i = 0; i < 5; i++) client.company.data.SetPaparazziTarget(i, 0);
  await client.ask('paparazzi_target', JSON.stringify([SINGER, 15, 16, 17, 18]));
};
const openVenues: Setup = ({ company }) => company.data.SetCompanyLv(30);
const sellToGuild: Value = (client) =>
  got(client, itemIds.coin, () =>
    client.ask('jituan_pve_record', client.company.data.GetMaxMusicSaleId() || SONG),
  );

test.each<[what: string, better: Value, plain: Value, setup?: Setup, before?: Setup]>([
  ['tutors who help on the stage', score({ tutor: '[1,2]' }), score()],
  ['a larger venue', sales({ venue: 2 }), sales(), openVenues, openVenues],
  ['the silver card, for the energy of artists', fresh(), fresh(), silverCard],
  ['paparazzi who follow a singer', pictures, pictures, followed],
  [
    'the record centre of a guild',
    sellToGuild,
    sellToGuild,
    ({ company }) => company.guild!.data.SetJiTuanBuildLv(4, 10),
    ({ company }) => company.guild!.data.SetJiTuanBuildLv(4, 1),
  ],
])('%s: it is better to have it', async (_what, better, plain, setup, before) => {
  expect(await measure(better, setup)).toBeGreaterThan(await measure(plain, before));
});
