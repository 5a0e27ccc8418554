import { type Units, unitsOf } from './judge';
import { OsuBeatmaps } from './OsuBeatmaps';
import { OsuNoteConfig } from './OsuNoteConfig';

const { TYPE_HOLD, TYPE_DOUBLE, SHOW_TIME, CIRCLE_TIME, STAY_TIME } = OsuNoteConfig;
/** From the last note of the tutorial until its last lesson. */
const GUIDE_END = 800;

/** The notes of a map. */
export function readMap(map: number, isAuto = false, isGuide = false): OsuNoteConfig[] {
  const values = OsuBeatmaps.Data[map] ?? OsuBeatmaps.Data[1];
  const notes: OsuNoteConfig[] = [];
  for (let at = 0; at < values.length; at += OsuBeatmaps.MAX_INDEX) {
    const [time, type, group, index, hold] = values.slice(at, at + 5).map(Number);
    const places = values[at + 5] as readonly number[];
    notes.push(
      new OsuNoteConfig(
        notes.length + 1,
        Math.trunc(type),
        time,
        group,
        index,
        places,
        hold,
        isAuto,
        isGuide,
      ),
    );
  }
  return notes;
}

/** What a game brings: the last note of all, all others together, and each unit in per cent. */
export interface Worth {
  base: number;
  hand: number;
  marks: readonly [perfect: number, good: number, miss: number];
  /** How long the last note is held. */
  superHold: number;
}

/** Which notes are still to come, and what was played so far. */
export class RhythmGame {
  readonly clickArr: [miss: number, good: number, perfect: number] = [0, 0, 0];
  totalScore = 0;
  /** Hits one after another without a miss. */
  combo = 0;
  /** All units, with those of the last note. */
  readonly totalClick: number;
  /** In the order in which they come on screen: those that are held come late. */
  private readonly queue: readonly OsuNoteConfig[];
  private next = 0;

  constructor(
    readonly notes: readonly OsuNoteConfig[],
    readonly worth: Worth,
  ) {
    this.queue = [...notes].sort((a, b) => a.showTime - b.showTime);
    const units = ({ type, holdTime }: OsuNoteConfig) =>
      type === TYPE_HOLD ? unitsOf(holdTime) : type === TYPE_DOUBLE ? 2 : 1;
    this.totalClick = notes.reduce((sum, note) => sum + units(note), unitsOf(worth.superHold));
  }

  /** When the last note of all comes. */
  get duration(): number {
    const last = this.notes[this.notes.length - 1];
    if (!last) return 0;
    if (last.isGuide) return last.time + GUIDE_END;
    return last.time + SHOW_TIME + CIRCLE_TIME + (last.type === TYPE_HOLD ? last.holdTime : STAY_TIME);
  }

  /** The next note if it has come on screen by a time. Each is given once. */
  take(time: number): OsuNoteConfig | undefined {
    const note = this.queue[this.next];
    if (!note || note.showTime > time) return undefined;
    this.next++;
    return note;
  }

  getScore([miss, good, perfect]: Units): number {
    const { hand, marks } = this.worth;
    const percents = miss * marks[2] + good * marks[1] + perfect * marks[0];
    return this.totalClick ? (hand * percents) / (100 * this.totalClick) : 0;
  }

  /** Counts what was played, and returns what that brings. */
  add(units: Units): number {
    units.forEach((count, i) => {
      this.clickArr[i] += count;
    });
    this.combo = units[0] ? 0 : this.combo + 1;
    const score = this.getScore(units);
    this.totalScore += score;
    return score;
  }
}
