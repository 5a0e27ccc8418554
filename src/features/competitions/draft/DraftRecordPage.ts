/*
 * Turns the stored draft records into the rows of the shared page of fight records. Only a result
 * of 1 counts as won.
 */
import { type FightRecord, FightRecordsPage } from '../lineup/FightRecordsPage';
import { draftRecords, rankText, Side } from './records';

/** The last challenges of the draft. */
export class DraftRecordPage extends FightRecordsPage {
  protected records(): FightRecord[] {
    return draftRecords().map((record) => ({
      time: record.time,
      isWon: record.result === 1,
      text: record.type === Side.ATTACK ? '您攻击了{0}' : '{0}攻击了您',
      rival: record.target_name,
      outcome: rankText(record),
    }));
  }
}
