/*
 * Plays the grid game through its pages, with answers given by the test and a clock moved by pass.
 * openMain makes it the day of the grid game and opens the main page, from which three of the four
 * tests go on. game.sent holds the calls made to the server.
 */
import { expect, test, vi } from 'vitest';
import { clock, EngineEvent, stage } from '../../../engine';
import { openGame } from '../../../testing/openGame';
import { loaded, pass } from '../../../testing/openUi';
import { PageId } from '../../../ui/registry/PageId';
import { pages } from '../pages';
import { CP_ID_ARR } from './score';

const GRID = 3;

async function openMain() {
  const game = await openGame(pages);
  game.tell(({ player }) => player.SetCurGameType(GRID));
  await game.open(PageId.GRID_GAME_MAIN);
  const isOpen = (id: number) => game.root.general.isOpened(id);
  return { ...game, isOpen };
}

test('cells light up in time, a tap counts, and the end tells the server', async () => {
  const game = await openMain();
  await game.tap('btn_go');
  await game.tap('btn_1');
  expect([game.sent, game.isOpen(PageId.GRID_GAME_MODE)]).toEqual([[['game_jzds_start', 1]], false]);
  const { view } = game.root.general.getPage(PageId.GRID_GAME)!;
  const isLit = (cell: 1 | 2) => view[`grid_${cell}`].box_show.visible;
  // A tap before the start brings no points.
  await game.tap('grid_1');
  expect(view.clip_score.value).toBe('0');
  await game.tap('image_start');
  // The first note comes at 930.
  pass(100, 20);
  // Its cell lights up 750 before the note, at 180, and the time is 100.
  expect(isLit(1)).toBe(false);
  pass(700, 20);
  expect([isLit(1), isLit(2)]).toEqual([true, false]);
  // At 800 the tap is 130 early, within the 250 of a perfect hit: 2400 * 10 / 460 makes 52.
  view.grid_1.fire(EngineEvent.MOUSE_DOWN, { time: clock.now });
  // One of 46 notes, met as well as can be.
  expect([view.clip_score.value, isLit(1)]).toEqual(['52', false]);
  // The next one is at 1681, and the game hears of the tap after a slow frame.
  pass(880, 20);
  // By 1980 the note's stay, which ends at 1831, has passed, but the tap of 1680 is just 1 early
  // and counts. As the second hit in a row it is worth 11 tenths, and 21 tenths in all make 109.
  pass(300, 300);
  view.grid_2.fire(EngineEvent.MOUSE_DOWN, { time: clock.now - 300 });
  expect(view.clip_score.value).toBe('109');
  pass(60_000, 100);
  const [, type, score] = game.sent.at(-1)!;
  expect([game.sent.length, type]).toEqual([2, 1]);
  // All others were missed.
  expect(score).toBe(Math.floor((2400 * (1 + 1.1 + 44 * 0.4)) / 46));
  game.answer('OPRATE_YXZX_END_JZDS', { reward: [1, 5, 1, 5] });
  await loaded();
  expect(game.isOpen(PageId.GRID_GAME_RESULT)).toBe(true);
  // Closing the result page runs leave, which closes the game and opens the main page.
  game.root.general.close(PageId.GRID_GAME_RESULT);
  await loaded();
  pass(500);
  expect([game.isOpen(PageId.GRID_GAME), game.isOpen(PageId.GRID_GAME_MAIN)]).toEqual([false, true]);
});

test('a quick challenge is played once, however often it is tapped', async () => {
  const game = await openMain();
  await game.open(PageId.GRID_GAME_MODE, (page) => page.setData(true));
  // Both taps come before the answer, so the second must send nothing.
  await game.tap('btn_3');
  await game.tap('btn_3');
  pass(200);
  expect(game.sent.map(([name, type]) => [name, type])).toEqual([
    ['game_jzds_start', 3],
    ['game_jzds_end', 3],
  ]);
  const [, , score] = game.sent[1];
  game.answer('OPRATE_YXZX_END_JZDS', { reward: [] });
  await loaded();
  const { view } = game.root.general.getPage(PageId.GRID_GAME_RESULT)!;
  expect([view.clip_score.value, view.label_none.visible]).toEqual([`${score}`, true]);
});

test('without a play, or on the day of another game, nothing begins', async () => {
  const game = await openMain();
  game.tell(({ player }) => player.SetGameCenterCount(2, 3));
  await game.tap('btn_go');
  game.tell(({ player }) => player.SetCurGameType(1));
  await game.tap('btn_go');
  expect([game.tips, game.isOpen(PageId.GRID_GAME_MODE)]).toEqual([['次数不足！~', '游戏未开启！~'], false]);
  expect(CP_ID_ARR).toHaveLength(3);
});

test('keys of the keypad are written down as cells', async () => {
  const game = await openGame(pages);
  const { view } = await game.open(PageId.GRID_CONFIG);
  // Makes key events count at the test's clock instead of at their own time stamps.
  vi.spyOn(clock, 'timeOf').mockImplementation(() => clock.now);
  const press = (code: string) => stage.fire(EngineEvent.KEY_DOWN, new KeyboardEvent('keydown', { code }));
  press('Numpad7');
  expect(view.text_config.text).toBe('\n0,1,');
  await game.tap('btn_start');
  const begun = clock.now;
  pass(930, 10);
  // The keypad is laid over the grid as it looks: 7 at its top left is cell 1, and 3 at its bottom
  // right is cell 9. KeyA must add nothing.
  press('Numpad3');
  press('KeyA');
  expect(view.text_config.text).toMatch(/^\n\d+,9,$/);
  expect(clock.now - begun).toBeGreaterThan(900);
});
