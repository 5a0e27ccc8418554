import { sampleRate } from '../synth';
import type { Score } from './arrange';
import { drums, instruments } from './instruments';
import type { Part, Song } from './song';

/** How loud the parts are beside each other, and how much of each the room gives back. */
const desk: Readonly<Record<Part, readonly [level: number, room: number]>> = {
  lead: [0.5, 0.3],
  second: [0.3, 0.35],
  chords: [0.2, 0.2],
  pad: [0.1, 0.4],
  bass: [0.42, 0],
  drums: [0.5, 0.07],
};
const pumped: readonly Part[] = ['chords', 'pad', 'bass'];
/** The mean loudness that all songs get, and the loudest sample. */
const LOUDNESS = 0.17;
const PEAK = 0.95;
const AIR = 0.8;
const TAIL = 2500;

/** Plays the score of a song. As a `loop` it has no end: what is still heard there goes on at the beginning. */
export function perform(score: Score, { band, volume = 1 }: Song, loop: boolean): Float32Array {
  const size = Math.round(((score.length + (loop ? 0 : TAIL)) * sampleRate) / 1000);
  const [dry, wet, diving] = [0, 1, 2].map(() => new Float32Array(size));
  const kept = new Map<string, Float32Array>();
  for (const { part, by, at, ms, pitch, level } of score.notes) {
    const key = `${by} ${pitch} ${part === 'drums' ? 0 : Math.round(ms)}`;
    let sound = kept.get(key);
    if (!sound) {
      sound = part === 'drums' ? drums[by]() : instruments[by](pitch, ms / 1000);
      kept.set(key, sound);
    }
    const [loudness, room] = desk[part];
    const target = band.pumps && pumped.includes(part) ? diving : dry;
    const gain = loudness * level;
    let i = Math.round((at * sampleRate) / 1000);
    for (let k = 0; k < sound.length; k++, i++) {
      if (i >= size) {
        if (!loop) break;
        i -= size;
      }
      const value = gain * sound[k];
      target[i] += value;
      wet[i] += room * value;
    }
  }
  if (band.pumps) dive(diving, score);
  const echo = hall(wet, loop);
  return master(
    dry.map((value, i) => value + diving[i] + echo[i]),
    loop,
    volume,
  );
}

/** Room for the kick: the rest ducks and comes back within the beat. */
function dive(samples: Float32Array, { notes }: Score): void {
  const back = 0.24 * sampleRate;
  const kicks = notes.filter(({ by }) => by === 'kick').map(({ at }) => Math.round((at * sampleRate) / 1000));
  kicks.forEach((from, i) => {
    const end = Math.min(from + back, kicks[i + 1] ?? samples.length, samples.length);
    for (let k = from; k < end; k++) samples[k] *= 0.15 + 0.85 * ((k - from) / back) ** 1.5;
  });
}

const combs = [1116, 1188, 1277, 1356, 1422, 1491].map((length) => Math.round(length / 1.7));
const diffusers = [556, 441, 225].map((length) => Math.round(length / 2));

/** The echo of a small hall. A loop is played twice, so that its beginning has the echo of its end. */
function hall(wet: Float32Array, loop: boolean): Float32Array {
  const out = new Float32Array(wet.length);
  for (const length of combs) {
    const line = new Float32Array(length);
    let at = 0;
    let smooth = 0;
    for (let round = loop ? 0 : 1; round < 2; round++)
      for (let i = 0; i < wet.length; i++) {
        const value = line[at];
        smooth += (value - smooth) * 0.65;
        line[at] = wet[i] + 0.8 * smooth;
        if (++at === length) at = 0;
        if (round) out[i] += value / 3;
      }
  }
  for (const length of diffusers) {
    const line = new Float32Array(length);
    let at = 0;
    if (loop) for (let i = out.length - length; i < out.length; i++) line[i - out.length + length] = out[i];
    for (let i = 0; i < out.length; i++) {
      const value = line[at];
      line[at] = out[i] + 0.5 * value;
      out[i] = value - 0.5 * out[i];
      if (++at === length) at = 0;
    }
  }
  return out;
}

/** Without the rumble that no phone can play, a little brighter, as loud as every other song, never over the edge. */
function master(samples: Float32Array, loop: boolean, volume: number): Float32Array {
  let [slow, dull, sum] = [0, 0, 0];
  const cut = (2 * Math.PI * 45) / sampleRate;
  for (let i = loop ? -sampleRate : 0; i < samples.length; i++) {
    const value = samples.at(i)!;
    slow += (value - slow) * cut;
    dull += (value - dull) * 0.5;
    if (i < 0) continue;
    samples[i] = value - slow + AIR * (value - dull);
    sum += samples[i] ** 2;
  }
  const gain = (volume * LOUDNESS) / Math.sqrt(sum / samples.length);
  for (let i = 0; i < samples.length; i++) samples[i] = PEAK * Math.tanh((gain * samples[i]) / PEAK);
  return samples;
}
