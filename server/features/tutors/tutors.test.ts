import { expect, test } from 'vitest';
import { itemIds } from '../../../content/tables/ids';
import { give } from '../../game/goods';
import { TemplateStore } from '../../game/tables';
import { enter } from '../../game/testServer';

test('a tutor comes once, and then as parts of his contract', async () => {
  const { company } = await enter('tina');
  const contract = [itemIds.tutor + 3, 1];
  give(company, contract);
  expect([company.tutors.GetTutorId(2), company.tutors.GetTutorDebris(2)]).toEqual([3, 0]);
  give(company, contract);
  expect(company.tutors.GetTutorDebris(2)).toBe(TemplateStore.getDaoshiTempById(3)!.compose);
});
