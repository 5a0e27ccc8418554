/*
 * Holds the rules for buying a disk and for the machine's limits, shared by the pages and rows
 * that show them. Nothing is stored here: each call reads the player and the templates afresh, so
 * callers must redraw after a change.
 */
import { app } from '../../../core/app';
import type { Label } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import type { Asking } from '../../../ui/page/Asking';
import { UIColor } from '../../../ui/registry/UIColor';
import { priceOf } from '../rules/priceOf';

const limit = () => TemplateStore.getVipTempById(app.player.GetVip())?.vip_disc_cost ?? 0;
/**
 * Purchases count from 1, so a player who has bought none gets the price of number 1. The count is
 * capped at the limit: 4 bought of 4 asks for number 5.
 */
const price = () => priceOf('vip_disc_cost', Math.min(app.player.GetRecordBuyCount(), limit()) + 1);

// The disk that the player can buy next, wherever it is offered.

export const isDiskForSale = (): boolean => app.player.GetRecordBuyCount() < limit() && price().length > 0;

export function showDiskOffer(count: Label, cost: Label): void {
  // An empty price gives an amount of 0, which any balance covers, so the label turns white.
  const [, amount = 0] = price();
  count.text = `限购:${app.player.GetRecordBuyCount()}/${limit()}`;
  cost.text = amount;
  cost.color = app.player.GetDiamond() >= amount ? UIColor.COLOR_WHITE : UIColor.COLOR_COST_RED;
}

export function buyDisk(buying: Asking<number>): void {
  if (!isDiskForSale()) app.showTip('购买次数不足！');
  else if (app.itemMgr.checkItemCount(price()))
    buying.askNext(app.player.GetRecordBuyCount(), () => app.network.call_buy_record_card());
}

/** As many disks stop the machine. */
export const DISK_ROOM = 3;
/** How many it makes in a day. */
export const diskMachineLimit = (): number => TemplateStore.getConfigTempById(1)?.lz_cd_time.length ?? 0;
