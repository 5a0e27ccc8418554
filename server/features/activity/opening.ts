import { Sync } from '../../../src/net/Sync';
import { midnight, now } from '../../game/clock';
import type { Player } from '../../game/Player';
import { world } from '../../game/world';

/** The midnight before the company was founded. */
export const opened = ({ config }: Player): number => midnight(config.GetOpenTime());

/** The number of its day, from 1 on. */
export const dayOf = (player: Player): number => Sync.getDaysBetween(opened(player), now()) + 1;

/** The others that were founded on the same day: they compete in what the first days bring. */
export const peersOf = (player: Player): Player[] =>
  world.others(player).filter((one) => opened(one) === opened(player));
