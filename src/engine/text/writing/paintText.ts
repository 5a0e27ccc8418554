import type { TextLayout } from './layoutText';
import { fontOf, type TextStyle } from './textStyle';

/** Room around a text for what reaches out of its lines: outlines, tails and slanted letters. */
export function marginOf({ pieces }: TextLayout): number {
  let margin = 0;
  for (const { style } of pieces) margin = Math.max(margin, style.stroke / 2 + style.size * 0.25);
  return Math.ceil(margin);
}

/** Writes a text with its left top at (`margin`, `margin`). All outlines lie below all letters. */
export function paintText(
  context: CanvasRenderingContext2D,
  { pieces }: TextLayout,
  margin: number,
  resolution: number,
): void {
  const snap = (value: number) => Math.round((value + margin) * resolution) / resolution;
  context.setTransform(resolution, 0, 0, resolution, 0, 0);
  context.textBaseline = 'alphabetic';
  context.lineJoin = 'round';
  for (const { text, style, x, y, width, picture } of pieces) {
    if (style.stroke === 0 || picture) continue;
    context.font = fontOf(style);
    context.strokeStyle = style.strokeColor;
    context.lineWidth = style.stroke;
    context.strokeText(text, snap(x), snap(y));
    if (style.underline) context.strokeRect(snap(x), snap(underlineOf(style, y)), width, thicknessOf(style));
  }
  for (const { text, style, x, y, width, picture } of pieces) {
    if (picture) continue;
    context.font = fontOf(style);
    context.fillStyle = style.color;
    context.fillText(text, snap(x), snap(y));
    if (style.underline) context.fillRect(snap(x), snap(underlineOf(style, y)), width, thicknessOf(style));
  }
}

const underlineOf = ({ size }: TextStyle, baseline: number) => baseline + size * 0.12;
const thicknessOf = ({ size }: TextStyle) => Math.max(1, Math.round(size / 14));
