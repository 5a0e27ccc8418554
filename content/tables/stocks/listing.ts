import { itemIds } from '../ids';
import { numbered, table } from '../table';

const { diamond, coin, banknote, training, crystal, starStone, recordTicket, certificate, file } = itemIds;

/** What a company shows to be listed. */
const [TOP_ARTISTS, BEST_SALE, TOP_SALES, FORCE, INCOME, BEST_ARTIST] = [1, 2, 3, 4, 5, 6];
const [MEMBER, INFLUENCE, LISTING] = [1, 2, 3];

const member = [diamond, 200, banknote, 50_000, recordTicket, 20];
const listed = [diamond, 300, coin, 50_000, crystal, 50];

export const tb_shangshi_open = table(
  numbered([
    {
      step: MEMBER,
      type: BEST_SALE,
      extra: [30_000],
      reward: member,
      describe: '会员认证通过！从今天起，证交所为您留了一个座位。',
    },
    {
      step: MEMBER,
      type: TOP_SALES,
      extra: [100_000],
      reward: member,
      describe: '会员认证通过！从今天起，证交所为您留了一个座位。',
    },
    {
      step: INFLUENCE,
      type: TOP_ARTISTS,
      extra: [2],
      reward: [diamond, 250, training, 50, certificate, 20],
      describe: '影响力认证通过！投资人都在哼您家艺人的歌。',
    },
    {
      step: LISTING,
      type: FORCE,
      extra: [20_000],
      reward: listed,
      describe: '上市授权又近了一步，交易大厅已经为您铺好了红毯！',
    },
    {
      step: LISTING,
      type: INCOME,
      extra: [60_000],
      reward: listed,
      describe: '上市授权又近了一步，交易大厅已经为您铺好了红毯！',
    },
    {
      step: LISTING,
      type: BEST_ARTIST,
      extra: [6000],
      reward: listed,
      describe: '上市授权又近了一步，交易大厅已经为您铺好了红毯！',
    },
  ]),
  { reward: 'pairs' },
);

const boards = [
  '梧桐板',
  '新芽板',
  '创业板',
  '成长板',
  '中坚板',
  '主板',
  '蓝筹板',
  '金唱片板',
  '白金板',
  '传奇板',
];

/** What a level adds to, in percent: the money that records bring, and the core fans of journeys. */
const [RECORDS, FANS] = [1, 6];

/** The market value with which a level begins; the next one begins where it ends. */
const floorOf = (level: number) => 5000 * level * (level + 1);
const roomOf = (level: number) => floorOf(level + 1) - floorOf(level);

export const tb_shangshi_run = table(
  numbered(
    boards.map((name, i) => {
      const level = i + 1;
      return {
        name,
        icon: `tu_gb${level}`,
        condition: floorOf(level + 1),
        // A company falls below the first value, and grows no further than the second.
        limit: [
          level === 1 ? 0 : floorOf(level) - roomOf(level) / 10,
          floorOf(level + 1) + roomOf(level) / 5,
        ],
        limit_once: [roomOf(level) / 4],
        basis_gelaimei: roomOf(level) / 20,
        // Up to each place in the ranking, how much more a company gains.
        personnel_add: [1, 20 + 3 * level, 3, 15 + 2 * level, 10, 10 + level, 50, 5],
        effect: [RECORDS, 5 * level, FANS, 3 * level],
        describe: '唱片钞票收入×{0}|行程核心粉丝+{0}%',
        describe_rise: `公司登上了${name}！`,
      };
    }),
  ),
  { icon: 'ui/zhengjiaohui2/{0}.png' },
);

/** How far through a level each of its rewards is. */
const steps = [0.1, 0.4, 0.7, 1];

export const tb_shangshi_reward = table(
  numbered(
    boards.flatMap((_, i) =>
      steps.map((share, step) => {
        const level = i + 1;
        const extra = [
          [banknote, 20_000 * level],
          [training, 10 * level],
          [file, 50 * level],
          [crystal, 20 * level, starStone, 2 * level],
        ][step];
        return {
          guban: level,
          target: floorOf(level) + roomOf(level) * share,
          reward: [diamond, 50 + 10 * level + 20 * step, coin, 10_000 * level, ...extra],
          show: [0, roomOf(level) * (share + 0.25)],
        };
      }),
    ),
  ),
  { reward: 'pairs' },
);

/** The parts of a record of the market value: what it is after the change, the change, and what that was about. */
const [VALUE, CHANGE, CAUSE] = [2, 3, 5];
/** Wordings show values with their sign, or those of this kind without. */
const [SIGNED, PLAIN] = [1, 8];

/** What has changed the market value. The server draws one of several wordings. */
export const tb_shangshi_word = table(
  numbered([
    { index: [CAUSE, CHANGE], type: SIGNED, describe: '唱片{0}卖到断货，市值{1}' },
    { index: [CAUSE, CHANGE], type: SIGNED, describe: '唱片{0}销量喜人，市值{1}' },
    { index: [CAUSE, CHANGE], type: SIGNED, describe: '唱片{0}堆满了仓库，市值{1}' },
    { index: [CAUSE, CHANGE], type: SIGNED, describe: '在格莱美获得{0}，市值{1}' },
    { index: [CAUSE, CHANGE], type: SIGNED, describe: '公司规模提升为{0}，市值{1}' },
    { index: [CHANGE], type: SIGNED, describe: '一整天没有新唱片，投资人有点担心，市值{0}' },
    { index: [CAUSE, CHANGE], type: SIGNED, describe: '整条街都在哼{0}，市值{1}' },
    { index: [CAUSE, CHANGE], type: SIGNED, describe: '为了买到{0}，歌迷排队到天亮，市值{1}' },
    { index: [CAUSE, CHANGE], type: SIGNED, describe: '电台点播了{0}，市值{1}' },
    { index: [CAUSE, CHANGE], type: SIGNED, describe: '{0}收获一片好评，市值{1}' },
    { index: [CAUSE, CHANGE], type: SIGNED, describe: '{0}被拿去垫桌脚，市值{1}' },
    { index: [CAUSE, CHANGE], type: SIGNED, describe: '店员把{0}放进了打折区，市值{1}' },
    { index: [CAUSE, CHANGE], type: SIGNED, describe: '捧着格莱美{0}的奖杯亮相，市值{1}' },
    { index: [CHANGE], type: SIGNED, describe: '录音室安静了一天，股东们打起了瞌睡，市值{0}' },
    { index: [VALUE], type: PLAIN, describe: '铛！公司敲锣上市，市值{0}' },
    { index: [CAUSE], type: PLAIN, describe: '掌声响起来！公司登上了{0}' },
    { index: [CAUSE], type: PLAIN, describe: '市值猛降，公司退回了{0}' },
  ]),
);
