import { app } from '../../../core/app';
import { Sync } from '../../../net/Sync';
import { TemplateStore } from '../../../templates/TemplateStore';
import { DISK_ROOM, diskMachineLimit } from './diskOffer';

/** The disk that comes next, wherever disks are counted. */
export class NextDisk {
  /** The time at which the disk was due that has been asked for. */
  private asked = -1;

  /** Takes the disk when it is due. Until then this tells how long that is, or what else the player can do. */
  get hint(): string {
    const player = app.player;
    const disks = player.GetDisk();
    if (disks >= DISK_ROOM) return '';
    if (player.GetRecordReplyCount() >= diskMachineLimit()) {
      const forSale = TemplateStore.getVipTempById(player.GetVip())?.vip_disc_cost ?? 0;
      if (disks > 0) return '';
      return player.GetRecordBuyCount() < forSale ? '可购买光盘' : '光盘不足';
    }
    const due = player.GetRecordReplyTime();
    const left = due - app.now;
    if (left > 0) return Sync.getTimeShortStr2(left);
    if (this.asked !== due) app.network.call_get_record_card();
    this.asked = due;
    return '';
  }
}
