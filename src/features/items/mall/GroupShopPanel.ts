import { app } from '../../../core/app';
import { EngineEvent } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import type { GroupMgr } from '../../guild/GroupMgr';
import { guildGoods, Shop, type ShopGoodsEntry } from '../goods/ShopGoodsEntry';
import { RefreshingShopPanel } from './RefreshingShopPanel';

/** Sells to the members of a guild, for what they have done for it. */
export class GroupShopPanel extends RefreshingShopPanel {
  protected readonly type = Shop.GUILD;
  protected readonly goodsText = undefined;
  protected override readonly isLoud = false;

  protected override get hours(): readonly number[] {
    return TemplateStore.getJt_configTempById(1)?.jt_shop_refresh ?? [0];
  }

  protected override watchGoods(): void {
    this.scope.watch(app.groupMgr as GroupMgr, 'JiTuanShopInfo', this.onChange);
    // What the player has bought.
    const own = app.groupMgr.getMyMemberInfo();
    if (own) this.scope.listen(own, EngineEvent.CHANGE, this.onChange);
    this.scope.watch(app.player, 'JiTuanGuid', this.onGuild);
  }

  protected override readGoods(): ShopGoodsEntry[] {
    return guildGoods(app.groupMgr.GetJiTuanShopInfo());
  }

  private onChange(): void {
    this.onNewGoods();
    this.slideIn();
  }

  /** Whoever has left the guild buys nothing there any more. */
  private onGuild(): void {
    if (!app.player.GetJiTuanGuid()) this.close();
  }
}
