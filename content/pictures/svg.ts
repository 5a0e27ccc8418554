import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { ownIcons } from './ownIcons';
import { tinted } from './tints';

interface IconSet {
  icons: Record<string, { body: string }>;
  aliases: Record<string, { parent: string }>;
}

let set: IconSet | undefined;

/** What some icons of the set have beside them: a sheet of others, which no filter survives, and a second pair of swords. */
const strays: Record<string, RegExp> = {
  package: /^<path[^>]*>|<path fill="#dea66c" d="m-98.*$/gs,
  'crossed-swords': /<path fill="[^"]*" d="M157\.2 .*$/s,
};

/** Read when the first icon is asked for: the file is large. */
function bodyOf(name: string): string | undefined {
  const file = () => createRequire(import.meta.url).resolve('@iconify-json/noto/icons.json');
  set ??= JSON.parse(readFileSync(file(), 'utf8')) as IconSet;
  const found = (set.icons[name] ?? set.icons[set.aliases[name]?.parent])?.body;
  const body = ownIcons[name] ?? (found && tinted(name, found));
  return strays[name] ? body?.replace(strays[name], '') : body;
}

export const hasIcon = (name: string): boolean => bodyOf(name) !== undefined;

/** A coloured icon in a square of `size` around (x, y). */
export function icon(name: string, x: number, y: number, size: number, extra = ''): string {
  const body = bodyOf(name);
  if (!body) throw new Error(`No icon "${name}"`);
  const own = `i${names++}`;
  // Gradients of several icons in one picture must not share their names.
  const unique = body.replace(/( id="|url\(#|href="#)/g, `$1${own}`);
  return `<g transform="translate(${round(x - size / 2)} ${round(y - size / 2)}) scale(${+(size / 128).toFixed(4)})" ${extra}>${unique}</g>`;
}

/** All that a drawing can need. The build makes it as small as its picture. */
export const FILTER_REGION = 'x="-100%" y="-100%" width="300%" height="300%"';

/** A drawing with an outline around its whole shape and a shadow below, which stands out from any ground. */
export function sticker(drawn: string, color: string, side: number, width = side * 0.045): string {
  const id = `s${names++}`;
  const steps = [
    // A blur with its soft edge cut off: rounder than a dilation.
    `<feGaussianBlur in="SourceAlpha" stdDeviation="${round(width)}"/>`,
    '<feComponentTransfer result="shape"><feFuncA type="linear" slope="14" intercept="-0.6"/></feComponentTransfer>',
    `<feFlood flood-color="${color}"/><feComposite in2="shape" operator="in" result="rim"/>`,
    `<feGaussianBlur in="shape" stdDeviation="${round(side * 0.03)}"/><feOffset dy="${round(side * 0.05)}" result="blur"/>`,
    '<feFlood flood-color="#1c0d33" flood-opacity="0.5"/><feComposite in2="blur" operator="in" result="shadow"/>',
    '<feMerge><feMergeNode in="shadow"/><feMergeNode in="rim"/><feMergeNode in="SourceGraphic"/></feMerge>',
  ];
  return `<filter id="${id}" filterUnits="userSpaceOnUse" ${FILTER_REGION}>${steps.join('')}</filter><g filter="url(#${id})">${drawn}</g>`;
}

export const round = (value: number): number => Math.round(value * 100) / 100;

/** Counts the definitions of one picture. */
let names = 0;

/** A paint for `fill`, and the definition that goes with it. Stops are colours from top to bottom. */
export function vertical(...colors: string[]): { fill: string; def: string } {
  return gradient('linearGradient x1="0" y1="0" x2="0" y2="1"', 'linearGradient', colors);
}

export function radial(...colors: string[]): { fill: string; def: string } {
  return gradient('radialGradient', 'radialGradient', colors);
}

function gradient(open: string, close: string, colors: string[]): { fill: string; def: string } {
  const id = `g${names++}`;
  const stops = colors.map((color, i) => {
    const [paint, opacity = '1'] = color.split('/');
    return `<stop offset="${round(i / (colors.length - 1))}" stop-color="${paint}" stop-opacity="${opacity}"/>`;
  });
  return { fill: `url(#${id})`, def: `<${open} id="${id}">${stops.join('')}</${close}>` };
}

/** The same picture must give the same text: names start anew for each. */
export function resetNames(): void {
  names = 0;
}

const escapes: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };

export interface TextStyle {
  size: number;
  fill?: string;
  stroke?: string;
  strokeWidth?: number;
  spacing?: number;
  anchor?: 'start' | 'middle' | 'end';
}

/** A line of text; (x, y) is the middle of its height. */
export function text(words: string, x: number, y: number, style: TextStyle): string {
  const { size, fill = '#fff', stroke, strokeWidth = size / 8, spacing = 0, anchor = 'middle' } = style;
  const outline = stroke
    ? `stroke="${stroke}" stroke-width="${round(strokeWidth * 2)}" stroke-linejoin="round" paint-order="stroke"`
    : '';
  const shown = words.replace(/[&<>"]/g, (sign) => escapes[sign]);
  return `<text x="${round(x)}" y="${round(y + size * 0.36)}" font-size="${round(size)}" letter-spacing="${spacing}" text-anchor="${anchor}" fill="${fill}" ${outline}>${shown}</text>`;
}

export function star(x: number, y: number, radius: number, inner = 0.5, points = 5): string {
  const corners: string[] = [];
  for (let i = 0; i < points * 2; i++) {
    const angle = (Math.PI * i) / points - Math.PI / 2;
    const r = i % 2 ? radius * inner : radius;
    corners.push(`${round(x + Math.cos(angle) * r)} ${round(y + Math.sin(angle) * r)}`);
  }
  return `M${corners.join('L')}Z`;
}

/** Lighter (amount above 0) or darker (below 0) by a share of the way to white or black. */
export function shade(color: string, amount: number): string {
  const target = amount > 0 ? 255 : 0;
  const channels = [1, 3, 5].map((i) => Number.parseInt(color.slice(i, i + 2), 16));
  const mixed = channels.map((value) => Math.round(value + (target - value) * Math.abs(amount)));
  return `#${mixed.map((value) => value.toString(16).padStart(2, '0')).join('')}`;
}
