import { app } from '../../core/app';
import { readObject } from '../../core/readJson';
import { TemplateStore } from '../../templates/TemplateStore';
import { PageId } from '../../ui/registry/PageId';
import { type CreationLineup, fragmentsOf, ROB_TICKET, robLimit, SLOTS, staffBonus } from './creationRules';

const LOSSES = 15;
const ROBS = [1, 2, 3, 4, 5];

/** How one of five robs in a row ended. */
export interface RobResult {
  /** Item, count, item, count … */
  readonly award: readonly number[];
  /** 1 for a win. */
  readonly result: number;
  /** The number of the rob, from 1. */
  readonly index: number;
}

/** Answers what the music box asks about the company's places, its lineup and its designers. It keeps nothing. */
export class GequMgr {
  static readonly MAX_NUM = SLOTS;

  private text = '';
  private parsed: CreationLineup | null = null;

  dispose(): void {
    this.text = '';
    this.parsed = null;
  }

  /** Who robs for the company, null as long as nobody has been sent. */
  get lineup(): CreationLineup | null {
    const text = app.player.GetGqczFightInfo();
    if (text !== this.text) {
      this.text = text;
      const { star, staff } = readObject(text) ?? {};
      const seats = (list: unknown) => (Array.isArray(list) ? list.map((id) => Number(id) || 0) : []);
      this.parsed = star || staff ? { star: seats(star), staff: seats(staff) } : null;
    }
    return this.parsed;
  }

  /** Whether an artist stands in the lineup. */
  get haveStar(): boolean {
    return this.lineup?.star.some((id) => id > 0) ?? false;
  }

  /** How strong the lineup is. */
  get starForce(): number {
    const { lineup } = this;
    if (!lineup) return 0;
    const force = lineup.star.reduce(
      (sum, id) => sum + (app.starMgr.getStarByIndex(id - 1)?.starForce ?? 0),
      0,
    );
    return Math.floor((force * (100 + this.ygAdd(lineup.staff))) / 100);
  }

  /** By how many per cent such staff help the artists. */
  ygAdd(staff: readonly number[] | null | undefined): number {
    const ability = (staff ?? []).reduce(
      (sum, id) => sum + (id > 0 ? app.staffMgr.getStaffAbilityByIndex(id - 1) : 0),
      0,
    );
    return staffBonus(ability, app.player.GetJieQu());
  }

  /** Whether the company has all fragments of a record (1) or a treasure box (2). */
  getCanHeCheng(id: number, type: number): boolean {
    const fragments = fragmentsOf(id, type);
    return !!fragments?.every(
      (item, i) => i % 2 === 1 || app.itemMgr.getMaterialCount(item) >= fragments[i + 1],
    );
  }

  /** Until when nobody can rob what a place holds. The last place is never protected. */
  getProtectionEnd(slot: number): number {
    return slot >= 0 && slot < SLOTS - 1 ? app.player.GetGqczChangPianTime(slot) : 0;
  }

  /** Whether somebody has robbed the company. */
  get isHaveLoss(): boolean {
    for (let i = 0; i < LOSSES; i++) if (app.player.GetGqczRecord(i)) return true;
    return false;
  }

  /** Whether all songs of a designer are there and his reward still waits. */
  get isHaveReward(): boolean {
    const { tb_designer = [] } = TemplateStore.data;
    return tb_designer.some(
      ({ id, changpian_show }) =>
        !app.player.GetGqczBit(id) &&
        changpian_show.every((song) => app.musicRecordMgr.isGetRecordById(song)),
    );
  }

  /** Whether something in the music box has all its fragments. */
  get curDesignerHeCheng(): boolean {
    for (let slot = 0; slot < SLOTS; slot++) {
      const id = app.player.GetGqczChangPianId(slot);
      if (id > 0 && this.getCanHeCheng(id, app.player.GetGqczChangPianType(slot))) return true;
    }
    return false;
  }

  /** How often the company can rob today. */
  get zhengduoMax(): number {
    return robLimit(app.player.GetGqczFightBuyCount());
  }

  /** How many robs are left today, together with those that tickets pay for. */
  get robsLeft(): number {
    const left = Math.max(this.zhengduoMax - app.player.GetCurGqczFightCount(), 0);
    return left + app.itemMgr.getMaterialCount(ROB_TICKET);
  }

  /** How many per cent of a designer's songs the company has. */
  desigherProgress(designer: number): number {
    const songs = TemplateStore.data.tb_designer?.find(({ id }) => id === designer)?.changpian_show ?? [];
    const owned = songs.filter((song) => app.musicRecordMgr.isGetRecordById(song)).length;
    return songs.length ? Math.floor((100 * owned) / songs.length) : 0;
  }

  /** Shows what five robs in a row have brought. */
  showRobResult(text: string): void {
    const results = readObject(text);
    if (!results) return;
    const list = ROBS.flatMap((index): RobResult[] => {
      const { [`award${index}`]: award, [`result${index}`]: result } = results;
      return award === undefined || result === undefined ? [] : [{ award, result, index }];
    });
    app.open(PageId.GEQU_CREATE_FIVEROB_RESULT_PAGE, list);
  }
}
