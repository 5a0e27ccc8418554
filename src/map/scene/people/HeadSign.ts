import type { Texture } from 'pixi.js';
import { Box, Image, Label, tween } from '../../../engine';

const BUBBLE = 'maps/part/Floor_Function_on.png';
const POINTER = 'maps/part/Floor_Function_on_1.png';
/** Edges of the bubble that keep their form. */
const GRID = '16,20,16,20';

const TEXT_SIZE = 20;
const TEXT_COLOR = '#743fa1';
/** Fourteen signs of fourteen units each make a line. */
const LINE_WIDTH = (160 / 14) * TEXT_SIZE;
const LEADING = 2;
/** A bubble in which nothing stands. */
const EMPTY = { width: 50, height: 42 };
/** How far above the feet an icon and a bubble end. */
const ICON_BOTTOM = 70;
const BUBBLE_BOTTOM = 80;
const POINTER_OVERLAP = 5;
const POP_MS = 220;

/** What hangs over the head of a person: an icon, or what he says. */
export class HeadSign extends Box {
  private readonly icon = this.addChild(new Image());
  private readonly bubble = this.addChild(new Box());
  private readonly frame = this.bubble.addChild(new Image(BUBBLE));
  private readonly pointer = this.bubble.addChild(new Image(POINTER));
  private readonly words = this.bubble.addChild(new Label());

  constructor(iconScale: number) {
    super();
    const { frame, pointer, words, bubble, icon } = this;
    icon.scale.set(iconScale);
    frame.sizeGrid = GRID;
    pointer.pivot.set(12, 0);
    pointer.y = -POINTER_OVERLAP;
    Object.assign(words, { fontSize: TEXT_SIZE, color: TEXT_COLOR, wordWrap: true, leading: LEADING });
    bubble.y = -BUBBLE_BOTTOM;
    bubble.visible = false;
  }

  /** Says something; "" is a bubble without words. */
  say(text: string): void {
    const { words, frame, bubble } = this;
    words.text = text;
    words.width = LINE_WIDTH;
    const width = text ? words.textWidth + 12 : EMPTY.width;
    const height = text ? words.textHeight + 16 : EMPTY.height;
    frame.setSize(width, height);
    frame.position.set(-width / 2, -height);
    words.position.set(6 - width / 2, 8 - height);
    bubble.visible = true;
    this.icon.visible = false;
    tween.clearAll(bubble);
    bubble.scale.set(0.4);
    tween.to(bubble, { scaleX: 1, scaleY: 1 }, POP_MS, 'backOut');
  }

  showIcon(texture: Texture): void {
    const { icon } = this;
    this.bubble.visible = false;
    icon.visible = true;
    if (texture === icon.texture) return;
    icon.texture = texture;
    icon.pivot.set(texture.width / 2, texture.height);
    icon.y = -ICON_BOTTOM;
  }

  /** Whether a point, seen from the feet, is on the sign. */
  holds(x: number, y: number): boolean {
    if (!this.visible) return false;
    const { bubble, frame, icon } = this;
    const [shown, bottom] = bubble.visible ? [frame, BUBBLE_BOTTOM] : [icon, ICON_BOTTOM];
    const [wide, high] = [shown.width * shown.scaleX, shown.height * shown.scaleY];
    return Math.abs(x) <= wide / 2 && y <= -bottom && y >= -bottom - high;
  }

  protected override onDestroy(): void {
    tween.clearAll(this.bubble);
  }
}
