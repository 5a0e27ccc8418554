import { app } from '../../core/app';
import { TextHelper } from '../../core/text/TextHelper';
import { type Image, type NumberFont, type ProgressBar, tween } from '../../engine';
import { getRecordQualitySkinByType } from '../../ui/display/pictures';
import type { MusicRecordData } from '../recording/data/MusicRecordData';
import { wholeScore } from '../recording/rules/formulas';
import { progress, thresholds } from './grade';

interface Controls {
  clip_Score: NumberFont;
  image_level: Image;
  progress_Score: ProgressBar;
}

/** The score of a recording, and how good that is. */
export class ScoreBoard {
  /** How well a record with the score sells, as one of the `SALES_TYPE_` codes; 0 before there is one. */
  grade = 0;
  private readonly steps: readonly number[];

  constructor(
    private readonly view: Controls,
    private readonly recording: MusicRecordData,
  ) {
    this.steps = thresholds(recording.goldState === 1);
    view.progress_Score.value = 0;
    view.image_level.skin = '';
  }

  /** Returns whether the grade is a new one. */
  showGrade(score: number): boolean {
    const { view, recording, steps } = this;
    const { image_level: level, progress_Score: bar } = view;
    const grade = app.musicMgr.getScoreIDByScore(score, recording.goldState === 1, recording.getRecordType());
    tween.clearAll(bar);
    tween.to(bar, { value: progress(score, grade, steps) }, 200, 'sineOut');
    if (grade === this.grade) return false;
    this.grade = grade;
    level.skin = getRecordQualitySkinByType(grade);
    tween.clearAll(level);
    level.scaleBoth(1.2);
    tween.to(level, { scaleX: 0.8, scaleY: 0.8 }, 300, 'backOut');
    return true;
  }

  showScore(score: number): void {
    this.view.clip_Score.value = TextHelper.sampleNum(wholeScore(score));
  }

  /** The number jumps as it grows. */
  bounce(): void {
    const { clip_Score: clip } = this.view;
    tween.clearAll(clip);
    tween.to(clip, { scaleX: 1, scaleY: 1 }, 80);
    tween.to(clip, { scaleX: 0.7, scaleY: 0.7 }, 50, 'linear', undefined, 80);
  }
}
