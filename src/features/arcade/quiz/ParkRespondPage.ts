/*
 * Runs the rounds of a quiz as a chain of timed steps. setData stores the rival and, once the page
 * is open, starts a round; updateQuestion resets the view and plans the record, the music and the
 * time limit. Taps and the frame loop bring answers to the shared QuizRound, which keeps time and
 * scores. The question ends when both sides have answered or time is up, and after a pause
 * showNext picks another one or opens the result. The next field holds a single sequence, so a new
 * plan replaces the old one.
 */
import { app } from '../../../core/app';
import { EffectTable } from '../../../core/assets/EffectTable';
import { type Button, clock, type Image, timer, tween } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import { PageBase } from '../../../ui/page/PageBase';
import type { Sequence } from '../../../ui/page/Sequence';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { leaveQuiz } from './leaveQuiz';
import { PLAYER, QuizRound, ROBOT, type Side } from './QuizRound';
import { prepare, type QuizQuestion, type QuizRivalInfo } from './questions';
import { RecordPlayer } from './RecordPlayer';
import { showRivals } from './showRivals';

const folder = `${AssetPath.ui}quweidati/`;
const [NEUTRAL, RIGHT, WRONG] = ['btn_wd1', 'btn_zq', 'btn_cw'].map((name) => `${folder}${name}.png`);
const [TICK, CROSS] = ['tu_gou', 'tu_gou2'].map((name) => `${folder}${name}.png`);
/** The record comes, the arm moves, and the music starts. */
const [RECORD, ARM, MUSIC] = [800, 1100, 1250];
/**
 * Milliseconds between the end of a question and what follows it.
 */
const PAUSE = 1500;
/**
 * Milliseconds that leave waits for the server's answer before it goes anyway.
 */
const PATIENCE = 5000;
/**
 * Width of a full time bar, width over which the score divider moves, and milliseconds of a score
 * animation.
 */
const [BAR, SCREEN, SCORE_TIME] = [364, 720, 250];
const FIRST_ROUND = 1;
/** Lights beside the record player, around the record and along the scores, by the middle of each. */
const lights = [
  ['EFFECT_CAIGE_RED', 'box_cp', 62],
  ['EFFECT_CAIGE_BLUE', 'box_cp', 658],
  ['EFFECT_CAIGE_ZHONG', 'box_cp', 355],
  ['EFFECT_CAIGE_JD', 'box_bar', 180],
  ['EFFECT_CAIGE_JD', 'box_bar', 540],
] as const;

/** A song plays, and the player and his rival race for its name. The page stays for all rounds of a game. */
export class ParkRespondPage extends PageBase {
  override readonly viewName = 'QuWeiDaTi_DTUI';
  protected override _asset = [`${AssetPath.atlas_ui}quweidati.atlas`, `${folder}bg_tv.jpg`];
  protected override _isTweenOpen = false;

  /**
   * Prepared once for the page, so later rounds draw on the same set. The outer index is the round
   * less one, the inner one the place of the question in it.
   */
  private readonly questions = prepare(
    TemplateStore.getGame_configTempById(1)!,
    TemplateStore.data.tb_dt_reward,
    TemplateStore.data.tb_item_bank,
  );
  private rival: QuizRivalInfo | undefined;
  private round = new QuizRound([]);
  private question: QuizQuestion | undefined;
  /**
   * True from updateQuestion to stopQuestion. It keeps late taps out and lets a question end just
   * once.
   */
  private isAsked = false;
  /** What comes next by itself: the music, the end of the question, the next one. */
  private next: Sequence | undefined;
  private record!: RecordPlayer;

  private get config() {
    return TemplateStore.getGame_configTempById(1)!;
  }
  private get buttons(): readonly Button[] {
    const { btn_answer_0, btn_answer_1, btn_answer_2 } = this.view;
    return [btn_answer_0, btn_answer_1, btn_answer_2];
  }
  private get bars(): readonly Image[] {
    const { image_pro0, image_pro1, image_pro2 } = this.view;
    return [image_pro0, image_pro1, image_pro2];
  }

  /** Starts a round. */
  setData(rival: QuizRivalInfo): void {
    this.rival = rival;
    // The record exists only after onOpen. Before that the rival is merely stored and onOpen
    // starts the round; on an open page the round starts here.
    if (this.record) this.updateRound();
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    if (!this.rival) {
      this.close();
      return;
    }
    this.record = new RecordPlayer(view);
    scope.add(() => this.record.destroy());
    this.initGridView('grid{0}', 0, 3);
    this.buttons.forEach((button, place) => {
      scope.tap(button, this.updateMySelect, [place]);
    });
    scope.tap(view.btn_back, this.onLeave);
    scope.result('OPRATE_YXZX_END_TNWZ', leaveQuiz);
    this.light();
    // The loop turns the record and lets the rival answer when his time has come.
    timer.frameLoop(1, this, this.update);
    this.updateRound();
  }

  /** They lie right behind what they belong to. */
  private light(): void {
    for (const [name, control, x] of lights) {
      const node = this.view[control];
      const parent = node.parent!;
      const effect = new EffectSprite(EffectTable[name], true);
      // The lights sit at the vertical middle of their control, whatever its pivot: y 300, pivot
      // 50 and height 100 give 300.
      effect.position.set(x, node.y - node.pivot.y + node.height / 2);
      // Taking the control's own index pushes the control one place up, so the light is drawn
      // behind it.
      parent.addChildAt(effect, parent.getChildIndex(node));
      effect.play(true);
    }
  }

  private updateRound(): void {
    const { rival, view, config, questions } = this;
    if (!rival) return;
    // A new QuizRound sets both scores to 0 and makes full points available again.
    this.round = new QuizRound(config.dt_score);
    showRivals(view, rival);
    // Rounds count from 1. A round without questions goes straight to its result.
    const [first] = questions[rival.round - 1] ?? [];
    if (first) this.updateQuestion(first);
    else this.showResult();
  }

  private updateQuestion(question: QuizQuestion): void {
    const { view, round, record } = this;
    this.question = question;
    this.isAsked = true;
    round.show(question);
    this.updateScore();
    view.clip_round.value = `${question.round}`;
    view.label_title.text = `题目${question.index}/${question.maxIndex}`;
    this.updateGridView(question.awards);
    this.buttons.forEach((button, i) => {
      button.label = question.selectArr[i] ?? '';
      button.skin = NEUTRAL;
      button.mouseEnabled = true;
    });
    for (const bar of this.bars) {
      // A bar may still be growing from the question before and would overwrite the width set
      // here.
      tween.clearAll(bar);
      bar.visible = true;
      bar.width = 0;
    }
    view.image_select_0.visible = view.image_select_1.visible = false;
    record.hide(question.cpID);
    // The times are milliseconds from the start of the sequence. With a dt_time of 10 the music
    // starts at 1250 and the question ends at 11250.
    this.goOn([
      [RECORD, () => record.slideIn()],
      [ARM, () => record.layArm()],
      [MUSIC, this.onPlayMusic],
      [MUSIC + 1000 * this.config.dt_time, this.onPlayMusicEnd],
    ]);
  }

  /** Whatever was to come next does not. */
  private goOn(steps: Parameters<typeof this.scope.play>[0]): void {
    this.next?.cancel();
    this.next = this.scope.play(steps);
  }

  private onPlayMusic(): void {
    const { question, config } = this;
    if (!question) return;
    this.record.play(question.cpID);
    // The bars take the whole time limit to grow, so they are full just when onPlayMusicEnd is
    // due.
    for (const bar of this.bars) tween.to(bar, { width: BAR }, 1000 * config.dt_time);
  }

  private update(): void {
    const seconds = clock.delta / 1000;
    this.record.turn(seconds);
    // advance also moves the round's clock, which therefore stands still while there is no
    // question. It is true only in the frame in which the rival answers.
    if (!this.question || !this.round.advance(seconds)) return;
    this.showAnswer(ROBOT);
    this.checkEnd();
  }

  private updateMySelect(place: number): void {
    // answer refuses a second choice, so the first one stands.
    if (!this.isAsked || !this.round.answer(place)) return;
    this.showAnswer(PLAYER);
    this.checkEnd();
  }

  private showAnswer(side: Side): void {
    const { view, round } = this;
    const place = round.answers[side];
    const button = this.buttons[place];
    const isRight = round.isRight(side);
    const mark = side === PLAYER ? view.image_select_0 : view.image_select_1;
    mark.visible = true;
    mark.y = button.y + (button.height - mark.height) / 2;
    mark.skin = isRight ? TICK : CROSS;
    button.skin = isRight ? RIGHT : WRONG;
    this.bars[place].visible = false;
    this.updateScore();
  }

  private updateScore(): void {
    const { view, round } = this;
    const { scores, share } = round;
    view.label_score0.text = `${scores[PLAYER]}分`;
    view.label_score1.text = `${scores[ROBOT]}分`;
    // At 300 to 100 points the share is 0.75 and the divider goes to 535; without points it stands
    // in the middle, at 360.
    const divider = scores[PLAYER] + scores[ROBOT] > 0 ? SCREEN * share - 5 : SCREEN / 2;
    // Both answers can come within 250 ms, and an older animation would pull towards the old
    // score.
    for (const node of [view.pro_score_0, view.pro_score_1, view.image_zhong]) tween.clearAll(node);
    tween.to(view.pro_score_0, { value: share }, SCORE_TIME);
    tween.to(view.pro_score_1, { value: 1 - share }, SCORE_TIME);
    tween.to(view.image_zhong, { x: divider }, SCORE_TIME);
  }

  private checkEnd(): void {
    if (this.round.isDone) this.onPlayMusicEnd();
  }

  /** A question ends once. The rival may still answer in the pause after it. */
  private onPlayMusicEnd(): void {
    if (!this.isAsked) return;
    this.stopQuestion();
    this.goOn([[PAUSE, this.showNext]]);
  }

  private stopQuestion(): void {
    this.isAsked = false;
    // Drops the planned time limit when both have answered early.
    this.next?.cancel();
    for (const button of this.buttons) button.mouseEnabled = false;
    for (const bar of this.bars) tween.clearAll(bar);
    this.record.stop();
    this.updateScore();
  }

  private showNext(): void {
    const { question, questions, round, config } = this;
    // A question's index counts from 1, so as an array place it already points to the following
    // one: after question 1 comes element 1, the second.
    const following = question && questions[question.round - 1][question.index];
    // A full mark for either side ends the round early.
    if (following && Math.max(...round.scores) < config.dt_full_mark) this.updateQuestion(following);
    else this.showResult();
  }

  private showResult(): void {
    const { rival, round, questions } = this;
    if (!rival) return;
    // Without a question update no longer advances the round, so the rival cannot score after the
    // result is taken.
    this.question = undefined;
    const { general } = app.uiRoot;
    // He who stays has no need to leave any more.
    general.close(PageId.ONEBUTTONEALERT);
    const [myScore, robotScore] = round.scores;
    const result = {
      ...rival,
      win: round.isWon ? 1 : 0,
      myScore,
      robotScore,
      isLast: rival.round >= questions.length,
    };
    app.open(PageId.PARK_RESPOND_RESULT, result);
  }

  private onLeave(): void {
    app.uiRoot.alert('离开后本次挑战视为作废哦~', () => this.leave(), '执意离开');
  }

  private leave(): void {
    const round = this.rival?.round ?? FIRST_ROUND;
    // The 0 says that the current round was not won.
    app.network.call_game_tnwz_end(0, round);
    // In the first round nobody has been beaten yet, so the page does not wait for an answer.
    if (round === FIRST_ROUND) {
      leaveQuiz();
      return;
    }
    // This stops the planned steps, and the missing question stops the rival. Then leaveQuiz runs
    // on the server's answer or, failing that, after five seconds.
    this.stopQuestion();
    this.question = undefined;
    this.goOn([[PATIENCE, () => leaveQuiz()]]);
  }
}
