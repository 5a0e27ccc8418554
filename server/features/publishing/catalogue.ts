/*
 * Rewards a player for the songs he owns, in three ways. Album levels and the reward for the
 * number of singles are asked for by the client, and both are decided by counting owned songs and
 * moving a stored level or counter up by one. Complete albums are found without a request, and
 * their unlock flags keep them from being paid twice.
 */
import {
  type Collected,
  canRise,
  dueReward,
  singleSongs,
} from '../../../src/features/publishing/catalogue/collection';
import { songsOf } from '../../../src/features/recording/records/albums';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { follow } from '../../game/follow';
import { found } from '../../game/found';
import { give, showReward } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';
import { ownsSong } from '../recording/ownSongs';

const { OPRATE_ALBUM, OPRATE_ALBUM_LEVEL } = OprateCode;

function collectedOf(player: Player, album: number): Collected {
  const songs = songsOf(album);
  const own = songs.filter((song) => ownsSong(player, song));
  // Song ids begin at 1 but stars are stored from 0, hence the shift. Songs he doesn't own add no
  // stars.
  const stars = own.reduce((sum, song) => sum + player.music.GetMusicStar(song - 1), 0);
  return { stars, owned: own.length, all: songs.length };
}

on('music_album_up', (player, { id }) => {
  const { data } = player;
  const old = TemplateStore.getAlbumTempById(id) ? data.GetAlbumLevel(id - 1) : 0;
  if (!canRise(id, old, collectedOf(player, id))) return;
  data.SetAlbumLevel(id - 1, old + 1);
  player.tell(OPRATE_ALBUM, OPRATE_ALBUM_LEVEL, JSON.stringify({ id, old, lv: old + 1 }));
});

on('music_count_reward', (player) => {
  const { data } = player;
  const taken = data.GetMusicCountReward();
  // The number of rewards already taken picks the next one, so each request pays one step at most.
  const reward = dueReward(taken, singleSongs().filter((song) => ownsSong(player, song)).length);
  if (!reward) return;
  data.SetMusicCountReward(taken + 1);
  give(player, reward.award);
  showReward(player, reward.award);
});

/** Whoever has all songs of an album has its reward as well: nobody asks for it. */
function completeAlbums(player: Player): number[] {
  const { data } = player;
  const complete = TemplateStore.data.tb_album.filter(({ id }) => {
    if (data.GetAlbumUnlockFlag(id)) return false;
    const { owned, all } = collectedOf(player, id);
    return owned === all;
  });
  // Both flags are set before the rewards are returned, so the next pass skips these albums.
  for (const { id } of complete) {
    data.SetAlbumUnlockFlag(id, true);
    data.SetAlbumRewadFlag(id, true);
  }
  return complete.flatMap(({ collect_reward1 }) => collect_reward1);
}

follow((player) => {
  const rewards = completeAlbums(player);
  if (!rewards.length) return;
  give(player, rewards);
  // After the songs themselves have arrived.
  queueMicrotask(() => showReward(player, rewards));
});

// Albums begin at their first grade. A grown company has had its rewards, and more fame with each album.
found((player, isGrown) => {
  // A grown company gets levels 1 to 3: album 7 has 1 + 7 % 3 = 2.
  for (const { id } of TemplateStore.data.tb_album)
    player.data.SetAlbumLevel(id - 1, isGrown ? 1 + (id % 3) : 1);
  // Only the flags matter here. The returned rewards are dropped, so nothing is paid for these
  // albums.
  if (isGrown) completeAlbums(player);
});
