import { app } from '../../../core/app';
import { readList } from '../../../core/readJson';
import { PageId } from '../../../ui/registry/PageId';
import { StarMgr } from '../../artists/StarMgr';
import type { PveEditSelStarPage } from './PveEditSelStarPage';

/** Lets the player choose an artist. All pages hear of each choice: only one from this very picker counts. */
export function pickArtist(fill: (picker: PveEditSelStarPage) => void, take: (artist: number) => void): void {
  const picking = {};
  const onChosen = (chosen: string) => {
    const [artist] = readList<number>(chosen);
    if (artist) take(artist);
  };
  app.uiRoot.general.open(PageId.PVE_EDIT_SEL_STAR_PAGE, fill, () => app.starMgr.offAllCaller(picking));
  app.starMgr.on(StarMgr.EVENT_SEL_STAR_PAGE_CONFIRM, picking, onChosen);
}
