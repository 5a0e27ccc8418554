/*
 * Holds the three tabs for friends, gifts and artists, and keeps what they share: the title, the
 * friendship points, the red dots and the banner for gifts received. The panels work on the page's
 * own view, so the page can set dots and buttons that lie inside a tab. Changes reach it as events
 * from `SocialMgr` and the player, and nearly all of them lead to `showDots`, which works out
 * every dot afresh. `setData` chooses the first tab and has to come before opening.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import type { OperationResult } from '../../../net/protocol/OperationResult';
import { MainPlayerData } from '../../../profile/player/MainPlayerData';
import { TabbedPageBase } from '../../../ui/page/TabbedPageBase';
import { ButtonTween } from '../../../ui/page/tools/ButtonTween';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { QuestType } from '../../../ui/registry/QuestType';
import { SystemId } from '../../../ui/registry/SystemId';
import { currentQuest, isOpen } from '../../../ui/root/gates';
import { ArtistFriendPanel } from '../artists/ArtistFriendPanel';
import { FriendGiftPanel } from './FriendGiftPanel';
import { FriendGiftToast } from './FriendGiftToast';
import { FriendListPanel } from './FriendListPanel';
import { SocialMgr } from './SocialMgr';

/**
 * Names of the title pictures, in the order of the tab numbers: tab 1 shows `bt_lqlw`. A new tab
 * needs its entry here.
 */
const titles = ['bt_wdhy', 'bt_lqlw', 'bt_yrhy'];

/** The player's friends and their gifts. */
export class SocialMainPage extends TabbedPageBase {
  static readonly TAB_FRIEND = 0;
  static readonly TAB_GIFT = 1;
  static readonly TAB_YIREN = 2;
  static readonly MAX_TAB = 3;

  override readonly viewName = 'HaoYouUI';
  protected override _isTweenOpen = false;
  protected override _asset = ['haoyou', 'yinyueshangcheng', 'chenghao', 'haoyou_pyq', 'liaotian'].map(
    (atlas) => `${AssetPath.atlas_ui}${atlas}.atlas`,
  );
  private firstTab: number = SocialMainPage.TAB_FRIEND;
  private toast!: FriendGiftToast;
  private artists!: ArtistFriendPanel;

  /** The tab to begin with. */
  setData(tab: number): void {
    this.firstTab = tab;
  }

  protected override initTab(): void {
    this.addTabPage(SocialMainPage.TAB_FRIEND, new FriendListPanel(this.view));
    this.addTabPage(SocialMainPage.TAB_GIFT, new FriendGiftPanel(this.view));
    this.artists = new ArtistFriendPanel(this.view);
    this.addTabPage(SocialMainPage.TAB_YIREN, this.artists);
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const { socialMgr } = app;
    const player = app.player;
    scope.watch(player, 'FriendShip', this.showFriendship);
    this.showFriendship();
    // Has to exist before a gift result can come in, as `onGifts` pushes into it.
    this.toast = new FriendGiftToast(scope, view.view_get);
    scope.result('OPRATE_SOCIAL_GET_GIFT_SUCCESS', this.onGifts);
    // A friend who comes or goes needs no event of his own here: after the first update,
    // `FRIEND_INFO_CHANGED` follows whenever a friend's slots have changed.
    for (const event of [SocialMgr.APPLY_COUNT_CHANGED, SocialMgr.FRIEND_INFO_CHANGED])
      scope.listen(socialMgr, event, this.showDots);
    for (const event of [MainPlayerData.EVENT_STAR_MSG_CHANGED, MainPlayerData.EVENT_RED_CHANGED])
      scope.listen(player, event, this.showDots);
    // `isGiftMax` depends on this count, which belongs to the player, so the events of `SocialMgr`
    // do not tell of it.
    scope.watch(player, 'GiftCount', this.showDots);
    this.showDots();
    view.btn_tab.items[SocialMainPage.TAB_YIREN].visible = isOpen(SystemId.SYS_YRHY);
    scope.play([[200, this.showQuest]]);
    // A number without a panel falls back to the friends: 7 finds nothing in `_tabPages`, so tab 0
    // opens.
    this.useTabs(view.btn_tab, this._tabPages[this.firstTab] ? this.firstTab : SocialMainPage.TAB_FRIEND);
    app.network.call_update_friend();
  }

  protected override selectHandel(tab: number): void {
    const { btn_tab, image_title } = this.view;
    ButtonTween.BtnTween(btn_tab.items[tab]);
    image_title.skin = `ui/haoyou/${titles[tab]}.png`;
    this.clearGuideEffect();
    super.selectHandel(tab);
  }

  /** From a thread, the posts or the calls the player goes back to his artists first. */
  protected override onCloseTap(): void {
    const { artists } = this;
    if (artists.isTabOpen) {
      // Noted before `checkCloseTab` runs, so that the decision rests on where the player was when
      // he tapped. From an inner view the page stays open; from the main one it closes as well.
      const isInside = artists.tabArr.at(-1) !== ArtistFriendPanel.TAB_MAIN;
      artists.checkCloseTab();
      if (isInside) return;
    }
    this.close();
  }

  private showQuest(): void {
    const quest = currentQuest();
    if (quest?.type !== QuestType.FRIENDS_ARTISTS) return;
    // Gives `btn_tab,2`, the tab bar and the place in it. The request below goes out at once and
    // does not wait for the player to choose that tab.
    this.addGuideEffect(`btn_tab,${SocialMainPage.TAB_YIREN}`);
    app.network.call_complete_type_task(1);
  }

  private showFriendship(): void {
    this.view.label_friend.text = TextHelper.sampleNum(app.player.GetFriendShip());
  }

  private showDots(): void {
    const { view } = this;
    const { socialMgr } = app;
    view.image_red.visible = view.image_red_lingqu.visible = socialMgr.friendApplyArr.length > 0;
    view.image_red2.visible = app.player.checkStarFriendRed();
    // Goes out at the daily limit even if gifts still wait, since the player can take none of them
    // today.
    view.image_red1.visible = !socialMgr.isGiftMax && socialMgr.giftInfoArr.length > 0;
    view.image_friendRed.visible = socialMgr.checkChatRed();
    // The button lies in the friends' tab but is set here, so it also follows changes that come
    // while another tab is open.
    view.btn_zengsong.disabled = !socialMgr.checkSend();
  }

  /** The gifts come as triples with the amount in the middle. */
  private onGifts({ list }: OperationResult): void {
    // Places 1, 4, 7 and so on hold the amounts: `[x, 5, x, x, 7, x]` gives 5 and 7, and the
    // banner shows their sum, 12, once. An amount that is not a number counts as 0.
    const amounts = list.filter((_, i) => i % 3 === 1);
    if (amounts.length > 0) this.toast.push(amounts.reduce((sum, amount) => sum + (Number(amount) || 0), 0));
  }
}
