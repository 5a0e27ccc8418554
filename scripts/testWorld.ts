import type { World } from '../src/testing/liveIn';

/** Every run draws the same and begins at the same moment, unless these settings say otherwise. */
const { SEED = '1', START = '2026-05-20T12:00' } = process.env;
const ahead = new Date(START).getTime() - Date.now();
if (Number.isNaN(ahead)) throw new Error(`The setting START is "${START}": write it as 2026-12-31T20:00.`);

export const world: World = {
  seed: Number(SEED),
  start: START,
  ahead,
};
