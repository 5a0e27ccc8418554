/*
 * Drives the pages of the songs, music boxes and blessings as a player would, against a server
 * that the tests play themselves. A test sets the player's data through `tell`, opens a page,
 * presses its buttons and then compares the view and the requests in `sent`. Answers of the server
 * are given by hand with `answer`, so a test decides what happens between a request and its
 * result. Animations and countdowns move on through `pass`, and the expected values rest on the
 * real template tables.
 */
import { expect, test, vi } from 'vitest';
import { app } from '../../../core/app';
import { Image, type List } from '../../../engine';
import { ItemData } from '../../../objects/player/ItemData';
import { PlayerData } from '../../../objects/player/PlayerData';
import type { Server } from '../../../testing/connect';
import { openFeature } from '../../../testing/openFeature';
import { loaded, pass } from '../../../testing/openUi';
import { press } from '../../../testing/press';
import { PageBase } from '../../../ui/page/PageBase';
import { PageId } from '../../../ui/registry/PageId';
import { pages } from './pages';

const NOTE = 142;

/** Stands for the pages that these lead to. */
class Other extends PageBase {
  override readonly viewName = 'Tips_1UI';
  /**
   * Keeps the arguments of the last `setData`, so that a test can see what a page was opened with.
   */
  told: unknown[] = [];
  setData(...told: unknown[]): void {
    this.told = told;
  }
}
const others = { CommonItemPage: Other, TongyongBuyTimesPage: Other };

/** The slots hold songs of the grades 5, 3, 3 and 6. */
async function openSongs(change: (server: Server) => void = () => {}) {
  const game = await openFeature(pages, {}, others);
  // The fourth argument is what follows once the reward has been shown. Calling it at once lets
  // the flow go on without the display.
  const reward = vi.spyOn(game.root.topUnder, 'showReward').mockImplementation((...[, , , done]) => done?.());
  game.tell((server) => {
    const { player } = server;
    player.SetForce(1000);
    player.SetVip(1);
    player.SetMingQuJinDuId(1);
    [13, 1, 2, 19].forEach((song, slot) => {
      player.SetYuePuId(slot, song);
      player.SetYuePuLv(slot, 15);
    });
    // Runs last, so a test can replace the values set above before the page opens.
    change(server);
  });
  const { view } = await game.open(PageId.PVE_YZ_MQTZ_PAGE);
  pass(1500, 50);
  return {
    ...game,
    view,
    reward,
    // Empties the record of requests, so each call tells only what was sent since the one before.
    asked: () => game.sent.splice(0).filter(([name]) => name === 'mingqu_challenge'),
  };
}
/**
 * Pairs each grade with the slot that the song came from, since sorting moves the rows away from
 * their slots.
 */
const stars = ({ list }: { list: List }) => list.array.map(({ starnum, index }) => [starnum, index]);

test('the simplest songs come first; the best one is for VIPs', async () => {
  const { view, tips, tap, asked } = await openSongs();
  expect(stars(view)).toEqual([
    [3, 1],
    [3, 2],
    [5, 0],
    [6, 3],
  ]);
  await tap('list.3');
  // Grade 6 is locked for this VIP level. The tap brings only a tip, and the choice stays on row
  // 2, the song of grade 5.
  expect([tips, view.list.array.findIndex(({ select }) => select)]).toEqual([['还没解锁哟~'], 2]);
  await tap('list.1');
  await tap('btn_receive');
  // Row 1 is slot 2 after sorting, and that slot holds song 2.
  expect(asked()).toEqual([['mingqu_challenge', 2, 2]]);
});

test('a song that was won shows itself, its reward and its music boxes, whatever is on offer by then', async () => {
  const { view, tap, asked, answer, tell, root, reward } = await openSongs();
  // The second press comes while the first request is still unanswered and must not send another.
  for (let i = 0; i < 2; i++) press(view.btn_receive);
  expect(asked()).toHaveLength(1);
  // Slot 0 gets a new song before the answer arrives. The result must still name the song that was
  // challenged.
  tell(({ player }) => {
    player.SetMingQuCount(1);
    player.SetYuePuId(0, 3);
  });
  answer('OPRATE_HQXH_MINGQU_SUCCESS', { award: [2, 100], box_id: [3, 5, 3] });
  await loaded();
  const result = root.general.getPage(PageId.PVE_YZ_TZ_SUCCESS)!.view;
  expect(result.label_name.text).toBe('铁塔的晚安');
  pass(9000, 50);
  expect([result.label_state.text, result.label_ratio_1.text, result.box_ts.visible]).toEqual([
    '通过',
    '100%',
    false,
  ]);
  root.general.close(PageId.PVE_YZ_TZ_SUCCESS);
  await loaded();
  // The reward appears only after the result page is closed, and the page of the boxes follows it.
  expect(reward.mock.lastCall?.[0]).toEqual([2, 100]);
  const won = root.general.getPage(PageId.PVEMQ_HDBX)!.view;
  // The boxes 3, 5 and 3 make two kinds: the first was won twice, the second once, and the third
  // row is hidden.
  expect([0, 1, 2].map((k) => won[`box_bx_${k}`].visible && won[`lab_num_${k}`].text)).toEqual([
    '2',
    '1',
    false,
  ]);
  root.general.close(PageId.PVEMQ_HDBX);
  const flying = () =>
    view.children.filter((child) => child instanceof Image && child.skin.includes('tu_yyh')).length;
  // One picture flies for each box that was won, so three and not two; after the flight they are
  // gone.
  expect(flying()).toBe(3);
  pass(2000, 50);
  expect(flying()).toBe(0);
  // The next one is simpler and stands first.
  expect([view.lab_times.text, view.list.array[0].YuePu]).toEqual(['还可挑战4/5次', 3]);
  expect(view.list.cells.map(({ x }) => x)).toEqual([0, 0, 0, 0]);
  await tap('btn_receive');
  // After the whole sequence the button sends again, so the first request no longer blocks it.
  expect(asked()).toHaveLength(1);
});

test('a loss never reads 100 %, and shows how to get better', async () => {
  const { view, answer, root } = await openSongs();
  // A draw this close to 1 is where rounding could show 100 % for a loss.
  vi.spyOn(Math, 'random').mockReturnValue(0.998);
  Object.assign(app.guideMgr, { getSysComplete: () => true });
  press(view.btn_receive);
  answer('OPRATE_HQXH_MINGQU_FAIL');
  await loaded();
  const result = root.general.getPage(PageId.PVE_YZ_TZ_SUCCESS)!.view;
  pass(9000, 50);
  expect([result.label_state.text, result.label_ratio_1.text, result.box_ts.visible]).toEqual([
    '未通过',
    '99%',
    true,
  ]);
  press(result.img_0);
  expect(root.general.isOpened(PageId.PVE_YZ_MQTZ_PAGE)).toBe(false);
  // The spy sits on the global Math, which the tests after this one share.
  vi.mocked(Math.random).mockRestore();
});

test('notes pay when no attempt is left; without either more are for sale', async () => {
  const { view, asked, root, tell } = await openSongs(({ player, items }) => {
    // Five challenges use up the attempts of the day, so the note in the bag is the only way left
    // to play.
    player.SetMingQuCount(5);
    const place = ItemData.BAG_TYPE_CAILIAO * 1000;
    items.SetEntry(place, NOTE);
    items.SetItemCount(place, 1);
  });
  expect([view.box_tool.visible, view.btn_receive.visible, view.lab_tool.text]).toEqual([true, false, '1/1']);
  press(view.btn_tool);
  expect(asked()).toHaveLength(1);
  tell(({ items }) => {
    // Takes the note away again while the page is open, so the same page has to change over to
    // selling attempts.
    items.SetEntry(ItemData.BAG_TYPE_CAILIAO * 1000, 0);
    items.SetItemCount(ItemData.BAG_TYPE_CAILIAO * 1000, 0);
  });
  press(view.btn_receive);
  expect([asked(), root.general.isOpened(PageId.TONGYONG_BUY_TIMES)]).toEqual([[], true]);
});

test('the earliest music box opens, the others wait, and those that are open can be emptied', async () => {
  const game = await openFeature(pages, {}, others);
  const { tell, sent, answer, root } = game;
  const now = 1_000_000;
  const clock = vi.spyOn(app.sync, 'serverTimeBys', 'get').mockReturnValue(now);
  tell(({ player }) => {
    player.SetDiamond(5);
    // Each pair is a box and its end time, in the order of the places. Places 0 and 1 end
    // together, and as sorting keeps equal entries in order, place 0 is the one that opens. Place
    // 2 ended 5 seconds ago and is open; place 3 gets nothing.
    const boxes = [
      [2, now + 600],
      [1, now + 600],
      [3, now - 5],
    ];
    for (const [place, [box, end]] of boxes.entries()) {
      player.SetMingQuBoxPosId(place, box);
      player.SetMingQuBoxPosTime(place, end);
    }
    // The counts are stored under the id of the box minus one: one box of kind 1 and two of kind
    // 4.
    player.SetMingQuBoxCount(0, 1);
    player.SetMingQuBoxCount(3, 2);
  });
  const { view } = await game.open(PageId.PVEMQ_MUSICBX);
  // Reads each place as the player sees it: empty, opening, or else the text of its label, which
  // says waiting or ready to collect.
  const states = () =>
    [0, 1, 2, 3].map((i) => {
      const { box_empty, box_no_finish, lab_state } = view[`view_bx_${i}`];
      return box_empty.visible ? '空' : box_no_finish.visible ? '开' : lab_state.text;
    });
  const requests = () => sent.splice(0).filter(([name]) => `${name}`.startsWith('mingqu'));
  expect([states(), view.view_bx_0.btn_finish_free.visible]).toEqual([
    ['开', '等待中', '点击领取', '空'],
    true,
  ]);
  // Neither place is open yet, so these presses send nothing.
  for (const place of [0, 1]) press(view[`view_bx_${place}`].view_reward);
  press(view.view_bx_0.btn_finish_free);
  press(view.view_bx_0.btn_finish_free);
  press(view.view_bx_2.view_reward);
  expect(requests()).toEqual([
    ['mingqu_fast_box', 0],
    ['mingqu_get_box', 2],
  ]);
  answer('OPRATE_HQXH_MINGQU_BOX_AWARD', [2, 100]);
  const opened = root.general.getPage(PageId.COMMON_ITEM_PAGE) as unknown as Other;
  // The last value is the kind of the box that lay in place 2.
  expect(opened.told).toEqual([0, [2, 100], 0, 0, 0, 3]);
  opened.close();
  tell(({ player }) => {
    player.SetPlayerBit(PlayerData.BIT_MQTZ_FIRST_FAST_FREE, true);
    // Place 0 is open now, which settles the speed-up that was waiting. Its bar fills for 1000
    // milliseconds first, so the states are read after 1100.
    player.SetMingQuBoxPosTime(0, now - 1);
    player.SetMingQuBoxPosTime(1, now + 2);
    player.SetMingQuBoxPosId(2, 0);
  });
  pass(1100, 50);
  expect([states(), view.view_bx_1.btn_finish.visible]).toEqual([['点击领取', '开', '空', '空'], true]);
  // Too dear.
  const dear = vi.spyOn(app.itemMgr, 'checkItemCount').mockReturnValue(false);
  press(view.view_bx_1.btn_finish);
  // Nothing is sent when the check fails; it was asked for 10 of item 1, the diamonds.
  expect([requests(), dear.mock.lastCall?.[0]]).toEqual([[], [1, 10]]);
  // The clock stands exactly at the end of place 1, which already counts as open; the next tick
  // notices it.
  clock.mockReturnValue(now + 2);
  pass(1000, 50);
  expect(states()[1]).toBe('点击领取');

  press(view.view_bx_3.box_empty);
  await loaded();
  const picker = root.general.getPage(PageId.PVEMQ_BXK)!.view;
  // Kind 4 comes before kind 1 because the picker puts the higher grade first.
  expect(picker.list.array.map(({ data, count }) => [data.id, count])).toEqual([
    [4, 2],
    [1, 1],
  ]);
  await game.tap('list.1');
  await game.tap('btn_sure');
  // Row 1 is kind 1, and the place is the one that was pressed, 3.
  expect(requests()).toEqual([['mingqu_add_box', 1, 3]]);
});

test('who was asked or blessed is marked; all others can be asked at once', async () => {
  // Of these three, only robot3 is expected among the friends that can be asked.
  const friends = ['7', 'robot3', 'npc'].map((guid) => ({
    guid,
    isNpc: guid === 'npc',
    name: guid,
    head: '',
    vip: 1,
    force: 5,
  }));
  // The music box page listens to this object, so it needs `on` and `off` even though no event is
  // sent.
  const socialMgr = { friendInfoArr: friends, on() {}, off() {} };
  const game = await openFeature(pages, { socialMgr }, others);
  const { tell, sent, tips } = game;
  tell(({ player }) => {
    player.SetMingQuBoxGetInviteList(
      JSON.stringify({ robot4: { guid: 'robot4', name: '安', head: '', vip: 2, force: 9 } }),
    );
    const blessings = Object.fromEntries(
      [1, 2, 3, 4, 5].map((i) => [`robot${i}`, { head: '', name: `友${i}` }]),
    );
    player.SetMingQuBoxGetZhuFuList(JSON.stringify(blessings));
  });
  const boxes = (await game.open(PageId.PVEMQ_MUSICBX)).view;
  expect(boxes.img_red.visible).toBe(true);
  const { view } = await game.open(PageId.PVEMQ_INVEST);
  pass(400, 50);
  const { view_invite, view_return } = view;
  const rows = ({ list }: { list: List }) => list.array.map(({ data, isDone }) => [data.guid, isDone]);
  const requests = () => sent.splice(0).filter(([name]) => `${name}`.startsWith('mingqu'));
  expect([rows(view_invite), view_invite.btn_tab0.visible, view_invite.lab_add.text]).toEqual([
    [['robot3', false]],
    false,
    '额外获得一件相同装备的概率+20%',
  ]);
  await game.tap('btn_sure');
  expect(requests()).toEqual([['mingqu_invite_zhufu', 0, 1, '']]);
  tell(({ player }) => player.SetMingQuBoxSendInviteList('{"robot3":1}'));
  // The only friend has been asked, so the first dot goes out; robot4 still waits for a blessing,
  // which keeps the second.
  expect([rows(view_invite), view.img_red_0.visible, view.img_red_1.visible]).toEqual([
    [['robot3', true]],
    false,
    true,
  ]);
  await game.tap('btn_sure');
  // With nobody left to ask, the button gives a tip and sends nothing.
  expect([requests(), tips]).toEqual([[], ['没有可邀请的好友哟~']]);

  view.btn_tab.selectedIndex = 1;
  pass(400, 50);
  expect(rows(view_return)).toEqual([['robot4', false]]);
  press(view_return.list.getCell(0).view.btn_zf);
  expect(requests()).toEqual([['mingqu_zhufu', 0, 'robot4']]);
  tell(({ player }) => player.SetMingQuBoxGetInviteList(''));
  expect([rows(view_return), view_return.box_jj_empty.visible]).toEqual([[], true]);
});
