import { itemIds } from '../ids';
import { rows, table } from '../table';

const { diamond, coin, disk } = itemIds;

/** Sales of a day that are rewarded, once the main quest is over. */
export const tb_xiaoliangmb = table(
  rows(10, (id) => ({ target: 50_000 * id * id, number: 3, reward: [coin, 1000 * id, diamond, 10 * id] })),
  { reward: 'pairs' },
);

/** The hour from which the gifts wait that ask for no records. */
const NOON = 12;

/** A gift for each of the first seven days: it waits for records of that day, or for an hour. */
export const tb_kf_xslb = table(
  rows(7, (id) => {
    const isHour = id > 1 && id % 2 === 1;
    return {
      type: isHour ? 1 : 2,
      target: isHour ? NOON : id,
      desc: isHour ? '今日{0}点后即可领取' : '录制{0}张唱片即可领取',
      reward: [diamond, 20 * id, disk, id],
    };
  }),
  { reward: 'pairs' },
);
