/*
 * Draws one line of the guild sales ranking. A place assigned to dataSource is written straight
 * into the view and not kept, so each redraw needs the whole place again.
 */
import { TextHelper } from '../../../core/text/TextHelper';
import { isOurGuild } from '../../../objects/player/isMe';
import { guildLogo } from '../../../ui/display/guildLogo';
import { showMedal } from '../../../ui/display/showMedal';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';

/** What a guild has sold. */
export interface SellingGuild {
  readonly guid: string;
  readonly name: string;
  readonly icon: number;
  readonly total_exp: number;
}

interface Place {
  readonly guild: SellingGuild;
  readonly rank: number;
}

export class GroupPveRankRow extends ItemViewBase {
  override readonly viewName = 'component.JiTuanXiaoShouZhanT_PHBUI';

  override set dataSource(place: Place | null) {
    if (!place) return;
    const { view } = this;
    const { guild, rank } = place;
    const isOwn = isOurGuild(guild.guid);
    showMedal(rank, view.image_rank, view.image_title, view.label_rank);
    view.label_name.text = TextHelper.getPlayerName(guild.name, false, 20);
    view.label_sale.text = TextHelper.sampleNum(guild.total_exp);
    // An icon of 0 falls back to logo 1.
    view.image_logo.skin = guildLogo(guild.icon || 1);
    view.image_mine.visible = isOwn;
    // Other guilds need the explicit stop: a row used again after it showed our own guild would
    // otherwise keep looping.
    if (isOwn) view.ani1.play(0, true);
    else view.ani1.gotoAndStop(0);
  }
}
