import { Sync } from '../../../src/net/Sync';
import { now } from '../../game/clock';
import { everyDay } from '../../game/everyDay';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { readIds } from '../../game/readList';
import { TemplateStore } from '../../game/tables';

declare module '../../game/Player' {
  interface Memory {
    /** The week in which the paparazzi set out. */
    paparazziWeek: number;
  }
}

const TARGETS = [0, 1, 2, 3, 4];
const SSR = 5;
const UR = 7;
const WEEK = 604_800;

/** Weeks begin with the day on which the player came. */
const weekOf = ({ data }: Player) => Math.floor((now() - Sync.getDayZeroTime(data.GetRegTime())) / WEEK);

everyDay((player) => {
  if (player.memory.paparazziWeek !== weekOf(player))
    for (const i of TARGETS) player.data.SetPaparazziTarget(i, 0);
});

/** Whom the paparazzi follow. They take five stars, signed or not, and only when their last work is over. */
on('paparazzi_target', (player, { star_list }) => {
  const { data } = player;
  const ids = [...new Set(readIds(star_list))];
  const isFollowed = (id: number) => {
    const quality = TemplateStore.getArtistTempById(id)?.quality ?? 0;
    return quality >= SSR && quality < UR;
  };
  const isBusy = TARGETS.some((i) => data.GetPaparazziTarget(i) > 0);
  if (isBusy || ids.length !== TARGETS.length || !ids.every(isFollowed)) return;
  player.memory.paparazziWeek = weekOf(player);
  for (const i of TARGETS) data.SetPaparazziTarget(i, ids[i]);
});
