/*
 * Fills the slots in place, in their order: the song's owner takes the place kept for him, the
 * others take the first artist listed for their identity and genre.
 */
import { app } from '../../../core/app';
import { TemplateStore } from '../../../templates/TemplateStore';
import type { RecordStageSlot } from './RecordStageSlot';

/** Seats the player's own artists, for a look at what a song would bring. */
export function seatOwnArtists(record: number, slots: readonly (RecordStageSlot | null)[]): void {
  const song = TemplateStore.getChangpianTempById(record);
  if (!song) return;
  const { starMgr } = app;
  const owner = starMgr.isHaveStarById(song.only_stars) ? song.only_stars : 0;
  const used = [owner];
  for (const slot of slots) {
    if (!slot) continue;
    if (slot.isSpecial || (slot.isSpecialPos && owner)) {
      slot.star = owner ? starMgr.getStarById(owner) : null;
      continue;
    }
    // The used list grows with each seating and starts with the owner, so nobody listed there
    // should be offered twice.
    const [star] = starMgr.getStarListByIdentityAndLabel(slot.posType, slot.posStyle, used);
    if (!star) continue;
    slot.star = star;
    used.push(star.starId);
  }
}
