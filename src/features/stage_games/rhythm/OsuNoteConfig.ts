/** One note of a song to play to. */
export class OsuNoteConfig {
  static readonly TYPE_CLICK = 0;
  static readonly TYPE_HOLD = 1;
  /** Two circles at once. */
  static readonly TYPE_DOUBLE = 2;

  // All times are in milliseconds.

  /** A note fades in, and out once it has shown its score. */
  static readonly SHOW_TIME = 500;
  /** How long before their time notes come on screen. */
  static readonly CIRCLE_TIME = 2000;
  static readonly HOLD_PRE_TIME = 1200;
  /** How long after its time a circle is missed. */
  static readonly STAY_TIME = 100;
  static readonly SCORE_SHOW_TIME = 800;
  /** What one unit takes of a hold, and of the part that was not held. */
  static readonly HOLD_INTERVAL = 200;
  static readonly AUTO_HOLD_INTERVAL = 500;
  /** How far a tap may be from the time of its note. */
  static readonly PERFECT_TIME = 200;
  static readonly GOOD_TIME = 500;

  constructor(
    /** The place in the map, from 1. */
    readonly id: number,
    readonly type: number,
    readonly time: number,
    /** The colour, from 1 to 4. */
    readonly group: number,
    /** The place in a run of notes of one colour. */
    readonly index: number,
    /** x and y of the middle; of both for a double note. */
    readonly posArr: readonly number[],
    readonly holdTime = 0,
    readonly isAuto = false,
    readonly isGuide = false,
  ) {}

  /** When the note comes on screen. */
  get showTime(): number {
    const { TYPE_HOLD, HOLD_PRE_TIME, CIRCLE_TIME } = OsuNoteConfig;
    return this.time - (this.type === TYPE_HOLD ? HOLD_PRE_TIME : CIRCLE_TIME);
  }
}
