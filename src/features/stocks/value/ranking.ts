import { app } from '../../../core/app';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { isMe } from '../../../objects/player/isMe';
import { UIColor } from '../../../ui/registry/UIColor';
import { byPlace, levelOf } from './levels';

/** A company in the ranking of market values. */
export interface ListedRankRow {
  readonly guid: string;
  readonly head: string;
  readonly name: string;
  readonly val: number;
}

/** The player's place from 1, 0 without one. */
export const ownPlace = (ranks: readonly ListedRankRow[]): number =>
  ranks.findIndex(({ guid }) => isMe(guid)) + 1;

/** How much more a company at a place gains, in percent, as the player's level has it. */
export const bonusAt = (place: number): number => byPlace(levelOf(app.player)?.personnel_add ?? [], place);

export const bonusText = (place: number): string =>
  HtmlUtil.addHtmlColor(`+${bonusAt(place)}%`, UIColor.COLOR_GREEN);
