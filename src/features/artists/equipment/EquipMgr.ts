import { app } from '../../../core/app';
import { EngineEvent } from '../../../engine/events/EngineEvent';
import { StarEquipData } from '../../../objects/company/StarEquipData';
import { SharedDefs } from '../../../objects/SharedDefs';
import { ObjectManager } from '../../../objects/sync/ObjectManager';
import { SyncEvent } from '../../../objects/sync/SyncEvent';
import type { UpdateMask } from '../../../objects/sync/UpdateMask';
import { StarEquip } from './StarEquip';

const { MAX_STAR_EQUIP_INI, MAX_STAR_EQUIP_STR } = StarEquipData;

/**
 * The pieces that the player's artists wear or could wear. Fires `CHANGE` after an update, with the numbers of the
 * pieces that changed; a piece without a row in the tables stays out of all lists.
 */
export class EquipMgr extends StarEquipData {
  static readonly MAX_NUM = StarEquipData.MAX_STAR_EQUIP;

  private equips = Array.from({ length: EquipMgr.MAX_NUM }, (_, i) => new StarEquip(i));
  /** Red dots ask for them all the time. */
  private known: readonly StarEquip[] | undefined;

  constructor() {
    super();
    this._after_update = this.onUpdate;
  }

  private get owned(): readonly StarEquip[] {
    this.known ??= this.equips.filter(({ temp }) => temp);
    return this.known;
  }

  getEquipList(): StarEquip[] {
    return [...this.owned];
  }
  GetEquipByTypeId(type: number): StarEquip[] {
    return this.owned.filter(({ temp }) => temp!.pos === type);
  }
  getUnwearEquip(): StarEquip[] {
    return this.owned.filter(({ isIdle }) => isIdle);
  }
  /** What an advance of a piece can consume. */
  getTwins({ id, index }: StarEquip): StarEquip[] {
    return this.owned.filter((other) => other.isIdle && other.id === id && other.index !== index);
  }

  getEquipCountByLevel(level = 0): number {
    const last = app.player.GetStarEquipMaxIndex() || EquipMgr.MAX_NUM;
    return this.owned.filter(({ index, _lv }) => index <= last && _lv >= level).length;
  }

  getEquipByIdx(record: number): StarEquip | null {
    const piece = this.equips[record];
    return piece?.id ? piece : null;
  }
  /** The piece with the number that an artist has for one of his places; 0 stands for none. */
  getWorn(record: number | undefined): StarEquip | null {
    const piece = record ? this.getEquipByIdx(record) : null;
    return piece?.temp ? piece : null;
  }

  /** Whether an idle piece gives more than the one with this number. */
  havaUnwearEquipByType(type: number, record = 0): boolean {
    const worn = this.getWorn(record);
    return this.hasIdle(
      type,
      (piece) => !worn || (piece.temp!.quality >= worn.temp!.quality && piece.total > worn.total),
    );
  }

  /** Whether an idle piece is of a higher quality or, if levels count, of the same and a higher level. */
  haveUnwearEquipHigher(type: number, record: number, levelsCount?: unknown): boolean {
    const worn = this.getWorn(record);
    return this.hasIdle(
      type,
      ({ _quality, _lv }) =>
        !worn || _quality > worn._quality || (!!levelsCount && _quality === worn._quality && _lv > worn._lv),
    );
  }

  private hasIdle(type: number, isBetter: (piece: StarEquip) => boolean): boolean {
    return this.owned.some((piece) => piece.isIdle && piece.temp!.pos === type && isBetter(piece));
  }

  /** The artists who can wear pieces of a type. */
  getWearStarById(type: number): number[] {
    return app.starMgr.starList
      .filter(({ starTemp }) => starTemp!.attr_type.includes(type))
      .map(({ starId }) => starId);
  }

  override dispose(): void {
    this.equips = [];
    this.known = undefined;
    super.dispose();
  }

  private onUpdate(flags: number, ints: UpdateMask, texts: UpdateMask): void {
    this.known = undefined;
    if (flags & SyncEvent.OBJ_OPT_NEW) {
      for (const [i, piece] of this.equips.entries()) piece.read(this, i);
      return;
    }
    const changed = new Set([...groups(ints, MAX_STAR_EQUIP_INI), ...groups(texts, MAX_STAR_EQUIP_STR)]);
    for (const index of changed) {
      const piece = this.equips[index];
      piece?.read(this, index);
      piece?.event(EngineEvent.CHANGE, piece);
    }
    this.event(EngineEvent.CHANGE, [[...changed]]);
  }
}

/** The records of so many slots each of which something has changed. */
function groups(mask: UpdateMask, size: number): number[] {
  const found: number[] = [];
  for (let slot = mask.next(0); slot >= 0; slot = mask.next((found.at(-1)! + 1) * size))
    found.push(Math.floor(slot / size));
  return found;
}

ObjectManager.own(SharedDefs.TYPE_STAR_EQUIP, () => app.equipMgr);
