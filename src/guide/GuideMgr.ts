import { app } from '../core/app';
import { AssetGroupLoader } from '../core/assets/AssetGroupLoader';
import { timer } from '../engine/time/Timer';
import { PlayerData } from '../objects/player/PlayerData';
import { Scope } from '../ui/page/Scope';
import { GuideId } from '../ui/registry/GuideId';
import { PageId } from '../ui/registry/PageId';
import { PageState, UIEvent } from '../ui/registry/UIEvent';
import { freeInput, holdInput } from '../ui/root/input';
import type { PageLayer } from '../ui/root/PageLayer';
import { MASK_ATLAS } from './mask/maskAtlas';
import { MainQuest } from './quest/MainQuest';

const { GUID_CREAT, GUID_LUZHI } = GuideId;

const RETURN = 1000;
const LOOK_EVERY = 300;
/** These come and go by themselves. */
const passing: readonly number[] = [PageId.LOCK_MASK, PageId.ABILITY_UP_PAGE, PageId.DOLLAR_SPEED_UP_PAGE];

/** Leads the player through the game, and knows which of its systems are open to him. */
export class GuideMgr extends MainQuest {
  private isEntered = false;
  private isDataThere = false;
  private _is_init = false;
  /** The player has his first artist: the story of how he got him is over. */
  private isFounded = false;
  private readonly _telephone_ids: string[] = [];
  private readonly assets = new AssetGroupLoader();
  private readonly scope = new Scope<GuideMgr>(this);

  /** The player has entered the game. */
  init(): void {
    const player = app.player;
    app.uiRoot.listen(UIEvent.PAGE_OPEN_CLOSE, this, this.UIClose);
    this.scope.watch(player, 'YinDaoBit', this.updataYinDaoCallBack);
    this.scope.watch(player, ['ZhuXianId', 'ZhuXianVal'], this.updataQuest);
    this.scope.watch(player, ['JieQu', 'ZhuXianBit'], this.checkSysOpen);
    // The mask must be there as soon as it is wanted.
    this.assets.load([MASK_ATLAS]);
    this.isEntered = true;
    this.begin();
  }

  /** What the server keeps for the client has come. */
  initGuid(): void {
    this.isDataThere = true;
    this.begin();
  }

  override isComplete(guide: number): boolean {
    if (!this.is_open || guide <= 0) return true;
    const player = app.player;
    if (guide === GUID_CREAT && this.isFounded) return true;
    return player.GetYinDaoBit(guide) || (guide === GUID_LUZHI && player.GetTotalRecord() > 0);
  }

  /** Somebody has called while no guide ran. Nobody shows who. */
  setTelephone(id: string): void {
    if (this.guid_id === 0) this._telephone_ids.push(id);
  }

  /** The player leaves the game. */
  dispose(): void {
    this.offAll();
    this.stopListening();
    timer.clearAll(this);
    app.uiRoot?.unlisten(UIEvent.PAGE_OPEN_CLOSE, this, this.UIClose);
    this.scope.end();
    this.assets.clear();
    freeInput();
  }

  /** The first guide, or where the player has left off: as soon as both he and his data are there. */
  private begin(): void {
    if (!this.is_open || this._is_init || !this.isEntered || !this.isDataThere) return;
    this._is_init = true;
    const player = app.player;
    const hasRecord = player.GetTotalRecord() > 0;
    if (!hasRecord && !player.GetPlayerBit(PlayerData.BIT_GUIDE_STAR)) {
      this.startGuide(GUID_CREAT);
      return;
    }
    // He may have left between his first artist and the end of the guide, which cannot go on.
    if (!this.isComplete(GUID_CREAT)) app.network.call_complete_yindao(GUID_CREAT, 0, 0);
    this.isFounded = true;
    this.is_over = this.isComplete(GUID_LUZHI);
    holdInput(RETURN);
    timer.once(RETURN, this, this.findFirstYinDao);
    if (this.is_over && hasRecord) this.updataQuest();
  }

  private findFirstYinDao(): void {
    freeInput();
    if (this.is_over && app.player.GetTotalRecord() > 0) return;
    // There is nothing to point at before the main screen is there.
    if (!app.uiRoot.HUD.getPage(PageId.HUD_PAGE)?.view) {
      timer.once(LOOK_EVERY, this, this.findFirstYinDao);
      return;
    }
    app.uiRoot.general.closeAll();
    this.startGuide(GUID_LUZHI);
  }

  /** The server has marked a guide as complete. */
  private updataYinDaoCallBack(): void {
    const { guid_id: id } = this;
    if (id < GUID_LUZHI && this.isComplete(id)) {
      this.run.id = id + 1;
      this.startGuide(id + 1);
    }
    this.is_over = this.isComplete(GUID_LUZHI);
    if (this.is_over && app.player.GetTotalRecord() > 0) {
      app.uiRoot.top.close(PageId.LOCK_MASK);
      this.updataQuest();
    }
    this.checkSysOpen();
  }

  /** A page begins to open, or has closed. */
  private UIClose(layer: PageLayer, page: number, kind: number): void {
    const { general, top } = app.uiRoot;
    const isOpening = kind === PageState.OPENED;
    if (isOpening && page === PageId.BUILDING_UP_PAGE) {
      top.close(PageId.LOCK_MASK);
      if (this.guid_id === GUID_LUZHI && this.guid_step === 0) timer.once(100, this, this.runGuideStep);
    }
    if (this.run.step) {
      const meaning = this.run.hear(page, isOpening, layer === general);
      if (meaning === 'complete') this.clearMask();
      else if (meaning === 'goOn') this.runGuideStep();
      else if (meaning === 'wait') this.waitForPage();
      if (!isOpening) this.comeBack();
      return;
    }
    if (!this.hud_pk_target && !passing.includes(page)) top.close(PageId.LOCK_MASK);
    if (!isOpening) this.comeBack();
  }
}
