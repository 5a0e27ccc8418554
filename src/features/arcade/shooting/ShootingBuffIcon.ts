import { app } from '../../../core/app';
import { Box } from '../../../engine';
import { Sync } from '../../../net/Sync';
import { createPageView } from '../../../ui/page/createPageView';
import { AssetPath } from '../../../ui/registry/AssetPath';

const ENDING = 3;
/** It blinks between this and full strength, this much in a millisecond. */
const [FAINT, PACE] = [0.5, 0.0012];

/** Something that helps for some seconds, and how many are left. */
export class ShootingBuffIcon extends Box {
  /** Whether it has its place among the others. */
  isShow = false;
  isRun = false;
  readonly view = this.addChild(createPageView('component.YouXiZhongXinT_BuffUI'));
  private end = 0;
  private second = -1;
  private blink = -PACE;

  constructor(kind: number) {
    super();
    this.view.image_Icon.skin = `${AssetPath.ui}youxizhongxin/tu_daoju${kind + 1}.png`;
    this.setSize(this.view.width, this.view.height);
    this.anchorX = this.anchorY = 0.5;
  }

  setData(end: number): void {
    this.end = end;
    this.isRun = true;
    this.alpha = 1;
  }

  update(dt: number): void {
    if (!this.parent || !this.isRun) return;
    const { label_Time } = this.view;
    const left = this.end - app.now;
    this.isRun = label_Time.visible = left >= 0;
    const second = Math.floor(left);
    if (this.isRun && second !== this.second) label_Time.text = Sync.getTimeShortStr3(left);
    this.second = second;
    if (left > ENDING || !this.isRun) return;
    if (this.alpha <= FAINT) this.blink = PACE;
    else if (this.alpha >= 1) this.blink = -PACE;
    this.alpha = Math.min(Math.max(this.alpha + this.blink * dt, FAINT), 1);
  }
}
