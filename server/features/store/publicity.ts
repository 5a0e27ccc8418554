/*
 * Handles what a company does to be noticed: posters with its artists, flyers, and promotions.
 * Flyers are printed as time passes, up to a limit, and handing them out brings small gifts. The
 * number handed out also opens the way to a promotion, which adds sales step by step and sets that
 * number back when it is over. Printing can be hurried for diamonds, a limited number of times a
 * day.
 */
import { itemIds } from '../../../content/tables/ids';
import { publicistsOf } from '../../../src/features/store/income';
import { completedProvinces } from '../../../src/features/store/journey';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { hasArtist } from '../../game/artists';
import { MINUTE, now } from '../../game/clock';
import { count } from '../../game/deeds';
import { everyDay } from '../../game/everyDay';
import { give, pay } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { readIds } from '../../game/readList';
import { TemplateStore } from '../../game/tables';
import { storesOf } from './stores';

const { OPRATE_STORE, OPRATE_STORE_CHUANDAN_SUCCESS } = OprateCode;
const POSTERS = 4;
/** Parts for the shelves, and now and then more of them and some money. */
const thanks = [itemIds.slotParts, 1];
const bigThanks = [itemIds.slotParts, 3, itemIds.banknote, 1000];
const EVERY = 5;

const settings = () => TemplateStore.getMdjy_configTempById(1)!;
/**
 * The number of provinces has to match a row exactly; without one there is no promotion.
 */
const tierOf = ({ stores }: Player) =>
  TemplateStore.data.tb_mdjy_chuandan.find(({ province }) => province === completedProvinces(stores));

// Nobody advertises two stores, or has two posters.
on('store_xuanchuan', (player, { store_id: id, star_list }) => {
  const { stores } = player;
  const list = readIds(star_list);
  const artists = list.filter((artist) => artist !== 0);
  // The store itself is left out, so its own artists may stay or change places in the new list.
  const busy = storesOf(player).flatMap((store) => (store === id ? [] : publicistsOf(stores, store)));
  const canAdvertise = (artist: unknown) =>
    typeof artist === 'number' && hasArtist(player, artist) && !busy.includes(artist);
  if (!storesOf(player).includes(id) || list.length !== POSTERS || !artists.every(canAdvertise)) return;
  if (new Set(artists).size === artists.length) stores.SetStoreStarList(id - 1, JSON.stringify(list));
});

/** Prints the flyers that are due. What is left of the time counts for the next one. */
function printDue({ stores }: Player): void {
  const { leaflet_number, leaflet_time } = settings();
  const room = leaflet_number - stores.GetChuanDanCount();
  // If a flyer takes 30 minutes and 70 have passed, two are due and the time moves on by 60; the
  // other 10 minutes count for the third.
  const due = Math.floor((now() - stores.GetChuanDanTime()) / (MINUTE * leaflet_time));
  if (room <= 0 || due <= 0) return;
  stores.SetChuanDanCount(stores.GetChuanDanCount() + Math.min(due, room));
  // Moves on by all that was due, even if there was room for fewer, so flyers beyond the limit are
  // not made up later.
  stores.SetChuanDanTime(stores.GetChuanDanTime() + due * MINUTE * leaflet_time);
}
on('store_update_chuandan', printDue);

on('store_chuandan', (player, { store_id }) => {
  const { stores, data } = player;
  printDue(player);
  if (stores.GetChuanDanCount() === 0 || !storesOf(player).includes(store_id)) return;
  // While the stack is full printDue leaves the time alone, so it may be long past. Without a
  // fresh start here, the next call would print at once.
  if (stores.GetChuanDanCount() >= settings().leaflet_number) stores.SetChuanDanTime(now());
  stores.SetChuanDanCount(stores.GetChuanDanCount() - 1);
  data.SetStoreSendFlyerCount(data.GetStoreSendFlyerCount() + 1);
  count(player, 'flyer');
  // The fifth, tenth and so on bring more. A finished promotion sets the number back to 0, and the
  // counting starts over.
  const reward = data.GetStoreSendFlyerCount() % EVERY === 0 ? bigThanks : thanks;
  give(player, reward);
  player.tell(OPRATE_STORE, OPRATE_STORE_CHUANDAN_SUCCESS, JSON.stringify(reward));
});

on('store_tuiguang', (player) => {
  const { data } = player;
  const tier = tierOf(player);
  // Paying stands last, so nothing is taken when there are too few flyers.
  if (!tier || data.GetStoreSendFlyerCount() < tier.chuandan_number || !pay(player, tier.cost_node)) return;
  const done = data.GetStoreTuiGuangCount() + 1;
  const isOver = done >= tier.time;
  data.SetStoreTuiGuangSale(data.GetStoreTuiGuangSale() + tier.add);
  data.SetStoreTuiGuangCount(isOver ? 0 : done);
  // The sales won stay; a new promotion needs new flyers.
  if (isOver) data.SetStoreSendFlyerCount(0);
});

/** The printers fill up what is missing. */
export function hurryPrinters(player: Player): void {
  const { stores } = player;
  const { leaflet_number, leaflet_cd, leaflet_cd_cost } = settings();
  const bought = stores.GetChuanDanBuyCount();
  // Here leaflet_cd is the most purchases in a day, and each has its own price in leaflet_cd_cost,
  // the first at place 0.
  if (bought >= leaflet_cd || stores.GetChuanDanCount() >= leaflet_number) return;
  if (!pay(player, [itemIds.diamond, leaflet_cd_cost[bought]])) return;
  stores.SetChuanDanBuyCount(bought + 1);
  stores.SetChuanDanCount(leaflet_number);
}

everyDay(({ stores }) => stores.SetChuanDanBuyCount(0));
