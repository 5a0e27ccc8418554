import { MathUtil } from '../../../core/math/MathUtil';
import { type Node, tween } from '../../../engine';
import { FlyingNotes } from '../../../ui/effects/FlyingNotes';
import { inFansColor } from './clubLook';

const [FEW, MANY] = [10, 20];
const HEARTS = 14;
const RISE = 1500;
/** The journeys, the fans whom they bring, and the club that they belong to. */
const burst = { from: { x: 360, y: 984 }, to: { x: 200, y: 796 } };
const titleBurst = { from: { x: 360, y: 984 }, to: { x: 110, y: 656 } };

/** What the fans do when their star comes back: notes fly to the new ones, and hearts rise from the crowd. */
export class FansEffect {
  private readonly notes: FlyingNotes;

  constructor(layer: Node) {
    this.notes = new FlyingNotes(layer);
  }

  cheer(artist: number, hasRisen = false): void {
    if (hasRisen) this.throw(titleBurst);
    this.throw(burst);
    this.sendHearts(artist);
  }

  sendHearts(artist: number): void {
    for (let i = 0; i < HEARTS; i++) {
      const x = 40 + (640 / HEARTS) * (i + 0.5);
      const heart = this.notes.take(
        { x, y: MathUtil.randomRange(470, 560) },
        0.5 + 0.1 * MathUtil.randomRange(0, 8),
        inFansColor('tu_xin', artist),
      );
      heart.angle = MathUtil.randomRange(-20, 20);
      const ms = RISE + MathUtil.randomRange(0, 700);
      const wait = MathUtil.randomRange(0, 500);
      const up = { x: x + MathUtil.randomRange(-50, 50), y: MathUtil.randomRange(140, 260) };
      tween.to(heart, up, ms, 'sineOut', () => this.notes.release(heart), wait);
    }
  }

  destroy(): void {
    this.notes.destroy();
  }

  private throw(way: typeof burst): void {
    for (let i = MathUtil.randomRange(FEW, MANY); i > 0; i--)
      this.notes.throw({ ...way, angle: MathUtil.randomRange(0, 7) });
  }
}
