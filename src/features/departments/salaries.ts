/** How well a department can be paid. A day begins with the first step. */
export const steps = [0, 1, 2] as const;
export const TOP_STEP = 2;

/** Where the slider of a salary stands (0 to 100), and what it stands for. */
export const getValueByType = (step: number): number => 50 * step;
export function getTypeByValue(value: number): number {
  if (value < 25) return 0;
  return value < 75 ? 1 : TOP_STEP;
}

/** Hours that money is due for. Whoever has today's salary gets more only for what is left of the day. */
export const hoursDue = (isPaid: boolean, hour: number): number => 24 - (isPaid ? hour : 0);

/** Which part of the usual salary is due, by the ratios of the steps in per cent. */
export const shareDue = (ratios: readonly number[], step: number, paid: number, isPaid: boolean): number =>
  (ratioOf(ratios, step) - (isPaid ? ratioOf(ratios, paid) : 0)) / 100;

const ratioOf = (ratios: readonly number[], step: number) => ratios[step] ?? 100;
