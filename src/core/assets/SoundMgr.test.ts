/*
 * Checks the rules of `SoundMgr` for muting, volume, delays and freeing, without playing anything.
 * The calls to `sound` are replaced by spies and the clock is moved by hand, so each test sees
 * what would have been played and when.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { host } from '../../engine/platform/host';
import type { SoundChannel } from '../../engine/sound/SoundChannel';
import { sound } from '../../engine/sound/SoundManager';
import { clock } from '../../engine/time/Clock';
import { timer } from '../../engine/time/Timer';
import { type AppServices, setApp } from '../app';
import { AppConfig } from '../platform/AppConfig';
import { EffectTable } from './EffectTable';
import { RefAsset } from './RefAsset';
import { SoundMgr } from './SoundMgr';

const { MUSIC_BACKGROUND, MUSIC_LUZHI, SOUND_2 } = SoundMgr;
/**
 * Empty, since the tests only ask whether this very object comes back.
 */
const channel = {} as SoundChannel;
const services = { isBlur: false };
let sounds: SoundMgr;

beforeEach(() => {
  clock.manual();
  services.isBlur = false;
  setApp(services as AppServices);
  sounds = new SoundMgr();
  vi.spyOn(sound, 'playMusic').mockReturnValue(channel);
  vi.spyOn(sound, 'playSound').mockReturnValue(channel);
  vi.spyOn(sound, 'setMusicVolume');
  vi.spyOn(sound, 'destroySound');
});
afterEach(() => {
  vi.restoreAllMocks();
  // These are plain assignments, which `restoreAllMocks` does not undo.
  AppConfig.isStopMusice = false;
  host.random = Math.random;
  clock.automatic();
});

test('a music begins once, and anew after it was muted', () => {
  expect([sounds.playMusic(MUSIC_BACKGROUND), sounds.playMusic(MUSIC_BACKGROUND)]).toEqual([
    channel,
    undefined,
  ]);
  // Asking for another music while muted still ends the one before, but the new one is not
  // remembered. That is why the same request succeeds after unmuting.
  sounds.mutedMusic = true;
  expect(sounds.playMusic(MUSIC_LUZHI)).toBeUndefined();
  expect(sound.destroySound).toHaveBeenCalledWith(MUSIC_BACKGROUND.url);
  sounds.mutedMusic = false;
  expect(sounds.playMusic(MUSIC_LUZHI)).toBe(channel);
});

test('in review some musics are silent and the one before goes on', () => {
  AppConfig.isStopMusice = true;
  sounds.playMusic(MUSIC_BACKGROUND);
  expect(sounds.playMusic(MUSIC_LUZHI)).toBeUndefined();
  expect(sound.destroySound).not.toHaveBeenCalled();
});

test('music that was lowered for a voice rises again, also while muted', () => {
  // This list is live: the calls made below appear in it.
  const volumes = vi.mocked(sound.setMusicVolume).mock.calls;
  sounds.musicVoice = 0.2;
  sounds.mutedMusic = true;
  sounds.musicVoice = 0.5;
  sounds.musicVoice = 1;
  sounds.mutedMusic = false;
  sounds.musicVoice = 1;
  // 0.2 is passed on, 0.5 is ignored while muted, 1 is taken even then, and the second 1 changes
  // nothing.
  expect(volumes).toEqual([[0.2], [1]]);
});

test('effects are silent while muted or in the background, which is asked when they are ordered', () => {
  const play = vi.mocked(sound.playSound);
  sounds.mutedSound = true;
  sounds.playSound(SOUND_2);
  sounds.mutedSound = false;
  services.isBlur = true;
  sounds.playSound(SOUND_2);
  services.isBlur = false;
  sounds.playSound(SOUND_2, 1, null, null, 0, 350);
  // Both wait for the same method, and the second must not replace the first. The game goes into
  // the background before they are due, yet they play, as that is asked only when they are
  // ordered.
  sounds.playSound(SOUND_2, 2, null, null, 5, 350);
  services.isBlur = true;
  expect(play).not.toHaveBeenCalled();
  clock.step(351);
  timer.update();
  expect(play.mock.calls).toEqual([
    [SOUND_2.url, 1, null, 0],
    [SOUND_2.url, 2, null, 5],
  ]);
});

test('an effect is freed twenty seconds after it began, or soon after it was stopped', () => {
  const sweepAfter = (ms: number) => {
    clock.step(ms);
    RefAsset.update();
    return vi.mocked(sound.destroySound).mock.calls.length;
  };
  sounds.playSound(SOUND_2, 0);
  // At exactly 20000 ms the sound still stays, because the limit itself does not count as passed.
  // The sweep a second later frees it.
  expect([sweepAfter(20000), sweepAfter(1000)]).toEqual([0, 1]);
  sounds.playSound(SOUND_2);
  sounds.stopSound(SOUND_2);
  // A stopped sound has no time left to wait, so the next sweep takes it: the second one destroyed
  // in this test.
  expect(sweepAfter(1000)).toBe(2);
});

test('variants take turns', () => {
  const urls = [0, 0.99].map((value) => {
    host.random = () => value;
    // The address is chosen anew at each reading, here by the fixed random value.
    return SoundMgr.SOUND_1.url;
  });
  expect(urls).toEqual(['sound/sfx_ui_select_01.wav', 'sound/sfx_ui_select_04.wav']);
});

test('effects have common values unless their row says otherwise', () => {
  // Adding or removing a row means changing this number.
  expect(Object.keys(EffectTable).length).toBe(182);
  expect([EffectTable.EFFECT_LIHUA, EffectTable.EFF_PLANE_9]).toEqual([
    { source: 'lihua', fileName: '', frameCount: 14, interval: 12, start: 10000 },
    {
      source: 'anim_plane9',
      fileName: '',
      frameCount: 12,
      interval: 24,
      start: 10000,
      sourcePath: 'maps/map_item/',
      atlasPath: 'custom_atlas/',
    },
  ]);
  expect(SoundMgr[EffectTable.EFFECT_REFRESH.sound!].url).toBe('sound/sfx_ui_Refresh_01.wav');
});
