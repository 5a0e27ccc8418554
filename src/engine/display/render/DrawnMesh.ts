/*
 * Keeps the triangles, texture and colour of one batched element, which the batcher reads through
 * the fields and getters. `reshape` comes first and sizes the arrays; then the points are written,
 * by `fill` for a rectangle. A changed layout drops the link to the batcher, which `DrawingPipe`
 * takes as the sign to batch anew. Colour and blend mode are worked out at each reading from the
 * owner's group values.
 */
import {
  type Batch,
  type Batcher,
  type BLEND_MODES,
  type Container,
  type DefaultBatchableMeshElement,
  Matrix,
  multiplyColors,
  Texture,
} from 'pixi.js';

/**
 * Two triangles that share the diagonal from point 0 to point 2, matching the order in which
 * `fill` writes its corners: top left, top right, bottom right, bottom left.
 */
const QUAD = [0, 1, 2, 0, 2, 3];

/** One thing on a drawing list: some triangles with a texture, as the renderer batches them. */
export class DrawnMesh implements DefaultBatchableMeshElement {
  readonly batcherName = 'default';
  readonly topology = 'triangle-list';
  readonly packAsQuad = false;
  readonly indexOffset = 0;
  readonly attributeOffset = 0;
  readonly roundPixels = 0;
  positions = new Float32Array(8);
  uvs = new Float32Array(8);
  indices = QUAD;
  transform = Matrix.IDENTITY;
  texture: Texture = Texture.WHITE;
  alpha = 1;
  /** Blue, green, red. */
  tint = 0xffffff;
  private blend: BLEND_MODES | undefined;
  // Kept by the batcher.
  _indexStart = 0;
  _textureId = 0;
  _attributeStart = 0;
  _batcher: Batcher = null!;
  _batch: Batch = null!;

  constructor(private readonly owner: Container) {}

  get attributeSize(): number {
    return this.positions.length / 2;
  }
  get indexSize(): number {
    return this.indices.length;
  }
  get blendMode(): BLEND_MODES {
    return this.blend ?? this.owner.groupBlendMode;
  }
  get color(): number {
    const { groupColorAlpha } = this.owner;
    // The top byte of the group value is its alpha. A group alpha of 255 with an own alpha of 0.5
    // gives 127.5, which the shift below cuts to 127. From 128 on the shifted number is negative,
    // but its 32 bits are still the packed colour.
    const alpha = (groupColorAlpha >>> 24) * this.alpha;
    return multiplyColors(this.tint, groupColorAlpha & 0xffffff) + (alpha << 24);
  }

  /** Makes room for the points of a shape. A shape of another kind needs another place in the batch. */
  reshape(points: number, indices = QUAD, blend?: BLEND_MODES): void {
    // Each point takes two numbers: 4 points keep arrays of 8, while 6 points get new, zeroed ones
    // of 12. With an equal count, index lists are compared by identity, so an equal but newly made
    // list still counts as a change.
    if (2 * points !== this.positions.length) {
      this.positions = new Float32Array(2 * points);
      this.uvs = new Float32Array(2 * points);
    } else if (indices === this.indices && blend === this.blend) return;
    this.indices = indices;
    this.blend = blend;
    this._batcher = null!;
  }

  hasOutline(points: readonly number[]): boolean {
    const { positions } = this;
    if (points.length !== positions.length) return false;
    // Positions are stored as 32-bit floats. A number such as 0.1 changes when stored, so it is
    // rounded the same way before comparing.
    for (let i = 0; i < points.length; i++) if (Math.fround(points[i]) !== positions[i]) return false;
    return true;
  }

  /** Shows all of a texture in a rectangle, which a matrix may then turn. */
  fill(texture: Texture, x: number, y: number, width: number, height: number, matrix?: Matrix): void {
    const { orig, uvs } = texture;
    // With `trim`, only the part that is left in the atlas is placed. If 50 of 100 pixels remain
    // from pixel 10 on, a width of 200 at x 0 puts them from 20 to 120.
    const drawn = texture.trim ?? orig;
    const left = x + (drawn.x * width) / orig.width;
    const top = y + (drawn.y * height) / orig.height;
    const right = left + (drawn.width * width) / orig.width;
    const bottom = top + (drawn.height * height) / orig.height;
    this.texture = texture;
    this.corner(0, left, top, uvs.x0, uvs.y0, matrix);
    this.corner(1, right, top, uvs.x1, uvs.y1, matrix);
    this.corner(2, right, bottom, uvs.x2, uvs.y2, matrix);
    this.corner(3, left, bottom, uvs.x3, uvs.y3, matrix);
  }

  contains(x: number, y: number): boolean {
    const { positions: p, indices } = this;
    for (let i = 0; i < indices.length; i += 3) {
      const [a, b, c] = [2 * indices[i], 2 * indices[i + 1], 2 * indices[i + 2]];
      const ab = side(p[a], p[a + 1], p[b], p[b + 1], x, y);
      const bc = side(p[b], p[b + 1], p[c], p[c + 1], x, y);
      const ca = side(p[c], p[c + 1], p[a], p[a + 1], x, y);
      // Both signs are accepted because triangles may wind either way, for instance after a
      // mirroring matrix. Zero counts as inside, so a point on an edge is a hit.
      if ((ab >= 0 && bc >= 0 && ca >= 0) || (ab <= 0 && bc <= 0 && ca <= 0)) return true;
    }
    return false;
  }

  private corner(index: number, x: number, y: number, u: number, v: number, matrix?: Matrix): void {
    const { positions, uvs } = this;
    positions[2 * index] = matrix ? matrix.a * x + matrix.c * y + matrix.tx : x;
    positions[2 * index + 1] = matrix ? matrix.b * x + matrix.d * y + matrix.ty : y;
    uvs[2 * index] = u;
    uvs[2 * index + 1] = v;
  }
}

/** On which side of the line from a to b a point lies. */
function side(ax: number, ay: number, bx: number, by: number, x: number, y: number): number {
  // This is the cross product. For a line from (0, 0) to (10, 0), the point (5, 3) gives 30, (5,
  // -3) gives -30, and a point on the line gives 0.
  return (bx - ax) * (y - ay) - (by - ay) * (x - ax);
}
