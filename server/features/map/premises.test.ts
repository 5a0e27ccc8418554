/*
 * Sends building and tree requests to a test server and compares the company's data before and
 * after. Lists of requests mix valid ones with some that must be ignored, so the expected numbers
 * show which of them took effect.
 */
import { expect, test } from 'vitest';
import { enter } from '../../game/testServer';

const STUDIO = 1;
const [SHELF, DEAR] = [6, 10];
const [PLANT, TEND, PICK] = [0, 1, 2];

test('furniture is bought once, by whom the company is large enough, and stands where it belongs', async () => {
  const client = await enter('shelf');
  await client.ask('build_level', STUDIO);
  const { data } = client.company;
  const [money, income] = [data.GetBanknote(), data.GetBanknoteBenefit()];
  await client.ask('build_furniture_placement', SHELF);
  for (const id of [SHELF, SHELF, DEAR, 60_000]) await client.ask('build_buy_furniture', id);
  // Of four attempts only the first shelf is paid for: 2000 less money and 10 more income.
  expect([data.GetBanknote(), data.GetBanknoteBenefit()]).toEqual([money - 2000, income + 10]);
  expect([data.GetBuildFurnitureFlag(SHELF), data.GetBuildFurnitureFlag(DEAR)]).toEqual([true, false]);
  expect(data.GetBuildUseFurnitureId(1)).toBe(0);
  await client.ask('build_furniture_placement', SHELF);
  expect(data.GetBuildUseFurnitureId(1)).toBe(SHELF);
});

test('a department is decorated as far as the scale of the company allows', async () => {
  const client = await enter('paint');
  await client.ask('build_level', STUDIO);
  const { data } = client.company;
  for (const type of [1, 1, 2, 9]) await client.ask('build_decoration', type);
  // Building gave level 1 and the first request level 2; the second is beyond the scale,
  // department 2 is not built, and 9 does not exist.
  expect([0, 1, 8].map((type) => data.GetBuildDecorateLv(type))).toEqual([2, 0, 0]);
});

test('a tree grows with each watering of the day, and its fruit is picked once', async () => {
  const client = await enter('tree');
  const { data } = client.company;
  await client.ask('planting_tree', PLANT);
  // Without a seed nothing is planted.
  expect(data.GetTreeQuality()).toBe(0);
  data.SetTreeQuality(2);
  data.SetTreeExp(80);
  const diamonds = data.GetDiamond();
  for (const type of [PICK, TEND, TEND, PICK, PICK]) await client.ask('planting_tree', type);
  // The first pick is too early, one watering takes 80 to 100, the second finds the tree ripe, and
  // only the next pick is rewarded.
  expect([data.GetTreeExp(), data.GetTreeNurse(), data.GetDiamond()]).toEqual([100, 1, diamonds + 20]);
});
