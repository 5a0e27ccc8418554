/*
 * Drives the friend handlers through test clients and checks both the answers and the state behind
 * them. A client sends a request by its message name, then the test reads friend places and bits
 * straight from the company's `social`. Several cases send the same request twice, because the
 * second one must change nothing or be answered differently. Each test enters under names of its
 * own.
 */
import { expect, test, vi } from 'vitest';
import { SocialData } from '../../../src/objects/player/SocialData';
import type { TestClient } from '../../game/TestClient';
import { enter } from '../../game/testServer';

const idOf = ({ company }: TestClient) => `${company.id}`;

/**
 * Free places have an empty guid, which `filter(Boolean)` drops; the rest keep the order of their
 * places.
 */
function friendsOf({ company: { social } }: TestClient): string[] {
  return Array.from({ length: SocialData.MAX_FRIEND }, (_, i) => social.GetFriendGuid(i)).filter(Boolean);
}
/** A flag that a player has on a friend. */
function flag({ company: { social } }: TestClient, friend: TestClient, kind: number): boolean {
  // The two must be friends already: a missing guid gives place -1 and so a negative bit. A friend
  // at place 4 has bits 128 to 159.
  const place = Array.from({ length: 50 }, (_, i) => social.GetFriendGuid(i)).indexOf(idOf(friend));
  return social.GetFriendBit(32 * place + kind);
}
async function befriend(one: TestClient, other: TestClient) {
  // The order matters: `add_friend` accepts only an application that is already there, otherwise
  // it sends one itself.
  await one.ask('apply_friend', idOf(other), '');
  await other.ask('add_friend', idOf(one));
}
async function found(client: TestClient, text: string): Promise<any[]> {
  // The people arrive in a message of their own, so this waits for that. With no match the server
  // sends a code instead, as the `nobody at all` case shows.
  client.call('find_friend', text);
  return JSON.parse((await client.next('find_friend')).data);
}

test('two players find each other, become friends and part', async () => {
  const [anna, berta] = [await enter('AnnaF'), await enter('BertaF')];
  expect(await found(anna, 'BertaF')).toMatchObject([{ guid: idOf(berta), is_apply: 0, is_friend: 0 }]);
  expect(await anna.ask('find_friend', 'nobody at all')).toEqual(['OPRATE_SOCIAL_CANT_FIND_FRIEND', '']);

  const apply = () => anna.ask('apply_friend', idOf(berta), '');
  expect([await apply(), await apply()]).toEqual([
    ['OPRATE_SOCIAL_APPLY_FRIEND_SUSSESS', ''],
    ['OPRATE_SOCIAL_IS_APPLY', ''],
  ]);
  expect(await found(anna, `#${idOf(berta)}`)).toMatchObject([{ is_apply: 1 }]);
  // Nobody becomes a friend without having asked.
  await anna.ask('add_friend', idOf(berta));
  // Berta has not applied to Anna, so Anna's `add_friend` was handled as one more application.
  expect(friendsOf(anna)).not.toContain(idOf(berta));

  await berta.ask('add_friend', idOf(anna));
  expect([friendsOf(anna).includes(idOf(berta)), friendsOf(berta).includes(idOf(anna))]).toEqual([
    true,
    true,
  ]);
  // The first acceptance used up the application, so this one goes the way of a new application
  // and stops because they are friends.
  await berta.ask('add_friend', idOf(anna));
  expect(friendsOf(berta).filter((guid) => guid === idOf(anna))).toHaveLength(1);

  // A red packet names somebody who has not asked.
  const cora = await enter('CoraF');
  await anna.ask('add_friend', idOf(cora));
  expect(await found(anna, 'CoraF')).toMatchObject([{ is_apply: 1, is_friend: 0 }]);

  await berta.ask('del_friend', idOf(anna));
  // The server refuses to part anybody from `npc`, so it must still be in the list below.
  await berta.ask('del_friend', 'npc');
  expect([friendsOf(anna).includes(idOf(berta)), friendsOf(berta)]).toEqual([
    false,
    expect.arrayContaining(['npc']),
  ]);
});

test('a friend gets one gift a day, and only so many can be taken', async () => {
  const [carla, dora] = [await enter('CarlaF'), await enter('DoraF')];
  await befriend(carla, dora);
  const { data } = dora.company;
  const before = data.GetFriendShip();
  const send = () => carla.ask('gift_friend', idOf(dora), 1);
  const take = () => dora.ask('gift_friend', idOf(carla), 0);
  // The second gift gets no answer at all, since nobody is left who has not been given one.
  expect([await send(), await send()]).toEqual([['OPRATE_SOCIAL_GIVE_GIFT_SUCCESS', ''], []]);
  expect(flag(dora, carla, SocialData.FRIEND_BIT_GET)).toBe(true);
  expect([await take(), await take()]).toEqual([['OPRATE_SOCIAL_GET_GIFT_SUCCESS', [11, 10, 0]], []]);
  expect([data.GetFriendShip() - before, data.GetGiftCount()]).toEqual([10, 1]);
  // Whoever parts and comes back has given already.
  await carla.ask('del_friend', idOf(dora));
  await befriend(carla, dora);
  // Parting removed the friend but not the memory of today's gift, and becoming friends again
  // restored the mark from it.
  expect(await send()).toEqual([]);

  // Two more gifts reach the limit of 20. Four wait, two are taken at three numbers each, which
  // makes 6, and the next request meets the limit.
  data.SetGiftCount(18);
  // The companies of the server have given too, four of them.
  const [, gifts] = await dora.ask('gift_friend', '', 0);
  expect([gifts.length, data.GetGiftCount(), await dora.ask('gift_friend', '', 0)]).toEqual([
    6,
    20,
    ['OPRATE_SOCIAL_GIFT_MAX', ''],
  ]);
});

test('what a friend writes waits until it is fetched, once', async () => {
  const [emma, frida] = [await enter('EmmaF'), await enter('FridaF')];
  const query = async () => {
    frida.call('query_message', idOf(emma), '');
    return JSON.parse((await frida.next('query_message')).message).map(({ message }: any) => message);
  };
  // They are not friends yet, so the line is dropped, and it does not start the pause before the
  // next one either.
  await emma.ask('friend_chat', idOf(frida), 'too early');
  await befriend(emma, frida);
  emma.call('friend_chat', idOf(frida), '<b>hello</b>');
  // The speaker sees his own line too.
  const own = await emma.next('query_message');
  expect([own.guid, JSON.parse(own.message)]).toMatchObject([
    idOf(frida),
    [{ talk_guid: idOf(emma), message: '<b>hello</b>' }],
  ]);
  // This falls within the pause after the first line, so the query below finds one message.
  await emma.ask('friend_chat', idOf(frida), 'too fast');
  expect(flag(frida, emma, SocialData.FRIEND_BIT_IS_MSG)).toBe(true);
  expect([await query(), await query()]).toEqual([['<b>hello</b>'], []]);
  expect(flag(frida, emma, SocialData.FRIEND_BIT_IS_MSG)).toBe(false);
});

test('a company of the server thinks for a while, then it agrees; so does one that is only met in guilds', async () => {
  const gerda = await enter('GerdaF');
  const asked = ['robot9', 'robot40', 'robot41'];
  // New friends take the first free places, so they are expected behind these.
  const before = friendsOf(gerda);
  // Only `setTimeout` is faked; the other timers and `Date` go on as usual.
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  try {
    for (const guid of asked.slice(0, 2)) await gerda.ask('apply_friend', guid, '');
    // From a red packet.
    await gerda.ask('add_friend', asked[2]);
    expect(friendsOf(gerda)).toEqual(before);
    // This is exactly the delay of the server's companies. The faked clock stood still while all
    // three were asked, so they answer together, in the order of asking.
    vi.advanceTimersByTime(3000);
    expect(friendsOf(gerda)).toEqual([...before, ...asked]);
  } finally {
    vi.useRealTimers();
  }
});
