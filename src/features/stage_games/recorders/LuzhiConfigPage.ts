/*
 * Plays a fixed song and writes a line of text for each note struck on the keyboard. A key down
 * only opens a note in the chart; the key up returns the finished line, which is added to the text
 * area. Closing the page calls endSong.
 */
import { app } from '../../../core/app';
import { Button, clock, EngineEvent, stage, TextArea } from '../../../engine';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { endSong } from '../../recording_stage/skip';
import { TwoKeyChart } from './charts';

const SONG = `${AssetPath.luzhi_music}m4.mp3`;
const CLOSE_SKIN = `${AssetPath.ui}tongyong/btn_close.png`;

/** For those who make the songs: writes down when the keys A and D are pressed to the music. J closes it. */
export class LuzhiConfigPage extends PageBase {
  override readonly viewName = 'LuZhi2_LZ3_2UI';
  protected override _asset = [`${AssetPath.atlas_ui}luzhi1.atlas`];
  private readonly chart = new TwoKeyChart();
  private readonly output = new TextArea();
  private start = 0;

  protected override onOpen(): void {
    const { scope, view, output } = this;
    view.box_skill.visible = false;
    output.setSize(500, 800);
    output.fontSize = 20;
    output.bgColor = '#ffffff';
    view.addChild(output);
    output.centerX = 0;
    output.centerY = 0;
    // A phone has no keys.
    const close = view.addChild(new Button());
    close.skin = CLOSE_SKIN;
    close.position.set(610, 160);
    scope.tap(close, this.close);
    scope.listen(stage, EngineEvent.KEY_DOWN, this.onKeyDown);
    scope.listen(stage, EngineEvent.KEY_UP, this.onKeyUp);
    app.soundMgr.stopMusic();
    app.soundMgr.playMusicUrl(SONG, 1);
    // Taken right after the song is told to play; the times in the chart count from here.
    this.start = clock.now;
  }

  protected override onClose(): void {
    endSong();
  }

  private onKeyDown(event: KeyboardEvent): void {
    // The event's own time stamp is used, so a handler that runs late in a slow frame does not
    // shift the note.
    if (event.code === 'KeyJ') this.close();
    else this.chart.press(event.code, clock.timeOf(event.timeStamp) - this.start);
  }

  private onKeyUp(event: KeyboardEvent): void {
    const line = this.chart.release(event.code, clock.timeOf(event.timeStamp) - this.start);
    // Other keys, or a release without a press, give no line.
    if (line) this.output.text += `\n${line}`;
  }
}
