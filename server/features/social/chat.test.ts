/*
 * Lets several companies chat through the test server and checks what arrives at the others. Lines
 * are read from a client's own copy of the chat, while refusals are read from the first value of
 * an answer. The second test looks up the speakers of the award show.
 */
import { expect, test } from 'vitest';
import { GlobalWorldMsgData } from '../../../src/objects/global/GlobalWorldMsgData';
import type { TestClient } from '../../game/TestClient';
import { enter, enterGrown } from '../../game/testServer';

test('players read each other, and nothing that one writes is markup for the other', async () => {
  const [anna, berta] = [await enter('anna'), await enter('berta')];
  // Gives the client's object the getters of its class. It stays the same object, so it can be
  // read again after later lines.
  const chatOf = ({ objects }: TestClient): GlobalWorldMsgData =>
    Object.setPrototypeOf(objects.globalworldmsg, GlobalWorldMsgData.prototype);
  const chat = chatOf(berta);
  const heard = () => {
    // The number is one ahead of the last line's place, which holds as long as the ring has not
    // come round.
    const place = chat.GetLocalChatMaxId() - 1;
    return [chat.GetLocalChatGuid(place), chat.GetLocalChatMsg(place)];
  };
  await anna.ask('chat_send', 2, "<a href='event:page|5'>你好</a>😀");
  await berta.ask('sync_mstime', 0, 0, 0);
  const words = '&lt;a href=&apos;event:page|5&apos;&gt;你好&lt;/a&gt;😀';
  expect(heard()).toEqual([`${anna.company.id}`, words]);

  // She may speak once more from a window that she has opened anew.
  anna.call('chat_send', 2, 'again');
  // If all of it happens in second 100, the first line is due at 100, the next at 104, which is
  // just within the pause of 4, and this one at 108, which is too far ahead.
  expect((await anna.ask('chat_send', 2, 'and again'))[0]).toBe('OPRATE_CHAT_COOLING');
  expect((await berta.ask('chat_send', 2, 'x'.repeat(500)))[0]).toBe('OPRATE_CHAT_ERROR_CONTENT');
  expect((await berta.ask('chat_send', 6, 'hello'))[0]).toBe('OPRATE_CHAT_NOT_JITUAN');
  expect((await berta.ask('chat_send', 1, 'I am the server'))[0]).toBe('OPRATE_CHAT_ERROR_TYPE');
  // Still the line from before, so none of the refused ones was written.
  expect(heard()[1]).toBe('again');
  // Those on another server can't become friends with them, and don't hear them.
  expect(chatOf(await enterGrown('dora')).GetLocalChatMaxId()).toBe(0);
});

test('who speaks at the award show can be looked up', async () => {
  const anna = await enter('carla');
  anna.call('get_pingjiang_chat', '');
  const { data } = await anna.next('get_pingjiang_chat');
  for (const { guid, name } of JSON.parse(data)) {
    // Asks for one speaker at a time, so that each answer belongs to the guid just sent.
    anna.call('query_player_info', guid, 0, 0, 0, 0);
    const { info } = await anna.next('query_player_info_result');
    expect(JSON.parse(info)).toMatchObject({ guid, name });
  }
});
