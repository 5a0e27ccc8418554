import { app } from '../../../core/base/app';
import { ratio, whole } from '../../../core/base/math/rounding';
import type { Button, Node } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getSkinByAttrType } from '../../../ui/display/pictures';
import { CostItemGrid } from '../../../ui/page/cells/CostItemGrid';
import { CarPanel } from './CarPanel';
import { refitOf } from './rules';

const PARTS = [0, 1, 2, 3, 4] as const;
const RAISED = [0, 1, 2] as const;

/** Parts of a car that make it better. */
export class CarRefitPanel extends CarPanel {
  private chosen = -1;
  private cell: CostItemGrid | undefined;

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
    for (const part of PARTS) scope.tap(view[`view_${part as 0}`], this.choose, [part]);
    scope.tap(view.btn_gz, this.refit);
    super.onOpen();
  }

  protected override onStep(): void {
    this.chosen = -1;
  }

  private choose(part: number): void {
    if (!this.car?.temp?.refit.includes(part)) return;
    this.chosen = part;
    this.update();
  }

  protected override update(): void {
    const { view, car } = this;
    if (!car?.temp) return;
    const { refit } = car.temp;
    if (!refit.includes(this.chosen)) this.chosen = refit[0] ?? -1;
    this.showCard(view.view_gz_car, car);
    for (const part of PARTS) {
      const { label_name, label_state, box_part, image_select, pro } = view[`view_${part as 0}`];
      const [isOpen, level] = [refit.includes(part), car.getRefitLv(part)];
      label_name.text = app.carMgr.getRefitNameByType(part);
      label_state.text = !isOpen ? '不可\n改装' : level > 0 ? `${level}级` : '可改装';
      box_part.gray = !isOpen;
      image_select.visible = part === this.chosen;
      pro.visible = isOpen && level > 0;
      pro.value = app.carMgr.getCarRefitRateByType(car.index, part);
    }
    this.showEffects(car.getRefitLv(this.chosen));
    const step = refitOf(car, this.chosen);
    view.image_gz_max.visible = !step;
    view.box_gz_cost.visible = !!step;
    if (step) this.cell?.setData(step.refit_cost[0], step.refit_cost[1]);
  }

  /** What the chosen part raises, and by how much. */
  private showEffects(level: number): void {
    const { view, chosen } = this;
    const row = TemplateStore.getCar_refitTempById(level);
    const types = TemplateStore.getCar_configTempById(1)?.[`add_attr${chosen as 0}`] ?? [];
    for (const i of RAISED) {
      view[`image_attr${i as 0}`].skin = getSkinByAttrType(types[i]);
      view[`label_attr${i as 0}`].text = `+${row?.refit_attr[i] ?? 0}%`;
    }
    view.label_master.text = `+${row?.refit_master ?? 0}%`;
    const last = TemplateStore.data.tb_car_refit.at(-1)?.id ?? 0;
    view.label_rate.text = `${whole(100 * ratio(level, last))}%`;
  }

  private refit(): void {
    const { car, chosen } = this;
    if (!car || chosen < 0) return;
    if (app.itemMgr.checkItemCount(refitOf(car, chosen)?.refit_cost ?? []))
      app.network.call_mount_refit(car.index, chosen);
  }
}
