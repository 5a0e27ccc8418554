/*
 * Drives the group requests through a test client and compares the company's data before and
 * after. Each test enters a grown player of its own, and found gives it the pop group, led by
 * DREAM, in the first slot. Requests count positions from 1 while the stored slots and places
 * count from 0. A refusal shows as unchanged data or as an empty answer.
 */
import { expect, test } from 'vitest';
import { rewardBetween } from '../../../src/features/careers/groups/rules';
import type { TestClient } from '../../game/TestClient';
import { TemplateStore } from '../../game/tables';
import { enterGrown } from '../../game/testServer';
import { groupsOf } from './groups';

// Band 1 plays pop and hip-hop, band 2 rock and folk. Leaf (13) and Ming (16) fit both.
const [POP, ROCK] = [1, 2];
const [MING, AN, XIAQI, DREAM, MISSING] = [16, 19, 18, 24, 9];
const [FIRST, SECOND] = [0, 1];

/**
 * Each group takes eight entries in one flat list, so those of the second slot begin at 8. Only
 * the first four are looked at.
 */
const places = ({ company }: TestClient, slot: number) =>
  [0, 1, 2, 3].map((place) => company.data.GetTeamStarId(8 * slot + place));
const found = (player: TestClient) => player.ask('temp_star_creation', DREAM, POP, 1, '星夜乐团');

test('a group needs a free place, an artist who fits, and a name that everybody can read', async () => {
  const player = await enterGrown('founder');
  const { company, ask } = { company: player.company, ask: player.ask.bind(player) };
  // Each of these five requests breaks a rule: the second position before the first is taken, an
  // artist who does not fit, one who is missing, an unknown group, and a position of 0.
  await ask('temp_star_creation', DREAM, POP, 2, '太早了');
  await ask('temp_star_creation', XIAQI, POP, 1, '不合适');
  await ask('temp_star_creation', MISSING, POP, 1, '没有人');
  await ask('temp_star_creation', DREAM, 99, 1, '没有团');
  await ask('temp_star_creation', DREAM, POP, 0, '没地方');
  // The name is checked after all other conditions, so this request is right in everything else
  // and is the one that gets an answer.
  expect((await ask('temp_star_creation', DREAM, POP, 1, '<b>星</b>'))[0]).toBe('OPRATE_TEAM_STAR_NAME');
  expect(company.data.GetTeamId(FIRST)).toBe(0);
  await found(player);
  // The pop group exists already, so this must leave the second slot free for the rock group
  // below.
  await ask('temp_star_creation', AN, POP, 2, '又一个');
  // Read after the first group is founded, so the difference is the cost of the second one alone.
  const diamonds = company.data.GetDiamond();
  await ask('temp_star_creation', XIAQI, ROCK, 2, '野火');
  // The costs are pairs of item and amount, one pair for each slot; index 3 is the amount of the
  // second pair.
  const price = TemplateStore.getTt_configTempById(1)!.cost[3];
  expect([0, 1].map((slot) => company.data.GetTeamId(slot))).toEqual([POP, ROCK]);
  expect([diamonds - company.data.GetDiamond(), company.data.GetTeamName(SECOND)]).toEqual([price, '野火']);
  expect([DREAM, XIAQI].map((id) => company.stars.GetStarTeamId(id - 1))).toEqual([POP, ROCK]);
});

test('an artist has one place at a time, and whoever he replaces is free', async () => {
  const player = await enterGrown('mover');
  const { company } = player;
  await found(player);
  await player.ask('temp_star_creation', XIAQI, ROCK, 2, '野火');
  // The second place is still locked, so DREAM stays alone.
  await player.ask('temp_star_join', MING, POP, 2);
  expect(places(player, FIRST)).toEqual([DREAM, 0, 0, 0]);
  // One diamond short of the price, so the place stays shut and nothing is taken.
  company.data.SetDiamond(49);
  await player.ask('temp_star_unlock', POP, 2);
  company.data.SetDiamond(50);
  // The first request spends all 50. The repeat finds the place open, and the other positions must
  // not take or open anything.
  for (const place of [2, 2, 0, 9, 255]) await player.ask('temp_star_unlock', POP, place);
  expect(company.data.GetDiamond()).toBe(0);
  await player.ask('temp_star_join', MING, POP, 2);
  // XIAQI does not fit the pop group, so he stays where he leads.
  await player.ask('temp_star_join', XIAQI, POP, 3);
  expect(places(player, FIRST)).toEqual([DREAM, MING, 0, 0]);
  // MING leaves the pop group and takes the place of XIAQI, whose team id goes back to 0 while his
  // own becomes ROCK.
  await player.ask('temp_star_join', MING, ROCK, 1);
  expect([places(player, FIRST), places(player, SECOND)]).toEqual([
    [DREAM, 0, 0, 0],
    [MING, 0, 0, 0],
  ]);
  expect([MING, XIAQI].map((id) => company.stars.GetStarTeamId(id - 1))).toEqual([ROCK, 0]);
});

test('a group rises as far as it is able to, with the rewards of all these levels', async () => {
  const player = await enterGrown('riser');
  const { data } = player.company;
  await found(player);
  const bond = groupsOf(player.company)[0].bond;
  const diamonds = data.GetDiamond();
  expect((await player.ask('temp_star_lv', POP))[0]).toBe('OPRATE_TEAM_STAR_LV');
  const level = data.GetTeamLv(FIRST);
  const rows = TemplateStore.data.tb_tt_lv.filter(({ type }) => type === POP);
  // Row 0 is level 1, which was never a rise, so a group at level 4 has gained the rewards of rows
  // 1 to 3. Index 1 is the amount in the first pair.
  const gained = rows.slice(1, level).reduce((sum, { reward }) => sum + reward[1], 0);
  expect(level).toBeGreaterThan(2);
  expect(data.GetDiamond() - diamonds).toBe(gained);
  // The window promises two kinds, and no other may come.
  expect(rewardBetween(rows[0], rows.at(-1)!)).toHaveLength(4);
  expect(groupsOf(player.company)[0].bond).toBeGreaterThan(bond);
  // The first request went as far as the ability allows, so asking again finds no target and gets
  // no answer.
  expect(await player.ask('temp_star_lv', POP)).toEqual([]);
  // At the last level even an enormous force leads nowhere.
  data.SetTeamLv(FIRST, rows.length);
  for (const { id } of TemplateStore.data.tb_artist) player.company.stars.SetStarForce(id - 1, 1e7);
  expect(await player.ask('temp_star_lv', POP)).toEqual([]);
});

test('the second name costs something, and the old one nothing', async () => {
  const player = await enterGrown('renamer');
  const { data } = player.company;
  await found(player);
  const diamonds = data.GetDiamond();
  // The first change is free. The same name again is ignored and the empty one fails the check, so
  // the diamonds stay the same.
  for (const name of ['柠檬汽水', '柠檬汽水', '']) await player.ask('temp_star_name', POP, name);
  expect([data.GetTeamName(FIRST), data.GetDiamond()]).toEqual(['柠檬汽水', diamonds]);
  await player.ask('temp_star_name', POP, '野火');
  expect(diamonds - data.GetDiamond()).toBe(TemplateStore.getTt_configTempById(1)!.rename[1]);
});

test('chests open once with enough artists; a complete archive makes the members better', async () => {
  const player = await enterGrown('collector');
  const { data, stars } = player.company;
  const chest = TemplateStore.getTt_collectTempById(1)!;
  // There is no group yet, so the chest cannot be opened.
  expect(await player.ask('temp_star_collect_jindu', 1, POP)).toEqual([]);
  await found(player);
  expect(await player.ask('temp_star_collect_jindu', 1, POP)).toEqual([
    'OPRATE_ITEM_USE_SUCCESS',
    chest.reward,
  ]);
  // Chest 1 has been opened by now, and the other ids must give nothing either.
  for (const id of [1, 5, 6, 0]) expect(await player.ask('temp_star_collect_jindu', id, POP)).toEqual([]);
  // The rows are looked up by name, so the test does not depend on their ids.
  const [open, broken] = ['同一个节拍', '放学后的天台'].map(
    (name) => TemplateStore.data.tb_tt_interpersonal.find((row) => row.name === name)!.id,
  );
  // Taken before the archive is completed, because the request itself must recompute the force of
  // the seated members.
  const force = stars.GetStarForce(DREAM - 1);
  for (const id of [open, open, broken, 200]) await player.ask('temp_star_collect', id);
  expect([open, broken].map((id) => data.GetTeamArchiveCollect(id - 1))).toEqual([true, false]);
  expect(stars.GetStarForce(DREAM - 1)).toBeGreaterThan(force);
});
