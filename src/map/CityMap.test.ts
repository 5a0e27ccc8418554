/*
 * Checks how maps take in units, load their records and pass time on to their units. The first
 * test drives a bare `MapManager` by hand; the later ones that need time use a test company, whose
 * `pass` moves the clock. What is observed are the map events and the arguments of spied unit
 * methods.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { clock } from '../engine/time/Clock';
import { closeCompany, openCompany } from '../testing/testCompany';
import { CityMap } from './CityMap';
import { MapManager } from './MapManager';
import { Unit } from './units/Unit';

afterEach(() => {
  closeCompany();
  vi.restoreAllMocks();
});

function unitOn(mapId: number) {
  const unit = new Unit();
  unit.mapId = mapId;
  return { unit, update: vi.spyOn(unit, 'update'), intoMap: vi.spyOn(unit, 'intoMap') };
}

test('units wait for the record of their map and enter in the order in which they came', () => {
  clock.manual();
  const manager = new MapManager();
  const map = manager.getMap(0)!;
  const events: string[] = [];
  const units = [unitOn(0), unitOn(0), unitOn(0)].map(({ unit }) => unit);
  map.on(CityMap.ADD_UNIT, null, (unit: Unit) => events.push(`add ${units.indexOf(unit)}`));
  map.on(CityMap.DEL_UNIT, null, (unit: Unit) => events.push(`remove ${units.indexOf(unit)}`));
  // The fourth call repeats unit 0, which is already waiting and must not enter twice.
  for (const unit of [...units, units[0]]) manager.addUnit(unit);
  // Unit 1 leaves the queue before the record arrives, so it causes neither event.
  manager.delUnit(units[1]);
  expect(events).toEqual([]);
  manager.initMapConf({
    tb_map: [{ id: 0, width: 1, trunk_path: [], xianguang: [], builds: [] } as any],
  });
  manager.update();
  // Unit 2 is already on the map: it is accepted without a second `ADD_UNIT`.
  manager.addUnit(units[2]);
  manager.delUnit(units[0]);
  expect(events).toEqual(['add 0', 'add 2', 'remove 0']);
  expect(units.map(({ map }) => map)).toEqual([undefined, undefined, map]);
});

test('a hidden map updates once a second with all the time that has passed, but not with a long pause', () => {
  const { mapManager, pass } = openCompany();
  const [hidden, shown] = [unitOn(1), unitOn(0)];
  pass(1.5);
  for (const { unit } of [hidden, shown]) mapManager.addUnit(unit);
  // `splice(0)` empties the recorded calls, so each reading covers just the time since the
  // previous one.
  const deltasOf = ({ update }: typeof hidden) => update.mock.calls.splice(0).map(([delta]) => delta);
  pass(1);
  expect([deltasOf(hidden).length, deltasOf(shown)]).toEqual([1, Array(20).fill(0.05)]);
  // A single step of 2.5 s. The hidden map adds what had gathered since its last update, about 3 s
  // together; the 60 s step below is cut to 5 for both.
  pass(2.5, undefined, 2500);
  expect([deltasOf(hidden), deltasOf(shown)]).toEqual([[expect.closeTo(3, 0)], [2.5]]);
  pass(60, undefined, 60000);
  expect([deltasOf(hidden), deltasOf(shown)]).toEqual([[5], [5]]);
});

test('going to the current map loads nothing, new records load every map once', () => {
  const { mapManager, pass } = openCompany();
  const loaded = vi.fn();
  mapManager.on(CityMap.LOAD_CONF_COMPLETE, null, loaded);
  pass(1);
  expect(loaded.mock.calls).toEqual([[mapManager.getMap(0)]]);
  mapManager.goto(0);
  pass(1);
  expect(loaded).toHaveBeenCalledOnce();
  mapManager.initMapConf({ tb_map: [] });
  vi.spyOn(console, 'error').mockImplementation(() => {});
  // Two seconds, since hidden maps look for their record just once a second. They load without the
  // event, so the count rises by one, for the shown map.
  pass(2);
  expect(loaded).toHaveBeenCalledTimes(2);
  expect([0, 1, 2, 3].map((id) => mapManager.getMap(id)?.conf)).toEqual(Array(4).fill(undefined));
});

test('a unit for a map that does not exist is refused', () => {
  const errors = vi.spyOn(console, 'error').mockImplementation(() => {});
  const { mapManager } = openCompany();
  const { unit } = unitOn(7);
  expect(mapManager.addUnit(unit)).toBe(false);
  mapManager.delUnit(unit);
  expect(errors.mock.calls[0].slice(2)).toEqual(['MapManager.addUnit map no find id:', 7]);
});

test('the maps of other companies have ids of their own', () => {
  expect(MapManager.GetOtherMapID(0)).toBe(16384000);
  expect(MapManager.GetOriginalMapID(16384003)).toBe(3);
});
