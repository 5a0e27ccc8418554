import { expect, test } from 'vitest';
import { SystemId } from '../../../src/ui/registry/SystemId';
import { tb_open } from './quests';

/** What the game has no place of its own for. Such systems are open from the start, and never spoken of. */
const { SYS_DABANG, SYS_LINGGAN, SYS_YGZM, SYS_YRJB, SYS_ZUCHANG, SYS_CAR_CD, SYS_CAR_CW } = SystemId;
const { SYS_HAOYOU_SHOP, SYS_STAR_TARGET, SYS_QMTX, SYS_CHANGPIANJIA, SYS_GAMECENTER } = SystemId;
const silent: readonly number[] = [
  ...[SYS_DABANG, SYS_LINGGAN, SYS_YGZM, SYS_YRJB, SYS_ZUCHANG, SYS_CAR_CD, SYS_CAR_CW],
  ...[SYS_HAOYOU_SHOP, SYS_STAR_TARGET, SYS_QMTX, SYS_CHANGPIANJIA, SYS_GAMECENTER],
];
/** A company is there soon after the last main quest. */
const LAST_DISTRICT = 4;

test('every system has a name and a picture of its own, and opens within the first days', () => {
  const { rows } = tb_open;
  for (const column of ['name', 'icon'] as const)
    expect(new Set(rows.map((row) => row[column])).size).toBe(rows.length);
  const late = Object.values(SystemId)
    .map((id) => rows[id - 1])
    .filter(({ id, task, rank }) => !silent.includes(id) && !task && (rank < 2 || rank > LAST_DISTRICT));
  expect(late.map(({ name }) => name)).toEqual([]);
  expect(rows.filter(({ id, rank, rank_show }) => silent.includes(id) && (rank > 1 || rank_show))).toEqual(
    [],
  );
});
