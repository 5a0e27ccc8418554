import type { PointData } from 'pixi.js';
import { app } from '../../../core/app';
import { EffectTable } from '../../../core/assets/EffectTable';
import { DESIGN_WIDTH } from '../../../core/design';
import { createView, isNode, List, type Node, Tab, timer, type View } from '../../../engine';
import { EffectSprite } from '../../effects/EffectSprite';

/** Below this the hand would leave the screen: it points from below. */
const LOWEST = 1190;
const HAND_WIDTH = 135;

/** The hand that points at what the player should tap next. */
export class GuidePointer {
  private readonly hand = createView('component.XinShouYinDao_ShouUI');
  private readonly effect = new EffectSprite(EffectTable.EFFECT_YINDAO, true);

  constructor(private readonly view: View) {
    this.hand.mouseEnabled = false;
    this.effect.blendMode = 'add';
  }

  /** The hand goes with the control, which may still slide to its place or lie behind another tab. */
  pointAt(target: Node): void {
    const { view, hand, effect } = this;
    view.addChild(effect, hand);
    effect.play(true);
    hand.ani1.play(0, true);
    this.follow(target);
    timer.frameLoop(1, this, this.follow, [target]);
  }

  destroy(): void {
    timer.clearAll(this);
    this.hand.destroy();
    this.effect.destroy();
  }

  private follow(target: Node): void {
    if (target.destroyed) return;
    const { view, hand, effect } = this;
    hand.visible = effect.visible = isSeen(target, view);
    placeHand(hand, effect, view.toLocal({ x: target.width / 2, y: target.height / 2 }, target));
  }
}

/** Puts a hand and its glow at what it points at, from the side on which the screen has room for it. */
export function placeHand(hand: Node, glow: Node, { x, y }: PointData): void {
  const isLow = y > LOWEST + app.bottom_offsetY;
  const shift = isLow ? 0 : 10;
  hand.position.set(x, y);
  glow.position.set(x + shift, y + shift);
  hand.angle = isLow ? 210 : x + HAND_WIDTH >= DESIGN_WIDTH ? 30 : 0;
}

/** Whether a node belongs to a page or view and is not hidden there. */
export function isSeen(node: Node, page: Node): boolean {
  let outer: Node | null = node;
  while (outer?.visible && outer !== page) outer = outer.parent as Node | null;
  return outer === page;
}

/**
 * The control that a path names: "btn_go", "view_box,btn_go", "btn_tab,1" for a tab, and "list,0,btn_go" or
 * "view_box,list,0,btn_go" for the cell of a list.
 */
export function findTarget(view: View, path: string): Node | undefined {
  let found: Node | undefined = view;
  for (const part of path.split(',')) found = found && step(found, part);
  return found;
}

function step(parent: Node, part: string): Node | undefined {
  if (parent instanceof List) return parent.getCell(Number(part)) ?? undefined;
  if (parent instanceof Tab) return parent[`item${Number(part)}`];
  // The controls of a cell are those of the view in it.
  const holder = (parent as { viewUI?: Node }).viewUI ?? parent;
  const control = (holder as Node & Record<string, unknown>)[part];
  return isNode(control) ? control : (holder.getChildByName(part) ?? undefined);
}
