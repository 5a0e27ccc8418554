import { exact, whole } from '../../../core/math/rounding';
import { withCounts } from '../../../core/pairs';
import type { PlayerData } from '../../../objects/player/PlayerData';
import { TemplateStore } from '../../../templates/TemplateStore';

// The famous songs that a company can challenge. The server asks the same rules.

const SLOTS = [0, 1, 2, 3];
/** The grade of the simplest songs; lists by grade begin with it. */
const FIRST_STAR = 3;
/** From this grade on a song is for VIPs. */
export const VIP_STAR = 6;

/** A song on offer, in its slot. */
export interface SongOffer {
  readonly YuePu: number;
  /** How hard it is: a row of `tb_music_weight`. */
  readonly lv: number;
  readonly starnum: number;
  readonly index: number;
  /** How able a company should be for it. */
  readonly ability: number;
  readonly passrate: number;
  readonly reward: readonly number[];
  /** The score that it brings. */
  readonly fenshu: number;
}

/** The chance to win, in per cent. */
export function passRate(ability: number, needed: number): number {
  const part = ability / needed;
  if (part >= 1.2) return 100;
  if (part >= 1) return Math.round(exact((part - 1) * 50 + 85));
  return Math.round(exact(part * (part < 0.6 ? 70 : 80)));
}

/** What the progress of the stores makes of a reward, in per cent. */
function bonusAt(city: number): number {
  const reached = TemplateStore.data.tb_music_coefficient.filter(({ level_limit: [first] }) => first <= city);
  return Math.max(reached.at(-1)?.award_coefficient ?? 100, 100);
}

/** The songs that a company finds, the simplest first. `city` is how far its stores have come. */
export function offersOf(player: PlayerData, city: number): SongOffer[] {
  const { tb_music_mendian } = TemplateStore.data;
  const bonus = bonusAt(city);
  return SLOTS.flatMap((index) => {
    const [YuePu, lv] = [player.GetYuePuId(index), player.GetYuePuLv(index)];
    const starnum = TemplateStore.getMusic_challengeTempById(YuePu)?.music_star ?? 0;
    const ability = TemplateStore.getMusic_weightTempById(lv)?.ability[starnum - FIRST_STAR];
    if (!ability) return [];
    const award = tb_music_mendian.find(({ quality }) => quality === starnum)?.award ?? [];
    return {
      YuePu,
      lv,
      starnum,
      index,
      ability,
      passrate: passRate(player.GetForce(), ability),
      reward: withCounts(award, (count) => whole((count * bonus) / 100)),
      fenshu: TemplateStore.getMusic_configTempById(1)?.rate_add[starnum - FIRST_STAR] ?? 0,
    };
  }).sort((a, b) => a.starnum - b.starnum);
}

/** The VIP level from which on the best song can be challenged. */
export const vipForBest = (): number =>
  TemplateStore.data.tb_vip.find(({ hqxy_open }) => hqxy_open >= 4)?.id ?? 0;

export const isLocked = (player: PlayerData, { starnum }: Pick<SongOffer, 'starnum'>): boolean =>
  starnum >= VIP_STAR && player.GetVip() < vipForBest();

/** The challenges of the day: how many are left, and how many there are with those that were bought. */
export function attemptsOf(player: PlayerData): { left: number; all: number } {
  const { tour_perfromance_refresh: free, tour_perfromance_num: more } = TemplateStore.getConfigTempById(1)!;
  const all = free + more * player.GetMingQuBuyCount();
  return { left: all - player.GetMingQuCount(), all };
}
