import type { Tutor } from '../../Tutor';
import type { CollectionItem } from '../CollectionItem';

/** What becomes of a worn collection. */
export interface NewState {
  readonly tutor_pos: number;
  readonly lv: number;
  readonly jieji: number;
}

/** What the server would do. */
export interface DevourAnswer {
  readonly wear_list?: readonly NewState[];
  readonly baby_num?: number;
  /** Records that would be consumed. */
  readonly index_list?: readonly number[];
}

export interface Change {
  readonly old: CollectionItem;
  readonly new: NewState;
}
export interface Cost {
  readonly isBaby: boolean;
  readonly baby_num: number;
  readonly index: number;
}

export interface DevourPlan {
  readonly arr_cp: readonly Change[];
  readonly arr_cost: readonly Cost[];
  /** The records out of which the server could choose: nothing that came later is consumed. */
  readonly offered: readonly number[];
}

const listOf = <T>(value: readonly T[] | undefined): readonly T[] => (Array.isArray(value) ? value : []);

export function planOf(tutor: Tutor, answer: DevourAnswer, offered: readonly number[]): DevourPlan {
  const states = listOf(answer.wear_list);
  const baby_num = Number(answer.baby_num) || 0;
  const items = listOf(answer.index_list).map((index): Cost => ({ isBaby: false, baby_num: 0, index }));
  return {
    arr_cp: tutor.getCpList().flatMap((old, place) => {
      const state = states.find(({ tutor_pos }) => tutor_pos === place);
      return old.id && state ? [{ old, new: state }] : [];
    }),
    arr_cost: baby_num > 0 ? [{ isBaby: true, baby_num, index: 0 }, ...items] : items,
    offered,
  };
}
