import { chordOf, type Note, type Part, PLACES, pitchOf, readBar, type Section, type Song } from './song';

export interface Score {
  notes: Note[];
  /** Milliseconds until the last bar is over. */
  length: number;
}

type Scene = 'intro' | 'verse' | 'chorus' | 'bridge' | 'ending';
const scenes: Readonly<Record<string, Scene>> = {
  i: 'intro',
  v: 'verse',
  c: 'chorus',
  b: 'bridge',
  e: 'ending',
};

interface Bar {
  scene: Scene;
  at: number;
  chord: number;
  tune: string;
  isFirst: boolean;
  isLast: boolean;
  /** A chorus that was heard before: now the second voice sings above the tune. */
  isAgain: boolean;
}

/**
 * Writes a song out for its band. The form names the parts, as "i2 v c b c4 e": a number takes so many of their last
 * bars, of the intro the first. An intro plays the tune of the chorus, softly; the ending is one long chord.
 */
export function arrange(song: Song, form: string): Score {
  const { start = 0, beat } = song;
  const bars: Bar[] = [];
  for (const token of form.split(' ')) {
    const isAgain = token[0] === 'c' && bars.some(({ scene }) => scene === 'chorus');
    const scene = scenes[token[0]];
    const { chords, tune } = sectionOf(song, scene);
    const all = chords.split(' ').map(Number);
    const tunes = tune.split('|');
    const count = scene === 'ending' ? 1 : Number(token.slice(1)) || all.length;
    const first = scene === 'intro' ? 0 : all.length - count;
    for (let i = 0; i < count; i++)
      bars.push({
        scene,
        at: start + 4 * beat * bars.length,
        // A song comes home at its end, also one whose chorus leads on and on.
        chord: scene === 'ending' && all[first] === 5 ? 6 : all[first + i],
        tune: tunes[first + i],
        isFirst: i === 0,
        isLast: i === count - 1,
        isAgain,
      });
  }
  const notes = [...upbeat(song), ...bars.flatMap((bar) => playBar(song, bar))];
  notes.sort((a, b) => a.at - b.at);
  return { notes, length: start + 4 * beat * bars.length };
}

function sectionOf(song: Song, scene: Scene): Section {
  return scene === 'verse' || scene === 'bridge' ? song[scene] : song.chorus;
}

/** A run over the scale that leads into the first bar. */
function upbeat({ start = 0, beat, band, key }: Song): Note[] {
  const step = beat / 4;
  const count = start > beat ? 9 : 0;
  return Array.from({ length: count }, (_, i) => ({
    part: 'second' as Part,
    by: band.lead[0],
    at: start - (count - i) * step,
    ms: 4 * step,
    pitch: key - 12 + 12 * Math.floor(i / 5) + [0, 2, 4, 7, 9][i % 5],
    level: 0.4 + 0.06 * i,
  }));
}

/** How loud each part is in each scene; 0 leaves it out. */
const mix: Readonly<Record<Scene, Readonly<Record<Part, number>>>> = {
  intro: { lead: 0.7, second: 0, chords: 0.9, pad: 0.8, bass: 0, drums: 0 },
  verse: { lead: 1, second: 0, chords: 0.85, pad: 0.5, bass: 0.9, drums: 0.85 },
  chorus: { lead: 1.1, second: 0.45, chords: 1, pad: 0.9, bass: 1, drums: 1 },
  bridge: { lead: 1, second: 0.3, chords: 0.8, pad: 1.2, bass: 0.8, drums: 0.5 },
  ending: { lead: 1, second: 0, chords: 1, pad: 1, bass: 1, drums: 1 },
};

function playBar(song: Song, bar: Bar): Note[] {
  const { band, key, beat } = song;
  const { scene, at, isFirst, isLast } = bar;
  const place = beat / 4;
  const isFull = scene === 'chorus' || scene === 'ending';
  const which = isFull ? 1 : 0;
  const chord = chordOf(song, bar.chord);
  const notes: Note[] = [];
  const play = (part: Part, by: string, from: number, places: number, pitch: number, level = 1) => {
    const share = mix[scene][part];
    if (share)
      notes.push({ part, by, at: at + from * place, ms: places * place, pitch, level: level * share });
  };

  if (scene === 'ending') {
    const root = lowest(key, bar.chord);
    chord.forEach((pitch, i) => {
      play('chords', band.chords[0], i * 0.5, PLACES, pitch);
      play('pad', band.pad, 0, PLACES, pitch);
    });
    play('lead', band.lead[1], 0, PLACES, pitchOf(key, bar.chord - 1) + 12);
    play('bass', band.bass[0], 0, PLACES, root);
    play('drums', 'crash', 0, PLACES, 0);
    play('drums', 'kick', 0, 2, 0);
    return notes;
  }

  for (const { place: from, length, step } of readBar(bar.tune)) {
    const level = from % 8 === 0 ? 1.05 : from % 4 === 0 ? 1 : 0.9;
    play('lead', band.lead[which], from, length, pitchOf(key, step), level);
    // A voice below the tune, a third or a fourth away: whichever is in the chord.
    const tones = chord.map((pitch) => pitch % 12);
    const below = [2, 3, 4].find((by) => tones.includes(pitchOf(key, step - by) % 12)) ?? 2;
    const [up, louder] = bar.isAgain ? [12, 2] : [0, 1];
    if (length >= 2)
      play('second', band.lead[0], from, length, pitchOf(key, step - below) + up, level * louder);
  }

  for (const pitch of chord) play('pad', band.pad, 0, PLACES, pitch);
  readPattern(band.chords[1 + which], (from, length, sign) => {
    const tones = sign === 'x' ? chord : [chord[Number(sign) % chord.length]];
    const octave = sign === 'x' ? 0 : 12 * Math.floor(Number(sign) / chord.length);
    // A strum goes over the strings.
    tones.forEach((pitch, i) => {
      play('chords', band.chords[0], from + i * 0.06, length, pitch + octave, from % 4 ? 0.8 : 1);
    });
  });
  const root = lowest(key, bar.chord);
  readPattern(band.bass[1 + which], (from, length, sign) => {
    play('bass', band.bass[0], from, length, root + (sign === '5' ? 7 : sign === '8' ? 12 : 0));
  });

  for (const [drum, patterns] of Object.entries(band.drums)) {
    const pattern = patterns[which];
    readPattern(isLast ? pattern.slice(0, 12) : pattern, (from, length, sign) => {
      play('drums', drum, from, length, 0, sign === 'o' ? 0.5 : 1);
    });
  }
  if (isFirst && isFull) play('drums', 'crash', 0, PLACES, 0, 0.8);
  if (isLast)
    for (const i of [0, 1, 2, 3])
      play('drums', i < 2 && band.drums.snare ? 'snare' : 'tom', 12 + i, 2, 0, 0.55 + 0.12 * i);
  return notes;
}

/** The root for the bass, from the E of a bass guitar on. */
const lowest = (key: number, degree: number): number => 28 + ((pitchOf(key, degree - 1) - 28) % 12);

/** Each sign of a pattern with the places until the next or until a rest. */
function readPattern(pattern: string, play: (from: number, length: number, sign: string) => void): void {
  for (let i = 0; i < pattern.length; i++) {
    if (pattern[i] === '.' || pattern[i] === '-') continue;
    let end = i + 1;
    while (pattern[end] === '-') end++;
    play(i, end - i, pattern[i]);
  }
}
