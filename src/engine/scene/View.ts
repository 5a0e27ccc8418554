import type { Timeline } from '../animation/Timeline';
import { Box, type Node } from '../display/Node';

/** What a scene describes. Its named controls and its animations are fields. */
export class View extends Box {
  /** Animations of the scene by name. */
  readonly timelines: Record<string, Timeline> = {};
  /** Its named controls, also those that lie elsewhere by now. */
  readonly named: Node[] = [];

  protected override onDestroy(): void {
    for (const timeline of Object.values(this.timelines)) timeline.stop();
    // What was taken out, as the parts of tabs that are closed, has nobody else who would end it.
    for (const node of this.named) if (!node.parent) node.destroy();
  }
}
