/*
 * Presses the buy buttons of goods cells and checks which requests, tips and pages follow. The
 * helper `showGoods` opens the feature with managers made for the test, gives the player his
 * diamonds, hands one row to a cell and returns its three places. The entries come from `goods`,
 * and each test replaces just the fields it is about. Requests end up in `sent` and messages in
 * `tips`, so a refused purchase shows as an empty `sent`.
 */
import { expect, test, vi } from 'vitest';
import { stage } from '../../../engine';
import { openFeature } from '../../../testing/openFeature';
import { press } from '../../../testing/press';
import { PageId } from '../../../ui/registry/PageId';
import { pages } from '../pages';
import { ShopGoodsCell } from './ShopGoodsCell';
import { Shop, type ShopGoodsEntry } from './ShopGoodsEntry';

const [DIAMOND, NOTES, RECORD, TUTOR] = [1, 100, 2001, 3001];

/**
 * The two numbers tell the kinds of request apart: shops that buy by place send `arg`, here 2, and
 * shops that buy by row send `temp.id`, here 7. `rest` is spread last, so it wins over these
 * values.
 */
const goods = (type: number, rest: Partial<ShopGoodsEntry> = {}): ShopGoodsEntry => ({
  type,
  temp: { id: 7, prop: [NOTES, 10] },
  cost: [DIAMOND, 50],
  show_item: [NOTES, 10],
  arg: 2,
  ...rest,
});

/**
 * Here the player has whatever record or tutor is asked for, so the type of the shown item decides
 * whether those cases are reached. Without `guild` there is no member record, and nothing counts
 * as bought.
 */
async function showGoods(row: ShopGoodsEntry[], diamonds = 500, guild?: object) {
  const guideMgr = { guid_id: 0, getSysopen: () => true };
  const game = await openFeature(pages, {
    guideMgr,
    groupMgr: { getMyMemberInfo: () => guild },
    musicRecordMgr: { getRecordById: () => ({ is_lock2: true }) },
    tutorMgr: { getTutorById: (id: number) => ({ id }), itemTutorDebrisList: () => [] },
  });
  game.tell(({ player }) => player.SetDiamond(diamonds));
  const cell = stage.addChild(new ShopGoodsCell());
  cell.dataSource = row;
  const { view0, view1, view2 } = cell.view;
  return { ...game, guideMgr, cell, places: [view0, view1, view2] };
}

// The 1 in these requests is `BUY`. The world draft alone counts its places from one, so `arg` 2
// is sent as 3.
test.each([
  ['outfits', Shop.CLOTHES, ['cloth_shop', 7, 2]],
  ['contracts', Shop.CONTRACTS, ['hetong_shop', 1, 2]],
  ['draft', Shop.DRAFT, ['draft_shop', 1, 2]],
  ['shows', Shop.BUSINESS, ['business_shop', 1, 2]],
  ['festival', Shop.FESTIVAL, ['music_festival_shop', 1, 2]],
  ['avenue', Shop.AVENUE, ['aos_shop', 1, 2]],
  ['songs', Shop.SONGS, ['gqcz_shop', 1, 2]],
  ['friends', Shop.FRIENDS, ['friend_shop', 2]],
  ['guild', Shop.GUILD, ['jituan_buy_shop', 7]],
  ['draws', Shop.DRAWS, ['zhaomu_shop', 1, 2]],
  ['world draft', Shop.WORLD_DRAFT, ['world_draft_shop', 3]],
])('each shop has its own request: %s', async (_, type, request) => {
  const { places, sent } = await showGoods([goods(type)]);
  press(places[0].btn_buy);
  expect(sent).toEqual([request]);
});

// With 10 diamonds against a price of 50 the player is led to the recharge, though the goods are
// sold out as well. With exactly 50 the price check passes, and only then does the sold-out tip
// appear.
test('the price comes before everything else', async () => {
  const { places, tips, tell, root, sent } = await showGoods([goods(Shop.DRAWS, { sale_out: true })], 10);
  const source = vi.spyOn(root, 'gotoRechage').mockReturnValue();
  expect([places.map(({ visible }) => visible), places[0].image_sale_out.visible]).toEqual([
    [true, false, false],
    true,
  ]);
  press(places[0].btn_buy);
  expect([source.mock.calls, tips]).toEqual([[[DIAMOND, 50]], []]);
  tell(({ player }) => player.SetDiamond(50));
  press(places[0].btn_buy);
  expect([tips, sent.filter(([name]) => name === 'zhaomu_shop')]).toEqual([['商品已售罄~'], []]);
});

test('props are bought by number, and show none', async () => {
  const { places, root } = await showGoods([goods(Shop.PROPS)]);
  const open = vi.spyOn(root.general, 'open').mockReturnValue(undefined);
  press(places[0].btn_buy);
  const setMusicData = vi.fn();
  // `open` is replaced, so the page never runs its callback. The test calls it with a page of its
  // own to see the values passed on.
  open.mock.calls[0][1]!({ setMusicData } as any);
  expect([open.mock.calls[0][0], setMusicData.mock.calls]).toEqual([
    PageId.ITEM_TIPS_SY,
    [[NOTES, 7, 50, 1]],
  ]);
  expect(places[0].view_item.label_count.visible).toBe(false);
});

test('a record comes once, a second tutor only after a question', async () => {
  const { places, tips, sent, root } = await showGoods([
    goods(Shop.SONGS, { show_item: [RECORD, 1] }),
    goods(Shop.AVENUE, { show_item: [TUTOR, 1] }),
  ]);
  expect(places[0].image_state.skin).toBe('ui/yinyueshangcheng/tu_yhd.png');
  const open = vi.spyOn(root.general, 'open').mockReturnValue(undefined);
  for (const { btn_buy } of places.slice(0, 2)) press(btn_buy);
  expect([tips, sent, open.mock.calls[0][0]]).toEqual([['唱片已获得~'], [], PageId.COMMON_BUY_TIP_PAGE]);
  const setData = vi.fn();
  open.mock.calls[0][1]!({ setData } as any);
  // The fourth value given to the question page is the purchase itself. Nothing is sent until it
  // is called.
  setData.mock.calls[0][3]();
  expect(sent).toEqual([['aos_shop', 1, 2]]);
});

test('a guild sells each of its goods to a member so many times', async () => {
  // Item 7 is used up, since 2 bought reaches its limit of 2. Item 8 has one left. Item 9 has
  // limit 0 but was never bought, and `isUsedUp` needs at least one purchase, so it stays on sale.
  const row = [7, 8, 9].map((id) => goods(Shop.GUILD, { temp: { id }, limit: id === 9 ? 0 : 2 }));
  const { places, tips, sent } = await showGoods(row, 500, { buyStop: '{"7":2,"8":1}' });
  expect(places.map(({ image_sale_out }) => image_sale_out.visible)).toEqual([true, false, false]);
  // The two presses on item 8 give one request, because the key `8 1` stays the same while the
  // bought count does.
  for (const { btn_buy } of [places[0], places[1], places[1], places[2]]) press(btn_buy);
  expect([tips, sent]).toEqual([
    ['当前商品已售罄'],
    [
      ['jituan_buy_shop', 8],
      ['jituan_buy_shop', 9],
    ],
  ]);
});
