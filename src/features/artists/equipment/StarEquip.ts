import { EventDispatcher } from '../../../engine/events/EventDispatcher';
import type { StarEquipData } from '../../../objects/company/StarEquipData';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';

/** A piece that artists wear, or an empty place for one. Fires `CHANGE` when the server has changed it. */
export class StarEquip extends EventDispatcher {
  temp: Row<'tb_equip'> | null = null;
  _quality = 0;
  /** Who wears it, 0 for nobody. */
  _starId = 0;
  _starName = '';
  /** Items that went into it, as JSON: {id: count}. */
  _strCost = '';
  _lv = 0;
  /** Shown as stars. */
  _grade = 0;
  _attrType = 0;
  _attrVal = 0;
  _attrGradeType = 0;
  _attrGradeVal = 0;
  private piece = 0;

  constructor(public index: number) {
    super();
  }

  /** Its row in `tb_equip`, 0 for none. */
  get id(): number {
    return this.piece;
  }
  set id(id: number) {
    this.piece = id;
    this.temp = TemplateStore.getEquipTempById(id);
    if (this.temp) this._quality = this.temp.equip_quality;
  }

  get isIdle(): boolean {
    return this.piece > 0 && this._starId === 0;
  }

  /** By how much it raises its attribute. */
  get total(): number {
    return this._attrVal + this._attrGradeVal;
  }

  read(data: StarEquipData, index: number): void {
    this.index = index;
    this.id = data.GetStarEquipId(index);
    this._starId = data.GetOwnerId(index);
    this._starName = data.GetOwnerName(index);
    this._strCost = data.GetEquipSubItem(index);
    this._lv = data.GetStarEquipLv(index);
    this._grade = data.GetStarEquipJj(index);
    this._attrType = data.GetStarEquipLvAttrKey(index, 0);
    this._attrVal = data.GetStarEquipLvAttrVal(index, 0);
    this._attrGradeType = data.GetStarEquipJjAttrKey(index, 0);
    this._attrGradeVal = data.GetStarEquipJjAttrVal(index, 0);
  }
}
