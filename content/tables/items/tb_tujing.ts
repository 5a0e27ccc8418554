/*
 * Builds a table of the ways to obtain something, one row per number, each with its texts, page
 * and required feature. Fixed ways are written out by hand, and one more for each album is added
 * to the same record while the module loads. The table is built last, since it reads that record
 * and gives every number without an entry the same placeholder row.
 */
import { albums } from '../records/albums';
import { rows, table } from '../table';

interface Way {
  name: string;
  word: string;
  /** Page, and what it is told. */
  class: number[];
  /** Feature that must be open, or 0. */
  system: number;
  /** 1 for a purchase, 2 for a place to go to. */
  type: number;
}

/**
 * A told of 0 counts as absent and leaves the page alone in class: 656 with told 1 gives [656, 1],
 * while 180 gives [180].
 */
const way = (name: string, word: string, page: number, system = 0, told = 0): Way => ({
  name,
  word,
  class: told ? [page, told] : [page],
  system,
  type: 2,
});

/**
 * Keys are row numbers and may have gaps, but must stay at or below albumWays, or an album could
 * overwrite them. In entry 1 the type follows the spread so that it replaces the 2 set by way.
 */
const ways: Record<number, Way> = {
  1: { ...way('充值', '前往充值中心获得', 50, 0, 1), type: 1 },
  2: way('音乐商城', '在音乐商城购买', 180),
  3: way('日常任务', '完成每日任务获得', 210, 0),
  4: way('首充礼包', '首次充值即可领取', 319),
  5: way('首充豪礼', '任意充值即可领取稀有艺人', 319),
  11: way('艺人招募', '招募艺人时获得', 87, 4),
  12: way('游乐园', '在游乐园中赢取', 210, 10),
  13: way('录制唱片', '录制并发行唱片获得', 20),
  14: way('唱片发行', '在市场部发行唱片获得', 73),
  15: way('商务代言', '完成品牌代言获得', 294, 13),
  16: way('门店经营', '经营唱片门店获得', 108, 5),
  17: way('艺人通告', '派遣艺人参加通告获得', 100, 20),
  18: way('名曲挑战', '挑战世界名曲获得', 123, 8),
  19: way('环球巡演', '参加环球巡演获得', 637, 40),
  20: way('全民选秀', '参加全民选秀获得', 176, 11),
  21: way('商业演出', '占领演出场馆获得', 166, 12),
  22: way('音乐节', '在音乐节中获得', 134, 14),
  23: way('专辑打榜', '为专辑打榜获得', 592),
  25: way('星光大道', '挑战星光大道获得', 150, 16),
  28: way('好友互赠', '和好友互赠礼物获得', 210, 64),
  29: way('资料回收', '在人事部回收闲置资料获得', 77, 84),
  30: way('商会商店', '在商会商店兑换', 210, 9),
  31: way('商会投资', '参与商会投资获得', 210, 9),
  32: way('商会挑战', '参加商会挑战获得', 210, 9),
  33: way('活动商城', '在活动商城购买', 180),
  34: way('商会宴席', '在商会宴席筹备时购买', 389, 9),
  42: way('商务部', '在商务部完成合作获得', 294, 13),
  43: way('歌曲创作', '创作歌曲时获得', 336, 28),
  45: way('录制唱片', '录制唱片时获得', 20),
  46: way('导师招募', '招募导师时获得', 636, 32),
  48: way('海外发行', '把唱片发行到海外', 372, 30),
  54: way('停机坪', '派遣私人飞机获得', 503),
  55: way('艺人出行', '投资艺人出行获得', 210, 57),
  56: way('豪车展厅', '在豪车展厅获得', 430, 73),
  57: way('艺人', '培养艺人', 30, 6),
  58: way('导师', '培养导师', 52, 58),
  59: way('歌曲改编', '改编歌曲', 352, 29),
  61: way('后援会', '创建艺人后援会', 210, 17),
  63: way('七日目标', '完成七日目标获得', 49),
  65: way('特惠商店', '在冲榜活动的特惠商店购买', 215),
  66: way('员工招募', '在人事部招募员工', 67, 23),
  69: way('座驾商店', '在座驾商店购买', 422, 75),
  83: way('心愿招募', '在心愿招募中获得', 656, 0, 1),
  84: way('DJ之夜礼包', '在DJ之夜的礼包中获得', 666, 0, 2),
  85: way('DJ之夜', '在DJ之夜演奏获得', 666),
  86: way('世界选秀', '参加世界选秀获得', 692, 85),
  87: way('市场占领', '占领市场获得', 716),
  88: way('冲榜活动', '参加冲榜活动获得', 215),
  89: way('证交所', '在证交所交易', 708, 86),
};

/** Ways from a song to its album, which come after all others. */
export const albumWays = 100;
const ALBUM_PAGE = 383;

// The first album, at index 0, gets key 101 and class [383, 1]. Counting from 1 keeps way from
// dropping its number as a 0.
albums.forEach(([name], i) => {
  ways[albumWays + i + 1] = way(`《${name}》`, '收录在这张专辑里', ALBUM_PAGE, 0, i + 1);
});

/**
 * Fills gaps such as 6 to 10 and 90 to 100; its empty class names no page.
 */
const closed: Way = { name: '敬请期待', word: '更多获取方式即将开放', class: [], system: 0, type: 0 };

export default table(
  rows(albumWays + albums.length, (id) => ways[id] ?? closed),
  { class: 'page', system: 'tb_open' },
);
