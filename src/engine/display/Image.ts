import { type BoundsData, Sprite, Texture } from 'pixi.js';
import { EngineEvent } from '../events/EngineEvent';
import { textures } from '../load/textures';
import { withNode } from './Node';
import { type Grid, SLICED } from './render/SlicedImagePipe';

/** A picture, by path or by texture. Its own size is that of the picture; another size stretches it. */
export class Image extends withNode(Sprite) {
  /** The edges that keep their size when the picture is stretched. */
  grid: Grid | undefined;
  private path = '';

  constructor(skin = '') {
    super();
    // Figures stand in the pictures that keep their place.
    this.allowChildren = true;
    if (skin) this.skin = skin;
  }

  /** Path of the picture, "" for none. One that is not loaded yet is loaded, and shown if it is still wanted then. */
  get skin(): string {
    return this.path;
  }
  set skin(path: string) {
    path ??= '';
    if (path === this.path || this.destroyed) return;
    this.path = path;
    if (!textures.want(path, this, this.arrive)) this.draw(Texture.EMPTY);
  }

  /** Its picture is still under way, or cannot be had: there is nothing to see of it. */
  get isBlank(): boolean {
    return this.path !== '' && super.texture === Texture.EMPTY;
  }

  override get texture(): Texture {
    return super.texture;
  }
  override set texture(texture: Texture) {
    // The constructor of the sprite comes here too, when nothing of this class exists yet.
    if (this.path) {
      this.path = '';
      textures.forget(this);
    }
    this.draw(texture);
  }

  /** "top,right,bottom,left": the edges that keep their size, "" to stretch all of the picture. */
  get sizeGrid(): string {
    const { grid } = this;
    return grid ? `${grid.top},${grid.right},${grid.bottom},${grid.left}` : '';
  }
  set sizeGrid(value: string) {
    if (value === this.sizeGrid) return;
    const [top = 0, right = 0, bottom = 0, left = 0] = value ? value.split(',').map(Number) : [];
    this.grid = value ? { top, right, bottom, left } : undefined;
    this.choosePipe();
    this.onViewUpdate();
  }

  override get dataSource(): string {
    return this.path;
  }
  override set dataSource(path: string) {
    this.skin = path;
  }

  /** Where the picture is drawn: PixiJS asks for it only after a change. */
  override get visualBounds(): BoundsData {
    const bounds = super.visualBounds;
    const { orig } = this.texture;
    if (this.width !== orig.width) {
      const scale = this.width / orig.width;
      bounds.minX *= scale;
      bounds.maxX *= scale;
    }
    if (this.height !== orig.height) {
      const scale = this.height / orig.height;
      bounds.minY *= scale;
      bounds.maxY *= scale;
    }
    return bounds;
  }

  protected override updateBounds(): void {
    const { _bounds: bounds } = this;
    bounds.minX = 0;
    bounds.minY = 0;
    bounds.maxX = this.width;
    bounds.maxY = this.height;
  }

  protected override measureWidth(): number {
    return this.texture === Texture.EMPTY ? 0 : this.texture.orig.width;
  }
  protected override measureHeight(): number {
    return this.texture === Texture.EMPTY ? 0 : this.texture.orig.height;
  }

  protected override sizeChanged(): void {
    this.onViewUpdate();
    super.sizeChanged();
  }

  protected override onDestroy(): void {
    textures.forget(this);
  }

  private arrive(texture: Texture): void {
    this.draw(texture);
    this.fire(EngineEvent.LOADED);
  }

  private draw(texture: Texture): void {
    const { width, height } = this;
    super.texture = texture;
    this.choosePipe();
    if (width !== this.width || height !== this.height) this.sizeChanged();
  }

  /** A picture with a grid is drawn in nine parts, by a pipe of its own. */
  private choosePipe(): void {
    const pipe = this.grid && this.texture !== Texture.EMPTY ? SLICED : 'sprite';
    if (pipe === this.renderPipeId) return;
    this.unload();
    (this as { renderPipeId: string }).renderPipeId = pipe;
    const group = this.renderGroup ?? this.parentRenderGroup;
    if (group) group.structureDidChange = true;
  }
}
