/*
 * Tries out openGame itself: whether taps find the right control among stacked pages, and whether
 * a change on the server's side arrives in the player's data.
 */
import { expect, test, vi } from 'vitest';
import { pages } from '../ui/popups/pages';
import { PageId } from '../ui/registry/PageId';
import { openGame } from './openGame';

test('a finger reaches what lies in front, by its name or its text, and nothing below', async () => {
  const game = await openGame(pages);
  const [below, above] = [vi.fn(), vi.fn()];
  await game.open(PageId.ONEBUTTONEALERT, (page) => page.setInfo('下面', below, undefined, '好的'));
  expect(game.sees('上面')).toBe(false);
  await game.open(
    PageId.ONEBUTTONEALERT,
    (page) => page.setInfo('上面', above, undefined, '好的'),
    'topUnder',
  );
  // Both pages show this text, and the search runs from front to back, so the one in topUnder gets
  // the tap.
  await game.tap('好的');
  expect([below, above].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
  game.root.topUnder.close(PageId.ONEBUTTONEALERT);
  // With the upper page closed, the same search ends at the button below.
  await game.tap('btn_sure');
  expect(below).toBeCalledTimes(1);
  await expect(game.tap('btn_nobody')).rejects.toThrow('btn_nobody');
});

test('the game hears what the server changes and answers, and the test what it asks for', async () => {
  const game = await openGame(pages);
  // No waiting is needed: tell writes and reads the data before it returns.
  game.tell(({ player }) => player.SetName('1_1,Bob'));
  expect(game.player.GetName()).toBe('1_1,Bob');
});
