import type { PointData } from 'pixi.js';
import { app } from '../../core/base/app';
import { SoundMgr } from '../../core/base/assets/SoundMgr';
import { TextHelper } from '../../core/base/text/TextHelper';
import { Box, Image, Label, type Node, timer, tween, View } from '../../engine';
import { TemplateStore } from '../../templates/TemplateStore';
import { PageBase } from '../page/PageBase';
import { ViewHelper } from '../page/tools/ViewHelper';
import { AssetPath } from '../registry/AssetPath';
import { UIColor } from '../registry/UIColor';

type Done = (() => void) | null;

/** Where money flies to, by item: diamonds, banknotes, music coins, experience. */
const MONEY_BAR: Readonly<Record<number, PointData>> = {
  1: { x: 545, y: 15 },
  2: { x: 335, y: 15 },
  19: { x: 335, y: 15 },
  3: { x: 58, y: 58 },
};
const OTHER_MONEY: PointData = { x: 390, y: 83 };
/** The button of the bag on the main screen. */
const BAG: PointData = { x: 672, y: 988 };
/** An amount from here on shows as several icons. */
const MANY = 5;

/** Icons that fly over all pages: what the player gains, to where it is kept. It takes no taps. */
export class CommonEffPage extends PageBase {
  static readonly TYPE_GET_MONEY = 0;
  static readonly TYPE_USE_MONEY = 1;

  protected override _isModal = false;
  protected override _isTweenOpen = false;
  protected override _isPlayOCSound = false;
  private readonly cost = new Box();

  protected override createView(): View {
    const view = new View();
    view.setSize(720, 1280);
    view.addChild(this.cost);
    return view;
  }

  protected override init(): void {
    this.mouseEnabled = false;
    this.view.mouseEnabled = false;
    this.view.isRenderGroup = false;
  }

  /**
   * Lets money fly to the money bar or to `end`, as [item, count …], or marks a cost. It starts at a point or at a
   * control. `done` runs as soon as the icons are on their way.
   */
  setData(
    list: readonly number[],
    type: number,
    start: PointData | Node,
    end?: PointData | null,
    done?: Done,
    flyTime = 1800,
  ): void {
    if (!this.view) return;
    const from = pointOf(start);
    if (type === CommonEffPage.TYPE_USE_MONEY) this.showCost(list, from);
    else {
      app.soundMgr.playSound(SoundMgr.SOUND_48);
      const icons = (list[1] ?? 1) >= MANY ? MANY : 1;
      for (let i = 0; i < list.length; i += 2) {
        app.soundMgr.playSound(SoundMgr.SOUND_48);
        const to = end ?? moneyPlace(list[i]);
        for (let k = 0; k < icons; k++) {
          const arrived = k === icons - 1 ? () => app.soundMgr.playSound(SoundMgr.SOUND_49) : undefined;
          this.fly(50 + 120 * k, list[i], 50, from, to, flyTime, arrived);
        }
      }
    }
    done?.();
  }

  /** Lets items fly into the bag; `done` runs when the last has arrived. */
  setDataToPack(list: readonly number[], start: PointData, done?: Done): void {
    app.soundMgr.playSound(SoundMgr.SOUND_48);
    this.setDataToPos(list, start, { x: BAG.x, y: BAG.y + app.bottom_offsetY }, done);
  }

  setDataToPos(list: readonly number[], start: PointData, end: PointData, done?: Done): void {
    if (!this.view) return;
    for (let i = 0; i < list.length; i += 2) {
      const arrived = i + 2 >= list.length ? () => done?.() : undefined;
      this.fly(100 + 50 * i, list[i], 70, start, end, 1000, arrived);
    }
  }

  private fly(
    delay: number,
    item: number,
    size: number,
    from: PointData,
    to: PointData,
    ms: number,
    arrived?: () => void,
  ): void {
    const start = () => {
      const icon = this.view.addChild(iconOf(item, size));
      icon.position.copyFrom(from);
      tween.to(icon, { x: to.x, y: to.y }, ms, 'sineOut', () => {
        icon.destroy();
        arrived?.();
      });
    };
    timer.once(delay, this, start, undefined, false);
  }

  /** Takes the place of the mark before. */
  private showCost([item, count]: readonly number[], from: PointData): void {
    const { cost } = this;
    tween.clearAll(cost);
    clear(cost);
    const amount = new Label(`-${TextHelper.sampleNum(count)}`);
    amount.color = UIColor.COLOR_RED;
    amount.fontSize = 28;
    amount.bold = true;
    amount.position.set(20, -15);
    cost.addChild(iconOf(item, 38), amount);
    cost.position.copyFrom(from);
    tween.to(cost, { y: from.y + 50 }, 500, 'sineOut', () => clear(cost));
  }
}

function clear(box: Box): void {
  for (const child of box.removeChildren()) child.destroy();
}

function iconOf(item: number, size: number): Image {
  const icon = new Image(`${AssetPath.icon}${TemplateStore.getItemTempById(item)?.icon ?? 'item_1'}.png`);
  icon.setSize(size, size);
  icon.anchorX = 0.5;
  icon.anchorY = 0.5;
  if (item === 0) icon.alpha = 0;
  return icon;
}

const isControl = (start: PointData | Node): start is Node => 'parent' in start;

/** A little above the foot of a control, in the coordinates of its page. */
const pointOf = (start: PointData | Node): PointData =>
  isControl(start)
    ? ViewHelper.targetToPageView(start, { x: start.width / 2 - 30, y: start.height / 2 + 40 })
    : { x: start.x, y: start.y };

function moneyPlace(item: number): PointData {
  const place = MONEY_BAR[item];
  return place ? { x: place.x, y: place.y - app.top_offsetY } : OTHER_MONEY;
}
