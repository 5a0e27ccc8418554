import { app } from '../../core/app';
import { PlayerData } from '../../objects/player/PlayerData';
import { TemplateStore } from '../../templates/TemplateStore';
import { SystemId } from '../../ui/registry/SystemId';
import { isOpen } from '../../ui/root/gates';
import { attemptsOf } from '../festival/songs/challenges';
import { chestSlots } from '../festival/songs/musicBoxes';

// The challenge of famous songs, and the photos of the regions.

/** Whether the player may still challenge a famous song today. */
export function hasSongChallenge(): boolean {
  return isOpen(SystemId.SYS_XUNHUI) && attemptsOf(app.player).left > 0;
}

export function hasSongChest(): boolean {
  return isOpen(SystemId.SYS_XUNHUI) && chestSlots(app.player, app.now).some(({ isget }) => isget);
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
      if (app.player.GetPhotosBit((place - 1) * PlayerData.MAX_PHOTO_SUIPIAN_NUM + piece)) owned += 1;
  }
  return [owned, all];
}
