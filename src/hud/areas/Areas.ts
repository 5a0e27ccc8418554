import { app } from '../../core/app';
import { EffectTable } from '../../core/assets/EffectTable';
import { SoundMgr } from '../../core/assets/SoundMgr';
import { timer } from '../../engine';
import { CityMap } from '../../map/CityMap';
import { QiyeMgr } from '../../profile/company/QiyeMgr';
import { ArtistFigure } from '../../ui/effects/ArtistFigure';
import { EffectSprite } from '../../ui/effects/EffectSprite';
import { isOpen } from '../../ui/root/gates';
import { HudPart } from '../HudPart';
import { areaLocks, companyLocks } from './locks';

const COMPANY = 0;
const PARK = 1;
const INTERNATIONAL = 2;

/** The clouds hide the screen before the area changes. */
const CLOUDS_CLOSED = 300;
const CLOUDS_GONE = 5000;
/** How long the ways between the areas rest after a change. */
const REST = 600;

/** The company with its map, the park and the international area: one of them is shown. */
export class Areas extends HudPart {
  private _curArea = COMPANY;
  private clouds: EffectSprite | undefined;
  private host: ArtistFigure | undefined;
  /** The host of the park greets the player once. */
  private _is_hud_play = false;

  override open(): void {
    const { qiyeMgr, mapManager } = app;
    this.scope.listen(qiyeMgr.handel, QiyeMgr.SCENE_LV, this.playClouds);
    this.scope.listen(mapManager, CityMap.CLICK_BUILDING, this.forgetHint);
  }

  /** Whether the player looks at his company. */
  get _isScene(): boolean {
    return this._curArea === COMPANY;
  }

  gotoYuanQu(): void {
    this.leaveFor(PARK);
  }
  gotoGuoJi(): void {
    this.leaveFor(INTERNATIONAL);
  }

  goBackCompany(): void {
    if (this._isScene) return;
    this.change(COMPANY);
    app.soundMgr.playSound(SoundMgr.SOUND_45);
  }

  private leaveFor(area: number): void {
    if (area === this._curArea) return;
    this.change(area);
    app.soundMgr.playSound(SoundMgr.SOUND_46);
  }

  private change(area: number): void {
    this._curArea = area;
    app.uiRoot.is_scene = this._isScene;
    this.playClouds();
    timer.once(CLOUDS_CLOSED, this, this.showCompany);
  }

  /** Clouds pass over the screen, also when the company moves. */
  playClouds(): void {
    if (!this.clouds) {
      this.clouds = new EffectSprite(EffectTable.HUD_GC);
      this.clouds.scale.set(2.86);
      this.clouds.position.set(0, -150);
    }
    this.view.box_yun.addChild(this.clouds);
    this.clouds.play();
    timer.once(CLOUDS_GONE, this, this.removeClouds);
  }

  private removeClouds(): void {
    this.clouds?.destroy();
    this.clouds = undefined;
  }

  /** Shows the area that the player has gone to. */
  showCompany(): void {
    const { view, _curArea: area, _isScene: isCompany } = this;
    if (!isCompany) app.uiRoot.closeHudEnter();
    if (app.mainScene) app.mainScene.visible = isCompany;
    for (const node of [view.box_right1, view.box_gs]) node.visible = isCompany;
    for (const node of [
      view.box_yq,
      view.box_effect,
      view.btn_yq,
      view.btn_gj,
      view.image_select,
      view.box_back,
    ])
      node.visible = !isCompany;
    for (const node of [view.image_back, view.box_name]) node.visible = area === PARK;
    for (const node of [view.image_back1, view.box_name1]) node.visible = area === INTERNATIONAL;
    this.rest(true);
    timer.once(REST, this, this.rest, [false]);
    this.hud.edges.arrange();
    if (isCompany) return;
    view.image_select.position.set(area === PARK ? 538 : 648, 80);
    this.updateUnlock();
    if (area === PARK) this.showHost();
    else this.host?.clear();
  }

  /** The player has found a way himself. */
  private forgetHint(): void {
    this.hud.clearGuideEffect();
  }

  private rest(isResting: boolean): void {
    const { btn_LuZhi, btn_back_gs } = this.view;
    btn_LuZhi.mouseEnabled = !isResting;
    btn_back_gs.mouseEnabled = !isResting;
  }

  private showHost(): void {
    this.host ??= this.view.box_effect.addChild(new ArtistFigure());
    const action = this._is_hud_play ? ArtistFigure.STAND : ArtistFigure.POSE;
    this.host.loadSkeleton(0, 348, 1429, false, action, false, 'Hud', 1);
    this._is_hud_play = true;
  }

  /** Shows which ways are open to the player. */
  updateUnlock(): void {
    const { view } = this;
    for (const [system, name] of areaLocks) {
      const isUnlocked = isOpen(system);
      view[`box_lock_${name}`].visible = !isUnlocked;
      view[`image_name_${name}`].visible = isUnlocked;
    }
    for (const [system, name] of companyLocks) view[name].gray = !isOpen(system);
    view.box_syo.visible = !!app.guideMgr.getSystemOpen().length;
  }
}
