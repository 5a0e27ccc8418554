import { readObject } from '../../core/readJson';
import { TemplateStore } from '../../templates/TemplateStore';

/** Somebody who bids for a lot. */
export interface Bidder {
  readonly guid: string;
  readonly head: string;
  readonly name: string;
  /** The chips that he has for the auction. */
  readonly total_price: number;
  /** 1 once he is out of this lot. */
  readonly state: number;
}

/** A lot of the auction, as the server keeps it. */
export class AuctionGoods {
  /** Its slot, by which bids name it. */
  index = 0;
  /** Its row in `tb_auction_goods`. */
  id = 0;
  state = 0;
  endTime = 0;
  final_price = 0;
  /** All prices of the lot are so many per cent of it. */
  fix_price = 0;
  /** Who has bought it, empty as long as nobody has. */
  final_guid = '';
  members: readonly Bidder[] = [];
}

const numberOf = (value: unknown): number => Number(value) || 0;
const textOf = (value: unknown): string => `${value ?? ''}`;

const readBidder = (data: Record<string, unknown> | null): Bidder => ({
  guid: textOf(data?.guid),
  head: textOf(data?.head),
  name: textOf(data?.name),
  total_price: numberOf(data?.total_price),
  state: numberOf(data?.state),
});

/** The lot in a slot, if there is one that the game knows. */
export function readLot(text: string, index: number): AuctionGoods | undefined {
  const data = readObject(text);
  if (!data || !TemplateStore.getAuction_goodsTempById(data.id)) return undefined;
  return Object.assign(new AuctionGoods(), {
    index,
    id: numberOf(data.id),
    state: numberOf(data.state),
    endTime: numberOf(data.time),
    final_price: numberOf(data.final_price),
    fix_price: numberOf(data.fix_price),
    final_guid: textOf(data.final_guid),
    members: Array.isArray(data.members) ? data.members.map(readBidder) : [],
  });
}

/** What a bid adds, what ends the bidding at once, and the first bid. */
export const PriceKind = { RAISE: 0, BUY_OUT: 1, OPENING: 2 } as const;
const columns = ['add', 'fixed', 'init'] as const;

/** A price of a lot in chips. */
export function lotPrice(goodsId: number, base: number, kind: number): number {
  const row = TemplateStore.getAuction_goodsTempById(goodsId);
  const column = columns[kind];
  return row && column ? Math.floor((row[column] * base) / 100) : 0;
}
