/** The pairs [item, count …] that the result of an operation brings as text; empty if it makes no sense. */
export function readRewardText(text: string): number[] {
  try {
    const list: unknown = JSON.parse(text);
    const numbers = Array.isArray(list) ? list.flat() : [];
    return numbers.length % 2 === 0 && numbers.every(Number.isFinite) ? numbers : [];
  } catch {
    return [];
  }
}
