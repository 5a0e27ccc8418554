/*
 * Keeps two currency labels in step with the player's balances and makes their boxes tappable, one
 * leading to the item page of the coin and the other to the recharge page.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import type { Label, Node } from '../../../engine';
import { itemIds } from '../../../objects/player/itemIds';
import type { Scope } from '../../../ui/page/Scope';
import { PageId } from '../../../ui/registry/PageId';
import { openRecharge } from '../../../ui/root/openPage';

interface MoneyBar {
  readonly box_xhb: Node;
  readonly label_xhb: Label;
  readonly box_diamond: Node;
  readonly label_diamond: Label;
}

/** The money bar of the avenue: star-glow coins and diamonds. */
export function showCoins(
  scope: Scope<object>,
  { box_xhb, label_xhb, box_diamond, label_diamond }: MoneyBar,
): void {
  const player = app.player;
  const { topUnder } = app.uiRoot;
  const show = () => {
    label_xhb.text = TextHelper.sampleNum(player.GetCurrencyXhb());
    label_diamond.text = TextHelper.sampleNum(player.GetDiamond());
  };
  // Both fields share one callback, so a change of either rewrites both labels. The closing call
  // of show fills them before anything has changed.
  scope.watch(player, ['CurrencyXhb', 'Diamond'], show);
  scope.tap(box_xhb, () =>
    topUnder.open(PageId.ITEM_GET_TUJING, (page) => page.setData(itemIds.ITEM_CURRENCY_XHB)),
  );
  scope.tap(box_diamond, () => openRecharge());
  show();
}
