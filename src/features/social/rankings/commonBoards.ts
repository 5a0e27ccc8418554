import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { SharedDefs } from '../../../objects/SharedDefs';

/** A ranking of another feature. */
export interface CommonBoard {
  readonly type: number;
  /** What counts, and the picture with the title. */
  readonly keyword: string;
  readonly title: string;
}

const { RANK_TYPE_MDJY, RANK_TYPE_MRTZ, RANK_TYPE_CWEI, RANK_TYPE_SYYC, RANK_TYPE_MOUNT } = SharedDefs;

/** By the number that whoever opens the page tells it. */
export const commonBoards: readonly CommonBoard[] = [
  { type: RANK_TYPE_MDJY, keyword: '门店总销量', title: 'bt_xlpm' },
  { type: RANK_TYPE_MRTZ, keyword: '挑战进度', title: 'bt_tzpm' },
  { type: RANK_TYPE_CWEI, keyword: '最高分数', title: 'bt_fspm' },
  { type: RANK_TYPE_SYYC, keyword: '今日获得应援棒', title: 'bt_ycpm' },
  { type: RANK_TYPE_MOUNT, keyword: '赛事积分', title: 'bt_dwpm' },
];

/** Rankings by division tell points beside it. */
export const isByDivision = (type: number): boolean => type === RANK_TYPE_MOUNT;

/** How values are written that are no plain numbers, by the type of their ranking. */
const writers: Readonly<Record<number, (value: number) => string | undefined>> = {
  [RANK_TYPE_MRTZ]: (value) => (value > 0 ? app.pveMgr.getChanllengeRateById(value) : undefined),
};

/** The value of a place; undefined if there is none. */
export const writtenValue = (type: number, value: number): string | undefined =>
  (writers[type] ?? TextHelper.sampleNum)(value);
