/*
 * Shows what a kind of car offers, straight from its template row, so the company need not own
 * one. `setData` stores the id, and `onOpen` reads it to fill the attribute boxes and the five
 * parts.
 */
import { app } from '../../core/app';
import { TextHelper } from '../../core/text/TextHelper';
import { TemplateStore } from '../../templates/TemplateStore';
import { getSkinByAttrType } from '../../ui/display/pictures';
import { PageBase } from '../../ui/page/PageBase';
import { slideInCells } from '../../ui/page/services/slideInCells';
import { AssetPath } from '../../ui/registry/AssetPath';
import { showCar } from './showCar';

const PARTS = [0, 1, 2, 3, 4] as const;
const [FIRST, NEXT] = [150, 80];

/** What a kind of car brings, whether the company has one or not. */
export class CarDetailPage extends PageBase {
  override readonly viewName = 'QiangCheWei_ZJXQUI';
  protected override _asset = ['qiangchewei', 'qiangchewei_ty'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  /**
   * Must be set through `setData` before the page opens, as `onOpen` reads it once.
   */
  private car = 0;

  /** A row of `tb_car`. */
  setData(car: number): void {
    this.car = car;
  }

  protected override onOpen(): void {
    const { view, car } = this;
    const row = TemplateStore.getCarTempById(car);
    this.scope.add(slideInCells({ cells: [view.box_0, view.box_1] }, FIRST, NEXT));
    if (!row) return;
    showCar(view, car, true);
    // A row may list fewer than five attributes: with two, boxes 0 and 1 are filled and the other
    // three hidden. `attr_var` is one value shared by them all.
    for (const i of PARTS) {
      const box = view[`box_attr${i}`];
      const type = row.attr[i];
      box.visible = type !== undefined;
      if (!box.visible) continue;
      view[`image_icon${i}`].skin = getSkinByAttrType(type);
      view[`label_add${i}`].text = `+${TextHelper.sampleNum(row.attr_var)}`;
    }
    for (const part of PARTS) {
      const { label_name, label_state, box_part } = view[`view_${part}`];
      // `refit` lists part numbers, so with [0, 2] part 1 is grey and marked as not refittable.
      const isOpen = row.refit.includes(part);
      label_name.text = app.carMgr.getRefitNameByType(part);
      label_state.text = isOpen ? '可改装' : '不可\n改装';
      box_part.gray = !isOpen;
    }
  }
}
