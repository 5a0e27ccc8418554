/*
 * Runs the ceremony as a chain of steps, from the opening on the dark stage through brackets,
 * duels and the final to the standings and the award. init takes the data, onOpen starts the
 * opening, and begin enters run, which closes the last panel, picks the step and lets perform play
 * it for a set time or until a tap. The stage reached is kept here and in app.singerMgr.curStage,
 * which SingerDuelPanel reads. The award ends in claim, which closes the page, or in repeat, which
 * starts over.
 */
import { app } from '../../../../core/app';
import { SoundMgr } from '../../../../core/assets/SoundMgr';
import { readList } from '../../../../core/readJson';
import { EngineEvent, type Node, Sprite, tween } from '../../../../engine';
import { Sync } from '../../../../net/Sync';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { ArtistFigure } from '../../../../ui/effects/ArtistFigure';
import { FireworksEffect } from '../../../../ui/effects/FireworksEffect';
import { PageBase } from '../../../../ui/page/PageBase';
import type { Sequence } from '../../../../ui/page/Sequence';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { UIColor } from '../../../../ui/registry/UIColor';
import { Rank, type SingerFight, type SingerPlayer } from '../contest';
import { makeGuidedShow } from './guidedShow';
import { SingerAwardPanel } from './SingerAwardPanel';
import { SingerBracketPanel } from './SingerBracketPanel';
import { SingerDuelPanel } from './SingerDuelPanel';
import { SingerFinalPanel } from './SingerFinalPanel';
import { SingerResultPanel } from './SingerResultPanel';
import { SingerStageIntroPanel } from './SingerStageIntroPanel';
import type { SingerStepPanel } from './SingerStepPanel';
import { type CeremonyStep, RESULTS_AFTER, type Show, stepOf, steps, withoutDuel } from './steps';

const OPENING = 4500;
/** As wide as the hall. */
const FIREWORKS = 1.5;
const BLACK_HEIGHT = 2000;
/** Who stands beside the stage. The boss has the best place anyway. */
const GUESTS = [2, 3, 4, 5];
const [BAR_TIME, MARK_TIME] = [300, 200];
/** Stages that the bar leads through. */
const BAR_STAGES = 4;
const MARKS = 7;
/** The third place, and the final. */
const [THIRD, FINAL] = [8, 9];
const [STANDINGS, AWARD] = [5, 6];
/** With fewer lists there is a whole round in each: the show needs halves. */
const LEAST_LISTS = 6;
/** Stage pixels between a press and its tap: beyond them it was a swipe. */
const SWIPE = 10;
/** What the first award show answers with. */
const FIRST_AWARD = 3;

/** The ceremony of the day: how 32 companies have met, with the player's own duels, and what he has won. */
export class SingerBattlePage extends PageBase {
  override readonly viewName = 'PingJiang_PJUI';
  protected override readonly _asset = ['pingjiang', 'pingjiang_tongyong', 'ribaozhoubao_ty'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  protected override _isTweenOpen = false;

  private isSkipping = false;
  /** A quest shows the player his first ceremony. */
  private isGuided = false;
  /**
   * Lists of fights by half: a stage has its halves at 2 * stage and 2 * stage + 1, so stage 1
   * uses lists 2 and 3. Stage 4 uses 8 and 9, the third place and the final.
   */
  private battles: readonly (readonly SingerFight[])[] = [];
  private players: readonly SingerPlayer[] = [];
  private reward: readonly number[] = [];
  /** How far the player comes in this ceremony. Midnight may bring another one. */
  private round: number = Rank.RANK_1;

  private step = 0;
  private stage = 0;
  /**
   * Off while advance lights the marks, on once the announcement appears. Taps and the skip button
   * do not move the show on until then.
   */
  private isCanNext = false;
  private canSkip = false;
  /** What happens by itself in this step. */
  private course: Sequence | undefined;
  private panel: SingerStepPanel | undefined;
  private pressedAt = 0;
  /**
   * The day on which the page was made, for claim to notice that midnight has passed.
   */
  private readonly day = Sync.getDayZeroTime(app.now);

  private readonly fireworks = new FireworksEffect();
  private readonly greatStage = new ArtistFigure();
  /**
   * Made once and used again when the show is repeated, so each setData must put its panel back to
   * the start.
   */
  private readonly panels = {
    announcement: new SingerStageIntroPanel(),
    bracket: new SingerBracketPanel(),
    duel: new SingerDuelPanel(),
    final: new SingerFinalPanel(),
    standings: new SingerResultPanel(),
    award: new SingerAwardPanel(),
  };

  /** With `isSkipping` the evening goes from its opening to the standings. */
  setData(isSkipping: boolean): void {
    this.isSkipping = isSkipping;
  }

  protected override init(): void {
    const { singerMgr, soundMgr } = app;
    const player = app.player;
    soundMgr.playMusic(SoundMgr.MUSIC_PJ);
    this.isGuided = singerMgr.isFirstShow;
    if (this.isGuided) {
      // The fields of the guided show are laid over those of the page by name, so a field renamed
      // here must be renamed there too.
      Object.assign(this, makeGuidedShow());
      this.reward = TemplateStore.getInitTempById(1)?.first_pingjiang ?? [];
    } else {
      this.battles = singerMgr.battleInfo;
      this.players = singerMgr.resultInfo;
      this.reward = singerMgr.awardArr;
      this.round = singerMgr.myRound;
    }
    this.canSkip = player.GetJieQu() >= skipDistrict();
  }

  protected override onOpen(): void {
    const { box_view, box_nex, btn_nex, box_node } = this.view;
    for (const panel of Object.values(this.panels)) box_view.addChild(panel);
    this.view.addChild(this.fireworks);
    this.fireworks.position.set(0, 200);
    this.fireworks.scaleBoth(FIREWORKS);
    this.stage = app.singerMgr.curStage;
    this.view.bar.value = this.stage / BAR_STAGES;
    for (let i = 0; i < MARKS; i++) this.markAt(i).visible = i <= this.stage;
    this.showControls({ tap: false, bar: false });
    this.scope.listen(box_nex, EngineEvent.MOUSE_DOWN, ({ stageX }) => {
      this.pressedAt = stageX;
    });
    this.scope.tap(btn_nex, this.skipStage);
    this.scope.listen(box_nex, EngineEvent.CLICK, this.onTap);
    box_node.addChild(this.greatStage);
    this.openShow();
  }

  protected override onClose(): void {
    this.course?.cancel();
    this.panel?.close();
    this.fireworks.clear();
    this.greatStage.clear();
    // onOpen takes its first stage from here, so the next ceremony begins at the first mark.
    app.singerMgr.curStage = 0;
    app.soundMgr.playMusic(SoundMgr.MUSIC_BACKGROUND);
  }

  /** The player's duel of a stage. */
  getMainPlayerBattle(stage: number): SingerFight | undefined {
    return [this.battles[2 * stage], this.battles[2 * stage + 1]]
      .flatMap((fights) => fights ?? [])
      .find(({ player1, player2 }) => player1.isMain() || player2.isMain());
  }

  // The opening: the lights go out, and the stage appears with the best artists of the company around it.

  private openShow(): void {
    const { box_node } = this.view;
    const night = new Sprite();
    night.graphics.drawRect(0, 0, 720, BLACK_HEIGHT, UIColor.COLOR_BLACK);
    // Moves the black up by the top offset, so that the strip above the view goes dark too.
    night.y = -app.top_offsetY;
    box_node.addChildAt(night, 0);
    box_node.visible = true;
    this.greatStage.loadSkeleton(0, 370, 428, false, ArtistFigure.STAND, false, 'dawutai', 1);
    const best = readList<number>(app.starMgr.getStarSortByForce(GUESTS.length + 1));
    for (const place of GUESTS) {
      // Places count from 1: place 2 takes best[1], and best[0], the first of the list, is left
      // out. With too few artists the id is 0, and a place without a template is not dressed.
      const artist = TemplateStore.getArtistTempById(best[place - 1] ?? 0);
      if (artist) this.greatStage.huanzhuang(`pf_${place}`, `${AssetPath.icon}${artist.icon}.png`);
    }
    this.course = this.scope.play([[OPENING, this.begin]]);
  }

  private begin(): void {
    this.greatStage.clear();
    this.view.box_node.visible = false;
    // No announcement comes before the standings to set this, and without it the first tap would
    // be ignored.
    if (this.isSkipping) this.isCanNext = true;
    this.run(this.isSkipping ? stepOf(STANDINGS) : this.step);
  }

  // The steps.

  private run(index: number): void {
    this.course?.cancel();
    this.course = undefined;
    const { panel } = this;
    // Forgotten before it is closed: the callback of the award panel then sees that it is no
    // longer the current one, and neither claims nor repeats.
    this.panel = undefined;
    panel?.close();
    // A list for each round has nothing to show but the reward.
    const isShort = index === 0 && this.battles.length < LEAST_LISTS;
    this.step = isShort ? stepOf(AWARD) : index;
    const step = steps[this.step];
    const isTree = step.show === 'bracket' || step.show === 'final';
    if (isTree && !this.hasDuel(step)) {
      // Without a duel the tree and its results are played as one step. The index already stands
      // on the results, so next goes on behind them, while withoutDuel gets the index of the tree.
      this.step += RESULTS_AFTER;
      this.perform(withoutDuel(this.step - RESULTS_AFTER));
    } else this.perform(step);
  }

  private perform(step: CeremonyStep): void {
    const { ms, stage } = step;
    this.showControls({ tap: ms === undefined && stage !== AWARD, bar: stage < STANDINGS });
    if (ms === undefined) this.acts[step.show](stage);
    else if (step.show === 'announcement') {
      // The panel appears when the last mark has lit up, and the step lasts at least that long,
      // even if ms is shorter.
      const shown = this.advance(stage);
      this.course = this.scope.play([
        [
          shown,
          () => {
            this.isCanNext = true;
            this.acts.announcement(stage);
          },
        ],
        [Math.max(ms, shown), this.next],
      ]);
    } else {
      this.course = this.scope.play([[ms, this.next]]);
      this.acts[step.show](stage);
    }
  }

  private next(): void {
    this.run(this.step + 1);
  }

  /** The match for the third place is no duel that the player must see before the results. */
  private hasDuel({ stage }: CeremonyStep): boolean {
    const fight = this.getMainPlayerBattle(stage);
    return fight !== undefined && !fight.isSpecial;
  }

  private readonly acts: Readonly<Record<Show, (stage: number) => void>> = {
    announcement: (stage) => this.bring('announcement').setData(stage),
    bracket: (stage) => this.showTree(stage, false),
    // The fight is taken for granted: run passes over the duel when hasDuel finds none.
    duel: (stage) => this.bring('duel').setData(this.getMainPlayerBattle(stage)!),
    bracketResults: (stage) => this.showTree(stage, true),
    final: () => this.showFinal(false),
    finalResults: () => this.showFinal(true),
    standings: () => {
      app.singerMgr.curStage = this.stage = STANDINGS;
      this.fireworks.Play();
      this.bring('standings').setData(this.players);
    },
    award: () => {
      app.singerMgr.curStage = this.stage = AWARD;
      this.showAward();
    },
  };

  private bring<Name extends keyof SingerBattlePage['panels']>(name: Name): SingerBattlePage['panels'][Name] {
    const panel = this.panels[name];
    this.panel = panel;
    // The panel opens before the caller runs its setData, an order that showAward keeps too.
    panel.open();
    return panel;
  }

  private showTree(stage: number, hasResult: boolean): void {
    const [left, right] = [this.battles[2 * stage], this.battles[2 * stage + 1]];
    this.bring('bracket').setData(stage, left ?? [], right ?? [], hasResult);
    if (hasResult) this.celebrate(stage);
  }

  private showFinal(hasResult: boolean): void {
    this.bring('final').setData(this.battles[FINAL] ?? [], this.battles[THIRD] ?? [], hasResult);
    if (hasResult) this.celebrate(BAR_STAGES);
  }

  private celebrate(stage: number): void {
    const fight = this.getMainPlayerBattle(stage);
    if (fight && !fight.isSpecial && fight.winner === 1) this.fireworks.Play();
  }

  // The way through the evening.

  /** Lights the stations up to a stage. Returns when the last one shines. */
  private advance(stage: number): number {
    const { bar } = this.view;
    const value = stage / BAR_STAGES;
    const isFurther = bar.value < value;
    // Marks not yet reached light up one after another; at the same or an earlier stage just that
    // one pops up again. From 0 to 2, first is 1 and gap is 300 / 2 = 150, so with the bar moving
    // as well the marks start at 300 and 450, and the method returns 300 + 150 + 200 = 650.
    const first = stage > this.stage ? this.stage + 1 : stage;
    const gap = stage > first ? BAR_TIME / (stage - first + 1) : 0;
    const begin = isFurther ? BAR_TIME : 0;
    this.isCanNext = false;
    if (isFurther) tween.to(bar, { value }, BAR_TIME);
    for (let i = first; i <= stage; i++) {
      const mark = this.markAt(i);
      tween.clearAll(mark);
      mark.visible = true;
      mark.scaleBoth(0);
      tween.to(mark, { scaleX: 1, scaleY: 1 }, MARK_TIME, 'backOut', undefined, begin + gap * (i - first));
    }
    app.singerMgr.curStage = this.stage = stage;
    return begin + gap * (stage - first) + MARK_TIME;
  }

  private markAt(i: number): Node {
    return this.view[`img_progress_${i}`];
  }

  private showControls({ tap, bar }: { tap: boolean; bar: boolean }): void {
    const { box_nex, label_next, btn_nex, box_bar } = this.view;
    box_nex.visible = label_next.visible = tap;
    box_bar.visible = bar;
    btn_nex.visible = bar && this.canSkip;
  }

  private onTap({ stageX }: { stageX: number }): void {
    // PagePair turns a page above 10 pixels and this goes on at 10 or less, so that one gesture
    // does not do both. The two limits must stay equal.
    if (this.isCanNext && Math.abs(stageX - this.pressedAt) <= SWIPE) this.next();
  }

  /** Goes on with the next stage. */
  private skipStage(): void {
    if (!this.canSkip) {
      const name = TemplateStore.getJiequTempById(skipDistrict())?.name ?? '';
      app.showTip(`达到${name}开启跳过功能！~`);
    } else if (this.isCanNext) this.run(stepOf(this.stage + 1));
  }

  // The reward.

  private showAward(): void {
    // Without a reward there is no panel to wait for, and claim closes the page at once.
    if (this.reward.length === 0) {
      this.claim();
      return;
    }
    const panel = this.panels.award;
    this.panel = panel;
    panel.open(() => {
      // The page closes it too.
      if (this.panel !== panel || !this.isOpened) return;
      this.panel = undefined;
      if (panel.isWatchGame) this.repeat();
      else this.claim();
    });
    // The guided ceremony does not offer to be watched again.
    panel.setData(this.reward, !this.isGuided, this.round);
  }

  /**
   * For a page made at 23:58 and finished at 00:01 the two day starts differ: nothing is claimed,
   * and a player with a reward gets the hint about the mail instead. The guided show makes its own
   * call whatever the day.
   */
  private claim(): void {
    const isOfYesterday = this.day !== Sync.getDayZeroTime(app.now);
    if (this.isGuided) app.network.call_buy_add_timer(FIRST_AWARD, 0);
    else if (!isOfYesterday) app.singerMgr.claimAward();
    // Another ceremony waits by now.
    else if (this.reward.length > 0) app.showTip('奖励已通过邮件发放');
    this.close();
  }

  private repeat(): void {
    // All signs of progress go back together, or the old marks and the full bar would stay through
    // the second showing.
    app.singerMgr.curStage = this.stage = 0;
    this.view.bar.value = 0;
    for (let i = 0; i < MARKS; i++) this.markAt(i).visible = i === 0;
    this.run(0);
  }
}

/**
 * Without a row or a value in the table this is 0, which opens skipping to a district of 0 or
 * more.
 */
const skipDistrict = () => TemplateStore.getLz_configTempById(1)?.pingjiang_skip ?? 0;
