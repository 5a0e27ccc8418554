import { readList } from '../../../core/readJson';
import { TemplateStore } from '../../../templates/TemplateStore';

// The papers of the strategy game and what lies below them. Cells count from 0, row by row.

export const [ROWS, COLUMNS] = [5, 6];
export const CELLS = ROWS * COLUMNS;
const SMALL = 1;
const DRAWS = 30;

export interface Prize {
  /** Its place in the server's list. */
  readonly index: number;
  readonly item: number;
  readonly count: number;
  readonly isSmall: boolean;
}

/** A prize that lies on the board. Its anchor is its first cell. */
export interface Piece extends Prize {
  readonly anchor: number;
  readonly cells: readonly number[];
}

/** The prizes that the server has drawn, as [item, count, size …], nested or not. */
export function readPrizes(text: string): Prize[] {
  const values = readList<number | number[]>(text).flat();
  const prizes: Prize[] = [];
  for (let i = 0; i + 2 < values.length; i += 3) {
    const [item, count, size] = values.slice(i, i + 3);
    prizes.push({ index: i / 3, item, count, isSmall: size === SMALL });
  }
  return prizes;
}

const cellsAt = (anchor: number, isSmall: boolean): number[] =>
  isSmall ? [anchor] : [anchor, anchor + 1, anchor + COLUMNS, anchor + COLUMNS + 1];

/** Lays the prizes out at random, none upon another. One that no draw finds a place for takes the first free one. */
export function layOut(prizes: readonly Prize[], dice: () => number = Math.random): Piece[] {
  const taken = new Set<number>();
  const fits = (anchor: number, { isSmall }: Prize): boolean =>
    (isSmall || (anchor % COLUMNS < COLUMNS - 1 && anchor < CELLS - COLUMNS)) &&
    cellsAt(anchor, isSmall).every((cell) => !taken.has(cell));
  const anchorFor = (prize: Prize): number => {
    for (let draw = 0; draw < DRAWS; draw++) {
      const anchor = Math.floor(dice() * CELLS);
      if (fits(anchor, prize)) return anchor;
    }
    return Array.from({ length: CELLS }, (_, anchor) => anchor).findIndex((anchor) => fits(anchor, prize));
  };
  return prizes.flatMap((prize) => {
    const anchor = anchorFor(prize);
    if (anchor < 0) return [];
    const cells = cellsAt(anchor, prize.isSmall);
    for (const cell of cells) taken.add(cell);
    return [{ ...prize, anchor, cells }];
  });
}

/** What a tap has done: paper is left on the cell, or none, and then a prize may be won. */
export interface Tear {
  readonly isClear: boolean;
  readonly won?: Piece;
}

/** One game: so many papers can be torn. */
export class StrategyGame {
  readonly won: Piece[] = [];
  private readonly layers: number[];

  constructor(
    readonly pieces: readonly Piece[],
    /** Papers on each cell of a large prize. */
    thickness: number,
    public left: number,
  ) {
    this.layers = Array(CELLS).fill(1);
    for (const { isSmall, cells } of pieces)
      if (!isSmall) for (const cell of cells) this.layers[cell] = Math.max(thickness, 1);
  }

  get isOver(): boolean {
    return this.left <= 0;
  }

  /** Nothing happens where no paper is left. */
  tear(cell: number): Tear | undefined {
    const { layers, pieces, won } = this;
    if (this.isOver || !(layers[cell] > 0)) return undefined;
    this.left -= 1;
    layers[cell] -= 1;
    if (layers[cell] > 0) return { isClear: false };
    const piece = pieces.find((one) => one.cells.includes(cell) && one.cells.every((i) => layers[i] === 0));
    if (piece) won.push(piece);
    return { isClear: true, won: piece };
  }

  /** What the server is told. */
  get report(): string {
    return JSON.stringify(this.won.map(({ index }) => index + 1));
  }
}

export const CHEST = 13;

/** A chest counts once, whatever the multiplier. */
export const multiplied = ({ item, count }: Pick<Prize, 'item' | 'count'>, times: number): number =>
  TemplateStore.getItemTempById(item)?.type === CHEST ? count : count * times;

/** The artists whom the game can be about after so many celebrities. Their games are counted by their place here. */
export const targetsAfter = (beaten: number): number[] =>
  (TemplateStore.data.tb_mrtz ?? [])
    .slice(0, beaten)
    .map(({ mxgl_open }) => mxgl_open)
    .filter((artist) => artist > 0);

/** What a game about an artist takes of those that a day has. */
export const gamesFor = (artist: number): number =>
  TemplateStore.getSczl_configTempById(1)?.mxgl_use_time[
    (TemplateStore.getArtistTempById(artist)?.quality ?? 1) - 1
  ] ?? 1;

/** What each step of the multiplier costs for an artist. */
export function multiplierPrices(artist: number): readonly number[] {
  const config = TemplateStore.getSczl_configTempById(1) as Record<string, unknown> | null;
  const prices = config?.[`mxgl_multiple_cost_${TemplateStore.getArtistTempById(artist)?.quality}`];
  return Array.isArray(prices) ? prices : [];
}

/** The lowest VIP level that goes beyond the second step. */
export const vipForMore = (): number =>
  TemplateStore.data.tb_vip?.find(({ mxgl_triple }) => mxgl_triple > 0)?.id ?? 0;
