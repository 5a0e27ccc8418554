/*
 * Fills the guild's front panel with its card, leaders, notice and log. Opening it draws
 * everything once and then lets three boxes slide in. Afterwards changes of the guild run refresh
 * and changes of the log run showLog, each drawing its part completely from the managers.
 */
import { app } from '../../../core/app';
import { readObject } from '../../../core/readJson';
import { TextHelper } from '../../../core/text/TextHelper';
import { timer, tween } from '../../../engine';
import { JituanChatData } from '../../../objects/guild/JituanChatData';
import { guildLogo } from '../../../ui/display/guildLogo';
import { headPicture } from '../../../ui/display/headPicture';
import { TabPanelBase } from '../../../ui/page/TabPanelBase';
import { PageId } from '../../../ui/registry/PageId';
import { openPage } from '../../../ui/root/openPage';
import { watchGuild } from '../followGuild';
import { allows } from '../rules/posts';
import { GroupLogRow, type LogEntry } from './GroupLogRow';

const LEADERS = [0, 1, 2] as const;
const OUTSIDE = -720;
/**
 * The boxes start one after another: the third waits 240 and slides for 250, so all are in place
 * after 490 milliseconds.
 */
const STEP = 120;
const SLIDE = 250;

/** What everybody should know of the guild: its card, its leaders, the notice, and what has happened. */
export class GroupHallInfoPanel extends TabPanelBase<'JiTuan_JTDTUI'> {
  protected override onOpen(): void {
    const { view, scope } = this;
    view.box_info.visible = true;
    view.list_log.itemRender = GroupLogRow;
    scope.tap(view.btn_rename, this.rename);
    scope.tap(view.btn_notice, this.writeNotice);
    watchGuild(scope, this.refresh);
    scope.watch(app.jituanChatMgr, 'JiTuanLog', this.showLog);
    this.refresh();
    this.showLog();
    this.slideIn();
  }

  protected override onClose(): void {
    this.view.box_info.visible = false;
  }

  private refresh(): void {
    const { view } = this;
    const { groupMgr } = app;
    // Asked at each refresh, so a player who is given or loses a post sees the buttons come or go.
    const leads = allows(groupMgr.getMyMemberInfo()?.post, 'lead');
    view.btn_rename.visible = view.btn_notice.visible = leads;
    view.label_id.text = `ID:${groupMgr.GetCodeId()}`;
    view.image_logo.skin = guildLogo(groupMgr.GetIconId());
    view.label_name.text = TextHelper.getPlayerName(groupMgr.GetName(), false, 20);
    // Depends on the width of the name, so it has to follow the line that sets the text.
    view.btn_rename.x = view.label_name.x + view.label_name.textWidth + 10;
    view.label_fund.text = TextHelper.sampleNum(groupMgr.GetFund());
    view.label_member.text = `成员：${groupMgr.memberNum}/${groupMgr.memberCap ?? 0}`;
    // The order is that of view_leader0 to view_leader2; an empty post leaves a gap that is shown
    // as vacant.
    const leaders = [groupMgr.getCeoInfo(), groupMgr.getManagerInfo(0), groupMgr.getManagerInfo(1)];
    for (const i of LEADERS) {
      const place = view[`view_leader${i}`];
      const leader = leaders[i];
      place.label_name.text = leader?.name ?? '虚位以待';
      place.img_head.skin = leader ? headPicture(leader.head) : '';
      if ('image_mask' in place) place.image_mask.visible = !leader;
    }
    view.label_notice.text = groupMgr.GetNotice() || '暂无公告';
  }

  private showLog(): void {
    const places = Array.from({ length: JituanChatData.MAX_JITUAN_CHAT }, (_, i) => i);
    // Slots without a readable entry drop out here. The rest are reversed before a sort that keeps
    // equals in order: times 10, 10 and 9 in slots 0, 1 and 2 come out as slots 1, 0, 2.
    const entries = places.flatMap((i) => (readObject(app.jituanChatMgr.GetJiTuanLog(i)) as LogEntry) ?? []);
    // Of the same second the later one comes first.
    this.view.list_log.array = entries.reverse().sort((a, b) => b.time - a.time);
  }

  private slideIn(): void {
    const { box_info0, box_info1, box_info2 } = this.view;
    [box_info0, box_info1, box_info2].forEach((box, i) => {
      const { x } = box;
      box.x = x + OUTSIDE;
      timer.once(STEP * i, box, () => tween.to(box, { x }, SLIDE, 'sineOut'));
      // Closing halfway must stop the timer and the tween and put the box back. Otherwise the next
      // opening would take a shifted x for its home: from 0 to -720, and then to -1440.
      this.scope.add(() => {
        timer.clearAll(box);
        tween.clearAll(box);
        box.x = x;
      });
    });
  }

  private rename(): void {
    if (app.groupMgr.GetRenameCd() > app.now) app.showTip('改名冷却中');
    else openPage(PageId.GROUP_RENAME_PAGE);
  }

  private writeNotice(): void {
    openPage(PageId.GROUP_NOTICE_PAGE);
  }
}
