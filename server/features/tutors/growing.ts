/*
 * Raises tutors by lessons, studies and stars, one at a time or all together. Lessons bring levels
 * up to a limit set by the studies so far, and the next study opens further levels. A single
 * request checks, pays and then hands the new values to grow. For all tutors a plan is made first
 * against a running tally of costs, then either shown or paid in one sum.
 */
import { highestFirst } from '../../../src/core/highestFirst';
import {
  canLevel,
  canStudy,
  lessons,
  levelExp,
  missingExp,
  starRow,
  studyCost,
} from '../../../src/features/tutors/growth';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import type { Row } from '../../../src/templates/rows';
import { countOf, pay } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';
import { rememberUniversal } from './refund';
import { attributesOf, grow, growthOf, tutorOf } from './tutors';

const ALL = 0;
const DO = 1;
const { OPRATE_TUTOR, OPRATE_TUTOR_QUICK_UPGRADE, OPRATE_TUTOR_STAR } = OprateCode;

// With id 0 the number is no count of lessons but a switch: 1 carries the plan out, and other
// values only show it.
on('tutor_level', (player, { id, cost_num }) => {
  if (id === ALL) raiseAll(player, cost_num === DO);
  else raise(player, id, cost_num);
});

/** Gives a tutor so many lessons, at most those that take him to his next study. */
function raise(player: Player, id: number, count: number): void {
  const row = tutorOf(player, id);
  const [[item, gain]] = lessons();
  if (!row) return;
  const growth = growthOf(player, id);
  // With 250 exp missing and 100 from each lesson, 3 are enough, so a request for 10 takes and
  // charges 3.
  const needed = Math.min(count, Math.ceil(missingExp(row, growth, growth.exp) / gain));
  if (needed <= 0 || !pay(player, [item, needed])) return;
  let { lv, exp } = growth;
  exp += needed * gain;
  // Exp left over carries into the next level: 250 exp against needs of 100 and 120 gives two
  // levels and leaves 30.
  for (; canLevel(row, lv, growth.szLv) && exp >= levelExp(row.stars, lv); lv++)
    exp -= levelExp(row.stars, lv);
  grow(player, id, { lv, exp });
}

on('tutor_study', (player, { id }) => {
  const row = tutorOf(player, id);
  if (!row) return;
  const { lv, szLv } = growthOf(player, id);
  // A study is possible only once the levels of the present one are used up.
  if (canLevel(row, lv, szLv) || !canStudy(row, szLv, player.data.GetCompanyLv())) return;
  if (pay(player, studyCost(row.stars, szLv))) grow(player, id, { szLv: szLv + 1 });
});

on('tutor_star_level', (player, { id }) => {
  const row = tutorOf(player, id);
  if (!row) return;
  const before = growthOf(player, id);
  const after = { ...before, stars: before.stars + 1 };
  const step = starRow(row.stars, before.stars);
  const cost = starCost(player, row, step?.cost ?? 0);
  // There must be a row for the next star as well as the present one, so a tutor at the last star
  // is refused before anything is paid.
  if (!step || !starRow(row.stars, after.stars) || !pay(player, cost)) return;
  // The fourth entry of the cost is the number of universal parts; it is absent when his own parts
  // were enough.
  rememberUniversal(player, id, cost[3] ?? 0);
  const old = attributesOf(player, row, before);
  const attributes = attributesOf(player, row, after);
  grow(player, id, after);
  // Attributes go out as pairs of type and value: 10 and 20 become [0,10,1,20].
  const result = {
    id,
    lv: after.stars,
    attrs: attributes.flatMap((value, type) => [type, value]),
    add_attrs: attributes.flatMap((value, type) => [type, value - old[type]]),
  };
  player.tell(OPRATE_TUTOR, OPRATE_TUTOR_STAR, JSON.stringify(result));
});

/** Parts of his own contract first; universal ones make up for the rest. */
function starCost(player: Player, { fragment_id, compose_item }: Row<'tb_daoshi'>, need: number): number[] {
  // With 30 needed and 12 of his own, the cost is 12 own and 18 universal parts. If no universal
  // part exists for him, the full 30 are asked of his own.
  const own = Math.min(countOf(player, fragment_id), need);
  return own === need || !compose_item ? [fragment_id, need] : [fragment_id, own, compose_item, need - own];
}

// All at once.

interface Step {
  id: number;
  lv: number;
  new_lv: number;
  new_shenzao: number;
  exp: number;
}

function raiseAll(player: Player, isDone: boolean): void {
  const { steps, cost } = planFor(player);
  if (!isDone) {
    // The exp is needed only for carrying the plan out, so the answer leaves it out.
    const tutor_list = steps.map(({ exp, ...step }) => step);
    player.tell(OPRATE_TUTOR, OPRATE_TUTOR_QUICK_UPGRADE, JSON.stringify({ tutor_list, cost }));
  } else if (steps.length > 0 && pay(player, cost))
    for (const { id, new_lv: lv, new_shenzao: szLv, exp } of steps) grow(player, id, { lv, szLv, exp });
}

/** Takes those who guide an artist as far as the company's materials reach, the best ones first. */
function planFor(player: Player): { steps: Step[]; cost: number[] } {
  const spent = new Map<number, number>();
  // Reserves a cost in full or not at all. With 10 of an item in stock and 7 reserved, a further 4
  // are refused and the tally stays at 7.
  const spend = (cost: readonly number[]): boolean => {
    const items = cost.flatMap((item, i) => (i % 2 === 0 ? [[item, cost[i + 1]] as const] : []));
    const after = (item: number, count: number) => (spent.get(item) ?? 0) + count;
    if (items.some(([item, count]) => countOf(player, item) < after(item, count))) return false;
    for (const [item, count] of items) spent.set(item, after(item, count));
    return true;
  };
  // All tutors share one tally, so those earlier in the order have the first claim on the
  // materials. Tutors who gain neither a level nor a study are dropped.
  const steps = guides(player)
    .map((row) => stepOf(player, row, spend))
    .filter(({ id, lv, new_lv, new_shenzao }) => new_lv > lv || new_shenzao > growthOf(player, id).szLv);
  return { steps, cost: [...spent].flat() };
}

function guides(player: Player): Row<'tb_daoshi'>[] {
  const { tutors } = player;
  return TemplateStore.data.tb_daoshi
    .filter(({ id }) => tutorOf(player, id) && tutors.GetTutorSupportStarId(id - 1) > 0)
    .sort(
      highestFirst(
        ({ stars }) => stars,
        ({ id }) => tutors.GetTutorLv(id - 1),
      ),
    );
}

function stepOf(player: Player, row: Row<'tb_daoshi'>, spend: (cost: readonly number[]) => boolean): Step {
  // Alternates between levels and studies until one of them is neither possible nor affordable. A
  // level is bought whole, never in part.
  const [[item, gain]] = lessons();
  const before = growthOf(player, row.id);
  let { lv, szLv, exp } = before;
  for (;;) {
    if (canLevel(row, lv, szLv)) {
      const need = levelExp(row.stars, lv);
      // Exp that already covers the need costs no lessons, hence the lower bound of 0. With 30 of
      // 100 exp and 20 from each lesson, 4 are taken and 10 exp remain.
      const count = Math.max(Math.ceil((need - exp) / gain), 0);
      if (!spend([item, count])) break;
      exp += count * gain - need;
      lv++;
    } else if (canStudy(row, szLv, player.data.GetCompanyLv()) && spend(studyCost(row.stars, szLv))) szLv++;
    else break;
  }
  return { id: row.id, lv: before.lv, new_lv: lv, new_shenzao: szLv, exp };
}
