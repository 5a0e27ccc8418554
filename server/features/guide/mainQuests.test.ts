import { expect, test } from 'vitest';
import { TemplateStore } from '../../game/tables';
import { enter } from '../../game/testServer';
import { doQuests } from '../../testing/doQuests';

test('the main quests lead from the first to the last, each with what the company has by then, and then to its sales', async () => {
  const anna = await enter('anna');
  const done = await doQuests(anna);
  expect(done).toEqual(TemplateStore.data.tb_task.filter(Boolean).map(({ id }) => id));
  expect(anna.data.GetSaleTargetId()).toBe(1);
});
