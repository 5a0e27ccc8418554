import type { Player } from './Player';

/** Hands out what has been paid for, and tells what that was: [item, count …] */
type Delivery = () => number[];
/** What a purchase will bring; nothing if the player cannot buy it. `extra` tells what he means, where one price stands for many things. */
export type Seller = (player: Player, extra: string, id: number) => Delivery | undefined;

const sellers = new Map<number, Seller>();

/** Sells something for real money at prices of `tb_recharge`. No two features may use the same one. */
export function sellFor(prices: Iterable<number>, seller: Seller): void {
  for (const id of prices) {
    if (sellers.has(id)) throw new Error(`two sellers for the price ${id}`);
    sellers.set(id, seller);
  }
}

export const sellerOf = (id: number): Seller | undefined => sellers.get(id);
