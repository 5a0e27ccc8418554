import { priceAt } from '../company/prices';
import { itemIds } from '../ids';
import { numbered, rows, table } from '../table';

const { training, pen, diamond, recordTicket, tutorNotes, box } = itemIds;

/** Name, picture, what it is, quality from 1 to 5, and what the winner gets. Without it the lot is sold for coins. */
const lots: readonly (readonly [string, string, string, number, number[]?])[] = [
  ['首唱海报', 'framed-picture', '十年前的首唱会，角落里还有一行小字', 1, [training, 8]],
  ['老麦克风', 'studio-microphone', '据说最早的金曲就是对着它唱出来的', 1],
  ['黑胶初版', 'optical-disk', '全城只剩三张，这是保存最好的一张', 2],
  ['黄金钢笔', 'fountain-pen', '签下过半个乐坛，墨水还没有用完', 2, [pen, 30]],
  ['手写歌词', 'musical-score', '划掉的那一句，后来人人都会唱', 3],
  ['名师手稿', 'scroll', '每一页都写满批注，翻一遍胜读十年', 3, [tutorNotes, 20]],
  ['签名吉他', 'guitar', '第六根弦至今没有换过', 3, [recordTicket, 10]],
  ['水晶奖杯', 'trophy', '当年的评委至今还在争论', 4],
  ['神秘宝匣', 'gem-stone', '没有人知道里面是什么，除了赢家', 4, [box, 2, diamond, 100]],
  ['百年名琴', 'violin', '琴身里藏着一封没有寄出的信', 4],
  ['星光皇冠', 'crown', '戴过它的人，都成了传奇', 5],
];

export const tb_auction_goods = table(
  numbered(
    lots.map(([title, icon, desc, quality, award]) => ({
      title,
      icon,
      desc,
      quality,
      // 1 for what is sold for coins.
      tupe: award ? 0 : 1,
      award: award ?? [],
      // Seconds until the hammer falls after a bid.
      time: 10,
      // How often others wait, bid, buy at once or give up.
      weight: [28, 45, 2, 25],
      // The first bid, what each bid adds, and what ends the bidding, in per cent of what the lot should bring.
      init: 10 * Math.ceil(2.5 + quality / 2),
      add: 10,
      fixed: 150 + 10 * quality,
    })),
  ),
  { icon: 'ui/shangwubu_jpwp/{0}.png', award: 'pairs' },
);

/** By the scale of the company. */
export const tb_qiye_auction = table(
  rows(35, (id) => ({
    // The ability for which somebody gets the usual chips, and what these cost in banknotes.
    staff_ability: 100 + 60 * id,
    chaopiao: priceAt(id, 2000 * id, 0.05),
    jetton: 1000 + 100 * id,
    // What lots of each quality are worth in music coins.
    prices: [1, 2, 4, 8, 15].map((part) => 1000 * part * id),
  })),
  { prices: 'plain' },
);
