import { app } from '../../../core/app';
import { highestFirst } from '../../../core/highestFirst';
import { serverDay } from '../../../objects/global/days';
import { EventType, isRunning } from '../../../objects/global/timedEvents';
import { sameGuid } from '../../../objects/guild/sameGuid';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import type { ContestRankEntry } from '../ActivityMgr';

/** So many are rewarded for having been the first. */
const FIRST = 5;
const player = () => app.player;

/** Rewards can be taken for a day longer than the contest lasts. */
export const isOpen = ({ open_time, stop_time }: Row<'tb_kf_wujia'>): boolean =>
  open_time <= serverDay() && serverDay() <= stop_time + 1;

export const openContests = (): Row<'tb_kf_wujia'>[] => TemplateStore.data.tb_kf_wujia.filter(isOpen);

/** Who has reached the goal of a contest, the first one first. */
export const winnersOf = (id: number): ContestRankEntry[] =>
  [...(app.activityMgr.contestRanks?.[id - 1] ?? [])].sort(highestFirst(({ time }) => -time)).slice(0, FIRST);

export const isFirstTaken = (id: number): boolean => player().GetChiefListReward1(id - 1);
export const isCommonTaken = (id: number): boolean => player().GetChiefListReward0(id - 1);

/** The reward of those who were the first waits for the player. */
export const canTakeFirst = (id: number): boolean =>
  !isFirstTaken(id) && winnersOf(id).some(({ guid }) => sameGuid(guid, player().getGuid()));
/** The reward for everybody does: somebody has reached the goal. */
export const canTakeCommon = (id: number): boolean => !isCommonTaken(id) && winnersOf(id).length > 0;

export const isContestDue = (id: number): boolean => canTakeFirst(id) || canTakeCommon(id);
export const hasContestReward = (): boolean =>
  isRunning(EventType.KSZD) && openContests().some(({ id }) => isContestDue(id));
