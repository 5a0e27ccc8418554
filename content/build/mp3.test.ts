/*
 * Packs a made-up sound, has a real browser decode it, and compares length and timing with the
 * original.
 */
import { chromium } from 'playwright';
import { expect, test } from 'vitest';
import { findChromium } from '../../scripts/chromium.mjs';
import { mp3File } from './mp3';

test('a browser reads packed sound at its time, without anything before or after', async () => {
  const rate = 22050;
  // Short beats over a hum, and a last frame that is not whole.
  const samples = Float32Array.from({ length: 4 * rate + 77 }, (_, i) => {
    // The beat starts anew every 11025 samples, half a second at this rate.
    const beat = i % 11025;
    return 0.7 * Math.exp(-beat / 1500) * Math.sin(beat / 5) + 0.1 * Math.sin(i / 20);
  });
  const file = mp3File(samples, rate);
  expect(file.length).toBeLessThan(0.2 * samples.length);

  const browser = await chromium.launch({ executablePath: findChromium() });
  try {
    const page = await browser.newPage();
    // The function runs inside the page and cannot see `rate`, so the number is repeated there. At
    // the file's own rate, decoding does not resample, and samples can be compared one by one.
    const read = await page.evaluate(async (text) => {
      const bytes = Uint8Array.from(atob(text), (char) => char.charCodeAt(0));
      const buffer = await new OfflineAudioContext(1, 1, 22050).decodeAudioData(bytes.buffer);
      return [...buffer.getChannelData(0)];
    }, file.toString('base64'));
    expect(read.length).toBe(samples.length);
    // Compares the two sounds at shifts from -20 to 20 samples. Index 20 is no shift, so the best
    // match must be there.
    const likeness = Array.from({ length: 41 }, (_, i) =>
      samples.reduce((sum, sample, at) => sum + sample * (read[at + i - 20] ?? 0), 0),
    );
    expect(likeness.indexOf(Math.max(...likeness)) - 20).toBe(0);
  } finally {
    await browser.close();
  }
});
