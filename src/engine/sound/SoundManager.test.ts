/*
 * Covers the manager where no `AudioContext` exists: channels are made without an output and end
 * through the timer.
 */
import { expect, test, vi } from 'vitest';
import { Handler } from '../events/Handler';
import { timer } from '../time/Timer';
import { sound } from './SoundManager';

test('without a sound device all is silent, and who waits for the end of a music goes on', () => {
  const done = vi.fn();
  const music = sound.playMusic('song.mp3', 1, Handler.create(undefined, done));
  music.pause();
  music.play();
  music.volume = 0.5;
  expect(sound.playSound('click.wav')).toBeUndefined();
  expect(done).not.toHaveBeenCalled();
  // Runs the postponed `load` without a buffer, which finishes the channel and calls the handler.
  timer.flush();
  expect(done).toHaveBeenCalledOnce();
  sound.destroySound('song.mp3');
  expect(sound.size).toBe(0);
});
