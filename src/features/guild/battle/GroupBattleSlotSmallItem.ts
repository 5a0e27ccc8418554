/*
 * Draws one guild of the ranking list and sets the player's own apart by colour.
 * GroupBattleRewardPanel builds the data from the server's answer.
 */
import { TextHelper } from '../../../core/text/TextHelper';
import { isOurGuild } from '../../../objects/player/isMe';
import { guildLogo } from '../../../ui/display/guildLogo';
import { showMedal } from '../../../ui/display/showMedal';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { UIColor } from '../../../ui/registry/UIColor';

/** A guild in the ranking of the battle. */
export interface GroupBattleRankData {
  readonly guid: string;
  readonly icon_id: number;
  readonly name: string;
  readonly level: number;
  /** Its place, from 1 on. */
  readonly top: number;
  /**
   * Taken from `max_hp` of the answer, which has no field of this name in its declared type.
   */
  readonly force: number;
}

export class GroupBattleSlotSmallItem extends ItemViewBase {
  override readonly viewName = 'component.JiTuanZhanT_1UI';

  override set dataSource(guild: GroupBattleRankData | null) {
    if (!guild) return;
    const { view } = this;
    const isOwn = isOurGuild(guild.guid);
    showMedal(guild.top, view.image_rank, view.image_bg, view.label_rank);
    // An icon id of 0 falls back to logo 1.
    view.image_logo.skin = guildLogo(guild.icon_id || 1);
    view.label_name.text = TextHelper.getPlayerName(guild.name, false, 20);
    view.label_force.text = TextHelper.sampleNum(guild.force);
    // The colour is set for other guilds as well, so a row that showed the own guild before turns
    // white when it gets a different one.
    view.label_name.color = view.label_force.color = isOwn ? UIColor.COLOR_ORANGE : UIColor.COLOR_WHITE;
  }
}
