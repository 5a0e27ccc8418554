import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import { UIColor } from '../../../ui/registry/UIColor';

/** An ability, and how much of it comes from the mood of the staff. */
export function abilityText(ability: number, difference: number): string {
  const text = TextHelper.sampleNum(ability);
  if (difference === 0) return text;
  const [sign, color] = difference > 0 ? ['+', UIColor.COLOR_GREEN] : ['-', UIColor.COLOR_RED];
  return `${text}${HtmlUtil.addHtmlColor(`（${sign}${TextHelper.sampleNum(Math.abs(difference))}）`, color)}`;
}
