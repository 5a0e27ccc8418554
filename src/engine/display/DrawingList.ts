import { type BLEND_MODES, Color, earcut, type Matrix, Texture } from 'pixi.js';
import { DrawnMesh } from './render/DrawnMesh';
import type { Sprite } from './Sprite';

const DEGREE = Math.PI / 180;
/** Pixels of a curve that are drawn as a straight line. */
const STEP = 4;

/**
 * What a sprite draws itself, from bottom to top. It may be cleared and drawn anew in every frame: what is on the list
 * is used again in its order.
 */
export class DrawingList {
  readonly meshes: DrawnMesh[] = [];
  private count = 0;

  constructor(
    private readonly sprite: Sprite,
    private readonly changed: () => void,
  ) {}

  /** How many of the meshes are drawn; the others wait for their next use. */
  get size(): number {
    return this.count;
  }

  clear(): void {
    this.count = 0;
    this.changed();
  }

  drawRect(x: number, y: number, width: number, height: number, color: string | number, alpha = 1): void {
    const mesh = this.next();
    mesh.reshape(4);
    mesh.fill(Texture.WHITE, x, y, width, height);
    paint(mesh, color, alpha);
  }

  /** `points` are x and y in turn. */
  drawPolygon(points: readonly number[], color: string | number, alpha = 1): void {
    const mesh = this.next();
    if (!mesh.hasOutline(points)) {
      mesh.reshape(points.length / 2, earcut(points as number[]));
      mesh.positions.set(points);
    }
    paint(mesh, color, alpha);
  }

  /** Angles are in degrees, clockwise from the right. */
  drawPie(
    x: number,
    y: number,
    radius: number,
    from: number,
    to: number,
    color: string | number,
    alpha = 1,
  ): void {
    const steps = Math.max(3, Math.ceil((Math.abs(to - from) * DEGREE * radius) / STEP));
    const mesh = this.next();
    mesh.reshape(steps + 2, fan(steps));
    mesh.positions[0] = x;
    mesh.positions[1] = y;
    for (let i = 0; i <= steps; i++) {
      const angle = (from + ((to - from) * i) / steps) * DEGREE;
      mesh.positions[2 * i + 2] = x + radius * Math.cos(angle);
      mesh.positions[2 * i + 3] = y + radius * Math.sin(angle);
    }
    paint(mesh, color, alpha);
  }

  /** The outline of a circle, half of its line on each side. */
  drawRing(x: number, y: number, radius: number, line: number, color: string | number, alpha = 1): void {
    const mesh = this.next();
    mesh.reshape(2 * CORNERS, band);
    for (let i = 0; i < CORNERS; i++) {
      const angle = (2 * Math.PI * i) / CORNERS;
      for (let side = 0; side < 2; side++) {
        const reach = radius + (side - 0.5) * line;
        mesh.positions[4 * i + 2 * side] = x + reach * Math.cos(angle);
        mesh.positions[4 * i + 2 * side + 1] = y + reach * Math.sin(angle);
      }
    }
    paint(mesh, color, alpha);
  }

  /** Shows a texture in a rectangle, which a matrix may then turn. */
  drawTexture(
    texture: Texture,
    x = 0,
    y = 0,
    width = texture.width,
    height = texture.height,
    matrix?: Matrix,
    alpha = 1,
    blendMode?: BLEND_MODES,
  ): void {
    const mesh = this.next();
    mesh.reshape(4, undefined, blendMode);
    mesh.fill(texture, x, y, width, height, matrix);
    mesh.tint = 0xffffff;
    mesh.alpha = alpha;
  }

  contains(x: number, y: number): boolean {
    for (let i = 0; i < this.count; i++) if (this.meshes[i].contains(x, y)) return true;
    return false;
  }

  /** The rectangle around everything drawn: left, top, right, bottom. */
  bounds(): [number, number, number, number] {
    const around: [number, number, number, number] = [0, 0, 0, 0];
    for (let i = 0; i < this.count; i++) {
      const { positions } = this.meshes[i];
      for (let at = 0; at < positions.length; at++) {
        const axis = at % 2;
        around[axis] = Math.min(around[axis], positions[at]);
        around[axis + 2] = Math.max(around[axis + 2], positions[at]);
      }
    }
    return around;
  }

  private next(): DrawnMesh {
    this.changed();
    this.meshes[this.count] ??= new DrawnMesh(this.sprite);
    return this.meshes[this.count++];
  }
}

const colors = new Map<string | number, number>();

function paint(mesh: DrawnMesh, color: string | number, alpha: number): void {
  let known = colors.get(color);
  if (known === undefined) {
    known = Color.shared.setValue(color).toBgrNumber();
    colors.set(color, known);
  }
  mesh.texture = Texture.WHITE;
  mesh.tint = known;
  mesh.alpha = alpha;
}

/** The corners of a ring, and the triangles between its inner and its outer side. */
const CORNERS = 96;
const band = Array.from({ length: CORNERS }, (_, i) => {
  const [inner, next] = [2 * i, 2 * ((i + 1) % CORNERS)];
  return [inner, inner + 1, next, inner + 1, next, next + 1];
}).flat();

const fans: number[][] = [];

/** The triangles between the first point and each two neighbours of the rest. */
function fan(steps: number): number[] {
  fans[steps] ??= Array.from({ length: steps }, (_, i) => [0, i + 1, i + 2]).flat();
  return fans[steps];
}
