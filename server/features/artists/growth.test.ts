/*
 * Sends artist requests to a test server and reads their effect from the company's own data. Most
 * tests start from a grown company, whose starting levels, outfits and parts the expected numbers
 * rely on; the last one starts from a new company. Each test enters under its own player name.
 */
import { expect, test } from 'vitest';
import { countOf, give } from '../../game/goods';
import { enter, enterGrown } from '../../game/testServer';

const ARTIST = 15;
/**
 * Requests name an artist by id, while the roster's getters count places from 0: artist 15 sits at
 * place 14.
 */
const PLACE = ARTIST - 1;
const STAR_COIN = 14;

test('a lesson is paid and counts for the artist', async () => {
  const anna = await enterGrown('anna');
  const { stars, data } = anna.company;
  const learned = stars.GetStarCoursesId(PLACE);
  const force = stars.GetStarForce(PLACE);
  const coins = data.GetDollar();
  await anna.ask('star_courses_lv', ARTIST);
  expect([stars.GetStarCoursesId(PLACE), data.GetDollar()]).toEqual([learned + 1, coins - 1000]);
  expect(stars.GetStarForce(PLACE)).toBeGreaterThan(force);
  // Without money the second lesson must be refused and the course stay where the first one left
  // it.
  data.SetDollar(0);
  await anna.ask('star_courses_lv', ARTIST);
  expect(stars.GetStarCoursesId(PLACE)).toBe(learned + 1);
});

test('an outfit is activated once; another one of it becomes something else', async () => {
  const ben = await enterGrown('ben');
  const { company } = ben;
  const { stars } = company;
  const [uniform, whole] = [11, 5005];
  // Outfit 11 is not activated yet, so this request is ignored and he keeps outfit 1, which a
  // grown company puts on him.
  await ben.ask('star_clothe_wear', ARTIST, uniform);
  expect(stars.GetStarClotheId(PLACE)).toBe(1);
  expect(await ben.ask('star_clothe_jihuo', uniform)).toEqual(['OPRATE_STAR_CLOTHE_JIHUO_SUCCESS', uniform]);
  expect(await ben.ask('star_clothe_jihuo', uniform)).toEqual([]);
  await ben.ask('star_clothe_wear', ARTIST, uniform);
  expect(stars.GetStarClotheId(PLACE)).toBe(uniform);

  // It is made of its parts, while a whole one lies in the bag.
  const coins = countOf(company, STAR_COIN);
  // Coins are counted as a gain over the starting amount, so whatever the company held before does
  // not matter.
  const held = () => [countOf(company, whole), countOf(company, STAR_COIN) - coins];
  expect(held()).toEqual([1, 0]);
  await ben.ask('star_clothe_jihuo', 5);
  expect(held()).toEqual([0, 80]);
  // The outfit is active by now, so a new whole one never reaches the bag and brings another 80
  // coins.
  give(company, [whole, 1]);
  expect(held()).toEqual([0, 160]);
});

test('assistants rise, records are bought and activated, each for its price', async () => {
  const carl = await enterGrown('carl');
  const { company } = carl;
  const { stars, music } = company;
  // Place 4 belongs to artist 5, whose parts pay for the assistant; the two raises cost 10 of them
  // together.
  const parts = stars.GetStarSuiPian(4);
  for (let i = 0; i < 2; i++) await carl.ask('star_zhushou_lv', ARTIST, 0);
  expect([stars.GetStarZhuShouLv(PLACE, 0), parts - stars.GetStarSuiPian(4)]).toEqual([2, 10]);
  // Nobody assists in the second place, whom the company does not have.
  await carl.ask('star_zhushou_lv', ARTIST, 1);
  expect(stars.GetStarZhuShouLv(PLACE, 1)).toBe(0);

  // The record is taken away first, so that the request fails for want of it and succeeds once it
  // is bought.
  music.SetMusicId(0, 0);
  await carl.ask('star_music_exclusive', ARTIST, 0);
  expect(stars.GetStarExclusiveBit(PLACE, 0)).toBe(false);
  give(company, [27, 50]);
  await carl.ask('buy_music', 2001);
  await carl.ask('star_music_exclusive', ARTIST, 0);
  expect([music.GetMusicId(0), stars.GetStarExclusiveBit(PLACE, 0)]).toEqual([1, true]);
});

test('the paparazzi follow five stars for a week', async () => {
  const dora = await enterGrown('dora');
  const { data } = dora.company;
  const targets = () => [0, 1, 2, 3, 4].map((i) => data.GetPaparazziTarget(i));
  // Refused in turn: four ids, four ids once the duplicate is dropped, five ids of which 24 fails
  // the quality check, and text that is no list.
  for (const list of ['[15,16,17,18]', '[15,16,17,18,18]', '[15,16,17,18,24]', 'x'])
    await dora.ask('paparazzi_target', list);
  expect(targets()).toEqual([0, 0, 0, 0, 0]);
  // The second list is valid too, but the targets are taken by then and must stay as they are.
  for (const list of ['[15,16,17,18,19]', '[20,16,17,18,19]']) await dora.ask('paparazzi_target', list);
  expect(targets()).toEqual([15, 16, 17, 18, 19]);
});

test('an artist brings his own record along', async () => {
  const emma = await enter('emma');
  const { company } = emma;
  give(company, [1100 + ARTIST, 60]);
  emma.call('star_compound', ARTIST);
  expect((await emma.next('operation_failed')).data).toBe('[2001,1]');
  expect(company.music.GetMusicId(0)).toBe(1);
});
