import { DRAFT } from '../../../../src/features/competitions/abilities';
import type { Fighter } from '../../../game/fight';
import { forceOf } from '../../../game/fight';
import type { Player } from '../../../game/Player';
import { robot } from '../../../game/rankings';
import { readIds } from '../../../game/readList';
import { rivals } from '../../song_creation/lineups';
import { fightersOf, strongest, teamOf } from '../contenders';

export const LINEUP = 8;
const LEAST = 100;

/** A company that takes part, with the artists whom it sends. */
export interface Company {
  readonly guid: string;
  readonly name: string;
  readonly head: string;
  readonly sex: number;
  readonly body: number;
  readonly force: number;
  readonly team: readonly Fighter[];
}

export const takesPart = ({ data }: Player): boolean => data.GetWorldDraftTeamInfo() !== '';

/** Whom a company sends; its best, if it has not chosen. */
export function defendersOf(player: Player): Fighter[] {
  const chosen = fightersOf(player, readIds(player.data.GetWorldDraftTeamInfo()), DRAFT);
  return chosen.length > 0 ? chosen : fightersOf(player, strongest(player, LINEUP), DRAFT);
}

export function companyOf(player: Player): Company {
  const { data, id } = player;
  const team = defendersOf(player);
  const [name, head, sex, body] = [data.GetName(), data.GetHead(), data.GetSex(), data.GetHeadId()];
  return { guid: `${id}`, name, head, sex, body, force: forceOf(team), team };
}

/** Against a company without artists anybody can fight. */
export const strengthOf = (player: Player): number => Math.max(forceOf(defendersOf(player)), LEAST);

/** A company that the server plays. */
export function robotCompany(seed: number, place: number, force: number): Company {
  const team = rivals(force, teamOf(LINEUP, seed, place));
  return { ...robot(seed, place), force: forceOf(team), team };
}
