import { StringUtil } from '../../../core/text/StringUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import { SharedDefs } from '../../../objects/SharedDefs';
import { stageName } from '../../../templates/avenueStages';
import { TemplateStore } from '../../../templates/TemplateStore';

/** Somebody in a ranking. What is told of him depends on the ranking. */
export interface RankEntry {
  readonly guid: string;
  readonly name: string;
  readonly head: string;
  readonly rank?: number;
  readonly val: number;
  /** Of a lineup. */
  readonly force?: number;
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

type Write = (value: number) => string;

export interface Board {
  readonly type: number;
  /** What counts. */
  readonly title: string;
  /** How a value is written, and the player's own where that differs. */
  readonly write: Write;
  readonly writeOwn?: Write;
}

const as =
  (text: string): Write =>
  (value) =>
    StringUtil.substitute(text, TextHelper.sampleNum(value));
const ability = as('能力:{0}');
const stage: Write = (value) => stageName(value) ?? '';

/** A kind of the lists of guilds. Rankings of players have other types. */
export const GUILDS = 3;

/** The rankings in the order of their tabs. */
export const boards: readonly Board[] = [
  { type: SharedDefs.RANK_TYPE_QYXL_ZS, title: '企业效率', write: as('{0}/小时') },
  { type: SharedDefs.RANK_TYPE_NLPH_ZS, title: '能力', write: ability },
  { type: SharedDefs.RANK_TYPE_CXJQ_ZS, title: '唱片销量', write: as('销量:{0}') },
  { type: SharedDefs.RANK_TYPE_DRAFT, title: '阵容能力', write: ability },
  { type: SharedDefs.RANK_TYPE_ZQYR_ZS, title: '艺人', write: ability },
  { type: SharedDefs.RANK_TYPE_ZJDS_ZS, title: '导师', write: ability },
  { type: GUILDS, title: '', write: ability },
  { type: SharedDefs.RANK_TYPE_FS_ZS, title: '艺人粉丝数', write: as('{0}'), writeOwn: as('粉丝数:{0}') },
  {
    type: SharedDefs.RANK_TYPE_XG101_ZS,
    title: '关卡进度',
    // Whoever is through has the last stage.
    write: (value) => stage(Math.min(value, TemplateStore.data.tb_starlight.length)),
    writeOwn: stage,
  },
];
