/*
 * Gives the notes of a LuckyRound their images. Move is called with the time of the round and
 * places what noteAt reports; tap lets the round decide what was hit and sends those images to the
 * target. Images are borrowed from FlyingNotes and must each go back once: by move when a note has
 * run out, by the landing when it was hit, or by end.
 */
import { app } from '../../../core/app';
import { SoundMgr } from '../../../core/assets/SoundMgr';
import { tween, type ViewOf } from '../../../engine';
import type { FlyingNotes } from '../../../ui/effects/FlyingNotes';
import type { MusicNoteImage } from '../../../ui/effects/MusicNoteImage';
import { AssetPath } from '../../../ui/registry/AssetPath';
import type { LuckyRound } from './LuckyRound';

const NOTE = `${AssetPath.ui}tongyong/tu_yinfu1.png`;
const SIZE = 1.5;
const ROW_Y = 639;
const COUNT_FROM = -144;
const COUNT_TO = -167;

/** Shows the notes of a lucky round as they run, and those that are hit as they fly to the score. */
export class LuckyShow {
  /**
   * Images still in the row, by the number of their note. One that was hit leaves the map before
   * it flies.
   */
  private readonly shown = new Map<number, MusicNoteImage>();

  constructor(
    private readonly view: ViewOf<'LuZhi2_LZ2UI'>,
    private readonly notes: FlyingNotes,
    private readonly round: LuckyRound,
  ) {}

  move(time: number): void {
    const { round, shown, notes } = this;
    this.view.progress_luckyTime.value = Math.min(time / round.duration, 1);
    const [first, last] = round.range(time);
    // The range can include notes already hit or gone, for which noteAt gives undefined.
    for (let i = first; i <= last; i++) {
      const x = round.noteAt(i, time);
      if (x === undefined) continue;
      const note = shown.get(i) ?? notes.take({ x, y: ROW_Y }, SIZE, NOTE);
      shown.set(i, note);
      note.x = x;
    }
    for (const [i, note] of shown)
      if (round.noteAt(i, time) === undefined) {
        shown.delete(i);
        notes.release(note);
      }
  }

  /** `landed` gets what each note that was hit has brought. */
  tap(time: number, to: { x: number; y: number }, landed: (value: number) => void): void {
    const { view, shown, notes, round } = this;
    app.soundMgr.playSound(SoundMgr.SOUND_15);
    for (const { note, value } of round.tap(time)) {
      // A tap may hit a note that no move has drawn yet; its image then starts from the middle.
      const image = shown.get(note) ?? notes.take({ x: view.width / 2, y: ROW_Y }, SIZE, NOTE);
      // The round no longer reports this note, so if it stayed here the next move would release
      // its image in mid-flight.
      shown.delete(note);
      const land = () => {
        notes.release(image);
        landed(value);
      };
      // The value is handed over on landing, 300 ms after the tap.
      tween.to(image, to, 300, 'sineOut', land);
      this.count();
    }
  }

  /**
   * Images in flight are not touched; their landing releases them.
   */
  end(): void {
    for (const note of this.shown.values()) this.notes.release(note);
    this.shown.clear();
  }

  private count(): void {
    const { label_luckCount: label } = this.view;
    tween.clearAll(label);
    // The round has already counted the whole tap, so two notes hit at once both show the final
    // number.
    label.text = `X${this.round.hits}`;
    label.alpha = 1;
    label.y = COUNT_FROM;
    tween.to(label, { y: COUNT_TO, alpha: 0 }, 800);
  }
}
