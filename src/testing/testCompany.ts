/*
 * Runs a small company without a screen or a server, on a clock and a chance that the test
 * controls. openCompany fills the templates, links a server-side player to the client's one,
 * builds three maps from records made here, and starts the game manager on top of them. The test
 * then changes data with tell and moves time with pass. The clock and the chance are global, so
 * closeCompany has to follow to release them.
 */
import { setApp } from '../core/app';
import { ByteArray } from '../core/ByteArray';
import { SeededRandom } from '../core/math/SeededRandom';
import { EngineEvent } from '../engine/events/EngineEvent';
import { EventDispatcher } from '../engine/events/EventDispatcher';
import { host } from '../engine/platform/host';
import { clock } from '../engine/time/Clock';
import { tween } from '../engine/time/Tween';
import {
  type BuildRecord,
  type KeyPointRow,
  KeyPointUse,
  type MapPart,
  type MapRecord,
} from '../map/config/mapRecords';
import { GameMgr } from '../map/GameMgr';
import { MapManager } from '../map/MapManager';
import { PlayerData } from '../objects/player/PlayerData';
import { BinLogObject } from '../objects/sync/BinLogObject';
import { ChangeLog } from '../objects/sync/ChangeLog';
import { SyncEvent } from '../objects/sync/SyncEvent';
import { MainPlayerData } from '../profile/player/MainPlayerData';
import { TemplateStore } from '../templates/TemplateStore';
import type { TableSet } from '../templates/TemplateTables';

/** One of the staff, whom a test hires, moves and dismisses. */
export class TestStaff extends EventDispatcher {
  private current: number;

  constructor(
    readonly tempID: number,
    job = 0,
  ) {
    super();
    // Set past the setter, so hiring somebody raises no CHANGE.
    this.current = job;
  }

  get job(): number {
    return this.current;
  }
  /**
   * Raises CHANGE on each assignment, even when the job stays the same.
   */
  set job(job: number) {
    this.current = job;
    this.event(EngineEvent.CHANGE, this);
  }
}

/** Jobs of the recording studio: at a seat that needs no furniture, at one that needs some. Then one elsewhere. */
export const Job = { DJ: 1, SINGER: 2, EDITOR: 3, UNKNOWN: 99 };

function buildRecord(id: number, x: number, parts: Partial<MapPart>[], type = 2): Partial<BuildRecord> {
  // Lists the corners of a rectangle as x, y pairs, clockwise from the top left. left and right
  // count from x, but top and bottom are absolute: for x = 200, around(-105, 105, 140, 260) gives
  // 95,140, 305,140, 305,260, 95,260.
  const around = (left: number, right: number, top: number, bottom: number) => [
    ...[x + left, top, x + right, top],
    ...[x + right, bottom, x + left, bottom],
  ];
  return {
    id,
    type,
    x,
    y: 200,
    center_x: 0,
    center_y: -20,
    hitarea: around(-105, 105, 140, 260),
    innerarea: around(-105, 105, 150, 260),
    doorarea: around(-30, 30, 240, 260),
    parts: parts.map((part) => ({
      layer: 1,
      sort: 0,
      type: 1,
      state: 0,
      showID: 0,
      eff_type0: 0,
      ...part,
    })) as MapPart[],
  };
}

/** The recording studio: a wall, a desk that comes with its opening, a place for furniture, and a reel for seat 1. */
const studio = buildRecord(1, 200, [
  { skin: 'maps/part/wall.png', x: 120, y: 150, layer: 2 },
  { skin: 'maps/part/desk.png', x: 200, y: 210, state: 2 },
  { skin: 'maps/part/sofa_1.png', x: 240, y: 220, state: 2, showID: 1 },
  { skin: 'maps/part/reel_1.png', x: 150, y: 190, type: 2, index: 1, eff_type0: 0x80000000 },
  { skin: 'maps/part/door_1.png', x: 200, y: 250, type: 3, layer: 3 },
]);
const notices = buildRecord(20, 700, [{ skin: 'maps/part/board.png', x: 700, y: 300, type: 4 }], 1);

/** A street along y = 100 with a seat below each place that has one. */
function mapRecord(id: number): MapRecord {
  const seat = (building: number, index: number, action = 3) =>
    ({ id: building, index, value_type: KeyPointUse.WORK, direction: 1, action }) as KeyPointRow;
  const place = (value_type: number) => ({ id: 0, index: 1, value_type, direction: 2 }) as KeyPointRow;
  // The position in this list decides the place on the street: entry i stands at x = 100 * (i +
  // 1). The undefined entry therefore keeps x = 200 as a place without a seat, and moving an entry
  // moves its seat.
  const seats: (KeyPointRow | undefined)[] = [
    seat(1, 1),
    undefined,
    seat(1, 2, 2),
    seat(3, 1),
    place(KeyPointUse.BOSS),
  ];
  // Map 0 lacks these two. On the others they come last, at x = 600 and x = 700, so the places
  // before them are the same on all maps.
  if (id > 0) seats.push(place(KeyPointUse.ROBOT), place(KeyPointUse.SECURITY_BORN));
  const street = seats.map((_, i) => ({ x: 100 * (i + 1), y: 100 }));
  // Points refer to each other by coordinates, as x, y pairs in next. The street point at 100,100
  // has 0,100 and 200,100 beside it and the seat at 100,200 below; the one at 200,100 has only its
  // two neighbours. A seat leads back to the street alone.
  const trunk_path = [
    ...street.map(({ x, y }, i) => ({ x, y, next: [x - 100, y, x + 100, y, ...(seats[i] ? [x, 200] : [])] })),
    ...street.flatMap(({ x }, i) => {
      const point = seats[i];
      return point ? [{ x, y: 200, next: [x, 100], key_point: { ...point, value_x: x, value_y: 200 } }] : [];
    }),
  ];
  return {
    id,
    width: 800,
    height: 400,
    skin: `maps/ground_${id}.png`,
    assets: [],
    minScale: 1,
    maxScale: 2,
    initScale: 1,
    scene_pivotX: 400,
    scene_pivotY: 200,
    amaskareas: [[0, 80, 800, 80, 800, 120, 0, 120]],
    builds: [studio, buildRecord(3, 420, []), notices],
    xianguang: street,
    trunk_path,
  } as unknown as MapRecord;
}

/**
 * Just the rows that the company needs. A TestStaff finds its row in tb_staff with a tempID from 1
 * to 30, and Job.UNKNOWN has no row in tb_job.
 */
const tables = {
  tb_bumen: [
    [1, 1],
    [3, 3],
    [5, 0],
    [7, 6],
    [8, 0],
    [9, 0],
    [15, 0],
  ].map(([id, type]) => ({ id, type })),
  tb_job: [
    { id: 1, type: 1, pos: 0, show: 0 },
    { id: 2, type: 1, pos: 1, show: 4 },
    { id: 3, type: 3, pos: 0, show: 0 },
  ],
  tb_staff: Array.from({ length: 30 }, (_, i) => ({ id: i + 1, name: `员工${i + 1}`, asset: `yg_${i + 1}` })),
  tb_config: [
    { id: 1, hud_worktime: [5, 8, 1, 2], hud_reward: 10, hud_reward_npc: 2, hud_reward_time: [20000, 60000] },
  ],
  tb_hud_output: [{ id: 1 }, { id: 2 }, { id: 3 }],
  tb_phb_good: Array.from({ length: 57 }, (_, i) => ({ id: i + 1, word: '加油|冲啊' })),
  tb_tjp_plan: [{ id: 1, scene: 4 }],
};

const no = () => false;
/** Managers with whom nothing waits. */
const idle = {
  musicMgr: { isCanLuZhi: false, checkComposeState: no },
  musicRecordMgr: { checkRecompositionRed: no },
  faxingMgr: { isHaveCanGet: false, getOverseaRed: no, isCanFaxing: false },
  pubrelMgr: { getRp: no, checktravelInvest_Red: no, checkStarTitleRedHud: no },
  businessMgr: { checkHudRed: no, checkSeekRed: no },
  tujianMgr: { checkRecordRewardRed: no, checkXcRewardRed: no },
  carMgr: {
    getHudCar: () => [],
    chechCarRedHud: no,
    getTreeState: () => '',
    getPickTime: () => 0,
    isPlantTree: no,
    isPickTree: no,
    isTreeNurse: no,
  },
  planeMgr: Object.assign(new EventDispatcher(), {
    // The dispatcher around these is made once with the module, so every company gets the same
    // one.
    getScenePlane: () => 0,
    checkRewardState: no,
    checkDisPatchState: no,
  }),
};

/** A small company that runs on the clock of the test. `neighbours` are managers in place of those that are missing. */
export function openCompany(staff: TestStaff[] = [], neighbours: object = {}) {
  // A fixed moment and a fixed seed give each company the same times and the same draws.
  clock.manual(1_700_000_000_000);
  const random = new SeededRandom(5);
  host.random = () => random.randFloat();
  // The store gets a copy, so what a test changes in its rows does not reach the next company.
  TemplateStore.setData(structuredClone(tables) as unknown as TableSet);
  const player = new MainPlayerData();
  const server = new PlayerData();
  server.changeLog = new ChangeLog();
  /** Lets the server change the player's data. */
  const tell = (change: (server: PlayerData) => void) => {
    // The change travels as bytes, as an update would: the server object writes it, and the
    // client's player reads it. Clearing the log keeps this change out of the next update, and the
    // position goes back to 0 because writing has left it at the end.
    change(server);
    const stream = new ByteArray();
    server.WriteTo(SyncEvent.OBJ_OPT_UPDATE, stream);
    server.changeLog?.clear();
    stream.position = 0;
    player.ReadFrom(SyncEvent.OBJ_OPT_UPDATE, stream);
  };
  // Comes before the game manager starts, so init already finds these building levels.
  tell((server) => {
    server.SetbuildLv(0, 3);
    server.SetbuildLv(2, 1);
  });
  const mapManager = new MapManager();
  mapManager.initMapConf({ tb_map: [0, 1, 2].map(mapRecord) });
  const services = {
    objectMgr: { mainPlayerData: player },
    clientDataRemoteMgr: new BinLogObject(),
    mapManager,
    mainScene: { visible: true },
    isPlayerInit: true,
    playerMode: 1,
    guideMgr: Object.assign(new EventDispatcher(), { getSysopen: () => true }),
    qiyeMgr: { sceneLv: 1 },
    staffMgr: { getStaffList: () => staff },
    ...idle,
    ...neighbours,
  };
  // The spread order above lets neighbours replace idle managers and any other service. All of it
  // must be in place before GameMgr is made and started.
  setApp(services as any);
  const gameMgr = new GameMgr();
  gameMgr.init();

  /** Lets time pass, frame by frame. */
  const pass = (seconds: number, onFrame?: () => void, frame = 50) => {
    // Only whole frames pass, so time is rounded up: pass(1) makes 20 frames of 50 ms, pass(0.12)
    // makes 3 and moves the clock by 150 ms.
    for (let ms = 0; ms < seconds * 1000; ms += frame) {
      // The clock moves first, so that tweens, maps and the game see the same new moment. onFrame
      // comes last and finds the frame finished.
      clock.step(frame);
      tween.update();
      mapManager.update();
      gameMgr.update(frame);
      onFrame?.();
    }
  };
  return { tell, mapManager, gameMgr, services, pass };
}

/** Puts the managers of an application in the place of those with whom nothing waits. */
export function askManagersOf(application: object, services: object): void {
  // An own property would hide the one on the prototype, so the idle names have to go before the
  // application can answer for them. This also removes neighbours under those names; other
  // services, such as objectMgr, stay in front of the application's.
  for (const name of Object.keys(idle)) Reflect.deleteProperty(services, name);
  Object.setPrototypeOf(services, application);
}

/** Gives the clock and chance back. */
export function closeCompany(): void {
  // The templates and the application set by openCompany remain until something replaces them.
  clock.automatic();
  host.random = Math.random;
}
