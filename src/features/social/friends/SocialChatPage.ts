/*
 * Shows the talk with one friend and sends what the player writes. Opening draws the kept lines
 * and asks the server for new ones, which come back through `SocialMgr` as `PRIVATE_LINES` and are
 * added below. `setData` has to run before the page opens, since `onOpen` reads the friend and his
 * guid.
 */
import { app } from '../../../core/app';
import { EngineEvent } from '../../../engine';
import { escapeMarkup } from '../../../engine/text/markup';
import { ChatMessage } from '../../../objects/global/ChatMessage';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { ChatColumn } from '../chat/ChatColumn';
import { ChatComposer } from '../chat/ChatComposer';
import type { PrivateLine } from './chatCache';
import type { FriendEntry } from './FriendEntry';
import { SocialMgr } from './SocialMgr';

/** A chat with one friend. */
export class SocialChatPage extends PageBase {
  /** Seconds from one line to the next. */
  static readonly CD_TIME = 5;
  static readonly DEFAULT_TEXT = '点击输入聊天内容';

  override readonly viewName = 'LiaoTian_SLUI';
  protected override _asset = ['liaotian', 'face', 'chenghao'].map(
    (atlas) => `${AssetPath.atlas_ui}${atlas}.atlas`,
  );
  private friend!: FriendEntry;
  /** Another friend may come to the same place. */
  private guid = '';
  private column!: ChatColumn;
  private composer!: ChatComposer;

  setData(friend: FriendEntry): void {
    this.friend = friend;
    // A copy, because `SocialMgr` refills the same entry when another friend takes its place;
    // comparing the two guids later shows that.
    this.guid = friend.guid;
  }

  protected override onOpen(): void {
    const { view, scope, guid } = this;
    const { socialMgr } = app;
    view.txt_input.prompt = SocialChatPage.DEFAULT_TEXT;
    this.column = new ChatColumn(scope, view.panel_chat, view.box_panel);
    this.composer = new ChatComposer(scope, view, (text) => this.say(text));
    // The wait is kept in `SocialMgr`, so it still holds after this page is closed and opened for
    // another friend.
    this.composer.pauseUntil(socialMgr.silentUntil);
    scope.listen(this.friend.event, EngineEvent.CHANGE, this.onFriend);
    scope.listen(socialMgr, SocialMgr.FRIEND_COUNT_CHANGED, this.onFriends);
    scope.listen(socialMgr, SocialMgr.PRIVATE_LINES, this.onLines);
    this.fetch();
    this.showLines(socialMgr.getChatInfoByGuid(guid) ?? []);
  }

  private fetch(): void {
    app.network.call_query_message(this.guid, '');
  }

  private onFriend(): void {
    // The event also comes for changes such as a gift, which need no request.
    if (this.friend.isNewChat) this.fetch();
  }

  private onFriends(): void {
    // The entry now belongs to somebody else or to nobody, so the page would mix two people.
    if (this.friend.guid !== this.guid) this.close();
  }

  private onLines(guid: string, lines: readonly PrivateLine[]): void {
    if (guid === this.guid) this.showLines(lines);
  }

  private showLines(lines: readonly PrivateLine[]): void {
    this.column.add(
      lines.map(({ guid, name, sex, head, vip, titleId, msg, time }) =>
        new ChatMessage().init({
          guid,
          name,
          sex,
          content: escapeMarkup(msg),
          time,
          head,
          viplv: vip,
          titleId,
        }),
      ),
    );
  }

  /**
   * Adds no line to the column itself; lines get there through `showLines` alone. With `app.now`
   * at 100, the next line may go out at 105.
   */
  private say(text: string): void {
    const { network, socialMgr } = app;
    network.call_friend_chat(this.guid, text);
    socialMgr.silentUntil = app.now + SocialChatPage.CD_TIME;
    this.composer.pauseUntil(socialMgr.silentUntil);
  }
}
