import { highestFirst } from '../../../core/highestFirst';
import { readList } from '../../../core/readJson';
import { isMe } from '../../../objects/player/isMe';
import { headOf } from '../../../ui/display/headPicture';

/** A company in the knock-out, as the server tells of it. */
interface Told {
  readonly guid?: string;
  readonly head?: string;
  readonly name?: string;
  readonly force?: number;
  readonly sex?: number;
  readonly body?: number;
}

export class DraftMatchPlayer {
  readonly guid: string;
  readonly head: string;
  readonly name: string;
  readonly force: number;
  readonly sex: number;
  readonly body: number;

  constructor({ guid = '', head = '', name = '', force = 0, sex = 0, body = 0 }: Told = {}) {
    this.guid = guid;
    this.head = headOf(guid, head);
    this.name = name;
    this.force = force;
    this.sex = sex;
    this.body = body;
  }

  isMainPlayer(): boolean {
    return isMe(this.guid);
  }
  isRobot(): boolean {
    return this.guid.includes('robot');
  }
}

export class DraftMatchPair {
  constructor(
    /** The stage in which they meet. */
    readonly stage: number,
    /** Group and place in it count from 1. */
    readonly group: number,
    readonly index: number,
    readonly player1: DraftMatchPlayer,
    readonly player2: DraftMatchPlayer,
    /** 1 or 2, 0 while nobody has won. */
    readonly winner: number,
  ) {}

  hasMainPlayer(): boolean {
    return this.player1.isMainPlayer() || this.player2.isMainPlayer();
  }
}

/** A place in the final standings. */
export interface DraftRankEntry {
  readonly rank: number;
  readonly player: DraftMatchPlayer;
}

interface ToldMatch {
  readonly player_1?: Told;
  readonly player_2?: Told;
  readonly winner?: number;
}

/** The rounds of the knock-out with the matches of their groups. Those without any do not count. */
export function readRounds(text: string): DraftMatchPair[][][] {
  return readList<ToldMatch[][] | null>(text)
    .filter((round) => !!round?.length)
    .map((round, i) =>
      round!.map((group, g) =>
        group.map(
          ({ player_1, player_2, winner = 0 }, m) =>
            new DraftMatchPair(
              2 * (i + 1),
              g + 1,
              m + 1,
              new DraftMatchPlayer(player_1),
              new DraftMatchPlayer(player_2),
              winner,
            ),
        ),
      ),
    );
}

export const readStandings = (text: string): DraftRankEntry[] =>
  readList<Told>(text).map((told, i) => ({ rank: i + 1, player: new DraftMatchPlayer(told) }));

/** The player's own match comes first, then the highest number. */
export const ownFirst = (group: readonly DraftMatchPair[] = []): DraftMatchPair[] =>
  [...group].sort(highestFirst((match) => (match.hasMainPlayer() ? group.length + 1 : match.index)));
