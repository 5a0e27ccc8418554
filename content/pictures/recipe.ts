import type { Random } from './random';

export type Size = readonly [width: number, height: number];

/** What a recipe knows of the picture that it draws. */
export interface Canvas {
  path: string;
  /** The groups of the recipe's pattern, the whole match first. */
  match: RegExpMatchArray;
  width: number;
  height: number;
  random: Random;
}

export interface Recipe {
  pattern: RegExp;
  /** Size when neither a scene nor the caller asks for one. */
  size: Size | ((match: RegExpMatchArray) => Size);
  /** The content of an SVG of `width` × `height`. */
  draw(canvas: Canvas): string;
  /** The drawing is made for its own size and scaled to the one asked for. */
  scaled?: boolean;
  /** The picture always has its own size: it is stretched where it is shown. */
  rigid?: boolean;
}
