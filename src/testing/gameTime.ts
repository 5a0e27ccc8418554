import { Session } from '../app/session/Session';
import { app } from '../core/app';
import { clock, stage, timer } from '../engine';
import { Pending } from '../engine/net/request';
import { paint } from '../engine/testing/painting';
import { keepUnseen } from './unseenPictures';

const FRAME = 50;
/** The longest frame while a file is under way. */
const CREEP = 1;
/** Between frames while the game's own server has to answer in time: that is no faster than a player's time. */
const PAUSE = 90;
/** The same while the game waits for an answer: shorter, since some tests wait in vain. */
const SHORT_PAUSE = 15;
const PATIENCE = 100_000;

/**
 * Time that passes only while a test waits, and then as fast as the processor can. Frames are prepared as ever, but
 * nothing is painted: without a graphics card that takes longer than all the rest. Nor has the device any sound.
 */
export function holdTime(): void {
  Reflect.deleteProperty(globalThis, 'AudioContext');
  paint(false);
  keepUnseen();
  stage.run = () => clock.manual();
}

let last = 0;

/**
 * One frame, of at most so many milliseconds; the answer is how many it were. While a file is under way time passes no
 * faster than outside: no busy machine makes its server look silent.
 */
function frame(most = FRAME): number {
  const now = performance.now();
  const ms = Math.min(most, isWaitingFor(Pending) ? Math.min(now - last, CREEP) : FRAME);
  last = now;
  clock.step(ms);
  stage.frame();
  return ms;
}

export async function pass(ms: number): Promise<void> {
  for (let left = ms; left > 0; ) {
    left -= frame(left);
    if (isWaitingFor(Pending)) await hearOthers();
  }
}

/** Lets time pass until there is something, which becomes the answer; undefined when it does not come. */
export async function until<T>(look: () => T): Promise<T | undefined> {
  const start = performance.now();
  let found = look();
  while (!found && performance.now() - start < PATIENCE) {
    if (stage.started) frame();
    const pause = isWaitingFor(Session) ? PAUSE : isAsking() ? SHORT_PAUSE : 0;
    if (pause > 0) await new Promise((resolve) => setTimeout(resolve, pause));
    else await hearOthers();
    found = look();
  }
  return found || undefined;
}

const { port1, port2 } = new MessageChannel();

/** Lets answers and events come in. A timeout would take four milliseconds. */
function hearOthers(): Promise<unknown> {
  return new Promise((resolve) => {
    port2.onmessage = resolve;
    port1.postMessage(0);
  });
}

/** The login waits for its server, which is no faster for a game whose time flies. */
const isAsking = (): boolean =>
  (app as unknown as { session?: Session } | undefined)?.session?.isAsking ?? false;

function isWaitingFor(kind: typeof Session | typeof Pending): boolean {
  const { tasks } = timer as unknown as { tasks: { caller: unknown; gone: boolean }[] };
  return tasks.some(({ caller, gone }) => !gone && caller instanceof kind);
}
