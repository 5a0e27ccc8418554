import { Box, type Node, type View, type ViewOf } from '../../engine';
import { createPageView } from './createPageView';
import { Scope } from './Scope';
import { RewardRow } from './services/RewardRow';
import { clearGift, type GiftViewData, showGift } from './services/showGift';

/**
 * A part of a page with a scene of its own: the cell of a list, which gets its row as `dataSource`, or a view that
 * stands in the place of another.
 */
export class ItemViewBase extends Box {
  /** The scene that is shown, as "component.BeiBaoTUI"; it gives `view` its type. */
  readonly viewName: string = '';
  protected readonly scope: Scope<this> = new Scope(this);
  private ownView: View | undefined;
  private rewardRow: RewardRow | undefined;

  constructor() {
    super();
    // Whoever is shown has something to show, also without data.
    this.once('added', () => this.view);
  }

  /** The view has just been made. */
  protected onCreate(): void {}

  /** Made when it is first needed. */
  get view(): ViewOf<this['viewName']> {
    if (!this.ownView && !this.destroyed) {
      this.ownView = this.addChild(createPageView(this.viewName) as View);
      this.onCreate();
    }
    return this.ownView as ViewOf<this['viewName']>;
  }

  /** The same, under the name by which the guide finds the controls of cells. */
  get viewUI(): ViewOf<this['viewName']> {
    return this.view;
  }

  /** Takes the place of a node, which is hidden. */
  init(placeholder: Node): void {
    const { parent } = placeholder;
    parent?.addChildAt(this, parent.getChildIndex(placeholder));
    placeholder.visible = false;
    this.anchorX = placeholder.anchorX;
    this.anchorY = placeholder.anchorY;
    this.scale.copyFrom(placeholder.scale);
    this.position.copyFrom(placeholder.position);
  }

  /** Takes the item cells with the numbers from `from` on, as "grid{0}", to show a reward in. */
  initGridView(pattern: string, from: number, count: number): void {
    this.clearGridView();
    this.rewardRow = new RewardRow(this.view as View, pattern, from, count);
  }

  /** Shows [id, count, id, count …] and returns where the last cell ends. */
  updateGridView(list: readonly number[]): number | undefined {
    return this.rewardRow?.update(list);
  }

  clearGridView(): void {
    this.rewardRow?.clear();
    this.rewardRow = undefined;
  }

  /**
   * Shows an offer in the controls "$icon", "$grid0", "$price" … With `centred` its rewards stand in the middle; with
   * `limitAsCount` the limit reads "3/10" instead of what is left.
   */
  updateGiftView(gift: GiftViewData, cells = 0, centred = false, limitAsCount = false): void {
    const view = this.view as View & { $boxGrid?: Node };
    if (gift.rewards?.length && cells > 0) {
      if (!this.rewardRow) this.initGridView('$grid{0}', 0, cells);
      const edge = this.updateGridView(gift.rewards);
      if (centred && edge && view.$boxGrid) {
        view.$boxGrid.width = edge;
        view.$boxGrid.centerX = 0;
      }
    }
    showGift(view, gift, limitAsCount);
  }

  clearGiftView(): void {
    clearGift(this.view);
    this.clearGridView();
  }

  protected override onDestroy(): void {
    this.scope.end();
    this.clearGridView();
    this.ownView = undefined;
  }
}
