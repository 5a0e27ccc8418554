/*
 * Checks the wording and the fulfilment of quests on made-up rows. Only the lookup of cities needs
 * the app, so a small object with that one method replaces it.
 */
import { expect, test } from 'vitest';
import { setApp } from '../../core/app';
import type { Row } from '../../templates/rows';
import { isQuestDone, questTitle } from './questText';

/**
 * With extra left at 0, a quest about a city falls back on its target.
 */
const quest = (type: number, shuoming: string, target: number, extra = 0) =>
  ({ id: 1, type, shuoming, target, extra }) as Row<'tb_task'>;

test.each([
  ['its goal', quest(1, '录制{0}张唱片', 3), '录制3张唱片'],
  ['a large goal in short', quest(3, '销量达到{0}', 1_500_000), '销量达到150万'],
  ['another number than the one that counts', quest(105, '第{0}关', 1, 12), '第12关'],
  ['a city by its own number', quest(79, '{0}·{1}', 9, 2), '东部·上海'],
  ['a city by the goal, when there is no other number', quest(79, '{0}·{1}', 2), '东部·上海'],
  ['nothing of a city that nobody knows', quest(79, '{0}·{1}', 9, 3), ''],
])('a quest tells %s', (_, row, title) => {
  // Cities are looked up by their number less one: 2 finds the second entry, while 3 finds nothing
  // and yields an empty title.
  const cities = [[], ['东部', '上海']];
  setApp({ pveMgr: { getProvinceIdAndCityId: (city: number) => cities[city] ?? [] } } as any);
  expect(questTitle(row)).toBe(title);
});

test('a quest without a goal is done from the start', () => {
  expect([
    isQuestDone(quest(1, '', 0), 0),
    isQuestDone(quest(1, '', 2), 1),
    isQuestDone(quest(1, '', 2), 2),
  ]).toEqual([true, false, true]);
});
