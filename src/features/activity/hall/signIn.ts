import { app } from '../../../core/app';
import { DAY } from '../../../core/time';
import { Sync } from '../../../net/Sync';
import { PlayerData } from '../../../objects/player/PlayerData';
import type { Column } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';

const { BIT_RECHARGE_SIGN, BIT_RECHARGE_SIGN_GET } = PlayerData;
/** The sign-in begins anew after so many days. */
export const CYCLE = 30;

/** What a day of the cycle brings. */
export interface SignReward {
  readonly day: number;
  readonly item: number;
  readonly count: number;
}

/** Seconds that are left of the cycle. */
export const signTimeLeft = (): number =>
  Sync.getDayZeroTime(app.player.GetSignInBeginTm()) + CYCLE * DAY - app.now;

export const isSigned = (day: number): boolean => app.player.GetSignInGetBit(day - 1);
/** Whoever has paid something today can sign in twice. */
export const canSignTwice = (): boolean => app.player.GetPlayerBit(BIT_RECHARGE_SIGN);
export const isSignedTwice = (): boolean => app.player.GetPlayerBit(BIT_RECHARGE_SIGN_GET);

export function signReward(day: number): readonly number[] | undefined {
  const row = TemplateStore.getEveryday_signTempById(app.player.GetSignId());
  return row?.[`reward_${day}` as Column<'tb_everyday_sign', number[]>];
}

/** The rewards of the cycle; one whose item is unknown is left out. */
export function signRewards(): SignReward[] {
  const rewards: SignReward[] = [];
  for (let day = 1; day <= CYCLE; day++) {
    const [item, count] = signReward(day) ?? [];
    if (TemplateStore.getItemTempById(item ?? 0)) rewards.push({ day, item, count } as SignReward);
  }
  return rewards;
}

/** Whether something waits for whoever signs in now. */
export function hasSignIn(): boolean {
  if (signTimeLeft() <= 0) return false;
  return !isSigned(app.activityMgr.getcurday()) || (canSignTwice() && !isSignedTwice());
}

/** How many days can be made up for in a cycle, and how many have been. */
export const makeUps = () => ({
  done: app.player.GetRepairSignInCount(),
  most: TemplateStore.getVipTempById(app.player.GetVip())?.sign_in_times ?? 0,
});
