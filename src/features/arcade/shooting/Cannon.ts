/*
 * Turns the cannon of the shooting gallery, moves it in and out of sight and swaps it for one with
 * another rate. `aimAt` only notes the wanted angle, and `update` brings the barrel there frame by
 * frame. `changeTo` runs a fixed sequence of tweens during which `isChanging` blocks a further
 * change. The upright position of the barrel and the home of the whole cannon are the places that
 * these movements return to.
 */
import type { PointData } from 'pixi.js';
import { app } from '../../../core/app';
import { SoundMgr } from '../../../core/assets/SoundMgr';
import { timer, tween, type ViewOf } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import type { Scope } from '../../../ui/page/Scope';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { aimAt, turnOf } from './rules';

type GalleryView = ViewOf<'YouXiZhongXinUI'>;

/** From the point around which the barrel turns to its muzzle. */
export const GUN_LONG = 150;
/**
 * Counts inside `box_Gun`; `pivot` converts it to the scene.
 */
const PIVOT = { x: 188, y: 162 };
const GUN_TIME = 200;
const TIPS_TIME = 3000;
/**
 * Milliseconds in which half of the remaining turn is done: after 56 a quarter of it is left.
 */
const HALF_WAY = 28;
/** How far the barrel sinks into its carriage. */
const SUNK = 70;
/**
 * Barrel and carriage for each `rateIndex`, so an index needs an entry here as well as in the
 * rates of the template.
 */
const looks = [
  ['tu_pao3', 'tu_pao4'],
  ['tu_pao1', 'tu_pao2'],
];

/** The cannon follows the finger, and changes into another one that takes more bullets. */
export class Cannon {
  rateIndex = 0;
  isChanging = false;
  /** Degrees from straight up: where the barrel turns to. */
  private wanted = 0;
  private readonly homes;

  constructor(
    private readonly view: GalleryView,
    private readonly scope: Scope<object>,
  ) {
    // Read before a tween moves the barrel, as `changeTo` and `reset` bring it back to this
    // height.
    this.homes = { gun: view.image_Gun.y };
  }

  /** Bullets that a shot takes. */
  get rate(): number {
    return this.rates[this.rateIndex] ?? 1;
  }
  get lowestRate(): number {
    return this.rates[0] ?? 1;
  }
  private get rates(): readonly number[] {
    return TemplateStore.getGame_configTempById(1)?.rate ?? [];
  }

  /** In the coordinates of the scene. */
  get pivot(): PointData {
    return this.view.box_Scene.toLocal(PIVOT, this.view.box_Gun);
  }

  /**
   * The direction is returned at once, while the barrel gets there over the next frames.
   */
  aimAt(target: PointData): PointData {
    const aim = aimAt(this.pivot, target);
    this.wanted = turnOf(aim);
    return aim;
  }

  /** Turns the shorter way, fast but without a jump. */
  update(dt: number): void {
    const { image_Gun: gun } = this.view;
    // Brings the difference into the range from -180 up to 180. From -170 to 170 it is 340, then
    // (340 + 540) % 360 - 180 = -20, so the barrel turns 20 degrees back instead of 340 forward.
    // Adding 540 also keeps negative remainders above zero.
    const way = ((((this.wanted - gun.angle) % 360) + 540) % 360) - 180;
    // The power makes the turn independent of the frame rate: two frames of 14 turn as far as one
    // of 28.
    if (Math.abs(way) > 0.1) gun.angle += way * (1 - 0.5 ** (dt / HALF_WAY));
  }

  recoil(): void {
    this.view.pao.play(0, false);
  }

  straighten(): void {
    this.wanted = 0;
  }

  /** Below the screen, or up in its place. */
  hide(): void {
    const { box_Gun } = this.view;
    // A `raise` that still runs would lift the cannon again.
    tween.clearAll(box_Gun);
    box_Gun.y = this.home + box_Gun.height;
  }
  raise(done: () => void, delay = 0): void {
    tween.to(this.view.box_Gun, { y: this.home }, GUN_TIME, 'sineOut', done, delay);
  }
  lower(): void {
    const { box_Gun } = this.view;
    this.straighten();
    tween.to(box_Gun, { y: this.home + box_Gun.height }, GUN_TIME, 'sineIn');
  }

  reset(): void {
    this.rateIndex = 0;
    this.isChanging = false;
    this.straighten();
    this.view.btn_ChangeRate.disabled = false;
    // A tween that still runs would move the barrel away from the height set next.
    tween.clearAll(this.view.image_Gun);
    this.view.image_Gun.y = this.homes.gun;
    this.showRate();
  }

  changeTo(index: number): void {
    if (this.isChanging || index === this.rateIndex) return;
    const { view, homes } = this;
    const { image_Gun, box_Gun, btn_ChangeRate } = view;
    // `rate` is the new one from here on, though label and pictures change only when the cannon is
    // out of sight.
    this.rateIndex = index;
    this.isChanging = true;
    btn_ChangeRate.disabled = true;
    this.straighten();
    app.soundMgr.playSound(SoundMgr.SOUND_68);
    tween.to(image_Gun, { y: homes.gun + SUNK }, GUN_TIME, 'sineIn');
    // Each step starts once the one before has ended: at 250 the cannon sinks, at 450 it is
    // swapped and rises, at 700 the barrel comes out, and at 900 it is ready again.
    this.scope.play([
      [GUN_TIME + 50, () => tween.to(box_Gun, { y: this.home + box_Gun.height }, GUN_TIME, 'sineIn')],
      [
        2 * GUN_TIME + 50,
        () => {
          this.showRate();
          tween.to(box_Gun, { y: this.home }, GUN_TIME, 'sineOut');
        },
      ],
      [3 * GUN_TIME + 100, () => tween.to(image_Gun, { y: homes.gun }, GUN_TIME, 'backOut')],
      [
        4 * GUN_TIME + 100,
        () => {
          this.isChanging = false;
          btn_ChangeRate.disabled = false;
          this.explain();
        },
      ],
    ]);
  }

  /**
   * Worked out anew on each call, so it follows the height of the HUD: 1280 with a box of 300 and
   * a `bottom` of 0 gives 980.
   */
  private get home(): number {
    const { box_Gun, box_PlayHud } = this.view;
    return box_PlayHud.height - box_Gun.height - box_Gun.bottom;
  }

  private showRate(): void {
    const { view } = this;
    const [gun, base] = looks[this.rateIndex];
    view.label_Rate.text = `${this.rate}`;
    view.image_Gun.skin = `${AssetPath.ui}youxizhongxin/${gun}.png`;
    view.image_GunBase.skin = `${AssetPath.ui}youxizhongxin/${base}.png`;
  }

  private explain(): void {
    const { box_GunTips: box, label_GunTips } = this.view;
    label_GunTips.text = `每次开火消耗${this.rate}发炮弹`;
    box.visible = true;
    box.alpha = 0;
    // The fading out of an earlier hint may still be waiting and would hide this one too soon.
    tween.clearAll(box);
    tween.to(box, { alpha: 1 }, GUN_TIME);
    // The delay counts from the same moment as the fading in, so the hint stands fully visible for
    // about 2800 milliseconds.
    tween.to(box, { alpha: 0 }, GUN_TIME, 'linear', undefined, TIPS_TIME);
  }

  destroy(): void {
    timer.clearAll(this);
  }
}
