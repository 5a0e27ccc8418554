/*
 * Checks the main screen from outside: what it shows of the player, when it refreshes, where its
 * buttons lead and when it calls to the ceremony. Each test opens the screen with openHud, changes
 * the player through `tell` or a stubbed manager, and reads the widgets or the calls of a spy.
 * Time moves with `wait`, which matters for all that the screen does per frame or per second.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { EventDispatcher } from '../engine';
import { openHud } from '../testing/openHud';
import { loaded } from '../testing/openUi';
import { press } from '../testing/press';
import { PageId } from '../ui/registry/PageId';
import { UIEvent } from '../ui/registry/UIEvent';
import { buttons } from './buttons';

// Pages that a press has opened get what they have asked for.
afterEach(loaded);

test('the screen tells who the player is and what his company earns', async () => {
  const { view, tell } = await openHud({ begin: (player) => player.SetVip(3) });
  expect([view.label_Name.text, view.txt_lv.text, view.clip_Vip.value]).toEqual(['Bob', 'LV.2', '3']);
  tell((player) => {
    player.SetCompanyLv(3);
    player.SetForce(125_000);
    player.SetBanknoteBenefit(50);
  });
  // 125,000 is shortened to 12.5万, and a benefit of 50 shows as 3000, sixty times as much.
  expect([view.txt_lv.text, view.clip_nl.value, view.clip_xy.value]).toEqual(['LV.3', '12.5万', '3000']);
  // The icon follows the width of the number: four digits of 13 each, plus 53.
  expect(view.image_xy.x).toBe(13 * 4 + 53);
});

test('a head is a picture of the game or of the net; any other text shows the default', async () => {
  const { view, tell } = await openHud();
  // The first is decoded before use. The last is a broken escape, which decodeURIComponent would
  // throw on, and it has to end in the default too.
  const shown = ['ui%2Fq_head%2Fa.jpg', 'https://a.b/c.png', 'ui/../secret.png', 'data:x', '%E0%A4%A'].map(
    (head) => {
      tell((player) => player.SetHead(head));
      return view.image_Head.skin;
    },
  );
  const other = expect.stringMatching(/^ui\/icon\/lead_/);
  expect(shown).toEqual(['ui/q_head/a.jpg', 'https://a.b/c.png', other, other, other]);
});

test('a rise of the ability is celebrated, but not over a recruitment', async () => {
  const { root, hud, tell } = await openHud({ begin: (player) => player.SetForce(100) });
  const show = vi.spyOn(root.topUnder, 'showAbility').mockReturnValue();
  tell((player) => player.SetForce(150));
  root.general.open(PageId.SELECT_CARD);
  tell((player) => player.SetForce(180));
  // The rise to 180 came while the recruitment page was open, so just the first one was shown.
  expect(show.mock.calls).toEqual([[100, 150]]);
  hud.updataAbility(true);
  // The rise held back is not lost: forcing it still counts from 150, the last value celebrated.
  expect(show).toHaveBeenLastCalledWith(150, 180);
});

test('however much changes, a thing is shown anew once a frame', async () => {
  const { hud, tell } = await openHud();
  const check = vi.spyOn(hud.dots, 'checkAll');
  // Four changes that concern red dots, made in one go, must end in a single check.
  tell((player) => {
    player.SetVipAwardBit(1, true);
    player.SetTourTime(5);
    player.SetAchievementExp(7);
    player.SetDailyTask('[]');
  });
  expect(check).toHaveBeenCalledTimes(1);
});

test('red dots under a page wait, and all of them come true once when it has closed', async () => {
  const { root, hud, activityMgr, view, tell, wait } = await openHud();
  const check = vi.spyOn(hud.dots, 'checkAll');
  const hasDot = () => view.btn_vip.children.some((child: any) => child.skin === 'ui/hud/tu_tips1.png');
  root.general.open(PageId.STAR_MAIN_PAGE);
  activityMgr.isDue = true;
  tell((player) => player.SetTourTime(5));
  tell((player) => player.SetTourTime(6));
  // Nothing is drawn under the page; the screen merely remembers that dots have changed.
  expect([check.mock.calls.length, hasDot()]).toEqual([0, false]);
  root.general.close(PageId.STAR_MAIN_PAGE);
  // One frame, since the refresh after the return is deferred as well. Two changes under the page
  // still make one check.
  wait(16);
  expect([check.mock.calls.length, hasDot()]).toEqual([1, true]);
});

test('every button leads somewhere: through the gate of its system, to its page or to a promise', async () => {
  const { root, view, guideMgr, tips } = await openHud();
  const opened: number[] = [];
  root.listen(
    UIEvent.PAGE_OPEN_CLOSE,
    null,
    (_layer, page, state) => void (state === 1 && opened.push(page)),
  );
  // Gives the first page that a press opened or, if there was none, the tips it showed. Both lists
  // are emptied first so that buttons do not see each other's results.
  const outcome = (name: string) => {
    tips.length = 0;
    opened.length = 0;
    press(view[name as 'btn_star']);
    // Closed again, so that the next button starts from the bare screen. The loop runs over a copy
    // because the listener can add to the list meanwhile.
    for (const page of [...opened]) root.general.close(page);
    return opened[0] ?? tips.join();
  };
  const outcomes = () => Object.fromEntries(Object.keys(buttons).map((name) => [name, outcome(name)]));
  expect(outcomes()).toMatchObject({
    btn_star: PageId.STAR_MAIN_PAGE,
    btn_set: PageId.SETTING_PAGE,
    box_xy: PageId.HUD_XIAOYI_GET_PAGE,
    btn_tutor: '敬请期待！',
    btn_bag: '敬请期待！',
    btn_checkPacket: '没有可以领取的红包了',
    box_thbx: '宝箱已失效~',
  });
  // Closes the systems 0 to 89. Buttons behind a gate now answer with it, while `btn_bag` has none
  // and keeps its promise.
  guideMgr.closed = Array.from({ length: 90 }, (_, system) => system);
  expect(outcomes()).toMatchObject({
    btn_star: 'closed',
    btn_tutor: 'closed',
    btm_friend: 'closed',
    btn_find: 'closed',
    btn_scb: 'closed',
    btn_bag: '敬请期待！',
  });
});

test('the menu folds again with the next press that leads somewhere, and with a tap on the city', async () => {
  const { hud, view, tips } = await openHud();
  press(view.btn_more);
  press(view.btn_checkPacket);
  // With no packet to fetch the press leads nowhere, and the menu stays unfolded.
  expect([tips.at(-1), hud.menu.isFolded]).toEqual(['没有可以领取的红包了', false]);
  press(view.btn_notice);
  expect(hud.menu.isFolded).toBe(true);
});

test('in a review the gift codes are hidden, and the buttons beside them close the gap', async () => {
  const { AppConfig } = await import('../core/platform/AppConfig');
  // Has to be set before the screen opens, because its init reads the flag once and places the
  // buttons then.
  vi.spyOn(AppConfig, 'passExamine', 'get').mockReturnValue(false);
  const { view } = await openHud();
  expect([view.btn_exchange.visible, view.btn_set.x, view.btn_notice.x]).toEqual([false, 316, 403]);
});

test('a task of the district lights the dot of the player, whichever place it has', async () => {
  // `isDone` is declared a line later, which works because the arrow reads it when called.
  const qiyeMgr = { handel: new EventDispatcher(), updateJiFenRed: () => isDone };
  let isDone = false;
  const { view, tell } = await openHud({ managers: { qiyeMgr } });
  expect(view.img_point.visible).toBe(false);
  isDone = true;
  // The value itself does not light the dot. The change makes the screen ask the manager again.
  tell((player) => player.SetJieQuTaskVal(11, 1));
  expect(view.img_point.visible).toBe(true);
});

test('the player is called to the ceremony once, when neither a guide nor a page is in his way', async () => {
  // The getters read `state` and `isWatched` on each call, so the test can move the ceremony on
  // while the screen runs.
  const singerMgr = Object.assign(new EventDispatcher(), {
    myRank: 12,
    isGetAward: true,
    isSingerAwardSend: false,
    getSingerAwardOpen: () => true,
    getSingerAwardState: () => [state, 0, 7, 1, 3],
    getWatchedPJ: () => isWatched,
  });
  let isWatched = false;
  let state = 2;
  const { root, view, guideMgr, wait } = await openHud({ managers: { singerMgr } });
  expect([view.clip_glm.value, view.img_wsb.visible]).toEqual(['第12名', false]);
  const opened: number[] = [];
  vi.spyOn(root.general, 'open').mockImplementation((page): any => {
    opened.push(page);
    // Opening the page counts as having watched, which is what stops a second call.
    isWatched = true;
  });
  guideMgr.guid_id = 4;
  // The ceremony is looked at about once a second, so each of these waits covers at least one
  // look.
  wait(3000);
  expect(opened).toEqual([]);
  guideMgr.guid_id = 0;
  wait(5000);
  // A page is in his way until the ceremony is over.
  isWatched = false;
  // Unwatched again but covered by a page, so this look must not call.
  const page = vi.spyOn(root.general, 'getTopKey').mockReturnValue(PageId.STAR_MAIN_PAGE);
  wait(2000);
  // By the time the page is gone the ceremony has left state 2, so the player is not called again
  // and the list keeps its one entry.
  state = 1;
  page.mockRestore();
  wait(2000);
  expect(opened).toEqual([PageId.PJ_ENTER_PAGE]);
});
