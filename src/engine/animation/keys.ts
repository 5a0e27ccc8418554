import { type EaseName, ease as eases } from '../time/ease';

/** A value at a time or frame, and the ease with which it is reached: linear when missing, "step" jumps. */
export type Key<Value> = readonly [at: number, value: Value, ease?: string];

/** The value between keys. Numbers move from one to the next, anything else jumps. */
export function valueAt<Value extends number | string | boolean>(
  keys: readonly Key<Value>[],
  at: number,
): Value {
  let next = 0;
  while (next < keys.length && keys[next][0] <= at) next++;
  if (next === 0) return keys[0][1];
  const before = keys[next - 1];
  const after = keys[next];
  const from = before[1];
  if (!after || typeof from !== 'number' || typeof after[1] !== 'number' || after[2] === 'step') return from;
  const ease = eases[after[2] as EaseName] ?? eases.linear;
  return ease(at - before[0], from, after[1] - from, after[0] - before[0]) as Value;
}
