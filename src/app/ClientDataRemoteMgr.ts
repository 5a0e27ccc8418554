import { app } from '../core/app';
import { BitUtil } from '../core/math/BitUtil';
import { ClientData } from '../core/platform/ClientData';
import { EngineEvent } from '../engine/events/EngineEvent';
import { BinLogObject } from '../objects/sync/BinLogObject';
import { ObjectManager } from '../objects/sync/ObjectManager';
import { SyncEvent } from '../objects/sync/SyncEvent';

/** Bit 31 stays free, so that no word has a sign. */
const MARKS_PER_SLOT = 31;

/** Fields of marks: their first slot, and how many marks they hold. */
const newRecordShow = [ClientData.CLIENTDATA_NEW_RECORD_SHOW_FLAG_STAR, 310] as const;
const newPolicy = [ClientData.CLIENTDATA_POLICY_ID, 310] as const;
const pveCSXC = [ClientData.CLIENTDATA_PVE_CSXC_START, 310] as const;
const newGQGBRecord = [ClientData.CLIENTDATA_NEW_GQGB_FLAG_START, 1240] as const;
type MarkField = readonly [first: number, limit: number];

/**
 * The player's data that only the client understands and the server keeps: what was shown or seen before, and
 * when. The slots are named in `ClientData`. Fires `CHANGE` when the server has sent all of it.
 *
 * A write before that, or while the line is lost, changes the copy here; once the server's copy has come, it is done
 * again on that one. Else the first mark to be set would wipe out all others.
 */
export class ClientDataRemoteMgr extends BinLogObject {
  private hasArrived = false;
  private waiting: (() => void)[] = [];

  constructor() {
    super();
    this._after_update = this.onUpdate;
  }

  getIntFieldData(slot: number): number {
    return this.GetUInt32(slot);
  }
  setIntFieldData(slot: number, value: number): void {
    this.change(slot, () => value);
  }

  getStringFieldData(slot: number): string {
    return this.GetStr(slot);
  }
  setStrFieldData(slot: number, text: string): void {
    this.SetStr(slot, text);
    if (this.hasArrived) app.network.call_save_clientdata(SyncEvent.TYPE_STRING, slot, text);
    if (!this.isHeard) this.waiting.push(() => this.setStrFieldData(slot, text));
  }

  clearSomeIntFieldData(slot: number): void {
    this.setIntFieldData(slot, 0);
  }

  getCommonBit(mark: number): boolean {
    return BitUtil.GetBit(this.GetUInt32(ClientData.CLIENTDATA_COMMON_BIT_0), mark);
  }
  setCommonBit(mark: number, isSet = true): void {
    this.setBit(ClientData.CLIENTDATA_COMMON_BIT_0, mark, isSet);
  }

  getNewRecordShowState(record: number): boolean {
    return this.getMark(newRecordShow, record);
  }
  setNewRecordShowState(record: number): void {
    this.setMark(newRecordShow, record, true);
  }
  getNewPolicyState(policy: number): boolean {
    return this.getMark(newPolicy, policy);
  }
  setNewPolicyState(policy: number): void {
    this.setMark(newPolicy, policy);
  }
  getPveCSXCState(city: number): boolean {
    return this.getMark(pveCSXC, city);
  }
  setPveCSXCState(city: number): void {
    this.setMark(pveCSXC, city);
  }
  getNewGQGBRecord(record: number): boolean {
    return this.getMark(newGQGBRecord, record);
  }
  setNewGQGBRecord(record: number): void {
    this.setMark(newGQGBRecord, record, true);
  }
  getPlaneNewBit(plane: number): boolean {
    return BitUtil.GetBit(this.GetUInt32(ClientData.CLIENTDATA_PLANE_NEW), plane);
  }
  setPlaneNewBit(plane: number): void {
    this.setBit(ClientData.CLIENTDATA_PLANE_NEW, plane, true);
  }

  setClickFirstChargeTime(time: number): void {
    this.setTime(ClientData.CLIENTDATA_CLICK_FIRSTCHARGE_TIME, time);
  }
  setClickStaffShopTime(time: number): void {
    this.setTime(ClientData.CLIENTDATA_STAFF_SHOP_TIME, time);
  }
  setActivityXyzmClickTime(time: number): void {
    this.setTime(ClientData.CLIENTDATA_CLICK_XYZM_TIME, time);
  }

  // Artists, tutors, staff, records and album pieces are never marked as new.

  getNewYirenState(_star: number): boolean {
    return true;
  }
  getNewTutorState(_tutor: number): boolean {
    return true;
  }
  getNewStaffState(_staff: number): boolean {
    return true;
  }
  getNewRecordState(_record: number): boolean {
    return true;
  }
  getNewFragmentState(_fragment: number): boolean {
    return true;
  }
  setNewYirenState(_star: number): void {}
  setNewTutorState(_tutor: number): void {}
  setNewStaffState(_staff: number): void {}
  setNewRecordState(_record: number): void {}
  setNewFragmentState(_fragment: number): void {}

  override dispose(): void {
    super.dispose();
    this.hasArrived = false;
    this.waiting = [];
    // The server may create the object anew.
    this._after_update = this.onUpdate;
  }

  private onUpdate(flags: number): void {
    if (!(flags & SyncEvent.OBJ_OPT_NEW)) return;
    this.hasArrived = true;
    for (const write of this.waiting.splice(0)) write();
    this.event(EngineEvent.CHANGE);
  }

  private get isHeard(): boolean {
    return this.hasArrived && app.network.connected;
  }

  private setTime(slot: number, time: number): void {
    this.setIntFieldData(slot, time);
    this.event(ClientData.EVENT_UPDATE_FLAG);
  }

  private getMark([first, limit]: MarkField, mark: number): boolean {
    const slot = first + Math.trunc(mark / MARKS_PER_SLOT);
    return mark >= limit || BitUtil.GetBit(this.GetUInt32(slot), mark % MARKS_PER_SLOT);
  }

  private setMark([first, limit]: MarkField, mark: number, isAnnounced = false): void {
    if (mark >= limit) return;
    this.setBit(first + Math.trunc(mark / MARKS_PER_SLOT), mark % MARKS_PER_SLOT, true);
    if (isAnnounced) this.event(ClientData.EVENT_UPDATE_FLAG);
  }

  private setBit(slot: number, bit: number, isSet: boolean): void {
    this.change(slot, (word) => BitUtil.SetBit(word, bit, isSet) >>> 0);
  }

  private change(slot: number, change: (word: number) => number): void {
    const value = change(this.GetUInt32(slot));
    this.SetUInt32(slot, value);
    if (this.hasArrived) app.network.call_save_clientdata(SyncEvent.TYPE_UINT32, slot, `${value}`);
    if (!this.isHeard) this.waiting.push(() => this.change(slot, change));
  }
}

ObjectManager.own('clientdata', () => app.clientDataRemoteMgr);
