import { MathUtil } from '../../../../core/math/MathUtil';

/** A whole number from `min` to `max`, both included. */
export type Dice = (min: number, max: number) => number;

const TILES = 8;
const LONGEST = 3;
const ATTRIBUTES = [0, 1, 2, 3, 4];
/** Of a hundred tiles so many have the attribute that counts, and so many the first or the second. */
const [FIRST, SECOND] = [30, 65];

export interface Tile {
  /** Stays with the tile while it comes and goes. */
  readonly id: number;
  attribute: number;
}

/** Tiles of one attribute that were cleared together. */
export interface Run {
  readonly attribute: number;
  readonly isTheme: boolean;
  /** The places that they had, the lowest first. */
  readonly places: readonly number[];
}

/** A row of tiles in three attributes. A tap clears up to three of a kind; others come in at the high end. */
export class TileRow {
  /** By their places. */
  tiles: readonly Tile[];
  private readonly attributes: readonly number[];

  constructor(
    readonly theme: number,
    private readonly dice: Dice = MathUtil.randomRange,
  ) {
    const others = ATTRIBUTES.filter((attribute) => attribute !== theme);
    const [first] = others.splice(dice(0, others.length - 1), 1);
    this.attributes = [theme, first, others[dice(0, others.length - 1)]];
    this.tiles = Array.from({ length: TILES }, (_, id) => ({ id, attribute: this.draw() }));
  }

  private draw(): number {
    const r = this.dice(0, 99);
    return this.attributes[r < FIRST ? 0 : r < SECOND ? 1 : 2];
  }

  /** Whether a tile has the same attribute as the one before it. */
  isLinked(place: number): boolean {
    return place > 0 && this.tiles[place].attribute === this.tiles[place - 1].attribute;
  }

  /** The tapped tile with its neighbours on both sides, the higher one first. */
  runAt(place: number): number[] {
    const { attribute } = this.tiles[place];
    const run = [place];
    const open = [1, -1];
    for (let distance = 1; open.length > 0; distance++)
      for (const side of [...open]) {
        if (run.length === LONGEST) return run;
        const next = place + side * distance;
        if (this.tiles[next]?.attribute === attribute) run.push(next);
        else open.splice(open.indexOf(side), 1);
      }
    return run;
  }

  clear(place: number): Run {
    const { attribute } = this.tiles[place];
    const places = this.runAt(place).sort((one, other) => one - other);
    const cleared = places.map((one) => this.tiles[one]);
    const kept = this.tiles.filter((tile) => !cleared.includes(tile));
    for (const tile of cleared) tile.attribute = this.draw();
    this.tiles = [...kept, ...cleared];
    return { attribute, isTheme: attribute === this.theme, places };
  }
}
