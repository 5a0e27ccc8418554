import type { Timeline } from '../animation/Timeline';
import { Box } from '../display/Node';

/** What a scene describes. Its named controls and its animations are fields. */
export class View extends Box {
  /** Animations of the scene by name. */
  readonly timelines: Record<string, Timeline> = {};

  protected override onDestroy(): void {
    for (const timeline of Object.values(this.timelines)) timeline.stop();
  }
}
