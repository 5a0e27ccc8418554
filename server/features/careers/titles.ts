/*
 * Moves artists up through titles and kinds of prestige. The two requests depend on each other:
 * the title limits how far prestige may be raised, and the next title asks for prestige, level and
 * fans. Artist ids and types count from 1 and the stored entries from 0, so both are lowered by 1
 * on access.
 */
import {
  allowsRaise,
  isPrestigeMet,
  type PrestigeOf,
  prestigeBonus,
  prestigeTypes,
} from '../../../src/features/careers/titles/titles';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { GRASSROOTS } from '../../../src/objects/artists';
import { artistsOf } from '../../game/artists';
import { count } from '../../game/deeds';
import { follow } from '../../game/follow';
import { found } from '../../game/found';
import { pay } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';
import { starOf } from '../recording/company';

const { OPRATE_GONGGUAN, OPRATE_GONGGUAN_TITLE } = OprateCode;

/**
 * Returns a lookup by type, the form in which the rules of titles ask for prestige. For artist 5
 * and type 1 it reads entry 4, 0.
 */
const prestigeIn =
  ({ stars }: Player, artist: number): PrestigeOf =>
  (type) =>
    stars.GetStarPrestigeLv(artist - 1, type - 1);

/** How many times as many fans somebody gains by his prestige, by `PrestigeEffect`. */
export const prestigeFactor = (player: Player, artist: number, kind: number): number =>
  1 + prestigeBonus(prestigeIn(player, artist), kind) / 100;

// Whoever joins a company begins with the first title.
follow((player) => {
  const { stars } = player;
  // Only a title of 0 is filled in, so running this again does not take back one that was earned.
  for (const { id } of artistsOf(player)) if (!stars.GetStarTitleId(id - 1)) stars.SetStarTitleId(id - 1, 1);
});

on('star_title', (player, { star_id: id }) => {
  // Ids up to GRASSROOTS have no title to gain and are treated like an artist who is not there.
  const star = id > GRASSROOTS ? starOf(player, id) : null;
  const title = star && TemplateStore.getStar_titleTempById(star.titleId);
  if (!title || !isPrestigeMet(title, prestigeIn(player, id))) return;
  // Reaching the required numbers exactly is enough.
  if (star.coreLv < title.hyh_level || star.allFans < title.fans) return;
  // The next title is the next id, so the rows have to be numbered without gaps.
  player.stars.SetStarTitleId(id - 1, title.id + 1);
  player.tell(OPRATE_GONGGUAN, OPRATE_GONGGUAN_TITLE, `${title.id + 1}`);
});

on('star_prestige', (player, { type, star_id: id }) => {
  const star = id > GRASSROOTS ? starOf(player, id) : null;
  if (!star || !prestigeTypes().includes(type)) return;
  const level = prestigeIn(player, id)(type);
  const step = TemplateStore.getStar_prestige_sort(type, level);
  // The row of the present level holds the cost of leaving it. The last level has a row too, so a
  // next one must exist before anything is paid.
  if (!step || !TemplateStore.getStar_prestige_sort(type, level + 1)) return;
  if (!allowsRaise(TemplateStore.getStar_titleTempById(star.titleId), type, level)) return;
  // Comes after all other checks, so a refused raise costs nothing.
  if (!pay(player, step.cost)) return;
  player.stars.SetStarPrestigeLv(id - 1, type - 1, level + 1);
  count(player, 'praising');
});

/** Artists of a grown company who have got somewhere: title, and the levels of their prestige. */
const known = [
  [15, 4, [4, 3, 2]],
  [20, 3, [3, 2, 1]],
  [10, 2, [1, 1, 0]],
] as const;

found(({ stars }, isGrown) => {
  if (!isGrown) return;
  // The first entry gives artist 15 title 4 and the levels 4, 3 and 2 for types 1 to 3.
  for (const [id, title, prestige] of known) {
    stars.SetStarTitleId(id - 1, title);
    // The index already counts from 0, so unlike a type it is used as it is.
    prestige.forEach((level, i) => {
      stars.SetStarPrestigeLv(id - 1, i, level);
    });
  }
});
