import { Rectangle, Texture } from 'pixi.js';

/** A rectangle of a picture as a picture of its own. Empty edges that the atlas cut off are put back. */
export function texturePart(whole: Texture, x: number, y: number, width: number, height: number): Texture {
  const { source, frame, orig, trim } = whole;
  const drawn = trim ?? orig;
  const left = Math.max(drawn.x, x);
  const top = Math.max(drawn.y, y);
  const right = Math.max(left, Math.min(drawn.x + drawn.width, x + width));
  const bottom = Math.max(top, Math.min(drawn.y + drawn.height, y + height));
  return new Texture({
    source,
    frame: new Rectangle(frame.x + left - drawn.x, frame.y + top - drawn.y, right - left, bottom - top),
    orig: new Rectangle(0, 0, width, height),
    trim: trim && new Rectangle(left - x, top - y, right - left, bottom - top),
  });
}
