/*
 * Sells stores and shelves to a company and works out what they sell and earn together. Stores are
 * numbered from 1 while their data is indexed from 0, and a slot counts as owned when it holds its
 * own id. Both handlers reach pay after the other checks, so a refused request costs nothing. The
 * totals are computed afresh from the owned stores instead of being adjusted by each purchase.
 */
import { hourlyIncome, type Owner, skillsAdd } from '../../../src/features/store/income';
import { completedProvinces } from '../../../src/features/store/journey';
import { conditionsOf, Needs, SHELVES, STORES, shelvedSales } from '../../../src/features/store/shelves';
import { PlayerData } from '../../../src/objects/player/PlayerData';
import { hasArtist } from '../../game/artists';
import { follow } from '../../game/follow';
import { pay } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';

const SKILLS = [0, 1, 2, 3];

export const ownerOf = (player: Player): Owner => ({
  hasGoldCard: player.data.GetPlayerBit(PlayerData.BIT_BUY_YUE_KA2),
  vip: player.data.GetVip(),
  skillAdd: (artist, type, isExtra) =>
    hasArtist(player, artist)
      ? skillsAdd(
          artist,
          SKILLS.map((skill) => player.stars.GetStarSkillLv(artist - 1, skill)),
          type,
          isExtra,
        )
      : 0,
});

/**
 * The ids of the owned stores, in ascending order.
 */
export const storesOf = ({ stores }: Player): number[] =>
  Array.from({ length: STORES }, (_, i) => i + 1).filter((id) => stores.GetStoreId(id - 1) === id);

/** The company owns a store from now on, with its first shelf. */
export function openStore({ stores }: Player, id: number): void {
  stores.SetStoreId(id - 1, id);
  // The id must have a row in the table, as nothing is checked here. A map_type of 2 starts the
  // store at 200.
  stores.SetStoreXiaoYi(id - 1, 100 * TemplateStore.getMdjy_shopTempById(id)!.map_type);
  stores.SetStoreMusicOpen(id - 1, 0, 1);
}

/** Whether a shelf can be sold to the company as far as it has come. */
export function isReached({ stores, data }: Player, open: readonly number[]): boolean {
  return conditionsOf(open).every(({ kind, value }) =>
    kind === Needs.CITY ? stores.GetStorePveId() >= value : data.GetZhuXianBit(value),
  );
}

on('store_buy_store', (player, { store_id: id }) => {
  const shop = TemplateStore.getMdjy_shopTempById(id);
  const { stores } = player;
  // Stores are bought in order: whoever owns 1 and 2 can buy just number 3.
  const isNext = storesOf(player).length === id - 1 && stores.GetStoreProvinceId() > 0;
  if (!shop || !isNext || completedProvinces(stores) < shop.open || !pay(player, shop.cost)) return;
  openStore(player, id);
});

on('store_buy_pos', (player, { store_id: id, pos }) => {
  const { stores } = player;
  const shelf = TemplateStore.data.tb_mdjy_position.filter(({ shop }) => shop === id)[pos];
  // The position counts from 0 among the rows of this store alone, and a shelf without a price
  // cannot be bought.
  if (!shelf?.cost.length || pos >= SHELVES || !storesOf(player).includes(id)) return;
  if (stores.GetStoreMusicOpen(id - 1, pos) > 0 || !isReached(player, shelf.open)) return;
  if (pay(player, shelf.cost)) stores.SetStoreMusicOpen(id - 1, pos, 1);
});

// What all stores sell and earn together, the latter in a minute.
follow((player) => {
  const { stores, data } = player;
  const sales = shelvedSales(stores) + data.GetStoreTuiGuangSale();
  if (sales !== stores.GetStoreSale()) stores.SetStoreSale(sales);
  const owner = ownerOf(player);
  // Hourly sums become a minute's worth: 1200 an hour is stored as 20.
  const income = storesOf(player).reduce((sum, id) => sum + hourlyIncome(stores, id, owner), 0) / 60;
  if (income !== stores.GetStoreAllXiaoYi()) stores.SetStoreAllXiaoYi(income);
});
