/*
 * Leads brands from the search to the market and checks what each request takes, gives and
 * refuses. A new company goes through all the steps in order, while grown ones, whose market is
 * already in use, serve for rewards, early endings and daily limits. A refused request shows as an
 * empty answer, so many checks compare with an empty list or with undefined. State that would take
 * long to reach is written straight into the company.
 */
import { expect, test, vi } from 'vitest';
import { itemIds } from '../../../content/tables/ids';
import { marketIncome } from '../../../src/features/business/endorsements';
import { HOUR } from '../../game/clock';
import type { TestClient } from '../../game/TestClient';
import { TemplateStore } from '../../game/tables';
import { enter, enterGrown } from '../../game/testServer';

const [NEW, AGAIN] = [0, 1];
/**
 * In whole seconds, as the end times of the endorsements are.
 */
const now = () => Math.floor(Date.now() / 1000);
/**
 * An empty entry becomes the text null, so that having no brand gives null instead of a parse
 * error.
 */
const brandOf = ({ data }: TestClient) => JSON.parse(data.GetSwbSearchInfo() || 'null');
const config = TemplateStore.getBusiness_configTempById(1)!;

test('a brand is found, prepared and put on the market, and each step is paid', async () => {
  // Fixes chance, so that the searches below draw the same way in every run.
  vi.spyOn(Math, 'random').mockReturnValue(0.9);
  const anna = await enter('anna');
  const { ask, company, data } = bound(anna);
  await ask('swb_search', NEW);
  await ask('swb_search', AGAIN);
  await ask('swb_collect');
  expect(brandOf(anna)).toBeNull();
  const diamonds = data.GetDiamond();
  // Enough contracts for one search. The check below finds them used up and the diamonds
  // untouched.
  company.data.SetShangWuHeTong(config.cost[1]);
  await ask('swb_search', NEW);
  const first = brandOf(anna);
  expect([first.state, data.GetShangWuHeTong(), data.GetDiamond()]).toEqual([0, 0, diamonds]);
  await ask('swb_packaging');
  await ask('swb_search', AGAIN);
  expect([brandOf(anna).id === first.id, data.GetDiamond()]).toEqual([
    false,
    diamonds - config.reset_cost[1],
  ]);

  await ask('swb_collect');
  await ask('swb_search', AGAIN);
  // A brand that has not been prepared can't go on the market, so the answer is empty.
  expect(await ask('swb_popularize')).toEqual([]);
  const price = TemplateStore.getQiye_zongheTempById(1)!.cost_gold;
  // Money for five steps, while six are tried. Each step adds a fifth of what is needed, so with a
  // need of 50 it goes 10, 20 and on to 50; the sixth finds nothing left to fill and nothing to
  // pay with.
  company.data.SetBanknote(5 * price);
  const steps = [];
  for (let i = 0; i < 6; i++) steps.push(await ask('swb_packaging'));
  const { quality } = TemplateStore.getBusiness_wordTempById(brandOf(anna).id)!;
  const need = TemplateStore.getBusinessTempById(quality)!.need_exp;
  expect(steps[0]).toEqual(['OPRATE_SWB_PACKAGING', { cur: need / 5, rate: 1 }]);
  expect([brandOf(anna).exp, steps[5], data.GetBanknote()]).toEqual([need, [], 0]);

  const coins = data.GetDollar();
  const [result, reward] = await ask('swb_popularize');
  // The reward is a flat list of items and amounts, and its last pair is the coins that the player
  // must have received.
  expect([result, reward.at(-2), data.GetDollar() - coins]).toEqual([
    'OPRATE_SWB_POPULARIZE',
    itemIds.coin,
    reward.at(-1),
  ]);
  expect([brandOf(anna), data.GetSwbSearchCount(), data.GetSwbImpact()]).toEqual([null, 1, 10 * quality]);
  expect(JSON.parse(data.GetSwbList(0)).end_time).toBeGreaterThan(now());
});

test('an endorsement pays what its list shows once it has ended, and diamonds end it', async () => {
  const { ask, company, data } = bound(await enterGrown('ended'));
  const ended = [0, 1, 2].find((slot) => JSON.parse(data.GetSwbList(slot)).end_time < now())!;
  // Another of the three slots, going round at the end: if 2 has ended, this is 0. It still runs,
  // so its reward is refused like that of slots 5 and 200.
  const running = (ended + 1) % 3;
  for (const slot of [running, 5, 200]) expect(await ask('swb_reward', slot)).toEqual([]);
  // Worked out before the reward is taken, since taking it empties the slot.
  const shown = marketIncome(JSON.parse(data.GetSwbList(ended)), data.GetCompanyScale());
  expect((await ask('swb_reward', ended))[1]).toEqual([itemIds.coin, shown]);
  expect(data.GetSwbList(ended)).toBe('');
  expect(await ask('swb_reward', ended)).toEqual([]);

  const diamonds = data.GetDiamond();
  // Only the first request has something to end. The second finds it ended, the slot after that is
  // empty, and 200 doesn't exist.
  for (const slot of [running, running, ended, 200]) await ask('swb_rapid', slot);
  const paid = diamonds - data.GetDiamond();
  // The amounts stand at the odd places of the flat list: of [3, 20, 3, 50] these are 20 and 50.
  expect(config.accelerate_cost.filter((_, i) => i % 2)).toContain(paid);
  expect((await ask('swb_reward', running))[0]).toBe('OPRATE_ITEM_USE_SUCCESS');

  // The list offers it as soon as its last second is over.
  const last = 3 - ended - running;
  // An end in the current second already counts as over. The slot is the remaining one, as the
  // three numbers add up to 3.
  company.data.SetSwbList(last, JSON.stringify({ ...JSON.parse(data.GetSwbList(last)), end_time: now() }));
  expect((await ask('swb_reward', last))[0]).toBe('OPRATE_ITEM_USE_SUCCESS');
});

test('a day has so many endorsements, each with a present; the company is never better known than for an auction', async () => {
  const anna = await enterGrown('limits');
  const { ask, company, data } = bound(anna);
  const times = TemplateStore.getVipTempById(data.GetVip())!.business_times;
  // Puts a fully prepared brand in place, so that only the daily limit or the room on the market
  // can stop it.
  const ready = () => {
    const brand = { id: 18, name: '', title: '', star_id: 2, exp: 1e6, state: 1, jiequ: 1 };
    company.data.SetSwbSearchInfo(JSON.stringify(brand));
  };
  // With the day's number used up, even a finished brand is refused.
  company.data.SetSwbSearchCount(times);
  ready();
  expect(await ask('swb_popularize')).toEqual([]);
  company.data.SetSwbSearchCount(0);
  for (let i = 0; i < 3; i++) {
    ready();
    await ask('swb_popularize');
  }
  // There was room for two.
  expect([data.GetSwbSearchCount(), brandOf(anna)?.state, data.GetSwbImpact()]).toEqual([
    2,
    1,
    config.lmpact,
  ]);
  const claims = [];
  // Present 0 is given once; asked for again it is refused, like 4 and 99, and an empty answer has
  // no first entry.
  for (const present of [0, 0, 4, 99]) claims.push((await ask('swb_count_reward', present))[0]);
  expect(claims).toEqual(['OPRATE_ITEM_USE_SUCCESS', undefined, undefined, undefined]);

  // Only the date is faked, so real timers go on and requests can still be answered. A day later
  // the count and the claimed present start afresh.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 24 * HOUR * 1000 });
  await ask('swb_waive');
  vi.useRealTimers();
  expect([data.GetSwbSearchCount(), data.GetSwbRewardFlag(0)]).toEqual([0, false]);
});

/**
 * The tests above can use this constant although it stands below them, because they run after the
 * whole module has been evaluated.
 */
const bound = (client: TestClient) => ({
  ask: client.ask.bind(client) as TestClient['ask'],
  company: client.company,
  data: client.data,
});
