import { EngineEvent, type PointerInput } from '../../../engine';
import type { Row } from '../../../templates/rows';
import { ButtonTween } from '../tools/ButtonTween';
import { ItemGrid } from './ItemGrid';
import type { ItemCell } from './ItemGridBase';
import { openItemPage } from './openItemPage';

type Action = (() => void) | null;

/** An item that tells about itself when it is tapped: what it is, what is in it, or where to get it. */
export class ItemTipGrid extends ItemGrid {
  /** How many the player needs; the page tells him. */
  protected needed = 0;
  private count = 0;
  private action: Action | undefined;

  constructor(view?: ItemCell, playEffects = true, isActivity = false) {
    super();
    if (view) this.init(view, playEffects, isActivity);
  }

  override init(view: ItemCell, playEffects = true, isActivity = false): void {
    super.init(view, playEffects, isActivity);
    view.listen(EngineEvent.CLICK, this, this.onTap);
  }

  /** With an action a tap does that and nothing else. */
  override setData(
    item: number | Row<'tb_item'> | null | undefined,
    count = 1,
    abbreviate = false,
    showAdd = false,
    action?: Action,
  ): void {
    if (!item) return;
    super.setData(item, count, abbreviate, showAdd);
    this.count = count;
    this.action = action;
  }

  get curCount(): number {
    return this.count;
  }

  /** From now on taps go to what lies below. */
  clearClick(): void {
    this.viewUI.unlisten(EngineEvent.CLICK, this, this.onTap);
  }

  override clear(): void {
    this.action = undefined;
    super.clear();
  }

  override destroy(): void {
    if (!this.viewUI.destroyed) this.clearClick();
    super.destroy();
  }

  private onTap(event: PointerInput): void {
    if (!this.template) return;
    event.stopPropagation();
    ButtonTween.BtnTweenThree(this.viewUI.box_root ?? this.viewUI);
    if (this.action) this.action();
    else openItemPage(this.template, this.needed);
  }
}
