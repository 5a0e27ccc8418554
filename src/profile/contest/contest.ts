import { app } from '../../core/app';
import { readObject } from '../../core/readJson';
import { TextHelper } from '../../core/text/TextHelper';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';
import { AssetPath } from '../../ui/registry/AssetPath';

/** What both companies compare, by kind from 1. */
export const Duel = { ARTIST: 1, TUTOR: 2, STAFF: 3, FANS: 4, SALES: 5 } as const;
export const duelNames = ['', '能力最高艺人', '能力最高导师', '能力最高员工', '粉丝最高艺人', '唱片最高销量'];

/** How a duel ended. */
export interface DuelResult {
  readonly type: number;
  /** Who stood up for the player: an artist, a tutor or a member of the staff; 0 for the player himself. */
  readonly id: number;
  readonly my_val: number;
  readonly target_val: number;
  readonly result: number;
}

export interface ContestResult {
  /** 1 if the player has won. */
  readonly result: number;
  readonly fight_info: readonly DuelResult[];
}

export function readContest(text: string): ContestResult {
  const { result = 0, fight_info } = readObject(text) ?? {};
  return { result, fight_info: Array.isArray(fight_info) ? fight_info : [] };
}

export const currentScale = (): Row<'tb_qiye'> | null =>
  TemplateStore.getQiyeTempById(app.objectMgr.mainPlayerData.GetCompanyScale());

/** Name and head of the companies. */
export const ownName = (): string => TextHelper.getPlayerName(app.objectMgr.mainPlayerData.GetName());
export const rivalHead = ({ match_head }: Row<'tb_qiye'>): string =>
  `${AssetPath.ui}q_head/${match_head}.jpg`;
