import { DAY, now } from '../../game/clock';
import type { Player } from '../../game/Player';

/** It is the first day of a game of the park: they take turns of two days, from the day after the server's opening on. */
export function openPark(player: Player, game: number): void {
  player.config.SetOpenTime(now() - (2 * game + 1) * DAY);
  player.update();
}
