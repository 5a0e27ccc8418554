/*
 * Reads the player's team and works out his remaining challenges.
 */
import { app } from '../../../core/app';
import { readList } from '../../../core/readJson';
import { TemplateStore } from '../../../templates/TemplateStore';

export const PLACES = 8;

export const ownTeam = (): number[] => readList<number>(app.player.GetWorldDraftTeamInfo());

/** Challenges left today; nobody counts them without the settings. */
export function chancesLeft(): number | undefined {
  const row = TemplateStore.getPvpconfigTempById(1);
  if (!row) return undefined;
  const { times, givenumeber } = row;
  // With times 5, two purchases of 3 and 9 fights, 5 + 2 * 3 - 9 leaves 2. The result can fall
  // below zero.
  return times + app.player.GetWorldDraftBuyCount() * givenumeber - app.player.GetWorldDraftFightCount();
}
