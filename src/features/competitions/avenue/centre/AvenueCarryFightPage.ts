/*
 * Plays one timed game: it builds a CarryFight from the stored line-up and card, then feeds it
 * from two sides. Each frame hands it the play time and turns the throws it returns into flying
 * numbers, while runs cleared on the tile board go in through onRun. A run's points count at once,
 * but thrown points count only when their number lands and onArrived adds them. When the time is
 * up the floored score is sent, and the server's answer opens the result page.
 */
import { app } from '../../../../core/app';
import { EffectTable } from '../../../../core/assets/EffectTable';
import { SoundMgr } from '../../../../core/assets/SoundMgr';
import { PlayTime } from '../../../../core/PlayTime';
import { readList } from '../../../../core/readJson';
import { timer } from '../../../../engine';
import type { OperationResult } from '../../../../net/protocol/OperationResult';
import { ArtistFigure } from '../../../../ui/effects/ArtistFigure';
import { EffectSprite } from '../../../../ui/effects/EffectSprite';
import { FloatNumberManager } from '../../../../ui/effects/FloatNumberManager';
import { PageBase } from '../../../../ui/page/PageBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { PageId } from '../../../../ui/registry/PageId';
import { ConcertMood } from '../../../recording_stage/ConcertMood';
import { tellOutcome } from '../../battle/outcome';
import { FlyingStars } from '../fight/FlyingStars';
import { TileBoard } from '../fight/TileBoard';
import { type Run, TileRow } from '../fight/TileRow';
import { abilityBy } from '../lineup';
import { State } from './bands';
import { CarryFight, luckOf, performersOf, type Throw } from './CarryFight';
import { todaysTheme } from './theme';

const places = [0, 1, 2, 3, 4] as const;
const FLAME = 1.1;
const TYPE = 5;
const LATE = 600;
const SCORE = { x: 360, y: 170 };
const HEAD = { x: 20, y: -180 };
/** So far to the right there is room for the points. */
const EDGE = 560;
const { FLY_STAR, FLY_STAR_LIGHT } = FloatNumberManager;

/** Whoever makes most points stands in the centre: tiles to clear, and artists who throw points of their own. */
export class AvenueCarryFightPage extends PageBase {
  override readonly viewName = 'XingGuangDaDao_TZGCUI';
  protected override _asset = [
    ...['xingguangdadao_tz', 'xingguangdadao', 'jingjichang', 'luzhi'].map(
      (name) => `${AssetPath.atlas_ui}${name}.atlas`,
    ),
    `${AssetPath.atlas_scene}common.atlas`,
  ];
  protected override _isTweenOpen = false;
  private figures: ArtistFigure[] = [];
  private flames: EffectSprite[] = [];
  private fight!: CarryFight;
  private playTime!: PlayTime;
  private stars!: FlyingStars;
  private wasBursting = false;
  private isTold = false;
  private isHeard = false;

  setData(_?: unknown): void {}

  protected override onOpen(): void {
    const { view, scope } = this;
    const theme = todaysTheme();
    const lineup = readList<number>(app.player.GetCStarList()).slice(0, places.length);
    // Without a theme, a line-up or the GAME state the page closes before fight, playTime and
    // stars are set, so nothing that uses them may be registered above this check.
    if (theme === undefined || app.player.GetCState() !== State.GAME || lineup.length === 0) {
      this.close();
      return;
    }
    const card = app.player.GetCBuffId();
    // Performers keep the order of the line-up, so the index in a Throw is also the number of the
    // artist's image_ava.
    this.fight = new CarryFight(performersOf(lineup.map((id) => abilityBy(id, theme))), luckOf(card));
    this.playTime = new PlayTime();
    this.stars = new FlyingStars(view.sp_eff);
    const mood = new ConcertMood(view);
    this.stars.numbers.on(FloatNumberManager.FIGHTXT_END, this, this.onArrived);
    scope.add(() => {
      mood.stop();
      this.playTime.end();
      // The listener goes before the numbers are cleared, so clearing them cannot bring points
      // through onArrived.
      this.stars.numbers.offAll();
      this.stars.clear();
    });
    view.image_buff.visible = card > 0;
    // Pictures are numbered one above the card: card 3 shows tu_buff4.png.
    if (card > 0) view.image_buff.skin = `${AssetPath.ui}xingguangdadao/tu_buff${card + 1}.png`;
    this.showArtists(lineup);
    new TileBoard(
      scope,
      view,
      new TileRow(theme),
      () => !this.fight.isOver,
      (run) => this.onRun(run),
    );
    scope.result('OPRATE_AOS_C_END', this.onResult);
    timer.frameLoop(1, this, this.update);
    this.showScore();
  }

  protected override onClose(): void {
    for (const part of [...this.figures, ...this.flames]) part.destroy();
  }

  private showArtists(lineup: readonly number[]): void {
    const { view } = this;
    lineup.forEach((id, i) => {
      const figure = new ArtistFigure();
      const flame = new EffectSprite(EffectTable.EFFECT_HUO, true);
      figure.isPlaySount = false;
      flame.setScale(FLAME);
      flame.blendMode = 'add';
      view[`box_fire${i}`].addChild(flame);
      view[`image_ava${i}`].addChild(figure);
      // A place with id 0 loads no skeleton but still gets its figure and flame.
      if (id > 0) figure.loadSkeleton(id, 0, 0, false, ArtistFigure.STAND, false);
      this.figures.push(figure);
      this.flames.push(flame);
    });
  }

  private update(): void {
    const { fight, playTime, stars } = this;
    // Time moves on before anything is drawn. If this step ends the game, the throws it returns
    // are dropped, because fly checks isOver.
    this.throwPoints(fight.advance(playTime.now));
    this.showBurst();
    if (fight.isOver) this.tell();
    else stars.draw();
    this.showScore();
  }

  private onRun(run: Run): void {
    app.soundMgr.playSound(SoundMgr.SOUND_32);
    // clear has already added the run's own points to the score. It returns throws only when this
    // run fills the gauge and starts a burst.
    this.throwPoints(this.fight.clear(run).thrown);
    this.showScore();
  }

  private throwPoints(thrown: readonly Throw[]): void {
    // A throw with count 2 and value 10 becomes two numbers of 10, each of which scores by itself.
    // Burst throws start at once; the others are spread at random over up to 600 ms so that they
    // don't leave as one clump.
    for (const { performer, value, count, isBurst } of thrown)
      for (let i = 0; i < count; i++)
        if (isBurst) this.fly(FLY_STAR_LIGHT, performer, value);
        else timer.once(LATE * Math.random(), this, this.fly, [FLY_STAR, performer, value], false);
  }

  private fly(kind: number, performer: number, value: number): void {
    // A delayed throw may come due after the end, so the check belongs here and not only where it
    // is scheduled.
    if (this.fight.isOver) return;
    const { x, y } = this.view[`image_ava${performer}`];
    // Numbers start above the artist's head, but no further right than EDGE: with x at 550, 550 +
    // 20 = 570 is cut to 560.
    this.stars.numbers.show(kind, value, { x: Math.min(x + HEAD.x, EDGE), y: y + HEAD.y }, SCORE, TYPE);
  }

  private onArrived(_type: number, value: number): void {
    this.fight.add(value);
  }

  private showBurst(): void {
    // The bar is set on each call, but sound and flames change only when the burst begins or ends.
    // Without wasBursting they would be started again in every frame.
    const { isBursting } = this.fight;
    this.view.pro.value = this.fight.fullness;
    if (isBursting === this.wasBursting) return;
    this.wasBursting = isBursting;
    if (isBursting) app.soundMgr.playSound(SoundMgr.SOUND_33);
    for (const flame of this.flames)
      if (isBursting) flame.play(true);
      else flame.clear();
  }

  private showScore(): void {
    const { view, fight } = this;
    // The score can hold fractions, since a card changes a run's points by a percentage. Texts are
    // written only when they differ, as this runs in every frame.
    const score = `${Math.floor(fight.score)}`;
    const left = `${Math.max(fight.left, 0)}`;
    if (view.txt_score.text !== score) view.txt_score.text = score;
    if (view.txt_time.text !== left) view.txt_time.text = left;
  }

  private tell(): void {
    // update comes here in each frame after the end, so the flag keeps the score from being sent
    // again.
    if (this.isTold) return;
    this.isTold = true;
    // Numbers still in the air are removed and bring nothing: the score is final once the time is
    // up.
    this.stars.clear();
    for (const flame of this.flames) flame.clear();
    const score = Math.floor(this.fight.score);
    // The second function says when the outcome counts as heard: after onResult, or as soon as the
    // state is no longer GAME.
    tellOutcome(
      () => app.network.call_c_end(score),
      () => this.isHeard || app.player.GetCState() !== State.GAME,
    );
  }

  private onResult({ object }: OperationResult): void {
    this.isHeard = true;
    app.open(PageId.AVENUE_CARRY_RESULT_PAGE, object ?? {});
    this.close();
  }
}
