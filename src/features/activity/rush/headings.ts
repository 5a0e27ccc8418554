/*
 * Maps the type of a rush ranking to the words that stand over its list. Three small builders
 * cover the forms a heading can take, and headingOf looks one up by type.
 */
import { SharedDefs } from '../../../objects/SharedDefs';

/** What stands over a ranking: one title, or what is ranked and its figure; and what the first place is told by. */
interface Heading {
  readonly kind: string;
  readonly figure?: string;
  readonly word?: string;
}

const REWARDS = '活动奖励';
const single = (kind: string, word?: string): Heading => ({ kind, word });
/**
 * Only the first column must be named; the second falls back to the rewards label, as it does for
 * 唱片销量.
 */
const pair = (kind: string, figure = REWARDS): Heading => ({ kind, figure });
/**
 * Here the column name is also the word for the first place's value, so a leader with 12 songs is
 * told as 拥有曲目:12.
 */
const ranked = (kind: string): Heading => ({ kind, figure: REWARDS, word: kind });

const headings: Readonly<Record<number, Heading>> = {
  [SharedDefs.RANK_TYPE_MRZX_OPEN]: pair('艺人', '能力'),
  [SharedDefs.RANK_TYPE_YYMXS_OPEN]: single('艺人数量'),
  [SharedDefs.RANK_TYPE_CPDMW_OPEN]: ranked('唱片总销量'),
  [SharedDefs.RANK_TYPE_YYDSS_OPEN]: single('导师总数'),
  [SharedDefs.RANK_TYPE_ZQYG_OPEN]: pair('最强员工', '能力'),
  [SharedDefs.RANK_TYPE_BQGS_OPEN]: single('总能力', '总能力'),
  [SharedDefs.RANK_TYPE_ZJDS_OPEN]: pair('导师', '能力'),
  [SharedDefs.RANK_TYPE_MRTZ_OPEN]: single('名人挑战'),
  [SharedDefs.RANK_TYPE_FSZDMX_OPEN]: pair('艺人', '粉丝'),
  [SharedDefs.RANK_TYPE_HXFSZDMX_OPEN]: pair('艺人', '核心粉丝'),
  [SharedDefs.RANK_TYPE_YYQMS_OPEN]: ranked('拥有曲目'),
  [SharedDefs.RANK_TYPE_CXJQ_OPEN]: pair('唱片销量'),
  [SharedDefs.RANK_TYPE_CXSY_OPEN]: single('企业效益'),
  [SharedDefs.RANK_TYPE_XG101_OPEN]: single('星光大道'),
  [SharedDefs.RANK_TYPE_CW_OPEN]: single('C位得分'),
  [SharedDefs.RANK_TYPE_ZJNL_OPEN]: pair('座驾', '能力'),
  [SharedDefs.RANK_TYPE_ZJSL_OPEN]: single('座驾数量'),
  [SharedDefs.RANK_TYPE_ZCXY_OPEN]: single('驻唱效益'),
  [SharedDefs.RANK_TYPE_YRXJ_OPEN]: pair('艺人', '星级'),
  [SharedDefs.RANK_TYPE_ALL_YR_OPEN]: ranked('艺人能力'),
  [SharedDefs.RANK_TYPE_ALL_YG_OPEN]: ranked('员工能力'),
  [SharedDefs.RANK_TYPE_ALL_DS_OPEN]: ranked('导师能力'),
  [SharedDefs.RANK_TYPE_ALL_ZJ_OPEN]: ranked('座驾能力'),
};

/**
 * A type without an entry gets a bare title instead of undefined, so callers can read kind without
 * a check.
 */
export const headingOf = (type: number): Heading => headings[type] ?? single('');
