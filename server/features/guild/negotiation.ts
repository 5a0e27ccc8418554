/*
 * Runs a ladder of hand games for a member of a guild: starting opens step 1, each win raises the
 * step by one, and collecting pays for the last step won and closes the run. The step is kept in
 * the player's data, where 0 means that no run is open. A lost hand is kept in his memory and
 * rules out further wins until he pays, collects or starts anew.
 */
import { HANDS, outcomes } from '../../../src/features/guild/activities/negotiation';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { count } from '../../game/deeds';
import { everyDay } from '../../game/everyDay';
import { give, pay, showReward } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';

const [START, PLAY, CHANGE_LUCK] = [0, 1, 2];
const { OPRATE_JITUAN } = OprateCode;
/** Among the daily tasks of the guild. */
const TASK = 4;

everyDay(({ data }) => data.SetJtCaiQuanCount(0));

const rowOf = (step: number) => TemplateStore.getJt_negotiationTempById(step);

on('jituan_atc_cq', (player, { type, hand_state }) => {
  if (!player.guild) return;
  if (type === START) start(player);
  else if (type === PLAY) play(player, hand_state);
  else if (type === CHANGE_LUCK) changeLuck(player);
});

function start({ data, memory }: Player): void {
  const limit = TemplateStore.getJt_configTempById(1)!.negotiation;
  if (data.GetJtCaiQuanId() !== 0 || data.GetJtCaiQuanCount() >= limit) return;
  data.SetJtCaiQuanCount(data.GetJtCaiQuanCount() + 1);
  data.SetJtCaiQuanId(1);
  memory.lostHand = undefined;
  data.SetJtDailyTaskVal(TASK, data.GetJtDailyTaskVal(TASK) + 1);
}

/** Who has lost loses again, until he pays for better luck. */
function play(player: Player, hand: number): void {
  const { data, memory } = player;
  const step = data.GetJtCaiQuanId();
  // A win can move the step past the last row; then nothing is left to play and the run can only
  // be collected.
  if (!rowOf(step) || hand >= HANDS) {
    player.tell(OPRATE_JITUAN, OprateCode.OPRATE_JITUAN_ACT_CQ_FAILURE);
    return;
  }
  const isLost = memory.lostHand !== undefined;
  if (step === 1 && !isLost) count(player, 'negotiating');
  const state = isLost ? outcomes.lost : Math.floor(HANDS * Math.random());
  if (state === outcomes.lost) memory.lostHand ??= hand;
  if (state === outcomes.won) data.SetJtCaiQuanId(step + 1);
  const result = { id: data.GetJtCaiQuanId(), state, hand_state: memory.lostHand ?? hand };
  player.tell(OPRATE_JITUAN, OprateCode.OPRATE_JITUAN_ACT_CQ_SUCCESS, JSON.stringify(result));
}

function changeLuck(player: Player): void {
  const { data, memory } = player;
  // The row exists here, since a hand is only lost on a step that has one and the step stands
  // still afterwards. Payment comes last, so nobody pays without a lost hand.
  if (memory.lostHand === undefined || !pay(player, rowOf(data.GetJtCaiQuanId())!.cost)) return;
  memory.lostHand = undefined;
  player.tell(OPRATE_JITUAN, OprateCode.OPRATE_JITUAN_ACT_CQ_GAIYUN);
}

on('jituan_atc_cq_reward', (player) => {
  const { data, memory } = player;
  const step = data.GetJtCaiQuanId();
  if (step === 0) return;
  // The current step is not won yet, so step 4 pays the award of row 3.
  const rewards = [...(rowOf(step - 1)?.award ?? [])];
  data.SetJtCaiQuanId(0);
  memory.lostHand = undefined;
  give(player, rewards);
  player.tell(OPRATE_JITUAN, OprateCode.OPRATE_JITUAN_ACT_CQ_REWARD);
  if (rewards.length > 0) showReward(player, rewards);
});

declare module '../../game/Player' {
  interface Memory {
    /** What the player has shown in the hand that he has lost. */
    lostHand: number | undefined;
  }
}
