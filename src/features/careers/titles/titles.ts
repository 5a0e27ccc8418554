import { totalOf } from '../../../core/pairs';
import { StringUtil } from '../../../core/text/StringUtil';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { AssetPath } from '../../../ui/registry/AssetPath';

/** The level that an artist has in a kind of prestige. Kinds count from 1. */
export type PrestigeOf = (type: number) => number;
export type Title = Row<'tb_star_title'>;

/** The item that raises a prestige. */
export const CERTIFICATE = 172;
/** Stands for all kinds together where a title asks for prestige. */
const ALL = 0;
const HELPFUL = [1, 2, 3];

/** The kinds of prestige, from 1. */
export function prestigeTypes(): number[] {
  const count = Math.max(0, ...(TemplateStore.data.tb_star_prestige ?? []).map((row) => row?.type ?? 0));
  return Array.from({ length: count }, (_, i) => i + 1);
}

export const totalPrestige = (prestigeOf: PrestigeOf): number =>
  prestigeTypes().reduce((sum, type) => sum + prestigeOf(type), 0);

const needsOf = ({ title_id }: Title): [type: number, level: number][] =>
  Array.from({ length: Math.floor(title_id.length / 2) }, (_, i) => [title_id[2 * i], title_id[2 * i + 1]]);

export const titleAfter = ({ id }: Title): Title | null => TemplateStore.getStar_titleTempById(id + 1);

/** Whether somebody is well enough thought of for the title that follows. */
export function isPrestigeMet(title: Title, prestigeOf: PrestigeOf): boolean {
  return (
    titleAfter(title) !== null &&
    needsOf(title).every(
      ([type, level]) => (type === ALL ? totalPrestige(prestigeOf) : prestigeOf(type)) >= level,
    )
  );
}

/** Whether a title lets a prestige of this level grow. */
export function allowsRaise(title: Title | null, type: number, level: number): boolean {
  const limits = title ? needsOf(title).filter(([needed]) => needed === ALL || needed === type) : [];
  return limits.length > 0 && limits[limits.length - 1][1] > level;
}

/** The level up to which red dots ask the player to raise a prestige; none if the title does not care for it. */
export function remindedLevel(title: Title, type: number): number | undefined {
  const needs = needsOf(title);
  const own = needs.find(([needed]) => needed === type) ?? needs[0];
  return own && (own[0] === type || own[0] === ALL) ? own[1] : undefined;
}

/** By how many per cent somebody's prestige helps with something, by `PrestigeEffect`. */
export function prestigeBonus(prestigeOf: PrestigeOf, kind: number): number {
  let sum = 0;
  for (const type of HELPFUL) {
    sum += totalOf(TemplateStore.getStar_prestige_sort(type, prestigeOf(type))?.effect, kind);
  }
  return sum;
}

/** What a title does for an artist. */
export const effectOf = ({ effect, skill }: Title): string =>
  StringUtil.substitute(effect, skill[1], skill[3]);

export const titlePicture = ({ icon }: Title): string => `${AssetPath.ui}chengjiu/${icon}.png`;
