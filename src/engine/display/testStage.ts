import { type PointData, Texture } from 'pixi.js';
import { paint } from '../testing/painting';
import { stage } from './Stage';

/** What tests of display nodes share: the started stage, taps as a browser sends them, and the colours drawn. */
export async function openStage(width = 720, height = 1280): Promise<void> {
  if (!stage.started) await stage.start({ parent: document.body, width, height });
  stage.resolution = 1;
  stage.setSize(width, height);
}

/** Sends a pointer event to the canvas, at a point in stage pixels. A busy browser tells with it of the whole `way`. */
export function point(
  type: string,
  x: number,
  y: number,
  pointerType = 'mouse',
  pointerId = 1,
  way: readonly PointData[] = [],
): void {
  const { canvas } = stage;
  const box = canvas.getBoundingClientRect();
  const at = (place: PointData) => ({
    clientX: box.left + (place.x * box.width) / canvas.width,
    clientY: box.top + (place.y * box.height) / canvas.height,
  });
  const coalescedEvents = way.map((place) => new PointerEvent(type, at(place)));
  const touch = { bubbles: true, pointerType, pointerId, button: 0, coalescedEvents };
  canvas.dispatchEvent(new PointerEvent(type, { ...touch, ...at({ x, y }) }));
}

export function tap(x: number, y: number, pointerType = 'mouse'): void {
  point('pointerdown', x, y, pointerType);
  point('pointerup', x, y, pointerType);
}

/** The graphics card loses everything, as it may while a phone shows something else, and comes back. */
export async function loseGraphics(): Promise<void> {
  const told = (event: string) =>
    new Promise((done) => stage.canvas.addEventListener(event, done, { once: true }));
  const card = stage.renderer.gl.getExtension('WEBGL_lose_context')!;
  const [lost, restored] = [told('webglcontextlost'), told('webglcontextrestored')];
  card.loseContext();
  await lost;
  await new Promise((done) => setTimeout(done));
  stage.frame();
  card.restoreContext();
  await restored;
}

/** Draws a frame and reads the colour of a point as "rrggbb". */
export function colorAt(x: number, y: number): string {
  return colorsAt([x, y])[0];
}
export function colorsAt(...points: [x: number, y: number][]): string[] {
  paint(true);
  stage.frame();
  // Asked of the canvas itself, a busy browser may answer with an older picture.
  const { gl, canvas } = stage.renderer;
  const pixel = new Uint8Array(4);
  return points.map(([x, y]) => {
    gl.readPixels(x, canvas.height - 1 - y, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, pixel);
    return [...pixel.slice(0, 3)].map((v) => v.toString(16).padStart(2, '0')).join('');
  });
}

/** A picture of equal squares in the given colours, row by row, without soft edges when it is stretched. */
export function colorTexture(rows: string[][], square = 10): Texture {
  const texture = Texture.from(colorCanvas(rows, square), true);
  texture.source.scaleMode = 'nearest';
  return texture;
}
export function colorCanvas(rows: string[][], square = 10): HTMLCanvasElement {
  const canvas = document.createElement('canvas');
  canvas.width = rows[0].length * square;
  canvas.height = rows.length * square;
  const context = canvas.getContext('2d')!;
  for (const [y, colors] of rows.entries()) {
    for (const [x, color] of colors.entries()) {
      context.fillStyle = color;
      context.fillRect(x * square, y * square, square, square);
    }
  }
  return canvas;
}
