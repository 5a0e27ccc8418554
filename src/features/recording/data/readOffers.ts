/*
 * Turns the studio's stored offers into OfferedRecord objects, stopping at the lower of the limit
 * and the count in the last VIP row, and skipping indexes that hold nothing.
 */
import { app } from '../../../core/app';
import { readObject } from '../../../core/readJson';
import { TemplateStore } from '../../../templates/TemplateStore';
import { OfferedRecord } from './choices';

/** The records that the studio offers, `limit` at the most, also those that a higher VIP level opens. */
export function readOffers(limit: number): OfferedRecord[] {
  const { player, musicRecordMgr } = app;
  const own = TemplateStore.getVipTempById(player.GetVip())?.record_random_num ?? 0;
  const most = TemplateStore.data.tb_vip?.at(-1)?.record_random_num ?? 0;
  const offers: OfferedRecord[] = [];
  for (let i = 0; i < Math.min(limit, most); i++) {
    const info = readObject(player.GetRecordRandomInfo(i));
    if (!info) continue;
    const offer = new OfferedRecord(i, info.id, info.name, info.studio_score);
    offer.guide_id = info.guide_id ?? 0;
    offer.starLv = musicRecordMgr.getRecordById(info.id)?.starLv ?? 0;
    // Indexes count from 0: with own at 3, index 3 is the first locked offer, and the VIP level is
    // asked for place 4.
    offer.isVipLock = i >= own;
    if (offer.isVipLock) offer.unLockVip = player.getMusicRecordVip(i + 1);
    offers.push(offer);
  }
  return offers;
}
