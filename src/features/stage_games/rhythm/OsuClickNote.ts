/*
 * Shrinks a ring onto a note and judges a tap by its distance from the moment the ring arrives.
 * update moves the ring and chooses between waiting, striking by itself and a miss, while
 * onOsuDown judges the strike. Tutorial notes keep their result without reporting a score.
 */
import { app } from '../../../core/app';
import { SoundMgr } from '../../../core/assets/SoundMgr';
import { GuideEvent } from './guideEvents';
import { GOOD, judgeTap, MISS, PERFECT } from './judge';
import { OsuNoteBase } from './OsuNoteBase';
import { OsuNoteConfig } from './OsuNoteConfig';

const { CIRCLE_TIME, STAY_TIME, PERFECT_TIME, SCORE_SHOW_TIME, TYPE_DOUBLE } = OsuNoteConfig;
/** The size of the circle when it reaches the note. */
const HIT_SIZE = 0.35;

/** The pictures of the groups and the colour of their light. */
const looks = [
  { picture: 1, tint: 0xd9b8ff },
  { picture: 3, tint: 0xffb8dc },
  { picture: 4, tint: 0xb8ffc8 },
  { picture: 5, tint: 0xb0e0ff },
] as const;

/** A circle to be struck when the ring around it has shrunk to its edge. */
export class OsuClickNote extends OsuNoteBase {
  override readonly viewName = 'component.LuZhi2T_LZ4UI';
  /** The ring waits for a player who learns. */
  private isStopped = false;
  /** When he has struck it. */
  private learnt: number | undefined;

  override initData(config: OsuNoteConfig): void {
    super.initData(config);
    this.isStopped = false;
    this.learnt = undefined;
    const { image_bg, image_circle, clip_num } = this.view;
    // Groups count from 1, so group 3 takes picture 4; a group outside the table takes the first
    // look.
    const { picture, tint } = looks[config.group - 1] ?? looks[0];
    image_bg.skin = `ui/luzhi_jzcz/tu_jzcz2_${picture}.png`;
    clip_num.skin = `ui/luzhi_jzcz/clip_jzcz${picture}.png`;
    clip_num.value = config.index;
    // hideFace hid it in an earlier use, and the base initData doesn't bring it back.
    image_circle.visible = true;
    image_circle.tint = tint;
  }

  override update(now: number): void {
    super.update(now);
    // No score rises on a tutorial note, so it has to clear itself here.
    if (this.learnt !== undefined && now - this.learnt >= SCORE_SHOW_TIME) this.clear();
    if (this.scoreArr || this.isStopped) return;
    const age = now - this.begun;
    const { image_circle } = this.view;
    const way = Math.min(age / CIRCLE_TIME, 1);
    // Halfway the size is 0.675, and the ring is already opaque.
    image_circle.scaleBoth(1 - (1 - HIT_SIZE) * way);
    image_circle.alpha = Math.min(2 * way, 1);
    // An automatic strike is dated to the exact arrival, so a slow frame still gives an offset of
    // 0. A miss goes by `time.heard`, not by `now`.
    const { isAuto, isGuide } = this.config;
    if (isGuide && age >= CIRCLE_TIME - PERFECT_TIME) this.wait();
    else if (isAuto && age >= CIRCLE_TIME) this.onOsuDown(this.begun + CIRCLE_TIME);
    else if (this.time.heard - this.begun > CIRCLE_TIME + STAY_TIME) this.setResult(MISS);
  }

  protected override onOsuDown(now: number): void {
    if (this.scoreArr) return;
    const { group, isGuide, type } = this.config;
    // Negative when early: with the ring due at 1500, a tap at 1450 gives -50.
    const units = isGuide ? PERFECT : judgeTap(now - this.begun - CIRCLE_TIME);
    this.hideFace();
    this.play('CLICK', group);
    // Compared by identity, so judgeTap has to return the shared constants themselves.
    if (units === PERFECT) this.play('PERFECT', group);
    else if (units === GOOD) this.play('GOOD', group);
    if (isGuide) {
      this.keepResult(units);
      this.learnt = this.time.now;
      this.guide(type === TYPE_DOUBLE ? GuideEvent.GUIDE_DOUBLE_CONTINUE : GuideEvent.GUIDE_CLICK_CONTINUE);
      return;
    }
    const { SOUND_54, SOUND_55, SOUND_56 } = SoundMgr;
    app.soundMgr.playSound(units === PERFECT ? SOUND_54 : units === GOOD ? SOUND_55 : SOUND_56);
    this.setResult(units);
  }

  private wait(): void {
    this.isStopped = true;
    // initData leaves presses off in the tutorial until the ring waits here.
    this.clickActive = true;
    this.guide(this.config.type === TYPE_DOUBLE ? GuideEvent.GUIDE_DOUBLE_STOP : GuideEvent.GUIDE_CLICK_STOP);
  }
}
