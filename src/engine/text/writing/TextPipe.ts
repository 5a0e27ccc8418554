/*
 * Draws text nodes as batched sprites whose textures come from a store of painted texts, shared by
 * use count. A node gets one sprite per renderer, made on first use and repainted only when the
 * node's version has moved on. The pipe keeps its sprites in a set that they join and leave by
 * themselves, so that it can reach their nodes when the resolution, the graphics context or the
 * fonts change.
 */
import {
  BatchableSprite,
  ExtensionType,
  type InstructionSet,
  type Renderer,
  type RenderPipe,
  Texture,
} from 'pixi.js';
import { EngineEvent } from '../../events/EngineEvent';
import { loader } from '../../load/Loader';
import type { TextNode } from '../TextNode';
import { type TextPicture, type TextPictures, textPictures } from './TextPictures';

export const WRITTEN = 'writtenText';

/** What the renderer keeps for a text node. */
class TextSprite extends BatchableSprite {
  private picture: TextPicture | undefined;
  /**
   * Differs from the version of a node that counts from zero, so the first update paints.
   */
  private version = -1;

  constructor(
    readonly node: TextNode,
    private readonly pictures: TextPictures,
    private readonly sprites: Set<TextSprite>,
  ) {
    super();
    this.renderable = node as any;
    this.transform = node.groupTransform;
    // Letters are sharp only on whole pixels.
    this.roundPixels = 1;
    sprites.add(this);
  }

  update(): void {
    const { version, layout, textX, textY } = this.node;
    if (version === this.version) return;
    this.version = version;
    // True for no pieces as well: with no letters to paint, the sprite holds no shared picture.
    if (layout.pieces.every((piece) => piece.picture)) {
      this.clear();
      return;
    }
    // The old picture is handed over here and its use counted down inside, so it must not be
    // released again.
    this.picture = this.pictures.take(layout, this.picture);
    const { texture, margin } = this.picture;
    // The text is painted `margin` inside the texture, so the sprite starts that much earlier:
    // text at 10 with a margin of 6 starts at 4.
    const minX = textX - margin;
    const minY = textY - margin;
    this.texture = texture;
    this.bounds = { minX, minY, maxX: minX + texture.frame.width, maxY: minY + texture.frame.height };
  }

  override destroy(): void {
    this.clear();
    this.sprites.delete(this);
    super.destroy();
  }

  private clear(): void {
    if (this.picture) this.pictures.release(this.picture);
    // Forgetting the picture keeps a later `destroy` from releasing it twice, which would upset
    // the count for others who show it.
    this.picture = undefined;
    this.texture = Texture.EMPTY;
    this.bounds = { minX: 0, minY: 0, maxX: 0, maxY: 0 };
  }
}

/** Draws text nodes. Each is written when it is first seen. */
export class TextPipe implements RenderPipe<TextNode> {
  static extension = { type: [ExtensionType.WebGLPipes], name: WRITTEN } as const;

  private readonly sprites = new Set<TextSprite>();

  constructor(private readonly renderer: Renderer) {
    // Runners call the method that bears their own name, so `resolutionChange` and `contextChange`
    // cannot be renamed freely.
    renderer.runners.resolutionChange.add(this);
    renderer.runners.contextChange.add(this);
    loader.on(EngineEvent.LOADED, this, this.onLoaded);
  }

  addRenderable(node: TextNode, instructions: InstructionSet): void {
    const sprite = this.spriteOf(node);
    // Must come before batching, which reads the sprite's texture and bounds.
    sprite.update();
    this.renderer.renderPipes.batch.addToBatch(sprite, instructions);
  }

  updateRenderable(node: TextNode): void {
    const sprite = this.spriteOf(node);
    sprite._batcher.updateElement(sprite);
  }

  /** Whether the batches must be made anew, as the texture is in none of this text's batch. */
  validateRenderable(node: TextNode): boolean {
    const sprite = this.spriteOf(node);
    // Without a batcher the sprite is in no batch yet, so there is nothing to compare and a
    // rebuild is asked for.
    if (!sprite._batcher) return true;
    sprite.update();
    return !sprite._batcher.checkAndUpdateTexture(sprite, sprite.texture);
  }

  /** Texts are written anew for a screen of another sharpness, and after the graphics card has lost them. */
  resolutionChange(): void {
    // Loops over a copy, as a sprite that is destroyed removes itself from the set.
    for (const { node } of [...this.sprites]) node.unload();
  }
  private onLoaded(_address: string, data: unknown): void {
    if (data instanceof FontFace) for (const { node } of [...this.sprites]) node.rewrite();
  }

  contextChange(): void {
    this.resolutionChange();
  }

  destroy(): void {
    // The loader is shared beyond this pipe and would go on calling it; `off` needs the same
    // event, context and function as `on`.
    loader.off(EngineEvent.LOADED, this, this.onLoaded);
    this.resolutionChange();
  }

  private spriteOf(node: TextNode): TextSprite {
    const data = node._gpuData as unknown as Record<number, TextSprite>;
    const { uid } = this.renderer;
    data[uid] ??= new TextSprite(node, textPictures(this.renderer), this.sprites);
    return data[uid];
  }
}
