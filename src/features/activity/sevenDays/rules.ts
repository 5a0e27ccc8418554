import type { Column, Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';

/** Kinds of tabs, as the table of the weeks names them. */
export const Tab = { TASKS: 1, SPENDING: 2, DRAW: 3, PACKS: 4, CARD: 5, LOGIN: 6 } as const;

/** A place in the draft: the smaller, the better. */
const DRAFT_RANK = 27;

/** What a week of the company offers. Nothing is left once the event is over. */
export const tabsOf = (week: number): Row<'tb_qr_open'>[] =>
  TemplateStore.data.tb_qr_open.filter((tab) => tab.week === week);

/** Which rows a tab shows in a week. */
export const groupOf = (week: number, type: number): number =>
  tabsOf(week).find((tab) => tab.type === type)?.parameter ?? week;

export const isReached = ({ type, goal }: { type: number; goal: number }, count: number): boolean =>
  type === DRAFT_RANK ? count > 0 && count <= goal : count >= goal;

export const prizesOf = (group: number): Row<'tb_qr_czkz'>[] =>
  TemplateStore.data.tb_qr_czkz.filter(({ type }) => type === group);

/** What a draw costs after so many others, as [item, count]: the item 0 is nothing. After the last one its price stays. */
export function drawPrice(group: number, won: number): readonly number[] {
  const row = TemplateStore.getQr_czkzcostTempById(won + 1) ?? TemplateStore.getQr_czkzcostTempById(won);
  return row?.[`draw_cost${group}` as Column<'tb_qr_czkzcost', number[]>] ?? [0, 0];
}

/** What the weekly card pays on a day from 1 to 7. */
export const cardReward = (card: Row<'tb_qr_czzk'>, day: number): readonly number[] =>
  card[`reward${day}` as Column<'tb_qr_czzk', number[]>];
