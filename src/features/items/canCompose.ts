/*
 * Compares the parts held with the number needed, which comes from the artist's, the tutor's or
 * the item's own row depending on the item type. For artists and tutors, pos is the id to look up.
 */
import { app } from '../../core/app';
import type { BagItem } from '../../objects/player/BagItem';
import { ItemData } from '../../objects/player/ItemData';
import { TemplateStore } from '../../templates/TemplateStore';

const isSigned = (artist: number) => app.starMgr.isHaveStarById(artist);

/** Whether there are enough parts to make what they belong to, if the player does not have it yet. */
export function canCompose(item: BagItem): boolean {
  const row = item.getT();
  if (!row) return false;
  const { type, pos, compose, compose_need } = row;
  switch (type) {
    case ItemData.ITEM_TYPE_STAR_SUIPIAN:
      return !isSigned(pos) && item.count >= (TemplateStore.getArtistTempById(pos)?.syn_num ?? 0);
    case ItemData.ITEM_TYPE_ITEM:
      // Ownership plays no part for this type; it needs only a pos above 0.
      return compose === 1 && pos > 0 && item.count >= compose_need;
    case ItemData.ITEM_TYPE_TUTOR_SUIP: {
      const tutor = TemplateStore.getDaoshiTempById(pos);
      // An unknown tutor gives false here, before its compose is read.
      return !app.tutorMgr.getTutorById(pos) && !!tutor && item.count >= tutor.compose;
    }
    default:
      return compose === 1 && !isSigned(pos) && item.count >= compose_need;
  }
}
