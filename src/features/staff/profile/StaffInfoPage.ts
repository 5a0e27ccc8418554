/*
 * Shows one member of staff in one of two modes: a profile with the price of winning him back, or
 * a comparison of his present star with the next. Opening notes whether he was dismissed, and each
 * change in the staff manager then runs update again. That is how the page learns that a request
 * succeeded: it closes when he is back, or opens the star page when his star has risen.
 */
import { app } from '../../../core/app';
import { EngineEvent, type ViewOf } from '../../../engine';
import { itemIds } from '../../../objects/player/itemIds';
import { TemplateStore } from '../../../templates/TemplateStore';
import { showArtistStars } from '../../../ui/display/stars';
import { showPrice } from '../../../ui/popups/purchase/showPrice';
import { PageId } from '../../../ui/registry/PageId';
import { StaffMember } from '../StaffMember';
import { StaffProfilePage, short } from './StaffProfilePage';

const EMPLOY = 1;
const PRICE_WIDTH = { withButton: 338, alone: 433 };

/** What somebody was worth before his latest star. */
export interface StaffWorth {
  salary: number;
  ability: number;
  attribute: number;
  /**
   * Multiplied by 60 for the hourly text, so 5 is shown as 300 an hour.
   */
  benefit: number;
}

/** Mode 1: who somebody is, and whether he comes back. Mode 2: his next star. */
export class StaffInfoPage extends StaffProfilePage {
  override readonly viewName = 'YuanGong_YGXXUI';
  private staff: StaffMember | number = 0;
  private mode = EMPLOY;
  private showsButton = true;
  /**
   * His state at opening. Only somebody who was dismissed then can close the page by coming back.
   */
  private wasDismissed = false;
  /**
   * The star last drawn; 0 means that nothing has been drawn yet.
   */
  private star = 0;
  private readonly training = this.scope.asking<string>();
  private worth: StaffWorth | undefined;

  /** Somebody by his place, or a record of another player's. */
  setData(staff: StaffMember | number, mode: number, showButton = true): void {
    this.staff = staff;
    this.mode = mode;
    this.showsButton = showButton;
  }

  protected override get shown(): StaffMember | null {
    // A record is used as it is, while a place is looked up anew on each access and so follows
    // changes in the staff list.
    return this.staff instanceof StaffMember ? this.staff : app.staffMgr.getStaffByIndex(this.staff);
  }

  protected override onOpen(): void {
    const { view, scope, mode } = this;
    view.box_employ.visible = mode === EMPLOY;
    view.box_culture.visible = mode !== EMPLOY;
    this.bindHelp();
    scope.listen(app.staffMgr, EngineEvent.CHANGE, this.update);
    scope.tap(view.btn_employ, this.winBack);
    scope.tap(view.btn_culture, this.train);
    if (mode !== EMPLOY) this.makeCosts();
    // Must be noted before the first update, which compares against it.
    this.wasDismissed = !!this.shown?.isflag;
    this.update();
  }

  private update(): void {
    const { shown: staff, mode, wasDismissed } = this;
    if (!staff?.temp) return;
    // He was dismissed at opening and no longer is, so the page has done its work.
    if (mode === EMPLOY && wasDismissed && !staff.isflag) {
      this.close();
      return;
    }
    this.showHeader(staff);
    if (mode === EMPLOY) this.showEmploy(staff);
    else this.showCulture(staff);
  }

  // Who he is.

  private get price(): readonly number[] {
    const prices = TemplateStore.getConfigTempById(1)?.yg_fapin_cost ?? [];
    // Prices start with quality 1 at place 0, so quality 3 reads entry 2. A missing entry costs 0.
    return [itemIds.ITEM_DIAMOND, prices[(this.shown?.quality ?? 1) - 1] ?? 0];
  }

  private showEmploy(staff: StaffMember): void {
    const { view, showsButton } = this;
    this.showSkills(staff);
    view.txt_desc.text = staff.temp?.describe ?? '';
    showPrice(view.image_price, view.txt_price, this.price);
    // The strip is wider when there is neither button nor price beside it.
    view.image_price_bg.width = showsButton ? PRICE_WIDTH.withButton : PRICE_WIDTH.alone;
    view.btn_employ.visible = showsButton;
    view.box_price.visible = showsButton;
  }

  private winBack(): void {
    const { shown: staff, price } = this;
    // Nothing is redrawn here; the change in the staff manager closes the page later.
    if (staff && app.itemMgr.checkItemCount(price)) app.network.call_staff_recover(staff.tempID);
  }

  // His stars.

  private showCulture(staff: StaffMember): void {
    // The old star and worth are taken out first, because both fields are overwritten before the
    // comparison below.
    const { view, star: before, worth } = this;
    const [row, next] = this.starRows(staff);
    for (const part of [view.view_cur, view.view_next, view.image_arrow, view.box_cost])
      part.visible = !!next;
    // Without a next row he is at his highest star, and a single full view replaces the
    // comparison.
    view.box_full.visible = view.txt_full.visible = !next;
    if (next) {
      showWorth(view.view_cur, staff, staff.star);
      showWorth(view.view_next, staff, staff.star + 1);
      this.showCosts(row?.cost ?? []);
    } else showWorth(view.view_full, staff, staff.star);
    this.star = staff.star;
    this.worth = worthOf(staff, staff.star);
    // The first drawing only records the values. If 2 was drawn before and he now has 3, the star
    // page opens with what he was worth at 2.
    if (before === 0 || staff.star <= before || !worth) return;
    app.uiRoot.general.open(
      PageId.STAFF_UP_STAR_PAGE,
      (page) => page.setData(staff.index, worth),
      null,
      this.view,
    );
  }

  private starRows({ star, quality }: StaffMember) {
    // The row of his present star, which holds the cost of the step, and the one after it, which
    // is missing at the top.
    return [0, 1].map((more) => TemplateStore.getStaff_StarTempSort(star + more, quality));
  }

  private train(): void {
    const { shown: staff } = this;
    if (!staff) return;
    const [row, next] = this.starRows(staff);
    // A missing next row alone brings the tip; a missing present row ends the attempt silently.
    if (!next) app.showTip('已培养至满星~');
    if (!next || !row) return;
    if (!this.isLargeEnough(row.street_lv, (name) => `达到${name}可继续提升`)) return;
    // The cost is checked last, after the street level. The star is part of the key, so the step
    // from 3 to 4 asks under another key than the one from 2 to 3.
    if (app.itemMgr.checkItemCount(row.cost))
      this.training.askNext(`${staff.tempID} ${staff.star}`, () => app.network.call_staff_star(staff.tempID));
  }
}

/**
 * Works for a star he doesn't have yet, which is how the next star can be previewed.
 */
function worthOf(staff: StaffMember, star: number): StaffWorth {
  const { staffMgr } = app;
  return {
    salary: staffMgr.getSalaryByIndex(staff, 0, star),
    ability: staffMgr.getStaffAbilityByIndex(staff, 0, star),
    attribute: staffMgr.getAttrByIndex(staff, star),
    benefit: staffMgr.getXyByIndex(staff, 0, star),
  };
}

function showWorth(view: ViewOf<'YuanGong_YGXX#view_curUI'>, staff: StaffMember, star: number): void {
  const { salary, ability, attribute, benefit } = worthOf(staff, star);
  showArtistStars(view.view_stars, star);
  view.txt0.text = `薪资：${short(salary)}/小时`;
  view.txt1.text = `能力：${short(ability)}`;
  view.txt2.text = `企业效益：${short(60 * benefit)}/小时`;
  // temp can be asserted because update returns early for anybody without a template.
  view.txt3.text = `${app.staffMgr.getAttrByType(staff.temp!.attribute[0])}：${short(attribute)}`;
}
