/*
 * Runs the bag and the page for using an item against real templates, with changes told to the
 * game as if they had just arrived. openBag prepares the game and returns helpers: put fills a
 * slot, open shows the bag and lets its cells appear, show changes the tab. useItem builds on it
 * and goes on through the use button to the amount page. Requests gather in sent, hints in tips
 * and opened pages in the spy, which is where the tests look for results.
 */
import { expect, test, vi } from 'vitest';
import { itemIds } from '../../../../content/tables/ids';
import type { List } from '../../../engine';
import { tap } from '../../../engine/display/testStage';
import { TemplateStore } from '../../../templates/TemplateStore';
import { openFeature } from '../../../testing/openFeature';
import { loaded, pass } from '../../../testing/openUi';
import { press } from '../../../testing/press';
import { GuideId } from '../../../ui/registry/GuideId';
import { PageId } from '../../../ui/registry/PageId';
import { pages } from '../pages';

const [MATERIALS, CONTRACTS] = [1, 2];
const MATERIAL_PLACE = 1000;
const GUILD_THING = 121;
const [GIFT, PARTS, TITLE, LASTING_TITLE] = [120, 603, 131, 130];
/** An artist of quality 4, whom it takes 40 parts to sign. */
const ARTIST = 9;

async function openBag(guide = {}) {
  const guideMgr = { guid_id: 0, pack_type: 0, getSysopen: () => true, ...guide };
  const game = await openFeature(pages, { guideMgr });
  // Entry and count are written within one tell, so the bag does not have to show a new item with
  // the count of the old one.
  const put = (slot: number, item: number, count: number) =>
    game.tell(({ items }) => {
      items.SetEntry(slot, item);
      items.SetItemCount(slot, count);
    });
  const open = async () => {
    const page = await game.open(PageId.BEI_BAO);
    // Until the cells have appeared.
    pass(700, 50);
    const { view } = page;
    const list: List = view.list_item;
    // Empty places in the list hold nothing and are dropped here, so the result has just the ids
    // of real entries, in the order shown.
    const entries = () => list.array.flatMap((item) => (item ? [item.oid] : []));
    const show = (tab: number) => {
      view.btn_tab.selectedIndex = tab;
      pass(700, 50);
    };
    return { page, view, list, entries, show };
  };
  // The spy has no replacement, so pages still open while their calls are recorded.
  const opened = vi.spyOn(game.root.general, 'open');
  return { ...game, guideMgr, put, open, opened };
}

test('each tab has its order, and fills up with empty places', async () => {
  const { put, tell, open } = await openBag();
  put(0, GIFT, 1);
  put(1, PARTS, 1);
  put(2, LASTING_TITLE, 1);
  // Artists are stored from 0, so artist 9 has index 8. His three parts show up in the bag as
  // entry 1109.
  tell(({ stars }) => stars.SetStarSuiPian(ARTIST - 1, 3));
  const { view, list, entries, show } = await open();
  // Before a tab is chosen, the contents of all tabs follow one another: three things from the
  // bag, then the parts of the artist. Four entries are filled up to 35 places.
  expect([entries(), list.array.length]).toEqual([[LASTING_TITLE, GIFT, PARTS, 1109], 35]);
  show(CONTRACTS);
  expect([entries(), view.txt_name.text]).toEqual([[1109], TemplateStore.getItemTempById(1109)!.name]);
  show(MATERIALS);
  // Without an entry there is nothing to select, so the index is -1 and the details are hidden.
  expect([entries(), view.box_info.visible, list.selectedIndex]).toEqual([[], false, -1]);

  const materials = TemplateStore.tb_item_copy.filter((row) => row?.type === 1 && row.show !== 1).slice(0, 6);
  // Six materials take turns over 36 slots: slot 7 gets the one with index 1. Equal ids in
  // different slots stay separate entries.
  for (let i = 0; i < 36; i++) put(MATERIAL_PLACE + i, materials[i % 6].id, 1);
  // One entry more than the 35 places makes the list grow to 40, with four of them empty. The
  // details come back without a tap, because there is something to select again.
  expect([entries().length, list.array.length, view.box_info.visible]).toEqual([36, 40, true]);
});

test('the selection keeps its place as long as something lies there', async () => {
  const { put, open } = await openBag();
  put(0, GIFT, 1);
  put(1, PARTS, 1);
  const { page, view, list } = await open();
  const at = (place: number) => {
    const cell = list.getCell(place);
    // A tap needs stage coordinates, so a point inside the cell is converted first.
    const { x, y } = cell.localToGlobal({ x: 50, y: 50 });
    tap(x, y);
  };
  at(1);
  // Place 2 is empty with two entries in the bag, so this tap must leave the selection on place 1.
  at(2);
  expect([page.selectPosIndex, view.txt_name.text]).toEqual([1, '招募券碎片']);
  // The same item with another count keeps the selection, but its progress has to be drawn anew.
  put(1, PARTS, 5);
  expect([page.selectPosIndex, view.txt_pro.text]).toEqual([1, '5/20']);
  // Id 0 and count 0 clear the slot. The selected entry is gone, and the selection falls back to
  // place 0.
  put(1, 0, 0);
  expect([page.selectPosIndex, view.txt_name.text]).toEqual([0, '新人礼包']);
});

test('parts make something new once there are enough', async () => {
  const { put, tell, sent, open } = await openBag();
  // One short of the 20 that are needed, so composing is disabled.
  put(0, PARTS, 19);
  tell(({ stars }) => stars.SetStarSuiPian(ARTIST - 1, 100));
  const { view, list, show } = await open();
  expect([view.btn_compose.disabled, view.btn_use.visible, view.btn_preview.label]).toEqual([
    true,
    false,
    '获得途径',
  ]);
  // 45 would be enough for two sets, yet the request below names 20 parts, which is one set.
  put(0, PARTS, 45);
  press(view.btn_compose);
  show(CONTRACTS);
  // The contracts tab selects its first entry by itself, so the next press concerns the artist,
  // whose 100 parts exceed the 40 needed.
  expect([view.image_stamp.visible, list.selectedIndex]).toEqual([false, 0]);
  press(view.btn_compose);
  expect(sent).toEqual([
    ['item_opt', 2, PARTS, 20, ''],
    ['star_compound', ARTIST],
  ]);
});

test('parts of an artist whom the player has lead to his next star, and after the last to the recycling', async () => {
  const { tell, open, opened } = await openBag();
  // The artist is already signed, with one star. His parts now count towards the second star
  // instead of a contract.
  tell(({ stars }) => {
    stars.SetStarId(ARTIST - 1, ARTIST);
    stars.SetStarName(ARTIST - 1, '阿星');
    stars.SetStarSuiPian(ARTIST - 1, 100);
    stars.SetStarStars(ARTIST - 1, 1);
  });
  const first = await open();
  // The price is read from the table, so the expected texts follow it when the table changes.
  const need = TemplateStore.getStarUpgradeTemp(ARTIST, 1)!.cost_pas[1];
  expect([first.view.txt_desc.text, first.view.txt_pro.text, first.view.btn_compose.label]).toEqual([
    `收集${need}个可将阿星提升至2星`,
    `100/${need}`,
    '前往',
  ]);
  press(first.view.btn_compose);
  // Going to the page of the artist closes the bag, which is why it is opened a second time below.
  expect([opened.mock.lastCall![0], first.page.isOpened]).toEqual([PageId.STAR_INFO_PAGE, false]);

  // At ten stars there is no next one: the progress gives way to the plain number of parts, and
  // the same button leads to the recycling.
  tell(({ stars }) => stars.SetStarStars(ARTIST - 1, 10));
  const { view } = await open();
  expect([view.txt_have.text, view.txt_have.visible, view.box_compose.visible]).toEqual([
    '拥有数量:100',
    true,
    false,
  ]);
  press(view.btn_compose);
  expect(opened.mock.lastCall![0]).toBe(PageId.RECYCLE_MAIN_PAGE);
});

test.each([
  ['a box with a choice', 123, PageId.BEIBAO_SELECTREWARD],
  ['an offered chest', 6507, PageId.RECHARGE_THBX_PAGE],
  ['anything else', GIFT, PageId.ITEM_USE],
])('what is used opens its page: %s', async (_, item, page) => {
  const { put, open, opened } = await openBag();
  put(0, item, 3);
  const { view } = await open();
  press(view.btn_use);
  expect(opened.mock.lastCall![0]).toBe(page);
});

test('what only a guild can use stays closed to others', async () => {
  const { put, tell, tips, open, opened } = await openBag();
  put(0, GUILD_THING, 1);
  // Gives the item a page of its own in the template, which takes the branch that asks for a
  // guild.
  TemplateStore.getItemTempById(GUILD_THING)!.open_window = PageId.GROUP_PACKET_LIST_PAGE;
  const { view } = await open();
  press(view.btn_use);
  // The last page opened is still the bag itself, so the press led to a hint and nowhere else.
  expect([tips, opened.mock.lastCall![0]]).toEqual([['加入集团后才能使用哦~'], PageId.BEI_BAO]);
  tell(({ player }) => player.SetJiTuanGuid('jituan.1'));
  press(view.btn_use);
  expect(opened.mock.lastCall![0]).toBe(PageId.GROUP_PACKET_LIST_PAGE);
});

test('the main quest leads to a thing that needs no guild', async () => {
  const { put, open } = await openBag({ pack_type: 1 });
  // The red packet lies first but needs a guild, so the bag has to pass over it and select index
  // 1.
  put(0, itemIds.redPacket + 2, 1);
  put(1, GIFT, 1);
  const { view, list } = await open();
  expect([list.selectedIndex, view.txt_name.text]).toEqual([1, TemplateStore.getItemTempById(GIFT)!.name]);
});

test('the guide leads to the parts that it speaks of', async () => {
  const { put, root, guideMgr, open } = await openBag({ guid_id: GuideId.QUEST_BEIBAO_HC, pack_type: 1 });
  put(0, GIFT, 1);
  put(1, PARTS, 20);
  // The mask is kept from opening, and the call is recorded with the callback that would have
  // filled it.
  const mask = vi.spyOn(root.top, 'open').mockReturnValue(undefined);
  const { page, view, list } = await open();
  expect([view.btn_tab.selectedIndex, mask.mock.calls[0]?.[0]]).toEqual([0, PageId.LOCK_MASK]);
  const setData = vi.fn();
  mask.mock.calls[0][1]!({ setData } as any);
  expect(setData).toHaveBeenCalledWith(list.getCell(1));
  page.close();
  // Closing the bag ends the request of the guide, so that the next opening is an ordinary one.
  expect(guideMgr.pack_type).toBe(0);
});

async function useItem(item: number, count: number) {
  const game = await openBag();
  game.put(0, item, count);
  const bag = await game.open();
  press(bag.view.btn_use);
  // The amount page loads its own atlas, so it can't be fetched right after the press.
  await loaded();
  const page = game.root.general.getPage(PageId.ITEM_USE)!;
  const { view } = page;
  // Writes as a player would: the text changes, then the field loses focus. The returned label
  // shows the amount after it was brought into range.
  const write = (text: string) => {
    view.txt_name.text = text;
    view.txt_name.fire('input');
    view.txt_name.fire('blur');
    return view.txt_num.text;
  };
  return { ...game, page, view, write };
}

test('the player uses as many as he likes, of those that he has', async () => {
  const { page, view, write, sent } = await useItem(GIFT, 12);
  // The array is evaluated from left to right, so each button state belongs to the write before
  // it. 999 becomes 12, while 0 and an empty text become 1.
  expect([write('999'), view.btn_add.disabled, write('0'), view.btn_less.disabled, write('')]).toEqual([
    '数量:12',
    true,
    '数量:1',
    true,
    '数量:1',
  ]);
  // One step up from 1 gives the 2 in the request.
  press(view.btn_add);
  press(view.btn_sure);
  expect([sent, page.isOpened]).toEqual([[['item_opt', 2, GIFT, 2, '']], false]);
});

test('of a single one there is nothing to choose', async () => {
  const { view } = await useItem(GIFT, 1);
  expect([view.btn_max.visible, view.btn_add.disabled, view.btn_less.disabled]).toEqual([false, true, true]);
});

test('nothing is used when something else has come into its place', async () => {
  const { put, page, view, sent } = await useItem(GIFT, 3);
  // The slot now holds item 603 instead of 120, so the ids no longer match and the page closes
  // without a request.
  put(0, PARTS, 30);
  press(view.btn_sure);
  expect([sent, page.isOpened]).toEqual([[], false]);
});

test('a title for good is not taken twice, one that ends lasts longer', async () => {
  const { tell, tips, page, view, sent } = await useItem(TITLE, 1);
  const { pos } = TemplateStore.getItemTempById(TITLE)!;
  // Titles are stored from bit 0, hence pos - 1. This marks the title as owned.
  tell(({ player }) => player.SetTitlesBit(pos - 1, true));
  press(view.btn_sure);
  expect([tips, sent, page.isOpened]).toEqual([['该称号已经激活了！'], [], true]);
  // The value 1 marks a title that ends. It is still owned, but using the item again is now
  // allowed, and the page that stayed open can send it.
  TemplateStore.getRole_chenghaoTempById(pos)!.time_type = 1;
  press(view.btn_sure);
  expect(sent).toEqual([['item_opt', 2, TITLE, 1, '']]);
});
