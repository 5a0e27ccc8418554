/*
 * Runs the sound manager on a real audio context and judges it by what comes out. The context
 * starts suspended, an analyser at its end measures the loudness, and the loader is fed wave files
 * made in memory. The manager opens its context only when a first sound is wanted, so a tap before
 * that merely marks the player as having tapped; tests that need sound tap again afterwards to set
 * the context going.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { EngineEvent } from '../events/EngineEvent';
import { Handler } from '../events/Handler';
import { loader } from '../load/Loader';
import { host } from '../platform/host';
import { SoundManager } from './SoundManager';

const { source, retries } = loader;
/**
 * Set by the constructor of the context, so it is the latest one made. A test that opens none
 * would find the closed one of an earlier test here.
 */
let context: TestContext;
let sound: SoundManager;
let files: Record<string, Blob>;

/** Silent until it is resumed, like a browser before the first tap, with an ear at its end. */
class TestContext extends AudioContext {
  readonly ear = new AnalyserNode(this);

  constructor() {
    super();
    context = this;
    void this.suspend();
  }

  override get destination() {
    // The constructor of the base asks before the ear is there.
    return (this.ear ?? super.destination) as AudioNode as AudioDestinationNode;
  }

  get loudness(): number {
    const wave = new Float32Array(this.ear.fftSize);
    this.ear.getFloatTimeDomainData(wave);
    return Math.max(...wave.map(Math.abs));
  }
}

beforeEach(() => {
  vi.stubGlobal('AudioContext', TestContext);
  // A new manager puts its own reader into the loader, so files are decoded by the context of this
  // test.
  sound = new SoundManager();
  files = {
    'short.wav': tone(0.1),
    'long.wav': tone(10),
    'other.wav': tone(10),
    'broken.wav': new Blob(['?']),
  };
  loader.retries = 0;
  loader.source = async (address) => {
    if (!files[address]) throw new Error('404');
    return new Response(files[address]);
  };
  vi.spyOn(console, 'error').mockImplementation(() => {});
});

afterEach(async () => {
  host.pretend();
  sound.stopAll();
  for (const [address] of [...loader.loaded()]) loader.clearRes(address);
  Object.assign(loader, { source, retries });
  await context.close();
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

/** A wave file with an half-loud hum. */
function tone(seconds: number): Blob {
  // For 0.1 seconds this makes 800 samples of two bytes, so the length after "RIFF" is 36 + 1600 =
  // 1636. The peak of 16384 out of 32768 is heard as a loudness of 0.5.
  const rate = 8000;
  const wave = new Int16Array(seconds * rate).map((_, i) => Math.sin(i / 5) * 16384);
  const head = new DataView(new ArrayBuffer(44));
  const words = ['RIFF', 36 + wave.byteLength, 'WAVE', 'fmt ', 16, 0x10001, rate, rate * 2, 0x100002, 'data'];
  [...words, wave.byteLength].forEach((word, i) => {
    if (typeof word === 'number') head.setUint32(i * 4, word, true);
    else for (let k = 0; k < 4; k++) head.setUint8(i * 4 + k, word.charCodeAt(k));
  });
  return new Blob([head, wave]);
}

const tap = () => userEvent.click(document.body);
/**
 * One decimal means within 0.05. Waiting gives the gain time to glide to its new value.
 */
const heard = (loudness: number) => vi.waitFor(() => expect(context.loudness).toBeCloseTo(loudness, 1));
const ending = () => {
  const done = vi.fn();
  return { done, handler: Handler.create(undefined, done) };
};

test('before the first tap music waits and effects are left out', async () => {
  const music = sound.playMusic('long.wav');
  expect(sound.playSound('short.wav')).toBeUndefined();
  await vi.waitFor(() => expect(music.playing).toBe(true));
  // The source has been started, but the clock of a suspended context stands still, so nothing of
  // the music is lost before the tap.
  expect(music.position).toBe(0);
  await tap();
  await heard(0.5);
  expect(sound.playSound('short.wav')).toBeDefined();
});

test('a sound ends after its loops and tells; the next music ends the one before without a word', async () => {
  await tap();
  const [first, short] = [ending(), ending()];
  const old = sound.playMusic('long.wav', 1, first.handler);
  sound.playMusic('other.wav');
  const start = performance.now();
  sound.playSound('short.wav', 3, short.handler);
  await tap();
  await vi.waitFor(() => expect(short.done).toHaveBeenCalledOnce());
  // Three loops of 0.1 seconds take 300 ms; 10 ms are left as a margin.
  expect(performance.now() - start).toBeGreaterThan(290);
  expect(old.playing).toBe(false);
  expect(first.done).not.toHaveBeenCalled();
  expect(sound.size).toBe(1);
});

test('muted music goes on unheard, and its volume changes', async () => {
  // There is no context yet, so this value has to be picked up when `playMusic` opens one.
  sound.musicMuted = true;
  const music = sound.playMusic('long.wav');
  await tap();
  await vi.waitFor(() => expect(music.position).toBeGreaterThan(50));
  expect(context.loudness).toBeLessThan(0.01);
  sound.musicMuted = false;
  await heard(0.5);
  // The hum of 0.5 times this volume gives the 0.1 expected next.
  sound.setMusicVolume(0.2);
  await heard(0.1);
  sound.soundMuted = true;
  expect(sound.playSound('short.wav')).toBeUndefined();
});

test('music that begins in the background is heard once the player is back', async () => {
  await tap();
  // A native shell wants no tap.
  vi.stubGlobal(
    'AudioContext',
    class extends TestContext {
      constructor() {
        super();
        void this.resume();
        // It has started, and tells so only after the game has silenced it.
        const start = performance.now();
        // Blocking the thread holds back the "running" event until `open` has already asked for
        // silence. The handler of the state change must then suspend the context a second time.
        while (performance.now() < start + 50);
      }
    },
  );
  host.pretend({ background: true });
  const music = sound.playMusic('long.wav');
  await vi.waitFor(() => expect(music.playing).toBe(true));
  await vi.waitFor(() => expect(context.state).toBe('suspended'));
  host.pretend();
  host.event(EngineEvent.VISIBILITY_CHANGE);
  await heard(0.5);
});

test('a channel is paused, played from the start and made quiet, also before its file has come', async () => {
  await tap();
  const music = sound.playMusic('long.wav', 1, null, 5000);
  music.pause();
  music.volume = 0;
  await tap();
  await vi.waitFor(() => expect(loader.getRes('long.wav')).toBeDefined());
  // The pause came before the file, so loading only stored the buffer, and the position is still
  // the start that was asked for.
  expect([music.playing, music.position]).toEqual([false, 5000]);
  music.volume = 1;
  music.resume();
  await heard(0.5);
  music.pause();
  const { position } = music;
  expect(position).toBeGreaterThan(5000);
  await heard(0);
  expect(music.position).toBe(position);
  music.play();
  // Exact, because the clock of the context does not move on within one run of script: the time
  // since the new beginning is 0.
  expect(music.position).toBe(5000);
});

test('a file that is missing or no sound is over at once', async () => {
  await tap();
  sound.playMusic('long.wav');
  await tap();
  for (const address of ['broken.wav', 'missing.wav']) {
    const { done, handler } = ending();
    sound.playSound(address, 1, handler);
    // One file cannot be decoded and the other cannot be fetched; both must reach the channel as a
    // load without a buffer, which runs the handler.
    await vi.waitFor(() => expect(done).toHaveBeenCalledOnce());
  }
  expect(sound.size).toBe(1);
});

test('a stopped effect leaves others alone; a destroyed sound is freed and does not begin late', async () => {
  await tap();
  sound.playMusic('other.wav');
  await tap();
  sound.playSound('long.wav', 0);
  sound.stopSound('other.wav');
  // Both channels are left: `stopSound` passes over the channel that is the current music, even
  // when the address matches.
  expect(sound.size).toBe(2);
  sound.destroySound('long.wav');
  await vi.waitFor(() => expect(loader.getRes('other.wav')).toBeDefined());
  // The other file has come by now, so a cancelled load that still went on would likely show here.
  expect(loader.getRes('long.wav')).toBeUndefined();
  // Unlike `stopSound`, this ends the music as well.
  sound.destroySound('other.wav');
  expect([sound.size, loader.getRes('other.wav')]).toEqual([0, undefined]);
});
