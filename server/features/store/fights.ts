/*
 * Decides whether a fight reported as won can have been won, and pays for victories over
 * celebrities. Bosses are measured against the team the player has saved, celebrities against the
 * best line-up the company could field. In both cases an artist's force becomes hit points, and
 * identities decide the counter.
 */
import { cityAward } from '../../../content/tables/store/celebrities';
import { readList } from '../../../src/core/readJson';
import { STORES } from '../../../src/features/competitions/abilities';
import { canWin, counterOf, type DuelFighter, mostDamage } from '../../../src/features/store/ladder/duel';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { StarRosterData } from '../../../src/objects/company/StarRosterData';
import type { Row } from '../../../src/templates/rows';
import { found } from '../../game/found';
import { give } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';
import { fightersOf } from '../competitions/contenders';

const { OPRATE_PVE, OPRATE_PVE_MRTZ_SUCCESS } = OprateCode;
const { MAX_STAR_INI, STAR_INT_STAR_ATTR } = StarRosterData;
const WON = 0;
/** A grown company has beaten the celebrities of these cities. */
const FAMILIAR = 15;

const identityOf = (artist: number): number => TemplateStore.getArtistTempById(artist)?.identity ?? 0;

/** Whether the player's team can have beaten the boss of a city. The fight itself is the client's. */
export function canBeatBoss(player: Player, { boss_ability, boss_show }: Row<'tb_mdjy_award'>): boolean {
  const team = fightersOf(player, readList<number>(player.data.GetPveStarTeam()), STORES);
  const boss = identityOf(boss_ability);
  return canWin(
    boss_show,
    team.map(({ id, force }) => ({ id, hp: force, counter: counterOf(identityOf(id), boss) })),
  );
}

/** Whether any team of the company can have beaten a celebrity. */
function canBeatCelebrity(player: Player, { boss, attribute, lineup, power_boss }: Row<'tb_mrtz'>): boolean {
  const { stars } = player;
  const all = TemplateStore.data.tb_artist.map(({ id }) => id);
  const fighters = fightersOf(player, all, STORES).map(({ id, force }): DuelFighter => {
    // The attributes lie in one flat array with MAX_STAR_INI fields for each artist, so artist 3
    // starts at 2 * MAX_STAR_INI.
    const value = stars.GetFloat((id - 1) * MAX_STAR_INI + STAR_INT_STAR_ATTR + attribute);
    return { id, hp: force + Math.floor(value), counter: counterOf(identityOf(id), identityOf(boss)) };
  });
  // Ranks fighters by the damage each could do alone, strongest first, and keeps as many as the
  // line-up holds.
  const best = fighters.sort((one, other) => mostDamage([other]) - mostDamage([one])).slice(0, lineup);
  // A short line-up fails whatever its damage: two fighters can't stand in for three.
  return best.length === lineup && mostDamage(best) >= power_boss;
}

on('pve_mrtz', (player, { id, type }) => {
  const { data, stores } = player;
  const row = TemplateStore.getMrtzTempById(id);
  const isNext = id === data.GetMingRenTzId() + 1;
  if (type !== WON || !row || !isNext || stores.GetStorePveId() < row.city) return;
  if (!canBeatCelebrity(player, row)) return;
  const tg_award = row.pass ? cityAward(row.city) : [];
  // Moving the counter makes this id no longer the next one, so the same victory reported again
  // brings nothing.
  data.SetMingRenTzId(id);
  give(player, [...row.award, ...tg_award]);
  // The client gets the two awards separately, although they were given as one list.
  player.tell(OPRATE_PVE, OPRATE_PVE_MRTZ_SUCCESS, JSON.stringify({ base_award: row.award, tg_award, id }));
});

// The client tells of a lost fight; nothing comes of it.
on('add_log', () => {});

found(({ data }, isGrown) => {
  // The number of rows serves as the id of the last one beaten, which requires ids that run from 1
  // without gaps and in the order of the cities.
  if (isGrown) data.SetMingRenTzId(TemplateStore.data.tb_mrtz.filter(({ city }) => city <= FAMILIAR).length);
});
