import { itemIds } from '../ids';
import { table } from '../table';

const { diamond, coin, banknote, training, crystal, starStone, envelope, fineEnvelope } = itemIds;

/** The hours of the exchange, and what the listing and the stock market are reckoned with. */
export const tb_shangshi_config = table(
  [
    {
      id: 1,
      // Up to each place in the award show, how many per cent of the level's base a company gains.
      coefficient: [1, 300, 2, 240, 4, 200, 8, 150, 16, 120, 32, 100],
      // For a listed company: banknotes a minute, and for every attribute of its artists.
      banknote_add: 20,
      attr_add: 10,
      time_open: [6, 24],
      time_news: [7, 9, 11, 13, 15, 17, 19, 20, 21, 22],
      // Per cent: how far a price can move in a day, and what a sale costs.
      range: 10,
      service: 5,
      gujin_initial: 10_000,
      buy_gujin: 2000,
      privilege_cost: [50, 50],
      // Keys that each envelope takes.
      box: [envelope, 1, fineEnvelope, 3],
      hongbao_show1: [coin, 20_000, banknote, 20_000, training, 5, crystal, 3],
      hongbao_show2: [diamond, 100, coin, 100_000, banknote, 100_000, crystal, 10, starStone, 5],
      // Capital for one key at the end of the week.
      duihuan: 2000,
    },
  ],
  { privilege_cost: 'plain', box: 'pairs', hongbao_show1: 'pairs', hongbao_show2: 'pairs' },
);
