import { itemIds } from '../ids';
import { numbered, rows, table } from '../table';

/** At this scale artists have learned all there is. From then on companies become stronger more slowly. */
const TRAINED = 17;
const growth = (scale: number, power: number): number =>
  scale ** Math.min(power, 1.8) * Math.max(scale / TRAINED, 1) ** -1.05;
/** A company of a scale is so many times as strong as a new one. */
const strength = (scale: number): number => growth(scale, 1 + scale / 10);
/** So many times as able it has to be. The first scales come fast, so they ask for less. */
export const wanted = (scale: number): number => growth(scale, 0.5 + 0.1625 * scale);
const patience = (scale: number): number => wanted(scale) / strength(scale);
const round = (value: number): number => (value < 100 ? Math.round(value) : Math.round(value / 10) * 10);
const grown = (values: readonly number[], scale: number, more = 1): number[] =>
  values.map((value) => round(value * strength(scale) * more));

/** Scores from which a record is bad, good, sung, a classic, a legend and an epic. A first line-up brings some 800. */
const scores = [0, 500, 900, 1500, 2600, 4500];
/** How often it is sold then. */
const sold = [600, 2400, 6000, 14000, 32000, 80000];
/** What a gold record sells more, in per cent: its grades begin as much higher. */
export const GOLD_ADD = 50;
const gold = { scores: 1.6, sold: 1 + GOLD_ADD / 100 };

/** What a recording takes and brings, by the scale of the company. */
export const tb_lz2_guochang = table(
  rows(35, (scale) => ({
    // Wanted of the two attributes that matter most, for each place, by the quality of the record.
    shuxing_ability: grown(
      [1, 2, 3, 4, 5, 6].flatMap((quality) => [120 + 50 * quality, 90 + 40 * quality]),
      scale,
    ),
    record_base_score: grown(scores, scale, patience(scale)),
    record_gold_score: grown(scores, scale, gold.scores * patience(scale)),
    record_base_sale: grown(sold, scale),
    record_gold_sale: grown(sold, scale, gold.sold),
    yushou_pingfen: grown(scores, scale, patience(scale)),
    yushou_pingfen_gold: grown(scores, scale, gold.scores * patience(scale)),
    // What the recording department adds to the score of a song, for each point of its ability.
    record_score_coefficient: 0.05,
    ds_standard: grown([4, 12, 24, 40, 60], scale),
    // What is needed of everybody for a record from the third grade on.
    star_ability: grown([900, 1500, 2600, 4500], scale),
    teacher_ability: grown([200, 400, 700, 1200], scale),
    department_ability: grown([100, 200, 350, 600], scale),
    fance_ability: grown([1000, 3000, 8000, 20000], scale),
    compound_ability_0: grown([1200, 1600, 2400, 3600], scale),
    compound_ability_1: grown([1600, 2400, 3600, 5400], scale),
    gqrh_ordinary: grown(sold, scale),
    gqrh_gold: grown(sold, scale, gold.sold),
    gqrh_reward: [
      ...[itemIds.points, 10 + 5 * scale, itemIds.banknote, 4000 * scale, itemIds.recordTicket, 5],
      ...[itemIds.coin, 1500 * scale, itemIds.disk, 2],
    ],
  })),
  { gqrh_reward: 'pairs' },
);

/** When the next song for the rhythm game comes, and how good it is. */
export const tb_lz1_gener = table(
  rows(35, (scale) => ({
    boon: 80 + 20 * Math.min(scale, 11),
    boon_quality: scale < 5 ? 3 : scale < 12 ? 4 : 5,
  })),
);

/** Fans who find room in a club, a hall and a stadium. */
export const tb_lz3_gongying = table(
  rows(35, (scale) => ({ fan_base_num: grown([1200, 5000, 20000], scale) })),
);

/** Shares of the four parts of a song: for being there, for playing well, and for luck. In per cent. */
const parts = [
  [15, 6, 5],
  [16, 7, 5],
  [22, 10, 8],
  [17, 7, 6],
] as const;

export const tb_record_cross = table(
  numbered(
    parts.map(([base_present, click_present, ld_click_present]) => ({
      base_present,
      click_present,
      ld_click_present,
      miss_add: 10,
      good_add: 60,
      one_prefect: 100,
    })),
  ),
);

/** The best grades that a record can reach: an ordinary one, one for the rhythm game, one sung by its own artist. */
const grades = [
  [1, 4, 5, 5],
  [2, 5, 6, 6],
] as const;

export const tb_model_max = table(
  numbered(
    grades.map(([type, model_1, model_2, model_3]) => ({ type, lv: [1, 999], model_1, model_2, model_3 })),
  ),
);

/** Recordings in which a guest helps, as [artist, place from 1]. In the first one the first place is the player's. */
const guests = [
  [9, 2],
  [15, 1],
  [20, 2],
] as const;

export const tb_luzhi_open = table(numbered(guests.map(([npc, position]) => ({ npc, position }))), {
  npc: 'tb_artist',
});

/** Ways to make a record known: name, line, sales in per cent, titles, price, artists who take part. */
const media = [
  ['街头海报', '全城张贴海报，预售销量+{0}', 10, '最多获得1个称号', [], [1, 2]],
  ['电台专访', '黄金时段电台专访，预售销量+{0}', 25, '最多获得2个称号', [itemIds.coin, 600], [1, 2]],
  ['全网直播', '全网同步直播首唱，预售销量+{0}', 50, '最多获得4个称号', [itemIds.diamond, 50], [2, 3]],
] as const;
const mediaLevels = [1, 6, 12];

export const tb_lz_meiti = table(
  numbered(
    media.map(([name, describe, sales_add, chenghao_describe, cost, show], i) => ({
      name,
      describe,
      sales_add,
      chenghao_describe,
      cost_first: [] as number[],
      cost: [...cost],
      show: [...show],
      open: mediaLevels[i],
      quality: 3 + i,
      photo: `tu_mt${i + 1}`,
    })),
  ),
  { cost: 'pairs', photo: 'ui/luzhi_cpys/{0}.jpg' },
);

/** Where records are sold: name, line, price, VIP level, company level, seats shown. */
const venues = [
  ['街角现场', '离歌迷最近的小舞台，夜夜有惊喜。', [], 0, 1, 24],
  ['城市音乐厅', '灯光音响都是一流，口碑传得更快。', [itemIds.coin, 1000], 0, 8, 40],
  ['星光体育场', '万人合唱的地方，每张唱片的梦想。', [itemIds.diamond, 80], 3, 15, 64],
] as const;

export const tb_fans_venue = table(
  numbered(
    venues.map(([name, describe_time, cost, limit, show, show_sit], i) => ({
      name,
      describe: describe_time,
      describe_time,
      cost_first: [] as number[],
      cost: [...cost],
      limit,
      show,
      show_sit,
      show_time: 3000 + 1000 * i,
    })),
  ),
  { cost: 'pairs' },
);

/**
 * What the papers write changes artists (1 better, 2 worse), their sales (3, 4) or those of a genre (5, 6). The text
 * of event n stands in row 210 + n of the lines.
 */
const news = [
  [1, 10, '{0}录制属性{1}'],
  [1, 20, '{0}录制属性{1}'],
  [2, 5, '{0}录制属性{1}'],
  [2, 10, '{0}录制属性{1}'],
  [3, 15, '{0}唱片销量{1}'],
  [4, 5, '{0}唱片销量{1}'],
  [5, 20, '{0}曲风唱片销量{1}'],
  [6, 10, '{0}曲风唱片销量{1}'],
] as const;

export const tb_event = table(numbered(news.map(([type, effect, word]) => ({ type, effect, word }))));

export const tb_event_hype = table(
  rows(3, (id) => ({ add_str: `${5 * id}~${10 * id}`, cost: [itemIds.mediaHeat, 200 * id * id] })),
  { cost: 'pairs' },
);

/** Titles that a record wins in its presale, from the street to the whole country. */
const titles = [
  '街头金曲',
  '通勤必听',
  '电台热播',
  '循环之王',
  '榜单新星',
  '副歌封神',
  '全民传唱',
  '年度之声',
];

export const tb_title = table(
  numbered(
    titles.map((name, i) => ({ name, quality: 1 + Math.floor((i * 6) / 8), premiere_present: 3 + 3 * i })),
  ),
);

/** What tutors say, by the stars that they give. */
const remarks = [
  ['离及格还差一首歌的距离。', '我先喝口水，冷静一下。'],
  ['能听出你们很努力。', '副歌再练一百遍。'],
  ['不错，有点意思了。', '节奏很稳，感情再多一点。'],
  ['我听到了好故事！', '这段和声，漂亮！'],
  ['副歌一响，我就知道它会红。', '请把谱子留给我收藏。'],
  ['无可挑剔，这就是经典！', '我教了三十年，就等这一首。'],
];

export const tb_question_describe = table(
  numbered(remarks.flatMap((lines, type) => lines.map((describe_1) => ({ type, describe_1 })))),
);

/** Fans who speak for many, two of each light. The names suit their heads. */
const fans = [
  ...['放学的小雨', '夜班护士小林', '健身教练阿强', '星探莉莉', '乐评人阿唐'],
  ...['奶茶店小美', '外卖小哥大壮', '琴行小云', '程序员小马', '实习生朵朵'],
];
const opinions = '还没听懂……|挺顺耳的|分享给朋友了|单曲循环中|今年最佳！|这是要载入史册的！';

export const tb_fs_photo = table(
  rows(10, (id) => ({
    quality: 1 + ((id - 1) % 5),
    photo: `head_${id}`,
    show: fans[id - 1],
    evaluate: opinions,
  })),
  { photo: 'ui/luzhi_cpyr/{0}.png' },
);

/** Experience that a genre needs for its next level. */
export const tb_album_gener = table(rows(50, (id) => ({ exp: 40 + 20 * id + 2 * id * id })));

/** How well a company knows a song: what the next step takes, and what this one adds in per cent. */
export const tb_shulian = table(rows(10, (id) => ({ music: 20 * id, add: 2 * id })));

/** What a record takes for its next star, by its quality. */
export const tb_star_cost = table(
  rows(6, (star) => ({
    ...(Object.fromEntries(
      [1, 2, 3, 4, 5, 6].map((quality) => [
        `cost_${quality}`,
        [
          ...[itemIds.ink, quality * star],
          // The later stars take finer ink as well.
          ...(star > 2 ? [itemIds.fineInk, (quality - 1) * (star - 2)] : []),
          ...[itemIds.recordTicket, quality * star * 2],
        ],
      ]),
    ) as Record<`cost_${1 | 2 | 3 | 4 | 5 | 6}`, number[]>),
  })),
);

/** The music box: good records come more often. In per cent, from the second quality to the sixth. */
export const tb_yyh_lv = table(
  rows(20, (id) => ({
    show: id,
    up: [0, 0, 0, 2 * id, id > 9 ? id - 9 : 0],
    progress_1: 5 + 3 * id,
    progress_2: Array.from({ length: id }, (_, i) => 5 + 3 * i).reduce((sum, step) => sum + step, 0),
  })),
);

/** What the company can want to reach in a week: records of a good grade, or places in the award show. */
const weekly = [
  [1, '录制{0}张传唱以上的唱片', 3, [itemIds.diamond, 50]],
  [1, '录制{0}张传唱以上的唱片', 8, [itemIds.diamond, 120]],
  [2, '评奖晚会进入八强{0}次', 2, [itemIds.recordTicket, 10]],
  [3, '评奖晚会进入四强{0}次', 1, [itemIds.recordTicket, 20]],
] as const;

export const tb_zmb = table(
  numbered(weekly.map(([type, describe, target, award]) => ({ type, describe, target, award: [...award] }))),
  { award: 'pairs' },
);
