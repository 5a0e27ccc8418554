/*
 * Asks whether to go on to the upgrade page, with a box to tick against more reminders today.
 * Agreeing opens that page and closes this one. The tick is read only in onClose, so it counts
 * however the page is left.
 */
import { app } from '../../../core/app';
import { ClientData } from '../../../core/platform/ClientData';
import { HtmlTextHelper } from '../../../ui/display/HtmlTextHelper';
import { PageBase } from '../../../ui/page/PageBase';
import { PageId } from '../../../ui/registry/PageId';
import { openPage } from '../../../ui/root/openPage';

/** Reminds the player that his team can rise, unless he has had enough of it for today. */
export class CarRacingUpgradeTipPage extends PageBase {
  override readonly viewName = 'Tips_1UI';

  protected override onOpen(): void {
    const { view, scope } = this;
    HtmlTextHelper.setHtmlText(view.lb_content, '恭喜当前竞技分已达到要求，是否前往提升段位？');
    view.label_limit.text = '勾选后今日将不再弹出该提示';
    view.label_limit.visible = view.checkBox.visible = true;
    // Each opening starts without a tick, otherwise an untouched box could store a time in
    // onClose.
    view.checkBox.selected = false;
    view.btn_next.visible = view.btn_receive.visible = false;
    scope.tap(view.btn_sure, this.confirm);
  }

  protected override onClose(): void {
    if (!this.view.checkBox.selected) return;
    const { clientDataRemoteMgr, sync } = app;
    // Server time, cut to a whole number because it goes into an integer field.
    const now = Math.floor(sync.serverTimeBys);
    clientDataRemoteMgr.setIntFieldData(ClientData.CLIENTDATA_RACING_TIPS_TIME, now);
    clientDataRemoteMgr.event(ClientData.EVENT_UPDATE_FLAG);
  }

  private confirm(): void {
    openPage(PageId.CAR_RACING_UPGRADE_INFO);
    this.close();
  }
}
