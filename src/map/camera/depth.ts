import type { TiledGrid } from '../path/TiledGrid';

interface Sorted {
  readonly sortScore: number;
  /** Objects are numbered in the order in which they are made. */
  readonly oid: number;
}

const block = { x: 0, y: 0 };

/** How far down a point of the map lies, counted in blocks: what scores higher covers the rest. */
export function countSortScore(x: number, y: number, grid?: TiledGrid): number {
  block.x = x;
  block.y = y;
  grid?.pxToBlock(block);
  const down = grid ? block.y - block.x : y;
  return Math.trunc(100 * down) * 65536 + block.x;
}

/** Puts the farthest first. At the same depth the older one covers the newer. */
export const DepthSort = (a: Sorted, b: Sorted): number => a.sortScore - b.sortScore || b.oid - a.oid;
