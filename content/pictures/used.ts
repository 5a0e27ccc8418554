/*
 * Lists the paths of pictures that can't be found by looking for whole names, since many are put
 * together from a number. ranges spreads the skins, numbered runs, the lists of the neighbouring
 * modules, effect frames and the parts of figures into one flat array; enlarged is a separate list
 * of pictures that keep their size. Both are functions, so the arrays are built anew at each call.
 * Nothing here drops duplicates: the six cars stand in both lists. The covers in enlarged follow
 * the length of songs, while the other runs have fixed counts that must be raised by hand.
 */
import { figure } from '../figures/figure';
import { namedFigures } from '../figures/named';
import { skins } from '../kit/skins';
import { songs } from '../tables/records/songs';
import { avenuePictures } from './avenue';
import { bandPictures } from './bands';
import { flyingPictures } from './common';
import { contestPictures } from './contests';
import { effectFrames } from './effects/sources';
import { famousSongPictures } from './famousSongs';
import { fanClubPictures } from './fanClubs';
import { fundPictures } from './funds';
import { giftPictures } from './gifts';
import { guildPictures } from './guild';
import { listingPictures } from './listing';
import { signPictures } from './map';
import { overseasPictures } from './overseas';
import { provincePictures } from './provinces';
import { quizPictures } from './quizShow';
import { racingPictures } from './racing';
import { recruitmentPictures } from './recruitment';
import { galleryPictures } from './shootingGallery';
import { showroomPictures } from './showroom';
import { stockPictures } from './stockMarket';
import { storeStreetPictures } from './storeStreet';
import { storePictures } from './stores';
import { storyPictures } from './story';
import { strategyPictures } from './strategyGame';
import { timedEventPictures } from './timedEvents';

/**
 * Calls path with 0 up to count - 1, and the caller shifts the number to where its files begin: a
 * count of 4 with i + 3 gives tu_gl3 to tu_gl6, while a plain i starts at 0. Count and shift are
 * separate, so moving the start without lowering the count also moves the end. Grids are flattened
 * into one run: with rows of five, i = 7 gives 1 + 1 and 1 + 2, so sz2_3, and 15 entries run from
 * sz1_1 to sz3_5. A count of 0 gives an empty list, which spreads to nothing.
 */
const range = (count: number, path: (i: number) => string): string[] =>
  Array.from({ length: count }, (_, i) => path(i));

/** The parts of figures that have no atlas are files of their own. */
const looseParts = (): string[] =>
  namedFigures
    .map(figure)
    .filter(({ atlas }) => !atlas)
    .flatMap(({ slots }) => slots.map(({ skin }) => skin));

/** Every skin of the kit, and other pictures whose paths the game puts together from numbers. */
export const ranges = (): string[] => [
  ...Object.keys(skins),
  ...range(7, (i) => `ui/tongyong/pzk_${i + 1}.png`),
  ...range(7, (i) => `ui/tongyong/wpk_1_${i + 1}.png`),
  ...range(6, (i) => `ui/tongyong/pzk_yr${i + 2}.png`),
  ...range(6, (i) => `ui/tongyong/pzk_cp${i}.png`),
  ...range(6, (i) => `ui/luzhi_tongyong/pzk_cp${i + 1}.png`),
  ...range(7, (i) => `ui/luzhi_cpys/tu_chjb${i + 1}.png`),
  ...range(4, (i) => `ui/gequchuangzuo/tu_gl${i + 3}.png`),
  ...range(2, (i) => `ui/gequchuangzuo/tu_qk${i + 1}.png`),
  'ui/luzhi_tongyong/tu_xing.png',
  'ui/luzhi1/clip_qf.png',
  'ui/icon/yg_ba.png',
  'ui/icon/wp_calendar.png',
  'ui/icon/wp_gear.png',
  ...range(3, (i) => `ui/yinyuejie/tu_mt${i + 1}.jpg`),
  ...range(3, (i) => `ui/yinyuejie/tu_jz${i + 1}.png`),
  ...range(4, (i) => `ui/tongyong/tu_sf_${i + 1}.png`),
  ...range(4, (i) => `ui/tongyong/tu_sf${i + 1}.png`),
  ...range(4, (i) => `ui/tongyong/tu_yinfu${i + 1}.png`),
  ...range(4, (i) => `ui/tongyong/tu_sff${i + 1}.png`),
  ...range(5, (i) => `ui/tongyong/item_${i + 1}.png`),
  ...range(10, (i) => `ui/icon/npc_${i + 1}.png`),
  ...range(2, (i) => `ui/icon/leadtx_${i + 1}.png`),
  ...range(4, (i) => `ui/pingjiang2/tu_sq${i + 1}.jpg`),
  ...range(10, (i) => `ui/q_head/npc_${i + 1}.jpg`),
  // The heads with which a company begins.
  ...range(2, (i) => `ui/q_head/head_${i}.jpg`),
  ...range(4, (i) => `ui/tongyong/xing1_${i + 1}.png`),
  ...range(32, (i) => `ui/face/face_${i}.png`),
  ...range(6, (i) => `ui/chezi/car_${i + 1}.png`),
  ...racingPictures,
  ...showroomPictures,
  ...galleryPictures,
  ...quizPictures,
  ...famousSongPictures,
  ...range(7, (i) => `ui/tongyong/tu_di_yr${i}.png`),
  ...range(15, (i) => `ui/qiyezhisen/sz${1 + Math.floor(i / 5)}_${1 + (i % 5)}.png`),
  ...range(4, (i) => `ui/zhuangxiu/tu_yl_${i}.jpg`),
  'ui/fangchanzheng/tu_2.jpg',
  ...['tu_3', 'tu_4', 'tu_jx1_1', 'tu_jx1_2'].map((name) => `ui/huoquchaopiao/${name}.png`),
  ...range(6, (i) => `ui/qiangchewei_ty/tu_zjpz${i + 1}.png`),
  ...range(4, (i) => `ui/denglu/tu_dian${i + 1}.png`),
  ...effectFrames(),
  ...looseParts(),
  ...signPictures,
  ...range(25, (i) => `ui/zhuangxiu_jj/f${1 + Math.floor(i / 5)}_${1 + (i % 5)}.png`),
  ...range(15, (i) => `maps/map_item/sz${1 + Math.floor(i / 5)}_${1 + (i % 5)}.png`),
  ...flyingPictures,
  ...storyPictures,
  ...fanClubPictures,
  ...guildPictures,
  ...fundPictures,
  ...giftPictures,
  ...timedEventPictures,
  ...recruitmentPictures,
  ...contestPictures,
  ...avenuePictures,
  ...provincePictures,
  ...storePictures,
  ...stockPictures,
  ...listingPictures,
  ...storeStreetPictures,
  ...strategyPictures,
  ...bandPictures,
  ...overseasPictures,
  ...range(7, (i) => `ui/manhua/${i + 1}.jpg`),
  'scene/common/tu_lizi.png',
  // The start of the game asks for the atlas of this folder.
  'ui/shengji/tu_shengji.png',
];

/** Those that are shown much larger than where a scene has them first: they keep the size of their recipe. */
export const enlarged = (): string[] => [
  ...range(6, (i) => `ui/baoxiang/tu_bx${i + 1}.png`),
  ...range(6, (i) => `ui/baoxiang/tu_bx${i + 1}_1.png`),
  ...range(9, (i) => `ui/tingjiping/tu_fj${i + 1}.png`),
  ...range(6, (i) => `ui/chezi/car_${i + 1}.png`),
  ...[1, 2, 19].map((money) => `ui/icon/item_${money}.png`),
  // Portraits: scenes name a few as samples, some of them small, and artists even in place of figures.
  ...range(24, (i) => `ui/icon/star_${i + 1}.png`),
  ...range(songs.length, (i) => `ui/icon/cp_${i + 1}.jpg`),
  'ui/icon/lead_1.png',
  ...range(20, (i) => `ui/icon/yg_${i + 1}.png`),
  ...range(8, (i) => `ui/icon/daoshi_${i + 1}.png`),
];
