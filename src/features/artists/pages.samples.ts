/*
 * Gives sample arguments for opening the artist pages, listed under the name of each page. The
 * entries draw on one artist, one piece of equipment and one lesson, so the pages see matching
 * data. The artist is a real dispatcher, which lets pages listen to him.
 */
import { EventDispatcher } from '../../engine/events/EventDispatcher';
import { StarEquip } from './equipment/StarEquip';

/** An artist as far as these pages look at him. */
const star = Object.assign(new EventDispatcher(), {
  index: 14,
  starId: 15,
  starAllName: '洛依依',
  starLv: 20,
  maxStarsXing: 5,
  starLearnId: 4,
  starClothesId: 0,
  starTemp: {
    id: 15,
    quality: 5,
    identity: 1,
    attr_type: [0, 3, 1, 2],
    random_name: '小依|依依',
    learn: [1, 2],
    clothe: [14, 1],
    only_collect: [1, 24],
    zhushou_pos1: [5],
    zhushou_pos2: [16],
  },
});

/** A microphone of SR. */
const piece = Object.assign(new StarEquip(1), {
  temp: { equip_id: 4003, pos: 0, special_need: 1, special_attr: 40, describe: '{0}+{1}' },
  _quality: 4,
  _lv: 3,
});

const lesson = { learn_open: 5, learn_effect: 80, quality: 3, name: '情感考核' };

/**
 * The values are argument lists, even for a single argument. `StarInfoPage` gets tab 0 and index
 * 14, the index of artist 15. Several entries share the same `star` object, so a change made
 * through one page shows in the others.
 */
export const samples = {
  StarHelperPage: [star],
  StarLearnDetailPage: [star],
  StarStudyCompletePage: [lesson, star.starTemp],
  StarCpCollectPage: [star],
  ZygzSelectstarPage: [5],
  StarDressPage: [star],
  StarDressDetailPage: [1],
  StarGetDressPage: [1],
  StarDressAttrPage: [star],
  ItemGetTujingEquipPage: [4003],
  StarEquipCostSelPage: [3, 2],
  StarEquipDetailPage: [piece, 14, 0],
  StarEquipMasterUpPage: [2],
  StarEquipStrengPage: [piece],
  StarEquipStrengQuickPage: [{ dj_lv: { 3: [1, 2] }, all_cost: [105, 3] }, 15],
  WearSpPage: [14, 0],
  StarChangeNamePage: [star],
  StarFriendAwardPage: [15],
  StarInfoPage: [0, 14],
  StarJinxiuPage: [star, 1],
  StarKezhiPage: [2],
  StarXingUpRewardPage: [star],
  StarXingUpUnlockPage: [{ name: '洛依依', id: 1, num: 100, type: 1, star: 5 }],
  TutorBcqrPage: [false, 15],
};
