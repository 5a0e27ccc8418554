import { vi } from 'vitest';
import { app } from '../core/app';
import { EventDispatcher } from '../engine/events/EventDispatcher';
import type { PageTable } from '../ui/registry/PageClass';
import { openGame } from './openGame';

/** The game without its guide, its map and the player's settings. `others` are pages that those of the feature lead to. */
export async function openFeature(pages: PageTable, services: object = {}, others: PageTable = {}) {
  // Systems count as open until a test adds their number here; the set is asked at every call, so
  // that works midway too.
  const closed = new Set<number>();
  const game = await openGame(
    { ...others, ...pages },
    {
      gameMgr: { readyToAddWorker() {}, readyToRemoveWorker() {} },
      wxTool: { senMsgToPlatform() {}, TADataInfo() {} },
      guideMgr: { guid_id: 0, getSysopen: (system: number) => !closed.has(system) },
      clientDataRemoteMgr: Object.assign(new EventDispatcher(), {
        getNewPolicyState: () => true,
        setNewPolicyState: vi.fn(),
        getNewFragmentState: () => true,
        getCommonBit: () => true,
        setCommonBit() {},
      }),
      ...services,
    },
  );
  const { starMgr, itemMgr, staffMgr, qiyeMgr } = app;
  return { ...game, starMgr, itemMgr, staffMgr, qiyeMgr, closed };
}
