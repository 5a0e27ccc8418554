import { rows, table } from '../table';

/** Who talks: the player on the left, everybody else on the right. */
const ME = '';
const SECRETARY = 'npc_5';
const REPORTER = 'npc_2';
const STAFF = 'yg_1';

const lines: Record<number, readonly [who: string, content: string]> = {
  // The first artist.
  1: [SECRETARY, '董事长，欢迎回家！这里就是爷爷留下的音乐公司~'],
  2: [ME, '比我想象中……安静好多。'],
  3: [SECRETARY, '灯光会重新亮起来的！我们只缺一位会发光的艺人。'],
  4: [SECRETARY, '我请来了四位新人，他们都想和您一起出发，选一位签约吧！'],
  5: [SECRETARY, '您的眼光真好！录音室的工人已经到齐了，只等您点头就能开工！'],
  6: [ME, '走，让整条街都听见我们的歌！'],
  // The first recording.
  7: [SECRETARY, '董事长，录音室已经准备就绪啦！'],
  8: [SECRETARY, '录制唱片一共四步：选歌、选人、录音、发行。'],
  9: [ME, '听起来不难，我们开始吧。'],
  10: [SECRETARY, '这首歌是爷爷留下的，就用它作为第一张唱片吧。'],
  11: [SECRETARY, '点击录音室，开始录制！'],
  13: [SECRETARY, '接下来，为这首歌选择一位合适的艺人。'],
  14: [SECRETARY, '准备完毕！随时可以开始录制。'],
  // The first policy.
  12: [SECRETARY, '董事长，规模提升以后，公司可以制定企业政策了。'],
  15: [SECRETARY, '先来一项练习生计划吧，录制的时候大家都会更出色哦~'],
  // The tasks of the day.
  16: [SECRETARY, '每天的工作我都写进任务本里啦，完成以后还有奖励！'],
  17: [SECRETARY, '攒够活跃度，就能打开宝箱，我带您看看~'],
  // The staff.
  18: [SECRETARY, '董事长，录音室的第一张办公桌还空着呢~'],
  19: [SECRETARY, '安排一位员工过去，部门的能力和效益都会提升！'],
  20: [SECRETARY, '大家干劲十足！用钞票奖励一下，员工就能升级哦~'],
  21: [SECRETARY, '董事长，人手又不够啦！猎头公司送来了好多简历。'],
  22: [SECRETARY, '派一位同事当面试官，能力越强，越容易遇见人才！'],
  // The first piece of equipment.
  36: [SECRETARY, '歌迷把一台音箱送到公司门口啦！快给艺人装备上~'],
  37: [ME, '好设备，也要配上好声音。'],
  38: [SECRETARY, '强化晶石能让装备更闪耀，我们来试一试吧！'],
  // The first tutor, and what she wears.
  23: [SECRETARY, '董事长，作词人杜若老师到公司啦！'],
  24: [SECRETARY, '把教学心得交给她研读，录唱片的时候就更有把握了~'],
  25: [SECRETARY, '名师出高徒！请杜若老师挑一位艺人亲自指导吧。'],
  26: [SECRETARY, '这支钢笔，据说写出过十首冠军金曲！'],
  27: [ME, '那就交给最会写字的人。'],
  28: [SECRETARY, '鉴宝娃娃到货啦！用它们擦一擦藏品，藏品就会越来越亮~'],
  // The ways of good records.
  29: [SECRETARY, '董事长，海外的唱片公司打来电话，想卖我们的歌！'],
  30: [SECRETARY, '先录一张传唱以上的唱片，再把它送上飞机吧~'],
  31: [SECRETARY, '唱片已经装进行李箱了！去市场部，为它挑一个海外市场。'],
  32: [SECRETARY, '董事长，合成器修好啦！它能把两首歌变成一首新歌。'],
  35: [SECRETARY, '录一张传唱以上的唱片放进去，再挑一首老歌，就能开始合成！'],
  33: [SECRETARY, '不满意的话，可以刷新一批新的唱片。'],
  34: [ME, '明白了，灵感总会来的。'],
  // The market.
  48: [SECRETARY, '跟着市场的风向挑选艺人，唱片会更受欢迎哦~'],
  49: [ME, '明白了，先看新闻，再排阵容！'],
  116: [SECRETARY, '唱片录好了，要把它卖到每一座城市才行！'],
  // The first brand.
  112: [SECRETARY, '董事长，我们在全省打响了名气，歌迷寄来了一张照片！'],
  113: [SECRETARY, '把它放进相册，所有艺人都会变得更厉害哦~'],
  118: [SECRETARY, '董事长，第一批商务合同送到了！品牌方都想和我们的艺人见面呢~'],
  119: [SECRETARY, '先找到合适的品牌，再追加预算筹备广告，投放以后就能赚音乐币啦！'],
  129: [STAFF, '老板，音乐盒里装着大家收集的灵感。'],
  130: [STAFF, '把它们组合起来，就是一首全新的歌。'],
  // The first trip, and what it is good for.
  172: [SECRETARY, '董事长，有人给我们的艺人寄来了邀请函！发行过的唱片，会带来各种活动哦~'],
  173: [SECRETARY, '挑好出席的艺人就能出发，回来的时候会多出一大群粉丝！'],
  174: [SECRETARY, '艺人带回来的奖状可以提升声望。声望够了，就能获得新的称号！'],
  175: [ME, '那就从舞台声望开始吧！'],
  // The first store.
  179: [ME, '让路过的人都能听见我们的歌，好主意！'],
  // The first draw.
  156: [SECRETARY, '董事长，公司有名气啦！好多艺人都想来音乐厅试镜呢~'],
  157: [SECRETARY, '撕开这张招募券，看看今天是谁在门后等您！'],
  // The first search for tutors, and the first tour.
  200: [SECRETARY, '董事长，好艺人需要好老师。图书馆里有一本会自己翻页的书！'],
  201: [SECRETARY, '把探寻券夹进书里，它就会帮我们找到一位导师~'],
  202: [SECRETARY, '机场来电话了！我们的第一场巡演，随时可以出发。'],
  203: [ME, '带上吉他，走！'],
  // The first famous song, and its music box.
  214: [SECRETARY, '董事长，海外寄来了一叠歌谱！全世界的人都会哼这几首歌。'],
  215: [ME, '那就让他们听听，我们唱出来是什么味道！'],
  216: [SECRETARY, '听众送了您一只音乐宝盒！上紧发条，等它唱完，里面的礼物就是我们的~'],
  217: [SECRETARY, '第一次可以免费加速，快放进来试试吧！'],
  // The first group.
  158: [SECRETARY, '董事长，大家吵了一整天，都想组一支乐队！'],
  159: [ME, '那就先选一位队长吧。'],
  160: [SECRETARY, '团体升级以后，队员们一起录歌的加成会更高哦~'],
  161: [SECRETARY, '总能力已经够了，快去给他们升一级！'],
  // The first gig.
  162: [SECRETARY, '董事长，电视台的通告单送到了！每天都有节目想请我们的艺人~'],
  163: [SECRETARY, '先选好导师和三位艺人，阵容越合适，通告评分就越高！'],
  // The first journey of a fan club.
  135: [SECRETARY, '董事长，后援会的第一批成员已经到齐，应援棒都亮起来了！'],
  136: [SECRETARY, '选一个行程，让艺人去见见大家。核心粉丝越多，唱片卖得越好~'],
  // The first song of one's own, and the first that is adapted.
  131: [SECRETARY, '董事长，这是爷爷留下的音乐盒！集齐歌曲碎片，它就能写出新歌。'],
  132: [SECRETARY, '碎片散落在各家公司手里，派出我们的艺人去争夺吧！'],
  133: [SECRETARY, '老歌换个编曲，又能红遍大街小巷~'],
  134: [SECRETARY, '挑一首歌，用改编墨水让它升上一颗星！'],
  // Types of artists, and the genres of places.
  137: [SECRETARY, '董事长，艺人分为人气型、才华型和综合型三种。'],
  138: [SECRETARY, '同一类型的艺人一起上阵，会互相激励！'],
  139: [ME, '所以人越齐，唱得越好？'],
  140: [SECRETARY, '没错！点一点这里的图标，就能看到每种加成。'],
  141: [REPORTER, '号外号外！今天的音乐市场，风向变了！'],
  148: [SECRETARY, '每个位置都有自己的曲风，曲风契合的艺人属性会提升！'],
  152: [SECRETARY, '左边是格莱美的热门曲风，记得参考哦。'],
  153: [SECRETARY, '右边的卡片品质越高，唱片就越受欢迎。'],
  165: [SECRETARY, '董事长！我们的公司坐不下啦，该搬家了！'],
  166: [REPORTER, '短短时间就搬进了新大楼，请问有什么秘诀吗？'],
  167: [ME, '音乐，从来不会骗人。'],
  170: [SECRETARY, '董事长，这是昨天的公司日报！给部门加薪，员工的干劲会更足哦~'],
  171: [SECRETARY, '拖动滑杆就能调整各部门的薪资，满意以后点击发放吧！'],
  // The listed company, and the stock market.
  376: [SECRETARY, '董事长，欢迎来到顶楼！从今天起，整座城市都在看我们的市值。'],
  377: [ME, '这条曲线，怎么一直在跳舞？'],
  378: [SECRETARY, '录一张畅销唱片，它就往上跳；唱片滞销，它就会摔跤~'],
  379: [SECRETARY, '市值达到目标可以领取分红，领完以后，公司就能登上更高的板块！'],
  380: [SECRETARY, '板块越高，唱片赚的钞票越多，行程带来的粉丝也越多。'],
  381: [ME, '那就让它一路跳到传奇板！'],
  382: [SECRETARY, '董事长，证交会寄来了邀请函，请您去买卖股票！'],
  383: [ME, '股票？和唱片一样，放着就会升值吗？'],
  384: [SECRETARY, '有涨也有跌。每个整点，价格都会变动一次。'],
  385: [SECRETARY, '开市的时间里，用股金低价买入，高价卖出，差价就是您的！'],
  386: [SECRETARY, '记得多看新闻：好消息会让相关的公司上涨，坏消息正好相反。'],
  387: [SECRETARY, '每到周一，大家的股票会换成股金，还会送红包密钥~'],
  388: [ME, '听起来，我需要一副看得懂曲线的眼镜。'],
  389: [SECRETARY, '我已经替您准备好啦，走吧，交易大厅在等您！'],
  // The first challenge in the draft, and what its coins are for.
  // The record stores: shelves, posters, flyers and other cities.
  60: [SECRETARY, '董事长，开张第一天就排起长队了！可惜店里只有一个货架……'],
  61: [ME, '那就再添一个，好歌可不能藏在仓库里。'],
  62: [SECRETARY, '货架配件到货啦！换上新的灯带和音箱，唱片会卖得更好~'],
  63: [SECRETARY, '路过的人总是犹豫要不要进来……不如请一位艺人做门店的宣传大使吧！'],
  64: [SECRETARY, '符合海报要求的艺人，能为门店带来更多效益哦~'],
  65: [SECRETARY, '传单印好了！走，我们到街上去，请大家来店里听歌！'],
  66: [SECRETARY, '看到路过的人了吗？点一点他们，把传单递过去，先发五张试试~'],
  67: [SECRETARY, '每一座城市都有自己的销量目标，达成以后就能拿到奖励！'],
  68: [SECRETARY, '最后再战胜城市对手，我们的唱片店就能开到下一座城市了！'],
  69: [SECRETARY, '货架升到5级，唱片的销量能提高整整四分之一呢！'],
  70: [SECRETARY, '第二个货架也该换新装备了，配件我都带来啦~'],
  71: [SECRETARY, '只差最后一个货架了，让整间店都亮起来吧！'],
  238: [SECRETARY, '这个货架很特别，它喜欢有星级的唱片！'],
  239: [SECRETARY, '唱片的星星越多，在这里卖得越好，最多能算到标出的颗数。'],
  240: [SECRETARY, '咦，这个货架上贴着曲风标签！'],
  241: [ME, '看来附近住着不少同好。'],
  242: [SECRETARY, '没错！放上这种曲风的唱片，销量会更高哦~'],
  184: [SECRETARY, '董事长，全民选秀开始报名啦！全国的公司都派出了最强阵容！'],
  185: [ME, '那就让他们见识一下，什么叫舞台。'],
  186: [SECRETARY, '打得真漂亮！选秀纪念币已经攒了不少~'],
  187: [SECRETARY, '商店里每天都会换上新货，去挑一件吧！'],
  188: [SECRETARY, '董事长，城里的场馆正在招募演出团队！拿下一个舞台，每分钟都有应援棒进账~'],
  189: [SECRETARY, '应援棒已经塞满仓库啦！商店里有好东西，我们去换一些吧~'],
  // The first steps on the star avenue.
  190: [SECRETARY, '董事长，星光大道的红毯已经铺好了！一路走到尽头的人，都会成为传奇。'],
  191: [ME, '派出最合适的艺人，我来帮他们抓住观众的心！'],
  // The first song at the festival.
  192: [SECRETARY, '董事长，音乐节开幕啦！每天一个主题，全城的公司都在抢着报名~'],
  193: [ME, '草地、舞台、大合唱……怎么能少了我们！'],
  178: [SECRETARY, '园区里有一间空店面，我们来开一家自己的唱片店吧！'],
  210: [SECRETARY, '哎呀，这位艺人的曲风和位置相冲，属性会下降……'],
};

const last = Math.max(...Object.keys(lines).map(Number));

export const tb_guide_msg = table(
  rows(last, (id) => {
    const [who, content] = lines[id] ?? [ME, ''];
    return { chat: who === ME ? 0 : 1, id_head: who, content };
  }),
  { id_head: 'ui/icon/{0}.png' },
);

/** Who speaks on the phone: nobody named is the player, an artist comes with his number. */
const Caller = { PLAYER: [], SECRETARY: [0], FIRST_ARTIST: [1], OTHER: [9] } as const;

/** A call, and what is said in it. */
interface Call {
  id: number;
  from: readonly number[];
  npc?: string;
  lines: (readonly [who: readonly number[], content: string])[];
}

const { PLAYER, SECRETARY: DESK, FIRST_ARTIST, OTHER } = Caller;

const calls: Call[] = [
  {
    id: 1,
    from: FIRST_ARTIST,
    lines: [
      [FIRST_ARTIST, '老板老板！刚才在便利店，有人找我签名了！'],
      [PLAYER, '恭喜你，这只是开始。'],
      [FIRST_ARTIST, '嘿嘿，大家都说我们公司要变大了，是真的吗？'],
      [PLAYER, '当然，我现在就去老板室看看。'],
    ],
  },
  {
    id: 6,
    from: DESK,
    lines: [
      [DESK, '董事长，新公司的钥匙我已经拿到啦！'],
      [PLAYER, '辛苦了，大家都还适应吗？'],
      [DESK, '都在抢靠窗的位置呢~对了，您该换一张新的形象照了！'],
    ],
  },
  {
    id: 11,
    from: [2, 17],
    lines: [
      [[2, 17], '老板。现在方便说话吗？'],
      [PLAYER, '方便，出什么事了？'],
      [[2, 17], '煤球想听你的声音。'],
      [PLAYER, '……喵？'],
      [[2, 17], '它满意了。再见。'],
    ],
  },
  {
    id: 17,
    from: DESK,
    lines: [
      [DESK, '董事长，楼下有位先生说，他是来应聘月亮的。'],
      [PLAYER, '月亮？'],
      [DESK, '他说听见有人半夜练歌，想来伴唱~'],
    ],
  },
  {
    id: 38,
    from: OTHER,
    npc: 'npc_2',
    lines: [
      [OTHER, '您好，这里是证券交易所。'],
      [OTHER, '贵公司又有一项上市授权盖了章，期待听到您的锣声！'],
    ],
  },
  {
    id: 42,
    from: OTHER,
    npc: 'npc_2',
    lines: [
      [OTHER, '恭喜贵公司正式上市！这声铜锣，整条街都听见了。'],
      [PLAYER, '太好了，我这就去证交所看看！'],
    ],
  },
];

interface Line {
  next: number[];
  chat: number[];
  chat_npc: string;
  content: string;
}

/** A call stands before its lines. */
const talk = new Map<number, Line>();
for (const { id, from, npc = '', lines: said } of calls) {
  talk.set(id, { next: said.map((_, i) => id + 1 + i), chat: [...from], chat_npc: npc, content: '' });
  for (const [i, [who, content]] of said.entries())
    talk.set(id + 1 + i, { next: [], chat: [...who], chat_npc: who === OTHER ? npc : '', content });
}

const silence: Line = { next: [], chat: [], chat_npc: '', content: '' };

export const tb_talk = table(
  rows(50, (id) => talk.get(id) ?? silence),
  { next: 'tb_talk', chat_npc: 'ui/icon/{0}.png' },
);
