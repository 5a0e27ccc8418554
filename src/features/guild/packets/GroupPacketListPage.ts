/*
 * Shows the guild's red packets as a row of cards and can open several with one request. The
 * packets are taken from app.groupMgr once, when the page opens, and both the cards and openAll
 * use them from then on. Rewards from a single card and from openAll arrive through the same
 * listener.
 */
import { app } from '../../../core/app';
import { CarouselPanel } from '../../../ui/page/CarouselPanel';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { followGuild } from '../followGuild';
import type { GroupRedPacket } from '../records/GroupRedPacket';
import { GroupPacketCard } from './GroupPacketCard';
import { openable } from './packets';

const { TYPE_HORIZONTAL } = CarouselPanel;
const cards = { centre: 1, side: 0.8, space: -50, x: -507, y: -30 } as const;

/** The red packets that were there when the page opened. */
export class GroupPacketListPage extends PageBase {
  override readonly viewName = 'JiTuan_JTHB1UI';
  protected override _isTweenOpen = false;
  protected override _asset = [`${AssetPath.atlas_ui}jituan.atlas`];
  private packets: readonly GroupRedPacket[] = [];

  /**
   * Takes whatever the opener passes and needs none of it.
   */
  setData(_data?: unknown): void {}

  protected override onOpen(): void {
    const { view, scope } = this;
    followGuild(this, scope);
    this.packets = app.groupMgr.getRedPacketList();
    const row = new CarouselPanel<GroupRedPacket>(
      TYPE_HORIZONTAL,
      GroupPacketCard,
      cards.centre,
      cards.side,
      cards.space,
    );
    row.position.set(cards.x, cards.y);
    row.array = this.packets;
    view.panel_hb.addChild(row);
    // The row is created here and added to the view by hand, so it is tied to the scope to be
    // destroyed with it.
    scope.add(() => row.destroy());
    // A button for all makes sense from two packets on.
    view.btn_sure.visible = this.packets.length >= 2;
    scope.tap(view.btn_sure, this.openAll);
    // A success without rewards shows nothing.
    scope.result('OPRATE_JITUAN_GRAB_SUCCESS', ({ rewards }) => {
      if (rewards.length > 0) app.uiRoot.topUnder.showReward(rewards);
    });
  }

  private openAll(): void {
    // Worked out at the tap. With nothing left to open, a hint takes the place of an empty
    // request.
    const indexes = openable(this.packets);
    if (indexes.length > 0) app.network.call_jituan_grab_red_envelope(JSON.stringify(indexes));
    else app.showTip('没有可以领取的红包了~');
  }
}
