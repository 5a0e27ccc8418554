import type { Label } from '../text/Label';
import { Button } from './Button';

const GAP = 8;

/** A mark that a tap sets and takes away, with a text beside it. */
export class CheckBox extends Button {
  constructor(skin = '', label = '') {
    super(skin, label);
    this.toggle = true;
  }

  protected override measureWidth(): number {
    const mark = this.image.width;
    return this.label ? mark + GAP + this.labelControl.textWidth : mark;
  }

  /** The mark keeps its size; what is left belongs to the text. */
  protected override arrange(text: Label | undefined): void {
    const { image, height } = this;
    image.y = (height - image.height) / 2;
    if (!text) return;
    text.align = 'left';
    text.x = image.width + GAP;
    text.height = height;
    if (!Number.isNaN(this.ownWidth)) text.width = this.ownWidth - text.x;
  }
}
