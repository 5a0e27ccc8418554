import { Sync } from '../../../src/net/Sync';
import { ArtistQuality } from '../../../src/objects/qualities';
import { now } from '../../game/clock';
import { everyDay } from '../../game/everyDay';
import { give } from '../../game/goods';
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

/** Weeks begin with the day on which the player came. */
const weekOf = ({ data }: Player) =>
  Math.floor(Sync.getDaysBetween(Sync.getDayZeroTime(data.GetRegTime()), now()) / 7);

everyDay((player) => {
  if (player.memory.paparazziWeek === weekOf(player)) return;
  for (const i of TARGETS) player.data.SetPaparazziTarget(i, 0);
  for (const kind of Object.values(Scoop)) player.data.SetPaparazziReward(kind, 0);
});

/** What the paparazzi sell pictures of: each brings a thing of its own, up to so many in a week. */
export const Scoop = { RECORD: 0, AWARD: 1, SHOW: 2, FESTIVAL: 3 } as const;

/** The paparazzi have been there. Whom they follow must take part himself in a record. Returns [item, count]. */
export function shoot(player: Player, kind: number, singers?: readonly number[]): number[] {
  const { data } = player;
  const targets = TARGETS.map((i) => data.GetPaparazziTarget(i)).filter((id) => id > 0);
  const seen = singers ? singers.filter((id) => targets.includes(id)).length : Math.min(targets.length, 1);
  const most = TemplateStore.getQiye_zongheTempById(data.GetCompanyScale())?.dog_reward_max[kind] ?? 0;
  const { dog_add = 100 } = TemplateStore.getVipTempById(data.GetVip()) ?? {};
  const room = Math.floor((most * dog_add) / 100) - data.GetPaparazziReward(kind);
  const haul = [TemplateStore.getConfigTempById(1)!.dog_show[kind], Math.min(seen, room)];
  if (!haul[0] || haul[1] <= 0) return [];
  data.SetPaparazziReward(kind, data.GetPaparazziReward(kind) + haul[1]);
  give(player, haul);
  return haul;
}

/** Whom the paparazzi follow. They take five stars, signed or not, and only when their last work is over. */
on('paparazzi_target', (player, { star_list }) => {
  const { data } = player;
  const ids = [...new Set(readIds(star_list))];
  const isFollowed = (id: number) => {
    const quality = TemplateStore.getArtistTempById(id)?.quality ?? 0;
    return quality >= ArtistQuality.SSR && quality < ArtistQuality.UR;
  };
  const isBusy = TARGETS.some((i) => data.GetPaparazziTarget(i) > 0);
  if (isBusy || ids.length !== TARGETS.length || !ids.every(isFollowed)) return;
  player.memory.paparazziWeek = weekOf(player);
  for (const i of TARGETS) data.SetPaparazziTarget(i, ids[i]);
});
