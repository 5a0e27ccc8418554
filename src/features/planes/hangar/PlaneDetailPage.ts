/*
 * Shows one kind of plane from the plan table, with the figures of the company's own plane if it
 * has one and those of a new plane otherwise. setData has to name the kind before onOpen runs, as
 * an unknown kind closes the page at once. A change in planeMgr redraws the page, so a purchase
 * switches it to the layout for an owned plane.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { EngineEvent } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getArtistRateImg, getSkinByAttrType } from '../../../ui/display/pictures';
import { getAttrTetByType } from '../../../ui/display/texts';
import { PageBase } from '../../../ui/page/PageBase';
import { showPrice } from '../../../ui/popups/purchase/showPrice';
import { bonusOf } from '../growth';
import { loadText, planeAssets, planePicture, showPrivileges, showStars } from '../showPlane';

const TYPES = [0, 1, 2, 3, 4] as const;
const privilegePlace = { owned: 221, other: 130 };

/** What a kind of plane is, whether the company has one or not. */
export class PlaneDetailPage extends PageBase {
  override readonly viewName = 'TingJiPing_FJXQUI';
  protected override _asset = planeAssets;
  private kind = 0;

  /** A row of `tb_tjp_plan`. */
  setData(kind: number): void {
    this.kind = kind;
  }

  private get temp() {
    return TemplateStore.getTjp_planTempById(this.kind);
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    if (!this.temp) {
      this.close();
      return;
    }
    scope.tap(view.btn_buy, this.buy);
    scope.listen(app.planeMgr, EngineEvent.CHANGE, this.update);
    this.update();
  }

  private update(): void {
    const { view, temp } = this;
    if (!temp) return;
    const owned = app.planeMgr.getPlaneById(this.kind);
    // A plane not owned is shown as it would be when new. At level 1 the bonus is that of the
    // first level row, and grade 0 adds nothing.
    const plane = owned ?? { temp, lv: 1, grade: 0 };
    view.box_no_have.visible = !owned;
    view.box_base_attr.visible = !!owned;
    view.box_pri.y = owned ? privilegePlace.owned : privilegePlace.other;
    view.image_plane.skin = planePicture(temp);
    view.image_quality.skin = getArtistRateImg(temp.quality);
    view.txt_name.text = temp.name;
    view.txt_lv.text = `Lv.${plane.lv}`;
    view.txt_desc.text = temp.describe;
    view.txt_load.text = view.txt_base_load.text = loadText(temp);
    view.image_no_pri.visible = temp.privilege.length === 0;
    showPrivileges(view, plane, [view.txt_pri_0, view.txt_pri_1]);
    showStars(view.view_star, plane);
    showPrice(view.image_cost, view.txt_cost, temp.buy_cost1);
    for (const type of TYPES) {
      view[`txt_attr_name_${type}`].text = getAttrTetByType(type);
      view[`image_attr_${type}`].skin = getSkinByAttrType(type);
      // One bonus holds for all five attributes, so the same number is written five times.
      view[`txt_attr_${type}`].text = `+${TextHelper.sampleNum(bonusOf(plane))}`;
    }
  }

  private buy(): void {
    // Checks the price before asking. The page is not changed here; that is left to update.
    if (this.temp && app.itemMgr.checkItemCount(this.temp.buy_cost1))
      app.network.call_aircraft_buy(this.kind, 0);
  }
}
