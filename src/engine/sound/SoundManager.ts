import { EngineEvent } from '../events/EngineEvent';
import { Handler } from '../events/Handler';
import { loader } from '../load/Loader';
import { host } from '../platform/host';
import { timer } from '../time/Timer';
import { SoundChannel } from './SoundChannel';

interface Output {
  context: AudioContext;
  effects: GainNode;
  music: GainNode;
}

/**
 * Plays sound effects, and one music at a time. Before the player's first tap a browser is silent: music begins
 * with that tap, effects from before are left out. A sound that cannot be played is over at once.
 */
export class SoundManager {
  private output: Output | undefined;
  private readonly channels = new Set<SoundChannel>();
  private music: SoundChannel | undefined;
  private tapped = false;
  private isSoundMuted = false;
  private isMusicMuted = false;
  private volume = 1;

  constructor() {
    loader.readers.sound = {
      read: async (address, fetch) => {
        const bytes = await (await fetch(address)).arrayBuffer();
        return this.open()!.context.decodeAudioData(bytes);
      },
    };
    // Not only the first tap: some devices fall silent again after a phone call.
    for (const type of ['pointerdown', 'pointerup', 'touchend', 'keydown']) {
      globalThis.addEventListener?.(type, () => this.wake(), { capture: true });
    }
    host.on(EngineEvent.VISIBILITY_CHANGE, this, this.followVisibility);
  }

  /** Plays an effect `loops` times, 0 without end, from `start` milliseconds; `done` runs when it has ended. */
  playSound(address: string, loops = 1, done?: Handler | null, start = 0): SoundChannel | undefined {
    const output = this.open();
    if (this.isSoundMuted || !output || !(this.tapped || output.context.state === 'running'))
      return undefined;
    return this.play(address, output.effects, loops, done, start);
  }

  /** Plays a music in place of the one before. */
  playMusic(address: string, loops = 0, done?: Handler | null, start = 0): SoundChannel {
    this.stopMusic();
    this.music = this.play(address, this.open()?.music, loops, done, start);
    return this.music;
  }

  /** Ends the effects of an address. */
  stopSound(address: string): void {
    const key = loader.format(address);
    for (const channel of this.channels)
      if (channel.address === key && channel !== this.music) channel.stop();
  }

  stopMusic(): void {
    this.music?.stop();
  }

  stopAll(): void {
    for (const channel of this.channels) channel.stop();
  }

  /** Ends a sound wherever it is played, and frees it. */
  destroySound(address: string): void {
    const key = loader.format(address);
    for (const channel of this.channels) if (channel.address === key) channel.stop();
    loader.cancelLoad(address);
    loader.clearRes(address);
  }

  /** No effect starts while this is on, and none is heard. */
  get soundMuted(): boolean {
    return this.isSoundMuted;
  }
  set soundMuted(value: boolean) {
    this.isSoundMuted = value;
    this.adjust();
  }

  /** Music goes on unheard while this is on. */
  get musicMuted(): boolean {
    return this.isMusicMuted;
  }
  set musicMuted(value: boolean) {
    this.isMusicMuted = value;
    this.adjust();
  }

  setMusicVolume(value: number): void {
    this.volume = value;
    this.adjust();
  }

  /** Sounds that are played or wait for their file. */
  get size(): number {
    return this.channels.size;
  }

  private play(
    address: string,
    output: GainNode | undefined,
    loops: number,
    done: Handler | null | undefined,
    start: number,
  ): SoundChannel {
    const channel = new SoundChannel(loader.format(address), output, loops, start, done, (gone) => {
      this.channels.delete(gone);
      if (this.music === gone) this.music = undefined;
    });
    this.channels.add(channel);
    if (output) loader.load(address, Handler.create(channel, channel.load), null, 'sound');
    else timer.callLater(channel, channel.load);
    return channel;
  }

  /** Made when the first sound is wanted. A device without sound gives none, and all stays silent. */
  private open(): Output | undefined {
    if (this.output || !globalThis.AudioContext) return this.output;
    try {
      const context = new AudioContext();
      const [effects, music] = [context.createGain(), context.createGain()];
      effects.connect(context.destination);
      music.connect(context.destination);
      effects.gain.value = this.isSoundMuted ? 0 : 1;
      music.gain.value = this.isMusicMuted ? 0 : this.volume;
      this.output = { context, effects, music };
      // A busy browser may call it running after it has been silenced, and would then not start it again.
      context.onstatechange = () => {
        if (host.background && context.state === 'running') this.followVisibility();
      };
      if (host.background) this.followVisibility();
    } catch (error) {
      console.error('[E] no sound', error);
    }
    return this.output;
  }

  private adjust(): void {
    if (!this.output) return;
    const { context, effects, music } = this.output;
    // A short glide: a jump would be heard as a click.
    effects.gain.setTargetAtTime(this.isSoundMuted ? 0 : 1, context.currentTime, 0.02);
    music.gain.setTargetAtTime(this.isMusicMuted ? 0 : this.volume, context.currentTime, 0.05);
  }

  private wake(): void {
    this.tapped = true;
    if (!host.background) this.output?.context.resume().catch(() => {});
  }

  private followVisibility(): void {
    const change = host.background ? this.output?.context.suspend() : this.output?.context.resume();
    change?.catch(() => {});
  }
}

export const sound = new SoundManager();
