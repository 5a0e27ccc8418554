/*
 * Checks what boxContents reads out of a template row, and the pages that show a box or turn it
 * into a piece. The first tests build their own rows and drops, so the expected numbers can be
 * traced to the data beside them. The later ones open real pages, press their options and compare
 * the requests sent.
 */
import { expect, test, vi } from 'vitest';
import { TemplateStore } from '../../../templates/TemplateStore';
import { openFeature } from '../../../testing/openFeature';
import { pass } from '../../../testing/openUi';
import { press } from '../../../testing/press';
import { PageId } from '../../../ui/registry/PageId';
import { pages } from '../pages';
import { boxContents } from './boxContents';

const [COIN, DISK] = [2, 4];
const BOX = 122;

test.each([
  [
    'drops hide what else is there, and their first entry counts',
    {},
    [
      [COIN, 7, '概率获得'],
      [DISK, 1, '概率获得'],
    ],
  ],
  [
    'a chance',
    { type: 20, id_drops: [] },
    [
      [COIN, 5, '概率获得'],
      [DISK, 2, '概率获得'],
    ],
  ],
  [
    'a choice',
    { type: 18, id_drops: [] },
    [
      [COIN, 5, '2选1'],
      [DISK, 2, '2选1'],
    ],
  ],
  [
    'one of three',
    { type: 27, id_drops: [], box_drop: [DISK, COIN, 1] },
    [
      [1, 1, '三选一'],
      [COIN, 1, '三选一'],
      [DISK, 1, '三选一'],
    ],
  ],
  [
    'certain',
    { type: 5, id_drops: [] },
    [
      [COIN, 5, '可获得:5'],
      [DISK, 2, '可获得:2'],
    ],
  ],
])('what a box holds, the best first: %s', async (_, change, contents) => {
  await openFeature(pages);
  const { tb_drop } = TemplateStore.data;
  // Both ids are taken before the push, since the length grows with it.
  const [first, second] = [tb_drop.length + 1, tb_drop.length + 2];
  // A round has three numbers to an entry, and the third is ignored. The coin comes with 7 in the
  // first drop and 9 in the second, and the 7 is expected.
  tb_drop.push({ id: first, round: [COIN, 7, 1] }, { id: second, round: [DISK, 1, 1, COIN, 9, 1] });
  // A copy, so the changes of one case do not reach the template. Unless a case empties id_drops,
  // the drops win over box_drop.
  const row = {
    ...TemplateStore.getItemTempById(BOX)!,
    id_drops: [first, 99, second],
    box_drop: [DISK, 2, COIN, 5],
    ...change,
  };
  expect(boxContents(row).map(({ item, count, way }) => [item.id, count, way])).toEqual(contents);
});

test('people in a box can be looked at, things cannot', async () => {
  const { open, root } = await openFeature(pages);
  const row = TemplateStore.getItemTempById(120)!;
  // The row belongs to the shared table, so its contents are put back once the page has built its
  // list.
  const content = row.box_drop;
  row.box_drop = [1009, 1, COIN, 5];
  const page = await open(PageId.GIFT_BOX_DETAIL_PAGE, (opened) => opened.setData(row.id));
  row.box_drop = content;
  const { view } = page;
  const opened = vi.spyOn(root.topUnder, 'open').mockReturnValue(undefined);
  expect(view.txt_name.text).toBe('新人礼包');
  // One of the two places holds the person and the other the coin, but a single page may open.
  for (const place of [0, 1]) press(view.list.getCell(place).view.view_item);
  expect(opened.mock.calls.map(([id]) => id)).toEqual([PageId.TUJIAN_YIREN_XQ_PAGE]);
  const setData = vi.fn();
  // Runs the callback meant for the opened page. It passes 8, the number of the person, and not
  // the item id 1009.
  opened.mock.calls[0][1]!({ setData } as any);
  expect(setData).toHaveBeenCalledWith(8);
});

test('there is nothing to see of an item that does not exist', async () => {
  const { open } = await openFeature(pages);
  const page = await open(PageId.GIFT_BOX_DETAIL_PAGE, (opened) => opened.setData(99999));
  pass(16);
  expect(page.isOpened).toBe(false);
});

const [EQUIP_BOX, COLLECTION_BOX] = [126, 127];

// The options are positions in the popup, not values. For equipment, 1 and 4 pick identity 2 and
// place 4, sent as 2, 4. For a collection, 3 and 3 pick attribute 3 and place 4, sent in reverse
// as 4, 3.
test.each([
  ['equipment', EQUIP_BOX, [1, 4], '星光麦克风', [2, 4]],
  ['a collection', COLLECTION_BOX, [3, 3], '皇家小号', [4, 3]],
])('a box becomes %s, by two properties that its owner chooses', async (_, box, options, name, asked) => {
  const game = await openFeature(pages);
  const page = await game.open(PageId.BEIBAO_SELECT_EQUIP_PAGE, (opened) => opened.setData(box));
  const { view } = page;
  for (const [property, option] of options.entries()) {
    // Checked before both choices: a single property is not enough to name a piece.
    expect([view.btn_use.disabled, view.view_empty.visible]).toEqual([true, true]);
    await game.tap(`view_${property}`);
    const popup = game.root.general.getPage(PageId.EQUIP_BOX_SELECT_TYPE_PAGE)!;
    press(popup.view[`view_${option}`]);
    pass(500);
  }
  expect([view.btn_use.disabled, view.txt_name.text]).toEqual([false, name]);
  press(view.btn_use);
  // The second press finds the button waiting, so one request is expected.
  press(view.btn_use);
  expect([game.sent, page.isOpened]).toEqual([[['choose_box', box, 1, ...asked]], true]);

  // Something else may come in between, of the other kind.
  game.tell(({ equips, collections }) => {
    if (box === EQUIP_BOX) collections.SetCangpinId(1, 5);
    else equips.SetStarEquipId(1, 5);
  });
  // Now the kind that was asked for changes, which counts as the answer and closes the page.
  game.tell(({ equips, collections }) => {
    if (box === EQUIP_BOX) equips.SetStarEquipId(1, 5);
    else collections.SetCangpinId(1, 5);
  });
  expect(page.isOpened).toBe(false);
});

test('who closes the options without a choice takes the one that is marked', async () => {
  const game = await openFeature(pages);
  const page = await game.open(PageId.BEIBAO_SELECT_EQUIP_PAGE, (opened) => opened.setData(EQUIP_BOX));
  await game.tap('view_0');
  // Closed without a tap on an option. The popup had already reported the first value, so the
  // place shows its name.
  game.root.general.close(PageId.EQUIP_BOX_SELECT_TYPE_PAGE);
  pass(500);
  expect(page.view.view_0.txt_name.text).toBe('主唱');
});
