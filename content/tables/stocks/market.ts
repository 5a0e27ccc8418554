/*
 * Expands two compact tuple lists, stocks and news, into table rows, and adds the wordings of a
 * stock's log and the rewards of the weekly ranking. Sectors tie the first two together: a stock
 * carries one sector number in its plate column, a news row a list of them. News texts are kept
 * apart from the news rows, and the two match only because both take their number from the
 * position in the same list.
 */
import { itemIds } from '../ids';
import { numbered, table } from '../table';

/**
 * In the rewards below each item is followed directly by its amount, so a dropped number would
 * shift every pair after it.
 */
const { diamond, coin, banknote, crystal, starStone } = itemIds;
const key = itemIds.envelopeKey;
/**
 * These go into the type column as bare numbers. The type of a news row is a different scale.
 */
const [CALM, LIVELY, WILD] = [1, 2, 3];
const [FARMING, MINING, RETAIL, FACTORIES, TECHNOLOGY, FINANCE] = [1, 2, 3, 4, 5, 6];

/** Name, picture, how wild its price is, sector, what it costs on a common day, and what the company does. */
const stocks: readonly (readonly [string, string, number, number, number, string])[] = [
  ['向阳农场', 'sunflower', CALM, FARMING, 12, '给向日葵放古典乐，据说花盘会跟着节拍转。'],
  ['蜜蜂果园', 'honeybee', LIVELY, FARMING, 8, '每一罐蜂蜜都附赠一首嗡嗡小调。'],
  ['闪闪矿业', 'gem-stone', WILD, MINING, 36, '挖到什么算什么，运气好的时候是钻石。'],
  ['地心重金属', 'rock', LIVELY, MINING, 18, '矿工们下班后组了一支重金属乐队。'],
  ['街角便利店', 'convenience-store', CALM, RETAIL, 10, '二十四小时营业，凌晨三点的饭团最好吃。'],
  ['明日百货', 'department-store', LIVELY, RETAIL, 24, '电梯里的背景音乐比商品还要畅销。'],
  ['黑胶制造', 'optical-disk', CALM, FACTORIES, 15, '老板坚信：刻在胶片上的才叫音乐。'],
  ['六弦琴厂', 'guitar', LIVELY, FACTORIES, 21, '每把吉他出厂前，都要被弹哭一位师傅。'],
  ['云端音箱', 'loudspeaker', WILD, TECHNOLOGY, 42, '音箱会自己点歌，品味时好时坏。'],
  ['火星耳机', 'headphone', WILD, TECHNOLOGY, 30, '降噪好到听不见老板说话。'],
  ['小猪银行', 'bank', CALM, FINANCE, 26, '存钱送存钱罐，越存越多。'],
  ['铜锣证券', 'bellhop-bell', LIVELY, FINANCE, 33, '每天开市的那一声锣，由总裁亲自敲响。'],
];

/**
 * Rows take their number from their place in the list, so a stock put in the middle renumbers
 * those after it. The limit changes at exactly 20: a price of 18 gives 2000 shares, 21 gives 1000.
 */
export const tb_shangshi_gupiao = table(
  numbered(
    stocks.map(([name, picture, type, plate, price, desc]) => ({
      name,
      icon: `gs_${picture}`,
      type,
      plate,
      price,
      desc,
      // Shares a day; the cheaper, the more.
      buy_limit: price < 20 ? 2000 : 1000,
    })),
  ),
  { icon: 'ui/zhengjiaohui3/{0}.png' },
);

/**
 * The rate is a size without sign, so the direction lies in the kind alone. The first three kinds
 * name no sector. For SHIFT the order of sectors counts: its report has the first rise and the
 * second fall.
 */
const [ALL_RISE, ALL_FALL, GOSSIP, RISE, FALL, SHIFT] = [1, 2, 3, 4, 5, 6];

/** What happens, to which sectors, by how many per cent; what is rumoured before, and what the papers write then. */
const news: readonly (readonly [number, number[], number, string, string])[] = [
  [RISE, [FARMING], 3, '气象台即将公布全年天气。', '全年风调雨顺！农民伯伯笑得合不拢嘴，农业股看涨。'],
  [FALL, [TECHNOLOGY], 3, '客服中心的电话响个不停。', '新款音箱半夜自己唱歌，厂家宣布全部召回，科技股看跌。'],
  [RISE, [MINING], 4, '勘探队在城郊发现了闪闪发光的东西。', '城郊挖出大矿脉，矿业股看涨！'],
  [FALL, [RETAIL], 3, '天边飘来一朵很大的乌云。', '暴雨下个不停，街上空无一人，零售业股看跌。'],
  [RISE, [FACTORIES, TECHNOLOGY], 2, '两家大公司的老板握了握手。', '制造业与科技企业宣布合作，双双看涨。'],
  [FALL, [FINANCE], 3, '有人看见银行行长在叹气。', '银行算错了一个小数点，金融股看跌。'],
  [GOSSIP, [], 0, '当红艺人走进了证交所！', '原来只是来借洗手间，股市不为所动。'],
  [RISE, [RETAIL], 3, '各大商场都在布置橱窗。', '购物节开幕，收银台的队伍排到了街角，零售业股看涨。'],
  [FALL, [MINING], 3, '矿山今天格外安静。', '矿工们集体去看演唱会，产量减半，矿业股看跌。'],
  [ALL_RISE, [], 2, '重要经济数据即将公布。', '经济数据好得出奇，整个股市一片欢腾！'],
  [RISE, [TECHNOLOGY], 4, '一场神秘的新品发布会即将举行。', '会自己哼歌的耳机惊艳全场，科技股看涨。'],
  [FALL, [FARMING], 3, '果园里来了不速之客。', '一群乌鸦吃光了半座果园，农业股看跌。'],
  [RISE, [FINANCE], 3, '各家行长走进了同一家咖啡馆。', '贷款利息下调，大家都敢花钱了，金融股看涨。'],
  [
    SHIFT,
    [TECHNOLOGY, FINANCE],
    3,
    '一款新的付款软件即将上线。',
    '人人都用手机付钱，银行门可罗雀：科技股看涨，金融股看跌。',
  ],
  [FALL, [FACTORIES], 3, '工厂的机器发出了奇怪的声音。', '老鼠咬断了电线，流水线停工一天，制造业股看跌。'],
  [RISE, [FARMING, RETAIL], 2, '城里要办一场美食节。', '美食节人山人海，食材供不应求，农业与零售业股看涨。'],
  [ALL_FALL, [], 2, '分析师们今天都戴上了墨镜。', '分析师集体看空，股市普遍下跌。'],
  [RISE, [FACTORIES], 4, '黑胶工厂的灯亮了一整夜。', '黑胶唱片重新流行，订单排到明年，制造业股看涨。'],
  [FALL, [MINING, FACTORIES], 2, '港口传来了最新消息。', '货船堵在港口，原料运不进来，矿业与制造业股看跌。'],
];

/** The texts of the news begin with this number. */
const FIRST_TEXT = 301;
/**
 * The rumour comes first and the report after the bar, so neither may contain a bar itself. The 19
 * entries take the numbers 301 to 319.
 */
export const stockNewsTexts: Readonly<Record<number, string>> = Object.fromEntries(
  news.map(([, , , rumour, report], i) => [FIRST_TEXT + i, `${rumour}|${report}`]),
);

/**
 * Must use the same sum as the texts above: the gossip at index 6 gets 307 in both.
 */
export const tb_shangshi_news = table(
  numbered(news.map(([type, plate, rate], i) => ({ type, plate, rate, desc_id: FIRST_TEXT + i }))),
  { desc_id: 'tb_phb_good' },
);

/**
 * Zero leaves the arrow to the change; the two limit lines show no change, so they have to name
 * theirs.
 */
const [UP, DOWN] = [8, 9];
/**
 * The order in index fills the placeholders: NAME, CHANGE puts value 4 into {0} and value 3 into
 * {1}.
 */
const [CHANGE, NAME, UNTIL] = [3, 4, 7];

/** What a line of a stock's log says, which of its values stand there, and an arrow that does not follow the change. */
export const tb_gupiao_word = table(
  numbered([
    { describe: '买家越来越多，股价变动{0}', index: [CHANGE], type: 0 },
    { describe: '卖家越来越多，股价变动{0}', index: [CHANGE], type: 0 },
    { describe: '好消息传来，股价变动{0}，影响至{1}', index: [CHANGE, UNTIL], type: 0 },
    { describe: '坏消息传来，股价变动{0}，影响至{1}', index: [CHANGE, UNTIL], type: 0 },
    { describe: '{0}使用了红卡，股价变动{1}', index: [NAME, CHANGE], type: UP },
    { describe: '{0}使用了黑卡，股价变动{1}', index: [NAME, CHANGE], type: DOWN },
    { describe: '股价涨停！今日变动已达上限', index: [], type: UP },
    { describe: '股价跌停！今日变动已达下限', index: [], type: DOWN },
  ]),
);

/** What the richest companies of a week get. */
export const tb_shangshi_paihangbang = table(
  numbered([
    { ranking: [1, 1], reward: [diamond, 500, key, 20, starStone, 10, coin, 200_000] },
    { ranking: [2, 2], reward: [diamond, 300, key, 15, starStone, 8, coin, 150_000] },
    { ranking: [3, 3], reward: [diamond, 200, key, 12, starStone, 6, coin, 100_000] },
    { ranking: [4, 10], reward: [diamond, 100, key, 8, crystal, 10, coin, 60_000] },
    { ranking: [11, 30], reward: [key, 5, crystal, 6, coin, 30_000] },
    { ranking: [31, 100], reward: [key, 2, coin, 10_000, banknote, 10_000] },
  ]),
  { reward: 'pairs' },
);
