import { app } from '../../../core/app';
import { type EffectName, EffectTable } from '../../../core/assets/EffectTable';
import type { PlayTime } from '../../../core/PlayTime';
import type { Box, Image, NumberFont, PointerInput } from '../../../engine';
import { EngineEvent } from '../../../engine';
import { ease } from '../../../engine/time/ease';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { MusicMgr } from '../../recording/MusicMgr';
import type { Units } from './judge';
import { OsuNoteConfig } from './OsuNoteConfig';

const { SHOW_TIME, SCORE_SHOW_TIME } = OsuNoteConfig;
const SIZE = 180;
/** Words that praise leave room for the notes beside them. */
const WORD_SIZE = 0.62;
/** How the score of a note rises: up with a swing, then on and away. */
const rise = { first: 80, whole: 120, swing: 250, leave: 350 } as const;

type EffectKind = 'CLICK' | 'GOOD' | 'PERFECT';

interface Controls {
  box_root: Box;
  image_bg: Image;
  image_circle: Image;
  clip_num: NumberFont;
  clip_score: NumberFont;
}

/**
 * A note on the screen. All that moves is set from the time, which stands still while the player looks away; taps count
 * by when they happened and not by when the game hears of them.
 */
export abstract class OsuNoteBase extends ItemViewBase {
  /** Whether the player may press. */
  clickActive = false;
  clearHandler: ((note: OsuNoteBase) => void) | undefined;
  /** The finger that holds the note. */
  finger: number | undefined;
  config!: OsuNoteConfig;
  /** When the note came on screen. */
  protected begun = 0;
  private result: Units | undefined;
  /** When it began to show its score. */
  private scored: number | undefined;
  private readonly lights = new Map<EffectName, EffectSprite>();

  constructor(protected readonly time: PlayTime) {
    super();
    this.setSize(SIZE, SIZE);
    this.anchorX = 0.5;
    this.anchorY = 0.5;
    this.listen(EngineEvent.MOUSE_DOWN, this, this.press);
  }

  /** What the note has brought, once it was judged. */
  get scoreArr(): Units | undefined {
    return this.result;
  }

  /** How much of it can be seen. */
  get presence(): number {
    return this.controls.box_root.alpha;
  }

  protected get controls(): Controls {
    return this.view as unknown as Controls;
  }

  initData(config: OsuNoteConfig): void {
    this.config = config;
    this.result = undefined;
    this.scored = undefined;
    this.finger = undefined;
    this.clickActive = !config.isAuto && !config.isGuide;
    this.mouseEnabled = true;
    const { box_root, image_bg, clip_num, clip_score } = this.controls;
    box_root.alpha = 0;
    box_root.scaleBoth(1);
    image_bg.visible = true;
    clip_num.visible = true;
    clip_score.value = '';
    clip_score.scaleBoth(0);
  }

  /** Comes on screen; so many milliseconds ago when a frame was slow. */
  show(late = 0): void {
    this.begun = this.time.now - late;
    this.update(this.time.now);
  }

  /** Every frame. */
  update(now: number): void {
    if (this.scored !== undefined) this.showRising(now - this.scored);
    else if (!this.result) this.controls.box_root.alpha = Math.min((now - this.begun) / SHOW_TIME, 1);
  }

  protected abstract onOsuDown(now: number): void;
  protected onOsuUp(_now: number): void {}

  /** The finger that holds this note has left the screen. */
  release(now: number): void {
    this.finger = undefined;
    if (this.clickActive) this.onOsuUp(now);
  }

  /** The page answers with the score. */
  protected setResult(units: Units): void {
    this.keepResult(units);
    app.musicMgr.event(MusicMgr.OSU_GET_SCORE, this);
  }

  /** Judged, but nobody counts it. */
  protected keepResult(units: Units): void {
    this.result = units;
    // What lies below takes the next tap.
    this.mouseEnabled = false;
  }

  protected guide(event: number): void {
    app.musicMgr.event(MusicMgr.MUSIC_OSU_GUIDE, event);
  }

  showScore(score: number): void {
    this.hideFace();
    this.controls.clip_score.value = `${score}`;
    this.scored = this.time.now;
  }

  protected hideFace(): void {
    const { image_bg, image_circle, clip_num } = this.controls;
    for (const node of [image_bg, image_circle, clip_num]) node.visible = false;
  }

  clear(): void {
    this.stopEffects();
    this.clearHandler?.(this);
  }

  protected override onDestroy(): void {
    this.stopEffects();
    super.onDestroy();
  }

  /** Made when it is first needed: most notes are of few colours. */
  protected play(kind: EffectKind, color: number, loop = false): void {
    const name = `EFFECT_${kind}${color}` as EffectName;
    let effect = this.lights.get(name);
    if (!effect) {
      effect = new EffectSprite(EffectTable[name], true);
      if (kind === 'CLICK') effect.blendMode = 'add';
      else effect.scaleBoth(WORD_SIZE);
      effect.position.set(SIZE / 2, SIZE / 2);
      this.lights.set(name, effect);
    }
    this.addChild(effect);
    effect.play(loop);
  }

  protected stopEffects(): void {
    for (const effect of this.lights.values()) effect.clear();
  }

  private press(input: PointerInput): void {
    if (!this.clickActive || this.finger !== undefined) return;
    this.finger = input.pointerId;
    this.onOsuDown(this.time.at(input.time));
  }

  private showRising(age: number): void {
    const { clip_score, box_root } = this.controls;
    const { first, whole, swing, leave } = rise;
    const away = Math.min(Math.max((age - swing) / leave, 0), 1);
    clip_score.scaleBoth(ease.backOut(age, 0, 1, swing));
    clip_score.y = SIZE / 2 - (away ? first + (whole - first) * away : ease.backOut(age, 0, first, swing));
    clip_score.alpha = 1 - away;
    box_root.alpha = 1 - Math.max(age - SCORE_SHOW_TIME, 0) / SHOW_TIME;
    if (age >= SCORE_SHOW_TIME + SHOW_TIME) this.clear();
  }
}
