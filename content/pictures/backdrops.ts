/*
 * Builds SVG fragments that pictures share as scenery: light, sparkles, rows of houses and crowds.
 * Each function returns its markup as a string, and the caller chooses place, size and layer by
 * where it joins that string in. The random ones take their values from the caller's source, so a
 * changed number or order of draws can also change what is drawn after them.
 */
import type { Random } from './random';
import { radial, round, shade, star, vertical } from './svg';

/** Beams of light from a point above. */
export function beams(
  x: number,
  y: number,
  length: number,
  colors: readonly string[],
  count: number,
  spread = 1.9,
): string {
  let drawn = '';
  for (let i = 0; i < count; i++) {
    // Centres the fan on straight down. Three beams with a spread of 0.6 get the angles -0.2, 0
    // and 0.2.
    const angle = ((i + 0.5) / count - 0.5) * spread;
    const half = 0.035 + (i % 3) * 0.018;
    // Angles are measured from the vertical, hence sine for x and cosine for y.
    const corner = (a: number) => `${round(x + Math.sin(a) * length)} ${round(y + Math.cos(a) * length)}`;
    // The opacity is appended after a slash, so the colours passed in must be plain ones without a
    // slash part.
    const paint = vertical(`${colors[i % colors.length]}/0.75`, `${colors[i % colors.length]}/0`);
    drawn += `${paint.def}<path d="M${x} ${y}L${corner(angle - half)}L${corner(angle + half)}Z" fill="${paint.fill}"/>`;
  }
  return drawn;
}

export function glow(x: number, y: number, r: number, color: string, opacity = 0.8): string {
  // Both ends use the same colour, and just the opacity falls to 0, so no rim shows where the
  // circle ends.
  const paint = radial(`${color}/${opacity}`, `${color}/0`);
  return `${paint.def}<circle cx="${round(x)}" cy="${round(y)}" r="${round(r)}" fill="${paint.fill}"/>`;
}

export const sparkles = (
  random: Random,
  count: number,
  width: number,
  height: number,
  size: number,
): string =>
  Array.from({ length: count }, () => {
    // Each sparkle draws its size, x, y and opacity, in that order. The field starts at the
    // origin, so a caller who wants it elsewhere has to move the result.
    const r = size * random.range(0.3, 1);
    return `<path d="${star(random.range(0, width), random.range(0, height), r, 0.22, 4)}" fill="#fff" opacity="${round(random.range(0.35, 0.95))}"/>`;
  }).join('');

/** Houses side by side with lit windows, standing on `base`. */
export function skyline(
  random: Random,
  width: number,
  base: number,
  highest: number,
  color: string,
  lights: readonly string[],
  window: number,
): string {
  let body = '';
  let lit = '';
  // Starts left of the picture so that the first house looks cut off. The step is at the end of
  // the body and grows from highest, which must be above 0 or the loop would not end.
  for (let x = -20; x < width; ) {
    const w = random.range(highest * 0.16, highest * 0.32);
    const h = random.range(highest * 0.35, highest);
    const top = base - h;
    body += `M${round(x)} ${base}V${round(top)}H${round(x + w)}V${base}Z`;
    // The narrow tower and the gable below are decided separately, so a house can have both, one
    // or neither.
    if (random.chance(0.35))
      body += `M${round(x + w * 0.46)} ${round(top)}V${round(top - h * 0.16)}H${round(x + w * 0.54)}V${round(top)}Z`;
    if (random.chance(0.3))
      body += `M${round(x + w * 0.15)} ${round(top)}L${round(x + w / 2)} ${round(top - w * 0.35)}L${round(x + w * 0.85)} ${round(top)}Z`;
    for (let wy = top + window * 1.4; wy < base - window; wy += window * 2) {
      // Stopping 1.3 windows before the right wall leaves at least 0.3 of a window between the
      // last pane and the corner.
      for (let wx = x + window; wx < x + w - window * 1.3; wx += window * 1.9) {
        if (random.chance(0.42))
          lit += `<rect x="${round(wx)}" y="${round(wy)}" width="${window}" height="${round(window * 1.1)}" fill="${random.pick(lights)}"/>`;
      }
    }
    x += w + random.range(0, highest * 0.03);
  }
  return `<path d="${body}" fill="${color}"/>${lit}`;
}

/** People of a crowd seen from behind: heads on shoulders, some with a light stick held high. */
export function crowd(
  random: Random,
  width: number,
  y: number,
  size: number,
  color: string,
  lights: readonly string[] = ['#7af0ff', '#ff8ad8', '#ffe27a', '#a9ff9a'],
): string {
  const light = shade(color, 0.16);
  let sticks = '';
  let people = '';
  // Steps are at most 1.5 sizes while shoulders span 1.84, so neighbours overlap and the row has
  // no gaps. The size must be above 0 for the loop to advance.
  for (let x = -size * 0.5; x < width + size; x += size * random.range(1.15, 1.5)) {
    // Despite its name this is the height of the head's centre; the head reaches 0.52 sizes above
    // it.
    const top = y + random.range(-0.3, 0.3) * size;
    const tone = random.pick([color, light, shade(color, -0.12)]);
    if (random.chance(0.5)) {
      const side = random.pick([-1, 1]);
      // The hand that holds the stick: 0.78 sizes to the chosen side and above the head's centre.
      const [hx, hy] = [x + side * size * 0.78, top - size * random.range(0.5, 0.95)];
      const glowing = random.pick(lights);
      sticks += `${glow(hx + side * size * 0.08, hy - size * 0.5, size * 0.8, glowing, 0.6)}<path d="M${round(hx)} ${round(hy)}l${round(side * size * 0.15)} ${round(-size * 0.85)}" stroke="${glowing}" stroke-width="${round(size * 0.15)}" stroke-linecap="round"/><path d="M${round(x + side * size * 0.5)} ${round(top + size * 1.1)}Q${round(hx + side * size * 0.1)} ${round(top + size * 0.5)} ${round(hx)} ${round(hy)}" fill="none" stroke="${tone}" stroke-width="${round(size * 0.25)}" stroke-linecap="round"/>`;
    }
    // Turns offsets in units of size, measured from the head's centre, into coordinates, so the
    // whole figure scales with one number.
    const at = (dx: number, dy: number) => `${round(x + size * dx)} ${round(top + size * dy)}`;
    const hair = random.chance(0.4)
      ? `<path d="M${at(-0.47, 0)}V${round(top + size * 0.72)}Q${at(0, 1.02)} ${at(0.47, 0.72)}V${round(top)}Z"/>`
      : '';
    people += [
      `<path d="M${at(-0.2, 0.3)}H${round(x + size * 0.2)}V${round(top + size * 0.62)}C${at(0.6, 0.66)} ${at(0.9, 0.9)} ${at(0.92, 1.5)}V${round(top + size * 12)}H${round(x - size * 0.92)}V${round(top + size * 1.5)}C${at(-0.9, 0.9)} ${at(-0.6, 0.66)} ${at(-0.2, 0.62)}Z" fill="${tone}"/>`,
      `<g fill="${shade(tone, -0.28)}"><ellipse cx="${round(x)}" cy="${round(top)}" rx="${round(size * 0.46)}" ry="${round(size * 0.52)}"/>${hair}</g>`,
    ].join('');
  }
  // Sticks and arms go behind all the people, so bodies hide where an arm begins.
  return sticks + people;
}
