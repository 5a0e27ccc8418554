import { DESIGN_HEIGHT, DESIGN_WIDTH } from '../core/design';
import type { Host } from '../engine';

/** The screen in design units, of which one side is that of the design, and device pixels per unit. */
export function fitScreen(width: number, height: number) {
  const clientScale = Math.min(width / DESIGN_WIDTH, height / DESIGN_HEIGHT);
  return { clientWidth: width / clientScale, clientHeight: height / clientScale, clientScale };
}

/** Phones with a notch, by system and pixels per unit: their sizes, either way round. */
const notched: readonly [os: 'ios' | 'android', ratio: number, sizes: string][] = [
  ['ios', 1, '1125x2436 1242x2688 828x1792 1080x2340 1170x2532 1284x2778'],
  ['android', 3, '360x780'],
  ['android', 2, '540x1170 360x780'],
];

export function hasNotch(device: Pick<Host, 'ios' | 'android' | 'pixelRatio' | 'width' | 'height'>): boolean {
  const { width, height, pixelRatio } = device;
  const size = `${Math.min(width, height)}x${Math.max(width, height)}`;
  return notched.some(
    ([os, ratio, sizes]) =>
      device[os] && Math.abs(pixelRatio - ratio) < 0.01 && sizes.split(' ').includes(size),
  );
}
