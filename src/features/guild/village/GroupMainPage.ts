/*
 * Shows the home screen of the player's guild and leads on to its houses, the battle and the other
 * guild pages. Opening it without a guild goes straight to the join page; otherwise taps and
 * watches are set up first, then the dots, and then everything is drawn. `refresh` runs on through
 * `showFunds` and `showPackets` to `checkDots`, and the narrower watches enter that chain further
 * down. The battle house stands outside the chain and is drawn by `showBattle`. Losing the guild
 * while the page is up ends in the same `leave` as opening without one.
 */
import { app } from '../../../core/app';
import { ClientData } from '../../../core/platform/ClientData';
import { TextHelper } from '../../../core/text/TextHelper';
import { HOUR } from '../../../core/time';
import { Sync } from '../../../net/Sync';
import { JituanMainData } from '../../../objects/guild/JituanMainData';
import { itemIds } from '../../../objects/player/itemIds';
import { guildLogo } from '../../../ui/display/guildLogo';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { SystemId } from '../../../ui/registry/SystemId';
import { isOpen } from '../../../ui/root/gates';
import { openPage } from '../../../ui/root/openPage';
import { watchGuild } from '../followGuild';

const { JT_BUILD_TYPE_SHOP } = JituanMainData;
const GUILD_CHANNEL = 1;

/** The houses of the village, by their number, and what they open over it. */
const houses = [
  PageId.GROUP_BUILD_POLICY_PAGE,
  PageId.GROUP_PVE_MAIN_PAGE,
  PageId.GROUP_INVEST_PAGE,
  PageId.GROUP_SALA_PAGE,
  PageId.GROUP_SHOP_PAGE,
  PageId.GROUP_SKILL_PAGE,
] as const;
/**
 * The index of the shop in `houses`. Reordering that list must move this number along, or the
 * level check in `goInto` would guard another house.
 */
const SHOP = 4;

/**
 * These go through `openPage`, so the level check in `goInto` does not apply to them.
 */
const buttons = [
  ['btn_activity', PageId.GROUP_ACTIVITY],
  ['btn_policy', PageId.GROUP_ZHENGCE],
  ['btn_rent', PageId.GROUP_ZUJIE],
  ['btn_chest', PageId.GROUP_HYBX],
  ['btn_tree', PageId.PLANT_FRIENDS_PAGE],
  ['btn_send', PageId.GROUP_PACKET_SEND_PAGE],
] as const;

/** Where something waits for the player. */
const dots = [
  ['box_build0', () => app.groupMgr.checkGroupBuildRed() || app.groupMgr.checkGroupPolicyRed()],
  ['box_build1', () => app.groupMgr.checkGroupPveRed()],
  ['box_build2', () => app.groupMgr.checkGroupInvestRed()],
  ['box_build5', () => app.groupMgr.checkGroupSkiillRed()],
  ['btn_activity', () => app.groupMgr.checkBanquetRed() || app.groupMgr.checkGroupTalkRed()],
  ['btn_rent', () => app.groupMgr.checkRentReward()],
  ['btn_tree', () => app.carMgr.updateTreeRed()],
  ['btn_chest', () => app.groupMgr.checkHYBXRed()],
] as const;

/** The village of the guild, from which everything in it is reached. */
export class GroupMainPage extends PageBase {
  override readonly viewName = 'JiTuanUI';
  protected override _isTweenOpen = false;
  protected override _asset = [`${AssetPath.atlas_ui}jituan.atlas`, `${AssetPath.atlas_ui}groupIcon.atlas`];
  /**
   * Handles of the registered dots. Until `onOpen` has filled this, `checkDots` walks over an
   * empty list and does nothing.
   */
  private dots: readonly number[] = [];

  protected override onOpen(): void {
    const player = app.player;
    // Comes before any tap or watch is set up, so a player without a guild leaves nothing bound
    // here.
    if (!player.GetJiTuanGuid()) {
      this.leave();
      return;
    }
    const { view, scope } = this;
    this.bind();
    scope.watch(player, 'JiTuanGuid', this.onGuild);
    watchGuild(scope, this.refresh);
    scope.watch(player, 'JiTuanGongXian', this.showFunds);
    // A change in one of these only looks at the dots again; the texts of the page stay as they
    // are.
    scope.watch(
      player,
      [
        'JiTuanSkillLv',
        'JiTuanGongXianCount',
        'JtPveCount',
        'JtCaiQuanCount',
        'JtHdlCount',
        'JtCaiQuanId',
        'JtDailyTaskReward',
        'JtDailyTaskFlag',
        'JtDailyTaskVal',
        'PlayerBit',
        'StarRentInfo',
      ],
      this.checkDots,
    );
    const { globalObj } = app.globalMgr;
    // Without this object the battle house is still drawn once below, but it does not follow later
    // changes of the state.
    if (globalObj) scope.watch(globalObj, 'JiTuanFightState', this.showBattle);
    this.dots = dots.map(([name, isDue]) => {
      const button = view[name];
      // The dot is placed from the right edge of its button: on a button 100 wide it stands at x
      // 72.
      return app.redPoint.addCheckInfo(this, button, this, isDue, { x: button.width - 28, y: 2 }, HOUR);
    });
    this.showBattle();
    // Has to follow the registering of the dots, because the chain behind `refresh` ends in
    // `checkDots`, which needs their handles.
    this.refresh();
    this.showNotice();
  }

  private bind(): void {
    const { view, scope } = this;
    // The index does two jobs: it picks the box, `box_build0` to `box_build5`, and tells `goInto`
    // which house was tapped. The battle, `box_build6`, is no entry of `houses` and has its own
    // handler.
    for (const [i, page] of houses.entries()) scope.tap(view[`box_build${i}`].btn_go, this.goInto, [i, page]);
    scope.tap(view.box_build6.btn_go, this.goToBattle);
    for (const [name, page] of buttons) scope.tap(view[name], openPage, [page]);
    // The ranking is no house. With -1 it can never equal `SHOP`, so `goInto` opens it without
    // asking for a level.
    scope.tap(view.btn_rank, this.goInto, [-1, PageId.GROUP_RANK_PAGE]);
    scope.tap(view.image_chat, this.chat);
    scope.tap(view.btn_packet, this.grab);
    scope.tap(view.box_fund, this.showWays, [itemIds.ITEM_JT_ZIJIN]);
    scope.tap(view.box_gx, this.showWays, [itemIds.ITEM_JT_GONGXIAN]);
  }

  // What is shown.

  private refresh(): void {
    const { view } = this;
    const { groupMgr } = app;
    view.image_logo.skin = guildLogo(groupMgr.GetIconId());
    view.label_name.text = TextHelper.getPlayerName(groupMgr.GetName(), false, 20);
    view.label_force.text = TextHelper.sampleNum(groupMgr.GetTotalAbility());
    view.label_lv.text = `等级：${groupMgr.GetLevel()}`;
    // While no cap is known the line ends in 0, as in 12/0.
    view.label_member.text = `成员：${groupMgr.memberNum}/${groupMgr.memberCap ?? 0}`;
    view.btn_tree.visible = isOpen(SystemId.SYS_QYZS);
    this.showFunds();
  }

  private showFunds(): void {
    const { view } = this;
    view.label_fund.text = TextHelper.sampleNum(app.groupMgr.GetFund());
    view.label_gx.text = TextHelper.sampleNum(app.player.GetJiTuanGongXian());
    this.showPackets();
    // Stands at the end so that both a change of the guild and one of the player's contribution
    // reach the dots.
    this.checkDots();
  }

  private showPackets(): void {
    const { btn_packet, label_packet, ani_packet } = this.view;
    const { length } = app.groupMgr.getRedPacketList();
    // An empty list hides the button, and its animation is stopped as well instead of running on
    // unseen.
    btn_packet.visible = length > 0;
    label_packet.text = `${length}`;
    if (length > 0) ani_packet.play(0, true);
    else ani_packet.gotoAndStop(0);
  }

  private checkDots(): void {
    for (const dot of this.dots) app.redPoint.checkTargetNow(dot);
  }

  private showBattle(): void {
    const { label_fight_title, label_fight_time, image_fighting } = this.view.box_build6;
    // State 1 counts down the time left to sign up, 2 is a battle under way, and any other waits
    // for the next one. When there is no state, [0, 0] gives that last case with no time left.
    const [state, seconds] = app.groupMgr.getGroupBattleState() ?? [0, 0];
    const isRunning = state === 2;
    label_fight_title.visible = label_fight_time.visible = !isRunning;
    image_fighting.visible = isRunning;
    label_fight_title.text = state === 1 ? '报名时间剩余' : '距下期开启还有';
    // A moment that has already passed gives negative seconds, which are shown as 0.
    label_fight_time.text = Sync.getTimeShortStr6(Math.max(seconds, 0));
  }

  /** A notice is shown to everybody once. */
  private showNotice(): void {
    const notice = app.groupMgr.GetNotice();
    const { clientDataRemoteMgr } = app;
    if (!notice) return;
    // The text itself is compared, so a changed notice opens again. The comparison must come
    // before the new text is stored, or the page would never open. An empty notice has returned
    // above and leaves the stored text alone, so the same notice put back later stays closed.
    if (clientDataRemoteMgr.getStringFieldData(ClientData.CLIENTDATA_GROUP_NOTICE_READ) !== notice)
      app.open(PageId.GROUP_NOTICE_PAGE, false);
    clientDataRemoteMgr.setStrFieldData(ClientData.CLIENTDATA_GROUP_NOTICE_READ, notice);
  }

  // What the player does.

  private goInto(house: number, page: number): void {
    // With the shop at level 0, house 4 only gives the tip; from level 1 on it opens like the
    // others.
    if (house === SHOP && app.groupMgr.GetJiTuanBuildLv(JT_BUILD_TYPE_SHOP) < 1)
      app.showTip('商店等级达到一级解锁~');
    else app.uiRoot.general.open(page, null, null, this.view);
  }

  private goToBattle(): void {
    app.groupMgr.enterIntoBattle(this.view);
  }

  private chat(): void {
    openPage(PageId.CHAT, (page) => page.openSelectTab(GUILD_CHANNEL));
  }

  private grab(): void {
    // The list is asked again at the tap, since it may have emptied after the button was drawn. In
    // that case `showPackets` below takes the button away.
    if (app.groupMgr.getRedPacketList().length > 0) {
      openPage(PageId.GROUP_PACKET_LIST_PAGE);
      return;
    }
    app.showTip('没有可以领取的红包了');
    this.showPackets();
  }

  private showWays(item: number): void {
    app.open(PageId.ITEM_GET_TUJING, item);
  }

  private onGuild(): void {
    // A change that still leaves the player in a guild is ignored; only the loss of it closes the
    // page.
    if (app.player.GetJiTuanGuid()) return;
    app.showTip(app.groupMgr.isLeaving ? '您已离开商会' : '您已被移出商会');
    this.leave();
  }

  private leave(): void {
    openPage(PageId.GROUP_JOIN_PAGE);
    this.close();
  }
}
