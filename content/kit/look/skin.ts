import { type Quality, qualities, type ToneName, tones } from '../palette';

export type Inset = readonly [top: number, right: number, bottom: number, left: number];

/** Parts of a drawing, each as large as its state less the `inset`; "skinSvg.ts" paints them. */
export type Layer = { inset?: Inset; alpha?: number } & (
  | { draw: 'plate'; tone: ToneName; radius?: number; lip?: number; pressed?: boolean; gloss?: boolean }
  | { draw: 'well'; fill: readonly string[]; edge: string; radius?: number; depth?: number }
  | {
      draw: 'sheet';
      fill: readonly string[];
      frame: readonly string[];
      edge: string;
      radius?: number;
      width?: number;
      shadow?: number;
      grooves?: boolean;
    }
  | { draw: 'ribbon'; tone: ToneName }
  | { draw: 'frame'; quality: Quality; hollow?: boolean; radius?: number; width?: number }
  | { draw: 'shape'; fill: string | readonly string[]; radius?: number; stroke?: string; width?: number }
  | { draw: 'shadow'; color?: string; opacity?: number; blur?: number; radius?: number }
  | { draw: 'light'; color: string }
  | { draw: 'rays'; color: string; count: number }
  /** Signs of a number font, each in a field of its own. */
  | { draw: 'letters'; letters: string; size: number; color: readonly string[]; edge: string }
  | { draw: 'band'; fill: string; line: string }
  | { draw: 'record'; label: ToneName }
  | { draw: 'star'; tone: ToneName; hollow?: boolean }
  | { draw: 'glyph'; glyph: string; color?: string; edge?: string; size?: number; turn?: number; dy?: number }
  /** A thing; with a rim it is cut out like a sticker, so that it stands out from any ground. */
  | { draw: 'picture'; picture: string; size?: number; dx?: number; dy?: number; turn?: number; rim?: string }
  | {
      draw: 'text';
      text: string;
      size: number;
      color?: string | readonly string[];
      edge?: string;
      /** Outline around the outline, for titles. */
      rim?: string;
      dx?: number;
      dy?: number;
      spacing?: number;
      turn?: number;
    }
  | { draw: 'path'; path: string; fill?: string | readonly string[]; stroke?: string; width?: number }
);

export interface Skin {
  /** The whole picture; its states stand one below the other. */
  size: readonly [width: number, height: number];
  /** Borders that keep their size when the picture is stretched: "top,right,bottom,left". */
  sizeGrid?: string;
  /** For buttons: up, pressed, and then disabled (buttons) or selected (tabs, check boxes). */
  states: readonly (readonly Layer[])[];
}

/** The signs in the pictures of number fonts, in their order. */
export const digitSheet = '0123456789.,+-x/%:';

type State = readonly Layer[];

export const skin = (
  width: number,
  height: number,
  sizeGrid: string | undefined,
  ...states: State[]
): Skin => ({
  size: [width, height * states.length],
  sizeGrid,
  states,
});

/** Up, pressed, disabled. The lower 6 pixels hold the shadow. */
export function button(
  tone: ToneName,
  width: number,
  height: number,
  radius: number,
  ...extra: Layer[]
): Skin {
  const face = { draw: 'plate', radius, inset: [2, 4, 6, 4] } as const;
  const shadow: Layer = { draw: 'shadow', inset: [12, 8, 4, 8], opacity: 0.5, blur: 1.6, radius };
  // A sign in the middle must not be stretched.
  const grid = extra.length ? undefined : `${radius + 4},${radius + 12},${radius + 12},${radius + 12}`;
  return skin(
    width,
    height,
    grid,
    [shadow, { ...face, tone }, ...extra],
    [{ ...face, tone, pressed: true }, ...extra.map(lowered)],
    [shadow, { ...face, tone: 'gray' }, ...extra],
  );
}

const lowered = (layer: Layer): Layer => ('dy' in layer ? { ...layer, dy: (layer.dy ?? 0) + 5 } : layer);

export const sign = (glyph: string, tone: ToneName, turn = 0): Layer => ({
  draw: 'glyph',
  glyph,
  edge: tones[tone].edge,
  size: 0.5,
  dy: -5,
  turn,
});

export const round = (tone: ToneName, glyph: string, size = 76): Skin =>
  button(tone, size, size + 4, size / 2, sign(glyph, tone));

export const square = (tone: ToneName, glyph: string): Skin => button(tone, 72, 76, 20, sign(glyph, tone));

/** One picture for each quality; names count from 1, or from another number by the shift. */
export function byQuality(path: string, make: (quality: Quality) => Skin, shift = 0): Record<string, Skin> {
  const all = Object.keys(qualities).map((name) => Number(name) as Quality);
  return Object.fromEntries(all.map((quality) => [path.replace('{0}', `${quality + shift}`), make(quality)]));
}

export const paper = ['#fffdf6', '#fff5e4'] as const;
export const gold = ['#ffe08f', '#ffb650', '#f58f35'] as const;

/** Words on a coloured tag. */
export const tag = (text: string, tone: ToneName, width = 76, height = 40): Skin =>
  skin(width, height, undefined, [
    { draw: 'plate', tone, radius: height * 0.4, lip: 4, inset: [1, 1, 1, 1] },
    { draw: 'text', text, size: height * 0.54, dy: -2.5, edge: tones[tone].edge },
  ]);

/** A thing on a round coloured badge. */
export const token = (picture: string, tone: ToneName, size = 52): Skin =>
  skin(size, size, undefined, [
    { draw: 'plate', tone, radius: size / 2, lip: size * 0.08, inset: [1, 1, 1, 1], gloss: false },
    { draw: 'picture', picture, size: 0.6, dy: -size * 0.03, rim: '#ffffff' },
  ]);

export const numbered = (path: string, pictures: readonly Skin[], from = 1): Record<string, Skin> =>
  Object.fromEntries(pictures.map((one, i) => [path.replace('{0}', `${i + from}`), one]));
