/*
 * Drives the wardrobe page through its list and button, and compares what it shows with the
 * star_clothe requests it sends. openWardrobe fills the artist's slot and the bag before the page
 * opens, and returns helpers to select a row, read a cell and pick out requests. The server is
 * imitated: tell changes the stored fields, answer delivers a result.
 */
import { expect, test } from 'vitest';
import { openFeature } from '../../../testing/openFeature';
import { loaded, pass } from '../../../testing/openUi';
import { press } from '../../../testing/press';
import { PageId } from '../../../ui/registry/PageId';
import { pages } from '../pages';

const ARTIST = 15;
/**
 * Star slots count from 0, so artist 15 lies in slot 14.
 */
const PLACE = ARTIST - 1;
/** Made of parts or whole, and of parts only; between them stands what the artist came in. */
const GOWN = { id: 1, item: 5001, part: 5101 };
const UNIFORM = { id: 11, part: 5111 };
const [FIRST, SECOND, THIRD] = [0, 1, 2];
/**
 * Parts and whole outfits lie in separate stretches of the bag, and inBag chooses between them by
 * the item's type.
 */
const BAG = { parts: 1000, clothes: 2000 };

async function openWardrobe(parts: readonly [item: number, count: number][] = [], whole = 0) {
  const game = await openFeature(pages);
  game.tell(({ stars, items }) => {
    stars.SetStarId(PLACE, ARTIST);
    parts.forEach(([item, count], i) => {
      items.SetEntry(BAG.parts + i, item);
      items.SetItemCount(BAG.parts + i, count);
    });
    if (whole) items.SetEntry(BAG.clothes, whole);
    if (whole) items.SetItemCount(BAG.clothes, 1);
  });
  const page = await game.open(PageId.STAR_DRESS_PAGE, (opened) =>
    opened.setData(game.starMgr.getStarById(ARTIST)!),
  );
  pass(300);
  const { view } = page;
  const select = (i: number) => {
    view.list.selectedIndex = i;
    pass(16);
  };
  const row = (i: number) => view.list.getCell(i).view;
  // Other features may send requests too, so only those about outfits are compared.
  const asked = () => game.sent.filter(([name]) => `${name}`.startsWith('star_clothe'));
  return { ...game, view, select, row, asked };
}

test('the artist wears what he came in until he has put on something else', async () => {
  const { view, select, row, tell, asked } = await openWardrobe();
  expect([view.list.selectedIndex, view.btn_change.label, view.btn_change.disabled]).toEqual([
    FIRST,
    '穿戴中',
    true,
  ]);
  // Of parts only: it is not what he came in, either.
  select(SECOND);
  expect([row(SECOND).txt_dressing.text, view.btn_change.label]).toEqual(['试穿中', '激 活']);
  tell(({ stars, player }) => {
    player.SetStarClotheBit(UNIFORM.id, true);
    stars.SetStarClotheId(PLACE, UNIFORM.id);
  });
  expect([view.btn_change.label, view.image_get.visible]).toEqual(['穿戴中', true]);
  select(FIRST);
  press(view.btn_change);
  // The first outfit is asked for as 0, not by its id, just as isWorn reads a starClothesId of 0.
  expect(asked()).toEqual([['star_clothe_wear', ARTIST, 0]]);
});

test('an outfit is activated and put on at once, with its parts or as a whole', async () => {
  // 12 of 20 parts do not suffice, so activationCost falls back on the whole item, of which one is
  // there.
  const { view, select, row, asked, answer, root } = await openWardrobe([[GOWN.part, 12]], GOWN.item);
  expect([SECOND, THIRD].map((i) => row(i).image_rp.visible)).toEqual([false, true]);
  select(THIRD);
  expect([view.txt_item0.text, view.txt_item1.text]).toEqual(['1/1', '12/20']);
  press(view.btn_change);
  expect(asked()).toEqual([
    ['star_clothe_jihuo', GOWN.id],
    ['star_clothe_wear', ARTIST, GOWN.id],
  ]);
  answer('OPRATE_STAR_CLOTHE_JIHUO_SUCCESS', `${GOWN.id}`);
  await loaded();
  expect(root.general.getPage(PageId.STAR_GET_DRESS)?.view.txt_effect.text).toBe('效果：全属性+5%');
});

test('with too few parts nothing is asked for', async () => {
  // No whole item can stand in for these parts, so their number alone decides.
  const { view, select, asked } = await openWardrobe([[UNIFORM.part, 29]]);
  select(SECOND);
  press(view.btn_change);
  expect(asked()).toEqual([]);
});

test('the summary counts all outfits, also those to come', async () => {
  const { open, starMgr } = await openWardrobe();
  const { view } = await open(PageId.STAR_DRESS_ATTR, (page) => page.setData(starMgr.getStarById(ARTIST)!));
  // Points and per cent are summed apart, as in bonusOf, and stand side by side.
  expect([view.txt_attr_0.text, view.txt_skill_active.text]).toEqual(['+100 + 5%', '获得星光礼服后解锁']);
});
