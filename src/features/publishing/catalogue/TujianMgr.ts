import { app } from '../../../core/app';
import { checkAreaXcRed, checkXcRed, isAwardTaken, progressOf } from '../../../profile/album/photos';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getAttrTetByType } from '../../../ui/display/texts';
import { SystemId } from '../../../ui/registry/SystemId';
import { isOpen } from '../../../ui/root/gates';
import { canRise, dueReward } from './collection';

/** Tells what waits in the catalogue of artists, tutors, staff, records and photos. It keeps nothing itself. */
export class TujianMgr {
  /** Whether an artist can be signed. */
  checkStarRed(): boolean {
    return isOpen(SystemId.SYS_STAR) && app.starMgr.allStars().some(({ qian }) => qian);
  }

  // Records.

  /** Whether an album can rise, or singles have earned a reward. */
  checkRecordRed(): boolean {
    if (!isOpen(SystemId.SYS_GE_CREAT)) return false;
    const albums = TemplateStore.data.tb_album ?? [];
    return albums.some(({ id }) => this.checkAlbumUp(id)) || this.checkRecordRewardRed();
  }

  checkRecordRewardRed(): boolean {
    if (!isOpen(SystemId.SYS_GE_CREAT)) return false;
    return !!dueReward(app.player.GetMusicCountReward(), app.musicRecordMgr.getHaveDanquNum());
  }

  checkAlbumUp(album: number): boolean {
    const { musicRecordMgr: records } = app;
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
    return (TemplateStore.data.tb_region_award ?? []).some(
      ({ id }) => !isAwardTaken(id) && progressOf(id).isComplete,
    );
  }

  /** A pattern for the amount of a bonus, none for a type that there is not. */
  getAttrDesByType(type: number): string | undefined {
    const name = getAttrTetByType(type);
    return name ? `全部艺人${name}属性{0}${isPercent(type) ? '%' : ''}` : undefined;
  }
}

const isPercent = (type: number) => (type > 4 && type < 10) || type === 11;
