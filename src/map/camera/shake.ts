/** Frames of 1/30 s, and how far the picture is moved then: strongly, and weakly. */
const keys = [
  [0, 0, 0],
  [3, -16, -1],
  [5, 3, 1],
  [8, -8, -2],
  [11, 3, 1],
  [15, -4, -1],
  [20, 0, 0],
] as const;

const FRAME = 1000 / 30;

/** How far the ground has moved up or down so long after a shock; undefined when it is still again. */
export function shakeAt(ms: number, isWeak = false): number | undefined {
  const frame = ms / FRAME;
  const next = keys.findIndex(([end]) => frame < end);
  if (next < 1) return undefined;
  const curve = isWeak ? 2 : 1;
  const [from, to] = [keys[next - 1], keys[next]];
  return from[curve] + ((frame - from[0]) / (to[0] - from[0])) * (to[curve] - from[curve]);
}
