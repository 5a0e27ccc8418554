import { StringUtil } from '../../../core/text/StringUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import { escapeMarkup } from '../../../engine/text/markup';
import { TemplateStore } from '../../../templates/TemplateStore';
import type { Plot } from '../chart/ChartBar';
import { signed } from './showValue';

const [VALUE, CHANGE] = [2, 3];
/** Wordings that name values without a sign. */
const PLAIN = [8, 9, 11];
/** Wordings whose arrow does not follow the change. */
const [RISES, FALLS] = [[15, 16, 18], [17]];

/** Something that has changed the market value. */
export interface ValueRecord {
  readonly word: number;
  /** The level at which it happened. */
  readonly level: number;
  readonly value: number;
  readonly change: number;
  /** In server seconds. */
  readonly time: number;
  /** All that the server has told. */
  readonly fields: readonly string[];
  /** Its place in the player object. */
  readonly place: number;
}

export function readRecord(text: string, place: number): ValueRecord | undefined {
  if (!text) return undefined;
  const fields = text.split('|');
  const [word, level, value, change, time] = fields.map((field) => Math.trunc(Number(field)) || 0);
  return { word, level, value, change, time, fields, place };
}

/** What has happened, as rich text; nothing for a record that the game has no words for. */
export function recordText({ word, fields }: ValueRecord): string | undefined {
  const row = TemplateStore.getShangshi_wordTempById(word);
  if (!row) return undefined;
  const written = row.index.map((place) => {
    const field = fields[place] ?? '';
    if (place !== VALUE && place !== CHANGE) return escapeMarkup(field);
    const number = Number(field) || 0;
    return PLAIN.includes(row.type) ? TextHelper.sampleNum(Math.abs(number)) : signed(number);
  });
  return StringUtil.substitute(row.describe, ...written);
}

export const isRise = ({ word, change }: ValueRecord): boolean =>
  RISES.includes(word) || (!FALLS.includes(word) && change >= 0);

export const byTime = (a: ValueRecord, b: ValueRecord): number => a.time - b.time;

/** How high each change has brought the value within the bounds of a chart, from its beginning. */
export function plotted(records: readonly ValueRecord[], [lowest, highest]: readonly number[]): Plot[] {
  let total = 0;
  return records.map(({ change }) => {
    total = Math.min(Math.max(total + change, lowest), highest);
    return { part: highest > 0 ? Math.min(total / highest, 1) : 0, isRise: change >= 0 };
  });
}
