import { app } from '../../../core/base/app';
import { Box, timer } from '../../../engine';
import { Sync } from '../../../net/Sync';
import { createPageView } from '../../../ui/page/createPageView';
import { AssetPath } from '../../../ui/registry/AssetPath';

const ENDING = 3;
const [FAINT, STEP] = [0.5, 0.02];

/** Something that helps for some seconds, and how many are left. */
export class ShootingBuffIcon extends Box {
  /** Whether it has its place among the others. */
  isShow = false;
  isRun = false;
  readonly view = this.addChild(createPageView('component.YouXiZhongXinT_BuffUI'));
  private end = 0;
  private second = -1;
  private blink = -STEP;

  constructor(kind: number) {
    super();
    this.view.image_Icon.skin = `${AssetPath.ui}youxizhongxin/tu_daoju${kind + 1}.png`;
    this.setSize(this.view.width, this.view.height);
    this.anchorX = this.anchorY = 0.5;
    timer.frameLoop(1, this, this.update);
  }

  setData(end: number): void {
    this.end = end;
    this.isRun = true;
    this.alpha = 1;
  }

  private update(): void {
    if (!this.parent || !this.isRun) return;
    const { label_Time } = this.view;
    const left = this.end - app.now;
    this.isRun = label_Time.visible = left >= 0;
    const second = Math.floor(left);
    if (this.isRun && second !== this.second) label_Time.text = Sync.getTimeShortStr3(left);
    this.second = second;
    if (left > ENDING || !this.isRun) return;
    if (this.alpha <= FAINT) this.blink = STEP;
    else if (this.alpha >= 1) this.blink = -STEP;
    this.alpha += this.blink;
  }

  protected override onDestroy(): void {
    timer.clearAll(this);
  }
}
