/*
 * Plays the end of a challenge: a ring fills up to a percentage, and a stamp then tells whether
 * the song is passed. setData settles the outcome and the goal of the ring, and has to run before
 * onOpen, which chooses the duration by that goal and schedules card, ring and verdict. The ring
 * is redrawn frame by frame until it is done. The verdict leads to fireworks after a win, or to
 * hints on where to grow stronger after a loss.
 */
import { app } from '../../../../core/app';
import { SoundMgr } from '../../../../core/assets/SoundMgr';
import { clock, timer } from '../../../../engine';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { FireworksEffect } from '../../../../ui/effects/FireworksEffect';
import { PageBase } from '../../../../ui/page/PageBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { PageId } from '../../../../ui/registry/PageId';
import { openGuild } from '../../../../ui/root/openPage';
import { songPicture } from './FamousSongRow';

/** Up to which percentage the ring takes which of the times in the table. */
const BANDS = [20, 50, 80, 90, 100];
const WON = 100;
/** A loss is never shown as 100 %. */
const MOST_LOST = 99;
/** In each of these milliseconds the ring covers a tenth of what is left. */
const FRAME = 1000 / 60;
const REST = 0.9;
const RING = { middle: 44, radius: 100, color: '#f9f23b', top: -90, degrees: 3.6 };
/**
 * The verdict comes by the clock and does not wait for the ring, so its time and the durations in
 * the table have to suit each other.
 */
const Step = { CARD: 300, RING: 400, VERDICT: 1400 } as const;

/** Shows how the challenge of a famous song has ended. */
export class PveYzTzSuccessPage extends PageBase {
  override readonly viewName = 'HuanQiuXHS_TZCGUI';
  protected override _asset = ['huanqiuxunhuisai_mq', 'shengji'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );

  private readonly fireworks = new FireworksEffect();
  private isWon = false;
  /** Where the ring ends, in per cent. */
  private goal = 0;
  private duration = 0;
  private started = 0;

  /** A song is won if it has an award. The rest is for those who offer another try. */
  setData(
    song: number,
    award: readonly number[] | null,
    _passrate?: number,
    _slot?: number,
    _retryCost?: number,
  ): void {
    // Only the presence of an award counts: an empty list is still a win, null is a loss.
    this.isWon = !!award;
    // The ring of a loss ends at a random value from 0 to just under 100; it is not derived from
    // the pass rate.
    this.goal = award ? WON : Math.random() * 100;
    const row = TemplateStore.getMusic_challengeTempById(song);
    if (!row) return;
    const { view_cp, label_name } = this.view;
    label_name.text = view_cp.lab_name.text = row.music_name;
    view_cp.img_head.skin = songPicture(row.music_icon);
    view_cp.img_quality.skin = `${AssetPath.ui}tongyong/pzk_yr${row.music_star}.png`;
    view_cp.img_bg.skin = `${AssetPath.ui}tongyong/tu_di_zj${row.music_star}.png`;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    for (const part of [
      view.label_state,
      view.img_state,
      view.img_state1,
      view.img_di,
      view.box_cp,
      view.box_pro,
      view.box_mask,
      view.view_success,
      view.view_star,
      view.box_ts,
      view.btn_sure,
      view.btn_once,
      view.lab_cost,
    ])
      part.visible = false;
    view.addChild(this.fireworks);
    scope.add(() => this.fireworks.clear());
    scope.tap(view.img_0, this.strengthen, [PageId.STAR_MAIN_PAGE]);
    scope.tap(view.img_1, this.strengthen, [PageId.TUTOR_LIST_PAGE]);
    scope.tap(view.img_2, this.visitGuild);
    const times = TemplateStore.getConfigTempById(1)?.xunyan_time;
    if (!times) return;
    // The first band that reaches the goal gives the position of the time: a goal of 63 falls
    // under 80 and takes the third, a win with 100 the fifth.
    this.duration = times[BANDS.findIndex((end) => this.goal <= end)];
    scope.play([
      [Step.CARD, () => (view.box_cp.visible = true)],
      [Step.RING, this.startRing],
      [Step.VERDICT, this.showVerdict],
    ]);
  }

  private startRing(): void {
    const { view } = this;
    view.box_pro.visible = view.box_mask.visible = true;
    app.soundMgr.playSound(SoundMgr.SOUND_29);
    this.started = clock.now;
    timer.frameLoop(1, this, this.turn);
    // The first picture is drawn at once, at 0 per cent, without waiting for the next frame.
    this.turn();
  }

  private turn(): void {
    const past = clock.now - this.started;
    // Reckoned from the time passed, not from the number of calls, so a slow device sees the same
    // course. For a goal of 100, ten frames of time give about 65, and after some 51 the value
    // rounds to 100 and the ring is over.
    const value = this.goal * (1 - REST ** (past / FRAME));
    const isOver = past >= this.duration || Math.round(value) >= this.goal;
    if (isOver) timer.clear(this, this.turn);
    // The last picture takes the goal itself, as the curve only comes near it.
    this.showRing(isOver ? this.goal : value);
  }

  private showRing(value: number): void {
    const { mask_sp, label_ratio_1 } = this.view;
    const { middle, radius, color, top, degrees } = RING;
    mask_sp.graphics.clear();
    // The pie grows backwards from the top at -90 degrees: 25 per cent covers the angles from -180
    // to -90.
    mask_sp.graphics.drawPie(middle, middle, radius, top - degrees * value, top, color);
    label_ratio_1.text = `${Math.min(Math.round(value), this.isWon ? WON : MOST_LOST)}%`;
  }

  private showVerdict(): void {
    const { view, isWon } = this;
    const stamp = `${AssetPath.ui}huanqiuxunhuisai_mq/${isWon ? 'bt_tzcg' : 'bt_tzsb'}.png`;
    view.img_di.visible = view.img_state.visible = view.label_state.visible = true;
    view.img_state.skin = view.img_state1.skin = stamp;
    view.label_state.text = isWon ? '通过' : '未通过';
    if (isWon) this.celebrate();
    else this.showHints();
  }

  private celebrate(): void {
    const { view } = this;
    view.view_success.visible = view.view_star.visible = view.img_state1.visible = true;
    this.fireworks.Play();
    view.ani1.play(0, false);
    view.view_success.ani1.play();
    view.view_star.ani1.play();
  }

  private showHints(): void {
    const { view } = this;
    // The order is that of img_red_0 to img_red_2 and must match the taps on img_0 to img_2:
    // stars, tutors, guild.
    const dots = [app.starMgr.starCanOpt(), app.tutorMgr.checkTutorRed(), app.groupMgr.checkGroupSkiillRed()];
    view.box_ts.visible = true;
    for (const [i, isDue] of dots.entries()) view[`img_red_${i}`].visible = isDue;
  }

  // Where the company can become better.

  private strengthen(page: number): void {
    const { general } = app.uiRoot;
    // Everything is closed first; the other way round the page just opened would be closed as
    // well.
    general.closeAll();
    general.open(page);
  }

  private visitGuild(): void {
    openGuild();
    this.close();
  }
}
