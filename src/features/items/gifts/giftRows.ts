import { app } from '../../../core/app';
import { ActivityData } from '../../../objects/player/ActivityData';
import type { ActivityRow, ActivityTimeRecord } from '../../activity/ActivityTimeRecord';
import { isLimited } from './giftEntries';

const { ACT_TYPE_STAR_LIMIT_GIFT, ACT_TYPE_TUTOR_LIMIT_GIFT, ACT_TYPE_ZY_LIMIT_GIFT } = ActivityData;
const { ACT_TYPE_MOUNT_LIMIT_GIFT, ACT_TYPE_TIAN_TIAN } = ActivityData;

/** A row of an activity, with the activity that it belongs to. */
export interface GiftRow extends ActivityRow {
  readonly type: number;
}

/** How often the player has bought a limited pack. */
const counts: Readonly<Record<number, (bit: number) => number>> = {
  [ACT_TYPE_STAR_LIMIT_GIFT]: (bit) => app.activityMgr.GetActStarLimitLiBao(bit),
  [ACT_TYPE_TUTOR_LIMIT_GIFT]: (bit) => app.activityMgr.GetActTutorLimitLiBao(bit),
  [ACT_TYPE_ZY_LIMIT_GIFT]: (bit) => app.activityMgr.GetActZyLimitLiBao(bit),
  [ACT_TYPE_MOUNT_LIMIT_GIFT]: (bit) => app.activityMgr.GetActMountLimitLiBao(bit),
};
export const boughtOf = ({ type, bit }: GiftRow): number => counts[type](bit);

export const isDaily = ({ type }: GiftRow): boolean => type === ACT_TYPE_TIAN_TIAN;

/** Whether a reward for payments has been claimed. */
export const isClaimed = (row: GiftRow): boolean =>
  isDaily(row) ? app.activityMgr.GetActTianTianFlag(row.bit) : app.activityMgr.GetActLeiJiFlag(row.bit);

/** What the player has paid towards a reward, in yuan. */
export const paidFor = (row: GiftRow): number =>
  isDaily(row) ? app.activityMgr.GetActTianTian(row.bit) : app.activityMgr.GetActLeiJi();

/** The rows of an activity as its tab shows them: what is claimed comes last. */
export function giftRows({ type, temp }: ActivityTimeRecord): GiftRow[] {
  const rows: GiftRow[] = temp.map((row) => ({ ...row, type }));
  if (isLimited(type)) return rows;
  const order = type === ACT_TYPE_TIAN_TIAN ? 'id' : 'goal';
  rows.sort((a, b) => a[order] - b[order]);
  return [...rows.filter((row) => !isClaimed(row)), ...rows.filter(isClaimed)];
}
