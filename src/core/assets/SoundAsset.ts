import { loader } from '../../engine/load/Loader';
import { sound } from '../../engine/sound/SoundManager';
import { clock } from '../../engine/time/Clock';
import { RefAsset } from './RefAsset';

/** A sound effect, which is loaded by playing it and freed some time after it was last started. */
export class SoundAsset extends RefAsset {
  static readonly MAX_FREE_TIME1 = 20000;
  /** As long as a song with its game. */
  static readonly PREPARED_TIME = 120000;

  static override Get(address: string): SoundAsset {
    const url = loader.format(address);
    return (RefAsset._refMap.get(url) as SoundAsset) ?? RefAsset.start(new SoundAsset(url));
  }

  /** Loads the sound, so that it is heard at once when its moment comes. */
  prepare(): void {
    loader.load(this.url, null, null, 'sound');
    this._timeOut = clock.now + SoundAsset.PREPARED_TIME;
  }

  /** Begins anew when it is being played: a sound is never heard twice at once. */
  playSound(address: string, loops = 1, start = 0): void {
    sound.stopSound(address);
    sound.playSound(address, loops, null, start);
    this._timeOut = Math.max(this._timeOut, clock.now + SoundAsset.MAX_FREE_TIME1);
  }

  stopSound(): void {
    sound.stopSound(this.url);
    this.forceMoveRef();
  }

  protected override init(): void {}

  protected override destroy(): void {
    sound.destroySound(this.url);
  }
}
