/*
 * Draws one job place in one of its states: hidden, locked, free or taken. The state follows from
 * the job and the staff stored for it, and each call sets the visibility of the parts anew.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import type { Image, Label, View } from '../../../engine';
import type { Row } from '../../../templates/rows';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { isOpen } from '../../staff/appointment/isOpen';

export type JobView = View &
  Record<'img_head' | 'img_quality' | 'img_lock' | 'img_add' | 'img_red', Image> & { txt_benefit: Label };

/** Shows who has a job, or that somebody could. Without a job there is no place. */
export function showJob(view: JobView, job: Row<'tb_job'> | undefined, isWanted: boolean): void {
  view.visible = !!job;
  if (!job) return;
  const { staffMgr } = app;
  const locked = !isOpen(job);
  // Both numbers are shifted by one: job 3 is read at position 2, and a stored 5 means staff index
  // 4. A stored 0 gives -1, which stands for nobody.
  const place = app.player.GetbuildJobStaff(job.id - 1) - 1;
  // A locked place counts as empty whatever is stored for it, so lock and staff are never shown
  // together.
  const staff = locked ? null : staffMgr.getStaffByIndex(place);
  view.img_lock.visible = locked;
  view.img_add.visible = !locked && !staff;
  view.img_red.visible = !locked && !staff && isWanted;
  for (const part of [view.img_head, view.img_quality, view.txt_benefit]) part.visible = !!staff;
  if (!staff) return;
  view.img_head.skin = `${AssetPath.icon}${staff.temp?.head}.png`;
  view.img_quality.skin = `${AssetPath.ui}bumen/tu_yg${staff.quality}.png`;
  view.txt_benefit.text = `${TextHelper.sampleNum(60 * staffMgr.getXyByIndex(place))}/时`;
}
