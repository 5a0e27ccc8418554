import { vi } from 'vitest';
import { stage } from '../display/Stage';
import { clock } from '../time/Clock';

const FRAME = 16;

/**
 * Lets time pass, frame by frame, after `clock.manual()`. Only the last frame is drawn: without a graphics card,
 * drawing takes longer than all the rest.
 */
export function pass(ms: number, frame = FRAME): void {
  const drawing = vi.spyOn(stage.renderer, 'render').mockReturnValue();
  for (let left = ms; left > 0; left -= frame) {
    if (left <= frame) drawing.mockRestore();
    clock.step(Math.min(frame, left));
    stage.frame();
  }
}
