/*
 * Turns touches on the scene into aiming and shots. Pressing and moving turn the barrel; a click
 * must first find a live game, a cannon that is not changing and the reload over, and then enough
 * bullets. The shot itself goes to the server and the gallery from a timer, after a short recoil.
 * With too few bullets the click leads to a smaller cannon or to the purchase page instead.
 */
import type { PointData } from 'pixi.js';
import { app } from '../../../core/app';
import { SoundMgr } from '../../../core/assets/SoundMgr';
import { EngineEvent, type PointerInput, timer, type ViewOf } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import type { Scope } from '../../../ui/page/Scope';
import { PageId } from '../../../ui/registry/PageId';
import { type Cannon, GUN_LONG } from './Cannon';
import type { Gallery } from './Gallery';
import type { HitEffects } from './HitEffects';

/** Seconds between two shots. */
const RELOAD = 0.25;
/** Two frames of the recoil. */
const DELAY = (1000 / 24) * 2;

/**
 * Shots takes isLive and isShotgun out of this object and calls them bare, so whoever supplies
 * them must not rely on "this" inside.
 */
interface Place {
  readonly cannon: Cannon;
  readonly gallery: Gallery;
  readonly effects: HitEffects;
  /** Only a live game takes shots. */
  isLive(): boolean;
  /** Shots spread. */
  isShotgun(): boolean;
  /** The player has tapped. */
  shot(): void;
}

/** The player's finger aims the cannon and fires it. */
export class Shots {
  private last = 0;

  constructor(
    private readonly view: ViewOf<'YouXiZhongXinUI'>,
    scope: Scope<object>,
    private readonly place: Place,
  ) {
    const { box_Scene, btn_ChangeRate } = view;
    const aim = (input: PointerInput) => this.aim(input);
    scope.listen(box_Scene, EngineEvent.MOUSE_DOWN, aim);
    scope.listen(box_Scene, EngineEvent.MOUSE_MOVE, aim);
    scope.listen(box_Scene, EngineEvent.CLICK, (input: PointerInput) => this.shoot(input));
    scope.tap(btn_ChangeRate, () => this.changeRate());
    // Drops a shot that still waits for its recoil when the scope ends.
    scope.add(() => timer.clearAll(this));
  }

  /** The barrel follows the finger, also before it is lifted. */
  private aim(input: PointerInput): void {
    const { cannon } = this.place;
    if (this.place.isLive() && !cannon.isChanging) cannon.aimAt(this.pointOf(input));
  }

  private pointOf({ stageX, stageY }: PointerInput): PointData {
    return this.view.box_Scene.globalToLocal({ x: stageX, y: stageY });
  }

  private shoot(input: PointerInput): void {
    const { place } = this;
    const { cannon } = place;
    const { now, player } = app;
    if (!place.isLive() || cannon.isChanging || now - this.last < RELOAD) return;
    // Set before the bullets are counted, so a tap without enough of them starts the reload too.
    this.last = now;
    place.shot();
    if (player.GetYxzxBullet() < cannon.rate) {
      this.checkBullet();
      return;
    }
    const aim = cannon.aimAt(this.pointOf(input));
    cannon.recoil();
    timer.once(DELAY, this, this.fire, [aim], false);
  }

  private fire(aim: PointData): void {
    const { cannon, gallery, effects, isLive, isShotgun } = this.place;
    // The game can end during the 83 milliseconds of recoil, so this is asked again.
    if (!isLive()) return;
    const { pivot, rate } = cannon;
    app.soundMgr.playSound(SoundMgr.SOUND_69);
    app.network.call_shooting_fire(rate);
    gallery.fire(pivot, aim, GUN_LONG, isShotgun(), rate);
    effects.burst(pivot.x + aim.x * GUN_LONG, pivot.y + aim.y * GUN_LONG, 0.6);
  }

  /** Too few bullets for this cannon: a smaller one, or more of them. */
  private checkBullet(): void {
    const { player } = app;
    const { cannon } = this.place;
    // Reached with fewer bullets than the rate: 2 bullets at a rate of 3 bring back cannon 0 if
    // the lowest rate is 1. Below the lowest rate the purchase page opens, unless the purchases
    // are used up.
    if (player.GetYxzxBullet() >= cannon.lowestRate) cannon.changeTo(0);
    else if (player.GetYxzxBuyBulletCount() < TemplateStore.getGame_configTempById(1)!.buy_times)
      app.uiRoot.general.open(PageId.GAME_CENTER_BUY_BOOM);
  }

  private changeRate(): void {
    const { cannon, isLive } = this.place;
    if (isLive()) cannon.changeTo((cannon.rateIndex + 1) % 2);
  }
}
