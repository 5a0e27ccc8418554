import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { ItemData } from '../../../src/objects/player/ItemData';
import { found } from '../../game/found';
import { give, keep } from '../../game/goods';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';

/** Every third song is still to be found by a grown company. */
const MISSING = 3;
/** How much more than its grade takes a record of the luckiest company may have sold. */
const LUCK = 0.5;

export const ownsSong = ({ music }: Player, id: number) => music.GetMusicId(id - 1) === id;

/** The company owns a song from now on. Returns whether that is new. */
export function takeSong(player: Player, id: number): boolean {
  const { music, data } = player;
  if (ownsSong(player, id) || !TemplateStore.getChangpianTempById(id)) return false;
  music.SetMusicId(id - 1, id);
  music.SetMusicStar(id - 1, 1);
  music.SetMusicSkilledLv(id - 1, 1);
  data.SetTotalMusicNum(data.GetTotalMusicNum() + 1);
  return true;
}

/** A song that the company has already becomes something else, by its quality. */
function transform(player: Player, id: number): void {
  const { transform: table = [] }: { transform?: readonly number[] } =
    TemplateStore.getChangpian_configTempById(1) ?? {};
  const place = 2 * ((TemplateStore.getChangpianTempById(id)?.quality ?? 1) - 1);
  player.tell(OprateCode.OPRATE_ITEM, OprateCode.OPRATE_ITEM_MUSIC_TRANSFORM, JSON.stringify([id]));
  give(player, table.slice(place, place + 2));
}

keep(ItemData.ITEM_TYPE_RECORD, {
  count: (player, { pos }) => Number(ownsSong(player, pos)),
  add(player, { pos }, count) {
    for (let i = 0; i < count; i++) if (!takeSong(player, pos)) transform(player, pos);
  },
});

// A grown company has sung most songs, each with its own success.
found((player, isGrown) => {
  if (!isGrown) return;
  const { music, data } = player;
  const luck = LUCK * Math.random();
  const sold: readonly number[] =
    TemplateStore.getLz2_guochangTempById(data.GetCompanyScale())?.record_base_sale ?? [];
  for (const { id, compound } of TemplateStore.data.tb_changpian) {
    if (id % MISSING === 0 || compound || !takeSong(player, id)) continue;
    const grade = 2 + (id % 4);
    music.SetMusicStar(id - 1, 1 + (id % 4));
    music.SetMusicSkilledLv(id - 1, 1 + (id % 5));
    music.SetMusicMaxState(id - 1, grade);
    const sale = Math.round(sold[grade - 1] * (1 + luck * Math.random()));
    music.SetMusicMaxSale(id - 1, sale);
    music.SetMusicTotalSale(id - 1, 5 * sale);
  }
  const saleOf = (id: number): number => music.GetMusicMaxSale(id - 1);
  const [best] = TemplateStore.data.tb_changpian.map(({ id }) => id).sort((a, b) => saleOf(b) - saleOf(a));
  data.SetHistoryMaxSale(saleOf(best));
  data.SetMaxMusicSaleId(best);
});
