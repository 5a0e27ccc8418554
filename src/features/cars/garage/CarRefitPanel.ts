/*
 * Refits the parts of a car, one level at a time. CarPanel handles opening, stepping between cars
 * and redrawing, and calls draw here. The chosen part is shared by the drawing, the effects, the
 * cost and the request. Choosing a part redraws the panel, while a step to another car first
 * clears the choice, so that draw picks that car's first part.
 */
import { app } from '../../../core/app';
import { ratio, whole } from '../../../core/math/rounding';
import { type Button, type Image, type Node, Sprite } from '../../../engine';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getSkinByAttrType } from '../../../ui/display/pictures';
import { CostItemGrid } from '../../../ui/page/cells/CostItemGrid';
import { ToggleTip } from '../../../ui/page/tools/ToggleTip';
import { AssetPath } from '../../../ui/registry/AssetPath';
import type { Car } from '../Car';
import { CarPanel } from './CarPanel';
import { refitOf } from './rules';

const PARTS = [0, 1, 2, 3, 4] as const;
const RAISED = [0, 1, 2] as const;
const TIP_SHOWN = 5000;
const [RADIUS, TOP] = [50, 270];
const pictureOf = (name: string): string => `${AssetPath.ui}qiangchewei_ty/${name}.png`;

/** Parts of a car that make it better. */
export class CarRefitPanel extends CarPanel {
  /**
   * The part that is marked, or -1 when none is: draw then takes the first part that the car can
   * refit, if there is one.
   */
  private chosen = -1;
  private cell: CostItemGrid | undefined;
  private readonly refitting = this.scope.asking<string>();

  protected override get order() {
    return app.carMgr.refitCars;
  }
  protected override get steps(): readonly [Button, Button] {
    return [this.view.btn_gz_pre, this.view.btn_gz_nex];
  }
  protected override get boxes(): readonly Node[] {
    return [this.view.box_gz0, this.view.box_gz1, this.view.box_refit];
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    this.chosen = -1;
    this.cell = new CostItemGrid(view.view_gz_cost);
    scope.add(() => this.cell?.destroy());
    for (const part of PARTS) scope.tap(view[`view_${part}`], this.choose, [part]);
    scope.tap(view.btn_gz, this.refit);
    const tip = new ToggleTip(view.image_tip, view.box_tip, TIP_SHOWN);
    scope.add(() => tip.clear());
    // Comes last because it draws at once, and the drawing puts the cost into the cell made above.
    super.onOpen();
  }

  protected override onStep(): void {
    this.chosen = -1;
  }

  private choose(part: number): void {
    // A part that this car cannot refit ignores the tap.
    if (!this.car?.temp?.refit.includes(part)) return;
    this.chosen = part;
    this.update();
  }

  protected override draw(car: Car, { refit }: Row<'tb_car'>): void {
    const { view } = this;
    // Also covers a change of car: a part that the new car lacks gives way to its first one. With
    // refit [1, 3] a choice of 2 becomes 1.
    if (!refit.includes(this.chosen)) this.chosen = refit[0] ?? -1;
    this.showCard(view.view_gz_car, car);
    for (const part of PARTS) {
      const { label_name, label_state, box_part, box_level, image_lv, image_bar, image_select } =
        view[`view_${part}`];
      const isOpen = refit.includes(part);
      // An open part may have no row for its level. It then shows the words instead of a level and
      // a ring.
      const row = isOpen ? TemplateStore.getCar_refitTempById(car.getRefitLv(part)) : null;
      label_name.text = app.carMgr.getRefitNameByType(part);
      label_state.text = isOpen ? '可改装' : '不可\n改装';
      label_state.visible = !row;
      box_part.gray = !isOpen;
      image_select.visible = part === this.chosen;
      box_level.visible = !!row;
      if (!row) continue;
      image_lv.skin = pictureOf(row.icon);
      image_bar.skin = pictureOf(row.bar_icon);
      this.cut(image_bar, app.carMgr.getCarRefitRateByType(car.index, part));
    }
    this.showEffects(car.getRefitLv(this.chosen));
    // No further step means that the part is at its end: the picture for that takes the place of
    // the cost.
    const step = refitOf(car, this.chosen);
    view.image_gz_max.visible = !step;
    view.box_gz_cost.visible = !!step;
    if (step) this.cell?.setData(step.refit_cost[0], step.refit_cost[1]);
  }

  /** Shows a part of a ring, which ends at the top. */
  private cut(ring: Image, part: number): void {
    // The mask is made once for each ring and then cleared and drawn again, so redrawing adds no
    // more sprites.
    ring.mask ??= ring.parent!.addChild(new Sprite());
    const { graphics } = ring.mask as Sprite;
    graphics.clear();
    // Angles are in degrees, and 270 points up. A rate of 0.25 draws from 180 to 270, a rate of 1
    // from -90 to 270, the whole ring.
    graphics.drawPie(ring.width / 2, ring.height / 2, RADIUS, TOP - 360 * part, TOP, '#ffffff');
  }

  /** What the chosen part raises, and by how much: for the car, and for its driver. */
  private showEffects(level: number): void {
    const { view, chosen } = this;
    const row = TemplateStore.getCar_refitTempById(level);
    // With no part chosen there is no such column, and the list of types stays empty.
    const types = TemplateStore.getCar_configTempById(1)?.[`add_attr${chosen}`] ?? [];
    view.image_lv0.skin = view.image_lv1.skin = pictureOf(row?.icon ?? 'tu_wjs');
    for (const i of RAISED) {
      view[`image_attr${i}`].skin = view[`image_master${i}`].skin = getSkinByAttrType(types[i]);
      // The driver gets one and the same percentage for the three types, while the car has its own
      // for each.
      this.write(view[`label_master${i}`], `+${row?.refit_master ?? 0}%`);
      this.write(view[`label_attr${i}`], `+${row?.refit_attr[i] ?? 0}%`);
    }
    // The id of the last row is taken as the highest level, so the rows have to stand in rising
    // order. With 12 as the last, level 3 shows 25%.
    const last = TemplateStore.data.tb_car_refit.at(-1)?.id ?? 0;
    this.write(view.label_rate, `${whole(100 * ratio(level, last))}%`);
  }

  private refit(): void {
    const { car, chosen } = this;
    if (!car || chosen < 0) return;
    if (app.itemMgr.checkItemCount(refitOf(car, chosen)?.refit_cost ?? []))
      this.refitting.askNext(`${car.index} ${chosen} ${car.getRefitLv(chosen)}`, () =>
        app.network.call_mount_refit(car.index, chosen),
      );
  }
}
