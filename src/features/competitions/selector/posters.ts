/*
 * Turns the wish of a poster into a picture, the data for an artist's card and a sentence. A wish
 * is the pair that `wishOf` cuts from the store's requirement: the kind, 1 for identity or 2 for
 * genre, and the value wanted. An empty pair stands for no wish, and the functions here accept it.
 */
import { app } from '../../../core/app';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { StringUtil } from '../../../core/text/StringUtil';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getMusicLabelSkin } from '../../../ui/display/pictures';
import { getMusicLabel, getProfessionByPos } from '../../../ui/display/texts';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';
import type { StarData } from '../../artists/StarData';
import type { Poster } from './LineupStarCell';
import { publicityOf, type SelectRequest, wishOf } from './selectSources';

// The artists on the posters before a record store.

const [IDENTITY, GENRE] = [1, 2];

/** The picture of what a poster asks for, "" for nothing. */
export function wishPicture([kind, value]: readonly number[]): string {
  // [1, 3] gives the picture tu_sf3.png, [2, 3] the skin of genre 3, and an empty pair "".
  if (kind === IDENTITY) return `${AssetPath.ui}tongyong/tu_sf${value}.png`;
  return kind === GENRE ? getMusicLabelSkin(value) : '';
}

export function posterOf(star: StarData, request: SelectRequest): Poster {
  const wish = wishOf(request);
  const [kind, value] = wish;
  const { identity = 0, best = [] } = star.starTemp ?? {};
  // The number of the store that he advertises. If no store has that number, `elsewhere` becomes
  // "".
  const store = app.pveMgr.isXuanChuan(star.starId, request.store ?? 0);
  // With wish [1, 3] only an artist of identity 3 suits, with [2, 5] one whose `best` includes 5.
  // Without a wish everybody suits, so no card turns grey.
  return {
    bonus: publicityOf(star, request),
    wish: wishPicture(wish),
    asksGenre: kind === GENRE,
    suits: kind === IDENTITY ? identity === value : kind !== GENRE || best.includes(value),
    elsewhere: TemplateStore.getMdjy_shopTempById(store)?.name ?? '',
  };
}

export function wishText([kind, value]: readonly number[]): string {
  // Covers both an empty pair and a kind of 0.
  if (!kind) return '当前位置无额外加成';
  const name = kind === IDENTITY ? getProfessionByPos(value) : getMusicLabel(value);
  const add = TemplateStore.getMdjy_configTempById(1)?.publicize_add ?? 0;
  return StringUtil.substitute(
    '放置{0}艺人，门店效益+{1}',
    HtmlUtil.addHtmlColor(name, UIColor.COLOR_ORANGE),
    HtmlUtil.addHtmlColor(`${add}%`, UIColor.COLOR_DARK_GREEN),
  );
}
