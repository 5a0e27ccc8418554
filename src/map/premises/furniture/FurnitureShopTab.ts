/*
 * Runs the shop tab: a filter by department over a list of furniture in rows of two. Opening
 * resets the filter to all departments; after that choose takes each tap, refuses departments that
 * are not built, and otherwise stores the choice and redraws. When the player's furniture or money
 * changes, only the list is filled again, without the opening effect and at the same filter.
 */
import { app } from '../../../core/app';
import { Handler, type List, type Node, type Tab } from '../../../engine';
import type { Row } from '../../../templates/rows';
import { TabPanelBase } from '../../../ui/page/TabPanelBase';
import { ButtonTween } from '../../../ui/page/tools/ButtonTween';
import { FurnitureShopRow } from './FurnitureShopRow';
import { isBuilt, shopOffer } from './furnitureRules';

/** Types of the departments by their place in the filter; 0 shows all of them. */
const filter = [0, 1, 3, 2, 4];
const places = { filter: 225, list: 328, height: 976 };

/** The furniture shop: everything for the departments that stand already. */
export class FurnitureShopTab extends TabPanelBase<'ZhuangXiuUI'> {
  /**
   * The type of the department, not its position: position 3 in the filter stands for type 2. 0
   * means all.
   */
  private department = 0;
  private filterIndex = 0;

  protected override onOpen(): void {
    const { scope } = this;
    const { view_tab1 } = this.view;
    const player = app.player;
    const { tab_type: tabs, list } = view_tab1;
    view_tab1.visible = true;
    list.itemRender = FurnitureShopRow;
    list.elasticDistance = 100;
    filter.forEach((type, i) => {
      // Position 0 belongs to no department and therefore never turns gray.
      if (type) itemOf(tabs, i).gray = !isBuilt(type);
    });
    scope.watch(player, ['BuildFurnitureFlag', 'Banknote'], this.apply);
    this.department = 0;
    this.filterIndex = 0;
    // Set while no handler is attached, since onClose removes it. The reset therefore does not run
    // choose, and show is called directly below.
    tabs.selectedIndex = 0;
    tabs.selectHandler = Handler.create(this, this.choose);
    this.show();
  }

  protected override onClose(): void {
    const { view_tab1 } = this.view;
    view_tab1.tab_type.selectHandler = undefined;
    view_tab1.visible = false;
    view_tab1.list.array = [];
  }

  override layout(): void {
    const { box_type, box_list, list } = this.view.view_tab1;
    const { top_offsetY: top, bottom_offsetY: bottom } = app;
    box_type.y = places.filter - top;
    box_list.y = places.list - top;
    list.height = places.height + top + bottom;
  }

  private get tabs(): Tab {
    return this.view.view_tab1.tab_type;
  }
  private get list(): List {
    return this.view.view_tab1.list;
  }

  private choose(index: number): void {
    // Also ends the second call that setting selectedIndex back after a refusal can cause.
    if (index === this.filterIndex) return;
    const department = filter[index] ?? 0;
    if (department && !isBuilt(department)) {
      app.showTip('完成主线任务开启部门建设！');
      this.tabs.selectedIndex = this.filterIndex;
      return;
    }
    ButtonTween.BtnTween(itemOf(this.tabs, index));
    this.filterIndex = index;
    this.department = department;
    this.list.scrollTo(0);
    this.show();
  }

  private show(): void {
    this.apply();
    this.openEffList(this.list);
  }

  private apply(): void {
    this.list.array = inPairs(shopOffer(this.department));
  }
}

const itemOf = (tabs: Tab, index: number): Node => tabs.getChildByName(`item${index}`);

/**
 * Each even index starts a pair and each odd one adds nothing, so five pieces become rows of 2, 2
 * and 1. The outer brackets are needed because flatMap removes one level.
 */
const inPairs = (list: readonly Row<'tb_zhuangxiu'>[]): Row<'tb_zhuangxiu'>[][] =>
  list.flatMap((furniture, i) => (i % 2 ? [] : [list[i + 1] ? [furniture, list[i + 1]] : [furniture]]));
