/*
 * Keeps the disk labels of the recording panel up to date. Changes of the disk count or the reply
 * time, and a tick each second for the countdown, lead to the same redraw, which reads the player
 * anew.
 */
import { app } from '../../../core/app';
import { timer, type ViewOf } from '../../../engine';
import { Scope } from '../../../ui/page/Scope';
import { UIColor } from '../../../ui/registry/UIColor';
import { NextDisk } from '../../recording/disks/NextDisk';

/** As many disks come by themselves. */
const FULL = 3;

/** The disks of the recording studio, and how long the next one takes. */
export class DiskCounter {
  private readonly scope: Scope<this> = new Scope(this);
  private readonly next = new NextDisk();

  constructor(private readonly view: ViewOf<'BuMen#view_luzhiUI'>) {
    const player = app.player;
    this.scope.watch(player, 'Disk', this.updateDisk);
    this.scope.watch(player, 'RecordReplyTime', this.updateDisk);
    timer.loop(1000, this, this.updateDisk);
    // The labels are filled at once and do not wait for the first tick.
    this.updateDisk();
  }

  end(): void {
    this.scope.end();
  }

  private updateDisk(): void {
    const { txt_disk, txt_disk_time, box_disk_time } = this.view;
    const disks = app.player.GetDisk();
    const { hint } = this.next;
    // The count is not cut off at FULL, so 5 disks read 5/3.
    txt_disk.text = `${disks}/${FULL}`;
    txt_disk.color = disks <= 0 ? UIColor.COLOR_RED : UIColor.COLOR_WHITE;
    txt_disk_time.text = hint;
    // An empty hint hides the whole box, not just its text.
    box_disk_time.visible = hint !== '';
  }
}
