import type { PlaneData } from '../../objects/company/PlaneData';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';

/** A plane of the player, as the server keeps it at its place. Others know it by its kind: nobody has two of one. */
export class PlaneRecord {
  constructor(
    private readonly data: PlaneData,
    readonly index: number,
  ) {}

  /** Its row in `tb_tjp_plan`, 0 for none. */
  get planeId(): number {
    return this.data.GetPlaneId(this.index);
  }
  get temp(): Row<'tb_tjp_plan'> | null {
    return TemplateStore.getTjp_planTempById(this.planeId);
  }
  get lv(): number {
    return this.data.GetPlaneLv(this.index);
  }
  /** Its stars. */
  get grade(): number {
    return this.data.GetPlaneStar(this.index);
  }
  /** Where it flies to, 0 while it is idle. */
  get map(): number {
    return this.data.GetPlaneMapId(this.index);
  }
  get startTime(): number {
    return this.data.GetPlaneStartTime(this.index);
  }
  get endTime(): number {
    return this.data.GetPlaneEndTime(this.index);
  }
}

export const PLANES = 10;

/** The places for planes, in their order. */
export const hangarOf = (data: PlaneData): PlaneRecord[] =>
  Array.from({ length: PLANES }, (_, index) => new PlaneRecord(data, index));
