import { itemIds } from '../ids';
import { numbered, table } from '../table';

/** What the last lesson of a chapter unlocks. */
const Effect = { SHOWS: 1, LINE_UP: 2, FIRST: 3, SECOND: 4, OTHERS: 5 } as const;
/** The artist's own attributes, the best one first. */
const OWN = 5;

const points = '{0}+{1}';
/** Lessons, the picture of the book, what the whole chapter unlocks, and the district that it takes. */
const chapters = [
  { lessons: 3, book: 2, opens: Effect.FIRST, effect: 60, describe: points, district: 1 },
  {
    lessons: 4,
    book: 3,
    opens: Effect.SHOWS,
    effect: 5,
    describe: '商业演出与全民选秀能力+{0}%',
    district: 2,
  },
  { lessons: 5, book: 4, opens: Effect.OTHERS, effect: 80, describe: points, district: 4 },
  { lessons: 5, book: 5, opens: Effect.LINE_UP, effect: 5, describe: '录制上阵属性值+{0}%', district: 6 },
  { lessons: 5, book: 6, opens: Effect.SECOND, effect: 150, describe: points, district: 8 },
];

/** What singers, dancers, players and all-rounders learn in each chapter. */
const subjects = [
  ['气息', '音准', '情感', '转音', '现场'],
  ['体能', '律动', '走位', '编舞', '控场'],
  ['指法', '和弦', '即兴', '编曲', '合奏'],
  ['乐理', '台风', '表达', '创作', '制作'],
];
const steps = ['入门', '练习', '进阶', '实战', '考核'];

export const tb_learn_add = table(
  numbered(
    chapters.flatMap(({ lessons, book, opens, effect, describe, district }, chapter) =>
      steps.slice(-lessons).map((step, i) => {
        const [name, name_2, name_3, name_4] = subjects.map((list) => `${list[chapter]}${step}`);
        const isLast = i === lessons - 1;
        return {
          learn_id: chapter + 1,
          learn_number: i + 1,
          name,
          name_2,
          name_3,
          name_4,
          quality: book,
          describe,
          learn_cost: [
            itemIds.training + (i % 3),
            3 * (chapter + 1) + 2 * i,
            itemIds.coin,
            500 * (chapter + 1),
          ],
          learn_limit: district,
          type: OWN + (i % 4),
          learn_add: 10 * (chapter + 1) + 5 * i,
          learn_open: isLast ? opens : 0,
          learn_effect: isLast ? effect : 0,
        };
      }),
    ),
  ),
  { learn_cost: 'pairs' },
);

/** The better an artist, the more there is for him to learn. */
export const coursesOf = (quality: number): number[] => chapters.slice(0, quality).map((_, i) => i + 1);
