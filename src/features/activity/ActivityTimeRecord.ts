import { app } from '../../core/app';
import { readList } from '../../core/readJson';

/** A row of an activity. What it holds depends on the type. */
export type ActivityRow = Readonly<Record<string, any>>;

/** Something that goes on for a time, in server seconds. What the tables always offer has no times. */
export class ActivityTimeRecord {
  constructor(
    readonly type: number,
    readonly startTime: number,
    readonly endTime: number,
    public temp: readonly ActivityRow[],
  ) {}

  get isOpen(): boolean {
    const now = app.now;
    return this.endTime !== 0 && this.startTime <= now && now < this.endTime;
  }
}

/** The activities that the server tells of. */
export const readActivities = (text: string): ActivityTimeRecord[] =>
  readList(text).flatMap((entry) =>
    entry?.type
      ? new ActivityTimeRecord(
          entry.type,
          entry.start_time ?? 0,
          entry.end_time ?? 0,
          Array.isArray(entry.info) ? entry.info : [],
        )
      : [],
  );
