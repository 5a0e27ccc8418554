import { app } from '../../../core/app';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { StringUtil } from '../../../core/text/StringUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import { SystemId } from '../../../ui/registry/SystemId';
import { isOpen } from '../../../ui/root/gates';
import type { Tutor } from '../Tutor';
import type { CollectionItem } from './CollectionItem';
import type { CollectionSet } from './sets';

// What tutors wear, and what they could wear.

/** The places that the pages show. There is a fifth one, which only counts. */
export const PLACES = [0, 1, 2, 3];

export const GOOD = '#3fa02c';
export const BAD = '#d8484a';

export const isCollectionSystemOpen = (): boolean => isOpen(SystemId.SYS_CANGPIN);

const fitting = (tutor: Tutor, place: number): CollectionItem[] =>
  app.collectionMgr.getCpListWear(tutor, place, true);

/** Whether an open place is empty that he has something for. */
export function canFill(tutor: Tutor, place: number): boolean {
  if (!tutor.isPlaceOpen(place)) return false;
  const worn = tutor.getCpList();
  return !worn[place]?.id && fitting(tutor, place).some((one) => !worn.includes(one));
}

/** Whether a place could hold something, or something of a higher quality than it holds. */
export function hasBetter(tutor: Tutor): boolean {
  const worn = tutor.getCpList();
  return PLACES.some((place) => {
    const own = worn[place];
    if (!own?.id) return canFill(tutor, place);
    return tutor.isPlaceOpen(place) && fitting(tutor, place).some(({ star }) => star > own.star);
  });
}

/** Whether he could fill a place, or what he wears could grow. */
export function hasWork(tutor: Tutor): boolean {
  const { collectionMgr } = app;
  const worn = tutor.getCpList();
  return PLACES.some((place) => canFill(tutor, place) || (!!worn[place]?.id && canGrow(worn[place].index)));

  function canGrow(record: number): boolean {
    return collectionMgr.getUpLevelStateByIndex(record) || collectionMgr.getUpStageStateByIndex(record);
  }
}

/** The records of the best for each place, 0 where there is none. Of the same quality the strongest comes first. */
export const bestFor = (tutor: Tutor): number[] =>
  PLACES.map((place) => {
    if (!tutor.isPlaceOpen(place)) return 0;
    const list = fitting(tutor, place);
    const most = Math.max(...list.map(({ star }) => star));
    return list.find(({ star }) => star === most)?.index ?? 0;
  });

/** What a set gives; a page may colour its words. */
export function setText(
  { tips, attr_1: [type, value] }: CollectionSet,
  colors: readonly [name?: string, value?: string] = [],
  isPlain = false,
): string {
  return StringUtil.substitute(
    tips,
    HtmlUtil.addHtmlColor(app.collectionMgr.getAttrTypeByIndex(type), colors[0]),
    HtmlUtil.addHtmlColor(isPlain ? value : TextHelper.sampleNum(value), colors[1]),
  );
}

export const stateText = (isActive: boolean): string =>
  `(${HtmlUtil.addHtmlColor(isActive ? '已激活' : '未激活', isActive ? GOOD : BAD)})`;

export const setsText = (sets: readonly CollectionSet[]): string =>
  sets.length > 0
    ? sets.map((set) => setText(set) + stateText(true)).join('<br>')
    : '当穿戴的藏品中有互为羁绊藏品时，可激活藏品羁绊';
