/*
 * Fills one material view in either of two states: a song with its cover, genre, bonus and stars,
 * or the demands of a place that is still empty. showSong and showNeed both go through fill, which
 * swaps the parts that belong to one state only, so they can follow each other on the same view.
 */
import { app } from '../../../core/app';
import type { ViewOf } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getArtistRateImg, getMusicLabelSkin2 } from '../../../ui/display/pictures';
import { showItemStars } from '../../../ui/display/stars';
import { RecordIcon } from '../../../ui/page/cells/RecordIcon';
import { bonusOf } from './synthesis';

/** A place for a material, or a song that can be one. */
export class MaterialView {
  private readonly cover: RecordIcon;

  constructor(private readonly view: ViewOf<'HeChengQiUI'>['view_type_3_0']) {
    this.cover = new RecordIcon(view.view_cp);
    view.image_used.visible = false;
    view.image_limit_type.visible = false;
  }

  showSong(song: number): void {
    const { view } = this;
    const row = TemplateStore.getChangpianTempById(song);
    if (!row) return;
    this.cover.setData(song);
    this.fill(true);
    view.image_type.skin = getMusicLabelSkin2(row.label[0]);
    view.txt_name.text = row.name;
    view.txt_eff.text = `能力+${bonusOf(song)}%`;
    // Name and genre come from the template, but the stars from the player's own record; if he has
    // none, 0 is shown.
    showItemStars(view.view_star, app.musicRecordMgr.getRecordById(song)?.starLv ?? 0);
  }

  /** What a song must be like to have this place. */
  showNeed(quality: number, stars: number): void {
    const { view } = this;
    // The place may have held a song before, whose cover must not stay beside the demands.
    this.cover.clear();
    this.fill(false);
    view.image_quality.skin = getArtistRateImg(quality + 1);
    view.txt_name.text = '限制：';
    showItemStars(view.view_star, stars);
  }

  clear(): void {
    this.cover.clear();
  }

  private fill(isFull: boolean): void {
    const { view } = this;
    for (const part of [view.image_type, view.image_eff_0]) part.visible = isFull;
    for (const part of [view.image_quality, view.image_add]) part.visible = !isFull;
  }
}
