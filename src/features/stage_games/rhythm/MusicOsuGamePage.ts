/*
 * Runs a session in which notes appear to a song, adds up their scores and sends the result. The
 * notes share one clock, the play time; the per-frame update subtracts `zero` from it to get the
 * game's time, takes due notes from the RhythmGame and moves those on screen. A judged note
 * reports through a musicMgr event that adds its score. When the map's duration is over a last
 * held note follows, and its final state sends the result and closes the page. The tutorial takes
 * this path with its own map. init must come before setData, which uses the play time.
 */
import { app } from '../../../core/app';
import { AssetGroupLoader } from '../../../core/assets/AssetGroupLoader';
import { SoundMgr } from '../../../core/assets/SoundMgr';
import { PlayTime } from '../../../core/PlayTime';
import { ClientData } from '../../../core/platform/ClientData';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { StringUtil } from '../../../core/text/StringUtil';
import { clock, EngineEvent, Handler, isLost, type PointerInput, stage, timer, tween } from '../../../engine';
import type { SoundChannel } from '../../../engine/sound/SoundChannel';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';
import { MusicMgr } from '../../recording/MusicMgr';
import { wholeScore } from '../../recording/rules/formulas';
import { endSong } from '../../recording_stage/skip';
import { GuideEvent } from './guideEvents';
import { hitFiles, hitSounds } from './hitFiles';
import { type Units, unitsOf } from './judge';
import { GUIDE_MAP } from './OsuBeatmaps';
import { OsuClickNote } from './OsuClickNote';
import { OsuHoldNote } from './OsuHoldNote';
import type { OsuNoteBase } from './OsuNoteBase';
import { OsuNoteConfig } from './OsuNoteConfig';
import { OsuSuperHold } from './OsuSuperHold';
import { RhythmGame, readMap } from './RhythmGame';
import { RhythmShow } from './RhythmShow';
import { SongTime } from './SongTime';

const COUNTDOWN = 2000;
/**
 * The countdown begins this long after startSong, 100 ms before box_start has fully faded out
 * (2000 + 300).
 */
const TITLE_TIME = 2200;
const BUBBLE_TIME = 1500;
/** Rows of the texts that begin and end the tutorial. */
const [WELCOME, DONE] = [128, 129];

/** What a player who learns reads at each event of the notes. */
const lessons: Readonly<Record<number, readonly [text: string, word: string]>> = {
  [GuideEvent.GUIDE_CLICK_STOP]: ['当参考圈接近边缘时{0}', '点击'],
  [GuideEvent.GUIDE_DOUBLE_STOP]: ['当参考圈接近边缘时{0}', '同时点击'],
  [GuideEvent.GUIDE_HOLD_STOP]: ['{0}直到进度条达到100%', '长按'],
  [GuideEvent.GUIDE_HOLD_FAIL]: ['放早了，{0}', '再来一次吧'],
  [GuideEvent.GUIDE_SUPER_HOLD_STOP]: ['{0}直到进度条达到100%', '长按'],
  [GuideEvent.GUIDE_SUPER_HOLD_FAIL]: ['放早了，{0}', '再来一次吧'],
};

/**
 * May be undefined, so callers supply defaults. In showNote a parameter of the same name hides it.
 */
const config = () => TemplateStore.getLz_configTempById(1);

/** The player strikes and holds notes to a song: this records it. The first time he learns how. */
export class MusicOsuGamePage extends PageBase {
  override readonly viewName = 'LuZhi2_LZ4_1UI';
  protected override _asset = [
    `${AssetPath.atlas_ui}luzhi_jzcz.atlas`,
    `${AssetPath.atlas_ui}luzhi_tongyong.atlas`,
    `${AssetPath.ui}luzhi/bg_blue.jpg`,
  ];
  protected override _isTweenOpen = false;

  private id = 0;
  private isAuto = false;
  private isNeedGuide = false;
  private game!: RhythmGame;
  /**
   * Shared with the notes and the last hold, so one stop freezes them together.
   */
  private playTime!: PlayTime;
  /**
   * A SongTime without a channel serves the tutorial, a record without music_long, and the time
   * after the song is over.
   */
  private song = new SongTime(undefined);
  private concert!: RhythmShow;
  /** What the first hit needs must be there before it. */
  private readonly files = new AssetGroupLoader();
  /** Where the game's own time was zero on the play time, and where it waits for a player who learns. */
  private zero = 0;
  private halted: number | undefined;
  private isStart = false;
  private isEnded = false;
  /**
   * Notes now on screen; putBack moves them to the pools below for reuse.
   */
  private readonly notes: OsuNoteBase[] = [];
  private readonly freeClick: OsuClickNote[] = [];
  private readonly freeHold: OsuHoldNote[] = [];
  private item: OsuSuperHold | undefined;
  /** How much of the last note's own score is shown, since when it grows, from what, and how fast. */
  private base = { since: 0, from: 0, ms: 1 };
  private guideDoubleCount = 0;
  /**
   * Not reset by setData, so the result goes out a single time per page.
   */
  private isSent = false;

  /** Plays a record, by itself if `isAuto`. */
  setData(id: number, isAuto = false): void {
    this.id = id;
    this.isAuto = isAuto;
    this.isStart = false;
    this.isEnded = false;
    this.halted = undefined;
    // Holds the clock until begin lets it go under the same key; meanwhile update returns at once.
    this.playTime.stop('title');
    this.view.progress_day.value = 0;
    this.view.label_timer.text = '';
    this.view.label_timer.alpha = 1;
    this.createConfig(this.isNeedGuide ? GUIDE_MAP : id);
    // The tutorial starts without a countdown as soon as the welcome bubble has closed.
    if (this.isNeedGuide) this.showGuide(WELCOME, () => this.begin(0));
    else this.startSong();
  }

  /** Takes the notes of a record, or those of the tutorial. */
  createConfig(id: number): void {
    const row = config();
    const isGuide = id === GUIDE_MAP;
    // Zero in the tutorial, which makes both shares below zero, so practice earns nothing.
    const total = isGuide ? 0 : (app.musicMgr.getMusicRecordData()?.total_score ?? 0);
    // Shares in percent: a total of 1000 with boon_fenpei [30, 70] gives a base of 300 and a hand
    // of 700.
    const [base = 0, hand = 0] = row?.boon_fenpei ?? [];
    const [perfect = 0, good = 0, miss = 0] = row?.boon_rank_mark ?? [];
    const map = isGuide ? id : (TemplateStore.getChangpianTempById(id)?.boon_id ?? 0);
    this.game = new RhythmGame(readMap(map, this.isAuto && !isGuide, isGuide), {
      base: (total * base) / 100,
      hand: (total * hand) / 100,
      marks: [perfect, good, miss],
      superHold: row?.boon_operate_time ?? 0,
    });
  }

  protected override init(): void {
    const { view, scope } = this;
    this.playTime = new PlayTime();
    this.concert = new RhythmShow(view);
    // endGuide sets this bit, so a tutorial left midway comes again next time.
    this.isNeedGuide = !app.clientDataRemoteMgr.getCommonBit(ClientData.GUID_FIRST_BOOM);
    view.box_tips.visible = false;
    view.label_guide.visible = false;
    view.box_start.alpha = 0;
    view.box_score.visible = false;
    view.label_Score.text = '0';
    view.img_head.skin = '';
    this.files.load(hitFiles);
    app.soundMgr.prepare(hitSounds);
    app.soundMgr.stopMusic();
    scope.add(() => this.leave());
  }

  protected override onOpen(): void {
    const { scope } = this;
    scope.listen(app.musicMgr, MusicMgr.OSU_GET_SCORE, this.onGetOsuScore);
    scope.listen(app.musicMgr, MusicMgr.MUSIC_OSU_GUIDE, this.onOsuGuide);
    // Wherever the finger has gone.
    scope.listen(stage, EngineEvent.MOUSE_UP, this.onRelease);
    // Runs from the opening on, but update does nothing until begin has started the play time.
    timer.frameLoop(1, this, this.update);
  }

  private leave(): void {
    this.playTime.end();
    this.concert.stop();
    this.item?.destroy();
    // Works on a copy and drops the handler first, so a note that clears itself while being
    // destroyed can't change the pools.
    for (const note of [...this.notes, ...this.freeClick, ...this.freeHold]) {
      note.clearHandler = undefined;
      note.destroy();
    }
    this.files.clear();
    endSong();
  }

  // The beginning.

  private startSong(): void {
    const { view, scope } = this;
    const { music_long, icon } = TemplateStore.getChangpianTempById(this.id) ?? {};
    // Once playback ends, later frames no longer compare their time with this channel.
    const over = Handler.create(this, () => {
      this.song = new SongTime(undefined);
    });
    const address = `${AssetPath.jz_music}${music_long}.mp3`;
    const channel: SoundChannel | undefined = music_long
      ? app.soundMgr.playMusicUrl(address, 1, over)
      : undefined;
    // Opened here but held paused at zero volume; startGame starts it after the countdown, so song
    // and notes share their zero.
    if (channel) {
      channel.pause();
      channel.volume = 0;
    }
    this.song = new SongTime(channel);
    view.img_head.skin = icon ? `${AssetPath.icon}${icon}.jpg` : '';
    tween.to(view.box_start, { alpha: 1 }, 300, 'linear', undefined, 200);
    tween.to(view.box_start, { alpha: 0 }, 300, 'linear', undefined, 2000);
    // About 4.2 s pass before the game's zero: 2200 ms of title, then the 2000 ms handed to begin.
    scope.play([
      [
        TITLE_TIME,
        () => {
          view.box_score.visible = true;
          app.soundMgr.playSound(SoundMgr.SOUND_34);
          this.begin(COUNTDOWN);
        },
      ],
    ]);
  }

  private begin(countdown: number): void {
    this.playTime.go('title');
    // Lies ahead by the countdown, so the game's time is negative until then. With the clock at
    // 500 and a countdown of 2000, zero is 2500.
    this.zero = this.playTime.now + countdown;
  }

  private showGuide(row: number, then: () => void): void {
    const { box_tips, image_headTips, label_headTips } = this.view;
    label_headTips.text = TemplateStore.getPhb_goodTempById(row)?.word ?? '';
    box_tips.visible = true;
    image_headTips.scaleBoth(0);
    tween.to(image_headTips, { scaleX: 1, scaleY: 1 }, 300, 'backOut');
    const close = () => {
      box_tips.visible = false;
      then();
    };
    // Set going together with the growth above, but delayed: the bubble closes about 1800 ms after
    // it opened, and `then` runs once it is hidden.
    tween.to(image_headTips, { scaleX: 0, scaleY: 0 }, 300, 'backIn', close, BUBBLE_TIME);
  }

  // Every frame.

  private update(): void {
    const { playTime, game, view } = this;
    if (!playTime.isRunning) return;
    const early = playTime.now - this.zero;
    if (early < 0) {
      // Rounded up, so 1200 ms left reads 2 and the last second reads 1.
      view.label_timer.text = `${Math.ceil(-early / 1000)}`;
      return;
    }
    // Must precede the pull below, as it moves `zero` to this frame and starts the song.
    if (!this.isStart) this.startGame();
    // The song goes on within a frame, so it is compared with this very moment.
    playTime.shift(this.song.pull(playTime.at(clock.timeOf(performance.now())) - this.zero));
    // Read again after the shift, since the value used for `early` may no longer hold.
    const { now } = playTime;
    // While a lesson waits this stays fixed, so no later note comes due, yet the notes below still
    // get the running `now`.
    const time = this.halted ?? now - this.zero;
    // A slow frame can make several notes due. One due at 1000 and taken at 1040 is 40 ms late,
    // and its start is set back by as much.
    for (let note = game.take(time); note; note = game.take(time)) this.showNote(note, time - note.showTime);
    // Backwards, because update may clear a note and putBack then splices it out; the indexes
    // still to visit stay the same.
    for (let i = this.notes.length - 1; i >= 0; i--) {
      const note = this.notes[i];
      // A finger the engine counts as lost is lifted here, before the note moves on.
      if (isLost(note.finger)) note.release(now);
      note.update(now);
    }
    this.concert.update(now, this.notes);
    view.progress_day.value = Math.min(time / game.duration, 1);
    // The time stays past the duration in later frames, so isEnded keeps a second last note from
    // being made.
    if (time >= game.duration && !this.isEnded) this.onEnd();
    if (this.item) this.updateItem(this.item, now);
  }

  private startGame(): void {
    const { label_timer } = this.view;
    this.isStart = true;
    // The frame that finds the countdown over may come after it: 12 ms late, the notes would begin
    // at 12 and the song at 0. Setting zero anew starts both at 0.
    this.zero = this.playTime.now;
    this.song.start();
    if (this.isNeedGuide) return;
    label_timer.text = '0';
    tween.to(label_timer, { alpha: 0 }, 300, 'linear', undefined, 500);
  }

  private showNote(config: OsuNoteConfig, late: number): void {
    const isHold = config.type === OsuNoteConfig.TYPE_HOLD;
    // One config can stand for several notes: posArr [184, 564, 549, 564] gives two, at (184, 564)
    // and (549, 564).
    for (let i = 0; i < config.posArr.length; i += 2) {
      const note = isHold ? this.takeHold() : this.takeClick();
      // Goes underneath, so notes that came earlier stay on top and take the tap where they
      // overlap.
      this.view.box_stage.addChildAt(note, 0);
      this.notes.push(note);
      // Must precede show, which runs an update that reads the config and the reset state.
      note.initData(config);
      note.position.set(config.posArr[i], config.posArr[i + 1]);
      note.show(late);
    }
  }

  private takeClick(): OsuClickNote {
    const note = this.freeClick.pop() ?? new OsuClickNote(this.playTime);
    // A pooled note keeps the handler it got when new, as that is bound to the note and its pool.
    note.clearHandler ??= () => this.putBack(note, this.freeClick);
    return note;
  }
  private takeHold(): OsuHoldNote {
    const note = this.freeHold.pop() ?? new OsuHoldNote(this.playTime);
    note.clearHandler ??= () => this.putBack(note, this.freeHold);
    return note;
  }

  private putBack<T extends OsuNoteBase>(note: T, pool: T[]): void {
    note.removeSelf();
    // Expects the note to be in `notes` still: for a missing one indexOf gives -1, and splice
    // would take out the last entry.
    this.notes.splice(this.notes.indexOf(note), 1);
    pool.push(note);
  }

  private onRelease(input: PointerInput): void {
    // The lift is dated by its input time and not by the frame, so a hold is measured to the
    // moment the finger left.
    const now = this.playTime.at(input.time);
    for (const note of this.notes) if (note.finger === input.pointerId) note.release(now);
    if (this.item?.finger === input.pointerId) this.item.release(now);
  }

  // The score.

  private onGetOsuScore(note: OsuNoteBase): void {
    const units = note.scoreArr!;
    const score = this.game.add(units);
    // The floor is for the note's own display, so 12.7 reads 12. This also starts the rise after
    // which the note clears itself into its pool.
    note.showScore(Math.floor(score));
    this.showTotal();
    this.concert.hit(units, this.game.combo);
  }

  private showTotal(base = 0): void {
    // `base` is added for the label alone; game.totalScore stays as it is.
    this.view.label_Score.text = `${wholeScore(this.game.totalScore + base)}`;
  }

  // The last note.

  private onEnd(): void {
    const { boon_operate_time = 0, boon_last_time = 0 } = config() ?? {};
    const { box_stage } = this.view;
    this.isEnded = true;
    this.item?.destroy();
    const item = new OsuSuperHold(this.playTime, boon_operate_time, boon_last_time, this.isNeedGuide);
    this.item = item;
    item.isAuto = this.isAuto && !this.isNeedGuide;
    item.position.set(box_stage.width / 2, box_stage.height / 2);
    box_stage.addChild(item);
    item.listen(OsuSuperHold.EVENT_STATE_CHANGE, this, this.onChangeState);
    // The base counts up from 0 over boon_last_time, unless a press sets a new course in
    // onChangeState.
    this.base = { since: this.playTime.now, from: 0, ms: boon_last_time };
    item.show();
  }

  private updateItem(item: OsuSuperHold, now: number): void {
    if (isLost(item.finger)) item.release(now);
    item.update(now);
    // Looked at after item.update, so a result reached in this frame stops the count before it can
    // overwrite the final total.
    if (this.isNeedGuide || item.destroyed || item.scoreArr) return;
    this.showTotal(this.shownBase(now));
    const isOver = now - this.base.since >= item.showTime;
    if (item.state === OsuSuperHold.STATE_NORMAL && isOver) this.onSuperHoldEnd(item);
  }

  /** The worth of the last note counts up, as a promise. */
  private shownBase(now: number): number {
    const { since, from, ms } = this.base;
    // Linear from `from` to the full base: with a base of 300, from 60 and ms 1000, 500 ms give 60
    // + 240 * 0.5 = 180. An ms of 0 gives the full base at once.
    const part = ms > 0 ? Math.min((now - since) / ms, 1) : 1;
    return from + (this.game.worth.base - from) * part;
  }

  /** Nobody has pressed it, and the promise is taken back. */
  private onSuperHoldEnd(item: OsuSuperHold): void {
    // Units run miss, good, perfect, so the whole hold counts as missed. game.add isn't called,
    // and showTotal without a base drops the part counted up so far.
    const units: Units = [unitsOf(item.holdTime), 0, 0];
    item.giveUp(units);
    item.showScore(Math.floor(this.game.getScore(units)));
    this.showTotal();
  }

  private onChangeState(): void {
    const { item, game, playTime } = this;
    if (!item) return;
    if (item.state === OsuSuperHold.STATE_HOLD) {
      const { now } = playTime;
      // Counting goes on from the value shown at the press, so the label doesn't jump. shownBase
      // still reads the old course, as the assignment comes after it.
      this.base = { since: now, from: this.shownBase(now), ms: item.holdTime };
    } else if (item.state === OsuSuperHold.STATE_HOLD_END) {
      const score = game.add(item.scoreArr!);
      // Granted in full, however far the count on the label had come.
      game.totalScore += game.worth.base;
      this.showTotal();
      item.showScore(Math.floor(score));
      this.concert.hit(item.scoreArr!, game.combo);
    } else this.endGame();
  }

  private endGame(): void {
    if (this.isSent) return;
    this.isSent = true;
    const { handResult } = app.musicMgr;
    // Without a handResult nothing is filled in, but the result is sent and the page closes all
    // the same.
    if (handResult) {
      const { clickArr, totalScore } = this.game;
      [handResult.miss[0], handResult.good[0], handResult.perfect[0]] = clickArr;
      handResult.total_score = totalScore;
    }
    app.musicMgr.sendHandResult();
    this.close();
  }

  // The tutorial.

  private onOsuGuide(event: number): void {
    const { GUIDE_HOLD_FAIL, GUIDE_SUPER_HOLD_FAIL, GUIDE_SUPER_HOLD_CONTINUE, GUIDE_DOUBLE_CONTINUE } =
      GuideEvent;
    const lesson = lessons[event];
    if (lesson) {
      // A failed hold needs no new pause: the game's time has stood still since its STOP event.
      if (event !== GUIDE_HOLD_FAIL && event !== GUIDE_SUPER_HOLD_FAIL) this.setPause(true);
      this.showTip(...lesson);
      return;
    }
    // Both notes of a pair report. The first report ends here, so the tip stays and time waits for
    // the second.
    if (event === GUIDE_DOUBLE_CONTINUE && ++this.guideDoubleCount < 2) return;
    this.view.label_guide.visible = false;
    // The game's time stays halted while the closing bubble shows; setData releases it afterwards.
    if (event === GUIDE_SUPER_HOLD_CONTINUE) this.showGuide(DONE, () => this.endGuide());
    else this.setPause(false);
  }

  private showTip(text: string, word: string): void {
    const { label_guide } = this.view;
    // An earlier fade still under way would go on changing alpha beside the new one.
    tween.clearAll(label_guide);
    label_guide.visible = true;
    label_guide.alpha = 0;
    label_guide.innerHTML = StringUtil.substitute(text, HtmlUtil.addHtmlColor(word, UIColor.COLOR_ORANGE));
    tween.to(label_guide, { alpha: 1 }, 200);
  }

  /** The game's own time stands still; notes on the screen go on. */
  private setPause(isPaused: boolean): void {
    const { now } = this.playTime;
    // Keeps the first halt when both notes of a pair ask for one.
    if (isPaused) this.halted ??= now - this.zero;
    else if (this.halted !== undefined) {
      // Moves zero so that time goes on where it stood: halted at 3500 with the clock at 9000,
      // zero becomes 5500, and 9000 - 5500 is 3500 again.
      this.zero = now - this.halted;
      this.halted = undefined;
    }
  }

  private endGuide(): void {
    // Cleared before setData, which reads it to choose between song and tutorial.
    this.isNeedGuide = false;
    app.clientDataRemoteMgr.setCommonBit(ClientData.GUID_FIRST_BOOM, true);
    this.item?.destroy();
    // Otherwise update would go on driving the destroyed note in the new round.
    this.item = undefined;
    this.setData(this.id, this.isAuto);
  }
}
