/*
 * Lists guilds for a player without one and lets him search, apply to one or to all of them, or go
 * on to found his own. Both the list and the search answer arrive in onGuilds, which stores the
 * entries in guilds; showGuilds draws them and applyToAll works on the same entries. As soon as
 * app.groupMgr reports a change of the guild, the page gives way to the guild's main page.
 */
import { app } from '../../../core/app';
import { readList } from '../../../core/readJson';
import { StringUtil } from '../../../core/text/StringUtil';
import { Protocol } from '../../../net/protocol/Protocol';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { openPage } from '../../../ui/root/openPage';
import { GroupMgr } from '../GroupMgr';
import { MAX_LETTERS } from '../guildNames';
import { GroupJoinRow } from './GroupJoinRow';
import { type GuildEntry, isFull } from './GuildEntry';

/**
 * First argument of the list request: ANY when the page opens, OTHERS when the player asks for a
 * different selection.
 */
const ANY = 0;
const OTHERS = 2;
const NONE_YET = '快去创建自己的商会吧';
const NONE_FOUND = '没有相关的商会哦';
const UNFIT = '名称只能为汉字、字母或#+id哦~';

/** Whoever has no guild finds one here, or founds his own. */
export class GroupJoinPage extends PageBase {
  override readonly viewName = 'JiTuan_TJJTUI';
  protected override _isTweenOpen = false;
  protected override _asset = [`${AssetPath.atlas_ui}jituan.atlas`, `${AssetPath.atlas_ui}groupIcon.atlas`];
  private guilds: readonly GuildEntry[] = [];

  protected override onOpen(): void {
    const { view, scope } = this;
    view.list.itemRender = GroupJoinRow;
    view.list.array = [];
    view.input_name.prompt = '输入商会名称进行搜索';
    view.input_name.maxChars = MAX_LETTERS;
    view.label_tips1.text = NONE_YET;
    scope.tap(view.btn_search, this.search);
    scope.tap(view.btn_change, this.change);
    scope.tap(view.btn_all, this.applyToAll);
    scope.tap(view.btn_create, this.create);
    scope.listen(app.groupMgr, GroupMgr.GROUP_INFO_CHANGE, this.goIn);
    scope.receive(Protocol.MSG_JITUAN_GET_LIST, this.onGuilds);
    scope.receive(Protocol.MSG_JITUAN_SEARCH, this.onGuilds);
    scope.result('OPRATE_JITUAN_APPLY', ({ sentence }) => sentence && app.showTip(sentence));
    app.network.call_jituan_get_list(ANY, 0, '');
  }

  private onGuilds(_: number, { info }: { readonly info: string }): void {
    // An empty answer leaves the list that is already shown.
    if (!info) return;
    this.guilds = readList<GuildEntry>(info);
    this.showGuilds();
  }

  private showGuilds(): void {
    const { view, guilds } = this;
    // A fresh array is handed over each time, also when the guilds are the same, so that the rows
    // are drawn anew after applyToAll.
    view.list.array = [...guilds];
    view.list.visible = guilds.length > 0;
    view.box_empty.visible = guilds.length === 0;
  }

  /** The player has a guild now. */
  private goIn(): void {
    openPage(PageId.GROUP_MAIN_PAGE);
    this.close();
  }

  private search(): void {
    const { input_name, label_tips1 } = this.view;
    // Set before the request, so that the right words stand there if the answer holds no guild.
    label_tips1.text = NONE_FOUND;
    const text = input_name.text.replaceAll(' ', '');
    // #123 gives 123. A lone # gives 0 and #abc gives NaN; neither is above 0, so both end in the
    // hint about the number.
    const number = text.startsWith('#') ? Number(text.slice(1)) : 0;
    // Text equal to the prompt counts as no input. A valid name is searched as a name first, and
    // only what fails as a name is tried as a number.
    if (StringUtil.isEmpty(text) || text === input_name.prompt) app.showTip(UNFIT);
    else if (app.starMgr.checkNickName(text)) app.network.call_jituan_search(0, text, '');
    else if (number > 0) app.network.call_jituan_search(number, '', '');
    else {
      input_name.text = '';
      app.showTip(text.startsWith('#') ? '#后面+数字id哦~' : UNFIT);
    }
  }

  private change(): void {
    this.view.label_tips1.text = NONE_YET;
    app.network.call_jituan_get_list(OTHERS, 0, '');
  }

  private get isBarred(): boolean {
    // The stored value is the moment when the waiting time ends, so the bar lifts by itself.
    return app.player.GetJiTuanJoinCd() > app.now;
  }

  private applyToAll(): void {
    const { groupMgr, network } = app;
    if (this.isBarred) {
      app.showTip('加入商会冷却中，无法申请加入商会');
      return;
    }
    if (this.guilds.length === 0) return;
    groupMgr.refreshApplyTime();
    // Leaves out guilds that checkApply turns down and those that are full. Of five guilds with
    // two full and one turned down, two remain.
    const free = this.guilds.filter((guild) => groupMgr.checkApply(guild.guid) && !isFull(guild));
    if (free.length === 0) {
      app.showTip('没有可以申请的商会了~');
      return;
    }
    // The time is noted for each guild before the redraw below, so that its row shows the
    // countdown at once and not only after an answer.
    for (const { guid } of free) groupMgr.setApplyGroupTime(guid);
    // One request serves all: the guids are joined with a bar between them, and a single guid
    // looks the same as in the request of a row.
    network.call_jituan_apply(free.map(({ guid }) => guid).join('|'));
    this.showGuilds();
  }

  private create(): void {
    if (this.isBarred) app.showTip('加入商会冷却中，无法创建商会');
    else openPage(PageId.GROUP_CREATE_PAGE);
  }
}
