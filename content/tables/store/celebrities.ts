import { itemIds } from '../ids';
import { artists } from '../people/artists';
import { numbered, table } from '../table';
import { tb_mdjy_city } from './provinces';

const { banknote, crystal, diamond, training, starStone } = itemIds;

/** What people call a celebrity, the longer the way the louder. */
const words = ['街头新声', '驻唱红人', '榜单黑马', '国民偶像', '殿堂巨星', '时代传奇'];
/** How many wait in the cities of a province. */
const counts = [2, 3, 4];
/** Artists fight with more of them as the company grows. */
const lineups = [1, 2, 2, 3, 3, 3, 4, 4, 4, 5];
const PICTURES = 6;

/** Two digits that the player can remember. */
function round(value: number): number {
  const step = 10 ** (Math.floor(Math.log10(value)) - 1);
  return Math.round(value / step) * step;
}

/** Well-known artists who sell in the cities of the stores, in the order in which they are challenged. */
export const tb_mrtz = table(
  numbered(
    tb_mdjy_city.rows.flatMap(({ id: city }) => {
      const count = counts[city % counts.length];
      return Array.from({ length: count }, (_, i) => {
        const isLast = i === count - 1;
        const way = city + i / count;
        const power = round(500 * way ** 1.45);
        // Each city brings one better artist and his pupils.
        const star = 2 + Math.min(Math.floor(way / 2.2), artists.length - 4) + (i % 3);
        return {
          city,
          city_photo: `city_${1 + (city % PICTURES)}`,
          boss: Math.min(star, artists.length),
          word: words[Math.min(Math.floor(city / 12), words.length - 1)],
          power,
          power_boss: power,
          lineup: lineups[Math.min(city - 1, lineups.length - 1)],
          attribute: (city + i) % 5,
          award: [diamond, isLast ? 40 : 20, banknote, 500 * city, i % 2 ? crystal : training, 5 + city],
          // The strategy game can be about the best of each city.
          mxgl_open: isLast && city < artists.length ? city + 1 : 0,
          pass: Number(isLast),
        };
      });
    }),
  ),
  { award: 'pairs', boss: 'tb_artist', city: 'tb_mdjy_city', city_photo: 'ui/shichangzhanling_tm/{0}.png' },
);

/** For everybody of a city. */
export const cityAward = (city: number): number[] => [diamond, 100, starStone, 5 + Math.floor(city / 6)];
