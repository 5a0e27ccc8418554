import { afterEach, vi } from 'vitest';
import { RefAsset } from '../../core/assets/RefAsset';
import { ObjectPool } from '../../core/ObjectPool';
import { stage } from '../display/Stage';
import { loader } from '../load/Loader';
import { textures } from '../load/textures';
import { clock } from '../time/Clock';
import { Timer, timer } from '../time/Timer';
import { Tween, tween } from '../time/Tween';
import { paint } from './painting';

// What has loaded is there at once, however busy the machine: no test has to draw a frame for it.
loader.frameBudget = Number.POSITIVE_INFINITY;

const { loads: underWay } = loader as unknown as { loads: Map<string, { address: string }> };
const { source, format, basePath } = loader;
const { wishes } = textures as unknown as { wishes: Map<object, unknown> };

const assets = RefAsset as unknown as { _refMap: Map<string, RefAsset>; _nextTimer: number };
const pools = ObjectPool as unknown as { _nextUpdateTime: number };

// All browser tests share one page: each leaves it as it found it. A test's own `afterEach` runs before this.
afterEach(() => {
  Object.assign(loader, { source, format, basePath });
  for (const child of stage.removeChildren()) child.destroy();
  // The main screen lets it skip frames, and the next test would read the colours of an older one.
  stage.frameRate = 'fast';
  if (stage.started) {
    stage.halt();
    for (const element of [...document.body.children]) if (element !== stage.canvas) element.remove();
  }
  // Only now: pages that end let go of what they wait for, and some ask for more.
  for (const { address } of underWay.values()) loader.cancelLoad(address);
  // What one test has loaded the next one would find at once.
  for (const [address] of [...loader.loaded()]) loader.clearRes(address);
  assets._refMap.clear();
  // The time that it has let pass is taken back.
  assets._nextTimer = 0;
  pools._nextUpdateTime = 0;
  // Of pictures that were never on the stage.
  wishes.clear();
  // Tasks and motions go, and time starts again.
  Object.assign(timer, new Timer());
  Object.assign(tween, new Tween());
  vi.restoreAllMocks();
  clock.automatic();
  paint(true);
  localStorage.clear();
});
