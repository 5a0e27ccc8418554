const MODULUS = 2 ** 32;
const MULTIPLIER = 1664525;
const INCREMENT = 1013904223;

/**
 * Random numbers that are the same after the same seed. The static calls share one generator, which begins
 * with 0.
 */
export class SeededRandom {
  private static readonly shared = new SeededRandom();

  constructor(public seed = 0) {}

  scand(seed: number): void {
    this.seed = Math.trunc(seed);
  }

  /** The next seed. */
  rand(): number {
    this.seed = (this.seed * MULTIPLIER + INCREMENT) % MODULUS;
    return this.seed;
  }

  /** From 0 up to 1. */
  randFloat(): number {
    return this.rand() / (MODULUS + 1);
  }

  /** A whole number between the two, both included. */
  randInt(x: number, y: number): number {
    const [from, to] = [Math.trunc(x), Math.trunc(y)];
    return Math.min(from, to) + Math.trunc((Math.abs(from - to) + 1) * this.randFloat());
  }

  static scand(seed: number): void {
    SeededRandom.shared.scand(seed);
  }
  static rand(): number {
    return SeededRandom.shared.rand();
  }
  static randFloat(): number {
    return SeededRandom.shared.randFloat();
  }
  static randInt(x: number, y: number): number {
    return SeededRandom.shared.randInt(x, y);
  }
}
