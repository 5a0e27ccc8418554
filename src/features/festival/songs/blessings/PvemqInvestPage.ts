/*
 * Holds the two tabs for asking and for giving blessings, with one shared button that acts on
 * everybody in the open tab. The panels fill their own lists; the page looks after the red dots,
 * the label of the button and the requests for all. For invitations it needs the kind chosen in
 * the invitation panel, and so keeps a reference to that panel.
 */
import { app } from '../../../../core/app';
import { TabbedPageBase } from '../../../../ui/page/TabbedPageBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { PageId } from '../../../../ui/registry/PageId';
import { ALL, Kind } from './BlessFriendRow';
import { BlessInvitePanel } from './BlessInvitePanel';
import { BlessReturnPanel } from './BlessReturnPanel';

/** Friends and members of the guild bless the music boxes of the player, and he blesses theirs. */
export class PvemqInvestPage extends TabbedPageBase {
  static readonly TYPE_ONE = 0;
  static readonly TYPE_TWO = 1;
  static readonly MAX_TYPE = 2;

  override readonly viewName = 'HuanQiuXHS_YQUI';
  protected override _asset = [`${AssetPath.atlas_ui}huanqiuxunhuisai_mq.atlas`];
  private invitations!: BlessInvitePanel;

  protected override initTab(): void {
    const { view } = this;
    this.invitations = new BlessInvitePanel(view);
    this.addTabPage(PvemqInvestPage.TYPE_ONE, this.invitations);
    this.addTabPage(PvemqInvestPage.TYPE_TWO, new BlessReturnPanel(view));
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    scope.tap(view.btn_sure, this.askAll);
    // These three lists are the ones from which the panels tell who has been asked, who asks and
    // who is blessed, so the dots are checked again with each change.
    scope.watch(
      app.player,
      ['MingQuBoxSendInviteList', 'MingQuBoxGetInviteList', 'MingQuBoxSendZhuFuList'],
      this.showDots,
    );
    this.useTabs(view.btn_tab);
    this.showDots();
  }

  /**
   * The shared button has to be renamed with each change of tab, because askAll decides by the
   * same index what it sends.
   */
  protected override selectHandel(tab: number): void {
    super.selectHandel(tab);
    this.view.btn_sure.label = tab === PvemqInvestPage.TYPE_ONE ? '一键邀请' : '一键祝福';
  }

  private showDots(): void {
    this.view.img_red_0.visible = app.activityMgr.updateRed_sendinvest();
    this.view.img_red_1.visible = app.activityMgr.updateRed_friendinvest();
  }

  private askAll(): void {
    if (this.selectIdx === PvemqInvestPage.TYPE_ONE) this.inviteAll();
    else if (app.activityMgr.updateRed_friendinvest()) app.network.call_mingqu_zhufu(ALL, '');
    else app.showTip('没有好友发来邀请哟~');
  }

  private inviteAll(): void {
    const { activityMgr, socialMgr, uiRoot, network } = app;
    const { kind } = this.invitations;
    const isFriends = kind === Kind.FRIEND;
    // every is also true for an empty list, so a player without friends and one who has just the
    // built-in friend are both led to the page for adding friends. Guild members do not lead
    // there.
    if (isFriends && socialMgr.friendInfoArr.every(({ isNpc }) => isNpc)) {
      uiRoot.general.open(PageId.SOCIAL_ADD);
      this.close();
    } else if (isFriends ? activityMgr.sendinvestRed_friend() : activityMgr.sendinvestRed_group())
      network.call_mingqu_invite_zhufu(kind, ALL, '');
    else app.showTip('没有可邀请的好友哟~');
  }
}
