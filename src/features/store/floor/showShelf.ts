/*
 * Turns the state of one shelf into what its view shows. StoreShelves calls showShelf for each
 * place with a slot and later reads some of the visible flags back to choose where the guiding
 * hand points, so these flags are more than looks. missingFor decides between a price and a chain,
 * and also serves the message about a locked shelf.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import type { Image, Node, ViewOf } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getMusicLabelSkin } from '../../../ui/display/pictures';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { conditionsOf, Needs } from '../shelves';
import type { StoreEntry, StoreSlot } from '../stores';
import type { Advice } from './advice';

const { icon, ui } = AssetPath;
const folder = `${ui}mendianjingying/`;
const STAR = 28;
const MOST_STARS = 6;
const WIDTH = 196;

export type ShelfView = ViewOf<'MenDianJingYingUI'>['view_0'];

/** The conditions of a shelf that the player does not meet yet. */
export const missingFor = ({ postion_temp }: StoreSlot): { kind: number; value: number }[] =>
  conditionsOf(postion_temp.open).filter(({ kind, value }) =>
    kind === Needs.CITY ? app.pveMgr.pveId < value : !app.player.GetZhuXianBit(value),
  );

/** Lights as many of some stars as count, from the middle outwards. */
export function showStars(
  view: { box_star: Node; [name: `star${number}`]: Image },
  count: number,
  lit: number,
  width = WIDTH - 28,
  step = STAR,
): void {
  view.box_star.visible = count > 0;
  // Runs over all six stars, not just count, so that stars left from a store with more of them are
  // hidden.
  for (let i = 0; i < MOST_STARS; i++) {
    const star = view[`star${i}`];
    star.visible = i < count;
    star.skin = `${ui}tongyong/xing1_${i < lit ? 1 : 0}.png`;
    // Centres the row: with the default width of 168 and a step of 28, three stars start at (168 -
    // 84) / 2 = 42 and stand at 42, 70 and 98. Six fill the width from 0.
    star.x = (width - step * count) / 2 + step * i;
  }
}

export interface ShelfLook {
  readonly showsSales: boolean;
  /** The player can pay for another level. */
  readonly canRise: boolean;
}

/** Shows a shelf: what it sells, what could stand there, or what it takes. */
export function showShelf(
  view: ShelfView,
  store: StoreEntry,
  slot: StoreSlot,
  advice: Advice,
  { showsSales, canRise }: ShelfLook,
): void {
  const { is_open, musicId, musicSale, musicStars, storeLv, index, postion_temp } = slot;
  const { limit, star_number, cost } = postion_temp;
  const look = store.shop_temp?.show_1 ?? '';
  const isSold = is_open && musicId > 0;
  // A closed shelf has a price only when no condition is missing and the template names a cost;
  // otherwise it gets the chain.
  const isForSale = !is_open && missingFor(slot).length === 0 && cost.length > 0;
  view.visible = true;
  view.image_di.skin = `${folder}${look}.png`;
  view.image_lock.skin = `${folder}${look}_h.png`;
  view.image_lock.visible = !is_open;
  view.image_chain.visible = !is_open && !isForSale;
  // An open shelf shows either this or the record, never both; StoreShelves.advised relies on that
  // to name the control to tap.
  view.image_add.visible = is_open && !isSold;
  view.image_cp.visible = isSold;
  view.box_info.visible = isSold;
  view.box_sale.visible = isSold && showsSales;
  view.image_min.visible = isSold && advice.least === index;
  view.image_label.visible = is_open && limit > 0;
  if (limit > 0) view.image_label.skin = getMusicLabelSkin(limit);
  showStars(view, is_open ? star_number : 0, isSold ? musicStars : 0);

  if (isSold) {
    const record = TemplateStore.getChangpianTempById(musicId);
    view.image_cp.skin = record ? `${icon}${record.icon}.jpg` : '';
    view.txt_sale.text = `总销量：${TextHelper.sampleNum(musicSale)}`;
    view.txt_lv.text = `LV.${storeLv}`;
    // canRise only says that there are enough parts for this store; the level limit is checked for
    // each shelf, and its places count from 1.
    view.image_up.visible = canRise && storeLv < app.pveMgr.getStoreMaxLv(store.id, index + 1);
  }
  view.box_buy.visible = isForSale;
  if (isForSale) {
    // The cost is a pair of item id and amount; StoreShelves.buy compares the same amount with the
    // player's banknotes.
    view.image_cost.skin = `${icon}${TemplateStore.getItemTempById(cost[0])?.icon}.png`;
    view.txt_cost.text = TextHelper.sampleNum(cost[1]);
  }

  const isAdvised = advice.place === index;
  // A place of -1 matches no shelf, so the hint is hidden on all of them.
  view.image_hint.visible = isAdvised;
  if (isAdvised) view.image_hint.skin = `${folder}${advice.isEmpty ? 'tu_kgh2' : 'tu_kgh'}.png`;
}
