import type { PointData, Texture } from 'pixi.js';
import { EventDispatcher, loader, type Sprite } from '../../engine';
import { Fightxt, flightKinds } from './Fightxt';

const { HIT_NOMAL, FLY_LIZI, FLY_GUANG, FLY_DAOYAN, FLY_STAR, FLY_PVE } = flightKinds;
const { FLY_STAR_LIGHT, FLY_PVE_BOSS, FLY_PVE_JINBI } = flightKinds;

const TYPE_SELF = 1;
/** The pictures of a kind: digits, the sign before them, and an icon for each type. */
const SIGN = 10;
const FIRST_ICON = 11;
const COIN = 8;

const files: readonly (readonly [name: string, from: number, to: number, ...kinds: number[]])[] = [
  ['attri_{0}', 0, 19, HIT_NOMAL, FLY_DAOYAN, FLY_STAR, FLY_STAR_LIGHT, FLY_PVE_JINBI],
  ['attri_{0}', 0, 10, FLY_LIZI],
  ['lizi_attri{0}', 11, 19, FLY_LIZI],
  ['tu_yf{0}', 0, 10, FLY_PVE, FLY_PVE_BOSS],
  ['tu_lizi', 0, 0, FLY_GUANG],
];

/** Kinds that show their number behind the icon. */
const counting: readonly number[] = [HIT_NOMAL, FLY_DAOYAN, FLY_STAR, FLY_PVE_JINBI, FLY_STAR_LIGHT];

class Manager extends EventDispatcher {
  static readonly TYPE_SELF = TYPE_SELF;
  static readonly FIGHTXT_END = 'fightxt_end';
  /** By `getTextureIndex`, for all pages. */
  static readonly TEXTURES = new Map<number, Texture>();

  private flights: Fightxt[] = [];

  constructor(private readonly graphics: Sprite['graphics']) {
    super();
  }

  static getTextureIndex(kind: number, side: number, picture: number): number {
    return 1000 * kind + 100 * side + picture;
  }

  /** Takes the pictures that have been loaded. */
  static onResComplete(): void {
    for (const [name, from, to, ...kinds] of files) {
      for (let i = from; i <= to; i++) {
        const texture = loader.getRes<Texture>(`scene/common/${name.replace('{0}', `${i}`)}.png`);
        if (!texture) continue;
        for (const kind of kinds) Manager.TEXTURES.set(Manager.getTextureIndex(kind, TYPE_SELF, i), texture);
      }
    }
  }

  /** Sends a number from one point to another; the type chooses its icon. */
  show(kind: number, value: number, from: PointData | null | undefined, to: PointData, type = 0): void {
    if (from) this.flights.push(new Fightxt(kind, value, type, picturesOf(kind, value, type), from, to));
  }

  /** Draws all flights after some milliseconds more. Those that have arrived are told, and gone. */
  onDraw(elapsed: number): void {
    const landed = this.flights.filter((flight) => flight.isEnd);
    this.flights = this.flights.filter((flight) => !flight.isEnd);
    for (const flight of this.flights) flight.onDraw(elapsed, this.graphics);
    for (const { type, value } of landed) this.event(Manager.FIGHTXT_END, [type, value]);
  }

  clear(): void {
    this.flights = [];
  }
}

function picturesOf(kind: number, value: number, type: number): Texture[] {
  const pictures = [iconOf(kind, type)];
  if (counting.includes(kind) && !(kind === FLY_STAR_LIGHT && value <= -1)) {
    const digits = `${Math.max(1, Math.floor(value))}`;
    for (const picture of [SIGN, ...Array.from(digits, Number)]) pictures.push([kind, picture]);
  }
  return pictures
    .map(([of, picture]) => Manager.TEXTURES.get(Manager.getTextureIndex(of, TYPE_SELF, picture)))
    .filter((texture) => texture !== undefined);
}

function iconOf(kind: number, type: number): [kind: number, picture: number] {
  if (kind === FLY_GUANG) return [kind, 0];
  if (kind === FLY_PVE || kind === FLY_PVE_BOSS) return [kind, type];
  return kind === FLY_PVE_JINBI ? [FLY_PVE_BOSS, COIN] : [kind, FIRST_ICON + type];
}

/**
 * Numbers that fly over a page, as from an artist to his score. The page clears the drawing list and then calls
 * `onDraw`; a number that arrives fires `FIGHTXT_END` with its type and value. The kinds are statics, as `FLY_STAR`.
 */
export type FloatNumberManager = Manager;
export const FloatNumberManager = Object.assign(Manager, flightKinds);
