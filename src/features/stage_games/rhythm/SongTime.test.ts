/*
 * Checks SongTime against a fake channel whose position is set by hand: small drift is made up bit
 * by bit, large drift restarts the song, and a silent song changes nothing.
 */
import { expect, test, vi } from 'vitest';
import type { SoundChannel } from '../../../engine/sound/SoundChannel';
import { SongTime } from './SongTime';

function open(delay = 0) {
  const channel = { playing: true, position: 0, delay, volume: 0, play: vi.fn() };
  return { channel, song: new SongTime(channel as unknown as SoundChannel) };
}

test('the game slides to what is heard', () => {
  const { channel, song } = open(60);
  let game = 1000;
  for (let i = 0; i < 100; i++) {
    game += 16;
    // What is heard stays 80 ms ahead of the game. Each pull makes up a tenth of the rest, so
    // hardly anything is left after 100 frames.
    channel.position = 1000 + 60 + 16 * (i + 1) + 80;
    game += song.pull(game);
  }
  expect(game).toBeCloseTo(1000 + 1600 + 80, 0);
  expect(channel.play).not.toBeCalled();
});

test('a song that comes late begins where the game is; one that is not heard keeps nobody waiting', () => {
  const { channel, song } = open(40);
  expect(song.pull(3000)).toBe(0);
  expect(channel.play).toBeCalledWith(3040);
  const { channel: silent, song: other } = open();
  silent.position = 500;
  other.pull(500);
  // The position has not moved since the last pull, so even 1400 ms of difference is left alone.
  expect([other.pull(900), other.pull(1900)]).toEqual([0, 0]);
  expect(silent.play).not.toBeCalled();
  silent.playing = false;
  silent.position = 501;
  expect(other.pull(2000)).toBe(0);
});
