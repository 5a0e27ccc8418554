/*
 * Raises a car's level, changes or removes its driver, and recycles it. CarPanel redraws through
 * draw when cars or items change and when the player steps to another car. What draw offers
 * depends on riseOf: with a next step it shows the cost or the company level that is missing,
 * without one the sign for the highest level. The driver's buttons and recycling leave the page
 * when they are done.
 */
import { app } from '../../../core/app';
import { StringUtil } from '../../../core/text/StringUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import type { Button, Node } from '../../../engine';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getSkinByAttrType } from '../../../ui/display/pictures';
import { CostItemGrid } from '../../../ui/page/cells/CostItemGrid';
import { PageId } from '../../../ui/registry/PageId';
import type { Car } from '../Car';
import { CarPanel } from './CarPanel';
import { riseOf } from './rules';

const TYPES = [0, 1, 2, 3, 4] as const;
const COSTS = [0, 1, 2] as const;
/** From one of them to the next. */
const COST_STEP = 124;
const LIMIT = '企业等级提升到{0}级可继续强化';

/** Levels of a car, its driver, and its end. */
export class CarStrengthenPanel extends CarPanel {
  private cells: CostItemGrid[] = [];
  private readonly rising = this.scope.asking<string>();

  protected override get order() {
    return app.carMgr.qhCars;
  }
  protected override get steps(): readonly [Button, Button] {
    return [this.view.btn_qh_pre, this.view.btn_qh_nex];
  }
  protected override get boxes(): readonly Node[] {
    return [this.view.box_qh0, this.view.box_qh1, this.view.box_qh2];
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    this.cells = COSTS.map((i) => new CostItemGrid(view[`view_qh_cost${i}`]));
    scope.add(() => {
      for (const cell of this.cells) cell.destroy();
    });
    scope.tap(view.btn_qh, this.strengthen);
    scope.tap(view.btn_reset, this.askRecycle);
    scope.tap(view.btn_gh, this.changeDriver);
    scope.tap(view.btn_xx, this.removeDriver);
    // Has to follow the making of the cells, since it draws at once and the costs go into them.
    super.onOpen();
  }

  protected override draw(car: Car, row: Row<'tb_car'>): void {
    const { view, page } = this;
    this.showCard(view.view_qh_car, car);
    const step = riseOf(car);
    // The next level adds one amount, the same for each attribute of the car. At the last level
    // nothing is added, and the labels stay empty.
    const added = step && TemplateStore.getCar_lvTempById(car.lv + 1)?.attr;
    for (const i of TYPES) {
      // A car may have fewer attributes than there are boxes: the rest are hidden.
      const type = row.attr[i];
      view[`box_attr${i}`].visible = type !== undefined;
      if (type === undefined) continue;
      view[`image_icon${i}`].skin = getSkinByAttrType(type);
      this.write(view[`label_val${i}`], `+${TextHelper.sampleNum(car.getAttrByType(type))}`);
      view[`label_add${i}`].text = added ? `+${TextHelper.sampleNum(added)}` : '';
    }
    // A car at its end counts as allowed, so the limit stays hidden. If the step asks for level 10
    // and the company has 9, the limit is shown in place of the cost.
    const isAllowed = !step || app.player.GetCompanyLv() >= step.level_limit;
    view.image_qh_max.visible = !step;
    view.box_qh_cost.visible = !!step && isAllowed;
    view.box_qh_limit.visible = !isAllowed;
    if (step) view.label_qh_limit.text = StringUtil.substitute(LIMIT, step.level_limit);
    this.showCost(step?.car_cost ?? []);
    const star = app.starMgr.getStarById(page.getStarId());
    // The page's artist has to hold this very car, by place and by id. Without an artist, or after
    // a step to another car, the driver's buttons are hidden.
    const isDriven = !!star && !!car.owner_id && star.carIndex === car.index && star.carId === car.id;
    view.btn_gh.visible = isDriven;
    view.btn_xx.visible = isDriven;
  }

  /** However many things it takes, they stand in the middle. */
  private showCost(cost: readonly number[]): void {
    // Two numbers make one thing: a list of 4 fills two cells and hides the third.
    const kinds = cost.length / 2;
    this.cells.forEach(({ viewUI }, i) => {
      viewUI.visible = i < kinds;
      if (i >= kinds) return;
      this.cells[i].setData(cost[2 * i], cost[2 * i + 1]);
      // The group is as wide as one cell and the steps between. In a box of 400 with cells of 100,
      // two things stand at 88 and 212, which leaves 88 on either side.
      viewUI.x =
        (this.view.box_qh_cost.width - viewUI.width * viewUI.scaleX - COST_STEP * (kinds - 1)) / 2 +
        COST_STEP * i;
    });
  }

  private strengthen(): void {
    const { car } = this;
    if (!car) return;
    const step = riseOf(car);
    // Checked again at the tap, because the listeners in CarPanel follow cars and items, not the
    // company's level.
    if (step && app.player.GetCompanyLv() < step.level_limit)
      app.showTip(StringUtil.substitute(LIMIT, step.level_limit));
    else if (app.itemMgr.checkItemCount(step?.car_cost ?? []))
      this.rising.askNext(`${car.index} ${car.lv}`, () => app.network.call_mount_level(car.index));
  }

  private askRecycle(): void {
    const { car, page } = this;
    if (!car?.temp) return;
    // Taken before the question is asked, so a yes recycles the car that it named, whatever the
    // page shows by then.
    const { index, temp } = car;
    const recycle = () => {
      app.network.call_mount_recycle(index);
      page.close();
    };
    app.uiRoot.alert(`确认要回收座驾【${temp.name}】吗？`, recycle, '确 认');
  }

  private changeDriver(): void {
    const artist = this.page.getStarId();
    app.open(PageId.CAR_LIST_PAGE, artist);
    this.page.close();
  }
  private removeDriver(): void {
    // Artist 0 leaves the car without a driver, as in CarListPage.
    app.network.call_mount_user(this.page.getCarIndex(), 0);
    this.page.close();
  }
}
