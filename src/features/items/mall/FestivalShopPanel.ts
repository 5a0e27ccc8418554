import { app } from '../../../core/base/app';
import type { MessageRecord } from '../../../net/protocol/codec';
import { oprateName } from '../../../net/protocol/OprateCode';
import { Protocol } from '../../../net/protocol/Protocol';
import { PlayerData } from '../../../objects/player/PlayerData';
import { TemplateStore } from '../../../templates/TemplateStore';
import { readRewardText } from '../../../ui/popups/purchase/rewardText';
import { UIColor } from '../../../ui/registry/UIColor';
import { Shop } from '../goods/ShopGoodsEntry';
import { RefreshingShopPanel } from './RefreshingShopPanel';

/** Sells for the coins of the music festival. */
export class FestivalShopPanel extends RefreshingShopPanel {
  protected readonly type = Shop.FESTIVAL;
  protected readonly goodsText = PlayerData.PLAYERDATA_STR_MUSIC_FESTIVAL_SHOP;
  protected override readonly shortColor = UIColor.COLOR_COST_RED;
  protected override readonly isLoud = false;

  protected override get cost(): readonly number[] | undefined {
    return TemplateStore.getConfigTempById(1)?.music_festival_shop_refresh;
  }
  protected override get hours(): readonly number[] {
    return TemplateStore.getConfigTempById(1)?.music_festival_shop_refresh_time ?? [];
  }

  protected override redraw(): void {
    app.network.call_music_festival_shop(0, 0);
  }

  protected override onOpen(): void {
    super.onOpen();
    this.scope.receive(Protocol.SMSG_OPERATION_FAILED, this.onOptHandler);
  }

  private onOptHandler(_: number, { type, reason, data }: MessageRecord<'operation_failed'>): void {
    if (oprateName(type, reason) !== 'OPRATE_MUSIC_FESTIVAL_BUY_SUCCESS' || !data) return;
    app.uiRoot.topUnder.showReward(readRewardText(data), null, false);
  }
}
