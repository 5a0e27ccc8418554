import type { Random } from '../pictures/random';
import { bell, kick, noise, reed, soft, Track, tone } from './synth';

interface Style {
  beats: number;
  /** Roots of the chords above the key, one a bar; a negative sign means minor. */
  chords: readonly number[];
  drums: 'none' | 'soft' | 'pop' | 'dance';
  lead: 'bell' | 'reed' | 'soft';
  /** How many of the eight places of a bar the tune fills, on average. */
  busy: number;
}

const progressions = [
  [0, 7, -9, 5],
  [-9, 5, 0, 7],
  [0, -9, 5, 7],
  [5, 7, -4, -9],
  [0, -4, 5, 7],
] as const;

const known: [RegExp, Style][] = [
  [/loginMusic/, { beats: 112, chords: [0, 7, -9, 5, 0, 7, 5, 7], drums: 'pop', lead: 'bell', busy: 5 }],
  [/backMusic/, { beats: 92, chords: [0, -9, 5, 7, -4, -9, 5, 7], drums: 'soft', lead: 'bell', busy: 3.5 }],
  [/banjiang/, { beats: 120, chords: [0, 5, 0, 7, -9, 5, 7, 0], drums: 'pop', lead: 'reed', busy: 4 }],
  [/kuanmian/, { beats: 124, chords: [-9, 5, 0, 7, -9, 5, 7, 7], drums: 'dance', lead: 'soft', busy: 5 }],
];

const scale = [0, 2, 4, 7, 9];

/** A loop of eight bars: tune, chords, bass and drums, ever the same for one file. */
export function compose(name: string, random: Random): Track {
  const style = known.find(([pattern]) => pattern.test(name))?.[1] ?? anyStyle(random);
  const key = 57 + random.int(0, 7);
  const eighth = 30 / style.beats;
  const bar = eighth * 8;
  const track = new Track(bar * style.chords.length);
  const motif = [tune(random, style.busy), tune(random, style.busy)];
  style.chords.forEach((chord, i) => {
    const start = i * bar;
    const root = key + Math.abs(chord) - (Math.abs(chord) > 6 ? 12 : 0);
    const third = chord < 0 ? 3 : 4;
    const notes = [root, root + third, root + 7];
    for (const note of notes) track.add(start, bar * 1.05, tone(soft, note, 0.1, bar, 0.05), true);
    for (let step = 0; step < 8; step++) {
      const at = start + step * eighth;
      if (step % 2 || style.drums === 'dance')
        track.add(at, 0.3, bell(notes[step % 3] + 12, 0.09, 0.1), true);
      if (step === 0 || step === 3 || step === 6)
        track.add(at, eighth * 2, tone(soft, root - 12, 0.32, 0.25), true);
      beat(track, style.drums, step, at);
    }
    for (const [step, degree, length] of motif[i % 4 === 3 ? 1 : 0]) {
      const free = key + 12 + scale[((degree % 5) + 5) % 5] + 12 * Math.floor(degree / 5);
      const note = step % 4 ? free : nearest(free, notes);
      track.add(start + step * eighth, length * eighth + 0.25, lead(style.lead, note), true);
    }
  });
  return track.echo(eighth * 1.5, 0.22, 2, true).level(0.7);
}

function anyStyle(random: Random): Style {
  const chords = random.pick(progressions);
  return {
    beats: random.int(84, 128),
    chords: [...chords, ...chords],
    drums: random.pick(['soft', 'pop', 'dance'] as const),
    lead: random.pick(['bell', 'reed', 'soft'] as const),
    busy: random.range(3, 5.5),
  };
}

/** Step in the bar, degree of the scale, length in steps. */
function tune(random: Random, busy: number): [number, number, number][] {
  const notes: [number, number, number][] = [];
  let degree = random.int(1, 4);
  for (let step = 0; step < 8; step++) {
    if (step && !random.chance(busy / 8)) continue;
    degree = Math.max(-1, Math.min(7, degree + random.pick([-2, -1, -1, 1, 1, 2])));
    notes.push([step, degree, 1]);
  }
  notes.forEach((note, i) => {
    note[2] = (notes[i + 1]?.[0] ?? 8) - note[0];
  });
  return notes;
}

/** The tone of the chord closest to a note: strong beats never rub. */
function nearest(note: number, chord: number[]): number {
  const distance = (tone: number) => Math.abs(((tone - note + 606) % 12) - 6);
  const best = [...chord].sort((a, b) => distance(a) - distance(b))[0];
  return note + ((best - note + 606) % 12) - 6;
}

function lead(kind: Style['lead'], note: number) {
  if (kind === 'bell') return bell(note, 0.34, 0.28, 0.2);
  return kind === 'reed' ? tone(reed, note, 0.17, 0.3, 0.02) : tone(soft, note, 0.26, 0.35, 0.015);
}

function beat(track: Track, drums: Style['drums'], step: number, at: number): void {
  if (drums === 'none') return;
  const strong = drums === 'dance' ? step % 2 === 0 : step === 0 || step === 5;
  if (strong) track.add(at, 0.25, kick(drums === 'soft' ? 0.35 : 0.6), true);
  if (step % 4 === 2 && drums !== 'soft') track.add(at, 0.2, noise(0.28, 0.05, 0.5), true);
  if (drums !== 'soft' || step % 2)
    track.add(at, 0.06, noise(drums === 'soft' ? 0.05 : 0.09, 0.015, 0.95), true);
}
