import {
  type Batch,
  type Batcher,
  type BLEND_MODES,
  type DefaultBatchableMeshElement,
  ExtensionType,
  type InstructionSet,
  type Matrix,
  type Renderer,
  type RenderPipe,
  type Texture,
} from 'pixi.js';
import type { Image } from '../Image';

/** Widths of the edges that a picture keeps when it is stretched. */
export interface Grid {
  top: number;
  right: number;
  bottom: number;
  left: number;
}

export const SLICED = 'slicedImage';

/** Four lines of four points each, and the nine fields between them as two triangles each. */
const POINTS = 16;
const triangles = [0, 1, 2, 4, 5, 6, 8, 9, 10].flatMap((p) => [p, p + 1, p + 4, p + 1, p + 5, p + 4]);

/** A picture in nine parts, as the renderer batches it. */
class SlicedMesh implements DefaultBatchableMeshElement {
  readonly batcherName = 'default';
  readonly topology = 'triangle-list';
  readonly packAsQuad = false;
  readonly roundPixels = 0;
  readonly indices = triangles;
  readonly indexSize = triangles.length;
  readonly indexOffset = 0;
  readonly attributeSize = POINTS;
  readonly attributeOffset = 0;
  readonly positions = new Float32Array(2 * POINTS);
  readonly uvs = new Float32Array(2 * POINTS);
  readonly transform: Matrix;
  texture!: Texture;
  // Kept by the batcher.
  _indexStart = 0;
  _textureId = 0;
  _attributeStart = 0;
  _batcher: Batcher = null!;
  _batch: Batch = null!;

  constructor(private readonly image: Image) {
    this.transform = image.groupTransform;
    this.fit();
  }

  get blendMode(): BLEND_MODES {
    return this.image.groupBlendMode;
  }
  get color(): number {
    return this.image.groupColorAlpha;
  }

  fit(): void {
    const { texture, grid, width, height } = this.image;
    const { top, right, bottom, left } = grid!;
    const { orig, uvs } = texture;
    const cut = texture.trim ?? orig;
    this.texture = texture;
    // A picture smaller than its edges shows them smaller.
    const scale = Math.min(1, width / (left + right || 1), height / (top + bottom || 1));
    this.lines(0, width, scale, orig.width, cut.x, cut.width, left, right, uvs.x0, uvs.x2);
    this.lines(1, height, scale, orig.height, cut.y, cut.height, top, bottom, uvs.y0, uvs.y2);
  }

  destroy(): void {}

  /**
   * Places the four lines of an axis. The picture of `source` pixels lies in its texture from `cut` on, `length`
   * long: the atlas has left out what is empty around it.
   */
  private lines(
    axis: 0 | 1,
    size: number,
    scale: number,
    source: number,
    cut: number,
    length: number,
    start: number,
    end: number,
    uvStart: number,
    uvEnd: number,
  ): void {
    const cutEnd = source - cut - length;
    const near = Math.max(start, cut);
    const far = Math.max(end, cutEnd);
    const uv = (pixel: number) => uvStart + ((pixel - cut) / length) * (uvEnd - uvStart);
    this.line(axis, 0, cut * scale, uvStart);
    this.line(axis, 1, near * scale, uv(near));
    this.line(axis, 2, size - far * scale, uv(source - far));
    this.line(axis, 3, size - cutEnd * scale, uvEnd);
  }

  private line(axis: 0 | 1, index: number, position: number, uv: number): void {
    for (let i = 0; i < 4; i++) {
      const at = 2 * (axis === 0 ? 4 * i + index : 4 * index + i) + axis;
      this.positions[at] = position;
      this.uvs[at] = uv;
    }
  }
}

/** Draws images that have a size grid. */
export class SlicedImagePipe implements RenderPipe<Image> {
  static extension = { type: [ExtensionType.WebGLPipes], name: SLICED } as const;

  constructor(private readonly renderer: Renderer) {}

  addRenderable(image: Image, instructions: InstructionSet): void {
    this.renderer.renderPipes.batch.addToBatch(this.mesh(image), instructions);
  }

  updateRenderable(image: Image): void {
    const mesh = this.mesh(image);
    mesh._batcher.updateElement(mesh);
  }

  /** Whether the batches must be made anew, as the texture is in none of this image's batch. */
  validateRenderable(image: Image): boolean {
    const mesh = this.mesh(image);
    return !mesh._batcher.checkAndUpdateTexture(mesh, image.texture);
  }

  destroy(): void {}

  private mesh(image: Image): SlicedMesh {
    const data = image._gpuData as unknown as Record<number, SlicedMesh>;
    const { uid } = this.renderer;
    if (!data[uid]) data[uid] = new SlicedMesh(image);
    else if (image.didViewUpdate) data[uid].fit();
    return data[uid];
  }
}
