/*
 * Opens the tutor window with chosen tutors and checks what a player would see and what is sent to
 * the server. openWindow does the common part and returns readers for the rows; the tests then tap
 * controls by name or text, answer in the server's place, and change tutors through engage.
 */
import { expect, test } from 'vitest';
import { itemIds } from '../../../../content/tables/ids';
import { pass } from '../../../testing/openUi';
import { PageId } from '../../../ui/registry/PageId';
import { openTutors, type TestTutor } from '../testTutors';
import type { TutorGalleryCell } from './TutorGalleryCell';
import type { TutorListCell } from './TutorListCell';

async function openWindow(tutors: Readonly<Record<number, TestTutor>>) {
  const game = await openTutors(tutors);
  const { view } = await game.open(PageId.TUTOR_LIST_PAGE);
  pass(1000);
  const list = view.view_tutor.list_tutor;
  // The cells are read anew at each call, so the same reader also shows the rows after a change of
  // tab.
  const rows = () => (list.cells as readonly TutorListCell[]).map((cell) => cell.view);
  return { ...game, view, rows, names: () => rows().map(({ txt_name }) => txt_name.text) };
}

// The order follows force: 300, 200, 100. Tab 4 stands for quality 3, which tutors 1 and 2 have
// and tutor 5 has not; tab 1 stands for quality 6, so the list is empty.
test('the strongest tutors come first, and each tab shows one quality', async () => {
  const { view, names, tap, sees, root } = await openWindow({
    1: { force: 300, name: '王老师' },
    2: { force: 100, lv: 5 },
    5: { force: 200 },
  });
  expect(names()).toEqual(['LV.1 王老师', 'LV.1 导师5', 'LV.5 导师2']);
  view.view_tutor.tab_quality.selectedIndex = 4;
  expect(names()).toEqual(['LV.1 王老师', 'LV.5 导师2']);
  view.view_tutor.tab_quality.selectedIndex = 1;
  expect([names(), sees('尚无导师')]).toEqual([[], true]);
  await tap('前往获取>>');
  expect(root.general.isOpened(PageId.PROP_GET_WAY)).toBe(true);
});

test('a row opens its tutor, and the head in it the choice of an artist', async () => {
  const { root, tap } = await openWindow({ 1: { force: 300 }, 3: { force: 200 } });
  // Row 1 is the second one, tutor 3 with his force of 200.
  await tap('list_tutor.1.box_star');
  const choice = root.general.getPage(PageId.TUTOR_GUIDE_STAR_PAGE)!;
  expect([choice.view.txt_name.text, root.general.isOpened(PageId.TUTOR_INFO_PAGE)]).toEqual([
    '导师3',
    false,
  ]);
  choice.close();
  await tap('list_tutor.1.txt_name');
  expect(root.general.getPage(PageId.TUTOR_INFO_PAGE)!.view.txt_name.text).toBe('导师3');
});

test('all are raised at once after the player has seen the plan', async () => {
  const { tap, tips, sent, tell, answer, engage, root, sees } = await openWindow({ 3: {}, 4: {} });
  await tap('btn_oneKey');
  engage({ 3: { artist: 5 } });
  // The first tap ended at the panel's check for an artist. This one passes it and fails for want
  // of material, which brings the other two tips.
  await tap('btn_oneKey');
  expect(tips).toEqual(['只可升级有指导艺人的导师~', '教学心得不足~', '升级材料不足~']);
  root.general.close(PageId.ITEM_GET_TUJING);
  tell(({ items }) => {
    items.SetEntry(1000, itemIds.tutorNotes);
    items.SetItemCount(1000, 9);
  });
  sent.length = 0;
  // Outlasts the 500 ms for which the second tap locked the button.
  pass(600);
  await tap('btn_oneKey');
  expect(sent.splice(0)).toEqual([['tutor_level', 0, 0]]);
  answer('OPRATE_TUTOR_QUICK_UPGRADE', { tutor_list: [], cost: [] });
  answer('OPRATE_TUTOR_QUICK_UPGRADE', 'nonsense');
  expect(tips.splice(3)).toEqual(['没有可提升的导师哦~', '没有可提升的导师哦~']);
  answer('OPRATE_TUTOR_QUICK_UPGRADE', {
    tutor_list: [{ id: 3, lv: 1, new_lv: 4, new_shenzao: 1 }],
    cost: [itemIds.tutorNotes, 3],
  });
  await tap('btn_sure');
  expect(sent).toEqual([['tutor_level', 0, 1]]);
  // Tutor 4 is not in the plan, so it stays open; it closes when tutor 3 reaches the planned level
  // 4.
  engage({ 4: { exp: 10 } });
  expect(sees('btn_sure')).toBe(true);
  engage({ 3: { lv: 4 } });
  expect([sees('btn_sure'), tips.at(-1)]).toEqual([false, '升级成功~']);
});

test('the gallery shows all tutors of a main attribute, those of the company first', async () => {
  const { view, tap } = await openWindow({ 1: { name: '王老师' } });
  await tap('导师图鉴');
  // Cell 13 would be fully grown after 100 + 80 * 13 + 300 = 1440 ms.
  pass(1500);
  const { list_tujian, tab_attr } = view.view_tuJian;
  const cells = () => (list_tujian.cells as readonly TutorGalleryCell[]).map((cell) => cell.view);
  const shown = () => cells().map(({ txt_name, image_black }) => [txt_name.text, image_black.visible]);
  expect(shown().slice(0, 3)).toEqual([
    ['王老师', false],
    ['K', true],
    ['莫教授', true],
  ]);
  tab_attr.selectedIndex = 1;
  expect(shown()).toEqual([
    ['王老师', false],
    ['艾琳', true],
  ]);
});
