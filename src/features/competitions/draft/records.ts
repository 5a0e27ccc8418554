import { app } from '../../../core/app';
import { highestFirst } from '../../../core/highestFirst';
import { readObject } from '../../../core/readJson';

const PLACES = Array.from({ length: 10 }, (_, i) => i);

/** Who has begun a fight. */
export const Side = { ATTACK: 1, DEFENCE: 2 } as const;

/** A challenge as it has ended, told from the player's side. */
export interface DraftRecord {
  readonly time: number;
  readonly type: number;
  /** 1 if the player has won. */
  readonly result: number;
  readonly target_name: string;
  readonly old_rank: number;
  readonly new_rank: number;
}

/** The last challenges, the newest first. */
export const draftRecords = (): DraftRecord[] =>
  PLACES.map((i) => readObject(app.player.GetDraftRecord(i)))
    .filter((record): record is DraftRecord => record !== undefined)
    .sort(highestFirst(({ time }) => time));

/** Only a victory of whoever attacks changes places. */
export function rankText({ type, result, old_rank, new_rank }: DraftRecord): string {
  const isWon = result === 1;
  const hasMoved = isWon === (type === Side.ATTACK) && new_rank !== old_rank;
  return hasMoved ? `排名${isWon ? '上升' : '下降'}至${new_rank}名` : '排名不变';
}
