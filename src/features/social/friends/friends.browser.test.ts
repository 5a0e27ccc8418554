/*
 * Plays the friends pages in a game opened in the browser, while a second SocialData takes the
 * part of the server. A change is made on that object, written to a stream and read by
 * app.socialMgr, which fires events that the tests and the open pages react to. Chat lines and
 * search results come in through the network dispatcher instead. The set-up has an order: storage
 * is emptied before anything is cached, and the listeners stand before the first friends arrive,
 * so their events are recorded too.
 */
import { expect, test } from 'vitest';
import { app } from '../../../core/app';
import { ByteArray } from '../../../core/ByteArray';
import { Protocol } from '../../../net/protocol/Protocol';
import { SocialData } from '../../../objects/player/SocialData';
import { ChangeLog } from '../../../objects/sync/ChangeLog';
import { SyncEvent } from '../../../objects/sync/SyncEvent';
import { openGame } from '../../../testing/openGame';
import { pass } from '../../../testing/openUi';
import { PageId } from '../../../ui/registry/PageId';
import { pages } from '../pages';
import type { PrivateLine } from './chatCache';

/** The game with friends in these places; `tellSocial` changes what the server has of them. */
async function openFriends(...guids: string[]) {
  const game = await openGame(pages);
  // Chat keys depend only on the player and the friend, so lines kept by an earlier test would be
  // read back here.
  localStorage.clear();
  const server = new SocialData();
  const tellSocial = (change: (social: SocialData) => void) => {
    change(server);
    // The first call finds no change log and writes the object as new. The fresh log set after
    // each writing makes later calls updates, and keeps a change from being told twice.
    const flags = server.changeLog ? SyncEvent.OBJ_OPT_UPDATE : SyncEvent.OBJ_OPT_NEW;
    const stream = new ByteArray();
    server.WriteTo(flags, stream);
    server.changeLog = new ChangeLog();
    // Writing leaves the position at the end of the stream, and reading starts from the position.
    stream.position = 0;
    app.socialMgr.ReadFrom(flags, stream);
  };
  const heard: string[] = [];
  for (const event of ['FRIEND_COUNT_CHANGED', 'FRIEND_INFO_CHANGED', 'APPLY_COUNT_CHANGED'])
    app.socialMgr.on(event, heard, () => void heard.push(event));
  tellSocial((social) => {
    guids.forEach((guid, i) => {
      social.SetFriendGuid(i, guid);
      social.SetFriendName(i, guid);
    });
  });
  const deliver = (guid: string, ...lines: object[]) =>
    app.network.disptchHanlder(Protocol.MSG_QUERY_MESSAGE, { guid, message: JSON.stringify(lines) });
  return { ...game, tellSocial, heard, deliver };
}

const line = (time: number, msg = `${time}`): PrivateLine => {
  return { guid: 'anna', name: 'Anna', sex: 2, head: '', vip: 1, titleId: 0, msg, time };
};
const textsOf = (guid: string) => app.socialMgr.getChatInfoByGuid(guid)?.map(({ msg }) => msg);

test('friends come and go, and tell what is new about them', async () => {
  const { tellSocial, heard } = await openFriends('npc', 'anna', 'berta');
  const { socialMgr } = app;
  const guids = () => socialMgr.friendInfoArr.map(({ guid }) => guid);
  const hear = (change: (social: SocialData) => void) => {
    // Emptied in place, because the listeners go on pushing into this same array; the copy
    // returned below keeps its content when the next call empties it again.
    heard.length = 0;
    tellSocial(change);
    return [...heard];
  };
  // One event for each of the three places filled, and none about changed details.
  expect(heard).toEqual(Array(3).fill('FRIEND_COUNT_CHANGED'));
  // The built-in friend holds place 0 but is listed last.
  expect(guids()).toEqual(['anna', 'berta', 'npc']);

  // The bits of a place begin 32 after those of the place before, so this one belongs to place 1,
  // where anna is.
  expect(hear((social) => social.SetFriendBit(32 + SocialData.FRIEND_BIT_IS_MSG, true))).toEqual([
    'FRIEND_INFO_CHANGED',
  ]);
  // An unread message lights the red dot of the chat but does not count as a gift.
  expect([socialMgr.checkChatRed(), socialMgr.giftInfoArr.length]).toEqual([true, 0]);
  // Somebody else in the same place.
  expect(hear((social) => social.SetFriendGuid(1, 'carla'))).toEqual([
    'FRIEND_COUNT_CHANGED',
    'FRIEND_INFO_CHANGED',
  ]);
  expect(guids()).toEqual(['carla', 'berta', 'npc']);
  expect(hear((social) => social.SetApplyGuid(19, 'dora'))).toEqual(['APPLY_COUNT_CHANGED']);
});

test('the device keeps the last lines of each chat', async () => {
  await openFriends('anna');
  const { socialMgr, localStorageMgr } = app;
  // A first save is stored uncut, so all 25 lines come back. The second save merges to 26 lines in
  // the order 1, 2, 3, late, 4 … 25, and the last 19 of them are 7 to 25: the late line is dropped
  // again at once.
  const lines = Array.from({ length: 25 }, (_, i) => line(i + 1));
  socialMgr.setChatInfoCache('anna', lines);
  expect(textsOf('anna')).toHaveLength(25);
  socialMgr.setChatInfoCache('anna', [line(3, 'late')]);
  expect(textsOf('anna')).toEqual(lines.slice(6).map(({ msg }) => msg));
  expect(socialMgr.siliaoInfo).toMatchObject([{ msg: '25', f: { guid: 'anna' } }]);

  // This must be spelled as keyOf in chatCache.ts builds it, or the damaged text would land beside
  // the real entry.
  const key = `friend_chat_star_${app.objectMgr.mainPlayerData.getGuid()}anna`;
  // The first text has no info list and the second cannot be parsed. Both count as no chat at all,
  // so the next save replaces them instead of merging.
  for (const damaged of ['{"guid":"anna"}', 'no JSON']) {
    localStorageMgr.setItem(key, damaged);
    expect(textsOf('anna')).toBeUndefined();
    socialMgr.setChatInfoCache('anna', [line(1)]);
    expect(textsOf('anna')).toEqual(['1']);
  }
});

test('messages belong to the friend who wrote them, whatever chat is open', async () => {
  const { open, deliver, sent, sees, tellSocial } = await openFriends('anna', 'berta');
  const [anna] = app.socialMgr.friendInfoArr;
  const page = await open(PageId.SOCIAL_CHAT, (chat) => chat.setData(anna));
  expect(sent).toEqual([['query_message', 'anna', '']]);
  // Berta's line arrives while the chat with anna is open: it has to reach her own cache without
  // showing on the page.
  deliver('berta', { talk_guid: 'berta', talk_titles: 0, message: 'from Berta', time: 5 });
  // The empty object at the end is no message and must leave no line in the cache.
  deliver('anna', { talk_guid: 'anna', talk_titles: 0, message: 'from Anna', time: 6 }, {});
  pass(100);
  expect([sees('from Anna'), sees('from Berta')]).toEqual([true, false]);
  expect([textsOf('anna'), textsOf('berta')]).toEqual([['from Anna'], ['from Berta']]);

  // Place 0 is anna's, so the sign of a new message makes the open chat ask the server a second
  // time.
  tellSocial((social) => social.SetFriendBit(SocialData.FRIEND_BIT_IS_MSG, true));
  expect(sent).toHaveLength(2);
  // With carla in her place anna is no friend any more, and the chat with her has to close by
  // itself.
  tellSocial((social) => social.SetFriendGuid(0, 'carla'));
  pass(1000);
  expect(page.destroyed).toBe(true);
});

test('gifts are sent and taken up to the limit of the day', async () => {
  const { open, tap, sent, tips, tell, tellSocial, ...game } = await openFriends('anna', 'npc');
  await open(PageId.SOCIAL_MAIN);
  pass(1000);
  // Opening the page has sent requests of its own. The array is emptied in place because the game
  // keeps adding to it.
  sent.length = 0;
  await tap('list_haoyou.0.btn_send');
  // The second tap comes while the first gift is still on its way and must not send another.
  await tap('list_haoyou.0.btn_send');
  expect([sent, tips]).toEqual([[['gift_friend', 'anna', 1]], ['赠送成功！']]);
  // A refusal is silent: the button works again.
  pass(5000);
  await tap('list_haoyou.0.btn_send');
  expect(sent).toHaveLength(2);

  sent.length = tips.length = 0;
  tellSocial((social) => social.SetFriendBit(SocialData.FRIEND_BIT_GET, true));
  await tap('item1');
  pass(1000);
  await tap('btn_lingqu');
  // Item 11 comes twice, with 10 and with 5, and is shown as one sum of 15.
  game.answer('OPRATE_SOCIAL_GET_GIFT_SUCCESS', [11, 10, 0, 11, 5, 0]);
  pass(700);
  expect([sent, game.sees('15')]).toEqual([[['gift_friend', '', 0]], true]);
  // With 20 gifts taken the limit is reached: one gift or all of them, both taps only give the
  // tip, and the count of requests stays at 1.
  tell(({ player }) => player.SetGiftCount(20));
  await tap('list_lingqu.0.btn_recieve');
  await tap('btn_lingqu');
  expect([sent.length, tips]).toEqual([
    1,
    ['接收成功！', '今日接收礼物已达上限！', '今日接收礼物已达上限！'],
  ]);
});

test('people are found, asked and accepted', async () => {
  const { open, tap, sent, tips, sees, tellSocial, ...game } = await openFriends('npc');
  await open(PageId.SOCIAL_ADD);
  const found = (name: 'FIND' | 'COMMEND', ...people: object[]) => {
    app.network.disptchHanlder(Protocol[`MSG_${name}_FRIEND`], {
      data: JSON.stringify(people),
      type: 0,
    } as never);
    pass(1000);
  };
  found('COMMEND', { guid: 'anna', name: 'Anna' });
  await tap('box_find');
  // Nothing has been typed yet, so this gives the hint and sends no search.
  await tap('btn_sure');
  expect(tips).toEqual(['请输入昵称或者#id搜索...']);
  const popup = game.root.general.open(PageId.SOCIAL_FIND)!;
  popup.view.input_name.text = '#7';
  await tap('btn_sure');
  expect(sent.at(-1)).toEqual(['find_friend', '#7']);
  found('FIND', { guid: 'berta', name: 'Berta' }, { guid: 'carla', name: 'Carla', is_friend: 1 });
  // Too late for the list.
  found('COMMEND', { guid: 'dora', name: 'Dora' });
  expect([sees('Berta'), sees('好友'), sees('Dora')]).toEqual([true, true, false]);
  await tap('list_tj.0.btn_tj');
  // A second tap on the same person sends no second request; the row already says that he was
  // asked.
  await tap('list_tj.0.btn_tj');
  expect([sent.slice(2), sees('已申请')]).toEqual([[['apply_friend', 'berta', '']], true]);
  game.answer('OPRATE_SOCIAL_CANT_FIND_FRIEND');
  expect(sees('没有找到好友')).toBe(true);

  tellSocial((social) => ['emma', 'frida'].forEach((guid, i) => void social.SetApplyGuid(i, guid)));
  await tap('item1');
  pass(1000);
  await tap('list_sq.1.btn_jj');
  // Accepting takes everybody still in the list. Frida is among them although she was just
  // rejected, because the server's data has not changed yet.
  await tap('btn_tg');
  expect(sent.slice(3)).toEqual([
    ['reject_friend', 'frida'],
    ['add_friend', 'emma|frida'],
  ]);
});
