/*
 * Checks how the manager of pieces takes in updates, compares idle pieces with worn ones, and
 * counts by level. Each test enters a game with three small template rows, writes records through
 * put as the server would, and then asks app.equipMgr. Later updates in a test build on the
 * records of earlier ones.
 */
import { expect, test } from 'vitest';
import { app } from '../../../core/app';
import { EngineEvent } from '../../../engine/events/EngineEvent';
import type { StarEquipData } from '../../../objects/company/StarEquipData';
import { enterGame } from '../../../testing/enterGame';

const row = (id: number, pos: number, quality: number) => ({ id, pos, quality, equip_quality: quality });
const tables = { tb_equip: [row(1, 0, 3), row(2, 0, 5), row(3, 1, 3)] };

/** Pieces as [record, template, level, value, wearer]. */
const put = (equips: StarEquipData, ...pieces: number[][]) => {
  for (const [record, id, level, value, wearer = 0] of pieces) {
    equips.SetStarEquipId(record, id);
    equips.SetStarEquipLv(record, level);
    equips.SetStarEquipLvAttrVal(record, 0, value);
    equips.SetOwnerId(record, wearer);
  }
};

test('an update tells once of every piece that it has changed; the first one is silent', () => {
  const { tell } = enterGame(tables);
  const heard: unknown[] = [];
  app.equipMgr.on(EngineEvent.CHANGE, heard, (list: unknown) => heard.push(list));
  tell(({ equips }) => put(equips, [1, 1, 1, 10], [7, 3, 1, 10]));
  expect([heard, app.equipMgr.getEquipList().map(({ index }) => index)]).toEqual([[], [1, 7]]);
  const piece = app.equipMgr.getEquipByIdx(7);
  tell(({ equips }) => {
    equips.SetOwnerName(7, '小依');
    equips.SetStarEquipLv(7, 4);
    equips.SetOwnerName(999, '?');
  });
  // Record 7 changed in both numbers and texts but is listed once. The piece fetched before the
  // update is still the same object and now has level 4, so holders of a piece need not fetch it
  // again.
  expect([heard, app.equipMgr.getEquipByIdx(7), piece?._lv]).toEqual([[[7, 999]], piece, 4]);
});

test('a better piece gives more, or is of a higher quality; one without a row counts nowhere', () => {
  const { tell } = enterGame(tables);
  const { equipMgr } = app;
  // Record 1 is worn by artist 9 and record 2 is its idle equal. Record 3 has no template and
  // record 4 belongs to another type, so neither competes, although both have a value of 900.
  tell(({ equips }) => put(equips, [1, 1, 5, 50, 9], [2, 1, 5, 50], [3, 99, 1, 900], [4, 3, 1, 900]));
  const better = () => [equipMgr.havaUnwearEquipByType(0, 1), equipMgr.haveUnwearEquipHigher(0, 1, {})];
  expect([better(), equipMgr.havaUnwearEquipByType(0), equipMgr.getUnwearEquip().length]).toEqual([
    [false, false],
    true,
    2,
  ]);
  tell(({ equips }) => put(equips, [2, 1, 6, 51]));
  expect([better(), equipMgr.haveUnwearEquipHigher(0, 1)]).toEqual([[true, true], false]);
  // Quality 5 beats 3, but a total of 20 is below 50, so the two checks disagree.
  tell(({ equips }) => put(equips, [2, 2, 1, 20]));
  expect(better()).toEqual([false, true]);
});

test('pieces of a level are counted up to the last one that the player has', () => {
  const { tell } = enterGame(tables);
  tell(({ equips }) => put(equips, [1, 1, 5, 0], [5, 1, 2, 0], [6, 1, 9, 0]));
  // With no last index set, the whole range counts: records 1 and 6 reach level 5. A last index of
  // 5 then shuts out record 6.
  expect(app.equipMgr.getEquipCountByLevel(5)).toBe(2);
  tell(({ player }) => player.SetStarEquipMaxIndex(5));
  expect([app.equipMgr.getEquipCountByLevel(5), app.equipMgr.getEquipCountByLevel()]).toEqual([1, 2]);
});
