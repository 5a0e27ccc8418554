import { createMp3Encoder } from 'wasm-media-encoders';

const encoder = await createMp3Encoder();
/** Of the encoder's levels from 0 to 9: nobody hears more on a phone. */
const QUALITY = 4;
/** Samples in a frame at rates of 24 kHz and less. */
const FRAME = 576;
/** By how many samples the encoder is late. */
const DELAY = 576;
const kilobits = [0, 8, 16, 24, 32, 40, 48, 56, 64, 80, 96, 112, 128, 144, 160];

/**
 * One channel of sound as an MP3 file. Its first frame holds no sound but says what belongs to it, so that browsers
 * leave out the silence that packing adds: songs keep their beat, and music repeats without a gap.
 */
export function mp3File(samples: Float32Array, sampleRate: number): Buffer {
  encoder.configure({ channels: 1, sampleRate, vbrQuality: QUALITY });
  // The encoder writes every part into the same memory.
  const sound = Buffer.concat([Buffer.from(encoder.encode([samples])), Buffer.from(encoder.finalize())]);
  const frameSize = (kilobit: number) => Math.floor((125 * FRAME * kilobit) / sampleRate);

  let frames = 0;
  for (let at = 0; at < sound.length; frames++) {
    const head = sound[at + 2];
    at += frameSize(kilobits[head >> 4]) + ((head >> 1) & 1);
  }

  const info = Buffer.alloc(frameSize(64));
  sound.copy(info, 0, 0, 4);
  info[2] = (kilobits.indexOf(64) << 4) | (info[2] & 0b1100);
  info.write('Xing', 13);
  info.writeUInt32BE(0b11, 17);
  info.writeUInt32BE(frames, 21);
  info.writeUInt32BE(info.length + sound.length, 25);
  info.write('LAME3.100', 29);
  info.writeUIntBE((DELAY << 12) | (frames * FRAME - samples.length - DELAY), 50, 3);
  return Buffer.concat([info, sound]);
}
