/*
 * Puts one candidate on a platform of the employ view: figure, name, quality and title, with
 * lights for the higher qualities. Everything is built in the constructor, and the visitor keeps
 * its effects until clear destroys them, so whoever creates one must also clear it.
 */
import { app } from '../../../core/app';
import { EffectTable } from '../../../core/assets/EffectTable';
import type { Node, ViewOf } from '../../../engine';
import { ArtistQuality } from '../../../objects/qualities';
import type { Row } from '../../../templates/rows';
import { getArtistQualityIcon } from '../../../ui/display/pictures';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { StaffSpineEffect } from '../widgets/StaffSpineEffect';

const SCALE = 0.85;
const FIGURE = { x: -110, y: -58 };

/** Somebody who could come, on his platform. */
export class StaffVisitor {
  private readonly figure = new StaffSpineEffect();
  private readonly lights: EffectSprite[] = [];

  constructor(
    { img_staff, img_quality, img_name, lab_0, lab_name }: ViewOf<'YuanGong#view_employ#view_staff_0UI'>,
    { name, asset, quality, title }: Row<'tb_staff'>,
  ) {
    // The lights go in before the figure, as children added later are drawn over earlier ones.
    if (quality >= ArtistQuality.SSR) this.shine(img_staff, quality);
    this.figure.standIn(img_staff, FIGURE.x, FIGURE.y, asset, SCALE);
    img_quality.skin = getArtistQualityIcon(quality);
    // The quality number is part of the file name, so each quality in use needs its own picture.
    img_name.skin = `${AssetPath.ui}tongyong/tu_di_ygmz${quality}.png`;
    lab_0.text = app.staffMgr.getTitleByType(title[0]);
    lab_name.text = name;
  }

  clear(): void {
    for (const effect of [this.figure, ...this.lights]) effect.destroy();
  }

  private shine(place: Node, quality: number): void {
    const { STAFF_SP_0, STAFF_SP_1, STAFF_SSR_0, STAFF_SSR_1 } = EffectTable;
    // Reached only from SSR upwards; whatever isn't SP gets the SSR pair.
    for (const value of quality === ArtistQuality.SP
      ? [STAFF_SP_0, STAFF_SP_1]
      : [STAFF_SSR_0, STAFF_SSR_1]) {
      const light = new EffectSprite(value, true);
      light.blendMode = 'add';
      light.y = 120;
      place.addChild(light);
      light.play(true);
      // Remembered because clear finds the lights only through this list.
      this.lights.push(light);
    }
  }
}
