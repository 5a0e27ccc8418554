import { app } from '../../../core/app';
import { highestFirst } from '../../../core/highestFirst';
import { ALL_ROUNDER } from '../../../objects/artists';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import type { StarData } from '../../artists/StarData';
import type { RecordStageSlot } from '../data/RecordStageSlot';
import { gates } from '../gates';
import { StarEffectCalculator as Effects, SkillEffect, TypeEffect } from '../rules/StarEffectCalculator';

/** Nobody's artist: he is always free, and stands on as many places as need him. */
export const EXTRA = 1;
const BEST_GRADE = 6;
/** Kinds of skills that help every song, beside those that help one genre. */
const GENERAL_SKILLS: readonly number[] = [SkillEffect.LEAD_MAIN, SkillEffect.LEAD_ALL, 11];
const GENRE_SKILLS: readonly number[] = [SkillEffect.MAIN_ATTRIBUTE, SkillEffect.ALL_ATTRIBUTES];

/** An artist who could take a place. */
export interface Candidate {
  star: StarData;
  /** He has a place already. */
  isOnStage: boolean;
  /** What he would bring of the two attributes that count there, and of both. */
  value1: number;
  value2: number;
  force: number;
}

/** How an artist gets on with the genre of a place. */
export function genreMatch(star: StarData, genre: number, slots: readonly RecordStageSlot[]) {
  const row = TemplateStore.getRecord_genreTempById(genre);
  if (!row) return 'neither';
  const clashes =
    gates.isOpenQFHC &&
    row.restrain.some((countered) => star.hasLabel(countered)) &&
    !Effects.getStarTypeEffect(TypeEffect.NO_COUNTERS, slots);
  if (clashes) return 'clashes';
  return star.hasLabel(genre) ? 'fits' : 'neither';
}

/** How often an artist can still sing today: at the festival there is a limit. */
export function timesLeft({ starId, kGeCount }: StarData): number {
  const isFestival = app.player.GetQuanMinKGeState() > 0;
  const limit = isFestival && starId !== EXTRA ? app.starMgr.getKgeCountById(starId) : 0;
  return limit ? Math.max(limit - kGeCount, 0) : Number.POSITIVE_INFINITY;
}

/** Who stands on the stage for a song, and who could. */
export class Lineup {
  readonly slots: readonly RecordStageSlot[];

  constructor(
    readonly song: Row<'tb_changpian'>,
    readonly isGold: boolean,
  ) {
    this.slots = app.musicMgr.getRecordPosInfoArr(song.id, isGold);
  }

  /** The seated artists in the order of their places. */
  get starIds(): number[] {
    return this.slots.flatMap(({ star }) => (star ? [star.starId] : []));
  }
  /** One for each place, as the server wants them. */
  get allIds(): number[] {
    return this.slots.map(({ star }) => star?.starId ?? EXTRA);
  }
  /** The first place that nobody has taken. */
  get emptySlot(): RecordStageSlot | undefined {
    return this.emptySlots[0];
  }
  private get emptySlots(): RecordStageSlot[] {
    return this.slots.filter(({ isOpen, star }) => isOpen && !star);
  }

  /** The guest of a recording stands alone. Else the song's own artist comes first, then whoever stood here before. */
  begin(guest: Row<'tb_luzhi_open'> | null, remembered: readonly number[] | null): void {
    const { starMgr } = app;
    if (guest) {
      this.slots[guest.position - 1]?.setNpc(guest.npc);
      return;
    }
    this.slots.forEach((slot, i) => {
      const own = i === 0 && starMgr.isHaveStarById(this.song.only_stars) ? this.song.only_stars : 0;
      const id = own || (remembered?.[i] ?? 0);
      const star = id ? starMgr.getStarById(id) : null;
      slot.star = star && timesLeft(star) > 0 ? star : null;
    });
  }

  seat(star: StarData, place: number): void {
    if (star.starId !== EXTRA)
      for (const slot of this.slots) if (slot.star?.starId === star.starId && !slot.isNpc) slot.star = null;
    this.slots[place].star = star;
  }

  /** Gives the other places to extras when none of the player's artists is left for them. Returns whether it did. */
  fillWithExtras(): boolean {
    const { emptySlots, starIds } = this;
    const isNeeded = emptySlots.every((slot) =>
      this.suitable(slot).every((star) => starIds.includes(star.starId) || timesLeft(star) === 0),
    );
    if (isNeeded) for (const slot of emptySlots) slot.star = app.starMgr.getStarById(EXTRA);
    return isNeeded && emptySlots.length > 0;
  }

  /** Who could take a place, the best first. Without anybody free an extra comes too. */
  candidates(place: number): { list: Candidate[]; needsExtra: boolean } {
    const slot = this.slots[place];
    const taken = this.slots.flatMap(({ isNpc, star }) => (isNpc && star ? [star.starId] : []));
    const without = place === 0 ? taken : [...taken, this.song.only_stars];
    const seated = this.starIds;
    const list = this.suitable(slot, without).map((star) =>
      this.judge(star, slot, seated.includes(star.starId)),
    );
    const needsExtra = list.every(({ isOnStage, star }) => isOnStage || timesLeft(star) === 0);
    const extra = needsExtra ? app.starMgr.getStarById(EXTRA) : null;
    if (extra) list.push(this.judge(extra, slot, false));
    list.sort(
      highestFirst(
        ({ star }) => Number(star.starId === this.song.only_stars),
        ({ force }) => force,
        ({ star }) => star.starTemp?.quality ?? 0,
        ({ star }) => star.starId,
      ),
    );
    return { list, needsExtra };
  }

  /** The song's own artist suits his place whatever he is. */
  private suitable(
    { isIgnorePosType, isSpecialPos, posType }: RecordStageSlot,
    without: readonly number[] = [],
  ): StarData[] {
    const { starMgr } = app;
    const suitable = starMgr.getStarListByIdentityAndLabel(isIgnorePosType ? 0 : posType, 0, without);
    const owner = isSpecialPos ? starMgr.getStarById(this.song.only_stars) : null;
    const isMissing = owner && !suitable.includes(owner) && !without.includes(owner.starId);
    return isMissing ? [owner, ...suitable] : suitable;
  }

  private judge(star: StarData, slot: RecordStageSlot, isOnStage: boolean): Candidate {
    const { slots } = this;
    const own = slot.star;
    // Whether genres clash depends on who else stands there.
    slot.star = star;
    const percent = Effects.getMusicStyleEffect(star, slots, slot.index) + Effects.getStarEnergy(star);
    slot.star = own;
    const [value1, value2] = slot.attrArr.map((type) => ((star.getAttrByType(type) ?? 0) * percent) / 100);
    return { star, isOnStage, value1, value2, force: value1 + value2 };
  }

  /** 0 for an ordinary song, 1 for one to play to, 2 if its own artist sings it. */
  get mode(): 0 | 1 | 2 {
    if (this.slots.some(({ isSpecial }) => isSpecial)) return 2;
    return this.song.is_boom ? 1 : 0;
  }

  /** How well the record may sell with so much ability, as one of the `SALES_TYPE_` codes. */
  gradeFor(ability: number): number {
    const { isGold, mode } = this;
    const row = TemplateStore.getLz2_guochangTempById(app.player.GetCompanyScale());
    const steps = (isGold ? row?.yushou_pingfen_gold : row?.yushou_pingfen) ?? [];
    const reached = steps.filter((step) => ability >= step).length;
    const limit = TemplateStore.getModel_maxTempById(isGold ? 2 : 1)?.[`model_${(mode + 1) as 1 | 2 | 3}`];
    return Math.min(Math.max(reached, 1), limit ?? BEST_GRADE);
  }

  /** What there is to tell of an artist who has just come: a skill for this song, and a type that has grown strong. */
  newsOf({ starTemp, starSpellLv }: StarData, counts: readonly number[]) {
    if (!starTemp) return null;
    const rows = starTemp.skill.map((id, i) =>
      starSpellLv[i] ? TemplateStore.getArtist_skillTempById(id) : null,
    );
    if (!rows.some(Boolean)) return null;
    const [genre] = this.song.label;
    const helps = (row: (typeof rows)[number]) =>
      !!row &&
      (GENERAL_SKILLS.includes(row.skill_type) ||
        (GENRE_SKILLS.includes(row.skill_type) && Array.isArray(row.extra) && row.extra.includes(genre)));
    const skill = rows.find(helps)?.skill_type ?? 0;
    const { style } = starTemp;
    const steps = gates.isOpenStarType && style !== ALL_ROUNDER ? TemplateStore.getStyleAddSort(style) : null;
    const isStep = (steps ?? []).some(({ num }) => num === counts[style]);
    if (!skill && !isStep) return null;
    return { skill, type: isStep ? style : 0, count: isStep ? counts[style] : 0 };
  }
}
