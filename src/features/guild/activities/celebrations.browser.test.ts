/*
 * Runs the pages of the negotiation and the banquet in a game opened by `openGame`, with the
 * server played by the test. `tell` changes the data of the player and the guild, `answer`
 * delivers the result of an operation, and `pass` lets time go by for timers and animations.
 * `openGuild` prepares the common state and its helpers; `requests` empties the list of what was
 * sent, so each check sees what came after the last one.
 */
import { expect, test, vi } from 'vitest';
import { app } from '../../../core/app';
import { HOUR } from '../../../core/time';
import { Protocol } from '../../../net/protocol/Protocol';
import { PlayerData } from '../../../objects/player/PlayerData';
import { openGame } from '../../../testing/openGame';
import { pass } from '../../../testing/openUi';
import { PageId } from '../../../ui/registry/PageId';
import { pages } from './pages';

const [MEMBER, CHAIRMAN] = [0, 1];
const PREPARATION = 300;

/** The game with a guild of which the player, number 7, is a member. */
async function openGuild(post = CHAIRMAN) {
  const game = await openGame(pages);
  game.tell(({ player, guild }) => {
    player.SetJiTuanGuid('jituanmain.5');
    guild.SetMemberGuid(0, '7');
    guild.SetMemberZhiWei(0, post);
    guild.SetFund(60_000);
  });
  // The mock keeps the question from being shown, but records its arguments for `confirm`.
  const alert = vi.spyOn(game.root, 'alert').mockReturnValue();
  // Runs the second argument of the latest alert, as if the player had agreed. It fails if nothing
  // has been asked yet.
  const confirm = () => alert.mock.lastCall![1]!();
  /** What was asked for since the last time, without the questions for the log. */
  const requests = () => game.sent.splice(0).filter(([name]) => name !== 'jituan_atc_hdl_log');
  // Only changes the player's data. The result of the hand comes separately, through `answer`.
  const step = (to: number, count = 1) =>
    game.tell(({ player }) => {
      player.SetJtCaiQuanCount(count);
      player.SetJtCaiQuanId(to);
    });
  // The start is kept in whole seconds of server time, so a banquet can be put at a chosen point
  // of its course.
  const begin = (secondsAgo: number) =>
    game.tell(({ guild }) => guild.SetJiTuanHdlTime(Math.floor(app.sync.serverTimeBys) - secondsAgo));
  return { ...game, alert, confirm, requests, step, begin };
}

type Game = Awaited<ReturnType<typeof openGuild>>;

/** The server has decided a hand; its popup closes by itself. */
async function endHand({ answer }: Game, id: number, state: number, hand = 0): Promise<void> {
  answer('OPRATE_JITUAN_ACT_CQ_SUCCESS', { id, state, hand_state: hand });
  // The popup closes 3600 ms after it opens; 3700 is just beyond that.
  pass(3700);
}

test('a negotiation is begun, won hand by hand, and the last one claims by itself', async () => {
  const game = await openGuild();
  const page = await game.open(PageId.GROUP_TALK);
  await game.tap('view_hand_0');
  // A hand before the start gives a tip and sends nothing, as the requests below confirm.
  expect(game.tips).toEqual(['选择开始谈判~']);
  await game.tap('btn_go');
  game.step(1);
  await game.tap('view_hand_2');
  await game.tap('view_hand_1');
  expect(game.requests()).toEqual([
    ['jituan_atc_cq', 0, 0],
    ['jituan_atc_cq', 1, 2],
  ]);
  // The step is one more than the hands won, so steps 2 to 5 stand for four wins. Each step is
  // told before its result, the order that `playedHand` expects.
  for (const id of [2, 3, 4, 5]) {
    game.step(id);
    await endHand(game, id, 0);
  }
  expect([page.view.lab_rate.text, page.view.btn_close.visible]).toEqual(['700%', false]);
  // A draw is no step.
  await endHand(game, 5, 1);
  expect(game.requests()).toEqual([]);
  // The fifth win leads to step 6, and the reward is asked for without a tap.
  game.step(6);
  await endHand(game, 6, 0);
  expect(game.requests()).toEqual([['jituan_atc_cq_reward']]);
  // Without an answer the player can leave.
  expect(page.view.btn_close.visible).toBe(false);
  pass(3100);
  expect(page.view.btn_close.visible).toBe(true);
  // Back at step 0 with three negotiations begun, the day is over: no start button, but the
  // finished mark.
  game.step(0, 3);
  expect([game.sees('btn_go'), game.sees('img_finish')]).toEqual([false, true]);
});

test('what a hand has brought is seen after it, and a refused one can be played again', async () => {
  const game = await openGuild();
  game.step(2);
  const page = await game.open(PageId.GROUP_TALK);
  await game.tap('view_hand_0');
  // The refusal frees the hands again. Without it the next tap would send nothing, and the count
  // of two requests at the end would fail.
  game.answer('OPRATE_JITUAN_ACT_CQ_FAILURE');
  await game.tap('view_hand_1');
  game.step(3);
  // The step is already 3, but the page keeps the old rate so that it does not give away the
  // result before the popup has shown it.
  expect(page.view.lab_rate.text).toBe('100%');
  game.answer('OPRATE_JITUAN_ACT_CQ_SUCCESS', { id: 3, state: 0, hand_state: 1 });
  // Between 2500 and 3000 ms: the other hand is visible and the result is not yet.
  pass(2600);
  const popup = app.uiRoot.general.getPage(PageId.GROUP_TALK_RESULT)!;
  // Step 3 after a win means that hand 2 was played. The player showed 1, and `houseHand` gives (1
  // + 1) % 3 = 2 for the loser.
  expect([popup.view.clip_count.value, popup.view.img_robot.skin]).toEqual(['2', 'ui/jituan_tp/tu_qt2.png']);
  // Together with the 2600 before, this is 3700 ms, so the popup has closed and the new rate may
  // appear.
  pass(1100);
  expect(page.view.lab_rate.text).toBe('220%');
  expect(game.requests().length).toBe(2);
});

test('after a lost hand the player pays for luck, or takes what he has', async () => {
  const game = await openGuild();
  game.step(3);
  await game.open(PageId.GROUP_TALK);
  await endHand(game, 3, 2);
  // The price has to be covered, or `buy` would not decide anything.
  game.tell(({ player }) => player.SetDiamond(100));
  await game.tap('btn_buy');
  expect(game.requests()).toEqual([['jituan_atc_cq', 2, 0]]);
  await endHand(game, 3, 2);
  // Goes to the ending, back to the price and to the ending again, to show that only the last
  // button decides.
  await game.tap('btn_close_state');
  await game.tap('btn_return');
  await game.tap('btn_close_state');
  await game.tap('btn_sure');
  expect(game.requests()).toEqual([['jituan_atc_cq_reward']]);
});

test('ending early is asked for, and ends with the guild', async () => {
  const game = await openGuild();
  game.step(2);
  const page = await game.open(PageId.GROUP_TALK);
  await game.tap('btn_end');
  expect(game.requests()).toEqual([]);
  game.confirm();
  expect(game.requests()).toEqual([['jituan_atc_cq_reward']]);
  game.tell(({ player }) => player.SetJiTuanGuid(''));
  pass(16);
  expect(page.isOpened).toBe(false);
});

test('only the leaders open a banquet, out of the fund of the guild', async () => {
  const game = await openGuild(MEMBER);
  await game.open(PageId.GROUP_ACTIVITY_BANQUET);
  await game.tap('btn_open');
  expect([game.tips, game.requests()]).toEqual([['只有会长和副会长可开启哦~'], []]);
  // The post changes while the page is open; it is read at the tap, so the same button now works.
  game.tell(({ guild }) => guild.SetMemberZhiWei(0, CHAIRMAN));
  await game.tap('btn_open');
  // The first request is still unanswered, so this second tap sends nothing.
  await game.tap('btn_open');
  expect(game.requests()).toEqual([['jituan_atc_open_hdl']]);
});

test('a banquet goes from the preparation to the meal and to its end', async () => {
  const game = await openGuild();
  // Two seconds of the preparation are left, enough to look at it before the clock moves on.
  game.begin(PREPARATION - 2);
  const { view } = await game.open(PageId.GROUP_ACTIVITY_BANQUET);
  expect([view.btn_go.label, view.label_lv.text, view.image_food0.visible]).toEqual(['宴席筹备', '1', false]);
  game.tell(({ guild }) => {
    guild.SetJiTuanHdlLv(3);
    guild.SetJiTuanHdlExp(70);
  });
  // Level 3 serves dish 1 but not yet dish 2, and the bar tells 70 of the 140 the level asks for.
  expect([view.image_food1.visible, view.image_food2.visible, view.label_progressBar.text]).toEqual([
    true,
    false,
    '70/140',
  ]);
  const now = app.sync.serverTimeBys;
  // Five seconds later the preparation is over by three. The page notices at its next tick, hence
  // the second that passes below.
  const clock = vi.spyOn(app.sync, 'serverTimeBys', 'get').mockReturnValue(now + 5);
  pass(1000);
  expect(view.btn_go.label).toBe('前往用餐');
  await game.tap('btn_go');
  await game.tap('btn_go');
  expect(game.requests()).toEqual([['jituan_atc_hdl_reward']]);
  // The bit marks the meal as eaten, which replaces the button with the finished mark.
  game.tell(({ player }) => player.SetPlayerBit(PlayerData.BIT_IS_GET_JT_HDL, true));
  expect([view.btn_go.visible, view.image_over.visible]).toEqual([false, true]);
  clock.mockReturnValue(now + HOUR);
  pass(1000);
  expect([view.box_info.visible, view.image_over_open.visible, view.btn_open.visible]).toEqual([
    false,
    true,
    false,
  ]);
});

test('what members do runs through the bar, with their names as they are', async () => {
  const game = await openGuild();
  game.begin(10);
  const { view } = await game.open(PageId.GROUP_ACTIVITY_BANQUET);
  const log = (...names: string[]) =>
    app.network.disptchHanlder(Protocol.MSG_JITUAN_ATC_HDL_LOG, {
      type: 0,
      data: JSON.stringify(
        names.map((name) => ({ name: `1_1,${name}`, food_id: 640, add_exp: 10, time: 5 })),
      ),
    });
  log('<b>甲');
  // The bar appears after 1000 * (650 - 550) / 60 = 1667 ms, when the text has reached it.
  pass(2000);
  expect(view.box_laba.visible).toBe(true);
  // The name arrives with markup in it and has to be escaped, since the notice is set as HTML.
  expect(view.label_notice.innerHTML).toContain('成员&lt;b&gt;甲为宴会添加了');
  // Another log does not cut it off.
  log('乙');
  expect(view.label_notice.innerHTML).toContain('甲');
  pass(30_000);
  expect(view.label_notice.innerHTML).toContain('乙');
  await game.tap('btn_record');
  // A log replaces the one before, so the record holds just the one entry of the second.
  expect(app.uiRoot.general.getPage(PageId.GROUP_ACTIVITY_BANQUET_RECORD)!.view.list.array.length).toBe(1);
});

test('a member brings what he has, or buys it, and no more than he may', async () => {
  const game = await openGuild();
  game.begin(10);
  game.tell(({ player, items }) => {
    player.SetDollar(100_000);
    items.SetEntry(1000, 640);
    items.SetItemCount(1000, 1);
  });
  const { view } = await game.open(PageId.GROUP_ACTIVITY_BANQUET_ADD);
  // Without the item the player is offered to buy it, with one in the bag to add it.
  for (const count of [0, 1]) {
    game.tell(({ items }) => items.SetItemCount(1000, count));
    expect([view.btn_add0.visible, view.btn_add1.visible]).toEqual([count === 0, count === 1]);
  }
  await game.tap('btn_add1');
  await game.tap('btn_add1');
  // The higher count is the answer to the first addition; only now can another one be sent.
  game.tell(({ player }) => player.SetJtHdlCount(1));
  await game.tap('list.1');
  expect([view.btn_add0.visible, view.btn_add1.visible, view.label_add.text]).toEqual([true, false, '+20']);
  await game.tap('btn_add0');
  expect(game.requests()).toEqual([
    ['jituan_atc_hdl_add', 1],
    ['jituan_atc_hdl_add', 2],
  ]);
  // Three additions are the limit here, so both buttons give way to the finished mark.
  game.tell(({ player }) => player.SetJtHdlCount(3));
  expect([view.btn_add0.visible, view.btn_add1.visible, view.image_over.visible]).toEqual([
    false,
    false,
    true,
  ]);
});

test('the hall leads to both, and tells the rules', async () => {
  const game = await openGuild();
  await game.open(PageId.GROUP_ACTIVITY);
  pass(1000);
  await game.tap('list.1.box_view');
  expect(app.uiRoot.general.isOpened(PageId.GROUP_ACTIVITY_BANQUET)).toBe(true);
});

test('a moment at the table is told letter by letter, or at once', async () => {
  const game = await openGuild();
  const { view } = await game.open(PageId.GROUP_ACTIVITY_BANQUET_RESULT);
  // Long enough for some letters, too short for the whole text. The tap then completes it and
  // brings the close button.
  pass(400);
  expect([view.lab_typer.text.length < 15, view.btn_close.visible]).toEqual([true, false]);
  await game.tap('box_click');
  expect([view.lab_typer.text.length > 15, view.btn_close.visible, view.box_click.visible]).toEqual([
    true,
    true,
    false,
  ]);
});
