/*
 * Draws one prize on its rope: its picture, quality, ice and animations. The figure decides
 * nothing itself; it is told its place, state and frost through the PrizeShow methods. One view
 * serves many prizes, as init dresses it and adds it to the layer and clear takes it off again.
 * The idle swing is the resting state, to which the other animations return unless the prize is
 * frozen.
 */
import type { PointData } from 'pixi.js';
import { app } from '../../../core/app';
import { SoundMgr } from '../../../core/assets/SoundMgr';
import { StringUtil } from '../../../core/text/StringUtil';
import { type Box, EngineEvent } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getArtistRateImg } from '../../../ui/display/pictures';
import { createPageView } from '../../../ui/page/createPageView';
import { ViewHelper } from '../../../ui/page/tools/ViewHelper';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { type LineNumber, lines } from './lines';
import { type PrizeRow, type PrizeShow, ShootingPrize } from './ShootingPrize';

/** Where the icon hangs on its hook. */
const ICON = { x: 67.5, y: 79 };

/** Shows a prize that rides along a rope. */
export class PrizeFigure implements PrizeShow {
  private readonly view = createPageView('component.YouXiZhongXinT_WPUI');
  private isFrozen = false;

  constructor(private readonly layer: Box) {
    const { jizhong, jiluo } = this.view;
    // Both play once, and their end brings the idle swing back.
    for (const animation of [jizhong, jiluo]) animation.on(EngineEvent.STOPPED, this, this.swing);
  }

  init(gameType: number, line: LineNumber, { reward_goods }: PrizeRow): void {
    const { view, layer } = this;
    const item = TemplateStore.getItemTempById(reward_goods);
    // On a mirrored line only the base and the ice are flipped; the icon keeps its direction.
    const side = lines[line].isMirrored ? -1 : 1;
    view.image_ItemBottom.scaleX = view.image_Freeze.scaleX = side;
    view.image_ItemBottom.skin = StringUtil.substitute(
      `${AssetPath.ui}youxizhongxin/tu_di2_{0}.png`,
      gameType,
    );
    for (const animation of [view.jizhong, view.jiluo]) animation.gotoAndStop(0);
    this.freeze(false);
    view.image_ItemIcon.skin = `${AssetPath.icon}${item?.icon}.png`;
    // Angle, alpha and place are set again so that a figure used before starts with its icon
    // upright, opaque and on the hook.
    view.image_ItemIcon.angle = 0;
    view.image_ItemIcon.alpha = 1;
    view.image_ItemIcon.position.set(ICON.x, ICON.y);
    view.image_quality.visible = !!item;
    if (item) view.image_quality.skin = getArtistRateImg(item.quality);
    layer.addChild(view);
  }

  place(x: number, y: number): void {
    this.view.position.set(x, y);
  }

  play(state: number, isFrozen: boolean): void {
    const { daiji, jizhong, jiluo } = this.view;
    // Stored first because swing reads it. The ice picture is not touched here; freeze does that.
    this.isFrozen = isFrozen;
    if (state === ShootingPrize.STATE_IDLE) {
      this.swing();
      return;
    }
    daiji.stop();
    // Any state other than idle and hit is played as the fall, with its sound.
    if (state === ShootingPrize.STATE_HIT) jizhong.play(0, false);
    else {
      jizhong.gotoAndStop(0);
      app.soundMgr.playSound(SoundMgr.SOUND_71);
      jiluo.play(0, false);
    }
  }

  freeze(isFrozen: boolean): void {
    this.isFrozen = isFrozen;
    this.view.image_Freeze.visible = isFrozen;
    if (isFrozen) this.view.daiji.stop();
    else this.swing();
  }

  /** Where a won item starts, as pages count it. */
  getFlyStart(): PointData {
    const { image_ItemIcon: icon } = this.view;
    // The middle of the icon in its own coordinates, (40, 30) for a picture of 80 by 60, converted
    // for the page.
    return ViewHelper.targetToPageView(icon, { x: icon.width / 2, y: icon.height / 2 });
  }

  clear(): void {
    const { view } = this;
    for (const animation of [view.daiji, view.jizhong, view.jiluo]) animation.stop();
    // Only detached, so init can add the same view again; destroy is what ends it.
    view.removeSelf();
  }

  destroy(): void {
    this.view.destroy();
  }

  private swing(): void {
    const { daiji } = this.view;
    // Leaves a running swing alone, so unfreezing a prize that already moves does not restart it.
    if (!this.isFrozen && !daiji.isPlaying) daiji.play();
  }
}
