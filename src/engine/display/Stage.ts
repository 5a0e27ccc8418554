import 'pixi.js/unsafe-eval';
import { Container, type EventBoundary, extensions, NineSliceSpritePipe, WebGLRenderer } from 'pixi.js';
import { EngineEvent } from '../events/EngineEvent';
import { touches } from '../events/PointerInput';
import { host } from '../platform/host';
import { TextPipe } from '../text/writing/TextPipe';
import { clock } from '../time/Clock';
import { timer } from '../time/Timer';
import { tween } from '../time/Tween';
import { Box, screen } from './Node';
import { DrawingPipe } from './render/DrawingPipe';
import { SlicedImagePipe } from './render/SlicedImagePipe';
import { TapBoundary } from './TapBoundary';

/** Milliseconds without input after which the player only looks on. */
const REST = 2000;

export interface StageOptions {
  /** Where the canvas goes; without it the canvas is in no page. */
  parent?: HTMLElement;
  /** Device pixels. */
  width: number;
  height: number;
  antialias?: boolean;
}

/**
 * The root of everything drawn, measured in device pixels. The renderer itself works in units of `resolution`
 * device pixels, so that what is scaled by the client scale is drawn, and texts are written, at full sharpness.
 */
class Stage extends Box {
  renderer!: WebGLRenderer<HTMLCanvasElement>;
  /** Where the pointer was seen last, in stage pixels. */
  mouseX = 0;
  mouseY = 0;
  /** "mouse" saves power: while nobody touches the screen, every second frame is drawn. Time goes on as always. */
  frameRate: 'fast' | 'mouse' = 'fast';
  private readonly drawn = new Container();
  private request = 0;
  private lastInput = 0;
  private isSkipped = false;

  get canvas(): HTMLCanvasElement {
    return this.renderer.canvas;
  }

  get started(): boolean {
    return this.renderer !== undefined;
  }

  async start({ parent, width, height, antialias = false }: StageOptions): Promise<void> {
    if (this.started) throw new Error('the stage has already started');
    // The bundler drops the registration that PixiJS makes by a side effect.
    extensions.add(NineSliceSpritePipe, SlicedImagePipe, DrawingPipe, TextPipe);
    const renderer = new WebGLRenderer<HTMLCanvasElement>();
    await renderer.init({
      width,
      height,
      antialias,
      backgroundColor: 0x1b1030,
    });
    this.renderer = renderer;
    renderer.canvas.addEventListener('webglcontextrestored', () => this.recover());
    this.drawn.addChild(this);
    this.setSize(width, height);
    this.takeTaps();
    this.takeInput(renderer.canvas);
    parent?.append(renderer.canvas);
    // Taps are looked up in what was drawn last.
    renderer.render(this.drawn);
  }

  /** Draws frames from now on, as the device allows. */
  run(): void {
    cancelAnimationFrame(this.request);
    const next = () => {
      this.request = requestAnimationFrame(next);
      clock.tick();
      this.frame();
    };
    next();
  }

  halt(): void {
    cancelAnimationFrame(this.request);
  }

  /** One frame: the clock has moved; timers, tweens and late calls run, then everything is drawn. */
  frame(): void {
    timer.update();
    tween.update();
    timer.flush();
    const isIdle = this.frameRate === 'mouse' && clock.now - this.lastInput > REST;
    this.isSkipped = isIdle && !this.isSkipped;
    if (!this.isSkipped) this.renderer.render(this.drawn);
  }

  /** Device pixels per design unit. */
  get resolution(): number {
    return screen.resolution;
  }
  set resolution(value: number) {
    if (value === screen.resolution) return;
    screen.resolution = value;
    this.scaleBoth(1 / value);
    this.fitRenderer();
  }

  override setSize(...size: Parameters<Box['setSize']>): void {
    super.setSize(...size);
    if (!this.started) return;
    // The zoom of a browser leaves the stage as large as it was, but its canvas would reach beyond the window.
    const { style } = this.renderer.canvas;
    style.width = `${this.width / host.pixelRatio}px`;
    style.height = `${this.height / host.pixelRatio}px`;
  }

  protected override sizeChanged(): void {
    this.fitRenderer();
    super.sizeChanged();
  }

  /** Whether a node belongs to what is drawn, seen or not. */
  holds(node: Container): boolean {
    let top: Container | null = node;
    while (top && top !== this) top = top.parent;
    return top === this;
  }

  /** The graphics card has lost everything, but PixiJS still counts on some of it: textures in use, and bitmaps. */
  private recover(): void {
    this.renderer.resetState();
    const refresh = (node: Container) => {
      node.updateCacheTexture();
      node.children.forEach(refresh);
    };
    refresh(this);
  }

  private fitRenderer(): void {
    if (!this.started || Number.isNaN(this.width + this.height)) return;
    this.renderer.resize(this.width / screen.resolution, this.height / screen.resolution, screen.resolution);
  }

  /** Taps that no node takes are the stage's own. */
  private takeTaps(): void {
    this.mouseEnabled = true;
    const boundary = new TapBoundary();
    boundary.fallback = this;
    boundary.enableGlobalMoveEvents = false;
    (this.renderer.events as { rootBoundary: EventBoundary }).rootBoundary = boundary;
  }

  private takeInput(canvas: HTMLCanvasElement): void {
    canvas.style.touchAction = 'none';
    canvas.style.display = 'block';
    const track = (event: PointerEvent) => {
      this.lastInput = clock.now;
      const box = canvas.getBoundingClientRect();
      this.mouseX = ((event.clientX - box.left) * canvas.width) / box.width;
      this.mouseY = ((event.clientY - box.top) * canvas.height) / box.height;
      const at = touches.findIndex((touch) => touch.id === event.pointerId);
      const touch = { id: event.pointerId, stageX: this.mouseX, stageY: this.mouseY };
      if (event.type === 'pointerdown' && event.target === canvas) {
        if (at < 0) touches.push(touch);
      } else if (event.type === 'pointermove') {
        if (at >= 0) touches[at] = touch;
      } else if (at >= 0) touches.splice(at, 1);
    };
    // Before PixiJS hears of it, also when the finger leaves the canvas.
    for (const type of ['pointerdown', 'pointermove', 'pointerup', 'pointercancel'] as const) {
      window.addEventListener(type, track, { capture: true });
    }
    // Keys that put together a Chinese sign are none of the game's.
    window.addEventListener(
      'keydown',
      (event) => !event.isComposing && this.fire(EngineEvent.KEY_DOWN, event),
    );
    window.addEventListener('keyup', (event) => this.fire(EngineEvent.KEY_UP, event));
    window.addEventListener('resize', () => this.fire(EngineEvent.RESIZE));
    window.addEventListener('blur', () => this.fire(EngineEvent.BLUR));
    window.addEventListener('focus', () => this.fire(EngineEvent.FOCUS));
    canvas.addEventListener('contextmenu', (event) => event.preventDefault());
    // Else the browser takes the focus back from an input field that a tap has just opened.
    canvas.addEventListener('mousedown', (event) => event.preventDefault());
  }
}

export const stage = new Stage();
