import { app } from '../../../core/app';
import { TemplateStore } from '../../../templates/TemplateStore';
import { neededGrade, readStored, STORED } from './storedRecords';

/** The records that wait for a synthesis. */
const waiting = () =>
  Array.from({ length: STORED }, (_, i) => readStored(app.player.GetCphcRecordList(i), app.now) ?? []).flat();

export const isLibraryFull = (): boolean => waiting().length === STORED;

/** What keeps the player from composing records, as he reads it: nothing if he can, '' if there are no words for it. */
export function composeObstacle(): string | undefined {
  const { player } = app;
  const vip = TemplateStore.getVipTempById(player.GetVip());
  if (player.GetCphcInfo()) return undefined;
  if (!vip) return '';
  if (player.GetFHeChengCpCount() >= vip.hcq_time) return '今日合成次数已用完~';
  const needed = neededGrade(player.GetCphcCount());
  return waiting().some(({ state }) => state >= needed) ? undefined : '当前没有可以合成的唱片~';
}
