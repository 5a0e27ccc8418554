import type { PointData } from 'pixi.js';
import { app } from '../../../core/app';
import { SoundMgr } from '../../../core/assets/SoundMgr';
import { Button, type Node, stage, Tab, tween } from '../../../engine';

/** The presses under way, by node. */
const presses = new WeakMap<Node, Press>();

/** A node that springs back from a press around its middle; where it stands does not change. */
class Press {
  private size = 1;
  private shiftX = 0;
  private shiftY = 0;

  constructor(
    private readonly node: Node,
    private readonly scaleX: number,
    private readonly scaleY: number,
  ) {}

  get destroyed(): boolean {
    return this.node.destroyed;
  }

  get place(): PointData {
    return { x: this.node.x - this.shiftX, y: this.node.y - this.shiftY };
  }

  /** Part of the scale that the node comes to rest at. */
  get part(): number {
    return this.size;
  }
  set part(value: number) {
    const { node, scaleX, scaleY } = this;
    this.size = value;
    node.scale.set(scaleX * value, scaleY * value);
    const x = (node.width / 2 - node.pivot.x) * scaleX * (1 - value);
    const y = (node.height / 2 - node.pivot.y) * scaleY * (1 - value);
    node.x += x - this.shiftX;
    node.y += y - this.shiftY;
    this.shiftX = x;
    this.shiftY = y;
  }

  start(part: number, ms: number): void {
    tween.clearAll(this.node);
    presses.set(this.node, this);
    this.part = part;
    tween.to(this, { part: 1 }, ms, 'elasticOut', () => presses.delete(this.node));
  }

  stop(): void {
    tween.clearAll(this);
    this.part = 1;
  }
}

/** The feedback of buttons, and of anything else that is tapped. */
export const ButtonTween = {
  /** With the sound of a button. A node that still springs back only sounds. */
  BtnTween(node: Node, scaleX = 1, scaleY = 1): void {
    if (node instanceof Button && !(node.parent instanceof Tab)) app.soundMgr.playSound(SoundMgr.SOUND_1);
    spring(node, scaleX, scaleY, 0.75, 500);
  },

  /** Springs to the given scale, in silence and again with each call. */
  BtnTweenTwo(node: Node, scaleX = 1, scaleY = 1): void {
    if ((node as unknown) === stage) return;
    presses.get(node)?.stop();
    new Press(node, scaleX, scaleY).start(0.75, 500);
  },

  /** Softer, and in silence. */
  BtnTweenThree(node: Node, scaleX = 1, scaleY = 1): void {
    spring(node, scaleX, scaleY, 0.9, 300);
  },

  /** Where a node stands, also while it springs back: for marks that go to what has just been tapped. */
  placeOf(node: Node): PointData {
    return presses.get(node)?.place ?? node;
  },

  /** A box springs up into its place. */
  openBox(box: Node): void {
    const { y } = box;
    tween.clearAll(box);
    box.y = y + 70;
    tween.to(box, { y }, 500, 'elasticOut');
  },
};

function spring(node: Node, scaleX: number, scaleY: number, part: number, ms: number): void {
  if ((node as unknown) === stage || presses.has(node)) return;
  new Press(node, restScale(node.scale.x, scaleX), restScale(node.scale.y, scaleY)).start(part, ms);
}

/** A mirrored node comes to rest at its full size, unless the caller wants another one. */
const restScale = (now: number, wanted: number) => (now < 0 && wanted === 1 ? -1 : now);
