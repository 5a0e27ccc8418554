/*
 * Checks the note lists of three records against their songs: how many notes there are, how near
 * each is to the tune, and how long a cell rests.
 */
import { expect, test } from 'vitest';
import { notesOf } from '../../src/features/arcade/grid/notes';
import { onsetsOf } from './music';

test.each([
  [107, 34, 46, 1],
  [22, 22, 63, 3],
  [296, 56, 118, 16],
])(
  'what is tapped to record %i, song %i, is heard, and every cell has time to rest',
  (record, song, count, pairs) => {
    const notes = notesOf(record);
    const onsets = onsetsOf(song);
    expect(notes).toHaveLength(count);
    // The two notes of a pair share one time, so 46 notes with 1 pair leave 45 times.
    expect(new Set(notes.map(({ time }) => time)).size).toBe(count - pairs);
    expect(new Set(notes.map(({ pos }) => pos)).size).toBe(9);
    for (const { time } of notes) expect(onsets.some((at) => Math.abs(at - time) <= 40)).toBe(true);
    for (const [i, { time, pos }] of notes.entries()) {
      const next = notes.slice(i + 1).find((note) => note.pos === pos);
      if (next) expect(next.time - time).toBeGreaterThanOrEqual(1161);
    }
  },
);
