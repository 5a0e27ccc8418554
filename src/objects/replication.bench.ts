/*
 * Times how fast encoded blocks reach the objects, beside plain arrays and maps that take the same
 * values without decoding. The blocks are encoded before the runs, so their making is not timed.
 * The second suite sends the same updates to an object with 500 listeners and to one with none;
 * the gap between the two is the cost of telling.
 */
import { bench, describe } from 'vitest';
import { ByteArray } from '../core/ByteArray';
import { logging } from '../core/log';
import type { PlayerData } from './player/PlayerData';
import { ObjectManager } from './sync/ObjectManager';
import { TestBlock } from './sync/testBlock';

logging.level = 0;

const GUID = 'playerdata.1';
const SLOTS = 2422;
const TEXTS = 396;
const UPDATES = 10000;
const LISTENERS = 500;

const slots = Array.from({ length: SLOTS }, (_, slot) => slot + 1);
const texts = Array.from({ length: TEXTS }, (_, slot) => `text ${slot}`);
const create = new TestBlock().create(GUID, { ...slots }, { ...texts }).bytes;
const createBytes = Uint8Array.from(create);

/** The same values in the plainest form that could hold them. */
const plainSlots = new Uint32Array(SLOTS);
const plainTexts = new Map<number, string>();

describe('the whole player object', () => {
  const objects = new ObjectManager();
  // From the second run on, the object already exists, so this mostly times a create over old
  // values.
  bench('create', () => {
    objects.ApplyBlock(new ByteArray(createBytes));
  });
  bench('plain', () => {
    for (let slot = 0; slot < SLOTS; slot++) plainSlots[slot] = slots[slot];
    for (let slot = 0; slot < TEXTS; slot++) plainTexts.set(slot, texts[slot]);
  });
});

describe('10,000 updates of one slot each', () => {
  // 2422 is 7 × 346, so the updates walk the 346 multiples of 7, and update 346 is back at slot 0.
  const slotOf = (update: number) => (update * 7) % SLOTS;
  const blocks = Array.from({ length: UPDATES }, (_, i) =>
    Uint8Array.from(new TestBlock().records(GUID, { index: slotOf(i), value: i }).bytes),
  );
  let heard = 0;
  const page = { hear: () => heard++ };

  const listenedTo = (listeners: number) => {
    const objects = new ObjectManager();
    objects.ApplyBlock(new ByteArray(createBytes));
    const player = objects.Get(GUID) as PlayerData;
    for (let i = 0; i < listeners; i++) {
      const slot = (i * 31) % SLOTS;
      // One registration in five spans slot to slot + 9: 100 ranges beside 400 single slots.
      if (i % 5 === 0) player.AddListensSeq(slot, slot + 9, { ...page }, page.hear);
      else player.AddListen(slot, { ...page }, page.hear);
    }
    return objects;
  };
  const run = (objects: ObjectManager) => {
    const stream = new ByteArray();
    for (const block of blocks) {
      stream.setdata(block);
      objects.ApplyBlock(stream);
    }
  };

  const busy = listenedTo(LISTENERS);
  const quiet = listenedTo(0);
  bench('500 listeners', () => run(busy));
  bench('no listeners', () => run(quiet));
  bench('plain', () => {
    for (let i = 0; i < UPDATES; i++) plainSlots[slotOf(i)] = i;
  });
});
