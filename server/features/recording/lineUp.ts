/*
 * Takes a recording from the choice of its singers to the point where the stage may start. A valid
 * line-up leads from the star state to the tutor state, going back undoes that step, and a valid
 * choice of tutors leads to the start state. A request that comes in another state or breaks a
 * rule is dropped before anything is written. The figures of the line-up go into the told result
 * and the offered tutors into the player's data, where the later handlers read them again.
 */
import { readObject } from '../../../src/core/readJson';
import { stageOf } from '../../../src/features/recording/data/RecordStageSlot';
import { getMusicAttr, isArriveAttrTarget } from '../../../src/features/recording/rules/formulas';
import { StaffMgr } from '../../../src/features/staff/StaffMgr';
import { ALL_ROUNDER, GRASSROOTS } from '../../../src/objects/artists';
import { PlayerData } from '../../../src/objects/player/PlayerData';
import { pick, shuffled } from '../../game/luck';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { readIds } from '../../game/readList';
import { TemplateStore } from '../../game/tables';
import { bonusOf, canSingAgain } from '../festival/themes';
import { skillOf } from '../staff/skills';
import { companyOf, starOf } from './company';
import { type Choice, choiceOf, isIn, studioScore, tell, toldOf } from './current';

const { MUSIC_STATE_SELECT_STAR, MUSIC_STATE_SELECT_TUTOR, MUSIC_STATE_START, BIT_BUY_YUE_KA1 } = PlayerData;
const { BM_TYPE_LYP: STUDIO } = PlayerData;
const RENTALS = 20;
const GUEST_PART = 0.2;
const TUTOR_SKILLS = 3;
const CHOSEN_SKILLS = 2;
/** By how much a company knows a song better when its artists were up to it. */
const TARGET_EXP = 10;

interface TutorSkill {
  id: number;
  skill: number;
  flag: 0 | 1;
}

/** The stage with these artists on it; none if one of them cannot stand there. */
function seat(player: Player, { id, gold_state, guide_id }: Choice, artists: readonly number[]) {
  const slots = stageOf(id, gold_state === 1);
  const guest = TemplateStore.getLuzhi_openTempById(guide_id);
  // The grassroots singer may fill several places, so he is left out before the search for
  // duplicates. Any other artist named twice makes the set smaller than the list, and the line-up
  // is refused.
  const ours = artists.filter((artist) => artist !== GRASSROOTS);
  if (artists.length !== slots.length || new Set(ours).size < ours.length) return undefined;
  for (const slot of slots) {
    const artist = artists[slot.index];
    // The guest's position counts from 1 and the slot's index from 0, so position 1 is slot 0. In
    // his own place he skips the checks below; anybody else there is checked like the rest.
    if (guest && guest.position === slot.index + 1 && guest.npc === artist) {
      slot.setNpc(artist);
      continue;
    }
    slot.star = starOf(player, artist);
    const identity = slot.star?.starTemp?.identity;
    // Special places and those of type 0 take every identity. That does not replace the star
    // itself: without one the whole line-up is refused.
    const fits = artist === GRASSROOTS || slot.isSpecialPos || slot.posType === 0 || identity === ALL_ROUNDER;
    if (!slot.star || !(fits || identity === slot.posType)) return undefined;
  }
  return slots;
}

/** The tutors who have time, each with one of his skills. */
function offerSkills({ tutors }: Player): TutorSkill[] {
  // A tutor is there when his own place, his id less one, holds his id. With fewer than three of
  // them the offer is just shorter.
  const free = TemplateStore.data.tb_daoshi.filter(({ id }) => tutors.GetTutorId(id - 1) === id);
  return shuffled(free)
    .slice(0, TUTOR_SKILLS)
    .map(({ id, skill }) => ({ id, skill: pick(skill), flag: 0 }));
}

/** By how many per cent those who work in the studio raise the score, those for gold challenges in these. */
const crewAdd = (player: Player, isGold: boolean): number =>
  skillOf(player, StaffMgr.STAFF_SKILL_LZ1, STUDIO) +
  (isGold ? skillOf(player, StaffMgr.STAFF_SKILL_LZ2, STUDIO) : 0);

const noGuest = { lease_id: 0, lease_name: '', lease_score: 0 };

/** At a contest an artist of the guild helps out. He adds a part of what the player's own artists can. */
function borrow(player: Player, place: number, attributes: readonly number[], force: number) {
  const { data, guild } = player;
  const offer = place < RENTALS ? readObject(guild?.data.GetJiTuanStarRentInfo(place) ?? '') : undefined;
  const { rent_time = 0 } = TemplateStore.getLz_configTempById(1) ?? {};
  const isContest = data.GetRecordType() !== PlayerData.RECORD_TYPE_BASE;
  // Without a configuration row the limit is 0, so nobody can be borrowed. The count goes up only
  // after this check.
  if (!offer || !isContest || data.GetBorrowStarCount() >= rent_time) return undefined;
  data.SetBorrowStarCount(data.GetBorrowStarCount() + 1);
  // The attributes lie in pairs with the value second: type 3 reads index 7.
  const own = attributes.reduce((sum, type) => sum + offer.attr[2 * type + 1], 0);
  // With a force of 1000 the guest adds 200 at most; if his own values come to 150, he adds 150.
  return {
    lease_id: offer.id,
    lease_name: offer.owner ?? '',
    lease_score: Math.round(Math.min(own, force * GUEST_PART)),
  };
}

const canSkip = ({ data }: Player) =>
  data.GetPlayerBit(BIT_BUY_YUE_KA1) || data.GetJieQu() >= TemplateStore.getOpen_configTempById(1)!.open_lzdg;

on('record_select_star', (player, { pos_info, skip, lease }) => {
  const { data } = player;
  const choice = choiceOf(player);
  if (!choice || !isIn(player, MUSIC_STATE_SELECT_STAR)) return;
  const artists = readIds(pos_info);
  const slots = seat(player, choice, artists);
  const isFestival = data.GetRecordType() === PlayerData.RECORD_TYPE_QMKG;
  if (!slots || (isFestival && !artists.every((id) => canSingAgain(player, id)))) return;
  const song = TemplateStore.getChangpianTempById(choice.id)!;
  const isGold = choice.gold_state === 1;
  const company = companyOf(player);
  const force = getMusicAttr(song, slots, company).reduce((sum, value) => sum + value);
  const guest = lease > 0 ? borrow(player, lease - 1, song.attr_rent, force) : noGuest;
  // Borrowing is the last check because it already uses up one of the loans. A refusal after it
  // would cost the player a loan for nothing.
  if (!guest) return;

  // A force of 900, a studio score of 100 and a crew of 20 per cent make 1200. The guest's part is
  // not in it; it is told apart as lease_score.
  const score = Math.round(((force + studioScore(player)) * (100 + crewAdd(player, isGold))) / 100);
  data.SetRecordStarInfo(JSON.stringify(artists));
  data.SetRecordTutorInfo('[]');
  // An offer that is there already stays, so going back and choosing again brings no new tutors.
  // An empty list counts as an offer too, because its text is not empty.
  data.SetRecordTutorSkill(
    data.GetRecordTutorSkill() || JSON.stringify(song.is_boom ? [] : offerSkills(player)),
  );
  data.SetRecordResultInfo('');
  tell(player, {
    ...choice,
    star_lv: player.music.GetMusicStar(song.id - 1),
    state: 0,
    total_sale: 0,
    total_score: isFestival ? Math.round((score * (100 + bonusOf(player))) / 100) : score,
    calc_score: 0,
    sum_random: 1,
    first_sale: 0,
    is_boom: song.is_boom,
    add_fans: [],
    first_base_sale: 0,
    add_labels: [],
    client_media: [],
    gener_exp: 0,
    much_prefect: [1.1, 1.1, 1.1, 1.1],
    show_reward: [],
    jifen: 0,
    client_factor1: 0,
    fans_id: 0,
    total_fans: artists.reduce((sum, id) => sum + player.stars.GetStarTotalFans(id - 1), 0),
    attr_target_exp: isArriveAttrTarget(song, slots, isGold, company) ? TARGET_EXP : 0,
    lianxian_crit: 100,
    show_stages: [],
    show_lianxian: 0,
    show_tutor: 0,
    show_liandian: 0,
    show_score: 0,
    skip: skip && canSkip(player) ? 1 : 0,
    tutor_score: 0,
    ...guest,
    build_sale: 0,
  });
  data.SetRecordMusicState(MUSIC_STATE_SELECT_TUTOR);
});

/** Whoever was borrowed has not sung yet, and can be asked again. */
on('record_back_star', (player) => {
  const { data } = player;
  if (!isIn(player, MUSIC_STATE_SELECT_TUTOR)) return;
  if (toldOf(player).lease_id) data.SetBorrowStarCount(Math.max(data.GetBorrowStarCount() - 1, 0));
  data.SetRecordMusicState(MUSIC_STATE_SELECT_STAR);
});

/** The places of the chosen skills, from 1 on; an empty text for none. */
on('record_select_tutor', (player, { skills }) => {
  const { data } = player;
  if (!isIn(player, MUSIC_STATE_SELECT_TUTOR)) return;
  const offered: TutorSkill[] = JSON.parse(data.GetRecordTutorSkill() || '[]');
  const chosen = skills ? readIds(skills) : [];
  // Place 0 or one beyond the offer finds no skill and is refused. In [1,1] the second entry is
  // first found at index 0 and not at 1, which gives the duplicate away.
  const areOffered = chosen.every((place, i) => offered[place - 1] && chosen.indexOf(place) === i);
  if (!areOffered || chosen.length > CHOSEN_SKILLS) return;
  for (const place of chosen) offered[place - 1].flag = 1;
  data.SetRecordTutorSkill(JSON.stringify(offered));
  data.SetRecordTutorInfo(JSON.stringify(chosen.map((place) => offered[place - 1].id)));
  data.SetRecordMusicState(MUSIC_STATE_START);
});
