/*
 * Sells privileges that last some days or without end, either for goods or for money, and keeps
 * their end times in `data`. Both ways refuse a privilege that is still held, so its time is not
 * extended while it runs. Each day the holder of the studio privilege is posted disks.
 */
import { itemIds } from '../../../../content/tables/ids';
import { DAY, now } from '../../../game/clock';
import { everyDay } from '../../../game/everyDay';
import { deliver, pay, reward } from '../../../game/goods';
import { on } from '../../../game/on';
import type { Player } from '../../../game/Player';
import { post } from '../../../game/post';
import { sellFor } from '../../../game/sellers';
import { TemplateStore } from '../../../game/tables';

/**
 * Stands in the field of the end time; a real end time lies far above 1.
 */
const FOREVER = 1;
/** The privilege of the studio, and the disks that it brings each day. */
const [STUDIO, DISKS] = [2, 5];

export const isPrivileged = ({ data }: Player, id: number) =>
  data.GetPrivilegeGiftTime(id) === FOREVER || data.GetPrivilegeGiftTime(id) > now();

function beginPrivilege({ data }: Player, id: number, days: number): void {
  // With 0 days the mark is saved in place of a time; 30 days would save now plus 30 times `DAY`.
  data.SetPrivilegeGiftTime(id, days ? now() + days * DAY : FOREVER);
}

on('buy_tequan_gift', (player, { id }) => {
  const row = TemplateStore.getLb_tqlbTempById(id);
  // Rows without a cost are not sold here, and `pay` is reached only once nothing else speaks
  // against the purchase.
  if (!row || row.cost.length === 0 || isPrivileged(player, id) || !pay(player, row.cost)) return;
  beginPrivilege(player, id, row.time);
  reward(player, row.reward);
});

sellFor(
  TemplateStore.data.tb_lb_tqlb.flatMap(({ pay: price }) => price || []),
  (player, extra, price) => {
    const row = TemplateStore.getLb_tqlbTempById(Number(extra));
    // Also turns away an unknown id, whose missing row has no price to match.
    if (row?.pay !== price || isPrivileged(player, row.id)) return undefined;
    return () => {
      beginPrivilege(player, row.id, row.time);
      return deliver(player, row.reward);
    };
  },
);

everyDay((player) => {
  // Checked anew each day, so the disks stop when the time has run out.
  if (isPrivileged(player, STUDIO))
    post(player, '录音棚特权', '今天的光盘已经送到，祝您录音顺利！', [itemIds.disk, DISKS]);
});
