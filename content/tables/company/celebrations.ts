import { itemIds } from '../ids';
import { numbered, table } from '../table';

// What a guild celebrates together: its banquet, and the negotiations of its members.

const { coin, diamond, contribution, guildFund, food, training, crystal, ink, draftTicket } = itemIds;

/** What goes into the hotpot: name, picture, quality, what one costs, and how much better it makes the banquet. */
export const foods = [
  ['时蔬拼盘', 'leafy-green', 2, [coin, 2000], 10],
  ['手打鱼丸', 'fish-cake-with-swirl', 3, [coin, 8000], 20],
  ['鲜活大虾', 'shrimp', 4, [diamond, 10], 40],
  ['雪花牛肉', 'cut-of-meat', 5, [diamond, 25], 80],
  ['帝王蟹', 'crab', 6, [diamond, 50], 150],
] as const;

export const tb_jt_material = table(
  numbered(
    foods.map(([, , , buy_cost, add_exp], i) => ({
      item_id: food + i,
      buy_cost: [...buy_cost],
      add_exp,
    })),
  ),
  { item_id: 'tb_item', buy_cost: 'pairs' },
);

/** What a guest can find in his bowl: item, how many at the first level, and how often it is just that. */
const surprises = [
  [coin, 2000, 40],
  [training, 2, 30],
  [ink, 1, 20],
  [crystal, 1, 15],
  [draftTicket, 1, 10],
  [diamond, 10, 5],
] as const;
/** How much better a banquet has to become for the next level. The last one is the best that there is. */
const steps = [60, 80, 100, 140, 180, 240, 300, 0];

export const tb_jt_preparation = table(
  numbered(
    steps.map((exp, i) => {
      const open = surprises.slice(0, Math.min(3 + Math.floor(i / 2), surprises.length));
      return {
        exp,
        /** The chance to find something, in per cent. */
        roll: 20 + 10 * i,
        award1: [contribution, 100 + 50 * i],
        award2: open.flatMap(([item, count, weight]) => [item, count * (1 + Math.floor(i / 2)), weight]),
        // The guild gets something out of a good banquet as well.
        show_award: [...open.map(([item]) => item), ...(i < 4 ? [] : [guildFund])].slice(0, 6),
      };
    }),
  ),
  { award2: 'chances', award1: 'pairs', show_award: 'tb_item' },
);

/** Moments at the table. */
export const tb_jt_preparation_eat = table(
  numbered([
    {
      weight: 100,
      picture: 'yx_1',
      word: '锅底刚刚沸腾，会长就宣布：今天谁都不许聊工作！三秒钟后，他自己先问起了新专辑。',
    },
    {
      weight: 100,
      picture: 'yx_2',
      word: '最后一颗鱼丸在锅里转了三圈，七双筷子同时伸了过去……最后大家决定用猜拳来解决。',
    },
    {
      weight: 100,
      picture: 'yx_3',
      word: '有人敲着碗打起了拍子，有人跟着唱了起来。一顿火锅，吃成了一场小型演唱会。',
    },
    {
      weight: 100,
      picture: 'yx_4',
      word: '热气模糊了眼镜，却让每个人的心里都亮堂堂的。干杯！为了音乐，也为了今晚的牛肉！',
    },
  ]),
  { picture: 'ui/jituan_yx/{0}.png' },
);

/** What has been won after so many hands, how much that is of the first reward, and what another try costs. */
const hands = [
  [100, 10],
  [220, 20],
  [400, 30],
  [700, 50],
  [1200, 80],
] as const;

export const tb_jt_negotiation = table(
  numbered(
    hands.map(([show, price]) => ({
      award: [contribution, (60 * show) / 100, coin, 20 * show, diamond, (5 * show) / 100],
      show,
      cost: [diamond, price],
    })),
  ),
  { award: 'pairs', cost: 'pairs' },
);
