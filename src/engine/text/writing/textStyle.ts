import { EngineEvent } from '../../events/EngineEvent';
import { loader } from '../../load/Loader';

/** How a stretch of text looks. */
export interface TextStyle {
  font: string;
  size: number;
  color: string;
  bold: boolean;
  italic: boolean;
  underline: boolean;
  /** Width of the line around the letters. Its inner half lies below them, so that they lose nothing. */
  stroke: number;
  strokeColor: string;
}

/** The font of the game, also where a text names one that is not there. */
export const GAME_FONT = 'ZiTi';

export const plainStyle: TextStyle = {
  font: GAME_FONT,
  size: 24,
  color: '#000000',
  bold: false,
  italic: false,
  underline: false,
  stroke: 0,
  strokeColor: '#000000',
};

/** The style as a canvas and the style sheet of a page write it. */
export function fontOf({ font, size, bold, italic }: TextStyle): string {
  return `${italic ? 'italic ' : ''}${bold ? 'bold ' : ''}${size}px "${font}", "${GAME_FONT}", sans-serif`;
}

/** Letters stand in a square of their size, of which this part is above the baseline. */
const ABOVE = 0.88;
export const baselineOf = (size: number) => size * ABOVE;
export const lineHeightOf = (size: number) => Math.ceil(size * 1.2);

const MOST_WIDTHS = 5000;
const widths = new Map<string, Map<string, number>>();
let known = 0;
let pen: CanvasRenderingContext2D | undefined;
/** What the pen writes in. Asked for it, the canvas answers in other words. */
let penFont = '';

/** Width of a text in pixels; those of words and letters are asked for again and again. */
export function widthOf(text: string, style: TextStyle): number {
  const font = fontOf(style);
  let ofFont = widths.get(font);
  if (!ofFont || known > MOST_WIDTHS) {
    if (known > MOST_WIDTHS) forgetWidths();
    ofFont = new Map();
    widths.set(font, ofFont);
  }
  let width = ofFont.get(text);
  if (width === undefined) {
    pen ??= document.createElement('canvas').getContext('2d')!;
    if (penFont !== font) pen.font = penFont = font;
    width = pen.measureText(text).width;
    ofFont.set(text, width);
    known++;
  }
  return width;
}

function forgetWidths(): void {
  widths.clear();
  known = 0;
  penFont = '';
}

/** Counts the fonts that have come: what was written before may have lacked signs. */
export let fontCount = 0;

/** A font that has just come measures otherwise than the one that stood in for it. */
export function fontsChanged(): void {
  forgetWidths();
  fontCount++;
}

loader.on(EngineEvent.LOADED, undefined, (_address: string, data: unknown) => {
  if (globalThis.FontFace && data instanceof FontFace) fontsChanged();
});
