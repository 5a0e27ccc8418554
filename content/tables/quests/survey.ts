/*
 * Defines two surveys with their rewards, and the questions that point to them by survey number.
 */
import { itemIds } from '../ids';
import { numbered, table } from '../table';

const ONE = 1;
const SEVERAL = 2;
const TEXT = 3;
const COMPANY_LEVEL = 1;

export const tb_wjdc = table(
  numbered([
    { name: '初印象', condition: [COMPANY_LEVEL, 5], award: [itemIds.diamond, 100, itemIds.coin, 2000] },
    { name: '玩法', condition: [COMPANY_LEVEL, 10], award: [itemIds.diamond, 150, itemIds.disk, 5] },
  ]),
  { award: 'pairs' },
);

const questions: readonly (readonly [
  survey: number,
  type: number,
  describe: string,
  ...answers: string[],
])[] = [
  [1, ONE, '您多久玩一次我们的游戏？', '每天都玩', '每周几次', '偶尔打开', '第一次来'],
  [1, SEVERAL, '您最喜欢游戏里的哪些部分？', '录制唱片', '培养艺人', '装修公司', '剧情故事', '其他'],
  [1, TEXT, '您还希望在游戏里看到什么？'],
  [2, ONE, '您觉得每日任务的数量如何？', '太多了', '刚刚好', '可以再多一些'],
  [2, SEVERAL, '您会和朋友一起玩吗？', '会，拉他们入伙', '只和游戏里的朋友玩', '自己玩更自在', '其他'],
];

/**
 * Spreads the answers over answer1 to answer5 and fills the rest with '': three answers leave
 * answer4 and answer5 empty, a text question leaves all five empty, and a sixth answer would be
 * dropped.
 */
export const tb_wjdc_question = table(
  numbered(
    questions.map(([type, answer_type, describe, ...answers]) => ({
      type,
      answer_type,
      describe,
      ...(Object.fromEntries([0, 1, 2, 3, 4].map((i) => [`answer${i + 1}`, answers[i] ?? ''])) as Record<
        `answer${number}`,
        string
      >),
    })),
  ),
  { type: 'tb_wjdc' },
);
