import type { ImageSource, TextureSource, WebGLRenderer } from 'pixi.js';

/** A picture at which nobody looks: its size is all that the game needs. */
class UnseenPicture {
  constructor(
    readonly file: Blob,
    readonly width: number,
    readonly height: number,
  ) {}
  close(): void {}
}

const decode = globalThis.createImageBitmap;
const { prototype } = WebGL2RenderingContext;
const { clear, texImage2D, texSubImage2D } = prototype;

/**
 * Keeps pictures as files, and none of them reaches the graphics card: without one, unpacking and sending them took
 * more than half of the game's time.
 */
export function keepUnseen(): void {
  globalThis.createImageBitmap = (async (file: Blob) => {
    const size = sizeOf(new DataView(await file.slice(0, 30).arrayBuffer()));
    return size ? new UnseenPicture(file, ...size) : decode(file);
  }) as typeof createImageBitmap;
  // Without a picture these calls only make room, also for what is drawn there. A text is written on a canvas that the
  // next one takes over: it cannot be sent later.
  const isWanted = (picture: unknown) => picture === null || picture instanceof HTMLCanvasElement;
  Object.assign(prototype, {
    texImage2D(this: WebGL2RenderingContext, ...args: unknown[]) {
      if (isWanted(args.at(-1))) Reflect.apply(texImage2D, this, args);
    },
    texSubImage2D(this: WebGL2RenderingContext, ...args: unknown[]) {
      if (isWanted(args.at(-1))) Reflect.apply(texSubImage2D, this, args);
    },
    // An untouched canvas needs not be shown anew.
    clear() {},
  });
}

/** Unpacks all that the game shows, for somebody who wants to see it. */
export async function unveil(renderer: WebGLRenderer): Promise<void> {
  // Also what arrives in the meantime.
  globalThis.createImageBitmap = decode;
  Object.assign(prototype, { clear, texImage2D, texSubImage2D });
  // Those that were let go have left gaps.
  const sources = renderer.texture.managedTextures.filter((source) => source?.resource);
  await Promise.all(sources.map(unveilSource));
}

async function unveilSource(source: TextureSource): Promise<void> {
  const { resource } = source;
  if (resource instanceof HTMLCanvasElement) return;
  if (resource instanceof UnseenPicture) (source as ImageSource).resource = await decode(resource.file);
  // The next frame sends it anew.
  source.unload();
}

/** The size that a WebP file names in its first bytes; nothing for other files. */
function sizeOf(head: DataView): [width: number, height: number] | undefined {
  const word = (at: number) => (head.byteLength < 30 ? 0 : head.getUint32(at));
  if (word(8) !== 0x57454250) return undefined;
  const [short, long] = [(at: number) => head.getUint16(at, true), (at: number) => head.getUint32(at, true)];
  switch (word(12)) {
    case 0x56503858: // "VP8X"
      return [(long(24) & 0xffffff) + 1, (long(26) >>> 8) + 1];
    case 0x5650384c: // "VP8L"
      return [(long(21) & 0x3fff) + 1, ((long(21) >>> 14) & 0x3fff) + 1];
    case 0x56503820: // "VP8 "
      return [short(26) & 0x3fff, short(28) & 0x3fff];
    default:
      return undefined;
  }
}
