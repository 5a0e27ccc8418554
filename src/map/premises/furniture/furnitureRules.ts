/*
 * Answers questions about pieces of furniture: whether one is owned, placed or unlocked, in what
 * order the shop offers them, and how their gains read. The answers are computed anew from the
 * templates, the buildings and the current player at each call, so there is no state here to keep
 * up to date.
 */
import { app } from '../../../core/app';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import { hourlyGain } from '../../../objects/company/furnishing';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';

export const allFurniture = (): readonly Row<'tb_zhuangxiu'>[] => TemplateStore.data.tb_zhuangxiu ?? [];

/**
 * A department without a building counts as level 0 and so as not built.
 */
export const isBuilt = (department: number): boolean =>
  (app.gameMgr.getBuildingByType(department)?.level ?? 0) > 0;

export const isOwned = ({ id }: Row<'tb_zhuangxiu'>): boolean => !!app.player.GetBuildFurnitureFlag(id);
export const isPlaced = ({ id }: Row<'tb_zhuangxiu'>): boolean => !!app.player.isUseFurniture(id);

export const hasScaleFor = ({ open }: Row<'tb_zhuangxiu'>): boolean =>
  app.player.GetCompanyScale() >= open[0];
/**
 * open holds two thresholds, company scale and listed id, and both must be met: with [1, 3] a
 * piece stays locked at scale 2 until the listed id reaches 3.
 */
export const isUnlocked = (furniture: Row<'tb_zhuangxiu'>): boolean =>
  hasScaleFor(furniture) && app.player.GetListedId() >= furniture.open[1];

/** What the shop offers, for one department or with type 0 for all: what can be had comes first, the cheapest first. */
export function shopOffer(department: number): Row<'tb_zhuangxiu'>[] {
  // The weights rank lock before ownership, then quality, then id, as long as quality stays below
  // 10 and ids below 1000. An unlocked, unowned piece 1 of quality 2 gets 200000 + 10000 - 2000 -
  // 1 = 207999.
  const score = (furniture: Row<'tb_zhuangxiu'>) =>
    (isUnlocked(furniture) ? 200000 : 100000) +
    (isOwned(furniture) ? 0 : 10000) -
    1000 * furniture.quality -
    furniture.id;
  return allFurniture()
    .filter(
      ({ cost, build_type: type }) => cost?.length > 0 && isBuilt(type) && [0, type].includes(department),
    )
    .map((furniture) => ({ furniture, score: score(furniture) }))
    .sort((one, other) => other.score - one.score)
    .map(({ furniture }) => furniture);
}

export const pictureOf = ({ show }: Row<'tb_zhuangxiu'>): string => `${AssetPath.ui}zhuangxiu_jj/${show}.png`;

const green = (text: string) => HtmlUtil.addHtmlColor(text, UIColor.COLOR_DARK_GREEN);
export const placingEffect = ({ add_show }: Row<'tb_zhuangxiu'>): string =>
  `放置效益${green(`+${add_show}%`)}`;
export const buyingEffect = ({ build_type, add }: Row<'tb_zhuangxiu'>): string =>
  `购买效益${green(`+${TextHelper.sampleNum(hourlyGain(app.player, build_type, add))}/时`)}`;
