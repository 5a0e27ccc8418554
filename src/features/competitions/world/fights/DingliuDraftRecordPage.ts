/*
 * Turns the player's stored fights into the lines of a records page. Ten slots are read as JSON,
 * those without a record are dropped, and the rest are put in order with the latest first. A line
 * tells who challenged whom, and outcomeText adds the score and the place.
 */
import { app } from '../../../../core/app';
import { highestFirst } from '../../../../core/highestFirst';
import { readObject } from '../../../../core/readJson';
import { HtmlUtil } from '../../../../core/text/HtmlUtil';
import { UIColor } from '../../../../ui/registry/UIColor';
import { type FightRecord, FightRecordsPage } from '../../lineup/FightRecordsPage';

const RECORDS = Array.from({ length: 10 }, (_, i) => i);
const ATTACK = 1;

/** A fight of the auditions, told from the player's side. A `rank` is a score, a `top` a place. */
interface AuditionRecord {
  readonly time: number;
  /** 1 if the player has won. */
  readonly result: number;
  readonly fight_type: number;
  readonly target_name: string;
  readonly old_rank: number;
  readonly new_rank: number;
  readonly old_top: number;
  readonly new_top: number;
}

function outcomeText({ result, old_rank, new_rank, old_top, new_top }: AuditionRecord): string {
  // The sign comes from the result and the number from the distance between the scores: a defeat
  // that takes 1200 to 1185 reads -15.
  const change = `${result === 1 ? '+' : '-'}${Math.abs(new_rank - old_rank)}`;
  const place = new_top > 0 ? `第${new_top}` : '未上榜';
  // A smaller place is better, and 0 is none. From 5 to 3 is good, from 5 to 8 or to 0 is bad.
  // Without an earlier place the outcome counts as good, whatever the new one is.
  const isGood = old_top === 0 || (new_top > 0 && new_top <= old_top);
  const color = isGood ? UIColor.COLOR_DARK_GREEN : UIColor.COLOR_COST_RED;
  const told = HtmlUtil.addHtmlColor(`(${change})&nbsp;&nbsp;当前排名${place}`, color);
  return `${`积分：${new_rank}`}${told}`;
}

/** The last fights of the auditions. */
export class DingliuDraftRecordPage extends FightRecordsPage {
  protected records(): FightRecord[] {
    const player = app.player;
    return RECORDS.map((i) => readObject(player.GetWorldDraftFightInfo(i)) as AuditionRecord | undefined)
      .filter((record) => record !== undefined)
      .sort(highestFirst(({ time }) => time))
      .map((record) => ({
        time: record.time,
        isWon: record.result === 1,
        text: record.fight_type === ATTACK ? '您挑战了{0}' : '{0}挑战了您',
        rival: record.target_name,
        outcome: outcomeText(record),
      }));
  }
}
