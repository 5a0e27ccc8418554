/*
 * Plays one stage fight on screen. Each frame advances a StarFight by the PlayTime clock, reacts
 * to the phases it reports as begun and eases the audience bar towards the real support. Presses
 * on the TileBoard come back through onRun and change the same fight, so it can end either by the
 * clock or by a cleared run. In both cases tell sends the outcome to the server, and the result
 * page opens when the server's answer arrives.
 */
import { app } from '../../../../core/app';
import { SoundMgr } from '../../../../core/assets/SoundMgr';
import { PlayTime } from '../../../../core/PlayTime';
import { TextHelper } from '../../../../core/text/TextHelper';
import { clock, timer } from '../../../../engine';
import type { OperationResult } from '../../../../net/protocol/OperationResult';
import type { Stage } from '../../../../templates/avenueStages';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { ownHead } from '../../../../ui/display/headPicture';
import { getSkinByAttrType } from '../../../../ui/display/pictures';
import { getAttrLabel } from '../../../../ui/display/texts';
import { ArtistFigure } from '../../../../ui/effects/ArtistFigure';
import { FloatNumberManager } from '../../../../ui/effects/FloatNumberManager';
import { PageBase } from '../../../../ui/page/PageBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { GuideId } from '../../../../ui/registry/GuideId';
import { isGuided } from '../../../../ui/root/gates';
import { ConcertMood } from '../../../recording_stage/ConcertMood';
import { tellOutcome } from '../../battle/outcome';
import { abilityBy, currentStage, savedLineup, totalBy } from '../lineup';
import { showDefeat, showVictory } from '../outcome';
import { FlyingStars } from './FlyingStars';
import { type Pair, StarFight } from './StarFight';
import { TileBoard } from './TileBoard';
import { type Run, TileRow } from './TileRow';

const BAR = { x: 110, width: 500, spark: 50 };
/** How quickly the bar follows: in so many milliseconds it has gone most of the way. */
const FOLLOW = 70;
const COUNT = 350;
/** Without an answer by then the player may leave. */
const PATIENCE = 5000;
const NAME_WIDTH = 12;
const STAND = { x: 80, y: 250 };
const waiting = [0, 1, 2];
/**
 * Each star starts at the x of a cleared tile plus this x, and flies to the fixed point in `to`.
 */
const STAR = {
  kind: FloatNumberManager.FLY_STAR_LIGHT,
  value: -1,
  type: 5,
  x: 20,
  y: 1000,
  to: { x: 120, y: 30 },
};

type Side = 'my' | 'enemy';

/** Two line-ups fight for the audience; the player helps his side by clearing tiles. */
export class AvenueStarFightPage extends PageBase {
  override readonly viewName = 'XingGuangDaDao_BPGCUI';
  protected override _asset = [
    ...['xingguangdadao_tz', 'xingguangdadao', 'jingjichang', 'zhandou', 'luzhi'].map(
      (name) => `${AssetPath.atlas_ui}${name}.atlas`,
    ),
    `${AssetPath.atlas_scene}common.atlas`,
  ];
  protected override _isTweenOpen = false;
  private readonly figures = { my: new ArtistFigure(), enemy: new ArtistFigure() };
  private stage: Stage | undefined;
  private lineup: number[] = [];
  private pairs: Pair[] = [];
  /**
   * Assigned in onOpen after a stage has been found, together with playTime and stars; without a
   * stage all three stay undefined.
   */
  private fight!: StarFight;
  private playTime!: PlayTime;
  private stars!: FlyingStars;
  /**
   * The share that the bar draws. It trails fight.support, which jumps with each run and tick.
   */
  private shown = 0;
  private isHeard = false;

  /**
   * Without a current stage only the close button is shown. The early return also keeps the frame
   * loop from starting, which matters because update needs the fight, the clock and the stars.
   */
  protected override onOpen(): void {
    const { view, scope } = this;
    this.stage = currentStage();
    if (!this.stage) {
      view.btn_close.visible = true;
      return;
    }
    const { rivals, attribute, ability } = this.stage;
    this.lineup = savedLineup();
    // The rivals decide how many pairs meet; a line-up that is too short is filled up with artist
    // id 0. Own ability is rounded down for each pair, so 1200.7 fights as 1200, while the total
    // that sets the opening support is not.
    this.pairs = rivals.map(({ value }, i) => ({
      own: Math.floor(abilityBy(this.lineup[i] ?? 0, attribute)),
      rival: value,
    }));
    this.fight = new StarFight(this.pairs, totalBy(this.lineup, attribute), ability);
    this.playTime = new PlayTime();
    this.stars = new FlyingStars(view.sp_eff);
    const mood = new ConcertMood(view);
    scope.add(() => {
      mood.stop();
      this.playTime.end();
      this.stars.clear();
    });
    new TileBoard(
      scope,
      view,
      new TileRow(attribute),
      () => this.fight.takesTaps,
      (run, from) => this.onRun(run, from),
    );
    scope.result('OPRATE_AOS_AOS_SUCCESS', this.onVictory);
    scope.result('OPRATE_AOS_AOS_FAIL', this.onDefeat);
    this.showSides(this.stage);
    // Starting level with the support keeps the bar from sliding up from zero in the first frames.
    this.shown = this.fight.support;
    this.showBar();
    view.box_my.visible = view.box_enemy.visible = view.image_vs.visible = false;
    view.box_time.ani1.play(0, false);
    scope.play([[COUNT, () => app.soundMgr.playSound(SoundMgr.SOUND_34)]]);
    if (isGuided(GuideId.QUEST_XINGGUANGDADAO)) this.addGuideEffect('view_item_2');
    timer.frameLoop(1, this, this.update);
  }

  /**
   * The page may close in the middle of a turn, before tell has stopped this sound.
   */
  protected override onClose(): void {
    app.soundMgr.stopSound(SoundMgr.SOUND_36);
    for (const figure of Object.values(this.figures)) figure.destroy();
  }

  private update(): void {
    // After a slow frame several phases can have begun at once; they are handled in their order.
    for (const phase of this.fight.advance(this.playTime.now)) this.begin(phase);
    // The exponential makes the pace independent of the frame rate: two frames of 35 ms cover as
    // much as one of 70. With support 55 and shown 50, a frame of 70 ms covers about 63% of the
    // gap and gives 53.16.
    this.shown += (this.fight.support - this.shown) * (1 - Math.exp(-clock.delta / FOLLOW));
    this.showBar();
    this.stars.draw();
  }

  /**
   * The countdown has no branch, because advance reports only changes and every fight starts in
   * that phase.
   */
  private begin(phase: StarFight['phase']): void {
    const { view } = this;
    if (phase === 'intro') this.showPair();
    else if (phase === 'drift') {
      view.box_time.visible = false;
      app.soundMgr.playSound(SoundMgr.SOUND_36);
    } else if (phase === 'outro') view.ani_out.play(0, false);
    else if (phase === 'over') this.tell();
  }

  private onRun(run: Run, from: readonly number[]): void {
    const { fight, stars } = this;
    this.clearGuideEffect();
    app.soundMgr.playSound(SoundMgr.SOUND_32);
    for (const x of from)
      stars.numbers.show(STAR.kind, STAR.value, { x: x + STAR.x, y: STAR.y }, STAR.to, STAR.type);
    fight.clear(run);
    // A run that fills the bar ends the fight outside advance, which then reports nothing more, so
    // the end has to be told here. It is not told twice: once the clock has ended a fight,
    // takesTaps is false and no run gets this far.
    if (fight.isOver) this.tell();
  }

  // The end.

  private tell(): void {
    const { fight } = this;
    const player = app.player;
    // Remembered before the result is sent, so that a later change of the player's stage id also
    // counts as an answer.
    const stage = player.GetAosId();
    app.soundMgr.stopSound(SoundMgr.SOUND_36);
    tellOutcome(
      () => app.network.call_aos_end(Number(fight.isWon)),
      () => this.isHeard || player.GetAosId() !== stage,
    );
    timer.once(PATIENCE, this, this.letGo);
  }

  private letGo(): void {
    this.view.btn_close.visible = true;
  }

  /**
   * An answer without an object is passed on as an empty one, which showVictory turns into empty
   * award lists and an addition of 0.
   */
  private onVictory({ object }: OperationResult): void {
    this.isHeard = true;
    showVictory(object ?? {});
    this.close();
  }

  private onDefeat(): void {
    this.isHeard = true;
    showDefeat();
    this.close();
  }

  // What the player sees.

  private showSides({ row, attribute }: Stage): void {
    const { view } = this;
    const robot = TemplateStore.getRobotTempById(row.robot_id);
    view.image_head_my.skin = ownHead();
    view.image_head_enemy.skin = `${AssetPath.ui}q_head/${robot?.head}.jpg`;
    for (const side of ['my', 'enemy'] as const) {
      view[`image_attr_${side}`].skin = getSkinByAttrType(attribute);
      view[`image_ava_${side}`].addChild(this.figures[side]);
      view[`txt_name_${side}`].text = '';
      this.showAbility(side, 0);
    }
    this.showWaiting(0);
  }

  private showAbility(side: Side, value: number): void {
    const text = `${getAttrLabel(this.stage!.attribute)}:${value}`;
    this.view[`txt_attr_${side}`].text = text;
  }

  private showPair(): void {
    const { view, stage, fight, pairs, lineup } = this;
    const { turn } = fight;
    this.showArtist('my', lineup[turn] ?? 0, pairs[turn].own);
    this.showArtist('enemy', stage!.rivals[turn].artist, pairs[turn].rival);
    view.box_my.visible = view.box_enemy.visible = view.image_vs.visible = true;
    view.ani_in.play(0, false);
    // The pair now on stage is left out of the queue. With three pairs, turn 0 lists the pairs 1
    // and 2 and leaves the third slot empty.
    this.showWaiting(turn + 1);
  }

  private showArtist(side: Side, artist: number, value: number): void {
    const figure = this.figures[side];
    // The same figure serves its side for the whole fight, so the previous artist is removed
    // before the next is loaded.
    figure.clear();
    figure.isPlaySount = false;
    figure.loadSkeleton(artist, STAND.x, STAND.y, side === 'enemy', ArtistFigure.POSE, false);
    // Own artists go by the name that the star manager holds; rivals, and own artists without such
    // a name, fall back to the template, then to an empty text.
    const name = side === 'my' ? app.starMgr.getStarById(artist)?.starAllName : undefined;
    this.view[`txt_name_${side}`].text = TextHelper.getLimitStr(
      name ? TextHelper.getPlayerName(name) : (TemplateStore.getArtistTempById(artist)?.name ?? ''),
      NAME_WIDTH,
    );
    this.showAbility(side, value);
  }

  /** Pairs that have not met yet. */
  private showWaiting(first: number): void {
    const { view } = this;
    for (const i of waiting) {
      const own = this.lineup[first + i];
      const rival = this.stage!.rivals[first + i];
      // Both icons of a slot appear or neither does. Past the end of the line-up `own` is
      // undefined, and the comparison is then false.
      const isThere = own > 0 && !!rival;
      view[`image_wait_my${i}`].skin = isThere ? app.starMgr.getStarIcon(own) : '';
      view[`image_wait_enemy${i}`].skin = isThere ? app.starMgr.getStarIcon_1(rival.artist) : '';
    }
  }

  /**
   * The bar uses the eased value, the texts the real one. A shown share of 55 gives an own width
   * of 275, the enemy bar from x 385 with width 225, and the spark at 335. Both texts are rounded
   * down, so 53.4 reads 53% and 46%.
   */
  private showBar(): void {
    const { view, shown, fight } = this;
    const own = (BAR.width * shown) / 100;
    view.image_bar_my.width = own;
    view.image_bar_enemy.x = BAR.x + own;
    view.image_bar_enemy.width = BAR.width - own;
    view.image_spark.x = BAR.x + own - BAR.spark;
    view.txt_pro_my.text = `${Math.floor(fight.support)}%`;
    view.txt_pro_enemy.text = `${Math.floor(100 - fight.support)}%`;
  }
}
