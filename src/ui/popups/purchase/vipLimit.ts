import { app } from '../../../core/app';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import type { Column } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageId } from '../../registry/PageId';
import { UIColor } from '../../registry/UIColor';

const HIGHEST_LEVEL = 16;

export interface VipLimit {
  /** The column of the VIP table that tells how often something can be done in a day. */
  column: Column<'tb_vip', number>;
  /** How often the player has done it today. */
  used: number;
  /** What he reads at the highest level. */
  usedUp: string;
  /** What it is called. */
  action?: string;
  /** How often it can be done at a level that the table does not have; without it nothing happens there. */
  otherwise?: number;
}

const orange = (text: string) => HtmlUtil.addHtmlColor(text, UIColor.COLOR_ORANGE);

/**
 * Does what the player can do only so often a day, or offers him the next VIP level that allows more; `offered` runs
 * after that.
 */
export function withinVipLimit(limit: VipLimit, proceed: () => void, offered?: () => void): void {
  const { column, used, usedUp, action = '购买', otherwise } = limit;
  const allowed = (level: number): number | undefined =>
    TemplateStore.getVipTempById(level)?.[column] ?? otherwise;
  let vip = app.player.GetVip();
  let now = allowed(vip);
  if (now === undefined) return;
  if (used < now) {
    proceed();
    return;
  }
  for (; vip < HIGHEST_LEVEL; vip++) {
    const next = allowed(vip + 1);
    if (next === undefined) break;
    if (next > now) {
      const text = `提升至${orange(`VIP${vip + 1}`)}，可额外获得${orange(`${next - now}次`)}${action}次数！`;
      app.uiRoot.alert(text, () => void app.uiRoot.general.open(PageId.VIP_PAGE), '提升');
      offered?.();
      return;
    }
    now = next;
  }
  app.showTip(usedUp);
}
