/*
 * Answers yes-or-no questions about red dots by reading the managers, the templates and the player
 * afresh on each call. Most answers combine an open system with something that is ready to take or
 * not yet looked at. The record check gathers the album, novelty and reward checks, while photo
 * questions go largely to the shared photo helpers. The one event it sends passes on a chosen
 * photo.
 */
import { app } from '../../../core/app';
import { EventDispatcher } from '../../../engine/events/EventDispatcher';
import { checkAreaXcRed, checkXcRed, isAwardTaken, progressOf } from '../../../profile/album/photos';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getAttrTetByType } from '../../../ui/display/texts';
import { SystemId } from '../../../ui/registry/SystemId';
import { isOpen } from '../../../ui/root/gates';
import { songsOf } from '../../recording/records/albums';
import { canRise, dueReward, singleSongs } from './collection';

/** Tells what waits in the catalogue of artists, tutors, staff, records and photos. It keeps nothing itself. */
export class TujianMgr extends EventDispatcher {
  /** A photo has been chosen. Value: its id. */
  static readonly EVENT_SELECT_XC = 'event_select_xc';

  /**
   * The id is not stored, so a listener has to be registered before the choice is made.
   */
  selectXc(photo: number): void {
    this.event(TujianMgr.EVENT_SELECT_XC, photo);
  }

  // People.

  checkStarRed(): boolean {
    if (!isOpen(SystemId.SYS_STAR)) return false;
    const { starMgr, clientDataRemoteMgr } = app;
    // A star with `qian` set counts whether or not it was seen. An owned one counts just until its
    // new state is set.
    return starMgr
      .allStars()
      .some(({ qian, is_have, index }) => qian || (is_have && !clientDataRemoteMgr.getNewYirenState(index)));
  }

  checkTutorRed(): boolean {
    const { tutorMgr, clientDataRemoteMgr } = app;
    return tutorMgr
      .getTutorsByTypeTujian()
      .some(({ id, index }) => id > 0 && !clientDataRemoteMgr.getNewTutorState(index));
  }

  checkStaffRed(): boolean {
    if (!isOpen(SystemId.SYS_FANGKE)) return false;
    const { staffMgr, clientDataRemoteMgr } = app;
    return staffMgr
      .getStaffByQualityTujian(0)
      .some(({ id, index }) => id > 0 && !clientDataRemoteMgr.getNewStaffState(index));
  }

  // Records.

  /** Whether an album can rise, a song is new, or singles have earned a reward. */
  checkRecordRed(): boolean {
    if (!isOpen(SystemId.SYS_GE_CREAT)) return false;
    const albums = TemplateStore.data.tb_album ?? [];
    return (
      albums.some(({ id }) => this.checkAlbumUp(id) || songsOf(id).some(isNew)) ||
      singleSongs().some(isNew) ||
      this.checkRecordRewardRed()
    );
  }

  /**
   * Checks the gate itself because it is also asked directly, not just through `checkRecordRed`.
   */
  checkRecordRewardRed(): boolean {
    if (!isOpen(SystemId.SYS_GE_CREAT)) return false;
    // Compares the rewards already taken with the number of singles owned, and the answer is
    // reduced to whether any reward is due.
    return !!dueReward(app.player.GetMusicCountReward(), app.musicRecordMgr.getHaveDanquNum());
  }

  checkAlbumUp(album: number): boolean {
    const { musicRecordMgr: records } = app;
    // Missing counts become 0, so `canRise` gets numbers even for an album that is not known.
    const [owned = 0, all = 0] = records.getAlbumCollectById(album);
    const stars = records.getAlbumStarsById(album);
    return canRise(album, records.getAlbumGradeById(album), { stars, owned, all });
  }

  // Photos.

  checkXcRed(): boolean {
    return checkXcRed();
  }
  checkAreaXcRed(region: number): boolean {
    return checkAreaXcRed(region);
  }
  checkXcRewardRed(): boolean {
    if (!isOpen(SystemId.SYS_QYGM)) return false;
    // A region counts when its photos are complete and its award is still there. Without the table
    // there is nothing to wait for.
    return (TemplateStore.data.tb_region_award ?? []).some(
      ({ id }) => !isAwardTaken(id) && progressOf(id).isComplete,
    );
  }
  checkXpJihuoRed(): boolean {
    return false;
  }

  /** A pattern for the amount of a bonus, none for a type that there is not. */
  getAttrDesByType(type: number): string | undefined {
    // The `{0}` stays in the text for the caller to fill. Type 5 gives a pattern that ends in `%`,
    // type 10 one that does not.
    const name = getAttrTetByType(type);
    return name ? `全部艺人${name}属性{0}${isPercent(type) ? '%' : ''}` : undefined;
  }
}

/**
 * Types 5 to 9 and 11 are percentages; 0 to 4 and 10 are plain amounts.
 */
const isPercent = (type: number) => (type > 4 && type < 10) || type === 11;
/**
 * The seen state is kept by index, one less than the song id. A song that is not owned is never
 * new.
 */
const isNew = (song: number): boolean =>
  app.musicRecordMgr.isGetRecordById(song) && !app.clientDataRemoteMgr.getNewRecordState(song - 1);
