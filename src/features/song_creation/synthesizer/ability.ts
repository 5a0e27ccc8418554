import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import type { ComposeInfo } from './synthesis';

/** The lowest grade that has a target of its own. */
const FIRST_GRADE = 3;
const MARKS = 5;

interface Singer {
  readonly starForce: number;
  readonly starTemp: Row<'tb_artist'> | null;
}

const config = () => TemplateStore.getChangpian_configTempById(1);

/** By how many per cent an artist is better in a place than alone: more if it asks for a genre that suits him. */
function abilityBonus({ starTemp }: Singer, genre: number, force_add: number): number {
  const isFit = genre > 0 && !!starTemp?.best.includes(genre);
  return force_add + (isFit ? (config()?.gqrh_agree_add ?? 0) : 0);
}

export const abilityIn = (singer: Singer, genre: number, force_add: number): number =>
  (singer.starForce * (100 + abilityBonus(singer, genre, force_add))) / 100;

/** The abilities that bring another turn of the mixing wheel each. */
export function abilityMarks({ gold_state, min_state }: ComposeInfo, scale: number): number[] {
  const row = TemplateStore.getLz2_guochangTempById(scale);
  const targets: readonly number[] = (gold_state ? row?.compound_ability_1 : row?.compound_ability_0) ?? [];
  const target = targets[Math.max(min_state - FIRST_GRADE, 0)] ?? 0;
  return Array.from({ length: MARKS }, (_, i) => (target * (config()?.gqrh_coefficient[i + 1] ?? 0)) / 100);
}

/** The turns that an ability earns, and how far it comes on a bar that goes from the first mark to the last. */
export function turnsOf(marks: readonly number[], ability: number): [turns: number, progress: number] {
  const reached = marks.filter((mark) => ability >= mark).length;
  const [from, to] = [marks[reached - 1], marks[reached]];
  const part = reached === 0 || to === undefined || to === from ? 0 : (ability - from) / (to - from);
  return [1 + reached, (Math.max(reached - 1, 0) + part) / (marks.length - 1)];
}
