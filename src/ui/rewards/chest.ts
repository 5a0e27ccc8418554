import { TextHelper } from '../../core/text/TextHelper';
import type { ViewOf } from '../../engine';
import { ItemData } from '../../objects/player/ItemData';
import { PlayerData } from '../../objects/player/PlayerData';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';
import { AssetPath } from '../registry/AssetPath';

const { ui, icon } = AssetPath;

/** What happens to the chest: the reveal opens it; what follows comes out of the open chest. */
export const ChestState = { WAITING: 0, FIRST: 1, SUMMARY: 2, CHANGE: 3, FURTHER: 4 } as const;
export type ChestState = (typeof ChestState)[keyof typeof ChestState];

const { FIRST, SUMMARY, CHANGE, FURTHER } = ChestState;

export interface ChestItem {
  item: Row<'tb_item'>;
  count: number;
  /** The quality that its frame shows. */
  frame: number;
}

const NAME_WIDTH = 12;

/**
 * What is in a chest: [id, count, id, count …] or, in the special layout, [id, count, step …], where the step says what
 * the frame shows. Things that nobody knows are left out.
 */
export function readChest(list: readonly number[], isSpecial = false): ChestItem[] {
  const items: ChestItem[] = [];
  for (let i = 0; i < list.length; i += isSpecial ? 3 : 2) {
    const item = TemplateStore.getItemTempById(list[i]);
    if (!item) continue;
    const step = list[i + 2] + (item.type === ItemData.ITEM_TYPE_EQUIP ? 2 : 0);
    items.push({ item, count: list[i + 1], frame: isSpecial ? step : item.quality });
  }
  return items;
}

/** Shows a thing out of a chest; records have a cover. */
export function showChestItem(
  { image_item, img_quality, view_cp }: ViewOf<'component.T_HDWP2UI' | 'T_HDWP2#view_itemUI'>,
  { item, frame }: ChestItem,
): void {
  const record =
    item.type === ItemData.ITEM_TYPE_RECORD ? TemplateStore.getChangpianTempById(item.pos) : null;
  image_item.visible = !record;
  view_cp.visible = !!record;
  if (record) view_cp.img_head.skin = `${icon}${record.icon}.jpg`;
  else image_item.skin = `${icon}${item.icon}.png`;
  img_quality.skin = `${ui}tongyong/pzk_${frame}.png`;
}

export const nameOf = ({ item }: ChestItem): string => TextHelper.getLimitStr(item.name, NAME_WIDTH);

/** Income is counted by the minute and shown by the hour. */
export const countOf = ({ item, count }: ChestItem): string =>
  TextHelper.sampleNum(item.id === PlayerData.MONEY_TYPE_SPEED ? 60 * count : count);

/** The state in which the next thing is shown. */
export const revealState = (before: ChestState): ChestState =>
  before === FIRST || before === FURTHER ? FURTHER : FIRST;

export interface Tap {
  state: ChestState;
  /** Whether the tap came right after another one. */
  isDouble: boolean;
  /** Whether the animation of the state still runs. */
  isMoving: boolean;
  /** Whether another chest waits. */
  hasNext: boolean;
}

export type TapAction = 'summary' | 'finish' | 'claim' | 'reveal' | 'close';

/** What a tap does: the first rule that fits. */
const rules: readonly [action: TapAction, fits: (tap: Tap) => boolean][] = [
  ['summary', ({ state, isDouble }) => isDouble && (state === FIRST || state === FURTHER)],
  ['finish', ({ state, isMoving }) => isMoving && state !== ChestState.WAITING],
  ['claim', ({ state, hasNext }) => state === SUMMARY && hasNext],
  ['reveal', ({ state }) => state === FIRST || state === FURTHER],
  ['close', ({ state }) => state === SUMMARY],
];

export const tapAction = (tap: Tap): TapAction | undefined => rules.find(([, fits]) => fits(tap))?.[0];

/** The animation of each state. */
export const animations = {
  [FIRST]: 'ani_open',
  [SUMMARY]: 'ani_total',
  [CHANGE]: 'ani_change',
  [FURTHER]: 'ani_next',
} as const;

/** What the animations still have to tell before they end. */
export const labelsOf: Readonly<Record<ChestState, readonly string[]>> = {
  [ChestState.WAITING]: [],
  [FIRST]: ['box_open', 'wp_end'],
  [SUMMARY]: [],
  [CHANGE]: ['change_box', 'qh_end'],
  [FURTHER]: ['wp_end'],
};
