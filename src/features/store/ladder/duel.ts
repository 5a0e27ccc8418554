import { exact } from '../../../core/math/rounding';
import { ALL_ROUNDER } from '../../../objects/artists';

// A fight of several artists against one who is stronger than each of them, for the player as for the server.

/** How the kinds of two artists meet. */
export const Counter = { NONE: 0, STRONG: 1, WEAK: 2 } as const;
export type CounterType = (typeof Counter)[keyof typeof Counter];

/** What an artist takes off, in tenths of what he can do. */
const strength = { [Counter.NONE]: 10, [Counter.STRONG]: 11, [Counter.WEAK]: 9 } as const;
const BURST = { below: 0.3, part: 0.2 };

/** Singers beat dancers, dancers players, players singers; whoever does it all beats them all. */
export const beats = (own: number, other: number): boolean =>
  own === ALL_ROUNDER ? other !== ALL_ROUNDER : own > 0 && other === (own % 3) + 1;

export function counterOf(own: number, other: number): CounterType {
  if (own === other) return Counter.NONE;
  return beats(own, other) ? Counter.STRONG : Counter.WEAK;
}

export interface DuelFighter {
  readonly id: number;
  /** What he can do and take, as a whole number. */
  readonly hp: number;
  readonly counter: CounterType;
}

export class Duel {
  /** What all fighters can do together. */
  readonly total: number;
  boss: number;
  mine: number;
  private burst = 0;
  private wasOffered = false;

  constructor(
    readonly ability: number,
    readonly fighters: readonly DuelFighter[],
    /** Taken off the boss apart from the fighters. */
    private readonly bonus = 0,
  ) {
    this.total = fighters.reduce((sum, { hp }) => sum + hp, 0);
    this.boss = ability;
    this.mine = this.total;
  }

  get isOver(): boolean {
    return this.boss <= 0 || this.mine <= 0;
  }

  /** What both sides lose when one of the fighters strikes. */
  strike({ hp, counter }: DuelFighter): { boss: number; mine: number } {
    const damage = (hp * strength[counter]) / 10;
    const ends = damage >= this.boss;
    const loss = ends ? { boss: this.boss, mine: this.boss } : { boss: damage, mine: hp };
    this.boss = exact(this.boss - loss.boss);
    this.mine = Math.max(exact(this.mine - loss.mine), 0);
    return loss;
  }

  /** Once, when the boss is low, the player may give all that he has. */
  offersBurst(): boolean {
    if (this.wasOffered || this.boss <= 0 || this.boss / this.ability >= BURST.below) return false;
    this.wasOffered = true;
    return true;
  }

  unleash(): number {
    this.burst = Math.floor(this.mine * BURST.part);
    this.boss = Math.max(exact(this.boss - this.burst), 0);
    return this.burst;
  }

  /** All fighters count, also those who had no turn. */
  get isWon(): boolean {
    const tenths = this.fighters.reduce((sum, { hp, counter }) => sum + hp * strength[counter], 0);
    return 10 * (this.ability - this.bonus - this.burst) <= tenths;
  }
}

/** What a team can take off at most, in whatever order it comes, and with a burst of all that it has. */
export const mostDamage = (fighters: readonly DuelFighter[]): number =>
  fighters.reduce((sum, { hp, counter }) => sum + hp * (strength[counter] / 10 + BURST.part), 0);

/** Whether the fight is won by whoever uses his chances. */
export function canWin(ability: number, fighters: readonly DuelFighter[]): boolean {
  const duel = new Duel(ability, fighters);
  for (const fighter of fighters) {
    if (duel.isOver) break;
    duel.strike(fighter);
    if (duel.offersBurst()) duel.unleash();
  }
  return duel.isWon;
}
