import { app } from '../../../core/app';
import { readList } from '../../../core/readJson';
import { type Stage, stageAt } from '../../../templates/avenueStages';
import { PageId } from '../../../ui/registry/PageId';
import { forceWith } from '../abilities';
import { YirenshangzhenPage } from '../lineup/YirenshangzhenPage';

/** What the pages on the way to a stage need to come in. */
export const SETTLED = 600;

/** The stage that the player has not passed yet. */
export const currentStage = (): Stage | undefined => stageAt(app.player.GetAosId());

export const savedLineup = (): number[] => readList<number>(app.player.GetAosStarList());

/** What an artist can do by an attribute, with what helps him in the stores. */
export function abilityBy(artist: number, attribute: number, isExact = false): number {
  const star = app.starMgr.getStarById(artist);
  const own = isExact ? star?.exactAttribute(attribute) : star?.getAttrByType(attribute);
  return own ? forceWith(own, app.pveMgr.getPveAdd(artist)) : 0;
}

export const totalBy = (lineup: readonly number[], attribute: number, isExact = false): number =>
  lineup.reduce((sum, id) => sum + abilityBy(id, attribute, isExact), 0);

export function editLineup(): void {
  const stage = currentStage();
  if (!stage) {
    app.showTip('已通关');
    return;
  }
  app.open(PageId.YIRENSHANGZHEN_PAGE, YirenshangzhenPage.TYPE_XG101, stage.rivals.length, stage.attribute);
}
