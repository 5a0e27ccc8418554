import { ClientData } from '../../../src/core/base/platform/ClientData';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { PlayerData } from '../../../src/objects/player/PlayerData';
import { GuideId } from '../../../src/ui/registry/GuideId';
import { welcomeArtist } from '../../game/artists';
import { found } from '../../game/found';
import { give } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';
import { GUIDES_FIRST_RECORDING } from '../recording/firstRecording';

const GUIDES = 160;
const EVERY_SYSTEM = 0x7fff_ffff;
const ARTIST_CARD = 2;
/** What the first record brings: its reward, its sales, and what it earns from then on in a minute. */
const FIRST_RECORD = { reward: [2, 800, 19, 2000, 5, 20], sale: 6800, income: 12 };

// A grown company has seen all guides, and every system is open to it.
found(({ data, clientData }, isGrown) => {
  if (!isGrown) return;
  data.SetTotalRecord(120);
  data.SetPlayerBit(PlayerData.BIT_GUIDE_STAR, true);
  for (let id = 1; id < GUIDES; id++) data.SetYinDaoBit(id, true);
  const { CLIENTDATA_FINISH_SYS_BIT_STAR: from, CLIENTDATA_FINISH_SYS_BIT_END: to } = ClientData;
  for (let slot = from; slot <= to; slot++) clientData.SetUInt32(slot, EVERY_SYSTEM);
});

on('yindao_star', (player, { id }) => {
  const { data } = player;
  const offer: readonly number[] = TemplateStore.getInitTempById(1)?.star ?? [];
  if (data.GetPlayerBit(PlayerData.BIT_GUIDE_STAR) || !offer.includes(id)) return;
  welcomeArtist(player, id);
  data.SetFirstStarId(id);
  data.SetPlayerBit(PlayerData.BIT_GUIDE_STAR, true);
  const card = TemplateStore.data.tb_item.find((item) => item?.type === ARTIST_CARD && item.pos === id)!;
  player.tell(OprateCode.OPRATE_STAR, OprateCode.OPRATE_STAR_NEW_ADD_SUCCESS, JSON.stringify([card.id, 1]));
});

on('complete_yindao', (player, { id }) => {
  if (id <= 0 || id >= GUIDES) return;
  player.data.SetYinDaoBit(id, true);
  if (id === GuideId.GUID_CREAT && !GUIDES_FIRST_RECORDING) recordFirst(player);
});

/** The player has what the guide through his first recording would have brought. */
function recordFirst(player: Player): void {
  const { data } = player;
  if (data.GetTotalRecord() > 0) return;
  const { reward, sale, income } = FIRST_RECORD;
  data.SetYinDaoBit(GuideId.GUID_LUZHI, true);
  data.SetTotalRecord(1);
  data.SetTotalSale(sale);
  data.SetHistoryMaxSale(sale);
  data.SetBanknoteBenefit(data.GetBanknoteBenefit() + income);
  give(player, reward);
  player.tell(OprateCode.OPRATE_ITEM, OprateCode.OPRATE_ITEM_USE_SUCCESS, JSON.stringify(reward));
}
