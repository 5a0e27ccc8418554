/*
 * Fills one row of the ranking from a place and its artist. The picture comes from the artist's
 * template, found by star_id, while the names and the value come with the entry itself; both names
 * are cut to the same limit.
 */
import { TextHelper } from '../../../core/text/TextHelper';
import { isMe } from '../../../objects/player/isMe';
import { TemplateStore } from '../../../templates/TemplateStore';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { showPlace } from '../../social/rankings/showPlace';

const NAME_WIDTH = 8;

export interface FamousArtist {
  /** Whose artist it is. */
  readonly guid: string;
  readonly name: string;
  readonly star_id: number;
  readonly star_name: string;
  readonly val: number;
}

/** An artist in the ranking of influence. */
export class ListingRankRow extends ItemViewBase {
  override readonly viewName = 'component.ZhengJiaoHuiT_PHBUI';

  override set dataSource(place: { readonly rank: number; readonly artist: FamousArtist } | null) {
    // Without a place the row is left as it was.
    if (!place) return;
    const { view } = this;
    const { guid, name, star_id, star_name, val } = place.artist;
    const row = TemplateStore.getArtistTempById(star_id);
    // The guid is that of the owner, so this asks whether the artist belongs to the player.
    showPlace(view, place.rank, isMe(guid), String);
    if (row) view.img_head.skin = `${AssetPath.icon}${row.icon_1}.png`;
    view.label_star.text = TextHelper.getLimitStr(TextHelper.getPlayerName(star_name), NAME_WIDTH);
    view.label_name.text = TextHelper.getLimitStr(TextHelper.getPlayerName(name), NAME_WIDTH);
    view.label_val.text = TextHelper.sampleNum(val);
  }
}
