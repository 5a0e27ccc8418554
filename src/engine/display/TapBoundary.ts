import { Container, EventBoundary, Point, type PointData } from 'pixi.js';
import { isNode } from './Node';

/** Something is shown at the point, but no node there takes taps. */
const SHOWN = 'shown';
type Hit = Container | typeof SHOWN | undefined;

const at = new Point();
const local = new Point();

/**
 * Decides which node a tap is for. A node that listens takes the taps on its size and on what it shows. A box that
 * holds such nodes is solid where it shows something: a tap on a window's background does not reach what lies below.
 * Pictures and texts alone let taps pass, so a red dot does not cover its button.
 */
export class TapBoundary extends EventBoundary {
  /** Gets what nobody else takes. */
  fallback: Container | undefined;

  override hitTest(x: number, y: number): Container {
    at.set(x, y);
    const hit = this.rootTarget ? find(this.rootTarget, x, y, at) : undefined;
    return hit && hit !== SHOWN ? hit : (this.fallback as Container);
  }
}

/** `x` and `y` count in the parent of the node, `screen` is the same point in the root. */
function find(node: Container, x: number, y: number, screen: PointData): Hit {
  if (!node.visible || !node.renderable || !node.measurable || node.eventMode === 'none') return undefined;
  if (node.mask instanceof Container && !isInside(node.mask, screen)) return undefined;
  node.updateLocalTransform();
  const { a, b, c, d, tx, ty } = node.localTransform;
  const area = a * d - b * c;
  if (area === 0) return undefined;
  const localX = (d * (x - tx) - c * (y - ty)) / area;
  const localY = (a * (y - ty) - b * (x - tx)) / area;

  let isShown = false;
  for (let i = node.children.length - 1; i >= 0; i--) {
    const hit = find(node.children[i], localX, localY, screen);
    if (hit === SHOWN) isShown = true;
    else if (hit) return hit;
  }
  const takes = node.isInteractive();
  if (node.hitArea) return node.hitArea.contains(localX, localY) ? (takes ? node : SHOWN) : undefined;
  if (isShown || shows(node, localX, localY)) return takes || holdsTaker(node) ? node : SHOWN;
  if (!isNode(node) || !node.isSolid) return undefined;
  return localX >= 0 && localY >= 0 && localX < node.width && localY < node.height ? node : undefined;
}

function shows(
  node: Container & { containsPoint?(point: PointData): boolean },
  x: number,
  y: number,
): boolean {
  return node.containsPoint?.(local.set(x, y)) ?? false;
}

function holdsTaker(node: Container): boolean {
  return node.children.some(
    (child) => child.visible && child.eventMode !== 'none' && (child.isInteractive() || holdsTaker(child)),
  );
}

/** A mask is no part of the picture, and may stand anywhere in it. */
function isInside(mask: Container, screen: PointData): boolean {
  const { x, y } = mask.toLocal(screen);
  return shows(mask, x, y) || mask.children.some((child) => find(child, x, y, screen) !== undefined);
}
