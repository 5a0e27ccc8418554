import beats from '../../../../content/sounds/gridBeats.ts?made';

/** A cell that should be tapped at a moment of the game. */
export class GridNote {
  /** A cell is lit for so long before its moment, and can still be tapped for so long after it. */
  static readonly SHOW_TIME = 750;
  static readonly STAY_TIME = 150;
  /** How far from the moment a tap is perfect, and how far it is good. */
  static readonly TIME_RANGE1 = 250;
  static readonly TIME_RANGE2 = 800;

  constructor(
    /** Milliseconds since the start. */
    readonly time: number,
    /** From 1, row by row. */
    readonly pos: number,
  ) {}
}

/** The notes of each record, as [time, cell, time, cell …]. */
const GridBeatTable: { readonly Data: Readonly<Record<number, readonly number[]>> } = { Data: beats };

export function notesOf(record: number): GridNote[] {
  const values = GridBeatTable.Data[record] ?? [];
  return Array.from({ length: values.length / 2 }, (_, i) => new GridNote(values[2 * i], values[2 * i + 1]));
}
