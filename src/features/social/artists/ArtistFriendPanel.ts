/*
 * Runs the phone as a stack of views: the contacts at the bottom and, over them, the posts, the
 * calls or one thread. A click on a contact hides the list, pushes a tab to tabArr and opens the
 * helper for it; checkCloseTab pops the tab, lets the helper clean up and builds the contacts
 * anew. Posts and threads share one ArtistReplyBox, which onOpen makes first because both helpers
 * take it.
 */
import { app } from '../../../core/app';
import { EngineEvent, Handler, type PointerInput } from '../../../engine';
import { StarMessage } from '../../../profile/phone/StarMessage';
import { TabPanelBase } from '../../../ui/page/TabPanelBase';
import { ArtistCalls } from './ArtistCalls';
import { ArtistFriendTab, type StarPhoneEntry } from './ArtistFriendTab';
import { ArtistMoments } from './ArtistMoments';
import { ArtistReplyBox } from './ArtistReplyBox';
import { ArtistThread } from './ArtistThread';
import { FriendshipValueView } from './FriendshipValueView';
import { playerName } from './phoneSpeakers';

const { TYPE_CALL, TYPE_MSG, TYPE_FRIEND } = StarMessage;
/** How high the phone and what it shows are, on a screen without room to spare. */
const heights = { image_phone: 1064, list: 911, panel_xx: 925, panel_dh: 923 } as const;

/** The player's phone: what his artists write, post and have called about. */
export class ArtistFriendPanel extends TabPanelBase<'HaoYouUI'> {
  static readonly TAB_MAIN = 0;
  /** The posts. */
  static readonly TAB_PYQ = 1;
  /** The calls. */
  static readonly TAB_DH = 2;
  /** A thread. */
  static readonly TAB_XX = 3;

  /** What is open, the view in sight last. */
  tabArr: number[] = [];
  private readonly phone = this.view.view_yr;
  private replies!: ArtistReplyBox;
  private thread!: ArtistThread;
  private moments!: ArtistMoments;
  /**
   * Stands after phone, since fields are set in the order in which they are written.
   */
  private readonly calls = new ArtistCalls(this.phone);

  protected override onOpen(): void {
    const { view, phone, scope } = this;
    phone.visible = true;
    view.box_empty.visible = false;
    phone.list.itemRender = ArtistFriendTab;
    phone.list.mouseHandler = Handler.create(this, this.onSelectFriendItem);
    // Made anew at each opening, because the reply box ends itself together with the scope it is
    // given.
    this.replies = new ArtistReplyBox(scope, phone.view_reply, phone.box_black);
    this.thread = new ArtistThread(phone, this.replies);
    this.moments = new ArtistMoments(phone, this.replies);
    new FriendshipValueView(scope, phone.view_head).setPlayer(app.player.GetSex());
    phone.txt_name.text = playerName();
    this.tabArr = [ArtistFriendPanel.TAB_MAIN];
    this.openMain();
    this.layout();
  }

  protected override onClose(): void {
    const { phone } = this;
    // Only the view on top needs closing; the contacts were hidden when it opened. Once
    // checkCloseTab has popped the last tab, this gets undefined and does nothing.
    this.leave(this.tabArr.at(-1));
    this.tabArr = [];
    phone.list.mouseHandler = undefined;
    phone.list.array = [];
    phone.visible = false;
  }

  override layout(): void {
    // The reply box and the moments exist only from onOpen on, so a layout before that must stop
    // here.
    if (!this.isTabOpen) return;
    for (const name of ['image_phone', 'list', 'panel_xx', 'panel_dh'] as const)
      this.phone[name].height = heights[name] + app.bottom_offsetY;
    this.moments.layout();
    this.replies.layout();
  }

  /** Goes back from the view in sight; from the contacts the phone is put away. */
  checkCloseTab(): void {
    // Leaving comes first: closing the posts or a thread calls readThread, and openMain counts the
    // red marks after that.
    this.leave(this.tabArr.pop());
    if (this.tabArr.length > 0) this.openMain();
    else this.close();
  }

  private openMain(): void {
    const player = app.player;
    const count = (type: number, isNew: (thread: StarMessage) => boolean) =>
      player.getStarMsgArr(type).filter(isNew).length;
    // The first two contacts are fixed, then comes one for each message thread. The posts count
    // threads that have not ended plus the player's own waiting posts, so two and one give 3; the
    // calls count how many calls have a mark, not the sum of their marks.
    const contacts: StarPhoneEntry[] = [
      {
        type: TYPE_FRIEND,
        redCount: count(TYPE_FRIEND, ({ isEnd }) => !isEnd) + player.getMyPYQMessage().length,
      },
      { type: TYPE_CALL, redCount: count(TYPE_CALL, ({ redCount }) => redCount > 0) },
      ...player.getStarMsgArr(TYPE_MSG).map((info) => ({ type: TYPE_MSG, redCount: info.redCount, info })),
    ];
    this.phone.box_main.visible = true;
    this.phone.list.array = contacts;
    this.replies.rest(ArtistReplyBox.CLOSE_Y2);
  }

  private onSelectFriendItem({ type }: PointerInput, index: number): void {
    const contact = this.phone.list.array[index] as StarPhoneEntry | undefined;
    // The entry is looked up by its place in the array that openMain built last; a place without
    // an entry is passed over.
    if (type !== EngineEvent.CLICK || !contact) return;
    this.phone.box_main.visible = false;
    if (contact.type === TYPE_FRIEND) {
      this.tabArr.push(ArtistFriendPanel.TAB_PYQ);
      this.moments.openStarPYQ();
    } else if (contact.type === TYPE_CALL) {
      this.tabArr.push(ArtistFriendPanel.TAB_DH);
      this.calls.openStarCall();
    } else if (contact.info) {
      this.tabArr.push(ArtistFriendPanel.TAB_XX);
      this.thread.openStarMsg(contact.info);
    }
  }

  private leave(tab: number | undefined): void {
    if (tab === ArtistFriendPanel.TAB_MAIN) this.phone.box_main.visible = false;
    else if (tab === ArtistFriendPanel.TAB_PYQ) this.moments.closeStarPYQ();
    else if (tab === ArtistFriendPanel.TAB_DH) this.calls.closeStarCall();
    else if (tab === ArtistFriendPanel.TAB_XX) this.thread.closeStarMsg();
  }
}
