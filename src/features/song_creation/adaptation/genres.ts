import { app } from '../../../core/app';
import type { OwnedRecord } from '../../recording/records/OwnedRecord';

type ByGenre = Readonly<Record<number, readonly OwnedRecord[]>>;

/** The genres of each tab. On the first one are songs that the company has begun with, and those of its own artists. */
const tabs: readonly (readonly number[])[] = [[], [1, 8], [2, 3], [4, 6], [5, 7]];
export const TABS = tabs.map((_, tab) => tab);

const isFavourite = ({ starLv, temp }: OwnedRecord): boolean =>
  starLv > 1 || (!!temp!.only_stars && app.starMgr.isHaveStarById(temp!.only_stars));

export const recordsOf = (songs: ByGenre, tab: number): OwnedRecord[] =>
  tab === 0
    ? Object.values(songs).flat().filter(isFavourite)
    : tabs[tab].flatMap((genre) => songs[genre] ?? []);

/** Something can be done: the player has not looked at the song yet, or can pay for its next star. */
export const isWaiting = (record: OwnedRecord): boolean => record.isNewRecord || record.isCanUpgrade;
