import { readObject } from '../../../core/readJson';
import { headOf } from '../../../ui/display/headPicture';
import { ENTER_MUSIC_RECORD_COUNT, SingerFight, SingerPlayer, type SingerRecord } from './contest';

/** A record as the server sends it. */
export interface EnteredRecord {
  readonly id: number;
  readonly name: string;
  readonly sale: number;
  readonly compound_info?: readonly number[];
}

/** The knock-out of a day. */
export interface Bracket {
  readonly resultInfo: SingerPlayer[];
  readonly battleInfo: SingerFight[][];
  /** What the player has entered. */
  readonly myBattleRecords: readonly EnteredRecord[];
  /** The player's place among the sales of the day. */
  readonly myPJRank: number;
  /** How far he has come, -1 if he does not take part. */
  readonly myRound: number;
  /** Whose rewards apply. */
  readonly district: number;
}

/** A round in one list, or in two halves. */
const WHOLE_ROUNDS = 5;
const listOf = (value: unknown): any[] => (Array.isArray(value) ? value : []);

/** The player's own fight comes first. */
export const orderSort = (a: SingerFight, b: SingerFight): number => b.order - a.order;

/** What the server tells of the knock-out; nothing if it tells of none. */
export function readBracket(data: string, own: { guid: string; sex: number }): Bracket | undefined {
  const answer = readObject(data);
  if (!answer) return undefined;
  const ranks: Record<string, any> = answer.ranks ?? {};
  const resultInfo = Object.entries(ranks).map(([guid, sent]) => {
    const player = companyOf(guid, sent);
    player.round = sent?.round ?? 0;
    return player;
  });
  const rounds = listOf(answer.round_infos);
  const isHalved = rounds.length > WHOLE_ROUNDS;
  let myBattleRecords: readonly EnteredRecord[] | undefined;
  const battleInfo = rounds.map((round, list) =>
    listOf(round?.fights)
      .map((sent, i) => {
        const fight = new SingerFight();
        fight.round = isHalved ? Math.floor(list / 2) : list;
        fight.isSpecial = isHalved ? list === 8 : list === 4 && i === 1;
        fight.winner = sent.win;
        fight.player1 = fighterOf(sent.player1, sent.win === 1, own);
        fight.player2 = fighterOf(sent.player2, sent.win === 2, own);
        if (fight.player1.guid === own.guid || fight.player2.guid === own.guid) {
          const { records } = fight.player1.guid === own.guid ? sent.player1 : sent.player2;
          myBattleRecords ??= listOf(records);
          ownFirst(fight, own.guid);
        }
        return fight;
      })
      .sort(orderSort),
  );
  return {
    resultInfo,
    battleInfo,
    myBattleRecords: myBattleRecords ?? [],
    myPJRank: answer.player_ranks?.[own.guid] ?? 0,
    myRound: resultInfo.find(({ guid }) => guid === own.guid)?.round ?? -1,
    district: answer.jiequ ?? 0,
  };
}

/** In a fight of his own the player always is the first of the two. */
export function ownFirst(fight: SingerFight, guid: string): void {
  fight.isMain = true;
  fight.order = 1;
  if (fight.player2.guid !== guid) return;
  [fight.player1, fight.player2] = [fight.player2, fight.player1];
  fight.winner = 3 - fight.winner;
}

function companyOf(guid: string, sent: any): SingerPlayer {
  const player = new SingerPlayer();
  player.guid = guid;
  player.head = headOf(guid, `${sent?.head ?? ''}`);
  player.name = `${sent?.name ?? ''}`;
  player.totalSale = sent?.total_sale ?? 0;
  return player;
}

function fighterOf(sent: any, isWinner: boolean, own: { guid: string; sex: number }): SingerPlayer {
  const guid = `${sent?.guid ?? ''}`;
  const player = companyOf(guid, sent);
  player.vip = sent?.vip ?? 0;
  player.sex = guid === own.guid ? own.sex : (sent?.sex ?? 0);
  player.body = sent?.body ?? 0;
  player.isWinner = isWinner;
  listOf(sent?.records)
    .slice(0, ENTER_MUSIC_RECORD_COUNT)
    .forEach((record, i) => {
      if (record) fill(player.records[i], record);
    });
  return player;
}

export function fill(record: SingerRecord, { id, name, sale, compound_info }: Partial<EnteredRecord>): void {
  record.id = id ?? 0;
  record.name = name ?? '';
  record.sale = sale ?? 0;
  record.compound_info = compound_info ?? null;
}
