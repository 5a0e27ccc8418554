/*
 * Checks how MusicRecordMgr keeps the player's songs, groups them into albums, and decides what
 * can be bought, raised or announced. own starts a game with given songs, and tell or take then
 * changes the data, after which the answers of the manager are read. The tables are small and
 * shared, so changing a row for one test can shift the expected numbers in others. The last test
 * goes through MusicMgr, which builds its offers on the same songs.
 */
import { expect, test } from 'vitest';
import { EngineEvent } from '../../../engine/events/EngineEvent';
import { OprateCode } from '../../../net/protocol/OprateCode';
import { enterGame } from '../../../testing/enterGame';
import { SystemId } from '../../../ui/registry/SystemId';
import { MusicMgr } from '../MusicMgr';
import { MusicRecordMgr } from './MusicRecordMgr';

/**
 * The id runs through label, icon and type, so a result shows which song it came from. Fields in
 * rest win over the defaults.
 */
const song = (id: number, quality: number, rest: object = {}) => ({
  id,
  quality,
  label: [id],
  icon: `cp_${id}`,
  type: 100 + id,
  attr: [1, 2],
  gaibian_attribute: [1],
  is_boom: 0,
  compound: 0,
  show: 0,
  ...rest,
});
/**
 * Songs differ where the tests need it: 3 is one to play to, 5 has nothing to recompose. Item 103
 * has no price, and there is no item for song 5.
 */
const tables = {
  tb_changpian: [
    song(1, 5),
    song(2, 3),
    song(3, 4, { is_boom: 1 }),
    song(4, 3),
    song(5, 2, { gaibian_attribute: [] }),
  ],
  tb_album: [
    { id: 1, contain_record: [9, 2, 1] },
    { id: 2, contain_record: [2, 3] },
  ],
  tb_shulian: [{ id: 1, music: 20, add: 2 }],
  tb_star_cost: [1, 2, 3].map((id) => ({ id, cost_3: [90, id], cost_5: [90, 10] })),
  tb_item: [
    { id: 90, type: 1 },
    { id: 101, type: 15, pos: 1, come: [0], buy_price: [90, 2] },
    { id: 102, type: 15, pos: 2, come: [0], buy_price: [90, 2] },
    { id: 103, type: 15, pos: 3, come: [0] },
    { id: 104, type: 15, pos: 4, come: [3], buy_price: [90, 1] },
  ],
  tb_artist: [
    { id: 1, record_reward: 5 },
    { id: 2, record_reward: 101 },
  ],
  tb_vip: [
    { id: 1, record_random_num: 2 },
    { id: 2, record_random_num: 3 },
  ],
};

/** A company that owns songs, each with its stars. */
function own(songs: Record<number, number>) {
  const records = new MusicRecordMgr();
  const game = enterGame(tables, { musicRecordMgr: records });
  Object.assign(game.game, { musicMgr: new MusicMgr() });
  // Song ids count from 1 and slots from 0. All songs go in within one tell, so they are heard of
  // as one change.
  const take = (more: Record<number, number>) =>
    game.tell(({ music }) => {
      for (const [id, stars] of Object.entries(more)) {
        music.SetMusicId(Number(id) - 1, Number(id));
        music.SetMusicStar(Number(id) - 1, stars);
        music.SetMusicSkilledLv(Number(id) - 1, 1);
      }
    });
  take(songs);
  return { ...game, records, take };
}
const ids = (list: readonly { id: number }[]) => list.map(({ id }) => id);

test('a song that comes is told once, and whoever looks at it hears of each change', () => {
  const { records, take, tell } = own({ 1: 1 });
  const heard: unknown[] = [];
  const log = {
    song: ({ id }: { id: number }) => heard.push(id),
    all: (places?: number[]) => heard.push(places),
  };
  records.getRecordById(2)!.on(EngineEvent.CHANGE, log, log.song);
  records.on(EngineEvent.CHANGE, log, log.all);
  // Song 1 was there from the start and is not news, so the list of new ids is still empty.
  expect([records.getRecordById(2)!.is_lock2, records.ids]).toEqual([false, []]);
  take({ 2: 1, 4: 1 });
  tell(({ music }) => music.SetMusicInfo(1, '{"a":1}'));
  // The arrival tells song 2 and then the places [1, 3] of songs 2 and 4. The new info tells song
  // 2 again with place [1], and adds no new id.
  expect([records.ids, heard, records.getRecordById(2)!.info]).toEqual([
    [2, 4],
    [2, [1, 3], 2, [1]],
    { a: 1 },
  ]);
});

test('songs are sorted by stars, then by quality', () => {
  const { records, tell } = own({ 1: 1, 2: 2, 3: 1, 4: 1, 5: 1 });
  // Song 2 leads with two stars; the others have one and follow by quality 5, 4 and 3. Song 5 has
  // quality 2 and drops out.
  expect(ids(records.getRecordsByQuality(3))).toEqual([2, 1, 3, 4]);
  // Missing are song 3, which is played to, and song 5, whose gaibian_attribute is empty.
  expect(Object.keys(records.getRecompositionRecords())).toEqual(['1', '2', '4']);
  expect(Object.keys(records.getRecordsByUpQuality(3, [1]))).toEqual(['2', '4']);
  expect(records.getMaxRecord()).toBeNull();
  tell(({ music }) => {
    for (const [id, sale] of [
      [1, 9],
      [2, 7],
      [4, 7],
    ])
      music.SetMusicMaxSale(id - 1, sale);
    // Marks song 1 in the store, which takes the highest sale out of the running. Songs 2 and 4
    // tie at 7, and song 2 is the answer.
    music.SetMusicStore(0, 1);
  });
  expect(records.getMaxRecord()?.id).toBe(2);
});

test('an album knows its songs; a song to play to belongs to none', () => {
  const { records } = own({ 1: 2, 3: 1, 4: 1 });
  // Song 2 stands in both albums and gets the first. Song 4 is in none and gets 0.
  expect([1, 2, 3, 4].map((id) => records.getAlbumIdById(id))).toEqual([1, 1, 2, 0]);
  // One of the three songs is owned. An unknown album gives an empty list.
  expect([records.getAlbumCollectById(1), records.getAlbumCollectById(7)]).toEqual([[1, 3], []]);
  // Song 2 is listed once although both albums hold it.
  expect([records.getAlbumStarsById(1), records.getAlbumRecordIds()]).toEqual([2, [9, 2, 1, 3]]);
  // Album 1 shows the picture of song 1, the one of its songs that is owned.
  expect([1, 7].map((album) => records.getAlbumSkinById(album))).toEqual(['ui/icon/cp_1.jpg', '']);
  expect(records.getAlbumIcon([9])).toBe('ui/icon/post1.jpg');
  const [album, rhythm, single] = [1, 3, 4].map((id) => records.getRecordById(id)!);
  expect([album, rhythm, single].map(({ isAlbum, isDanQu }) => [isAlbum, isDanQu])).toEqual([
    [true, false],
    [false, false],
    [false, true],
  ]);
  expect([album.getSkillAdd(), rhythm.getSkillAdd(), records.getHaveDanquNum()]).toEqual([2, 0, 1]);
});

test('songs can be bought, and rise in stars, for what the player has', () => {
  const { records, tell, closed } = own({ 1: 1, 2: 3, 4: 1 });
  // Id 2000 has no song, and asking for it must simply give false.
  const buyable = () => [1, 2, 3, 4, 5, 2000].filter((id) => records.isBuyById(id));
  const rising = () => [1, 2, 4].filter((id) => records.getRecordById(id)!.isCanUpgrade);
  expect([buyable(), rising()]).toEqual([[], []]);
  tell(({ items, music }) => {
    items.SetEntry(1000, 90);
    items.SetItemCount(1000, 2);
    // Empties the slot of song 2, so that it can be bought for the 2 of item 90. Song 4 rises for
    // the same 2, while song 1 would need 10 at quality 5.
    music.SetMusicId(1, 0);
  });
  expect([buyable(), rising(), records.checkRecompositionRed()]).toEqual([[2], [4], true]);
  // Closing the system ends both at once, although the player still has the items.
  closed.add(SystemId.SYS_GE_GAIBIAN);
  expect([rising(), records.checkRecompositionRed()]).toEqual([[], false]);
});

test('what comes with something else is told once, also when a count looks like an item', () => {
  const { records, game } = own({});
  const tell = (reason: number, data: string) =>
    records.onOptHandler(0, { type: OprateCode.OPRATE_ITEM, reason, data });
  // The numbers are pairs of item and count: 101 of item 7, then item 101 twice. Artist 2 gives
  // item 101, so he is told of twice, and the 101 that is a count adds no third time.
  tell(OprateCode.OPRATE_ITEM_MUSIC, '[7,101,101,1,101,2]');
  expect([1, 2, 2, 2].map((artist) => records.checkGiftStarRecord(artist))).toEqual([
    false,
    true,
    true,
    false,
  ]);
  tell(OprateCode.OPRATE_ITEM_MUSIC, '[101,1]');
  Object.assign(game.guideMgr, { guid_id: 1 });
  // During the guide nothing is told, and the gift is not kept for later either: the next question
  // gives false as well.
  expect(records.checkGiftStarRecord(2)).toBe(false);
  Object.assign(game.guideMgr, { guid_id: 0 });
  expect(records.checkGiftStarRecord(2)).toBe(false);

  tell(OprateCode.OPRATE_ITEM_MUSIC_TRANSFORM, '[4]');
  // Empty data must neither fail nor wipe out the song told before.
  tell(OprateCode.OPRATE_ITEM_MUSIC_TRANSFORM, '');
  // Here the data names an item, not a song: item 102 stands for song 2.
  tell(OprateCode.OPRATE_ITEM_MUSIC_TRANSFORM_CK, '[102,1]');
  expect([records.checkRepeatRecord(4), records.checkRepeatRecord(1)]).toEqual([true, false]);
  expect(records.getSelectCardRepeat()).toEqual([2]);
  records.resetSelectCardRepeat();
  expect(records.getSelectCardRepeat()).toEqual([]);
});

test('the studio offers as many songs as VIP levels open, and only good ones for gold', () => {
  const { game, tell } = own({ 2: 3 });
  const mgr = (game as unknown as { musicMgr: MusicMgr }).musicMgr;
  tell(({ player }) => {
    player.SetVip(1);
    for (const [i, id] of [
      [0, 5],
      [1, 2],
      [2, 1],
      [3, 4],
    ])
      player.SetRecordRandomInfo(i, JSON.stringify({ id, name: 'a', studio_score: 10 }));
  });
  const offers = mgr.getAllMusicRecordInfo();
  // VIP 1 opens two songs and VIP 2 a third, which is shown locked. The fourth is beyond every
  // level and is left out. The star levels come from the songs owned, here 3 for song 2.
  expect(offers.map(({ id, starLv, isVipLock, unLockVip }) => [id, starLv, isVipLock, unLockVip])).toEqual([
    [5, 0, false, 0],
    [2, 3, false, 0],
    [1, 0, true, 2],
  ]);
  const golden = (isGold: boolean) =>
    offers.map((offer) => {
      // Setting isGold is a request that an offer may refuse, so it is read back. Song 5 with
      // quality 2 stays false and is locked; qualities 3 and 5 accept.
      offer.isGold = isGold;
      return [offer.isGold, offer.isLock];
    });
  expect(golden(true)).toEqual([
    [false, true],
    [true, false],
    [true, false],
  ]);
  expect(golden(false)).toEqual(Array(3).fill([false, false]));
});
