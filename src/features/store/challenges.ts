import { app } from '../../core/app';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';
import { SystemId } from '../../ui/registry/SystemId';
import { isOpen } from '../../ui/root/gates';
import { targetsAfter } from './strategy/board';

// The celebrities whom the player has beaten and who is next, and the artists that this opens to the strategy game.

const TEAM = 5;
const celebrities = (): readonly Row<'tb_mrtz'>[] => TemplateStore.data.tb_mrtz ?? [];

/** Whether the next celebrity waits in a city that the player has reached, and his best artists are up to it. */
export function canChallenge(city: number): boolean {
  if (!isOpen(SystemId.SYS_MINGRENTIAOZHAN)) return false;
  const next = celebrities()[app.player.GetMingRenTzId()];
  if (!next || next.city > city) return false;
  const forces = app.starMgr.starListUnsort.map(({ starForce }) => starForce).sort((a, b) => b - a);
  return forces.slice(0, TEAM).reduce((sum, force) => sum + force, 0) >= next.power;
}

/** "2-3" for the third celebrity of the second city. */
export function celebrityLabel(id: number): string | undefined {
  const rows = celebrities();
  const row = id < rows.length ? rows[id - 1] : rows.at(-1);
  if (!row || !(id > 0)) return undefined;
  const city = 1 + rows.filter((other) => other.id < id && other.pass === 1).length;
  const place = 1 + rows.filter((other) => other.city === row.city).indexOf(row);
  return `${city}-${place}`;
}

/** The artists whom the strategy game can be about. Their uses are counted by their place in this list. */
export const strategyArtists = (): number[] => targetsAfter(app.player.GetMingRenTzId());

export function hasStrategyRound(): boolean {
  const config = TemplateStore.getSczl_configTempById(1);
  if (!config || !isOpen(SystemId.SYS_YRGL)) return false;
  const data = app.player;
  if (data.GetStarGongLueBuyCount() + config.mxgl_time <= data.GetStarGongLueCount()) return false;
  return strategyArtists().some((_, place) => data.GetStarGongLueUseCount(place) < config.mxgl_yiren_time);
}
