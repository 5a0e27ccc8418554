/*
 * Trains artists in two alternating steps: star_xunlian raises the level up to the cap of the
 * current stage, and star_jinxiu raises the stage once that cap is reached and the district allows
 * it. Both take the price first, then book it with spendOn, write the new value and update the
 * artist. lessonsLeft adds up the levels still open to the whole company.
 */
import { stageCost, trainingCost } from '../../../src/features/artists/costs';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { artistsOf, updateArtist } from '../../game/artists';
import { count } from '../../game/deeds';
import { pay } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';
import { artistOf } from './artistOf';
import { spendOn } from './spending';

const TEN_TIMES = 1;
const { OPRATE_STAR, OPRATE_STAR_SHENGJI_SUCCESS, OPRATE_STAR_JINXIU_SUCCESS } = OprateCode;

/** How many levels the artists of a company can still learn in its district. */
export function lessonsLeft(player: Player): number {
  const { tb_train, tb_train_limit } = TemplateStore.data;
  // The first row whose rank_limit lies above the district sets the ceiling, which relies on the
  // table rising by rank_limit. If there is no such row, the whole training table is open.
  const stage = tb_train_limit.find(({ rank_limit }) => rank_limit > player.data.GetJieQu());
  const highest = stage?.limit ?? tb_train.length;
  const left = artistsOf(player).map(({ id }) => highest - player.stars.GetStarLv(id - 1));
  // An artist already above the ceiling counts as 0 and does not reduce the others' sum.
  return left.reduce((sum, levels) => sum + Math.max(levels, 0), 0);
}

on('star_xunlian', (player, { type, id }) => {
  const row = artistOf(player, id);
  if (!row) return;
  const { stars } = player;
  const level = stars.GetStarLv(id - 1);
  // The next stage's row holds the level needed to enter it, which is also where training stops
  // until then.
  const stage = TemplateStore.getTrain_limitTempById(stars.GetStarStage(id - 1) + 1);
  const cap = stage?.limit ?? TemplateStore.data.tb_train.length;
  // Ten lessons shrink to what is left: at level 37 with a cap of 40, three are taught, paid and
  // counted.
  const levels = Math.min(type === TEN_TIMES ? 10 : 1, cap - level);
  if (levels <= 0) return;
  const cost = trainingCost(row.quality, level, levels);
  if (!pay(player, cost)) return;
  spendOn(player, id, cost);
  stars.SetStarLv(id - 1, level + levels);
  updateArtist(player, id);
  count(player, 'training', levels);
  player.tell(
    OPRATE_STAR,
    OPRATE_STAR_SHENGJI_SUCCESS,
    JSON.stringify({ lv: level + levels, add_lv: levels }),
  );
});

on('star_jinxiu', (player, { id }) => {
  const row = artistOf(player, id);
  const { stars, data } = player;
  const next = stars.GetStarStage(id - 1) + 1;
  const stage = TemplateStore.getTrain_limitTempById(next);
  if (!row || !stage || stars.GetStarLv(id - 1) < stage.limit || data.GetJieQu() < stage.rank_limit) return;
  const cost = stageCost(row, next);
  if (!pay(player, cost)) return;
  spendOn(player, id, cost);
  stars.SetStarStage(id - 1, next);
  updateArtist(player, id);
  player.tell(OPRATE_STAR, OPRATE_STAR_JINXIU_SUCCESS, JSON.stringify({ lv: next }));
});
