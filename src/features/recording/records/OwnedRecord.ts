import { app } from '../../../core/app';
import { EventDispatcher } from '../../../engine/events/EventDispatcher';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { SystemId } from '../../../ui/registry/SystemId';
import { isOpen } from '../../../ui/root/gates';
import { albumOf } from './albums';

/** The lowest quality of songs that rise in stars. */
export const ADAPTABLE_QUALITY = 3;

/** What the company has of one song, also of one that it does not own. Fires `CHANGE`. */
export class OwnedRecord extends EventDispatcher {
  index = 0;
  temp: Row<'tb_changpian'> | null = null;
  /** Whether the company owns it. */
  is_lock2 = false;
  starLv = 0;
  /** How well the company knows the song. */
  level = 0;
  exp = 0;
  /** The best sales of one release, and their grade. */
  max_sale = 0;
  max_sale_state = 0;
  /** The levels to which its attributes have been adapted, and those that wait to be taken. */
  curLvArr: readonly number[] = [0, 0, 0, 0];
  newLvArr: readonly number[] = [0, 0, 0, 0];
  /** It is sold in one of the player's stores. */
  is_mendian = false;
  info: Record<string, any> | '' = '';

  private song = 0;

  get id(): number {
    return this.song;
  }
  set id(id: number) {
    this.song = id;
    this.temp = TemplateStore.getChangpianTempById(id);
  }

  get maxStar(): number {
    return TemplateStore.data.tb_star_cost?.length ?? 0;
  }

  /** A song to play to is neither a single nor on an album. */
  get isDanQu(): boolean {
    return !!this.temp && !this.temp.is_boom && albumOf(this.song) === 0;
  }
  get isAlbum(): boolean {
    return !!this.temp && !this.temp.is_boom && albumOf(this.song) > 0;
  }

  /** By how many per cent it sells better because the company knows it. */
  getSkillAdd(): number {
    return this.isAlbum ? (TemplateStore.getShulianTempById(this.level)?.add ?? 0) : 0;
  }

  getExpProgress(): [now: number, needed: number] {
    const row = TemplateStore.getShulianTempById(this.level);
    return row ? [this.exp, row.music] : [0, 0];
  }

  /** Whether the player can pay for another star. */
  get isCanUpgrade(): boolean {
    const { temp, starLv, maxStar } = this;
    if (!temp || temp.quality < ADAPTABLE_QUALITY || starLv >= maxStar) return false;
    if (!isOpen(SystemId.SYS_GE_GAIBIAN)) return false;
    const cost = TemplateStore.getStar_costTempById(starLv)?.[`cost_${temp.quality}` as const];
    return !!cost && app.itemMgr.checkItemCount(cost, 1, false, false);
  }

  /** Until the player has looked at it. */
  get isNewRecord(): boolean {
    return !app.clientDataRemoteMgr.getNewGQGBRecord(this.song);
  }
}
