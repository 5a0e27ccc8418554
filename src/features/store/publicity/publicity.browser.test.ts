/*
 * Plays the publicity page of a store against a server state that the tests set themselves. `open`
 * fills two stores, opens the page of the first and empties the list of sent messages, so that a
 * test sees what it causes itself. The tests then tap or call handlers of the page, let time go on
 * with `pass`, feed changes back through `tell`, and check messages, tips and open pages.
 */
import { expect, test, vi } from 'vitest';
import { app } from '../../../core/app';
import type { Server } from '../../../testing/connect';
import { openFeature } from '../../../testing/openFeature';
import { pass } from '../../../testing/openUi';
import { PageBase } from '../../../ui/page/PageBase';
import { GuideId } from '../../../ui/registry/GuideId';
import { PageId } from '../../../ui/registry/PageId';
import { pages as selector } from '../../competitions/pages';
import { pages as notices } from '../notices/pages';
import type { PublicityStreet } from './PublicityStreet';
import { pages } from './pages';

/**
 * A bare page in place of the lock mask. Its `setData` drops what it is given, because the tests
 * only ask whether the mask is open.
 */
class Mask extends PageBase {
  override readonly viewName = 'LaoBanShi_XinUI';
  setData(): void {}
}

/**
 * `change` runs last in the same `tell`, so a test can add to the state below or overwrite it
 * before the page is opened.
 */
async function open(change: (server: Server) => void = () => {}) {
  const game = await openFeature(
    { ...pages, ...notices, PveEditSelStarPage: selector.PveEditSelStarPage },
    { clientDataRemoteMgr: { getIntFieldData: () => 3, getCommonBit: () => true, setPveCSXCState: vi.fn() } },
    { LockMaskPage: class extends Mask {} },
  );
  game.tell((server) => {
    const { stores, stars } = server;
    stores.SetStoreProvinceId(3);
    stores.SetStorePveId(1);
    stores.SetStoreId(0, 1);
    stores.SetStoreId(1, 2);
    stores.SetStoreMusicOpen(0, 0, 1);
    stores.SetChuanDanCount(2);
    // A flyer period that began 1200 seconds ago. The flyer test expects 00:10:00 to be left,
    // which means a period of 1800 seconds.
    stores.SetChuanDanTime(Math.floor(app.sync.serverTimeBys) - 1200);
    for (const id of [4, 5, 6]) stars.SetStarId(id - 1, id);
    change(server);
  });
  const page = await game.open(PageId.PVE_MENDIAN_XUANCHUAN, (street) =>
    street.setData(app.pveMgr.getMendDianInfoById(1)!),
  );
  // Emptied in place: the object returned below shares this array, so a new one would not be seen
  // by later messages.
  game.sent.length = 0;
  return { ...game, page, street: (page as unknown as { street: PublicityStreet }).street };
}
type Game = Awaited<ReturnType<typeof open>>;

/** Gives a flyer to the first who comes along. */
function give({ page, street }: Game): void {
  // People walk in by themselves, so time runs in steps of 30, at most 400 of them, until somebody
  // who takes taps is between 100 and 600.
  for (
    let i = 0;
    i < 400 && !street.people.some(({ x, mouseEnabled }) => mouseEnabled && x > 100 && x < 600);
    i++
  )
    pass(30);
  const person = street.people.find(({ x, mouseEnabled }) => mouseEnabled && x > 100 && x < 600)!;
  // The next hit test answers with this person, which makes the coordinates in the call below
  // meaningless. It holds for one call, so each flyer needs its own.
  vi.spyOn(street, 'at').mockReturnValueOnce(person);
  (page as unknown as { onStreet(at: object): void }).onStreet({ stageX: 0, stageY: 0 });
}

test('an artist moves from one poster to another, and nobody comes from another store', async () => {
  const game = await open(({ stores }) => {
    stores.SetStoreStarList(0, '[4,0,0,0]');
    stores.SetStoreStarList(1, '[5,0,0,0]');
  });
  await game.tap('view2');
  await game.tap('list.1');
  // Artist 5 stands in store 2, so he is refused here with a tip.
  expect(game.tips.pop()).toBe('已经上阵了哦');
  await game.tap('list.2');
  await game.tap('btn_use');
  // The message carries all four places of store 1: artist 4 stays at place 0 and 6 goes to place
  // 2. As the whole list is compared, this also proves that the refused choice sent nothing.
  expect(game.sent).toEqual([['store_xuanchuan', 1, '[4,0,6,0]']]);
});

test('flyers that are on their way count as given, and what they bring is summed up', async () => {
  const game = await open();
  expect(game.page.view.txt_time.text).toBe('00:10:00后+1张');
  give(game);
  give(game);
  // The server never answers here, so its count stays at 2. The third flyer can only be refused if
  // the page counts the two that are on their way.
  expect(game.sent.filter(([name]) => name === 'store_chuandan')).toHaveLength(2);
  expect(app.pveMgr.mendian_yuangong).toHaveLength(2);
  give(game);
  expect([game.tips.pop(), game.root.general.isOpened(PageId.PVE_MENDIAN_CHUANDAN_BUY)]).toEqual([
    '当前传单数量不足~~',
    true,
  ]);
});

test('a promotion counts each tap once, and tells what it has sold when it is over', async () => {
  const game = await open(({ player }) => {
    player.SetBanknote(5000);
    player.SetStoreSendFlyerCount(10);
    player.SetStoreTuiGuangCount(3);
  });
  await game.tap('btn_tg');
  await game.tap('btn_tg');
  // The second tap comes before the server has answered the first one, and must not be sent as
  // well.
  expect(game.sent.filter(([name]) => name === 'store_tuiguang')).toHaveLength(1);
  game.tell(({ player }) => player.SetStoreTuiGuangCount(4));
  pass(600);
  await game.tap('btn_tg');
  // The end of the promotion arrives as one change: the money falls from 5000 to 4900 and both
  // counts go back to 0.
  game.tell(({ player }) => {
    player.SetBanknote(player.GetBanknote() - 100);
    player.SetStoreTuiGuangCount(0);
    player.SetStoreSendFlyerCount(0);
  });
  pass(500);
  expect([game.root.general.isOpened(PageId.MENDIAN_TG_RESULT), game.sees('门店总销量：+400')]).toEqual([
    true,
    true,
  ]);
});

test('the guide stops the street for somebody, and whoever taps beside him gives him the flyer', async () => {
  const game = await open();
  game.root.general.close(PageId.PVE_MENDIAN_XUANCHUAN);
  // The guide step has to be set before the page opens, which is why the page from `open` is
  // closed first and another one is opened.
  (app.guideMgr as { guid_id: number }).guid_id = GuideId.QUEST_MEN_DIAN4;
  const page = await game.open(PageId.PVE_MENDIAN_XUANCHUAN, (one) =>
    one.setData(app.pveMgr.getMendDianInfoById(1)!),
  );
  const { street, onPage, onStreet } = page as any;
  onPage.call(page, game.root.general, PageId.NPC_TALK_PAGE, 2);
  // The mask opens once the guide has stopped somebody, so it serves as the signal to go on.
  for (let i = 0; i < 400 && !game.root.top.isOpened(PageId.LOCK_MASK); i++) pass(30);
  const [x] = street.people.map((person: { x: number }) => person.x);
  pass(1000);
  expect([street.people[0].x, game.root.top.isOpened(PageId.LOCK_MASK)]).toEqual([x, true]);
  // A point far outside the street hits nobody, yet the flyer goes out and the mask closes.
  onStreet.call(page, { stageX: -500, stageY: -500 });
  expect([game.sent.at(-1)?.[0], game.root.top.isOpened(PageId.LOCK_MASK)]).toEqual([
    'store_chuandan',
    false,
  ]);
});
