import { app } from '../../../core/app';
import { ItemData } from '../../../objects/player/ItemData';
import { TemplateStore } from '../../../templates/TemplateStore';
import { SystemId } from '../../../ui/registry/SystemId';
import { isOpen } from '../../../ui/root/gates';
import { Counted, currentChest } from '../rules/countChests';
import { searchTicket } from './costs';

/** Whether the player can search for a tutor with a ticket, or a chest waits there. */
export function isSearchDue(): boolean {
  const player = app.player;
  if (!isOpen(SystemId.SYS_DSTX)) return false;
  if (app.itemMgr.getItemCount(ItemData.BAG_TYPE_PACK, searchTicket()) > 0) return true;
  const isTaken = (id: number) => player.GetZhaoMuAwardBit(id);
  const { tb_time_box = [] } = TemplateStore.data;
  return !!currentChest(tb_time_box, Counted.TUTORS, player.GetTanXunCount(), isTaken)?.isDue;
}
