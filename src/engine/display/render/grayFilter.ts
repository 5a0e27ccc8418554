import { ColorMatrixFilter } from 'pixi.js';

let filter: ColorMatrixFilter | undefined;

/** The filter that all gray nodes share. */
export function grayFilter(): ColorMatrixFilter {
  if (!filter) {
    filter = new ColorMatrixFilter();
    filter.desaturate();
    filter.resolution = 'inherit';
  }
  return filter;
}
