/*
 * Plays the threads of the phone through real requests and reads the outcome from the company's
 * own data. The helper enters a grown company and returns functions that send a line and parse a
 * place; the tests then follow a talk, posts with their comments, and the threads that open with
 * signing and friendship.
 */
import { expect, test } from 'vitest';
import { enter, enterGrown } from '../../game/testServer';

const [TALK, POST] = [2, 3];
/** The places of the first artist, of a post of another one, and of a post of the player's own. */
const [ARTIST, THEIRS, OWN] = [0, 30, 34];

async function phoneOf(name: string) {
  const client = await enterGrown(name);
  const { data, stars } = client.company;
  const read = (place: number) => JSON.parse(data.GetFriendMsg(place));
  const say = async (type: number, place: number, line: number): Promise<number[]> => {
    await client.ask('star_msg', type, place, line);
    // Read only after the request is answered, so a refused line shows up as an unchanged list.
    return read(place).next;
  };
  return { client, data, stars, read, say };
}

test('a thread takes only lines that follow, and answers make friends', async () => {
  const { say, stars } = await phoneOf('fritz');
  const before = stars.GetStarFriendly(1);
  expect([await say(TALK, ARTIST, 5), await say(TALK, ARTIST, 2)]).toEqual([[1], [1, 2]]);
  expect(stars.GetStarFriendly(1)).toBe(before);
  expect([await say(TALK, ARTIST, 4), await say(TALK, ARTIST, 3)]).toEqual([
    [1, 2, 4],
    [1, 2, 4],
  ]);
  expect(stars.GetStarFriendly(1)).toBe(before + 5);
});

test('others comment on a post, and the player sends his own', async () => {
  const { say, read } = await phoneOf('paul');
  const { next } = read(THEIRS);
  expect(await say(POST, THEIRS, next[0] + 1)).toEqual([next[0], next[0] + 1]);
  const [own] = read(OWN).next;
  expect([await say(POST, OWN, own + 1), read(OWN).state]).toEqual([[own], 0]);
  await say(POST, OWN, 1);
  expect(read(OWN)).toMatchObject({ state: 1, next: [own] });
});

test('an artist writes once he is signed, and has more to tell to a friend', async () => {
  const client = await enter('lena');
  const { data, stars } = client.company;
  // An artist's place is his number less 2.
  const [place, artist] = [15, 17];
  expect(data.GetFriendMsg(place)).toBe('');
  stars.SetStarId(artist - 1, artist);
  // There is no thread at place 200. The request only gives the server an occasion to look at the
  // company again.
  await client.ask('star_msg', TALK, 200, 1);
  const { star_id, pre } = JSON.parse(data.GetFriendMsg(place));
  expect([star_id, pre]).toEqual([artist, []]);
  // Enough friendship for a second beginning, which is put into pre because the thread is already
  // there.
  stars.SetStarFriendly(artist - 1, 120);
  await client.ask('star_msg', TALK, 200, 1);
  expect(JSON.parse(data.GetFriendMsg(place)).pre).toHaveLength(1);
});
