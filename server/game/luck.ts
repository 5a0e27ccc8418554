/** One of a list. */
export const pick = <T>(list: readonly T[]): T => list[Math.floor(Math.random() * list.length)];

/** The list in another order, any as likely as the next. */
export function shuffled<T>(list: readonly T[]): T[] {
  const mixed = [...list];
  for (let i = mixed.length - 1; i > 0; i--) {
    const other = Math.floor(Math.random() * (i + 1));
    [mixed[i], mixed[other]] = [mixed[other], mixed[i]];
  }
  return mixed;
}
