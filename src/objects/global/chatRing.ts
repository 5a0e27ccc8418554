import { ChatMessage } from './ChatMessage';

export const emptyRing = (size: number): ChatMessage[] =>
  Array.from({ length: size }, () => new ChatMessage());

/**
 * Brings the lines of a ring up to date, each in its place, and returns those that are new. A place that has no
 * speaker any more keeps its old line.
 */
export function refreshRing(
  lines: readonly ChatMessage[],
  read: (index: number) => Partial<ChatMessage>,
): ChatMessage[] {
  return lines.filter((line, i) => {
    const current = read(i);
    if (!current.guid) return false;
    const isNew = current.time !== line.time;
    line.init(current);
    return isNew;
  });
}
