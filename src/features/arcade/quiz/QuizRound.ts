import { another, type QuizQuestion } from './questions';

export type Side = 0 | 1;
export const [PLAYER, ROBOT]: readonly Side[] = [0, 1];

/** Who answers later follows the player, after so many seconds. */
const [AFTER_RIGHT, AFTER_WRONG] = [1.5, 2.5];

/** A round against a rival: who has answered what, and what it has brought. Times are in seconds. */
export class QuizRound {
  readonly scores: [player: number, robot: number] = [0, 0];
  /** Places of the answers, −1 for none. */
  readonly answers: [player: number, robot: number] = [-1, -1];
  /** Since the question was shown. */
  time = 0;
  private question: QuizQuestion | undefined;
  private robotTime = 0;
  private robotSelect = -1;
  /** Only the first right answer of a round brings all of its points. */
  private isLower = false;

  constructor(
    /** [time limit, points, time limit, points …] */
    private readonly points: readonly number[],
    private readonly random: () => number = Math.random,
  ) {}

  show(question: QuizQuestion): void {
    this.question = question;
    this.time = 0;
    this.answers.fill(-1);
    this.robotTime = question.robotTime;
    this.robotSelect = question.robotSelectIndex;
  }

  get isDone(): boolean {
    return !this.answers.includes(-1);
  }
  isRight(side: Side): boolean {
    return this.answers[side] === this.question?.answerIndex;
  }
  get isWon(): boolean {
    return this.scores[PLAYER] >= this.scores[ROBOT];
  }

  /** Says whether the answer counts. A rival who is still thinking then follows the player. */
  answer(place: number): boolean {
    const { question, answers } = this;
    if (!question || answers[PLAYER] >= 0) return false;
    this.take(PLAYER, place, this.time);
    if (answers[ROBOT] >= 0) return true;
    const isRight = this.isRight(PLAYER);
    this.robotTime = this.time + (isRight ? AFTER_RIGHT : AFTER_WRONG);
    this.robotSelect = isRight ? place : another(this.random, place, question.selectArr.length);
    return true;
  }

  /** Time passes. Says whether the rival has answered just now. */
  advance(seconds: number): boolean {
    this.time += seconds;
    if (!this.question || this.answers[ROBOT] >= 0 || this.time < this.robotTime) return false;
    // What was planned counts, not the frame in which it is seen.
    this.take(ROBOT, this.robotSelect, this.robotTime);
    return true;
  }

  /** The part of all points that the player has. */
  get share(): number {
    const [own, other] = this.scores;
    return own + other > 0 ? own / (own + other) : 0.5;
  }

  private take(side: Side, place: number, time: number): void {
    this.answers[side] = place;
    if (!this.isRight(side)) return;
    this.scores[side] += this.getScore(time);
    this.isLower = true;
  }

  private getScore(time: number): number {
    const { points, isLower } = this;
    for (let i = 0; i < points.length; i += 2)
      if (points[i] >= time) return points[i + (isLower ? 3 : 1)] ?? 0;
    return 0;
  }
}
