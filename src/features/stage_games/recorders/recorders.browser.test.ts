/*
 * Opens both recorder pages in a test game and sends keys through the stage, stepping the clock
 * between down and up. The written lines are compared by pattern, which leaves the start time open
 * and gives the held time a little room.
 */
import { expect, test } from 'vitest';
import { clock, EngineEvent, stage, TextArea } from '../../../engine';
import { openGame } from '../../../testing/openGame';
import { PageId } from '../../../ui/registry/PageId';
import { pages } from '../pages';

/** A key is pressed for some milliseconds. */
function press(code: string, ms: number): void {
  // One kind of DOM event serves for down and up, because the pages listen for the event fired on
  // the stage. It is made anew each time for a fresh time stamp.
  const event = () => new KeyboardEvent('keydown', { code });
  stage.fire(EngineEvent.KEY_DOWN, event());
  clock.step(ms);
  stage.fire(EngineEvent.KEY_UP, event());
}

test('keys that are pressed to a song are written down', async () => {
  const game = await openGame(pages);
  const page = await game.open(PageId.OSU_CONFIG);
  const { text_config, label_interval } = page.view;
  // Before the start button is tapped a key leaves no line.
  press('Space', 100);
  expect([text_config.text, label_interval.text]).toEqual(['', '1500']);
  await game.tap('btn_start');
  press('Space', 100);
  press('Space', 900);
  const lines = text_config.text.trim().split('\n');
  expect(lines).toHaveLength(2);
  expect(lines[0]).toMatch(/^\d+,0,1,1,0,\[点击\],$/);
  expect(lines[1]).toMatch(/^\d+,1,1,2,(89|90)\d,\[长按\],$/);
});

test('the recorder of two keys closes with a key', async () => {
  const game = await openGame(pages);
  const page = await game.open(PageId.LUZHI_CONFIG);
  const output = page.view.children.find((node) => node instanceof TextArea) as TextArea;
  press('KeyD', 500);
  expect(output.text).toMatch(/^\n\d+,1,1,(49|50)\d,$/);
  press('KeyJ', 10);
  expect(game.root.general.getPage(PageId.LUZHI_CONFIG)).toBeUndefined();
});
