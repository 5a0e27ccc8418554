import type { SoundChannel } from '../../../engine/sound/SoundChannel';

/** Larger differences are no drift: the song came late, or was stopped by the device. */
const MOST_DRIFT = 250;
/** The part of a small difference that is made up in one frame: nobody sees notes that slide by a hair. */
const PULL = 0.1;

/** Keeps a game and its song together. */
export class SongTime {
  private heard = -1;

  constructor(private readonly channel: SoundChannel | undefined) {}

  start(): void {
    if (!this.channel) return;
    this.channel.volume = 1;
    this.channel.play(0);
  }

  /** How much the game must move to stay with what is heard. A song that is far off goes to where the game is. */
  pull(time: number): number {
    const { channel } = this;
    if (!channel?.playing) return 0;
    const heard = channel.position - channel.delay;
    // A song that stands still, since the device keeps silent, does not stop the game.
    if (heard === this.heard) return 0;
    this.heard = heard;
    const drift = heard - time;
    if (Math.abs(drift) <= MOST_DRIFT) return drift * PULL;
    channel.play(time + channel.delay);
    return 0;
  }
}
