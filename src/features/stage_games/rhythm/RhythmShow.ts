/*
 * Draws what surrounds the notes: the turning disc, the bands between notes of one run, the combo
 * label and the applause. Update redraws the bands from nothing in each frame, while hit is called
 * with the result of a note and starts tweens that run on by themselves. Stop ends those tweens
 * and the mood.
 */
import { Sprite, tween, type ViewOf } from '../../../engine';
import { ConcertMood } from '../../recording_stage/ConcertMood';
import type { Units } from './judge';
import type { OsuNoteBase } from './OsuNoteBase';
import type { OsuNoteConfig } from './OsuNoteConfig';

const colors = ['#b98cff', '#ff8cc8', '#7ae89a', '#7ac8ff'];
const WIDTH = 8;
const COMBO_FROM = 3;
/** Degrees of the record in a millisecond. */
const TURN = 0.12;

/**
 * Only direct neighbours in the map are joined; a note of another colour in between breaks the
 * run.
 */
const follows = (one: OsuNoteConfig, next: OsuNoteConfig): boolean =>
  next.id === one.id + 1 && next.group === one.group;

/** What the stage makes of the game: the way from note to note, the hits in a row, lights that swing. */
export class RhythmShow {
  private readonly mood: ConcertMood;
  private readonly ways = new Sprite();
  /**
   * Four corners as x, y pairs, overwritten by each join instead of making a new array.
   */
  private readonly corners: number[] = Array(8).fill(0);

  constructor(private readonly view: ViewOf<'LuZhi2_LZ4_1UI'>) {
    this.mood = new ConcertMood(view);
    view.box_ways.addChild(this.ways);
    view.label_combo.alpha = 0;
  }

  /** Every frame. Joins the notes of a run that are still to be struck, in their order. */
  update(now: number, notes: readonly OsuNoteBase[]): void {
    const { graphics } = this.ways;
    // One turn takes 3000 ms.
    this.view.image_disc.angle = (now * TURN) % 360;
    graphics.clear();
    for (const from of notes)
      for (const to of notes)
        if (!from.scoreArr && !to.scoreArr && follows(from.config, to.config)) this.join(from, to);
  }

  private join(from: OsuNoteBase, to: OsuNoteBase): void {
    const { corners } = this;
    const dx = to.x - from.x;
    const dy = to.y - from.y;
    // Divided by the distance, so that multiplying by dx and dy gives 4 pixels to each side. From
    // (0, 0) to (100, 0) it is 0.04, and the corners are (0, 4), (100, 4), (100, -4), (0, -4). Two
    // notes at one place would divide by zero without the 1.
    const half = WIDTH / 2 / (Math.hypot(dx, dy) || 1);
    for (let i = 0; i < 4; i++) {
      // Goes round the band: from, to, to, from. Another order would make its edges cross.
      const end = i === 0 || i === 3 ? from : to;
      const side = i < 2 ? half : -half;
      corners[2 * i] = end.x - dy * side;
      corners[2 * i + 1] = end.y + dx * side;
    }
    // Groups count from 1. The band takes its strength from the later note, so it appears along
    // with it.
    this.ways.graphics.drawPolygon(corners, colors[from.config.group - 1], 0.45 * to.presence);
  }

  hit([miss, good]: Units, combo: number): void {
    const { label_combo } = this.view;
    // The fade of the previous hit would otherwise go on and hide the new number.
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
    // Reached only from a combo of 3 on, and then only for units that are all perfect.
    if (!miss && !good) this.mood.applaud();
  }

  stop(): void {
    this.mood.stop();
    tween.clearAll(this.view.label_combo);
  }
}
