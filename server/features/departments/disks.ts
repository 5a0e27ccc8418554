/*
 * Hands out recording disks in two ways: free ones, claimed once their waiting time is over, and
 * paid ones, up to a limit set by the VIP level. Both raise the same stock of disks, but each way
 * has its own counter, and a new day sets both counters back to zero.
 */
import { priceOf } from '../../../src/features/recording/rules/priceOf';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { now } from '../../game/clock';
import { everyDay } from '../../game/everyDay';
import { pay } from '../../game/goods';
import { on } from '../../game/on';
import { TemplateStore } from '../../game/tables';

/** So many disks of the recording studio come by themselves, each after a time of its own. */
const DISKS = 3;

on('get_record_card', ({ data }) => {
  const pauses: number[] = TemplateStore.getConfigTempById(1)!.lz_cd_time;
  const count = data.GetRecordReplyCount();
  // Bought disks count as well, so whoever already holds three gets no free one.
  if (data.GetDisk() >= DISKS || count >= pauses.length || data.GetRecordReplyTime() > now()) return;
  data.SetDisk(data.GetDisk() + 1);
  data.SetRecordReplyCount(count + 1);
  // The pause before the next disk: the first claim (count 0) stores pauses[1]. After the last one
  // there is no entry, and 0 keeps the sum a number.
  data.SetRecordReplyTime(now() + (pauses[count + 1] ?? 0));
});

on('buy_record_card', (player) => {
  const { data } = player;
  const bought = data.GetRecordBuyCount();
  const most = TemplateStore.getVipTempById(data.GetVip())?.vip_disc_cost ?? 0;
  // The limit is checked before pay is called, so at the limit nothing is charged. The price is
  // that of the next purchase.
  if (bought >= most || !pay(player, priceOf('vip_disc_cost', bought + 1))) return;
  data.SetRecordBuyCount(bought + 1);
  data.SetDisk(data.GetDisk() + 1);
  player.tell(OprateCode.OPRATE_RECORD, OprateCode.OPRATE_RECORD_BUY_CARD);
});

everyDay(({ data }) => {
  data.SetRecordReplyCount(0);
  data.SetRecordBuyCount(0);
});
