/*
 * Moves pictures along fixed paths, round after round, with a wait before the first round and
 * between rounds. The layer makes one picture for each record and passes the time of the frame on.
 * A picture keeps one running number, the distance it has gone, and derives from it whether it is
 * seen, where it stands and which way it faces.
 */
import { Box, Image } from '../../engine';
import type { Passer } from '../config/mapRecords';

/** Goes its way over the map, round after round. */
class PassingPicture extends Image {
  private readonly length: number;
  private way: number;
  private isAway = false;

  constructor(
    private readonly passer: Passer,
    size: number,
  ) {
    super(passer.skin);
    const { path, speed, start } = passer;
    let length = 0;
    for (let i = 2; i < path.length; i += 2)
      length += Math.hypot(path[i] - path[i - 2], path[i + 1] - path[i - 1]);
    this.length = length;
    // Waiting counts as distance below zero: with start 3 and speed 40 it begins at -120 and
    // reaches 0 after 3000 ms.
    this.way = -start * speed;
    this.scale.set(size);
    this.anchorX = 0.5;
    this.anchorY = 0.5;
    this.visible = false;
  }

  advance(ms: number): void {
    const { passer, length } = this;
    const { path, speed, pause } = passer;
    this.way += (speed * ms) / 1000;
    if (this.way > length) this.way = -pause * speed;
    const isSeen = this.way >= 0;
    if (this.visible !== isSeen) this.visible = isSeen;
    if (!isSeen) return;
    // Uses up the distance stretch by stretch: 70 on stretches of 50 and 40 leaves 20, the middle
    // of the second.
    let left = this.way;
    for (let i = 2; i < path.length; i += 2) {
      const dx = path[i] - path[i - 2];
      const dy = path[i + 1] - path[i - 1];
      const long = Math.hypot(dx, dy);
      if (left > long) {
        left -= long;
        continue;
      }
      this.position.set(path[i - 2] + (dx * left) / long, path[i - 1] + (dy * left) / long);
      this.turn(dx, dy);
      return;
    }
  }

  /** Pictures look to the lower right, or with `away` to the upper left. */
  private turn(dx: number, dy: number): void {
    const { passer, scale } = this;
    const isAway = dy < 0 && !!passer.away;
    if (isAway !== this.isAway) {
      this.isAway = isAway;
      this.skin = isAway ? passer.away! : passer.skin;
    }
    // The two pictures face opposite ways, so the same dx mirrors one and not the other.
    const isMirrored = isAway ? dx > 0 : dx < 0;
    const size = Math.abs(scale.x);
    if (scale.x < 0 !== isMirrored) scale.x = isMirrored ? -size : size;
  }
}

/** Cars, boats and clouds: the life of the city around the company. */
export class PassingLayer extends Box {
  private passers: readonly PassingPicture[] = [];

  load(passers: readonly Passer[], size: number): void {
    this.clear();
    this.passers = passers.map((passer) => this.addChild(new PassingPicture(passer, size)));
  }

  update(ms: number): void {
    for (const passer of this.passers) passer.advance(ms);
  }

  clear(): void {
    for (const passer of this.passers) passer.destroy();
    this.passers = [];
  }
}
