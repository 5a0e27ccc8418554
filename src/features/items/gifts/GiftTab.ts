/*
 * A button with a picture chosen by gift type and a dot that its owner switches through isDue. It
 * starts with the dot off.
 */
import { Box, Button, Image } from '../../../engine';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { tabPictures } from './giftLooks';

const SCALE = 0.7;
/**
 * The size after scaling, about 91.7 by 95.2. It is set on the box itself, because the reward page
 * places the tabs by their width.
 */
const [WIDTH, HEIGHT] = [131 * SCALE, 136 * SCALE];
const DOT_X = 94;

/** A tab of the limited gifts, with its red dot. */
export class GiftTab extends Box {
  readonly button = this.addChild(new Button());
  /**
   * A child of the button, so it shrinks along: DOT_X 94 ends up at about 65.8 within the tab.
   */
  private readonly dot = this.button.addChild(new Image());

  constructor(readonly type: number) {
    super();
    this.width = WIDTH;
    this.height = HEIGHT;
    this.mouseEnabled = true;
    this.button.stateNum = 1;
    this.button.skin = tabPictures[type];
    this.button.scaleBoth(SCALE);
    this.dot.skin = `${AssetPath.ui}tongyong/tishi_5.png`;
    this.dot.x = DOT_X;
    this.isDue = false;
  }

  set isDue(value: boolean) {
    this.dot.visible = value;
  }
}
