import { Session } from '../core/app/session/Session';
import { clock, stage, timer } from '../engine';
import { paint } from '../engine/testing/painting';

const FRAME = 50;
/** Between frames while the server has to answer in time: no busy machine makes it look silent. */
const PAUSE = 10;
const PATIENCE = 60_000;

/**
 * Time that passes only while a test waits, and then as fast as the processor can. Frames are prepared as ever, but
 * nothing is painted: without a graphics card that takes longer than all the rest.
 */
export function holdTime(): void {
  paint(false);
  stage.run = () => clock.manual();
}

function frame(): void {
  clock.step(FRAME);
  stage.frame();
}

export function pass(ms: number): void {
  for (let left = ms; left > 0; left -= FRAME) frame();
}

/** Lets time pass until there is something, which becomes the answer; undefined when it does not come. */
export async function until<T>(look: () => T): Promise<T | undefined> {
  const { port1, port2 } = new MessageChannel();
  const start = performance.now();
  let found = look();
  while (!found && performance.now() - start < PATIENCE) {
    if (stage.started) frame();
    await new Promise((resolve) => {
      port2.onmessage = resolve;
      if (isAnswerDue()) setTimeout(resolve, PAUSE);
      else port1.postMessage(0);
    });
    found = look();
  }
  port1.close();
  return found || undefined;
}

function isAnswerDue(): boolean {
  const { tasks } = timer as unknown as { tasks: { caller: unknown }[] };
  return tasks.some(({ caller }) => caller instanceof Session);
}
