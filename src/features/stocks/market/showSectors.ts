import { app } from '../../../core/app';
import type { Node } from '../../../engine';

/** Names the sectors in the labels that a view has for them; the others are hidden. */
export function showSectors(
  { view_effect0, view_effect1 }: { view_effect0: Node; view_effect1: Node },
  sectors: readonly number[],
): void {
  [view_effect0, view_effect1].forEach((label, i) => {
    label.visible = i < sectors.length;
    if (label.visible) app.zhengjiaohuiMgr.setStockNameByType(label, sectors[i]);
  });
}
