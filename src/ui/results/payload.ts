/** What the text of an operation result holds; an empty object for a text that makes no sense. */
export function readPayload(text: string): any {
  try {
    return JSON.parse(text) ?? {};
  } catch {
    return {};
  }
}

/** The pairs [item, count …] of a payload; none for anything else. */
export const readPairs = (list: unknown): number[] =>
  Array.isArray(list) && list.length % 2 === 0 && list.every(Number.isFinite) ? list : [];
