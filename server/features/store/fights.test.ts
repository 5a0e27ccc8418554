/*
 * Plays fights through a test client against a grown company and checks both the replies and the
 * stored progress. Refused requests are expected to answer with an empty list. The tests write
 * progress straight into the company's data to reach a situation, so the order of the steps
 * matters.
 */
import { expect, test } from 'vitest';
import { currentGoal, Goal, goalsOf } from '../../../src/features/store/journey';
import type { TestClient } from '../../game/TestClient';
import { TemplateStore } from '../../game/tables';
import { enterGrown } from '../../game/testServer';

const WON = 0;
const LOST = 1;

test('celebrities are beaten in their order, once each, by those who can and have come to their city', async () => {
  const anna = await enterGrown('anna');
  const { data, stores } = anna.company;
  const next = data.GetMingRenTzId() + 1;
  const { award, city } = TemplateStore.getMrtzTempById(next)!;
  const [diamonds] = [data.GetDiamond()];
  expect(await anna.ask('pve_mrtz', next + 1, WON)).toEqual([]);
  expect(await anna.ask('pve_mrtz', next, LOST)).toEqual([]);
  // Puts the company one city short of the celebrity's, so that only the city can be the reason
  // for the refusal, then restores it for the win.
  const [level] = [stores.GetStorePveId()];
  stores.SetStorePveId(city - 1);
  expect(await anna.ask('pve_mrtz', next, WON)).toEqual([]);
  stores.SetStorePveId(level);
  expect(await anna.ask('pve_mrtz', next, WON)).toEqual([
    'OPRATE_PVE_MRTZ_SUCCESS',
    { base_award: award, tg_award: [], id: next },
  ]);
  // The award is a pair of item and amount, so award[1] is what the diamonds must have grown by.
  expect([data.GetMingRenTzId(), data.GetDiamond() - diamonds]).toEqual([next, award[1]]);
  expect(await anna.ask('pve_mrtz', next, WON)).toEqual([]);

  const last = TemplateStore.data.tb_mrtz.find((row) => row.pass && row.id > next)!;
  data.SetMingRenTzId(last.id - 1);
  const [, result] = await anna.ask('pve_mrtz', last.id, WON);
  expect(result.tg_award.length).toBeGreaterThan(0);

  // With the last celebrity next in order and the last city reached, what remains to refuse the
  // win is the strength of the company.
  data.SetMingRenTzId(TemplateStore.data.tb_mrtz.length - 1);
  stores.SetStorePveId(TemplateStore.data.tb_mdjy_city.length);
  expect(await anna.ask('pve_mrtz', TemplateStore.data.tb_mrtz.length, WON)).toEqual([]);
});

/** Claims the goals of the city up to its boss. */
async function comeToBoss(client: TestClient) {
  const { stores } = client.company;
  for (const { index, kind } of goalsOf(stores.GetStorePveId())) {
    // Returns before setting the bit, so the boss is still unclaimed when the test asks for him.
    if (kind === Goal.BOSS) return index;
    stores.SetStorePveTargetBit(index, true);
  }
  throw new Error('no boss');
}

test('a boss falls only to a team that can beat him; the last one of a province brings a photo', async () => {
  const ben = await enterGrown('ben');
  const { data, stores } = ben.company;
  // The last city of the province, sold out.
  stores.SetStorePveId(3);
  stores.SetStorePveCityId(3);
  const boss = await comeToBoss(ben);
  // Shows that sales already suffice, so the refusal below is due to the empty team.
  expect(currentGoal(stores)!.award.sell_demand).toBeLessThan(stores.GetStoreSale());
  data.SetPveStarTeam('');
  expect(await ben.ask('store_complete', boss)).toEqual([]);
  data.SetPveStarTeam('[24,23]');
  const province = stores.GetStoreProvinceId();
  const [photo] = TemplateStore.getMdjy_provinceTempById(province)!.province_award;
  expect(await ben.ask('store_complete', boss)).toMatchObject([
    'OPRATE_STORE_COMPLETE',
    { pve_type: 2, pve_id: 3, is_pass: true },
  ]);
  expect([stores.GetStoreProvinceBit(province), data.GetAllPhotosBit(photo - 1)]).toEqual([true, true]);
});
