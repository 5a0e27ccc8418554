import { Sprite, tween, type ViewOf } from '../../../engine';
import { ConcertMood } from '../../recording_stage/ConcertMood';
import type { Units } from './judge';
import type { OsuNoteBase } from './OsuNoteBase';

const colors = ['#b98cff', '#ff8cc8', '#7ae89a', '#7ac8ff'];
const COMBO_FROM = 3;

/** What the stage makes of the game: the way from note to note, the hits in a row, lights that swing. */
export class RhythmShow {
  private readonly mood: ConcertMood;
  private readonly ways = new Sprite();

  constructor(private readonly view: ViewOf<'LuZhi2_LZ4_1UI'>) {
    this.mood = new ConcertMood(view);
    view.box_ways.addChild(this.ways);
    view.label_combo.alpha = 0;
  }

  /** Joins the notes of a run that are still to be struck, in their order. */
  update(notes: readonly OsuNoteBase[]): void {
    const { graphics } = this.ways;
    graphics.clear();
    for (const from of notes) {
      if (from.scoreArr) continue;
      for (const to of notes) {
        if (to.scoreArr || to.config.id !== from.config.id + 1 || to.config.group !== from.config.group)
          continue;
        const [dx, dy] = [to.x - from.x, to.y - from.y];
        const length = Math.hypot(dx, dy) || 1;
        const [x, y] = [(-dy / length) * 4, (dx / length) * 4];
        const corners = [
          from.x + x,
          from.y + y,
          to.x + x,
          to.y + y,
          to.x - x,
          to.y - y,
          from.x - x,
          from.y - y,
        ];
        graphics.drawPolygon(corners, colors[from.config.group - 1], 0.45);
      }
    }
  }

  hit([miss, good]: Units, combo: number): void {
    const { label_combo } = this.view;
    tween.clearAll(label_combo);
    if (combo < COMBO_FROM) {
      label_combo.alpha = 0;
      return;
    }
    label_combo.text = `连击 ×${combo}`;
    label_combo.alpha = 1;
    label_combo.scaleBoth(1.35);
    tween.to(label_combo, { scaleX: 1, scaleY: 1 }, 180, 'sineOut');
    tween.to(label_combo, { alpha: 0 }, 400, 'linear', undefined, 1600);
    if (!miss && !good) this.mood.applaud();
  }

  stop(): void {
    this.mood.stop();
    tween.clearAll(this.view.label_combo);
  }
}
