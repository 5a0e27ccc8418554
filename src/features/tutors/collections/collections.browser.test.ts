/*
 * Plays the collection pages in a browser against a made-up company and checks what they show,
 * which requests they send and which tips they give. Each test first builds a company through
 * `enter`, directly or by way of `strengthen`, then opens a page, taps controls by name and
 * compares the calls gathered in `sent`. No server replies by itself: a test plays its part with
 * `change`, which rewrites a record, and `answer`, which delivers a result. Records count from 1
 * in the order of the pieces, so the numbers in the expected requests follow from the list given
 * at the start.
 */
import { expect, test } from 'vitest';
import { collections as rows } from '../../../../content/tables/people/collections';
import { app } from '../../../core/app';
import type { CangpinData } from '../../../objects/company/CangpinData';
import { pass } from '../../../testing/openUi';
import { PageId } from '../../../ui/registry/PageId';
import { openTutors, type TestTutor } from '../testTutors';

/**
 * Ids are positions in the table plus one, so the rows must lie in the order of their ids. A name
 * that the table lacks gives 0.
 */
const idOf = (name: string) => rows.findIndex((one) => one.name === name) + 1;
const [PEN, SCORE, LAMP, TICKET] = ['老派钢笔', '初版乐谱', '长夜油灯', '褪色票根'].map(idOf);
/** He writes songs, and has three places. */
const TUTOR = 3;

interface Piece {
  id: number;
  lv?: number;
  exp?: number;
  stage?: number;
  tutor?: number;
}

/** A company whose collections have the records from 1 on. Tutors wear them in the first place. */
async function enter(
  pieces: readonly Piece[],
  babies = 0,
  tutors: Record<number, TestTutor> = { [TUTOR]: { lv: 10 } },
) {
  const game = await openTutors(tutors);
  const put = (data: CangpinData, record: number, { id, lv = 1, exp = 0, stage = 0, tutor = 0 }: Piece) => {
    data.SetCangpinId(record, id);
    data.SetCangpinLv(record, lv);
    data.SetCangpinExp(record, exp);
    data.SetCangpinJieJi(record, stage);
    data.SetCangpinTuorId(record, tutor);
  };
  game.tell(({ collections, tutors: people, player }) => {
    // Levels and stages are gated by district; in the first one the second copy in the stage test
    // is already refused.
    player.SetJieQu(1);
    collections.SetCangPinBaby(babies);
    // A worn piece is written on both sides, in its own record and in the list of the tutor. That
    // list counts tutors and places from 0, while the table and the pieces count from 1.
    pieces.forEach((piece, i) => {
      put(collections, i + 1, piece);
      if (piece.tutor) people.SetTutorWearCangPin(piece.tutor - 1, rows[piece.id - 1].place - 1, i + 1);
    });
  });
  // Writes the whole record: whatever the piece leaves out falls back to its default, so a worn
  // collection must name its tutor again.
  const change = (record: number, piece: Piece) =>
    game.tell(({ collections }) => put(collections, record, piece));
  return { ...game, change };
}

/**
 * The worn pen is always record 1, so the given pieces start at record 2. Tab 0 is for levels, tab
 * 1 for stages.
 */
async function strengthen(pieces: readonly Piece[], babies = 0, tab = 0) {
  const game = await enter([{ id: PEN, tutor: TUTOR }, ...pieces], babies);
  const { view } = await game.open(PageId.COLLECTION_UP_PAGE, (page) => page.setData(tab, 1, TUTOR, 0));
  pass(2000);
  return { ...game, view };
}

test('a level is shown before it is paid for, and celebrated when it has come', async () => {
  const { view, tap, sent, change, answer, root } = await strengthen([{ id: TICKET }], 9);
  expect([view.txt_pro_sj.text, view.txt_newlv.visible]).toEqual(['0/60', false]);
  // 60 points from a baby are just one level, and 26 more from the ticket are a part of the next.
  await tap('list_sj.0');
  pass(1000);
  expect([view.txt_newlv.text, view.txt_new_sj.text, view.txt_pro_sj.text]).toEqual(['LV:2', '+76', '0/72']);
  await tap('list_sj.1');
  pass(1000);
  expect(view.txt_pro_sj.text).toBe('26/72');
  // Without the baby only the 26 points of the ticket are left. They do not fill the 60 of the
  // first level, so the new level disappears again.
  await tap('list_sj.0.btn_reduce');
  expect([view.txt_newlv.visible, view.txt_pro_sj.text]).toEqual([false, '26/60']);
  await tap('list_sj.0');
  await tap('btn_sj_use');
  // A second tap must not send the same food twice.
  await tap('btn_sj_use');
  // Record 1 is fed with record 2 and with one of the nine babies.
  expect(sent).toEqual([['cangpin_lvup', 1, '[2]', 1]]);
  // What is marked is what would be sent.
  expect([view.list_sj.getCell(1).view.image_select.visible, view.txt_newlv.visible]).toEqual([false, false]);
  // The record has to be rewritten before the answer comes, as the server would do it. One level
  // adds 8 to the pen: 68 becomes 76.
  change(1, { id: PEN, lv: 2, exp: 26, tutor: TUTOR });
  answer('OPRATE_TUTOR_CP_LV');
  const result = root.general.getPage(PageId.COLLECTION_UP_RESULT_PAGE)!;
  expect([result.view.txt_old.text, result.view.txt_new.text]).toEqual(['属性+68', '属性+76']);
});

test('nobody feeds a precious collection without a second thought', async () => {
  const { view, tap, sent } = await strengthen([{ id: SCORE }]);
  await tap('list_sj.0');
  await tap('btn_sj_use');
  // Declining sends nothing and keeps the choice, so the next tap asks the same question again.
  await tap('再想想');
  expect([sent, view.list_sj.getCell(0).view.image_select.visible]).toEqual([[], true]);
  await tap('btn_sj_use');
  await tap('继 续');
  expect(sent).toEqual([['cangpin_lvup', 1, '[2]', 0]]);
});

test('whoever has nothing to feed is offered something', async () => {
  const { tap, sent, tips, sees, root } = await strengthen([]);
  await tap('btn_sj_use');
  expect([sent, tips, sees('尚无藏品')]).toEqual([
    [
      ['cost_push_gift', 13, 1, 1, ''],
      ['cost_push_gift', 13, 1, 0, ''],
    ],
    ['尚未选择需要消耗的材料'],
    true,
  ]);
  await tap('前往获取>>');
  expect(root.general.isOpened(PageId.PROP_GET_WAY)).toBe(true);
});

test('a stage takes copies, as many as the district allows', async () => {
  // Records 2 to 4 are a lamp and two pens. Only the pens are copies of what is worn, so two of
  // the three are listed.
  const { view, tap, sent, tips } = await strengthen([{ id: LAMP }, { id: PEN }, { id: PEN, lv: 3 }], 0, 1);
  expect([view.list_jj.array.length, view.box_new.visible]).toEqual([2, false]);
  await tap('list_jj.0');
  pass(1000);
  expect([view.box_new.visible, view.view_new.image_jj0.visible, view.txt_new_jj.text]).toEqual([
    true,
    true,
    '+74',
  ]);
  // The first copy already brings the stage that the district allows. The second is refused with a
  // tip, and only record 3 is sent.
  await tap('list_jj.1');
  await tap('btn_jj_use');
  expect([tips, sent]).toEqual([['升至新手街区LV11档可继续提升~'], [['cangpin_jinjie', 1, '[3]']]]);
});

test('a tutor changes what he wears in a place', async () => {
  const others = { [TUTOR]: { lv: 10 }, 6: { lv: 10, name: '国乐泰斗姜大师' } };
  const game = await enter(
    [{ id: PEN, tutor: TUTOR }, { id: PEN, lv: 3 }, { id: SCORE, tutor: 6 }, { id: LAMP }],
    0,
    others,
  );
  const { view } = await game.open(PageId.COLLECTION_WEAR_PAGE, (page) => page.setData(TUTOR, 0));
  pass(2000);
  // For each row the label of its button and the wearer it names, or an empty text where that is
  // hidden.
  const shown = () =>
    view.list.cells.map(({ view: cell }: any) => [
      cell.btn_replace.label,
      cell.txt_wear.visible ? cell.txt_wear.text : '',
    ]);
  // Of two pens only the better one is listed at first, and nothing that another tutor wears.
  expect(shown()).toEqual([['替 换', '']]);
  // Now the pen that he wears himself is listed too, ahead of the better one. The lamp stays away,
  // since it belongs in another place.
  await game.tap('btn_check2');
  pass(2000);
  expect(shown()).toEqual([
    ['卸 下', '导师3穿戴中'],
    ['替 换', ''],
  ]);
  // Now collections of other tutors are listed as well, and a long name is cut.
  await game.tap('btn_check');
  pass(2000);
  expect(shown()[1]).toEqual(['替 换', '国乐泰斗姜大师...']);
  // The first row is what he wears, so its button takes it off. The second is record 3, which goes
  // to him although tutor 6 wears it.
  await game.tap('list.0.btn_replace');
  await game.tap('list.1.btn_replace');
  expect(game.sent).toEqual([
    ['cangpin_off', TUTOR, 0],
    ['cangpin_wear', TUTOR, 0, 3],
  ]);
});

test('the places of a tutor open with his level and his rank', async () => {
  const { open, tap, tips, sent, root, engage } = await enter([{ id: PEN, tutor: TUTOR }, { id: LAMP }]);
  const { view } = await open(PageId.TUTOR_COLLECTION_PAGE, (page) => page.setData(TUTOR));
  // Names the boxes that are visible in a place, in a fixed order, so that a state can be compared
  // as a list.
  const state = (place: 0 | 1 | 2 | 3) => {
    const { box_item, box_add, box_num, box_limit, box_lock } = view[`view_cp${place}`];
    const boxes = { box_item, box_add, box_num, box_limit, box_lock };
    return Object.entries(boxes).flatMap(([name, { visible }]) => (visible ? [name] : []));
  };
  // At level 10 the first place is filled, and the second is open with a lamp to fill it. The
  // third waits for a higher level, and the fourth for a higher rank.
  expect([state(0), state(1), state(2), state(3)]).toEqual([
    ['box_item'],
    ['box_add'],
    ['box_num', 'box_limit'],
    ['box_lock'],
  ]);
  expect([view.txt_attr.text, view.txt_group.innerHTML]).toEqual(['+68', expect.stringContaining('可激活')]);
  // A place that only lacks the level stays silent; the one tip comes from the place that lacks
  // the rank.
  await tap('view_cp2');
  await tap('view_cp3');
  expect([tips, root.general.isOpened(PageId.COLLECTION_WEAR_PAGE)]).toEqual([
    ['金色以上导师方可解锁该藏品位'],
    false,
  ]);
  await tap('btn_wear');
  // One record for each place, with 0 where nothing is to be worn.
  expect(sent).toEqual([['cangpin_quick_wear', TUTOR, '[1,2,0,0]']]);
  // One level less closes the second place. The lamp has nowhere to go, so there is nothing left
  // to improve.
  engage({ [TUTOR]: { lv: 9 } });
  await tap('btn_wear');
  expect([state(1), tips[1]]).toEqual([['box_num', 'box_limit'], '暂无可替换的藏品']);
  await tap('view_cp0');
  expect(root.general.isOpened(PageId.COLLECTION_INFO_PAGE)).toBe(true);
  await tap('btn_streng');
  expect([
    root.general.isOpened(PageId.COLLECTION_INFO_PAGE),
    root.general.isOpened(PageId.COLLECTION_UP_PAGE),
  ]).toEqual([false, true]);
});

test('only what was offered is devoured, and only growth is a success', async () => {
  const { open, tap, sent, answer, change, tips, root } = await enter(
    [{ id: PEN, tutor: TUTOR }, { id: TICKET }, { id: TICKET }],
    5,
  );
  await open(PageId.TUTOR_COLLECTION_PAGE, (page) => page.setData(TUTOR));
  const plan = { wear_list: [{ tutor_pos: 0, lv: 4, jieji: 0 }], baby_num: 5, index_list: [2] };
  // Nobody has asked.
  answer('OPRATE_TUTOR_TUTOR_CP_FAST', plan);
  expect(root.general.isOpened(PageId.COLLECTION_ONEKEY_PAGE)).toBe(false);
  await tap('btn_up');
  answer('OPRATE_TUTOR_TUTOR_CP_FAST', { wear_list: [], baby_num: 0, index_list: [] });
  await tap('btn_up');
  answer('OPRATE_TUTOR_TUTOR_CP_FAST', plan);
  pass(500);
  // The empty answer gave the tip. Both tickets were offered, and the closing 0 only asks for a
  // plan.
  expect([tips, sent[0]]).toEqual([['暂无可进行提升的藏品哦'], ['cangpin_fast', TUTOR, '[2,3]', 0]]);
  // This one becomes idle after the offer, so it must not appear in the request that follows.
  change(4, { id: SCORE });
  expect(root.general.isOpened(PageId.COLLECTION_ONEKEY_PAGE)).toBe(true);
  await tap('btn_sure');
  expect(sent.at(-1)).toEqual(['cangpin_fast', TUTOR, '[2,3]', 1]);
  // Another record changes, but the pen has not grown yet, so there is nothing to celebrate.
  change(5, { id: SCORE });
  expect(root.general.isOpened(PageId.COLLECTION_UP_RESULT_PAGE)).toBe(false);
  // Three levels of 8 each lead from 68 to 92.
  change(1, { id: PEN, lv: 4, tutor: TUTOR });
  const { view } = root.general.getPage(PageId.COLLECTION_UP_RESULT_PAGE)!;
  expect([view.txt_old.text, view.txt_new.text]).toEqual(['属性+68', '属性+92']);
});

test('where to get a collection is told of collections only', async () => {
  const { open, root } = await enter([]);
  // The page takes the id of an item, not of a collection. It shows the bare 60 of the table,
  // without the 8 that the first level adds.
  const { view } = await open(PageId.ITEM_GET_TUJING_CP, (page) => page.setData(4200 + PEN), 'topUnder');
  expect([view.txt_name.text, view.txt_cp_attr.text, view.cp_list.array]).toEqual([
    '老派钢笔',
    '+60',
    [TUTOR],
  ]);
  root.topUnder.closeAll();
  // Item 1 is no collection, so the page closes itself.
  await open(PageId.ITEM_GET_TUJING_CP, (page) => page.setData(1), 'topUnder');
  pass(500);
  expect([root.topUnder.isOpened(PageId.ITEM_GET_TUJING_CP), app.collectionMgr.cpListUnsorted]).toEqual([
    false,
    [],
  ]);
});
