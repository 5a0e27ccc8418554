import { itemIds } from '../ids';
import { rows, table } from '../table';

const { diamond, coin, disk, pen, training, ticket, goldenTicket } = itemIds;

/** What the diamond fund pays as the company grows: something for everybody, diamonds for those who have bought it. */
export const tb_jijin = table(
  rows(20, (id) => ({
    level: 3 * id,
    reward1: [coin, 1000 * id],
    // 20000 in all, as its page says.
    reward: [diamond, 160 + 80 * id],
  })),
  { reward1: 'pairs', reward: 'pairs' },
);

/** What everybody gets when so many funds have been bought on the server. */
export const tb_jijin_fl = table(
  rows(10, (id) => ({
    num: id < 6 ? 50 * id : 100 * (id - 3),
    reward: id % 2 ? [diamond, 20 * id, coin, 1000 * id] : [disk, 2 * id, pen, 5 * id],
  })),
  { reward: 'pairs' },
);

const freebies = [
  [coin, 1000],
  [disk, 3],
  [training, 10],
  [pen, 5],
  [diamond, 20],
] as const;
const treats = [
  [diamond, 60, itemIds.tutorContract, 2],
  [ticket, 2, disk, 10],
  [diamond, 80],
  [training + 4, 10, itemIds.crystal, 5],
  [goldenTicket, 1, diamond, 120],
] as const;

/** What the pass of the season brings for activity: something for everybody, more for those who have bought it. */
export const tb_jj_qypp_reward = table(
  rows(32, (id) => {
    const step = (id - 1) % freebies.length;
    const round = 1 + Math.floor((id - 1) / freebies.length);
    const [item, count] = freebies[step];
    return {
      fraction: 100 * id,
      reward_1: [item, count * round],
      reward_2: [...treats[step]],
      show_3: step === 4 ? 1 : 0,
    };
  }),
  { reward_1: 'pairs', reward_2: 'pairs' },
);
