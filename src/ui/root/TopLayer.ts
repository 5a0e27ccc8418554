import type { PointData } from 'pixi.js';
import type { Node } from '../../engine';
import { PageId } from '../registry/PageId';
import { PageLayer } from './PageLayer';

type Done = (() => void) | null;
/** Items and their counts in turn. */
type Items = readonly number[];

/** Holds what lies above everything: loading, login, the guide's mask, flying coins. */
export class TopLayer extends PageLayer {
  /** Coins that fly to the money bar, or the mark of a cost. */
  moneyCommonEffect(
    list: Items,
    type: number,
    start: PointData | Node,
    end?: PointData | null,
    done?: Done,
    flyTime = 1800,
  ): void {
    this.getPage(PageId.COMMON_EFF_PAGE)?.setData(list, type, start, end, done, flyTime);
  }

  /** Items that fly into the bag. */
  itemCommonEffect(list: Items | null | undefined, start: PointData, done?: Done): void {
    if (list?.length) this.getPage(PageId.COMMON_EFF_PAGE)?.setDataToPack(list, start, done);
  }

  itemCommonEffectToPos(list: Items | null | undefined, start: PointData, end: PointData, done?: Done): void {
    if (list?.length) this.getPage(PageId.COMMON_EFF_PAGE)?.setDataToPos(list, start, end, done);
  }
}
