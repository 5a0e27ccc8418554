/*
 * Checks the item manager against a small set of tables and three partly filled bags. Each test
 * builds its own game through `fillBags`, changes objects inside `tell` or `put`, and then reads
 * the answers of `itemMgr`. Calls to the server and to the page root are recorded and compared, so
 * side effects are checked along with results.
 */
import { expect, test, vi } from 'vitest';
import { EngineEvent } from '../../engine/events/EngineEvent';
import { BagItem } from '../../objects/player/BagItem';
import { enterGame } from '../../testing/enterGame';

const tables = {
  tb_item: [
    { id: 100, type: 1 },
    { id: 101, type: 1, show: 1 },
    { id: 102, type: 5, compose: 1, compose_need: 10, pos: 100 },
    { id: 203, type: 3, pos: 3 },
    { id: 500, type: 26 },
    { id: 6506, type: 5 },
    { id: 6507, type: 5 },
  ],
  tb_artist: [1, 2, 3].map((id) => ({ id, quality: 4, contract: 200 + id, prop: 300 + id, syn_num: 20 })),
};
/**
 * The first slot of each bag; a place is added to it, so `MATERIALS + 2` is slot 1002.
 */
const [PACK, MATERIALS, OUTFITS] = [0, 1000, 2000];

function fillBags() {
  const game = enterGame(tables);
  const put = (slot: number, item: number, count: number, end = 0) =>
    game.tell(({ items }) => {
      items.SetEntry(slot, item);
      items.SetItemCount(slot, count);
      items.SetFailTime(slot, end);
    });
  put(MATERIALS, 100, 7);
  put(MATERIALS + 1, 101, 5);
  put(MATERIALS + 2, 100, 3);
  put(MATERIALS + 3, 203, 4);
  put(OUTFITS, 500, 1);
  put(PACK, 102, 9);
  return { ...game, put };
}

test('an amount comes from where the thing is kept', () => {
  const { itemMgr, tell } = fillBags();
  tell(({ player, stars }) => {
    player.SetDiamond(50);
    player.SetDisk(3);
    player.SetMediaHeat(8);
    stars.SetStarSuiPian(2, 12);
  });
  // Item 100 lies in two places, 7 and 3, which makes 10. Item 101 gives 0 although 5 were put in,
  // because only listed places count. Item 102 gives 0 because it lies in the pack, where this
  // method does not look.
  const amounts = () => [0, 1, 4, 34, 100, 101, 102, 203, 500].map((item) => itemMgr.getMaterialCount(item));
  // Parts of artists who are not signed lie in the bag.
  expect(amounts()).toEqual([0, 50, 3, 8, 10, 0, 0, 4, 1]);
  // Signs artist 3, the `pos` of item 203. The 12 parts kept with the artist now replace the 4 in
  // the bag and are not added to them.
  tell(({ stars }) => stars.SetStarId(2, 3));
  expect(itemMgr.getMaterialCount(203)).toBe(12);
});

test('a cost that the player cannot pay leads him to the first thing that is missing, and is reported', () => {
  const { itemMgr, uiRoot, requests, tell } = fillBags();
  tell(({ player }) => player.SetDiamond(100));
  expect(itemMgr.checkItemCount([])).toBe(true);
  // Twice the cost is 10 of item 100 and 100 of item 1, exactly what the player has, and that is
  // enough.
  expect(itemMgr.checkItemCount([100, 5, 1, 50], 2)).toBe(true);
  expect(requests).toEqual([]);

  // The two entries of 60 must be added up first: each alone is covered by the 100 held, but 120
  // is not.
  expect(itemMgr.checkItemCount([1, 60, 100, 11, 1, 60])).toBe(false);
  expect(uiRoot.gotoRechage.mock.calls).toEqual([[1, 120]]);
  // The report lists item, need and held for each missing thing.
  expect(requests).toEqual([['cost_push_gift', 0, 0, 0, '[1,120,100,100,11,10]']]);

  expect(itemMgr.checkItemCount([100, 11], 1, false, false)).toBe(false);
  expect([uiRoot.gotoRechage.mock.calls.length, requests.length]).toEqual([1, 1]);
});

test('a change is told to the places it covers, and then to everyone', () => {
  const { itemMgr, put, tell } = fillBags();
  const [place, all] = [vi.fn(), vi.fn()];
  // The count is read inside the listener to show that the manager's own lists are already fresh
  // when a place is told.
  itemMgr
    .getItems(0)[0]
    .__on(BagItem.ITEM_CHANGED, null, (item: BagItem) => place(item.count, itemMgr.getItemCount(0, 102)));
  itemMgr.on(EngineEvent.CHANGE, null, all);
  tell(({ items }) => items.SetItemCount(5, 1));
  // Only slot 5 was written, yet all places up to it are named.
  expect(all.mock.calls).toEqual([[[0, 1, 2, 3, 4, 5]]]);
  put(PACK, 102, 12);
  expect(place.mock.lastCall).toEqual([12, 12]);
});

test('something can be made once there are enough parts, unless the player has it', () => {
  const { itemMgr, put, tell } = fillBags();
  expect(itemMgr.haveCanHeCheng()).toBe(false);
  put(PACK, 102, 10);
  expect(itemMgr.haveCanHeCheng()).toBe(true);
  // Empties the pack, so that the artist's 20 parts alone decide the next answer.
  put(PACK, 0, 0);
  tell(({ stars }) => stars.SetStarSuiPian(2, 20));
  expect(itemMgr.haveCanHeCheng()).toBe(true);
  tell(({ stars }) => stars.SetStarId(2, 3));
  expect(itemMgr.haveCanHeCheng()).toBe(false);
});

test('the offered chest is the first that has not ended, and another one is told of', () => {
  const { itemMgr, put, now } = fillBags();
  // Asking again from inside the listener must neither recurse nor tell twice.
  const told = vi.fn(() => void itemMgr.getThbxItem());
  itemMgr.on('event_thbx', null, told);
  put(PACK + 3, 6507, 1, now.serverTimeBys + 60);
  expect([itemMgr.getThbxItem()?.oid, told.mock.calls.length]).toEqual([6507, 0]);
  itemMgr.thbx_show = false;
  // Place 2 comes before place 3, so 6506 takes over from 6507, which has not ended either.
  put(PACK + 2, 6506, 1, now.serverTimeBys + 60);
  expect([itemMgr.getThbxItem()?.oid, told.mock.calls.length, itemMgr.thbx_show]).toEqual([6506, 1, true]);
  now.serverTimeBys += 100;
  // Time alone does not renew the answer; a change of the bag is needed for the ended chests to
  // drop out.
  put(PACK, 102, 1);
  expect(itemMgr.getThbxItem()).toBeUndefined();
});

test('equal items of a pack come together', () => {
  // The three entries become 5 × 2, 3 × 1 and 5 × 4; item 5 adds up to 6 and follows item 3.
  expect(fillBags().itemMgr.dealPack(['5', '2', '3', '1', '5', '4'])).toEqual([3, 1, 5, 6]);
});
