import { StringUtil } from '../../../../core/base/text/StringUtil';
import { TextHelper } from '../../../../core/base/text/TextHelper';
import { escapeMarkup, type Image, type Label, type RichText } from '../../../../engine';
import { Sync } from '../../../../net/Sync';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { HtmlTextHelper } from '../../../../ui/display/HtmlTextHelper';
import { CHART } from '../texts';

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

interface LogView {
  readonly label_time: Label;
  readonly label_desc: RichText;
  readonly image_state: Image;
}

/** A line of a stock's log: when, what, and whether the price rose. */
export function showLogLine(view: LogView, line: LogLine): void {
  const row = TemplateStore.getGupiao_wordTempById(Number(line[WORD]));
  if (!row) return;
  const values = row.index.map((place) => valueAt(line, place));
  view.label_time.text = clock(line[TIME]);
  HtmlTextHelper.setHtmlText(view.label_desc, StringUtil.substitute(row.describe, ...values));
  const isUp = row.type === RISES || (row.type !== FALLS && Number(line[CHANGE]) >= 0);
  view.image_state.skin = `${CHART}tu_cb1_${isUp ? 1 : 2}.png`;
}
