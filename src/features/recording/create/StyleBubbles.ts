import { app } from '../../../core/app';
import { SoundMgr } from '../../../core/assets/SoundMgr';
import { type Node, timer, tween, type ViewOf } from '../../../engine';
import type { RecordChoice } from '../data/choices';
import { type StyleBubbleCell, StyleBubbleLargeCell, StyleBubbleSmallCell } from './StyleBubbleCell';

const STEP = 80;
/** What the old bubbles need to burst. */
const BURST = (1000 / 24) * 17;
/** More have no room beside each other. */
const FEW = 4;
const DISTANCE = 178;

/** The bubbles with the ideas for the next records. */
export class StyleBubbles {
  private readonly large: readonly StyleBubbleCell[];
  private readonly small: readonly StyleBubbleCell[];

  constructor(private readonly view: ViewOf<'LuZhi2_CPCZUI'>) {
    this.large = [1, 2, 3, 4].map((i) => new StyleBubbleLargeCell(view[`view_${i}`]));
    this.small = [5, 6, 7, 8, 9, 10].map((i) => new StyleBubbleSmallCell(view[`view_${i}`]));
  }

  show(styles: readonly RecordChoice[]): void {
    const { box_cp, box_cpMore } = this.view;
    const isFew = styles.length <= FEW;
    app.soundMgr.playSound(SoundMgr.SOUND_10);
    for (const cell of this.all) cell.clear();
    box_cp.visible = isFew;
    box_cpMore.visible = !isFew;
    if (isFew) box_cp.width = DISTANCE * (styles.length - 1) + this.large[0].view.width;
    (isFew ? box_cp : box_cpMore).centerX = 0;
    (isFew ? this.large : this.small).slice(0, styles.length).forEach((cell, i) => {
      cell.setData(styles[i]);
      cell.show(STEP * i);
    });
  }

  /** The old ones burst, one after the other, and then the others come. */
  replace(styles: readonly RecordChoice[]): void {
    this.shown.forEach((cell, i) => {
      cell.hide(STEP * i);
    });
    timer.once(BURST, this, this.show, [styles]);
  }

  /** All fly to a place and become one there. */
  gather(target: Node): void {
    const middle = target.localToGlobal({ x: target.width / 2, y: target.height / 2 });
    for (const { view } of this.shown) {
      const { x, y } = (view.parent as Node).globalToLocal(middle);
      tween.to(view, { x, y, scaleX: 0, scaleY: 0 }, 300, 'sineIn');
    }
  }

  end(): void {
    timer.clearAll(this);
    for (const cell of this.all) cell.end();
  }

  private get all(): StyleBubbleCell[] {
    return [...this.large, ...this.small];
  }
  private get shown(): StyleBubbleCell[] {
    return this.all.filter(({ view }) => view.visible);
  }
}
