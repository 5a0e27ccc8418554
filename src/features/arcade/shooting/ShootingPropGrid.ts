/*
 * Draws a shrinking dark pie with the seconds left over a square button. startCD sets the time,
 * and the owner must call update in each frame until it runs out or stopCD ends it.
 */
import { Label, Sprite } from '../../../engine';

const EDGE = 5;
/** The pie is drawn anew when it has lost so many degrees. */
const STEP = 2;

/** Darkens a button until it can be used again. */
export class ShootingPropGrid extends Sprite {
  private readonly seconds = this.addChild(new Label());
  private rest = 0;
  private total = 0;
  private drawn = 0;

  constructor(size: number) {
    super();
    const { seconds: label } = this;
    this.setSize(size, size);
    label.font = 'Helvetica';
    label.fontSize = 26;
    label.bold = true;
    label.color = '#ffffff';
    label.stroke = 2;
    label.strokeColor = '#000000';
    label.align = 'center';
    label.valign = 'middle';
    label.setSize(size, size);
    this.mouseEnabled = false;
    this.visible = false;
  }

  get isRun(): boolean {
    return this.rest > 0;
  }

  startCD(ms: number): void {
    // A running countdown is not restarted or lengthened.
    if (this.isRun) return;
    this.rest = this.total = ms;
    // Makes the first update draw, whatever the angle.
    this.drawn = Number.POSITIVE_INFINITY;
    this.visible = true;
  }

  update(dt: number): void {
    if (!this.isRun) return;
    this.rest -= dt;
    if (this.rest <= 0) {
      this.stopCD();
      return;
    }
    // With 7500 of 10000 ms left this is 270 degrees. total cannot be 0 here, as isRun demands
    // some rest.
    const angle = (360 * this.rest) / this.total;
    // The number is renewed only together with the pie.
    if (this.drawn - angle < STEP) return;
    this.drawn = angle;
    const { graphics, width } = this;
    graphics.clear();
    graphics.drawPie(width / 2, width / 2, width / 2 - EDGE, -90, angle - 90, '#000000', 0.8);
    this.seconds.text = `${Math.ceil(this.rest / 1000)}`;
  }

  stopCD(): void {
    this.rest = this.total = 0;
    this.visible = false;
  }
}
