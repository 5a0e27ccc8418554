import { type AppServices, app, setApp } from '../core/app';
import { SoundMgr } from '../core/assets/SoundMgr';
import { logd } from '../core/log';
import { AppConfig } from '../core/platform/AppConfig';
import { api } from '../core/platform/api';
import { EngineEvent, host, loader, shell, stage, timer } from '../engine';
import { PageClass } from '../ui/registry/PageClass';
import { UIRoot } from '../ui/root/UIRoot';
import { AppBase } from './AppBase';
import { askRetry } from './entering/askRetry';
import type { Entrance } from './entering/Entrance';
import { GAME_CODE, loadBehind } from './entering/loadBehind';
import { loadNeeded } from './entering/loadNeeded';
import { firstManagers } from './firstManagers';
import { LetterboxBorder } from './LetterboxBorder';
import { AccountLogin } from './login/AccountLogin';
import type { Notice } from './login/adapter';
import { getGameConfig } from './login/gameConfig';
import { LoginScreens } from './login/LoginScreens';
import type { Session, SessionOwner } from './session/Session';

declare module '../core/app' {
  interface AppServices {
    /** Leaves the game and begins anew with the login. */
    logingOut(): void;
  }
}

type Game = typeof import('./game');

/** How long the game rests between a logout and the next login. */
const PAUSE = 1000;

/** The application: its way from the start into the game and out again. */
export class App extends AppBase implements SessionOwner {
  private static single: App | undefined;

  accountLogin!: AccountLogin;
  /** How far the loading page is. */
  load_value = 0;
  sdk_uuid = '';
  notice_data: Notice[] | undefined;
  /** Tables and city have been loaded once in this run. */
  needAssetLoaded = false;

  /** The code of the game behind the login, once it has come, with the player's session and his way in. */
  private game: Game | undefined;
  private session: Session | undefined;
  private entrance: Entrance | undefined;
  private screens: LoginScreens | undefined;
  /** Counts the logins: what an older one still waits for is dropped. */
  private run = 0;

  private constructor() {
    super(firstManagers);
  }

  static get instance(): App {
    if (!App.single) {
      App.single = new App();
      setApp(App.single as unknown as AppServices);
      App.single.listenToPlatform();
    }
    return App.single;
  }

  // What others read.

  get isPlayerInit(): boolean {
    return this.entrance?.isPlayerInit ?? false;
  }
  get isRemoteDataInit(): boolean {
    return this.entrance?.isRemoteDataInit ?? false;
  }
  get province(): string {
    return this.entrance?.province ?? '';
  }
  get city(): string {
    return this.entrance?.city ?? '';
  }
  get isReconnect(): boolean {
    return this.session?.isReconnect ?? false;
  }

  override get isBlur(): boolean {
    return super.isBlur;
  }
  override set isBlur(value: boolean) {
    super.isBlur = value;
    if (value) this.session?.blur();
  }

  showTip(text: string): void {
    this.uiRoot?.topUnder.showTip(text);
  }

  /** Tells the player something above all pages. */
  alertTips(text: string, confirm?: (() => void) | null, isClosable = true): void {
    this.uiRoot?.alertOnTop(text || '是她吗？', confirm, '确 定', isClosable);
  }

  // The way into the game.

  /** Starts the game, also after a logout. */
  async init(): Promise<void> {
    const run = ++this.run;
    if (!AppConfig.isDebug) await getGameConfig(askRetry);
    if (run === this.run) this.initApp();
  }

  private initApp(): void {
    const root = stage.addChild(new UIRoot());
    this.uiRoot = root;
    if (this.game) this.addCity(this.game);
    this._blackBorder ??= new LetterboxBorder();
    stage.addChild(this._blackBorder);
    stage.fire(EngineEvent.RESIZE);
    root.listen(UIRoot.SESSION, this, this.onSession);
    this.screens = new LoginScreens(root);
    this.login();
    this.screens.start(() => {
      this.accountLogin.onNeedAssetLoaded();
      if (!this.game) loadBehind();
    });
  }

  private addCity({ MainScene }: Game): void {
    this._scenes.push(stage.addChildAt(new MainScene(), 0));
    this.uiRoot!.enterCity();
  }

  /** The code of the game, which the player waits for if he has been faster. */
  private async getGame(): Promise<Game> {
    this.game ??= await loadNeeded(GAME_CODE, 'code', (game: Game) => game, '网络不稳定，请找到出口后重试');
    if (!this.session) this.takeGame(this.game);
    return this.game;
  }

  /** Once for the whole run: all that the login has done without. */
  private takeGame(game: Game): void {
    PageClass.add(game.pages);
    this.useManagers(game.managers);
    this.session = new game.Session(this);
    this.entrance = new game.Entrance(this.session);
    this.addCity(game);
    stage.fire(EngineEvent.RESIZE);
  }

  /** Makes a new account login; one that is under way ends. */
  private login(): void {
    this.accountLogin?.dispose();
    this.accountLogin = new AccountLogin(this.screens!);
  }

  /** The adapter has given a key: the game server is asked while everything else loads. */
  private async onSession(): Promise<void> {
    const { run } = this;
    // Music that has not come by now would hold up the game.
    if (!loader.getRes(SoundMgr.MUSIC_LOGIN.url)) app.soundMgr.stopMusic();
    this.uiRoot!.showLoadProgress('模板加载中...', 0.2, 0.01, -1, null, true);
    const { loadGame } = await this.getGame();
    if (run !== this.run) return;
    this.session!.connect();
    this.mainScene!.load();
    await loadGame();
    if (run !== this.run) return;
    stage.fire(EngineEvent.RESIZE);
    this.needAssetLoaded = true;
    this.entrance!.isGameLoaded = true;
    this.checkInGame();
  }

  onConnect(): void {
    this.entrance!.isPlayerInit = false;
  }
  checkInGame(): void {
    this.entrance!.checkInGame();
  }
  onMPlayerData(): void {
    this.entrance!.onMPlayerData();
  }
  onRemoteData(): void {
    this.entrance!.onRemoteData();
  }

  override onUpdate(elapsed: number): void {
    this.session?.update(elapsed);
    super.onUpdate(elapsed);
  }

  // The way out.

  /** Lets the player log in anew. Who has been in the game leaves it first: nothing of his may reach the next one. */
  backToLogin(): void {
    if (app.player) {
      this.logingOut();
      return;
    }
    this.run++;
    this.session?.end();
    this.entrance?.end();
    this.uiRoot!.closeAllPages();
    this.mainScene?.clear();
    this.login();
    this.uiRoot!.showLoadProgress('加载素材中...', 0, 0.01);
    this.accountLogin.onNeedAssetLoaded();
  }

  /** Ends everything and begins anew with the login. */
  logingOut(): void {
    const { uiRoot } = this;
    if (!uiRoot) return;
    this.run++;
    this.session?.leave();
    uiRoot.closeAllPages();
    if (app.network?.connected) app.network.call_forced_into();
    this.disposeAllData();
    this.accountLogin.dispose();
    this.screens?.dispose();
    this.uiRoot = undefined;
    uiRoot.dispose();
    for (const scene of this._scenes.splice(0)) scene.dispose();
    timer.once(PAUSE, this, this.init);
  }

  override disposeAllData(): void {
    this.session?.end();
    this.entrance?.end();
    this.load_value = 0;
    super.disposeAllData();
  }

  /** Once for the whole run. */
  private listenToPlatform(): void {
    host.on(EngineEvent.ONLINE, this, this.updateOnlineStatus, [EngineEvent.ONLINE]);
    host.on(EngineEvent.OFFLINE, this, this.updateOnlineStatus, [EngineEvent.OFFLINE]);
    if (shell.present) api.logout(this, this.onPlatformLogout);
  }

  private updateOnlineStatus(type: string): void {
    logd('网络状态======', type);
    if (type === EngineEvent.OFFLINE) this.session?.offline();
  }

  private onPlatformLogout(answer: string): void {
    if (answer !== '1') return;
    // Both lead to the login of the platform. Nothing of the old account may reach the next one.
    if (shell.os === 'ios') this.logingOut();
    else if (this.uiRoot) this.backToLogin();
  }
}
