import { app } from '../../../core/app';
import { SoundMgr } from '../../../core/assets/SoundMgr';
import { TextHelper } from '../../../core/text/TextHelper';
import { clock, timer, tween, type ViewOf } from '../../../engine';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getItemIcon } from '../../../ui/display/pictures';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { CELLS, type Cell, Outcome, saleOf, thingOf, WheelLight } from './wheel';

const FRAME = 1000 / 60;
/** After a pause of the device the light does not make up for all of it. */
const MOST_FRAMES = 12;
const CELL_DELAY = 50;
const DRAWN = 50 + CELL_DELAY * CELLS;
/** The cell on which the light has stopped goes on and off, beginning and ending dark. */
const Blink = { DELAY: 150, EVERY: 200, TIMES: 5 } as const;
/** Degrees in a millisecond that the disc turns. */
const Speed = { IDLE: 0.02, SPIN: 0.9, SLOW: 0.2 } as const;
/** So many steps before its end every step is a drum beat, each higher than the last. */
const DRUMS = 6;
const drum = (step: number) => `sound/sfx_Record_drum_Continued_0${DRUMS + 1 - step}.wav`;
/** While the light is fast not every step can be heard. */
const HEARD = 4;

/** What a cell brings, as the player reads it. */
export function wordsFor(
  cell: Cell,
  scale: Row<'tb_lz2_guochang'>,
  base: number,
  multiplier: number,
): string {
  if (cell.type === Outcome.TWICE) return '奖励翻倍';
  if (cell.type === Outcome.SALES) return `销量+${TextHelper.sampleNum(saleOf(cell, base, multiplier))}`;
  const [item, count] = thingOf(cell, scale, multiplier);
  return item ? `${TemplateStore.getItemTempById(item)?.name}*${TextHelper.sampleNum(count)}` : '次数+2';
}

/** The wheel: its cells, the light that runs around them, and all that moves with it. */
export class WheelBoard {
  private readonly light = new WheelLight();
  private readonly cells: ViewOf<'HeChengQi_HYUI'>['view_item_0'][];
  private landed: (() => void) | undefined;
  private blinks = 0;
  private speed: number = Speed.IDLE;
  private due = 0;

  constructor(private readonly view: ViewOf<'HeChengQi_HYUI'>) {
    this.cells = Array.from({ length: CELLS }, (_, i) => view[`view_item_${i}`]);
    for (const cell of this.cells) cell.image_sel.visible = false;
    timer.frameLoop(1, this, this.turn);
  }

  get isRunning(): boolean {
    return this.light.isRunning || this.blinks > 0;
  }

  /** Fills the cells and shows them one after another. Returns how long that takes. */
  draw(pool: readonly Cell[], scale: Row<'tb_lz2_guochang'>, base: number, multiplier: number): number {
    this.cells.forEach((view, i) => {
      const cell = pool[i];
      const [item] = thingOf(cell, scale, multiplier);
      const icon = getItemIcon(cell.show || item);
      view.image_bg.skin = `${AssetPath.ui}hechengqi/tu_cjk${cell.quality}.png`;
      view.image_item.skin = icon ? `${AssetPath.icon}${icon}.png` : '';
      view.txt_item.text = wordsFor(cell, scale, base, multiplier);
      view.visible = false;
      timer.once(50 + CELL_DELAY * i, view, () => {
        view.visible = true;
      });
    });
    return DRAWN;
  }

  /** Lets the light run to a cell, and goes on when that has blinked. */
  run(target: number, landed: () => void): void {
    this.landed = landed;
    this.light.run(target);
    app.soundMgr.playSound(SoundMgr.SOUND_36);
  }

  /** Where things fly from that a cell brings. */
  placeOf(cell: number): { x: number; y: number } {
    const { x, y, width, height } = this.cells[cell];
    return { x: x + width / 2, y: this.view.box_wheel.y + y + height / 2 };
  }

  clear(): void {
    timer.clearAll(this);
    for (const cell of this.cells) {
      timer.clearAll(cell);
      tween.clearAll(cell.image_tail);
    }
  }

  /** In time, not in frames: a slow device must not make the wheel slow. */
  private turn(): void {
    const { image_disc, image_rays } = this.view;
    const { light } = this;
    const speed = light.isRunning ? (light.isSlow ? Speed.SLOW : Speed.SPIN) : Speed.IDLE;
    this.speed += (speed - this.speed) * Math.min(clock.delta / 250, 1);
    image_disc.angle = (image_disc.angle + this.speed * clock.delta) % 360;
    image_rays.angle = (image_rays.angle + 0.4 * this.speed * clock.delta) % 360;
    image_rays.alpha = 0.2 + 0.5 * this.speed;

    this.due = Math.min(this.due + clock.delta, MOST_FRAMES * FRAME);
    for (; this.due >= FRAME; this.due -= FRAME) {
      const before = light.cell;
      const change = light.tick();
      if (change === 'moved') this.move(before, light.cell);
      else if (change === 'stopped') this.stop();
    }
  }

  private move(from: number, to: number): void {
    const { image_sel, image_tail } = this.cells[from];
    image_sel.visible = false;
    image_tail.alpha = 0.9;
    tween.clearAll(image_tail);
    tween.to(image_tail, { alpha: 0 }, 280);
    this.cells[to].image_sel.visible = true;
    const { rest } = this.light;
    if (rest < DRUMS) app.soundMgr.playSoundUrl(drum(rest + 1));
    else if (this.light.isSlow || rest % HEARD === 0) app.soundMgr.playSound(SoundMgr.SOUND_72);
  }

  private stop(): void {
    this.blinks = Blink.TIMES;
    timer.once(Blink.DELAY, this, () => timer.loop(Blink.EVERY, this, this.blink));
  }

  private blink(): void {
    const { image_sel } = this.cells[this.light.cell];
    image_sel.visible = !image_sel.visible;
    if (--this.blinks > 0) return;
    timer.clear(this, this.blink);
    image_sel.visible = false;
    this.landed?.();
  }
}
