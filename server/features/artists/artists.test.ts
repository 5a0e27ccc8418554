/*
 * Tests naming, training, stars and friendship gifts of an artist with a grown company for each
 * test. The state is set directly on the company; ask then sends a request and returns the name of
 * the operation with its data, so both the answer and the changed state can be compared.
 */
import { expect, test } from 'vitest';
import { countOf, give } from '../../game/goods';
import { enterGrown } from '../../game/testServer';

const ARTIST = 15;
/**
 * The stars getters and setters count from 0, the ids in requests from 1.
 */
const PLACE = ARTIST - 1;
test('an artist gets another name once for nothing, and then for diamonds', async () => {
  const anna = await enterGrown('anna');
  const { company } = anna;
  // Enough for one paid name at 100 diamonds, but not for two.
  company.data.SetDiamond(150);
  const names = [];
  for (const name of ['小依', '依依', '阿依']) {
    await anna.ask('star_name', name, ARTIST);
    names.push([company.stars.GetStarName(PLACE), company.data.GetDiamond()]);
  }
  expect(names).toEqual([
    ['小依', 150],
    ['依依', 50],
    ['依依', 50],
  ]);
  expect(await anna.ask('star_name', '<b>依', ARTIST)).toEqual(['OPRATE_STAR_NAME_FUCK_PINGBI', '']);
});

test('an artist is trained up to the limit of his stage, and then goes on to the next', async () => {
  const ben = await enterGrown('ben');
  const { stars, data } = ben.company;
  const state = () => [stars.GetStarLv(PLACE), stars.GetStarStage(PLACE)];
  stars.SetStarLv(PLACE, 17);
  stars.SetStarStage(PLACE, 0);
  data.SetDollar(1e6);
  // At 17 the artist is below the stage's limit of 20, so he cannot go on yet.
  await ben.ask('star_jinxiu', ARTIST);
  expect(state()).toEqual([17, 0]);
  expect(await ben.ask('star_xunlian', 1, ARTIST)).toEqual([
    'OPRATE_STAR_SHENGJI_SUCCESS',
    { lv: 20, add_lv: 3 },
  ]);
  expect(state()).toEqual([20, 0]);
  // The levels from 17, 18 and 19 cost 100 times their number, 5400 dollars together.
  expect(data.GetDollar()).toBe(1e6 - 100 * (17 + 18 + 19));
  const force = stars.GetStarForce(PLACE);
  await ben.ask('star_xunlian', 0, ARTIST);
  expect(state()).toEqual([20, 0]);
  expect(await ben.ask('star_jinxiu', ARTIST)).toEqual(['OPRATE_STAR_JINXIU_SUCCESS', { lv: 1 }]);
  expect(stars.GetStarForce(PLACE)).toBeGreaterThan(force);
  data.SetDollar(0);
  await ben.ask('star_xunlian', 0, ARTIST);
  expect(state()).toEqual([20, 1]);
});

test('universal parts make up for what an artist lacks for his next star', async () => {
  const carl = await enterGrown('carl');
  const { company } = carl;
  const { stars } = company;
  const universal = 176;
  const need = 20;
  stars.SetStarStars(PLACE, 0);
  stars.SetStarStarsReward(PLACE, 0);
  stars.SetStarSuiPian(PLACE, need - 3);
  const spare = countOf(company, universal);
  // Leaves exactly 2 universal parts: with 17 of his own the artist has 19, one too few.
  give(company, [universal, 2 - spare]);
  expect(await carl.ask('star_stars', ARTIST, '')).toEqual(['OPRATE_STAR_STARS_FAIL', '']);
  expect([stars.GetStarStars(PLACE), stars.GetStarSuiPian(PLACE)]).toEqual([0, need - 3]);
  give(company, [universal, 2]);
  await carl.ask('star_stars', ARTIST, '');
  // The 3 missing parts come out of 4 universal ones.
  expect([stars.GetStarStars(PLACE), stars.GetStarSuiPian(PLACE), countOf(company, universal)]).toEqual([
    1, 0, 1,
  ]);
  expect(stars.GetStarSkillLv(PLACE, 0)).toBe(2);
});

test('each gift of a friendship is given once', async () => {
  const dora = await enterGrown('dora');
  const { stars, data } = dora.company;
  stars.SetStarFriendly(PLACE, 120);
  const before = data.GetDiamond();
  // Gift 3 is not reached yet and the second request for gift 2 comes too late, so 50 diamonds are
  // paid in all.
  for (const step of [3, 2, 2]) await dora.ask('star_friend', ARTIST, step);
  expect(data.GetDiamond() - before).toBe(50);
  expect([1, 2].map((i) => stars.GetStarFriendlyBit(PLACE, i))).toEqual([true, false]);
});
