import { type TextStyle, widthOf } from './textStyle';

/** A stretch of text in one style, or a picture in the text. */
export interface Run {
  text: string;
  style: TextStyle;
  /** What a tap on it is for. */
  link?: string;
  picture?: { skin: string; width: number; height: number };
}

/** A piece of a run that stands in one line. */
export interface Piece extends Run {
  width: number;
}

export type Line = Piece[];

/** Signs that no line begins with, and signs that none ends with. Those that join emojis are both. */
const CLOSING =
  /^(?:[,.;:?!~%)\]}>，。、；：？！）》】〉」』”’…—～·％°℃]|\uFE0F|\u200D|[\u{1F3FB}-\u{1F3FF}])/u;
const OPENING = /(?:[([{<（《【〈「『“‘￥$¥]|\u200D)$/;

/** Letters written without spaces between them: a line may end after any. */
const SINGLE =
  '\\u2E80-\\u9FFF\\uAC00-\\uD7AF\\uF900-\\uFAFF\\uFE30-\\uFE4F\\uFF00-\\uFFEF\\u{1F000}-\\u{3FFFF}';
const PARTS = new RegExp(`[ \\t]+|[^\\s${SINGLE}]+|.`, 'gsu');

/** Puts runs into lines. With a width, lines end where Chinese and western writing allow it. */
export function breakLines(runs: readonly Run[], width = Number.POSITIVE_INFINITY): Line[] {
  const lines: Line[] = [[]];
  for (const run of runs) {
    run.text.split('\n').forEach((text, i) => {
      if (i > 0) lines.push([]);
      if (text || run.picture) lines[lines.length - 1].push(pieceOf(run, text));
    });
  }
  // Sums of widths are a tiny bit off.
  return width === Number.POSITIVE_INFINITY ? lines : lines.flatMap((line) => wrap(line, width + 0.01));
}

export function lineWidth(line: Line): number {
  let width = 0;
  for (const piece of line) width += piece.width;
  return width;
}

/** Ends a line in "…" so that it fits the width. */
export function shorten(line: Line, width: number): Line {
  const short = [...line];
  const end = pieceOf({ ...line[line.length - 1], picture: undefined }, '…');
  while (short.length > 0 && lineWidth(short) + end.width > width) {
    const last = short.pop()!;
    const rest = last.picture ? '' : [...last.text].slice(0, -1).join('');
    if (rest) short.push(pieceOf(last, rest));
  }
  return join([...short, end]);
}

function pieceOf(run: Run, text: string): Piece {
  return { ...run, text, width: run.picture?.width ?? widthOf(text, run.style) };
}

function wrap(line: Line, width: number): Line[] {
  if (lineWidth(line) <= width) return [line];
  /** The words of each line. */
  const lines: Piece[][][] = [[]];
  let used = 0;
  const put = (word: Piece[], isSpace = false) => {
    const room = lineWidth(word);
    if (!isSpace && used + room > width && lines[lines.length - 1].length > 0) {
      lines.push([]);
      used = 0;
    }
    lines[lines.length - 1].push(word);
    used += room;
  };
  for (const word of words(line)) {
    const isSpace = word.every((piece) => !piece.picture && !piece.text.trim());
    if (isSpace || lineWidth(word) <= width) put(word, isSpace);
    else for (const letter of word.flatMap(letters)) put([letter]);
  }
  accompany(lines, width);
  return lines.map((line) => join(withoutEndSpace(line.flat())));
}

const SINGLE_LETTER = new RegExp(`^[${SINGLE}]\\p{P}*~*$`, 'u');

/** A letter that is alone in the last line takes the one before it along. */
function accompany(lines: Piece[][][], width: number): void {
  const [before = [], last] = lines.slice(-2);
  const word = before[before.length - 1];
  const isAlone = last?.length === 1 && SINGLE_LETTER.test(last[0].map(({ text }) => text).join(''));
  if (!isAlone || before.length < 3 || !word[0].text.trim()) return;
  if (lineWidth(word) + lineWidth(last[0]) <= width) last.unshift(before.pop()!);
}

/** Pieces that stay together: words, or single Chinese letters with the signs that belong to them. */
function words(line: Line): Piece[][] {
  const found: Piece[][] = [];
  let last: Piece | undefined;
  for (const piece of line.flatMap(parts)) {
    if (last && isBound(last, piece)) found[found.length - 1].push(piece);
    else found.push([piece]);
    last = piece;
  }
  return found;
}

function parts(piece: Piece): Piece[] {
  return piece.picture ? [piece] : (piece.text.match(PARTS) ?? []).map((text) => pieceOf(piece, text));
}

function letters(piece: Piece): Piece[] {
  return piece.picture ? [piece] : [...piece.text].map((text) => pieceOf(piece, text));
}

const isWestern = (letter: string) => /[\p{Script=Latin}\d]/u.test(letter);

function isBound(before: Piece, after: Piece): boolean {
  if (before.picture || after.picture) return false;
  if (!before.text.trim() || !after.text.trim()) return false;
  if (CLOSING.test(after.text) || OPENING.test(before.text)) return true;
  return isWestern(before.text.slice(-1)) && isWestern(after.text[0]);
}

function withoutEndSpace(line: Line): Line {
  const last = line[line.length - 1];
  return last && !last.picture && !last.text.trim() ? line.slice(0, -1) : line;
}

/** Neighbours of the same run are written in one go. */
function join(line: Line): Line {
  const joined: Line = [];
  for (const piece of line) {
    const last = joined[joined.length - 1];
    if (last && !last.picture && !piece.picture && last.style === piece.style && last.link === piece.link) {
      joined[joined.length - 1] = pieceOf(last, last.text + piece.text);
    } else joined.push(piece);
  }
  return joined;
}
