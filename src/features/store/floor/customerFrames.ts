import type { Texture } from 'pixi.js';
import { textures } from '../../../engine';

/** The pictures of a movement, by what a customer does: he walks, or stands. */
const movements = ['3000', '2000'] as const;
export type Movement = 0 | 1;

const known = new Map<string, readonly Texture[]>();

/** Looked up once for all customers who look alike. */
export function customerFrames(asset: string, movement: Movement): readonly Texture[] {
  const key = `${asset} ${movement}`;
  const frames = known.get(key);
  if (frames?.length && !frames[0].destroyed) return frames;
  const found: Texture[] = [];
  const folder = `effect/yuangong/${asset}/`;
  for (let n = 1; ; n++) {
    const number = movements[movement].slice(0, n < 10 ? 4 : 3);
    const texture = textures.get(`${folder}${number}${n}.png`);
    if (!texture) break;
    found.push(texture);
  }
  known.set(key, found);
  return found;
}
