import { app } from '../../core/base/app';
import { TextHelper } from '../../core/base/text/TextHelper';
import type { AnyView } from '../../engine';
import type { PlayerData } from '../../objects/player/PlayerData';
import { TemplateStore } from '../../templates/TemplateStore';
import { AssetPath } from '../registry/AssetPath';

type Method = (...args: any[]) => unknown;

interface Events {
  on(event: string, caller: unknown, method: Method): unknown;
  off(event: string, caller: unknown, method: Method): unknown;
}

/** A record that was just made. */
export interface MadeRecord {
  name: string;
  /** How well it sells: one of the `SALES_TYPE_` codes. */
  state: number;
  total_sale: number;
  cpTemp: { id: number };
}

/** What shared views ask of managers that are built on top of them. */
export interface Neighbours {
  guideMgr: {
    /** Whether a system is open to the player. Unless `tip` is off, he reads what it takes. */
    getSysopen(system: number, tip?: boolean): boolean;
  };
  /** Fires `CHANGE` when the player has got or spent something. */
  itemMgr: Events & {
    getMaterialCount(item: number): number;
    getItemByEntry(bag: number, item: number): { readonly failTime: number } | null | undefined;
    /** Chests that are offered for a short time. */
    readonly thbx_ids: readonly number[];
  };
  starMgr: {
    getStarById(artist: number): { readonly starXing: number } | null | undefined;
    /** Pictures of an artist in what he wears. */
    getStarIcon(artist: number): string;
    getStarIcon_1(artist: number): string;
    /** Artists with a fan club, and those that may found one, the best first. */
    readonly starListSortByHyh: readonly object[];
    readonly starListSortWithFans: readonly object[];
    checkHaveCreateHyh(): boolean;
    onOptHandler(opcode: number, result: object): void;
  };
  musicMgr: {
    /** Opens the page of the step that the recording has reached. */
    updateMusicProcess(): void;
    getMenDianRate(record: number, gold: boolean): number;
  };
  musicRecordMgr: {
    getAlbumGradeSkinById(album: number): string;
    getAlbumSkinById(album: number): string;
  };
  pveMgr: {
    openPve(): void;
    /** The place in the player's stores where a record is sold. */
    getMendianIdByCpId(record: number): unknown;
  };
  groupMgr: { openGroupPage(): void };
  pubrelMgr: { isOpenTravelInvest(): void };
  dingliuMgr: { readonly info: { readonly stage: number } };
  activityMgr: {
    readonly isHaveDaiYuan: boolean;
    getYysdDataByType(type: number): object | null | undefined;
    getMassesRankTime(): number;
  };
  faxingMgr: {
    /** Releases whose reward waits. */
    readonly can_getList: readonly { readonly index: number; readonly state: number }[];
  };
  businessMgr: { checkShowContract(opens: boolean): void };
  /** Holds the value of the listed company that the next reward shows. */
  zhengjiaohuiMgr: {
    val: number;
    diff: number;
    showListeUI(view: AnyView, change: number, value: number): void;
  };
}

const nothing = () => {};
const none = () => undefined;

const money: Readonly<Record<number, (player: PlayerData) => number>> = {
  1: (player) => player.GetDiamond(),
  2: (player) => player.GetDollar(),
  19: (player) => player.GetBanknote(),
  30: (player) => player.GetGaiZhuangBi(),
};

function portrait(artist: number): string {
  const icon = TemplateStore.getArtistTempById(artist)?.icon;
  return icon ? `${AssetPath.icon}${icon}.png` : '';
}

/** Answers for managers that the game does not have yet. */
const absent: Neighbours = {
  guideMgr: { getSysopen: () => true },
  itemMgr: {
    on: nothing,
    off: nothing,
    getMaterialCount: (item) => money[item]?.(app.objectMgr.mainPlayerData) ?? 0,
    getItemByEntry: none,
    thbx_ids: [6506, 6507, 6508, 6509, 6510],
  },
  starMgr: {
    getStarById: none,
    getStarIcon: portrait,
    getStarIcon_1: portrait,
    starListSortByHyh: [],
    starListSortWithFans: [],
    checkHaveCreateHyh: () => false,
    onOptHandler: nothing,
  },
  musicMgr: { updateMusicProcess: nothing, getMenDianRate: () => 0 },
  musicRecordMgr: { getAlbumGradeSkinById: () => '', getAlbumSkinById: () => '' },
  pveMgr: { openPve: nothing, getMendianIdByCpId: none },
  groupMgr: { openGroupPage: nothing },
  pubrelMgr: { isOpenTravelInvest: nothing },
  dingliuMgr: { info: { stage: 0 } },
  activityMgr: { isHaveDaiYuan: false, getYysdDataByType: none, getMassesRankTime: () => -1 },
  faxingMgr: { can_getList: [] },
  businessMgr: { checkShowContract: nothing },
  zhengjiaohuiMgr: {
    val: 0,
    diff: 0,
    showListeUI({ label_value, label_add }, change, value) {
      label_value.text = TextHelper.sampleNum(value);
      label_add.text = `${change < 0 ? '-' : '+'}${TextHelper.sampleNum(Math.abs(change))}`;
    },
  },
};

export function neighbour<Name extends keyof Neighbours>(name: Name): Neighbours[Name] {
  return (app as Partial<Neighbours>)[name] ?? absent[name];
}
