/*
 * Plays one part of the song, from the entrance of the boxes through the rings and perhaps a lucky
 * round to the tutors' skills and the close. init must run before setData, which reads the
 * recording, and setData before onOpen, which branches on the number of rings. From then on a
 * frame loop and the player's taps drive the same RingGame, and each ring that is hit or lost
 * passes once through judged, which renews score, badge and notes. The last ring leads to the
 * lucky round or straight to wrapUp. Game times are milliseconds since begin on the PlayTime
 * clock, and begin is set anew for the lucky round.
 */
import { app } from '../../../core/app';
import { SoundMgr } from '../../../core/assets/SoundMgr';
import { PlayTime } from '../../../core/PlayTime';
import { type Button, EngineEvent, type PointerInput, timer, tween } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getLuzhiStageSkin2 } from '../../../ui/display/pictures';
import { ArtistFigure } from '../../../ui/effects/ArtistFigure';
import { FlyingNotes } from '../../../ui/effects/FlyingNotes';
import { PageBase } from '../../../ui/page/PageBase';
import type { Step } from '../../../ui/page/Sequence';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { MusicRecordData } from '../../recording/data/MusicRecordData';
import { gates } from '../../recording/gates';
import { ConcertMood } from '../../recording_stage/ConcertMood';
import { isSkipShown, offerSkip, skipStage } from '../../recording_stage/skip';
import { MORE_CLICK, showTutorSkills } from '../showTutorSkills';
import { drawLuck, LuckyRound } from './LuckyRound';
import { LuckyShow } from './LuckyShow';
import { GOOD, type Judgement, MISS, PERFECT, RingGame } from './RingGame';
import { RingRoundItem, verdictAssets, verdictSounds } from './RingRoundItem';
import { countHits, playScore } from './score';
import { TimingRing } from './TimingRing';

/** From the last hit until the page begins to leave. */
const END_TIME = 1000;
/** Where the notes fly to: the score. */
const SCORE = { x: 382, y: 358 };
/**
 * Three badges take 171 * 3 + 59 * 2 = 631 pixels, by which setData centres the row.
 */
const BADGE_WIDTH = 171;
const BADGE_SPACE = 59;
/**
 * Notes thrown for each judgement. With 0 throwNotes only brings the score label up to date.
 */
const notesFor: Record<Judgement, number> = { [MISS]: 0, [GOOD]: 4, [PERFECT]: 8 };
const WORDS = `${AssetPath.ui}luzhi2/word_`;
/** The first player is shown the ring when it is well inside. */
const GUIDE_DEPTH = 30;

/** The game of one part of the song: rings shrink towards the microphone, and the player hits them in time. */
export class MusicGamePage extends PageBase {
  override readonly viewName = 'LuZhi2_LZ2UI';
  /** The player has ended the recording here. */
  isSkip = false;
  /** Hits one after another without a miss, from one part of the song to the next. */
  combo = 0;
  /**
   * The verdict effects load with the page, because they are needed in the very moment of a hit.
   */
  protected override _asset = [`${AssetPath.atlas_ui}luzhi2.atlas`, ...verdictAssets];
  protected override _isTweenOpen = false;

  private stage = 0;
  private artist = 0;
  /**
   * Holds no rings and so counts as over until setData puts the real game here.
   */
  private game = new RingGame(0);
  private recording!: MusicRecordData;
  private playTime!: PlayTime;
  /** When the rings or the lucky notes began, on that clock. */
  private begin = 0;
  private notes!: FlyingNotes;
  private mood!: ConcertMood;
  private items: RingRoundItem[] = [];
  /** Who sings this part, and somebody who dances to it. */
  private figures: ArtistFigure[] = [];
  /**
   * By index of the ring. Empty until start, which is how onHit knows that it is too early, and
   * undefined again once a ring is judged, so that update no longer touches one that is bursting.
   */
  private rings: (TimingRing | undefined)[] = [];
  /**
   * Stays after the round has ended, since totalScore and wrapUp still ask for it. luckyShow below
   * is set only while the round runs, and by it update and onHit choose their branch.
   */
  private lucky: LuckyRound | undefined;
  private luckyShow: LuckyShow | undefined;
  /** What the hits of the lucky round have brought to the label so far. */
  private landed = 0;
  /**
   * Score of all rings judged so far. It is worked out afresh at each judgement, never added to.
   */
  private played = 0;
  private isFirst = false;

  private get base(): number {
    return this.recording.handBaseScore[this.stage];
  }

  /** What this part of the song has brought. */
  get totalScore(): number {
    // Takes the whole lucky score at once, while the label follows landed and may lag behind.
    return this.base + this.played + (this.lucky?.score ?? 0);
  }

  /** The part of the song from 0, who sings it, and the hits that the player brings along. */
  setData(stage: number, artist: number, combo = 0): void {
    this.stage = stage;
    this.artist = artist;
    this.combo = combo;
    // The view has places for three rounds, so more drum beats than that are cut off. Without a
    // template there are no rings, and onOpen goes straight to wrapUp.
    const count = Math.min(this.recording.cpTemp?.drum_time[stage] ?? 0, 3);
    this.game = new RingGame(count);
    const { view } = this;
    view.image_stage.skin = getLuzhiStageSkin2(stage);
    // The places in the view count from 1, but items, rings and judgements from 0: ring 0 belongs
    // to view_1.
    for (const i of [1, 2, 3]) {
      view[`view_${i}`].visible = i <= count;
      if (i > count) continue;
      const item = new RingRoundItem(view[`view_${i}`]);
      item.setData(artist);
      this.items.push(item);
    }
    view.box_star.width = BADGE_WIDTH * count + BADGE_SPACE * (count - 1);
    view.box_star.x = (view.box_PJ.width - view.box_star.width) / 2;
    this.showScore();
  }

  protected override init(): void {
    // An empty record stands in when no recording is under way, so that the getters and setData
    // have something to read.
    this.recording = app.musicMgr.getMusicRecordData() ?? new MusicRecordData();
    this.playTime = new PlayTime();
    this.notes = new FlyingNotes(this.view.box_node);
    this.mood = new ConcertMood(this.view);
    app.soundMgr.prepare([...verdictSounds, SoundMgr.SOUND_20.url]);
    // The clock, the mood, the notes and the timers of the items are not tweens of this page, so
    // they are ended here together with its scope.
    this.scope.add(() => {
      this.playTime.end();
      this.mood.stop();
      this.notes.destroy();
      for (const item of this.items) item.clear();
    });
  }

  protected override onOpen(): void {
    const { scope, view } = this;
    const { btn_hit, btn_skip, img_circle, image_lucky, box_skill, label_time, image_word, label_combo } =
      view;
    image_lucky.x = 720;
    box_skill.visible = false;
    label_time.text = '';
    // The same 0.8 to which showVerdict lets the circle fade back after a hit.
    img_circle.alpha = 0.8;
    image_word.alpha = 0;
    label_combo.alpha = 0;
    btn_skip.visible = isSkipShown();
    scope.tap(btn_skip, this.skip);
    this.perform();
    // Stays 0 until endGuide has stored a 1, so a player who leaves before the first guided tap is
    // guided again.
    this.isFirst = app.localStorageMgr.getFirstHit() === 0;
    // Without rings neither the intro nor the frame loop is started.
    if (this.game.count === 0) {
      this.wrapUp();
      return;
    }
    // As soon as the finger is down. One that lands beside the button means it too.
    for (const target of [btn_hit, img_circle]) scope.listen(target, EngineEvent.MOUSE_DOWN, this.onHit);
    scope.play(this.intro());
  }

  /**
   * Steps are timed in milliseconds from the start of the sequence, and each box sets out as the
   * one before it arrives.
   */
  private intro(): Step<this>[] {
    const { box_DF, box_score, box_PJ, btn_hit } = this.view;
    // The button waits until the last badge has had its turn. With three rings it comes at 880 +
    // 300 = 1180, and the rings start at 1380.
    const ready = 880 + 100 * this.game.count;
    box_DF.scaleBoth(0);
    box_score.x = -417;
    box_PJ.x = -768;
    btn_hit.scaleBoth(0);
    tween.to(box_DF, { scaleX: 1, scaleY: 1 }, 300, 'backOut');
    return [
      [280, () => tween.to(box_score, { x: 76 }, 300, 'backOut')],
      [580, () => tween.to(box_PJ, { x: -5 }, 300, 'backOut')],
      [
        880,
        () => {
          this.items.forEach((item, i) => {
            item.show(100 * i);
          });
        },
      ],
      [ready, () => tween.to(btn_hit, { scaleX: 1, scaleY: 1 }, 300, 'backOut')],
      [ready + 200, this.start],
    ];
  }

  private start(): void {
    const { sprite_rings } = this.view;
    this.announce('敲击');
    // Moment 0 for the rings: ring 0 begins here, ring 1 at 1200 and ring 2 at 2400.
    this.begin = this.playTime.now;
    this.rings = this.items.map(() => sprite_rings.addChild(new TimingRing()));
    // This loop also carries the lucky round, so it goes on after the last ring.
    timer.frameLoop(1, this, this.update);
  }

  /**
   * Draws the open rings and finds those that were lost. While a lucky show exists, the frame
   * belongs to that alone.
   */
  private update(): void {
    const { playTime, game, isFirst } = this;
    if (this.luckyShow) {
      this.moveLucky();
      return;
    }
    let now = playTime.now - this.begin;
    // PERFECT_FROM is about 1044, so the first ring is held at about 1074 milliseconds, well
    // before it is lost at about 1309.
    const shown = game.nextPerfect + GUIDE_DEPTH;
    if (isFirst && playTime.isRunning && now >= shown && !game.isOver) {
      // A frame may come later than the moment to be shown. Both the picture and the clock are set
      // to that moment, so the ring stands at the same size at any frame rate.
      now = shown;
      playTime.stop('guide', this.begin + now);
      this.addGuideEffect('btn_hit');
    }
    // Losses go by the heard time, the drawing by now. One long frame can lose several rings,
    // which advance has then already pushed, so the index counts up to the newest: with two lost
    // out of two, judged gets 0 and then 1.
    for (let lost = game.advance(playTime.heard - this.begin); lost > 0; lost--)
      this.judged(game.judged.length - lost);
    // Only rings that are not judged yet. Two can be seen at once, as the next begins at 1200 and
    // an untouched one lasts until about 1309.
    for (let i = game.judged.length; i < game.count; i++) {
      const radius = game.radius(i, now);
      if (radius !== undefined && this.rings[i]) this.rings[i]!.radius = radius;
    }
  }

  private onHit(input: PointerInput): void {
    const { playTime, game, view } = this;
    const isLucky = !!this.luckyShow;
    // Taps before start are ignored, and so are those between the last ring and the lucky show.
    if (!this.rings.length || (game.isOver && !isLucky)) return;
    this.squeeze(view.btn_hit);
    // The time of the finger itself, not of the frame, so a slow frame does not change the
    // judgement.
    const time = playTime.at(input.time) - this.begin;
    if (isLucky) {
      // The value is added to the label's share when this callback reports it, whereas the round
      // keeps its own score.
      this.luckyShow!.tap(time, SCORE, (value) => {
        this.landed += value;
        this.showScore();
      });
      return;
    }
    view.label_time.text = '';
    // Rings that were lost before the finger came down, though no frame has shown that yet.
    for (let lost = game.advance(time); lost > 0; lost--) this.judged(game.judged.length - lost);
    const judgement = game.tap(time);
    // The losses just settled may have ended the game, and then there is no ring left for this
    // tap.
    if (judgement === undefined) return;
    // The guide has stopped the clock, and this tap sets it going. The time of the tap was read
    // above, before that happens.
    if (!playTime.isRunning) this.endGuide();
    this.judged(game.judged.length - 1);
  }

  private endGuide(): void {
    this.playTime.go('guide');
    this.clearGuideEffect();
    app.localStorageMgr.setFirstHit(1);
    this.isFirst = false;
  }

  /**
   * Settles one ring, whether tapped or lost. It must be called once for each ring and in order,
   * as the combo grows with it and the last ring ends the game.
   */
  private judged(ring: number): void {
    const { game, stage, recording } = this;
    const judgement = game.judged[ring];
    // Counts only up to this ring, because game.judged may already hold later ones lost in the
    // same call.
    const hits = countHits(game.judged.slice(0, ring + 1));
    // The table counts stages from 1. Without a row the score stays as it was.
    const row = TemplateStore.getRecord_crossTempById(stage + 1);
    if (row)
      this.played = playScore(hits, game.count, {
        ...row,
        handScore: recording.handScore[stage],
        perfectAdd: recording.perfectAdd,
        streak: recording.much_perfect[stage] ?? 0,
      });
    this.items[ring].setResult(judgement);
    this.rings[ring]?.burst();
    // The ring destroys itself after its burst, so the reference is dropped now.
    this.rings[ring] = undefined;
    this.showVerdict(judgement);
    this.throwNotes(ring, notesFor[judgement]);
    // With several rings lost at once, the game is over before the first of them is settled, so
    // the end is told by the index and not by isOver.
    if (ring === game.count - 1) this.finishRings(hits);
  }

  private finishRings({ miss, good, perfect, streak }: ReturnType<typeof countHits>): void {
    const { stage, recording, game } = this;
    const { handResult } = app.musicMgr;
    if (handResult) {
      handResult.miss[stage] = miss;
      handResult.good[stage] = good;
      handResult.perfect[stage] = perfect;
      handResult.perfect_num[stage] = streak;
    }
    // A draw also changes the chance kept in the recording, so it is made once, after all rings
    // are settled.
    if (drawLuck(recording, game.judged)) this.startLucky();
    else this.wrapUp();
  }

  private perform(): void {
    const { image_avacom, image_mate } = this.view;
    const { STAND, POSE1, POSE2 } = ArtistFigure;
    // The first artist of the cast who does not sing this part. There may be none, and then that
    // place stays empty.
    const mate = this.recording.posInfo.find((artist) => artist !== this.artist);
    const cast = [
      { place: image_avacom, artist: this.artist, action: POSE1 },
      { place: image_mate, artist: mate, action: POSE2 },
    ];
    for (const { place, artist, action } of cast) {
      place.skin = '';
      if (!artist) continue;
      const figure = place.addChild(new ArtistFigure());
      figure.isPlaySount = false;
      figure.loadSkeleton(artist, place.width / 2, place.height, false, STAND, false);
      figure.playLoopAction(action);
      // The singer goes in first, which is why startLucky finds that figure at index 0.
      this.figures.push(figure);
    }
  }

  // What the player sees of a hit, in the frame of the tap.

  private showVerdict(judgement: Judgement): void {
    const { image_word, label_combo, img_circle } = this.view;
    // Any hit carries the combo on, good or perfect, and it begins with what setData was given.
    this.combo = judgement === MISS ? 0 : this.combo + 1;
    image_word.skin = `${WORDS}${judgement + 1}.png`;
    label_combo.text = this.combo > 1 ? `连击 ×${this.combo}` : '';
    for (const node of [image_word, label_combo]) {
      // The fade of the last hit may still be waiting out its 600 milliseconds. Left alone, it
      // would hide the new verdict too early.
      tween.clearAll(node);
      node.alpha = 1;
      node.scaleBoth(0.5);
      // A combo of 5 grows the label to 1.2, and from 10 on it stays at 1.4.
      const size = node === label_combo ? 1 + Math.min(this.combo, 10) * 0.04 : 1;
      tween.to(node, { scaleX: size, scaleY: size }, 180, 'backOut');
      tween.to(node, { alpha: 0 }, 250, 'linear', undefined, 600);
    }
    if (judgement === MISS) return;
    tween.clearAll(img_circle);
    img_circle.alpha = 1;
    img_circle.scaleBoth(judgement === PERFECT ? 1.12 : 1.05);
    tween.to(img_circle, { scaleX: 1, scaleY: 1, alpha: 0.8 }, 260, 'sineOut');
    if (judgement === PERFECT) this.mood.applaud();
  }

  /**
   * Sends notes from the middle of the ring's badge to the score. The score is already counted,
   * and each landing only shows it.
   */
  private throwNotes(ring: number, count: number): void {
    // A miss can earn points too, so the label is renewed even though nothing flies.
    if (!count) {
      this.showScore();
      return;
    }
    const { box_node } = this.view;
    const { image_music } = this.view[`view_${ring + 1}`];
    const from = box_node.toLocal({ x: image_music.width / 2, y: image_music.height / 2 }, image_music);
    app.soundMgr.playSound(SoundMgr.SOUND_20);
    for (let i = 0; i < count; i++)
      this.notes.throw({ from, to: SCORE, near: 100, far: 120, landed: () => this.showScore() });
  }

  private showScore(): void {
    const { label_score } = this.view;
    // Writes the whole sum each time, so notes that land in a different order cannot spoil it.
    // Fractions are cut off only for show.
    label_score.text = `${Math.floor(this.base + this.played + this.landed)}`;
    // Landings follow closely, and each starts the pulse over instead of adding to one that still
    // runs.
    tween.clearAll(label_score);
    tween.to(label_score, { scaleX: 1.2, scaleY: 1.2 }, 80);
    tween.to(label_score, { scaleX: 1, scaleY: 1 }, 50, 'linear', undefined, 80);
  }

  private announce(text: string): void {
    const { label_time } = this.view;
    label_time.text = text;
    tween.clearAll(label_time);
    label_time.scaleBoth(0);
    tween.to(label_time, { scaleX: 1, scaleY: 1 }, 500, 'backOut');
  }

  /**
   * Presses the button to 0.8 and lets it spring back after 60 milliseconds. Clearing first keeps
   * quick taps from pulling at it together.
   */
  private squeeze(button: Button): void {
    tween.clearAll(button);
    button.scaleBoth(0.86);
    tween.to(button, { scaleX: 0.8, scaleY: 0.8 }, 60, 'sineOut');
    tween.to(button, { scaleX: 1, scaleY: 1 }, 80, 'backOut', undefined, 60);
  }

  // The lucky round.

  private startLucky(): void {
    const { view, scope } = this;
    const { box_PJ, image_lucky, label_luckyStart, label_luckCount, btn_skip, img_circle } = view;
    btn_skip.disabled = true;
    this.figures[0]?.playLoopAction(ArtistFigure.POSE);
    box_PJ.visible = false;
    img_circle.visible = false;
    label_luckCount.alpha = 0;
    app.soundMgr.playSound(SoundMgr.SOUND_23);
    tween.to(image_lucky, { x: 4.5 }, 300, 'backOut');
    scope.play([
      [1000, () => tween.to(label_luckyStart, { scaleX: 0, scaleY: 0 }, 300, 'backIn')],
      [1300, () => this.announce('连续敲击')],
      [
        1500,
        () => {
          const { lianji_time = 0 } = TemplateStore.getLz_configTempById(1) ?? {};
          // The clock is not restarted. Only its zero moves, so that taps and frames of the lucky
          // round count from here.
          this.begin = this.playTime.now;
          this.lucky = new LuckyRound(this.recording.luckAddScore, lianji_time);
          // From this moment update and onHit serve the lucky round.
          this.luckyShow = new LuckyShow(view, this.notes, this.lucky);
        },
      ],
    ]);
  }

  private moveLucky(): void {
    const now = this.playTime.now - this.begin;
    // Moves before the check for the end, so the last frame is still drawn.
    this.luckyShow!.move(now);
    if (now < this.lucky!.duration) return;
    const { handResult } = app.musicMgr;
    if (handResult) handResult.liandian[this.stage] = this.lucky!.score;
    this.luckyShow!.end();
    // Sends update back to the ring branch, where nothing is left to do because every ring is
    // judged.
    this.luckyShow = undefined;
    this.mood.applaud();
    this.wrapUp();
  }

  // The way out.

  private wrapUp(): void {
    const { view, scope, items, game } = this;
    const { btn_hit, box_PJ, label_tips, label_time, image_lucky } = view;
    label_time.text = '';
    // There are no badges to send away, so the unused parts vanish at once and the skills follow
    // after a second.
    if (!game.count) {
      for (const node of [box_PJ, btn_hit, label_tips]) node.visible = false;
      scope.play([[END_TIME, this.showSkills]]);
      return;
    }
    const count = items.length;
    if (this.lucky) tween.to(image_lucky, { x: 720 }, 300, 'backIn', undefined, 500);
    // The badges leave from last to first. With three they go at 1250, 1350 and 1450, the box at
    // 1800, and the skills come at 2050.
    scope.play([
      [END_TIME, () => tween.to(btn_hit, { scaleX: 0, scaleY: 0 }, 300, 'backIn')],
      ...items.map((item, i): Step<this> => [1250 + 100 * (count - 1 - i), () => item.hide(0)]),
      [1500 + 100 * count, () => tween.to(box_PJ, { x: -768 }, 300, 'backIn')],
      [1750 + 100 * count, this.showSkills],
    ]);
  }

  private showSkills(): void {
    const { view, scope, recording, stage } = this;
    const { box_skill } = view;
    const number = (stage + 1) as 1 | 2 | 3 | 4;
    const isRaised = recording.tutorIDArr.length > 0 && recording.skillStageArr.includes(number);
    // The call fills the box as well as telling whether there is something to show, so it must
    // come before the box is made visible.
    if (!isRaised || !showTutorSkills(view, number, MORE_CLICK)) {
      this.leave();
      return;
    }
    box_skill.visible = true;
    box_skill.x = -740;
    tween.to(box_skill, { x: 0 }, 250, 'sineOut');
    // The skills can be read for two seconds, then slide out while the page already begins to
    // leave.
    scope.play([
      [
        2000,
        () => {
          tween.to(box_skill, { x: 720 }, 250, 'sineOut');
          this.leave();
        },
      ],
    ]);
  }

  /**
   * The figures are gone after 200 milliseconds, before the page closes at 350.
   */
  private leave(): void {
    const { box_DF, image_avacom, image_mate } = this.view;
    for (const place of [image_avacom, image_mate]) tween.to(place, { alpha: 0 }, 200);
    tween.to(box_DF, { y: 505 }, 400, 'sineOut');
    this.scope.play([[350, this.close]]);
  }

  /**
   * While the gate is closed the skip is only offered, with the clock handed over. Once it is
   * open, the recording ends here.
   */
  private skip(): void {
    if (!gates.isOpenLZSkip) {
      offerSkip(this.playTime);
      return;
    }
    this.isSkip = true;
    this.view.btn_skip.disabled = true;
    // Stops the frame loop, so that no further ring is lost and judged behind the skip.
    timer.clearAll(this);
    skipStage();
  }
}
