/*
 * Runs the chest in the scale panel: it fetches the daily award, or previews it once it has been
 * taken. The player bit for the day is the only state, and both the look of the chest and the
 * effect of a tap follow from it. The constructor starts watching and draws the chest at once, and
 * close has to be called to end that.
 */
import { app } from '../../core/app';
import { timer, tween } from '../../engine';
import { PlayerData } from '../../objects/player/PlayerData';
import { TemplateStore } from '../../templates/TemplateStore';
import { Scope } from '../../ui/page/Scope';
import { RewardRow } from '../../ui/page/services/RewardRow';
import { AssetPath } from '../../ui/registry/AssetPath';
import type { ScaleView } from './ScaleChallenge';

const { BIT_IS_JIEQU_DAYS } = PlayerData;
const AWARDS = 6;
const PREVIEW_TIME = 2000;

/** The chest that the district sends every day. Once it has been taken, a tap shows what was in it. */
export class DailyChest {
  private readonly scope = new Scope(this);
  private readonly awards: RewardRow;

  constructor(private readonly view: ScaleView) {
    const player = app.player;
    this.awards = new RewardRow(view, 'view_award{0}', 0, AWARDS);
    // Watches just this one bit, so other player bits do not redraw the chest.
    this.scope.watch(player, 'PlayerBit', this.show, BIT_IS_JIEQU_DAYS);
    this.scope.tap(view.img_chest, this.tap);
    this.show();
  }

  /**
   * The panel's view outlives this object, so the preview, the animation and the awards are put
   * back by hand.
   */
  close(): void {
    this.scope.end();
    this.hide();
    this.view.wei.stop();
    this.awards.clear();
  }

  private get isTaken(): boolean {
    return app.player.GetPlayerBit(BIT_IS_JIEQU_DAYS);
  }

  private show(): void {
    const { img_chest, wei } = this.view;
    img_chest.skin = `${AssetPath.ui}baoxiang/tu_bx2${this.isTaken ? '_1' : ''}.png`;
    // The animation loops only while the chest is waiting to be taken.
    if (this.isTaken) wei.gotoAndStop(0);
    else wei.play(0, true);
  }

  private tap(): void {
    const { box_preview } = this.view;
    if (!this.isTaken) {
      // Nothing changes here yet: the chest is redrawn when the player bit changes.
      app.network.call_jiequ_daily_award();
      return;
    }
    // Further taps during a preview are ignored, or they would restart the growth and add another
    // timer.
    if (box_preview.visible) return;
    const scale = app.player.GetCompanyScale();
    // The preview goes by the scale at the moment of the tap. Without a row it has no awards.
    this.awards.update(TemplateStore.getQiye_zongheTempById(scale)?.daily_award ?? []);
    box_preview.visible = true;
    // Starts from nothing, so that the tween has something to grow from.
    box_preview.scaleBoth(0);
    tween.to(box_preview, { scaleX: 1, scaleY: 1 }, 200);
    timer.once(PREVIEW_TIME, this, this.hide);
  }

  private hide(): void {
    const { box_preview } = this.view;
    // Ends a growth that is still running, so that it does not go on changing the hidden box.
    tween.clearAll(box_preview);
    box_preview.visible = false;
  }
}
