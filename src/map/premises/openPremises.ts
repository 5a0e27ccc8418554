/*
 * Sets up a sample game whose four departments are built at level 1 and whose saved client data
 * lives in memory. Callers get buildings and data along with the game; these are the very objects
 * the managers read, so a test can change them directly.
 */
import { vi } from 'vitest';
import { app } from '../../core/app';
import { EventDispatcher } from '../../engine';
import { openFeature } from '../../testing/openFeature';
import { CompanyBuilding } from '../buildings/CompanyBuilding';
import { pages } from '../pages';

const DEPARTMENTS = [1, 2, 3, 4];

/** The pages of the premises in the sample game, with a company whose buildings the test furnishes. */
export async function openPremises(services: object = {}) {
  const buildings = DEPARTMENTS.map((id) => new CompanyBuilding({ id, type: id, name: '', bm_name: '' }));
  for (const building of buildings) building.level = 1;
  const data: Record<number, number> = {};
  const marks = new Set<number>();
  // Services come last in the object, so a caller's entry of the same name replaces a whole
  // manager instead of merging with it.
  const game = await openFeature(pages, {
    gameMgr: Object.assign(new EventDispatcher(), {
      getBuilding: (id: number) => buildings.find((building) => building.id === id),
      getBuildingByType: (type: number) => buildings.find((building) => building.type === type),
      readyToAddWorker() {},
      readyToRemoveWorker() {},
    }),
    clientDataRemoteMgr: {
      getIntFieldData: (slot: number) => data[slot] ?? 0,
      setIntFieldData: (slot: number, value: number) => {
        data[slot] = value;
      },
      getCommonBit: (bit: number) => marks.has(bit),
      setCommonBit: (bit: number) => marks.add(bit),
    },
    ...services,
  });
  // Offers to recharge end up among the tips, where a test can read them.
  vi.spyOn(app.uiRoot, 'alertRecharge').mockImplementation((text) => void game.tips.push(text));
  return { ...game, buildings, data };
}
