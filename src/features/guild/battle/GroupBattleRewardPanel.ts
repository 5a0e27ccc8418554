/*
 * Asks for the complete ranking whenever the tab opens and lists the guilds in the order of the
 * answer. onRanking turns the answer into list data, looks for the player's guild and passes it to
 * showOwn for the separate box. Until then the list is empty and that box hidden, so nothing from
 * an earlier opening remains.
 */
import { app } from '../../../core/app';
import { readList } from '../../../core/readJson';
import { TextHelper } from '../../../core/text/TextHelper';
import type { MessageRecord } from '../../../net/protocol/codec';
import { Protocol } from '../../../net/protocol/Protocol';
import { isOurGuild } from '../../../objects/player/isMe';
import { guildLogo } from '../../../ui/display/guildLogo';
import { TabPanelBase } from '../../../ui/page/TabPanelBase';
import { PageId } from '../../../ui/registry/PageId';
import { openPage } from '../../../ui/root/openPage';
import { type GroupBattleRankData, GroupBattleSlotSmallItem } from './GroupBattleSlotSmallItem';

/** What the ranking is asked for. */
const ALL = 2;

/** All guilds as the last battle has placed them. */
export class GroupBattleRewardPanel extends TabPanelBase<'JiTuanZhanUI'> {
  protected override onOpen(): void {
    const { view_jl: view } = this.view;
    view.visible = true;
    view.box_my.visible = false;
    view.list_rank.itemRender = GroupBattleSlotSmallItem;
    view.list_rank.array = [];
    this.scope.tap(view.btn_preview, openPage, [PageId.GROUP_BATTLE_JLYL]);
    this.scope.receive(Protocol.MSG_JITUAN_FIGHT_RANK, this.onRanking);
    app.network.call_jituan_fight_rank(ALL, '');
  }

  protected override onClose(): void {
    this.view.view_jl.visible = false;
  }

  private onRanking(_: number, { type, data }: MessageRecord<'jituan_fight_rank'>): void {
    // Answers of type 0 for GroupBattlePanel arrive as the same message and must not fill this
    // list.
    if (type !== ALL || !data) return;
    const { view_jl: view } = this.view;
    // The place is taken from the position in the answer, so the first entry gets top 1. `max_hp`
    // is lifted out of the rest and goes on as `force`.
    const guilds = readList<Omit<GroupBattleRankData, 'top' | 'force'> & { max_hp: number }>(data).map(
      ({ max_hp, ...guild }, i): GroupBattleRankData => ({ ...guild, top: i + 1, force: max_hp }),
    );
    // A guild that the answer does not contain leaves the box hidden.
    const own = guilds.find(({ guid }) => isOurGuild(guid));
    view.box_my.visible = !!own;
    if (own) this.showOwn(own);
    view.list_rank.array = guilds;
    this.openEffList(view.list_rank);
  }

  private showOwn({ level, force, icon_id }: GroupBattleRankData): void {
    const { view_jl: view } = this.view;
    // The artists are counted in the current line-up, not in the ranking. Empty places count only
    // in the total, so one artist in twelve places reads 1/12.
    const places = Object.values(app.groupMgr.getGroupFightStars());
    view.label_lv.text = `等级：Lv.${level}`;
    view.label_force.text = TextHelper.sampleNum(force);
    view.label_star.text = `参战艺人：${places.filter(Boolean).length}/${places.length}`;
    view.image_logo.skin = guildLogo(icon_id || 1);
  }
}
