import { app } from '../../core/app';
import { readObject } from '../../core/readJson';
import type { MessageRecord } from '../../net/protocol/codec';
import { ObjectManager } from '../../objects/sync/ObjectManager';

/** A company in the ranking of sales, as the server sends it. The id is that of its object, without the kind. */
interface RankRow {
  guid: string;
  name: string;
  head: string;
  sex: number;
  total_sale: number;
  vip: number;
  jiequ: number;
}

/** A company in the ranking, as it is shown. */
export interface SingerRankInfo {
  name: string;
  head: string;
  sex: number;
  totalSale: number;
  jq: number;
  vip: number;
  rank: number;
  isRobot: boolean;
}

/** Whom the player overtakes with a sale. */
export class SalesRank {
  /** The player's new place, and the company that he has just overtaken. */
  mine: SingerRankInfo | null = null;
  other: SingerRankInfo | null = null;
  private rows: RankRow[] = [];
  /** The player's place before the sale, 0 for none. */
  private old = 0;

  clear(): void {
    this.mine = null;
    this.other = null;
    this.rows = [];
    this.old = 0;
  }

  take({ data }: MessageRecord<'pingjiang_ranks'>): void {
    const ranks = readObject(data)?.ranks;
    this.rows = Array.isArray(ranks) ? ranks.filter(isRow).sort(bySale) : [];
    this.old = this.place;
  }

  sell(sale: number): void {
    this.mine = null;
    this.other = null;
    const { rows, old } = this;
    if (!old || !sale) return;
    rows[old - 1].total_sale = sale;
    rows.sort(bySale);
    const { place } = this;
    if (place >= old) return;
    this.mine = { ...shown(rows[place - 1], place), jq: app.player.GetJieQu() };
    this.other = shown(rows[place], place + 1);
  }

  private get place(): number {
    const own = ObjectManager.getLastfix(app.player.guid);
    return this.rows.findIndex(({ guid }) => guid === own) + 1;
  }
}

const isRow = (row: unknown): row is RankRow => typeof (row as RankRow | null)?.guid === 'string';
const bySale = (a: RankRow, b: RankRow) => b.total_sale - a.total_sale;

const shown = ({ guid, name, head, sex, total_sale, vip, jiequ }: RankRow, rank: number): SingerRankInfo => ({
  name,
  head,
  sex,
  vip,
  rank,
  totalSale: total_sale,
  jq: jiequ,
  isRobot: guid.includes('robot'),
});
