import { breakLines, type Line, lineWidth, type Piece, type Run, shorten } from './breakLines';
import { baselineOf, lineHeightOf } from './textStyle';

export type Align = 'left' | 'center' | 'right';
/** What happens to a text that is too large for its control. */
export type Overflow = 'visible' | 'shrink' | 'ellipsis';

/** The room that a text has, infinite where it makes its own. */
export interface TextRoom {
  width: number;
  height: number;
  wordWrap: boolean;
  align: Align;
  /** Pixels between lines. */
  leading: number;
  overflow: Overflow;
}

export interface PlacedPiece extends Piece {
  /** Left end of the baseline, or the left top of a picture. */
  x: number;
  y: number;
  /** The line that it stands in. */
  top: number;
  lineHeight: number;
}

/** A text in its lines; pieces count from its own left top. */
export interface TextLayout {
  width: number;
  height: number;
  pieces: PlacedPiece[];
}

/** No text gets smaller than this part of its size. */
const SMALLEST = 0.5;

export function layoutText(runs: readonly Run[], room: TextRoom): TextLayout {
  const wrapWidth = room.wordWrap ? room.width : undefined;
  let lines = breakLines(runs, wrapWidth);
  if (room.overflow === 'shrink') {
    const largest = Math.max(...runs.map((run) => run.style.size));
    for (let size = largest - 1; size >= largest * SMALLEST && !fits(lines, room); size--) {
      lines = breakLines(
        runs.map((run) => scaled(run, size / largest)),
        wrapWidth,
      );
    }
  } else if (room.overflow === 'ellipsis') lines = cut(lines, room);
  return place(lines, room);
}

function fits(lines: Line[], { width, height, leading }: TextRoom): boolean {
  return lines.every((line) => lineWidth(line) <= width) && heightOf(lines, leading) <= height;
}

function scaled(run: Run, scale: number): Run {
  const { size, stroke } = run.style;
  const style = { ...run.style, size: Math.round(size * scale), stroke: stroke * scale };
  const { picture } = run;
  if (!picture) return { ...run, style };
  return {
    ...run,
    style,
    picture: { ...picture, width: picture.width * scale, height: picture.height * scale },
  };
}

/** Leaves out lines below the room, and what stands to the right of it. */
function cut(lines: Line[], room: TextRoom): Line[] {
  let count = lines.length;
  while (count > 1 && heightOf(lines.slice(0, count), room.leading) > room.height) count--;
  return lines.slice(0, count).map((line, i) => {
    const isEnd = i === count - 1 && count < lines.length;
    return isEnd || lineWidth(line) > room.width ? shorten(line, room.width) : line;
  });
}

function heightOf(lines: Line[], leading: number): number {
  return lines.reduce((sum, line) => sum + lineHeight(line) + leading, -leading);
}

function lineHeight(line: Line): number {
  let height = 0;
  for (const { style, picture } of line) {
    height = Math.max(height, picture?.height ?? 0, lineHeightOf(style.size));
  }
  return height;
}

function place(lines: Line[], { align, leading }: TextRoom): TextLayout {
  const width = Math.max(...lines.map(lineWidth));
  const pieces: PlacedPiece[] = [];
  let top = 0;
  // An empty line is as high as the text before it.
  let height = lineHeight(lines.flat().slice(0, 1));
  for (const line of lines) {
    if (line.length > 0) height = lineHeight(line);
    const room = width - lineWidth(line);
    let x = align === 'center' ? room / 2 : align === 'right' ? room : 0;
    const size = Math.max(...line.map((piece) => piece.style.size));
    for (const piece of line) {
      const { picture } = piece;
      const y = picture ? (height - picture.height) / 2 : (height - size) / 2 + baselineOf(size);
      pieces.push({ ...piece, x, y: top + y, top, lineHeight: height });
      x += piece.width;
    }
    top += height + leading;
  }
  return { width, height: top - leading, pieces };
}
