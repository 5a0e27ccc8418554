/** Reads a list that a client sends as a text; anything else is an empty one. */
export function readList(text: string): unknown[] {
  try {
    const list: unknown = JSON.parse(text);
    return Array.isArray(list) ? list : [];
  } catch {
    return [];
  }
}

/** The same for a list of ids. */
export function readIds(text: string): number[] {
  const list = readList(text);
  return list.every(Number.isSafeInteger) ? (list as number[]) : [];
}

/** The same for an object; anything else has no fields. */
export function readFields(text: string): Record<string, unknown> {
  try {
    return Object(JSON.parse(text));
  } catch {
    return {};
  }
}
