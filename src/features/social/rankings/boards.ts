import { StringUtil } from '../../../core/base/text/StringUtil';
import { TextHelper } from '../../../core/base/text/TextHelper';
import { SharedDefs } from '../../../objects/SharedDefs';

/** Somebody in a ranking. What is told of him depends on the ranking. */
export interface RankEntry {
  readonly guid: string;
  readonly name: string;
  readonly head: string;
  readonly rank?: number;
  readonly val: number;
  readonly music_id?: number;
  readonly music_star?: number;
  readonly star_id?: number;
  readonly star_name?: string;
  readonly tutor_id?: number;
  readonly tutor_name?: string;
  /** Of a guild: its emblem, how many are in it, and who leads it. */
  readonly icon_id?: number;
  readonly total_member?: number;
  readonly master_guid?: string;
}

export interface Board {
  readonly type: number;
  readonly title: string;
  /** How a value is written, and the player's own where that differs. */
  readonly text: string;
  readonly ownText?: string;
}

const ability = '能力:{0}';
/** A kind of the lists of guilds. Rankings of players have other types. */
export const GUILDS = 3;

/** The rankings in the order of their tabs. */
export const boards: readonly Board[] = [
  { type: SharedDefs.RANK_TYPE_QYXL_ZS, title: '企业效率', text: '{0}/小时' },
  { type: SharedDefs.RANK_TYPE_NLPH_ZS, title: '能力', text: ability },
  { type: SharedDefs.RANK_TYPE_CXJQ_ZS, title: '唱片销量', text: '销量:{0}' },
  { type: SharedDefs.RANK_TYPE_DRAFT, title: '阵容能力', text: ability },
  { type: SharedDefs.RANK_TYPE_ZQYR_ZS, title: '艺人', text: ability },
  { type: SharedDefs.RANK_TYPE_ZJDS_ZS, title: '导师', text: ability },
  { type: GUILDS, title: '商会', text: ability },
  { type: SharedDefs.RANK_TYPE_FS_ZS, title: '艺人粉丝数', text: '{0}', ownText: '粉丝数:{0}' },
];

export const written = (text: string, value: number): string =>
  StringUtil.substitute(text, TextHelper.sampleNum(value));
