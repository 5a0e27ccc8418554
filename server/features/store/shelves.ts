/*
 * Puts records on the shelves of the stores and raises the level of shelves. What a shelf sells is
 * worked out and stored when its record or its level changes, not when it is read, so both paths
 * end in updateSale. Requests and tables count stores from 1, while the stored fields and the
 * helpers here count from 0.
 */
import { levelOf, raised, shelfBonus, shelvesOf } from '../../../src/features/store/shelves';
import { count } from '../../game/deeds';
import { pay } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';
import { ownsSong } from '../recording/ownSongs';
import { storesOf } from './stores';

const IN_STORE = 1;

/** Where a record is sold, as [store, shelf], both from 0. */
function placeOf(player: Player, record: number): [store: number, shelf: number] | undefined {
  for (const id of storesOf(player))
    for (const shelf of shelvesOf(id).keys())
      if (player.stores.GetStoreMusicId(id - 1, shelf) === record) return [id - 1, shelf];
  return undefined;
}

/** Works out what a shelf sells, after its record or its level has changed. */
function updateSale({ stores, music }: Player, store: number, shelf: number): void {
  // An empty shelf holds record 0 and has nothing to work out.
  const record = stores.GetStoreMusicId(store, shelf);
  if (record === 0) return;
  const seller = {
    genre: TemplateStore.getChangpianTempById(record)?.label[0] ?? 0,
    stars: music.GetMusicStar(record - 1),
    sale: music.GetMusicMaxSale(record - 1),
  };
  const row = shelvesOf(store + 1)[shelf];
  const bonus = shelfBonus(row, shelf, stores.GetStoreMusicLv(store, shelf), seller);
  stores.SetStoreMusicStars(store, shelf, seller.stars);
  stores.SetStoreMusicSale(store, shelf, raised(seller.sale, bonus));
}

/** Puts a record on an open shelf. What stood there goes back to the others. */
export function shelve(player: Player, store: number, shelf: number, record: number): boolean {
  const { stores, music } = player;
  const shop = TemplateStore.getMdjy_shopTempById(store + 1);
  if (!shop || !storesOf(player).includes(store + 1) || !stores.GetStoreMusicOpen(store, shelf)) return false;
  const place = placeOf(player, record);
  // A record may be put again on the shelf where it already stands, which brings its sales up to
  // date after a new best.
  if (place && (place[0] !== store || place[1] !== shelf)) return false;
  if (!ownsSong(player, record) || music.GetMusicMaxSale(record - 1) < shop.sales_min) return false;
  const old = stores.GetStoreMusicId(store, shelf);
  // The old record is released before the new one is marked. If both are the same, the other order
  // would leave it marked as in no store.
  if (old > 0) music.SetMusicStore(old - 1, 0);
  music.SetMusicStore(record - 1, IN_STORE);
  stores.SetStoreMusicId(store, shelf, record);
  stores.SetStoreMusicName(store, shelf, TemplateStore.getChangpianTempById(record)?.name ?? '');
  updateSale(player, store, shelf);
  return true;
}

on('store_add_music', (player, { store_id: store, pos, music_id: record }) => {
  if (pos < shelvesOf(store).length && shelve(player, store - 1, pos, record)) count(player, 'shelving');
});

on('store_music_lv', (player, { store_id: store, pos }) => {
  const { stores } = player;
  if (pos >= shelvesOf(store).length || !storesOf(player).includes(store)) return;
  const level = stores.GetStoreMusicLv(store - 1, pos) + 1;
  // Behind the highest level there is no row, and the request is refused before anything is paid.
  const row = levelOf(store, pos, level);
  const isInUse = stores.GetStoreMusicId(store - 1, pos) > 0;
  if (!row || !isInUse || !pay(player, row.cost)) return;
  stores.SetStoreMusicLv(store - 1, pos, level);
  // Has to follow the new level, as the bonus is read from it.
  updateSale(player, store - 1, pos);
});
