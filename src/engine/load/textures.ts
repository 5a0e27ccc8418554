import { ImageSource, Rectangle, Texture } from 'pixi.js';
import { EngineEvent } from '../events/EngineEvent';
import { Handler } from '../events/Handler';
import { type Fetch, type Loader, loader } from './Loader';

type Show = (texture: Texture) => void;

/** The file of an atlas. Its pictures lie beside it; a frame is the picture with the path `prefix` + its name. */
export interface AtlasData {
  meta: { image: string; prefix: string };
  frames: Record<string, AtlasFrame>;
}

export interface AtlasFrame {
  /** `idx` counts the pictures of the atlas. */
  frame: { idx: number; x: number; y: number; w: number; h: number };
  /** Where the frame stands in its picture, whose empty edges were cut off. */
  spriteSourceSize: { x: number; y: number };
  sourceSize: { w: number; h: number };
}

/** A loaded atlas, with its frames by formatted path. */
export class Atlas {
  constructor(
    readonly prefix: string,
    readonly frames: ReadonlyMap<string, Texture>,
    readonly sources: readonly ImageSource[],
  ) {}
}

/** Textures by the path of their picture, whether it is a file of its own or a frame of a loaded atlas. */
class Textures {
  /** The atlas in which a picture lies that has no file of its own. Replaceable. */
  atlasOf = (_path: string): string | undefined => undefined;
  private readonly wishes = new Map<object, { path: string; key: string; show: Show }>();

  constructor(private readonly files: Loader) {
    files.readers.image = {
      read: async (address, fetch) =>
        new Texture({ source: await readPicture(address, fetch), label: address }),
      release: (texture: Texture) => unload(texture.source),
      lastUse: (texture: Texture) => texture.source._gcLastUsed,
    };
    files.readers.atlas = {
      read: (address, fetch) => this.readAtlas(address, fetch),
      parts: (atlas: Atlas) => atlas.frames,
      release: (atlas: Atlas) => atlas.sources.forEach(unload),
    };
    files.on(EngineEvent.LOADED, this, this.fulfil);
  }

  get(path: string): Texture | undefined {
    const found = path ? this.files.getRes(path) : undefined;
    return found instanceof Texture ? found : undefined;
  }

  /**
   * Gives `caller` the texture of a picture: at once when it is loaded, and true is returned; else when it comes.
   * A caller has one wish: the next one, also for "", replaces it. Whoever is destroyed calls `forget`.
   */
  want<C extends object>(path: string, caller: C, show: (this: C, texture: Texture) => void): boolean {
    this.wishes.delete(caller);
    if (!path) return false;
    const texture = this.get(path);
    if (texture) {
      show.call(caller, texture);
      return true;
    }
    this.wishes.set(caller, { path, key: this.files.format(path), show: show as Show });
    this.load(path);
    return false;
  }

  /** Loads what callers still wait for: it may have failed while there was no line. */
  askAgain(): void {
    for (const path of new Set([...this.wishes.values()].map((wish) => wish.path))) this.load(path);
  }

  private load(path: string): void {
    const atlas = this.atlasOf(path);
    if (atlas) this.files.load(atlas, Handler.create(this, this.loadAlone, [path]), null, 'atlas');
    else this.loadAlone(path);
  }

  /** What an atlas has brought completes at once. */
  private loadAlone(path: string): void {
    this.files.load(path, null, null, 'image');
  }

  forget(caller: object): void {
    this.wishes.delete(caller);
  }

  /** Callers that still wait for a picture. */
  get waiting(): number {
    return this.wishes.size;
  }

  private fulfil(address: string, data: unknown): void {
    if (!(data instanceof Texture || data instanceof Atlas)) return;
    for (const [caller, { key, show }] of this.wishes) {
      const texture = data instanceof Atlas ? data.frames.get(key) : key === address && data;
      if (!texture) continue;
      this.wishes.delete(caller);
      try {
        show.call(caller, texture);
      } catch (error) {
        console.error('[E] a picture could not be shown', key, error);
      }
    }
  }

  private async readAtlas(address: string, fetch: Fetch): Promise<Atlas> {
    const { meta, frames }: AtlasData = await (await fetch(address)).json();
    const folder = address.slice(0, address.lastIndexOf('/') + 1);
    const sheets = meta.image.split(',').filter(Boolean);
    const sources = await Promise.all(sheets.map((sheet) => readPicture(folder + sheet, fetch)));
    const textures = new Map<string, Texture>();
    for (const [name, { frame, spriteSourceSize: offset, sourceSize }] of Object.entries(frames)) {
      const path = this.files.format(meta.prefix + name);
      const isTrimmed = frame.w !== sourceSize.w || frame.h !== sourceSize.h;
      textures.set(
        path,
        new Texture({
          source: sources[frame.idx],
          label: path,
          frame: new Rectangle(frame.x, frame.y, frame.w, frame.h),
          orig: new Rectangle(0, 0, sourceSize.w, sourceSize.h),
          trim: isTrimmed ? new Rectangle(offset.x, offset.y, frame.w, frame.h) : undefined,
        }),
      );
    }
    return new Atlas(meta.prefix, textures, sources);
  }
}

async function readPicture(address: string, fetch: Fetch): Promise<ImageSource> {
  const resource = await createImageBitmap(await (await fetch(address)).blob());
  return new ImageSource({ resource, label: address });
}

/**
 * Frees the memory of the graphics card. The texture is not destroyed, as a sprite that still shows it would
 * crash: it is uploaded again for that sprite, until nobody has drawn it for a while.
 */
function unload(source: ImageSource): void {
  source.autoGarbageCollect = true;
  source.unload();
}

export const textures = new Textures(loader);
