/*
 * Reads a release that has begun. Unlike a waiting record, its state follows from the clock alone
 * once a song is set.
 */
import { app } from '../../../core/app';
import { readPairs } from '../../../net/protocol/OperationResult';
import { OverseaBagSlot } from './OverseaBagSlot';

/** A publication abroad. */
export class OverseaPublishSlot extends OverseaBagSlot {
  static override readonly STATE_PUBLISH: number = 10;
  /** It has ended, and what it has earned waits. */
  static readonly STATE_AWARD: number = 11;

  /** [item, count …] */
  award: readonly number[] = [];

  override get state(): number {
    if (!this.cpID) return OverseaPublishSlot.STATE_EMPTY;
    // An end time of 0 counts as still running; the second `endTime` itself already counts as
    // over.
    const isOver = this.endTime > 0 && app.now >= this.endTime;
    return isOver ? OverseaPublishSlot.STATE_AWARD : OverseaPublishSlot.STATE_PUBLISH;
  }

  override clear(): void {
    super.clear();
    // The base class leaves this field alone.
    this.endTime = 0;
    this.award = [];
  }

  protected override fill(data: Record<string, any>): void {
    this.fillRecord(data);
    this.workerID = data.staff_id ?? 0;
    this.endTime = data.end_time ?? 0;
    this.award = readPairs(data.award);
  }
}
