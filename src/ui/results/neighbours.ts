import { app } from '../../core/base/app';

/** A record that was just made. */
export interface MadeRecord {
  name: string;
  /** How well it sells: one of the `SALES_TYPE_` codes. */
  state: number;
  total_sale: number;
  cpTemp: { id: number };
}

/** What the results of operations ask of managers that are built on top of the UI. */
interface Neighbours {
  guideMgr: {
    /** The guide that runs, 0 for none. */
    readonly guid_id: number;
    readonly is_open: boolean;
    /** Whether the first guides are over. */
    readonly is_over: boolean;
    getSysopen(system: number, tip?: boolean): boolean;
    setTelephone(talk: string): void;
  };
  starMgr: { onOptHandler(opcode: number, result: object): void };
  musicMgr: {
    checkSaleRank(sale: number): void;
    getMusicRecordData(): MadeRecord | null | undefined;
    /** Places in the sales ranking: the player's, and that of whom he has just overtaken. */
    readonly myRankInfo: object | null | undefined;
    readonly otherRankInfo: object | null | undefined;
    /** A market analysis that waits to be read. */
    readonly analyzeInfoArr: object | null | undefined;
    /** A record whose way to the market is still to be chosen. */
    getRecordOptData(): { name: string; state: number } | null | undefined;
    readonly curRecordID: number;
  };
  musicRecordMgr: { GetMusicMaxSale(index: number): number };
  faxingMgr: { readonly record_kuList: readonly object[]; readonly faXingCount: number };
  singerMgr: { readonly myPJRank: number; checkPage(): void };
  pveMgr: { getChangeCpType(record: number): number };
  pvpMgr: { sendHandel(event: string): void };
  activityMgr: {
    /** Offers that have just begun. */
    readonly xianshiPush: readonly object[];
    ishaveWeekPaper(): boolean;
    isLookDayPaper(): boolean;
    ishaveDayPaper(): void;
  };
  gameMgr: {
    getWorker(staff: number): { eventID: number; pos: { x: number; y: number }; avatar?: object } | undefined;
  };
  mainScene: { camera: { getScenePxByCellX(x: number): number; getScenePxByCellY(y: number): number } };
  zhengjiaohuiMgr: { val: number; diff: number };
}

const nothing = () => {};
const none = () => undefined;

/** Answers for managers that the game does not have yet. */
const absent: Neighbours = {
  guideMgr: { guid_id: 0, is_open: false, is_over: true, getSysopen: () => true, setTelephone: nothing },
  starMgr: { onOptHandler: nothing },
  musicMgr: {
    checkSaleRank: nothing,
    getMusicRecordData: none,
    myRankInfo: undefined,
    otherRankInfo: undefined,
    analyzeInfoArr: undefined,
    getRecordOptData: none,
    curRecordID: 0,
  },
  musicRecordMgr: { GetMusicMaxSale: () => 0 },
  faxingMgr: { record_kuList: [], faXingCount: Number.POSITIVE_INFINITY },
  singerMgr: { myPJRank: 0, checkPage: nothing },
  pveMgr: { getChangeCpType: () => 0 },
  pvpMgr: { sendHandel: nothing },
  activityMgr: {
    xianshiPush: [],
    ishaveWeekPaper: () => false,
    isLookDayPaper: () => true,
    ishaveDayPaper: nothing,
  },
  gameMgr: { getWorker: none },
  mainScene: { camera: { getScenePxByCellX: (x) => x, getScenePxByCellY: (y) => y } },
  zhengjiaohuiMgr: { val: 0, diff: 0 },
};

export function neighbour<Name extends keyof Neighbours>(name: Name): Neighbours[Name] {
  return (app as Partial<Neighbours>)[name] ?? absent[name];
}
