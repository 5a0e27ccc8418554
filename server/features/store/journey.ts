/*
 * Moves a company along its way through the cities and provinces. Choosing a province begins the
 * way, and completing the goals of a city one after the other leads to the next city or province.
 * The position lives in the stores of the player: a level that counts on through all provinces,
 * the city, the province, the region and one bit for each goal done. All changes of position go
 * through goTo, which also clears the goal bits, so whatever is still needed of the old city has
 * to be read before.
 */
import { ClientData } from '../../../src/core/platform/ClientData';
import {
  citiesOf,
  completedProvinces,
  currentGoal,
  Goal,
  goalsOf,
  isCountryWon,
  provinceOrder,
} from '../../../src/features/store/journey';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { give } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';
import { pleaseFans } from '../activity/everyDay';
import { givePhoto } from '../profile/photos';
import { canBeatBoss } from './fights';
import { openStore, storesOf } from './stores';

declare module '../../game/Player' {
  interface Memory {
    /** The province in which the company began. */
    firstProvince: number;
  }
}

const { OPRATE_STORE, OPRATE_STORE_COMPLETE } = OprateCode;
/** What a goal brings for the fans' wheel. */
const FANS_POINTS = 20;
const bits = Array.from({ length: 32 }, (_, bit) => bit);

/** The company stands in a city, of the n-th province of its way. */
export function goTo({ stores }: Player, level: number, province: number): void {
  // The row tells which city of a province this level is, and citiesOf finds that city in the
  // given province. Behind the last level there is no row, and the city becomes 0.
  const row = TemplateStore.getMdjy_cityTempById(level);
  const city = citiesOf(province).find(({ city_num }) => city_num === row?.pass_city);
  stores.SetStorePveId(level);
  stores.SetStorePveCityId(row?.pass_city ?? 0);
  stores.SetStoreCityId(city?.id ?? 0);
  stores.SetStoreProvinceId(province);
  stores.SetStoreRegionId(TemplateStore.getMdjy_provinceTempById(province)?.region_id ?? 0);
  for (const bit of bits) stores.SetStorePveTargetBit(bit, false);
}

export function begin(player: Player, province: number): void {
  player.memory.firstProvince = province;
  goTo(player, 1, province);
  openStore(player, 1);
}

on('store_select_province', (player, { province }) => {
  if (player.stores.GetStoreProvinceId() === 0 && !isCountryWon(province)) begin(player, province);
});

/** The next city, or the next province of the way; behind the last one the country is won. */
function goOn(player: Player): void {
  const { stores, clientData, memory } = player;
  const level = stores.GetStorePveId() + 1;
  const next = TemplateStore.getMdjy_cityTempById(level);
  const province = stores.GetStoreProvinceId();
  // The city is marked while the stores still point to it, before goTo moves on.
  stores.SetStoreCityBit(stores.GetStoreCityId(), true);
  // A city number above 1 means that the next level is still in this province; number 1 starts
  // another one.
  if (next && next.pass_city > 1) {
    goTo(player, level, province);
    return;
  }
  // The bit has to be set before completedProvinces is asked below, as that number picks the next
  // province from the order.
  stores.SetStoreProvinceBit(province, true);
  for (const photo of TemplateStore.getMdjy_provinceTempById(province)?.province_award ?? [])
    givePhoto(player, photo);
  // Where the client says that the way began, as it shows the way by that.
  const first = memory.firstProvince ?? clientData.GetUInt32(ClientData.CLIENTDATA_FIRST_PVE_ID);
  goTo(player, level, provinceOrder(first)[completedProvinces(stores)]?.id ?? 0);
}

on('store_complete', (player, { target_index: index }) => {
  const { stores } = player;
  const goal = currentGoal(stores);
  // Only the current goal can be completed, so a repeated or early request ends here without a
  // reward.
  if (!goal || goal.index !== index || isCountryWon(stores.GetStoreProvinceId())) return;
  const { award, kind } = goal;
  const isBoss = kind === Goal.BOSS;
  if (stores.GetStoreSale() < award.sell_demand || (isBoss && !canBeatBoss(player, award))) return;
  const rewards = isBoss ? award.boss_reward_1 : award.box_reward;
  // Kept for the answer, since goOn may change both.
  const [pve_id, city_id] = [stores.GetStorePveId(), stores.GetStoreCityId()];
  stores.SetStorePveTargetBit(index, true);
  give(player, rewards);
  pleaseFans(player, FANS_POINTS);
  // The second reward of a boss raises what the newest store earns; stores count from 0 here, so
  // with three stores it is number 2.
  const newest = storesOf(player).length - 1;
  if (isBoss && newest >= 0)
    stores.SetStoreXiaoYi(newest, stores.GetStoreXiaoYi(newest) + award.boss_reward_2);
  // Counted before goOn, because goTo clears the goal bits.
  const target_count = goalsOf(pve_id).filter((one) => stores.GetStorePveTargetBit(one.index)).length;
  const is_pass = !currentGoal(stores);
  if (is_pass) goOn(player);
  const result = { pve_type: kind, pve_id, city_id, is_pass, target_count, award: rewards };
  player.tell(OPRATE_STORE, OPRATE_STORE_COMPLETE, JSON.stringify(result));
});
