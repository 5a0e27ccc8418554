import { readList, readObject } from '../../../src/core/readJson';
import type { MusicRecordData } from '../../../src/features/recording/data/MusicRecordData';
import { getScoreIDByScore, saleSteps, wholeScore } from '../../../src/features/recording/rules/formulas';
import { NewsEffect } from '../../../src/features/recording/rules/StarEffectCalculator';
import { Strength, strengthOf } from '../../../src/features/song_creation/adaptation/stars';
import { playScore } from '../../../src/features/stage_games/rings/score';
import { Help } from '../../../src/objects/company/scaleHelp';
import { Talent } from '../../../src/objects/company/talents';
import { helpOf } from '../../game/ability';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';
import { levelAdd, talentAdd } from './bonuses';
import { companyOf } from './company';
import { recordingOf, type Told } from './current';

const STAGES = [0, 1, 2, 3];
const LUCKY_ROUNDS = 2;
const LUCKY_HITS = 15;
/** Of a score that tutors have helped to reach, their part. */
const TUTOR_PART = 0.1;
/** A song for the rhythm game has at least so many notes. */
const FEWEST_NOTES = 40;
/** What reviewers give: from 5.0 for the worst record to 9.8 for the best. */
const Review = { LOWEST: 5, PER_GRADE: 0.8 } as const;

const sum = (values: readonly number[]) => values.reduce((all, value) => all + value, 0);
const clamp = (value: unknown, most: number) => Math.min(Math.max(Number(value) || 0, 0), most);

/** What the player says that he did on the stage, as far as it is possible. Arrays count by stage. */
interface Play {
  lianxian: number;
  /** What the player has read at the end. */
  total_score: number;
  miss: number[];
  good: number[];
  perfect: number[];
  perfect_num: number[];
  liandian: number[];
}

function readPlay(text: string): Play {
  const told = readObject(text) ?? {};
  const stages = (key: keyof Play) => STAGES.map((i) => clamp(told[key]?.[i], Number.MAX_SAFE_INTEGER));
  return {
    lianxian: clamp(told.lianxian, Number.MAX_SAFE_INTEGER),
    total_score: clamp(told.total_score, Number.MAX_SAFE_INTEGER),
    miss: stages('miss'),
    good: stages('good'),
    perfect: stages('perfect'),
    perfect_num: stages('perfect_num'),
    liandian: stages('liandian'),
  };
}

/** What the rings of a stage have brought. Nobody hits more of them than there are. */
function stageScore(recording: MusicRecordData, play: Play, stage: number): number {
  const rings = recording.cpTemp!.drum_time[stage] ?? 0;
  const { miss_add, good_add, one_prefect } = TemplateStore.getRecord_crossTempById(stage + 1)!;
  const streak = Math.min(play.perfect_num[stage], Math.max(rings - 1, 0));
  const perfect = Math.min(play.perfect[stage], rings - streak);
  const good = Math.min(play.good[stage], rings - streak - perfect);
  const hits = { miss: rings - streak - perfect - good, good, perfect, streak };
  const worth = {
    handScore: recording.handScore[stage],
    miss_add,
    good_add,
    one_prefect,
    perfectAdd: recording.perfectAdd,
    streak: recording.much_perfect[stage],
  };
  return recording.stageScore[stage] + recording.handBaseScore[stage] + playScore(hits, rings, worth);
}

/** A song to play to: a part for its end, which can be missed, the rest for the notes. */
function rhythmScore(
  recording: MusicRecordData,
  { miss: [miss], good: [good], perfect: [perfect], total_score }: Play,
): number {
  const { boon_fenpei, boon_rank_mark } = TemplateStore.getLz_configTempById(1)!;
  const notes = Math.max(miss + good + perfect, FEWEST_NOTES);
  const [forPerfect, forGood, forMiss] = boon_rank_mark;
  const play = (perfect * forPerfect + good * forGood + miss * forMiss) / notes;
  const most = (recording.total_score * (boon_fenpei[0] + (boon_fenpei[1] * play) / 100)) / 100;
  return Math.min(total_score, most);
}

/** The skills of the tutors who help, with the levels that they have. */
function skillsOf({ data, tutors }: Player) {
  return readList<{ id: number; skill: number; flag: number }>(data.GetRecordTutorSkill())
    .filter(({ flag }) => flag)
    .map(({ id, skill: skillID }) => {
      const row = TemplateStore.getDaoshiTempById(id)!;
      const stars = TemplateStore.data.tb_daoshi_star.find(
        ({ quality, level }) => quality === row.stars && level === tutors.GetTutorStarLv(id - 1),
      );
      return { skillID, skillLv: stars?.skill[row.skill.indexOf(skillID)] ?? 0 };
    });
}

/** A company does a song better that it knows, with artists who are up to it. Only songs on albums are worth the effort. */
function practice({ music }: Player, { id, cpExp }: MusicRecordData): number {
  return cpExp > 0 ? (TemplateStore.getShulianTempById(music.GetMusicSkilledLv(id - 1))?.add ?? 0) : 0;
}

/** Judges what was played: the score of the record, and how well it will sell. */
export function judge(player: Player, opt_data: string): Told {
  const recording = recordingOf(player);
  const skills = skillsOf(player);
  recording.budget(skills);
  const play = readPlay(opt_data);
  const isGold = recording.goldState === 1;

  const show_stages = recording.is_boom
    ? [rhythmScore(recording, play)]
    : STAGES.map((stage) => stageScore(recording, play, stage));
  const { lineScore, lineBaseScore, lineCount, luckAddScore, cpTemp } = recording;
  const joined = Math.min(play.lianxian, lineCount) / lineCount;
  const show_lianxian = cpTemp!.step === 1 && !recording.is_boom ? lineBaseScore + lineScore * joined : 0;
  const show_liandian = recording.is_boom
    ? 0
    : Math.min(sum(play.liandian), LUCKY_ROUNDS * LUCKY_HITS * luckAddScore);
  const played = sum(show_stages) + show_lianxian + show_liandian + recording.leaseScore;
  const calc_score = wholeScore((played * (100 + practice(player, recording))) / 100);
  const tutor_score = skills.length ? Math.round(calc_score * TUTOR_PART) : 0;

  const company = companyOf(player);
  const state = getScoreIDByScore(calc_score, isGold, recording.getRecordType(), company);
  const review = Review.LOWEST + Review.PER_GRADE * (state - 1 + Math.random());
  return {
    calc_score,
    tutor_score,
    state,
    show_stages: show_stages.map(Math.round),
    show_lianxian: Math.round(show_lianxian),
    show_liandian: Math.round(show_liandian),
    show_tutor: tutor_score,
    show_score: Math.round(10 * review) / 10,
    first_base_sale: firstSale(player, recording, state),
  };
}

/** The part of its sales that a record makes on the first day. */
export const FIRST_DAY = 0.25;

/** What the papers write changes the sales of artists and genres, in per cent. */
function newsAdd(player: Player, { cpTemp, posInfo }: MusicRecordData): number {
  return sum(
    companyOf(player).events.map(({ id, star_id, style }) => {
      const { type = 0, effect = 0 } = TemplateStore.getEventTempById(id) ?? {};
      if (type === NewsEffect.STAR_UP || type === NewsEffect.STAR_DOWN)
        return posInfo.includes(star_id) ? (type === NewsEffect.STAR_UP ? effect : -effect) : 0;
      if (type === NewsEffect.GENRE_UP || type === NewsEffect.GENRE_DOWN)
        return cpTemp!.label[0] === style ? (type === NewsEffect.GENRE_UP ? effect : -effect) : 0;
      return 0;
    }),
  );
}

/**
 * How often a record of a grade is sold on its first day: more than the grade asks for, and less than the next. The
 * steps of gold records are as much higher as a gold challenge adds.
 */
function firstSale(player: Player, recording: MusicRecordData, grade: number): number {
  const steps = saleSteps(player.data.GetCompanyScale(), false);
  const from = steps[grade - 1];
  const to = steps[grade] ?? 2 * from;
  const adds = [
    recording.goldState === 1 ? TemplateStore.getLz_configTempById(1)!.gold_add : 0,
    newsAdd(player, recording),
    strengthOf(recording.cpTemp!, player.music.GetMusicStar(recording.id - 1), Strength.SALES),
    helpOf(player, Help.SALES),
    levelAdd(player),
    talentAdd(recording.posInfo, Talent.SALES),
  ];
  const whole = (from + (to - from) * (0.1 + 0.7 * Math.random())) * (1 + sum(adds) / 100);
  return Math.max(1, Math.round(whole * FIRST_DAY));
}
