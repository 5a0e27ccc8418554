/*
 * Lists the guilds in the order in which the server sends them and repeats the player's own guild
 * in a box of its own. `show` draws both from one list, first an empty one, then the answer
 * received in `onRanking`.
 */
import { app } from '../../../core/app';
import { readList } from '../../../core/readJson';
import { TextHelper } from '../../../core/text/TextHelper';
import type { MessageRecord } from '../../../net/protocol/codec';
import { Protocol } from '../../../net/protocol/Protocol';
import { isOurGuild } from '../../../objects/player/isMe';
import { guildLogo } from '../../../ui/display/guildLogo';
import { TabPanelBase } from '../../../ui/page/TabPanelBase';
import { GroupPveRankRow, type SellingGuild } from './GroupPveRankRow';

/** All guilds by what they have sold. */
export class GroupPveRankPanel extends TabPanelBase<'JiTuanXiaoShouZhan_PHBUI'> {
  protected override onOpen(): void {
    const { view } = this;
    view.box_rank.visible = true;
    view.list_rank.itemRender = GroupPveRankRow;
    // Clears what an earlier opening left in the shared view until the answer comes.
    this.show([]);
    this.scope.receive(Protocol.MSG_JITUAN_PVE_RANKS, this.onRanking);
    app.network.call_jituan_pve_ranks('');
  }

  protected override onClose(): void {
    this.view.box_rank.visible = false;
  }

  private onRanking(_: number, { data }: MessageRecord<'jituan_pve_ranks'>): void {
    this.show(readList<SellingGuild>(data));
    this.openEffList(this.view.list_rank, 0, 80);
  }

  private show(guilds: readonly SellingGuild[]): void {
    const { view } = this;
    // Ranks are places in the list, so nothing may sort or filter it before: the guild at index 4
    // is fifth.
    const own = guilds.findIndex(({ guid }) => isOurGuild(guid));
    view.list_rank.array = guilds.map((guild, i) => ({ guild, rank: i + 1 }));
    view.box_empty.visible = guilds.length === 0;
    view.box_my.visible = own >= 0;
    view.label_none.visible = own < 0;
    // With no entry of its own guild, `guilds[own]` below would be undefined.
    if (own < 0) return;
    view.label_rank.text = `${own + 1}`;
    view.label_name.text = TextHelper.getPlayerName(guilds[own].name, false, 20);
    view.label_sale.text = TextHelper.sampleNum(guilds[own].total_exp);
    // The logo comes from the guild's own data, not from the ranking; an icon id of 0 falls back
    // to 1.
    view.image_logo.skin = guildLogo(app.groupMgr.GetIconId() || 1);
  }
}
