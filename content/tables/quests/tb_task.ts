/*
 * Lists the main quests as a chain and turns them into table rows, filling in the columns that a
 * quest leaves out. The order carries the logic: rewards of one quest are often the material for a
 * later one, such as contracts before signing an artist, a seedling before planting, or a tutor
 * before she is raised and given a collection piece. Moving a quest or swapping a reward can
 * therefore leave a later goal out of reach.
 */
import { itemIds } from '../ids';
import { table } from '../table';

/**
 * Several of these are the base of a family of items, and the member's number is added:
 * artistContract + XIAOMAN is the contract of artist 2, equipment + SHOES is piece 8. The base
 * also stands alone as an item, as box does in quest 6 beside box + 3 in quest 68.
 */
const {
  diamond,
  coin,
  banknote,
  disk,
  points,
  training,
  box,
  artistContract,
  equipment,
  crystal,
  starStone,
} = itemIds;

/** Kinds of main quests. Where each is done follows from it, for the player as for the server. */
const Kind = {
  RELEASE: 0,
  TRAINING: 2,
  STUDIO: 4,
  RECORD: 5,
  PUBLISHING: 7,
  STAGE: 9,
  TUTORS: 14,
  PUBLICITY: 17,
  COLLECTING: 27,
  COLLECTIONS: 28,
  BUSINESS: 35,
  EXTENSION: 38,
  STARS: 42,
  WEARING: 45,
  STRENGTHENING: 48,
  USING: 50,
  ARTISTS: 57,
  CHESTS: 63,
  GOLD: 64,
  POLICIES: 65,
  FURNITURE: 66,
  SCALE: 67,
  DECORATION: 90,
  PLANTING: 101,
  WATERING: 102,
} as const;
/** A quest can begin with the banner of a chapter. */
const CHAPTER = 4;
/**
 * A whole item number, unlike the constants below, which are added to a base. Quest 26 hands it
 * out so that quest 28 can ask for a tree to be planted.
 */
const SEEDLING = 744;
/** Two artists whom everybody can sign in time, and what their contracts take. */
const [XIAOMAN, MO] = [2, 3];
/**
 * Has to cover a whole signing, because the contracts come right before they are needed: quest 7
 * gives 10 of XIAOMAN and quest 8 asks for two artists, quest 44 gives 10 of MO and quest 46 asks
 * for three. The 5 more of XIAOMAN in quest 15 are for the star that quest 18 wants.
 */
const PARTS = 10;
/** The first tutor. */
const SONGWRITER = 3;
/** What she can wear first, and in her second place. */
const [FOUNTAIN_PEN, LAMP] = [17, 19];
/** Their first pieces. */
const [MICROPHONE, SHOES, GUITAR, HEADPHONE, GLASSES] = [2, 8, 14, 20, 26];

/**
 * What target and extra mean depends on the type. In quest 15 they are two artists and level 10;
 * in quest 52 they are three extensions and building 3. Only target is put into the words, so a
 * level from extra is written out in shuoming, and both have to be changed together.
 */
interface Quest {
  id: number;
  type: number;
  target: number;
  /** The level that is meant, or the building. */
  extra?: number;
  /** The goal stands in place of "{0}". */
  shuoming: string;
  /**
   * Holds no placeholder. Some of these texts name the artist, tutor or piece that an earlier
   * quest has just given, so they have to change along with the rewards and the order.
   */
  describe: string;
  /**
   * Item and count in turn, as the 'pairs' column expects: quest 15 gives 5 contracts, 50 diamonds
   * and 1 microphone as six numbers. The type doesn't enforce an even length, so a forgotten count
   * would shift what follows it.
   */
  reward: number[];
  /**
   * Set by quests 2, 3, 4 and 11 alone; the others get 0. The number is written by hand and
   * doesn't follow from type or target.
   */
  yindao?: number;
  /**
   * CHAPTER where a chapter's banner opens the quest, which here is quest 2; otherwise 0.
   */
  guid_type?: number;
  /**
   * Filled in quest 2 alone, together with guid_type; the other rows get an empty list.
   */
  story?: number[];
}

/**
 * The main quests in their order: each leads only to what the game has, and what it takes was earned before. Their ids
 * leave room for others between them.
 */
const quests: Quest[] = [
  {
    id: 1,
    type: Kind.RECORD,
    target: 1,
    shuoming: '录制{0}张唱片',
    describe: '公司的第一张唱片！好音乐，值得被更多人听见。',
    reward: [coin, 1000, diamond, 50, disk, 2],
  },
  {
    id: 2,
    type: Kind.CHESTS,
    target: 1,
    shuoming: '打开{0}个活跃宝箱',
    describe: '完成每日任务获得活跃度，活跃度足够就能打开宝箱。',
    reward: [coin, 1500, diamond, 50],
    yindao: 133,
    guid_type: CHAPTER,
    story: [1],
  },
  {
    id: 3,
    type: Kind.SCALE,
    target: 2,
    shuoming: '企业规模提升到{0}级',
    describe: '公司小有起色，去老板室提升企业规模吧！',
    reward: [banknote, 5000, diamond, 80],
    yindao: 67,
  },
  {
    id: 4,
    type: Kind.POLICIES,
    target: 1,
    shuoming: '制定{0}项企业政策',
    describe: '老板室里可以制定企业政策，为公司选好发展的方向吧！',
    reward: [coin, 3000, training, 10, diamond, 100],
    yindao: 69,
  },
  {
    id: 5,
    type: Kind.TRAINING,
    target: 1,
    extra: 5,
    shuoming: '将{0}位艺人训练到5级',
    describe: '舞台上的一分钟，都是训练室里练出来的。去艺人那里看看吧！',
    reward: [coin, 2000, points, 40, diamond, 30],
  },
  {
    id: 6,
    type: Kind.STUDIO,
    target: 2,
    shuoming: '录音室提升到{0}级',
    describe: '升级部门，公司每小时都能赚到更多钞票！',
    reward: [coin, 1000, points, 40, box, 1],
  },
  {
    id: 7,
    type: Kind.USING,
    target: 1,
    shuoming: '使用{0}个道具',
    describe: '背包里躺着一份新人礼包，快打开看看里面有什么！',
    reward: [banknote, 1000, artistContract + XIAOMAN, PARTS],
  },
  {
    id: 8,
    type: Kind.ARTISTS,
    target: 2,
    shuoming: '拥有{0}位艺人',
    describe: '林小满的合同凑齐了！到艺人图鉴里，把她签进公司吧。',
    reward: [coin, 2000, diamond, 50, points, 40],
  },
  {
    id: 9,
    type: Kind.PUBLISHING,
    target: 1,
    shuoming: '建造发行部',
    describe: '唱片要走向每一座城市，先把发行部建起来吧！',
    reward: [banknote, 1000, points, 40],
  },
  {
    id: 10,
    type: Kind.FURNITURE,
    target: 1,
    shuoming: '购买{0}件家具',
    describe: '空荡荡的办公室可留不住人，添一件家具，效益也会变好哦。',
    reward: [banknote, 1000, diamond, 30],
  },
  {
    id: 11,
    type: Kind.RELEASE,
    target: 1,
    shuoming: '发行{0}张唱片',
    describe: '录好的唱片还躺在仓库里，快送到每一家唱片店！',
    reward: [banknote, 1000, disk, 2, points, 40],
    yindao: 4,
  },
  {
    id: 12,
    type: Kind.RECORD,
    target: 2,
    shuoming: '累计录制{0}张唱片',
    describe: '第一张唱片大获好评！趁热打铁，亲手挑一首新歌吧。',
    reward: [coin, 2000, diamond, 50, points, 40],
  },
  {
    id: 13,
    type: Kind.RELEASE,
    target: 2,
    shuoming: '累计发行{0}张唱片',
    describe: '新歌也录好了，别忘了送去发行哦。',
    reward: [banknote, 1000, disk, 2],
  },
  {
    id: 14,
    type: Kind.PUBLISHING,
    target: 3,
    shuoming: '发行部提升到{0}级',
    describe: '发行部刚刚起步，再推它一把！',
    reward: [banknote, 1000, coin, 3000, points, 50],
  },
  {
    id: 15,
    type: Kind.TRAINING,
    target: 2,
    extra: 10,
    shuoming: '将{0}位艺人训练到10级',
    describe: '一个人可以走得很快，两个人才能走得更远。',
    reward: [artistContract + XIAOMAN, 5, diamond, 50, equipment + MICROPHONE, 1],
  },
  {
    id: 16,
    type: Kind.WEARING,
    target: 1,
    shuoming: '为艺人穿戴{0}件装备',
    describe: '歌迷送来了一支话筒！到艺人的装备页，挑一位歌手试试手感吧。',
    reward: [crystal, 30, coin, 2000, points, 50],
  },
  {
    id: 17,
    type: Kind.STRENGTHENING,
    target: 1,
    extra: 3,
    shuoming: '将{0}件装备强化到3级',
    describe: '强化晶石能让装备更加闪耀，属性也会跟着提升。',
    reward: [equipment + SHOES, 1, crystal, 20, diamond, 50],
  },
  {
    id: 18,
    type: Kind.STARS,
    target: 1,
    shuoming: '艺人总星级达到{0}星',
    describe: '集齐艺人的合同就能升星。林小满已经准备好了！',
    reward: [banknote, 1500, coin, 2000],
  },
  {
    id: 19,
    type: Kind.RECORD,
    target: 4,
    shuoming: '累计录制{0}张唱片',
    describe: '强大的阵容，才配得上更好的歌。再录几张吧！',
    reward: [disk, 2, coin, 3000, points, 60],
  },
  {
    id: 20,
    type: Kind.PUBLICITY,
    target: 1,
    shuoming: '建造公关部',
    describe: '粉丝越来越多，该有人好好照顾他们了。',
    reward: [banknote, 1500, points, 60],
  },
  {
    id: 23,
    type: Kind.EXTENSION,
    target: 2,
    extra: 1,
    shuoming: '录音室扩建{0}次',
    describe: '录音室太挤啦！扩建之后，能力和收益都会提升。',
    reward: [banknote, 2000, diamond, 50, disk, 3],
  },
  {
    id: 26,
    type: Kind.CHESTS,
    target: 5,
    shuoming: '累计打开{0}个活跃宝箱',
    describe: '每日任务和每周任务都能带来活跃度，记得常来看看！',
    reward: [coin, 5000, diamond, 100, SEEDLING, 1],
  },
  {
    id: 28,
    type: Kind.PLANTING,
    target: 1,
    shuoming: '种下{0}棵企业树',
    describe: '把幸运树苗种在公司门口，看着它和公司一起长大。',
    reward: [coin, 5000, training, 10, training + 1, 10, training + 2, 10, training + 4, 5],
  },
  {
    id: 30,
    type: Kind.RECORD,
    target: 6,
    shuoming: '累计录制{0}张唱片',
    describe: '曲风越熟练，唱片就卖得越好。换几种曲风试试吧！',
    reward: [disk, 3, coin, 4000, points, 60],
  },
  {
    id: 32,
    type: Kind.STAGE,
    target: 1,
    extra: 1,
    shuoming: '{0}位艺人完成第1次进修',
    describe: '训练到20级以后，艺人需要进修才能更上一层楼。',
    reward: [banknote, 2000, diamond, 80, points, 80],
  },
  {
    id: 33,
    type: Kind.SCALE,
    target: 3,
    shuoming: '企业规模提升到{0}级',
    describe: '唱片越卖越多，旧楼已经坐不下了，该搬家啦！',
    reward: [banknote, 5000, diamond, 100],
  },
  {
    id: 34,
    type: Kind.BUSINESS,
    target: 1,
    shuoming: '建造商务部',
    describe: '品牌方已经在门口排队了，商务部准备开张！',
    reward: [banknote, 2500, points, 80],
  },
  {
    id: 36,
    type: Kind.STUDIO,
    target: 5,
    shuoming: '录音室提升到{0}级',
    describe: '录音室再升级，就能请来更多员工。',
    reward: [banknote, 3000, coin, 3000, points, 80],
  },
  {
    id: 38,
    type: Kind.FURNITURE,
    target: 4,
    shuoming: '购买{0}件家具',
    describe: '每个部门都想要新家具，让大家舒舒服服地工作吧！',
    reward: [banknote, 2000, diamond, 60],
  },
  {
    id: 40,
    type: Kind.RECORD,
    target: 9,
    shuoming: '累计录制{0}张唱片',
    describe: '歌迷已经能跟着唱了，别让他们等太久！',
    reward: [disk, 4, coin, 6000, points, 80],
  },
  {
    id: 44,
    type: Kind.DECORATION,
    target: 2,
    shuoming: '将一个部门装修到{0}级',
    describe: '换上新的墙纸和地板，客人一进门就会眼前一亮。',
    reward: [banknote, 2000, artistContract + MO, PARTS],
  },
  {
    id: 46,
    type: Kind.ARTISTS,
    target: 3,
    shuoming: '拥有{0}位艺人',
    describe: '地铁口的吉他少年陈默，愿意加入我们了！',
    reward: [coin, 8000, diamond, 60, points, 100],
  },
  {
    id: 48,
    type: Kind.WATERING,
    target: 3,
    shuoming: '养护{0}次企业树',
    describe: '给小树浇浇水，等它结出果实。',
    reward: [coin, 5000, banknote, 2000],
  },
  {
    id: 50,
    type: Kind.TRAINING,
    target: 3,
    extra: 15,
    shuoming: '将{0}位艺人训练到15级',
    describe: '三位艺人，三种声音。是时候组织一次特训了！',
    reward: [banknote, 3000, diamond, 100, points, 100],
  },
  {
    id: 52,
    type: Kind.EXTENSION,
    target: 3,
    extra: 3,
    shuoming: '发行部扩建{0}次',
    describe: '更大的仓库，才装得下更多的唱片。',
    reward: [banknote, 3000, diamond, 80, disk, 5],
  },
  {
    id: 56,
    type: Kind.GOLD,
    target: 1,
    shuoming: '完成{0}次金曲挑战',
    describe: '评委都在等一首真正的金曲。选歌的时候，试试金曲挑战吧！',
    reward: [disk, 5, diamond, 150, points, 100],
  },
  {
    id: 58,
    type: Kind.PUBLICITY,
    target: 5,
    shuoming: '公关部提升到{0}级',
    describe: '让全城的人都听说我们的公司！',
    reward: [equipment + GUITAR, 1, equipment + HEADPHONE, 1, equipment + GLASSES, 1, crystal, 40],
  },
  {
    id: 61,
    type: Kind.WEARING,
    target: 4,
    shuoming: '为艺人穿戴{0}件装备',
    describe: '四件装备都穿齐了，还能开启强化大师！',
    reward: [crystal, 80, starStone, 10, coin, 10000, points, 100],
  },
  {
    id: 62,
    type: Kind.STRENGTHENING,
    target: 4,
    extra: 5,
    shuoming: '将{0}件装备强化到5级',
    describe: '一套闪闪发光的装备，配得上最大的舞台。',
    reward: [itemIds.tutor + SONGWRITER, 1, itemIds.tutorNotes, 20, coin, 10000, diamond, 200],
  },
  {
    id: 65,
    type: Kind.TUTORS,
    target: 1,
    extra: 5,
    shuoming: '将{0}位导师提升到5级',
    describe: '杜若老师加入了公司！研读教学心得，名师也能更上一层楼。',
    reward: [
      itemIds.collection + FOUNTAIN_PEN,
      1,
      itemIds.tutorDiploma,
      10,
      itemIds.tutorNotes,
      20,
      points,
      100,
    ],
  },
  {
    id: 68,
    type: Kind.COLLECTING,
    target: 1,
    shuoming: '为导师穿戴{0}件藏品',
    describe: '这支钢笔写过冠军金曲，放进杜若老师的藏品柜吧！',
    reward: [itemIds.collectionBaby, 20, itemIds.tutorNotes, 20, box + 3, 1, coin, 10000],
  },
  {
    id: 71,
    type: Kind.COLLECTIONS,
    target: 1,
    extra: 5,
    shuoming: '将{0}件藏品提升到5级',
    describe: '鉴宝娃娃最懂藏品，喂给它，藏品就会越来越珍贵。',
    reward: [itemIds.collection + LAMP, 1, itemIds.collectionBaby, 20, diamond, 100, points, 100],
  },
];

/**
 * The defaults come first so that a quest's own values replace them: quest 2 keeps yindao 133,
 * guid_type 4 and story [1], and gets extra 0. A field set to undefined explicitly would replace
 * its default too, so leave it out instead. The condition is empty in each row, as Quest has no
 * such field. Ids are taken as written and have gaps, 20 being followed by 23, hence the sparse
 * option. The lists are created inside the callback, so no two rows share a default array.
 */
export default table(
  quests.map((quest) => ({ extra: 0, yindao: 0, guid_type: 0, story: [], condition: [], ...quest })),
  { reward: 'pairs' },
  { sparse: true },
);
