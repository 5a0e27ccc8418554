import { itemIds } from '../ids';
import { artists, partsOf } from '../people/artists';
import { numbered, rows, table } from '../table';

const { starCoin, banknote, training, crystal, diamond, points, artistContract } = itemIds;

const STAGES = 10;
const CHESTS = [5, 10];

/** Where a chapter plays, and what counts there: voice, dance, writing, pitch or charm. */
const chapters: readonly (readonly [place: string, attribute: number])[] = [
  ['街角', 0],
  ['校园', 1],
  ['酒吧', 3],
  ['商场', 2],
  ['剧场', 0],
  ['电视台', 4],
  ['体育馆', 1],
  ['音乐厅', 3],
  ['海岸', 2],
  ['云顶', 0],
  ['环球', 1],
  ['星空', 4],
];
/** Few artists have some of the attributes. */
const shares = [1, 0.8, 0.6, 0.6, 0.2];
const stages = [
  '初次登台',
  '掌声响起',
  '和声练习',
  '聚光灯下',
  '半程大考',
  '新的对手',
  '安可时刻',
  '人气飙升',
  '巅峰前夜',
  '压轴之战',
];
/** How strong the rivals of a stage are among each other: the best comes last. */
const orders: Record<number, readonly number[]> = {
  3: [0.28, 0.33, 0.39],
  4: [0.2, 0.23, 0.27, 0.3],
  5: [0.15, 0.18, 0.2, 0.22, 0.25],
};
const ROBOTS = 30;
const HEADS = 2;

/** Two digits that the player can remember. */
function round(value: number): number {
  const step = 10 ** Math.max(Math.floor(Math.log10(value)) - 1, 0);
  return Math.round(value / step) * step;
}

/** The stages of the star avenue, ten in a chapter. */
export const tb_starlight = table(
  rows(STAGES * chapters.length, (id) => {
    const chapter = Math.ceil(id / STAGES);
    const checkpoint = id - STAGES * (chapter - 1);
    const [place, attribute] = chapters[chapter - 1];
    const total = 900 * (1 + (id - 1) / 6) ** 1.6 * shares[attribute];
    const order = orders[Math.min(3 + Math.floor((chapter - 1) / 3), 5)];
    // Better ones wait further up; nobody meets the same one twice in a fight.
    const first = 1 + Math.floor(((artists.length - 7) * (id - 1)) / (STAGES * chapters.length));
    const contract = 2 + Math.min(first + order.length, artists.length - 2);
    return {
      highest_id: chapter,
      checkpoint,
      checkpoint_name: `${place}·${stages[checkpoint - 1]}`,
      banner: `tu_gk${checkpoint}`,
      limit: chapter === 1 ? 1 : Math.min(chapter + 2, 24),
      robot_ability: order.flatMap((part, i) => [1 + first + i, round(total * part)]),
      robot_id: 1 + (id % ROBOTS),
      open_fight: round(total * 0.75),
      skip_bility: round(total * 1.6),
      award: [starCoin, 20 + 5 * chapter, banknote, 1000 * chapter, id % 2 ? training : crystal, 5 + chapter],
      stage_award: CHESTS.includes(checkpoint)
        ? [
            diamond,
            10 * checkpoint,
            starCoin,
            20 * checkpoint + 10 * chapter,
            artistContract + contract,
            Math.ceil((partsOf(artists[contract - 1][1]) * checkpoint) / 50),
            points,
            10 * checkpoint,
          ]
        : [],
      add_award: 5 + chapter,
      show_award: [starCoin, banknote, diamond, id % 2 ? training : crystal],
    };
  }),
  {
    award: 'pairs',
    stage_award: 'pairs',
    show_award: 'tb_item',
    limit: 'tb_jiequ',
    robot_id: 'tb_robot',
    highest_id: 'tb_starlight_highest',
    banner: 'ui/xingguangdadao/{0}.jpg',
  },
);

export const tb_starlight_highest = table(numbered(chapters.map(([, attr_type]) => ({ attr_type }))));

/** Who waits there. */
export const tb_robot = table(
  rows(ROBOTS, (id) => ({ head: `head_${HEADS + id - 1}` })),
  { head: 'ui/q_head/{0}.jpg' },
);

// The centre of the stage: a score that each company can make once a day.

/** What counts on a day. */
export const tb_carry_debut_theme = table(rows(5, (id) => ({ attr_type: id - 1 })));

/** What luck does to a game, by kind: more for each run, abler artists, seconds, the chance of double runs, or less. */
const fortunes: readonly (readonly [kind: number, value: number, weight: number, name: string])[] = [
  [1, 20, 20, '人气上扬'],
  [2, 20, 20, '状态绝佳'],
  [3, 5, 20, '安可加时'],
  [4, 30, 15, '灵光一现'],
  [5, 10, 10, '小小怯场'],
  [1, 50, 5, '万众瞩目'],
  [2, 50, 5, '神级现场'],
  [3, 10, 5, '彻夜狂欢'],
];
const luck = [
  '消除方块的得分提高{0}%',
  '全体艺人的能力提高{0}%',
  '挑战时间延长{0}秒',
  '三连消除有{0}%的概率得分翻倍',
  '消除方块的得分降低{0}%',
];

export const tb_carry_debut_card = table(
  numbered(
    fortunes.map(([kind, value, weight, name]) => ({
      weight,
      icon: `tu_ka${kind}`,
      name,
      describe: luck[kind - 1],
      effect: [kind, value],
    })),
  ),
  { icon: 'ui/xingguangdadao/{0}.jpg' },
);

/** The lowest score of each band. */
const bands = [0, 3000, 6000, 10_000, 15_000, 22_000, 32_000, 50_000];

export const tb_carry_debut_award = table(
  numbered(
    bands.map((pop_value, i) => ({
      pop_value,
      value1_award: [
        starCoin,
        50 + 30 * i,
        banknote,
        5000 * (i + 1),
        training,
        5 + 2 * i,
        diamond,
        10 + 10 * i,
      ],
    })),
  ),
  { value1_award: 'pairs' },
);

export const tb_carry_debut_rank = table(
  numbered([{ award: [starCoin, 1, diamond, 1, banknote, 1, training, 1] }]),
  { award: 'pairs' },
);

/** How often an artist throws his points, by his share of the line-up: in each second, and in each step of a burst. */
const rhythms: readonly (readonly [range: readonly number[], add: number, play: string, big: string])[] = [
  [[0, 0.12], 60, '101010110101011', '1010101010'],
  [[0, 0.12], 60, '110100101101010', '0101010101'],
  [[0.12, 0.3], 80, '111011101110111', '1101101101'],
  [[0.12, 0.3], 80, '101111011110110', '1011011011'],
  [[0.3, 1], 100, '121112111211121', '1111111111'],
  [[0.3, 1], 100, '211121112111211', '1111111111'],
];

export const tb_c_bubble = table(
  numbered(
    rhythms.map(([range, add, play, big]) => ({
      range: [...range],
      add,
      baofa: add,
      play: [...play].map(Number),
      big_play: [...big].map(Number),
    })),
  ),
);
