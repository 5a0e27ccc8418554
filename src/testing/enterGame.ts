import { vi } from 'vitest';
import { app, setApp } from '../core/app';
import { EngineEvent } from '../engine/events/EngineEvent';
import { EventDispatcher } from '../engine/events/EventDispatcher';
import { EquipMgr } from '../features/artists/equipment/EquipMgr';
import { StarMgr } from '../features/artists/StarMgr';
import { ItemMgr } from '../features/items/ItemMgr';
import { StaffMgr } from '../features/staff/StaffMgr';
import { MainPlayerData } from '../profile/player/MainPlayerData';
import { TemplateStore } from '../templates/TemplateStore';
import { UIEvent } from '../ui/registry/UIEvent';
import { connect } from './connect';

type Rows = readonly object[];

/** A page without a screen. It keeps what it was last told. */
class TestPage extends EventDispatcher {
  data: unknown[] = [];
  readonly updataInfo = vi.fn();

  constructor(
    readonly pageId: number,
    readonly close: () => void,
  ) {
    super();
  }
  setData(...data: unknown[]): void {
    this.data = data;
  }
  setInfo(...data: unknown[]): void {
    this.data = data;
  }
  listenOnce(event: string, caller: unknown, method: (this: unknown) => void): void {
    this.once(event, caller, method);
  }
}

/** Opens pages at once. They close when the test says so. */
class TestLayer {
  readonly pages: TestPage[] = [];

  getPage(pageId: number): TestPage | undefined {
    return this.pages.find((page) => page.pageId === pageId);
  }
  getTopKey(): number | undefined {
    return this.pages.at(-1)?.pageId;
  }
  isOpened(pageId: number): boolean {
    return this.getPage(pageId) !== undefined;
  }
  open(pageId: number, fill?: (page: TestPage) => void, closed?: (page: TestPage) => void): TestPage {
    const held = this.getPage(pageId);
    if (held) return held;
    const page = new TestPage(pageId, () => {
      this.pages.splice(this.pages.indexOf(page), 1);
      closed?.(page);
      page.event(EngineEvent.CLOSE);
      app.uiRoot.fire(UIEvent.PAGE_OPEN_CLOSE, [this, pageId, 2]);
    });
    this.pages.push(page);
    fill?.(page);
    return page;
  }
  openAndWait(pageId: number, fill?: (page: TestPage) => void): Promise<void> {
    return new Promise((resolve) => this.open(pageId, fill, () => resolve()));
  }
  close(pageId: number): void {
    this.getPage(pageId)?.close();
  }
  closeAll(): void {
    for (const page of [...this.pages]) page.close();
  }
}

/** What the rest of the game answers while the player has nothing of it. */
const quiet = {
  tutorMgr: { tutors: [], getTutorById: () => null, itemTutorDebrisList: () => [] },
  singerMgr: { isPjStyle: () => false },
  activityMgr: { canGetDisk: false },
  faxingMgr: { isCanLuZhi: true, isCanLuZhi2: true },
};

/**
 * A player in a game of these tables, without a screen and a server. `tell` changes what the server has and sends it;
 * the first time it sends everything. `closed` holds the systems that he has not reached yet.
 */
export function enterGame(tables: Record<string, Rows>, services: object = {}) {
  // Items that a test before has used are found by their id.
  TemplateStore.tb_item_copy.length = 0;
  TemplateStore.setData(structuredClone(tables) as any);
  TemplateStore.AfreshData();
  vi.spyOn(console, 'log').mockReturnValue();

  const closed = new Set<number>();
  const events = new EventDispatcher();
  const [general, topUnder, top] = [new TestLayer(), new TestLayer(), new TestLayer()];
  const requests: unknown[][] = [];
  const network = new Proxy({} as Record<string, unknown>, {
    get: (_, name: string) =>
      name.startsWith('call_') ? (...args: unknown[]) => requests.push([name.slice(5), ...args]) : () => {},
  });
  const uiRoot = {
    general,
    topUnder,
    top,
    gotoRechage: vi.fn(),
    listen: events.on.bind(events),
    unlisten: events.off.bind(events),
    fire: events.event.bind(events),
  };
  const now = { serverTimeBys: 1_700_000_000 };
  const player = new MainPlayerData();
  const game = {
    objectMgr: { mainPlayerData: player },
    guideMgr: { guid_id: 0, getSysopen: (system: number) => !closed.has(system) },
    sync: now,
    gameMgr: { readyToAddWorker: vi.fn(), readyToRemoveWorker: vi.fn(), changeMap: vi.fn() },
    wxTool: { senMsgToPlatform: vi.fn(), TADataInfo: vi.fn() },
    clientDataRemoteMgr: { getNewPolicyState: () => false },
    equipMgr: new EquipMgr(),
    ...quiet,
    network,
    uiRoot,
    ...services,
  };
  setApp(game as any);
  const managers = { starMgr: new StarMgr(), itemMgr: new ItemMgr(), staffMgr: new StaffMgr() };
  Object.assign(game, managers);

  player.guid = 'playerdata.7';
  const tell = connect();
  return { ...managers, player, tell, closed, requests, uiRoot, now, game };
}
