import { app } from '../../../core/app';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { drawPrice, isReached, prizesOf } from './rules';

export const countOf = ({ type, extra, day }: Row<'tb_qr_qrrw'>): number =>
  app.player.GetNsdQrrwCount(type, extra, day);

/** The tasks of a day, or of all days (0). */
export const tasksOf = (group: number, day = 0): Row<'tb_qr_qrrw'>[] =>
  TemplateStore.data.tb_qr_qrrw.filter((task) => task.week === group && (!day || task.day === day));

/** A task is done whose day has come, and its reward waits. */
export const hasTask = (group: number, day: number, last: number): boolean =>
  tasksOf(group, day).some(
    (task) => task.day <= last && !app.player.GetNsdQrrwBit(task.order) && isReached(task, countOf(task)),
  );

export const hasSpendReward = (group: number): boolean =>
  TemplateStore.data.tb_qr_zsxh.some(
    ({ type, order, cost }) =>
      type === group && !app.player.GetNsdZsxfBit(order) && cost <= app.player.GetNsdZsxfCount(),
  );

/** A prize is left, and the player can pay for a draw. */
export function hasDraw(group: number): boolean {
  const prizes = prizesOf(group);
  const won = prizes.filter(({ order }) => app.player.GetNsdCzkzBit(order)).length;
  const [item, points] = drawPrice(group, won);
  return won < prizes.length && (!item || app.player.GetQrmbJiFen() >= points);
}

/** The weekly card has been bought, and the reward of a day waits. Its first bit tells of the purchase. */
export function hasCardReward(today: number): boolean {
  if (!app.player.GetNsdCzzkBit(0)) return false;
  for (let day = 1; day <= today; day++) if (!app.player.GetNsdCzzkBit(day)) return true;
  return false;
}

export const hasLoginReward = (): boolean =>
  TemplateStore.data.tb_qr_qrdl.some(
    ({ id, goal }) => !app.player.GetNsdQrdlBit(id - 1) && goal <= app.player.GetNsdQrdlCount(),
  );
