import type { Handler } from '../../engine/events/Handler';
import type { SoundChannel } from '../../engine/sound/SoundChannel';
import { sound } from '../../engine/sound/SoundManager';
import { timer } from '../../engine/time/Timer';
import { app } from '../app';
import { AppConfig } from '../platform/AppConfig';
import { SoundAsset } from './SoundAsset';
import { type Sound, sounds } from './sounds';

declare module '../app' {
  interface AppServices {
    /** The player has put the game into the background. */
    readonly isBlur: boolean;
  }
}

class Player {
  private _mutedMusic = false;
  private _mutedSound = false;
  private _musicUrl = '';
  private _voice = 1;

  get mutedMusic(): boolean {
    return this._mutedMusic;
  }
  set mutedMusic(isMuted: boolean) {
    this._mutedMusic = isMuted;
    sound.musicMuted = isMuted;
  }

  get mutedSound(): boolean {
    return this._mutedSound;
  }
  set mutedSound(isMuted: boolean) {
    this._mutedSound = isMuted;
    sound.soundMuted = isMuted;
  }

  /**
   * Volume of the music, as it is lowered while somebody speaks. While muted only the full volume is taken.
   */
  set musicVoice(volume: number) {
    if ((this._mutedMusic && volume !== 1) || volume === this._voice) return;
    this._voice = volume;
    sound.setMusicVolume(volume);
  }

  playMusic(music: Sound, loops = 0, done?: Handler | null, start = 0): SoundChannel | undefined {
    return this.playMusicUrl(music.url, loops, done, start);
  }

  /** Plays a music in place of the one before, unless it is that one; 0 `loops` have no end. */
  playMusicUrl(url: string, loops = 0, done?: Handler | null, start = 0): SoundChannel | undefined {
    if ((AppConfig.isStopMusice && url.includes('cp')) || url === this._musicUrl) return undefined;
    if (this._musicUrl) this.stopMusic();
    if (this._mutedMusic) return undefined;
    this._musicUrl = url;
    return sound.playMusic(url, loops, done, start);
  }

  stopMusic(): void {
    sound.stopMusic();
    if (this._musicUrl) sound.destroySound(this._musicUrl);
    this._musicUrl = '';
  }

  stopAll(): void {
    sound.stopAll();
    this._musicUrl = '';
  }

  playSound(effect: Sound, loops = 1, _done?: unknown, _soundClass?: unknown, start = 0, delay = 0): void {
    this.playSoundUrl(effect.url, loops, _done, _soundClass, start, delay);
  }

  /** Loads effects that must be heard in the moment of a tap. */
  prepare(urls: readonly string[]): void {
    if (!this._mutedSound) for (const url of urls) SoundAsset.Get(url).prepare();
  }

  /** Plays an effect after `delay` milliseconds. Nobody hears when it has ended. */
  playSoundUrl(url: string, loops = 1, _done?: unknown, _soundClass?: unknown, start = 0, delay = 0): void {
    if (this._mutedSound || app.isBlur) return;
    if (delay > 0) timer.once(delay, this, this.start, [url, loops, start], false);
    else this.start(url, loops, start);
  }

  stopSound(effect: Sound): void {
    this.stopSoundUrl(effect.url);
  }

  stopSoundUrl(url: string): void {
    SoundAsset.Get(url).stopSound();
  }

  private start(url: string, loops: number, start: number): void {
    SoundAsset.Get(url).playSound(url, loops, start);
  }
}

/** The sounds and the one music of the game, with every sound under its name: `SoundMgr.SOUND_1`. */
export type SoundMgr = Player;
export const SoundMgr = Object.assign(Player, sounds);
