import { app } from '../../core/app';
import { timer } from '../../engine/time/Timer';

/** How much later than expected somebody may free the input. */
const GRACE = 3000;

function setInput(isFree: boolean): void {
  for (const view of [app.uiRoot, app.mainScene]) if (view) view.mouseEnabled = isFree;
}

/** Nobody taps anything for some time. If whoever asked for that does not come back, taps count again anyway. */
export function holdInput(ms: number): void {
  setInput(false);
  timer.once(ms + GRACE, setInput, setInput, [true]);
}

export function freeInput(): void {
  timer.clearAll(setInput);
  setInput(true);
}
