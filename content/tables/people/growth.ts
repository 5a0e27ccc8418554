import { itemIds } from '../ids';
import { numbered, rows, table } from '../table';
import { artists, firstDressed } from './artists';
import { giftLines } from './messages';

const skillNames = [
  ['高音炸裂', '舞步如风', '指尖流星', '全场焦点'],
  ['销量达人', '人气收割', '宣传能手', '金牌口碑'],
  ['灵感迸发', '默契搭档', '临场发挥', '返场之王'],
  ['王者风范', '临危不乱', '决胜时刻', '舞台霸气'],
];
const skillTexts = [
  '录制唱片时，自己的属性提升{0}',
  '宣传门店时，效益提升{0}',
  '门店挑战中，能力提升{0}',
  '所有挑战中，能力提升{0}',
];
const skillStories = [
  '一登台，全场都安静下来。',
  '往店门口一站，队伍就排到街角。',
  '越是关键时刻，越有好点子。',
  '台上一分钟，台下十年功。',
];

/** Talents are no skills: they cannot be raised. This one helps all who stand in the same lineup. */
export const ALL_TOGETHER = 38;
/** Those behind it help the records that an artist sings. Each is known by its number: so is its kind. */
const talents = [
  ['人气磁场', 'wp_sparkles', 20, '录制唱片时，自己新增的粉丝提升{0}', '看过一眼，就再也忘不掉。'],
  ['票房保证', 'wp_chart-increasing', 4, '参与录制的唱片，销量提升{0}', '海报上有这张脸，门口就有人排队。'],
  ['点石成金', 'wp_glowing-star', 5, '参与录制的唱片，钞票收入提升{0}', '连翻唱儿歌都能登上热搜。'],
  ['活力无限', 'wp_fire', 50, '录制唱片时，自己消耗的体力减少{0}', '录完通宵，还能再跑五公里。'],
] as const;
/** The talent of the n-th artist: few help everybody around them. */
export const talentOf = (n: number): number =>
  n % 7 === 6 ? ALL_TOGETHER : ALL_TOGETHER + 1 + (n % talents.length);

// Rows are found by their place: the talent needs others before it.
const skills = rows(ALL_TOGETHER - 1, (id) => {
  const kind = Math.floor((id - 1) / 4) % 4;
  return {
    name: skillNames[kind][(id - 1) % 4],
    icon: `wp_${['glowing-star', 'chart-increasing', 'sparkles', 'up-arrow'][kind]}`,
    quality: 3 + ((id - 1) % 4),
    skill_type: [3, 7, 9, 12][kind],
    add_type: 1,
    skill_add: Array.from({ length: 10 }, (_, level) => 2 + level * 2),
    extra: kind === 0 ? [1, 2, 3, 4, 5, 6, 7, 8] : Array.from({ length: 10 }, () => 0),
    describe: skillTexts[kind],
    introduce: skillStories[kind],
  };
});

export const tb_artist_skill = table(
  [
    ...skills,
    {
      ...skills[0],
      id: ALL_TOGETHER,
      name: '灵魂人物',
      icon: 'wp_crown',
      quality: 6,
      skill_type: ALL_TOGETHER,
      skill_add: [8],
      describe: '一起参加选秀、挑战和世界选秀的艺人，能力提升{0}',
      introduce: '有他在，每个人都唱得更好。',
    },
    ...talents.map(([name, icon, add, describe, introduce], i) => ({
      ...skills[0],
      id: ALL_TOGETHER + 1 + i,
      name,
      icon,
      quality: 4,
      skill_type: ALL_TOGETHER + 1 + i,
      skill_add: [add],
      describe,
      introduce,
    })),
  ],
  { icon: 'ui/icon/{0}.png' },
);

/** How a bonus is spread over the four attributes of an artist. */
const shares = [15, 15, 10, 10];

const MAX_STARS = 10;

/** Things (1), for great artists also the cloth for an outfit, and in the end a record that only they sing (3). */
function awardFor(artist: number, star: number, quality: number) {
  if (quality > 4 && star === 8) return { award_type: 1, award: [itemIds.velvet, 10 * quality] };
  if (quality > 4 && star === MAX_STARS)
    return { award_type: 3, award: [itemIds.record + artist - firstDressed + 1, 1] };
  return star > 0 && star % 5 === 0
    ? { award_type: 1, award: [itemIds.diamond, 20 * quality] }
    : { award_type: 0, award: [] };
}

/** What each star of an artist gives, and what the next one costs. */
export const tb_star = table(
  numbered(
    artists.flatMap(([, quality], i) =>
      Array.from({ length: MAX_STARS + 1 }, (_, star) => ({
        artist_id: i + 1,
        star,
        limit: 1 + Math.floor(star / 3),
        cost_pas: star < MAX_STARS ? [itemIds.artistContract + i + 1, 5 * (star + 1) * (quality - 1)] : [],
        add_attr: shares.map((share) => share * star * quality),
        // Each star raises the next of the four skills. The first one is there from the beginning.
        skill: star > 0 ? [1 + ((star - 1) % 4), Math.ceil(star / 4) + (star % 4 === 1 ? 1 : 0)] : [],
        ...awardFor(i + 1, star, quality),
      })),
    ),
  ),
  { artist_id: 'tb_artist', cost_pas: 'pairs', award: 'pairs' },
);

const qualities = [2, 3, 4, 5, 6, 7];
const byQuality = <T>(prefix: string, make: (quality: number) => T): Record<string, T> =>
  Object.fromEntries(qualities.map((quality) => [`${prefix}${quality}`, make(quality)]));

/** An artist trains from stage to stage: twenty levels each, for music coins. */
export const STAGE = 20;
const STAGES = 10;

export const tb_train = table(
  rows(STAGE * STAGES, (id) => ({
    // Whoever has not been trained yet has no bonus.
    ...byQuality('quality_', (quality) =>
      id > 1 ? shares.map((share) => (share / 5) * quality * (id - 1)) : [],
    ),
    ...byQuality('cost_', (quality) => [itemIds.coin, 20 * id * quality]),
  })),
);

export const tb_train_limit = table(
  rows(STAGES, (id) => ({
    limit: STAGE * id,
    rank_limit: id,
    ...byQuality('attr', (quality) => shares.map((share) => share * id * quality)),
    ...byQuality('cost', (quality) => [1, 2 * id, 2, Math.ceil((id * quality) / 2)]),
  })),
  byQuality('cost', () => 'plain' as const),
);

/** The two materials of a stage for each identity. */
export const tb_train_cost = table(
  rows(4, (id) => ({ cost1: itemIds.training + [0, 1, 2, 0][id - 1], cost2: itemIds.training + 4 })),
  { cost1: 'tb_item', cost2: 'tb_item' },
);

/** Steps of a friendship, and the line on the phone that comes with the gift for each. */
export const tb_opinion = table(
  rows(8, (id) => ({
    opinion: [50, 120, 250, 450, 750, 1200, 2000, 3000][id - 1],
    message_id: giftLines[id - 1],
    reward_hetong: 2 * id,
    ...byQuality('reward_', (quality) => [itemIds.diamond, 5 * id * quality]),
  })),
  { message_id: 'tb_message' },
);

/** What a mix of artists brings: how many of which kind (0 fits the genre), the effect, and its strength. */
const mixes: readonly (readonly [type: number, number: number, effect: number, strength: number])[] = [
  [0, 2, 4, 5],
  [0, 3, 4, 8],
  [0, 4, 1, 1],
  [0, 5, 7, 10],
  [1, 2, 3, 3],
  [1, 3, 3, 5],
  [1, 5, 3, 8],
  [2, 2, 4, 5],
  [2, 3, 2, 8],
  [2, 5, 7, 8],
  [3, 2, 3, 3],
  [3, 3, 6, 1],
  [3, 5, 7, 8],
];

export const tb_style_add = table(
  numbered(mixes.map(([type, num, eff_type, effect]) => ({ type, num, eff_type, effect }))),
);

export const tb_zhushou_add = table(
  numbered(
    // Only great artists have assistants.
    [5, 6, 7].flatMap((quality) =>
      [1, 2, 3, 4, 5].map((level) => ({
        quality,
        level,
        name: ['初识', '默契', '搭档', '知己', '灵魂伴侣'][level - 1],
        // By the quality of the assistant: what he adds, and what the level takes of him.
        ...byQuality('pos', (assistant) => 5 * assistant * level * (quality - 3)),
        ...Object.fromEntries(
          qualities.map((assistant) => [`pos${assistant}_cost`, level > 1 ? 5 * level : 0]),
        ),
      })),
    ),
  ),
);
