/*
 * Records notes while a song plays. Starting a song sets the clock to zero and clears the text,
 * each key of the keypad then adds a line with its time and cell, and the end of the song freezes
 * the time.
 */
import { app } from '../../../core/app';
import { clock, EngineEvent, Handler, stage, timer } from '../../../engine';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';

/** The keypad lies like the grid, whose cells are counted from above. */
const cells: Readonly<Record<string, number>> = Object.fromEntries(
  [7, 8, 9, 4, 5, 6, 1, 2, 3].map((key, i) => [`Numpad${key}`, i + 1]),
);
/**
 * The name becomes part of a path, so only letters, digits and underscores pass. With any other
 * name start does nothing.
 */
const SONG = /^\w+$/;

/** For those who make the songs: keys of the keypad become the notes of the grid game. */
export class GridConfigPage extends PageBase {
  override readonly viewName = 'OsuConfigUI';
  protected override _asset = [`${AssetPath.atlas_ui}luzhi1.atlas`];
  private begun = 0;
  /** Where the clock stands while no song plays. */
  private stopped: number | undefined = 0;

  protected override onOpen(): void {
    const { scope, view } = this;
    scope.tap(view.btn_start, this.start);
    scope.listen(stage, EngineEvent.KEY_DOWN, this.onKeyDown);
    timer.frameLoop(1, this, this.showTime);
    view.label_time.text = '0';
    view.label_config.fontSize = 20;
    view.label_config.text = '[时间，位置编号]';
    view.label_interval.text = '本配置不需要';
    view.text_music.text = 'music_22';
  }

  private timeAt(moment: number): number {
    // Whole milliseconds since the start, never negative: begun at 5000, a moment of 6234.4 gives
    // 1234.
    return this.stopped ?? Math.max(Math.round(moment - this.begun), 0);
  }

  private start(): void {
    const { text_music, text_config, label_time } = this.view;
    if (!SONG.test(text_music.text)) return;
    const over = Handler.create(this, () => {
      this.stopped = this.timeAt(clock.now);
    });
    app.soundMgr.stopMusic();
    app.soundMgr.playMusicUrl(`${AssetPath.jz_music}${text_music.text}.mp3`, 1, over);
    text_config.text = '';
    label_time.text = '';
    this.begun = clock.now;
    this.stopped = undefined;
  }

  private showTime(): void {
    if (this.stopped === undefined) this.view.label_time.text = `${this.timeAt(clock.now)}`;
  }

  private onKeyDown({ code, timeStamp, repeat }: KeyboardEvent): void {
    const cell = cells[code];
    // Takes the time of the key event itself, not of its handling, so a slow frame does not shift
    // the note. Numpad9 at 1234 adds "1234,3,". A key held down counts once.
    if (cell && !repeat) this.view.text_config.text += `\n${this.timeAt(clock.timeOf(timeStamp))},${cell},`;
  }
}
