import type { World } from '../src/testing/liveIn';

/** Every run draws the same and begins at the same moment, unless these settings say otherwise. */
const { SEED = '1', START = '2026-05-20T12:00' } = process.env;

export const world: World = {
  seed: Number(SEED),
  start: START,
  ahead: new Date(START).getTime() - Date.now(),
};
