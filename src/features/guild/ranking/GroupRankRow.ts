import { app } from '../../../core/base/app';
import { TextHelper } from '../../../core/base/text/TextHelper';
import { sameGuid } from '../../../objects/guild/sameGuid';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { guildLogo } from '../guildLogo';
import type { GuildEntry } from '../joining/GuildEntry';

const PODIUM = 3;

export interface GuildPlace {
  readonly guild: GuildEntry;
  readonly rank: number;
}

/** A guild in the ranking. */
export class GroupRankRow extends ItemViewBase {
  override readonly viewName = 'component.JiTuanT_PHB1UI';

  override set dataSource(place: GuildPlace | null) {
    if (!place) return;
    const { view } = this;
    const { guild, rank } = place;
    const isOnPodium = rank <= PODIUM;
    const isMine = sameGuid(guild.guid, app.objectMgr.mainPlayerData.GetJiTuanGuid());
    view.image_rank.visible = isOnPodium;
    if (isOnPodium) view.image_rank.skin = `${AssetPath.ui}tongyong/tu_top${rank}.png`;
    view.image_bg.skin = `${AssetPath.ui}tongyong/di_6_${isOnPodium ? rank : 4}.png`;
    view.label_rank.text = isOnPodium ? '' : `${rank}`;
    view.image_logo.skin = guildLogo(guild.icon_id);
    view.label_name.text = TextHelper.getPlayerName(guild.name);
    view.label_force.text = TextHelper.sampleNum(guild.ability);
    view.label_member.text = `成员:${guild.total_member}`;
    view.image_mine.visible = isMine;
    if (isMine) view.ani1.play(0, true);
    else view.ani1.gotoAndStop(0);
  }
}
