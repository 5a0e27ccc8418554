import { itemIds } from '../ids';
import { numbered, rows, table } from '../table';
import { artists, firstDressed } from './artists';

const skillNames = [
  ['高音炸裂', '舞步如风', '指尖流星', '全场焦点'],
  ['销量达人', '人气收割', '宣传能手', '金牌口碑'],
  ['灵感迸发', '默契搭档', '临场发挥', '返场之王'],
  ['声线提升', '舞蹈提升', '创作提升', '魅力提升'],
];
const skillTexts = [
  '录制唱片时，歌曲评分提升{0}%',
  '首日销量提升{0}%',
  '录制时触发灵感的几率提升{0}%',
  '全部属性提升{0}点',
];

export const tb_artist_skill = table(
  rows(16, (id) => {
    const kind = Math.floor((id - 1) / 4);
    return {
      name: skillNames[kind][(id - 1) % 4],
      icon: `wp_${['glowing-star', 'chart-increasing', 'sparkles', 'up-arrow'][kind]}`,
      quality: 3 + ((id - 1) % 4),
      skill_type: [1, 7, 9, 12][kind],
      add_type: kind === 3 ? 0 : 1,
      skill_add: Array.from({ length: 10 }, (_, level) => 2 + level * 2),
      extra: Array.from({ length: 10 }, () => 0),
      describe: skillTexts[kind],
    };
  }),
  { icon: 'ui/icon/{0}.png' },
);

/** What the next star of an artist costs: contracts of the artist and music coins. */
export const tb_star = table(
  numbered(
    artists.flatMap(([, quality], i) =>
      [0, 1, 2, 3, 4, 5].map((star) => ({
        artist_id: i + 1,
        star,
        cost: star < 5 ? [itemIds.artistContract + i + 1, 10 * (star + 1) * (quality - 1)] : [],
        cost_pas: star < 5 ? [itemIds.coin, 500 * (star + 1) * quality] : [],
        attr_add: star * 10,
        skill: star > 0 && star < 5 ? [star, 1] : [],
      })),
    ),
  ),
  { artist_id: 'tb_artist', cost: 'pairs', cost_pas: 'pairs' },
);

export const tb_learn_add = table(
  numbered(
    ['基础乐理', '舞台表现', '录音技巧'].flatMap((name, course) =>
      [1, 2, 3, 4, 5].map((lesson) => ({
        learn_id: course + 1,
        learn_number: lesson,
        name: `${name}·${lesson}`,
        name_2: `${name}·${lesson}`,
        name_3: `${name}·${lesson}`,
        name_4: `${name}·${lesson}`,
        cost: [itemIds.training + course, lesson * 5],
        add: [course, lesson * 20],
        skill: lesson === 5 ? [course + 1, 2] : [],
      })),
    ),
  ),
  { cost: 'pairs' },
);

export const tb_style_add = table(
  numbered(
    [1, 2, 3, 4].flatMap((type) => [2, 3, 4, 5].map((number) => ({ type, number, add: number * 3 + type }))),
  ),
);

export const tb_zhushou_add = table(
  numbered(
    [2, 3, 4, 5, 6, 7].flatMap((quality) =>
      [0, 1, 2, 3, 4, 5].map((level) => ({ quality, level, add: quality * (level + 1) })),
    ),
  ),
);

export const tb_star_prestige = table(
  numbered(
    ['舞台', '荧幕', '公益'].flatMap((title, type) =>
      Array.from({ length: 10 }, (_, i) => ({
        type: type + 1,
        lv: i + 1,
        title: `${title}声望`,
        desc: '粉丝增长提升{0}%',
        icon: `tu_sw${type + 1}`,
        cost: [itemIds.starCoin, 20 * (i + 1)],
        effect: [type + 1, (i + 1) * 2],
      })),
    ),
  ),
  { cost: 'pairs' },
);

const outfits = [
  '星光礼服',
  '街头潮服',
  '国风长衫',
  '甜心蓬裙',
  '赛车夹克',
  '魔法学院',
  '海岛假日',
  '冬日恋歌',
];

export const tb_clothe = table(
  rows(8, (id) => ({
    name: outfits[id - 1],
    icon: `yf_${id}`,
    figure: `star_${firstDressed + id - 1}_${id}`,
    scale: 50,
    model: id,
    type: 1,
    skill: id % 3 === 0 ? 13 : 0,
    add: [id % 5, 50 * id],
    attr_type: id % 5,
    suipian_id: itemIds.clothesPart + id,
    wupin_id: itemIds.clothes + id,
    switch_item: [itemIds.clothesPart + id, 20],
  })),
  {
    icon: 'ui/icon/{0}.png',
    skill: 'tb_artist_skill',
    suipian_id: 'tb_item',
    wupin_id: 'tb_item',
    switch_item: 'pairs',
  },
);
