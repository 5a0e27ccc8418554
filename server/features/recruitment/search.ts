/*
 * Sells searches, one or five at a time, each of which ends in a tutor's card or in a smaller
 * thing. The request pays for all of them at once; then each search gives its find directly and
 * returns it as an item and a number, and these pairs are joined into one flat list for the
 * client. A new company gets its first tickets here too.
 */
import { itemIds } from '../../../content/tables/ids';
import { drawFrom } from '../../../src/features/recruitment/rules/chances';
import { searchCost, searchTicket } from '../../../src/features/recruitment/search/costs';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { count } from '../../game/deeds';
import { found } from '../../game/found';
import { countOf, give, pay } from '../../game/goods';
import { pick } from '../../game/luck';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';

const { OPRATE_STAR_TONGGAO, OPRATE_STAR_TONGGAO_TANXUN_SUCCESS } = OprateCode;

/** What a search brings that finds nobody. */
const things = [
  [itemIds.tutorNotes, 10],
  [itemIds.tutorDiploma, 3],
  [itemIds.tutorContract, 2],
] as const;

/** Searches once. The very first time somebody of rank is found. */
function search(player: Player): number[] {
  const tutors = TemplateStore.data.tb_daoshi
    .filter(({ special_daoshi }) => special_daoshi === 1)
    .map((row) => ({ id: row.id, quality: row.stars, row }));
  // The last argument is true only while no search has been counted, so it has to be read before
  // the counter rises. Of a first request for five, only the first search is drawn that way.
  const { artist: who, isPart } = drawFrom(tutors, Math.random, player.data.GetTanXunCount() === 0)!;
  player.data.SetTanXunCount(player.data.GetTanXunCount() + 1);
  if (isPart) {
    const thing = [...pick(things)];
    give(player, thing);
    return thing;
  }
  const card = itemIds.tutor + who.id;
  // Has to be asked before the card is given, or no card would ever be new.
  const isNew = countOf(player, card) === 0;
  give(player, isNew ? [card, 1] : who.row.change);
  // A card that the player already had is reported with 0, and what he got in its place is not in
  // the list.
  return [card, Number(isNew)];
}

on('tonggao_tanxun', (player, { count: times }) => {
  if (times !== 1 && times !== 5) return;
  // The price depends on the tickets that the player holds now.
  if (!pay(player, searchCost(times, countOf(player, searchTicket())))) return;
  const finds = Array.from({ length: times }, () => search(player)).flat();
  count(player, 'searching', times);
  player.tell(OPRATE_STAR_TONGGAO, OPRATE_STAR_TONGGAO_TANXUN_SUCCESS, JSON.stringify(finds));
});

found((player, isGrown) => give(player, [searchTicket(), isGrown ? 7 : 1]));
