import { app } from '../../core/app';
import { AssetGroupLoader } from '../../core/assets/AssetGroupLoader';
import { Vesion } from '../../core/assets/Vesion';
import { DESIGN_HEIGHT, DESIGN_WIDTH } from '../../core/design';
import { logd } from '../../core/log';
import { AppConfig } from '../../core/platform/AppConfig';
import { api } from '../../core/platform/api';
import { Handler, Image, loader, sceneMap, shell } from '../../engine';
import { WXTool } from '../../net/WXTool';
import { AssetPath } from '../../ui/registry/AssetPath';
import { PageId } from '../../ui/registry/PageId';
import { UIRoot } from '../../ui/root/UIRoot';
import { FONT, SCENES } from '../entering/loadBehind';
import { loadKept, loadNeeded } from '../entering/loadNeeded';
import { FIRST_SCENE, takeScenes } from '../entering/takeScenes';
import type { LoginScreen } from './AccountLogin';
import type { Notice, ServerEntry, ServerList } from './adapter';

const BACKGROUND = `${AssetPath.ui}denglu/tu_beijing.jpg`;
/** What the login needs of the scenes and of the font, where the game has it apart: the rest follows behind. */
const FIRST_SCENES = 'data/first.json';
const FIRST_FONT = 'ttf/ZiTi.first.ttf';
const LOGIN_ATLAS = `${AssetPath.atlas_ui}denglu.atlas`;
/** Every alert needs the second, also the one that tells that the network is gone. */
const atlases = [LOGIN_ATLAS, `${AssetPath.atlas_ui}tongyong.atlas`];
const pictures = ['tu_jiazaitu', 'tu_jiazaitu1', 'tu_jiazaitu2', 'tu_jiazai'].map(
  (name) => `${AssetPath.ui}tongyong/${name}.png`,
);
const COMPLAINT = '网络不稳定，请找到出口后重试';

/** How the background stands behind a page of 720 × 1280: it reaches beyond on long screens. */
const background = { y: -160, width: 720, height: 1600 };

/** The login as the player sees it, from the first picture on. */
export class LoginScreens implements LoginScreen {
  private readonly held = new AssetGroupLoader();
  private image: Image | undefined;

  constructor(private readonly root: UIRoot) {}

  /** Loads what the first pages are made of; `ready` runs when the player can log in. */
  async start(ready: () => void): Promise<void> {
    AppConfig.sendHttpRequest(AppConfig.adapterUrl, AppConfig.CHECK_UPDATA, app);
    // On a slow network the first picture has the line for itself.
    await new Promise<void>((resolve) => {
      loader.load(BACKGROUND, Handler.create(this, this.showBackground, [resolve], true));
    });
    // The native shell brings the font along. Elsewhere every text measures wrong without it.
    const font = Vesion.has(FIRST_FONT) ? FIRST_FONT : FONT;
    const files = shell.present ? atlases : [font, ...atlases];
    loader.load(files);
    if (!sceneMap.get(FIRST_SCENE))
      await loadNeeded(Vesion.has(FIRST_SCENES) ? FIRST_SCENES : SCENES, 'json', takeScenes, COMPLAINT);
    await loadKept(files, COMPLAINT);
    if (this.root.destroyed) return;
    logd('UIRoot load tongyong');
    this.showLoadProgress('加载素材中...', 0, 0.01, -1, () => {
      clearStart();
      this.image?.destroy();
      this.image = undefined;
      this.held.load([...atlases, ...pictures], Handler.create(null, ready, null, true));
    });
  }

  /** Nobody sees them any more. */
  dispose(): void {
    loader.cancelLoad(BACKGROUND, this);
    this.held.clear();
  }

  releasePictures(): void {
    this.held.release(LOGIN_ATLAS);
  }

  // What the account login asks for.

  showLoadProgress(...progress: Parameters<LoginScreen['showLoadProgress']>): void {
    this.root.showLoadProgress(...progress);
  }

  /** Without an answer the login would stand still: the alert cannot be closed otherwise. */
  alert(text: string, onConfirm: () => void, label: string): void {
    this.root.alertOnTop(text, onConfirm, label, false);
  }

  askAccount(): void {
    this.root.top.open(PageId.LOGINC);
  }

  closeAccount(): void {
    this.root.top.close(PageId.LOGINC);
  }

  offerServer(list: ServerList, last: ServerEntry): void {
    const { top } = this.root;
    const fill = (page: { dataSource: unknown }) => {
      page.dataSource = [list, last];
    };
    const held = top.getPage(PageId.LOGIN_PAGE);
    if (held?.view) fill(held);
    else top.open(PageId.LOGIN_PAGE, fill);
  }

  chooseServer(list: ServerList): void {
    const { top } = this.root;
    const held = top.getPage(PageId.LOGIN_SERVER_LIST);
    if (held?.view) held.onGetServerList(list);
    else top.open(PageId.LOGIN_SERVER_LIST, (page) => page.onGetServerList(list));
  }

  showNotice(notices: Notice[]): void {
    this.root.top.open(PageId.NOTICE_PAGE, (page) => page.setData(notices));
  }

  closeServers(): void {
    this.root.top.close(PageId.LOGIN_SERVER_LIST);
    this.root.top.close(PageId.LOGIN_PAGE);
  }

  startSession(): void {
    this.root.fire(UIRoot.SESSION);
  }

  private showBackground(done: () => void, picture?: object): void {
    done();
    if (picture) clearStart();
    if (shell.present) api.loadComplete();
    app.wxTool.senMsgToPlatform(WXTool.CHECK_UPDATA, AppConfig.version_info);
    if (this.root.destroyed || this.root.top.isOpened(PageId.LOADING)) return;
    const { clientWidth, clientHeight } = app;
    const fit = Math.min(clientWidth / DESIGN_WIDTH, clientHeight / DESIGN_HEIGHT);
    const scale = Math.max(fit, clientHeight / background.height);
    this.image = this.root.addChild(new Image(BACKGROUND));
    this.image.setSize(background.width, background.height);
    this.image.scaleBoth(scale);
    this.image.x = (clientWidth - DESIGN_WIDTH * scale) / 2;
    this.image.y = (clientHeight - DESIGN_HEIGHT * scale) / 2 + background.y * scale;
  }
}

/** The page says that it loads until there is something to see. */
function clearStart(): void {
  document.querySelector('#start')?.remove();
}
