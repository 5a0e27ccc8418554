/*
 * Lets a member pay for an investment that rewards both himself and the fund of his guild.
 * Refusals are settled before anything is changed; after the payment come the rewards, his
 * standing in the guild, the counters for limit and daily task, and the log. The bonus of the
 * guild's policy raises both rewards alike.
 */
import { withCounts } from '../../../src/core/pairs';
import { costOf, investmentBonus, TICKET, WHOLE } from '../../../src/features/guild/shop/investment';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { JituanChatData } from '../../../src/objects/guild/JituanChatData';
import { count } from '../../game/deeds';
import { everyDay } from '../../game/everyDay';
import type { Guild } from '../../game/Guild';
import { countOf, give, pay } from '../../game/goods';
import { on } from '../../game/on';
import { TemplateStore } from '../../game/tables';
import { log, named, placeOf } from './members';

/** Among the daily tasks of the guild. */
const TASK = 2;
/** Whoever has no VIP level. */
const ONCE = 1;

everyDay(({ data }) => data.SetJiTuanGongXianCount(0));

/** Notes what a member has done for the guild. */
export function credit({ data }: Guild, place: number, points: number): void {
  // One sum can be lowered or cleared by itself while the other keeps the total, so both must grow
  // by the same points. The place has to be the seat of a member.
  data.SetMemberGuFen(place, data.GetMemberGuFen(place) + points);
  data.SetMemberTotalGuFen(place, data.GetMemberTotalGuFen(place) + points);
}

on('jituan_donate', (player, { id }) => {
  const { guild, data } = player;
  const answer = (reason: number, rewards?: number[]) =>
    player.tell(OprateCode.OPRATE_JITUAN_DONATE, reason, rewards && JSON.stringify(rewards));
  const row = TemplateStore.getJt_investmentTempById(id);
  if (!guild) return answer(OprateCode.OPRATE_JITUAN_DONATE_NOT_JITUAN);
  if (!row) return answer(OprateCode.OPRATE_JITUAN_DONATE_PARMS_ERROR);
  const limit = TemplateStore.getVipTempById(data.GetVip())?.jt_investment_num ?? ONCE;
  if (data.GetJiTuanGongXianCount() >= limit) return answer(OprateCode.OPRATE_JITUAN_DONATE_MAX_COUNT);
  // The last check, because it takes the price when it succeeds. With a ticket at hand the price
  // may be another.
  if (!pay(player, costOf(row, countOf(player, TICKET))))
    return answer(OprateCode.OPRATE_JITUAN_DONATE_COST_NOT_ENOUGH);
  const share = WHOLE + investmentBonus(guild.data, TemplateStore.getJt_policyTempById(1)?.award);
  // Multiplied first and then rounded down. If the bonus is a tenth of WHOLE, 100 and 500 become
  // 110 and 550.
  const [item, own, fundItem, fund] = withCounts(row.award, (count) => Math.floor((count * share) / WHOLE));
  give(player, [item, own]);
  guild.data.SetFund(guild.data.GetFund() + fund);
  credit(guild, placeOf(guild, `${player.id}`), own);
  data.SetJiTuanGongXianCount(data.GetJiTuanGongXianCount() + 1);
  data.SetJtDailyTaskVal(TASK, data.GetJtDailyTaskVal(TASK) + 1);
  count(player, 'investing');
  log(guild, JituanChatData.JITUAN_LOG_TYPE_JX, `${named(data.GetName())}投资了商会，商会资金增加${fund}`);
  answer(OprateCode.OPRATE_JITUAN_DONATE_SUCCESS, [item, own, fundItem, fund]);
});
