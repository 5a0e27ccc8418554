import { afterEach, vi } from 'vitest';
import { stage } from '../display/Stage';
import { loader } from '../load/Loader';
import { clock } from '../time/Clock';
import { Timer, timer } from '../time/Timer';
import { Tween, tween } from '../time/Tween';

// What has loaded is there at once, however busy the machine: no test has to draw a frame for it.
loader.frameBudget = Number.POSITIVE_INFINITY;

const { loads: underWay } = loader as unknown as { loads: Map<string, { address: string }> };

// All browser tests share one page: each leaves it as it found it. A test's own `afterEach` runs before this.
afterEach(() => {
  for (const { address } of underWay.values()) loader.cancelLoad(address);
  for (const child of stage.removeChildren()) child.destroy();
  if (stage.started) {
    stage.halt();
    for (const element of [...document.body.children]) if (element !== stage.canvas) element.remove();
  }
  // Tasks and motions go, and time starts again.
  Object.assign(timer, new Timer());
  Object.assign(tween, new Tween());
  clock.automatic();
  vi.restoreAllMocks();
  localStorage.clear();
});
