/** Cuts off what binary fractions have not left there by themselves: 100 × 0.29 is 29. */
export const exact = (value: number): number => Math.round(value * 1e6) / 1e6;
export const whole = (value: number): number => Math.floor(exact(value));

/** Whole numbers that are together as much as the sum shows: rounded one by one they would be less. */
export function wholes(values: readonly number[]): number[] {
  let sum = 0;
  return values.map((value) => {
    const before = whole(sum);
    sum += value;
    return whole(sum) - before;
  });
}

/** A part of something, from 0 to 1. */
export const ratio = (part: number, all: number): number => (all > 0 ? Math.min(part / all, 1) : 0);
