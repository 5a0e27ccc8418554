/*
 * Drives the catalogue's red dots through a small game built from hand-made tables. Each test
 * enters a fresh game, writes player state through `tell` or `own`, and reads the answer from the
 * catalogue straight afterwards. Songs and artists count as already seen, so a true answer comes
 * from a rise, a reward or a contract and not from novelty.
 */
import { expect, test } from 'vitest';
import { enterGame } from '../../../testing/enterGame';
import { SystemId } from '../../../ui/registry/SystemId';
import { MusicRecordMgr } from '../../recording/records/MusicRecordMgr';
import { TujianMgr } from './TujianMgr';

const song = (id: number, rest: object = {}) => ({
  id,
  quality: 3,
  attr: [1, 2],
  compound: 0,
  is_boom: 0,
  show: 0,
  ...rest,
});
/**
 * Album 1 holds songs 1 to 4, which leaves 5 to 10 as candidates for singles. Song 9 is a boom and
 * song 10 has no attributes, and the singles test shows that neither counts.
 */
const tables = {
  tb_changpian: [
    ...[1, 2, 3, 4, 5, 6, 7, 8].map((id) => song(id)),
    song(9, { is_boom: 1 }),
    song(10, { attr: [] }),
  ],
  tb_album: [{ id: 1, contain_record: [1, 2, 3, 4], promote_1: [2, 50], promote_5: [1, 20] }],
  tb_danqu: [{ id: 1, shouji: 2, award: [1, 5] }],
  tb_artist: [{ id: 1 }, { id: 2, quality: 3, syn_num: 5 }],
};

function enter() {
  const records = new MusicRecordMgr();
  const game = enterGame(tables, { musicRecordMgr: records });
  Object.assign(game.game.clientDataRemoteMgr, {
    getNewRecordState: () => true,
    getNewYirenState: () => true,
  });
  // Song n is written at index n − 1. The album grade is written on each call, even with no songs,
  // and falls back to 1 when it is left out.
  const own = (ids: readonly number[], stars = 1, grade = 1) =>
    game.tell(({ music, player }) => {
      for (const id of ids) {
        music.SetMusicId(id - 1, id);
        music.SetMusicStar(id - 1, stars);
      }
      player.SetAlbumLevel(0, grade);
    });
  return { ...game, own, catalogue: new TujianMgr() };
}

test('an album rises by the share of its songs or by all their stars, and not beyond its last grade', () => {
  const { catalogue, own } = enter();
  const canRise = () => catalogue.checkAlbumUp(1);
  own([1]);
  expect(canRise()).toBe(false);
  own([2]);
  expect([canRise(), catalogue.checkRecordRed()]).toEqual([true, true]);
  // Three songs with 6 stars each make 18, short of the 20 that `promote_5` asks for.
  own([1, 2, 3], 6, 5);
  expect(canRise()).toBe(false);
  own([4], 2);
  // The call before put the grade back to 1, so it is set to 5 again here. The stars are now 18 +
  // 2 = 20.
  own([], 0, 5);
  expect(canRise()).toBe(true);
  for (const grade of [0, 6]) {
    own([], 0, grade);
    expect(canRise()).toBe(false);
  }
  expect(catalogue.checkAlbumUp(77)).toBe(false);
});

test('singles earn a reward until the last one is taken, and only once songs can be written', () => {
  const { catalogue, own, tell, closed } = enter();
  // Two singles are needed. Three songs are owned, yet just song 5 counts, so the reward is not
  // due until song 6 arrives.
  own([5, 9, 10]);
  expect(catalogue.checkRecordRewardRed()).toBe(false);
  own([6]);
  expect([catalogue.checkRecordRewardRed(), catalogue.checkRecordRed()]).toEqual([true, true]);
  closed.add(SystemId.SYS_GE_CREAT);
  expect([catalogue.checkRecordRewardRed(), catalogue.checkRecordRed()]).toEqual([false, false]);
  closed.clear();
  tell(({ player }) => player.SetMusicCountReward(1));
  expect(catalogue.checkRecordRed()).toBe(false);
});

test('an artist whose contract is complete waits to be signed', () => {
  const { catalogue, tell } = enter();
  tell(({ stars }) => stars.SetStarSuiPian(1, 4));
  expect(catalogue.checkStarRed()).toBe(false);
  tell(({ stars }) => stars.SetStarSuiPian(1, 5));
  expect(catalogue.checkStarRed()).toBe(true);
  // Place 1 belongs to artist 2. Once the artist is signed, the five pieces no longer raise the
  // dot.
  tell(({ stars }) => stars.SetStarId(1, 2));
  expect(catalogue.checkStarRed()).toBe(false);
});

test('a bonus is told by its type', () => {
  const { catalogue } = enter();
  expect([0, 5, 10, 11, 12].map((type) => catalogue.getAttrDesByType(type))).toEqual([
    '全部艺人声线属性{0}',
    '全部艺人声线属性{0}%',
    '全部艺人全属性{0}',
    '全部艺人全属性{0}%',
    undefined,
  ]);
});
