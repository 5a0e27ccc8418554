import { clock, Label, stage, timer } from '../engine';

const UPDATE = 500;

/** Shows in a corner of the screen how many frames are drawn in a second, and how long they take. */
export class FrameStatistics {
  private label: Label | undefined;
  private frame = 0;

  show(): void {
    if (this.label) return;
    this.label = new Label();
    this.label.color = '#7dff7d';
    this.label.stroke = 4;
    this.frame = clock.frame;
    timer.loop(UPDATE, this, this.update);
  }

  private update(): void {
    const frames = clock.frame - this.frame;
    this.frame = clock.frame;
    this.label!.text = `${Math.round((frames * 1000) / UPDATE)} FPS  ${Math.round(UPDATE / frames)} ms`;
    stage.addChild(this.label!);
  }
}
