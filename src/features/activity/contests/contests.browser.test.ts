/*
 * Opens the contest page on a chosen server day and feeds it rankings as the server would, then
 * checks the claim buttons, the requests and the change of day. Both tests shift the server's
 * opening time instead of the clock.
 */
import { expect, test } from 'vitest';
import { app } from '../../../core/app';
import { DAY } from '../../../core/time';
import { Protocol } from '../../../net/protocol/Protocol';
import { openGame } from '../../../testing/openGame';
import { pass } from '../../../testing/openUi';
import { PageId } from '../../../ui/registry/PageId';
import { pages } from '../pages';

/**
 * These guids end in 7 like the player's own, so matching by ending would take a robot for the
 * player.
 */
const at = (place: number) => ({ guid: `robot${place}7`, name: `${place}`, time: place, force: place });

/** The window on a day of the server. The player has the id 7. */
async function openContest(day: number) {
  const game = await openGame(pages);
  // Day 1 puts the opening at the current moment, day 2 one DAY earlier.
  app.globalMgr.globalConfigObj.SetOpenTime(app.sync.serverTimeBys - (day - 1) * DAY);
  const page = await game.open(PageId.ACTIVITY_KSZD_PAGE);
  // Drops the requests made while opening, so that sent holds just those of the test.
  game.sent.length = 0;
  // Id 0 stands for all contests, and ActivityMgr ignores other answers; the one inner list
  // belongs to the first contest.
  const rank = (list: object[]) =>
    app.network.disptchHanlder(Protocol.MSG_CHIEF_LIST, { id: 0, ranks: JSON.stringify([list]) });
  return { ...game, page, rank, view: page.view?.view_ks };
}

test('the first five and then everybody can claim, whoever has a similar name', async () => {
  const { rank, view, tap, sent, tell, tips } = await openContest(1);
  const shown = () => [view.btn_first_get.visible, view.btn_server_get.visible, view.label_name0.text];
  expect(shown()).toEqual([false, false, '虚位以待']);
  // Shuffled on purpose: the name '1' on top shows that the ranking is sorted by time.
  const others = [5, 3, 1, 4, 2].map(at);
  const own = (time: number) => ({ ...at(1), guid: 'playerdata.7', time });
  // With time 6 the player comes sixth, behind five robots, and gets the common reward alone; with
  // time 3 he is within the first five and gets both.
  rank([...others, own(6)]);
  expect(shown()).toEqual([false, true, '1']);
  rank([...others, own(3)]);
  expect(shown()).toEqual([true, true, '1']);
  await tap('btn_first_get');
  await tap('btn_server_get');
  expect(sent).toEqual([
    ['chief_list_reward', 1, 1],
    ['chief_list_reward', 1, 0],
  ]);
  // Index 0 of this field belongs to the contest with id 1.
  tell(({ player }) => player.SetChiefListReward1(0, true));
  expect([view.image_first_got.visible, view.btn_first_get.visible]).toEqual([true, false]);
  // The window was left open until the contest was over.
  app.globalMgr.globalConfigObj.SetOpenTime(app.sync.serverTimeBys - 9 * DAY);
  await tap('btn_server_get');
  // The count stays at the two earlier claims, so the late tap sent nothing.
  expect([tips, sent.length]).toEqual([['活动时间已结束~'], 2]);
});

test('midnight brings the contests of the new day', async () => {
  const { page } = await openContest(1);
  const shown = () => [page.view!.item1.visible, page.view!.item2.visible, page.view!.item3.visible];
  expect(shown()).toEqual([true, false, false]);
  app.globalMgr.globalConfigObj.SetOpenTime(app.sync.serverTimeBys - DAY);
  // One second lets the page's checkDay notice that the server day is now 2.
  pass(1000);
  expect(shown()).toEqual([true, true, false]);
});
