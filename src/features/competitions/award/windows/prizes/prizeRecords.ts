import { readObject } from '../../../../../core/readJson';

/** How the player has done with a prize: it is still to come, he was not named, he was, or he has won. */
export const Outcome = { OPEN: 0, MISSED: 1, NAMED: 2, WON: 3 } as const;

const texts = ['尚未进行评奖', '未入围', '入围：', '获奖：'];
const MOST = 5;

/** One of the prizes of the day. */
export class PrizeThemeRecord {
  guid = '';
  /** Of its theme. */
  id = 0;
  eventID = 0;
  starName = '';
  cpName = '';
  state: number = Outcome.OPEN;

  get stateStr(): string {
    return texts[this.state];
  }
}

export interface Prize {
  readonly theme: number;
  readonly event: number;
  readonly isGiven: boolean;
}

/** The prizes of the day with how the player has done, out of what the server tells of his nominations. */
export function prizeRecords(prizes: readonly Prize[], answer: string, guid: string): PrizeThemeRecord[] {
  const nominates = readObject(answer)?.nominates;
  const own = (Array.isArray(nominates) ? nominates : [])
    .slice(0, MOST)
    .filter((one) => `${one?.guid}` === guid);
  return prizes.map(({ theme, event, isGiven }) => {
    const record = new PrizeThemeRecord();
    record.id = theme;
    record.eventID = event;
    if (!isGiven) return record;
    const named = own.find(({ theme_id }) => theme_id === theme);
    record.state = named ? (named.win_flag ? Outcome.WON : Outcome.NAMED) : Outcome.MISSED;
    if (!named) return record;
    record.guid = guid;
    record.cpName = `${named.music_name ?? ''}`;
    record.starName = `${named.star_name ?? ''}`;
    return record;
  });
}
