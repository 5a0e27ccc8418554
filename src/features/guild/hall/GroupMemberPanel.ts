/*
 * Fills the member tab of the guild hall and runs the menu that belongs to a row of the list. The
 * refresh method is handed to watchGuild and redraws post, buttons and list from app.groupMgr, so
 * the panel keeps no copy of the guild. A click on a row passes through onRow to openMenu, which
 * stores that member's guid; the menu's buttons work from this guid afterwards. Requests leave
 * through app.network, and the few answers worth a message come back to onAnswer.
 */
import { app } from '../../../core/app';
import { DAY } from '../../../core/time';
import { EngineEvent, Handler } from '../../../engine';
import type { OperationResult } from '../../../net/protocol/OperationResult';
import { JituanMainData } from '../../../objects/guild/JituanMainData';
import { isMe } from '../../../objects/player/isMe';
import { TemplateStore } from '../../../templates/TemplateStore';
import { slideInCells } from '../../../ui/page/services/slideInCells';
import { TabPanelBase } from '../../../ui/page/TabPanelBase';
import { PageId } from '../../../ui/registry/PageId';
import { openPage } from '../../../ui/root/openPage';
import { watchGuild } from '../followGuild';
import type { GroupMember } from '../records/GroupMember';
import { allows } from '../rules/posts';
import { GroupMemberRow } from './GroupMemberRow';
import { memberOrder } from './memberOrder';

const { JITUAN_CEO, JITUAN_PS_MANAGER } = JituanMainData;
/** The chairman has no button beside it. */
const QUIT = { alone: 250, beside: 390 };
/**
 * The menu is taller for the chairman, who has the appoint button as well. The foot is the lowest
 * y that the bottom edge of the menu may reach.
 */
const MENU = { chairman: 300, vice: 210, foot: 1130 };

/** What the player hears of what he has asked for; all else he sees in the list. */
const told = [
  'OPRATE_JITUAN_TANHE_FAIL',
  'OPRATE_JITUAN_TANHE_SUCCESS',
  'OPRATE_JITUAN_EXIT_FIGHT',
  'OPRATE_JITUAN_KICK_FIGHT',
] as const;

/** Who is in the guild, and what the player may do with them by his post. */
export class GroupMemberPanel extends TabPanelBase<'JiTuan_JTDTUI'> {
  /** Whom the menu is about. He may have left by the time that the player decides. */
  private chosen = '';

  protected override onOpen(): void {
    const { view, scope } = this;
    view.box_member.visible = true;
    view.list_member.itemRender = GroupMemberRow;
    view.list_member.selectEnable = false;
    // The last argument keeps the handler alive after its first run; a handler for one use would
    // answer the first click and no other.
    view.list_member.mouseHandler = Handler.create(this, this.onRow, undefined, false);
    scope.tap(view.btn_apply, this.showApplications);
    scope.tap(view.btn_impeach, this.impeach);
    scope.tap(view.btn_quit, this.quit);
    scope.tap(view.btn_look, this.look);
    scope.tap(view.btn_kick, this.remove);
    scope.tap(view.btn_appoint, this.appoint);
    scope.listen(view.box_click, EngineEvent.CLICK, this.hideMenu);
    watchGuild(scope, this.refresh);
    for (const answer of told) scope.result(answer, this.onAnswer);
    this.hideMenu();
    this.refresh();
    // The cells slide in only after refresh has filled the list, since before that there are no
    // members to show.
    scope.add(slideInCells(view.list_member, 0, 80));
  }

  /**
   * The page gives one view to both of its panels, so this box has to go or it would lie over the
   * other tab.
   */
  protected override onClose(): void {
    this.view.box_member.visible = false;
  }

  /**
   * Without a guild it leaves the panel as it stands. The own record may be missing too, and then
   * the post counts as 0.
   */
  private refresh(): void {
    const player = app.player;
    if (!player.GetJiTuanGuid()) return;
    const { view } = this;
    const { groupMgr } = app;
    const post = groupMgr.getMyMemberInfo()?.post ?? 0;
    view.label_post.text = `我的职位：${groupMgr.postNameBypost(post)}`;
    view.btn_apply.visible = allows(post, 'admit');
    view.image_red.visible = allows(post, 'admit') && groupMgr.GetApplyCount() > 0;
    view.btn_impeach.visible = post !== JITUAN_CEO;
    // The chairman cannot impeach himself, so that button is hidden for him and the quit button
    // moves from 390 to 250.
    view.btn_quit.x = post === JITUAN_CEO ? QUIT.alone : QUIT.beside;
    view.btn_quit.label = this.isAlone ? '解散' : '辞职';
    view.list_member.array = memberOrder(groupMgr.allMember, player.getGuid());
  }

  /** None of these tells that the player has left. */
  private onAnswer({ sentence }: OperationResult): void {
    // The quit method raises this flag before its request goes out, so a refusal has to lower it
    // again.
    app.groupMgr.isLeaving = false;
    app.showTip(sentence);
  }

  /** The chairman of nobody but himself. */
  private get isAlone(): boolean {
    return app.groupMgr.getMyMemberInfo()?.post === JITUAN_CEO && app.groupMgr.memberNum === 1;
  }

  /**
   * Searches the current list at every use, so post and index are those of now. It is undefined
   * once the guid is no longer listed.
   */
  private get member(): GroupMember | undefined {
    return app.groupMgr.allMember.find(({ guid }) => guid === this.chosen);
  }

  // The menu of a member.

  private onRow({ type }: { readonly type: string }, index: number): void {
    const member: GroupMember | undefined = this.view.list_member.array[index];
    // The handler gets other mouse events of the row too, and the index may point to no member;
    // both end here.
    if (type !== EngineEvent.CLICK || !member) return;
    const post = app.groupMgr.getMyMemberInfo()?.post;
    // One's own row gives only a hint, a player without the right to remove goes straight to the
    // member's profile, and everybody else gets the menu.
    if (isMe(member.guid)) app.showTip('不能操作自己哦');
    else if (!allows(post, 'remove')) app.queryInfoMgr.queryPlayInfo(member.guid);
    else this.openMenu(member, index, post === JITUAN_CEO);
  }

  private openMenu({ guid }: GroupMember, index: number, leads: boolean): void {
    const { box_menu, box_click, btn_appoint, list_member } = this.view;
    const cell = list_member.getCell(index);
    // The y of a cell counts from the top of the scrolled content. With the list at 200, the cell
    // at 600 and 300 scrolled away, the row is at 500. A cell that cannot be found counts as 0.
    const row = list_member.y + (cell?.y ?? 0) - list_member.scrollValue;
    this.chosen = guid;
    btn_appoint.visible = leads;
    box_menu.height = leads ? MENU.chairman : MENU.vice;
    // Keeps the menu above the foot. For a row at 900 the chairman's menu moves up to 1130 - 300 =
    // 830, while the lower one may stay at 900, as its limit is 920.
    box_menu.y = Math.min(row, MENU.foot - box_menu.height);
    box_menu.visible = box_click.visible = true;
  }

  /**
   * The click layer goes together with the menu; left visible, it would go on taking clicks.
   */
  private hideMenu(): void {
    this.view.box_menu.visible = this.view.box_click.visible = false;
  }

  /**
   * Needs only the guid, so it asks without checking whether the member is still listed.
   */
  private look(): void {
    this.hideMenu();
    app.queryInfoMgr.queryPlayInfo(this.chosen);
  }

  private appoint(): void {
    this.hideMenu();
    // Looked up after the click, because the page wants the index of the member; if he has left,
    // nothing opens.
    const { member } = this;
    if (member) app.open(PageId.GROUP_COMMIT_PAGE, member.index);
  }

  private remove(): void {
    this.hideMenu();
    const isVice = app.groupMgr.getMyMemberInfo()?.post === JITUAN_PS_MANAGER;
    // Here the post of the chosen member is tested, not the player's own. A vice chairman is
    // stopped before the question appears; the chairman passes without this test.
    if (isVice && allows(this.member?.post, 'manage')) {
      app.showTip('您无法移除副会长及以上职务的成员哦~');
      return;
    }
    app.uiRoot.alert('该成员将会被移除，是否继续？', () => {
      // The member is looked up again after the answer, as he may have left while the question was
      // open. The request takes his index, not his guid.
      if (this.member) app.network.call_jituan_kick(this.member.index);
    });
  }

  // The player's own place in the guild.

  private showApplications(): void {
    this.hideMenu();
    openPage(PageId.GROUP_APPLY_LIST_PAGE);
  }

  private quit(): void {
    this.hideMenu();
    const leads = app.groupMgr.getMyMemberInfo()?.post === JITUAN_CEO;
    // The flag is set before the request, so that it already stands when news of the departure
    // arrives.
    const leave = () => {
      app.groupMgr.isLeaving = true;
      app.network.call_jituan_exit();
    };
    // A chairman alone dissolves the guild, a chairman with others is refused, and everybody else
    // may resign after a confirmation.
    if (this.isAlone)
      app.uiRoot.alert(
        '确定要将商会解散吗？',
        // Somebody may have joined meanwhile.
        () => (this.isAlone ? leave() : app.showTip('会长不能辞职哦')),
        '确 定',
      );
    else if (leads) app.showTip('会长不能辞职哦');
    else app.uiRoot.alert('从商会辞职后，需要12小时才能加入新商会，是否确定要辞职？', leave);
  }

  private impeach(): void {
    this.hideMenu();
    const { groupMgr } = app;
    const chairman = groupMgr.getCeoInfo();
    const now = app.now;
    const days = TemplateStore.getJt_configTempById(1)?.impeach_time ?? 0;
    if (!chairman) return;
    // The cases go from the plainest refusal to the request. With days at 7, a chairman who was
    // last seen 3 days ago is still protected; from exactly 7 days on the impeachment is sent,
    // provided that he is offline and none is running.
    if (isMe(chairman.guid)) app.showTip('不能弹劾自己');
    else if (groupMgr.GetTanHeEndTime() > now) app.showTip('已经发起弹劾，无需重复操作');
    else if (chairman.isOnline || chairman.offlineTime + DAY * days > now)
      app.showTip(`只有当会长${days}天未上线才可发起弹劾哦`);
    else app.network.call_jituan_tanhe();
  }
}
