import { app } from '../../../core/app';
import { ActivityData } from '../../../objects/player/ActivityData';
import type { ActivityTimeRecord } from '../../activity/ActivityTimeRecord';

const { ACT_TYPE_STAR_LIMIT_GIFT, ACT_TYPE_TUTOR_LIMIT_GIFT, ACT_TYPE_ZY_LIMIT_GIFT } = ActivityData;
const { ACT_TYPE_MOUNT_LIMIT_GIFT, ACT_TYPE_TIAN_TIAN, ACT_TYPE_LEI_JI } = ActivityData;

const limited: readonly number[] = [
  ACT_TYPE_STAR_LIMIT_GIFT,
  ACT_TYPE_TUTOR_LIMIT_GIFT,
  ACT_TYPE_ZY_LIMIT_GIFT,
  ACT_TYPE_MOUNT_LIMIT_GIFT,
];
const recharges: readonly number[] = [ACT_TYPE_TIAN_TIAN, ACT_TYPE_LEI_JI];

export const isLimited = (type: number): boolean => limited.includes(type);
export const isRecharge = (type: number): boolean => recharges.includes(type);

/** A row of the gift hall: one gift, or up to two limited ones beside each other. */
export interface GiftEntry {
  readonly isPair: boolean;
  readonly records: ActivityTimeRecord[];
}

/** What the gift hall shows: single gifts, and then the pairs. Both rewards for payments share an entry. */
export function giftEntries(): GiftEntry[] {
  const [singles, pairs]: GiftEntry[][] = [[], []];
  for (const record of app.activityMgr.getGiftActivityData()) {
    const { type } = record;
    if (isLimited(type)) {
      const last = pairs.at(-1);
      if (last?.records.length === 1) last.records.push(record);
      else pairs.push({ isPair: true, records: [record] });
    } else if (!isRecharge(type) || !singles.some(({ records: [one] }) => isRecharge(one.type)))
      singles.push({ isPair: false, records: [record] });
  }
  return [...singles, ...pairs];
}
