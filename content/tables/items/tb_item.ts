/*
 * Builds the one table of items from lists written by hand and from lists derived from artists,
 * tutors, songs, staff, equipment, outfits and more. A derived id is a base from `itemIds` plus
 * the place in the source list, so new entries belong at the end there: inserting one would shift
 * the ids after it. `item` gives every row the same fields, and the lists differ in what they
 * override. Ways to get a thing are worked out from the tables that hand it out. The export joins
 * the lists and then takes the mall out of the ways of things that are offered directly.
 */
import { drawRules } from '../../../src/features/recruitment/rules/chances';
import { ArtistQuality } from '../../../src/objects/qualities';
import { PageId } from '../../../src/ui/registry/PageId';
import { foods } from '../company/celebrations';
import { photos } from '../company/photos';
import { itemIds } from '../ids';
import { artists, partsOf } from '../people/artists';
import { collections } from '../people/collections';
import { equipment } from '../people/equipment';
import { outfits } from '../people/outfits';
import { staff } from '../people/staff';
import { tb_tour_show } from '../people/tours';
import { tutors } from '../people/tutors';
import { albums } from '../records/albums';
import { tb_designer } from '../records/creation';
import { mixedSongs, songs } from '../records/songs';
import { table } from '../table';
import { tb_cloth_shop, tb_cloth_shop1 } from './shops';
import { albumWays } from './tb_tujing';
import { tb_activity_shop_prop } from './vip';

/**
 * All fields are required, so readers of a row need no check for a missing one. An empty list, an
 * empty string or 0 stands for nothing, as `item` fills them in.
 */
interface Item {
  /**
   * Has to be unique over all lists below, though some ids are written out and others are computed
   * from a base.
   */
  id: number;
  name: string;
  itemdesc: string;
  /**
   * The bare file name. Folder and ending are in the pattern for `icon` at the export.
   */
  icon: string;
  /** 0 currency, 1 material, 2 artist, 3 contract, 5 thing, 6 chance box … */
  type: number;
  /**
   * Not one scale for all: artists, tutors, staff and equipment hand on their own quality,
   * collections their stars, and songs their quality plus one.
   */
  quality: number;
  /** The thing that the item stands for: artist, tutor, record, piece, car … */
  pos: number;
  /** Ways to get it. */
  come: number[];
  /**
   * An item id and an amount: `[2, 100]` is 100 of item 2.
   */
  buy_price: number[];
  /**
   * Set for whole outfits, to their number in `outfits`, since `pos` names the artist there.
   */
  shop_id: number;
  /** 1 where `compose_need` pieces make what `pos` tells. */
  compose: number;
  /**
   * Item 603 shows how the fields work together: 20 of it make the item in its `pos`, the golden
   * ticket.
   */
  compose_need: number;
  /** Things that belong together stand together in the bag. */
  specific_type: number;
  /** 1 if it can be used from the bag. */
  use: number;
  /** The page on which it is used, 0 for none. */
  open_window: number;
  /** What certainly comes out of a box, as pairs, and rows of chances of which each brings something. */
  box_drop: number[];
  /**
   * Row numbers of `tb_drop`, which depend on the order there. Item 125 names row 4, the one
   * filled with collections.
   */
  id_drops: number[];
  /** What opening a chest costs, and the title over it. */
  cost: number[];
  /**
   * The bare name again, such as `tu_bx1`; only the five chests on sale set it.
   */
  picture: string;
  /** 1 keeps it out of the bag's lists. */
  show: number;
}

/**
 * `rest` is spread last so that it wins over the defaults. The empty lists are created anew in
 * each call, so no two rows share one of them.
 */
const item = (
  id: number,
  name: string,
  icon: string,
  type: number,
  quality: number,
  itemdesc: string,
  rest: Partial<Item> = {},
): Item => ({
  id,
  name,
  itemdesc,
  icon,
  type,
  quality,
  pos: 0,
  come: [],
  buy_price: [],
  shop_id: 0,
  compose: 0,
  compose_need: 0,
  specific_type: 0,
  use: 0,
  open_window: 0,
  box_drop: [],
  id_drops: [],
  cost: [],
  picture: '',
  show: 0,
  ...rest,
});

/**
 * For currencies whose icon is named after their id. Leaving out `come` means way 3, so a currency
 * without a way has to pass an empty list.
 */
const currency = (id: number, name: string, quality: number, itemdesc: string, come: number[] = [3]) =>
  item(id, name, `item_${id}`, 0, quality, itemdesc, { come });

/**
 * Also holds things that are no currencies but need an icon or a type of their own, hence the
 * direct calls of `item`. The four hidden chests grow with their index: diamonds 10, 20, 30, 40,
 * but banknotes with the square, 2000, 8000, 18000, 32000.
 */
const currencies = [
  currency(1, '钻石', 6, '闪亮的宝石，可以购买珍贵的道具。', [1, 2]),
  currency(2, '音乐币', 5, '通用货币，用于培养艺人与导师。', [3, 13]),
  currency(3, '经验', 2, '公司成长的点点滴滴。', []),
  currency(4, '光盘', 3, '录制唱片必不可少的母盘。', [4, 2]),
  currency(5, '积分', 4, '累积积分可以提升企业等级。', [45]),
  currency(8, '资料碎片', 3, '拼在一起，就是一份完整的艺人资料。', [29]),
  currency(10, '个人贡献', 4, '为商会出力的证明，可在商会商店使用。', [31, 32]),
  currency(11, '友情币', 2, '好友之间的小小心意。', [28]),
  currency(12, '选秀纪念币', 4, '全民选秀的纪念币，背面刻着“未来之星”。', [20]),
  currency(14, '星辉币', 5, '星光大道的荣誉货币。', [25]),
  currency(16, '音乐节纪念币', 4, '带着青草味道的纪念币。', [22]),
  currency(18, '签字笔', 4, '金色的签字笔，培养员工时使用。', [66, 42]),
  currency(19, '钞票', 3, '企业收益的来源，用于建设公司。', [13, 16]),
  currency(27, '唱片兑换券', 4, '可以兑换喜欢的唱片。', [43, 14]),
  currency(28, '应援棒', 3, '挥动它，为喜欢的艺人加油！', [21, 22]),
  currency(29, '竞拍币', 4, '商会竞拍专用。', []),
  currency(30, '座驾币', 4, '改装爱车的必备货币。', [56]),
  currency(31, '七日目标积分', 3, '完成七日目标获得。', [63]),
  currency(32, '商务合同', 4, '品牌方盖好章的合同。', [55, 14]),
  currency(33, '竞拍筹码', 4, '在拍卖会上一锤定音。', []),
  item(itemIds.mediaHeat, '媒体热度', 'wp_newspaper', 0, 3, '报社有多关注公司，用来炒作艺人。'),
  currency(35, '打碟机', 4, 'DJ之夜的入场道具。', [84]),
  currency(36, 'DJ积分', 4, '气氛越热，积分越多。', [85]),
  currency(37, '招募积分', 4, '招募艺人时获得，可以兑换道具。', [11]),
  currency(38, '星梦铸币', 5, '世界选秀的最高荣誉货币。', [86]),
  currency(40, '股金', 5, '用于在证交所买卖股票。', [89]),
  item(41, '活跃度', 'wp_fire', 0, 4, '完成每日任务获得，可以打开活跃宝箱。', { come: [3], show: 1 }),
  item(42, '周活跃度', 'wp_glowing-star', 0, 5, '完成每周任务获得，可以打开每周宝箱。', {
    come: [6],
    show: 1,
  }),
  currency(71, '商会资金', 4, '商会建设的公共资金。', [31]),
  item(92, '时间冰晶', 'item_92', 5, 4, '在射击游戏中冻结时间。', { come: [2] }),
  item(93, '超级水枪', 'item_93', 5, 4, '在射击游戏中一次打出三发炮弹。', { come: [2] }),
  item(155, '普通改编墨水', 'item_155', 1, 3, '用于歌曲改编。', { come: [43, 2] }),
  item(156, '高级改编墨水', 'item_156', 1, 5, '用于改编珍贵的歌曲。', { come: [43, 2] }),
  // The stores count them.
  item(743, '宣传单', 'item_743', 1, 2, '门店开业，全场八折！', { come: [16], show: 1 }),
  item(744, '幸运树苗', 'wp_seedling', 5, 4, '种在公司门口，长成企业之森。', { come: [2] }),
  item(itemIds.envelope, '普通红包', 'wp_red-envelope', 5, 4, '证交所送来的红包，用红包密钥打开。', {
    come: [89],
    show: 1,
  }),
  item(itemIds.fineEnvelope, '豪华红包', 'wp_wrapped-gift', 5, 6, '证交所送来的豪华红包，用红包密钥打开。', {
    come: [89],
    show: 1,
  }),
  item(itemIds.envelopeKey, '红包密钥', 'wp_old-key', 5, 5, '每周股市结算时获得，用来打开证交所的红包。', {
    come: [89],
  }),
  // What the mixing wheel brings, where it stands in a row with things.
  item(itemIds.mixedSales, '销量提升', 'wp_chart-increasing', 1, 4, '混音后，唱片卖得更好。', { show: 1 }),
  item(itemIds.mixedTwice, '奖励翻倍', 'wp_fire', 1, 6, '所有混音奖励翻倍！', { show: 1 }),
  item(itemIds.mixedAgain, '次数+2', 'wp_counterclockwise-arrows-button', 1, 5, '再混两次！', { show: 1 }),
  // Found under the papers of the strategy game, and opened at once.
  ...['铜', '银', '金', '星光'].map((name, i) =>
    item(
      5520 + i,
      `${name}宝箱`,
      `wp_${['package', 'money-bag', 'gem-stone', 'crown'][i]}`,
      13,
      3 + i,
      '艺人攻略中藏着的宝箱，撕开就能得到里面的宝物。',
      {
        box_drop: [
          itemIds.diamond,
          10 * (i + 1),
          itemIds.banknote,
          2000 * (i + 1) ** 2,
          itemIds.slotParts,
          2 * (i + 1),
        ],
        show: 1,
      },
    ),
  ),
  // Stand for whole kinds of items, where a list of them is empty.
  item(5532, '艺人装备', 'wp_headphone', 1, 4, '穿戴后提升艺人属性。', { come: [19, 18], show: 1 }),
  item(5533, '导师藏品', 'wp_trophy', 1, 4, '导师们珍爱的藏品。', { come: [2], show: 1 }),
];

const { training, box } = itemIds;

/**
 * The last four rows run from id 175 to 178 and from quality 4 to 7 in the order of the ranks. The
 * first two can also come by way 11; the others have way 2 alone. Reordering the names would give
 * existing ids another meaning.
 */
const materials = [
  item(training, '乐理笔记', 'wp_notebook', 1, 2, '写满了重点的笔记，用于艺人课程。', {
    come: [17],
    buy_price: [2, 100],
  }),
  item(training + 1, '舞蹈护膝', 'wp_ballet-shoes', 1, 2, '跳得再高也不怕，用于艺人课程。', {
    come: [17],
    buy_price: [2, 100],
  }),
  item(training + 2, '录音耳机', 'wp_headphone', 1, 3, '听见每一个细节，用于艺人课程。', {
    come: [14, 2],
    buy_price: [2, 200],
  }),
  item(training + 4, '进阶徽章', 'wp_military-medal', 1, 4, '艺人进阶时需要的徽章。', { come: [17, 18] }),
  item(itemIds.crystal, '强化晶石', 'wp_crystal-ball', 1, 4, '让装备更加闪耀。', { come: [3, 18, 19, 29] }),
  item(itemIds.starStone, '升阶星石', 'wp_dizzy', 1, 5, '蕴含星光的石头，用于装备升阶。', { come: [17, 18] }),
  item(itemIds.ticket, '招募券', 'wp_ticket', 1, 3, '可以免费招募一次艺人。', {
    come: [2, 3],
    buy_price: [1, 120],
  }),
  item(itemIds.tourTicket, '普通巡演票', 'wp_bus', 1, 3, '带着艺人去附近的城市巡演。', {
    come: [2, 3],
  }),
  item(itemIds.worldTicket, '高级巡演票', 'wp_airplane', 1, 5, '带着艺人飞往世界各地巡演。', {
    come: [2, 3],
  }),
  ...(
    [
      [itemIds.robTicket, '争夺票', 'crossed-swords', 4, '今天的争夺次数用完了？再来一次！'],
      [itemIds.lyrics, '歌词手稿', 'memo', 2, '涂涂改改的三行字，能唱哭一条街。'],
      [itemIds.melody, '旋律小样', 'musical-notes', 3, '洗澡时哼出来的调子，幸好录下来了。'],
      [itemIds.score, '编曲总谱', 'musical-score', 4, '每一件乐器，都在等自己的那一小节。'],
      [itemIds.harmony, '和声音轨', 'studio-microphone', 5, '三个声部叠在一起，就是一片天空。'],
      [itemIds.tape, '混音母带', 'videocassette', 6, '录音室里最贵的一盘带子，请轻拿轻放。'],
    ] as const
  ).map(([id, name, picture, quality, describe]) =>
    item(id, name, `wp_${picture}`, 1, quality, describe, { come: [43, 2] }),
  ),
  item(itemIds.wishedContract, '主打艺人资料', 'wp_page-facing-up', 1, 5, '本期主打艺人的资料。', {
    come: [83],
    show: 1,
  }),
  item(itemIds.silk, '流光丝绸', 'wp_ribbon', 1, 5, '流动着星光的丝绸，用于兑换限时造型。', { come: [85] }),
  item(itemIds.velvet, '丝绒布料', 'wp_scarf', 1, 4, '手感极佳的布料，用于兑换经典造型。', { come: [2] }),
  item(163, '心愿艺人招募券', 'wp_love-letter', 1, 5, '写下心愿，指定的艺人更有可能到来。', {
    come: [83],
    buy_price: [1, 200],
  }),
  item(
    itemIds.invitation,
    '邀请函',
    'wp_incoming-envelope',
    1,
    4,
    '诚挚邀请您出席！艺人参加活动时需要的请柬。',
    {
      come: [2, 3],
      buy_price: [1, 20],
    },
  ),
  item(itemIds.draftTicket, '选秀挑战券', 'wp_microphone', 1, 4, '在全民选秀中多挑战一次的机会！', {
    come: [2, 3],
    buy_price: [1, 20],
  }),
  item(itemIds.musicNote, '音符', 'wp_musical-note', 1, 4, '哼出一段旋律，就能多挑战一次世界名曲。', {
    come: [2, 3],
    buy_price: [1, 20],
  }),
  item(itemIds.certificate, '奖状', 'wp_page-with-curl', 1, 4, '艺人参加活动的荣誉证明，用于提升艺人声望。', {
    come: [55],
  }),
  item(
    itemIds.planePart,
    '飞机零件',
    'wp_nut-and-bolt',
    1,
    4,
    '擦得锃亮的零件，用于提升私人飞机的等级与星级。',
    {
      come: [54],
    },
  ),
  item(itemIds.goldenTicket, '高级招募券', 'wp_admission-tickets', 1, 5, '可以免费进行一次高级招募。', {
    come: [2, 3],
    buy_price: [1, 120],
  }),
  item(itemIds.tutorNotes, '教学心得', 'wp_open-book', 1, 3, '名师们的教学笔记，导师研读后获得经验。', {
    come: [2, 3],
  }),
  item(itemIds.tutorDiploma, '深造证书', 'wp_graduation-cap', 1, 4, '学无止境！导师深造时需要的证书。', {
    come: [2, 3],
  }),
  item(itemIds.tutorContract, '万能聘书', 'wp_scroll', 1, 5, '导师升星时可以代替任意导师的聘书。', {
    come: [2],
  }),
  ...['SR', 'SSR', 'SP', 'UR'].map((rank, i) =>
    item(175 + i, `${rank}万能资料`, 'wp_scroll', 1, 4 + i, `升星时可以代替任意${rank}艺人的资料。`, {
      come: i < 2 ? [11, 2] : [2],
    }),
  ),
];

/**
 * In the boxes from which the player picks, `box_drop` lists the choices and not what comes out
 * together. `pos` changes its meaning too: hours for the income items, a title for the
 * certificates. The chests at the end cut their list by whole pairs: the first keeps six numbers
 * and so lacks item 175, while the second gives 6000 coins, 10 disks, 2 tickets and 2 of item 175.
 * Their quality stops at 6, giving 3, 4, 5, 6, 6.
 */
const boxes = [
  item(itemIds.searchTicket, '探寻券', 'wp_magnifying-glass-tilted-left', 5, 4, '可以免费探寻一次导师。', {
    come: [2, 3],
  }),
  item(box, '新人礼包', 'wp_wrapped-gift', 5, 3, '送给新老板的见面礼。', {
    use: 1,
    box_drop: [1, 100, 2, 2000, 4, 5],
  }),
  item(box + 1, '音乐币袋', 'wp_money-bag', 5, 3, '打开获得大量音乐币。', { use: 1, box_drop: [2, 5000] }),
  item(box + 2, '随机训练箱', 'wp_package', 6, 3, '打开随机获得一种训练道具。', {
    use: 1,
    id_drops: [1],
  }),
  item(box + 3, '艺人自选箱', 'wp_card-file-box', 18, 5, '从三位艺人的资料中选择一份。', {
    use: 1,
    box_drop: [1109, 10, 1110, 10, 1111, 10],
  }),
  item(box + 4, '唱片碎片盒', 'wp_optical-disk', 6, 4, '打开随机获得唱片碎片。', {
    use: 1,
    id_drops: [2, 3],
  }),
  item(box + 5, '古董盲盒', 'wp_amphora', 6, 5, '打开随机获得一件导师藏品，说不定就是稀世珍宝！', {
    use: 1,
    id_drops: [4],
    come: [2],
  }),
  item(box + 6, '装备自选箱', 'wp_guitar', 30, 5, '从所有SSR装备中，挑选一件带走。', {
    use: 1,
    come: [2],
    box_drop: equipment.flatMap(({ quality }, i) => (quality === 5 ? [itemIds.equipment + i + 1, 1] : [])),
  }),
  item(box + 7, '藏品自选箱', 'wp_classical-building', 31, 5, '从所有五星藏品中，挑选一件带走。', {
    use: 1,
    come: [2],
    box_drop: collections.flatMap(({ star }, i) => (star === 5 ? [itemIds.collection + i + 1, 1] : [])),
  }),
  item(130, '音乐教父证书', 'wp_trophy', 33, 5, '使用后获得称号“音乐教父”。', { use: 1, pos: 5 }),
  item(131, '初出茅庐证书', 'wp_sports-medal', 33, 3, '使用后获得称号“初出茅庐”。', { use: 1, pos: 1 }),
  item(134, '货架配件', 'wp_toolbox', 1, 4, '换上新的灯带与音箱，让货架上的唱片卖得更好。', { come: [16] }),
  item(itemIds.investmentTicket, '投资券', 'wp_bank', 5, 4, '为商会完成一次高级投资。', {
    come: [30],
    use: 1,
    open_window: PageId.GROUP_INVEST_PAGE,
  }),
  ...(
    [
      ['音乐币红包', 4, '内含20000音乐币，发到商会里，见者有份！'],
      ['钻石红包', 5, '内含300钻石，发到商会里，见者有份！'],
      ['豪华红包', 6, '内含1000钻石，全商会都会记住你！'],
    ] as const
  ).map(([name, quality, describe], i) =>
    item(itemIds.redPacket + i, name, 'wp_red-envelope', 5, quality, describe, {
      come: [1],
      use: 1,
      open_window: PageId.GROUP_PACKET_SEND_PAGE,
    }),
  ),
  item(603, '招募券碎片', 'sp_admission-tickets', 5, 3, '集齐20个可以合成一张高级招募券。', {
    compose: 1,
    compose_need: 20,
    pos: itemIds.goldenTicket,
    come: [2],
  }),
  ...[1, 4, 8].map((hours, i) =>
    item(
      617 + i,
      `${hours}小时收益`,
      'wp_hourglass-done',
      5,
      3 + i,
      `使用后立即获得${hours}小时的企业收益。`,
      {
        use: 1,
        pos: hours,
        come: [2],
      },
    ),
  ),
  ...['一', '二', '三', '四', '五'].map((number, i) =>
    item(
      itemIds.chest + i,
      `特惠宝箱·${number}`,
      'wp_wrapped-gift',
      5,
      3 + Math.min(i, 3),
      '限时特惠宝箱，错过可惜！',
      {
        use: 1,
        box_drop: [2, 3000 * (i + 1), 4, 5 * (i + 1), itemIds.ticket, i + 1, 175, i + 1].slice(
          0,
          i === 0 ? 6 : 8,
        ),
        cost: [itemIds.diamond, 60 * (i + 1)],
        picture: `tu_bx${i + 1}`,
      },
    ),
  ),
];

/**
 * The place of this artist in `artists`, counted from 1.
 */
const HELPER = 1;
/** Most come to a draw. The very first ones have contracts in the mall, and legends walk the avenue. */
function waysToArtist(id: number, quality: number): number[] {
  // Comes first, so a quality that can be drawn gets way 11 whatever the id. It asks the rules of
  // recruitment themselves, which keeps the hint in step with the draws.
  if (drawRules.isDrawn(quality)) return [11];
  if (id === HELPER) return [];
  // Way 2 is the mall, which the export may still remove.
  return quality === ArtistQuality.UR ? [25] : [2];
}

/**
 * Three rows for each artist, with the same number after each base: the sixteenth gets 1016, 1116
 * and 1216. The bases lie 100 apart, so a 101st artist would take id 1101, the contract of the
 * first.
 */
const people = artists.flatMap(([name, quality], i) => {
  const id = i + 1;
  // Artist and contract hold this same list, so it must not be changed in place; the export
  // filters into a new one.
  const come = waysToArtist(id, quality);
  return [
    item(itemIds.artist + id, name, `star_${id}`, 2, quality, `签约艺人“${name}”。`, { pos: id, come }),
    item(
      itemIds.artistContract + id,
      `${name}的资料`,
      `ht_star_${id}`,
      3,
      quality,
      `集齐后可以签约或升星“${name}”。`,
      { pos: id, come, compose_need: partsOf(quality) },
    ),
    item(
      itemIds.artistBead + id,
      `${name}的星珠`,
      'wp_glowing-star',
      12,
      quality,
      `蕴含着“${name}”的舞台力量。`,
      { pos: id },
    ),
  ];
});

/**
 * Works like the artists, with two rows and bases 3000 and 3100. The limit of 100 entries holds
 * here as well.
 */
const teachers = tutors.flatMap(([name, quality], i) => {
  const id = i + 1;
  return [
    item(itemIds.tutor + id, name, `daoshi_${id}`, 8, quality, `聘请导师“${name}”。`, {
      pos: id,
      come: [46],
    }),
    item(
      itemIds.tutorPart + id,
      `${name}的聘书`,
      `tx_daoshi_${id}`,
      9,
      quality,
      `集齐后可以聘请或提升“${name}”。`,
      { pos: id, come: [46] },
    ),
  ];
});

/** Designers draw up most songs, and all but those of the mixer are heard of in the studio. */
const designed = tb_designer.rows.flatMap(({ changpian_show }) => changpian_show);
/**
 * Both ends count as mixed songs, as the comparisons below include them.
 */
const [firstMixed, lastMixed] = mixedSongs;

/**
 * The record and its pieces share the number of the song: song 11 is 2011, and its pieces are
 * 2111, an id that `tb_drop` writes out by hand.
 */
const records = songs.flatMap(([name, quality, , artist], i) => {
  const id = i + 1;
  // `findIndex` gives -1 for a song in no album, which becomes 0 here and adds no way below. If
  // several albums list a song, the first one counts.
  const album = albums.findIndex(([, , , list]) => list.includes(id)) + 1;
  const creation = designed.includes(id) ? [43] : [];
  const isMixed = id >= firstMixed && id <= lastMixed;
  // A designed song in the second album that is not mixed gets 43, 13 and `albumWays + 2`. A mixed
  // song with neither designer nor album ends up with an empty list.
  const ways = [...creation, ...(isMixed ? [] : [13]), ...(album ? [albumWays + album] : [])];
  // A song that names an artist is sold instead: the ways just found are dropped, and at quality 3
  // it costs 30 of item 27.
  const sale = artist ? { come: [0], buy_price: [27, 10 * quality] } : { come: ways };
  // The pieces take `creation` alone, so neither the album nor way 13 is named for them.
  return [
    item(itemIds.record + id, name, `cp_${id}`, 15, quality + 1, `唱片《${name}》。`, { pos: id, ...sale }),
    item(
      itemIds.recordPart + id,
      `《${name}》碎片`,
      'sp_optical-disk',
      23,
      quality + 1,
      `集齐后可以制作唱片《${name}》。`,
      { pos: id, come: creation },
    ),
  ];
});

/**
 * Ids start at 7001 and the cars at 7101, which leaves room for 100 of the staff.
 */
const members = staff.map(([name, quality], i) =>
  item(itemIds.staff + i + 1, name, `yg_${i + 1}`, 19, quality, `聘用员工“${name}”。`, {
    pos: i + 1,
    come: [66],
  }),
);

/**
 * Looks at the first item of both award lists of a tour. Equipment that stood further back in a
 * list would not be found.
 */
const toured = tb_tour_show.rows.flatMap(({ daoju_award1, daoju_award2 }) => [
  daoju_award1[0],
  daoju_award2[0],
]);

/**
 * Way 19 is put before 18 for what a tour brings, and the rest has 18 alone.
 */
const gear = equipment.map(({ name, quality }, i) =>
  item(itemIds.equipment + i + 1, name, `zb_${i + 1}`, 11, quality, '穿戴后提升艺人属性。', {
    pos: i + 1,
    come: toured.includes(itemIds.equipment + i + 1) ? [19, 18] : [18],
  }),
);

/**
 * The first number of `prop` is the item id, a whole outfit or a part, and the second its count.
 * Both shops have to be built before this runs.
 */
const tailored = [...tb_cloth_shop.rows, ...tb_cloth_shop1.rows].map(({ prop: [id] }) => id);
/**
 * Looks up the exact id, so an outfit and its parts are judged apart. Of outfit 9 the shops sell
 * parts, 5109, but not the whole, 5009.
 */
const fromTailor = (id: number) => (tailored.includes(id) ? [2] : []);

/**
 * Gives two rows, one or none, depending on whether an outfit exists whole and in parts; 0 parts
 * count as none. `pos` is the artist for the whole outfit but the number of the outfit for its
 * parts, so the two can't be read alike.
 */
const clothes = outfits.flatMap(({ name, artist, grade, whole, parts }, i) => {
  const [id, part] = [itemIds.clothes + i + 1, itemIds.clothesPart + i + 1];
  // `artist` counts from 1. A number beyond the list of artists would throw while the module
  // loads.
  const describe = `${artists[artist - 1][0]}的造型。换上它，成为全场焦点。`;
  const [look, come] = [`yz_star_${artist}_${i + 1}`, fromTailor(id)];
  return [
    ...(whole ? [item(id, name, look, 26, 4 + grade, describe, { pos: artist, shop_id: i + 1, come })] : []),
    ...(parts
      ? [
          item(part, `${name}设计稿`, 'sp_dress', 1, 3 + grade, `集齐后可以做成造型“${name}”。`, {
            pos: i + 1,
            come: fromTailor(part),
          }),
        ]
      : []),
  ];
});

/**
 * Quality rises from 2 and stops at 6, so the last two cars share it. The price goes on rising by
 * 300, from 300 to 1800.
 */
const cars = ['小红车', '探险家', '城市之光', '出租之王', '风之子', '大家庭'].map((name, i) =>
  item(itemIds.car + i + 1, name, `car_${i + 1}`, 28, 2 + Math.min(i, 4), '停在公司楼下，格外有面子。', {
    pos: i + 1,
    come: [69],
    buy_price: [itemIds.carCoin, 300 * (i + 1)],
  }),
);

/** Nobody looks for simple collections. */
const COMMON = 2;
/**
 * The first collection has an id of its own, 2461 instead of 4201. `tb_drop` and the box of item
 * 127 compute ids without this exception, so the first one must keep at most two stars: with three
 * or more, the drops would name 4201, which has no row here.
 */
const treasures = collections.map(({ name, star, story }, i) =>
  item(i ? itemIds.collection + i + 1 : itemIds.collectionBaby, name, `cangpin_${i + 1}`, 10, star, story, {
    pos: i + 1,
    come: star > COMMON ? [2] : [],
  }),
);

/**
 * No 1 is added here, because `itemIds.food` is itself the first of them. From 640 there is room
 * for 14, as a fifteenth would take 654, the id of `robTicket`.
 */
const ingredients = foods.map(([name, picture, quality], i) =>
  item(itemIds.food + i, name, `wp_${picture}`, 1, quality, '商会宴席的食材，放进火锅里让大家更开心。', {
    come: [34],
  }),
);

/**
 * `show: 1` keeps the photos out of the lists of the bag, and their rank is added to a quality of
 * 3.
 */
const pictures = photos.map(({ name, rank }, i) =>
  item(itemIds.photo + i + 1, name, 'wp_framed-picture', 29, 3 + rank, '出演时留下的纪念照。', {
    pos: i + 1,
    show: 1,
  }),
);

/**
 * The same way that the lists above write as a plain 2; it has to change together with them.
 */
const MALL = 2;
/** What can be bought at once, wherever it is missing: nobody needs to be sent to the mall for it. */
const offered = new Set(tb_activity_shop_prop.rows.map(({ prop: [id] }) => id));

/**
 * The mall is removed last, so the lists above can name it without knowing what is offered. A
 * ticket with the ways 2 and 3 keeps 3 if it is offered, and a thing that had the mall alone is
 * left with no way. Such rows are copied and not changed, since some share their `come`. The ids
 * leave wide gaps, for example between 71 and 92, and the table is marked `sparse`.
 */
export default table(
  [
    ...currencies,
    ...materials,
    ...boxes,
    ...people,
    ...teachers,
    ...records,
    ...members,
    ...gear,
    ...clothes,
    ...cars,
    ...treasures,
    ...ingredients,
    ...pictures,
  ].map((row) => (offered.has(row.id) ? { ...row, come: row.come.filter((way) => way !== MALL) } : row)),
  {
    icon: 'ui/icon/{0}.png',
    come: 'tb_tujing',
    open_window: 'page',
    buy_price: 'pairs',
    box_drop: 'pairs',
    cost: 'pairs',
    picture: 'ui/beibao_thbx/{0}.png',
    id_drops: 'tb_drop',
  },
  { sparse: true },
);
