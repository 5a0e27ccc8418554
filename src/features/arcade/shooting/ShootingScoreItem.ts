/*
 * Shows the points of a hit in one of two animated views, normal or critical, and calls back when
 * the animation stops. Both views are made once and reused by each setData.
 */
import { Box, EngineEvent } from '../../../engine';
import { createPageView } from '../../../ui/page/createPageView';

/** The points of a hit rise into the air. */
export class ShootingScoreItem extends Box {
  private readonly normal = this.addChild(createPageView('component.YouXiZhongXinT_JF1UI'));
  private readonly critical = this.addChild(createPageView('component.YouXiZhongXinT_JF2UI'));
  private done: (() => void) | undefined;

  constructor() {
    super();
    // Both views share one handler, as setData plays only one of them.
    for (const { ani1 } of [this.normal, this.critical]) ani1.on(EngineEvent.STOPPED, this, this.finish);
  }

  setData(isCritical: boolean, points: number, done: () => void): void {
    const shown = isCritical ? this.critical : this.normal;
    this.done = done;
    this.normal.visible = !isCritical;
    this.critical.visible = isCritical;
    shown.clip_Num.value = `+${points}`;
    shown.ani1.play(0, false);
  }

  private finish(): void {
    const { done } = this;
    // Cleared first, so done may reuse this item at once.
    this.done = undefined;
    done?.();
  }
}
