import type { PointData } from 'pixi.js';
import { withNode } from '../display/Node';
import { NodeView } from '../display/render/NodeView';
import type { Run } from './writing/breakLines';
import { type Align, layoutText, type Overflow, type TextLayout } from './writing/layoutText';
import { marginOf } from './writing/paintText';
import { WRITTEN } from './writing/TextPipe';
import { fontCount, plainStyle, type TextStyle } from './writing/textStyle';

export type VerticalAlign = 'top' | 'middle' | 'bottom';

class TextView extends NodeView {
  override readonly renderPipeId = WRITTEN;
}

/**
 * What all written controls share: a style, and room that the text is laid out in. Lines are made when somebody asks
 * for the size or sees the text, so that setting one property after the other costs nothing.
 */
export abstract class TextNode extends withNode(TextView) {
  /** Counts the changes of what is written. */
  version = 0;
  protected textStyle: TextStyle = plainStyle;
  private made: TextLayout | undefined;
  private madeWith = 0;
  private alignment: Align = 'left';
  private verticalAlignment: VerticalAlign = 'top';
  private wraps = false;
  private lineSpace = 0;
  private overflowing: Overflow = 'visible';
  private room = [0, 0, 0, 0];

  /** What is written, in order. */
  protected abstract get runs(): readonly Run[];

  get color(): string {
    return this.textStyle.color;
  }
  set color(value: string) {
    this.changeStyle('color', value);
  }
  get fontSize(): number {
    return this.textStyle.size;
  }
  set fontSize(value: number) {
    this.changeStyle('size', Number(value));
  }
  get font(): string {
    return this.textStyle.font;
  }
  set font(value: string) {
    this.changeStyle('font', value);
  }
  get bold(): boolean {
    return this.textStyle.bold;
  }
  set bold(value: boolean) {
    this.changeStyle('bold', value);
  }
  get italic(): boolean {
    return this.textStyle.italic;
  }
  set italic(value: boolean) {
    this.changeStyle('italic', value);
  }
  get underline(): boolean {
    return this.textStyle.underline;
  }
  set underline(value: boolean) {
    this.changeStyle('underline', value);
  }
  /** Width of the line around the letters; half of it can be seen. */
  get stroke(): number {
    return this.textStyle.stroke;
  }
  set stroke(value: number) {
    this.changeStyle('stroke', Number(value));
  }
  get strokeColor(): string {
    return this.textStyle.strokeColor;
  }
  set strokeColor(value: string) {
    this.changeStyle('strokeColor', value);
  }

  get align(): Align {
    return this.alignment;
  }
  set align(value: Align) {
    if (value === this.alignment) return;
    this.alignment = value;
    this.textChanged();
  }
  get valign(): VerticalAlign {
    return this.verticalAlignment;
  }
  set valign(value: VerticalAlign) {
    if (value === this.verticalAlignment) return;
    this.verticalAlignment = value;
    this.textChanged();
  }
  /** Whether lines end at the width of the control. */
  get wordWrap(): boolean {
    return this.wraps;
  }
  set wordWrap(value: boolean) {
    if (value === this.wraps) return;
    this.wraps = value;
    this.textChanged();
  }
  /** Pixels between lines. */
  get leading(): number {
    return this.lineSpace;
  }
  set leading(value: number) {
    if (value === this.lineSpace) return;
    this.lineSpace = value;
    this.textChanged();
  }
  /** What becomes of a text that is larger than the control. */
  get overflow(): Overflow {
    return this.overflowing;
  }
  set overflow(value: Overflow) {
    if (value === this.overflowing) return;
    this.overflowing = value;
    this.textChanged();
  }
  /** Room that the text leaves free: "top,right,bottom,left". */
  get padding(): string {
    return this.room.join(',');
  }
  set padding(value: string) {
    if (value === this.padding) return;
    const [top = 0, right = 0, bottom = 0, left = 0] = value ? value.split(',').map(Number) : [];
    this.room = [top, right, bottom, left];
    this.textChanged();
  }

  get textWidth(): number {
    return this.layout.width;
  }
  get textHeight(): number {
    return this.layout.height;
  }

  /** The text in its lines. */
  get layout(): TextLayout {
    if (!this.made || this.madeWith !== fontCount) {
      this.madeWith = fontCount;
      const [top, right, bottom, left] = this.room;
      this.made = layoutText(this.runs, {
        width: Number.isNaN(this.ownWidth) ? Number.POSITIVE_INFINITY : this.ownWidth - left - right,
        height: Number.isNaN(this.ownHeight) ? Number.POSITIVE_INFINITY : this.ownHeight - top - bottom,
        wordWrap: this.wraps,
        align: this.alignment,
        leading: this.lineSpace,
        overflow: this.overflowing,
      });
    }
    return this.made;
  }

  /** Where the text begins in the control. */
  get textX(): number {
    const [, right, , left] = this.room;
    const free = this.width - left - right - this.textWidth;
    return left + free * { left: 0, center: 0.5, right: 1 }[this.alignment];
  }
  get textY(): number {
    const [top, , bottom] = this.room;
    const free = this.height - top - bottom - this.textHeight;
    return top + free * { top: 0, middle: 0.5, bottom: 1 }[this.verticalAlignment];
  }

  override containsPoint({ x, y }: PointData): boolean {
    const { textX, textY, textWidth, textHeight } = this;
    return x >= textX && y >= textY && x < textX + textWidth && y < textY + textHeight;
  }

  /** All that is painted, outlines too: filters and bitmaps cut off the rest. */
  protected override updateBounds(): void {
    const { _bounds: bounds, layout, textX, textY } = this;
    const margin = marginOf(layout);
    bounds.minX = textX - margin;
    bounds.minY = textY - margin;
    bounds.maxX = textX + layout.width + margin;
    bounds.maxY = textY + layout.height + margin;
  }

  protected override measureWidth(): number {
    return this.textWidth + this.room[1] + this.room[3];
  }
  protected override measureHeight(): number {
    return this.textHeight + this.room[0] + this.room[2];
  }

  /** Call it when something else is written, or in another way. */
  protected textChanged(): void {
    this.made = undefined;
    this.version++;
    this.onViewUpdate();
    if (Number.isNaN(this.ownWidth) || Number.isNaN(this.ownHeight)) super.sizeChanged();
  }

  protected override sizeChanged(): void {
    this.made = undefined;
    this.version++;
    this.onViewUpdate();
    super.sizeChanged();
  }

  /** A font has come, perhaps with signs that this text lacked. */
  rewrite(): void {
    this.textChanged();
  }

  private changeStyle<Name extends keyof TextStyle>(name: Name, value: TextStyle[Name]): void {
    if (value === this.textStyle[name]) return;
    // A new object, since lines compare styles by identity.
    this.textStyle = { ...this.textStyle, [name]: value };
    this.textChanged();
  }
}
