import { HtmlUtil } from '../../core/base/text/HtmlUtil';
import { StringUtil } from '../../core/base/text/StringUtil';
import { TemplateStore } from '../../templates/TemplateStore';

declare module '../../templates/rows' {
  interface TemplateRows {
    tb_open: OpenRow;
  }
}

/** A system of the game and what opens it. */
export interface OpenRow {
  id: number;
  name: string;
  icon: string;
  describe: string;
  /** 1: a guide is complete, 2: a main quest is reached, 3: a district is reached. */
  condition: number;
  guide: number;
  task: number;
  rank: number;
  /** The district in which the player gets the quest, 0 if he needs no hint. */
  rank_msg: number;
  /** 1 if it opens without a word. */
  close: number;
  /** Its place among the systems that the player is promised, 0 for none. */
  rank_show: number;
}

const DISTRICT_COLOR = '#fa7c00';

const tips: Readonly<Record<number, (row: OpenRow) => string>> = {
  1: () => '完成新手引导开启哦！',
  2: ({ rank_msg }) =>
    TemplateStore.getJiequTempById(rank_msg) ? '完成相应的主线任务解锁！' : '完成主线任务开启哦！',
  3: ({ rank }) => {
    const district = TemplateStore.getJiequTempById(rank);
    if (!district) return '';
    return StringUtil.substitute('达到{0}开启哦！', HtmlUtil.addHtmlColor(district.name, DISTRICT_COLOR));
  },
};

/** Tells what a system waits for; empty if nobody can say. */
export function closedTip(system: number): string {
  const row = TemplateStore.getOpenTempById(system);
  return (row && tips[row.condition]?.(row)) ?? '';
}
