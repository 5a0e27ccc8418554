/*
 * Hands each mesh on a sprite's drawing list to the PixiJS batcher and remembers how many it
 * handed over. Once they are batched, a frame can refresh them in place, as long as validation
 * finds the same count and a place for each texture in its batch; otherwise the meshes are added
 * again.
 */
import { ExtensionType, type InstructionSet, type Renderer, type RenderPipe } from 'pixi.js';
import type { Sprite } from '../Sprite';

export const DRAWN = 'drawing';

/** Draws the drawing lists of sprites. */
export class DrawingPipe implements RenderPipe<Sprite> {
  static extension = { type: [ExtensionType.WebGLPipes], name: DRAWN } as const;

  /** How many meshes of each sprite are in the batches now. */
  private readonly drawn = new WeakMap<Sprite, number>();

  constructor(private readonly renderer: Renderer) {}

  addRenderable(sprite: Sprite, instructions: InstructionSet): void {
    const { graphics } = sprite;
    for (let i = 0; i < graphics.size; i++) {
      graphics.meshes[i].transform = sprite.groupTransform;
      this.renderer.renderPipes.batch.addToBatch(graphics.meshes[i], instructions);
    }
    this.drawn.set(sprite, graphics.size);
  }

  updateRenderable({ graphics }: Sprite): void {
    for (let i = 0; i < graphics.size; i++) {
      const mesh = graphics.meshes[i];
      mesh._batcher.updateElement(mesh);
    }
  }

  /** Whether the batches must be made anew. */
  validateRenderable(sprite: Sprite): boolean {
    const { graphics } = sprite;
    // A sprite that was never added has no count, and undefined differs even from a size of 0.
    if (this.drawn.get(sprite) !== graphics.size) return true;
    for (let i = 0; i < graphics.size; i++) {
      const mesh = graphics.meshes[i];
      // `reshape` sets `_batcher` to null, so a mesh with a new layout also ends here.
      if (!mesh._batcher?.checkAndUpdateTexture(mesh, mesh.texture)) return true;
    }
    return false;
  }

  destroy(): void {}
}
