/*
 * Drives the real pages against a simulated game: tell changes the state as the server would,
 * answer delivers a result, press taps, and sent records the requests. openTab prepares the common
 * start, two artists and four pieces, of which the singer wears the first few. The tests then
 * follow one flow each, the master, the plan, the choice of a piece and the advance, and check
 * both what is shown and what is sent.
 */
import { expect, test } from 'vitest';
import { app } from '../../../core/app';
import type { StarEquipData } from '../../../objects/company/StarEquipData';
import { openFeature } from '../../../testing/openFeature';
import { loaded, pass } from '../../../testing/openUi';
import { press } from '../../../testing/press';
import { PageId } from '../../../ui/registry/PageId';
import { pages } from '../pages';

/** A singer, whose places are for microphones, headphones, shoes and instruments, and another one. */
const [SINGER, OTHER] = [15, 16];
/** Pieces of SR by what they are, and better ones. */
const set = [3, 21, 9, 15];
/**
 * Fits the same place as the first piece of the set.
 */
const STAR_MICROPHONE = 4;
const [CRYSTAL, STAR_STONE, COIN] = [105, 109, 2];

/**
 * The value grows with the level unless a test gives one, so pieces can be ranked by it.
 */
const put = (equips: StarEquipData, record: number, id: number, level: number, value = 10 * level) => {
  equips.SetStarEquipId(record, id);
  equips.SetStarEquipLv(record, level);
  equips.SetStarEquipLvAttrVal(record, 0, value);
};

/** The singer wears so many pieces of a level; the next one lies ready. */
async function openTab(worn: number, level = 4) {
  // Holds the bits in memory, so that the check button of the picker can write one and read it
  // back.
  const marks = new Set<number>();
  const game = await openFeature(pages, {
    clientDataRemoteMgr: {
      on() {},
      off() {},
      getNewPolicyState: () => true,
      getCommonBit: (mark: number) => marks.has(mark),
      setCommonBit: (mark: number, isSet: boolean) => void (isSet ? marks.add(mark) : marks.delete(mark)),
    },
  });
  game.tell(({ stars, equips, player }) => {
    player.SetJieQu(9);
    player.SetDollar(1e6);
    for (const id of [SINGER, OTHER]) {
      // Records count from 0 and ids from 1, so artist 15 is in record 14. The forces, 4985 and
      // 4984, put the singer just ahead of the other.
      stars.SetStarId(id - 1, id);
      stars.SetStarForce(id - 1, 5000 - id);
    }
    set.forEach((id, i) => {
      put(equips, i + 1, id, level);
      if (i >= worn) return;
      // Wearing takes two entries: the owner on the piece and the piece's record on the artist.
      // Later tests that dress the singer have to set both.
      equips.SetOwnerId(i + 1, SINGER);
      stars.SetStarEquipIndex(SINGER - 1, i, i + 1);
    });
  });
  const page = await game.open(PageId.STAR_INFO_PAGE, (opened) => opened.setData(2, SINGER - 1));
  pass(1000);
  // Waits for the assets and then lets time pass for the opening; gives undefined if the page
  // isn't open.
  const pageOf = async <Id extends number>(id: Id) => {
    await loaded();
    pass(400);
    return game.root.general.getPage(id);
  };
  const asked = () => game.sent.filter(([name]) => `${name}`.startsWith('star_equip'));
  return { ...game, page, view: page.view, pageOf, asked };
}

test('the last of four pieces brings the master, which another artist who has one does not', async () => {
  const { view, tell, tips, pageOf, root } = await openTab(3, 5);
  // Only three places are filled, so the bar must spring back to 0 with a single tip.
  view.tab_equip.selectedIndex = 1;
  expect([view.tab_equip.selectedIndex, tips]).toEqual([0, ['穿戴四件装备，即可开启强化大师']]);
  expect([view.view_equip_3.btn_add.visible, view.view_equip_3.image_rp.visible]).toEqual([true, true]);
  tell(({ stars, equips }) => {
    equips.SetOwnerId(4, SINGER);
    stars.SetStarEquipIndex(SINGER - 1, 3, 4);
  });
  // The level goes in as a number and is read back as text.
  expect((await pageOf(PageId.STAR_EQUIP_MASTER_UP_PAGE))!.view.font_lv.value).toBe('1');
  root.general.close(PageId.STAR_EQUIP_MASTER_UP_PAGE);
  view.tab_equip.selectedIndex = 1;
  expect([view.box_equip_tab_master.visible, view.txt_lv_0.text]).toEqual([true, '装备强化大师1级']);
  // With two artists, two steps lead to the other one and back; the names only say who is shown
  // after each press.
  for (const _ of [OTHER, SINGER]) {
    press(view.btn_next_base);
    pass(400);
  }
  expect(await pageOf(PageId.STAR_EQUIP_MASTER_UP_PAGE)).toBeUndefined();
});

test('a plan is asked for once in a while, and belongs to the artist for whom it was', async () => {
  const { view, answer, pageOf, asked, tips } = await openTab(2);
  press(view.btn_equip_streng);
  // The button is disabled by the first press, so only one request goes out.
  press(view.btn_equip_streng);
  expect(asked()).toEqual([['star_equip_qh', 2, SINGER, '']]);
  press(view.btn_next_base);
  // Longer than the rest of the button, which must be free again even though no answer has come.
  pass(900);
  expect(view.btn_equip_streng.disabled).toBe(false);
  // Piece 3 goes from 4 to 6 and makes the one row; piece 21 changes neither level nor grade and
  // is left out. The crystals come twice, 3 + 4 = 7, and must be merged.
  const plan = {
    dj_lv: { 3: [4, 6], 21: [4, 4] },
    jj_lv: { 21: [0, 0] },
    all_cost: [CRYSTAL, 3, COIN, 50, CRYSTAL, 4],
  };
  answer('OPRATE_STAR_EQUIP_ALL_QH', plan);
  const quick = (await pageOf(PageId.STAR_EQUIP_STRENG_QUICK_PAGE))!.view;
  expect([quick.list.array.length, quick.list_cost.array]).toEqual([
    1,
    [
      [COIN, 50],
      [CRYSTAL, 7],
    ],
  ]);
  press(quick.btn_sure);
  // Confirming sends 3, and the closing that follows sends 4. Both name the singer, although the
  // other artist is on show by now.
  expect(asked().slice(1)).toEqual([
    ['star_equip_qh', 3, SINGER, ''],
    ['star_equip_qh', 4, SINGER, ''],
  ]);
  // An answer without a plan gives a tip and opens no page.
  answer('OPRATE_STAR_EQUIP_ALL_QH');
  expect(tips).toEqual(['暂无可进行提升的装备哦~']);
});

test('pieces are chosen from the idle ones, or also from those of other artists', async () => {
  const { view, tell, pageOf, asked, page } = await openTab(0);
  // There are pieces to wear, but none to strengthen.
  expect([view.image_quick_rp.visible, view.image_rp.visible]).toEqual([true, false]);
  press(view.view_equip_0);
  const picker = (await pageOf(PageId.WEAR_SP))!.view;
  const listed = () => picker.list.array.map(({ piece }) => piece.index);
  tell(({ equips }) => {
    // Values of 90 and 95 beat the 40 of record 1, which has level 4. Record 9 belongs to the
    // other artist, so it is listed only after the check button is pressed, and then comes first.
    put(equips, 8, STAR_MICROPHONE, 1, 90);
    put(equips, 9, STAR_MICROPHONE, 1, 95);
    equips.SetOwnerId(9, OTHER);
    equips.SetOwnerName(9, '一鸣');
  });
  expect(listed()).toEqual([8, 1]);
  press(picker.btn_check);
  expect([listed(), picker.list.getCell(0).view.txt_user.text]).toEqual([[9, 8, 1], '一鸣正在使用']);
  // The second row is record 8, the best idle piece.
  press(picker.list.getCell(1).view.btn_use);
  expect(asked()).toEqual([['star_equip_wear', 0, 8, SINGER]]);
  tell(({ stars, equips }) => {
    equips.SetOwnerId(8, SINGER);
    stars.SetStarEquipIndex(page.index, 0, 8);
  });
  // A double tap changes nothing more.
  press(picker.list.getCell(0).view.btn_replace);
  // Record 8 has left the list for the header, the list has moved down to 150, and the request
  // count is still 1.
  expect([listed(), picker.box_list.y, asked().length]).toEqual([[9, 1], 150, 1]);
});

test('an advance that consumes pieces waits until they are chosen', async () => {
  const { tell, pageOf, asked, root, tips } = await openTab(1);
  // Grade 2 is where the next step asks for a piece. Record 11 is an idle one of the same kind,
  // and the stones cover the cost in items, which is checked first.
  tell(({ equips, items }) => {
    equips.SetStarEquipJj(1, 2);
    put(equips, 11, set[0], 1);
    items.SetEntry(1000, STAR_STONE);
    items.SetItemCount(1000, 100);
  });
  root.general.open(PageId.STAR_EQUIP_STRENG_PAGE, (opened) =>
    opened.setData(app.equipMgr.getEquipByIdx(1)!),
  );
  const page = (await pageOf(PageId.STAR_EQUIP_STRENG_PAGE))!.view;
  page.btn_tab.selectedIndex = 1;
  // Nothing is chosen yet, so this press must open the page for choosing and send no request.
  press(page.btn_jie);
  const chooser = (await pageOf(PageId.STAR_EQUIP_COST_SEL_PAGE))!.view;
  expect([tips, chooser.list.array.length]).toEqual([['请添加消耗材料'], 1]);
  press(chooser.list.getCell(0).view.btn_check);
  press(chooser.btn_sure);
  expect(page.view_item_ex.label_count.text).toBe('1/1');
  // The second press comes before any change of the piece, so it has the same key and is held
  // back.
  for (let i = 0; i < 2; i++) press(page.btn_jie);
  expect(asked()).toEqual([['star_equip_qh', 1, 1, '[11]']]);
  // Grade 10 is the last one: the picture for the end replaces the button, and a press on it sends
  // nothing.
  tell(({ equips }) => equips.SetStarEquipJj(1, 10));
  press(page.btn_jie);
  expect([page.image_max.visible, page.btn_jie.visible, asked().length]).toEqual([true, false, 1]);
  expect(root.general.isOpened(PageId.STAR_EQUIP_COST_SEL_PAGE)).toBe(false);
});
