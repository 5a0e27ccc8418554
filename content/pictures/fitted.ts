import { Resvg } from '@resvg/resvg-js';
import { round } from './svg';

/** A drawing as large as its room allows, standing in the middle of the lower edge; nothing is cut off. */
export function fitted(svg: string, width: number, height: number, share = 0.94): string {
  const box = new Resvg(`<svg xmlns="http://www.w3.org/2000/svg">${svg}</svg>`).getBBox();
  if (!box) return svg;
  const scale = Math.min((width * share) / box.width, (height * share) / box.height);
  const x = width / 2 - (box.x + box.width / 2) * scale;
  const y = height * (0.5 + share / 2) - (box.y + box.height) * scale;
  return `<g transform="translate(${round(x)} ${round(y)}) scale(${round(scale)})">${svg}</g>`;
}
