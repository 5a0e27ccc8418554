import { app } from '../../../core/app';
import { readObject } from '../../../core/readJson';
import { TemplateStore } from '../../../templates/TemplateStore';

const STORED = 20;
/** The state that a song needs to be used in a synthesis when nothing else is said. */
const NEEDED_STATE = 3;

/** The records that wait for a synthesis. */
const waiting = () =>
  Array.from({ length: STORED }, (_, i) => readObject(app.player.GetCphcRecordList(i))).filter(
    (record) => record?.time > app.now,
  );

export const isLibraryFull = (): boolean => waiting().length === STORED;

/** What keeps the player from composing records, as he reads it: nothing if he can, '' if there are no words for it. */
export function composeObstacle(): string | undefined {
  const { player } = app;
  const vip = TemplateStore.getVipTempById(player.GetVip());
  if (player.GetCphcInfo()) return undefined;
  if (!vip) return '';
  if (player.GetFHeChengCpCount() >= vip.hcq_time) return '今日合成次数已用完~';
  const { qufeng_add } = TemplateStore.getChangpian_configTempById(1) ?? {};
  const needed = qufeng_add?.[player.GetCphcCount()] ?? NEEDED_STATE;
  return waiting().some((record) => record!.state >= needed) ? undefined : '当前没有可以合成的唱片~';
}
