/*
 * Makes one row for each outfit in the list, looking it up by name and taking the artist from what
 * it finds.
 */
import { itemIds } from '../ids';
import { artists } from '../people/artists';
import { outfits } from '../people/outfits';
import { numbered, table } from '../table';

const { diamond, starCoin, clothes, ticket } = itemIds;

/** The outfits that are sold for money, one in each period. */
const sold = ['银河歌姬', '烈焰王者', '魔法学院'];

export const tb_hy_pifu = table(
  numbered(
    sold.map((name) => {
      // Counts from 0 while the ids count from 1; an unknown name gives -1, and the next line then
      // throws.
      const outfit = outfits.findIndex((one) => one.name === name);
      const { artist } = outfits[outfit];
      return {
        pf_id: outfit + 1,
        yr_id: artist,
        name: artists[artist - 1][0],
        reward: [clothes + outfit + 1, 1, diamond, 680, starCoin, 40, ticket, 10],
        price: 198,
        pay: 98,
        pay_id: 115,
      };
    }),
  ),
  { pf_id: 'tb_clothe', yr_id: 'tb_artist', reward: 'pairs', pay_id: 'tb_recharge' },
);
