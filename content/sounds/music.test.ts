/*
 * Follows the songs from notation to sound: the bars as written, the arranged scores, the beat
 * maps built on them, and the samples of one loop. The tests for genres run once per genre song,
 * counted from 1 as `recordedSong` expects.
 */
import { expect, test } from 'vitest';
import { Random } from '../pictures/random';
import { beatMap } from './beatMaps';
import { compose, recordedScore, recordedSong } from './music';
import { readBar, type Song } from './songs/song';
import { ceremony, company, genreSongs, login } from './songs/songs';
import { sampleRate } from './synth';

const songs: Song[] = [...genreSongs, login, company, ceremony];
const genres = genreSongs.map((_, i) => i + 1);

test('every bar of a tune is whole, and has a chord', () => {
  for (const song of songs)
    for (const name of ['verse', 'chorus', 'bridge'] as const) {
      const { tune, chords } = song[name];
      const bars = tune.split('|');
      expect(bars, tune).toHaveLength(chords.split(' ').length);
      for (const bar of bars) {
        const places = bar.match(/[1-7][',]*|[-.]/g)!;
        expect([8, 16], bar).toContain(places.length);
        // `match` skips signs that the pattern doesn't know, so a stray one shows up only here, as
        // a difference from the bar.
        expect(places.join('')).toBe(bar);
        for (const { place, length } of readBar(bar)) expect(place + length).toBeLessThanOrEqual(16);
      }
    }
});

test.each(genres)('in song %i every note is in the key, and the song outlasts its game', (genre) => {
  const { notes, length } = recordedScore(genre);
  const { key } = recordedSong(genre);
  // Adding 12 before the second remainder handles pitches below the key: -1 % 12 stays -1, which
  // becomes 11, a step of the major scale.
  for (const { part, pitch } of notes)
    if (part !== 'drums') expect([0, 2, 4, 5, 7, 9, 11]).toContain((((pitch - key) % 12) + 12) % 12);
  expect(length).toBeGreaterThan(68_000);
});

test.each(genres)(
  'what is struck in song %i is heard: each note of its map begins with the tune',
  (genre) => {
    const heard = recordedScore(genre).notes.filter(({ part }) => part === 'lead');
    // The map rounds its times to whole milliseconds, hence the tolerance of 1.
    for (const { at } of beatMap(genre)) expect(heard.some((note) => Math.abs(note.at - at) <= 1)).toBe(true);
  },
);

test('music is neither cut off nor silent, and a loop goes on where it began', () => {
  const loop = compose('music/cp/cp_4.mp3', new Random('loop'));
  const loudest = loop.reduce((most, value) => Math.max(most, Math.abs(value)), 0);
  expect(loudest).toBeGreaterThan(0.5);
  expect(loudest).toBeLessThan(1);
  // The largest step between neighbours in the first second is the measure for the seam: a bigger
  // jump from the last sample to the first would click.
  const second = loop.subarray(0, sampleRate);
  const steps = second.map((value, i) => Math.abs(value - (i ? second[i - 1] : value)));
  expect(Math.abs(loop[0] - loop.at(-1)!)).toBeLessThanOrEqual(Math.max(...steps));
});
