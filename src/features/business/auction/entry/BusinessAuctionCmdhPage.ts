/*
 * Lets the player pick one employee, previews what that employee's exchange costs and yields, and
 * asks the server to start the auction. The chosen id stays 0 until the staff picker answers
 * through staffChoice, and showChoice redraws the whole page from it. Confirming checks the cost,
 * notes the payment and sends the request. The page then waits for the manager's change event and
 * moves on to the auction room once there are lots.
 */
import { app } from '../../../../core/app';
import { readList } from '../../../../core/readJson';
import { TextHelper } from '../../../../core/text/TextHelper';
import type { Image, Label } from '../../../../engine';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { getItemIcon } from '../../../../ui/display/pictures';
import { PageBase } from '../../../../ui/page/PageBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { PageId } from '../../../../ui/registry/PageId';
import { STAFF_SELECT, staffChoice } from '../../../staff/staffChoice';
import { StaffTask } from '../../../staff/staffRows';
import { BusinessMgr } from '../../BusinessMgr';

const { ui, icon, atlas_ui } = AssetPath;
/**
 * The icon for this id is built straight from the number in showAmount, while other ids go through
 * getItemIcon.
 */
const ACTION_POINTS = 17;

/** Somebody of the department turns banknotes into chips, and with them the player enters the auction. */
export class BusinessAuctionCmdhPage extends PageBase {
  override readonly viewName = 'JingPai_CMDHUI';
  protected override _asset = [`${atlas_ui}shangwubu_jp.atlas`];
  /** Who changes the money, 0 for nobody yet. */
  private staff = 0;
  /**
   * staffChoice does not belong to this page, so an answer counts only between opening the picker
   * here and the callback that ends it.
   */
  private isChoosing = false;
  /** Chips are paid once, however often the button is tapped. */
  private readonly entering = this.scope.asking();
  /** From then on lots open the room, however late they come: they are paid for. */
  private hasPaid = false;

  protected override onOpen(): void {
    const { view, scope } = this;
    scope.tap(view.box_staff, this.choose);
    scope.tap(view.btn_sure, this.exchange);
    scope.listen(staffChoice, STAFF_SELECT, this.onChosen);
    scope.listen(app.businessMgr.handel, BusinessMgr.BUSINESS_CHANGED, this.onLots);
    this.showChoice();
  }

  private showChoice(): void {
    const { view } = this;
    const temp = TemplateStore.getStaffTempById(this.staff);
    // Without a template for the chosen id the page asks for a choice, and hides the amounts and
    // the confirm button.
    view.image_add.visible = view.box_tip.visible = !temp;
    view.box_exchange.visible = view.image_staff.visible = view.btn_sure.visible = !!temp;
    view.image_bg.skin = `${ui}tongyong/tu_di_fk${temp?.quality ?? 1}.png`;
    if (!temp) return;
    view.image_staff.skin = `${icon}${temp.icon}.png`;
    const { cost, jetton } = app.businessMgr.getExchangeData(this.staff);
    const action = TemplateStore.getBusiness_configTempById(1)?.xingdongli ?? 0;
    showAmount(view.image_cost0, view.txt_cost0, cost);
    showAmount(view.image_cost1, view.txt_cost1, [ACTION_POINTS, action]);
    showAmount(view.image_chips, view.txt_chips, jetton);
  }

  private choose(): void {
    this.isChoosing = true;
    app.uiRoot.general.open(
      PageId.PVE_STAFF_EDIT,
      (page) => page.setData({ tfB_limit: 0 }, StaffTask.AUCTION, [], true),
      () => {
        this.isChoosing = false;
      },
    );
  }

  private onChosen(chosen: string): void {
    if (!this.isChoosing) return;
    // An empty list leaves the default 0, which brings the page back to nobody chosen.
    [this.staff = 0] = readList<number>(chosen);
    this.showChoice();
  }

  private exchange(): void {
    if (this.staff === 0) {
      app.showTip('还没选择兑换专员哦~');
      return;
    }
    const { cost } = app.businessMgr.getExchangeData(this.staff);
    if (!cost || !app.itemMgr.checkItemCount(cost)) return;
    // Set before the request goes out, because onLots ignores every event until then, and the lots
    // may come at any time after it.
    this.hasPaid = true;
    this.entering.ask(true, () => app.network.call_auction_start(this.staff));
  }

  /** The lots have been dealt. Brands change under the same event. */
  private onLots(): void {
    // The event also fires for changes that deal no lots, so both a filled list and a payment made
    // from this page are needed.
    if (app.businessMgr.goodsList.length === 0 || !this.hasPaid) return;
    const { general } = app.uiRoot;
    general.open(PageId.BUSINESS_AUCTION_PAGE);
    general.close(PageId.BUSINESS_AUCTION_INVITE_PAGE);
    general.close(PageId.BUSINESS_AUCTION_INVITE_NOTICE_PAGE);
    this.close();
  }
}

/**
 * A missing pair is drawn as item 0 with a count of 0 instead of failing on destructuring.
 */
function showAmount(image: Image, label: Label, [item, count]: readonly number[] = [0, 0]): void {
  image.skin = item === ACTION_POINTS ? `${icon}item_${item}.png` : `${icon}${getItemIcon(item)}.png`;
  label.text = TextHelper.sampleNum(count);
}
