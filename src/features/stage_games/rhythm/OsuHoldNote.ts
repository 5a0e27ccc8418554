/*
 * Measures how long a finger stays on a note within the note's own running time. That time starts
 * at a press or after HOLD_PRE_TIME, update draws it, and onHoldEnd judges when it is over.
 * Letting go merely records the held time, except in the tutorial, where it is judged at once and
 * leads through `later` to clearing or another try.
 */
import { app } from '../../../core/app';
import { SoundMgr } from '../../../core/assets/SoundMgr';
import { GuideEvent } from './guideEvents';
import { heldFor, judgeHold, PERFECT, ringAngle } from './judge';
import { OsuNoteBase } from './OsuNoteBase';
import { OsuNoteConfig } from './OsuNoteConfig';

const { HOLD_PRE_TIME, SCORE_SHOW_TIME } = OsuNoteConfig;
const ORANGE = 5;
const RADIUS = 100;
/** A player who learns may let go that much too early. */
const TOLERANCE = 100;
const RETRY = 1000;

/** A note to be held until its time is over. Pressed early, it also ends early. */
export class OsuHoldNote extends OsuNoteBase {
  override readonly viewName = 'component.LuZhi2T_LZ4_2UI';
  /** When its time began to run, when it was pressed, and how long it was held. */
  private started: number | undefined;
  private pressed: number | undefined;
  private held: number | undefined;
  /** What comes after a try of a player who learns. */
  private later: { at: number; run: () => void } | undefined;

  private get isHeld(): boolean {
    return this.pressed !== undefined && this.held === undefined;
  }

  override initData(config: OsuNoteConfig): void {
    super.initData(config);
    this.started = undefined;
    this.pressed = undefined;
    this.held = undefined;
    this.later = undefined;
    const { image_holdCircle, image_circle, box_hold, sprite_mask, clip_num } = this.view;
    box_hold.visible = true;
    image_holdCircle.visible = false;
    image_circle.visible = false;
    sprite_mask.graphics.clear();
    clip_num.value = Math.floor(config.holdTime / 1000);
  }

  override show(late = 0): void {
    super.show(late);
    if (!this.config.isGuide) return;
    this.clickActive = true;
    this.guide(GuideEvent.GUIDE_HOLD_STOP);
  }

  override update(now: number): void {
    super.update(now);
    const { later, config, begun } = this;
    // The frame ends after the run, since the note has just been cleared or set up anew.
    if (later && now >= later.at) {
      this.later = undefined;
      later.run();
      return;
    }
    // A failed try has no result, so `later` must also stop the drawing until the retry.
    if (this.scoreArr || later) return;
    // Dated to the exact moment, so a late frame doesn't lengthen the note. In the tutorial the
    // time waits for the press.
    if (this.started === undefined && !config.isGuide && now - begun >= HOLD_PRE_TIME)
      this.start(begun + HOLD_PRE_TIME);
    if (this.started === undefined) return;
    this.draw(now);
    if (now - this.started >= config.holdTime) this.onHoldEnd();
  }

  protected override onOsuDown(now: number): void {
    // One press a try: after letting go, a second one doesn't count.
    if (this.scoreArr || this.pressed !== undefined) return;
    this.pressed = now;
    // A late press finds the time running and loses what has passed: a hold of 3000 started at
    // 1000 and pressed from 1400 to 4000 gives 2600.
    if (this.started === undefined) this.start(now);
    app.soundMgr.playSound(SoundMgr.SOUND_57, 0);
    app.soundMgr.playSound(SoundMgr.SOUND_58);
    this.play('CLICK', ORANGE, true);
  }

  protected override onOsuUp(now: number): void {
    if (this.scoreArr || !this.isHeld) return;
    const { holdTime, isGuide } = this.config;
    this.held = heldFor(now - this.pressed!, holdTime);
    // Must come before the PERFECT effect below, because it stops this note's effects too.
    this.silence();
    this.view.box_root.scaleBoth(1);
    if (!isGuide) return;
    // A hold of 3000 passes from 2900 on.
    const isDone = this.held >= holdTime - TOLERANCE;
    this.guide(isDone ? GuideEvent.GUIDE_HOLD_CONTINUE : GuideEvent.GUIDE_HOLD_FAIL);
    if (isDone) {
      this.hideFace();
      this.play('PERFECT', ORANGE);
      this.keepResult(PERFECT);
    }
    this.later = isDone
      ? { at: this.time.now + SCORE_SHOW_TIME, run: () => this.clear() }
      : { at: this.time.now + RETRY, run: () => this.tryAgain() };
  }

  override clear(): void {
    this.silence();
    super.clear();
  }

  protected override hideFace(): void {
    super.hideFace();
    this.view.box_hold.visible = false;
  }

  protected override onDestroy(): void {
    this.silence();
    super.onDestroy();
  }

  private start(now: number): void {
    // Set first, so that onOsuDown finds the time running and doesn't call back here.
    this.started = now;
    this.view.image_holdCircle.visible = true;
    if (this.config.isAuto) this.onOsuDown(now);
  }

  private onHoldEnd(): void {
    const { config, started } = this;
    const end = started! + config.holdTime;
    // Still held, so it is released at the exact end and not at the frame's time. The tutorial
    // gets its verdict in there.
    if (this.isHeld) this.onOsuUp(end);
    if (config.isGuide) return;
    // A note nobody pressed counts as held for 0.
    const units = judgeHold(config.holdTime, this.held ?? 0);
    const [miss, , perfect] = units;
    if (perfect) {
      this.play(miss ? 'GOOD' : 'PERFECT', ORANGE);
      app.soundMgr.playSound(miss ? SoundMgr.SOUND_55 : SoundMgr.SOUND_59);
    }
    this.setResult(units);
  }

  private tryAgain(): void {
    this.initData(this.config);
    // Sends the STOP event again, which brings the tip back.
    this.show();
  }

  private draw(now: number): void {
    const { config, started, pressed, isHeld } = this;
    const { sprite_mask, clip_num, box_root } = this.view;
    const passed = Math.min(now - started!, config.holdTime);
    // Grows with the clock while pressed, within the time passed; after letting go the stored
    // value stands.
    const held = this.held ?? (pressed === undefined ? 0 : Math.min(Math.max(now - pressed, 0), passed));
    const angle = ringAngle(config.holdTime, passed, held);
    sprite_mask.graphics.clear();
    if (angle > 0) {
      sprite_mask.graphics.drawPie(RADIUS, RADIUS, RADIUS, -90, angle - 90, isHeld ? '#ffe45e' : '#ff9a2e');
    }
    clip_num.value = Math.ceil((config.holdTime - passed) / 1000);
    // 60 radians over the hold make about 19 swells up to 1.2, whatever its length.
    box_root.scaleBoth(isHeld ? 1 + 0.2 * Math.abs(Math.sin((60 * passed) / config.holdTime)) : 1);
  }

  private silence(): void {
    // The sound is stopped by its name, so a note that was never pressed mustn't silence another
    // being held.
    if (this.pressed === undefined) return;
    app.soundMgr.stopSound(SoundMgr.SOUND_57);
    this.stopEffects();
  }
}
