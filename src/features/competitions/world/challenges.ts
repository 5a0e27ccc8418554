import { app } from '../../../core/base/app';
import { readList } from '../../../core/base/readJson';
import { TemplateStore } from '../../../templates/TemplateStore';

export const PLACES = 8;

const player = () => app.objectMgr.mainPlayerData;

export const ownTeam = (): number[] => readList<number>(player().GetWorldDraftTeamInfo());

/** Challenges left today; nobody counts them without the settings. */
export function chancesLeft(): number | undefined {
  const row = TemplateStore.getPvpconfigTempById(1);
  if (!row) return undefined;
  const { times, givenumeber } = row;
  return times + player().GetWorldDraftBuyCount() * givenumeber - player().GetWorldDraftFightCount();
}
