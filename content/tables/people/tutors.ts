import { itemIds } from '../ids';
import { numbered, rows, table } from '../table';

/** Name, quality, major attribute, genre, woman, introduction. */
export const tutors: readonly (readonly [string, number, number, number, boolean, string])[] = [
  ['王老师', 3, 0, 5, false, '社区合唱团的指挥，桃李满天下。'],
  ['方圆', 3, 1, 6, true, '从幼儿园到舞蹈学院，什么学生都教过。'],
  ['杜若', 4, 2, 2, true, '写过三百首歌，其中三首红遍全国。'],
  ['老麦', 4, 3, 4, false, '退休的录音师，耳朵比仪器还准。'],
  ['艾琳', 5, 0, 7, true, '百老汇归来的声乐教练，口头禅是“再来一遍”。'],
  ['姜大师', 5, 2, 1, false, '国乐泰斗，弹琴时连窗外的鸟都会停下。'],
  ['K', 6, 4, 3, false, '神秘的金牌制作人，从不摘下墨镜。'],
  ['莫教授', 6, 3, 8, false, '把数学和音乐混在一起研究的天才。'],
];

/** Other names that suit them. */
const nicknames: readonly (readonly string[])[] = [
  ['王指挥', '老王头', '合唱王'],
  ['方老师', '舞动方圆', '圆圆姐'],
  ['若若', '杜若君', '杜大才女'],
  ['麦叔', '金耳朵', '麦克老爹'],
  ['艾琳娜', '再来一遍', '百老汇艾'],
  ['姜老', '琴痴', '国乐姜'],
  ['神秘K', 'K先生', '墨镜侠'],
  ['莫老师', '数学莫', '音乐极客'],
];

export const tb_daoshi = table(
  numbered(
    tutors.map(([name, stars, major_attr, qufeng, , tips], i) => ({
      name,
      stars,
      major_attr,
      qufeng: [qufeng, (qufeng % 8) + 1],
      tips,
      index: i + 1,
      icon: `daoshi_${i + 1}`,
      icon_1: `daoshi_${i + 1}`,
      figure: `daoshi_${i + 1}`,
      sounds: `daoshi_${i + 1}`,
      attr: [0, 1, 2, 3, 4].flatMap((type) => [type, (type === major_attr ? 90 : 50) * stars]),
      skill: [(i % 6) + 1, ((i + 2) % 6) + 1],
      shenzao_limit: 2 + stars,
      // The better a tutor, the more places he has for collections.
      cp_limt: [1, 10, 20, 30, 40].map((level, place) => (place < stars - 1 ? level : 0)),
      compose: stars * 10,
      fragment_id: itemIds.tutorPart + i + 1,
      compose_item: itemIds.tutorContract,
      random_name: nicknames[i].join('|'),
      change: [itemIds.tutorPart + i + 1, stars * 5],
      // A search can find him.
      special_daoshi: 1,
    })),
  ),
  {
    icon: 'ui/icon/{0}.png',
    qufeng: 'tb_record_genre',
    skill: 'tb_daoshi_skill',
    fragment_id: 'tb_item',
    change: 'pairs',
    compose_item: 'tb_item',
  },
);

/** What a skill raises in a recording: what comes by itself, hits, the joined line, perfect hits. */
const Raised = { BASE: 1, HITS: 2, LINE: 3, PERFECT: 4 } as const;

/** Name, what is raised, the parts of the song from 1 (5 is the tutors' own), and how it is told. */
const tutorSkills = [
  ['金牌调音', Raised.BASE, [1, 2, 3, 4], '录制时各阶段基础分数提升{0}%'],
  ['严格训练', Raised.HITS, [1, 2], '前奏与主歌的敲击得分提升{0}%'],
  ['灵感指导', Raised.LINE, [5], '导师阶段连线得分提升{0}%，完美加成{1}%'],
  ['编曲大师', Raised.HITS, [3], '副歌的敲击得分提升{0}%'],
  ['节奏掌控', Raised.PERFECT, [1], '完美敲击的得分提升{0}%'],
  ['舞台经验', Raised.HITS, [3, 4], '副歌与尾声的敲击得分提升{0}%，参赛时艺人能力提升{0}%'],
] as const;
/** The skill that also helps artists who compete, and how: in the draft as for the stores. */
const [ON_STAGE, HELPS_ALL] = [5, 2];

export const tb_daoshi_skill = table(
  numbered(
    tutorSkills.map(([name, , , tips], i) => ({
      name,
      icon: 'wp_open-book',
      quality: 3 + ((i + 1) % 4),
      tips,
    })),
  ),
  { icon: 'ui/icon/{0}.png' },
);

export const tb_daoshi_skill_level = table(
  numbered(
    tutorSkills.flatMap(([, raised, parts], skill) =>
      Array.from({ length: 10 }, (_, i) => {
        const add = 4 + skill + i * 2;
        const perfect = 2 + i;
        const effect = raised === Raised.LINE ? [raised, add, Raised.PERFECT, perfect] : [raised, add];
        const inPart = (part: number): number[] =>
          (parts as readonly number[]).includes(part) ? effect : [];
        return {
          skill_id: skill + 1,
          skill_level: i + 1,
          add: skill === ON_STAGE ? [HELPS_ALL, add] : [],
          add_stage1: inPart(1),
          add_stage2: inPart(2),
          add_stage3: inPart(3),
          add_stage4: inPart(4),
          add_stage5: inPart(5),
        };
      }),
    ),
  ),
  { skill_id: 'tb_daoshi_skill' },
);

export const tb_daoshi_star = table(
  numbered(
    [3, 4, 5, 6].flatMap((quality) =>
      [1, 2, 3, 4, 5].map((level) => ({
        quality,
        level,
        add_main: level * quality * 40,
        add: level * quality * 12,
        skill: [level, level],
        cost: level * quality * 5,
      })),
    ),
  ),
);

const LEVELS = 80;
const qualities = [1, 2, 3, 4, 5, 6];

export const tb_daoshi_level = table(
  rows(LEVELS, (id) => ({
    // By the quality of the tutor.
    exp: qualities.map((quality) => 10 * quality * (id + 4)),
    total_attr: id * 12,
  })),
);

/** The company levels that the studies of a tutor take, each for ten more of his own. */
const studies = [1, 3, 6, 10, 15, 20, 25, 30];
export const tutorLimit = (companyLevel: number): number =>
  Math.min(10 * (1 + studies.filter((level) => level <= companyLevel).length), LEVELS);

/** How far a tutor has studied: the levels that he can reach with it, and what his next study takes. */
export const tb_daoshi_shenzao = table(
  rows(LEVELS / 10, (id) => {
    const cost = (quality: number) => [itemIds.tutorDiploma, id * quality, itemIds.coin, 500 * id * quality];
    return {
      lv: 10 * id,
      level_limit: studies[id - 1],
      add_attr: 40 * (id - 1),
      cost_3: cost(3),
      cost_4: cost(4),
      cost_5: cost(5),
      cost_6: cost(6),
    };
  }),
  { cost_3: 'pairs', cost_4: 'pairs', cost_5: 'pairs', cost_6: 'pairs' },
);
