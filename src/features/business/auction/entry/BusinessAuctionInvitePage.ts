/*
 * Shows either the invitation letter or the progress towards one, as isJoinAuction decides once on
 * opening. With an invitation the way leads to the exchange page, provided the department has
 * staff; without one it leads to the brand page through an alert. Nothing here listens for
 * changes, so the figures are those of the moment of opening.
 */
import { app } from '../../../../core/app';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { PageBase } from '../../../../ui/page/PageBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { BuildingId } from '../../../../ui/registry/BuildingId';
import { PageId } from '../../../../ui/registry/PageId';
import { SystemId } from '../../../../ui/registry/SystemId';
import { showRules } from '../../../../ui/root/showRules';
import { AUCTION_RULES, writeInvitation } from './invitation';

const TEXT =
  '每次完成品牌代言会提升一定的品牌影响力，当影响力在市场上达到一定值时会收到来自其他公司准备的竞拍邀请，每次竞拍可能出现的拍品不同，拍卖拍品所需的货币可在入场前使用钞票兑换！';

/** The invitation to an auction or, while there is none, how far the company is from one. */
export class BusinessAuctionInvitePage extends PageBase {
  override readonly viewName = 'JingPai_YQUI';
  protected override _asset = ['shangwubu_jp', 'shangwubu_jpwp'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  protected override _isTweenOpen = false;

  protected override onOpen(): void {
    const { view, scope } = this;
    const isInvited = app.businessMgr.isJoinAuction();
    view.box_invite.visible = isInvited;
    view.box_pro.visible = !isInvited;
    if (isInvited) writeInvitation(view);
    else this.showProgress();
    scope.tap(view.btn_rule, showRules, [AUCTION_RULES]);
    scope.tap(view.btn_go, this.go);
    scope.tap(view.btn_up, this.raise);
  }

  protected override onClose(): void {
    app.uiRoot.top.close(PageId.LOCK_MASK);
  }

  private showProgress(): void {
    const { image_pro: bar, txt_pro, txt_desc } = this.view;
    const impact = app.businessMgr.getSwblmpact();
    const needed = TemplateStore.getBusiness_configTempById(1)?.lmpact ?? 0;
    // A needed influence of 0 counts as reached, which also avoids dividing by zero. With 300 of
    // 1200 the part is 0.25, and anything above the goal stays at 1.
    const part = needed > 0 ? Math.min(impact / needed, 1) : 1;
    // Scales the width that the bar has at this moment, so it is meant to run once for each view:
    // 400 becomes 100 at a part of 0.25. The bar keeps at least a width of 1.
    bar.width = Math.max(bar.width * part, 1);
    txt_pro.text = `${impact}/${needed}`;
    txt_desc.text = TEXT;
  }

  private go(): void {
    const hasStaff = app.staffMgr.getStaffsByPost(BuildingId.BUILD_TUIGUANG).length > 0;
    if (hasStaff) this.openOtherPage(PageId.BUSINESS_AUCTION_CMDH_PAGE);
    else app.showTip('部门没有员工，快去招募吧');
  }

  private raise(): void {
    if (!app.guideMgr.getSysopen(SystemId.SYS_TUIGUANG)) return;
    const { general } = app.uiRoot;
    app.uiRoot.alert(
      '当前影响力不足未收到邀请，可通过品牌代言提升~',
      () => general.open(PageId.BUSINESS_MAIN_PAGE),
      '前往提升',
    );
    this.close();
  }
}
