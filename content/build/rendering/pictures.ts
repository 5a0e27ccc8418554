/*
 * Turns the path of a picture into an SVG and the SVG into pixels or an encoded file.
 * describePicture picks the recipe and settles the size, renderPixels lets Resvg draw the result,
 * and renderFile joins that to the encoder. The rendering options are shared between calls.
 */
import { Resvg, type ResvgRenderOptions } from '@resvg/resvg-js';
import { Random } from '../../pictures/random';
import type { Size } from '../../pictures/recipe';
import { recipes } from '../../pictures/recipes';
import { resetNames, round } from '../../pictures/svg';
import { fontFamily, fontFile } from '../font';
import { encodePicture } from './encodePicture';
import { fitFilterRegions } from './filterRegions';

export interface Drawing {
  svg: string;
  width: number;
  height: number;
}

export interface Pixels {
  width: number;
  height: number;
  /** Four bytes a pixel, colours multiplied by alpha. */
  data: Uint8Array;
}

/** Draws the picture of a path by the first recipe that matches. */
export function describePicture(path: string, size?: Size): Drawing {
  // The order of the recipes matters, as the first match wins. A pattern must not have the g flag,
  // with which exec would go on from its last match.
  for (const recipe of recipes) {
    const match = recipe.pattern.exec(path);
    if (!match) continue;
    const own = typeof recipe.size === 'function' ? recipe.size(match) : recipe.size;
    // A rigid recipe ignores the size asked for. No side falls below 1, so 0.3 becomes 1.
    const [width, height] = ((!recipe.rigid && size) || own).map((value) => Math.max(1, Math.round(value)));
    // A scaled recipe draws in its own measures and the viewBox stretches the result: own 100x100
    // asked for as 200x50 comes out twice as wide and half as high.
    const [drawnWidth, drawnHeight] = recipe.scaled ? own : [width, height];
    // Names and random numbers start afresh for each picture, so that earlier drawings do not
    // change this one.
    resetNames();
    const random = new Random(path);
    const drawn = recipe.draw({ path, match, width: drawnWidth, height: drawnHeight, random });
    const body = fitFilterRegions(drawn, drawnWidth, drawnHeight);
    const svg =
      `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" ` +
      `viewBox="0 0 ${round(drawnWidth)} ${round(drawnHeight)}" preserveAspectRatio="none" font-family="${fontFamily}">${body}</svg>`;
    return { svg, width, height };
  }
  throw new Error(`No recipe draws "${path}"`);
}

const plain: ResvgRenderOptions = { font: { loadSystemFonts: false } };
/**
 * Filled at the first drawing with text and then kept.
 */
let lettered: ResvgRenderOptions | undefined;

/** The font is only read for drawings with text: it costs some milliseconds each time. */
function renderOptions(svg: string): ResvgRenderOptions {
  if (!svg.includes('<text')) return plain;
  lettered ??= {
    font: { loadSystemFonts: false, fontFiles: [fontFile()], defaultFontFamily: fontFamily },
  };
  return lettered;
}

export function renderPixels({ svg }: Drawing): Pixels {
  const image = new Resvg(svg, renderOptions(svg)).render();
  return { width: image.width, height: image.height, data: image.pixels };
}

export const renderFile = (drawing: Drawing): Buffer => encodePicture(renderPixels(drawing));
