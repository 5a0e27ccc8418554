import { itemIds } from '../ids';
import { numbered, table } from '../table';

// What members do for their guild, and what they have of it.

const {
  coin,
  diamond,
  contribution,
  guildFund,
  investmentTicket,
  redPacket,
  training,
  crystal,
  disk,
  ticket,
  goldenTicket,
} = itemIds;

/** Row n is policy n. The award is in hundredths of a per cent, or of a point. */
export const tb_jt_policy = table(
  numbered(
    (
      [
        ['投资补贴', '商会投资的收益提升{0}%', 1000, 2, 0],
        ['内部折扣', '商会商店的商品价格降低{0}%', 1000, 3, 8000],
        ['出勤奖励', '每天首次上线，获得{0}点个人贡献', 5000, 4, 15_000],
        ['通告津贴', '艺人通告的奖励提升{0}%', 1000, 5, 30_000],
        ['红包加码', '发出的商会红包，金额提升{0}%', 2000, 6, 50_000],
      ] as const
    ).map(([name, describe, award, level, price], i) => ({
      // 1 hides a policy that nobody has to publish.
      effect: 2,
      name,
      icon: `tu_zc${i + 1}`,
      award,
      describe,
      condition: [0, level],
      cost: [guildFund, price],
    })),
  ),
  { icon: 'ui/jituan/{0}.png', cost: 'pairs' },
);

const HIGHEST = 10;

/** What each skill adds at a level, as [kind, value]: points of an attribute, of all of them, or a share of all. */
const skills = [
  { name: '发声训练', describe: '全体艺人的{0}提升', total: (lv: number) => [0, 30 * lv] },
  { name: '舞步编排', describe: '全体艺人的{0}提升', total: (lv: number) => [1, 30 * lv] },
  { name: '词曲沙龙', describe: '全体艺人的{0}提升', total: (lv: number) => [2, 30 * lv] },
  { name: '听音特训', describe: '全体艺人的{0}提升', total: (lv: number) => [3, 30 * lv] },
  { name: '形象管理', describe: '全体艺人的{0}提升', total: (lv: number) => [4, 30 * lv] },
  { name: '团队默契', describe: '全体艺人的所有属性提升{0}点', total: (lv: number) => [10, 15 * lv] },
  { name: '明星光环', describe: '全体艺人的所有属性提升{0}%', total: (lv: number) => [11, 100 * lv] },
] as const;

export const tb_jt_skill = table(
  numbered(
    skills.flatMap(({ name, describe, total }, skill_id) =>
      Array.from({ length: HIGHEST + 1 }, (_, lv) => ({
        skill_id,
        lv,
        max_lv: HIGHEST,
        name,
        icon: `tu_jn${skill_id + 1}`,
        describe,
        total: total(lv),
        // Everybody begins with the first lesson.
        cost: skill_id === 0 && lv === 0 ? [] : [contribution, (skill_id < 5 ? 100 : 200) * (lv + 1)],
      })),
    ),
  ),
  { icon: 'ui/jituan/{0}.png', cost: 'pairs' },
);

/** What an investment brings to the investor and to the guild. The third takes a ticket, or else diamonds. */
export const tb_jt_investment = table(
  numbered([
    { award: [contribution, 100, guildFund, 500], cost1: [coin, 5000], cost2: [] as number[] },
    { award: [contribution, 300, guildFund, 1500], cost1: [diamond, 50], cost2: [] },
    { award: [contribution, 800, guildFund, 4000], cost1: [investmentTicket, 1], cost2: [diamond, 150] },
  ]),
  { award: 'pairs', cost1: 'pairs', cost2: 'pairs' },
);

/** The shop offers as many of these as its level allows, drawn anew at some hours. A member may buy `limit` of each. */
export const tb_jt_shop = table(
  numbered(
    (
      [
        [training, 10, 60, 5],
        [training + 1, 10, 60, 5],
        [training + 2, 10, 100, 5],
        [coin, 5000, 80, 5],
        [disk, 2, 120, 3],
        [crystal, 5, 150, 3],
        [itemIds.starStone, 3, 200, 3],
        [training + 4, 5, 240, 2],
        [ticket, 1, 300, 2],
        [itemIds.tutorNotes, 10, 160, 3],
        [itemIds.tutorDiploma, 2, 260, 2],
        [175, 1, 400, 1],
        [goldenTicket, 1, 500, 1],
        [176, 1, 900, 1],
        [investmentTicket, 1, 350, 1],
        [diamond, 50, 600, 1],
      ] as const
    ).map(([item, count, price, limit]) => ({ item: [item, count], cost: [contribution, price], limit })),
  ),
  { item: 'pairs', cost: 'pairs' },
);

/** Red packets that a member can send. They come with a payment of so many yuan. */
export const tb_jt_use_red_packet = table(
  numbered([
    { cost: [redPacket, 1], content: [coin, 20_000], yuan: 6, desc: '恭喜发财，好歌不断！' },
    { cost: [redPacket + 1, 1], content: [diamond, 300], yuan: 30, desc: '大吉大利，唱片大卖！' },
    { cost: [redPacket + 2, 1], content: [diamond, 1000], yuan: 98, desc: '星光满堂，商会长红！' },
  ]),
  { cost: 'pairs', content: 'pairs' },
);

/** What a member can do for the guild each day. Row n is of type n. */
export const tb_jt_mrlb = table(
  numbered(
    (
      [
        ['销售战', '参加{0}次唱片销售战', 1, 20],
        ['商会投资', '完成{0}次商会投资', 1, 20],
        ['企业之森', '给成员的树浇{0}次水', 1, 20],
        ['商业谈判', '完成{0}次商业谈判', 1, 20],
        ['商会宴席', '参加{0}次商会宴席', 1, 20],
      ] as const
    ).map(([name, describe, target, award], i) => ({ type: i + 1, name, describe, target, award })),
  ),
);

/** They open for everybody once the guild has done so much on a day. */
export const tb_jt_mrlb_award = table(
  numbered([
    { icon: 'tu_bx2', target_activity: 20, award: [contribution, 50, coin, 3000] },
    { icon: 'tu_bx3', target_activity: 60, award: [contribution, 80, training, 10, disk, 1] },
    { icon: 'tu_bx4', target_activity: 100, award: [contribution, 120, crystal, 5, diamond, 20] },
    { icon: 'tu_bx6', target_activity: 160, award: [investmentTicket, 1, ticket, 1, diamond, 50] },
  ]),
  { icon: 'ui/baoxiang/{0}.png', award: 'pairs' },
);
