/*
 * Keeps the list of the artists' posts and, below it, the strip from which the player sends his
 * own next post. While it is open, EVENT_STAR_MSG_CHANGED redraws both parts. Pressing the button
 * sends the post and blocks the button until updateMyPYQ runs, which offers the first post still
 * waiting. Closing ends the scope and destroys the rows, so each opening starts afresh.
 */
import { app } from '../../../core/app';
import { timer, type ViewOf } from '../../../engine';
import { StarMessage } from '../../../profile/phone/StarMessage';
import { MainPlayerData } from '../../../profile/player/MainPlayerData';
import { TemplateStore } from '../../../templates/TemplateStore';
import { Scope } from '../../../ui/page/Scope';
import { ArtistMomentRow } from './ArtistMomentRow';
import { ArtistReplyBox } from './ArtistReplyBox';
import { readThread } from './readThread';

const GAP = 20;
/** How high the posts stand, alone and above one that the player can send. */
const [ALONE, ABOVE] = [814, 680];
/** What the server wants to hear for a post of the player's own. */
const PUBLISH = 1;
const PATIENCE = 5000;
const NEWEST_FIRST = 1;

/** What the artists have posted, and what the player can post himself. */
export class ArtistMoments {
  private readonly scope: Scope<this> = new Scope(this);
  private readonly publishing = this.scope.asking(this.updateMyPYQ, PATIENCE);
  private rows: ArtistMomentRow[] = [];
  /** The next post of the player's own. */
  private own: StarMessage | undefined;

  constructor(
    private readonly view: ViewOf<'kit.ArtistFriendsUI'>,
    private readonly replies: ArtistReplyBox,
  ) {}

  openStarPYQ(): void {
    const { view, scope } = this;
    view.box_pyq.visible = true;
    this.replies.rest(ArtistReplyBox.CLOSE_Y2);
    scope.tap(view.box_publish.btn_publish, this.publish);
    scope.listen(app.player, MainPlayerData.EVENT_STAR_MSG_CHANGED, this.updatePYQ);
    this.updatePYQ();
    view.panel_pyq.scrollTo(0);
  }

  closeStarPYQ(): void {
    const { view, rows } = this;
    view.box_pyq.visible = view.box_publish.visible = false;
    // Ended before the loop, so that a change of messages which readThread may set off can no
    // longer call updatePYQ and draw new rows.
    this.scope.end();
    this.rows = [];
    this.own = undefined;
    for (const row of rows) {
      if (row.info) readThread(row.info);
      row.destroy();
    }
  }

  layout(): void {
    const { panel_pyq, box_publish } = this.view;
    // The list is shorter while there is a post to send, so the player's next post must be known
    // before this runs.
    panel_pyq.height = (this.own ? ABOVE : ALONE) + app.bottom_offsetY;
    panel_pyq.refresh();
    box_publish.y = 1030 + app.bottom_offsetY;
  }

  private updatePYQ(): void {
    this.updateStarPYQ();
    this.updateMyPYQ();
  }

  /** Rows stay as long as there is a post for them. */
  private updateStarPYQ(): void {
    const posts = app.player.getStarMsgArr(StarMessage.TYPE_FRIEND, NEWEST_FIRST);
    // With five rows and three posts, splice(3) takes off the last two. The others keep their
    // places, and setData decides whether they need a full redraw.
    for (const row of this.rows.splice(posts.length)) row.destroy();
    let y = 0;
    posts.forEach((post, i) => {
      this.rows[i] ??= this.createPYQItem();
      const row = this.rows[i];
      row.setData(post);
      // For a new post setData has just taken the present friendship, so this tells only of
      // changes under a post that stayed.
      row.updateHG();
      row.y = y;
      y += row.rootHeight + GAP;
      readThread(post);
    });
    timer.callLater(this, this.updateLength);
  }

  private createPYQItem(): ArtistMomentRow {
    return this.view.box_posts.addChild(new ArtistMomentRow(this.replies));
  }

  private updateLength(): void {
    const last = this.rows.at(-1);
    // The last row already has its final place here, so its lower edge and one gap give the whole
    // length.
    this.view.box_posts.height = last ? last.y + last.rootHeight + GAP : 0;
    this.view.panel_pyq.refresh();
  }

  private updateMyPYQ(): void {
    const { box_publish } = this.view;
    const { btn_publish, txt_publish, txt_red } = box_publish;
    const waiting = app.player.getMyPYQMessage();
    this.publishing.answered();
    // The first waiting post is the one offered; the red number counts it along with the others.
    this.own = waiting[0];
    box_publish.visible = waiting.length > 0;
    txt_red.text = `${waiting.length}`;
    txt_publish.text = TemplateStore.getMessageTempById(this.own?.nextArr[0] ?? 0)?.content ?? '';
    btn_publish.disabled = false;
    btn_publish.label = '发 布';
    this.layout();
  }

  private publish(): void {
    const { own } = this;
    const { btn_publish } = this.view.box_publish;
    if (!own) return;
    // Keeps the same post from being sent twice by a second tap; updateMyPYQ lifts the block.
    btn_publish.disabled = true;
    btn_publish.label = '正在发布...';
    this.publishing.ask(true, () => app.network.call_star_msg(own.type, own.index, PUBLISH));
  }
}
