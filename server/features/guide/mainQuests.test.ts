import { expect, test } from 'vitest';
import type { TestClient } from '../../game/TestClient';
import { TemplateStore } from '../../game/tables';
import { enter } from '../../game/testServer';

const FIRST_ARTIST = 4;
const USE = 2;
const BOX = 120;
const [PLANT, WATER] = [0, 1];

const artists = ({ company }: TestClient) =>
  TemplateStore.data.tb_artist.filter(({ id }) => id > 1 && company.stars.GetStarId(id - 1) === id);
const raise = (department: number) => (player: TestClient) => player.ask('build_level', department);

async function claimTasks(player: TestClient): Promise<void> {
  for (const { id } of JSON.parse(player.data.GetDailyTask())) await player.ask('complete_daily_task', id);
  for (const { id } of TemplateStore.data.tb_activity_award) await player.ask('daily_task_award', id);
}

/** What a player does for a quest, by its type. */
const ways: Record<number, (player: TestClient, extra: number) => Promise<unknown>> = {
  2: async (player, level) => {
    const young = artists(player).find(({ id }) => player.company.stars.GetStarLv(id - 1) < level);
    await player.ask('star_xunlian', 0, young!.id);
  },
  4: raise(1),
  5: (player) => player.ask('complete_yindao', 1, 0, 0),
  7: raise(3),
  9: async (player) => {
    await player.ask('star_jinxiu', FIRST_ARTIST);
    await player.ask('star_xunlian', 1, FIRST_ARTIST);
  },
  17: raise(2),
  35: raise(4),
  38: (player, department) => player.ask('build_extend_level', department),
  42: async (player) => {
    for (const { id } of artists(player)) await player.ask('star_stars', id, '');
  },
  50: (player) => player.ask('item_opt', USE, BOX, 1, ''),
  57: async (player) => {
    for (const { id } of TemplateStore.data.tb_artist) await player.ask('star_compound', id);
  },
  63: claimTasks,
  65: (player) => player.ask('company_policy', '[1,0,0,0,0]'),
  66: async (player) => {
    const cheapest = TemplateStore.data.tb_zhuangxiu
      .filter(
        ({ id, open, cost }) => open[0] === 1 && cost.length > 0 && !player.data.GetBuildFurnitureFlag(id),
      )
      .sort((one, other) => one.cost[1] - other.cost[1]);
    await player.ask('build_buy_furniture', cheapest[0].id);
  },
  67: (player) => player.ask('company_scale_lv', 0, '', ''),
  90: (player) => player.ask('build_decoration', 1),
  101: (player) => player.ask('planting_tree', PLANT),
  102: (player) => player.ask('planting_tree', WATER),
};

test('the main quests lead from the first to the last, each with what the company has by then', async () => {
  const player = await enter('anna');
  const { data } = player;
  await player.ask('yindao_star', FIRST_ARTIST);
  const done: number[] = [];
  for (;;) {
    const id = data.GetZhuXianId();
    const quest = TemplateStore.getTaskTempById(id);
    if (!quest) break;
    for (let tries = 0; data.GetZhuXianVal() < quest.target; tries++) {
      if (tries > 60) throw new Error(`quest ${id} ends nowhere: ${quest.shuoming}`);
      await ways[quest.type](player, quest.extra);
    }
    await player.ask('complete_zhuxian', id);
    done.push(id);
  }
  expect(done).toEqual(TemplateStore.data.tb_task.filter(Boolean).map(({ id }) => id));
});
