import { itemIds } from '../ids';
import { numbered, table } from '../table';

const { banknote, diamond, lightStick, training } = itemIds;

/** What a fan does for his star, text, quality and picture. */
const journeys: readonly (readonly [name: string, describe: string, quality: number, picture: string])[] = [
  ['粉丝来信日', '拆开两大箱来信，挑三封当场念。', 2, 'love-letter'],
  ['街角偶遇', '“不小心”走进粉丝最多的奶茶店。', 2, 'bubble-tea'],
  ['晨跑打卡', '早上六点，跟着偶像绕湖跑一圈！', 2, 'running-shoe'],
  ['电台晚安', '深夜十点，用声音陪大家写作业。', 3, 'radio'],
  ['校园见面会', '操场坐满了人，连校长都来要签名。', 3, 'school'],
  ['公益义卖', '亲手缝的小熊，三分钟就卖光了。', 3, 'teddy-bear'],
  ['新歌签名会', '手再酸，也要对每个人笑一笑。', 4, 'fountain-pen'],
  ['直播聊天夜', '弹幕太快了，一条都不想错过！', 4, 'video-camera'],
  ['生日应援', '全城的大屏，都在说生日快乐。', 4, 'birthday-cake'],
  ['综艺做客', '游戏全输，粉丝却笑得停不下来。', 5, 'television'],
  ['杂志封面', '报刊亭还没开门，队伍已经转弯了。', 5, 'camera'],
  ['粉丝专场', '三千支应援棒，只为你一个人亮。', 6, 'sparkles'],
  ['应援专列', '整列地铁，都换上了你的照片。', 6, 'metro'],
];

/** What a fan club can travel to. */
export const tb_trip_type = table(
  numbered(
    journeys.map(([name, describe, quality, picture]) => ({
      name,
      describe,
      quality,
      icon: `xc_${picture}`,
    })),
  ),
  { icon: 'ui/gongguan/{0}.png' },
);

/** Core fans for each level of a club, in hundreds for an artist of the fourth quality. */
const steps = [1, 3, 8, 20, 45, 90, 160, 260, 400, 600];
/** By the quality of the artist: so many more fans a club needs. */
const sizes = [0.25, 0.25, 0.5, 1, 2, 4, 8];

export const tb_hyh_level = table(
  numbered(
    steps.map((step, i) => ({
      fens: sizes.map((size) => 100 * step * size),
      // Copies more of each record, and by how many per cent more of the fans come to its sale.
      add_sale: 500 * (i + 1) * (i + 1),
      rate: 5 * (i + 1),
      reward: i % 2 ? [diamond, 20 + 10 * i, training, 5 + i] : [banknote, 2000 * (i + 1), lightStick, 5 + i],
    })),
  ),
  { reward: 'pairs' },
);
