/*
 * Opens the gift page in a browser with a prepared roster and checks its rows, its progress and
 * the request that a press sends. openGifts puts the artist into the roster before the page opens,
 * because the page looks him up in setData.
 */
import { expect, test } from 'vitest';
import { StarRosterData } from '../../../objects/company/StarRosterData';
import { openFeature } from '../../../testing/openFeature';
import { press } from '../../../testing/press';
import { PageId } from '../../../ui/registry/PageId';
import { StarFriendAwardPage } from './StarFriendAwardPage';

const ARTIST = 15;
const { MAX_STAR_INI, STAR_INT_STAR_FRIENDLY_BIT } = StarRosterData;
/**
 * Artist 15 sits in slot 14, so the flags are found 14 blocks of MAX_STAR_INI further on.
 */
const FLAGS = (ARTIST - 1) * MAX_STAR_INI + STAR_INT_STAR_FRIENDLY_BIT;

async function openGifts(value: number) {
  const game = await openFeature({ StarFriendAwardPage });
  game.tell(({ stars }) => {
    stars.SetStarId(ARTIST - 1, ARTIST);
    stars.SetStarFriendly(ARTIST - 1, value);
    stars.SetBit(FLAGS, 0, true);
  });
  const { view } = await game.open(PageId.STAR_FRIEND_AWARD, (page) => page.setData(ARTIST));
  const row = (i: number) => view.list.getCell(i).view;
  const state = (i: number) => [row(i).img_got.visible, row(i).btn_get.visible, row(i).label_tips.visible];
  return { ...game, view, row, state };
}

test('a gift waits for its friendship, is asked for and stays marked', async () => {
  const { view, row, state, sent, tell } = await openGifts(120);
  expect(view.lab_desc_mz.text).toBe('120/250');
  expect([0, 1, 2].map(state)).toEqual([
    [true, false, false],
    [false, true, false],
    [false, false, true],
  ]);
  press(row(1).btn_get);
  expect(sent).toEqual([['star_friend', ARTIST, 2]]);
  tell(({ stars }) => stars.SetBit(FLAGS, 1, true));
  // The row turns to taken through the flag set by tell, as its state is read from the flags and
  // not from the press.
  expect(state(1)).toEqual([true, false, false]);
});

test('the best of friends have nothing left to reach', async () => {
  const { view } = await openGifts(3000);
  expect([view.lab_desc_mz.text, view.progressBar_mz.value]).toEqual(['Max', 1]);
});
