import { app } from '../../../core/app';
import type { Node, Sprite } from '../../../engine';
import { clock } from '../../../engine/time/Clock';
import { SceneCamera } from '../../../map/camera/SceneCamera';
import { EXIT, isAt } from './floor';
import { type Dice, ShowroomVisitor } from './ShowroomVisitor';

const [WIDTH, HEIGHT] = [712, 1179];
const [FIRST, NEXT] = [1000, 5000];
const CROWD = 4;
/** A hall that nobody has seen for a while does not make up for all of it. */
const LONGEST_PAUSE = 500;

/** Those who walk through the hall that is shown. */
export class ShowroomVisitors {
  readonly visitors: ShowroomVisitor[] = [];
  /** The places of the hall that have a car: without any nobody comes. */
  shown: readonly number[] = [];
  private wait = FIRST;
  private time = clock.now;
  private readonly camera = new SceneCamera();

  constructor(
    private readonly layer: Sprite,
    private readonly lights: Node,
    private readonly onPaid: () => void,
    private readonly dice: Dice = Math.random,
  ) {
    this.camera.setSize(WIDTH, HEIGHT);
    this.camera.setMapSize(WIDTH, HEIGHT);
    this.camera.focusPos = { x: 0, y: 0 };
  }

  /** A frame of the screen. */
  update(): void {
    const elapsed = Math.min(clock.now - this.time, LONGEST_PAUSE);
    this.time = clock.now;
    this.step(elapsed);
  }

  step(ms: number): void {
    const { camera, layer, visitors, shown } = this;
    camera.update();
    layer.graphics.clear();
    visitors.sort(byDepth);
    for (let i = 0; i < visitors.length; i++) {
      const visitor = visitors[i];
      visitor.update(ms, layer, shown);
      if (!isAt(visitor.ava, EXIT)) continue;
      visitor.clear();
      visitors.splice(i--, 1);
    }
    if (this.wait < 0) this.welcome();
    this.wait -= ms;
  }

  clear(): void {
    for (const visitor of this.visitors.splice(0)) visitor.clear();
    this.layer.graphics.clear();
  }

  private welcome(): void {
    const { visitors, shown, dice, camera, lights, onPaid } = this;
    this.wait = NEXT;
    if (shown.length === 0 || visitors.length >= CROWD) return;
    const { GUKE_ASSET } = app.pveMgr;
    const asset = GUKE_ASSET[Math.floor(dice() * GUKE_ASSET.length)];
    visitors.push(new ShowroomVisitor(asset, camera, lights, onPaid, dice));
  }
}

const byDepth = (a: ShowroomVisitor, b: ShowroomVisitor) => a.ava.y - b.ava.y || b.ava.x - a.ava.x;
