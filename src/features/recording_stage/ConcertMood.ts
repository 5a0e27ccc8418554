import { type Node, timer, type View } from '../../engine';

/** Two beats a second: people jump with each. */
const BEAT = 500;
const SWING = 15;
/** How long an applause lasts. */
const APPLAUSE = 1400;

const places = [1, 2, 3, 4, 5, 6] as const;
/** Some stages have fewer of them. */
type Controls = View & { [name in `image_${'beam' | 'crowd'}${(typeof places)[number]}`]?: Node };

/** Moves the lights and the audience of a stage. Applause makes both wilder for a moment. */
export class ConcertMood {
  private readonly beams: Node[];
  private readonly rows: Node[];
  private readonly angles: number[];
  private readonly places: number[];
  private cheered = Number.NEGATIVE_INFINITY;

  constructor(view: Controls) {
    const all = (kind: 'beam' | 'crowd') => places.flatMap((i) => view[`image_${kind}${i}`] ?? []);
    this.beams = all('beam');
    this.rows = all('crowd');
    this.angles = this.beams.map(({ angle }) => angle);
    this.places = this.rows.map(({ y }) => y);
    timer.frameLoop(1, this, this.move);
  }

  applaud(): void {
    this.cheered = timer.elapsed;
  }

  stop(): void {
    timer.clearAll(this);
  }

  private move(): void {
    const now = timer.elapsed;
    const joy = Math.max(1 - (now - this.cheered) / APPLAUSE, 0);
    const beat = Math.abs(Math.sin((Math.PI * now) / BEAT));
    const { beams, rows, angles, places } = this;
    for (let i = 0; i < beams.length; i++) {
      beams[i].angle = angles[i] + SWING * Math.sin(now / 900 + i * 1.7);
      beams[i].alpha = 0.3 + 0.25 * Math.sin(now / 500 + i * 2.1) ** 2 + 0.45 * joy;
    }
    for (let i = 0; i < rows.length; i++) {
      const jump = i % 2 ? 1 - beat : beat;
      rows[i].y = places[i] - jump * (5 + 3 * i + 22 * joy);
    }
  }
}
