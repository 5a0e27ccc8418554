import { app } from '../../../core/app';
import { timer } from '../../../engine';

const LOOK = 1000;
/** The answer would have come by then. */
const PATIENCE = 60;

/**
 * Tells the server how a fight has ended. If the line breaks before that was heard, it is told once more on the next
 * one; the server takes it only once.
 */
export function tellOutcome(tell: () => void, isHeard: () => boolean): void {
  const company = app.player.guid;
  const key = {};
  let wasLost = false;
  let looks = 0;
  const look = () => {
    // What the player has says nothing before it has come again.
    const isThere = app.network.connected && app.isPlayerInit;
    if (app.player?.guid !== company || ++looks > PATIENCE || (isThere && isHeard())) timer.clearAll(key);
    else if (!isThere) wasLost = true;
    else if (wasLost) {
      timer.clearAll(key);
      tell();
    }
  };
  tell();
  timer.loop(LOOK, key, look);
}
