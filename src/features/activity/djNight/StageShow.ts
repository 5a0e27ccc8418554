/*
 * Hangs the light effects into the booth's view and switches them between waiting, loading and
 * playing. The constructor starts the standby light, load prepares the rest unseen, play reveals
 * them and stop returns to standby. Effects are created once and reused for later shows, until
 * destroy removes them.
 */
import { EffectTable } from '../../../core/assets/EffectTable';
import type { ViewOf } from '../../../engine';
import { EffectSprite } from '../../../ui/effects/EffectSprite';

type DrawView = ViewOf<'activity.DJZhiYe_1UI'>;
/**
 * Children of the view that can hold an effect; hang looks them up by these names.
 */
type Place = 'image_bg0' | 'image_bg1' | 'box_load';

interface Light {
  readonly effect: `EFFECT_ACT_DJZY_${string}` & keyof typeof EffectTable;
  readonly on: Place;
  readonly x: number;
  readonly y: number;
  readonly angle?: number;
  readonly scale?: readonly [x: number, y: number];
}

/**
 * The cast bypasses the compiler's check of the name, so a new one must match the end of an
 * existing key in EffectTable exactly.
 */
const on = (place: Place, name: string, x: number, y: number, more: Partial<Light> = {}): Light => ({
  effect: `EFFECT_ACT_DJZY_${name}` as Light['effect'],
  on: place,
  x,
  y,
  ...more,
});

const standby = on('image_bg0', 'STAND', 0, 0);
const loading = on('box_load', 'BAR', 227, 240);
/**
 * Order matters: hang appends to the parent, so of two lights on the same place the later one is
 * drawn on top. A scale of -1 mirrors the second SOUND.
 */
const lights: readonly Light[] = [
  on('image_bg0', 'BG', 0, 0),
  ...(
    [
      ['STAGE', 0, 13],
      ['BEAM', -87.5, 87],
      ['LED_BOTTON', 43, 368],
      ['LIGHT0', 0, 548],
      ['DJ', -74, -48],
      ['DJ', 354, -48],
      ['KEY_LEFT', 0, -13],
      ['KEY_RIGHT', 616, -15],
      ['LED_TOP', 258, 108],
      ['SOUND', 554, 327],
      ['LIGHT1', 258, 46],
      ['LIGHT2', 68, 9],
    ] as const
  ).map(([name, x, y]) => on('image_bg1', name, x, y)),
  on('image_bg1', 'SOUND', 166, 322, { scale: [-1, 1] }),
  on('image_bg1', 'LIGHT2', 229, 93, { angle: -90, scale: [0.9, 1.1] }),
  on('image_bg1', 'LIGHT2', 484, 46, { angle: 90, scale: [0.9, 1.1] }),
  on('image_bg1', 'LIGHT2', 651, 59, { angle: 180 }),
];

/** The lights of the booth: quiet ones while it waits, and all of them while somebody plays. */
export class StageShow {
  private readonly standby: EffectSprite;
  private loading: EffectSprite | undefined;
  private lights: readonly EffectSprite[] = [];

  constructor(private readonly view: DrawView) {
    this.standby = this.hang(standby);
    this.standby.play(true);
  }

  /** The lights come from the server meanwhile, and are there when the music begins. */
  load(): void {
    // Created with the first show, so a booth where nobody plays never builds it.
    this.loading ??= this.hang(loading);
    this.loading.play(true);
    if (this.lights.length === 0) this.lights = lights.map((light) => this.hang(light));
    for (const light of this.lights) {
      // Playing starts while the light is hidden, so that play has nothing left to do but make it
      // visible.
      light.visible = false;
      light.play(true);
    }
  }

  play(): void {
    this.standby.clear();
    for (const light of this.lights) light.visible = true;
  }

  stop(): void {
    // Cleared rather than destroyed, because the next load plays the same sprites again.
    this.loading?.clear();
    for (const light of this.lights) light.clear();
    this.standby.play(true);
  }

  destroy(): void {
    // The loading effect is undefined if no show has run.
    for (const light of [this.standby, this.loading, ...this.lights]) light?.destroy();
  }

  private hang({ effect, on: place, x, y, angle = 0, scale = [1, 1] }: Light): EffectSprite {
    const light = this.view[place].addChild(new EffectSprite(EffectTable[effect]));
    light.position.set(x, y);
    light.angle = angle;
    light.scale.set(...scale);
    return light;
  }
}
