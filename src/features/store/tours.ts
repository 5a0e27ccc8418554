import { app } from '../../core/base/app';
import { PlayerData } from '../../objects/player/PlayerData';
import { TemplateStore } from '../../templates/TemplateStore';
import { SystemId } from '../../ui/registry/SystemId';
import { isOpen } from '../../ui/root/gates';

// The challenge of famous songs, and the photos of the regions.

const CHESTS = [0, 1, 2, 3];
const player = () => app.objectMgr.mainPlayerData;

/** Whether the player may still challenge a famous song today. */
export function hasSongChallenge(): boolean {
  const config = TemplateStore.getConfigTempById(1);
  if (!config || !isOpen(SystemId.SYS_XUNHUI)) return false;
  const bought = config.tour_perfromance_num * player().GetMingQuBuyCount();
  return player().GetMingQuCount() < config.tour_perfromance_refresh + bought;
}

export function hasSongChest(): boolean {
  return (
    isOpen(SystemId.SYS_XUNHUI) &&
    CHESTS.some(
      (i) => player().GetMingQuBoxPosId(i) > 0 && player().GetMingQuBoxPosTime(i) <= app.sync.serverTimeBys,
    )
  );
}

/** The pieces of a region's photos: how many the player has, and how many there are. */
export function piecesOf(area: number): [owned: number, all: number] | [] {
  const region = TemplateStore.getRegion_awardTempById(area);
  if (!region) return [];
  let [owned, all] = [0, 0];
  for (const { country_id, region: own, photo, suipian } of TemplateStore.data.tb_album_fragment ?? []) {
    if (country_id !== region.country || own !== region.region_id) continue;
    const place = TemplateStore.getItemTempById(photo)?.pos;
    all += suipian;
    for (let piece = 0; place && piece < suipian; piece++)
      if (player().GetPhotosBit((place - 1) * PlayerData.MAX_PHOTO_SUIPIAN_NUM + piece)) owned += 1;
  }
  return [owned, all];
}
