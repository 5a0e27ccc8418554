/*
 * Runs the fight between a company's artists and one boss of its present scale, and tells the
 * player the record. A win sets that boss's bit and spends the artists the player chose; when the
 * bits of all bosses of the scale are set, the award is given and the scale counts as won. Spent
 * artists are kept as a JSON list in the player's data, which the next lineup reads.
 */
import { wholes } from '../../../src/core/math/rounding';
import { STORES } from '../../../src/features/competitions/abilities';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { PlayerData } from '../../../src/objects/player/PlayerData';
import { bossesOf } from '../../../src/profile/office/bosses';
import { type Fighter, fight } from '../../game/fight';
import { give } from '../../game/goods';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';
import { fightersOf } from '../competitions/contenders';

const { BIT_COMPANY_SCALE_LV: WON, BIT_COMPANY_SCALE_LV1: FIRST_BOSS } = PlayerData;
const LINEUP = 5;

/**
 * An empty text stands for nobody spent.
 */
const used = ({ data }: Player): number[] => JSON.parse(data.GetCompanyScaleStar() || '[]');

/** The artists of a lineup; all that are free when the player has chosen none. */
function lineupOf(player: Player, chosen: readonly number[]): Fighter[] {
  const spent = used(player);
  const free = TemplateStore.data.tb_artist
    .map(({ id }) => id)
    .filter((id) => !spent.includes(id) && (chosen.length === 0 || chosen.includes(id)));
  return fightersOf(player, free, STORES).sort((one, other) => other.force - one.force);
}

/** Fights with one of the bosses before the next scale, counted from 0. An artist who has won is spent. */
export function fightBoss(player: Player, index: number, chosen: readonly number[]): void {
  const { data } = player;
  const row = TemplateStore.getQiyeTempById(data.GetCompanyScale())!;
  const bosses = bossesOf(row);
  const boss = bosses[index];
  // Each boss can be beaten once, and a refusal here sends no record.
  if (!boss || chosen.length > LINEUP || data.GetPlayerBit(FIRST_BOSS + index)) return;
  const lineup = lineupOf(player, chosen);
  // The tutor helps all of them alike.
  const help = boss.tutor.force / boss.artists.length;
  const forces = wholes(boss.artists.map(({ force }) => force + help));
  const rivals = boss.artists.map(({ id, stars }, i) => ({
    id,
    name: TemplateStore.getArtistTempById(id)?.name ?? '',
    stars,
    force: forces[i],
  }));
  const record = fight(lineup, rivals);
  Object.assign(record.fightData.target_info, { own_name: boss.name, own_head: boss.picture });
  if (record.result) {
    data.SetPlayerBit(FIRST_BOSS + index, true);
    // A lineup that was put together automatically costs nobody, and neither does a defeat.
    if (chosen.length > 0)
      data.SetCompanyScaleStar(JSON.stringify([...used(player), ...lineup.map(({ id }) => id)]));
    // The bit just set counts here, so the last boss to fall brings the award, whatever the order
    // of the fights.
    if (bosses.every((_, i) => data.GetPlayerBit(FIRST_BOSS + i))) {
      data.SetPlayerBit(WON, true);
      give(player, row.award_erye);
      record.award = row.award_erye;
    }
  }
  player.tell(
    OprateCode.OPRATE_COMPANY_SCALE,
    OprateCode.OPRATE_COMPANY_SCALE_BOSS_FIGHT,
    JSON.stringify(record),
  );
}
