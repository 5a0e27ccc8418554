/*
 * Checks what buildings, levels, extensions and disks cost and bring, with a new company for each
 * test and a grown one for the furniture. Requests are awaited one by one, so the record of the
 * company can be read directly afterwards. Expected values come from the same tables that the
 * server uses, which keeps the tests valid when prices change.
 */
import { expect, test } from 'vitest';
import { incomeWith } from '../../../src/objects/company/furnishing';
import { TemplateStore } from '../../game/tables';
import { enterGrown, enter as found } from '../../game/testServer';

const [STUDIO, PUBLISHING, PRACTICE, NOTHING] = [1, 3, 5, 99];

/** A new company, and a way to ask for one thing after another. */
async function enter(name: string) {
  // Goes by the name found here because this helper is itself called enter.
  const client = await found(name);
  const ask = async (request: 'build_level' | 'build_extend_level', ...types: number[]) => {
    for (const type of types) await client.ask(request, type);
  };
  return { client, data: client.company.data, ask };
}

test('a building is put up for nothing, and a department can be extended from then on', async () => {
  const { data, ask } = await enter('builder');
  const [money, income] = [data.GetBanknote(), data.GetBanknoteBenefit()];
  const { ability, reward } = TemplateStore.getBumen_buildTempById(1)!;
  // Types 3 and 5 are buildings, but 5 is no department and stays without an extension; 99 and 0
  // are refused.
  await ask('build_level', PUBLISHING, PRACTICE, NOTHING, 0);
  expect([PUBLISHING, PRACTICE].map((type) => data.GetbuildLv(type - 1))).toEqual([1, 1]);
  expect([PUBLISHING, PRACTICE].map((type) => data.GetBuildExtendLv(type - 1))).toEqual([1, 0]);
  expect([data.GetBuMenFight(PUBLISHING - 1), data.GetBuildBenefit(PUBLISHING - 1)]).toEqual([
    ability,
    reward,
  ]);
  // The money is untouched because the first level is free, and the income has grown by the one
  // department alone.
  expect([data.GetBanknote(), data.GetBanknoteBenefit()]).toEqual([money, income + reward]);
});

test('a department rises for its price, as far as the money and the scale of the company go', async () => {
  const { data, ask } = await enter('riser');
  // Puts the studio on level 1 for nothing, so that the raises below start from a known level.
  await ask('build_level', STUDIO);
  const [{ cost, reward, ability }, { limit }] = [1, 4].map(
    (level) => TemplateStore.getBumen_lvTempById(level)!,
  );
  // Index 0 is the studio, STUDIO - 1. The three values are the income of the company, the income
  // of the department and its strength.
  const worth = () => [data.GetBanknoteBenefit(), data.GetBuildBenefit(0), data.GetBuMenFight(0)];
  const [income, own, force] = worth();
  data.SetBanknote(cost[1]);
  // The second request finds no money left and must not change anything.
  await ask('build_level', STUDIO, STUDIO);
  expect([data.GetbuildLv(STUDIO - 1), data.GetBanknote()]).toEqual([2, 0]);
  // With zeros in the table the next check would pass even if a raise brought nothing.
  expect(reward > 0 && ability > 0).toBe(true);
  // A raise from 1 to 2 brings what the row of level 1 holds, the same row that names its price.
  expect(worth()).toEqual([income + reward, own + reward, force + ability]);
  data.SetBanknote(1e7);
  // Two requests lift the level from 2 to 4 and the other two are stopped by the scale.
  await ask('build_level', STUDIO, STUDIO, STUDIO, STUDIO);
  expect(data.GetbuildLv(STUDIO - 1)).toBe(4);
  data.SetCompanyScale(limit);
  await ask('build_level', STUDIO);
  expect(data.GetbuildLv(STUDIO - 1)).toBe(5);
});

test('an extension is paid, makes the department stronger and ends with the last star', async () => {
  const { data, ask } = await enter('extender');
  await ask('build_level', STUDIO);
  const [now, next, late] = [1, 2, 3].map((level) => TemplateStore.getBumen_buildTempById(level)!);
  await ask('build_extend_level', PUBLISHING, NOTHING);
  expect(data.GetBuildExtendLv(PUBLISHING - 1)).toBe(0);
  data.SetBanknote(1e7);
  await ask('build_extend_level', STUDIO);
  expect(data.GetBanknote()).toBe(1e7 - now.cost1[1]);
  // The first extension came free with the building, so the strength is the sum of rows 1 and 2,
  // while just the price in row 1 was paid.
  expect(data.GetBuMenFight(STUDIO - 1)).toBe(now.ability + next.ability);
  // One short of what row 3 demands, so the studio stays at 3 although it could pay.
  data.SetCompanyScale(late.limit - 1);
  data.SetBuildExtendLv(STUDIO - 1, 3);
  await ask('build_extend_level', STUDIO);
  expect(data.GetBuildExtendLv(STUDIO - 1)).toBe(3);
  data.SetCompanyScale(35);
  data.SetBuildExtendLv(STUDIO - 1, 35);
  await ask('build_extend_level', STUDIO);
  expect([data.GetBuildExtendLv(STUDIO - 1), data.GetBanknote()]).toEqual([35, 1e7 - now.cost1[1]]);
});

test('a disk comes when it is due, as long as the studio has room and the day has some left', async () => {
  const { client, data } = await enter('disks');
  data.SetDisk(0);
  // The second request comes before the pause set by the first is over.
  for (let i = 0; i < 2; i++) await client.ask('get_record_card');
  expect([data.GetDisk(), data.GetRecordReplyCount()]).toEqual([1, 1]);
  expect(data.GetRecordReplyTime()).toBeGreaterThan(Date.now() / 1000);
  // First a full studio, then a day whose disks are used up; the reply time is reset to 0 so that
  // it cannot be the reason.
  for (const [disks, count] of [
    [3, 1],
    [1, 4],
  ]) {
    data.SetRecordReplyTime(0);
    data.SetDisk(disks);
    data.SetRecordReplyCount(count);
    await client.ask('get_record_card');
    expect(data.GetDisk()).toBe(disks);
  }
});

test('an extension brings what it promises, also through the furniture', async () => {
  const client = await enterGrown('furnished');
  const { data } = client;
  client.company.data.SetBanknote(1e9);
  const before = data.GetBuildBenefit(STUDIO - 1);
  // The reward belongs to the extension about to be reached, so it must be read before the request
  // raises the level.
  const { reward } = TemplateStore.getBumen_buildTempById(data.GetBuildExtendLv(STUDIO - 1) + 1)!;
  const promised = incomeWith(data, STUDIO, reward);
  await client.ask('build_extend_level', STUDIO);
  const now = data.GetBuildBenefit(STUDIO - 1);
  // Taking the reward off again gives the old income exactly, so nothing is lost by rounding on
  // the way.
  expect([now, incomeWith(data, STUDIO, -reward)]).toEqual([promised, before]);
  // The furniture adds its share, so the income grows by more than the bare reward.
  expect(now).toBeGreaterThan(before + reward);
});
