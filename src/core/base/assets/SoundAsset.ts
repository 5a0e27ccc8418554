import { loader } from '../../../engine/load/Loader';
import { sound } from '../../../engine/sound/SoundManager';
import { clock } from '../../../engine/time/Clock';
import { RefAsset } from './RefAsset';

/** A sound effect, which is loaded by playing it and freed some time after it was last started. */
export class SoundAsset extends RefAsset {
  static readonly MAX_FREE_TIME1 = 20000;

  static override Get(address: string): SoundAsset {
    const url = loader.format(address);
    return (RefAsset._refMap.get(url) as SoundAsset) ?? RefAsset.start(new SoundAsset(url));
  }

  /** Begins anew when it is being played: a sound is never heard twice at once. */
  playSound(address: string, loops = 1, start = 0): void {
    sound.stopSound(address);
    sound.playSound(address, loops, null, start);
    this._timeOut = clock.now + SoundAsset.MAX_FREE_TIME1;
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
