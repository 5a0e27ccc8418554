/*
 * Plays the quiz pages through taps and steps of time, and checks what was sent, which pages are
 * open and what the labels say. `play` skips the start and the rival and opens the question page
 * in a chosen round, with alerts confirmed at once. The answers of the server are given by hand
 * with `game.answer`, so a test can also hold one back or let it come late.
 */
import { expect, test, vi } from 'vitest';
import { app } from '../../../core/app';
import { openGame } from '../../../testing/openGame';
import { loaded, pass } from '../../../testing/openUi';
import { PageId } from '../../../ui/registry/PageId';
import { pages } from '../pages';

const QUIZ = 1;
const rival = { round: 1, robot_id: 3, robot_name: '林小满' };

/** The quiz in a round. Whoever leaves it means it. */
async function play(round = 1) {
  const game = await openGame(pages);
  game.tell(({ player }) => player.SetCurGameType(QUIZ));
  const page = await game.open(PageId.PARK_RESPOND_PAGE, (one) => one.setData({ ...rival, round }));
  const isOpen = (id: number) => game.root.general.isOpened(id);
  vi.spyOn(game.root, 'alert').mockImplementation((_text, confirm) => confirm?.());
  return { ...game, page, isOpen };
}

test('the quiz goes from its start past the rival to the first question', async () => {
  const game = await openGame(pages);
  game.tell(({ player }) => player.SetCurGameType(QUIZ));
  await game.open(PageId.PARK_RESPOND_MAIN_PAGE);
  // The second tap must not ask again: the whole list of what was sent is compared below, and it
  // holds one request.
  for (let time = 0; time < 2; time++) await game.tap('btn_Start');
  expect(game.sent).toEqual([['game_tnwz_start']]);
  game.answer('OPRATE_YXZX_START_TNWZ', { round: 1 });
  await loaded();
  pass(6000);
  await loaded();
  pass(100);
  expect([game.sees('btn_answer_0'), game.sees('btn_Start')]).toEqual([true, false]);
});

test('a question ends once, by its time or by both answers, and the round by its last one', async () => {
  const game = await play();
  const music = vi.spyOn(app.soundMgr, 'playMusicUrl');
  const { view } = game.page;
  pass(1300);
  expect(music.mock.calls[0][0]).toMatch(/^music\/cp\/cp_\d\.mp3$/);
  // Nobody taps here, so the first question ends by its time alone.
  pass(9000 + 1600);
  expect(view.label_title.text).toBe('题目2/3');
  await game.tap('btn_answer_0');
  // The rival answers at most two and a half seconds later.
  pass(2600 + 1500);
  expect(view.label_title.text).toBe('题目3/3');
  // The last question runs out unanswered too, and as it is 3 of 3 the result follows instead of
  // another question.
  pass(12_000);
  await loaded();
  expect(game.isOpen(PageId.PARK_RESPOND_RESULT)).toBe(true);
});

test('whoever leaves the first round goes back to the start, later ones wait for their reward', async () => {
  const first = await play();
  await first.tap('btn_back');
  // The last value is the round that was left, here 1 and further down 3.
  expect(first.sent.at(-1)).toEqual(['game_tnwz_end', 0, 1]);
  expect([first.isOpen(PageId.PARK_RESPOND_PAGE), first.isOpen(PageId.PARK_RESPOND_MAIN_PAGE)]).toEqual([
    false,
    true,
  ]);

  const third = await play(3);
  await third.tap('btn_back');
  expect([third.sent.at(-1), third.isOpen(PageId.PARK_RESPOND_PAGE)]).toEqual([
    ['game_tnwz_end', 0, 3],
    true,
  ]);
  // One pair of reward is enough to open the result page. With `win` 0 the round itself does not
  // count, so 3 - 1 = 2 rivals are named.
  third.answer('OPRATE_YXZX_END_TNWZ', { reward: [2, 500], win: 0, round: 3 });
  await loaded();
  pass(300);
  expect(third.root.general.getPage(PageId.PARK_RESULT_PAGE)?.view.label_desc.text).toBe(
    '本次游戏累积击败2个对手',
  );
  // The start opens only now, because `leaveQuiz` hands its opening over as what follows the
  // result page.
  third.root.general.close(PageId.PARK_RESULT_PAGE);
  await loaded();
  expect(third.isOpen(PageId.PARK_RESPOND_MAIN_PAGE)).toBe(true);
});

test('the end leads out of the quiz also without an answer, and one that comes late tells what was won', async () => {
  const game = await play(2);
  game.root.general.open(PageId.PARK_RESPOND_RESULT, (page) =>
    page.setData({ ...rival, round: 2, win: 0, myScore: 0, robotScore: 100, isLast: false }),
  );
  await loaded();
  pass(500);
  await game.tap('btn_end');
  expect(game.sent.at(-1)).toEqual(['game_tnwz_end', 0, 2]);
  // No answer is given in this time. Without a result there is no award, so `leaveQuiz` goes
  // straight to the start.
  pass(5100);
  await loaded();
  expect([game.isOpen(PageId.PARK_RESPOND_RESULT), game.isOpen(PageId.PARK_RESPOND_MAIN_PAGE)]).toEqual([
    false,
    true,
  ]);
  // The quiz is closed by now, but the reward is not empty and must still be shown.
  game.answer('OPRATE_YXZX_END_TNWZ', { reward: [2, 500], win: 0, round: 2 });
  await loaded();
  expect(game.isOpen(PageId.PARK_RESULT_PAGE)).toBe(true);
});
