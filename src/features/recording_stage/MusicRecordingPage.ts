/*
 * Runs a concert from the curtain to the sending of its result. Control passes along a chain:
 * greet and welcome lead to nextStage, which starts a part; update throws that part's planned
 * notes until its time is up; then play opens the game, and showHandScore shows its result and
 * returns to nextStage. After the last part showEnd leads to report. Scores enter `total` only
 * through add, for thrown notes at the moment they land, so the board shows what has arrived. A
 * step that fails to call the next one stops the concert.
 */
import type { PointData } from 'pixi.js';
import { app } from '../../core/app';
import { SoundMgr } from '../../core/assets/SoundMgr';
import { MathUtil } from '../../core/math/MathUtil';
import { PlayTime } from '../../core/PlayTime';
import { TextHelper } from '../../core/text/TextHelper';
import { clock, timer, tween } from '../../engine';
import { TemplateStore } from '../../templates/TemplateStore';
import { getLuzhiStageSkin2 } from '../../ui/display/pictures';
import { FireworksEffect } from '../../ui/effects/FireworksEffect';
import { type Flight, FlyingNotes } from '../../ui/effects/FlyingNotes';
import { RecordIcon } from '../../ui/page/cells/RecordIcon';
import { PageBase } from '../../ui/page/PageBase';
import { AssetPath } from '../../ui/registry/AssetPath';
import { PageId } from '../../ui/registry/PageId';
import { SystemId } from '../../ui/registry/SystemId';
import { isOpen } from '../../ui/root/gates';
import { MusicRecordData } from '../recording/data/MusicRecordData';
import { gates } from '../recording/gates';
import { AudienceTipBox } from './AudienceTipBox';
import { ConcertMood } from './ConcertMood';
import { planConcert, STAGE_TIME, type StarScoreNote } from './notes';
import { openCurtain } from './openCurtain';
import { places } from './places';
import { RecordingSlotView } from './RecordingSlotView';
import { ScoreBoard } from './ScoreBoard';
import { SongWay, WAY } from './SongWay';
import { endSong, isSkipShown, offerSkip, skipStage } from './skip';
import { stageFiles } from './stageFiles';

/** Where notes begin and where they go. */
const HAND = { x: 96, y: 151 };
const GUEST = { x: 154, y: 357 };
const RESULT = { x: 356, y: 505 };
const SCORE = { x: 360, y: 102 };
/** Artists throw their notes up to the left. */
const THROW = { angle: (5 * Math.PI) / 4, near: 80, far: 80 };

/**
 * In degrees per second: one turn takes four seconds.
 */
const DISC_SPEED = 90;
/** Rows of `tb_phb_good`. */
const Words = { ENDS: 61, BAD_NEWS: 99, GOOD_NEWS: 100, GUEST: 174 } as const;

/** The concert: artists throw notes to the score, and the player plays a game for each part of the song. */
export class MusicRecordingPage extends PageBase {
  static readonly STAGE_QZ = 0;
  static readonly STAGE_ZG = 1;
  static readonly STAGE_FG = 2;
  static readonly STAGE_WS = 3;
  static readonly STAGE_DS = 4;
  static readonly FULL_WIDTH = WAY;
  static readonly RECORD_ROTATION_SPEED = DISC_SPEED;

  override readonly viewName = 'LuZhi2_LZ1UI';
  protected override _asset = stageFiles;
  protected override _isTweenOpen = false;

  private recording!: MusicRecordData;
  private order: readonly number[] = [];
  /**
   * Indexed by stage number, not by the place of the part in `order`.
   */
  private plans: readonly StarScoreNote[][] = [];
  private slots: RecordingSlotView[] = [];
  private way!: SongWay;
  private board!: ScoreBoard;
  private disc!: RecordIcon;
  private talk!: AudienceTipBox;
  private mood!: ConcertMood;
  private notes!: FlyingNotes;
  private fireworks!: FireworksEffect;
  private playTime!: PlayTime;
  private total = 0;
  /**
   * Handed from one ring game to the next, so a row of hits can go on across parts.
   */
  private combo = 0;
  /** The part of the song in `order`, and when it began. */
  private part = -1;
  private begin = 0;
  /**
   * True only while a part's notes are being thrown, not during the opening, the games or the end.
   */
  private isRunning = false;

  /**
   * With tutors `order` is 0, 1, 4, 2, 3, so part 2 is stage 4. Scores, singers and plans go by
   * stage, progress on the way by part.
   */
  private get stage(): number {
    return this.order[this.part];
  }

  protected override init(): void {
    const { view, scope } = this;
    const { STAGE_QZ, STAGE_ZG, STAGE_FG, STAGE_WS, STAGE_DS } = MusicRecordingPage;
    this.recording = app.musicMgr.getMusicRecordData() ?? new MusicRecordData();
    const hasTutors = this.recording.cpTemp?.step === 1;
    this.order = [STAGE_QZ, STAGE_ZG, ...(hasTutors ? [STAGE_DS] : []), STAGE_FG, STAGE_WS];
    this.plans = planConcert(this.recording);
    this.board = new ScoreBoard(view, this.recording);
    this.disc = new RecordIcon(view.view_cp);
    this.talk = new AudienceTipBox(view);
    this.mood = new ConcertMood(view);
    this.notes = new FlyingNotes(view.box_node);
    this.fireworks = view.addChild(new FireworksEffect());
    this.fireworks.position.set(24, 0);
    this.fireworks.scaleBoth(1.4);
    this.playTime = new PlayTime();
    // The mood runs a frame loop of its own, which would go on moving the nodes of a closed page
    // without stop.
    scope.add(() => {
      this.playTime.end();
      this.mood.stop();
      this.notes.destroy();
      this.fireworks.clear();
      this.disc.clear();
    });
  }

  protected override onOpen(): void {
    const { view, scope, recording } = this;
    app.uiRoot.top.close(PageId.LOCK_MASK);
    const { box_dcHead, image_gold, box_end, box_handScore, btn_skip, box_zj, sprite_black } = view;
    box_dcHead.alpha = 0;
    image_gold.visible = recording.goldState === 1;
    // Waits one screen width to the left until showEnd slides it in.
    box_end.x = -720;
    for (const node of [box_handScore, btn_skip, box_zj, sprite_black]) node.visible = false;
    scope.tap(btn_skip, this.skip);
    this.seat();
    this.way = new SongWay(view, this.order.length);
    this.disc.setData(recording.id, recording.star_lv, recording.goldState === 1);
    this.board.showScore(0);
    timer.frameLoop(1, this, this.update);
    const song = recording.cpTemp?.music_long;
    if (song) app.soundMgr.playMusicUrl(`${AssetPath.jz_music}${song}.mp3`, 1);
    openCurtain(view.box_node, scope, () => this.greet());
  }

  private seat(): void {
    const { posInfo } = this.recording;
    for (const i of [1, 2, 3, 4, 5]) {
      const box = this.view[`box_Stage${i}`];
      // The number of artists picks the row of places, and a box without a place in it is hidden.
      // Slots are added in box order, because nextStage and throwNotes find an artist's slot by
      // his index in posInfo.
      const place = places[posInfo.length]?.[i - 1];
      box.visible = !!place;
      if (!place) continue;
      box.position.set(...place);
      const slot = new RecordingSlotView(box);
      slot.setData(posInfo[i - 1]);
      this.slots.push(slot);
    }
  }

  // The opening.

  /** What the papers say of the artists, who comes to help, and then the song. */
  private greet(): void {
    this.mood.applaud();
    app.soundMgr.playSound(SoundMgr.SOUND_18);
    if (!isOpen(SystemId.SYS_SCDC)) {
      this.welcome();
      return;
    }
    const effect = app.musicMgr.getDCAllAttr(this.recording.posInfo);
    const next = () => {
      this.view.btn_skip.visible = isSkipShown();
      this.welcome();
    };
    // The sign decides: above 0 is good news, below 0 bad news, and 0 skips the news altogether.
    if (effect) this.tellNews(effect > 0 ? Words.GOOD_NEWS : Words.BAD_NEWS, next);
    else next();
  }

  private tellNews(row: number, next: () => void): void {
    const { box_dcHead, image_star, label_dc, box_dcTips } = this.view;
    box_dcHead.alpha = 1;
    image_star.visible = false;
    label_dc.text = wordsOf(row);
    box_dcTips.x = -402;
    tween.to(box_dcTips, { x: 0 }, 250, 'backOut');
    // The fade ends at 2500 + 300 = 2800 ms, just when `next` goes on.
    tween.to(box_dcHead, { alpha: 0 }, 300, 'linear', undefined, 2500);
    this.scope.play([[2800, next]]);
  }

  private welcome(): void {
    const { leaseID, leaseName, leaseScore } = this.recording;
    if (!leaseID) {
      this.nextStage();
      return;
    }
    const { box_zj, view_head, label_zjName, label_zjDesc } = this.view;
    const icon = TemplateStore.getArtistTempById(leaseID)?.icon_1;
    view_head.img_head.skin = icon ? `${AssetPath.icon}${icon}.png` : '';
    label_zjName.text = TextHelper.getPlayerName(leaseName);
    label_zjDesc.text = wordsOf(Words.GUEST);
    box_zj.visible = true;
    box_zj.x = -290;
    tween.to(box_zj, { x: 9 }, 300, 'sineOut');
    // The guest's box goes first and his score scatters from there; the notes then have a second
    // before the first part begins.
    this.scope.play([
      [
        1000,
        () => {
          box_zj.visible = false;
          this.scatter(leaseScore, GUEST);
        },
      ],
      [2000, this.nextStage],
    ]);
  }

  // The song.

  private nextStage(): void {
    const { view, order } = this;
    // On the first call `part` is still -1 and there is nothing to mark as done.
    if (this.part >= 0) this.way.mark(this.part);
    if (this.part === order.length - 1) {
      view.btn_skip.visible = false;
      this.showEnd();
      return;
    }
    this.part++;
    view.box_handScore.visible = false;
    view.sprite_black.visible = false;
    // Must be renewed for each part: measured from the old start, the time would already be up and
    // the game would open at once.
    this.begin = this.playTime.now;
    this.isRunning = true;
    const { posInfo, distribution, stageScore } = this.recording;
    // If posInfo is [7, 9] and 9 sings this part, slot 1 sings and slot 0 dances. With -1, when
    // the singer is not on stage, all of them sing.
    const singer = posInfo.indexOf(distribution[this.stage]);
    this.slots.forEach((slot, i) => {
      slot.perform(singer < 0 || i === singer ? 'sing' : 'dance');
    });
    // Nobody there can throw: the part brings its score all the same.
    if (this.plans[this.stage]?.length === 0) this.add(stageScore[this.stage]);
  }

  private update(): void {
    this.disc.rotation = ((timer.elapsed * DISC_SPEED) / 1000) % 360;
    // Comes before the check of isRunning, so the audience goes on shouting during the games.
    this.talk.update(clock.delta);
    if (!this.isRunning) return;
    const left = STAGE_TIME - (this.playTime.now - this.begin);
    // A late frame can make `left` negative, so the share is capped at 1. With a quarter of the
    // time left it is 0.75.
    this.way.show(this.part, Math.min(1 - left / STAGE_TIME, 1));
    if (left > 0) this.throwNotes(left);
    else {
      // Cleared before the game opens, or the next frame would open it again. The call with 0 then
      // throws the notes that came due since the last frame.
      this.isRunning = false;
      this.throwNotes(0);
      this.play();
    }
  }

  private throwNotes(left: number): void {
    for (const note of this.plans[this.stage] ?? []) {
      // A note's time is what is left of the part when it flies: one with 300 goes once `left` is
      // 300 or less. The whole plan is walked every frame, and isRun keeps a note from being
      // thrown twice.
      if (note.isRun || note.time < left) continue;
      note.isRun = true;
      const slot = this.slots[note.pos];
      slot.showScore();
      this.throw(note.score, { x: slot.x + HAND.x, y: slot.y + HAND.y }, THROW);
    }
  }

  // The games.

  private play(): void {
    for (const slot of this.slots) slot.perform('rest');
    if (this.stage === MusicRecordingPage.STAGE_DS) this.playLine();
    else this.playRings();
  }

  private playRings(): void {
    const { stage, recording, view } = this;
    app.uiRoot.general.open(
      PageId.MUSIC_GAME,
      (page) => page.setData(stage, recording.distribution[stage], this.combo),
      ({ isSkip, totalScore, combo }) => {
        // After a skip, or when this page has gone meanwhile, the chain must not go on to the next
        // part.
        if (isSkip || !this.view) return;
        this.combo = combo;
        const { handResult } = app.musicMgr;
        if (handResult) handResult.stage_score[stage] = totalScore;
        this.showHandScore(totalScore);
      },
      view,
    );
  }

  private async playLine(): Promise<void> {
    const { general } = app.uiRoot;
    // The page may be closed during either wait, so the view is checked after both before anything
    // goes on.
    await general.openAndWait(PageId.MUSIC_DSZD);
    if (!this.view) return;
    await general.openAndWait(PageId.MUSIC_GAME2);
    if (!this.view) return;
    const { lineBaseScore, lineScore, lineCount } = this.recording;
    const { lianxian = 0 } = app.musicMgr.handResult ?? {};
    // The base plus a share for the lines made: 100 + 300 * 2 / 3 gives 300 for two lines of
    // three.
    this.showHandScore(lineBaseScore + (lineScore * lianxian) / lineCount);
  }

  private showHandScore(score: number): void {
    const { image_stage, sprite_black, box_handScore, label_handScore, box_score } = this.view;
    image_stage.skin = getLuzhiStageSkin2(this.stage);
    sprite_black.visible = true;
    box_handScore.visible = true;
    // Only the label is rounded down; the notes carry the exact score.
    label_handScore.text = `${Math.floor(score)}`;
    // The previous result left this box shrunk to 0.
    box_score.scaleBoth(1);
    this.scope.play([
      [600, () => tween.to(box_score, { scaleX: 0, scaleY: 0 }, 200, 'backIn')],
      [700, () => this.scatter(score, RESULT)],
      [score ? 2700 : 700, this.nextStage],
    ]);
  }

  // The score.

  /** Throws a score in many notes. */
  private scatter(score: number, from: PointData): void {
    if (!score) return;
    // Equal parts: 1000 in 10 notes brings 100 with each landing.
    const count = MathUtil.randomRange(10, 20);
    app.soundMgr.playSound(SoundMgr.SOUND_20);
    for (let i = 0; i < count; i++) this.throw(score / count, from);
  }

  private throw(score: number, from: PointData, how: Partial<Flight> = {}): void {
    const landed = () => this.add(score);
    // `how` may replace the easing, but `landed` comes last, so a note's score is added whatever
    // is passed in.
    this.notes.throw({ from, to: SCORE, easeX: 'sineIn', easeY: 'linear', ...how, landed });
  }

  private add(score: number): void {
    this.total += score;
    this.board.showScore(this.total);
    this.board.bounce();
    // Read before showGrade gets the new total. If it is 0 at that point, there is no applause,
    // even when showGrade returns true.
    const { grade } = this.board;
    if (!this.board.showGrade(this.total) || !grade) return;
    this.mood.applaud();
    app.soundMgr.playSound(SoundMgr.SOUND_18);
  }

  // The end.

  private showEnd(): void {
    const { sprite_black, box_handScore, box_end, image_endHead, image_end, label_end } = this.view;
    box_handScore.visible = false;
    sprite_black.visible = true;
    // The artists take their bow in the light.
    sprite_black.alpha = 0.5;
    for (const slot of this.slots) slot.perform('dance');
    // The row holds one text for each grade, separated by bars: grade 1 takes the first, and grade
    // 0 finds none.
    label_end.text = wordsOf(Words.ENDS).split('|')[this.board.grade - 1] ?? '';
    // The height follows the text, so the label has to be filled first.
    image_end.height = 70 + label_end.textHeight;
    for (const node of [image_endHead, image_end]) node.scaleBoth(0);
    tween.to(box_end, { x: 0 }, 250, 'sineOut');
    tween.to(image_endHead, { scaleX: 1, scaleY: 1 }, 300, 'backOut', undefined, 300);
    tween.to(image_end, { scaleX: 1, scaleY: 1 }, 300, 'backOut', undefined, 600);
    this.fireworks.Play();
    this.mood.applaud();
    this.scope.play([[2600, this.report]]);
  }

  private report(): void {
    const { musicMgr } = app;
    // The total has to be in handResult before it is sent.
    if (musicMgr.handResult) musicMgr.handResult.total_score = this.total;
    musicMgr.sendHandResult();
    endSong();
  }

  private skip(): void {
    // While the gate is closed a tap only makes the offer, and the button stays usable for another
    // try.
    if (!gates.isOpenLZSkip) {
      offerSkip(this.playTime);
      return;
    }
    this.view.btn_skip.disabled = true;
    skipStage();
  }
}

const wordsOf = (row: number): string => TemplateStore.getPhb_goodTempById(row)?.word ?? '';
