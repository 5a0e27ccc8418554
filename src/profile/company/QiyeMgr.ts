import { app } from '../../core/app';
import { EventDispatcher } from '../../engine/events/EventDispatcher';
import { timer } from '../../engine/time/Timer';
import { watchFields } from '../../objects/fields/watchFields';
import { PlayerData } from '../../objects/player/PlayerData';
import type { BinLogStru } from '../../objects/sync/BinLogStru';
import { SyncEvent } from '../../objects/sync/SyncEvent';
import { TemplateStore } from '../../templates/TemplateStore';
import { PageId } from '../../ui/registry/PageId';
import { PageState, UIEvent } from '../../ui/registry/UIEvent';
import { isGuided } from '../../ui/root/gates';
import { CompanyScale } from './CompanyScale';

const { PLAYERDATA_INT_COMPANY_POLICY_ID } = PlayerData;
const POLICY_SLOTS = Array.from({ length: 8 }, (_, i) => PLAYERDATA_INT_COMPANY_POLICY_ID + i);

/** What the secretary says when the company moves. */
const MOVING_TALK = [165, 166, 167];
const MOVING_PAUSE = 300;
/** While it runs, the guide shows the new premises itself. */
const GUIDE_NEW_SCENE = 130;

/** The last challenge, until its result has been shown. */
const Fight = { NONE: 0, BOSS: 1, ABILITY: 2 } as const;

/** Leads the player through what follows when his company has grown. */
export class QiyeMgr extends CompanyScale {
  /** An event of `handel`: the company moves to larger premises. */
  static readonly SCENE_LV = 'scene_lv';

  readonly handel = new EventDispatcher();
  private knownScene = 0;
  private fight: number = Fight.NONE;
  private award: readonly number[] = [];
  private newPolicy = 0;
  private player: PlayerData | undefined;
  private endWatch: (() => void) | undefined;

  /** The player has entered the game. */
  init(): void {
    this.player = app.player;
    this.knownScene = this.sceneLv;
    for (const slot of POLICY_SLOTS) this.player.AddListen(slot, this, this.onPolicies);
    this.endWatch = watchFields(this.player, ['CompanyScale'], this, this.updataQiYeGMLv);
    app.uiRoot.listen(UIEvent.PAGE_OPEN_CLOSE, this, this.UIClose);
  }

  /** The player leaves the game. */
  dispose(): void {
    for (const slot of POLICY_SLOTS) this.player?.removeListene(slot, this, this.onPolicies);
    this.endWatch?.();
    app.uiRoot?.unlisten(UIEvent.PAGE_OPEN_CLOSE, this, this.UIClose);
    timer.clearAll(this);
    this.handel.offAll();
  }

  /** Remembers a challenge that has been fought: 1 against a boss, with the reward, or 2 of abilities. */
  qiyeBossData(fight: number, award: readonly number[]): void {
    this.fight = fight;
    this.award = award;
  }

  /** The policy that has come last, once. */
  getNewPolicyId(): number {
    const policy = this.newPolicy;
    this.newPolicy = 0;
    return policy;
  }

  private onPolicies({ typ, opt, index, value, old_value }: BinLogStru): void {
    const isBit = typ === SyncEvent.TYPE_BIT;
    const added = isBit ? (opt === SyncEvent.OPT_SET ? 1 << value : 0) : value & ~old_value;
    if (added !== 0)
      this.newPolicy = 32 * (index - PLAYERDATA_INT_COMPANY_POLICY_ID) + 32 - Math.clz32(added);
  }

  // A larger scale.

  private updataQiYeGMLv(): void {
    if (this.player!.GetCompanyScale() <= 1) return;
    const { general } = app.uiRoot;
    if (this.sceneLv !== this.knownScene) {
      this.knownScene = this.sceneLv;
      this.move();
      return;
    }
    const held = general.getPage(PageId.STAGE_LEVELUP_PAGE);
    // One that still loads reads the scale when it opens.
    if (held?.view) held.updataInfo();
    else app.open(PageId.STAGE_LEVELUP_PAGE, true);
  }

  /** The company gets larger premises. */
  private async move(): Promise<void> {
    const { general } = app.uiRoot;
    general.closeAll();
    await general.openAndWait(PageId.NPC_TALK_PAGE, (page) => page.setData(MOVING_TALK));
    await general.openAndWait(PageId.FANG_CHAN_ZHENG);
    this.handel.event(QiyeMgr.SCENE_LV, '');
    timer.once(MOVING_PAUSE, this, this.changeScene);
  }

  private changeScene(): void {
    app.gameMgr.changeMap(Math.max(this.sceneLv - 1, 0));
    if (!isGuided(GUIDE_NEW_SCENE)) timer.once(MOVING_PAUSE, this, this.canChangePhoto);
  }

  /** Somebody calls and offers the player a better picture of himself. */
  private async canChangePhoto(): Promise<void> {
    const scale = this.player!.GetCompanyScale();
    if (!this.getChangePhotoInfo(scale)) return;
    const { general } = app.uiRoot;
    const call = TemplateStore.getQiyeTempById(scale)?.phone ?? 0;
    await general.openAndWait(PageId.TELEPHONE_TALK, (page) => page.setData(call));
    general.open(PageId.CHANGE_PHOTO);
  }

  /** After a challenge: its reward, then the larger scale, then a new policy. */
  private UIClose(_layer: unknown, pageId: number, state: number): void {
    if (state !== PageState.CLOSED) return;
    const { general } = app.uiRoot;
    const hasResult = pageId === PageId.SHANGYEYANCHU_BATTLE_RESULT;
    if (hasResult && this.fight === Fight.BOSS) {
      const hasAward = this.award.length > 0;
      this.qiyeBossData(Fight.NONE, []);
      if (hasAward) general.open(PageId.QIYE_GUIMO_BOSS_REWARD);
    } else if (pageId === PageId.QIYE_GUIMO_BOSS_REWARD || (hasResult && this.fight === Fight.ABILITY)) {
      this.qiyeBossData(Fight.NONE, []);
      if (this.isCanTiSheng) general.open(PageId.STAGE_LEVELUP_PAGE);
    } else if (pageId === PageId.STAGE_LEVELUP_PAGE && this.newPolicy > 0) {
      const policy = this.getNewPolicyId();
      app.open(PageId.QIYE_NEW_POLICY, policy);
    }
  }
}
