import { icon as emoji, round as r, shade, star, text } from '../pictures/svg';
import { glyphs } from './look/glyphs';
import type { Layer, Skin } from './look/skin';
import { qualities, tones } from './palette';

interface Area {
  x: number;
  y: number;
  w: number;
  h: number;
}

type Draw<Kind extends Layer['draw']> = (layer: Extract<Layer, { draw: Kind }>, area: Area) => string;

let names = 0;

/** The whole picture of a skin: its states one below the other. */
export function skinSvg(skin: Skin): string {
  const [width, height] = skin.size;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${drawSkin(skin)}</svg>`;
}

/** The same without the enclosing element, for a drawing that has its own. */
export function drawSkin(skin: Skin): string {
  names = 0;
  const [w, whole] = skin.size;
  const h = whole / skin.states.length;
  return skin.states
    .map((layers, i) => {
      const drawn = layers.map((layer) => drawLayer(layer, { x: 0, y: 0, w, h })).join('');
      return i ? `<g transform="translate(0 ${i * h})">${drawn}</g>` : drawn;
    })
    .join('');
}

function drawLayer(layer: Layer, whole: Area): string {
  const [top, right, bottom, left] = layer.inset ?? [0, 0, 0, 0];
  const area = { x: left, y: top, w: whole.w - left - right, h: whole.h - top - bottom };
  const svg = (painters[layer.draw] as Draw<any>)(layer, area);
  return layer.alpha === undefined ? svg : `<g opacity="${layer.alpha}">${svg}</g>`;
}

const painters: { [Kind in Layer['draw']]: Draw<Kind> } = {
  /** A raised piece of candy: buttons, ribbons, badges. */
  plate({ tone, radius, lip = 8, pressed = false, gloss = true }, { x, y, w, h }) {
    const { face, lip: side, edge } = tones[tone];
    const round = Math.min(radius ?? h / 2, h / 2, w / 2);
    const sunk = pressed ? lip - 3 : 0;
    const [fx, fy, fw, fh] = [x + 3, y + 3 + sunk, w - 6, h - 6 - lip];
    const inner = Math.max(round - 3, 1);
    const shine = fh * 0.42;
    return [
      box(x, y + sunk, w, h - sunk, round, edge),
      box(x + 3, fy + lip / 2, fw, h - 3 - (fy - y) - lip / 2, inner, down(shade(side, 0.12), side)),
      box(fx, fy, fw, fh, inner, pressed ? down(face[2], face[1], face[1]) : down(face[0], face[1], face[2])),
      rim(fx, fy, fw, fh, inner, pressed ? 0.35 : 0.75),
      gloss &&
        box(
          fx + inner * 0.3,
          fy + 4,
          fw - inner * 0.6,
          shine,
          Math.min(inner * 0.8, shine / 2),
          down('#fff/.5', '#fff/.08'),
        ),
      gloss && box(fx + inner * 0.6, fy + fh - 7, fw - inner * 1.2, 3, 1.5, '#fff', 0.22),
      gloss && !pressed && fh > 30 && sparkle(fx + inner * 0.42, fy + inner * 0.42, Math.max(inner * 0.3, 5)),
    ]
      .filter(Boolean)
      .join('');
  },

  /** Pressed into the paper: lists, inputs, tracks. */
  well({ fill, edge, radius = 20, depth = 5 }, { x, y, w, h }) {
    const clip = name();
    const blur = name();
    return [
      box(x, y + 1.5, w, h - 1.5, radius, '#fff', 0.65),
      box(x, y, w, h - 1.5, radius, down(...fill)),
      `<clipPath id="${clip}">${box(x, y, w, h - 1.5, radius, '#000')}</clipPath>`,
      `<filter id="${blur}" x="-20%" y="-20%" width="140%" height="140%"><feGaussianBlur stdDeviation="${depth * 0.7}"/></filter>`,
      `<g clip-path="url(#${clip})"><g filter="url(#${blur})">${frame(x - 4, y - 4 + depth * 0.3, w + 8, h + 14, radius + 4, edge, depth + 5, 0.7)}</g></g>`,
    ].join('');
  },

  /** A sheet of paper in a coloured frame, with a soft shadow below. */
  sheet({ fill, frame: colors, edge, radius = 36, width = 7, grooves = false, shadow = 8 }, { x, y, w, h }) {
    const inner = radius - width;
    const [ix, iy, iw, ih] = [x + width, y + width, w - 2 * width, h - 2 * width - shadow];
    const clip = name();
    return [
      shadow && soft(x + 2, y + shadow, w - 4, h - shadow - 2, radius, '#2a1046', 0.4, shadow * 0.45),
      box(x, y, w, h - shadow, radius, edge),
      box(x + 2, y + 2, w - 4, h - shadow - 4, radius - 2, down(...colors)),
      frame(x + 3.5, y + 3.5, w - 7, h - shadow - 7, radius - 3, down('#fff/.95', '#fff/.25'), 1.6),
      box(ix, iy, iw, ih, inner, edge, 0.55),
      box(ix + 1.5, iy + 1.5, iw - 3, ih - 3, inner - 1.5, down(...fill)),
      grooves &&
        `<clipPath id="${clip}">${box(ix + 1.5, iy + 1.5, iw - 3, ih - 3, inner - 1.5, '#000')}</clipPath><g clip-path="url(#${clip})" fill="none" stroke="${colors[colors.length - 1]}">${record(ix + iw, iy + ih, 92)}${record(ix, iy, 74)}</g>`,
    ]
      .filter(Boolean)
      .join('');
  },

  /** A ribbon with folded ends, for titles. */
  ribbon({ tone }, { x, y, w, h }) {
    const { face, lip, edge } = tones[tone];
    const [band, tail, fold] = [h - 16, 46, 22];
    const end = (side: 1 | -1) => {
      const at = (dx: number, py: number) => `${r(side > 0 ? x + w - dx : x + dx)} ${r(py)}`;
      const bottom = y + h - 2;
      const notch = `M${at(tail + fold, y + 22)}L${at(2, y + 22)}L${at(20, (y + 22 + bottom) / 2)}L${at(2, bottom)}L${at(tail + fold, bottom)}Z`;
      return [
        path(notch, down(face[2], lip), `stroke="${edge}" stroke-width="3" stroke-linejoin="round"`),
        path(
          `M${at(18, y + 29)}L${at(tail, y + 29)}M${at(18, bottom - 7)}L${at(tail, bottom - 7)}`,
          'none',
          'stroke="#ffe3a1" stroke-width="2.5" stroke-linecap="round" opacity=".7"',
        ),
        path(`M${at(tail, y + band)}L${at(tail + fold, y + band)}L${at(tail + fold, bottom)}Z`, edge),
      ].join('');
    };
    const [bx, bw] = [x + tail, w - tail * 2];
    return [
      soft(bx, y + 8, bw, band, 14, '#2a1046', 0.35, 4),
      end(1),
      end(-1),
      box(bx, y, bw, band, 16, edge),
      box(bx + 3, y + 3, bw - 6, band - 6, 13, down(face[0], face[1], face[2])),
      box(bx + 9, y + 6, bw - 18, band * 0.36, 9, down('#fff/.55', '#fff/.1')),
      box(bx + 14, y + band - 12, bw - 28, 2.5, 1.2, '#ffe7a8', 0.95),
      rim(bx + 3, y + 3, bw - 6, band - 6, 13, 0.8),
      sparkle(bx + 14, y + 14, 7),
    ].join('');
  },

  /** The frame of an item or a person, by quality. */
  frame({ quality, hollow = false, radius = 18, width = 6 }, { x, y, w, h }) {
    const { rim: colors, field, edge } = qualities[quality];
    const inner = radius - width + 1;
    const [ix, iy, iw, ih] = [x + width, y + width, w - 2 * width, h - 2 * width];
    const ring = `M${rounded(x + 1.5, y + 1.5, w - 3, h - 3, radius - 1)}M${rounded(ix, iy, iw, ih, inner)}`;
    return [
      !hollow && box(x + 1, y + 1, w - 2, h - 2, radius, edge),
      !hollow && box(ix, iy, iw, ih, inner, glow(field[0], field[1])),
      !hollow && box(ix + 3, iy + 3, iw - 6, ih * 0.4, Math.max(inner - 3, 3), down('#fff/.55', '#fff/0')),
      path(ring, down(...colors), `fill-rule="evenodd" stroke="${edge}" stroke-width="2"`),
      path(
        `M${r(x + radius)} ${r(y + 4.5)}H${r(x + w - radius)}`,
        'none',
        'stroke="#fff" stroke-width="2.5" stroke-linecap="round" opacity=".85"',
      ),
      radius < w / 3 && quality >= 5 && sparkle(x + w - radius + 4, y + radius - 5, 6),
      radius < w / 3 &&
        quality >= 6 &&
        path(star(x + radius * 0.62, y + h - radius * 0.62, 7), '#fff', 'opacity=".9"'),
    ]
      .filter(Boolean)
      .join('');
  },

  shape({ fill, radius = 0, stroke, width = 2 }, { x, y, w, h }) {
    const half = stroke ? width / 2 : 0;
    const line = stroke ? `stroke="${stroke}" stroke-width="${width}"` : '';
    return box(x + half, y + half, w - 2 * half, h - 2 * half, radius, painted(fill), 1, line);
  },

  shadow({ color = '#2a1046', opacity = 0.35, blur = 4, radius = 20 }, { x, y, w, h }) {
    return soft(x, y, w, h, radius, color, opacity, blur);
  },

  /** A light that fades to its rim, behind treasures and chosen things. */
  light({ color }, { x, y, w, h }) {
    return box(x, y, w, h, Math.max(w, h), glow(`${color}/.95`, `${color}/0`));
  },

  /** Beams from the middle, for moments of joy. */
  rays({ color, count }, { x, y, w, h }) {
    const [cx, cy, far] = [x + w / 2, y + h / 2, Math.min(w, h) / 2];
    const mask = name();
    const beam = (i: number) => {
      const [from, to] = [i, i + 0.5].map((part) => (part / count) * Math.PI * 2);
      const at = (angle: number) => `${r(cx + Math.cos(angle) * far)} ${r(cy + Math.sin(angle) * far)}`;
      return `M${r(cx)} ${r(cy)}L${at(from)}L${at(to)}Z`;
    };
    const beams = path(Array.from({ length: count }, (_, i) => beam(i)).join(''), color);
    const fade = glow('#fff/.9', '#fff/.45', '#fff/0');
    return `${definition(fade)}<mask id="${mask}"><circle cx="${cx}" cy="${cy}" r="${far}" fill="${paint(fade)}"/></mask><g mask="url(#${mask})">${beams}</g>`;
  },

  letters({ letters, size, color, edge }, { x, y, w, h }) {
    const field = w / letters.length;
    const fill = down(...color);
    const sign = (char: string, i: number) =>
      text(char, x + field * (i + 0.5), y + h / 2, {
        size,
        fill: paint(fill),
        stroke: edge,
        strokeWidth: size * 0.09,
      });
    return definition(fill) + Array.from(letters, sign).join('');
  },

  backdrop({ colors, light }, { w, h }) {
    const disc = (x: number, y: number, size: number, see: number) =>
      `<circle cx="${x}" cy="${y}" r="${size}" fill="${light}" opacity="${see}"/>`;
    const wave = (y: number) => `M-20 ${y}C${w * 0.3} ${y - 150} ${w * 0.6} ${y + 150} ${w + 20} ${y - 60}`;
    const staff = [0, 22, 44, 66, 88].map((dy) => wave(h * 0.36 + dy)).join('');
    const note = (x: number, y: number, size: number, turn: number) =>
      `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size}) translate(-12 -12)">${path(glyphs.note.d, light, `stroke="${light}" stroke-width="2.4" stroke-linecap="round" stroke-linejoin="round"`)}</g>`;
    const notes = [
      note(120, h * 0.345, 3.4, -12),
      note(330, h * 0.4, 2.8, 8),
      note(520, h * 0.42, 3.2, 10),
      note(650, h * 0.36, 2.4, -8),
    ];
    const dots = Array.from({ length: 60 }, (_, i) =>
      disc((i * 211) % w, (i * 337) % h, 2 + (i % 3), 0.22),
    ).join('');
    return [
      box(0, 0, w, h, 0, down(...colors)),
      disc(w * 0.08, h * 0.16, 260, 0.07),
      disc(w * 1.02, h * 0.3, 330, 0.06),
      disc(w * 0.2, h * 0.78, 380, 0.08),
      disc(w * 0.95, h * 0.92, 240, 0.09),
      path(staff, 'none', `stroke="${light}" stroke-width="3" opacity=".16"`),
      `<g opacity=".2">${notes.join('')}</g>`,
      dots,
      box(0, 0, w, h * 0.3, 0, down('#120a30/.35', '#120a30/0')),
    ].join('');
  },

  band({ fill, line }, { x, y, w, h }) {
    const across = (...colors: string[]) => gradient('linearGradient', colors);
    const edge = across(`${line}/0`, `${line}/.9`, `${line}/0`);
    return [
      box(x, y, w, h, 0, across(`${fill}/0`, `${fill}/.86`, `${fill}/.92`, `${fill}/.86`, `${fill}/0`)),
      box(x + w * 0.1, y, w * 0.8, 2.5, 0, edge),
      box(x + w * 0.1, y + h - 2.5, w * 0.8, 2.5, 0, edge),
    ].join('');
  },

  /** A vinyl record with a shine across its grooves. */
  record({ label }, { x, y, w, h }) {
    const [cx, cy, size] = [x + w / 2, y + h / 2, Math.min(w, h) / 2 - 1];
    const ring = (part: number, extra: string) =>
      `<circle cx="${r(cx)}" cy="${r(cy)}" r="${r(size * part)}" ${extra}/>`;
    const grooves = [0.9, 0.8, 0.7, 0.6, 0.5].map((part) =>
      ring(part, `fill="none" stroke="#6a5a8a" stroke-width="${r(size * 0.014 + 0.4)}" opacity=".6"`),
    );
    const at = (angle: number) =>
      `${r(cx + Math.cos(angle) * size * 0.95)} ${r(cy + Math.sin(angle) * size * 0.95)}`;
    const shine = (angle: number) =>
      `M${r(cx)} ${r(cy)}L${at(angle)}A${r(size * 0.95)} ${r(size * 0.95)} 0 0 1 ${at(angle + 0.45)}Z`;
    const face = down(...tones[label].face);
    return [
      ring(1, 'fill="#150d24"'),
      ring(0.96, 'fill="#2b2140"'),
      ...grooves,
      path(shine(-2.5) + shine(0.6), '#fff', 'opacity=".16"'),
      definition(face),
      ring(0.36, `fill="${paint(face)}" stroke="#fff" stroke-width="${r(size * 0.03)}"`),
      ring(0.07, 'fill="#fff"'),
    ].join('');
  },

  star({ tone, hollow = false }, { x, y, w, h }) {
    const { face, lip, edge } = tones[tone];
    const [cx, cy, size] = [x + w / 2, y + h / 2 + h * 0.03, Math.min(w, h) / 2 - 2];
    const join = (color: string, width: number) =>
      `stroke="${color}" stroke-width="${r(width)}" stroke-linejoin="round"`;
    if (hollow) return path(star(cx, cy, size * 0.84), '#000', `${join('#000', size * 0.2)} opacity=".28"`);
    return [
      path(star(cx, cy + size * 0.05, size * 0.84), edge, join(edge, size * 0.34)),
      path(star(cx, cy + size * 0.05, size * 0.82), lip, join(lip, size * 0.14)),
      path(
        star(cx, cy - size * 0.03, size * 0.8),
        down(face[0], face[1], face[2]),
        join(face[1], size * 0.1),
      ),
      path(star(cx - size * 0.04, cy - size * 0.14, size * 0.42), '#fff', 'opacity=".45"'),
    ].join('');
  },

  /** A drawn sign such as a cross or an arrow. */
  glyph({ glyph, color = '#fff', edge, size = 0.5, turn = 0, dy = 0 }, { x, y, w, h }) {
    const scale = (Math.min(w, h) * size) / 24;
    const place = `translate(${r(x + w / 2)} ${r(y + h / 2 + dy)}) rotate(${turn}) scale(${r(scale)}) translate(-12 -12)`;
    const { d, solid } = glyphs[glyph];
    const draw = (paint: string, width: number) =>
      path(
        d,
        solid ? paint : 'none',
        `stroke="${paint}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"`,
      );
    const base = solid ? 1.5 : 4;
    return `<g transform="${place}">${edge ? draw(edge, base + 4) : ''}${draw(color, base)}</g>`;
  },

  picture({ picture, size = 0.8, dx = 0, dy = 0, turn = 0, rim: outline }, { x, y, w, h }) {
    const side = Math.min(w, h) * size;
    const [cx, cy] = [x + w / 2 + dx, y + h / 2 + dy];
    const drawn = `<g transform="rotate(${turn} ${r(cx)} ${r(cy)})">${emoji(picture, cx, cy, side)}</g>`;
    return outline ? sticker(drawn, outline, side) : drawn;
  },

  text(
    { text: words, size, color = '#fff', edge, rim: outer, dx = 0, dy = 0, spacing = 0, turn = 0 },
    { x, y, w, h },
  ) {
    const [cx, cy] = [x + w / 2 + dx, y + h / 2 + dy];
    const fill = painted(color);
    const write = (paint: string, stroke?: string, strokeWidth?: number) =>
      text(words, cx + spacing / 2, cy, { size, fill: paint, stroke, strokeWidth, spacing });
    const lines = [
      outer && write(outer, outer, size * 0.17),
      outer && `<g transform="translate(0 ${r(size * 0.05)})">${write(edge!, edge, size * 0.11)}</g>`,
      write(paint(fill), edge, size * (outer ? 0.09 : 0.125)),
    ];
    return `${definition(fill)}<g transform="rotate(${turn} ${r(cx)} ${r(cy)})">${lines.filter(Boolean).join('')}</g>`;
  },

  path({ path: d, fill = 'none', stroke, width = 3 }, { x, y }) {
    const line = stroke
      ? `stroke="${stroke}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"`
      : '';
    return `<g transform="translate(${x} ${y})">${path(d, painted(fill), line)}</g>`;
  },
};

const name = () => `k${names++}`;

function path(d: string, fill: string, extra = ''): string {
  return `${definition(fill)}<path d="${d}" fill="${paint(fill)}" ${extra}/>`;
}

function box(
  x: number,
  y: number,
  w: number,
  h: number,
  radius: number,
  fill: string,
  opacity = 1,
  extra = '',
): string {
  const round = r(Math.max(0, Math.min(radius, w / 2, h / 2)));
  const see = opacity < 1 ? ` opacity="${opacity}"` : '';
  return `${definition(fill)}<rect x="${r(x)}" y="${r(y)}" width="${r(w)}" height="${r(h)}" rx="${round}" fill="${paint(fill)}"${see} ${extra}/>`;
}

function frame(
  x: number,
  y: number,
  w: number,
  h: number,
  radius: number,
  color: string,
  width: number,
  opacity = 1,
) {
  return `${definition(color)}${box(x, y, w, h, radius, 'none', opacity, `stroke="${paint(color)}" stroke-width="${width}"`)}`;
}

/** Light that catches the upper rim of a face. */
function rim(x: number, y: number, w: number, h: number, radius: number, strength: number): string {
  return frame(x + 1, y + 1, w - 2, h - 2, radius - 1, down(`#fff/${strength}`, '#fff/0', '#fff/0'), 2);
}

function soft(
  x: number,
  y: number,
  w: number,
  h: number,
  radius: number,
  color: string,
  opacity: number,
  blur: number,
) {
  const id = name();
  return `<filter id="${id}" x="-30%" y="-30%" width="160%" height="160%"><feGaussianBlur stdDeviation="${r(blur)}"/></filter>${box(x, y, w, h, radius, color, opacity, `filter="url(#${id})"`)}`;
}

/** A drawing with an outline around its whole shape, and a shadow below. */
function sticker(drawn: string, color: string, side: number): string {
  const [id, width] = [name(), r(side * 0.045)];
  const steps = [
    // A blur with its soft edge cut off: rounder than a dilation.
    `<feGaussianBlur in="SourceAlpha" stdDeviation="${width}"/>`,
    '<feComponentTransfer result="shape"><feFuncA type="linear" slope="14" intercept="-0.6"/></feComponentTransfer>',
    `<feFlood flood-color="${color}"/><feComposite in2="shape" operator="in" result="rim"/>`,
    `<feGaussianBlur in="shape" stdDeviation="${r(side * 0.03)}"/><feOffset dy="${r(side * 0.05)}" result="blur"/>`,
    '<feFlood flood-color="#1c0d33" flood-opacity="0.5"/><feComposite in2="blur" operator="in" result="shadow"/>',
    '<feMerge><feMergeNode in="shadow"/><feMergeNode in="rim"/><feMergeNode in="SourceGraphic"/></feMerge>',
  ];
  return `<filter id="${id}" x="-20%" y="-20%" width="140%" height="150%">${steps.join('')}</filter><g filter="url(#${id})">${drawn}</g>`;
}

/** The small reflection on the shoulder of a shiny thing. */
function sparkle(x: number, y: number, size: number): string {
  const bend = `M${r(x - size * 0.3)} ${r(y + size)}Q${r(x - size * 0.2)} ${r(y - size * 0.2)} ${r(x + size)} ${r(y - size * 0.3)}`;
  return `${path(bend, 'none', `stroke="#fff" stroke-width="${r(size * 0.55)}" stroke-linecap="round" opacity=".9"`)}<circle cx="${r(x + size * 2.1)}" cy="${r(y - size * 0.35)}" r="${r(size * 0.28)}" fill="#fff" opacity=".9"/>`;
}

/** The grooves of a record that peeks out of a corner. */
function record(cx: number, cy: number, size: number): string {
  return [1, 0.87, 0.74, 0.61, 0.3]
    .map(
      (part, i) =>
        `<circle cx="${r(cx)}" cy="${r(cy)}" r="${r(size * part)}" stroke-width="${i === 4 ? 14 : 3.5}" opacity="${i === 4 ? 0.16 : 0.2}"/>`,
    )
    .join('');
}

function rounded(x: number, y: number, w: number, h: number, radius: number): string {
  const arc = (dx: number, dy: number) => `a${r(radius)} ${r(radius)} 0 0 1 ${r(dx)} ${r(dy)}`;
  return `${r(x + radius)} ${r(y)}h${r(w - 2 * radius)}${arc(radius, radius)}v${r(h - 2 * radius)}${arc(-radius, radius)}h${r(2 * radius - w)}${arc(-radius, -radius)}v${r(2 * radius - h)}${arc(radius, -radius)}Z`;
}

/** Paints with their definition travel as one text: "#id|<linearGradient …>". */
const down = (...colors: readonly string[]) => gradient('linearGradient x1="0" y1="0" x2="0" y2="1"', colors);
const glow = (...colors: readonly string[]) => gradient('radialGradient', colors);

function gradient(open: string, colors: readonly string[]): string {
  if (colors.length === 1) return colors[0];
  const id = name();
  const stops = colors.map((color, i) => {
    const [paint, opacity] = color.split('/');
    const see = opacity ? ` stop-opacity="${opacity}"` : '';
    return `<stop offset="${r(i / (colors.length - 1))}" stop-color="${paint}"${see}/>`;
  });
  return `url(#${id})|<${open} id="${id}">${stops.join('')}</${open.split(' ')[0]}>`;
}

const painted = (fill: string | readonly string[]) => (typeof fill === 'string' ? fill : down(...fill));
const paint = (fill: string) => fill.split('|')[0];
const definition = (fill: string) => fill.split('|')[1] ?? '';
