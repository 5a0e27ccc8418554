import { app } from '../../core/app';
import type { Row, TableName } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';

/** Categories whose progress is not a counter of their own. */
const Category = { BEST_SALE: 4, TOTAL_SALE: 5, FORCE: 7 } as const;
/** The rewards of later achievements are marked in a field of their own. */
const FIRST_FIELD = 160;

/** What the list of achievements shows: an achievement of a category, or an honour of a kind. */
export type Entry =
  | { kind: typeof ACHIEVEMENT; row: Row<'tb_achievement_task'> }
  | { kind: typeof HONOUR; row: Row<'tb_guanghui'> };
export const ACHIEVEMENT = 1;
export const HONOUR = 2;

const tableOf = <Name extends TableName>(name: Name): Row<Name>[] =>
  (TemplateStore.data[name] as Row<Name>[] | undefined)?.filter(Boolean) ?? [];

/** The most that any record of the player has sold. */
export function bestSale(): number {
  const { musicRecordMgr } = app;
  if (!musicRecordMgr) return 0;
  return Math.max(0, ...tableOf('tb_changpian').map(({ id }) => musicRecordMgr.GetMusicTotalSale(id - 1)));
}

/** How far the player is. The best sale comes with the call: it takes a while to find. */
export function progressOf({ kind, row }: Entry, best: number): number {
  if (kind === HONOUR) return app.player.GetShowTimeVal(row.type);
  if (row.type === Category.BEST_SALE) return best;
  if (row.type === Category.TOTAL_SALE) return app.player.GetTotalSale();
  return row.type === Category.FORCE ? app.player.GetForce() : app.player.GetAchievementVal(row.type);
}

export function isClaimed({ kind, row: { id } }: Entry): boolean {
  if (kind === HONOUR) return app.player.GetShowTimeBit(id - 1);
  return id <= FIRST_FIELD
    ? app.player.GetAchievementBit(id - 1)
    : app.player.GetAchievementBitMore(id - 1 - FIRST_FIELD);
}

export const isReached = (entry: Entry, best: number): boolean => progressOf(entry, best) >= entry.row.target;

const all = (): Entry[] => [
  ...tableOf('tb_achievement_task').map((row): Entry => ({ kind: ACHIEVEMENT, row })),
  ...tableOf('tb_guanghui').map((row): Entry => ({ kind: HONOUR, row })),
];

/** One entry of each category: its next step, or its last one when all have been claimed. */
export function listAchievements(best: number): Entry[] {
  const chosen = new Map<string, Entry>();
  for (const entry of all()) {
    const key = `${entry.kind} ${entry.row.type}`;
    const held = chosen.get(key);
    if (!held || isBefore(entry, held)) chosen.set(key, entry);
  }
  const order = (entry: Entry) =>
    (isClaimed(entry) ? 0 : 10_000) +
    (entry.kind === HONOUR ? 500 : 0) +
    (isReached(entry, best) ? 5000 : 0) -
    entry.row.id;
  return [...chosen.values()].sort((a, b) => order(b) - order(a));
}

function isBefore(entry: Entry, held: Entry): boolean {
  const [now, before] = [isClaimed(entry), isClaimed(held)];
  if (now !== before) return before;
  return now ? entry.row.target > held.row.target : entry.row.target < held.row.target;
}

// Levels, which points bring.

export const achievementLevels = (): Row<'tb_achievement_target'>[] => tableOf('tb_achievement_target');
export const isLevelClaimed = ({ id }: Row<'tb_achievement_target'>): boolean =>
  app.player.GetAchievementExpBit(id - 1);

export function hasAchievementReward(): boolean {
  const points = app.player.GetAchievementExp();
  if (achievementLevels().some((row) => !isLevelClaimed(row) && points >= row.target)) return true;
  const best = bestSale();
  return all().some((entry) => !isClaimed(entry) && isReached(entry, best));
}
