/*
 * Counts the edges that lie to the right of a point at its height; an odd count means inside.
 */
import type { Polygon } from '../config/mapRecords';

/** Whether a point lies inside an outline. */
export function areaContains(area: Polygon | null | undefined, x: number, y: number): boolean {
  if (!area) return false;
  let isInside = false;
  for (let i = 0, last = area.length - 2; i < area.length; last = i, i += 2) {
    const [x0, y0, x1, y1] = [area[last], area[last + 1], area[i], area[i + 1]];
    // Level edges are skipped too, so `y1 - y0` below is never 0.
    if (y < y0 === y < y1) continue;
    if (x < x0 + ((y - y0) / (y1 - y0)) * (x1 - x0)) isInside = !isInside;
  }
  return isInside;
}
