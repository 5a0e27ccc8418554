/** Milliseconds up to which a press is a tap. */
const TAP = 200;
const GROUPS = 4;

interface Press {
  key: string;
  time: number;
}

/** Writes down the notes of a song while somebody presses keys to it: space clicks and holds, D strikes twice. */
export class BeatChart {
  private pending: Press | undefined;
  /** When the last key was let go. */
  private last: number | undefined;
  private begun = 0;
  private group = 1;
  private index = 1;

  /** A pause of at least `interval` begins the next group, whatever the key. */
  press(key: string, time: number, interval: number): void {
    if (this.pending) return;
    if (this.last === undefined || time - this.last >= interval) {
      this.group = (this.begun++ % GROUPS) + 1;
      this.index = 1;
    }
    if (key === 'Space' || key === 'KeyD') this.pending = { key, time };
  }

  /** The line of the note, whose places are still to be written. */
  release(key: string, time: number): string | undefined {
    const { pending, group, index } = this;
    this.pending = undefined;
    this.last = time;
    this.index++;
    if (pending?.key !== key) return undefined;
    const held = Math.round(time - pending.time);
    const [type, hold, kind] =
      key === 'KeyD' ? [2, 0, '双按'] : held <= TAP ? [0, 0, '点击'] : [1, held, '长按'];
    return `${Math.round(pending.time)},${type},${group},${index},${hold},[${kind}],`;
  }
}

/** The keys of the chart of two lines, and up to when each is a tap. */
const lines: Readonly<Record<string, readonly [line: number, tap: number]>> = {
  KeyA: [0, 100],
  KeyD: [1, 200],
};

/** Writes down when two keys are pressed, and for how long. */
export class TwoKeyChart {
  private readonly pending = new Map<string, number>();

  press(key: string, time: number): void {
    if (key in lines && !this.pending.has(key)) this.pending.set(key, time);
  }

  release(key: string, time: number): string | undefined {
    const since = this.pending.get(key);
    if (since === undefined) return undefined;
    this.pending.delete(key);
    const [line, tap] = lines[key];
    const held = Math.round(time - since);
    return `${Math.round(since)},${line},${held < tap ? '0,0' : `1,${held}`},`;
  }
}
