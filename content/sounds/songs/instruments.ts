/*
 * Builds instrument notes and drum hits as arrays of samples, out of oscillators, noise and
 * filters. A player sets up an envelope and its sound sources for one note, then `make` asks a
 * callback for one sample after another. The sources are closures that carry a phase, a seed or a
 * filter's memory along, so each note needs new ones, called once per sample and in order.
 * `instruments` wraps the players with a gain that is measured at first use, and its arrays run
 * past the asked seconds because the fade-out follows. `drums` needs no pitch and mixes falling
 * tones with short bursts of noise.
 */
import { pitch, power, sampleRate } from '../synth';

/** A note of some seconds, as samples around 0. */
type Instrument = (note: number, seconds: number) => Float32Array;

const turn = 2 * Math.PI;

const make = (seconds: number, sample: (time: number, i: number) => number): Float32Array => {
  const samples = new Float32Array(Math.ceil(seconds * sampleRate));
  for (let i = 0; i < samples.length; i++) samples[i] = sample(i / sampleRate, i);
  return samples;
};

/** Rises, falls by half every `half` seconds while the note lasts, then fades out. */
const envelope = (seconds: number, attack: number, half: number, release: number) => (time: number) => {
  const body = Math.min(1, time / attack) * power(-time / half);
  // The fall by half goes on during the fade, which reaches 0 at `seconds + release`: for 1 second
  // and a release of 0.1, the body at 1.05 is multiplied by 0.5.
  return time < seconds ? body : body * Math.max(0, 1 - (time - seconds) / release);
};

const noise = () => {
  // A fixed start gives the same row of numbers each time, so a note sounds the same whenever it
  // is made.
  let seed = 22222;
  return () => {
    // `Math.imul` and `| 0` keep the seed a signed 32-bit whole number; a plain product could lose
    // its low digits. Divided by 2 to the power of 31 it lies from -1 to just below 1.
    seed = (Math.imul(seed, 1664525) + 1013904223) | 0;
    return seed / 0x80000000;
  };
};

/** A saw without the harsh mirror tones that its edge would have. */
function saw(phase: number, step: number): number {
  const value = 2 * phase - 1;
  // `step` is how far the phase moves per sample. Within one step on either side of the jump from
  // 1 to -1 a parabola bends the wave, so that it passes through 0 at the jump and meets the
  // straight line again one step away.
  if (phase < step) return value - (2 * phase) / step + (phase / step) ** 2 + 1;
  if (phase > 1 - step) return value - ((phase - 1) / step) ** 2 - (2 * (phase - 1)) / step - 1;
  return value;
}

/** Some saws beside each other, a little out of tune; `width` turns them into pulses. */
function saws(note: number, count: number, spread: number, width = 0) {
  // Spread evenly in semitones around the note: 5 saws with 0.16 lie at -0.16, -0.08, 0, 0.08 and
  // 0.16. A single saw takes no offset, as `count - 1` would divide by 0.
  const steps = Array.from(
    { length: count },
    (_, i) => pitch(note + (count > 1 ? spread * ((2 * i) / (count - 1) - 1) : 0)) / sampleRate,
  );
  // Different starting phases keep the edges of the saws from falling together at the first
  // sample.
  const phases = steps.map((_, i) => (i * 0.377) % 1);
  return () => {
    let sum = 0;
    for (let i = 0; i < count; i++) {
      const phase = phases[i];
      sum += saw(phase, steps[i]);
      // A saw minus a shifted copy is a pulse around 0: with a width of 0.25 it stays at -0.5 for
      // three quarters of the turn and at 1.5 for the rest.
      if (width) sum -= saw((phase + width) % 1, steps[i]);
      phases[i] = (phase + steps[i]) % 1;
    }
    return sum / Math.sqrt(count);
  };
}

/** Lets through what lies below a frequency, with a resonance there. */
function lowPass(resonance = 0.7) {
  let low = 0;
  let band = 0;
  return (value: number, cutoff: number) => {
    // The cutoff stops at a seventh of the sample rate, 3150 Hz, because this kind of filter blows
    // up when `f` gets too large. The 5000 of `chip` therefore acts as 3150.
    const f = 2 * Math.sin((Math.PI * Math.min(cutoff, sampleRate / 7)) / sampleRate);
    low += f * band;
    band += f * (value - low - band / resonance);
    return low;
  };
}

/** A string that was plucked: a burst of noise that runs round in it, and loses its edge each time. */
function pluck(note: number, seconds: number, half: number, soft: number, bright: number): Float32Array {
  // One round must last one period, and the averaging in the loop already delays by about `soft`
  // samples. For note 69 and a `soft` of 0.32, 50.11 becomes 49.79.
  const delay = sampleRate / pitch(note) - soft;
  // Taking 0.2 off first keeps `part` at 0.2 or more, so `tune` stays well below 1, where the
  // tuning filter would ring on. Here 49.79 gives 49 whole samples and a `part` of 0.79.
  const length = Math.floor(delay - 0.2);
  const part = delay - length;
  const tune = (1 - part) / (1 + part);
  // The loss of one round, chosen so that all rounds within `half` seconds multiply to one half.
  const loss = 2 ** (-length / (sampleRate * half));
  const next = noise();
  const string = new Float32Array(length);
  let smooth = 0;
  for (let i = 0; i < length; i++) string[i] = smooth += (next() - smooth) * bright;
  // Plucked near its end, so some overtones are missing.
  const hand = Math.max(1, Math.round(length * 0.13));
  // The copy shifted by `hand` cancels overtones that fit into that shift a whole number of times.
  // Adding `length` keeps the index from going negative.
  const burst = string.map((value, i) => value - string[(i + length - hand) % length]);
  let [at, input, output, last] = [0, 0, 0, 0];
  const release = envelope(seconds, 0.0005, 1e9, 0.12);
  return make(seconds + 0.12, (time) => {
    const value = burst[at];
    // An all-pass filter supplies the fraction of a sample that the whole `length` leaves out;
    // without it high notes would be audibly out of tune. It needs the previous `input`, so that
    // is replaced only afterwards.
    output = tune * (value - output) + input;
    input = value;
    burst[at] = loss * ((1 - soft) * output + soft * last);
    last = output;
    at = (at + 1) % length;
    return value * release(time);
  });
}

const filtered =
  (
    wave: (note: number) => () => number,
    [attack, half, release]: readonly [number, number, number],
    cutoff: (time: number, note: number) => number,
    resonance = 0.8,
  ): Instrument =>
  (note, seconds) => {
    const [next, filter] = [wave(note), lowPass(resonance)];
    const shape = envelope(seconds, attack, half, release);
    return make(seconds + release, (time) => filter(next(), cutoff(time, note)) * shape(time));
  };

/** A tone whose phase is moved by another: bells, electric pianos. */
const struck =
  (ratio: number, depth: number, dull: number, half: number): Instrument =>
  (note, seconds) => {
    const f = pitch(note);
    const shape = envelope(seconds, 0.002, half, 0.25);
    // The depth halves every `dull` seconds, so a note begins rich in overtones and ends close to
    // a plain sine.
    return make(
      seconds + 0.25,
      (time) =>
        shape(time) *
        Math.sin(turn * f * time + depth * power(-time / dull) * Math.sin(turn * f * ratio * time)),
    );
  };

const players: Readonly<Record<string, Instrument>> = {
  zither: (note, seconds) => pluck(note, seconds + 0.6, 0.55, 0.32, 0.75),
  lute: (note, seconds) => pluck(note, seconds + 0.2, 0.22, 0.42, 0.6),
  guitar: (note, seconds) => pluck(note, seconds + 0.25, 0.4, 0.48, 0.5),
  /** A root with its fifth and its octave, through an amplifier that is too small. */
  power: (note, seconds) => {
    const strings = [0, 7, 12].map((by) => pluck(note - 12 + by, seconds, 1.2, 0.45, 0.6));
    const [first, second] = [lowPass(0.75), lowPass(0.7)];
    return make(seconds + 0.1, (_, i) => {
      const sum = strings.reduce((all, string) => all + (string[i] ?? 0), 0);
      // The strings are added before `tanh`, so they distort together as in one amplifier. The
      // first filter keeps the top out of the distortion, the second dampens the overtones it
      // adds.
      return second(Math.tanh(7 * first(sum, 2600)), 3000);
    });
  },
  solo: (note, seconds) => {
    const string = pluck(note, seconds + 0.1, 2.5, 0.4, 0.7);
    const filter = lowPass(0.9);
    // While the string is loud, `tanh` holds it near its limit, so the note sustains although the
    // string itself dies away.
    return string.map((value) => filter(Math.tanh(9 * value), 2700));
  },
  piano: (note, seconds) => {
    const f = pitch(note);
    // High notes die sooner: the half time is 0.55 seconds at note 60 and 0.275 at note 84.
    const half = 0.55 * 2 ** ((60 - note) / 24);
    const shape = envelope(seconds + 0.1, 0.002, half, 0.2);
    const tones = [1, 0.5, 0.28, 0.14, 0.08, 0.05];
    return make(seconds + 0.3, (time) => {
      let sum = 0;
      for (let k = 0; k < tones.length; k++) {
        // Strings are stiff: their overtones are a little sharp.
        const tone = f * (k + 1) * (1 + 0.0004 * k * k);
        // Tones from 9000 Hz on are left out, as those above half the sample rate would fold back
        // as false low ones. The fall grows with `k`, so the overtones fade before the root.
        if (tone < 9000) sum += tones[k] * power((-time * k) / (3 * half)) * Math.sin(turn * tone * time);
      }
      return sum * shape(time);
    });
  },
  rhodes: (note, seconds) => {
    const body = struck(1, 1.1, 0.5, 0.7)(note, seconds);
    const tine = struck(14, 0.4, 0.05, 0.06)(note, seconds);
    return body.map((value, i) => value + 0.16 * tine[i]);
  },
  bell: (note, seconds) => struck(3.5, 1.1, 0.12, 0.4)(note, seconds + 0.4),
  flute: (note, seconds) => {
    const next = noise();
    const air = lowPass(0.7);
    const shape = envelope(seconds, 0.045, 4, 0.09);
    let phase = 0;
    return make(seconds + 0.09, (time) => {
      // The vibrato grows over the first 0.4 seconds, to 0.16 of a semitone either way.
      const vibrato = Math.min(1, time * 2.5) * 0.16 * Math.sin(turn * 5.2 * time);
      const scoop = -0.5 * Math.exp(-time * 28);
      // The phase is added up because the pitch moves; `f * time` would make it leap with each
      // change.
      phase += pitch(note + vibrato + scoop) / sampleRate;
      const tone =
        Math.sin(turn * phase) + 0.34 * Math.sin(2 * turn * phase) + 0.12 * Math.sin(3 * turn * phase);
      return shape(time) * (tone + air(next(), 3200) * (0.1 + 0.5 * Math.exp(-time * 40)));
    });
  },
  bright: filtered(
    (note) => saws(note, 2, 0.06, 0.35),
    [0.008, 0.9, 0.1],
    (time, note) => pitch(note) * (2 + 4 * Math.exp(-time * 9)),
  ),
  super: filtered(
    (note) => saws(note, 5, 0.16),
    [0.006, 1.6, 0.12],
    (time) => 2400 + 2200 * Math.exp(-time * 8),
  ),
  chip: filtered(
    (note) => saws(note, 1, 0, 0.25),
    [0.003, 0.5, 0.05],
    () => 5000,
  ),
  pluck: filtered(
    (note) => saws(note, 3, 0.08),
    [0.003, 0.16, 0.1],
    (time) => 900 + 3600 * Math.exp(-time * 16),
    1.2,
  ),
  stab: filtered(
    (note) => saws(note, 3, 0.12),
    [0.004, 0.2, 0.08],
    (time) => 700 + 2400 * Math.exp(-time * 12),
  ),
  brass: filtered(
    (note) => saws(note, 3, 0.07),
    [0.03, 3, 0.1],
    (time, note) => pitch(note) * (1.5 + 3.5 * Math.min(1, time / 0.07) * (0.6 + 0.4 * Math.exp(-time * 5))),
  ),
  strings: filtered(
    (note) => saws(note, 4, 0.11),
    [0.16, 8, 0.5],
    () => 1500,
    0.7,
  ),
  organ: (note, seconds) => {
    const f = pitch(note);
    const shape = envelope(seconds, 0.02, 8, 0.08);
    return make(seconds + 0.08, (time) => {
      const at = turn * f * time;
      return shape(time) * (Math.sin(at) + 0.6 * Math.sin(2 * at) + 0.4 * Math.sin(3 * at));
    });
  },
  /** With overtones, so that a small speaker gives at least those. */
  bass: filtered(
    (note) => saws(note, 1, 0),
    [0.004, 0.5, 0.05],
    (time) => 320 + 1100 * Math.exp(-time * 14),
    1,
  ),
  sub: (note, seconds) => {
    const f = pitch(note);
    const shape = envelope(seconds, 0.006, 1, 0.06);
    // Flattening the sine adds odd overtones. The envelope comes after it, so the colour stays the
    // same while the note fades.
    return make(seconds + 0.06, (time) => Math.tanh(2.4 * Math.sin(turn * f * time)) * shape(time));
  },
};

const EVEN = 0.3;
const BEGINNING = 0.3;

/** The instruments by name, each made as loud as the others in the first moment of a note. */
export const instruments: Readonly<Record<string, Instrument>> = Object.fromEntries(
  Object.entries(players).map(([name, play]) => {
    let gain = 0;
    const even: Instrument = (note, seconds) => {
      // Measured once per instrument on a test note, lower for the two basses, and kept for all
      // pitches. A test loudness of 0.6 gives a gain of 0.5.
      gain ||= EVEN / loudness(play(/^(bass|sub)$/.test(name) ? 40 : 69, BEGINNING));
      return play(note, seconds).map((value) => gain * value);
    };
    return [name, even];
  }),
);

function loudness(samples: Float32Array): number {
  let sum = 0;
  for (const value of samples) sum += value ** 2;
  // The divisor is the length asked for in the test, so it has to use the same `BEGINNING`; the
  // sum also takes in the fade-out.
  return Math.sqrt(sum / (BEGINNING * sampleRate));
}

const hiss = (seconds: number, half: number, from: number, level: number): Float32Array => {
  const [next, low] = [noise(), lowPass(0.8)];
  return make(seconds, (time) => {
    const value = next();
    // Noise minus its low part leaves what lies above `from`. The last factor brings the final
    // sixtieth of a second down to 0, so the cut makes no click.
    return level * (value - low(value, from)) * power(-time / half) * Math.min(1, (seconds - time) * 60);
  });
};

const boom = (seconds: number, from: number, to: number, fall: number, half: number): Float32Array => {
  let phase = 0;
  return make(seconds, (time) => {
    // The frequency drops from `from` towards `to`: a kick starts at 190 Hz and is near 103 after
    // a thirty-second of a second.
    phase += (to + (from - to) * Math.exp(-time * fall)) / sampleRate;
    return Math.sin(turn * phase) * power(-time / half) * Math.min(1, (seconds - time) * 60);
  });
};

const together = (...parts: Float32Array[]): Float32Array => {
  const longest = parts.reduce((a, b) => (a.length > b.length ? a : b));
  // Shorter parts count as silence once they are over. The sum is a new array, so the parts stay
  // as they were.
  return longest.map((_, i) => parts.reduce((sum, part) => sum + (part[i] ?? 0), 0));
};

/** Hands that do not quite meet. */
const clap = (): Float32Array => {
  const hand = hiss(0.24, 0.035, 900, 0.75);
  // Samples before the shift read a negative index and become 0. The shifts of 230 and 470 samples
  // are about 10 and 21 milliseconds.
  const shift = (by: number) => new Float32Array(hand.length + by).map((_, i) => hand[i - by] ?? 0);
  return together(shift(0), shift(230), shift(470));
};

export const drums: Readonly<Record<string, () => Float32Array>> = {
  kick: () => together(boom(0.32, 190, 52, 32, 0.07), hiss(0.02, 0.004, 500, 0.4)),
  snare: () => together(boom(0.2, 260, 175, 40, 0.04), hiss(0.24, 0.045, 1100, 0.75)),
  clap,
  hat: () => hiss(0.09, 0.016, 5200, 0.7),
  shaker: () => hiss(0.09, 0.022, 4200, 0.4),
  rim: () => together(boom(0.06, 900, 760, 60, 0.01), hiss(0.03, 0.005, 2000, 0.35)),
  tom: () => together(boom(0.35, 210, 105, 18, 0.09), hiss(0.03, 0.008, 800, 0.2)),
  crash: () => hiss(1.5, 0.3, 3600, 0.6),
};
