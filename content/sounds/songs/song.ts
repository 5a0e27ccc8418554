/** Who plays a note. */
export type Part = 'lead' | 'second' | 'chords' | 'pad' | 'bass' | 'drums';

export interface Note {
  part: Part;
  /** The instrument or the drum. */
  by: string;
  /** Milliseconds from the start of the song, and how long it sounds. */
  at: number;
  ms: number;
  /** 69 is the A at 440 Hz. */
  pitch: number;
  /** 1 is a normal note. */
  level: number;
}

/**
 * A part of a song. `chords` has the degree of each bar. A bar of the tune has 8 or 16 places: a degree from 1 to 7 with
 * "'" and "," for the octave above and below, "-" to hold it, "." for silence.
 */
export interface Section {
  chords: string;
  tune: string;
}

/** A pattern of 16 places for a bar of the verse and one for the chorus. */
type Patterns = readonly [verse: string, chorus: string];

/** Who plays what. */
export interface Band {
  /** In the verse, in the chorus. */
  lead: readonly [string, string];
  /** Numbers are tones of the chord from below, "x" is the whole chord. */
  chords: readonly [by: string, ...Patterns];
  pad: string;
  /** "1", "5" and "8" are the root, the fifth and the octave. */
  bass: readonly [by: string, ...Patterns];
  /** "x" is loud, "o" soft. */
  drums: Readonly<Record<string, Patterns>>;
  /** Pads and chords dive with the kick. */
  pumps?: boolean;
}

export interface Song {
  /** The pitch of the first degree. */
  key: number;
  /** Milliseconds. */
  beat: number;
  /** When the first bar begins; a run of notes leads there if there is time. */
  start?: number;
  /** Beside other songs. */
  volume?: number;
  /** Tones in a chord. */
  tones?: 3 | 4;
  verse: Section;
  chorus: Section;
  bridge: Section;
  band: Band;
}

const major = [0, 2, 4, 5, 7, 9, 11];
export const PLACES = 16;

/** The pitch of a step of the scale, from 0. */
export const pitchOf = (key: number, step: number): number =>
  key + major[((step % 7) + 7) % 7] + 12 * Math.floor(step / 7);

/** The tones of the chord on a degree from 1, close to the key and from below. */
export function chordOf({ key, tones = 3 }: Song, degree: number): number[] {
  const notes = Array.from({ length: tones }, (_, i) => pitchOf(key, degree - 1 + 2 * i));
  return notes.map((note) => (note >= key + 10 ? note - 12 : note)).sort((a, b) => a - b);
}

/** A note of a tune: where it is in its bar, how many places it lasts, and its step of the scale from 0. */
export interface Sung {
  place: number;
  length: number;
  step: number;
}

export function readBar(bar: string): Sung[] {
  const places = bar.match(/[1-7][',]*|[-.]/g) ?? [];
  const unit = PLACES / places.length;
  const notes: Sung[] = [];
  let isHeld = false;
  places.forEach((text, i) => {
    if (text === '-') {
      if (isHeld) notes.at(-1)!.length += unit;
      return;
    }
    isHeld = text !== '.';
    if (!isHeld) return;
    const octave = text.split("'").length - text.split(',').length;
    notes.push({ place: i * unit, length: unit, step: Number(text[0]) - 1 + 7 * octave });
  });
  return notes;
}
