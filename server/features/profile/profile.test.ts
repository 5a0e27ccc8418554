/*
 * Tests the profile requests through the shared test server, with new companies from enter and
 * grown ones from enterGrown. A test prepares the server's side through client.company, sends
 * requests with ask, and reads the result from the client's data or from the answer. That answer
 * is a pair of the reason's name and its content, and the content is undefined when the server has
 * sent no record. Several tests depend on what a grown company is founded with, such as its
 * titles, photos and scale.
 */
import { expect, test } from 'vitest';
import { MusicData } from '../../../src/objects/company/MusicData';
import { PlayerData } from '../../../src/objects/player/PlayerData';
import { bossesOf } from '../../../src/profile/office/bosses';
import { DAY, now } from '../../game/clock';
import { TemplateStore } from '../../game/tables';
import { enter, enterGrown } from '../../game/testServer';

test('a company is renamed once for nothing, and then for diamonds', async () => {
  const client = await enter('anna');
  const { company } = client;
  await enter('ben');
  // One paid renaming costs 200, so 50 remain and the last name of the list is refused.
  company.data.SetDiamond(250);
  const names = [];
  for (const name of ['安娜', 'a b', 'ben', '安娜二', '安娜三']) {
    await client.ask('change_name', name);
    names.push([decodeURIComponent(client.data.GetName()).replace(/.*,/, ''), client.data.GetDiamond()]);
  }
  expect(names).toEqual([
    ['安娜', 250],
    ['安娜', 250],
    ['安娜', 250],
    ['安娜二', 50],
    ['安娜二', 50],
  ]);
  expect(await client.ask('change_name', 'ben')).toEqual(['OPRATE_PLAYER_NAME_SAME_NAME', '']);
});

test('heads and titles belong to whoever has earned them, and the sex is chosen once', async () => {
  const client = await enterGrown('carl');
  const { company } = client;
  const state = () => [client.data.GetHeadId(), client.data.GetTitlesId(), client.data.GetSex()];
  // A known sex to begin with, so that the later change to 2 shows.
  company.data.SetSex(1);
  // A head for a scale that the company has not reached, a title that has ended, and one that it lacks.
  await client.ask('change_head', '', 9);
  await client.ask('titles_opt', 0, 6);
  await client.ask('titles_opt', 0, 5);
  // All three requests were refused; head 0 and title 2 date from the founding.
  expect(state()).toEqual([0, 2, 1]);
  await client.ask('change_head', '', 3);
  await client.ask('titles_opt', 0, 8);
  await client.ask('change_sex', 2);
  // The choice has been made, so this one must leave sex and portrait alone.
  await client.ask('change_sex', 1);
  // The same portrait, of a woman.
  expect(state()).toEqual([4, 8, 2]);
  expect(decodeURIComponent(client.data.GetHead())).toBe('ui/q_head/lead_4.jpg');
});

test('the scale rises when its conditions are met, and brings policies', async () => {
  const client = await enter('dora');
  const { company } = client;
  await client.ask('company_scale_lv', 0, '', '');
  expect(client.data.GetCompanyScale()).toBe(1);
  company.data.SetForce(1e6);
  company.data.SetHistoryMaxSale(1e9);
  company.data.SetBanknoteBenefit(1e6);
  await client.ask('company_scale_lv', 0, '', '');
  const owned = () => [0, 1].map((id) => client.data.GetCompanyPolicyId(id));
  expect([client.data.GetCompanyScale(), owned()]).toEqual([2, [true, false]]);

  // Policy 2 is handed over so that its refusal below comes from its kind and not from being
  // missing. Ids count from 1, their slots from 0.
  company.data.SetCompanyPolicyId(1, true);
  const place = async (policies: number[]) => {
    await client.ask('company_policy', JSON.stringify(policies));
    return [0, 1].map((at) => client.data.GetCompanyPolicyPos(at));
  };
  // Of another kind, not owned, in a place that is closed.
  expect(await place([2, 0, 0, 0, 0])).toEqual([0, 0]);
  expect(await place([3, 0, 0, 0, 0])).toEqual([0, 0]);
  expect(await place([0, 2, 0, 0, 0])).toEqual([0, 0]);
  expect(await place([1, 0, 0, 0, 0])).toEqual([1, 0]);
});

test('a contest of abilities decides about every fifth scale', async () => {
  const client = await enterGrown('emil');
  const { company } = client;
  // At scale 5 the rise needs a won contest besides the three values that follow.
  company.data.SetCompanyScale(5);
  company.data.SetForce(1e9);
  company.data.SetHistoryMaxSale(1e9);
  company.data.SetBanknoteBenefit(1e9);
  expect(await client.ask('company_scale_lv', 0, '', '')).toMatchObject([
    'OPRATE_COMPANY_SCALE_FORCE_FIGHT',
    { result: 1, fight_info: { length: 5 } },
  ]);
  // The win is only noted; it takes another request to reach scale 6.
  expect([client.data.GetCompanyScale(), client.data.GetPlayerBit(PlayerData.BIT_COMPANY_SCALE_LV)]).toEqual([
    5,
    true,
  ]);
  await client.ask('company_scale_lv', 0, '', '');
  expect(client.data.GetCompanyScale()).toBe(6);
});

test('other bosses stand before the tenth scale ends, and each is beaten once', async () => {
  const client = await enterGrown('boss');
  const { data, stars } = client.company;
  data.SetCompanyScale(10);
  // The setters are taken off their object, so call has to give them data as this again.
  for (const set of [data.SetForce, data.SetHistoryMaxSale, data.SetBanknoteBenefit]) set.call(data, 1e9);
  const fight = async (boss: number, lineup = '') =>
    (await client.ask('company_scale_lv', boss, lineup, '[]'))[1];
  // From the second artist on, all are made too weak, so that the automatic lineup loses.
  for (let place = 1; place < 30; place++) stars.SetStarForce(place, 1);
  expect((await fight(1)).result).toBe(0);
  // Without a win over the boss, the request to rise is refused.
  await client.ask('company_scale_lv', 0, '', '');
  expect(data.GetCompanyScale()).toBe(10);
  const diamonds = data.GetDiamond();
  // A defeat spends nobody, and the reset takes no diamonds here.
  await client.ask('company_scale_reset');
  expect(data.GetDiamond()).toBe(diamonds);

  // Slot 14 is artist 15, the only one strong enough from here on.
  stars.SetStarForce(14, 1e6);
  // Scale 10 has a single boss, and six artists are one more than a lineup holds. Neither request
  // brings a record.
  expect([await fight(2), await fight(1, '[1,2,3,4,5,6]')]).toEqual([undefined, undefined]);
  expect((await fight(1, '[3,4]')).result).toBe(0);
  const [{ name: own_name, picture: own_head, force: hp }] = bossesOf(TemplateStore.getQiyeTempById(10)!);
  // The boss appears in the record under his own name and picture, with his whole force as hp.
  expect(await fight(1, '[15]')).toMatchObject({
    result: 1,
    fightData: { total_round: 3, target_info: { own_name, own_head, hp } },
  });
  // His bit is set now, so he cannot be fought again.
  expect(await fight(1)).toBeUndefined();
  await client.ask('company_scale_lv', 0, '', '');
  expect(data.GetCompanyScale()).toBe(11);
});

test.each([
  [10, 1],
  [20, 2],
  [30, 2],
])('whoever beats the bosses of scale %i is rewarded, and rises', async (scale, count) => {
  const client = await enterGrown(`scale ${scale}`);
  const { company } = client;
  const { data, stars } = company;
  data.SetCompanyScale(scale);
  data.SetCompanyLv(100);
  for (const set of [data.SetForce, data.SetHistoryMaxSale, data.SetBanknoteBenefit]) set.call(data, 1e9);
  // Each boss gets another artist, because a chosen winner is spent.
  const artists = [10, 15];
  for (const id of artists) stars.SetStarForce(id - 1, 1e8);
  const held = () => [data.GetDiamond(), data.GetBanknote()];
  const before = held();
  const { award_erye } = TemplateStore.getQiyeTempById(scale)!;
  const fights = [];
  for (let boss = 1; boss <= count; boss++) {
    // Checked before each fight: until the last boss falls, nothing is paid and the scale stands
    // still.
    expect([held(), data.GetCompanyScale()]).toEqual([before, scale]);
    const [, fight] = await client.ask('company_scale_lv', boss, `[${artists[boss - 1]}]`, '[]');
    fights.push([fight.result, fight.award]);
  }
  // Only the last one pays.
  expect(fights).toEqual([...Array(count - 1).fill([1, []]), [1, award_erye]]);
  // An award is a flat list of pairs of kind and amount, so index 1 holds the diamonds and index 3
  // the banknotes.
  expect(held()).toEqual([before[0] + award_erye[1], before[1] + award_erye[3]]);
  await client.ask('company_scale_lv', 0, '', '');
  // Rising pays as well, by the row of the scale that is reached.
  const risen = TemplateStore.getQiyeTempById(scale + 1)!.award;
  expect([data.GetCompanyScale(), data.GetDiamond()]).toEqual([
    scale + 1,
    before[0] + award_erye[1] + risen[1],
  ]);
  // The win is used up by the rise, so the next contest has to be won anew.
  expect(data.GetPlayerBit(PlayerData.BIT_COMPANY_SCALE_LV)).toBe(false);
});

test('players can look at each other', async () => {
  const [client, other] = [await enterGrown('gerd'), await enterGrown('hans')];
  client.call('query_player_info', `${other.data.GetPlayerId()}`, 1, 2, 0, 0);
  const { type, info } = await client.next('query_player_info_result');
  expect([type, JSON.parse(info)]).toMatchObject([1, { id: 2, name: '林小满' }]);
  // This makes artist 15 the strongest, who must then lead the max_star list on the card.
  other.company.stars.SetStarForce(14, 1e6);
  client.call('query_player_info', `${other.data.GetPlayerId()}`, 0, 0, 0, 0);
  const card = JSON.parse((await client.next('query_player_info_result')).info);
  expect([card.max_star.length, card.max_star[0].id, card.is_friend]).toEqual([6, 15, 0]);
  await client.ask('query_player_info', '999', 0, 0, 0, 0);
});

test('the award of a region needs all of its photos', async () => {
  const client = await enterGrown('photo');
  const { company } = client;
  const before = company.data.GetDiamond();
  // Index 1 is the second region, of which a grown company still lacks pieces. Index 0 is
  // complete, and asking for it twice must pay once.
  await client.ask('photos_award', 1);
  await client.ask('photos_award', 0);
  await client.ask('photos_award', 0);
  const { data } = client;
  expect([data.GetPhotosAwardBit(0), data.GetPhotosAwardBit(1), data.GetDiamond() - before]).toEqual([
    true,
    false,
    100,
  ]);
  await client.ask('photos_jihuo', 1);
  await client.ask('photos_jihuo', 9);
  expect([data.GetAllPhotosBit(0), data.GetAllPhotosBit(8)]).toEqual([true, false]);
});

test('titles come with what they ask for', async () => {
  const client = await enter('titled');
  const { company, data } = client;
  const titles = () => [1, 2, 3, 4, 5, 6, 7, 8].filter((id) => data.GetTitlesBit(id - 1));
  expect(titles()).toEqual([]);
  company.data.SetTotalRecord(1);
  // Sex 0 is not valid and changes nothing. The request is sent because the server looks for
  // earned titles when one arrives.
  expect(await client.ask('change_sex', 0)).toEqual(['OPRATE_ACHIEVEMENT_TITLES_SUCCESS', '初出茅庐']);
  company.data.SetCompanyLv(10);
  company.data.SetCompanyScale(31);
  company.music.SetMusicMaxState(0, MusicData.SALES_TYPE_SHENHUA);
  // Ten artists with the ids 2 to 11, each in the slot before its id; the next line gives artist 2
  // five stars.
  for (let id = 2; id < 12; id++) company.stars.SetStarId(id - 1, id);
  company.stars.SetStarStars(1, 5);
  await client.ask('change_sex', 0);
  // Title 6 is missing, since it needs a place in a ranking and not a value of the company.
  expect(titles()).toEqual([1, 2, 3, 4, 5, 7, 8]);
  // The first of a ranking has his for a week.
  company.data.SetForce(1e7);
  // Both fields go back to the same earlier day, so the next request finds that a new day has
  // begun and settles the ranking.
  company.memory.settled = --company.memory.day!;
  await client.ask('change_sex', 0);
  expect(titles()).toContain(6);
  expect(Math.round((data.GetTitlesTime(5) - now()) / DAY)).toBe(7);
  await client.ask('titles_opt', 0, 6);
  // Kept now, because the title is taken off again before the comparison.
  const worn = data.GetTitlesId();
  // An end one second ago is enough: the next request finds the title over and sets the worn one
  // to 0.
  company.data.SetTitlesTime(5, now() - 1);
  await client.ask('change_sex', 0);
  expect([worn, data.GetTitlesId()]).toEqual([6, 0]);
});
