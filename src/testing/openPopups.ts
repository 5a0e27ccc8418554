import type { PlayerData } from '../objects/player/PlayerData';
import { pages } from '../ui/popups/pages';
import type { PageTable } from '../ui/registry/PageClass';
import { openGame } from './openGame';

/** The popups in the sample game. `others` are pages that they lead to. */
export async function openPopups(services: object = {}, others: PageTable = {}) {
  const game = await openGame({ ...others, ...pages }, services);
  const tell = (change: (player: PlayerData) => void) => game.tell(({ player }) => change(player));
  return { ...game, tell };
}
