import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { StringUtil } from '../../../core/text/StringUtil';
import { getMusicLabel } from '../../../ui/display/texts';
import { UIColor } from '../../../ui/registry/UIColor';

/** A bonus as the player reads it on paper. */
export const percent = (value: number): string =>
  HtmlUtil.addHtmlColor(`${value}%`, UIColor.COLOR_DARK_GREEN);

/** A text about a genre and what it adds. */
export const aboutGenre = (pattern: string, genre: number, add: number): string =>
  StringUtil.substitute(
    pattern,
    HtmlUtil.addHtmlColor(getMusicLabel(genre), UIColor.COLOR_ORANGE),
    percent(add),
  );
