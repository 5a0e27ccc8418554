import { Random } from '../pictures/random';
import { effects } from '../sounds/effects';
import { compose } from '../sounds/music';
import { sampleRate } from '../sounds/synth';
import { cached } from './files';
import { mp3File } from './mp3';

/** Counts up when sounds or music change, so that kept ones are made anew. */
const version = 7;

/** The sound or music of a path. Browsers go by the content, whatever its name ends in. */
export function soundFile(path: string): Buffer {
  const name = path.replace(/^.*\/|\.\w+$/g, '');
  return cached('sounds', `${path.replaceAll('/', '_')}.${version}`, () => {
    const random = new Random(path);
    if (path.startsWith('music/')) return mp3File(compose(path, random), sampleRate);
    for (const [pattern, make] of effects) {
      const match = pattern.exec(name);
      if (match) return waveFile(make(random, match).level().samples);
    }
    throw new Error(`No sound for "${path}"`);
  });
}

/** A wave file of 16 bits. */
function waveFile(samples: Float32Array): Buffer {
  const file = Buffer.alloc(44 + 2 * samples.length);
  file.write('RIFF', 0);
  file.writeUInt32LE(file.length - 8, 4);
  file.write('WAVEfmt ', 8);
  file.writeUInt32LE(16, 16);
  file.writeUInt16LE(1, 20);
  file.writeUInt16LE(1, 22);
  file.writeUInt32LE(sampleRate, 24);
  file.writeUInt32LE(2 * sampleRate, 28);
  file.writeUInt16LE(2, 32);
  file.writeUInt16LE(16, 34);
  file.write('data', 36);
  file.writeUInt32LE(2 * samples.length, 40);
  samples.forEach((sample, i) => {
    file.writeInt16LE(Math.round(Math.max(-1, Math.min(1, sample)) * 32767), 44 + 2 * i);
  });
  return file;
}
