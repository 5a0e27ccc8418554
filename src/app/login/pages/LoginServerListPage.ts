/*
 * Splits the servers into tabs and a list of the player's own, and starts a session with the one
 * that is clicked. `onGetServerList` fills `all` and `own`, from which `showTab` and `showOwn`
 * each pass a selection to `showServers`. The button and the tabs exclude each other, so choosing
 * one deselects the other.
 */
import { app } from '../../../core/app';
import { EngineEvent, Handler, type PointerInput } from '../../../engine';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import type { ServerList } from '../adapter';
import { byNewest, readServers, type ServerListEntry, serverTabs } from '../serverList';
import { ServerListItem } from './ServerListItem';

/** Lets the player choose a server: one that he knows, or any other, ten to a tab. */
export class LoginServerListPage extends PageBase {
  override readonly viewName = 'DengLu_XFUI';
  protected override _asset = [`${AssetPath.atlas_ui}denglu.atlas`];
  protected override _isShowLoad = false;
  private all: readonly ServerListEntry[] = [];
  private own: readonly ServerListEntry[] = [];

  /** Shows the answer of the adapter. Who has been nowhere yet must choose. */
  onGetServerList(list: ServerList): void {
    if (!list.success) {
      app.showTip('请求服务器列表权限验证失败！');
      return;
    }
    const { all, own } = readServers(list);
    this.all = all;
    this.own = own;
    const { tab_XuanXiang, txt_close } = this.view;
    const isKnown = own.length > 0;
    // The numbers are positions in the list of playable servers, not ids: if only servers 1 and 7
    // can be played, the single tab reads "1-2服".
    tab_XuanXiang.labels = serverTabs(all.length).map(rangeText);
    txt_close.visible = isKnown;
    this._isClick_black = isKnown;
    if (isKnown) this.showOwn();
    else if (tab_XuanXiang.selectedIndex === 0) this.showTab(0);
    else tab_XuanXiang.selectedIndex = 0;
  }

  protected override init(): void {
    const { tab_XuanXiang, server_list, btn_my } = this.view;
    tab_XuanXiang.labels = [];
    tab_XuanXiang.selectHandler = Handler.create(this, this.showTab);
    server_list.itemRender = ServerListItem;
    server_list.mouseHandler = Handler.create(this, this.onServer);
    this.scope.tap(btn_my, this.showOwn);
  }

  private showTab(index: number): void {
    const range = serverTabs(this.all.length)[index];
    // The index -1 that `showOwn` sets finds no range, so the button stays as it is.
    if (!range) return;
    this.view.btn_my.selected = false;
    // The range counts from 1 and includes its end: [11, 20] becomes `slice(10, 20)`.
    this.showServers(this.all.slice(range[0] - 1, range[1]), rangeText(range));
  }

  private showOwn(): void {
    const { tab_XuanXiang, btn_my } = this.view;
    tab_XuanXiang.selectedIndex = -1;
    btn_my.selected = true;
    this.showServers(this.own, '我的区服');
  }

  private showServers(servers: readonly ServerListEntry[], title: string): void {
    this.view.txt_my_fu.text = title;
    // Sorting works in place, so it gets a copy; sorting `all` itself would shift what the tabs
    // cut out of it.
    this.view.server_list.array = [...servers].sort(byNewest);
  }

  private onServer({ type }: PointerInput, index: number): void {
    if (type !== EngineEvent.CLICK) return;
    // The index belongs to the sorted array on display, not to `all` or `own`.
    const { id, serverName, state, flag } = this.view.server_list.array[index] as ServerListEntry;
    this.view.btn_my.selected = false;
    app.loginInfo.server = { ...app.loginInfo.server, id, name: serverName, state, flag };
    app.accountLogin.getSession();
  }
}

const rangeText = ([from, to]: readonly [from: number, to: number]) => `${from}-${to}服`;
