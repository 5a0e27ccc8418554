/*
 * Opens a game whose player owns two stars and has a record made with them. `info` overrides the
 * default fields of the record, and the returned `describe` tells the record again with further
 * changes.
 */
import { app } from '../../core/app';
import type { PlayerData } from '../../objects/player/PlayerData';
import { openFeature } from '../../testing/openFeature';
import type { PageTable } from '../../ui/registry/PageClass';

export const SONG = 19;
export const [STAR, OTHER] = [15, 20];

/** A game with a recording of two artists, as far as the server tells of it in `info`. */
export async function openRecording(pages: PageTable, info: object, prepare?: (player: PlayerData) => void) {
  const game = await openFeature(pages);
  const bits = new Set<number>();
  Object.assign(app.clientDataRemoteMgr, {
    // The bits live in memory for this one game, so tests do not share them.
    getCommonBit: (bit: number) => bits.has(bit),
    setCommonBit: (bit: number) => bits.add(bit),
  });
  // Starts from `info` each time, so the changes of an earlier call are not kept.
  const describe = (more: object) =>
    game.tell(({ player }) =>
      player.SetRecordResultInfo(JSON.stringify({ id: SONG, name: '我们的歌', state: 3, ...info, ...more })),
    );
  game.tell(({ player, stars }) => {
    for (const id of [STAR, OTHER]) {
      stars.SetStarId(id - 1, id);
      stars.SetStarTotalFans(id - 1, 1000);
    }
    player.SetVip(1);
    player.SetCompanyLv(30);
    player.SetCompanyScale(1);
    player.SetRecordStarInfo(JSON.stringify([STAR, OTHER]));
    // Runs after the defaults, which it can override, and before the record is told.
    prepare?.(player);
  });
  describe({});
  return { ...game, describe };
}
