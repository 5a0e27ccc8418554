/*
 * Fills a chat window whose tabs show the server, the guild, the private chats and the award show.
 * Lines reach it from ChatMgr in two ways: new ones are added to the column as they come, and a
 * change that named no new lines redraws the channel. The award lines are asked from the server
 * and held by the page. What the player writes goes from the composer to say, which sends it and
 * sets the wait before the next text. No tab handler is attached until start runs, shortly after
 * opening, so the tab wanted first has to be set before that.
 */
import { app } from '../../../core/app';
import { AppConfig } from '../../../core/platform/AppConfig';
import { readList } from '../../../core/readJson';
import { canDebug } from '../../../core/settings';
import { Handler, timer } from '../../../engine';
import type { MessageRecord } from '../../../net/protocol/codec';
import { Protocol } from '../../../net/protocol/Protocol';
import { ChatMessage } from '../../../objects/global/ChatMessage';
import { GlobalWorldMsgData } from '../../../objects/global/GlobalWorldMsgData';
import { PageBase } from '../../../ui/page/PageBase';
import { ButtonTween } from '../../../ui/page/tools/ButtonTween';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { ChatColumn } from './ChatColumn';
import { ChatComposer } from './ChatComposer';
import { ChatMgr } from './ChatMgr';
import { runChatCommand } from './chatCommands';
import { PrivateChatRow } from './PrivateChatRow';

const { TYPE_LOCAL, TYPE_WORLD, TYPE_JITUAN, TYPE_PINGJIANG } = ChatMgr;
const { CHAT_TYPE_LOCAL, CHAT_TYPE_WORLD, CHAT_TYPE_JITUAN } = GlobalWorldMsgData;
/**
 * Positions in the tab bar, which differ from channel numbers: the guild is channel 2 on tab 1,
 * tab 2 has no channel, and the award show is 3 in both.
 */
const [GUILD_TAB, PRIVATE_TAB, AWARD_TAB] = [1, 2, 3];
/** Without a guild the tabs behind it close up. */
const [SECOND, THIRD] = [216, 361];
/**
 * Milliseconds between the opening and the choice of the first tab.
 */
const FIRST_SHOWN = 300;

/** What a line is sent as, and the seconds until the next one. */
const sending: Readonly<Record<number, readonly [type: number, pause: number]>> = {
  [TYPE_LOCAL]: [CHAT_TYPE_LOCAL, 5],
  [TYPE_WORLD]: [CHAT_TYPE_WORLD, 10],
  [TYPE_JITUAN]: [CHAT_TYPE_JITUAN, 5],
};
/**
 * The way back from the mapping in selectTab: channel 2 gives tab 1, while 0 and 3 stay as they
 * are.
 */
const tabOf = (channel: number) => (channel === TYPE_JITUAN ? GUILD_TAB : channel);

/** The chat of the server and of the guild, what is said at the award show, and the list of private chats. */
export class ChatPage extends PageBase {
  override readonly viewName = 'LiaoTianUI';
  protected override _asset = ['liaotian', 'face', 'chenghao'].map(
    (atlas) => `${AssetPath.atlas_ui}${atlas}.atlas`,
  );
  private firstTab = 0;
  /**
   * Stays as it was while the private chats are shown, so it can't tell by itself what is on
   * screen; isPrivate has to be asked as well.
   */
  private channel: number = TYPE_LOCAL;
  /** When the player may speak again in each channel, in server seconds. */
  private readonly deadlines: Record<number, number> = {};
  /**
   * Oldest first. While it is empty, choosing the award tab asks the server for it.
   */
  private awardShow: ChatMessage[] = [];
  /** Changes of the chat that have not told which lines are new. */
  private untold = 0;
  private column!: ChatColumn;
  private composer!: ChatComposer;

  /** For whoever opens the chat. */
  openSelectTab(tab: number): void {
    // Merely remembered; start reads it once, so a call after that moves no tab.
    this.firstTab = tab;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const { panel_chat, box_panel, list_sl, box_empty } = view;
    this.column = new ChatColumn(scope, panel_chat, box_panel);
    this.composer = new ChatComposer(scope, view, (text) => this.say(text), true);
    list_sl.itemRender = PrivateChatRow;
    box_empty.visible = false;
    // Sets the tabs for the guild as it is now; the watch below repeats this when the guid
    // changes.
    this.checkGuild();
    scope.watch(app.player, 'JiTuanGuid', this.checkGuild);
    scope.receive(Protocol.MSG_GET_PINGJIANG_CHAT, this.onAwardShow);
    scope.listen(app.chatMgr, ChatMgr.CHAT_MSG_CHANGED, this.onChange);
    scope.listen(app.chatMgr, ChatMgr.CHAT_MSG_SINGLE_CHANGED, this.onLines);
    scope.listen(app.socialMgr, 'updata_siliao_chat', this.showPrivateChats);
    timer.once(FIRST_SHOWN, this, this.start);
  }

  /** The player may be removed from his guild while he talks there. */
  private checkGuild(): void {
    if (this.hasGuild) return;
    const { btn_tab } = this.view;
    const [, guild, chats, award] = btn_tab.items;
    guild.visible = false;
    // The award show moves in front of the private chats on screen, to 216 and 361, though their
    // indexes stay 3 and 2.
    award.x = SECOND;
    chats.x = THIRD;
    // Once start has attached the handler, this also runs selectTab, which moves the channel to
    // the server chat, so the next text no longer goes to the guild.
    if (btn_tab.selectedIndex === GUILD_TAB) btn_tab.selectedIndex = TYPE_LOCAL;
  }

  private get hasGuild(): boolean {
    return app.player.GetJiTuanGuid() !== '';
  }
  private get isPrivate(): boolean {
    // The list's own visibility is the state, and selectTab is what sets it.
    return this.view.list_sl.visible;
  }

  private start(): void {
    const { btn_tab } = this.view;
    btn_tab.selectHandler = Handler.create(this, this.selectTab);
    // With the wanted tab already selected, setting the index would change nothing, so the tab is
    // drawn directly.
    if (btn_tab.selectedIndex === this.firstTab) this.selectTab(this.firstTab);
    else btn_tab.selectedIndex = this.firstTab;
  }

  private selectTab(tab: number): void {
    const { btn_tab, box_channel, list_sl, box_input, btn_send } = this.view;
    ButtonTween.BtnTween(btn_tab.items[tab]);
    if (tab === GUILD_TAB && !this.hasGuild) {
      app.showTip('您尚未加入商会~');
      // Goes back to the tab of the channel in use, for example from tab 1 to tab 3 when the award
      // show was open.
      btn_tab.selectedIndex = tabOf(this.channel);
      return;
    }
    const isPrivate = tab === PRIVATE_TAB;
    box_channel.visible = !isPrivate;
    // Has to be set before showPrivateChats, which returns at once while the list is hidden.
    list_sl.visible = isPrivate;
    if (isPrivate) {
      this.showPrivateChats();
      return;
    }
    this.channel = tab === GUILD_TAB ? TYPE_JITUAN : tab;
    box_input.visible = btn_send.visible = tab !== AWARD_TAB;
    // Each channel keeps its own wait; one in which nothing was said yet has the deadline 0, which
    // has long passed.
    this.composer.pauseUntil(this.deadlines[this.channel] ?? 0);
    this.showChannel();
    // The empty column is drawn first, and onAwardShow fills it when the answer comes. Later
    // visits use the lines already held.
    if (tab === AWARD_TAB && this.awardShow.length === 0) app.network.call_get_pingjiang_chat('');
  }

  /** Draws the lines of the channel anew. */
  private showChannel(): void {
    const { chatMgr } = app;
    const lines =
      this.channel === TYPE_PINGJIANG ? this.awardShow : (chatMgr.getChatInfoByType(this.channel) ?? []);
    this.column.clear();
    // Reset before the lines are added, so that the first one counts as following a long pause and
    // shows its time.
    chatMgr.last_time = 0;
    this.addLines(lines);
  }

  private addLines(lines: readonly ChatMessage[]): void {
    this.column.add(lines);
    this.view.box_empty.visible = this.column.isEmpty;
  }

  private showPrivateChats(): void {
    if (!this.isPrivate) return;
    const { list_sl, box_empty } = this.view;
    const chats = app.socialMgr.siliaoInfo;
    list_sl.array = chats;
    box_empty.visible = chats.length === 0;
  }

  private onLines(lines: readonly ChatMessage[]): void {
    // Settles one change counted by onChange. A change and its lines bring the count to 1 and back
    // to 0, and catchUp then draws nothing; a change alone leaves 1, and the channel is redrawn.
    this.untold--;
    // Lines of other channels need no drawing here, because selectTab draws a channel anew when it
    // is chosen.
    const own = lines.filter(({ chat_select }) => chat_select === this.channel);
    if (!this.isPrivate && own.length > 0) this.addLines(own);
  }

  private onChange(): void {
    this.untold++;
    // Put off so that the lines belonging to this change can still arrive and lower the count.
    timer.callLater(this, this.catchUp);
  }

  /** After a lost line the whole chat comes at once, without telling what is new in it. */
  private catchUp(): void {
    const isBehind = this.untold > 0;
    this.untold = 0;
    // Neither the private list nor the award show is drawn from the channels of ChatMgr, so a
    // change there doesn't concern them.
    if (isBehind && !this.isPrivate && this.channel !== TYPE_PINGJIANG) this.showChannel();
  }

  private onAwardShow(_opcode: number, { data }: MessageRecord<'get_pingjiang_chat'>): void {
    // Replaces the whole list. A missing head becomes an empty text and a missing vip 0, and the
    // lines are sorted by time as ChatMgr sorts its own.
    this.awardShow = readList(data)
      .map(({ guid, name, type, sex, content, time, head, vip }) =>
        new ChatMessage().init({
          guid: `${guid}`,
          name: `${name}`,
          type,
          sex,
          content: `${content}`,
          time,
          head: `${head ?? ''}`,
          viplv: vip ?? 0,
          chat_select: TYPE_PINGJIANG,
        }),
      )
      .sort((a, b) => a.time - b.time);
    // An answer that comes while another tab is open is kept and drawn when the award tab is next
    // chosen.
    if (this.channel === TYPE_PINGJIANG && !this.isPrivate) this.showChannel();
  }

  private say(text: string): void {
    // Orders are tried first, so they are never sent as chat and start no wait. The award show has
    // no entry in sending, so nothing is said there.
    if (this.checkGMOrder() || !(this.channel in sending)) return;
    const [type, pause] = sending[this.channel];
    app.chatMgr.sendChatInfo(type, text);
    // In seconds, like app.now: a text to the server chat at 100 allows the next at 105. It is
    // stored by channel so that selectTab can restore the wait after a change of tabs.
    this.deadlines[this.channel] = app.now + pause;
    this.composer.pauseUntil(this.deadlines[this.channel]);
  }

  /** In debug builds a text with "@" is an order. Tells whether there was one, and carries it out. */
  checkGMOrder(): boolean {
    const { txt_input } = this.view;
    const { text } = txt_input;
    // The "@" may stand anywhere, so "anna@home" is an order too.
    if (!canDebug || !AppConfig.isDebug || !text.includes('@')) return false;
    txt_input.text = '';
    if (runChatCommand(text)) this.close();
    return true;
  }
}
