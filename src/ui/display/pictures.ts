/*
 * Turns numeric codes into picture paths, mostly by arithmetic on the code or a small lookup list,
 * and for cars, titles and items through a template row. An unknown code ends in one of three
 * ways: an empty path, a default picture, or, where nothing is checked, a path with that number in
 * it. Callers that add a code must look up which of these applies.
 */
import { TemplateStore } from '../../templates/TemplateStore';
import { AssetPath } from '../registry/AssetPath';
import { getGLMRank } from './texts';

const { ui, icon } = AssetPath;

/**
 * Both ends count as inside.
 */
const isFrom = (code: number, first: number, last: number) => code >= first && code <= last;
const within = (code: number, first: number, last: number, other: number) =>
  isFrom(code, first, last) ? code : other;

/** The numbers of the tag pictures, by genre. */
const genreTags = [8, 4, 7, 6, 5, 3, 2, 1];
/**
 * Genres count from 1 and the list from 0: genre 1 gives picture 8, while 0 and 9 give "". The
 * test for a missing entry works because no picture has the number 0.
 */
const genreTag = (folder: string) => (genre: number) =>
  genreTags[genre - 1] ? `${ui}${folder}${genreTags[genre - 1]}.png` : '';

/** The numbers of the attribute pictures, by attribute. */
const attributeSigns = [3, 2, 4, 1, 5];
/**
 * Unlike genres, attributes count from 0, so 0 gives picture 3 and 5 already gives "".
 */
const attributeSign = (folder: string) => (type: number) =>
  attributeSigns[type] ? `${ui}${folder}${attributeSigns[type]}.png` : '';

const professions = ['bt_lzyc', 'bt_lzwd', 'bt_lzyz'];
/**
 * The keys must match the words that `getGLMRank` returns. Rank 4 becomes 四强 and so picture 3; a
 * word changed on one side only falls back to the picture without a number.
 */
const trophies: Readonly<Record<string, number>> = { 冠军: 5, 亚军: 4, 四强: 3, 八强: 2, 十六强: 1 };
const staffAttributes = ['cy', 'kc', 'yw'];

// The pictures of the game's codes: their whole paths, "" for none.

export const getMusicLabelSkin = genreTag('tongyong/tu_bq');
export const getMusicLabelSkin2 = genreTag('tongyong/tu_bqqb');
export const getMusicLabelSkin3 = genreTag('luzhi1/tu_qfqf');
export const getMusicLabelSkinNew = genreTag('luzhi_tongyong/tu_qfbq');

export const getSkinByAttrType = attributeSign('tongyong/item_');
export const getAvenueSkinByAttrType = attributeSign('xingguangdadao_tz/tu_sx');

export const getProfessionSkinByPos = (position: number): string =>
  `${ui}luzhi2/${professions[position - 1] ?? 'tu_bx'}.png`;

export const getStarTypeIcon = (type: number): string =>
  isFrom(type, 1, 4) ? `${ui}luzhi1/tu_lx${type}.png` : '';

export const getArtistIdentifyImg = (identity: number): string =>
  `${ui}tongyong/tu_sf_${within(identity, 1, 4, 1)}.png`;

export const getArtistRateImg = (quality: number): string =>
  `${ui}tongyong/pzk_yr${within(quality, 2, 7, 2)}.png`;

/**
 * The quality goes into the path unchecked, unlike in `getArtistRateImg`, which turns anything
 * outside 2 to 7 into 2.
 */
export const getArtistQualityIcon = (quality: number): string => `${ui}yiren/tu_pzk${quality}.png`;

export const getRecordQualitySkinByType = (tier: number): string =>
  isFrom(tier, 1, 6) ? `${ui}tongyong/item_pingduan${tier}.png` : '';

export const getRecordQualitySkin = (quality: number): string => `${ui}luzhi_tongyong/pzk_cp${quality}.png`;

/**
 * Stages count from 0 and files from 1. This set reaches stage 4, the one below ends at stage 3.
 */
export const getLuzhiStageSkin2 = (stage: number): string =>
  isFrom(stage, 0, 4) ? `${ui}luzhi2/tu_xqjd${stage + 1}.png` : '';

export const getLuzhiStageSkin = (stage: number): string =>
  isFrom(stage, 0, 3) ? `${ui}luzhi_gc/tu_gc4_${stage + 1}.png` : '';

/**
 * Posts 1 to 3 have their own pictures; any other number shows the fourth.
 */
export const getPositionIcon = (post: number): string => `${ui}jituan/jt_zw_${within(post, 1, 3, 4)}.png`;

export const getStaffAttrIcon = (attribute: number): string =>
  staffAttributes[attribute - 1] ? `${icon}ygsx_${staffAttributes[attribute - 1]}.png` : '';

export const getGLMJBIcon = (rank: number): string =>
  `${ui}ribaozhoubao_ty/tu_jb${trophies[getGLMRank(rank)] ?? ''}.png`;

export function getCarGradeSkinById(car: number): string {
  // The grade in the row counts from 0, the files from 1.
  const row = TemplateStore.getCarTempById(car);
  return row ? `${ui}qiangchewei_ty/tu_zjpz${row.grade + 1}.png` : '';
}

export const getChengHaoSkin = (title: number): string =>
  `${ui}chenghao/${TemplateStore.getRole_chenghaoTempById(title)?.picture ?? 'ch_0'}.png`;

/** The bare name of the picture. */
export const getItemIcon = (item: number): string => TemplateStore.getItemTempById(item)?.icon ?? '';

export const getCollectionPosSkin = (slot: number): string =>
  `${ui}xuanzejiangli/tu_sz${within(slot, 1, 4, 1)}.png`;

/**
 * The slot is brought into range before 1 is added: 4 gives picture 5, while 9 becomes 0 and gives
 * picture 1.
 */
export const getEquipPosSkin = (slot: number): string =>
  `${ui}xuanzejiangli/tu_zb${within(slot, 0, 4, 0) + 1}.png`;
