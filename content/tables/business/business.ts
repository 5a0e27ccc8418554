import { itemIds } from '../ids';
import { numbered, rows, table } from '../table';
import { brands } from './brands';

const { coin, banknote, diamond, contract, pen, training } = itemIds;

export const tb_business_config = table(
  numbered([
    {
      // Endorsements that can run at once.
      position: 5,
      // Contracts for a search, and how many the company can keep. Whoever is full may not record, and a day takes only
      // a few of them: this must be more than ever come together.
      cost: [contract, 5],
      max_swht: 90_000,
      award_show: [coin, banknote, pen, training, diamond],
      // For another brand than the one that was found.
      reset_cost: [diamond, 20],
      // [minutes left, diamonds …] that end an endorsement at once.
      accelerate_cost: [15, 5, 30, 10, 60, 20, 120, 35, 240, 60],
      abandon: 5000,
      // What brings an invitation to the auction.
      lmpact: 300,
      // For chips: the action points of whoever changes money, the steps of his ability in per cent, and what they mean.
      xingdongli: 2,
      auction_staff: [50, 80, 100, 150, 200],
      auction_staff_pro: [60, 80, 100, 125, 150],
      // For more chips during the auction.
      convert_cost: [diamond, 20],
      convert_count: 3,
      add_jetton: 500,
      // What the worth of a lot comes to, in per cent.
      scope: [100, 120],
    },
  ]),
  {
    accelerate_cost: 'plain',
    cost: 'pairs',
    award_show: 'tb_item',
    reset_cost: 'pairs',
    convert_cost: 'pairs',
  },
);

/** By the quality of a brand, from 2 to 6. */
export const tb_business = table(
  rows(6, (id) => ({
    need_exp: 40 + 20 * id,
    // Minutes on the market.
    duration: [10, 15, 30, 60, 120, 180][id - 1],
    // What it brings at once and over its time, in per cent of the usual amount.
    gold_award: 10 + 5 * id,
    time_award: 20 * id,
    award: id > 3 ? [pen, 2 * id, diamond, 5 * (id - 3)] : [pen, 2 * id],
  })),
  { award: 'pairs' },
);

export const tb_business_word = table(
  numbered(brands.map(([name, title, quality], i) => ({ name, title, quality, icon: `pp_${i + 1}` }))),
  { icon: 'ui/shangwubu/{0}.png' },
);

const ratings = ['牵强', '般配', '默契', '绝配', '天作之合'];

/** How well a brand and an artist fit each other. */
export const tb_pingji = table(
  numbered(
    [2, 3, 4, 5, 6].flatMap((business_quality) =>
      [2, 3, 4, 5, 6, 7].map((star_quality) => ({
        business_quality,
        star_quality,
        pingji: ratings[Math.max(0, Math.min(4, star_quality - business_quality + 2))],
      })),
    ),
  ),
);

/** For so many endorsements completed on a day. */
export const tb_number_award = table(
  numbered([
    { need: 1, show_id: 0, number_award: [coin, 500] },
    { need: 2, show_id: 0, number_award: [coin, 1000, pen, 5] },
    { need: 3, show_id: itemIds.training, number_award: [training, 2] },
    { need: 4, show_id: 0, number_award: [coin, 2000, diamond, 20] },
    { need: 5, show_id: itemIds.box, number_award: [itemIds.box, 1] },
  ]),
  { show_id: 'tb_item', number_award: 'pairs' },
);
