/*
 * Checks the answers of `PlaneMgr` against small tables: which plane stands on the apron, when a
 * plane can leave and when one can be raised. Each test opens its own airport, changes the synced
 * objects through `tell` and then asks the manager again. The steps within a test build on each
 * other, so moving one changes what the later ones expect.
 */
import { expect, test } from 'vitest';
import { EngineEvent } from '../../engine/events/EngineEvent';
import type { PlaneData } from '../../objects/company/PlaneData';
import { enterGame } from '../../testing/enterGame';
import { PlaneMgr } from './PlaneMgr';

/**
 * `open` is a pair of the kind of condition and the value it asks for, and `time` is in minutes.
 */
const map = (id: number, open: number[]) => ({ id, open, have_load: [], time: 30 });
/**
 * The first destination asks for a company scale of 2, the second for VIP 3, the third for a
 * listing with value 0. The config row grants two flights a day.
 */
const tables = {
  tb_tjp_plan: [
    { id: 1, quality: 2 },
    { id: 2, quality: 3 },
    { id: 3, quality: 3 },
  ],
  tb_tjp_map: [map(1, [1, 2]), map(2, [2, 3]), map(3, [3, 0])],
  tb_tjp_config: [{ id: 1, tjp_time: 2 }],
  tb_tjp_levellimit: [
    { id: 1, level: 2, limit: 10 },
    { id: 2, level: 3, limit: 20 },
  ],
  tb_tjp_step: [
    { quality: 2, cost: [173, 5] },
    { quality: 2, cost: [173, 50] },
    { quality: 2, cost: [] },
  ],
  tb_tjp_star: [
    { quality: 2, lv: 0, cost: [] },
    { quality: 2, lv: 2, cost: [173, 2] },
    { quality: 2, lv: 3, cost: [173, 2] },
  ],
  tb_item: [{ id: 173, type: 1 }],
};

function openAirport() {
  const planeMgr = new PlaneMgr();
  const game = enterGame(tables, { planeMgr });
  const changes: unknown[] = [];
  // The places arrive as separate arguments and are gathered again, so each entry of `changes` is
  // the list of places from one event.
  planeMgr.on(EngineEvent.CHANGE, null, (...places: unknown[]) => void changes.push(places));
  /** Puts a plane of a kind at its place. */
  const park = (planes: PlaneData, place: number, kind: number, lv = 1) => {
    planes.SetPlaneId(place, kind);
    planes.SetPlaneLv(place, lv);
  };
  // Writes the JSON text that `readOrder` parses. A plane counts as arrived only when an order
  // names its kind, so an end time alone would not do.
  const order = (planes: PlaneData, place: number, plane_id: number) =>
    planes.SetPlaneMall(place, JSON.stringify({ pos: place, plane_id, item_list: [] }));
  return { ...game, planeMgr, changes, park, order };
}

test('the apron shows who waits to be unloaded, else the best plane that is idle', () => {
  const { planeMgr, tell, park, order, now, changes } = openAirport();
  const { serverTimeBys } = now;
  expect([planeMgr.getScenePlane(), planeMgr.checkRewardState(), planeMgr.mainRedPoint()]).toEqual([
    0,
    false,
    false,
  ]);
  // Quality goes before level: kind 1 has level 9 but the lower quality. Kinds 2 and 3 tie in
  // both, and the one at the earlier place wins.
  tell(({ planes }) => {
    park(planes, 0, 1, 9);
    park(planes, 1, 2, 4);
    park(planes, 2, 3, 4);
  });
  // The first update brings everything as new, and `onUpdate` fires no event for it.
  expect(changes).toEqual([]);
  expect(planeMgr.getScenePlane()).toBe(2);
  tell(({ planes }) => {
    planes.SetPlaneMapId(0, 1);
    planes.SetPlaneEndTime(0, serverTimeBys + 60);
    order(planes, 0, 1);
  });
  expect([planeMgr.getScenePlane(), planeMgr.checkRewardState(), changes]).toEqual([2, false, [[0]]]);
  // The clock now equals the end time exactly, which is already enough to have arrived. The plane
  // that waits goes before the better idle ones.
  now.serverTimeBys += 60;
  expect([planeMgr.getScenePlane(), planeMgr.checkRewardState()]).toEqual([1, true]);
  // Plane 1 still has its map set, so it is not idle although it is back. Kind 0 has to give null,
  // or it would match an empty place.
  expect([planeMgr.getUnusingCount(), planeMgr.getPlaneById(1)?.index, planeMgr.getPlaneById(0)]).toEqual([
    2,
    0,
    null,
  ]);
  // Only the goods of a destination have changed.
  tell(({ planes }) => order(planes, 4, 0));
  expect(changes.at(-1)).toEqual([]);
});

test('a plane can leave while there are flights, idle planes and open destinations', () => {
  const { planeMgr, tell, park, order } = openAirport();
  const dots = () => [planeMgr.checkDisPatchState(), planeMgr.mainRedPoint()];
  tell(({ planes }) => park(planes, 0, 1));
  // The stock exchange alone has opened one.
  expect(dots()).toEqual([false, false]);
  tell(({ player }) => player.SetCompanyScale(2));
  expect(dots()).toEqual([true, true]);
  // Text that cannot be read yields no plane, so the destination still counts as free.
  tell(({ planes }) => planes.SetPlaneMall(0, 'nonsense'));
  expect(dots()).toEqual([true, true]);
  // The order names kind 2, which is not in the hangar. The destination is taken, yet nobody can
  // arrive from it.
  tell(({ planes }) => order(planes, 0, 2));
  expect(dots()).toEqual([false, false]);
  tell(({ player }) => player.SetVip(3));
  expect(dots()).toEqual([true, true]);
  tell(({ player }) => player.SetPlaneFlight(2));
  expect(dots()).toEqual([false, false]);
  // The total becomes 2 + 1 = 3 with 2 used, so one flight is left.
  tell(({ player }) => player.SetBuyPlaneFlight(1));
  expect(dots()).toEqual([true, true]);
});

test('a plane can be raised while its next step is paid for and the company is large enough', () => {
  const { planeMgr, tell, park } = openAirport();
  const canRise = (level: number, grade = 0) => {
    tell(({ planes }) => {
      park(planes, 0, 1, level);
      planes.SetPlaneStar(0, grade);
    });
    return planeMgr.strengRedPoint();
  };
  expect(canRise(1)).toBe(false);
  // Five pieces of item 173 cover the costs of 5 and 2 in the tables, but not the 50.
  tell(({ items }) => {
    items.SetEntry(1000, 173);
    items.SetItemCount(1000, 5);
  });
  expect([canRise(1), canRise(2), canRise(2, 1), canRise(3, 1), canRise(3, 2)]).toEqual([
    true,
    true,
    false,
    true,
    false,
  ]);
  // 0 means that the company does not hold the plane back; any other number is the company level
  // that it needs.
  expect([planeMgr.checkQiyeLimit(1), planeMgr.checkQiyeLimit(3)]).toEqual([0, 10]);
  tell(({ player }) => player.SetCompanyLv(10));
  expect([planeMgr.checkQiyeLimit(2), planeMgr.checkQiyeLimit(3)]).toEqual([0, 20]);
});
