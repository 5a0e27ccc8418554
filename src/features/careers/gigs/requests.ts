import { app } from '../../../core/app';
import { type Node, tween } from '../../../engine';
import { type GigRequest, Period, type Period as Periods } from './gigs';

/** Asks something about gigs; some of it about a place or an offer. */
export function askGigs(request: (typeof GigRequest)[keyof typeof GigRequest], what?: number): void {
  app.network.call_tonggao_opt(request, what === undefined ? '' : JSON.stringify([what]));
}

/** What the server keeps of the period. */
export const ofPeriod = (what: keyof typeof Periods): number => app.player.GetStarTongGaoByte(Period[what]);

/** A way out that comes a little later, so that nobody takes it by accident. */
export function fadeIn(button: Node): void {
  button.visible = true;
  button.alpha = 0;
  tween.to(button, { alpha: 1 }, 400, 'sineOut');
}
