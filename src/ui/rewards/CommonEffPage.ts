import type { PointData } from 'pixi.js';
import { app } from '../../core/app';
import { SoundMgr } from '../../core/assets/SoundMgr';
import { DESIGN_HEIGHT, DESIGN_WIDTH } from '../../core/design';
import { pairsOf } from '../../core/pairs';
import { TextHelper } from '../../core/text/TextHelper';
import { Box, Image, Label, type Node, timer, tween, View } from '../../engine';
import { TemplateStore } from '../../templates/TemplateStore';
import { PageBase } from '../page/PageBase';
import { ViewHelper } from '../page/tools/ViewHelper';
import { AssetPath } from '../registry/AssetPath';
import { PageId } from '../registry/PageId';
import { UIColor } from '../registry/UIColor';

type Done = (() => void) | null;

/** A control of the main screen, and where its like stands on other pages. */
type Home = readonly [
  control: 'box_diamond' | 'box_yyb' | 'box_dollar' | 'box_Head' | 'btn_bag',
  x: number,
  y: number,
];

/** Where money is kept, by item: diamonds, banknotes, music coins, experience. */
const moneyBar: Readonly<Record<number, Home>> = {
  1: ['box_diamond', 545, 15],
  2: ['box_yyb', 335, 15],
  19: ['box_dollar', 335, 15],
  3: ['box_Head', 58, 58],
};
const OTHER_MONEY: PointData = { x: 390, y: 83 };
const bag: Home = ['btn_bag', 672, 988];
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
    view.setSize(DESIGN_WIDTH, DESIGN_HEIGHT);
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
      for (const [item] of pairsOf(list)) {
        app.soundMgr.playSound(SoundMgr.SOUND_48);
        const to = end ?? this.moneyPlace(item);
        for (let k = 0; k < icons; k++) {
          const arrived = k === icons - 1 ? () => app.soundMgr.playSound(SoundMgr.SOUND_49) : undefined;
          this.fly(50 + 120 * k, item, 50, from, to, flyTime, arrived);
        }
      }
    }
    done?.();
  }

  /** Lets items fly into the bag; `done` runs when the last has arrived. */
  setDataToPack(list: readonly number[], start: PointData, done?: Done): void {
    app.soundMgr.playSound(SoundMgr.SOUND_48);
    this.setDataToPos(list, start, this.placeOf(bag, app.bottom_offsetY), done);
  }

  setDataToPos(list: readonly number[], start: PointData, end: PointData, done?: Done): void {
    if (!this.view) return;
    pairsOf(list).forEach(([item], i, { length }) => {
      const arrived = i + 1 === length ? () => done?.() : undefined;
      this.fly(100 + 100 * i, item, 70, start, end, 1000, arrived);
    });
  }

  private moneyPlace(item: number): PointData {
    const home = moneyBar[item];
    return home ? this.placeOf(home, -app.top_offsetY) : OTHER_MONEY;
  }

  /** Where the player sees it now; `shift` is how far the place is moved on this screen. */
  private placeOf([name, x, y]: Home, shift: number): PointData {
    const { general, HUD } = app.uiRoot;
    const main = HUD.getPage(PageId.HUD_PAGE)?.view;
    const control = general.isHavePage ? undefined : main?.[name];
    if (!control || !this.view) return { x, y: y + shift };
    // The picture of a wide control stands at its left.
    const middle = Math.min(control.width, control.height) / 2;
    return this.view.toLocal({ x: middle, y: control.height / 2 }, control);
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
