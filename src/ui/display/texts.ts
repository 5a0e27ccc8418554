import { TemplateStore } from '../../templates/TemplateStore';

const genres = ['古风', '民谣', '嘻哈', '摇滚', '流行', '舞曲', 'R&B', 'ACG'];
/** By the `ATTR_TYPE_` codes: values, and then the same in per cent. */
const attributes = ['声线', '舞蹈', '创作', '音准', '魅力'];
const ATTR_TYPE_ALL = 10;
const LAST_ATTR_TYPE = 11;

const professions = ['演唱', '舞蹈', '演奏', '全能'];
const starTypes = ['人气型', '才华型', '综合型'];
const starEffects = [
  '互斥曲风减益效果不生效',
  '唱片预售销量+{0}%',
  '上阵全体艺人属性+{0}%',
  '艺人曲风契合时属性加成效果+{0}%',
  '阵容中属性最高的艺人可获得此类型艺人属性{0}%的加成',
  '使人气型和才艺型中人数较多的一方人数+{0}',
  '艺人曲风属性加成效果+{0}%',
];
const qualities = ['N', 'R', 'SR', 'SSR', 'SP', 'UR'];
const sales = ['滞销', '良好', '传唱', '经典', '殿堂', '史诗'];
/** The last rank of each place in an award. */
const places: readonly [last: number, name: string][] = [
  [1, '冠军'],
  [2, '亚军'],
  [6, '四强'],
  [14, '八强'],
  [30, '十六强'],
];

const isAttribute = (type: number) => Number.isInteger(type) && type >= 0 && type <= LAST_ATTR_TYPE;

// What the game calls its codes. One that it does not know has no name.

export const getMusicLabel = (genre: number): string => genres[genre - 1] ?? '';

export const getMusicStyle = (genre: number): string =>
  TemplateStore.getRecord_genreTempById(genre)?.genre ?? '';

export function getAttrTetByType(type: number): string {
  if (!isAttribute(type)) return '';
  return type < ATTR_TYPE_ALL ? attributes[type % attributes.length] : '全';
}

/** A pattern for a sign and an amount. */
export function getAttrDesByType(type: number): string {
  if (!isAttribute(type)) return '';
  const isPercent = type === LAST_ATTR_TYPE || (type >= attributes.length && type < ATTR_TYPE_ALL);
  return `${getAttrTetByType(type)}${type < ATTR_TYPE_ALL ? '' : '属性'}{0}{1}${isPercent ? '%' : ''}`;
}

export const getAttrLabel = (index: number): string => attributes[index] ?? `未知属性${index}`;

export const getProfessionByPos = (position: number): string => professions[position - 1] ?? '不限';

export const getStarTypeName = (type: number): string => starTypes[type - 1] ?? '';

/** A pattern for the amount of the effect. */
export const getStarTypeDesc = (effect: number): string => starEffects[effect - 1] ?? '';

export const getStrQualityByType = (quality: number): string => qualities[quality - 2] ?? '';

export const getRecordQualityNameByType = (tier: number): string => sales[tier - 1] ?? '';

export const getJiequName = (district: number): string =>
  TemplateStore.getJiequTempById(district)?.name ?? '';

export const getBuMenNameByType = (type: number): string =>
  TemplateStore.data.tb_bumen?.find((row) => row.type === type)?.name ?? '';

export const getGLMRank = (rank: number): string =>
  rank < 1 ? '' : (places.find(([last]) => rank <= last)?.[1] ?? '');

/** A text cut to so many characters. */
export const getNameSlice = (text: string, limit = 6): string =>
  text.length > limit ? `${text.slice(0, limit)}...` : text;
