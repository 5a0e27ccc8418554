/*
 * Lists the privilege packs and explains one of them in a small bubble. The list is set again when
 * the player's privilege times change. The bubble is opened by an event of the activity manager
 * that brings the id and the place, and it goes away after a while or on a tap. Bubble and tap
 * area are shown and hidden together.
 */
import { app } from '../../../core/app';
import { timer, tween } from '../../../engine';
import { WXTool } from '../../../net/WXTool';
import { ActivityData } from '../../../objects/player/ActivityData';
import { PageBase } from '../../../ui/page/PageBase';
import { slideInCells } from '../../../ui/page/services/slideInCells';
import { AssetPath } from '../../../ui/registry/AssetPath';
import type { ActivityRow } from '../../activity/ActivityTimeRecord';
import { showPurchase } from '../purchase/showPurchase';
import { PrivilegePackRow } from './PrivilegePackRow';

/**
 * Milliseconds that the bubble stays if nobody taps.
 */
const TIP_TIME = 3000;

/** Lasting privileges, each with a reward. */
export class GiftsPrivilegePage extends PageBase {
  override readonly viewName = 'activity.LiBaoRuKou_TQLBUI';
  protected override _asset = ['tequanlibao', 'tongyong_huodong'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  protected override _isTweenOpen = false;

  protected override init(): void {
    // Hidden from the start, until the first event asks for it.
    this.hideTip();
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    this.initMoneyView();
    view.txt_time.text = '';
    view.list.itemRender = PrivilegePackRow;
    this.showPacks();
    // Comes after showPacks, so the list already has its rows when they slide in.
    scope.add(slideInCells(view.list, 200, 80));
    scope.watch(app.player, 'PrivilegeGiftTime', this.refreshSoon);
    scope.listen(app.wxTool.handel, WXTool.EVENT_RECHARGE_SUCCESS, showPurchase);
    scope.listen(app.activityMgr, ActivityData.EVENT_CLICK_PRIVILEGE_TIPS, this.showTip);
    scope.tap(view.box_click, this.hideTip);
    // Closing the page may cut off the growing bubble, whose tween must not run on.
    scope.add(() => tween.clearAll(view.box_tip));
  }

  private get packs(): readonly ActivityRow[] {
    return app.activityMgr.getActivityInfoByType(ActivityData.ACT_TYPE_TQLB)?.temp ?? [];
  }

  private refreshSoon(): void {
    timer.callLater(this, this.showPacks);
  }
  private showPacks(): void {
    this.view.list.array = this.packs;
  }

  /** Explains a privilege beside its picture. */
  private showTip(id: number, place: { x: number; y: number }): void {
    // An id that is not among the current packs shows nothing.
    const pack = this.packs.find((one) => one.id === id);
    if (!pack) return;
    const { box_click, box_tip, txt_name, txt_desc } = this.view;
    txt_name.text = pack.name;
    txt_desc.text = pack.tip;
    // A position is measured within the parent, so the given point is converted to the parent's
    // coordinates first.
    box_tip.position.copyFrom(box_tip.parent!.toLocal(place));
    box_tip.visible = box_click.visible = true;
    // Grows from nothing; the easing backOut goes slightly past full size and settles back.
    box_tip.scaleBoth(0);
    // Another request can come while the bubble still grows, and two tweens would pull at the same
    // scale.
    tween.clearAll(box_tip);
    tween.to(box_tip, { scaleX: 1, scaleY: 1 }, 200, 'backOut');
    timer.once(TIP_TIME, this, this.hideTip);
  }

  private hideTip(): void {
    this.view.box_tip.visible = this.view.box_click.visible = false;
  }
}
