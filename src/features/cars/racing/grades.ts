import { app } from '../../../core/app';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';

/** The grade of the player's team. */
export const ownGrade = (): Row<'tb_rank'> | null =>
  TemplateStore.getRankTempById(app.carMgr.GetMountDuanWei());

/** Nothing can be reached after the last one. */
export const hasNextGrade = (): boolean => !!TemplateStore.getRankTempById(app.carMgr.GetMountDuanWei() + 1);

export const hasPoints = (): boolean =>
  hasNextGrade() && app.carMgr.GetMountRank() >= (ownGrade()?.integral ?? Number.POSITIVE_INFINITY);

/** Races that are left today, of how many; undefined if nothing limits them. */
export function racesToday(): { left: number; most: number } | undefined {
  const most = TemplateStore.getCar_configTempById(1)?.join_times;
  return most === undefined ? undefined : { left: most - app.carMgr.GetMountTodayFightCount(), most };
}
