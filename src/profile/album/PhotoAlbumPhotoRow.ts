/*
 * Draws one cell of the photo list from a photo id and reacts to a press on it. The setter stores
 * the id, looks up its row and sets covers, frame, lock, new mark and glow from the pieces the
 * player holds. A press looks the row up again by the stored id, then opens the details or tells
 * where the photo can be earned.
 */
import { app } from '../../core/app';
import { EffectTable } from '../../core/assets/EffectTable';
import { TemplateStore } from '../../templates/TemplateStore';
import { EffectSprite } from '../../ui/effects/EffectSprite';
import { ItemViewBase } from '../../ui/page/ItemViewBase';
import { AssetPath } from '../../ui/registry/AssetPath';
import { PageId } from '../../ui/registry/PageId';
import { canActivate, fragmentsOf, hasNew } from './photos';
import { showPhoto } from './showPhoto';

const GLOW_SCALE = 1.5;

/** A photo, of which the fragments that the player lacks are covered. */
export class PhotoAlbumPhotoRow extends ItemViewBase {
  override readonly viewName = 'component.TuJianT_XC1UI';
  private photo = 0;
  private glow: EffectSprite | undefined;

  protected override onCreate(): void {
    this.scope.tap(this.view, this.choose);
  }

  protected override onDestroy(): void {
    this.glow = undefined;
    super.onDestroy();
  }

  override set dataSource(id: number) {
    const { view } = this;
    const row = TemplateStore.getAlbum_fragmentTempById(id);
    this.photo = id;
    view.visible = !!row;
    if (!row) return;
    const held = fragmentsOf(row);
    // With pieces 0 and 1 held of a photo of four, the covers 2 and 3 stay.
    showPhoto(view, row, (piece) => held.includes(piece));
    view.img_quality.skin = `${AssetPath.ui}tongyong/pzk_${row.quality + 1}.png`;
    view.box_lock.visible = held.length === 0;
    view.box_info.visible = held.length > 0;
    view.img_new.visible = hasNew(row);
    this.showGlow(canActivate(row));
  }

  private showGlow(isShown: boolean): void {
    // The setter can run again while the glow plays, so an effect already in the wanted state is
    // left alone and does not start over.
    if (isShown === !!this.glow?.isPlaying) return;
    if (!isShown) {
      this.glow?.clear();
      return;
    }
    const { box_eff } = this.view;
    this.glow ??= new EffectSprite(EffectTable.EFFECT_XC_JIHUO, true);
    this.glow.setScale(GLOW_SCALE);
    this.glow.position.set(box_eff.width / 2, box_eff.height / 2);
    box_eff.addChild(this.glow);
    this.glow.play(true);
  }

  private choose(): void {
    const row = TemplateStore.getAlbum_fragmentTempById(this.photo);
    if (!row) return;
    // One held piece is enough to open the details.
    if (fragmentsOf(row).length > 0) app.open(PageId.PVE_YZ_ALBUM_XQ_PAGE, row.id);
    else {
      const region = TemplateStore.getRegion_award_sort(row.country_id, row.region);
      app.showTip(`在${region?.name ?? ''}出演时可获得`);
    }
  }
}
