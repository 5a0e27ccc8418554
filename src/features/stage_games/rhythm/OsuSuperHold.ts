/*
 * Runs the closing long note of a song, from waiting through the hold to the rising score. The
 * owner calls show once and update each frame; update picks one display by which of the moments
 * later, scored and pressed is set. A press leads through hold and letGo to scoreArr, and the
 * owner follows by EVENT_STATE_CHANGE. It must then call showScore, since only that starts the way
 * to STATE_END. A player who learns gets no judgement here: the tries are reported as guide
 * events, and a failed one starts again.
 */
import { app } from '../../../core/app';
import { type EffectName, EffectTable } from '../../../core/assets/EffectTable';
import { SoundMgr } from '../../../core/assets/SoundMgr';
import type { PlayTime } from '../../../core/PlayTime';
import { EngineEvent, type PointerInput } from '../../../engine';
import { ease } from '../../../engine/time/ease';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { MusicMgr } from '../../recording/MusicMgr';
import { GuideEvent } from './guideEvents';
import { heldFor, judgeSuperHold, type Units } from './judge';
import { OsuNoteConfig } from './OsuNoteConfig';

const SIZE = 360;
const RADIUS = 200;
const AUTO_PRESS = 800;
const GUIDE_STEP = 1200;
const { SHOW_TIME, SCORE_SHOW_TIME } = OsuNoteConfig;
const LIGHT = '#ff7ac8';

/** The last note: it waits for the player, and brings the more the longer he holds it. */
export class OsuSuperHold extends ItemViewBase {
  static readonly STATE_NORMAL = 0;
  static readonly STATE_HOLD = 1;
  static readonly STATE_HOLD_END = 2;
  static readonly STATE_END = 3;
  static readonly EVENT_STATE_CHANGE = 'EVENT_STATE_CHANGE';

  override readonly viewName = 'component.LuZhi2T_LZ4_1UI';
  isAuto = false;
  /**
   * Undefined until letGo judges the hold or giveUp sets it. From then on hold and letGo do
   * nothing, so the result cannot change by a late touch.
   */
  scoreArr: Units | undefined;
  finger: number | undefined;
  private phase: number = OsuSuperHold.STATE_NORMAL;
  private shown = 0;
  /**
   * Play time at which the hold began; undefined while nobody holds. Zero is a valid moment, hence
   * the checks against undefined.
   */
  private pressed: number | undefined;
  private scored: number | undefined;
  /** What comes after a try of a player who learns. */
  private later: { at: number; run: () => void } | undefined;
  /**
   * One sprite for each effect, made at first use and played again in later tries.
   */
  private readonly glows = new Map<EffectName, EffectSprite>();

  constructor(
    private readonly time: PlayTime,
    /** How long it is held, and how long it waits. */
    readonly holdTime: number,
    readonly showTime: number,
    private readonly isGuide: boolean,
  ) {
    super();
    this.setSize(SIZE, SIZE);
    this.anchorX = 0.5;
    this.anchorY = 0.5;
    this.view.btn_hit.listen(EngineEvent.MOUSE_DOWN, this, this.press);
  }

  get state(): number {
    return this.phase;
  }

  /**
   * Also called again after a failed try in the guide, so it resets what hold and hideButton
   * changed. The guide shows the seconds to hold, and that number stands still until the press;
   * otherwise it is the time left to wait.
   */
  show(): void {
    const { btn_hit, box_hold, box_root, clip_num, clip_score } = this.view;
    this.shown = this.time.now;
    this.pressed = undefined;
    btn_hit.visible = true;
    clip_num.visible = true;
    box_hold.visible = false;
    box_root.alpha = 1;
    clip_score.value = '';
    clip_num.value = Math.floor((this.isGuide ? this.holdTime : this.showTime) / 1000);
    this.play('EFFECT_BIG1', true);
    if (this.isGuide) this.guide(GuideEvent.GUIDE_SUPER_HOLD_STOP);
    else app.soundMgr.playSound(SoundMgr.SOUND_61, 0);
  }

  /** Every frame. */
  update(now: number): void {
    // The order matters: a due step of the guide goes first, then the rising score, then the hold.
    // While a step is still pending nothing is drawn, so the hidden button is not animated as
    // waiting. The step is cleared before it runs, so it happens once.
    const { later } = this;
    if (later && now >= later.at) {
      this.later = undefined;
      later.run();
    } else if (this.scored !== undefined) this.showRising(now - this.scored);
    else if (this.pressed !== undefined) this.showHeld(now - this.pressed);
    else if (!this.scoreArr && !later) this.showWaiting(now - this.shown);
  }

  /** The finger that holds it has left the screen. */
  release(now: number): void {
    // Freed even when letGo has nothing to do, as after a full hold that ended by itself;
    // otherwise press would refuse the next finger.
    this.finger = undefined;
    if (!this.isAuto) this.letGo(now);
  }

  /** Nobody has pressed it in time. */
  giveUp(units: Units): void {
    // Fires no state change and shows nothing: the phase stays as it is until the score has risen
    // after showScore.
    this.scoreArr = units;
    app.soundMgr.stopSound(SoundMgr.SOUND_61);
  }

  showScore(score: number): void {
    this.stopGlow();
    this.hideButton();
    this.view.clip_score.value = `${score}`;
    this.scored = this.time.now;
  }

  protected override onDestroy(): void {
    const { SOUND_61, SOUND_62 } = SoundMgr;
    // The note may go while it waits or while it is held, and each of these has its own running
    // sound.
    for (const sound of [SOUND_61, SOUND_62]) app.soundMgr.stopSound(sound);
    this.stopGlow();
    super.onDestroy();
  }

  private press(input: PointerInput): void {
    // A second finger is ignored, so the hold belongs to the pointer that began it. The hold
    // counts from the time of the touch, not from the frame that handles it.
    if (this.isAuto || this.finger !== undefined) return;
    this.finger = input.pointerId;
    this.hold(this.time.at(input.time));
  }

  private hold(now: number): void {
    // Refused when already judged, already held, or in the pause between two tries of the guide.
    if (this.scoreArr || this.pressed !== undefined || this.later) return;
    const { SOUND_61, SOUND_62, SOUND_63 } = SoundMgr;
    this.pressed = now;
    app.soundMgr.stopSound(SOUND_61);
    app.soundMgr.playSound(SOUND_62, 0);
    app.soundMgr.playSound(SOUND_63);
    this.view.box_hold.visible = true;
    this.stopGlow();
    this.play('EFFECT_BIG2', true);
    if (!this.isGuide) this.change(OsuSuperHold.STATE_HOLD);
  }

  /**
   * Reached by the finger leaving and by showHeld when the time is full. Whichever comes second
   * finds pressed undefined and returns, so a hold is judged once.
   */
  private letGo(now: number): void {
    if (this.scoreArr || this.pressed === undefined) return;
    const held = heldFor(now - this.pressed, this.holdTime);
    const isWhole = held >= this.holdTime;
    this.pressed = undefined;
    app.soundMgr.stopSound(SoundMgr.SOUND_62);
    // Must come before play, since stopGlow clears the new effect as well.
    this.stopGlow();
    this.play(isWhole ? 'EFFECT_PERFECT5' : 'EFFECT_GOOD5');
    this.view.btn_hit.scaleBoth(1);
    if (this.isGuide) {
      this.hideButton();
      if (!isWhole) this.guide(GuideEvent.GUIDE_SUPER_HOLD_FAIL);
      const next = () => (isWhole ? this.guide(GuideEvent.GUIDE_SUPER_HOLD_CONTINUE) : this.show());
      // No scoreArr is set in the guide, which is what lets show begin another try after 1200 ms.
      // A whole hold sends the continue event after the same pause.
      this.later = { at: this.time.now + GUIDE_STEP, run: next };
      return;
    }
    app.soundMgr.playSound(isWhole ? SoundMgr.SOUND_64 : SoundMgr.SOUND_55);
    // Set before the event, so that listeners can read it. Of 3000 ms, 2000 held give [1, 0, 10];
    // the whole gives [0, 0, 15].
    this.scoreArr = judgeSuperHold(this.holdTime, held);
    this.change(OsuSuperHold.STATE_HOLD_END);
  }

  private change(state: number): void {
    this.phase = state;
    this.fire(OsuSuperHold.EVENT_STATE_CHANGE);
  }

  private guide(event: number): void {
    app.musicMgr.event(MusicMgr.MUSIC_OSU_GUIDE, event);
  }

  private showWaiting(age: number): void {
    const { btn_hit, clip_num } = this.view;
    btn_hit.scaleBoth(ease.backOut(age, 0, 1, 300) + 0.05 * Math.sin(age / 120));
    if (!this.isGuide) clip_num.value = Math.max(Math.floor((this.showTime - age) / 1000), 0);
    // Plays itself 800 ms after it was shown. The exact moment is passed, not that of the frame,
    // so a slow frame does not shorten the hold.
    if (this.isAuto && age >= AUTO_PRESS) this.hold(this.shown + AUTO_PRESS);
  }

  private showHeld(held: number): void {
    const { btn_hit, clip_num, sprite_mask } = this.view;
    // Clamped, so a late frame gives exactly 1 and the comparison below holds.
    const part = Math.min(Math.max(held / this.holdTime, 0), 1);
    sprite_mask.graphics.clear();
    // A quarter of the time fills from -90 to 0 degrees. The mask is cleared first, or the pies of
    // earlier frames would pile up.
    if (part > 0) sprite_mask.graphics.drawPie(RADIUS, RADIUS, RADIUS, -90, 360 * part - 90, LIGHT);
    // Rounded up: with 2.5 seconds left it reads 3, and 0 comes only at the end.
    clip_num.value = Math.ceil((1 - part) * (this.holdTime / 1000));
    // The beat follows the part held, not the clock: about 19 swells in a hold of whatever length.
    btn_hit.scaleBoth(1 + 0.2 * Math.abs(Math.sin(60 * part)));
    if (part === 1) this.letGo(this.pressed! + this.holdTime);
  }

  private showRising(age: number): void {
    const { clip_score, box_root } = this.view;
    // Stays 0 for 250 ms while the number pops up, then reaches 1 at 600 ms. At 425 ms it is 0.5:
    // the number is 240 above the middle and half faded.
    const away = Math.min(Math.max((age - 250) / 350, 0), 1);
    clip_score.scaleBoth(ease.backOut(age, 0, 2, 250));
    clip_score.y = SIZE / 2 - (away ? 180 + 120 * away : ease.backOut(age, 0, 180, 250));
    clip_score.alpha = 1 - away;
    box_root.alpha = 1 - Math.max(age - SCORE_SHOW_TIME, 0) / SHOW_TIME;
    // Full until 800 ms, gone at 1300. Update may go on after that, so the phase is checked to
    // fire the end once.
    if (age >= SCORE_SHOW_TIME + SHOW_TIME && this.phase !== OsuSuperHold.STATE_END)
      this.change(OsuSuperHold.STATE_END);
  }

  private hideButton(): void {
    const { btn_hit, box_hold, clip_num } = this.view;
    for (const node of [btn_hit, box_hold, clip_num]) node.visible = false;
  }

  private play(name: EffectName, loop = false): void {
    let glow = this.glows.get(name);
    if (!glow) {
      glow = new EffectSprite(EffectTable[name], true);
      glow.setScale(2);
      glow.position.set(SIZE / 2, SIZE / 2);
      if (loop) glow.blendMode = 'add';
      this.glows.set(name, glow);
    }
    // Looping lights go behind the button, single bursts in front of it.
    if (loop) this.addChildAt(glow, 0);
    else this.addChild(glow);
    glow.play(loop);
  }

  private stopGlow(): void {
    for (const glow of this.glows.values()) glow.clear();
  }
}
