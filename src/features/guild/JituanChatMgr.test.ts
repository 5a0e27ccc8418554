/*
 * Checks which chat lines JituanChatMgr passes on as news, by writing fields and calling its
 * update hook by hand with a stubbed chat manager.
 */
import { expect, test, vi } from 'vitest';
import { setApp } from '../../core/app';
import { SyncEvent } from '../../objects/sync/SyncEvent';
import { JituanChatMgr } from './JituanChatMgr';

test('new lines of the guild are told one by one, but none that were there before', () => {
  const chatMgr = { updataJiTuanChat: vi.fn(), updataSigleChat: vi.fn() };
  setApp({ chatMgr, showTip: () => {} } as never);
  const chat = new JituanChatMgr();
  const say = (place: number, guid: string, time: number) => {
    chat.SetJiTuanChatGuid(place, guid);
    chat.SetJiTuanChatTime(place, time);
  };
  const update = (flags: number) => (chat._after_update as (flags: number) => void).call(chat, flags);
  say(0, '7', 100);
  update(SyncEvent.OBJ_OPT_NEW);
  expect(chatMgr.updataSigleChat).not.toHaveBeenCalled();
  // The same time as the line before it, yet a line of its own: the update must tell place 1 and
  // leave out place 0.
  say(1, '8', 100);
  update(SyncEvent.OBJ_OPT_UPDATE);
  expect(chatMgr.updataSigleChat.mock.calls).toEqual([[[chat.jituanChat[1]]]]);
  expect(chat.jituanChat[1]).toMatchObject({ guid: '8', chat_select: 2 });

  // The player joins another guild, where nobody has spoken yet.
  say(0, '', 0);
  // An empty guid marks a free place, so both old lines must be wiped.
  say(1, '', 0);
  update(SyncEvent.OBJ_OPT_NEW);
  expect(chat.jituanChat.filter(({ guid }) => guid)).toEqual([]);
});
