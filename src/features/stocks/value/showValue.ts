import { TextHelper } from '../../../core/text/TextHelper';
import type { Image, Label, Node } from '../../../engine';
import { AssetPath } from '../../../ui/registry/AssetPath';

const GAP = 5;

/** Behind a change: one picture for a rise, one for a fall. */
const backOf = (change: number): string => `${AssetPath.ui}tongyong/tu_shizhi${change < 0 ? 2 : 1}.png`;

/** "+1200", "-300" */
export const signed = (change: number): string =>
  `${change < 0 ? '-' : '+'}${TextHelper.sampleNum(Math.abs(change))}`;

/** Fills a widget with a value, and behind it a text about its change. */
export function showValue(widget: Node, value: number, note: string, isRise: boolean): void {
  const part = <T extends Node>(name: string) => widget.getChildByName(name) as T;
  const label = part<Label>('label_value');
  const added = part<Label>('label_add');
  label.text = TextHelper.sampleNum(value);
  added.text = note;
  added.x = label.x + label.textWidth + GAP;
  part<Image>('image_bg').skin = backOf(isRise ? 1 : -1);
}
