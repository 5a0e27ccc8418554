import { Random } from '../pictures/random';
import { effects } from '../sounds/effects';
import { compose } from '../sounds/music';
import { sampleRate } from '../sounds/synth';
import { cached } from './files';

/** Counts up when sounds or music change, so that kept ones are made anew. */
const version = 1;

/** The sound or music of a path. Browsers go by the content, so each is a wave file whatever its name ends in. */
export function soundFile(path: string): Buffer {
  const name = path.replace(/^.*\/|\.\w+$/g, '');
  return cached('sounds', `${path.replaceAll('/', '_')}.${version}`, () => {
    const random = new Random(path);
    if (path.startsWith('music/')) return waveFile(compose(name, random).samples, true);
    for (const [pattern, make] of effects) {
      const match = pattern.exec(name);
      if (match) return waveFile(make(random, match).level().samples, false);
    }
    throw new Error(`No sound for "${path}"`);
  });
}

/** A wave file of 16 bits, or packed to 8 in the way of telephones, which keeps quiet tones clean. */
export function waveFile(samples: Float32Array, packed: boolean): Buffer {
  const bytes = packed ? 1 : 2;
  const file = Buffer.alloc(44 + samples.length * bytes);
  file.write('RIFF', 0);
  file.writeUInt32LE(file.length - 8, 4);
  file.write('WAVEfmt ', 8);
  file.writeUInt32LE(16, 16);
  file.writeUInt16LE(packed ? 7 : 1, 20);
  file.writeUInt16LE(1, 22);
  file.writeUInt32LE(sampleRate, 24);
  file.writeUInt32LE(sampleRate * bytes, 28);
  file.writeUInt16LE(bytes, 32);
  file.writeUInt16LE(bytes * 8, 34);
  file.write('data', 36);
  file.writeUInt32LE(samples.length * bytes, 40);
  samples.forEach((sample, i) => {
    const value = Math.round(Math.max(-1, Math.min(1, sample)) * 32767);
    if (packed) file[44 + i] = muLaw(value);
    else file.writeInt16LE(value, 44 + i * 2);
  });
  return file;
}

function muLaw(value: number): number {
  const size = Math.min(32635, Math.abs(value)) + 132;
  const exponent = Math.floor(Math.log2(size)) - 7;
  const mantissa = (size >> (exponent + 3)) & 15;
  return ~((value < 0 ? 128 : 0) | (exponent << 4) | mantissa) & 255;
}
