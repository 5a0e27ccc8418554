import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { StringUtil } from '../../../core/text/StringUtil';
import type { Row } from '../../../templates/rows';
import { UIColor } from '../../../ui/registry/UIColor';

/** An effect in percent; all others are factors. */
const FANS = 6;
const MOST = 4;

/** What a level adds to, a line for each effect. With colours the numbers are green. */
export function effectLines({ describe, effect }: Row<'tb_shangshi_run'>, isColoured = false): string[] {
  const lines = describe.split('|').slice(0, MOST);
  return lines.slice(0, Math.floor(effect.length / 2)).map((line, i) => {
    const [type, value] = [effect[2 * i], effect[2 * i + 1]];
    const shown = `${type === FANS ? value : (value + 100) / 100}`;
    return StringUtil.substitute(
      line,
      isColoured ? HtmlUtil.addHtmlColor(shown, UIColor.COLOR_GREEN) : shown,
    );
  });
}
