/*
 * Lists the friendship steps as gift rows for one artist and shows how far he is from the next
 * step. setData has to run before the page opens, since onOpen reads the artist and star that it
 * stores. Each change of the star builds the list anew, which makes the rows read their taken
 * flags again.
 */
import { app } from '../../../core/app';
import { EngineEvent } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import type { StarData } from '../StarData';
import { FriendAwardRow } from './FriendAwardRow';

/** The gifts of an artist, by how good a friend he is. */
export class StarFriendAwardPage extends PageBase {
  override readonly viewName = 'HaoYou_YQLWUI';
  protected override _asset = [`${AssetPath.atlas_ui}haoyou_pyq.atlas`];
  private artist = 0;
  private star: StarData | null = null;

  setData(artist: number): void {
    this.artist = artist;
    this.star = app.starMgr.getStarById(artist);
  }

  protected override onOpen(): void {
    this.view.list.itemRender = FriendAwardRow;
    this.showGifts();
    this.showProgress(this.star?.friendValue ?? 0);
    if (this.star) this.scope.listen(this.star, EngineEvent.CHANGE, this.showGifts);
  }

  private showGifts(): void {
    this.view.list.array = (TemplateStore.data.tb_opinion ?? []).map((step) => ({
      artist: this.artist,
      step,
    }));
  }

  private showProgress(value: number): void {
    const { lab_desc_mz, progressBar_mz } = this.view;
    // Takes the first step strictly above the value, so the rows must stand in rising order: 120
    // before a step at 250 gives "120/250" and a bar of 0.48.
    const next = TemplateStore.data.tb_opinion?.find(({ opinion }) => opinion > value);
    lab_desc_mz.text = next ? `${value}/${next.opinion}` : 'Max';
    progressBar_mz.value = next ? value / next.opinion : 1;
  }
}
