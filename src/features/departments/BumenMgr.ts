import { extensionOf } from '../../objects/company/extensionOf';
import { PlayerData } from '../../objects/player/PlayerData';
import { departments } from './departments';
import { effectOf, MAX_EXTENSION, starsOf } from './extensions';

/** What the extensions of the departments bring to the rest of the game. */
export class BumenMgr {
  static readonly MAX_BUID_LV = MAX_EXTENSION;

  /** By type of department. */
  readonly build_add_info: Readonly<Record<number, readonly [effect: string, more: string]>> =
    Object.fromEntries(Object.entries(departments).map(([type, { effect }]) => [type, [effect, '']]));

  /** The stars of a department; here they count from 0. */
  getBuMengStar(index: number): number {
    return starsOf(index + 1);
  }

  /** The effect of a department: of public relations it is a share, of any other what its row says. */
  getBuildExtendRateEffectFun(type: number, _place?: number): number | readonly number[] {
    const row = extensionOf(type);
    if (!row) return 0;
    const effect = effectOf(type, row);
    return type === PlayerData.BM_TYPE_GGB ? Number(effect) / 1000 : effect;
  }
}
