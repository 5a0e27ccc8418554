/*
 * Shows a VIP level as a number, a bar and a line that tells how much money is missing for the
 * next one. `update` reads the player and the VIP table anew each time, so its owner has to call
 * it whenever level or points change.
 */
import { app } from '../../../core/app';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { type Image, type NumberFont, type RichText, Sprite } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { UIColor } from '../../../ui/registry/UIColor';

const POINTS_PER_YUAN = 10;

/** The player's VIP level, and how far the next one is. */
export class VipProgress {
  private readonly mask = new Sprite();

  constructor(
    private readonly level: NumberFont,
    private readonly bar: Image,
    private readonly text: RichText,
    /** Whether the bar is full at the highest level. */
    private readonly endsFull: boolean,
  ) {
    // `addChild` gives back the sprite, so the same one is child and mask of the bar; `fill` only
    // redraws it.
    bar.mask = bar.addChild(this.mask);
  }

  update(): void {
    const { level, text, endsFull } = this;
    const player = app.player;
    const [vip, points] = [player.GetVip(), player.GetVipJiFen()];
    const row = TemplateStore.getVipTempById(vip);
    // A level without a row leaves everything as it was last shown.
    if (!row) return;
    const next = TemplateStore.getVipTempById(vip + 1);
    const begin = TemplateStore.getVipTempById(vip - 1)?.vip_integra ?? 0;
    level.value = `${vip}`;
    // The bar covers the present level only: from 20 to 60 points, 30 points fill (30 - 20) / (60
    // - 20), a quarter.
    this.fill(!next && endsFull ? 1 : (points - begin) / (row.vip_integra - begin));
    // Rounded up, so 5 missing points still cost 1 yuan, and never below 0 when the points are
    // already past the mark.
    text.innerHTML = next
      ? `再充${Math.max(Math.ceil((row.vip_integra - points) / POINTS_PER_YUAN), 0)}元可升至 ${HtmlUtil.addHtmlColor('VIP', UIColor.COLOR_ORANGE)} ${next.vip_level}`
      : '已满级';
  }

  private fill(part: number): void {
    const { bar, mask } = this;
    // `part || 0` catches the NaN of 0 / 0, when a level begins and ends at the same points; the
    // rest keeps the bar between empty and full.
    const width = bar.width * Math.min(Math.max(part || 0, 0), 1);
    mask.graphics.clear();
    mask.graphics.drawRect(0, 0, width, bar.height, UIColor.COLOR_BLACK);
  }
}
