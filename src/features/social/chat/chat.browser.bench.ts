/*
 * Measures the script cost of a frame while the chat holds ten thousand lines: at rest, while
 * scrolling, and with a line added each time. The game is opened, filled and run until it settles
 * before the drawing calls are put out of action and the measuring starts.
 */
import { bench, describe } from 'vitest';
import { app } from '../../../core/app';
import { clock, stage } from '../../../engine';
import { ChatMessage } from '../../../objects/global/ChatMessage';
import { openGame } from '../../../testing/openGame';
import { PageId } from '../../../ui/registry/PageId';
import { pages } from '../pages';
import { ChatMgr } from './ChatMgr';

const LINES = 10_000;
const game = await openGame(pages);

/**
 * Fifty speakers take turns, a minute apart, and the text is repeated one to three times so that
 * the rows differ in height.
 */
const said = (i: number) =>
  new ChatMessage().init({
    ...{
      guid: `robot${i % 50}`,
      name: `公司${i % 50}`,
      head: 'ui/q_head/head_3.jpg',
      type: 2,
      sex: 1,
      viplv: i % 9,
    },
    ...{ time: i * 60, titleId: 0, chat_select: ChatMgr.TYPE_LOCAL },
    content: `第${i}句：今晚的演唱会有人一起去吗？[微笑]`.repeat(1 + (i % 3)),
  });
const chat = await game.open(PageId.CHAT);
app.chatMgr.updataChat(
  Array.from({ length: LINES }, (_, i) => said(i)),
  [],
);

/** Script alone: the drawing itself is the device's. */
const { gl } = stage.renderer;
// Replaced by empty functions after the page has opened, so the frames measured below issue none
// of these calls.
for (const call of ['drawElements', 'drawArrays', 'bufferData', 'bufferSubData', 'clear'] as const)
  gl[call] = () => {};

const frame = () => {
  clock.step(16);
  stage.frame();
};
// Nearly a second of game time, 60 × 16 ms, which takes the page past its delayed start.
for (let i = 0; i < 60; i++) frame();

/**
 * Shared by the benches. For next(2000) the position runs from 2000 at step 0 down to 0 at step 50
 * and up to 2000 at step 100.
 */
let step = 0;
/** Back and forth, faster than a finger. */
const next = (length: number) => Math.abs(((step++ * 40) % (2 * length)) - length);

describe(`a frame of a chat of ${LINES} lines`, () => {
  bench('at rest', frame);
  bench('while it scrolls', () => {
    chat.view.panel_chat.scrollTo(next(2000));
    frame();
  });
  bench('with another line', () => {
    app.chatMgr.updataSigleChat([said(LINES + step++)]);
    frame();
  });
});
