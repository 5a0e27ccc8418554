import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';

const iconFile = createRequire(import.meta.url).resolve('@iconify-json/fluent-emoji-flat/icons.json');
const known: Record<string, { body: string }> = JSON.parse(readFileSync(iconFile, 'utf8')).icons;

export const hasIcon = (name: string): boolean => name in known;

/** A coloured icon in a square of `size` around (x, y). */
export function icon(name: string, x: number, y: number, size: number, extra = ''): string {
  const scale = size / 32;
  const body = known[name]?.body;
  if (!body) throw new Error(`No icon "${name}"`);
  return `<g transform="translate(${round(x - size / 2)} ${round(y - size / 2)}) scale(${round(scale)})" ${extra}>${body}</g>`;
}

export const round = (value: number): number => Math.round(value * 100) / 100;

let gradients = 0;

/** A paint for `fill`, and the definition that goes with it. Stops are colours from top to bottom. */
export function vertical(...colors: string[]): { fill: string; def: string } {
  return gradient('linearGradient x1="0" y1="0" x2="0" y2="1"', 'linearGradient', colors);
}

export function radial(...colors: string[]): { fill: string; def: string } {
  return gradient('radialGradient', 'radialGradient', colors);
}

function gradient(open: string, close: string, colors: string[]): { fill: string; def: string } {
  const id = `g${gradients++}`;
  const stops = colors.map((color, i) => {
    const [paint, opacity = '1'] = color.split('/');
    return `<stop offset="${round(i / (colors.length - 1))}" stop-color="${paint}" stop-opacity="${opacity}"/>`;
  });
  return { fill: `url(#${id})`, def: `<${open} id="${id}">${stops.join('')}</${close}>` };
}

/** The same picture must give the same text: names of gradients start anew for each. */
export function resetNames(): void {
  gradients = 0;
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
