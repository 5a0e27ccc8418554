/*
 * Shows a button while the player can still join the guild's banquet, and offers in a dialog to go
 * there. The two are independent: `invite` asks for a guild and its manager, but not for the other
 * conditions in `isInvited`.
 */
import { app } from '../../core/app';
import { PlayerData } from '../../objects/player/PlayerData';
import { TemplateStore } from '../../templates/TemplateStore';
import { PageId } from '../../ui/registry/PageId';
import { openPage } from '../../ui/root/openPage';
import { HudPart } from '../HudPart';

const INVITATIONS = {
  prepared: '您的商会开启了商会宴席活动，是否立即前往参与？',
  served: '商会宴席已经进入用餐阶段，是否立即前往用餐？',
};

/** The guild invites to a banquet. */
export class Banquet extends HudPart {
  updataYanHui(): void {
    this.view.btn_yanhui.visible = this.isInvited();
  }

  invite(): void {
    const { groupMgr } = app;
    if (!app.player.GetJiTuanGuid() || !groupMgr) return;
    const text = groupMgr.isPrepare ? INVITATIONS.prepared : INVITATIONS.served;
    app.uiRoot.alert(text, () => openPage(PageId.GROUP_ACTIVITY_BANQUET), '立即前往');
  }

  private isInvited(): boolean {
    const player = app.player;
    const { groupMgr } = app;
    if (!groupMgr || !player.GetJiTuanGuid() || groupMgr.GetJiTuanHdlTime() <= 0) return false;
    if (player.GetPlayerBit(PlayerData.BIT_IS_GET_JT_HDL)) return false;
    if (!groupMgr.isPrepare) return !groupMgr.banquetIsOver;
    // Preparation counts how often the player has helped: with a limit of 3, a count of 3 hides
    // the button. A missing row means a limit of 0.
    return (TemplateStore.getJt_configTempById(1)?.add_times ?? 0) > player.GetJtHdlCount();
  }
}
