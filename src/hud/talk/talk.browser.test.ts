/*
 * Sends chat messages through a bare dispatcher into an opened HUD and reads what becomes of them:
 * the line of the last words, or the bar of announcements above the pages. The type of a message
 * decides between the two, and those that fit neither must leave no trace.
 */
import { expect, test } from 'vitest';
import { EventDispatcher } from '../../engine';
import { openHud } from '../../testing/openHud';

/**
 * The name carries a server in front, which the chat line shows as s1.
 */
const line = (type: number, content: string, chat_select = 0) => ({
  type,
  chat_select,
  content,
  name: '1_1,Bob',
});

async function openWithChat(last?: object) {
  const chatMgr = Object.assign(new EventDispatcher(), { getLastContent: () => last });
  const opened = await openHud({ managers: { chatMgr } });
  // The whole list travels as a single argument, which the receiver flattens.
  return { ...opened, say: (...lines: object[]) => chatMgr.event('chat_msg_single_changed', [lines]) };
}

test('the line shows what was said last, and only in the channels of everybody', async () => {
  const { view, say } = await openWithChat(line(5, 'secret'));
  const shown = [view.label_Chat.innerHTML];
  for (const words of [line(4, 'hello'), line(6, 'guild'), line(5, 'secret'), line(1, 'system')]) {
    say(words);
    shown.push(view.label_Chat.innerHTML);
  }
  // Type 5 belongs to no shown channel, and type 1 without the selection 999 is no announcement,
  // so the guild's words stay.
  expect(shown).toEqual([
    '当前还没人说话哦！',
    '【世界】s1.Bob:hello',
    '【商会】s1.Bob:guild',
    '【商会】s1.Bob:guild',
    '【商会】s1.Bob:guild',
  ]);
});

test('words of players are no markup, but their faces are pictures', async () => {
  const { view, say } = await openWithChat();
  say(line(4, '<img src="x">[微笑]'));
  // The text is escaped before the faces are put in; the other way round, their tags would be
  // escaped too.
  expect(view.label_Chat.innerHTML).toMatch(/:&lt;img src=&quot;x&quot;&gt;<img src='ui\/face\/face_0.png'/);
});

test('the longest words of a player end in the bar', async () => {
  const { view, say } = await openWithChat();
  say(line(4, '好'.repeat(50)));
  expect(view.label_Chat.textWidth).toBeLessThanOrEqual(view.label_Chat.width);
});

test('announcements run one after the other; six wait, and the last makes room for a new one', async () => {
  const { hud, view, say, wait } = await openWithChat();
  const { box_laba, txt_notice } = view;
  expect([box_laba.parent === view, box_laba.visible]).toEqual([false, false]);
  // All eight arrive before a frame has passed. Six fill the queue; then 6 takes the place of 5,
  // and 7 that of 6.
  say(...[0, 1, 2, 3, 4, 5, 6, 7].map((i) => line(1, `news ${i}`, 999)));
  const seen: string[] = [];
  // The bar is still hidden before the first frame, hence the exception for the first round.
  for (let i = 0; i < 200 && (i === 0 || box_laba.visible); i++) {
    wait(160);
    if (seen.at(-1) !== txt_notice.innerHTML) seen.push(txt_notice.innerHTML);
    // Pushes the text along, as 160 milliseconds alone move it less than 10 pixels.
    if (box_laba.visible) txt_notice.x -= 200;
  }
  expect(seen).toEqual(['news 0', 'news 1', 'news 2', 'news 3', 'news 4', 'news 7']);
  expect([box_laba.visible, txt_notice.x]).toEqual([false, 8]);
  hud.close();
  // The bar hangs above the pages and not in the view of the HUD, so closing has to destroy it
  // separately.
  expect(box_laba.destroyed).toBe(true);
});
