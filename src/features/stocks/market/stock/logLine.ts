import { StringUtil } from '../../../../core/text/StringUtil';
import { TextHelper } from '../../../../core/text/TextHelper';
import { escapeMarkup } from '../../../../engine';
import { Sync } from '../../../../net/Sync';
import { TemplateStore } from '../../../../templates/TemplateStore';
import type { LogEntry } from '../../chart/LogRow';

/** The row that describes what has happened, and the values that it speaks of, each at its own place. */
export type LogLine = readonly (number | string)[];

const [WORD, CHANGE, NAME, TIME, UNTIL] = [0, 3, 4, 6, 7];
/** Rows whose arrow does not follow the change. */
const [RISES, FALLS] = [8, 9];

const clock = (seconds: number | string) => Sync.getTimeStr3(Number(seconds) * 1000);

function valueAt(line: LogLine, place: number): string {
  const value = line[place] ?? 0;
  if (place === NAME) return escapeMarkup(TextHelper.getPlayerName(`${value}`));
  if (place === UNTIL) return clock(value);
  const change = Number(value);
  return `${change < 0 ? '-' : '+'}${Math.abs(change).toFixed(2)}`;
}

/** A line of a stock's log as it is read; nothing if the game has no words for it. */
export function logEntry(line: LogLine): LogEntry | undefined {
  const row = TemplateStore.getGupiao_wordTempById(Number(line[WORD]));
  if (!row) return undefined;
  const values = row.index.map((place) => valueAt(line, place));
  return {
    time: Number(line[TIME]),
    text: StringUtil.substitute(row.describe, ...values),
    isRise: row.type === RISES || (row.type !== FALLS && Number(line[CHANGE]) >= 0),
  };
}
