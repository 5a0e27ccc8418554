import { Texture } from 'pixi.js';
import { app } from '../../core/app';
import { AssetGroupLoader } from '../../core/assets/AssetGroupLoader';
import type { EffectData } from '../../core/assets/EffectTable';
import { SoundMgr } from '../../core/assets/SoundMgr';
import { Box, EngineEvent, FrameClip, Handler, loader, timer } from '../../engine';
import { AssetPath } from '../registry/AssetPath';

/** The pictures of an effect, for pages that must have them before it plays. */
export const effectAtlas = (
  { sourcePath = AssetPath.ui_effect, atlasPath = 'res/atlas/', source: own }: EffectData,
  source = own,
): string => `${atlasPath}${sourcePath}${source}.atlas`;

/** Plays one effect of the effect table. Fires `COMPLETE` at the end, unless it loops or was cleared. */
export class EffectSprite extends Box {
  /** Shows the frames. */
  protected readonly _effect = this.addChild(new FrameClip());
  protected _data: string;
  protected _dataFix: string;
  protected _fps: number;
  protected _start: number;
  protected _total: number;

  private readonly assets = new AssetGroupLoader();
  protected loops = false;
  private playing = false;
  private size = 1;

  /** The frames hang from the position by their top left corner, or lie around it when `centred`. */
  constructor(
    protected readonly _value: EffectData,
    private readonly centred = false,
  ) {
    super();
    this._data = _value.source;
    this._dataFix = _value.fileName;
    this._fps = _value.interval;
    this._start = _value.start;
    this._total = _value.frameCount;
    this.mouseEnabled = false;
    this._effect.listen(EngineEvent.STOPPED, this, this.finish);
  }

  get isPlaying(): boolean {
    return this.playing;
  }

  /** Frames per second. */
  set interval(fps: number) {
    this._fps = fps;
    this._effect.interval = Math.floor(1000 / fps);
  }

  /** Enlarges the frames; a value below 1 mirrors them in their own size. */
  setScale(scale: number): void {
    this.size = scale;
    this.place();
  }

  /** Plays from the first frame, or backwards from the last. */
  play(loop = false, reverse = false): void {
    const { sound } = this._value;
    this.start([effectAtlas(this._value, this._data)], this.frames(reverse), loop);
    if (sound) app.soundMgr.playSound(SoundMgr[sound]);
  }

  /** Plays, in silence, frames that are files of their own. */
  playFrame(loop = false, jpg = false): void {
    const pattern = `${AssetPath.ui_effect}${this._data}/{0}.${jpg ? 'jpg' : 'png'}`;
    const frames = AssetPath.getSeqFrames(pattern, this._total, 10000);
    this.start(frames, frames, loop);
  }

  /** Stops and shows nothing, until it is played again. */
  clear(): void {
    this.playing = false;
    this.assets.clear();
    timer.clearAll(this);
    this._effect.stop();
    this._effect.textures = [];
  }

  override removeSelf(clear = true): this {
    if (clear) this.clear();
    return super.removeSelf();
  }

  protected override onDestroy(): void {
    this.clear();
  }

  /** The pictures, from the first one on or backwards. */
  protected frames(reverse = false): string[] {
    const { sourcePath = AssetPath.ui_effect } = this._value;
    const pattern = `${sourcePath}${this._data}/${this._dataFix}{0}.png`;
    return AssetPath.getSeqFrames(pattern, this._total, this._start, reverse);
  }

  private start(files: string[], frames: string[], loop: boolean): void {
    this.clear();
    this.playing = true;
    this.loops = loop;
    this.assets.load(files, Handler.create(this, this.show, [frames], true));
  }

  protected show(frames: string[]): void {
    const textures = frames.map((path) => loader.getRes<Texture>(path) ?? Texture.EMPTY);
    // Later, so that a listener that is added right after the start still hears of the end.
    if (textures.every((texture) => texture === Texture.EMPTY)) {
      timer.callLater(this, this.finish);
      return;
    }
    this._effect.textures = textures;
    this._effect.interval = Math.floor(1000 / this._fps);
    this.place();
    this._effect.play(this.loops);
  }

  private place(): void {
    const { _effect: effect, size, centred } = this;
    const first = effect.textures.find((texture) => texture !== Texture.EMPTY)?.orig;
    if (!first) return;
    const isMirrored = size < 1;
    const scale = isMirrored ? 1 : size;
    effect.scale.set(isMirrored ? -1 : scale, scale);
    effect.x = (centred ? (-first.width / 2) * scale : 0) + (isMirrored ? first.width : 0);
    effect.y = centred ? (-first.height / 2) * scale : 0;
  }

  protected finish(): void {
    this.clear();
    this.fire(EngineEvent.COMPLETE);
  }
}
