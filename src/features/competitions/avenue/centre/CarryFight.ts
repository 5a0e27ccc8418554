import { MathUtil } from '../../../../core/math/MathUtil';
import type { Row } from '../../../../templates/rows';
import { TemplateStore } from '../../../../templates/TemplateStore';
import type { Dice, Run } from '../fight/TileRow';

const TIME = 45;
const CYCLE = 15;
const BURST = { full: 1650, time: 1500, step: 100, steps: 10 } as const;
/** In the last seconds the gauge fills twice as fast. */
const FINALE = 10;

/** What the card of the day does. */
export interface Luck {
  readonly score: number;
  readonly ability: number;
  readonly seconds: number;
  readonly critical: number;
}

export function luckOf(card: number): Luck {
  const [kind, value] = TemplateStore.getCarry_debut_cardTempById(card)?.effect ?? [0, 0];
  const of = (wanted: number) => (kind === wanted ? value : 0);
  return { score: of(1) - of(5), ability: of(2), seconds: of(3), critical: of(4) };
}

/** Somebody of the line-up who throws points, in his own rhythm. */
export interface Performer {
  readonly ability: number;
  readonly rhythm: Row<'tb_c_bubble'> | undefined;
}

/** Gives each of a line-up one of the rhythms for his share of it. */
export function performersOf(abilities: readonly number[], dice: Dice = MathUtil.randomRange): Performer[] {
  const all = abilities.reduce((sum, ability) => sum + ability, 0);
  return abilities.map((ability) => {
    const share = all > 0 ? ability / all : 0;
    const fitting = (TemplateStore.data.tb_c_bubble ?? []).filter(
      ({ range: [from, to] }) => from <= share && share <= to,
    );
    return { ability, rhythm: fitting[dice(0, Math.max(fitting.length - 1, 0))] };
  });
}

/** Points that an artist throws at once. */
export interface Throw {
  readonly performer: number;
  readonly value: number;
  readonly count: number;
  readonly isBurst: boolean;
}

/** The points of one throw. */
function thrownBy({ ability, rhythm }: Performer, luck: Luck, isBurst: boolean): number {
  if (!rhythm || ability <= 0) return 0;
  const able = ability * (1 + luck.ability / 100);
  const value = Math.floor((able * 0.73) / rhythm.add);
  return isBurst ? Math.floor((able * 0.075) / rhythm.baofa + value) : value;
}

/** Nobody clears more runs in a second. */
const FASTEST = 10;

/** No game brings more: every run is the best one, and the artists never rest. */
export function mostPoints(performers: readonly Performer[], luck: Luck): number {
  const seconds = TIME + luck.seconds;
  const thrown = performers.reduce((sum, performer) => {
    const most = Math.max(...(performer.rhythm?.big_play ?? [0]), ...(performer.rhythm?.play ?? [0]));
    return sum + (1000 / BURST.step) * most * thrownBy(performer, luck, true);
  }, 0);
  return seconds * (thrown + FASTEST * 400 * (1 + luck.score / 100));
}

/** How long a game takes at least. */
export const gameTime = (luck: Luck): number => 1000 * (TIME + luck.seconds);

/**
 * Forty-five seconds for as many points as possible: by runs that the player clears, and by his artists, who throw more
 * of them for a moment whenever the gauge is full.
 */
export class CarryFight {
  score = 0;
  /** Seconds left. */
  left: number;
  gauge = 0;
  /** When the burst has begun; none runs without it. */
  private burst: number | undefined;
  private bursts = 0;
  private time = 0;
  private nextSecond = 1000;
  private nextThrow = 1000;

  constructor(
    private readonly performers: readonly Performer[],
    private readonly luck: Luck,
    private readonly dice: Dice = MathUtil.randomRange,
  ) {
    this.left = TIME + luck.seconds;
  }

  get isOver(): boolean {
    return this.left <= 0;
  }
  get isBursting(): boolean {
    return this.burst !== undefined;
  }
  /** How full the gauge is; a burst empties it. */
  get fullness(): number {
    if (this.burst !== undefined) return Math.max(1 - (this.time - this.burst) / BURST.time, 0);
    return Math.min(this.gauge / BURST.full, 1);
  }

  /** Goes on to a time. Returns what the artists throw until then. */
  advance(time: number): Throw[] {
    const thrown: Throw[] = [];
    while (!this.isOver && Math.min(this.nextSecond, this.nextThrow, this.burstEnd) <= time) {
      this.time = Math.min(this.nextSecond, this.nextThrow, this.burstEnd);
      if (this.time === this.burstEnd) this.endBurst();
      else if (this.time === this.nextSecond) this.count();
      else {
        this.nextThrow += this.isBursting ? BURST.step : 1000;
        thrown.push(...this.throwAll());
      }
    }
    if (!this.isOver) this.time = Math.max(time, this.time);
    return thrown;
  }

  private get burstEnd(): number {
    return this.burst === undefined ? Number.POSITIVE_INFINITY : this.burst + BURST.time;
  }

  private count(): void {
    this.nextSecond += 1000;
    this.left--;
  }

  private throwAll(): Throw[] {
    const { luck, isBursting: isBurst } = this;
    return this.performers.flatMap((one, performer) => {
      const value = thrownBy(one, luck, isBurst);
      if (value === 0) return [];
      const second = (TIME + luck.seconds - this.left) % CYCLE;
      const count = isBurst ? one.rhythm!.big_play[this.bursts++ % BURST.steps] : one.rhythm!.play[second];
      return count ? [{ performer, value, count, isBurst }] : [];
    });
  }

  /** Points that have arrived. */
  add(points: number): void {
    if (!this.isOver) this.score += points;
  }

  /** What a run brings. It may fill the gauge; then the artists begin to throw at once. */
  clear({ places, isTheme }: Run): { points: number; thrown: Throw[] } {
    if (this.isOver) return { points: 0, thrown: [] };
    const { luck, dice } = this;
    const isLong = places.length === 3;
    const twice = isLong && dice(0, 100) < luck.critical ? 2 : 1;
    const plain = isLong ? (isTheme ? 200 : 100) * twice : places.length === 2 ? 40 : 20;
    const points = (plain * (100 + luck.score)) / 100;
    this.score += points;
    if (this.isBursting) return { points, thrown: [] };
    this.gauge += this.left <= FINALE ? 2 * points : points;
    return { points, thrown: this.gauge >= BURST.full ? this.beginBurst() : [] };
  }

  private beginBurst(): Throw[] {
    this.burst = this.time;
    this.gauge = 0;
    this.bursts = 0;
    this.nextThrow = this.time + BURST.step;
    return this.throwAll();
  }

  private endBurst(): void {
    this.burst = undefined;
    this.nextThrow = this.time + 1000;
  }
}
