/*
 * Follows one artist from the first title to the second through client requests, in steps that
 * build on each other. Prestige has to rise before the title can, and certificates and fans are
 * set so that each request fails or succeeds for a chosen reason.
 */
import { expect, test } from 'vitest';
import { itemIds } from '../../../content/tables/ids';
import { countOf, give, pay } from '../../game/goods';
import { TemplateStore } from '../../game/tables';
import { enterGrown } from '../../game/testServer';

const ARTIST = 5;
const { certificate } = itemIds;

test('prestige is raised as far as the title lets it, and leads to the next title', async () => {
  const client = await enterGrown('anna');
  const { stars } = client.company;
  // A function, so that each check reads the title and the first kind of prestige afresh.
  const state = () => [stars.GetStarTitleId(ARTIST - 1), stars.GetStarPrestigeLv(ARTIST - 1, 0)];
  const { fans, title_id } = TemplateStore.getStar_titleTempById(1)!;
  expect([state(), title_id]).toEqual([
    [1, 0],
    [1, 1],
  ]);

  // Takes away all certificates, so the first raise fails for want of payment.
  pay(client.company, [certificate, countOf(client.company, certificate)]);
  await client.ask('star_prestige', 1, ARTIST);
  expect(state()).toEqual([1, 0]);
  give(client.company, [certificate, 100]);
  // None of these combinations may cost a certificate.
  for (const [type, artist] of [
    [2, ARTIST],
    [9, ARTIST],
    [1, 1],
    [1, 9],
  ])
    await client.ask('star_prestige', type, artist);
  expect(countOf(client.company, certificate)).toBe(100);
  // The second time the title is in the way.
  for (let i = 0; i < 2; i++) await client.ask('star_prestige', 1, ARTIST);
  // Out of 100 certificates the one raise took 2, and the refused second request took none.
  expect([state(), countOf(client.company, certificate)]).toEqual([[1, 1], 98]);

  // One fan short keeps the old title; exactly the required number is enough.
  stars.SetStarTotalFans(ARTIST - 1, fans - 1);
  await client.ask('star_title', ARTIST);
  expect(state()).toEqual([1, 1]);
  stars.SetStarTotalFans(ARTIST - 1, fans);
  expect(await client.ask('star_title', ARTIST)).toEqual(['OPRATE_GONGGUAN_TITLE', 2]);
  expect(state()).toEqual([2, 1]);
});
