import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';

// How collections grow: by levels with anything that is fed to them, by stages with copies of themselves. The pages show
// it, red dots tell of it, and the local server goes by it.

/** The row of what others learn from. It counts as a simple collection of the first level. */
export const BABY = 1;
const BABY_STAR = 2;
/** From this quality on the player is asked before a collection is consumed. */
export const PRECIOUS = 5;

/** A collection as far as its growth goes. */
export interface Growing {
  readonly star: number;
  readonly lv: number;
  readonly exp: number;
  readonly stage: number;
  readonly stageExp: number;
}

const config = () => TemplateStore.getDaoshi_configTempById(1);
const levelRow = (lv: number) => TemplateStore.getCangpin_levelTempById(lv);
const stageRow = (stage: number) => TemplateStore.getCangpin_shengjieTempById(stage);

export function valueAt({ attr, star_level }: Row<'tb_daoshi_cangpin'>, lv: number, stage: number): number {
  const grown = (levelRow(lv)?.total_attr ?? 0) * (config()?.cp_level_add[star_level - 1] ?? 0);
  return Math.floor(((attr + grown) * (100 + (stageRow(stage)?.add ?? 0))) / 100);
}

// Levels.

export const lastLevel = (): number => TemplateStore.data.tb_cangpin_level?.length ?? 0;
export const levelExp = (star: number, lv: number): number => levelRow(lv)?.[`need_exp_${star}`] ?? 0;
/** The district that the player needs to take a collection beyond a level. */
export const levelGate = (lv: number): number => levelRow(lv)?.jiequ ?? 0;

const totalExp = (star: number, lv: number): number => levelRow(lv)?.[`total_exp_${star}`] ?? 0;
const gathered = ({ star, lv, exp }: Growing) => (lv > 1 ? totalExp(star, lv - 1) : 0) + exp;

/** The first level from `lv` on that takes more than this, or that no one passes in the district. */
function levelFor(star: number, total: number, lv: number, district = Number.POSITIVE_INFINITY): number {
  const last = lastLevel();
  let level = lv;
  while (level < last && totalExp(star, level) <= total && levelGate(level) <= district) level++;
  return Math.min(level, last);
}

/** How far a collection comes with more experience. At the last level there is none left. */
export function levelAfter(one: Growing, added: number, district: number): { lv: number; exp: number } {
  const total = gathered(one) + added;
  const lv = levelFor(one.star, total, one.lv, district);
  const before = totalExp(one.star, lv) - levelExp(one.star, lv);
  return { lv, exp: lv < lastLevel() ? total - before : 0 };
}

/** What a collection is worth to another one, whatever it has cost itself. */
const feedValue = ({ star, lv, exp }: Growing): number =>
  (config()?.cp_add_exp[star - 1] ?? 0) +
  exp +
  (totalExp(star, lv) * (config()?.cp_conversion ?? 0)) / 10_000;

export const feedExp = (food: readonly Growing[]): number =>
  Math.floor(food.reduce((sum, one) => sum + feedValue(one), 0));
const babyValue = (): number => (config()?.cp_add_exp[BABY_STAR - 1] ?? 0) + totalExp(BABY_STAR, 1);
export const babyExp = (count: number): number => Math.floor(count * babyValue());

/**
 * What to feed to a collection: babies first, then the others in their order, until it reaches the last level or the
 * first one that nobody passes in the district. Sums run along: there may be many thousand babies.
 */
export function chooseFood<T extends Growing>(
  one: Growing,
  babies: number,
  food: readonly T[],
  district: number,
): { babies: number; food: T[] } {
  const start = gathered(one);
  const each = babyValue();
  let [count, chosen, worth, lv, wasStopped] = [0, 0, 0, one.lv, false];
  for (;;) {
    lv = levelFor(one.star, start + Math.floor(count * each) + Math.floor(worth), lv, district);
    if (lv >= lastLevel()) break;
    const isStopped = levelGate(lv) > district;
    if (isStopped && wasStopped) {
      if (chosen > 0) chosen--;
      else count--;
      break;
    }
    wasStopped = isStopped;
    if (count < babies) count++;
    else if (chosen < food.length) worth += feedValue(food[chosen++]);
    else break;
  }
  return { babies: count, food: food.slice(0, chosen) };
}

// Stages.

export const lastStage = (): number => TemplateStore.data.tb_cangpin_shengjie?.length ?? 0;
/** The copies that a stage takes; 0 behind the last one. */
export const stageExp = (stage: number): number => stageRow(stage)?.exp ?? 0;
/** The district that the player needs to reach a stage. */
export const stageGate = (stage: number): number => stageRow(stage)?.limit ?? 0;

/** How far a collection comes with so many copies. */
export function stageAfter(one: Growing, copies: number): { stage: number; exp: number } {
  let { stage, stageExp: exp } = one;
  if (copies === 0) return { stage, exp };
  exp += copies;
  for (let next = stage + 1; next <= lastStage(); next++) {
    if (exp < stageExp(next)) continue;
    stage = next;
    exp -= stageExp(next);
  }
  return { stage, exp };
}

/** Copies to feed to a collection, in their order, as far as the district allows. */
export function chooseCopies<T>(one: Growing, copies: readonly T[], district: number): T[] {
  let count = 0;
  for (;;) {
    const { stage } = stageAfter(one, count);
    if (stageGate(stage) > district) return copies.slice(0, Math.max(count - 1, 0));
    if (stage >= lastStage() || count >= copies.length) return copies.slice(0, count);
    count++;
  }
}
