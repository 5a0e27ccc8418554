/*
 * Makes cars of a chosen kind out of parts and other cars. A quality tab fills the list, choose
 * marks a kind and puts the count back to 1, and setCount redraws the costs. The make button sends
 * the count directly, while the other button opens a page of its own for making many. Changes of
 * cars or items redraw the rows, costs and dots but leave the kind and the count as chosen.
 */
import { app } from '../../../core/app';
import { EngineEvent, Handler } from '../../../engine';
import type { OperationResult } from '../../../net/protocol/OperationResult';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { CostItemGrid } from '../../../ui/page/cells/CostItemGrid';
import { InsertedPanel } from '../../../ui/page/InsertedPanel';
import { PageId } from '../../../ui/registry/PageId';
import { showCar } from '../showCar';
import { CarMakeRow } from './CarMakeRow';
import { freePlaces, hasRoom, isCarItem, makeable, mostToMake } from './rules';

const QUALITIES = [2, 3, 4, 5, 6, 7] as const;
const COSTS = [0, 1, 2] as const;

type Kind = Row<'tb_car'>;

/** Better cars are made of others. */
export class CarMakePanel extends InsertedPanel<'QiangCheWei_ZZCJUI'> {
  private kinds: readonly Kind[] = [];
  private kind: Kind | undefined;
  private count = 1;
  private cells: CostItemGrid[] = [];
  /** It uses up cars: a second tap would take others. */
  private readonly making = this.scope.asking();

  protected override onOpen(): void {
    super.onOpen();
    const { view, scope } = this;
    this.cells = COSTS.map((i) => new CostItemGrid(view[`view_cost${i}`]));
    scope.add(() => {
      for (const cell of this.cells) cell.destroy();
    });
    view.list.itemRender = CarMakeRow;
    view.input_num.restrict = '0-9';
    view.btn_tab.selectHandler = Handler.create(this, this.selectQuality);
    scope.tap(view.btn_add, () => this.setCount(this.count + 1));
    scope.tap(view.btn_less, () => this.setCount(this.count - 1));
    scope.listen(view.input_num, EngineEvent.BLUR, this.onTyped);
    scope.tap(view.btn_make, this.make);
    scope.tap(view.btn_oneKey, this.makeMany);
    scope.result('OPRATE_CAR_BUY_SUCCESS', (result) => {
      this.making.answered();
      showNewCar(result);
    });
    for (const source of [app.carMgr, app.itemMgr]) scope.listen(source, EngineEvent.CHANGE, this.update);
    view.btn_tab.selectedIndex = 0;
    // Fills the first tab directly, so that the list does not depend on whether setting the index
    // has called the handler.
    this.selectQuality(0);
    this.showDots();
  }

  private selectQuality(tab: number): void {
    // A negative index stands for no tab and has no quality to look up.
    if (tab < 0) return;
    this.kinds = makeable(QUALITIES[tab]);
    this.view.view_empty.visible = this.kinds.length === 0;
    this.view.list.scrollTo(0);
    this.choose(this.kinds[0]);
    this.openEffList(this.view.list);
  }

  /**
   * Rows call this as a member of their choice object, so it has to be an arrow function to keep
   * the panel as its this.
   */
  private readonly choose = (kind: Kind | undefined): void => {
    this.kind = kind;
    this.view.list.array = this.kinds.map((one) => ({
      kind: one,
      isSelected: one === kind,
      choose: this.choose,
    }));
    this.view.box_car.visible = !!kind;
    this.view.btn_make.disabled = !kind;
    this.view.btn_oneKey.disabled = !kind;
    if (kind) showCar(this.view, kind.id, true);
    this.setCount(1);
  };

  /**
   * Worked out anew at each use, so it follows the stock. Without a kind it is 0, which disables
   * the add button.
   */
  private get most(): number {
    return this.kind ? mostToMake(this.kind) : 0;
  }

  private setCount(count: number): void {
    // The count never falls below 1, even when the parts are not enough for one car. Both buttons
    // are then disabled: 1 <= 1 and 1 >= 0.
    this.count = Math.max(count, 1);
    this.showCosts();
  }

  private update(): void {
    this.view.list.refresh();
    this.showCosts();
    this.showDots();
  }

  private showDots(): void {
    QUALITIES.forEach((quality, i) => {
      this.view[`image_red${i}`].visible = app.carMgr.checkMakeByQuality(quality);
    });
  }

  private showCosts(): void {
    const { view, kind, count } = this;
    view.input_num.text = `${count}`;
    view.btn_less.disabled = count <= 1;
    view.btn_add.disabled = count >= this.most;
    this.cells.forEach((cell, i) => {
      // Without a kind the pair is empty, and the cells are hidden. With costs of 5 per car and a
      // count of 3 the cell is given 15.
      const [item, needed] = kind?.synthesis_item.slice(2 * i, 2 * i + 2) ?? [];
      cell.viewUI.visible = !!item;
      if (item) cell.setData(item, needed * count);
    });
  }

  /** More than he has the parts for is no number. */
  private onTyped(): void {
    const { kind } = this;
    // Empty text and 0 both count as 1. With 5 free places a typed 12 becomes 5, and if the parts
    // do not cover 5 either, the count falls back to the most that can be made.
    const typed = Math.min(Number.parseInt(this.view.input_num.text, 10) || 1, freePlaces());
    const isCovered = !kind || app.itemMgr.checkItemCount(kind.synthesis_item, typed);
    this.setCount(isCovered ? typed : this.most);
  }

  private tellNeeds({ synthesis_item }: Kind, count: number): void {
    // Even places hold items and odd ones amounts, so an amount is not mistaken for an item's id.
    // If the kind takes no car, nothing is told here.
    const place = synthesis_item.findIndex((item, i) => i % 2 === 0 && isCarItem(item));
    if (place < 0) return;
    const { name } = TemplateStore.getItemTempById(synthesis_item[place])!;
    app.showTip(`制造需要${synthesis_item[place + 1] * count}辆【${name}】及对应材料`);
  }

  private make(): void {
    const { kind, count } = this;
    if (!kind) return;
    // Also in a full garage: cars that go into this one leave their places.
    if (app.itemMgr.checkItemCount(kind.synthesis_item, count))
      this.making.ask(true, () => app.network.call_mount_compound(kind.id, count));
    else this.tellNeeds(kind, count);
  }

  private makeMany(): void {
    const { kind } = this;
    // Unlike make, this needs a free place in the garage first.
    if (!kind || !hasRoom()) return;
    if (this.most < 1) this.tellNeeds(kind, 1);
    else app.open(PageId.CAR_KSZZ_PAGE, kind.id);
  }
}

/**
 * The workshop and the dealer both end here. The first entry of the result's list is what the next
 * page gets.
 */
export function showNewCar({ list }: OperationResult): void {
  app.open(PageId.CAR_RESULT, list[0]);
}
