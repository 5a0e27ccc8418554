/*
 * Shows one server and starts the session with it. `dataSource` brings the list and the server in,
 * and copies the server into `app.loginInfo.server` before `enterGame` asks for a session. The
 * list itself is only kept to be handed to the page where another server is chosen. The two legal
 * texts are loaded when they are tapped and released afterwards.
 */
import { app } from '../../../core/app';
import { settings } from '../../../core/settings';
import { Handler, loader, timer } from '../../../engine';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import type { ServerEntry, ServerList } from '../adapter';
import { serverName, stateDot } from '../serverList';

const TITLE = 'ui/tongyong/bt_tishi.png';
const LINE_BY_LINE = 1;
/** How long the button rests after a tap. */
const REST = 3000;

/** Offers the server where the player was last. */
export class LoginPage extends PageBase {
  override readonly viewName = 'DengLu_XF2UI';
  protected override _asset = [`${AssetPath.atlas_ui}denglu.atlas`];
  protected override _isTweenOpen = false;
  protected override _isPlayOCSound = false;
  protected override _isShowLoad = false;
  private list: ServerList | undefined;

  /** The answer of the adapter and the server out of it. */
  override set dataSource([list, last]: [ServerList, ServerEntry]) {
    const { txt_name, img_flag } = this.view;
    const { sid, show_name, status, flag } = last;
    this.list = list;
    txt_name.text = serverName(sid, show_name);
    // Spreading the old object first keeps those of its fields that are not named here.
    app.loginInfo.server = { ...app.loginInfo.server, id: sid, name: show_name, state: status, flag };
    const dot = stateDot(status, flag);
    // An empty text still counts as a dot: the image stays visible without a skin. Only
    // `undefined` hides it.
    img_flag.visible = dot !== undefined;
    img_flag.skin = dot ?? '';
  }

  protected override init(): void {
    const { btn_check, box_bottom, box_version, btn_enter, box_server, btn_xy, btn_ys } = this.view;
    // The box starts ticked, so `enterGame` turns back only a player who has unticked it.
    btn_check.selected = true;
    // Without the first condition, two empty settings would count as a test channel.
    const isTest = settings.adapterChannelTest !== '' && settings.adapterChannelTest === settings.adapter;
    box_bottom.visible = !isTest;
    box_version.visible = isTest;
    this.scope.tap(btn_enter, this.enterGame);
    this.scope.tap(box_server, this.chooseServer);
    this.scope.tap(btn_xy, this.showText, ['yonghuxieyi.txt']);
    this.scope.tap(btn_ys, this.showText, ['yinshi.txt']);
  }

  override layout(): void {
    super.layout();
    if (this.view) this.view.box_version.y = 1096 + app.bottom_offsetY;
  }

  private enterGame(): void {
    const { btn_check, btn_enter } = this.view;
    if (!btn_check.selected) {
      app.uiRoot.top.open(PageId.TIPS, (page) => page.setText('请勾选用户协议和隐私政策指引'));
      return;
    }
    app.accountLogin.getSession();
    app.uiRoot.showLoadProgress('加载中...', 0.4, 0.01, -1, null, true);
    btn_enter.disabled = true;
    // The button returns after the rest whatever became of the session, so that a failed attempt
    // can be repeated.
    timer.once(REST, this, this.rested);
  }

  private rested(): void {
    this.view.btn_enter.disabled = false;
  }

  private chooseServer(): void {
    // Needs `dataSource` to have been set, since the list is undefined until then.
    app.uiRoot.top.open(PageId.LOGIN_SERVER_LIST, (page) => page.onGetServerList(this.list!));
  }

  private showText(file: string): void {
    loader.load(file, Handler.create(this, this.onText, [file], true), null, 'text');
    this.scope.add(() => {
      loader.cancelLoad(file, this);
      loader.clearRes(file);
    });
  }

  /**
   * `file` is bound by the handler and comes before the loaded text. Without a text no page opens.
   */
  private onText(file: string, text?: string): void {
    if (!text) return;
    loader.clearRes(file);
    app.uiRoot.top.open(PageId.TONGYONG_TIPS, (page) => page.setData(text, TITLE, LINE_BY_LINE));
  }
}
