import { expect, test, vi } from 'vitest';
import { app } from '../../core/app';
import { enterGame } from '../../testing/enterGame';
import { PageId } from '../../ui/registry/PageId';
import { StarData } from '../artists/StarData';
import { GequMgr } from './GequMgr';

const [PART, INK] = [50, 51];
/**
 * With these numbers ability 100 helps by 5 per cent, 101 and 200 by 10, and 900 by 20. Designer 2
 * needs a part of the songs of designer 1, so one can be complete without the other.
 */
const tables = {
  tb_gqcz_config: [{ id: 1, count: 5, cost_time: 5, yg_add: [5, 10, 20] }],
  tb_gqcz_jiequ: [{ id: 1, gqcz_nengli: 100, yg_standard: [1, 2] }],
  tb_gqcz_box: [{ id: 1, pos_info: [] }],
  tb_changpian: [1, 2, 3, 4].map((id) => ({ id, quality: 1, pos_info: [PART, 2, INK, 1] })),
  tb_designer: [
    { id: 1, changpian_show: [1, 2, 3, 4] },
    { id: 2, changpian_show: [1, 2] },
  ],
};

function enter({ district = 1, ability = 0 } = {}) {
  const held: Record<number, number> = {};
  const owned = new Set<number>();
  const opened: unknown[] = [];
  const game = enterGame(tables, {
    musicRecordMgr: { isGetRecordById: (id: number) => owned.has(id) },
    uiRoot: {
      general: {
        // Fills a bare page at once, so that opened holds the page id together with the list it
        // was given.
        open: (id: number, fill: (page: object) => void) =>
          fill({ setData: (list: unknown) => opened.push([id, list]) }),
      },
    },
  });
  vi.spyOn(app.itemMgr, 'getMaterialCount').mockImplementation((item) => held[item] ?? 0);
  // Every staff index has the same ability, so the sum depends on how many staff ids of a lineup
  // are above 0.
  vi.spyOn(app.staffMgr, 'getStaffAbilityByIndex').mockReturnValue(ability);
  const artist = Object.assign(new StarData(0), { starForce: 101 });
  // A lineup counts from 1 and getStarByIndex from 0, so only the ids 1 and 3 lead to an artist.
  vi.spyOn(app.starMgr, 'getStarByIndex').mockImplementation((i) => (i === 0 || i === 2 ? artist : null));
  game.tell(({ player }) => player.SetJieQu(district));
  const send = (lineup: object | '') =>
    game.tell(({ player }) => player.SetGqczFightInfo(lineup && JSON.stringify(lineup)));
  return { ...game, held, owned, opened, send, manager: new GequMgr() };
}

test('a lineup is as strong as its artists, and its staff help by how able they are', () => {
  const forceWith = (ability: number, district = 1) => {
    const { manager, send } = enter({ ability, district });
    // Ids 1 and 3 bring 101 each and 9 finds nobody, which makes 202. With ability 100 that is 202
    // * 105 / 100 = 212.1, rounded down to 212.
    send({ star: [1, 0, 3, 9, 0], staff: [2, 0, 0, 0] });
    return manager.starForce;
  };
  // The last band is open, and a district that nobody has planned for helps nobody.
  expect([0, 100, 101, 200, 900].map((ability) => forceWith(ability))).toEqual([202, 212, 222, 222, 242]);
  expect(forceWith(100, 9)).toBe(202);

  const { manager, send } = enter({ ability: 500 });
  expect([manager.haveStar, manager.starForce]).toEqual([false, 0]);
  // Able staff alone give no strength, since their per cents are taken of a sum of 0.
  send({ star: [0, 0, 0, 0, 0], staff: [1, 1, 1, 1] });
  expect([manager.haveStar, manager.starForce]).toEqual([false, 0]);
  send({ star: [1], staff: [0] });
  expect([manager.haveStar, manager.starForce]).toEqual([true, 101]);
});

test('something can be made once every fragment is there', () => {
  const { manager, held, tell } = enter();
  // The record still lacks its INK, the box lists no fragments and so lacks none, and record 9 has
  // no row, which counts as not possible.
  held[PART] = 2;
  expect([manager.getCanHeCheng(1, 1), manager.getCanHeCheng(1, 2), manager.getCanHeCheng(9, 1)]).toEqual([
    false,
    true,
    false,
  ]);
  held[INK] = 1;
  expect([manager.getCanHeCheng(1, 1), manager.curDesignerHeCheng]).toEqual([true, false]);
  tell(({ player }) => {
    // Place 19 is the last one, so the search has to run through to the end.
    player.SetGqczChangPianId(19, 1);
    player.SetGqczChangPianType(19, 1);
  });
  expect(manager.curDesignerHeCheng).toBe(true);
});

test('robs are left until the purchases of the day and the tickets are used up', () => {
  const { manager, held, tell } = enter();
  tell(({ player }) => {
    player.SetGqczFightBuyCount(2);
    player.SetCurGqczFightCount(14);
  });
  expect([manager.zhengduoMax, manager.robsLeft]).toEqual([15, 1]);
  // 15 less 20 is held at 0, so robs beyond the limit are not taken off the tickets.
  tell(({ player }) => player.SetCurGqczFightCount(20));
  expect(manager.robsLeft).toBe(0);
  held[654] = 3;
  expect(manager.robsLeft).toBe(3);
});

test('a designer whose songs are all there has a reward until it is taken', () => {
  const { manager, owned, tell } = enter();
  owned.add(1).add(3).add(4);
  expect([1, 2, 3].map((id) => manager.desigherProgress(id))).toEqual([75, 50, 0]);
  expect(manager.isHaveReward).toBe(false);
  // Designer 2 now has both songs, while designer 1 has lost song 4. The reward therefore comes
  // from designer 2 alone, and setting his bit ends it.
  owned.add(2).delete(4);
  expect(manager.isHaveReward).toBe(true);
  tell(({ player }) => player.SetGqczBit(2, true));
  expect(manager.isHaveReward).toBe(false);
});

test('the last place is never protected: its time would be the marks of the designers', () => {
  const { manager, tell } = enter();
  tell(({ player }) => {
    player.SetGqczChangPianTime(18, 500);
    player.SetGqczBit(5, true);
  });
  expect([18, 19].map((slot) => manager.getProtectionEnd(slot))).toEqual([500, 0]);
});

test('of five robs in a row those are shown that the server tells whole', () => {
  const { manager, opened } = enter();
  for (const text of ['', 'null', 'no']) manager.showRobResult(text);
  // Rob 2 has no award and is left out, while the lost rob 3 stays with its empty award and keeps
  // its own number.
  manager.showRobResult(
    JSON.stringify({ result1: 1, award1: [PART, 1], result2: 1, result3: 0, award3: [] }),
  );
  expect(opened).toEqual([
    [
      PageId.GEQU_CREATE_FIVEROB_RESULT_PAGE,
      [
        { award: [PART, 1], result: 1, index: 1 },
        { award: [], result: 0, index: 3 },
      ],
    ],
  ]);
});
