/*
 * Spreads each category of achievements over five tiers with rising targets and rewards, and lists
 * the totals that bring further rewards.
 */
import { itemIds } from '../ids';
import { numbered, rows, table } from '../table';

const { diamond, coin } = itemIds;

/** The first of five targets, or all of them where there are only so many. */
type Targets = number | readonly number[];

/** What the game counts for achievements. */
const categories: readonly (readonly [title: string, describe: string, targets: Targets])[] = [
  ['风雨无阻', '累计登录{0}天', 3],
  ['区域之星', '公司到达{0}', 2],
  ['星光熠熠', '拥有{0}位艺人', [3, 6, 10, 15, 20]],
  ['高产作家', '累计录制唱片{0}张', 5],
  ['金曲诞生', '单张唱片销量达到{0}', 10_000],
  ['卖座传奇', '唱片总销量达到{0}', 50_000],
  ['开疆拓土', '占领城市{0}座', 3],
  ['实力见证', '公司总能力达到{0}', 2_000],
  ['精心培养', '艺人总等级达到{0}级', 20],
  ['星星点灯', '艺人总星级达到{0}星', 5],
  ['装备精良', '装备总等级达到{0}级', 10],
  ['闪耀装备', '装备总星级达到{0}星', 5],
  ['名师荟萃', '拥有{0}位导师', [2, 3, 4, 6, 8]],
  ['桃李满园', '导师总等级达到{0}级', 10],
  ['学海无涯', '导师深造{0}次', 3],
  ['收藏大家', '藏品总等级达到{0}级', 10],
  ['稀世珍宝', '藏品总阶级达到{0}阶', 5],
  ['唱片收藏', '收集歌曲{0}首', [5, 10, 20, 30, 40]],
  ['录音室', '录音室达到{0}级', 5],
  ['市场部', '市场部达到{0}级', 5],
  ['商务部', '商务部达到{0}级', 5],
  ['公关部', '公关部达到{0}级', 5],
  ['人才济济', '拥有员工{0}位', [5, 8, 12, 16, 20]],
  ['通告达人', '完成艺人通告{0}次', 5],
  ['名曲挑战', '完成名曲挑战{0}次', 5],
  ['环球巡演', '完成环球巡演{0}次', 3],
  ['选秀之王', '参加全民选秀{0}次', 5],
  ['商演红人', '参加商业演出{0}次', 5],
  ['全民K歌', '参加全民K歌{0}次', 5],
  ['专辑打榜', '专辑打榜{0}次', 5],
  ['星光大道', '通过星光大道{0}关', 5],
  ['C位出道', '完成C位挑战{0}次', 5],
  ['说走就走', '完成后援会行程{0}次', 5],
  ['炒作高手', '唱片炒作{0}次', 5],
  ['品牌大使', '完成品牌代言{0}次', 5],
];
/**
 * Tied to the five numerals in the titles and to the length of the written lists of targets; a
 * sixth tier would find neither.
 */
const TIERS = 5;
/**
 * The index of its row in categories, counted from 0. A row put in before it would shift it.
 */
const DISTRICT = 1;

/**
 * A written list is used as it stands. A single number grows by 1, 2, 4, 8 and 16 times, so 3
 * gives 3, 6, 12, 24, 48. Districts go up in steps of three instead: 2, 5, 8, 11, 14.
 */
function targetOf(type: number, targets: Targets, tier: number): number {
  if (typeof targets !== 'number') return targets[tier];
  return type === DISTRICT ? targets + 3 * tier : targets * (tier < 2 ? tier + 1 : 2 ** tier);
}

export const tb_achievement_task = table(
  numbered(
    categories.flatMap(([title, describe, targets], type) =>
      Array.from({ length: TIERS }, (_, tier) => ({
        type,
        title: `${title}${'一二三四五'[tier]}`,
        describe,
        target: targetOf(type, targets, tier),
        reward: [diamond, 10 * (tier + 1), coin, 500 * (tier + 1)],
        add_exp: 10 * (tier + 1),
      })),
    ),
  ),
  { reward: 'pairs' },
);

const levels = [200, 400, 650, 900, 1200, 1500, 1900, 2300, 2800, 3300, 3800, 4400, 5000];

/**
 * Here id counts from 1, hence the index id - 1. The first target, 200, brings 50 diamonds and
 * 2000 coins, the thirteenth, 5000, brings 650 and 26000.
 */
export const tb_achievement_target = table(
  rows(levels.length, (id) => ({ target: levels[id - 1], reward: [diamond, 50 * id, coin, 2000 * id] })),
  { reward: 'pairs' },
);
