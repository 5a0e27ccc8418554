/*
 * Sells the outfit of the current period and lets the player collect it after payment. Opening
 * checks the event's window, keeps its period, fills the view from the template rows and then
 * follows the player's gift bits. Those bits alone decide between the purchase box and the collect
 * button. Buying and claiming only send a request; the page changes when ActivePiFuBit does.
 */
import { app } from '../../../core/app';
import { EffectTable } from '../../../core/assets/EffectTable';
import { type Node, timer } from '../../../engine';
import { EventType, isRunning } from '../../../objects/global/timedEvents';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getArtistRateImg } from '../../../ui/display/pictures';
import { ArtistFigure } from '../../../ui/effects/ArtistFigure';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import { ItemTipGrid } from '../../../ui/page/cells/ItemTipGrid';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { buyForMoney } from '../../../ui/root/buyForMoney';
import { isGiftBought, isGiftTaken, skinGiftOf } from './skinGift';

/**
 * The outfit.type for which the bonus is written with a percent sign.
 */
const PERCENT = 1;
const FIGURE_SCALE = 1.6;
const FIGURE = { x: 135, y: 380 };
const LIGHTS_AFTER = 100;
const FLASH_EVERY = 1500;

type Effect = keyof typeof EffectTable;

/** An outfit for one artist, sold for real money, with some presents. */
export class ActivitySkinGiftPage extends PageBase {
  override readonly viewName = 'activity.PiFuLiBaoUI';
  protected override _asset = ['pifulibao', 'tongyong_huodong'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  /**
   * Kept from opening, so that a purchase looks up the same row that is on display even if the
   * event list changes meanwhile.
   */
  private _qishu = 0;
  private star!: ArtistFigure;
  private cells: readonly ItemTipGrid[] = [];
  private flashes: readonly EffectSprite[] = [];

  protected override onOpen(): void {
    const { view, scope } = this;
    const event = app.activityMgr.getYysdDataByType(EventType.PFLB);
    // An announced event already has a window, so its start is tested too. Leaving here comes
    // before the figure and cells exist, so there is nothing to clean up.
    if (!event || app.now < event.start_time) {
      app.showTip('活动未开启~');
      this.close();
      return;
    }
    this._qishu = event.parameter;
    this.star = view.image_ava.addChild(new ArtistFigure());
    this.cells = [view.view_item, view.view_item0, view.view_item1, view.view_item2].map(
      (cell) => new ItemTipGrid(cell, true, true),
    );
    // Registered before showGift, which may close the page, so that the figure and cells are
    // released in that case as well.
    scope.add(() => {
      for (const part of [this.star, ...this.cells]) part.destroy();
    });
    scope.watch(app.player, 'ActivePiFuBit', this.updateState);
    scope.tap(view.btn_buy, this.buy);
    scope.tap(view.btn_get, this.claim);
    if (!this.showGift()) return;
    this.updateState();
    timer.once(LIGHTS_AFTER, this, this.initEffect);
  }

  /**
   * Fills the view, or closes the page and returns false when the period has no gift or no outfit;
   * onOpen then starts neither state nor lights.
   */
  private showGift(): boolean {
    const { view, cells } = this;
    const found = skinGiftOf(this._qishu);
    if (!found) {
      app.showTip('数据异常~');
      this.close();
      return false;
    }
    const { gift, outfit } = found;
    const { POSE } = ArtistFigure;
    // The template holds a percentage: 80 becomes 0.8 * 1.6 = 1.28.
    const scale = (outfit.scale / 100) * FIGURE_SCALE;
    this.star.loadSkeleton(gift.yr_id, FIGURE.x, FIGURE.y, false, POSE, true, outfit.figure, scale);
    const artist = TemplateStore.getArtistTempById(gift.yr_id);
    view.txt_star.text = view.txt_star_di.text = artist?.name ?? gift.name;
    view.image_face.skin = `${AssetPath.icon}${outfit.icon}.png`;
    if (artist) view.image_quality.skin = getArtistRateImg(artist.quality);
    // The skill stands before the bar and the other effect after it. Without a bar the whole text
    // is the skill and the effect stays empty.
    const [skill = '', effect = ''] = outfit.describe.split('|');
    view.label_skin_name.text = outfit.name;
    // An add of 5 reads 5% for type 1 and plain 5 for another type.
    view.label_effect0.innerHTML = `全属性增加${outfit.add}${outfit.type === PERCENT ? '%' : ''}`;
    view.label_effect1.innerHTML = `解锁技能：${skill}`;
    view.label_effect2.innerHTML = effect;
    cells.forEach((cell, i) => {
      // The reward is a flat list of item and count in turn. With six entries, cells 0 to 2 read
      // the pairs at 0, 2 and 4, and cell 3 is hidden because 6 < 6 fails.
      cell.viewUI.visible = 2 * i < gift.reward.length;
      cell.setData(gift.reward[2 * i], gift.reward[2 * i + 1]);
    });
    view.label_old_prive.text = `原价：${gift.price}`;
    view.clip_price.text = `¥${gift.pay}`;
    return true;
  }

  private updateState(): void {
    const { box_buy, btn_get } = this.view;
    // Stays after collecting too, with another picture, so the purchase box doesn't come back.
    btn_get.visible = isGiftBought() || isGiftTaken();
    box_buy.visible = !btn_get.visible;
    btn_get.skin = `${AssetPath.ui}tongyong_huodong/${isGiftTaken() ? 'btn_ylq' : 'btn_lq'}.png`;
  }

  private buy(): void {
    const found = skinGiftOf(this._qishu);
    if (!found) return;
    const { gift, outfit } = found;
    // An outfit leaves the bag for the wardrobe.
    const isOwned =
      app.player.GetStarClotheBit(outfit.id) || app.itemMgr.getMaterialCount(outfit.wupin_id) > 0;
    // Tested before the end of the event, so an owner gets this answer even when the event is
    // over.
    if (isOwned) app.showTip('您已经获得过该皮肤了哦~');
    // What is paid for must still be there.
    else if (!isRunning(EventType.PFLB)) app.showTip('活动已结束');
    else buyForMoney(gift.pay_id, gift.id);
  }

  private claim(): void {
    // The taken bit is tested first because the bought bit may still be set beside it.
    if (isGiftTaken()) app.showTip('已领取~');
    else if (isGiftBought()) app.network.call_acs_pflb();
  }

  // Lights.

  private initEffect(): void {
    const { view } = this;
    const around: readonly (readonly [place: Node, effect: Effect, isLight?: boolean])[] = [
      [view.image_bg, 'EFFECT_ACT_PFLB_LEFT'],
      [view.image_bg, 'EFFECT_ACT_PFLB_CENTRE'],
      [view.image_bg, 'EFFECT_ACT_PFLB_RIGHT'],
      [view.image_title, 'EFFECT_ACT_PFLB_TITLE'],
      [view.image_title, 'EFFECT_ACT_PFLB_STAR', true],
      [view.box_audio, 'EFFECT_ACT_PFLB_AUDIO_SHOW'],
      [view.image_stage, 'EFFECT_ACT_PFLB_STAGE'],
      [view.btn_buy, 'EFFECT_ACT_BTN0'],
    ];
    for (const [place, effect, isLight] of around) this.shine(place, effect, isLight).play(true);
    // One effect serves both sides: a horizontal scale of -1 mirrors the second.
    this.flashes = [1, -1].map((side) => {
      const flash = this.shine(view.image_info_bg, 'EFFECT_ACT_PARALLEL_LIGHT', true);
      flash.scale.x = side;
      flash.alpha = 0.5;
      return flash;
    });
    // Played now, as the loop's first turn comes only after 1500 ms.
    this.flash();
    timer.loop(FLASH_EVERY, this, this.flash);
  }

  /** An effect in the middle of a control. */
  private shine(place: Node, effect: Effect, isLight = false): EffectSprite {
    const light = place.addChild(new EffectSprite(EffectTable[effect], true));
    // A control of 200 by 80 gets its effect at 100, 40.
    light.position.set(place.width / 2, place.height / 2);
    if (isLight) light.blendMode = 'add';
    // Cleanup is registered here, so callers needn't destroy what they get.
    this.scope.add(() => light.destroy());
    return light;
  }

  private flash(): void {
    for (const flash of this.flashes) flash.play();
  }
}
