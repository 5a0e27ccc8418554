/*
 * Runs a player's day of gigs as a chain of states kept in the player's data. The first request
 * brings a judge and draws a limit for each seat; a lineup the judge accepts is then stored and
 * offers are drawn from its strength. An offer goes into a free place, ends by time or by payment,
 * and once collected adds its score to the total that opens chests. A request out of turn returns
 * without a change. The daily handler posts what was not collected and clears the state, so the
 * chain begins again with no judge.
 */
import {
  bonusOf,
  chestOf,
  config,
  finishPrice,
  fits,
  GigRequest,
  GigState,
  isBarred,
  isChestReady,
  judgeOf,
  type Lineup,
  lineupFrom,
  Period,
  PLACED,
  raised,
  readLineup,
  readOffers,
  refreshPrice,
  resetPrice,
  rewardOf,
  SEATS,
  SLOTS,
  taskOf,
  writeLineup,
} from '../../../src/features/careers/gigs/gigs';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import type { Row } from '../../../src/templates/rows';
import { SystemId } from '../../../src/ui/registry/SystemId';
import { hasArtist } from '../../game/artists';
import { HOUR, now } from '../../game/clock';
import { count } from '../../game/deeds';
import { everyDay } from '../../game/everyDay';
import { give, pay } from '../../game/goods';
import { pick, shuffled } from '../../game/luck';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { post } from '../../game/post';
import { readFields, readIds } from '../../game/readList';
import { TemplateStore } from '../../game/tables';
import { isPrivileged } from '../items/gifts/privileges';
import { isOpen } from '../recording/company';
import { tutorOf } from '../tutors/tutors';

const {
  OPRATE_STAR_TONGGAO,
  OPRATE_STAR_TONGGAO_TASK_SUCCESS,
  OPRATE_STAR_TONGGAO_EXP_SUCCESS,
  OPRATE_STAR_TONGGAO_REFRESH_SUCCESS,
} = OprateCode;
const OFFERS = 8;
/** At least so many of them fit the next place of the day. */
const FITTING = 4;
/**
 * A seat's limit is drawn from 1 up to this number; 0 is left for a day that has not been opened.
 */
const IDENTITIES = 3;
/** The privilege for gigs, and the part of their time that they take with it. */
const [PRIVILEGE, FASTER] = [3, 0.8];
/** Whoever never paid may begin the day anew once. */
const RESETS = 1;

/**
 * A judge byte of 0 means that nobody has been invited today, which both OPEN and the lineup
 * handler test.
 */
const ofPeriod = ({ data }: Player, what: keyof typeof Period) => data.GetStarTongGaoByte(Period[what]);
/**
 * Stops at 255, the most a byte can hold, so the count and the price that follows from it cannot
 * fall back to the start.
 */
const countUp = ({ data }: Player, what: 'REFRESHES' | 'RESETS') =>
  data.SetStarTongGaoByte(Period[what], Math.min(data.GetStarTongGaoByte(Period[what]) + 1, 255));
/**
 * Takes the player first, so that gigAt(player) can be handed to fits as a lookup by place. An id
 * of 0 marks an empty place.
 */
const gigAt =
  ({ data }: Player) =>
  (slot: number) =>
    data.GetStarTongGaoId(slot);
/**
 * The first empty place in the order of SLOTS, or undefined when the day is full. Callers compare
 * with undefined and not by truth.
 */
const freeSlot = (player: Player) => SLOTS.find((slot) => gigAt(player)(slot) === 0);

// The lineup.

/** Whether the company can send these people: a tutor whom the judge lets in, and three artists. */
function isWhole(player: Player, { tutorId, starIds }: Lineup): boolean {
  const tutor = tutorOf(player, tutorId);
  const isAllowed = !!tutor && !isBarred(judgeOf(player.data), tutor.major_attr);
  // The set drops repeats, so artists 5, 5 and 7 count as two and the lineup is refused.
  return isAllowed && new Set(starIds).size === SEATS.length && starIds.every((id) => hasArtist(player, id));
}

const lineupOf = ({ data }: Player) => readLineup(data.GetTongGaoSzInfo());
/**
 * Judged anew on each call, so a stored lineup stops being ready once its tutor or one of its
 * artists is gone, or the judge bars the tutor.
 */
const isReady = (player: Player) => isWhole(player, lineupOf(player));

/** What the lineup is worth. */
function forceOf(player: Player): number {
  // Needs a whole lineup, because the template of each artist is taken for granted below. Those
  // who call offer check this first.
  const { tutorId, starIds } = lineupOf(player);
  const bonus = starIds.reduce(
    (sum, id, seat) =>
      sum + bonusOf(TemplateStore.getArtistTempById(id)!, player.data.GetStarTongGaoLimit(seat)),
    0,
  );
  return raised(player.tutors.GetTutorForce(tutorId - 1), bonus);
}

/** Gigs to choose from. What they are worth follows from the lineup of the moment. */
function offer(player: Player): void {
  const force = forceOf(player);
  const slot = freeSlot(player);
  const tasks = shuffled(TemplateStore.data.tb_Announcement_task);
  // With no place free nothing counts as fitting, and the offers come from the shuffled tasks
  // alone.
  const fitting = tasks.filter(({ id }) => slot !== undefined && fits(slot, id, gigAt(player)));
  // Up to four fitting tasks go in front and the rest follow; the set removes those that appear
  // twice. If only two fit, six others fill up the eight.
  const chosen = [...new Set([...fitting.slice(0, FITTING), ...tasks])].slice(0, OFFERS);
  // Quality counts in tenths and the result is rounded down: force 1005 with quality 3 gives 301.
  // PLACE copies this score, so a gig already placed keeps it when the lineup changes.
  const offers = chosen.map(({ id, quality }) => ({
    id,
    state: 0,
    score: Math.floor((force * quality) / 10),
  }));
  player.data.SetStarTongGaoTaskList(JSON.stringify(offers));
}

on('tonggao_sz', (player, { sz_info }) => {
  const lineup = lineupFrom(readFields(sz_info));
  if (!ofPeriod(player, 'JUDGE') || !isWhole(player, lineup)) return;
  // Must be stored before the offers are drawn, since forceOf reads the lineup back from the data.
  player.data.SetTongGaoSzInfo(writeLineup(lineup));
  offer(player);
});

// The judge.

/** Somebody who leaves the company at least one of its tutors, if there is such a judge. */
function judge(player: Player): Row<'tb_Announcement_influence'> | undefined {
  // The present judge is left out, so that a paid change brings somebody else.
  const others = TemplateStore.data.tb_Announcement_influence.filter(
    ({ id }) => id !== ofPeriod(player, 'JUDGE'),
  );
  const tutors = TemplateStore.data.tb_daoshi.filter(({ id }) => tutorOf(player, id));
  const kind = others.filter((one) => tutors.some(({ major_attr }) => !isBarred(one, major_attr)));
  // Falls back to any other judge when every one of them bars all the tutors of the company.
  return pick(kind.length > 0 ? kind : others);
}

/**
 * If there is nobody to pick, the byte keeps its old value.
 */
const invite = (player: Player): void =>
  player.data.SetStarTongGaoByte(Period.JUDGE, judge(player)?.id ?? ofPeriod(player, 'JUDGE'));

/** What the judge gives for a gig of this quality. */
function presentOf({ data }: Player, gig: number): number[] {
  const quality = taskOf(gig)?.quality ?? 0;
  const presents = judgeOf(data) as Record<string, any> | null;
  // The column is chosen by the quality of the gig, and each item gets the amount 1: [101, 102]
  // becomes [101, 1, 102, 1]. A missing judge or column gives an empty list.
  return ((presents?.[`award_quality${quality}`] ?? []) as number[]).flatMap((item) => [item, 1]);
}

// The places of the day.

const isArranged = ({ data }: Player, slot: number) =>
  data.GetStarTongGaoId(slot) > 0 && data.GetStarTongGaoState(slot) === GigState.ARRANGED;
const isDue = (player: Player, slot: number) =>
  isArranged(player, slot) && player.data.GetStarTongGaoTime(slot) <= now();
/**
 * Time alone does not change the stored state, so a gig that is due counts as well and can be
 * collected without an UPDATE before it.
 */
const isFinished = (player: Player, slot: number) =>
  isDue(player, slot) || player.data.GetStarTongGaoState(slot) === GigState.FINISHED;

/** A gig counts for the chests of the day, and for whatever asks for gigs. */
function countGig(player: Player, slot: number): void {
  const { data } = player;
  // Reads the score from the place, so it has to run before the place is emptied.
  data.SetStarTongGaoAllScore(data.GetStarTongGaoAllScore() + data.GetStarTongGaoScore(slot));
  count(player, 'performing');
}

/**
 * Needs isChestReady first. Raising the box id moves chestOf on to the next chest; the reward is
 * returned so that the caller can give it or post it.
 */
function openChest(data: Player['data']): readonly number[] {
  const { reward } = chestOf(data)!;
  data.SetTongGaoBoxId(data.GetTongGaoBoxId() + 1);
  return reward;
}

function fill({ data }: Player, slot: number, id: number, score: number, end: number): void {
  data.SetStarTongGaoId(slot, id);
  data.SetStarTongGaoState(slot, GigState.ARRANGED);
  data.SetStarTongGaoScore(slot, score);
  data.SetStarTongGaoTime(slot, end);
}
/**
 * An emptied place is still ARRANGED, with an end of 0. Only the test for an id above 0 in
 * isArranged keeps it from being due at once.
 */
const empty = (player: Player): void => {
  for (const slot of SLOTS) fill(player, slot, 0, 0, 0);
};

const allRewardsOf = (player: Player, slot: number): number[] => {
  const gig = gigAt(player)(slot);
  return [...rewardOf(gig, player.data, player.guild?.data), ...presentOf(player, gig)];
};

/** What a player can ask for. The number is an offer, counted from 1, or a place of the day. */
const requests: Readonly<Record<number, (player: Player, what: number) => void>> = {
  [GigRequest.OPEN](player) {
    if (ofPeriod(player, 'JUDGE') || !isOpen(player, SystemId.SYS_YRTG)) return;
    invite(player);
    for (const seat of SEATS)
      player.data.SetStarTongGaoLimit(seat, 1 + Math.floor(Math.random() * IDENTITIES));
  },

  // Whoever has chosen his lineup by this judge keeps both.
  [GigRequest.CHANGE_JUDGE](player) {
    // Payment comes last in the condition, so a refused change costs nothing.
    const isReplaceable = judgeOf(player.data)?.type === 1 && !isReady(player);
    if (isReplaceable && pay(player, config()!.refresh)) invite(player);
  },

  [GigRequest.PLACE](player, position) {
    const { data } = player;
    const offers = readOffers(data.GetStarTongGaoTaskList());
    // Positions count from 1. The −1 that stands for a missing id finds no offer and is refused
    // below.
    const chosen = offers[position - 1];
    const slot = freeSlot(player);
    if (!chosen || chosen.state === PLACED || slot === undefined || !isReady(player)) return;
    if (!fits(slot, chosen.id, gigAt(player))) return;
    // With the privilege a gig of 5 hours takes 4.
    const seconds = taskOf(chosen.id)!.time * HOUR * (isPrivileged(player, PRIVILEGE) ? FASTER : 1);
    fill(player, slot, chosen.id, chosen.score, now() + seconds);
    // The offer is marked and not removed, so the positions of the others stay the same.
    offers[position - 1] = { ...chosen, state: PLACED };
    data.SetStarTongGaoTaskList(JSON.stringify(offers));
  },

  [GigRequest.REFRESH](player) {
    // The price follows from the refreshes made so far, so it is paid before the count goes up.
    if (!isReady(player) || !pay(player, refreshPrice(ofPeriod(player, 'REFRESHES')))) return;
    countUp(player, 'REFRESHES');
    offer(player);
    player.tell(OPRATE_STAR_TONGGAO, OPRATE_STAR_TONGGAO_REFRESH_SUCCESS);
  },

  [GigRequest.RESET](player) {
    const resets = ofPeriod(player, 'RESETS');
    const allowed = TemplateStore.getVipTempById(player.data.GetVip())?.buy_num ?? RESETS;
    if (!isReady(player) || resets >= allowed || !pay(player, resetPrice(resets))) return;
    countUp(player, 'RESETS');
    // The places are emptied before the draw, so that fits looks at the first place of an empty
    // day. Judge, lineup, score and chests stay as they are.
    empty(player);
    offer(player);
  },

  [GigRequest.COLLECT](player, slot) {
    const { data } = player;
    if (!SLOTS.includes(slot) || !isFinished(player, slot)) return;
    const reward = allRewardsOf(player, slot);
    // COMPLETED is neither due nor FINISHED, so the same gig cannot be collected twice. Its id
    // stays, and the place remains taken until a reset or the next day.
    data.SetStarTongGaoState(slot, GigState.COMPLETED);
    countGig(player, slot);
    give(player, reward);
    player.tell(OPRATE_STAR_TONGGAO, OPRATE_STAR_TONGGAO_TASK_SUCCESS, JSON.stringify(reward));
  },

  [GigRequest.CHEST](player) {
    const { data } = player;
    if (!isChestReady(data)) return;
    const reward = openChest(data);
    give(player, reward);
    player.tell(OPRATE_STAR_TONGGAO, OPRATE_STAR_TONGGAO_EXP_SUCCESS, JSON.stringify(reward));
  },

  [GigRequest.FINISH](player, slot) {
    const { data } = player;
    if (!SLOTS.includes(slot) || !isArranged(player, slot)) return;
    // A gig that is already over has a rest of 0, not a negative one.
    const rest = Math.max(data.GetStarTongGaoTime(slot) - now(), 0);
    if (pay(player, finishPrice(rest))) data.SetStarTongGaoState(slot, GigState.FINISHED);
  },

  [GigRequest.UPDATE](player) {
    for (const slot of SLOTS)
      if (isDue(player, slot)) player.data.SetStarTongGaoState(slot, GigState.FINISHED);
  },
};

// An unknown type is ignored, and only the first id of the list is used.
on('tonggao_opt', (player, { type, id_list }) => requests[type]?.(player, readIds(id_list)[0] ?? -1));

everyDay((player) => {
  const { data } = player;
  // Gigs that are still running are included, because only COMPLETED ones are left out.
  const missed = SLOTS.filter(
    (slot) => gigAt(player)(slot) > 0 && data.GetStarTongGaoState(slot) !== GigState.COMPLETED,
  );
  // Nobody loses what his artists have worked for.
  const reward = missed.flatMap((slot) => allRewardsOf(player, slot));
  // The scores are added before the loop, since they can make further chests ready. Rewards,
  // scores and chests all read the places or the totals, so clearing comes last.
  for (const slot of missed) countGig(player, slot);
  while (isChestReady(data)) reward.push(...openChest(data));
  if (reward.length > 0) post(player, '艺人通告', '上次的通告已经全部完成，这是还没有领取的奖励。', reward);
  empty(player);
  for (const what of Object.values(Period)) data.SetStarTongGaoByte(what, 0);
  for (const seat of SEATS) data.SetStarTongGaoLimit(seat, 0);
  data.SetStarTongGaoAllScore(0);
  data.SetTongGaoBoxId(0);
  data.SetTongGaoSzInfo('');
  data.SetStarTongGaoTaskList('');
});
