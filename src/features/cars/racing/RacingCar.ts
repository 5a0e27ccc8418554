import { type EffectData, EffectTable } from '../../../core/assets/EffectTable';
import { type Box, clock, type Image } from '../../../engine';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import { Drama, type Lane } from './Race';

/** From the middle of a car to where its exhaust leaves it. */
const TAIL = 96;
/** Flames are drawn to the left; cars drive up the screen. */
const BACKWARDS = -90;

/** By what happens to the car: the effect, how far behind it, and whether it is a flame. */
const exhausts: readonly (readonly [effect: EffectData, behind: number, isFlame: boolean])[] = [
  [EffectTable.RACING_NOR_BLOW, 38, true],
  [EffectTable.RACING_RUSH_BLOW, 92, true],
  [EffectTable.RACING_SKID_BLOW, 20, false],
  [EffectTable.RACING_FREEZE, -TAIL, false],
];
/** How far a car swings, in degrees, and how fast. */
const swings = [
  [0.8, 0.006],
  [1.2, 0.03],
  [16, 0.011],
  [0, 0],
] as const;

/** A car on the track with all that comes out of it. */
export class RacingCar {
  /** A moment after the start they blow. */
  hasExhaust = false;
  private readonly effects: readonly EffectSprite[];
  private readonly smoke: EffectSprite;

  constructor(
    private readonly car: Image,
    private readonly layer: Box,
    private readonly offset: number,
  ) {
    this.smoke = this.add(EffectTable.RACING_CF_BLACK, false);
    this.effects = exhausts.map(([effect, , isFlame]) => this.add(effect, isFlame));
  }

  private add(effect: EffectData, isFlame: boolean): EffectSprite {
    const sprite = this.layer.addChild(new EffectSprite(effect, true));
    if (isFlame) sprite.angle = BACKWARDS;
    return sprite;
  }

  start(): void {
    this.place(this.smoke, 30);
    this.smoke.play();
  }

  update({ carY, state }: Lane): void {
    const { car, effects, hasExhaust } = this;
    const [swing, pace] = swings[state];
    car.y = carY;
    car.angle = swing * Math.sin(clock.now * pace + car.x);
    effects.forEach((effect, i) => {
      const isOn = i === state && (state !== Drama.NONE || hasExhaust);
      if (isOn) this.place(effect, exhausts[i][1]);
      if (isOn && !effect.isPlaying) effect.play(true);
      else if (!isOn && effect.isPlaying) effect.clear();
    });
  }

  private place(effect: EffectSprite, behind: number): void {
    effect.position.set(this.car.x, this.car.y + TAIL + behind - this.offset);
  }

  destroy(): void {
    for (const effect of [this.smoke, ...this.effects]) effect.destroy();
  }
}
