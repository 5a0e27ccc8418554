/*
 * Fills one cell of the region list with its pictures, the collected share as pie and percentage,
 * and two marks, all worked out anew from the region id whenever the setter runs.
 */
import type { Sprite } from '../../engine';
import { TemplateStore } from '../../templates/TemplateStore';
import { ItemViewBase } from '../../ui/page/ItemViewBase';
import { AssetPath } from '../../ui/registry/AssetPath';
import { checkAreaXcRed, hasNew, photosOf, progressOf } from './photos';

const PIE = '#ffc93f';
const TOP = 270;

/** A region with how much of its photos the player has. */
export class PhotoAlbumRegionRow extends ItemViewBase {
  override readonly viewName = 'component.TuJianT_XCUI';

  override set dataSource(region: number) {
    const row = TemplateStore.getRegion_awardTempById(region);
    const { img_banner, img_word, img_ratio, lab_ratio, img_new, img_red } = this.view;
    const { ratio } = progressOf(region);
    img_banner.skin = row ? `${AssetPath.ui}tujian_xp/${row.banner}.jpg` : '';
    img_word.skin = row ? `${AssetPath.ui}tujian_xp/${row.word}.png` : '';
    drawRatio(img_ratio, ratio);
    // Rounding down keeps 100% for a complete region: 2 of 21 pieces give 9%, and 20 of 21 give
    // 95%.
    lab_ratio.text = `${Math.floor(100 * ratio)}%`;
    img_new.visible = photosOf(region).some(hasNew);
    img_red.visible = checkAreaXcRed(region);
  }
}

function drawRatio({ graphics, width }: Sprite, ratio: number): void {
  const radius = width / 2;
  graphics.clear();
  // The slice ends at the top and starts 360 * ratio degrees before it, so a quarter runs from 180
  // to 270.
  if (ratio > 0) graphics.drawPie(radius, radius, radius, TOP - 360 * ratio, TOP, PIE);
}
