/*
 * Paints two tall backgrounds, a laboratory and a club, each as a list of layers from back to
 * front. Later entries cover earlier ones, so the order of a list is part of the picture. `random`
 * moves only the slider knobs, sparkles and crowds; the rest is fixed geometry for 720 × 1600.
 */
import { beams, crowd, glow, sparkles } from './backdrops';
import { each, rect, shape } from './placeParts';
import type { Canvas, Recipe } from './recipe';
import { round } from './svg';

const WIDTH = 720;
const HEIGHT = 1600;
/**
 * Lights, rays and lamps take these by index modulo 4, so keep at least four entries.
 */
const neon = ['#5ff0e0', '#ff6ad0', '#ffe27a', '#7a9cff'];

/** A curve of sound that runs through the room. */
function wave(y: number, high: number, length: number, color: string): string {
  // 61 points at steps of 12 run exactly from x 0 to 720.
  const points = Array.from({ length: 61 }, (_, i) => {
    // Zero at both ends and 1 in the middle, so the curve grows out of a flat line and returns to
    // it.
    const swell = Math.sin((i / 60) * Math.PI) ** 1.5;
    // Even points swing only 0.55 as far as odd ones, which makes the line jagged. With `high` at
    // 150 they stay within 82.5 of `y`.
    return `${i ? 'L' : 'M'}${i * 12} ${round(y + Math.sin(i / length) * high * swell * (i % 2 ? 1 : 0.55))}`;
  }).join('');
  // One path drawn twice: wide and faint as a halo, then thin and bright.
  return `<path d="${points}" fill="none" stroke="${color}" stroke-width="16" stroke-linejoin="round" opacity=".16"/><path d="${points}" fill="none" stroke="${color}" stroke-width="4" stroke-linejoin="round" opacity=".9"/>`;
}

/** A jar in which a song turns into light. */
function tube(x: number, color: string): string {
  // The glass takes stops in the form colour/opacity, which svg.ts splits at the slash, so `color`
  // must come without an opacity of its own. The caps are drawn after the glass to hide its
  // rounded ends.
  const [top, foot] = [210, 1010];
  return [
    glow(x, 620, 330, color, 0.5),
    rect(
      x - 70,
      top,
      140,
      foot - top,
      [`${color}/.12`, `${color}/.55`],
      66,
      'stroke="#d8fbff" stroke-width="5"',
    ),
    rect(x - 48, top + 50, 18, foot - top - 170, '#fff', 9, 'opacity=".3"'),
    each(
      9,
      (i) =>
        `<circle cx="${x + (i % 3) * 26 - 22}" cy="${foot - 70 - i * 76}" r="${7 + (i % 4) * 3}" fill="#fff" opacity=".35"/>`,
    ),
    rect(x - 88, foot - 26, 176, 62, ['#7a6ad8', '#33246e'], 20, 'stroke="#1a0f44" stroke-width="5"'),
    rect(x - 88, top - 26, 176, 56, ['#9c8cf0', '#4a378e'], 20, 'stroke="#1a0f44" stroke-width="5"'),
    `<path d="M${x} ${top - 26}V-10" stroke="#4a378e" stroke-width="26"/><path d="M${x - 6} ${top - 26}V-10" stroke="#9c8cf0" stroke-width="6"/>`,
  ].join('');
}

/** The laboratory of the sound engineers, at night. */
function laboratory({ random }: Canvas): string {
  const slider = (i: number) => {
    // Fourteen sliders stand from x 46 to 670. A knob starts between 1310 and 1410 and is 22 high,
    // which keeps it on its rail from 1300 to 1440.
    const x = 46 + i * 48;
    const light = neon[i % 4];
    return `<path d="M${x} 1300V1440" stroke="#0c0a2c" stroke-width="10" stroke-linecap="round"/>${rect(x - 15, 1310 + random.range(0, 100), 30, 22, '#f0fbff', 6, 'stroke="#1a1450" stroke-width="3"')}${glow(x, 1270, 26, light, 0.9)}<circle cx="${x}" cy="1270" r="8" fill="#fff"/>`;
  };
  // The desk comes after tubes, waves and sparkles so that it covers whatever reaches below its
  // curved edge; the sliders then lie on the desk.
  return [
    rect(0, 0, WIDTH, HEIGHT, ['#0d1448', '#1c2c86', '#3a4cc0', '#7a4ac8']),
    each(9, (i) => rect(i * 84 - 20, 0, 6, 1230, '#9fb4ff', 0, 'opacity=".1"')),
    each(14, (i) => rect(0, i * 92, WIDTH, 5, '#9fb4ff', 0, 'opacity=".1"')),
    `<circle cx="360" cy="560" r="236" fill="#0c0f3c" stroke="#9c8cf0" stroke-width="16"/><circle cx="360" cy="560" r="214" fill="none" stroke="#5ff0e0" stroke-width="4" opacity=".7"/>`,
    glow(360, 560, 230, '#5a7aff', 0.7),
    ...[60, 96, 132, 168].map(
      (r) =>
        `<circle cx="360" cy="560" r="${r}" fill="none" stroke="#9ff0ff" stroke-width="2" opacity=".35"/>`,
    ),
    tube(72, '#5ff0e0'),
    tube(648, '#ff6ad0'),
    wave(520, 150, 1.3, neon[0]),
    wave(600, 120, 1.9, neon[1]),
    wave(560, 70, 0.9, neon[2]),
    sparkles(random, 34, WIDTH, 1180, 12),
    shape('M0 1236Q360 1180 720 1236V1600H0Z', ['#7a6ae8', '#3c2c90', '#160f44']),
    '<path d="M0 1236Q360 1180 720 1236" fill="none" stroke="#b8f4ff" stroke-width="6"/>',
    each(14, slider),
  ].join('');
}

/** A club at its best hour: all light comes from behind the wheel. */
function club({ random }: Canvas): string {
  const [x, y] = [360, 770];
  // Eighteen rays start 20 degrees apart and are just under 10 degrees wide, so light and gap are
  // about equal.
  const rays = each(18, (i) => {
    const from = (i * Math.PI) / 9;
    // A reach of 1300 puts the ends outside the canvas, whose farthest corner is about 905 from
    // the centre.
    const point = (angle: number) =>
      `${round(x + Math.cos(angle) * 1300)} ${round(y + Math.sin(angle) * 1300)}`;
    return `<path d="M${x} ${y}L${point(from)}L${point(from + 0.17)}Z" fill="${neon[i % 4]}" opacity=".2"/>`;
  });
  // The crowd rows go from high, small and light to low, large and dark, each overlapping the one
  // before, which gives the depth.
  return [
    rect(0, 0, WIDTH, HEIGHT, ['#150838', '#43127e', '#8a1f92', '#d83a7c']),
    rays,
    glow(x, y, 620, '#ff7ad0', 0.75),
    glow(x, y, 400, '#ffe9b0', 0.5),
    ...[70, 215, 360, 505, 650].map((at, i) => beams(at, 60, 900, [neon[i % 4], '#ffffff'], 3, 0.7)),
    rect(-10, 30, 740, 12, '#8f78d8'),
    rect(-10, 66, 740, 12, '#5a44a4'),
    `<path d="${each(19, (i) => `M${i * 40} 72l20 -36l20 36`)}" stroke="#7d66c8" stroke-width="6" fill="none"/>`,
    each(
      5,
      (i) =>
        `${glow(70 + i * 145, 92, 90, neon[i % 4], 0.95)}<circle cx="${70 + i * 145}" cy="90" r="18" fill="#fff"/>`,
    ),
    sparkles(random, 60, WIDTH, 1300, 13),
    crowd(random, WIDTH, 1290, 66, '#5a1a86'),
    crowd(random, WIDTH, 1380, 86, '#32105e'),
    crowd(random, WIDTH, 1490, 108, '#170838'),
  ].join('');
}

/** Two places where records are mixed. */
export const synthesizerRecipes: Recipe[] = [
  { pattern: /^ui\/hechengqi\/bg_mixer\.jpg$/, size: [WIDTH, HEIGHT], scaled: true, draw: laboratory },
  { pattern: /^ui\/hechengqi\/bg_wheel\.jpg$/, size: [WIDTH, HEIGHT], scaled: true, draw: club },
];
