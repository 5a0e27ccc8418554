import { itemIds } from '../ids';
import { numbered, table } from '../table';

const { diamond, coin, disk, pen, training, crystal, starStone, artist: artistItem, ticket } = itemIds;

/** What comes with the first purchase: an artist of three, and presents on the next two days. */
export const tb_shouchong = table(
  numbered(
    [16, 22, 19].map((artist, i) => ({
      show_star: artistItem + artist,
      award1: [artistItem + artist, 1, diamond, 100, coin, 20_000],
      award2: [
        ticket,
        5,
        disk,
        10,
        [training, 60, crystal, 15, pen, 60][2 * i],
        [training, 60, crystal, 15, pen, 60][2 * i + 1],
      ],
      award3: [starStone, 10, ticket, 5, coin, 50_000],
      picture: `tu_star${i + 1}`,
    })),
  ),
  {
    show_star: 'tb_item',
    award1: 'pairs',
    award2: 'pairs',
    award3: 'pairs',
    picture: 'ui/shouchong/{0}.png',
  },
);

const STAGES = 2;
/** Artists of a card, four in each of its stages, and what it pays every day. */
const card = (artists: readonly number[], daily: readonly number[]) =>
  table(
    numbered(
      Array.from({ length: 4 * STAGES }, (_, i) => ({
        stage: 1 + Math.floor(i / 4),
        show_star: artistItem + artists[(i + Math.floor(i / 4)) % artists.length],
        privilege_2: [...daily],
      })),
    ),
    { show_star: 'tb_item', privilege_2: 'pairs' },
  );

export const tb_yueka1 = card([12, 13, 14, 15], [diamond, 60, disk, 3]);
export const tb_yueka2 = card([20, 21, 23, 24], [diamond, 150, ticket, 2]);
