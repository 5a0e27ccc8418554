import { app } from '../../../core/app';
import { TemplateStore } from '../../../templates/TemplateStore';
import { isOver } from './rules';

const now = () => app.now;

/** How long a game still lasts. It waits while the player buys bullets, also if he leaves the window and comes back. */
export class GameTime {
  private end = 0;
  /** When the purchase was opened, in server seconds; 0 while it is closed. */
  private pausedSince = 0;
  /** Filled anew in each frame. */
  private readonly standing = { now: 0, end: 0, bullets: 0, bought: 0, purchases: 0, isBusy: false };

  get isPaused(): boolean {
    return this.pausedSince > 0;
  }
  get left(): number {
    return this.end - now();
  }

  /** The server has said something else of the time. */
  update(): void {
    this.end = app.player.getGameCenterEndTime();
  }

  /** A game has begun or is over: the pauses of the last one don't count for the next. */
  reset(): void {
    this.pausedSince = 0;
    app.player.setGameCenterPauseTime(0);
    this.update();
  }

  wait(isPaused: boolean): void {
    if (isPaused === this.isPaused) return;
    if (isPaused) {
      this.pausedSince = now();
      return;
    }
    const { player } = app;
    player.setGameCenterPauseTime(player.getGameCenterPauseTime() + now() - this.pausedSince);
    this.pausedSince = 0;
    this.update();
  }

  /** `isBusy` tells whether something can still be won with the last bullets. */
  isOver(isBusy: () => boolean): boolean {
    if (this.isPaused) return false;
    const { standing } = this;
    const { player } = app;
    standing.now = now();
    standing.end = this.end;
    standing.bullets = player.GetYxzxBullet();
    standing.bought = player.GetYxzxBuyBulletCount();
    standing.purchases = TemplateStore.getGame_configTempById(1)!.buy_times;
    standing.isBusy = standing.bullets === 0 && isBusy();
    return isOver(standing);
  }
}
