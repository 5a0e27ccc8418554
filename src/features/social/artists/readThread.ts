import { app } from '../../../core/app';
import type { StarMessage } from '../../../profile/phone/StarMessage';
import { MainPlayerData } from '../../../profile/player/MainPlayerData';

/** The player has seen a thread: the red dots look again. */
export function readThread({ index }: StarMessage): void {
  const player = app.player;
  player.updateStarMessage(index, false);
  player.event(MainPlayerData.EVENT_RED_CHANGED);
}
