import { HtmlUtil } from '../../../core/text/HtmlUtil';
import type { ViewOf } from '../../../engine';
import { UIColor } from '../../../ui/registry/UIColor';

/** A way that a good record can take. */
export interface ReleaseModeData {
  title: string;
  isDifficult: boolean;
  effect: string;
  desc: string;
  /** How often the player has taken it today, and how often he may. */
  count: number;
  maxCount: number;
  isLock: boolean;
  /** The VIP level that allows it more often, -1 for none. */
  nextVip: number;
}

export const isUsedUp = ({ count, maxCount }: ReleaseModeData): boolean => count >= maxCount;

export class ReleaseModeCard {
  data!: ReleaseModeData;

  constructor(readonly view: ViewOf<'LuZhi_CF#view_1UI'>) {}

  set isSelected(isSelected: boolean) {
    this.view.image_select.visible = isSelected;
  }

  setData(data: ReleaseModeData): void {
    this.data = data;
    const { view } = this;
    view.label_title.text = data.title;
    view.label_effect.text = data.effect;
    view.label_desc.text = data.desc;
    view.image_nd.visible = data.isDifficult;
    view.image_lock.visible = data.isLock;
    view.label_count.innerHTML = timesLeft(data);
  }
}

function timesLeft(data: ReleaseModeData): string {
  const { count, maxCount, nextVip } = data;
  if (!isUsedUp(data))
    return `今日剩余次数：${HtmlUtil.addHtmlColor(`${maxCount - count}/${maxCount}`, UIColor.COLOR_DARK_GREEN)}`;
  return HtmlUtil.addHtmlColor(
    nextVip > 0 ? `VIP${nextVip}后可提升次数` : '今日次数已用尽',
    UIColor.COLOR_RED,
  );
}
