import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import type { Image, Label } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';

const { COLOR_RED, COLOR_GREEN, COLOR_WHITE } = UIColor;
export const MARKET = `${AssetPath.ui}zhengjiaohui3/`;

/** "+1.2%" in the colour of gains, "-1.2%" in that of losses. */
export function gainText(value: number, write: (size: number) => string = TextHelper.sampleNum): string {
  if (value === 0) return HtmlUtil.addHtmlColor(write(0), COLOR_WHITE);
  const isGain = value > 0;
  return HtmlUtil.addHtmlColor(
    `${isGain ? '+' : '-'}${write(Math.abs(value))}`,
    isGain ? COLOR_RED : COLOR_GREEN,
  );
}

export const percent = (size: number): string => `${size.toFixed(1)}%`;

export const priceText = (price: number): string => `单价：${price.toFixed(1)}/股`;
export const holdingText = (shares: number): string => `当前持有：${TextHelper.sampleNum(shares)}股`;

interface CompanyView {
  readonly image_icon: Image;
  readonly image_type: Image;
  readonly label_name: Label;
}

/** The sign and the name of a listed company; `plate` is the size of its name plate, 1 or 2. */
export function showCompany(view: CompanyView, id: number, plate = 1) {
  const row = TemplateStore.getShangshi_gupiaoTempById(id);
  if (!row) return undefined;
  view.image_icon.skin = `${MARKET}${row.icon}.png`;
  view.image_type.skin = `${MARKET}tu_gsmzdi${plate}_${row.type}.png`;
  view.label_name.text = row.name;
  return row;
}

/** The mark of a stock at the limit of its day: 1 for the upper one, -1 for the lower one, 0 for neither. */
export function showLimit(mark: Image, limit: number): void {
  mark.visible = limit !== 0;
  if (limit !== 0) mark.skin = `${MARKET}tu_ggxq1_${limit > 0 ? 2 : 1}.png`;
}
