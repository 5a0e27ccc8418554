import { app } from '../../../core/app';
import { readList } from '../../../core/readJson';
import type { Timeline } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { AssetPath } from '../../../ui/registry/AssetPath';

/** A sale for the guild. */
export interface SaleEntry {
  readonly name: string;
  readonly num: number;
  readonly time: number;
}

/** The newest first. */
export const salesOf = (data: string): SaleEntry[] =>
  readList<SaleEntry>(data).sort((a, b) => b.time - a.time);

export const currentTheme = () =>
  TemplateStore.getJt_pve_titleTempById(app.globalMgr.globalObj.GetJiTuanPveGenre());

/** What the guild has to sell now, and how far it is; nothing without a goal. */
export function currentGoal() {
  const { groupMgr } = app;
  const goal = TemplateStore.getJt_pveTempById(groupMgr.getPveBaseId());
  if (!goal) return undefined;
  const isDone = groupMgr.checkPveOver();
  const sales = groupMgr.GetPveExp();
  return { goal, isDone, sales, shown: isDone ? sales + goal.target : sales };
}

const taken = () => app.groupMgr.getMyMemberInfo()?.pveRewardId ?? 0;

export const hasReward = (): boolean => taken() < app.groupMgr.GetPveJinDu();

/** A chest that shakes while there is something in it, and stands open once all goals are done. */
export function showChest(picture: { skin: string }, shaking: Timeline): void {
  const isEmpty = app.groupMgr.checkPveOver() && !hasReward();
  picture.skin = `${AssetPath.ui}baoxiang/tu_bx2${isEmpty ? '_1' : ''}.png`;
  if (hasReward()) shaking.play(0, true);
  else shaking.gotoAndStop(0);
}

export const salesLeft = (): number =>
  Math.max((TemplateStore.getJt_configTempById(1)?.pve_count ?? 0) - app.player.GetJtPveCount(), 0);
