/*
 * Draws one row of the member list, and in the chairman's row the time that is left of a running
 * impeachment. Setting dataSource fills the whole row and starts the countdown only where it is
 * needed. The countdown reads the end time from app.groupMgr at each tick and stops itself at
 * zero.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { DAY } from '../../../core/time';
import { timer } from '../../../engine';
import { Sync } from '../../../net/Sync';
import { JituanMainData } from '../../../objects/guild/JituanMainData';
import { TemplateStore } from '../../../templates/TemplateStore';
import { headPicture } from '../../../ui/display/headPicture';
import { getPositionIcon } from '../../../ui/display/pictures';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import type { GroupMember } from '../records/GroupMember';
import { MEMBER_CHOICE } from '../rules/posts';

/** How long ago somebody was there. */
export function absence(seconds: number): string {
  // The limits themselves belong to the shorter phrase: exactly 7 days gives 7天前, anything above
  // gives 一周前. One and a half days are rounded down to 1天前, and exactly one day is still 今天.
  if (seconds > 7 * DAY) return '一周前';
  return seconds > DAY ? `${Math.floor(seconds / DAY)}天前` : '今天';
}

/** A member of the guild. A chairman who is away for too long sees how long he has left. */
export class GroupMemberRow extends ItemViewBase {
  override readonly viewName = 'component.JiTuanT_JTDT1UI';

  override set dataSource(member: GroupMember | null) {
    // The list uses its rows again for other members. The old countdown must stop first, even when
    // the row becomes empty, or it would go on writing into it.
    timer.clear(this, this.countDown);
    if (!member) return;
    const { view } = this;
    view.view_head.img_head.skin = headPicture(member.head);
    view.label_name.text = member.name;
    view.label_force.text = TextHelper.sampleNum(member.force);
    view.label_gx.text = `商会贡献:${TextHelper.sampleNum(member.totalStock)}`;
    view.image_online.visible = member.isOnline;
    view.label_online.visible = !member.isOnline;
    view.label_online.text = absence(app.now - member.offlineTime);
    view.image_post.skin = getPositionIcon(member.post);
    // An ordinary member may carry the post 0, which is looked up as MEMBER_CHOICE.
    view.label_post.text = TemplateStore.getJt_positionTempById(member.post || MEMBER_CHOICE)?.name ?? '';
    const isImpeached = member.post === JituanMainData.JITUAN_CEO && this.rest > 0;
    view.box_impeach.visible = isImpeached;
    if (!isImpeached) return;
    this.scope.everySecond(this.countDown);
  }

  private get rest(): number {
    // Rounded up, so 0.2 seconds still show as 1, and never below 0 once the end has passed.
    return Math.max(Math.ceil(app.groupMgr.GetTanHeEndTime() - app.now), 0);
  }

  private countDown(): void {
    const { rest } = this;
    this.view.label_time.text = `剩余时间：${Sync.getTimeShortStr2(rest)}`;
    // The zero is written before the timer ends, so the last text shown is not a stale second.
    if (rest === 0) timer.clear(this, this.countDown);
  }
}
