/*
 * Moves the ropes and the boxes around the scene in and out, by tweens and timers. The sequence is
 * layout for the sizes, prepare to put everything outside, then slideIn, and slideOut at the end;
 * the ropes have their own calls. Callers continue through the callbacks of showLines and
 * slideOut.
 */
import { app } from '../../../core/app';
import { DESIGN_HEIGHT } from '../../../core/design';
import { timer, tween, type ViewOf } from '../../../engine';
import { AssetPath } from '../../../ui/registry/AssetPath';

const [HUD_TIME, LINE_TIME, LINE_INTERVAL] = [450, 300, 100];
const FRAME = 1000 / 24;
/** Where the ropes hang, and from where they come. */
const ropes = [
  { from: { x: 724, y: 254 }, to: { x: -86, y: 324 } },
  { from: { x: -900, y: 453 }, to: { x: -86, y: 511 } },
] as const;

/** The ropes, and what stands around the scene while the player shoots. */
export class PlayHud {
  private readonly homes;

  constructor(private readonly view: ViewOf<'YouXiZhongXinUI'>) {
    // Taken before prepare moves the boxes away; read later, these could be places outside the
    // screen, and slideIn would return to them.
    this.homes = { prop: view.box_Prop.x, pack: view.box_Pack.x };
  }

  /** The scene is as large as the screen, and what belongs to its edges stands there. */
  layout(): void {
    const { box_Scene, box_Effects, box_PlayHud, box_Start } = this.view;
    const { top_offsetY: above, bottom_offsetY: below } = app;
    for (const box of [box_Scene, box_Effects, box_PlayHud, box_Start]) {
      // With 40 above and 60 below, a box starts at -40 and is 100 taller than the design.
      box.y = -above;
      box.height = DESIGN_HEIGHT + above + below;
    }
  }

  showLines(type: number, delay: number, done: () => void): void {
    const lines = this.lines;
    for (const line of lines)
      line.skin = `${AssetPath.ui}youxizhongxin/tu_shengzi${type === 2 ? '2' : ''}.png`;
    // Drops earlier timers and tweens and puts both ropes at their starting points, so it must
    // come before the new tweens.
    this.hideLines();
    lines.forEach((line, i) => {
      const { x, y } = ropes[i].to;
      tween.to(line, { x, y }, LINE_TIME, 'backOut', undefined, delay + i * LINE_INTERVAL);
    });
    // Fires before the ropes are in place: with no delay at 100 ms, while they arrive at 300 and
    // 400. Calling hideLines earlier cancels it.
    timer.once(delay + 100, this, done);
  }

  hideLines(): void {
    timer.clearAll(this);
    this.lines.forEach((line, i) => {
      tween.clearAll(line);
      line.position.copyFrom(ropes[i].from);
    });
  }

  private get lines() {
    return [this.view.image_Line1, this.view.image_Line2];
  }

  /** Everything outside the screen. */
  prepare(): void {
    const { box_Prop, box_Pack, box_Hud, box_Time, box_MB, box_PlayHud } = this.view;
    for (const box of [box_Prop, box_Pack, box_Hud, box_Time, box_MB]) tween.clearAll(box);
    box_Prop.x = -box_Prop.width - 20;
    box_Pack.x = 740;
    // Needs the height that layout gives to box_PlayHud.
    box_Hud.y = box_PlayHud.height + 20;
    box_Time.alpha = box_MB.alpha = 0;
  }

  slideIn(): void {
    const { homes, view } = this;
    view.shuaxin.play(10, false);
    for (const box of [view.box_Time, view.box_MB]) tween.to(box, { alpha: 1 }, HUD_TIME);
    tween.to(view.box_Prop, { x: homes.prop }, HUD_TIME, 'sineOut');
    tween.to(view.box_Pack, { x: homes.pack }, HUD_TIME, 'sineOut');
    tween.to(view.box_Hud, { y: this.barY }, HUD_TIME, 'sineOut', undefined, 50);
  }

  slideOut(done: () => void): void {
    const { view } = this;
    tween.to(view.box_Prop, { x: -view.box_Prop.width - 20 }, HUD_TIME, 'sineIn', undefined, 100);
    tween.to(view.box_Pack, { x: 740 }, HUD_TIME, 'sineIn', undefined, 100);
    for (const box of [view.box_Time, view.box_MB]) tween.to(box, { alpha: 0 }, HUD_TIME);
    this.lines.forEach((line, i) => {
      const { x, y } = ropes[i].from;
      tween.to(line, { x, y }, LINE_TIME, 'sineIn', undefined, i * LINE_INTERVAL);
    });
    view.shuaxin.play(0, false);
    timer.once(7 * FRAME, view.shuaxin, view.shuaxin.stop);
    // Carries the callback because nothing here ends later: 100 ms of delay and 450 of movement
    // make 550, while the second rope is gone at 400.
    tween.to(view.box_Hud, { y: view.box_PlayHud.height + 20 }, HUD_TIME, 'sineIn', done, 100);
  }

  private get barY(): number {
    const { box_PlayHud, box_Hud } = this.view;
    // The bar stands on the lower edge: 150 high in a box of 1000, it rests at 850.
    return box_PlayHud.height - box_Hud.height;
  }

  destroy(): void {
    timer.clearAll(this);
  }
}
