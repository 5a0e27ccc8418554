/*
 * Shows running buffs as icons in a row and animates their arrival. `show` puts the icon into the
 * box unseen and sends a clock from the middle of the page to it; when the clock lands, `isShow`
 * hands the icon over to `update`. From then on `update` lines it up with the other one and takes
 * it away once it no longer runs.
 */
import { type Box, timer, tween } from '../../../engine';
import { ShootingBuffIcon } from './ShootingBuffIcon';
import { ShootingPropEffect } from './ShootingPropEffect';

/**
 * Milliseconds between two layouts, the gap between icons, and milliseconds that an icon takes to
 * slide.
 */
const [EVERY, SPACE, MOVE] = [200, 5, 300];
const CENTRE = { x: 360, y: 640 };
const [WAIT, FLY, SMALL] = [500, 800, 0.1];

/** What helps now, side by side. Each begins as a clock in the middle of the page that flies here. */
export class BuffRow {
  /**
   * The place in the list is the kind, so showing a kind again restarts its icon instead of adding
   * a second one.
   */
  private readonly icons = [0, 1].map((kind) => new ShootingBuffIcon(kind));
  private readonly effects = [0, 1].map(() => new ShootingPropEffect());
  private since = 0;

  constructor(
    private readonly box: Box,
    /** Holds the clocks, in the coordinates of the page. */
    private readonly stage: Box,
  ) {}

  show(kind: number, end: number, seconds: number): void {
    const { box, stage } = this;
    const icon = this.icons[kind];
    // A slide that still runs would pull the icon away from the place set below.
    tween.clearAll(icon);
    icon.setData(end);
    icon.visible = false;
    // This holds when both clocks are in use: the icon then appears with the next layout, without
    // a flight.
    icon.isShow = true;
    icon.position.set(icon.width / 2, box.height / 2);
    box.addChildAt(icon, 0);
    const effect = this.effects.find(({ parent }) => !parent);
    if (!effect) return;
    icon.isShow = false;
    effect.setData(seconds);
    effect.scaleBoth(1);
    effect.position.copyFrom(CENTRE);
    stage.addChild(effect);
    // The timer belongs to the effect, so that `clear` can cancel a clock that is still waiting.
    effect.playAnim(() => timer.once(WAIT, effect, () => this.fly(effect, icon)));
  }

  update(dt: number): void {
    for (const icon of this.icons) icon.update(dt);
    this.since += dt;
    if (this.since < EVERY) return;
    this.since = 0;
    let x = 0;
    for (const icon of this.icons) {
      if (!icon.parent || !icon.isShow) continue;
      if (!icon.isRun) {
        icon.isShow = false;
        icon.removeSelf();
        continue;
      }
      // With two icons 60 wide, the centres lie at 30 and 95. When the first one ends, the second
      // slides from 95 to 30.
      const place = x + icon.width / 2;
      if (icon.visible && Math.abs(place - icon.x) >= 1) {
        tween.clearAll(icon);
        tween.to(icon, { x: place }, MOVE, 'sineOut');
      } else if (!icon.visible) icon.x = place;
      icon.visible = true;
      x += icon.width + SPACE;
    }
  }

  clear(): void {
    for (const node of [...this.icons, ...this.effects]) {
      tween.clearAll(node);
      node.removeSelf();
    }
    // Otherwise a waiting clock would begin its flight after the row was cleared.
    for (const effect of this.effects) timer.clearAll(effect);
    for (const icon of this.icons) icon.isShow = icon.isRun = false;
  }

  destroy(): void {
    this.clear();
    for (const node of [...this.icons, ...this.effects]) node.destroy();
  }

  private fly(effect: ShootingPropEffect, icon: ShootingBuffIcon): void {
    // The icon's position counts in the box and the clock's in the stage, so it has to be
    // converted before the flight.
    const to = this.stage.toLocal(icon.position, this.box);
    tween.to(effect, { x: to.x, y: to.y, scaleX: SMALL, scaleY: SMALL }, FLY, 'sineOut', () => {
      icon.isShow = true;
      effect.removeSelf();
    });
  }
}
