import { loge } from './log';

/** The object that a text from the server or another player describes; none if it describes anything else. */
export function readObject(text: string): Record<string, any> | undefined {
  const value = parse(text);
  return value && typeof value === 'object' && !Array.isArray(value) ? value : undefined;
}

/** The list that a text describes, empty if it describes none. */
export function readList<T = any>(text: string): T[] {
  const value = parse(text);
  return Array.isArray(value) ? value : [];
}

function parse(text: string): any {
  if (!text) return undefined;
  try {
    return JSON.parse(text);
  } catch (error) {
    loge('not JSON:', text, error);
    return undefined;
  }
}
