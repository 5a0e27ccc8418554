import { app } from '../../../core/app';
import { MathUtil } from '../../../core/math/MathUtil';
import { TemplateStore } from '../../../templates/TemplateStore';
import type { MusicRecordData } from '../../recording/data/MusicRecordData';

/** A core fan counts as so many. */
const CORE_WORTH = 3;

/** Who comes to the sale of a record, and what each of them adds to what is shown. */
export interface Audience {
  /** From 1 to 6. */
  fansLevel: number;
  seats: number;
  /** The seats that fill, in this order: first those of core fans, then those of normal ones. */
  order: readonly number[];
  coreSeats: number;
  coreFans: number;
  normalFans: number;
  /** What one seat adds to the bar of the fans, in per cent, and to the sales. */
  barStep: number;
  saleStep: number;
}

export function gatherAudience(recording: MusicRecordData): Audience {
  const { fans_id, totalFans, posInfo, total_sale, first_sale } = recording;
  const scale = app.player.GetCompanyScale();
  const capacity = TemplateStore.getLz3_gongyingTempById(scale)?.fan_base_num[fans_id - 1] ?? 0;
  const share = capacity > 0 ? Math.min(totalFans / capacity, 1) : 0;
  const { public_fans_num_persent: limits = [], changguan_sit = [] } =
    TemplateStore.getLz_configTempById(1) ?? {};
  const fansLevel = Math.max(limits.filter((percent) => 100 * share >= percent).length, 1);
  const seats = TemplateStore.getFans_venueTempById(fans_id)?.show_sit ?? 0;

  const stars = posInfo.map((artist) => app.starMgr.getStarById(artist));
  const normalFans = stars.reduce((sum, star) => sum + (star?.allFans ?? 0), 0);
  const coreFans = stars.reduce((sum, star) => sum + CORE_WORTH * (star?.coreFans ?? 0), 0);
  const everybody = normalFans + coreFans;
  const filled = everybody > 0 ? Math.floor((seats * (changguan_sit[2 * fansLevel - 1] || 100)) / 100) : 0;
  return {
    fansLevel,
    seats,
    order: MathUtil.randomRangeArr(0, seats, filled),
    coreSeats: everybody > 0 ? Math.floor((filled * coreFans) / everybody) : 0,
    coreFans,
    normalFans,
    barStep: seats > 0 ? (100 * share) / seats : 0,
    saleStep: seats > 0 ? (total_sale - first_sale) / seats : 0,
  };
}
