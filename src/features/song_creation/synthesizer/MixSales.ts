import type { PointData } from 'pixi.js';
import { app } from '../../../core/app';
import { SoundMgr } from '../../../core/assets/SoundMgr';
import { TextHelper } from '../../../core/text/TextHelper';
import { tween, type ViewOf } from '../../../engine';
import { getRecordQualitySkinByType } from '../../../ui/display/pictures';
import { FlyingNotes } from '../../../ui/effects/FlyingNotes';
import { gradeOf } from './wheel';

const NOTES = 10;
/** Where notes land: on the number. */
const NUMBER: PointData = { x: 360, y: 160 };

/** How often the new record is sold: the number climbs with each note that reaches it. */
export class MixSales {
  private readonly notes: FlyingNotes;
  private shown: number;
  /** What the wheel has added so far. */
  private gained = 0;
  private grade = 0;

  constructor(
    private readonly view: ViewOf<'HeChengQi_HYUI'>,
    private readonly steps: readonly number[],
    private readonly start: number,
  ) {
    this.notes = new FlyingNotes(view);
    this.shown = start;
    this.show();
  }

  /** From now on the number may climb so far above its start. */
  set limit(gained: number) {
    this.gained = gained;
  }

  throwNotes(from: PointData, amount: number): void {
    const part = Math.ceil(amount / NOTES);
    const landed = () => this.jumpTo(this.shown + part);
    for (let i = 0; i < NOTES; i++)
      this.notes.throw({ from, to: NUMBER, easeX: 'sineIn', easeY: 'linear', landed });
    app.soundMgr.playSound(SoundMgr.SOUND_20);
  }

  jumpToLimit(): void {
    this.jumpTo(this.start + this.gained);
  }

  clear(): void {
    tween.clearAll(this.view.image_level);
    this.notes.destroy();
  }

  private jumpTo(sales: number): void {
    this.shown = Math.min(sales, this.start + this.gained);
    this.show();
  }

  private show(): void {
    const { view, shown, start } = this;
    const [grade, progress] = gradeOf(this.steps, shown);
    view.txt_sale.text = `销量：+${TextHelper.sampleNum(shown - start)}`;
    view.clip_Score.value = TextHelper.sampleNum(shown);
    if (!grade) return;
    view.progress_Score.value = progress;
    view.image_level.skin = getRecordQualitySkinByType(grade);
    if (this.grade && grade > this.grade) this.celebrate();
    this.grade = grade;
  }

  /** The record has come to the next grade. */
  private celebrate(): void {
    const { image_level } = this.view;
    tween.clearAll(image_level);
    image_level.scaleBoth(1.9);
    tween.to(image_level, { scaleX: 1, scaleY: 1 }, 450, 'backOut');
    app.soundMgr.playSound(SoundMgr.SOUND_18);
  }
}
