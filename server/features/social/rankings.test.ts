/*
 * Checks the rankings that a client gets back: their order, the player's own place, the range
 * asked for, and that two companies see the same list. Force is set directly on the company's
 * data, then the ranking is requested and parsed.
 */
import { expect, test } from 'vitest';
import { enter } from '../../game/testServer';

test('companies of the same server see each other in the rankings', async () => {
  const [anna, berta] = [await enter('gina'), await enter('hugo')];
  anna.company.data.SetForce(5000);
  berta.company.data.SetForce(9000);
  const ranking = async (type: number, from = 1, to = 100) => {
    anna.call('get_rank_info', type, from, to);
    const { typ, data } = await anna.next('get_rank_info_result');
    return { typ, ...JSON.parse(data) };
  };
  const { typ, rank, my_rank, my_val } = await ranking(11);
  const guids = rank.map(({ guid }: { guid: string }) => guid);
  const [own, other] = [anna, berta].map(({ company }) => guids.indexOf(`${company.id}`));
  // `my_rank` counts from 1 while `indexOf` counts from 0, hence `own + 1`. The stronger company
  // stands nearer the front.
  expect([typ, my_rank, my_val, other >= 0 && other < own]).toEqual([11, own + 1, 5000, true]);
  // Both ends of the range are included: 2 to 3 gives the entries at index 1 and 2.
  expect((await ranking(11, 2, 3)).rank).toEqual(rank.slice(1, 3));
  berta.call('get_rank_info', 11, 1, 100);
  expect(JSON.parse((await berta.next('get_rank_info_result')).data).rank).toEqual(rank);
  // Who has nothing to show has no place.
  expect(await ranking(12)).toMatchObject({ my_rank: 0, my_val: 0 });
});

test('whoever has become stronger since the morning stands higher', async () => {
  const ivo = await enter('ivo');
  const placeWith = async (force: number) => {
    ivo.company.data.SetForce(force);
    ivo.call('get_rank_info', 11, 1, 100);
    return JSON.parse((await ivo.next('get_rank_info_result')).data).my_rank;
  };
  // Awaited one after another, because each call sets the force of the same company.
  const [weak, strong, strongest] = [await placeWith(2000), await placeWith(6000), await placeWith(60_000)];
  expect(strong).toBeLessThan(weak);
  expect(strongest).toBe(1);
});
