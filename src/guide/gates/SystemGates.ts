import { app } from '../../core/app';
import { BitUtil } from '../../core/math/BitUtil';
import { ClientData } from '../../core/platform/ClientData';
import { canDebug } from '../../core/settings';
import { EventDispatcher } from '../../engine/events/EventDispatcher';
import { timer } from '../../engine/time/Timer';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';
import { PageId } from '../../ui/registry/PageId';
import { SystemId } from '../../ui/registry/SystemId';
import { closedTip } from './closedTip';

/** Bit 31 stays free, so that no word has a sign. */
const SYSTEMS_PER_SLOT = 31;
/** Its own page tells of it. */
const SILENT = SystemId.SYS_ZJDB;
/** These open when all others have. */
const LAST: readonly number[] = [SystemId.SYS_LINGGAN, SystemId.SYS_YGZM];

/** They tell of a new company level. */
const celebrations: readonly number[] = [PageId.QIYE_LEVEL_UP, PageId.NEWS_NOTICE_PAGE];
/** By then they have begun to open, also on a slow line. */
const CELEBRATION = 2000;
const LOOK_EVERY = 100;

const slotOf = (system: number) =>
  ClientData.CLIENTDATA_FINISH_SYS_BIT_STAR + Math.floor(system / SYSTEMS_PER_SLOT);

const systems = (): Row<'tb_open'>[] => (TemplateStore.data.tb_open ?? []).filter(Boolean);

/**
 * Knows which systems of the game are open to the player, and opens them as he gets on. The server keeps what is open;
 * nothing closes again.
 */
export abstract class SystemGates extends EventDispatcher {
  /** Every system has been opened at once. */
  static readonly EVENT_SYS_OPEN = 'evend_sys_open';

  /** False once an operator has switched off all gates and guides. */
  is_open = true;
  /** Whether the guides at the start of the game lie behind the player. */
  is_over = false;
  /** Systems that the player has still to be told of. */
  private unseen: number[] = [];

  /** Whether the player has been led through a guide to its end. */
  abstract isComplete(guide: number): boolean;

  /** Whether the player may use a system. With `tip` he reads what it takes. */
  getSysopen(system: number, tip = true): boolean {
    if (!this.is_open) return true;
    const isOpen = this.getSysComplete(system);
    if (!isOpen && tip) app.showTip(closedTip(system));
    return isOpen;
  }

  /** The same, whatever an operator has done. */
  getSysComplete(system: number): boolean {
    return BitUtil.GetBit(app.clientDataRemoteMgr.getIntFieldData(slotOf(system)), system % SYSTEMS_PER_SLOT);
  }

  setSysComplete(system: number): void {
    const { clientDataRemoteMgr: data } = app;
    const slot = slotOf(system);
    const word = BitUtil.SetBit(data.getIntFieldData(slot), system % SYSTEMS_PER_SLOT, true);
    data.setIntFieldData(slot, word);
  }

  /** Opens what the player has reached. */
  checkSysOpen(): void {
    if (!app.isRemoteDataInit) return;
    for (const row of systems()) {
      if (this.getSysopen(row.id, false)) continue;
      if (this.checkByYinDao(row) || this.checkByQuest(row)) this.setSysComplete(row.id);
      else if (this.checkByJieQu(row)) {
        this.setSysComplete(row.id);
        if (row.close !== 1 && row.id !== SILENT) this.unseen.push(row.id);
      }
    }
    if (this.unseen.length > 0) timer.once(CELEBRATION, this, this.showNext);
  }

  /** Whether the player reads of a new company level, or has still to read what it has opened. */
  protected get isCelebrating(): boolean {
    return this.unseen.length > 0 || app.uiRoot.top.isOpened(PageId.SYSTEM_OPEN_PAGE) || isNewLevelShown();
  }

  checkByYinDao({ condition, guide }: Row<'tb_open'>): boolean {
    return condition === 1 && this.isComplete(guide);
  }

  /** A system opens as soon as its quest begins. */
  checkByQuest({ condition, task }: Row<'tb_open'>): boolean {
    const player = app.player;
    return condition === 2 && (player.GetZhuXianBit(task) || player.GetZhuXianId() === task);
  }

  checkByJieQu({ condition, rank }: Row<'tb_open'>): boolean {
    return condition === 3 && app.player.GetJieQu() >= rank;
  }

  /** The systems that the player can look forward to. */
  getSystemOpen(): Row<'tb_open'>[] {
    return systems().filter((row) => row.rank_show && !this.getSysopen(row.id, false));
  }

  isSysAllopen(): boolean {
    return systems().every(({ id }) => LAST.includes(id) || this.getSysopen(id, false));
  }

  /** For operators: opens everything until the next login. */
  openSysGm(): void {
    if (!canDebug) return;
    this.is_open = false;
    this.is_over = true;
    this.event(SystemGates.EVENT_SYS_OPEN);
  }

  /** The level that has opened them comes first. The layer shows one page of a kind: the others wait. */
  private showNext(): void {
    const { top } = app.uiRoot;
    if (this.unseen.length === 0 || top.getPage(PageId.SYSTEM_OPEN_PAGE)) return;
    if (isNewLevelShown()) {
      timer.once(LOOK_EVERY, this, this.showNext);
      return;
    }
    const system = this.unseen.shift()!;
    top.open(
      PageId.SYSTEM_OPEN_PAGE,
      (page) => page.setData(system),
      () => this.showNext(),
    );
  }
}

const isNewLevelShown = (): boolean => celebrations.some((page) => app.uiRoot.general.isOpened(page));
