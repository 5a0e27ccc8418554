import { readObject } from '../../../../../core/readJson';

/** A company that is put forward for a prize, with a record or an artist. */
export interface AwardNominee {
  readonly guid: string;
  readonly name: string;
  readonly head: string;
  readonly sex: number;
  /** What its boss wears. */
  readonly body: number;
  /** 0 for a company that is not named for an artist. */
  readonly starID: number;
  readonly starName: string;
  readonly cpID: number;
  readonly cpName: string;
  readonly cpSale: number;
  readonly isWinner: boolean;
  readonly compound_info: readonly number[] | null;
}

/** As the server sends them. A place without a company stays empty. */
export function readNominees(text: string): (AwardNominee | undefined)[] {
  const nominates = readObject(text)?.nominates;
  return (Array.isArray(nominates) ? nominates : []).map((sent) =>
    sent?.guid
      ? {
          guid: `${sent.guid}`,
          name: `${sent.name ?? ''}`,
          head: `${sent.head ?? ''}`,
          sex: sent.sex ?? 0,
          body: sent.body ?? 0,
          starID: sent.star_id ?? 0,
          starName: `${sent.star_name ?? ''}`,
          cpID: sent.id ?? 0,
          cpName: `${sent.music_name ?? ''}`,
          cpSale: sent.sale ?? 0,
          isWinner: !!sent.win_flag,
          compound_info: sent.compound_info ?? null,
        }
      : undefined,
  );
}

/** The light passes all cards so often before it may stop, and once more until it must. */
const PASSES = 7;

/** Whether the light stops after a step, on a card that may be the winner's. */
export const stopsAt = (step: number, cards: number, isWinner: boolean): boolean =>
  step >= PASSES * cards && (isWinner || step >= (PASSES + 1) * cards - 1);
