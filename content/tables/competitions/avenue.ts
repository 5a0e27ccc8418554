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
