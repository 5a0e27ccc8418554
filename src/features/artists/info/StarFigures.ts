import { type Node, tween } from '../../../engine';
import { ArtistFigure } from '../../../ui/effects/ArtistFigure';

const START = { x: 118, y: 310 };
const OFF_WIDTH = 350;
const { POSE, STAND } = ArtistFigure;

/** The artist who stands in the window, and the one before who leaves when the player swipes. */
export class StarFigures {
  static readonly SWIPE = 300;
  private shown = new ArtistFigure();
  private leaving = new ArtistFigure();
  private artist = 0;

  constructor(holder: Node) {
    holder.addChild(this.leaving);
    holder.addChild(this.shown);
  }

  show(artist: number, action = STAND): void {
    if (artist === this.artist) return;
    this.artist = artist;
    this.shown.loadSkeleton(artist, START.x, START.y, false, action);
  }

  /** Both move to the same side; the new one comes from the left when the player goes `back`. */
  swipe(artist: number, back: boolean): void {
    const way = back ? OFF_WIDTH : -OFF_WIDTH;
    const before = this.artist;
    [this.shown, this.leaving] = [this.leaving, this.shown];
    const { shown, leaving } = this;
    for (const figure of [shown, leaving]) {
      tween.clearAll(figure);
      figure.clear();
    }
    leaving.isPlaySount = false;
    this.artist = artist;
    shown.loadSkeleton(artist, START.x - way, START.y, false, POSE);
    leaving.loadSkeleton(before, START.x, START.y, false, POSE);
    shown.alpha = 0;
    leaving.alpha = 1;
    tween.to(shown, { x: START.x, alpha: 1 }, StarFigures.SWIPE);
    tween.to(leaving, { x: START.x + way, alpha: 0 }, StarFigures.SWIPE, undefined, () => leaving.clear());
  }

  destroy(): void {
    for (const figure of [this.shown, this.leaving]) {
      tween.clearAll(figure);
      figure.destroy();
    }
  }
}
