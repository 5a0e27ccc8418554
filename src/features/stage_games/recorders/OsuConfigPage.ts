/*
 * Lets somebody type the notes of a song while it plays. The start button plays the named song,
 * empties the text and makes a new BeatChart; from then on key downs open notes and key ups add
 * finished lines to the text. isEnd guards both key handlers and the running time: it is true
 * until the first start and again when the song is over.
 */
import { app } from '../../../core/app';
import { clock, EngineEvent, Handler, stage, timer } from '../../../engine';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { endSong } from '../../recording_stage/skip';
import { BeatChart } from './charts';

const INTERVAL = '1500';
const LEGEND = '[时间，类型，分组，组内序号，长按时间，[位置]]';

/** For those who make the songs: keys that are pressed to the music become the notes of a map. */
export class OsuConfigPage extends PageBase {
  override readonly viewName = 'OsuConfigUI';
  protected override _asset = [`${AssetPath.atlas_ui}luzhi1.atlas`];
  private chart = new BeatChart();
  private start = 0;
  private isEnd = true;

  protected override onOpen(): void {
    const { scope, view } = this;
    scope.tap(view.btn_start, this.begin);
    scope.listen(stage, EngineEvent.KEY_DOWN, this.onKeyDown);
    scope.listen(stage, EngineEvent.KEY_UP, this.onKeyUp);
    timer.frameLoop(1, this, this.showTime);
    view.label_time.text = '0';
    view.label_interval.text = INTERVAL;
    view.label_config.fontSize = 20;
    view.label_config.text = LEGEND;
  }

  protected override onClose(): void {
    endSong();
  }

  private begin(): void {
    const { text_music, text_config, label_time } = this.view;
    const over = Handler.create(this, () => {
      this.isEnd = true;
    });
    app.soundMgr.stopMusic();
    app.soundMgr.playMusicUrl(`${AssetPath.jz_music}${text_music.text}.mp3`, 1, over);
    text_config.text = '';
    label_time.text = '';
    // A new chart for each start, so that groups and numbers begin at 1 again and no half-pressed
    // key is carried over.
    this.chart = new BeatChart();
    this.start = clock.now;
    this.isEnd = false;
  }

  private showTime(): void {
    if (!this.isEnd) this.view.label_time.text = `${Math.round(clock.now - this.start)}`;
  }

  private onKeyDown(event: KeyboardEvent): void {
    if (this.isEnd || event.repeat) return;
    // Read at each press, so the pause can be changed while the song plays. Text that is not a
    // number gives 0, and then each new note begins a group of its own.
    const interval = Number.parseInt(this.view.label_interval.text, 10) || 0;
    this.chart.press(event.code, clock.timeOf(event.timeStamp) - this.start, interval);
  }

  private onKeyUp(event: KeyboardEvent): void {
    if (this.isEnd) return;
    const line = this.chart.release(event.code, clock.timeOf(event.timeStamp) - this.start);
    if (line) this.view.text_config.text += `\n${line}`;
  }
}
