/*
 * Builds fragments of SVG as plain strings. A gradient travels as a reference and its definition
 * in one text, and the drawing functions split it: the definition goes before the shape, the
 * reference into its attribute. Gradients and blurs draw their ids from one shared counter, so
 * reset it before a picture and not halfway through, or two definitions would share an id.
 */
import { round as r } from '../../pictures/svg';

export interface Area {
  x: number;
  y: number;
  w: number;
  h: number;
}

let names = 0;

/** Names count from the start in each picture, so that the same skin gives the same drawing. */
export function resetShapeNames(): void {
  names = 0;
}

export const name = () => `k${names++}`;

export function path(d: string, fill: string, extra = ''): string {
  return `${definition(fill)}<path d="${d}" fill="${paint(fill)}" ${extra}/>`;
}

export const within = ({ x, y, w, h }: Area, by: number): Area => ({
  x: x + by,
  y: y + by,
  w: w - 2 * by,
  h: h - 2 * by,
});

export function box({ x, y, w, h }: Area, radius: number, fill: string, opacity = 1, extra = ''): string {
  // Keeps the radius between 0 and half the shorter side: a box of 40 by 20 with radius 30 gets
  // 10.
  const round = r(Math.max(0, Math.min(radius, w / 2, h / 2)));
  const see = opacity < 1 ? ` opacity="${opacity}"` : '';
  return `${definition(fill)}<rect x="${r(x)}" y="${r(y)}" width="${r(w)}" height="${r(h)}" rx="${round}" fill="${paint(fill)}"${see} ${extra}/>`;
}

export function frame(area: Area, radius: number, color: string, width: number, opacity = 1): string {
  // The definition is written here because box receives none as its fill and would leave the
  // gradient of the stroke undefined.
  return `${definition(color)}${box(area, radius, 'none', opacity, `stroke="${paint(color)}" stroke-width="${width}"`)}`;
}

/** Light that catches the upper rim of a face. */
export function rim(area: Area, radius: number, strength: number): string {
  // A stroke of 2 spreads 1 to each side of its line, so moving the line in by 1 keeps it inside
  // the area.
  return frame(within(area, 1), radius - 1, down(`#fff/${strength}`, '#fff/0', '#fff/0'), 2);
}

/** A blurred box, for shadows. */
export function soft(area: Area, radius: number, color: string, opacity: number, blur: number): string {
  const id = name();
  return `<filter id="${id}" x="-30%" y="-30%" width="160%" height="160%"><feGaussianBlur stdDeviation="${r(blur)}"/></filter>${box(area, radius, color, opacity, `filter="url(#${id})"`)}`;
}

/** The small reflection on the shoulder of a shiny thing. */
export function sparkle(x: number, y: number, size: number): string {
  const bend = `M${r(x - size * 0.3)} ${r(y + size)}Q${r(x - size * 0.2)} ${r(y - size * 0.2)} ${r(x + size)} ${r(y - size * 0.3)}`;
  return `${path(bend, 'none', `stroke="#fff" stroke-width="${r(size * 0.55)}" stroke-linecap="round" opacity=".9"`)}<circle cx="${r(x + size * 2.1)}" cy="${r(y - size * 0.35)}" r="${r(size * 0.28)}" fill="#fff" opacity=".9"/>`;
}

/** The grooves of a record that peeks out of a corner. */
export function record(cx: number, cy: number, size: number): string {
  return [1, 0.87, 0.74, 0.61, 0.3]
    .map(
      (part, i) =>
        `<circle cx="${r(cx)}" cy="${r(cy)}" r="${r(size * part)}" stroke-width="${i === 4 ? 14 : 3.5}" opacity="${i === 4 ? 0.16 : 0.2}"/>`,
    )
    .join('');
}

/** The outline of a box with round corners, without its first letter. */
export function rounded({ x, y, w, h }: Area, radius: number): string {
  // Unlike box, this does not limit the radius. The caller must keep it within half the shorter
  // side, or the straight parts turn negative and run backwards.
  const arc = (dx: number, dy: number) => `a${r(radius)} ${r(radius)} 0 0 1 ${r(dx)} ${r(dy)}`;
  return `${r(x + radius)} ${r(y)}h${r(w - 2 * radius)}${arc(radius, radius)}v${r(h - 2 * radius)}${arc(-radius, radius)}h${r(2 * radius - w)}${arc(-radius, -radius)}v${r(2 * radius - h)}${arc(radius, -radius)}Z`;
}

/** Paints with their definition travel as one text: "#id|<linearGradient …>". */
export const down = (...colors: readonly string[]) =>
  gradient('linearGradient x1="0" y1="0" x2="0" y2="1"', colors);
export const glow = (...colors: readonly string[]) => gradient('radialGradient', colors);

export function gradient(open: string, colors: readonly string[]): string {
  // A single colour needs no gradient, and leaving here also avoids a division by zero in the
  // offsets.
  if (colors.length === 1) return colors[0];
  const id = name();
  const stops = colors.map((color, i) => {
    const [paint, opacity] = color.split('/');
    const see = opacity ? ` stop-opacity="${opacity}"` : '';
    // Spreads the stops evenly: three colours land at 0, 0.5 and 1.
    return `<stop offset="${r(i / (colors.length - 1))}" stop-color="${paint}"${see}/>`;
  });
  return `url(#${id})|<${open} id="${id}">${stops.join('')}</${open.split(' ')[0]}>`;
}

export const painted = (fill: string | readonly string[]) =>
  typeof fill === 'string' ? fill : down(...fill);
export const paint = (fill: string) => fill.split('|')[0];
/**
 * A plain colour has no second part and yields an empty text, so callers can put this before a
 * shape without a check.
 */
export const definition = (fill: string) => fill.split('|')[1] ?? '';
