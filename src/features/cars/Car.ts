import type { MountData } from '../../objects/company/MountData';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';

/** A car of the player, as the server keeps it at its place. */
export class Car {
  constructor(
    private readonly cars: MountData,
    readonly index: number,
  ) {}

  /** Its row in `tb_car`, 0 for none. */
  get id(): number {
    return this.cars.GetMountId(this.index);
  }
  get temp(): Row<'tb_car'> | null {
    return TemplateStore.getCarTempById(this.id);
  }
  get lv(): number {
    return this.cars.GetMountLv(this.index);
  }
  /** The artist who drives it, 0 for none. */
  get owner_id(): number {
    return this.cars.GetMountUserId(this.index);
  }
  get force(): number {
    return this.cars.GetMountForce(this.index);
  }
  /** Its place in the showroom, 0 for none. */
  get pos(): number {
    return this.cars.GetMountShowRoomPos(this.index);
  }
  /** Its races of today. */
  get fightCount(): number {
    return this.cars.GetMountFightCount(this.index);
  }
  getAttrByType(type: number): number {
    return this.cars.GetMountAttr(this.index, type);
  }
  getRefitLv(part: number): number {
    return this.cars.GetMountRefit(this.index, part);
  }
}
