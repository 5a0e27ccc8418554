import type { Handler } from '../events/Handler';

/** One sound while it is played. It can be used before its file has come: then it starts as it was last told. */
export class SoundChannel {
  /** The part of the sound in seconds, all loops together, that was heard when it last began to play. */
  private heard: number;
  private begun = 0;
  private paused = false;
  private ended = false;
  private buffer: AudioBuffer | undefined;
  private source: AudioBufferSourceNode | undefined;
  private readonly gain: GainNode | undefined;

  /** `start` counts milliseconds; with 0 `loops` the sound has no end. */
  constructor(
    /** The formatted address of the sound. */
    readonly address: string,
    private readonly output: AudioNode | undefined,
    private readonly loops: number,
    private readonly start: number,
    private readonly done: Handler | null | undefined,
    private readonly left: (channel: SoundChannel) => void,
  ) {
    this.heard = start / 1000;
    this.gain = output?.context.createGain();
  }

  get volume(): number {
    return this.gain?.gain.value ?? 0;
  }
  set volume(value: number) {
    if (this.gain) this.gain.gain.value = value;
  }

  get playing(): boolean {
    return this.source !== undefined;
  }

  /** Milliseconds into the sound. */
  get position(): number {
    const { buffer } = this;
    const heard = this.source ? this.heard + this.output!.context.currentTime - this.begun : this.heard;
    return (buffer ? heard % buffer.duration : heard) * 1000;
  }

  /** Milliseconds until the player hears what is played now: long with wireless headphones. */
  get delay(): number {
    const context = this.output?.context as AudioContext | undefined;
    return 1000 * (context?.outputLatency || context?.baseLatency || 0);
  }

  /** Plays from the start, or from another place in milliseconds. */
  play(from = this.start): void {
    this.halt();
    this.heard = from / 1000;
    this.resume();
  }

  pause(): void {
    this.halt();
    this.paused = true;
  }

  resume(): void {
    this.paused = false;
    this.begin();
  }

  /** Ends the sound for good, without its handler. */
  stop(): void {
    if (this.ended) return;
    this.ended = true;
    this.halt();
    this.gain?.disconnect();
    this.left(this);
  }

  /** The file has come, or nothing in its place: then the sound is over. */
  load(buffer: AudioBuffer | undefined): void {
    if (this.ended) return;
    this.buffer = buffer;
    if (buffer) this.begin();
    else this.finish();
  }

  private begin(): void {
    const { buffer, gain, output, loops, heard } = this;
    if (!buffer || !gain || !output || this.paused || this.ended || this.source) return;
    const { context } = output;
    const source = new AudioBufferSourceNode(context, { buffer, loop: true });
    source.connect(gain).connect(output);
    source.onended = () => this.finish();
    source.start(0, heard % buffer.duration);
    if (loops > 0) source.stop(context.currentTime + Math.max(loops * buffer.duration - heard, 0));
    this.source = source;
    this.begun = context.currentTime;
  }

  private halt(): void {
    const { source } = this;
    if (!source) return;
    this.heard += this.output!.context.currentTime - this.begun;
    this.source = undefined;
    source.onended = null;
    source.stop();
    source.disconnect();
  }

  private finish(): void {
    this.stop();
    this.done?.run();
  }
}
