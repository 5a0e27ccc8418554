import { app } from '../../../core/base/app';
import { type AnyView, timer } from '../../../engine';
import { Sync } from '../../../net/Sync';
import { TemplateStore } from '../../../templates/TemplateStore';
import { Scope } from '../../../ui/page/Scope';
import { UIColor } from '../../../ui/registry/UIColor';

/** As many disks come by themselves. */
const FULL = 3;
const SECOND = 1000;

/** The disks of the recording studio, and how long the next one takes. */
export class DiskCounter {
  private readonly scope: Scope<this> = new Scope(this);
  /** The time at which the disk was due that has been asked for. */
  private asked = -1;

  constructor(private readonly view: AnyView) {
    const player = app.objectMgr.mainPlayerData;
    this.scope.watch(player, 'Disk', this.updateDisk);
    this.scope.watch(player, 'RecordReplyTime', this.updateDisk);
    timer.loop(SECOND, this, this.updateDisk);
    this.updateDisk();
  }

  end(): void {
    this.scope.end();
  }

  private updateDisk(): void {
    const { txt_disk, txt_disk_time, box_disk_time } = this.view;
    const disks = app.objectMgr.mainPlayerData.GetDisk();
    const hint = disks < FULL ? this.waitForDisk(disks) : '';
    txt_disk.text = `${disks}/${FULL}`;
    txt_disk.color = disks <= 0 ? UIColor.COLOR_RED : UIColor.COLOR_WHITE;
    txt_disk_time.text = hint;
    box_disk_time.visible = hint !== '';
  }

  /** Takes the next disk when it is due. Until then the player sees how long that is, or what else he can do. */
  private waitForDisk(disks: number): string {
    const player = app.objectMgr.mainPlayerData;
    const free: number = TemplateStore.getConfigTempById(1)?.lz_cd_time.length ?? 0;
    if (player.GetRecordReplyCount() >= free) {
      const forSale: number = TemplateStore.getVipTempById(player.GetVip())?.vip_disc_cost ?? 0;
      if (disks > 0) return '';
      return player.GetRecordBuyCount() < forSale ? '可购买光盘' : '光盘不足';
    }
    const due = player.GetRecordReplyTime();
    const left = due - app.sync.serverTimeBys;
    if (left > 0) return Sync.getTimeShortStr2(left);
    if (this.asked !== due) app.network.call_get_record_card();
    this.asked = due;
    return '';
  }
}
