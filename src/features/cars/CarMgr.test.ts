/*
 * Tests the car manager with small tables and a second `MountData` that plays the server. Changes
 * to cars and halls are written to a byte stream and read back by the manager, so its update
 * handler runs as in the game. The tree's state comes from the player instead and is changed
 * through `tell`.
 */
import { expect, test } from 'vitest';
import { ByteArray } from '../../core/ByteArray';
import { EngineEvent } from '../../engine/events/EngineEvent';
import { MountData } from '../../objects/company/MountData';
import { ChangeLog } from '../../objects/sync/ChangeLog';
import { SyncEvent } from '../../objects/sync/SyncEvent';
import { enterGame } from '../../testing/enterGame';
import { CarMgr } from './CarMgr';

const tree = (id: number, water: number, show: string) => ({ id, quality: 2, water, show });
const tables = {
  tb_car: [
    { id: 1, photo: 'car_1', profit: [30, 33], refit: [], level_limit: 5 },
    { id: 2, photo: 'car_2', profit: [30, 41], refit: [], level_limit: 5 },
  ],
  tb_parking: [
    { id: 1, basics: 100, multiple: 150 },
    { id: 2, basics: 999, multiple: 100 },
  ],
  tb_tree: [tree(1, 0, 'seed'), tree(2, 30, 'small'), tree(3, 60, 'tall')],
  tb_tree_config: [{ id: 1, water_time_1: 2 }],
  tb_vip: [{ id: 1, pluck_frequency: 3 }],
};

/** The garage, and how the server changes it. */
function openGarage() {
  const game = enterGame(tables, { guideMgr: { getSysopen: () => true } });
  const cars = new CarMgr();
  const server = new MountData();
  server.changeLog = new ChangeLog();
  // Sends one batch of changes. Clearing the log keeps them out of the next batch, and the stream
  // must be rewound before it is read.
  const park = (change: (server: MountData) => void) => {
    change(server);
    const stream = new ByteArray();
    server.WriteTo(SyncEvent.OBJ_OPT_UPDATE, stream);
    server.changeLog?.clear();
    stream.position = 0;
    cars.ReadFrom(SyncEvent.OBJ_OPT_UPDATE, stream);
  };
  return { ...game, cars, park };
}

test('the strongest cars stand in the car park, and open halls earn by what they show', () => {
  const { cars, park } = openGarage();
  const changes: unknown[] = [];
  cars.on(EngineEvent.CHANGE, null, (...places: unknown[]) => void changes.push(places));
  // This also caches an empty list of parked cars, so the later check proves that an update drops
  // the cache.
  expect([cars.getHudCar(), cars.getAllRoomXiaoYi()]).toEqual([[], 0]);
  park((server) => {
    for (const [index, id, force] of [
      [1, 1, 50],
      [3, 2, 80],
    ]) {
      server.SetMountId(index, id);
      server.SetMountForce(index, force);
    }
    server.SetShowRoomId(1);
    server.SetShowRoomMountIndex(1, 1);
    server.SetShowRoomMountIndex(4, 3);
  });
  // Both cars arrive in one update, so there is one event, with their places as separate
  // arguments.
  expect(changes).toEqual([[1, 3]]);
  expect([cars.getHudCar(), cars.getCarNumById(2), cars.getCarByIndex(2)]).toEqual([[2, 1], 1, null]);
  // Hall 1 earns 100, plus 33 * 150 / 100 = 49.5 and 41 * 150 / 100 = 61.5, each rounded down.
  // Hall 2 is not rented, so its 999 does not count.
  expect([cars.getAllRoomXiaoYi(), cars.chechCarRedHud()]).toEqual([100 + 49 + 61, true]);
});

test('the tree looks as far as it has grown, and is planted, tended and picked in its time', () => {
  const { cars, tell } = openGarage();
  // In order: the picture, then whether the tree can be planted, watered and picked.
  const state = () => [cars.getTreeState(), cars.isPlantTree(), cars.isTreeNurse(), cars.isPickTree()];
  expect(state()).toEqual(['', true, false, false]);
  tell(({ player }) => {
    player.SetTreeQuality(2);
    // Growth 45 lies between the steps at 30 and 60, so the tree still looks small.
    player.SetTreeExp(45);
  });
  expect(state()).toEqual(['small', false, true, false]);
  tell(({ player }) => player.SetTreeNurse(2));
  expect(state()).toEqual(['small', false, false, false]);
  // Past the last step at 60 the tree is ripe and can be picked.
  tell(({ player }) => player.SetTreeExp(100));
  expect(state()).toEqual(['tall', false, false, true]);
  tell(({ player }) => player.SetTreeTime(1));
  expect(state()).toEqual(['', true, false, false]);
});
