/*
 * Checks `Storage` on a device made of a map, which can be told to refuse values above a length.
 * Reading the map directly, or through a second `Storage` on it, shows what was really saved and
 * what is only held in memory.
 */
import { expect, test } from 'vitest';
import { Storage } from './Storage';

function device(limit = Number.POSITIVE_INFINITY) {
  const texts = new Map<string, string>();
  return {
    getItem: (key: string) => texts.get(key) ?? null,
    setItem(key: string, value: string) {
      // Throws as a browser's storage does when it is full, and leaves the earlier value in place.
      if (value.length > limit) throw new Error('full');
      texts.set(key, value);
    },
    removeItem: (key: string) => void texts.delete(key),
  } as globalThis.Storage;
}

test('texts stay on the device', () => {
  const disk = device();
  const storage = new Storage(() => disk);
  expect(storage.getItem('a')).toBeNull();
  // An empty text is a value and must come back as '', not as null like a missing key.
  storage.setItem('a', '');
  storage.setItem('b', '1');
  storage.removeItem('b');
  const next = new Storage(() => disk);
  expect([next.getItem('a'), next.getItem('b')]).toEqual(['', null]);
});

test('what the device refuses is kept for this run, until something fits again', () => {
  const disk = device(3);
  const storage = new Storage(() => disk);
  storage.setItem('a', 'old');
  // Six characters do not fit into three, so the device keeps 'old' while the new text is answered
  // from memory. 'new' fits again, is written through and ends the copy in memory.
  storage.setItem('a', 'longer');
  expect([storage.getItem('a'), disk.getItem('a')]).toEqual(['longer', 'old']);
  storage.setItem('a', 'new');
  expect([storage.getItem('a'), disk.getItem('a')]).toEqual(['new', 'new']);
});

test('works where storage is forbidden or missing', () => {
  const forbidden = new Storage(() => {
    throw new Error('forbidden');
  });
  // The one device throws as soon as it is asked for, the other does not exist. A removal must
  // hold in memory as well.
  for (const storage of [forbidden, new Storage(() => undefined)]) {
    storage.setItem('a', '1');
    expect(storage.getItem('a')).toBe('1');
    storage.removeItem('a');
    expect(storage.getItem('a')).toBeNull();
  }
});
