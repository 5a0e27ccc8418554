/*
 * Chooses the page for using a bag item by going down a list of cases, where the first match wins.
 * Boxes with a choice come first, then items whose template names a page, then the listed chests,
 * and what is left goes to the amount page. An item without a template opens nothing.
 */
import { app } from '../../../core/app';
import type { BagItem } from '../../../objects/player/BagItem';
import { PageId } from '../../../ui/registry/PageId';
import { ItemUsePage } from './ItemUsePage';

const REWARD_CHOICE = 18;
const pieceChoices: readonly number[] = [30, 31];

/** Opens the page on which something out of the bag is used. */
export function openUsePage(item: BagItem): void {
  const row = item.getT();
  if (!row) return;
  const { id, type, use, open_window: ownPage } = row;
  const { general } = app.uiRoot;
  // A box of this type whose use is not 1 falls through to the later cases.
  if (type === REWARD_CHOICE && use === 1)
    app.open(PageId.BEIBAO_SELECTREWARD, id, app.itemMgr.getItemCount(item.bag, id));
  else if (pieceChoices.includes(type) && use === 1) app.open(PageId.BEIBAO_SELECT_EQUIP_PAGE, id);
  else if (ownPage > 0) {
    // These are the pages of the guild.
    if (app.player.GetJiTuanGuid()) general.open(ownPage);
    else app.showTip('加入集团后才能使用哦~');
  } else if (app.itemMgr.thbx_ids.includes(id)) app.open(PageId.RECHARGE_THBX_PAGE, item);
  else app.open(PageId.ITEM_USE, ItemUsePage.TYPE_USE, item);
}
