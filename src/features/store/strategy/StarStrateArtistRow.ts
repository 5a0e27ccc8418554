/*
 * Draws one artist in a list from a StrategyTarget. Assigning dataSource looks up the artist's
 * template and fills in portrait, name, identity, background and the day's count, so the row keeps
 * no state of its own beyond its view.
 */
import { TemplateStore } from '../../../templates/TemplateStore';
import { getArtistIdentifyImg } from '../../../ui/display/pictures';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';

/** An artist whom the game can be about, and how often that was so today. */
export interface StrategyTarget {
  readonly artist: number;
  readonly played: number;
  readonly allowed: number;
  readonly isSelected: boolean;
}

export class StarStrateArtistRow extends ItemViewBase {
  override readonly viewName = 'component.ShiChangZhanLing1T_YWYRUI';

  override set dataSource(target: StrategyTarget | null) {
    const artist = target && TemplateStore.getArtistTempById(target.artist);
    // Without a target or a template the row stays as it was last drawn.
    if (!target || !artist) return;
    const { view } = this;
    view.image_head.skin = `${AssetPath.icon}${artist.icon}.png`;
    view.txt_name.text = artist.name;
    view.image_type.skin = getArtistIdentifyImg(artist.identity);
    view.image_bg.skin = `${AssetPath.ui}tongyong/tu_di_yr${artist.quality}.png`;
    view.txt_count.text = `${target.played}/${target.allowed}`;
    // The dark cover appears once the limit is reached, as at 2/2.
    view.image_black.visible = target.played >= target.allowed;
    view.image_sel.visible = target.isSelected;
  }
}
