/*
 * Plays through the choice of tutors and the plans of the festival as a player would, by taps, and
 * checks texts, places and sent messages. The tutor tests share openTutors, which differs just in
 * how many skills are offered. The festival test is one long walk, in which later steps build on
 * the plans chosen before.
 */
import { expect, test } from 'vitest';
import { itemIds } from '../../../../content/tables/ids';
import { openFeature } from '../../../testing/openFeature';
import { pass } from '../../../testing/openUi';
import { PageId } from '../../../ui/registry/PageId';
import { MusicFestivelQmkgPlanPage } from './MusicFestivelQmkgPlanPage';
import { MusicTutorSelectPage } from './MusicTutorSelectPage';

/** Makes plans and venues 5% cheaper. */
const CHEAPER = 5;

/**
 * A count of 2 offers the skills 1 and 2, as the server would send them: in one JSON text.
 */
const offer = (count: number) =>
  JSON.stringify([1, 2, 3].slice(0, count).map((id) => ({ id, skill: id, flag: 0 })));

async function openTutors(count: number) {
  const game = await openFeature({ MusicTutorSelectPage });
  // Has to come before opening, because the page reads the offered skills once, in onOpen.
  game.tell(({ player }) => player.SetRecordTutorSkill(offer(count)));
  const { view } = await game.open(PageId.MUSIC_TUTOR_SELECT);
  // The third card starts after 160 and drops for 200, so the cards are in place by then.
  pass(600);
  return { ...game, view };
}

test('two of three tutors can help', async () => {
  const { view, tap, tips, sent } = await openTutors(3);
  // The first card is chosen from the start, so one more is possible and a tap on the second
  // reaches the limit.
  expect(view.label_tips.text).toBe('还可选择一个技能');
  await tap('view_2');
  expect(view.box_tips.visible).toBe(false);
  await tap('view_3');
  expect(tips).toEqual(['最多只能选择2个技能！~']);
  await tap('btn_next');
  // The second tap comes while the first is unanswered, so one message is expected and not two.
  await tap('btn_next');
  expect(sent).toEqual([['record_select_tutor', '[1,2]']]);
});

test('a single tutor stands in the middle, and can be left out', async () => {
  const { view, tap, sent } = await openTutors(1);
  expect([view.view_1.x, view.view_2.visible]).toEqual([251, false]);
  // The card was chosen already, so this tap takes the choice back.
  await tap('view_1');
  expect(view.label_tips.text).toBe('导师技能三选二');
  await tap('btn_next');
  expect(sent).toEqual([['record_select_tutor', '[]']]);
});

test('the plans of the festival turn in a circle and cost together', async () => {
  const game = await openFeature({ MusicFestivelQmkgPlanPage });
  game.tell(({ player }) => {
    player.SetVip(1);
    player.SetCompanyLv(14);
    player.SetDollar(1585);
    player.SetCompanyPolicyPos(0, CHEAPER);
  });
  const { view } = await game.open(PageId.MUSIC_FESTIVEL_QMKG_PLAN_PAGE);
  const costs = () =>
    [view.lab_cost0, view.lab_cost1].map(({ text }, i) => (view[`box_cost${i}`].visible ? text : ''));
  // The first presale and the first venue cost nothing extra, so the box of costs is hidden.
  expect([view.box_ewxh.visible, view.view_ys.label_plan.text]).toEqual([false, '普通方案']);
  await game.tap('view_ys.btn_right');
  // 570 is 600 less 5%, and a single cost puts the box at 130.
  expect([costs(), view.box_cost.x, itemIds.coin]).toEqual([['570', ''], 130, itemIds.coin]);
  await game.tap('view_cg.btn_right');
  // The venue adds 950, which is 1000 less 5%. Both are paid in the same item, so one sum of 1520
  // is shown and the second box stays empty.
  expect([costs(), view.view_cg.label_name.text]).toEqual([['1520', ''], '城市音乐厅']);
  // At VIP 1 the circle has two venues, so the second step leads back to the first.
  await game.tap('view_cg.btn_right');
  expect(view.view_cg.label_name.text).toBe('街角现场');
  // The presale stands at position 1 here. With three of them the taps lead to 2, round to 0 and
  // back to 2, crossing the end in both directions.
  await game.tap('view_ys.btn_right');
  await game.tap('view_ys.btn_right');
  await game.tap('view_ys.btn_left');
  expect(view.view_ys.label_plan.text).toBe('顶级方案');
});
