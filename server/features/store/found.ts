/*
 * Sets up a company when it is founded. It first gets its flyers; a grown one is also put far
 * along its way, with provinces won, stores opened, shelves filled and boss rewards paid in. The
 * steps build on each other: the way comes first, then the stores, then the records on their
 * shelves, and the boss rewards last, because they are shared out among the stores that are open
 * by then.
 */
import { itemIds } from '../../../content/tables/ids';
import { ClientData } from '../../../src/core/platform/ClientData';
import { Goal, goalsOf, provinceOrder } from '../../../src/features/store/journey';
import { shelvesOf } from '../../../src/features/store/shelves';
import { found } from '../../game/found';
import { give } from '../../game/goods';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';
import { begin, goTo } from './journey';
import { shelve } from './shelves';
import { isReached, openStore, storesOf } from './stores';

const HOME = 3;
const FLYERS = 10;
const CITIES = 3;
/** A few provinces are won, and the last store still has room. */
const WON = 8;

/** The best records of the company that no store has yet. */
const bestSellers = ({ music }: Player): number[] =>
  TemplateStore.data.tb_changpian
    .map(({ id }) => id)
    .filter((id) => music.GetMusicMaxSale(id - 1) > 0)
    .sort((a, b) => music.GetMusicMaxSale(b - 1) - music.GetMusicMaxSale(a - 1));

found((player, isGrown) => {
  const { stores, clientData } = player;
  stores.SetChuanDanCount(FLYERS);
  if (!isGrown) return;
  clientData.SetUInt32(ClientData.CLIENTDATA_FIRST_PVE_ID, HOME);
  begin(player, HOME);
  const way = provinceOrder(HOME);
  for (const { id } of way.slice(0, WON)) stores.SetStoreProvinceBit(id, true);
  // Eight provinces of three cities make 24 levels, so the way goes on at level 25 in way[8], the
  // ninth province.
  goTo(player, WON * CITIES + 1, way[WON].id);
  const records = bestSellers(player);
  for (const { id, open } of TemplateStore.data.tb_mdjy_shop) {
    // Stopping here relies on the table being sorted by open.
    if (open > WON) break;
    openStore(player, id);
    for (const [shelf, row] of shelvesOf(id).entries()) {
      if (shelf > 0 && !isReached(player, row.open)) continue;
      stores.SetStoreMusicOpen(id - 1, shelf, 1);
      // The list is sorted by sales, so the best record goes to the first shelf that opens.
      const record = records.shift();
      if (record) shelve(player, id - 1, shelf, record);
    }
  }
  const bosses = TemplateStore.data.tb_mdjy_city
    .slice(0, WON * CITIES)
    .flatMap(({ id }) => goalsOf(id).filter(({ kind }) => kind === Goal.BOSS));
  for (const [i, { award }] of bosses.entries()) {
    // The bosses take turns: with three stores, the fourth boss (i = 3) pays into store 0 again.
    const store = i % storesOf(player).length;
    stores.SetStoreXiaoYi(store, stores.GetStoreXiaoYi(store) + award.boss_reward_2);
  }
  give(player, [itemIds.slotParts, 60]);
});
