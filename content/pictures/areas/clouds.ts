import type { Canvas, Recipe } from '../recipe';
import { round } from '../svg';

const FRAMES = 23;
/** Parts of the time at which the clouds have met, and at which they part again. */
const MET = 0.26;
const PARTS = 0.5;

/** How far the clouds are closed, from 0 to 1. */
function closedAt(t: number): number {
  if (t < MET) return 1 - (1 - t / MET) ** 2;
  return t < PARTS ? 1 : 1 - ((t - PARTS) / (1 - PARTS)) ** 2;
}

/** Two banks of clouds that meet over the screen and drift apart. */
function clouds({ match, width, height }: Canvas): string {
  const closed = closedAt((Number(match[1]) % 10000) / (FRAMES - 1));
  const bank = (side: 1 | -1): string => {
    const rows = 9;
    const puffs = Array.from({ length: rows }, (_, i) => {
      const size = [46, 60, 40, 54, 48, 62, 42, 56, 50][i];
      return [[25, 5, 31, 0, 22, 8, 28, 4, 20][i], ((i + 0.3) * height) / (rows - 1), size];
    });
    const edge = width / 2 + 24;
    const shift = side * (1 - closed) * (edge + 70);
    const at = (x: number) => round(width / 2 + side * x + shift);
    const layer = (color: string, inset: number, see = 1) =>
      `<g fill="${color}" opacity="${see}"><rect x="${round(Math.min(at(20 + inset), at(edge + 90)))}" width="${round(edge + 70 - inset)}" height="${height}"/>${puffs.map(([x, y, size]) => `<circle cx="${at(x + inset)}" cy="${round(y)}" r="${size}"/>`).join('')}</g>`;
    return layer('#c9ddff', 0, 0.9) + layer('#e9f2ff', 14) + layer('#ffffff', 34);
  };
  return bank(-1) + bank(1);
}

export const cloudRecipe: Recipe = {
  pattern: /^effect\/HUD_GC\/(\d{5})\.png$/,
  size: [252, 560],
  draw: clouds,
};
