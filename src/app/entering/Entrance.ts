import { app } from '../../core/app';
import { AssetGroupLoader } from '../../core/assets/AssetGroupLoader';
import { AssetLoadGroup } from '../../core/assets/AssetLoadGroup';
import { RefAsset } from '../../core/assets/RefAsset';
import { logd } from '../../core/log';
import { MathUtil } from '../../core/math/MathUtil';
import { AppConfig } from '../../core/platform/AppConfig';
import { ClientData } from '../../core/platform/ClientData';
import { LocalStorageMgr } from '../../core/platform/LocalStorageMgr';
import { timer } from '../../engine';
import { MainScene } from '../../map/scene/MainScene';
import { WXTool } from '../../net/WXTool';
import { TemplateStore } from '../../templates/TemplateStore';
import { AssetPath } from '../../ui/registry/AssetPath';
import { PageId } from '../../ui/registry/PageId';
import { UIRoot } from '../../ui/root/UIRoot';
import { startManagers } from '../managers';
import type { Session } from '../session/Session';
import { askRegion } from './askRegion';
import { loadRest, loadWholeFont } from './loadGame';

declare module '../../core/app' {
  interface AppServices {
    /** The player is in the game, and the managers run. */
    readonly isPlayerInit: boolean;
    /** The server's copy of what only the client understands has come. */
    readonly isRemoteDataInit: boolean;
    /** Where the player is, as far as it is known. */
    readonly province: string;
    readonly city: string;
  }
}

const NOBODY = -1;
const ENTER_ZOOM = 1.5;
const FIRST_BUILDING = 1;
const FIRST_MAP = 0;
/** For the city, after which it may come while the player is there. */
const LONGEST_WAIT = 10_000;

/** Held for the whole run. */
const skeletons = new AssetLoadGroup();

/** The last steps into the game: the login on the game server, a new company, and the start of everything. */
export class Entrance {
  isPlayerInit = false;
  isRemoteDataInit = false;
  province = '';
  readonly city = '';
  /** Who has invited the player. */
  friendTypeByInvite = NOBODY;
  friendGuidByInvite = '';
  /** The tables and the city have been loaded. */
  isGameLoaded = false;
  private isNew = false;
  /** The premises of a new company. */
  private readonly premises = new AssetGroupLoader();

  constructor(private readonly session: Session) {}

  /** Asks for the player's company, or lets him found one, as soon as both server and files are ready. */
  checkInGame(): void {
    const { session, isGameLoaded } = this;
    logd('[checkInGame]', session.hasCompany, isGameLoaded, session.isEntered);
    if (session.hasCompany === undefined || !isGameLoaded || session.isEntered) return;
    session.isEntered = true;
    if (session.hasCompany) {
      const { brand, model } = WXTool.getSystemInfo();
      app.network.call_login(this.friendTypeByInvite || NOBODY, this.friendGuidByInvite, brand, model);
      session.expectAnswer();
    } else this.askName();
    app.wxTool.TADataInfo(WXTool.enter_the_main_interface);
  }

  onMPlayerData(): void {
    app.gameMgr.init();
    if (this.isNew) app.wxTool.TADataInfo(WXTool.create_role);
    this.isNew = false;
    if (app.load_value < 1 && AppConfig.passExamine) {
      timer.once(300, this, this.onMPlayerData);
      return;
    }
    AppConfig.sendHttpRequest(AppConfig.adapterUrl, AppConfig.GAME_LOGIN, app);
    logd('主玩家数据下来了');
    app.network.call_get_binlog_data('');
    if (this.isPlayerInit) return;
    this.isPlayerInit = true;
    takeSettings();
    startManagers();
    app.activityMgr.getActivityData();
    this.showMainScreen();
    skeletons.load(`${AssetPath.scene_sk_ani}Hud.sk`, RefAsset.TEMPLET);
    askRegion((name) => {
      this.province = name;
      app.uiRoot?.fire(UIRoot.PROVINCE);
    });
    app.wxTool.TADataInfo(WXTool.app_login);
    app.sceneCurScale = ENTER_ZOOM;
    timer.once(1000, this, this.arrive);
  }

  onRemoteData(): void {
    logd('远程存储数据下来了');
    this.isRemoteDataInit = true;
    app.guideMgr.initGuid();
  }

  /** The player leaves the game. */
  end(): void {
    timer.clearAll(this);
    this.premises.clear();
    this.isPlayerInit = false;
    this.isRemoteDataInit = false;
    this.isGameLoaded = false;
  }

  private askName(): void {
    const { topUnder } = app.uiRoot;
    // They come while the founder looks at his story.
    const conf = app.mapManager.getMapConf(FIRST_MAP);
    if (conf) this.premises.load([`scene/${conf.skin}`, ...conf.assets]);
    loadWholeFont();
    const fill = () => {
      app.uiRoot.closeLoadProgress();
      app.load_value = 1;
      AppConfig.sendHttpRequest(AppConfig.adapterUrl, AppConfig.KC_COMPLETE, app);
    };
    // After a lost line the page is still there, with what the player has written.
    const page = topUnder.open(PageId.CREATE_ROLE, fill);
    if (page) page.dataSource = () => this.createCompany();
  }

  private createCompany(): void {
    const {
      nickName,
      avatarUrl = '',
      rahmen,
      gender,
      city = '',
      province = '',
      country = '',
    } = app.uiRoot.userInfo;
    this.isNew = true;
    app.network.call_create_char(
      nickName || LocalStorageMgr.getItem(LocalStorageMgr.ACCOUNT),
      avatarUrl,
      rahmen || (TemplateStore.getFrameTempById(1)?.picture ?? ''),
      city,
      province,
      country,
      gender || MathUtil.randomRange(1, 2),
      this.friendTypeByInvite || NOBODY,
      this.friendGuidByInvite,
      `${app.loginInfo.cid ?? ''}`,
    );
    this.session.expectAnswer();
  }

  private showMainScreen(): void {
    const { top, HUD } = app.uiRoot;
    for (const page of [PageId.LOGINC, PageId.LOADING, PageId.NOTICE_PAGE]) top.close(page);
    this.leaveForm();
    top.open(PageId.COMMON_EFF_PAGE);
    HUD.open(PageId.HUD_PAGE);
    app.accountLogin.clearDenglu();
  }

  /** Whoever has founded his company leaves the form for a city, not for the dark. */
  private leaveForm(): void {
    const form = app.uiRoot.topUnder.getPage(PageId.CREATE_ROLE);
    if (!form || !app.mainScene || app.mainScene.mapResLoaded) {
      this.closeForm();
      return;
    }
    form.dataSource = () => {};
    app.mainScene.listenOnce(MainScene.MAP_RES_LOAD_COMPLETE, this, this.closeForm);
    timer.once(LONGEST_WAIT, this, this.closeForm);
  }
  private closeForm(): void {
    timer.clear(this, this.closeForm);
    app.uiRoot?.topUnder.close(PageId.CREATE_ROLE);
  }

  private arrive(): void {
    this.premises.clear();
    const { mainScene } = app;
    // On a slow line the ground of the city comes first.
    if (mainScene?.isGroundLoading) mainScene.listenOnce(MainScene.MAP_LOAD_COMPLETE, null, loadRest);
    else loadRest();
    mainScene?.moveToBuilding(FIRST_BUILDING);
    if (this.isRemoteDataInit) repairData();
  }
}

/** What the player has set on this device. */
function takeSettings(): void {
  const { localStorageMgr, soundMgr, objectMgr } = app;
  localStorageMgr.code = objectMgr.mainPlayerData.guid;
  const isSet = (key: string) => !['', '0'].includes(localStorageMgr.getItem(key));
  soundMgr.mutedMusic = isSet(LocalStorageMgr.IS_MUTE_MUSIC);
  soundMgr.mutedSound = isSet(LocalStorageMgr.IS_MUTE_SOUND);
}

/** Early versions kept on the device alone that the player has seen the first big success. */
function repairData(): void {
  const { clientDataRemoteMgr, localStorageMgr, objectMgr } = app;
  const { GUID_FIRST_BOOM } = ClientData;
  const isLate = objectMgr.mainPlayerData.GetCompanyLv() > 1 && !localStorageMgr.getFirstBoom();
  if (isLate && !clientDataRemoteMgr.getCommonBit(GUID_FIRST_BOOM))
    clientDataRemoteMgr.setCommonBit(GUID_FIRST_BOOM);
}
