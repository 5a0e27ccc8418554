/*
 * Checks that choosing food stays fast when many thousand babies are needed.
 */
import { expect, test } from 'vitest';
import { TemplateStore } from '../../../templates/TemplateStore';
import { chooseFood } from './growth';

test('50000 babies for a level that takes them all are counted in no time', () => {
  // A baby is worth 5 here, so 50000 of the 60000 on offer just reach level 2, which is the last.
  const need = 50_000 * 5;
  const level = (id: number) => ({ id, need_exp_3: need, total_exp_3: id * need, total_exp_2: 0, jiequ: 1 });
  TemplateStore.setData({
    tb_cangpin_level: [level(1), level(2)],
    tb_daoshi_config: [{ id: 1, cp_add_exp: [0, 5, 0], cp_conversion: 0 }],
  } as any);
  const one = { star: 3, lv: 1, exp: 0, stage: 0, stageExp: 0 };
  const began = performance.now();
  expect(chooseFood(one, 60_000, [], 1).babies).toBe(50_000);
  expect(performance.now() - began).toBeLessThan(3000);
});
