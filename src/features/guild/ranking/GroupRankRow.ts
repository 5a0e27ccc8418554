/*
 * Draws one guild of the ranking from its entry and its rank, and marks the player's own with a
 * picture and a looping animation.
 */
import { TextHelper } from '../../../core/text/TextHelper';
import { isOurGuild } from '../../../objects/player/isMe';
import { guildLogo } from '../../../ui/display/guildLogo';
import { showMedal } from '../../../ui/display/showMedal';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import type { GuildEntry } from '../joining/GuildEntry';

export interface GuildPlace {
  readonly guild: GuildEntry;
  /**
   * Counted from 1; the ranking page starts its list at 2.
   */
  readonly rank: number;
}

/** A guild in the ranking. */
export class GroupRankRow extends ItemViewBase {
  override readonly viewName = 'component.JiTuanT_PHB1UI';

  override set dataSource(place: GuildPlace | null) {
    if (!place) return;
    const { view } = this;
    const { guild, rank } = place;
    const isMine = isOurGuild(guild.guid);
    showMedal(rank, view.image_rank, view.image_bg, view.label_rank);
    view.image_logo.skin = guildLogo(guild.icon_id);
    view.label_name.text = TextHelper.getPlayerName(guild.name);
    view.label_force.text = TextHelper.sampleNum(guild.ability);
    view.label_member.text = `成员:${guild.total_member}`;
    view.image_mine.visible = isMine;
    // A list uses its cells again for other guilds, so both cases must be set: otherwise the
    // animation would run on under a guild that is not the player's.
    if (isMine) view.ani1.play(0, true);
    else view.ani1.gotoAndStop(0);
  }
}
