import { app } from '../../../core/app';
import { pairsOf } from '../../../core/pairs';
import { readList, readObject } from '../../../core/readJson';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import type { TutorSkillSlot } from './choices';
import { type RecordStageSlot, stageOf } from './RecordStageSlot';

/** What the server tells of the recording under way: its names, ours, and what holds as long as it says nothing. */
const told = {
  id: ['id', 0],
  name: ['name', ''],
  studio_score: ['baseScore', 0],
  star_lv: ['star_lv', 0],
  state: ['state', 0],
  total_sale: ['total_sale', 0],
  total_score: ['total_score', 0],
  calc_score: ['calc_score', 0],
  sum_random: ['qualityRandom', 1],
  first_sale: ['first_sale', 0],
  gold_state: ['goldState', 0],
  is_boom: ['is_boom', 0],
  // For each place on the stage, the fans before and those that came: [before, added …].
  add_fans: ['add_fans', [] as readonly number[]],
  first_base_sale: ['first_base_sale', 0],
  add_labels: ['add_labels', [] as readonly number[]],
  client_media: ['client_media', [] as readonly any[]],
  gener_exp: ['gener_exp', 0],
  // What a perfect hit that follows another is worth, by stage. The server writes it so.
  much_prefect: ['much_perfect', [1, 1, 1, 1] as readonly number[]],
  show_reward: ['reward', [] as readonly number[]],
  jifen: ['jifen', 0],
  client_factor1: ['client_factor1', 0],
  fans_id: ['fans_id', 0],
  total_fans: ['totalFans', 0],
  attr_target_exp: ['cpExp', 0],
  lianxian_crit: ['tutorLineCritAdd', 100],
  show_stages: ['showStageScoreArr', [] as readonly number[]],
  show_lianxian: ['showLineScore', 0],
  show_tutor: ['showTutorScore', 0],
  show_liandian: ['showClickScore', 0],
  show_score: ['show_score', 0],
  guide_id: ['guideID', 0],
  tutor_score: ['tutor_score', 0],
  lease_id: ['leaseID', 0],
  lease_name: ['leaseName', ''],
  lease_score: ['leaseScore', 0],
  build_sale: ['build_sale', 0],
} as const satisfies Record<string, readonly [field: string, otherwise: unknown]>;

type Widen<T> = T extends number ? number : T extends string ? string : T;
type Told = {
  -readonly [Key in keyof typeof told as (typeof told)[Key][0]]: Widen<(typeof told)[Key][1]>;
};

/** Kinds of bonuses that the skill of a tutor gives to a stage, in per cent. */
const Bonus = { BASE: 1, CLICK: 2, LINE: 3, PERFECT: 4 } as const;
const STAGES = [0, 1, 2, 3] as const;
const SHORTEST_LINE = 3;
const LONGEST_LINE = 6;
const LUCKY_HITS = 15;
/** Of the score for the line, the part that comes without playing. */
const LINE_BASE = 0.2;

export interface MusicRecordData extends Told {}

/** The recording under way, with the scores that each stage can bring. */
// biome-ignore lint/suspicious/noUnsafeDeclarationMerging: `apply` sets every told field.
export class MusicRecordData {
  cpTemp: Row<'tb_changpian'> | null = null;
  /** The stage is not played. */
  skipFlag = false;
  /** The artists by their places on the stage. */
  posInfo: readonly number[] = [];
  posInfoArr: readonly RecordStageSlot[] = [];
  tutorIDArr: readonly number[] = [];
  /** Who sings each timed stage. */
  distribution: readonly number[] = [];
  /** The stages, from 1 on, in which a tutor makes hits worth more. */
  skillStageArr: readonly number[] = [];
  perfectAdd = 1;
  lineCount = 0;
  /** How long the player has for the line. */
  lineTime = 0;
  lineScoreAdd = 0;

  // What the stages can bring, by stage: a start, its part that comes at once, and what the hits are worth.
  stageScore: readonly number[] = [0, 0, 0, 0];
  handBaseScore: readonly number[] = [0, 0, 0, 0];
  handScore: readonly number[] = [0, 0, 0, 0];
  lineScore = 0;
  lineBaseScore = 0;
  /** The value of one hit in a lucky round. */
  luckAddScore = 0;
  /** The chance of the next lucky round in per cent, and how many there were. The stage keeps these. */
  luckRate = 0;
  luckCount = 0;

  constructor() {
    this.apply({});
  }

  /** Takes what the server tells. */
  apply(info: Record<string, any>): void {
    const fields = this as Record<string, any>;
    for (const [key, [field, otherwise]] of Object.entries(told)) fields[field] = info[key] ?? otherwise;
    this.skipFlag = info.skip === 1;
    this.tutorLineCritAdd /= 100;
    this.cpTemp = TemplateStore.getChangpianTempById(this.id);
  }

  /** The limits for its sales: 0 for an ordinary record, 1 for a song to play to, 2 if its own artist sings. */
  getRecordType(): 0 | 1 | 2 {
    if (this.is_boom) return 1;
    const owner = this.cpTemp?.only_stars ?? 0;
    return owner > 0 && this.posInfo.includes(owner) ? 2 : 0;
  }

  /** Takes the bonuses of the tutors that were chosen, and works out what each stage can bring. */
  budget(skills: readonly Pick<TutorSkillSlot, 'skillID' | 'skillLv'>[]): void {
    const base = [1, 1, 1, 1];
    const click = [1, 1, 1, 1];
    const raised: number[] = [];
    let [lines, line, perfect] = [0, 1, 1];
    for (const { skillID, skillLv } of skills) {
      const row = skillLv > 0 ? TemplateStore.getDaoshi_skill_level_sort(skillID, skillLv) : null;
      for (const stage of row ? ([1, 2, 3, 4, 5] as const) : []) {
        const bonuses = row![`add_stage${stage}`] ?? [];
        for (const [kind, percent] of pairsOf(bonuses)) {
          const value = percent / 100;
          if (kind === Bonus.BASE && stage <= STAGES.length) base[stage - 1] += value;
          else if (kind === Bonus.CLICK && stage <= STAGES.length) {
            click[stage - 1] += value;
            raised.push(stage);
          } else if (kind === Bonus.LINE) {
            lines = 1;
            line += value;
          } else if (kind === Bonus.PERFECT) perfect += value;
        }
      }
    }
    this.skillStageArr = raised;
    this.perfectAdd = perfect;
    this.lineScoreAdd = line;
    const points = (this.cpTemp?.position5 ?? 0) + lines;
    this.lineCount = Math.min(Math.max(points, SHORTEST_LINE), LONGEST_LINE);
    this.lineTime = TemplateStore.getConfigTempById(1)?.daoshi_time[this.lineCount - SHORTEST_LINE] ?? 0;
    if (this.total_score) this.share(base, click, line);
  }

  private share(base: readonly number[], click: readonly number[], line: number): void {
    const whole = (this.total_score * this.qualityRandom) / 100;
    const parts = STAGES.map((i) => TemplateStore.getRecord_crossTempById(i + 1));
    this.stageScore = STAGES.map((i) => (whole * base[i] * (parts[i]?.base_present ?? 0)) / 2);
    this.handBaseScore = this.stageScore;
    this.handScore = STAGES.map((i) => whole * click[i] * (parts[i]?.click_present ?? 0));
    this.luckAddScore = (whole * (parts[0]?.ld_click_present ?? 0)) / LUCKY_HITS;
    const share = TemplateStore.getLz_configTempById(1)?.connection_present ?? 0;
    const lines = whole * this.tutorLineCritAdd * line * share;
    this.lineBaseScore = lines * LINE_BASE;
    this.lineScore = lines - this.lineBaseScore;
  }
}

/** Who sings in each of the four timed stages, when so many stand on the stage. */
export const distributionStar = (ids: readonly number[]): number[] =>
  STAGES.map((k) => ids[k % ids.length] ?? 0);

/** Reads the recording under way into `data`; none if there is none. */
export function readRecording(
  data: MusicRecordData | null,
  skills: readonly TutorSkillSlot[],
): MusicRecordData | null {
  const player = app.player;
  const info = readObject(player.GetRecordResultInfo());
  if (!info) return null;
  const recording = data ?? new MusicRecordData();
  recording.apply(info);
  recording.posInfo = readList<number>(player.GetRecordStarInfo());
  recording.tutorIDArr = readList<number>(player.GetRecordTutorInfo());
  recording.posInfoArr = stageOf(recording.id, recording.goldState === 1);
  recording.distribution = distributionStar(recording.posInfo);
  const npc = recording.guideID > 0 ? TemplateStore.getLuzhi_openTempById(recording.guideID)?.npc : 0;
  recording.posInfoArr.forEach((slot, i) => {
    const artist = recording.posInfo[i];
    if (artist && artist === npc) slot.setNpc(artist);
    else slot.star = artist ? app.starMgr.getStarById(artist) : null;
  });
  recording.budget(skills);
  return recording;
}
