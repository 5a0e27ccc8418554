/*
 * Pairs patterns for file names with functions that synthesize the sound. The builders at the top
 * lay bells, kicks, noise and voices from `./synth` on a `Track`, and the entries of the table
 * combine them or add layers of their own. As the first match wins, the order of the table
 * matters: `sfx_Record_good` has to meet `/Record_good$/` before the broad `/good|Touch|Connect/`.
 * The last two entries catch the remaining `sfx_` names and then whatever is left, which is sung.
 */
import type { Random } from '../pictures/random';
import { bell, kick, noise, reed, sine, slide, soft, Track, tone, triangle, voice } from './synth';

/**
 * The match hands over captured digits, such as the 3 of `ui_select_03`, which most entries turn
 * into an index by taking one off. Entries that don't vary by chance ignore `random`.
 */
type Make = (random: Random, match: RegExpMatchArray) => Track;

/** Bells one after another. */
const chime = (notes: number[], step: number, half = 0.14, tail = 0.5): Track => {
  // Four notes with a step of 0.07 and a tail of 0.5 make 0.78 s. The last rings from 0.21 to
  // 0.71, so one step is left over at the end.
  const track = new Track(notes.length * step + tail);
  notes.forEach((note, i) => {
    track.add(i * step, tail, bell(note, 0.8, half));
  });
  return track.echo(0.09, 0.25);
};

/**
 * All notes start together, and each bell is doubled an octave below (note - 12) by a `soft` tone
 * at 0.25 against the bell's 0.5.
 */
const chord = (notes: number[], seconds: number, half = 0.3): Track => {
  const track = new Track(seconds);
  for (const note of notes)
    track.add(0, seconds, bell(note, 0.5, half)).add(0, seconds, tone(soft, note - 12, 0.25, half));
  return track.echo(0.11, 0.3);
};

/**
 * One hit in three layers that all begin at zero. `air` is the level of the noise, from 0.4 for
 * the drums to 0.9 for an attack.
 */
const strike = (note: number, air: number, seconds = 0.35): Track =>
  new Track(seconds)
    .add(0, seconds, kick(0.9))
    .add(0, seconds, noise(air, 0.05, 0.8))
    .add(0, seconds, bell(note, 0.5, 0.08));

/**
 * The digit of `ui_select_01` to `ui_select_04`, less one, is the index here.
 */
const clicks = [76, 79, 81, 84];
/**
 * One falling pair for each of `ui_Next_01` to `ui_Next_03`; a further number needs a further
 * pair.
 */
const steps = [
  [79, 74],
  [76, 72],
  [81, 76],
];
/**
 * Semitones above 60 for `drum_Continued_01` to `drum_Continued_06`: the first strikes at 60, the
 * last an octave higher at 72.
 */
const drums = [0, 2, 4, 7, 9, 12];

/**
 * `sing` picks among all four, while `cheer` alternates between the first two.
 */
const vowels = [
  [730, 1150],
  [530, 1850],
  [400, 800],
  [300, 2300],
] as const;

/** The five tones that every key of the songs has, from below. */
const tones = [55, 57, 60, 62, 64, 67, 69, 72, 74, 76, 79];

/** What artists and tutors sing when they pose: a few notes, ever the same for one file. */
const sing: Make = (random) => {
  // Together with the further 0 to 5 in `sung`, the index can't pass 10, the last of the eleven
  // tones. A shorter list of tones needs smaller ranges.
  const lowest = random.int(0, 5);
  const sung = () => tones[lowest + random.int(0, 5)];
  const count = random.int(3, 5);
  // Five notes, for instance, make 1.9 s: the last starts at 0.96 and lasts 0.6, which leaves 0.34
  // s for the echo.
  const track = new Track(count * 0.24 + 0.7);
  let last = sung();
  for (let i = 0; i < count; i++) {
    // The draws come in a fixed order, first the tone and then the vowel. One more draw in between
    // would change the tune of the files that are sung.
    const next = sung();
    // Each note gets the tone before it as well as its own, so the line stays joined; the first
    // comes from the tone drawn before the loop.
    track.add(i * 0.24, i === count - 1 ? 0.6 : 0.23, voice(last, next, random.pick(vowels), 0.8));
    last = next;
  }
  return track.echo(0.13, 0.22);
};

const cheer: Make = () => {
  const track = new Track(1.6).add(0, 1.6, noise(0.5, 0.7, 0.3, 0.15));
  // Fourteen voices are scattered without chance: (i * 7) % 13 spreads their starts from 0.05 to
  // 0.89 s and (i * 5) % 12 their pitches. Voice 1 starts at 0.54 s and goes from 67 to 72. The
  // latest ends at 1.39 s, within the track.
  for (let i = 0; i < 14; i++)
    track.add(
      0.05 + ((i * 7) % 13) * 0.07,
      0.5,
      voice(62 + ((i * 5) % 12), 67 + ((i * 5) % 12), vowels[i % 2], 0.12),
    );
  return track;
};

/** A shaker: `count` strokes in a time, which may go round without end. */
const shake = (count: number, seconds: number, level: number, wrap = false): Track => {
  const track = new Track(seconds);
  // Every second stroke has 0.6 of the level, so strong and weak alternate. Eight strokes in 0.5 s
  // get 0.0625 s each.
  for (let i = 0; i < count; i++)
    track.add(
      (i * seconds) / count,
      seconds / count,
      noise(level * (i % 2 ? 0.6 : 1), 0.018, 0.95, 0.004),
      wrap,
    );
  return track;
};

/**
 * A short burst leads the main noise by 0.012 s. The main one is shorter by just that, so it ends
 * with the track, while the burst and the kick keep their lengths whatever `seconds` is.
 */
const clap = (air: number, seconds = 0.22): Track =>
  new Track(seconds)
    .add(0, 0.05, noise(0.5, 0.01, 0.7))
    .add(0.012, seconds - 0.012, noise(0.8, 0.03, air))
    .add(0, 0.12, kick(0.45));

/** The first pattern that matches the file's name makes the sound. */
export const effects: [RegExp, Make][] = [
  // These sound over a song of any key: drums and air fit to all of them.
  [/Record_perfact_0(\d)/, (_, m) => clap(m[1] === '1' ? 0.75 : 0.9).quiet(0.62)],
  [/Record_good$/, () => clap(0.5, 0.16).quiet(0.54)],
  [
    /Record_miss$/,
    () =>
      new Track(0.2)
        .add(0, 0.18, kick(0.5))
        .add(0, 0.1, noise(0.8, 0.03, 0.5))
        .add(0.07, 0.1, noise(0.6, 0.03, 0.3))
        .quiet(0.7),
  ],
  [/(?:yellow|Violet)_Continued/, () => shake(8, 0.5, 1, true).quiet(0.16)],
  [
    /(?:yellow|Violet)_attack/,
    () =>
      clap(0.65, 0.3)
        .add(0, 0.3, noise(0.5, 0.09, 0.95, 0.08))
        .quiet(0.6),
  ],
  [
    /(?:yellow|Violet)_perfact/,
    () =>
      shake(5, 0.3, 0.6)
        .add(0.2, 0.1, noise(0.9, 0.03, 0.8))
        .add(0.2, 0.1, kick(0.5))
        .quiet(0.62),
  ],
  [
    /ui_select_0(\d)/,
    (_, m) =>
      new Track(0.22)
        .add(0, 0.2, bell(clicks[+m[1] - 1], 0.8, 0.05))
        .add(0.03, 0.18, bell(clicks[+m[1] - 1] + 7, 0.35, 0.04)),
  ],
  [/ui_Next_0(\d)/, (_, m) => chime(steps[+m[1] - 1], 0.055, 0.06, 0.2)],
  [/get_coin_click/, () => chime([88], 0.04, 0.05, 0.14)],
  [/(income|get|up)_coin|PveJinBi/, () => chime([83, 88], 0.07, 0.16, 0.45)],
  [/get_number|Count|number|Percentage/, () => chime([84, 86, 88, 91], 0.035, 0.04, 0.12)],
  [/ui_get/, () => chime([72, 76, 79, 84], 0.07)],
  [/box_open/, () => chord([72, 76, 79, 84, 88], 0.9).add(0, 0.4, noise(0.2, 0.1, 0.9, 0.05))],
  [
    /Refresh|turn|card|Switch|transition/,
    () => new Track(0.4).add(0, 0.3, noise(0.4, 0.08, 0.75, 0.08)).add(0.12, 0.25, bell(86, 0.4, 0.06)),
  ],
  [
    /build|company|Park/,
    () =>
      strike(60, 0.5, 0.5)
        .add(0.14, 0.3, kick(0.7))
        .add(0.26, 0.24, bell(79, 0.6, 0.1)),
  ],
  [
    /water/,
    () =>
      new Track(0.7)
        .add(0, 0.2, slide(sine, 72, 84, 0.6, 0.1))
        .add(0.16, 0.2, slide(sine, 76, 91, 0.5, 0.1))
        .add(0.3, 0.25, slide(sine, 79, 96, 0.4, 0.1))
        .echo(0.1, 0.35),
  ],
  [/drum_Continued_0(\d)/, (_, m) => strike(60 + drums[+m[1] - 1], 0.4)],
  [/perf[ae]ct|prefect|right|answer_01|djzy_play/, () => chord([76, 79, 84, 88], 0.6, 0.2).quiet(0.45)],
  [/good|Touch|Connect/, () => chime([79, 86], 0.05, 0.12, 0.35).quiet(0.45)],
  [
    /miss|error|fail|Unsalable|answer_02|disappear/,
    () =>
      new Track(0.45)
        .add(0, 0.2, slide(reed, 60, 57, 0.4, 0.15))
        .add(0.17, 0.27, slide(reed, 56, 50, 0.4, 0.15))
        .quiet(0.45),
  ],
  [/Cheer/, cheer],
  [/musical/, () => chime([67, 72, 76, 79, 84, 88], 0.075, 0.2, 0.7).quiet(0.35)],
  [
    /victory|Luck|Recharge|Synthesis|experience|ability|attribute/,
    () => chime([67, 72, 76, 79, 84, 88], 0.075, 0.2, 0.7),
  ],
  [
    /Challenge|challenger|VS|start/,
    () =>
      chord([60, 67, 72], 0.8, 0.25)
        .add(0, 0.3, kick(1))
        .add(0.2, 0.5, tone(reed, 79, 0.25, 0.15)),
  ],
  [
    /Fireworks/,
    () =>
      new Track(1.5)
        .add(0, 0.55, slide(triangle, 72, 98, 0.25, 0.5))
        .add(0.5, 0.9, noise(0.9, 0.16, 0.35))
        .add(0.62, 0.8, noise(0.4, 0.3, 0.95))
        .add(0.5, 0.4, kick(0.8)),
  ],
  [
    /Flash|photo|Scout/,
    () =>
      new Track(0.5)
        .add(0, 0.06, noise(0.7, 0.01, 0.9))
        .add(0.07, 0.08, noise(0.5, 0.02, 0.6))
        .add(0.02, 0.4, bell(96, 0.25, 0.12)),
  ],
  [
    /tear|fire|Fracture|block/,
    () => new Track(0.4).add(0, 0.35, noise(0.8, 0.08, 0.85, 0.02)).add(0, 0.2, kick(0.4)),
  ],
  [
    /Cannon_Launch_0(\d)/,
    (_, m) =>
      new Track(0.5)
        .add(0, 0.45, kick(1))
        .add(0, 0.2, noise(0.7, 0.06, 0.35))
        .add(0, 0.35, slide(triangle, m[1] === '1' ? 66 : 62, 36, 0.6, 0.1)),
  ],
  [
    /Launch_Collision/,
    () =>
      new Track(0.5)
        .add(0, 0.12, noise(0.8, 0.03, 0.85))
        .add(0, 0.1, kick(0.5))
        .add(0, 0.4, bell(84, 0.6, 0.07))
        .add(0.05, 0.4, bell(91, 0.45, 0.1)),
  ],
  [/attack|fist/, () => strike(48, 0.9).add(0, 0.3, slide(triangle, 60, 40, 0.4, 0.08))],
  [/Fall/, () => new Track(0.8).add(0, 0.7, slide(triangle, 84, 48, 0.4, 0.6)).add(0.62, 0.16, kick(0.8))],
  [/djzy/, () => chord([69, 72, 76, 81], 1.2, 0.4)],
  [/^sfx_/, (random) => chime([72 + random.int(0, 6), 79 + random.int(0, 5)], 0.07)],
  [/./, sing],
];
