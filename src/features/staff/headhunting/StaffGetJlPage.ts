/*
 * Shows one candidate and lets the player choose what happens next. setData supplies the
 * candidate, the interviewers and their ability; opening fills the card, keeps the price coloured
 * as diamonds change, and ties the three buttons to their methods. Searching again and giving up
 * each send a request, while taking somebody sends none.
 */
import { app } from '../../../core/app';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { showPrice } from '../../../ui/popups/purchase/showPrice';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { StaffCard } from '../widgets/StaffCard';

/** The papers of somebody who could come: the player takes him, looks on, or gives up. */
export class StaffGetJlPage extends PageBase {
  override readonly viewName = 'YuanGong_GRJLUI';
  protected override _asset = [`${AssetPath.atlas_ui}yuangong.atlas`];
  private id = 0;
  /**
   * Null when nobody interviewed; then no success page follows.
   */
  private interviewers: readonly number[] | null = null;
  private ability = 0;

  setData(id: number, interviewers: readonly number[] | null, ability: number): void {
    this.id = id;
    this.interviewers = interviewers;
    this.ability = ability;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const card = new StaffCard(view.view_jl);
    card.setData(this.id, true);
    // The card is created here, so its cleanup is tied to the scope of this page.
    scope.add(() => card.clear());
    this.updateCost();
    scope.watch(app.player, 'Diamond', this.updateCost);
    scope.tap(view.btn_again, this.lookOn);
    scope.tap(view.btn_sure, this.take);
    scope.tap(view.btn_give_up, this.giveUp);
  }

  private get cost(): readonly number[] {
    // Without a config row the price is empty instead of failing here.
    return TemplateStore.getStaff_configTempById(1)?.lt_cost ?? [];
  }

  private updateCost(): void {
    showPrice(this.view.img_type, this.view.lab_cost, this.cost);
  }

  private lookOn(): void {
    // If this check fails the page stays open, and the player can still choose otherwise.
    if (!app.itemMgr.checkItemCount(this.cost)) return;
    app.network.call_staff_task_zhaomu(JSON.stringify(this.interviewers));
    this.close();
  }

  private take(): void {
    const { interviewers, ability } = this;
    // The success page opens only if interviewers took part and there is progress to show.
    if (interviewers && app.player.GetStaffRecruitJinDu() > 0)
      app.open(PageId.STAFF_EMPLOY_SUCCESS, interviewers, ability);
    this.close();
  }

  private giveUp(): void {
    app.network.call_staff_task_giveup();
    this.close();
  }
}
