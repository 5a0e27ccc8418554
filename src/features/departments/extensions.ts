import { app } from '../../core/app';
import { StringUtil } from '../../core/text/StringUtil';
import { TextHelper } from '../../core/text/TextHelper';
import { extensionOf } from '../../objects/company/extensionOf';
import { incomeWith } from '../../objects/company/furnishing';
import { PlayerData } from '../../objects/player/PlayerData';
import type { Row } from '../../templates/rows';
import { QuestType } from '../../ui/registry/QuestType';
import { currentQuest } from '../../ui/root/gates';
import { departments } from './departments';

/** The last extension of a department. */
export const MAX_EXTENSION = 35;
const FULL = 100;

/** Whether the main quest is about the extension of this department. */
export function isExtensionWanted(type: number): boolean {
  const quest = currentQuest();
  return quest?.type === QuestType.EXTENSION && quest.extra === type;
}

export const starsOf = (type: number): number => extensionOf(type)?.star ?? 0;

/** Whether the next extension brings a star. */
export const isStarStep = ({ proportion }: Row<'tb_bumen_build'>): boolean => proportion === FULL;
export const isLast = (row: Row<'tb_bumen_build'>): boolean => row.id >= MAX_EXTENSION && isStarStep(row);

export const costOf = (type: number, row: Row<'tb_bumen_build'>): readonly number[] =>
  row[`cost${type}`] ?? [];
export const effectOf = (type: number, row: Row<'tb_bumen_build'>): number | readonly number[] =>
  row[`add_${type}`] ?? 0;

/** What an extension improves, once the player knows the system that it is for. */
export function effectText(type: number, row: Row<'tb_bumen_build'>): string {
  const { system, effect } = departments[type];
  if (system && !app.guideMgr.getSysComplete(system)) return '';
  return StringUtil.substitute(effect, amount(type, effectOf(type, row)));
}

function amount(type: number, value: number | readonly number[]): string {
  // [kind, thousandths of the usual amount]
  if (typeof value !== 'number') return `${(value[1] - 1000) / 10}%`;
  return type === PlayerData.BM_TYPE_GGB ? `${value / 10}` : TextHelper.sampleNum(value);
}

// What a department earns and can do, `more` than now.

export const incomeText = (type: number, more = 0): string =>
  `效益加成：${TextHelper.sampleNum(60 * incomeWith(app.player, type, more))}/时`;

export const abilityText = (type: number, more = 0): string =>
  `部门能力：${TextHelper.sampleNum(app.player.GetBuMenFight(type - 1) + more)}`;
