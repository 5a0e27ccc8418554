/*
 * Checks the calculations for the bracket and the arrangement with plain values, without opening a
 * page. The first part follows eight starting points along their lines to a common middle. The
 * others cover how far a guild's line shines, from which side a record is seen, how a line-up
 * changes and when personal line-ups close.
 */
import { expect, test } from 'vitest';
import { arrangementText, isClosed, placeStar } from './arrangement';
import { getLineDistance, isFought, linesOf, reachOf, seenBy, wayOf } from './bracket';

/**
 * Four guilds on the left and four on the right, 200 apart, so that neighbours meet at whole
 * numbers: y 100 and 300 give 200.
 */
const middles = [
  { x: 100, y: 100 },
  { x: 100, y: 300 },
  { x: 100, y: 500 },
  { x: 100, y: 700 },
  { x: 700, y: 100 },
  { x: 700, y: 300 },
  { x: 700, y: 500 },
  { x: 700, y: 700 },
];
const champion = { x: 400, y: 400 };

test('neighbours meet first, then the pairs of a side, and both sides in the middle', () => {
  const ways = middles.map((start, i) => wayOf(i, start, middles[0], middles[1], champion));
  const at = (corner: number) => ways.map((way) => `${way[corner].x},${way[corner].y}`);
  expect(at(2)).toEqual([
    '200,200',
    '200,200',
    '200,600',
    '200,600',
    '600,200',
    '600,200',
    '600,600',
    '600,600',
  ]);
  expect(new Set(at(4).slice(0, 4))).toEqual(new Set(['300,400']));
  expect(new Set(at(5))).toEqual(new Set(['400,400']));
  // The first guild goes from 100,100 over 200,100 to 200,200, which makes 200 after two parts.
  // Then come 100 across and 200 down, 500 in all, and a last 100 to the middle.
  expect([0, 2, 4, 5].map((parts) => getLineDistance(ways[0], parts))).toEqual([0, 200, 500, 600]);
  // A line that is still growing ends within a part.
  expect(linesOf(ways[7], 150)).toEqual([
    [middles[7], { x: 600, y: 700 }],
    [
      { x: 600, y: 700 },
      { x: 600, y: 650 },
    ],
  ]);
});

test.each([
  [1, '2 -2 -2 -2'],
  [2, '2 4 -4 -4'],
  [4, '2 4 5 -5'],
  [5, '2 4 5 5'],
])('the line of a guild with round %i shines until it is out', (round, told) => {
  const guild = { guid: 'a', iconId: 1, name: '', level: 1, round };
  // The sign tells whether the guild is still in. With round 2 its line reaches two parts, then
  // four, and stays at four with a minus once it is out; with round 5 it never turns negative.
  const reaches = [1, 2, 3, 4].map((stage) => {
    const [parts, isIn] = reachOf(guild, stage);
    return isIn ? parts : -parts;
  });
  expect(reaches.join(' ')).toBe(told);
});

test('a guild sees its own side first, and no fight against nobody', () => {
  const record = {
    result: 0,
    fightData: {
      my_info: { guid: 'jituanmain.1' },
      target_info: { guid: 'jituanmain.2' },
      fight: [{ self_member: 'a', rival_member: 'b' }, null],
    },
  };
  // Seen from its first side a record comes back as the same object, not as a copy.
  expect(seenBy('jituanmain.1', record)).toBe(record);
  // For the other guild the sides, the fighters of each pair and the result are swapped; the null
  // entry stays.
  expect(seenBy('jituanmain.2', record)).toEqual({
    result: 1,
    fightData: {
      my_info: { guid: 'jituanmain.2' },
      target_info: { guid: 'jituanmain.1' },
      fight: [{ self_member: 'b', rival_member: 'a' }, null],
    },
  });
  const side = (guid: string) => ({ guid, icon_id: 1, level: 1, name: '' });
  const fought = ['jituanmain.2', 'robot3', ''].map((guid) =>
    isFought({ jituan1: side('jituanmain.1'), jituan2: side(guid) }),
  );
  // A guid beginning with robot and an empty one both count as nobody.
  expect(fought).toEqual([true, false, false]);
});

test('an artist leaves his place for another one, and the others stay', () => {
  const star = (playerGuid: string, starID: number) => ({ playerGuid, starID });
  const lineUp = { 1: star('1', 5), 2: null, 3: star('2', 5), 4: star('2', 7) };
  // Artist 5 of player 2 moves from place 3 to 2 and leaves 3 empty. Artist 5 of player 1 stays,
  // since the player has to match as well as the artist.
  expect(arrangementText(placeStar(lineUp, 2, star('2', 5)))).toBe('1,5,2,5,,,2,7,');
  expect(arrangementText(placeStar(lineUp, 1, star('3', 9)))).toBe('3,9,,,2,5,2,7,');
});

test('personal line-ups close an hour before the battle', () => {
  // Phase and seconds: one second above the hour is still open and the hour itself closed. Phase 2
  // is closed with any time left, phase 0 open.
  const states = [
    [1, 3601],
    [1, 3600],
    [2, 50],
    [0, 50],
  ];
  expect(states.map(([state, seconds]) => isClosed(state, seconds))).toEqual([false, true, true, false]);
});
