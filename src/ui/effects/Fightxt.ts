import type { PointData, Texture } from 'pixi.js';
import { ease, type Sprite } from '../../engine';

/** The kinds of flights: how a number moves and what it looks like. */
export const flightKinds = {
  HIT_NOMAL: 1,
  FLY_LIZI: 2,
  FLY_GUANG: 3,
  FLY_DAOYAN: 4,
  FLY_STAR: 5,
  FLY_PVE: 6,
  FLY_STAR_LIGHT: 7,
  FLY_PVE_BOSS: 8,
  FLY_PVE_JINBI: 9,
} as const;

/** Milliseconds of so many frames, 24 a second. */
const frames = (count: number) => (1000 / 24) * count;

const slow = [0, 0, frames(40)] as const;
const quick = [0, 0, frames(20)] as const;

/** When a number has risen, when it goes on from there, and when it arrives. */
const motions: Readonly<Record<number, readonly [risen: number, leaves: number, arrives: number]>> = {
  [flightKinds.HIT_NOMAL]: [1000, frames(35), frames(55)],
  [flightKinds.FLY_DAOYAN]: [1000, 1000, frames(40)],
  [flightKinds.FLY_STAR]: [750, 750, 1250],
  [flightKinds.FLY_LIZI]: slow,
  [flightKinds.FLY_PVE]: slow,
  [flightKinds.FLY_GUANG]: slow,
};

/** Where a number rises to, from where it began. */
const RISE = 50;
const OVERLAP = 2;

/** One number on its way: pictures in a row, the first of which flies on alone once they have risen. */
export class Fightxt {
  private time = 0;

  constructor(
    private readonly kind: number,
    readonly value: number,
    readonly type: number,
    private readonly textures: readonly Texture[],
    private readonly from: PointData,
    private readonly to: PointData,
  ) {}

  get isEnd(): boolean {
    return this.time > this.motion[2];
  }

  onDraw(elapsed: number, graphics: Sprite['graphics']): void {
    const { time, textures, from, to, motion } = this;
    const [risen, leaves] = motion;
    const shown = risen > 0 && time > leaves ? textures.slice(0, 1) : textures;
    const y = from.y + this.offset(to.y - from.y, -RISE);
    let x = from.x + this.offset(to.x - from.x, RISE);
    x -= textures.reduce((sum, { width }) => sum + width, 0) / 4;
    for (const texture of shown) {
      graphics.drawTexture(texture, x, y - texture.height / 2);
      x += texture.width - OVERLAP;
    }
    this.time += elapsed;
  }

  private get motion() {
    return motions[this.kind] ?? quick;
  }

  /** How far the number has come on one axis. */
  private offset(way: number, rise: number): number {
    const { time, motion } = this;
    const [risen, leaves, arrives] = motion;
    if (time < risen) return ease.sineOut(time, 0, rise, risen);
    const start = risen > 0 ? rise : 0;
    return time <= leaves ? start : ease.sineOut(time - leaves, start, way - start, arrives - leaves);
  }
}
