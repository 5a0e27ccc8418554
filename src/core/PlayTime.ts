import { EngineEvent } from '../engine/events/EngineEvent';
import { host } from '../engine/platform/host';
import { clock } from '../engine/time/Clock';

/**
 * The time of a game, taken from the clock and not from frames. It stands still as long as there is a reason: a window
 * that covers the game, or a player who looks away, for the music stops then too.
 */
export class PlayTime {
  private readonly reasons = new Set<string>();
  private played = 0;
  private since = clock.now;

  constructor() {
    host.on(EngineEvent.VISIBILITY_CHANGE, this, this.follow);
    this.follow();
  }

  get isRunning(): boolean {
    return this.reasons.size === 0;
  }

  /** Milliseconds played until the current frame. */
  get now(): number {
    return this.at(clock.now);
  }

  /** The same until the last moment whose taps have all reached the game: nothing is lost before them. */
  get heard(): number {
    return this.at(clock.heard);
  }

  /** Milliseconds played until a moment of the clock, as the time of a tap. */
  at(moment: number): number {
    return this.played + (this.isRunning ? Math.max(moment - this.since, 0) : 0);
  }

  /** Stops now, or where the game had come to when it should have stopped. */
  stop(reason: string, played = this.at(clock.timeOf(performance.now()))): void {
    if (this.isRunning) this.played = played;
    this.reasons.add(reason);
  }

  go(reason: string): void {
    if (!this.reasons.delete(reason) || !this.isRunning) return;
    // Not the time of the last frame: that may be from before the player looked away.
    this.since = clock.timeOf(performance.now());
  }

  /** What the game is played to is so far ahead of it. */
  shift(by: number): void {
    this.played += by;
  }

  /** The game is over. */
  end(): void {
    host.off(EngineEvent.VISIBILITY_CHANGE, this, this.follow);
  }

  private follow(): void {
    if (host.background) this.stop('away');
    else this.go('away');
  }
}
