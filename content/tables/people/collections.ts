import { itemIds } from '../ids';
import { numbered, rows, table } from '../table';

interface Collection {
  name: string;
  /** The icon that it is drawn with, and by how many degrees its colours are turned. */
  picture: string;
  turn?: number;
  star: number;
  /** The attribute that it raises, and the place from 1 on in which tutors wear it. */
  attribute: number;
  place: number;
  story: string;
}

const material = (name: string, picture: string, star: number, story: string): Collection => ({
  name,
  picture,
  star,
  attribute: 0,
  place: 0,
  story,
});

type Piece = readonly [name: string, picture: string, story: string, turn?: number];

/** Of each attribute two pieces for the first place and two for the second, one for the third and one for the fourth. */
const pieces: readonly (readonly Piece[])[] = [
  [
    ['银翼话筒', 'microphone', '第一代广播歌后用过的话筒，余音绕梁。'],
    ['夜莺金麦', 'studio-microphone', '传说夜莺曾停在它上面唱了一整晚。'],
    ['晨风铃', 'wind-chime', '风一吹，就是一段清亮的和声。'],
    ['天籁金铃', 'bell', '一声铃响，全场屏息。'],
    ['邮差号角', 'postal-horn', '百年前，它为小镇带来每一首新歌。'],
    ['海妖之螺', 'spiral-shell', '贴近耳边，能听见大海最深处的歌声。'],
  ],
  [
    ['初舞软鞋', 'ballet-shoes', '磨破的鞋尖，是梦想开始的地方。'],
    ['烈焰舞裙', 'dress', '弗拉明戈女王谢幕时穿的红裙。', 100],
    ['落樱折扇', 'folding-hand-fan', '扇面一开，满台花落。'],
    ['火鸟之羽', 'feather', '《火鸟》首演夜，从舞台上飘落的一根羽毛。', -20],
    ['狂欢面具', 'performing-arts', '戴上它的人，会一直跳到天亮。'],
    ['不眠木马', 'carousel-horse', '午夜十二点，它会自己转起来。'],
  ],
  [
    ['老派钢笔', 'fountain-pen', '写过情书，也写过冠军金曲。'],
    ['初版乐谱', 'musical-score', '扉页上还留着作曲家的咖啡渍。'],
    ['长夜油灯', 'diya-lamp', '陪伴过无数个没有灵感的夜晚。'],
    ['灵感之书', 'closed-book', '翻开任意一页，都是没人听过的旋律。', 250],
    ['画家的调色盘', 'artist-palette', '他说，每一种颜色都有自己的音高。'],
    ['大师手稿', 'scroll', '大师的第十交响曲，世上仅此一份。'],
  ],
  [
    ['领航罗盘', 'compass', '指针永远指向标准音。'],
    ['百年小提琴', 'violin', '名匠的最后一把琴，音色如蜜。'],
    ['校音座钟', 'mantelpiece-clock', '一百年来，它没有慢过一拍。'],
    ['黄金萨克斯', 'saxophone', '爵士年代最耀眼的光。'],
    ['老式电台', 'radio', '深夜调到某个频率，能收到过去的音乐会。'],
    ['天使竖琴', 'harp', '四十七根弦，每一根都会发光。'],
  ],
  [
    ['街角相机', 'camera', '拍下了一百位明星成名前的样子。'],
    ['永恒之戒', 'ring', '影后一生只戴过的一枚戒指。'],
    ['不谢的玫瑰', 'rose', '它在后台的花瓶里，开了三十年。'],
    ['魔术师礼帽', 'top-hat', '没人知道下一次会从里面飞出什么。'],
    ['胶片放映机', 'film-projector', '一束光，就是一个时代。'],
    ['巨星王冠', 'crown', '世界只为一个人亮过的那盏灯，都在这里了。'],
  ],
];
const PLACES = [1, 1, 2, 2, 3, 4];
const STARS = [3, 5, 3, 5, 4, 6];

/** Of each attribute also those of five stars for the other two places. */
const others: readonly (readonly Piece[])[] = [
  [
    ['金丝雀的歌', 'bird', '养在歌剧院后台的金丝雀，听会了整部歌剧。'],
    ['绝版黑胶', 'optical-disk', '全世界只压制了一百张，这是编号001。'],
  ],
  [
    ['水晶舞鞋', 'high-heeled-shoe', '午夜的钟声响过，它还留在台阶上。'],
    ['飞天彩带', 'ribbon', '一抛一收之间，敦煌的风就来了。'],
  ],
  [
    ['诗人的烛台', 'candle', '烛泪滴在稿纸上，成了最美的一句。'],
    ['灵感沙漏', 'hourglass-done', '沙子落完之前，总会有一首新歌。'],
  ],
  [
    ['草原班卓琴', 'banjo', '五根弦，一路从小镇弹到大都会。'],
    ['皇家小号', 'trumpet', '加冕礼上吹响过的第一声。'],
  ],
  [
    ['名伶的口红', 'lipstick', '谢幕前最后一次补妆，用的就是它。'],
    ['海洋之心', 'gem-stone', '沉睡百年，灯光一照，满场皆蓝。'],
  ],
];
const OTHER_PLACES = [3, 4];

/** Every collection by its id from 1 on. The first is what others learn from; the next are only good to be fed. */
export const collections: readonly Collection[] = [
  material('鉴宝娃娃', 'nesting-dolls', 2, '最懂藏品的小娃娃，能让任何藏品变得更加珍贵。'),
  material('褪色票根', 'ticket', 1, '某场演唱会的票根，可以用来提升其他藏品。'),
  material('旧录像带', 'videocassette', 2, '录着一场没播完的晚会，可以用来提升其他藏品。'),
  material('庙会沙锤', 'maracas', 2, '摇一摇，还是当年的热闹，可以用来提升其他藏品。'),
  ...pieces.flatMap((list, attribute) =>
    list.map(([name, picture, story, turn], i) => ({
      name,
      picture,
      turn,
      story,
      attribute,
      star: STARS[i],
      place: PLACES[i],
    })),
  ),
  ...others.flatMap((list, attribute) =>
    list.map(([name, picture, story, turn], i) => ({
      name,
      picture,
      turn,
      story,
      attribute,
      star: 5,
      place: OTHER_PLACES[i],
    })),
  ),
];

const BASE = [0, 5, 10, 60, 120, 260, 520];

export const tb_daoshi_cangpin = table(
  numbered(
    collections.map(({ name, star, attribute, place }, i) => ({
      name,
      star_level: star,
      tips: attribute,
      attr: BASE[star],
      pos: place,
      icon: `cangpin_${i + 1}`,
      tem_number: i ? itemIds.collection + i + 1 : itemIds.collectionBaby,
    })),
  ),
  { icon: 'ui/icon/{0}.png', tem_number: 'tb_item' },
);

const LEVELS = 50;
const STAR_LEVELS = [1, 2, 3, 4, 5, 6] as const;

/** Experience from a level to the next; that of all levels so far grows with it. */
const needed = (star: number, level: number) => 4 * star * (level + 4);
const byStar = (prefix: string, value: (star: number) => number): Record<string, number> =>
  Object.fromEntries(STAR_LEVELS.map((star) => [`${prefix}${star}`, value(star)]));

export const tb_cangpin_level = table(
  rows(LEVELS, (level) => ({
    level,
    ...byStar('need_exp_', (star) => needed(star, level)),
    ...byStar('total_exp_', (star) => {
      let total = 0;
      for (let i = 1; i <= level; i++) total += needed(star, i);
      return total;
    }),
    total_attr: 8 * level,
    // The district that it takes to go on from here.
    jiequ: 1 + Math.floor(level / 5),
  })),
);

/** Copies, what they add in per cent, and the district, for each stage. */
const stages = [
  [1, 10, 1],
  [1, 25, 3],
  [2, 45, 5],
  [2, 70, 8],
  [3, 100, 12],
] as const;

export const tb_cangpin_shengjie = table(numbered(stages.map(([exp, add, limit]) => ({ exp, add, limit }))));

const names = [
  ['清晨之声', '夜莺传说', '海上夜曲'],
  ['小小舞者', '不夜舞会', '午夜旋转'],
  ['写作的人', '灵感奔涌', '传世之作'],
  ['分秒不差', '黄金年代', '天使二重奏'],
  ['初恋故事', '梦幻之夜', '万众瞩目'],
];
const FIRST = collections.findIndex(({ place }) => place > 0) + 1;

/** Pieces that belong together: two simple ones, three fine ones, and the finest with one that suits it. */
export const tb_group = table(
  numbered(
    names.flatMap(([simple, fine, finest], attribute) => {
      const id = (i: number) => FIRST + PLACES.length * attribute + i;
      const set = (name: string, lottery: number[], value: number) => ({
        lottery,
        attr_1: [attribute, value],
        tips: `「${name}」{0}+{1}`,
      });
      return [
        set(simple, [id(0), id(2)], 120),
        set(fine, [id(1), id(3), id(4)], 600),
        set(finest, [id(1), id(5)], 900),
      ];
    }),
  ),
  { lottery: 'tb_daoshi_cangpin' },
);
