import { app } from '../core/base/app';
import { loge } from '../core/base/log';
import type { EventDispatcher } from '../engine/events/EventDispatcher';

type Dispatcher = Pick<EventDispatcher, 'on' | 'off'>;

/** One of the staff. Fires `CHANGE`. */
export interface StaffMember extends Dispatcher {
  readonly tempID: number;
  /** 0 for none. */
  readonly job: number;
}

/** What the company premises ask of managers that are built on top of them. Any of these may be missing. */
export interface Neighbours {
  isPlayerInit: boolean;
  /** 1 while the player is in his own company. */
  playerMode: number;
  mainScene: { readonly visible: boolean };
  guideMgr: Dispatcher & { getSysopen(system: number, tip?: boolean): boolean };
  staffMgr: { getStaffList(withDismissed?: boolean): readonly StaffMember[] };
  qiyeMgr: {
    readonly sceneLv: number;
    readonly isCanTiSheng: boolean;
    readonly isAllComplete: boolean;
    checkPolicyEmpty(): boolean;
  };
  planeMgr: Dispatcher & {
    getScenePlane(): number;
    checkRewardState(): boolean;
    checkDisPatchState(): boolean;
  };
  carMgr: {
    getHudCar(): readonly number[];
    chechCarRedHud(): boolean;
    isPlantTree(): boolean;
    isPickTree(): boolean;
    isTreeNurse(): boolean;
    /** Seconds until the fruit is ripe. */
    getPickTime(): number;
    /** The picture of the company's tree, empty without one. */
    getTreeState(): string;
  };
  musicMgr: { readonly isCanLuZhi: boolean; checkComposeState(tip?: boolean): boolean };
  musicRecordMgr: { checkRecompositionRed(): boolean };
  tujianMgr: { checkRecordRewardRed(): boolean; checkXcRewardRed(): boolean };
  pubrelMgr: { checktravelInvest_Red(): boolean; getRp(): boolean; checkStarTitleRedHud(): boolean };
  faxingMgr: {
    readonly recordList: readonly unknown[];
    readonly isHaveCanGet: boolean;
    readonly isCanFaxing: boolean;
    getOverseaRed(): boolean;
  };
  businessMgr: {
    checkHudRed(): boolean;
    checkSeekRed(): boolean;
    isJoinAuction(): boolean;
    checkClickRed(): boolean;
  };
  zhengjiaohuiMgr: {
    showEmpower(): boolean;
    checkSHRewardRed(): boolean;
    showOpen(): boolean;
    checkSHUpRed(): boolean;
  };
}

export const neighbours = (): Partial<Neighbours> => app as Partial<Neighbours>;

/** Asks a manager. If it is missing or fails, the answer is `otherwise`, and the city goes on. */
export function ask<T>(question: (managers: Partial<Neighbours>) => T | undefined, otherwise: T): T {
  try {
    return question(neighbours()) ?? otherwise;
  } catch (error) {
    loge('the company premises got no answer:', error);
    return otherwise;
  }
}

/** Whether the player looks at his own company, so that what is shown there has to be kept up to date. */
export function isCompanyShown(): boolean {
  const { isPlayerInit = true, playerMode = 1, mainScene } = neighbours();
  return isPlayerInit && playerMode === 1 && mainScene?.visible !== false;
}
