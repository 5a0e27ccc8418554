export const sampleRate = 22050;

/** Samples from -1 to 1 that notes are mixed into. */
export class Track {
  readonly samples: Float32Array;
  /** The loudest sample beside other sounds. */
  private peak = 0.8;

  constructor(readonly seconds: number) {
    this.samples = new Float32Array(Math.ceil(seconds * sampleRate));
  }

  /** Adds `sound(time since the start, share of the length)`; what runs over the end starts again at the front. */
  add(start: number, length: number, sound: (time: number, part: number) => number, wrap = false): this {
    const first = Math.round(start * sampleRate);
    const count = Math.round(length * sampleRate);
    for (let i = 0; i < count; i++) {
      const at = first + i;
      if (at >= this.samples.length && !wrap) break;
      this.samples[at % this.samples.length] += sound(i / sampleRate, i / count);
    }
    return this;
  }

  /** A soft repeat of everything so far: room and shine for dry sounds. */
  echo(delay: number, level: number, repeats = 3, wrap = false): this {
    const dry = this.samples.slice();
    for (let repeat = 1; repeat <= repeats; repeat++) {
      const shift = Math.round(delay * repeat * sampleRate);
      const gain = level ** repeat;
      for (let i = 0; i < dry.length; i++) {
        const at = i + shift;
        if (at >= dry.length && !wrap) break;
        this.samples[at % dry.length] += dry[i] * gain;
      }
    }
    return this;
  }

  /** Makes a sound that is heard often or for long less loud than others. */
  quiet(peak: number): this {
    this.peak = peak;
    return this;
  }

  /** Scales all so that the loudest sample is as loud as it should be. */
  level(): this {
    const { peak } = this;
    let highest = 0;
    for (const sample of this.samples) highest = Math.max(highest, Math.abs(sample));
    if (highest) for (let i = 0; i < this.samples.length; i++) this.samples[i] *= peak / highest;
    return this;
  }
}

/** 2 to the power of x: sounds ask for it with each sample, and the engine's own way takes three times as long. */
export const power = (x: number): number => Math.exp(Math.LN2 * x);

/** The frequency of a note, 69 being the A at 440 Hz. */
export const pitch = (note: number): number => 440 * power((note - 69) / 12);

const turn = Math.PI * 2;

type Wave = (phase: number) => number;

export const sine: Wave = (phase) => Math.sin(phase * turn);
export const triangle: Wave = (phase) => 1 - 4 * Math.abs(((((phase + 0.25) % 1) + 1) % 1) - 0.5);
export const soft: Wave = (phase) => sine(phase) + 0.4 * sine(phase * 2) + 0.15 * sine(phase * 3);
export const reed: Wave = (phase) => {
  let sum = 0;
  for (let k = 1; k < 8; k++) sum += sine(phase * k) / k;
  return sum * 0.7;
};

/** Rises within `attack` seconds and fades by half every `half` seconds, silent at the end. */
export const fade = (time: number, part: number, half: number, attack = 0.004): number =>
  Math.min(1, time / attack) * power(-time / half) * Math.min(1, (1 - part) * 12);

/** A struck bar: marimba, glockenspiel, music box. */
export const bell = (note: number, level = 1, half = 0.12, bright = 0.35) => {
  const f = pitch(note);
  return (time: number, part: number): number =>
    level *
    (sine(f * time) * fade(time, part, half) +
      bright * sine(f * 4 * time) * fade(time, part, half * 0.35) +
      bright * 0.4 * sine(f * 9.2 * time) * fade(time, part, half * 0.12));
};

export const tone = (wave: Wave, note: number, level = 1, half = 0.3, attack = 0.006) => {
  const f = pitch(note);
  return (time: number, part: number): number => level * wave(f * time) * fade(time, part, half, attack);
};

/** A tone that slides from one note to another. */
export const slide = (wave: Wave, from: number, to: number, level = 1, half = 0.4) => {
  let phase = 0;
  return (time: number, part: number): number => {
    phase += pitch(from + (to - from) * part) / sampleRate;
    return level * wave(phase) * fade(time, part, half);
  };
};

/** Air: `color` 0 is a dull rush, 1 a bright hiss. */
export const noise = (level = 1, half = 0.1, color = 0.5, attack = 0.002) => {
  let seed = 12345;
  let low = 0;
  return (time: number, part: number): number => {
    seed = (Math.imul(seed, 1103515245) + 12345) & 0x7fffffff;
    const white = seed / 0x3fffffff - 1;
    low += (white - low) * (0.04 + 0.5 * color);
    const shaped = color > 0.6 ? white - low : low * 1.6;
    return level * shaped * fade(time, part, half, attack);
  };
};

export const kick = (level = 1) => {
  let phase = 0;
  return (time: number, part: number): number => {
    phase += (48 + 130 * Math.exp(-time * 38)) / sampleRate;
    return level * sine(phase) * fade(time, part, 0.07, 0.001);
  };
};

/** A voice singing a vowel, given by its two lowest resonances. */
export const voice = (from: number, to: number, vowel: readonly [number, number], level = 1) => {
  let phase = 0;
  return (time: number, part: number): number => {
    const glide = Math.min(1, time / 0.06);
    const vibrato = Math.min(1, time * 4) * 0.25 * Math.sin(turn * 5.6 * time);
    const f = pitch(from + (to - from) * glide + vibrato);
    phase += f / sampleRate;
    let sum = 0;
    for (let k = 1; k * f < 4200; k++) {
      const near = (center: number, width: number) => 1 / (1 + ((k * f - center) / width) ** 2);
      sum +=
        (sine(phase * k) / k ** 0.6) *
        (near(vowel[0], 130) + 0.7 * near(vowel[1], 190) + 0.25 * near(2900, 400));
    }
    return level * sum * Math.min(1, time / 0.035) * Math.min(1, (1 - part) * 7);
  };
};
