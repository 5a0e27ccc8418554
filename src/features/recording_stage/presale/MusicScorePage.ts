/*
 * Presents the score of the finished record: the number counts up, then jumps while the crowd
 * applauds, with fireworks and a sound from the start. Everything is set up in `onOpen` from the
 * current recording, and the mood and the fireworks are handed to the scope to be ended. The
 * comment and the box on skill hang on the final score and the record, not on the counting.
 */
import { app } from '../../../core/app';
import { SoundMgr } from '../../../core/assets/SoundMgr';
import { TextHelper } from '../../../core/text/TextHelper';
import { tween } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { FireworksEffect } from '../../../ui/effects/FireworksEffect';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { ConcertMood } from '../ConcertMood';
import { countUp } from '../widgets/countUp';

const COMMENTS = 138;

/** The score of the record that has just been made, and what to expect of it. */
export class MusicScorePage extends PageBase {
  override readonly viewName = 'LuZhi2_CPDFUI';
  /** With that of the page that follows, which then opens without a gap. */
  protected override _asset = ['luzhi_xs', 'luzhi_tongyong', 'luzhi_cpys'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  protected override _isTweenOpen = false;

  /**
   * An arrow function, because `countUp` gets it as a bare callback and it still has to reach
   * `this.view`.
   */
  private readonly showScore = (score: number): void => {
    this.view.clip_Score.value = TextHelper.sampleNum(score);
  };

  protected override onOpen(): void {
    const { view, scope } = this;
    const recording = app.musicMgr.getMusicRecordData();
    if (!recording?.cpTemp) {
      this.close();
      return;
    }
    const { calc_score, cpTemp, posInfoArr, id } = recording;
    const isGold = recording.goldState === 1;
    const mood = new ConcertMood(view);
    scope.add(() => mood.stop());
    // The applause and the jump sit in the last callback, so they wait for the full number.
    countUp(scope, calc_score, 500, 'sineOut', this.showScore, 200, () => {
      mood.applaud();
      view.clip_Score.scaleBoth(1.25);
      tween.to(view.clip_Score, { scaleX: 1, scaleY: 1 }, 300, 'backOut');
    });
    const fireworks = view.addChild(new FireworksEffect());
    scope.add(() => fireworks.clear());
    fireworks.Play();
    view.dian.play(0, true);
    view.cx.play(0, false);
    app.soundMgr.playSound(SoundMgr.SOUND_17);

    view.panel_condition.visible = false;
    view.panel_word.visible = true;
    const grade = app.musicMgr.getScoreIDByScore(calc_score, isGold, recording.getRecordType());
    const comments = (TemplateStore.getPhb_goodTempById(COMMENTS)?.word ?? '').split('|');
    // Grades count from 1 and the list from 0: grade 2 takes the second piece between the bars. A
    // grade without a piece leaves the label empty.
    view.label_word.text = comments[grade - 1] ?? '';
    view.box_sl.visible = app.musicMgr.isArriveAttrTarget(cpTemp, posInfoArr, isGold);
    // A record that is not found counts as a bonus of 0%.
    const add = app.musicRecordMgr.getRecordById(id)?.getSkillAdd() ?? 0;
    view.label_sl.text = `熟练度加成:唱片分数+${add}%`;
  }
}
