import { itemIds } from '../ids';
import { numbered, rows, table } from '../table';

const { banknote, coin, contract, diamond, disk, recordTicket, training } = itemIds;

/** Ways to sell a record at home, the better ones for better records. */
export const tb_faxing = table(
  numbered([
    {
      name: '线上首发',
      high_name: '全网联播',
      icon_1: 'tu_qd1',
      describe: '在各大音乐平台同步上架，让耳机里的每个人都能听见。',
      high_describe: '拿下全平台开屏推荐，今晚的热搜只属于这张唱片！',
      reward_dj: [coin, 800, training, 4, contract, 1],
      reward_gj: [coin, 1600, recordTicket, 2, contract, 2],
      enlarge: 50,
      // Minutes.
      time: 5,
      cost: [diamond, 20],
    },
    {
      name: '唱片店巡展',
      high_name: '旗舰店签售',
      icon_1: 'tu_qd2',
      describe: '实体唱片进驻全城唱片店，黑胶爱好者已经在排队了。',
      high_describe: '艺人亲临旗舰店签售，队伍从店里一直排到了街角！',
      reward_dj: [coin, 2000, training + 1, 4, contract, 2],
      reward_gj: [coin, 4000, recordTicket, 4, contract, 4],
      enlarge: 80,
      time: 20,
      cost: [diamond, 50],
    },
    {
      name: '全国发行',
      high_name: '巨星发布会',
      icon_1: 'tu_qd3',
      describe: '全国一百座城市同日发售，广播里循环播放着主打歌。',
      high_describe: '千人发布会全球直播，这张唱片注定写进音乐史！',
      reward_dj: [coin, 5000, training + 2, 4, contract, 3],
      reward_gj: [coin, 10_000, recordTicket, 8, contract, 6],
      enlarge: 100,
      time: 60,
      cost: [diamond, 100],
    },
  ]),
  { icon_1: 'ui/faxingbu/{0}.png', reward_dj: 'pairs', reward_gj: 'pairs', cost: 'pairs' },
);

/** What `award` brings when all goes well; a plain result brings the first part of it. */
const ideas: readonly [type: number, name: string, describe: string, award: number[]][] = [
  [1, '街头快闪', '带上音响去步行街唱一首，路人的手机就是最好的广告！', [coin, 1200, disk, 1]],
  [2, '校园电台', '我和几所大学的电台都很熟，午休时间保证天天播。', [coin, 600, training, 3]],
  [1, '粉丝封面征集', '让粉丝来画唱片封面，入选的作品印在限量版上！', [recordTicket, 2, diamond, 10]],
  [2, '咖啡店联名', '买咖啡送单曲试听码，店里的黑板都写好了。', [banknote, 3000, coin, 500]],
  [1, '神秘嘉宾', '首发当晚请一位神秘嘉宾合唱，先把悬念挂上热搜。', [banknote, 8000, recordTicket, 3]],
  [2, '地铁灯箱', '早高峰的地铁灯箱已经谈妥，上班族一抬头就能看见。', [coin, 900, training + 1, 2]],
  [1, '深夜直播', '让艺人在录音室直播到凌晨，聊聊这张唱片的故事。', [diamond, 15, training + 1, 3]],
  [2, '老歌迷来信', '挑一封老歌迷的来信印在内页，暖心的故事最动人。', [banknote, 5000, disk, 1]],
];

/** Ideas of the staff for a release: of type 2 those that cannot fail. */
export const tb_scb_event = table(
  numbered(
    ideas.map(([type, name, describe, award]) => ({
      type,
      name,
      describe,
      show: [award[0], award[2]],
      award,
    })),
  ),
  { show: 'tb_item', award: 'pairs' },
);

const markets = ['北美市场', '欧洲市场', '东南亚市场', '大洋洲市场'];
const partners = [
  ['西岸唱片', '星条国际'],
  ['蓝调之家', '皇家音乐'],
  ['椰风音乐', '狮城娱乐'],
  ['珊瑚唱片', '南十字传媒'],
];

export const tb_hwfx_market = table(
  rows(4, (id) => ({
    name: markets[id - 1],
    photo: `tu_sc${id}`,
    scale: 5 - id,
    // Of an ordinary release and of an advanced one: minutes, tenths of the record's money, and what else it brings.
    time_1: 60 * (5 - id),
    time_2: 40 * (5 - id),
    reward_money_1: 16 - id,
    reward_money_2: 24 - id,
    reward_1: [coin, 1000 * (5 - id)],
    reward_2: [coin, 2000 * (5 - id), recordTicket, 5 - id],
    name_1: partners[id - 1][0],
    name_2: partners[id - 1][1],
    icon_1: `tu_gs${2 * id - 1}`,
    icon_2: `tu_gs${2 * id}`,
  })),
  {
    reward_1: 'pairs',
    reward_2: 'pairs',
    photo: 'ui/faxinghaiwai/{0}.png',
    icon_1: 'ui/icon/{0}.png',
    icon_2: 'ui/icon/{0}.png',
  },
);

/** Places of a market's ranking, and how much of everything they are worth. */
const places: readonly [first: number, last: number, worth: number][] = [
  [1, 1, 10],
  [2, 2, 7],
  [3, 3, 5],
  [4, 4, 3],
  [5, 5, 3],
  [6, 6, 2],
  [7, 7, 2],
];

/** What the best sellers of a week get, by market: the larger ones pay more. */
export const tb_hwfx_paihang = table(
  numbered(
    places.map(([first, last, worth]) => ({
      rank: [first, last],
      reward_1: [diamond, 30 * worth, recordTicket, 3 * worth, coin, 4000 * worth],
      reward_2: [diamond, 25 * worth, training + 2, 2 * worth, coin, 3000 * worth],
      reward_3: [diamond, 20 * worth, training + 1, 3 * worth, coin, 2000 * worth],
    })),
  ),
  { reward_1: 'pairs', reward_2: 'pairs', reward_3: 'pairs' },
);
