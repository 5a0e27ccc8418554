/*
 * Draws the badge of a division from its template row and hides it if there is no such row.
 */
import type { Image, Node, NumberFont } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { AssetPath } from '../../../ui/registry/AssetPath';

interface DivisionView extends Node {
  readonly image_rank: Image;
  readonly clip_lv: NumberFont;
}

/** Shows the badge of a racing division: a row of `tb_rank`. */
export function showDivision(badge: DivisionView, division = 0): void {
  const row = TemplateStore.getRankTempById(division);
  badge.visible = !!row;
  if (!row) return;
  const folder = `${AssetPath.ui}qiangchewei_scwf/`;
  badge.image_rank.skin = `${folder}${row.rank_picture}.png`;
  // The last character of the picture name picks the matching digits: a name ending in 3 takes
  // `clip_scdj3.png`. The value is set after the skin that draws it.
  badge.clip_lv.skin = `${folder}clip_scdj${row.rank_picture.slice(-1)}.png`;
  badge.clip_lv.value = row.name_picture;
}
