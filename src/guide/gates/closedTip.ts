/*
 * Picks the tip for a closed system by the `condition` number of its `tb_open` row, which chooses
 * the function that writes the text.
 */
import { HtmlUtil } from '../../core/text/HtmlUtil';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';

const DISTRICT_COLOR = '#fa7c00';

const tips: Readonly<Record<number, (row: Row<'tb_open'>) => string>> = {
  1: () => '完成新手引导开启哦！',
  2: ({ rank_msg }) =>
    TemplateStore.getJiequTempById(rank_msg) ? '完成相应的主线任务解锁！' : '完成主线任务开启哦！',
  3: ({ rank }) => {
    const district = TemplateStore.getJiequTempById(rank);
    if (!district) return '';
    return `达到${HtmlUtil.addHtmlColor(district.name, DISTRICT_COLOR)}开启哦！`;
  },
};

/** Tells what a system waits for; empty if nobody can say. */
export function closedTip(system: number): string {
  const row = TemplateStore.getOpenTempById(system);
  // A missing row and a condition outside 1 to 3 both end in the empty string.
  return (row && tips[row.condition]?.(row)) ?? '';
}
