import { CanvasPool, type Renderer, type Texture, TexturePoolClass } from 'pixi.js';
import type { TextLayout } from './layoutText';
import { marginOf, paintText } from './paintText';
import { fontCount } from './textStyle';

/** Apart from the pool of filters: a texture that one has drawn into must never leave the graphics card. */
const pool = new TexturePoolClass();

/** A painted text. Whoever shows the same shares it. */
export interface TextPicture {
  key: string;
  texture: Texture;
  /** Room around the text on each side. */
  margin: number;
  users: number;
}

/** The texts that are shown, as textures. */
export class TextPictures {
  private readonly pictures = new Map<string, TextPicture>();

  constructor(private readonly renderer: Renderer) {}

  get size(): number {
    return this.pictures.size;
  }

  /** The picture of a text, in exchange for the one shown so far: its texture is used again where it can be. */
  take(layout: TextLayout, old?: TextPicture): TextPicture {
    const key = keyOf(layout);
    if (old?.key === key) return old;
    const known = this.pictures.get(key);
    if (known) {
      known.users++;
      if (old) this.release(old);
      return known;
    }
    const margin = marginOf(layout);
    const texture = this.write(layout, margin, old && this.letGo(old) ? old.texture : undefined);
    const picture = { key, texture, margin, users: 1 };
    this.pictures.set(key, picture);
    return picture;
  }

  release(picture: TextPicture): void {
    if (this.letGo(picture)) giveBack(picture.texture);
  }

  /** Whether nobody needs the texture any more. */
  private letGo(picture: TextPicture): boolean {
    picture.users--;
    if (picture.users === 0) this.pictures.delete(picture.key);
    return picture.users === 0;
  }

  private write(layout: TextLayout, margin: number, old: Texture | undefined): Texture {
    const { resolution } = this.renderer;
    const width = Math.ceil((layout.width + 2 * margin) * resolution);
    const height = Math.ceil((layout.height + 2 * margin) * resolution);
    const paper = CanvasPool.getOptimalCanvasAndContext(width, height);
    const canvas = paper.canvas as HTMLCanvasElement;
    paintText(paper.context as CanvasRenderingContext2D, layout, margin, resolution);
    let texture = old;
    if (texture?.source.pixelWidth !== canvas.width || texture.source.pixelHeight !== canvas.height) {
      if (texture) giveBack(texture);
      const size = { width: canvas.width / resolution, height: canvas.height / resolution };
      texture = pool.getOptimalTexture({ ...size, resolution });
      texture.source.uploadMethodId = 'image';
      texture.source.autoGarbageCollect = false;
    }
    texture.source.resource = canvas;
    texture.frame.width = width / resolution;
    texture.frame.height = height / resolution;
    texture.updateUvs();
    texture.source.emit('update', texture.source);
    this.renderer.texture.initSource(texture.source);
    CanvasPool.returnCanvasAndContext(paper);
    return texture;
  }
}

const picturesOf = new WeakMap<Renderer, TextPictures>();

export function textPictures(renderer: Renderer): TextPictures {
  let pictures = picturesOf.get(renderer);
  if (!pictures) {
    pictures = new TextPictures(renderer);
    picturesOf.set(renderer, pictures);
  }
  return pictures;
}

function giveBack(texture: Texture): void {
  texture.source.resource = null;
  texture.source.uploadMethodId = 'unknown';
  // Unless it is soon used again, the graphics card lets it go.
  texture.source.autoGarbageCollect = true;
  pool.returnTexture(texture);
}

function keyOf({ width, pieces }: TextLayout): string {
  let key = `${fontCount},${width}`;
  for (const { text, x, y, style, picture } of pieces) {
    if (picture) continue;
    const { font, size, color, bold, italic, underline, stroke, strokeColor } = style;
    key += `|${x},${y},${font},${size},${color},${bold},${italic},${underline},${stroke},${strokeColor},${text}`;
  }
  return key;
}
