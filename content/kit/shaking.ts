import type { Animation } from './controls';

const angles = { 0: 0, 3: -9, 6: 9, 9: -7, 12: 7, 15: 0 };

/** A chest shakes, as long as it can be opened. Its picture has the middle as its anchor. */
export const shaking = (picture: string, pause = 19): Animation => ({
  fps: 24,
  tracks: { [`${picture}.angle`]: { ...angles, [15 + pause]: 0 } },
});
