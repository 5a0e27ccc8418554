/*
 * Runs a game in which nine cells light up to a song and taps on them are scored. onOpen builds
 * the notes, score, clock, targets and cells, and a tap on image_start sets playTime, the song and
 * the frame loop going. In each frame update moves due notes from the queue to their cells, whose
 * results come back through updateResult into the score and the targets. When the heard time
 * reaches length, the points are reported, and the server's result opens the result page, from
 * which leave returns to the main page.
 */
import { app } from '../../../core/app';
import { SoundMgr } from '../../../core/assets/SoundMgr';
import { PlayTime } from '../../../core/PlayTime';
import { clock, timer, tween } from '../../../engine';
import { type OperationResult, readPairs } from '../../../net/protocol/OperationResult';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { SongTime } from '../../stage_games/rhythm/SongTime';
import { DigitClock } from '../park/DigitClock';
import { cellAssets, GridCellController } from './GridCellController';
import { GridTargets } from './GridTargets';
import { GridNote, notesOf } from './notes';
import { CP_ID_ARR, GridScore, songOf } from './score';

/** The game goes on for so long after the last note, and then the server hears of it. */
const [REST, REPORT_AFTER] = [500, 800];
const ANSWER = 5000;
/**
 * Milliseconds for one way of a pulse, so there and back takes 300.
 */
const PULSE = 150;
/**
 * The key under which playTime is held until the start; stop and go must be given the same one.
 */
const NEVER = 'start';

/** Cells light up to a song, and the player taps them in time. */
export class GridGamePage extends PageBase {
  static readonly TYPE_EASY = 0;
  static readonly TYPE_NORMAL = 1;
  static readonly TYPE_DIFFICULT = 2;
  static readonly CP_ID_ARR = CP_ID_ARR;
  static readonly GRID_COUNT = 9;

  override readonly viewName = 'JieZouDaShi_YXUI';
  protected override _asset = [
    ...['jiezoudashi', 'youleyuan'].map((name) => `${AssetPath.atlas_ui}${name}.atlas`),
    `${AssetPath.ui}jiezoudashi/bg_night.jpg`,
    ...cellAssets,
  ];
  protected override _isTweenOpen = false;

  private difficulty = GridGamePage.TYPE_EASY;
  /** Those that have not lit their cells yet. */
  private notes: GridNote[] = [];
  private length = 0;
  private isRunning = false;
  private score!: GridScore;
  private targets!: GridTargets;
  private cells: readonly GridCellController[] = [];
  private playTime!: PlayTime;
  private digits!: DigitClock;
  private song = new SongTime(undefined);
  private readonly reporting = this.scope.asking(this.leave, ANSWER);

  setData(difficulty: number): void {
    this.difficulty = difficulty;
  }

  private get record(): number {
    return CP_ID_ARR[this.difficulty];
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    this.notes = notesOf(this.record);
    // Returns before stop is added to the scope, as stop needs playTime and targets, which do not
    // exist yet.
    if (this.notes.length === 0) {
      this.close();
      return;
    }
    // Relies on the notes being in order of time. A last note at 40000 makes a length of 40500.
    this.length = this.notes[this.notes.length - 1].time + REST;
    this.score = new GridScore(this.notes.length);
    this.playTime = new PlayTime();
    this.digits = new DigitClock(view);
    this.playTime.stop(NEVER);
    this.targets = new GridTargets(view, this.difficulty);
    // The points are read when the change is over, so hits made during it count as well.
    this.targets.onSettled = () => this.targets.check(this.score.points);
    const timeAt = (moment: number) => this.playTime.at(moment);
    const onResult = (result: number) => this.updateResult(result);
    this.cells = Array.from(
      { length: GridGamePage.GRID_COUNT },
      (_, i) => new GridCellController(view[`grid_${i + 1}`], onResult, timeAt),
    );
    scope.tap(view.image_start, this.start);
    scope.tap(view.btn_back, this.askToLeave);
    scope.result('OPRATE_YXZX_END_JZDS', this.onEnded);
    scope.add(() => this.stop());
    view.clip_score.value = view.clip_combo.value = '0';
    this.showTime(this.length);
    // Heard in the moment of a tap.
    app.soundMgr.prepare([SoundMgr.SOUND_72.url]);
    this.prepareSong();
  }

  private stop(): void {
    this.playTime.end();
    this.targets.clear();
    for (const cell of this.cells) cell.clear();
    for (const clip of [this.view.clip_score, this.view.clip_combo]) tween.clearAll(clip);
    tween.clearAll(this.view.image_start);
    app.soundMgr.stopMusic();
    app.soundMgr.playMusic(SoundMgr.MUSIC_BACKGROUND);
  }

  private prepareSong(): void {
    const { view } = this;
    const row = songOf(this.record);
    if (!row) return;
    view.image_cp.skin = `${AssetPath.icon}${row.icon}.jpg`;
    view.label_name.text = row.name;
    app.soundMgr.stopMusic();
    const channel = app.soundMgr.playMusicUrl(`${AssetPath.jz_music}${row.music_long}.mp3`, 1);
    if (!channel) return;
    // Held paused and muted until the start. Without a row or a channel, song stays the SongTime
    // that has none, and the game can be started all the same.
    channel.pause();
    channel.volume = 0;
    this.song = new SongTime(channel);
  }

  private start(): void {
    const { image_start } = this.view;
    if (this.isRunning || !image_start.mouseEnabled) return;
    // Set before the image shrinks, so a tap in those 200 ms does not start the game twice. It is
    // not set back here, so the end of the game, which clears isRunning, does not allow another
    // start either.
    image_start.mouseEnabled = false;
    tween.clearAll(image_start);
    tween.to(image_start, { scaleX: 0, scaleY: 0 }, 200, 'linear', () => {
      image_start.visible = false;
    });
    this.isRunning = true;
    this.playTime.go(NEVER);
    this.song.start();
    timer.frameLoop(1, this, this.update);
  }

  private update(): void {
    const { playTime, cells } = this;
    if (!playTime.isRunning) return;
    // The song goes on within a frame, so it is compared with this very moment.
    playTime.shift(this.song.pull(playTime.at(clock.timeOf(performance.now()))));
    // Read after the shift, so that the notes and the countdown follow the song.
    const { now } = playTime;
    // A slow frame may owe several notes, so all that are due leave the queue. A note at 930
    // lights its cell from 180 on.
    while (this.notes.length > 0 && this.notes[0].time - GridNote.SHOW_TIME <= now) {
      const note = this.notes.shift()!;
      cells[note.pos - 1].setData(note);
    }
    // Cells and the end of the game go by heard and not by now, so a tap made in time but
    // delivered after a slow frame can still meet its note.
    for (const cell of cells) cell.update(playTime.heard);
    this.showTime(this.length - now);
    if (playTime.heard < this.length) return;
    this.isRunning = false;
    timer.clear(this, this.update);
    // Nobody is asked any more whether he wants to leave.
    app.uiRoot.general.close(PageId.ONEBUTTONEALERT);
    timer.once(REPORT_AFTER, this, this.report);
  }

  private showTime(left: number): void {
    // The time left can fall below 0 in the last frames and is then shown as 0; 1999 ms are shown
    // as 1 second.
    this.digits.show(Math.max(Math.floor(left / 1000), 0));
  }

  private updateResult(result: number): void {
    const { score, view } = this;
    score.add(result);
    view.clip_score.value = `${score.points}`;
    view.clip_combo.value = `${score.combo}`;
    pulse(view.clip_score, 1, 1.2);
    pulse(view.clip_combo, 0.8, 1);
    this.targets.check(score.points);
  }

  private report(): void {
    this.reporting.ask(true, () => app.network.call_game_jzds_end(this.difficulty + 1, this.score.points));
  }

  private onEnded({ object }: OperationResult): void {
    // A result that no report of this page is waiting for is passed over.
    if (!this.reporting.answered()) return;
    const { record, score } = this;
    app.uiRoot.general.open(
      PageId.GRID_GAME_RESULT,
      (page) => page.setData(record, score.points, score.best, readPairs(object.reward)),
      () => this.leave(),
    );
  }

  private askToLeave(): void {
    app.uiRoot.alert('离开后本次挑战视为作废哦~', () => this.close(), '执意离开');
  }

  private leave(): void {
    this.close();
    app.uiRoot.general.open(PageId.GRID_GAME_MAIN);
  }
}

/** A number jumps to a size and comes back. */
function pulse(
  node: { scaleX: number; scaleY: number; scaleBoth(scale: number): void },
  rest: number,
  size: number,
) {
  // Starts from the resting size, or quick hits in a row would begin from a scale in between.
  tween.clearAll(node);
  node.scaleBoth(rest);
  tween.to(node, { scaleX: size, scaleY: size }, PULSE, 'linear', () =>
    tween.to(node, { scaleX: rest, scaleY: rest }, PULSE),
  );
}
