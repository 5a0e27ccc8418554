import type { Random } from './random';
import type { Canvas } from './recipe';
import { icon, radial, round, shade, star, vertical } from './svg';
import { themeIcon } from './themes';

const skies = [
  ['#2b1a6b', '#7a3fd0', '#ff7ac8', '#ffc48a'],
  ['#16245e', '#3f5fd8', '#7ab8ff', '#ffe0f0'],
  ['#4a1a5e', '#c03f8f', '#ff8a6a', '#ffe08a'],
  ['#123a5e', '#1f9ab0', '#8fe8c0', '#fff4b8'],
] as const;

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
    const angle = ((i + 0.5) / count - 0.5) * spread;
    const half = 0.035 + (i % 3) * 0.018;
    const corner = (a: number) => `${round(x + Math.sin(a) * length)} ${round(y + Math.cos(a) * length)}`;
    const paint = vertical(`${colors[i % colors.length]}/0.75`, `${colors[i % colors.length]}/0`);
    drawn += `${paint.def}<path d="M${x} ${y}L${corner(angle - half)}L${corner(angle + half)}Z" fill="${paint.fill}"/>`;
  }
  return drawn;
}

export function glow(x: number, y: number, r: number, color: string, opacity = 0.8): string {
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
  for (let x = -20; x < width; ) {
    const w = random.range(highest * 0.16, highest * 0.32);
    const h = random.range(highest * 0.35, highest);
    const top = base - h;
    body += `M${round(x)} ${base}V${round(top)}H${round(x + w)}V${base}Z`;
    if (random.chance(0.35))
      body += `M${round(x + w * 0.46)} ${round(top)}V${round(top - h * 0.16)}H${round(x + w * 0.54)}V${round(top)}Z`;
    if (random.chance(0.3))
      body += `M${round(x + w * 0.15)} ${round(top)}L${round(x + w / 2)} ${round(top - w * 0.35)}L${round(x + w * 0.85)} ${round(top)}Z`;
    for (let wy = top + window * 1.4; wy < base - window; wy += window * 2) {
      for (let wx = x + window; wx < x + w - window * 1.3; wx += window * 1.9) {
        if (random.chance(0.42))
          lit += `<rect x="${round(wx)}" y="${round(wy)}" width="${window}" height="${round(window * 1.1)}" fill="${random.pick(lights)}"/>`;
      }
    }
    x += w + random.range(0, highest * 0.03);
  }
  return `<path d="${body}" fill="${color}"/>${lit}`;
}

/** Heads and raised hands of a crowd, seen from behind. */
export function crowd(random: Random, width: number, y: number, size: number, color: string): string {
  let drawn = '';
  for (let x = -size; x < width + size; x += size * random.range(0.85, 1.15)) {
    const top = y + random.range(-0.25, 0.25) * size;
    drawn += `<circle cx="${round(x)}" cy="${round(top)}" r="${round(size * 0.42)}"/><path d="M${round(x - size * 0.75)} ${round(top + size * 2.6)}C${round(x - size * 0.7)} ${round(top + size * 0.5)} ${round(x + size * 0.7)} ${round(top + size * 0.5)} ${round(x + size * 0.75)} ${round(top + size * 2.6)}Z"/>`;
    if (random.chance(0.45)) {
      const side = random.pick([-1, 1]);
      const [hx, hy] = [x + side * size * 0.82, top - size * random.range(0.35, 0.8)];
      const light = random.pick(['#7af0ff', '#ff8ad8', '#ffe27a', '#a9ff9a']);
      drawn += `<path d="M${round(x + side * size * 0.55)} ${round(top + size * 0.95)}L${round(hx)} ${round(hy)}" stroke="${color}" stroke-width="${round(size * 0.24)}" stroke-linecap="round"/>`;
      drawn += `<path d="M${round(hx)} ${round(hy - size * 0.1)}l${round(side * size * 0.14)} ${round(-size * 0.8)}" stroke="${light}" stroke-width="${round(size * 0.15)}" stroke-linecap="round"/>`;
      drawn += glow(hx + side * size * 0.07, hy - size * 0.5, size * 0.75, light, 0.6);
    }
  }
  return `<g fill="${color}">${drawn}</g>`;
}

/** Any background without a drawing of its own: evening sky, soft lights and the sign of its page. */
export function backdrop({ path, width, height, random }: Canvas): string {
  const colors = random.pick(skies);
  const sky = vertical(...colors);
  const size = Math.min(width, height);
  const wide = Math.max(width, height);
  const bokeh = Array.from({ length: 16 }, () =>
    glow(
      random.range(0, width),
      random.range(0, height),
      size * random.range(0.04, 0.16),
      random.pick(colors.slice(2)),
      random.range(0.15, 0.5),
    ),
  );
  const hills = `<path d="M0 ${height * 0.82}Q${width * 0.25} ${height * 0.74} ${width * 0.5} ${height * 0.82}T${width} ${height * 0.8}V${height}H0Z" fill="${shade(colors[0], -0.1)}" opacity="0.55"/>`;
  return [
    sky.def,
    `<rect width="${width}" height="${height}" fill="${sky.fill}"/>`,
    beams(width / 2, -size * 0.1, wide * 1.05, ['#ffffff', colors[2], colors[3]], 9),
    ...bokeh,
    skyline(
      random,
      width,
      height * 0.86,
      size * 0.32,
      shade(colors[0], 0.08),
      ['#ffe9a8', '#ffc7e8', '#bfe9ff'],
      Math.max(2, size * 0.012),
    ),
    hills,
    glow(width / 2, height * 0.46, size * 0.42, '#ffffff', 0.5),
    icon(themeIcon(path), width / 2, height * 0.46, size * 0.34),
    sparkles(random, 14, width, height * 0.7, size * 0.03),
  ].join('');
}
