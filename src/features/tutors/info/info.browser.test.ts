/*
 * Drives the info page of a tutor in a browser, from the lessons he takes to the study that lets
 * him go past a cap, and on to the arrows and the artist he guides. openInfo sets up the game and
 * the bag before it opens the page, since the first drawing already shows what the player has.
 * From then on a test changes the tutors with engage, presses buttons with tap and reads the calls
 * to the server in sent. The labels are read from the same view throughout, so each change must
 * reach a page that is already open.
 */
import { expect, test } from 'vitest';
import { itemIds } from '../../../../content/tables/ids';
import { pass } from '../../../testing/openUi';
import { PageId } from '../../../ui/registry/PageId';
import { openTutors, type TestTutor } from '../testTutors';

/** Opens the tutor who is first in the list of all. */
async function openInfo(tutors: Readonly<Record<number, TestTutor>>, items: readonly number[] = []) {
  const game = await openTutors(tutors);
  game.tell(({ items: bag, player }) => {
    player.SetCompanyLv(1);
    // The list holds an item and then its count, hence the step of two. [itemIds.tutorNotes, 50]
    // puts 50 notes into entry 1000, and a second pair would go into entry 1002.
    for (let i = 0; i < items.length; i += 2) {
      bag.SetEntry(1000 + i, items[i]);
      bag.SetItemCount(1000 + i, items[i + 1]);
    }
  });
  const { view } = await game.open(PageId.TUTOR_INFO_PAGE, (page) => page.setData(0, 0));
  pass(500);
  return { ...game, view };
}

test('a tutor takes the lessons that the player has, at most until he must study', async () => {
  // The 2 behind the slash is also the number that the tap sends: of the 50 notes he takes 2,
  // since 400 of the 520 points are still open.
  const { view, tap, sent } = await openInfo({ 3: { lv: 9, exp: 120 } }, [itemIds.tutorNotes, 50]);
  // 520 points lead to level 10, of which he has 120.
  expect([view.txt_lv.text, view.txt_exp.text, view.view_cost.label_count.text]).toEqual([
    '9/10',
    '120/520',
    '50/2',
  ]);
  expect(view.txt_add0.text).toMatch(/^\+\d+$/);
  await tap('btn_jinXiu');
  expect(sent).toEqual([['tutor_level', 3, 2]]);
});

test('without a lesson the player is led to where there are some', async () => {
  const { tap, sent, root, view } = await openInfo({ 3: {} });
  expect(view.view_cost.label_count.text).toBe('0/1');
  await tap('btn_jinXiu');
  expect([sent, root.general.isOpened(PageId.ITEM_GET_TUJING)]).toEqual([
    [['cost_push_gift', 36, 3, 0, '']],
    true,
  ]);
});

test('whoever has reached his cap studies as far as the company has grown', async () => {
  const { view, tap, sent, engage, sees } = await openInfo({ 3: { lv: 10 } }, [itemIds.tutorDiploma, 9]);
  expect([view.box_level.visible, view.txt_sz1.text, view.view_sz2.visible]).toEqual([
    false,
    '深造等级：2',
    false,
  ]);
  await tap('btn_shenZao');
  expect(sent.map(([name]) => name)).toEqual(['cost_push_gift']);
  // openInfo has set the company to level 1, so after the second study the page names level 3 as
  // the next condition and takes the button away.
  engage({ 3: { lv: 20, szLv: 2 } });
  expect([view.txt_sz_limit.text, sees('btn_shenZao')]).toEqual(['升至企业等级LV.3可继续深造', false]);
  engage({ 3: { lv: 60, szLv: 6 } });
  expect([view.box_level.visible, view.image_max.visible, view.box_cost.visible, view.pro.value]).toEqual([
    true,
    true,
    false,
    1,
  ]);
});

test('a second tap on his last lesson begins no study', async () => {
  const { tap, sent, engage } = await openInfo({ 3: { lv: 9 } });
  // Level 10 puts the study button in place of the lesson button under the player's finger. The
  // tap right after it must send nothing, while the same tap after the pause sends one message.
  engage({ 3: { lv: 10 } });
  await tap('btn_shenZao');
  expect(sent).toEqual([]);
  pass(1000);
  await tap('btn_shenZao');
  expect(sent).toHaveLength(1);
});

test('the arrows lead in a circle through the list as it was', async () => {
  const { view, tap, engage, sees } = await openInfo({ 1: { force: 300 }, 3: { force: 200 }, 5: {} });
  expect([view.txt_name.text, sees('btn_starUp')]).toEqual(['导师1', false]);
  // The new force would put tutor 5 first if the list were sorted again. The page stands at place
  // 0 of the order 1, 3, 5, so one step back wraps round to tutor 5. In the order 5, 1, 3 the last
  // place would be tutor 3.
  engage({ 5: { force: 900 } });
  await tap('btn_pre');
  pass(400);
  expect([view.txt_name.text, sees('btn_starUp'), view.box_info.x]).toEqual(['导师5', true, 0]);
  await tap('btn_nex');
  pass(400);
  expect(view.txt_name.text).toBe('导师1');
});

test('an artist whom he guides gains by his genres', async () => {
  const { view, engage, starMgr, tell } = await openInfo({ 3: {} });
  expect([view.txt_guide.text, view.image_state.visible]).toEqual(['暂无指导艺人', false]);
  tell(({ stars }) => stars.SetStarId(4, 5));
  engage({ 3: { artist: 5 } });
  const row = starMgr.getStarById(5)!.starTemp!;
  // The row of the artist is changed directly, so the engage after it, with another exp, gives the
  // page a reason to draw again. Genre 2 among his best yields +8%, and genre 8 yields +0%.
  row.best = [2];
  engage({ 3: { artist: 5, exp: 1 } });
  expect([view.txt_effect.innerHTML, view.image_state.skin]).toEqual([
    expect.stringContaining('+8%'),
    'ui/daoshi/tu_gou1.png',
  ]);
  row.best = [8];
  engage({ 3: { artist: 5, exp: 2 } });
  expect([view.txt_effect.innerHTML, view.image_state.skin]).toEqual([
    expect.stringContaining('+0%'),
    'ui/daoshi/tu_cw.png',
  ]);
});
