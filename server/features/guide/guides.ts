/*
 * Records which guides a player has finished and lets a new company choose its first artist. The
 * choice is made once: `BIT_GUIDE_STAR` closes it, and a grown company has that bit from its
 * founding.
 */
import { ClientData } from '../../../src/core/platform/ClientData';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { ItemData } from '../../../src/objects/player/ItemData';
import { PlayerData } from '../../../src/objects/player/PlayerData';
import { welcomeArtist } from '../../game/artists';
import { found } from '../../game/found';
import { on } from '../../game/on';
import { TemplateStore } from '../../game/tables';

const GUIDES = 160;
const EVERY_SYSTEM = 0x7fff_ffff;

// A grown company has seen all guides, and every system is open to it.
found(({ data, clientData }, isGrown) => {
  if (!isGrown) return;
  data.SetTotalRecord(120);
  data.SetPlayerBit(PlayerData.BIT_GUIDE_STAR, true);
  // Guide ids run from 1 to 159, the same range that `complete_yindao` accepts.
  for (let id = 1; id < GUIDES; id++) data.SetYinDaoBit(id, true);
  const { CLIENTDATA_FINISH_SYS_BIT_STAR: from, CLIENTDATA_FINISH_SYS_BIT_END: to } = ClientData;
  // Sets the lower 31 bits of each slot, both ends of the range included.
  for (let slot = from; slot <= to; slot++) clientData.SetUInt32(slot, EVERY_SYSTEM);
});

on('yindao_star', (player, { id }) => {
  const { data } = player;
  const offer: readonly number[] = TemplateStore.getInitTempById(1)?.star ?? [];
  if (data.GetPlayerBit(PlayerData.BIT_GUIDE_STAR) || !offer.includes(id)) return;
  welcomeArtist(player, id);
  data.SetFirstStarId(id);
  data.SetPlayerBit(PlayerData.BIT_GUIDE_STAR, true);
  // The client is told of the artist as an item, so the card that stands for him is looked up by
  // his id.
  const card = TemplateStore.data.tb_item.find(
    (item) => item?.type === ItemData.ITEM_TYPE_STAR && item.pos === id,
  )!;
  player.tell(OprateCode.OPRATE_STAR, OprateCode.OPRATE_STAR_NEW_ADD_SUCCESS, JSON.stringify([card.id, 1]));
});

on('complete_yindao', (player, { id }) => {
  if (id > 0 && id < GUIDES) player.data.SetYinDaoBit(id, true);
});
