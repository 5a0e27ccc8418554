import { itemIds } from '../ids';
import { numbered, rows, table } from '../table';

const { diamond, points, disk, training } = itemIds;

/** The genres that the award show looks for: one of the pair for the first records of a day, and one for the next. */
export const tb_gwzb_yiren = table(
  rows(8, (id) => ({ type: [id, (id % 8) + 1], weizhi_2: [((id + 3) % 8) + 1, ((id + 4) % 8) + 1] })),
  { type: 'tb_record_genre', weizhi_2: 'tb_record_genre' },
);

/** What the companies of a district win: the first four, and those who go out among 8, 16 and 32. */
export const tb_gwzb_reward = table(
  rows(24, (district) => ({
    reward_1: [diamond, 200 + 20 * district, points, 60 + 10 * district, disk, 5, training, 10],
    reward_2: [diamond, 150 + 15 * district, points, 50 + 8 * district, disk, 4, training, 8],
    reward_3: [diamond, 120 + 12 * district, points, 40 + 7 * district, disk, 3, training, 6],
    reward_4: [diamond, 100 + 10 * district, points, 35 + 6 * district, disk, 3],
    reward_5: [diamond, 80 + 8 * district, points, 30 + 5 * district, disk, 2],
    reward_6: [diamond, 60 + 6 * district, points, 20 + 4 * district],
    reward_7: [diamond, 40 + 4 * district, points, 10 + 3 * district],
    // Coins that all share, and the share of each place in thousandths.
    reward_public: 20_000 * district,
    reward_give: [500, 400, 300, 250, 200, 150, 100],
  })),
  { reward_give: 'plain' },
);

/** Awards for companies: five of them are given in a day. */
export const awards = [
  '年度金曲奖',
  '金唱片大奖',
  '星光音乐奖',
  '城市之声奖',
  '乐坛风云奖',
  '全民人气奖',
  '金麦克风奖',
];

export const tb_prize_theme = table(numbered(awards.map((name) => ({ name }))));

const [ARTIST, RECORD] = [0, 1];

/** What an award can be given for. */
export const honours: readonly (readonly [name: string, type: number])[] = [
  ['最热销唱片', RECORD],
  ['最佳人气艺人', ARTIST],
  ['最动听唱片', RECORD],
  ['最具潜力艺人', ARTIST],
  ['最受欢迎唱片', RECORD],
  ['最佳舞台艺人', ARTIST],
  ['最佳制作唱片', RECORD],
  ['最佳演唱艺人', ARTIST],
];

export const tb_prize_event = table(numbered(honours.map(([name, type]) => ({ name, type }))));

/** When the nominees of each award are told, and when it is given, as 1930 for 19:30. */
export const tb_prize_config = table(
  numbered([{ nomination_time: [1000, 1230, 1500, 1730, 2000], prize_time: [1200, 1430, 1700, 1930, 2200] }]),
);
