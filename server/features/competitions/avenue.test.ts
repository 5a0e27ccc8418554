import { expect, test } from 'vitest';
import type { TestClient } from '../../game/TestClient';
import { TemplateStore } from '../../game/tables';
import { enter, enterGrown } from '../../game/testServer';

const [WON, LOST] = [1, 0];

/** The best artists by what the current stage asks for. */
async function lineUp(player: TestClient, count = 5): Promise<void> {
  const { stars, data } = player.company;
  const { highest_id } = TemplateStore.getStarlightTempById(data.GetAosId())!;
  const { attr_type } = TemplateStore.getStarlight_highestTempById(highest_id)!;
  const value = (id: number) => stars.GetStarAttr(id - 1, attr_type);
  const team = TemplateStore.data.tb_artist
    .map(({ id }) => id)
    .filter((id) => id > 1 && stars.GetStarId(id - 1) === id);
  await player.ask(
    'aos_select_team',
    JSON.stringify(team.sort((a, b) => value(b) - value(a)).slice(0, count)),
    '',
  );
}

test('a stage is won by a fight that took its time, once, and raises the income', async () => {
  const player = await enterGrown('avenue1');
  const { data, company } = player;
  const stage = data.GetAosId();
  const income = data.GetXingHuiBiShouYi();
  const row = TemplateStore.getStarlightTempById(stage)!;
  expect(await player.ask('aos_challenge')).toEqual([]);
  await lineUp(player);
  expect((await player.ask('aos_challenge'))[0]).toBe('OPRATE_AOS_AOS_CHALLENGE');
  expect((await player.ask('aos_end', WON))[0]).toBe('OPRATE_AOS_AOS_FAIL');
  expect(await player.ask('aos_end', LOST)).toEqual([]);

  await player.ask('aos_challenge');
  company.memory.avenueFight! -= 20_000;
  expect(await player.ask('aos_end', WON)).toEqual([
    'OPRATE_AOS_AOS_SUCCESS',
    { award_1: row.award, award_2: row.stage_award, add_award: row.add_award },
  ]);
  expect([data.GetAosId(), data.GetXingHuiBiShouYi()]).toEqual([stage + 1, income + row.add_award]);
});

test('only whoever is far stronger wins without a fight', async () => {
  const player = await enterGrown('avenue2');
  const { data, company } = player;
  company.data.SetAosId(1);
  await lineUp(player, 2);
  expect(await player.ask('aos_end', WON)).toEqual([]);
  await lineUp(player);
  expect((await player.ask('aos_end', WON))[0]).toBe('OPRATE_AOS_AOS_SUCCESS');
  company.data.SetAosId(100);
  await lineUp(player);
  expect(await player.ask('aos_end', WON)).toEqual([]);
  expect(data.GetAosId()).toBe(100);
});

test('the income grows for half a day, and is paid once', async () => {
  const player = await enter('avenue3');
  const { data, company } = player;
  company.memory.avenuePaid! -= 20 * 3600;
  const [, paid] = await player.ask('goto_aos');
  expect([paid, data.GetCurrencyXhb()]).toEqual([{ time: 12 * 3600, award: 1200 }, 1200]);
  expect((await player.ask('goto_aos'))[1].award).toBe(0);
});
