import type { Node, ViewOf } from '../../../engine';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getArtistRateImg } from '../../../ui/display/pictures';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { BABY } from './growth';

const STAGES = 5;

/** The gems of the stages that a collection has reached. */
export function showStages(view: { readonly [name: `image_jj${number}`]: Node }, stage: number): void {
  for (let i = 0; i < STAGES; i++) view[`image_jj${i}`].visible = i < stage;
}

const pictureOf = (row: Row<'tb_daoshi_cangpin'> | null): string =>
  row ? `${AssetPath.icon}${row.icon}.png` : '';

/** A collection at a level and a stage. */
export function showCollection(
  view: ViewOf<'kit.CollectionUI'>,
  row: Row<'tb_daoshi_cangpin'> | null,
  lv: number,
  stage: number,
): void {
  view.visible = !!row;
  view.image_icon.skin = pictureOf(row);
  view.image_quality.visible = true;
  view.image_quality.skin = getArtistRateImg(row?.star_level ?? 0);
  showStages(view, stage);
  view.box_lv.visible = true;
  view.label_lv.text = `${lv}`;
}

/** What collections learn from has neither quality nor level. */
export function showBaby(view: ViewOf<'kit.CollectionUI'>): void {
  showCollection(view, TemplateStore.getDaoshi_cangpinTempById(BABY), 0, 0);
  view.image_quality.visible = false;
  view.box_lv.visible = false;
}
